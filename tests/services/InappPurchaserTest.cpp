#include <filesystem>

#include "services/ConnectServices.h"
#include "services/InappPurchaser.h"
#include "services/Online.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class InappPurchaserTest : public Online {
 protected:
  InappPurchaserTest() {
    std::filesystem::remove_all(folder);
    Restart();
  }
  ~InappPurchaserTest() override { std::filesystem::remove_all(folder); }

  void Restart() {
    Begin(folder);
    Edition::IsIsolate = true;
    AdsManagerIsolate::EditionGame = GameType::SPANISH21;
    Open(GameType::KAVARI);  // whichever table is open
  }
  void Buy(const std::string& product = "games.casino.spanish21.refillpack") {
    InappPurchaser::GetInstance().PurchaseItemConsumable(product, [this](bool isPaid, const std::string& text) {
      answers.push_back(text);
      EXPECT_EQ(isPaid, text == "success");
    });
  }
  int Refills() { return UserController::GetInstance().TimeRefillMoney(); }
  static StandIn& Shop() { return StandIn::Of(Clients::Current().purchases); }

  const std::string folder = std::filesystem::temp_directory_path() / ("shop" + std::to_string(getpid()));
  std::vector<std::string> answers;
  using Texts = std::vector<std::string>;
};

TEST_F(InappPurchaserTest, APackIsCreditedBeforeItIsAnnouncedAndCanBeBoughtAgain) {
  Buy();
  Buy();
  EXPECT_EQ(answers, Texts{"Another purchase is still running"});
  Step(1);
  EXPECT_EQ(answers.back(), "success");
  EXPECT_EQ(Refills(), 40);
  Buy();
  Step(1);
  EXPECT_EQ(answers.size(), 3u);
  EXPECT_EQ(Refills(), 80);
  Restart();
  InappPurchaser::GetInstance();
  Step(1);
  EXPECT_EQ(Refills(), 80);
}

TEST_F(InappPurchaserTest, EveryFailureIsToldOnceAndNothingIsCredited) {
  accepts = false;
  Buy();
  Step(1);
  Buy("games.casino.unknown");
  Buy("");
  EXPECT_EQ(answers, (Texts{"The purchase was cancelled", "Product null", "Product null"}));

  Restart();
  Shop().offline = true;
  answers.clear();
  Buy();
  Step(1);
  EXPECT_EQ(answers, Texts{"Not available"});
  Shop().offline = false;
  accepts = true;
  EXPECT_EQ(Refills(), 0);
  Buy();  // the store is asked anew
  Step(1);
  EXPECT_EQ(answers.back(), "success");
}

// A device that takes nothing, for as long as it's full.
struct FullStore : MemoryStore {
  bool isFull = true;
  bool Flush() override { return !isFull; }
};

TEST_F(InappPurchaserTest, APaymentThatWasNotSavedIsDeliveredAgainAndCreditedOnce) {
  FullStore full;
  PreferenceStore::Use(&full);
  Restart();
  Buy();
  Step(1);
  EXPECT_EQ(Refills(), 40);
  // The device could write after all, so the next run knows both the credit and its payment.
  Restart();
  full.isFull = false;
  InappPurchaser::GetInstance();
  Step(1);
  EXPECT_EQ(Refills(), 40);

  // The next run knows neither: the pack is credited then, without a purchase running.
  full.isFull = true;
  Buy();
  Step(1);
  FullStore empty;
  empty.isFull = false;
  PreferenceStore::Use(&empty);
  Restart();
  accepts = false;
  Buy();
  Step(1);
  EXPECT_EQ(Refills(), 40);
  EXPECT_EQ(answers.back(), "The purchase was cancelled");
  PreferenceStore::Use(&store);
}

TEST_F(InappPurchaserTest, EachEditionSellsItsOwnPack) {
  const auto pack = AdsManagerIsolate::GetRefillPackItem;
  EXPECT_EQ(pack(GameType::NINE_CARD_FORTUNE_FLUSH), pack(GameType::HIGH_CARD_FLUSH));
  EXPECT_EQ(pack(GameType::SICBO), "");
  ConnectServices();
  const Services& shell = Services::Current();
  EXPECT_FALSE(shell.hasRefillPack());
  shell.setAdsId(GameType::SPANISH21);
  EXPECT_FALSE(shell.hasRefillPack()) << "the cloud hasn't allowed it";
  MyPlayerDataSaver::SetBool(Utility::GetGameName() + PlayerPrefKey::EnableRefillPack, true);
  EXPECT_TRUE(shell.hasRefillPack());
  shell.setAdsId(GameType::BLACKJACK_TRAINER);
  EXPECT_EQ(pack(GameType::BLACKJACK_TRAINER), "games.casino.blackjacktrainer.599");

  shell.setAdsId(GameType::ALL_IN_ONE);
  EXPECT_FALSE(shell.hasRefillPack());
  shell.buyRefillPack([this](bool, const std::string& text) { answers.push_back(text); });
  Step(1);
  EXPECT_EQ(answers, Texts{"Product null"});
}
