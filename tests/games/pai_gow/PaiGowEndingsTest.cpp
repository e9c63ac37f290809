// The endings of pai gow poker, through the screen and to the last chip, with hands that are set by dragging. Each has
// its cards, its taps and what's left of 1000, reckoned by hand.
#include "engine/scene/World.h"
#include "games/pai_gow/PaiGowPokerCardController.h"
#include "play/TableTest.h"
#include "services/ServerDataManager.h"
#include "table/rules/BaseGameServer.h"
#include "values/GameCatalogue.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/SceneName.h"

namespace {

using Taps = std::vector<std::string>;
using Drags = std::vector<std::pair<size_t, size_t>>;  // from slot to slot

// Kings and eights, that need one exchange to be a pair and a three.
constexpr const char *kKings = "8s Kd 8h 8d Jc Kc 3h", *kQueens = "As Qs 9d Qd 5h 5c 2s";
const Drags kSetKings = {{0, 5}};
// Beats the queens with five cards alone, and doesn't beat them at all.
constexpr const char *kHalf = "Ac Jd Ks Kd 6h 4d 2h", *kWeak = "Jd 10h 8s 8h 7d 3c 2h";
constexpr const char *kAceHigh = "As Qd 9h 7c 5s 3d 2h", *kNineHigh = "9s 8c 7h 5h 4s 3d 2d";

struct Ending {
  const char* what;
  int variant;
  const char *user, *dealer, *extra;
  Taps taps;  // until the deal
  Drags drags;
  Taps last;  // after it
  int money;
};

enum Variant { kStandard, kFaceUp, kHiLo, kNoPush, kComissionFree };

// An ante of 50, and what follows.
Taps Fifty(const Taps& taps) {
  Taps all = {"chip 25", "chip 25", "OK"};
  all.insert(all.end(), taps.begin(), taps.end());
  for (const char* skip : {"NO EMPEROR", "NO INSURANCE", "NO LUCKY 8S", "NO JOKOLO"}) all.push_back(skip);
  return all;
}

class PaiGowEndingsTest : public TableTest {
 protected:
  void OpenWith(int variant, const char* option = nullptr, bool value = true) {
    Open(SceneName::PaiGowPoker, {.money = 1000});
    MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), variant);
    if (option) MyPlayerDataSaver::SetBool(option, value);
    Open(SceneName::PaiGowPoker, {.money = 1000});
  }

  void Deal(const char* userCards, const char* dealerCards, const char* extra, const Taps& taps) {
    const std::vector<int> mine = Cards(userCards), dealer = Cards(dealerCards), more = Cards(extra);
    std::vector<int> cards;
    for (size_t i = 0; i < mine.size(); ++i) cards.insert(cards.end(), {mine[i], dealer[i]});
    cards.insert(cards.end(), more.begin(), more.end());
    StackShoe(cards);
    Tap(taps);
  }

  void Drag(const Drags& drags) {
    if (!drags.empty()) WaitFor("FINISH");
    const std::vector<Place> places = pai_gow::PaiGowPokerCardController::UserPlaces();
    for (const auto& [from, to] : drags) {
      player->Drag(places[from].at, places[to].at);
      player->Wait(0.5);
    }
  }

  void Play(const std::vector<Ending>& endings) {
    for (const Ending& ending : endings) {
      SCOPED_TRACE(ending.what);
      OpenWith(ending.variant);
      Deal(ending.user, ending.dealer, ending.extra, ending.taps);
      Drag(ending.drags);
      Tap(ending.last);
      WaitFor("REBET");
      if (HasFatalFailure()) return;
      ExpectSeen(Cards(ending.user));
      player->Wait(2);
      EXPECT_EQ(user.BankRoll(), ending.money);
      EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
      EXPECT_EQ(player->TextOf("BET"), "0");
      EXPECT_FALSE(RunningTable::IsRoundRunning());
    }
  }
};

}  // namespace

TEST_F(PaiGowEndingsTest, Standard) {
  const Taps bets = Fifty({"NO FORTUNE"});
  Play({
      {"won, less the commission", kStandard, kKings, kQueens, "", bets, kSetKings, {"FINISH"}, 1048},
      {"won by the house way", kStandard, kKings, kQueens, "", bets, {}, {"HOUSE WAY", "FINISH"}, 1048},
      {"set by tapping", kStandard, kKings, kQueens, "", bets, {}, {"8s", "Kc", "FINISH"}, 1048},
      {"one hand each", kStandard, kHalf, kQueens, "", bets, {}, {"FINISH"}, 1000},
      {"lost", kStandard, kWeak, kQueens, "", bets, {}, {"FINISH"}, 950},
  });
}

