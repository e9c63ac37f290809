#include <gtest/gtest.h>

#include "engine/device/Clients.h"
#include "engine/device/LocalConsent.h"
#include "engine/device/StandIn.h"
#include "engine/device/Surroundings.h"

namespace {
struct StandIns : testing::Test {
  void SetUp() override { Start(); }
  // As after a new start of the game.
  void Start() {
    clients = {};
    clients = Clients::Local({.clock = [this] { return now; }, .dataFolder = folder.path});
  }
  void Pass(double seconds) {
    for (const double end = now + seconds; now < end; now += 0.01) clients.mainThread->Run();
  }
  // Answers every placeholder at once.
  void Answer(bool accepted) {
    clients.placeholder->view = [this, accepted](PlaceholderKind, const std::string&, Placeholder::Done done) {
      ++shown;
      done(accepted);
      done(!accepted);  // only the first answer counts
    };
  }

  const TemporaryFolder folder;
  double now = 0;
  int shown = 0;
  Clients clients;
};

struct Shop {
  std::string told;
  bool isGranted = true;
  std::vector<std::string> payments;  // each counts once, whenever it comes again
  std::string Number(const std::string& payment) {
    if (!std::ranges::count(payments, payment)) payments.push_back(payment);
    return std::to_string(std::ranges::find(payments, payment) - payments.begin() + 1);
  }
  PurchaseClient::Listener Listener() {
    return {.initialized = [this] { told += "ready "; },
            .initializeFailed = [this](const Failure&) { told += "not ready "; },
            .purchased =
                [this](const PurchaseClient::Product& product) {
                  told += product.id + " " + Number(product.transactionID) + " ";
                  return isGranted;
                },
            .purchaseFailed = [this](const PurchaseClient::Product& p, const Failure&) { told += "no " + p.id + " "; }};
  }
};

const std::vector<PurchaseClient::Product> kProducts = {{"pack", PurchaseClient::ProductType::Consumable, true, ""},
                                                        {"once", PurchaseClient::ProductType::NonConsumable, true, ""},
                                                        {"gone", PurchaseClient::ProductType::Consumable, false, ""}};
}  // namespace

TEST_F(StandIns, APurchaseIsDeliveredUntilItIsGranted) {
  Answer(true);
  Shop shop;
  shop.isGranted = false;
  clients.purchases->Initialize(kProducts, shop.Listener());
  clients.purchases->Buy("pack");
  EXPECT_EQ(shop.told, "");
  Pass(0.2);
  EXPECT_EQ(shop.told, "ready pack 1 ");
  const std::pair<bool, std::string> starts[] = {{false, "ready pack 1 "}, {true, "ready pack 1 "}, {true, "ready "}};
  for (const auto& [isGranted, expected] : starts) {
    Start();
    shop.told.clear();
    shop.isGranted = isGranted;
    clients.purchases->Initialize(kProducts, shop.Listener());
    Pass(0.2);
    EXPECT_EQ(shop.told, expected);
  }
}

TEST_F(StandIns, NoPurchaseIsLostWhileTheirListCantBeRead) {
  Answer(true);
  Shop shop;
  const auto open = [&] {
    shop.told.clear();
    clients.purchases->Initialize(kProducts, shop.Listener());
    Pass(0.2);
    return shop.told;
  };
  std::filesystem::create_directory(folder.File("purchases.json"));  // stands for a locked device
  EXPECT_EQ(open(), "not ready ");
  ASSERT_TRUE(std::filesystem::remove(folder.File("purchases.json")));
  folder.Write("purchases.json", R"([{"product": "pack", "transaction": "paid", "completed": false}])");
  EXPECT_EQ(open(), "ready pack 1 ");
}

TEST_F(StandIns, ThePlayerPaysOnlyForWhatTheyGet) {
  Answer(true);
  Shop shop;
  clients.purchases->Initialize(kProducts, shop.Listener());
  Pass(0.2);
  const auto buy = [&](const char* id) {
    shop.told.clear();
    clients.purchases->Buy(id);
    Pass(0.2);
    return shop.told;
  };
  EXPECT_EQ(buy("once"), "once 1 ");
  EXPECT_EQ(buy("pack"), "pack 2 ");
  EXPECT_EQ(buy("pack"), "pack 3 ");
  shown = 0;
  EXPECT_EQ(buy("once"), "no once ");
  EXPECT_EQ(buy("gone"), "no gone ");
  EXPECT_EQ(buy("unknown"), "no unknown ");
  StandIn::Of(clients.purchases).offline = true;
  EXPECT_EQ(buy("pack"), "no pack ");
  EXPECT_EQ(shown, 0);
  StandIn::Of(clients.purchases).offline = false;
  Answer(false);
  EXPECT_EQ(buy("pack"), "no pack ");
  // A panel that goes without an answer is a refusal.
  clients.placeholder->view = [](PlaceholderKind, const std::string&, Placeholder::Done) {};
  EXPECT_EQ(buy("pack"), "no pack ");
}