TEST_F(PaiGowEndingsTest, Variants) {
  const Taps bets = Fifty({"NO FORTUNE"}), faceUp = Fifty({"NO FORTUNE", "ACE HIGH BET", "chip 10", "OK"});
  Play({
      {"the dealer's ace high", kFaceUp, kKings, kAceHigh, "", faceUp, kSetKings, {"FINISH", "OK"}, 1050},
      {"Face Up, won", kFaceUp, kKings, kQueens, "", faceUp, kSetKings, {"FINISH"}, 1040},
      {"Hi-Lo, equal wagers",
       kHiLo,
       kHalf,
       kQueens,
       "",
       Fifty({"LOW HAND BET", "chip 10", "OK", "HIGH HAND BET", "chip 10", "OK"}),
       {},
       {"FINISH"},
       1000},
      {"Hi-Lo, unequal wagers: the house sets the hand",
       kHiLo,
       kKings,
       kQueens,
       "",
       Fifty({"LOW HAND BET", "chip 10", "OK", "NO HIGH HAND"}),
       {},
       {"OK"},
       1058},
      {"No Push, the higher extra card", kNoPush, kHalf, kQueens, "Kh 3s", bets, {}, {"FINISH"}, 1050},
      {"No Push, the lower one", kNoPush, kHalf, kQueens, "3s Kh", bets, {}, {"FINISH"}, 950},
      {"the dealer's nine high", kComissionFree, kKings, kNineHigh, "", bets, kSetKings, {"FINISH", "OK"}, 1000},
  });
}

TEST_F(PaiGowEndingsTest, SideBets) {
  Taps all = {"chip 25", "chip 25", "OK"};
  for (const char* bet : {"FORTUNE", "EMPEROR", "INSURANCE", "LUCKY 8S", "JOKOLO"}) {
    for (const std::string& tap : {std::string(bet) + " BET", std::string("chip 10"), std::string("OK")})
      all.push_back(tap);
  }
  all.back() = "DEAL";
  constexpr int kWon = 50 + 50 - 10 + 40 - 10;
  Play({{"all of them", kStandard, kKings, kQueens, "", all, kSetKings, {"FINISH"}, 1000 + 48 + kWon}});
}

TEST_F(PaiGowEndingsTest, WhoLeavesGetsWhatTheCardsHaveDecided) {
  // Fortune wins on a full house. Face Up shows the dealer's hand, so the house way plays the player's.
  for (const auto& [variant, cards, money] : {std::tuple(kStandard, kKings, 1000 + 50),
                                              {kFaceUp, kKings, 1000 + 50 + 50},
                                              {kFaceUp, kWeak, 1000 - 50 - 10}}) {
    for (const bool isKilled : {false, true}) {
      OpenWith(variant);
      Taps taps = {"FORTUNE BET", "chip 10", "OK"};
      if (variant == kFaceUp) taps.push_back("NO ACE HIGH");
      Deal(cards, kQueens, "", Fifty(taps));
      WaitFor("FINISH");
      isKilled ? Kill() : Close();
      Open(SceneName::PaiGowPoker);
      EXPECT_EQ(user.BankRoll(), money) << variant << cards << isKilled;
    }
  }
}

TEST_F(PaiGowEndingsTest, TheHandIsNamedAsItWillCount) {
  OpenWith(kFaceUp);
  Deal("Kd Qc 2s 3h 4d 5c Jo", "9s 9d 8c 7h Js Jd 6s", "", Fifty({"NO FORTUNE", "NO ACE HIGH"}));
  WaitFor("FINISH");
  player->Wait(0.5);
  EXPECT_TRUE(player->Sees("The Wheel")) << "the joker is rather its ace than a six\n" << Screen();
}

TEST_F(PaiGowEndingsTest, AFoulIsRefused) {
  OpenWith(kStandard);
  Deal("8s Kd 8h 3d Jc Kc 4h", kQueens, "", Fifty({"NO FORTUNE"}));
  Drag({{0, 5}});
  Tap({"FINISH"});
  player->Wait(0.5);
  EXPECT_TRUE(player->Sees("Your high hand must beat your low hand!"));
  EXPECT_TRUE(RunningTable::IsRoundRunning());
  Tap({"OK", "HOUSE WAY", "HOUSE WAY"});
  player->Wait(0.5);
  EXPECT_TRUE(player->Sees("Your hand is already set the house way."));
  Tap({"OK", "FINISH"});
  WaitFor("REBET");
}