TEST_F(StandIns, AnAdvertisementIsShownOnceAndRewardsEvenWhenItIsGone) {
  using enum FirstAdNetwork::Format;
  const std::tuple<FirstAdNetwork::Format, bool, std::string> cases[] = {
      {Interstitial, true, "opened closed "},
      {Rewarded, true, "opened reward closed "},
      {Rewarded, false, "opened closed "},
      {RewardedInterstitial, true, "opened reward closed "}};
  for (const auto& [format, accepted, expected] : cases) {
    Answer(accepted);
    std::shared_ptr<FullScreenAd> ad;
    clients.firstAds->Load(format, "unit", "", [&](auto loaded, const AdFailure&) { ad = loaded; });
    EXPECT_FALSE(ad);
    Pass(0.2);
    ASSERT_TRUE(ad && ad->CanShow());
    std::string told;
    ad->events.opened = [&] { told += "opened "; };
    ad->events.closed = [&] { told += "closed "; };
    ad->Show([&](const FullScreenAd::Reward&) { told += "reward "; });
    EXPECT_FALSE(ad->CanShow());
    ad.reset();
    EXPECT_EQ(told, "");
    Pass(0.2);
    EXPECT_EQ(told, expected);
  }
}

TEST_F(StandIns, AnAdvertisementWithoutUnitOrNetworkFails) {
  int failures = 0;
  const auto count = [&](auto ad, const AdFailure& failure) { failures += !ad && failure; };
  clients.firstAds->Load(FirstAdNetwork::Format::Rewarded, "", "", count);
  Pass(0.2);
  EXPECT_EQ(failures, 1);
  StandIn::Of(clients.firstAds).offline = true;
  clients.firstAds->Load(FirstAdNetwork::Format::Rewarded, "unit", "", count);
  Pass(0.2);
  EXPECT_EQ(failures, 2);
}

TEST_F(StandIns, TheSecondNetworkShowsOnlyWhatItLoaded) {
  Answer(true);
  std::string told;
  const auto tell = [&](const AdFailure& failure) { told += (failure ? failure.cause : "good") + " "; };
  const SecondAdNetwork::ShowEvents events = {.started = [&] { told += "started "; },
                                              .clicked = {},
                                              .completed = [&](const std::string& state) { told += state + " "; },
                                              .failed = tell};
  clients.secondAds->Load("sound", tell);
  clients.secondAds->Initialize("game", false, tell);
  Pass(0.2);
  clients.secondAds->Load("sound", tell);
  Pass(0.2);
  clients.secondAds->Show("sound", events);
  Pass(0.2);
  clients.secondAds->Show("sound", events);
  Pass(0.2);
  EXPECT_EQ(told, "INITIALIZE_FAILED good good started COMPLETED NOT_READY ");
}

TEST_F(StandIns, AnyAnswerToTheConsentFormIsKept) {
  using enum ConsentClient::Status;
  const auto status = [&] {
    dynamic_cast<LocalConsent&>(*clients.consent).isRequired = true;
    clients.consent->Update({}, [](const Failure&) {});
    Pass(0.2);
    return clients.consent->ConsentStatus();
  };
  const auto show = [&] {
    std::shared_ptr<ConsentForm> form;
    clients.consent->LoadForm([&](auto loaded, const Failure&) { form = loaded; });
    Pass(0.2);
    bool isDismissed = false;
    form->Show([&](const Failure&) { isDismissed = true; });
    Pass(0.2);
    EXPECT_TRUE(isDismissed);
  };
  EXPECT_EQ(clients.consent->ConsentStatus(), Unknown);
  EXPECT_EQ(status(), Required);
  Answer(false);
  show();
  EXPECT_EQ(status(), Obtained);
  Start();
  EXPECT_EQ(status(), Obtained);
}

TEST_F(StandIns, OpenOnlyWebPagesAndMails) {
  const LogLines log;
  for (const char* link : {"file:///etc/passwd", "http://casino.example", "--help", "javascript:1"}) {
    clients.device->OpenLink(link);
  }
  EXPECT_EQ(log.lines.size(), 4u);
  clients.device->OpenLink("https://casino.example");
  clients.device->OpenLink("mailto:help@casino.example?subject=Hello");
  EXPECT_EQ(log.lines.size(), 4u);
}

TEST_F(StandIns, ForegroundListenersMayStopMeanwhile) {
  int calls = 0, second = 0;
  clients.device->ListenForeground([&](bool) {
    ++calls;
    clients.device->StopListening(second);
  });
  second = clients.device->ListenForeground([&](bool) { calls += 100; });
  clients.device->SetForeground(false);
  clients.device->SetForeground(false);
  EXPECT_EQ(calls, 1);
}