TEST_F(PaiGowEndingsTest, HouseWaysCanBeSteppedThrough) {
  OpenWith(kStandard);
  Deal(kKings, kQueens, "", Fifty({"NO FORTUNE"}));
  Tap({"‹", "›", "›"});
  WaitFor("FINISH");
  EXPECT_TRUE(player->Sees("Foxwoods")) << Screen();
  Tap({"FINISH"});
  WaitFor("REBET");
  EXPECT_EQ(user.BankRoll(), 1048) << "set by the house way";
}

TEST_F(PaiGowEndingsTest, TipsComeAndGoInMidHand) {
  OpenWith(kStandard);
  Deal(kKings, kQueens, "", Fifty({"NO FORTUNE"}));
  WaitFor("FINISH");
  for (const bool isOffered : {false, true}) {
    Tap({"icons/settings", "House way tips", "icons/close"});
    player->Wait(1);
    EXPECT_EQ(player->CanTap("HOUSE WAY"), isOffered);
    EXPECT_EQ(player->Sees("Your hand"), isOffered);
  }
  Tap({"HOUSE WAY", "FINISH"});
  WaitFor("REBET");
  EXPECT_EQ(user.BankRoll(), 1048);
}

TEST_F(PaiGowEndingsTest, NamesOfHandsLeaveWhenTheyAreSwitchedOff) {
  OpenWith(kStandard);
  Deal(kKings, kQueens, "", Fifty({"NO FORTUNE"}));
  WaitFor("FINISH");
  EXPECT_TRUE(player->Sees("Pair of 8s"));
  Tap({"icons/settings", "Show hand rank", "icons/close"});
  player->Wait(1);
  EXPECT_FALSE(player->Sees("Pair of 8s"));
  Tap({"icons/settings", "Show hand rank", "icons/close"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("Pair of 8s"));
}

TEST_F(PaiGowEndingsTest, TrainingGradesTheHand) {
  OpenWith(kStandard, PlayerPrefKey::PaiGowTrainModeOption);
  const Taps bets = Fifty({"NO FORTUNE"});
  Deal(kKings, kQueens, "", bets);
  WaitFor("FINISH");
  EXPECT_FALSE(player->CanTap("HOUSE WAY"));
  // King high and a pair of eights lose to the queens; the house would have won.
  Tap({"FINISH"});
  WaitFor("REBET");
  EXPECT_TRUE(player->Sees("WRONG"));
  EXPECT_TRUE(player->Sees("By the house way you would have won."));
  Tap(bets);
  Drag(kSetKings);
  Tap({"FINISH"});
  WaitFor("REBET");
  EXPECT_EQ(MyPlayerDataSaver::GetLong("All_totalHand", 0), 2);
  EXPECT_EQ(MyPlayerDataSaver::GetLong("All_totalFullHouse", 0), 1);
  EXPECT_EQ(MyPlayerDataSaver::GetDecimal("All_chipLostWrongPlay", 0), 100);
}

TEST_F(PaiGowEndingsTest, TheCloudNamesTheHouseWays) {
  Open(SceneName::PaiGowPoker);
  ServerDataManager::SetData(1, {"Config", "PaigowPokerConfig", "UseOnlineConfig"});
  ServerDataManager::SetData(CloudList{"The Palace", "The Barn"}, {"Config", "PaigowPokerConfig", "HousewayName"});
  player->Wait(1);
  Open(SceneName::PaiGowPoker);
  player->Wait(2);
  Tap({"icons/settings", "House way", "The Barn", "OK"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("The Barn"));
  EXPECT_EQ(MyPlayerDataSaver::GetInt(PlayerPrefKey::PaigowHouseWay + Utility::GetGameName(), 0), 1);
}

TEST_F(PaiGowEndingsTest, AHastyFinishIsNoFoul) {
  OpenWith(kStandard);
  Deal("8s Kd 8h 3d Jc Kc 4h", kQueens, "", Fifty({"NO FORTUNE"}));
  WaitFor("FINISH");
  player->Wait(0.6);
  const std::vector<Place> places = pai_gow::PaiGowPokerCardController::UserPlaces();
  player->Drag(places[0].at, places[5].at);
  player->Tap("FINISH");
  player->Wait(0.5);
  EXPECT_TRUE(RunningTable::IsRoundRunning());
  EXPECT_TRUE(player->Sees("Your high hand must beat your low hand!"));
}
