// Rounds of the tables that play one row of cards, through the screen: the cards on the shoe, the taps, and the
// bankroll at the end, to the last chip. Every table takes 2 for the jackpot.
#include "cards/StackShoe.h"
#include "engine/scene/Object.h"
#include "games/paytable/mississippi/MisStudServer.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "table/panels/PayoutTableItem.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {

struct Ending {
  const char* what;
  const char* cards;
  std::vector<std::string> taps;
  int money;                  // of 1000
  const char* lit = nullptr;  // the cards that made the result, from the left
};

class RowTablesTest : public TableTest {
 protected:
  void Play(const char* scene, const std::vector<Ending>& endings, int variant = 0) {
    for (const Ending& ending : endings) {
      SCOPED_TRACE(ending.what);
      Open(scene, {.money = 1000});
      if (variant) {
        MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), variant);
        Open(scene, {.money = 1000});
      }
      StackShoe(Cards(ending.cards));
      Tap(ending.taps);
      WaitFor("REBET");
      ExpectSeen(FirstCards(2, ending.cards));
      if (ending.lit) ExpectSeen(Cards(ending.lit));
      EXPECT_EQ(user.BankRoll(), ending.money);
      EXPECT_EQ(player->TextOf("BANKROLL"), std::to_string(ending.money));
      if (HasFatalFailure()) return;
    }
  }
};

}  // namespace

// ---- Mississippi Stud

static const std::vector<std::string> kNoSideBets = {"chip 10", "OK", "NO THREE CARD", "NO SIX CARD"};

static std::vector<std::string> After(std::vector<std::string> taps, const std::vector<std::string>& more) {
  taps.insert(taps.end(), more.begin(), more.end());
  return taps;
}

TEST_F(RowTablesTest, MississippiStud) {
  const std::vector<std::string> bothSideBets = {"chip 10", "OK",           "THREE CARD BET", "chip 5",
                                                 "OK",      "SIX CARD BET", "chip 5",         "DEAL"};
  Play("MisStud",
       {{"jacks", "Js 2h Jd 7c 9s", After(kNoSideBets, {"BET 30", "BET 10", "BET 10"}), 1000 - 2 + 60},
        {"a push", "10s 2h 10d 7c 9s", After(kNoSideBets, {"BET 20", "BET 20", "BET 10"}), 1000 - 2},
        {"a pair of fives", "5s 2h 5d 7c 9s", After(kNoSideBets, {"BET 10", "BET 10", "BET 30"}), 1000 - 2 - 60},
        {"folded at once", "5s 2h 5d 7c 9s", After(kNoSideBets, {"FOLD"}), 1000 - 2 - 10},
        {"folded later", "5s 2h 5d 7c 9s", After(kNoSideBets, {"BET 30", "BET 30", "FOLD"}), 1000 - 2 - 70},
        {"side bets win: a pair of three, and a full house with the sixth card", "5s 5h 9d 9c 2s 9h",
         After(bothSideBets, {"BET 10", "BET 10", "BET 10"}), 1000 - 2 + 80 + 5 + 125},
        {"and after a fold", "5s 5h 9d 9c 2s 9h", After(bothSideBets, {"FOLD"}), 1000 - 2 - 10 + 5 + 125},
        {"all is lost", "5s 3h 9d Kc 2s 7h", After(bothSideBets, {"BET 10", "BET 10", "BET 10"}), 1000 - 2 - 40 - 10}});
}

TEST_F(RowTablesTest, FlushRush) {
  const std::vector<std::string> plain = {"chip 10", "OK", "NO ALL OR NOTHING", "NO THREE CARD", "NO SIX CARD"};
  const std::vector<std::string> all = {"chip 10", "OK", "ALL OR NOTHING BET", "chip 5", "OK",  "THREE CARD BET",
                                        "chip 5",  "OK", "SIX CARD BET",       "chip 5", "DEAL"};
  Play("MisStud",
       {{"four of a suit", "2h 9h Jh Kh 3s 4s 6c", After(plain, {"RAISE 10", "RAISE 10"}), 1000 - 2 + 60},
        {"three are too few", "2h 9h Jh Kd 3s 4s 6c", After(plain, {"RAISE 10", "RAISE 10"}), 1000 - 2 - 30},
        {"folded", "2h 9h Jh Kd 3s 4s 6c", After(plain, {"RAISE 10", "FOLD"}), 1000 - 2 - 20},
        {"nothing of one suit, a pair of three", "2h 9s Jd Kc 6s 4s 6c", After(all, {"RAISE 10", "RAISE 10"}),
         1000 - 2 - 30 + 25 + 5 - 5}},
       1);
}

// ---- Let It Ride

TEST_F(RowTablesTest, LetItRide) {
  const std::vector<std::string> plain = {"chip 10", "OK", "NO THREE CARD", "NO FIVE CARD", "NO SIX CARD"};
  const std::vector<std::string> all = {"chip 10", "OK", "THREE CARD BET", "chip 5", "OK",  "FIVE CARD BET",
                                        "chip 5",  "OK", "SIX CARD BET",   "chip 5", "DEAL"};
  Play("LetItRide",
       {{"tens ride three times", "10s 2h 10d 7c 9s", After(plain, {"CONTINUE", "CONTINUE"}), 1000 - 2 + 30},
        {"the last card decides", "10s 2h 9d 7c 10d", After(plain, {"CONTINUE", "CONTINUE"}), 1000 - 2 + 30, "10s 10d"},
        {"once", "10s 2h 10d 7c 9s", After(plain, {"WITHDRAW", "WITHDRAW"}), 1000 - 2 + 10},
        {"nines lose what rides", "9s 2h 9d 7c 10s", After(plain, {"WITHDRAW", "CONTINUE"}), 1000 - 2 - 20},
        {"side bets stay when bets go", "Ks Js 4s Kd Jd 4c", After(all, {"WITHDRAW", "WITHDRAW"}),
         1000 - 2 + 20 + 20 + 30 - 5},
        {"and are lost", "Ks Jd 4s 2d 7d 9c", After(all, {"CONTINUE", "CONTINUE"}), 1000 - 2 - 30 - 15}});
}

// ---- Bonus Six: each bet on a card takes part in the jackpot again

TEST_F(RowTablesTest, BonusSix) {
  const std::vector<std::string> insured = {"chip 10", "OK", "INSURANCE 5"}, plain = {"chip 10", "OK", "NO INSURANCE"};
  Play("BonusSix",
       {{"sevens", "7s 2h 7d Jc 9s 3c", After(plain, {"BET 12", "BET 12"}), 1000 - 6 + 30},
        {"sevens with insurance", "7s 2h 7d Jc 9s 3c", After(insured, {"BET 12", "BET 12"}), 1000 - 6 - 5 + 30},
        {"lost without insurance", "As 9s 4s 4c Js 2s", After(plain, {"BET 12", "BET 12"}), 1000 - 6 - 30},
        {"surrendered", "As 9s 4s 4c Js 2s", After(insured, {"BET 12", "BET 12", "SURRENDER"}), 1000 - 6 - 35},
        {"the sixth card makes a flush", "As 9s 4s 4c Js 2s", After(insured, {"BET 12", "BET 12", "BUY 10"}),
         1000 - 6 - 5 - 10 + 180},
        {"folded", "As 9s 4s 4c Js 2s", After(insured, {"BET 12", "FOLD"}), 1000 - 4 - 25}});
}

TEST_F(RowTablesTest, TheSixthCardLeavesOneMark) {
  Open("BonusSix", {.money = 1000});
  StackShoe(Cards("As 9s 4s 4c Js 2s"));
  Tap({"chip 10", "OK", "INSURANCE 5", "BET 12", "BET 12", "BUY 10"});
  for (int i = 0; i < 100 && !player->Sees("YOU WIN"); ++i) player->Wait(0.1);
  std::string marked;
  World::Scene()->ForEach<PayoutTableItem>([&](const PayoutTableItem* row) {
    if (row->Owner()->Child(0)->ActiveSelf()) marked += row->Owner()->name + " ";
  });
  EXPECT_EQ(marked, "Flush ");
}

TEST_F(RowTablesTest, TheJackpotIsJoinedForAWholeRound) {
  Open("BonusSix", {.money = 1000});
  Tap({"icons/settings", "Jackpot bet", "icons/close"});
  player->Wait(1);
  StackShoe(Cards("7s 2h 7d Jc 9s 3c"));
  Tap({"chip 10", "OK", "NO INSURANCE"});
  WaitFor("BET 10");
  // No later bet of this round could win it.
  Tap({"icons/settings", "Jackpot bet", "icons/close"});
  player->Wait(1);
  Tap({"BET 10", "BET 10"});
  WaitFor("REBET");
  EXPECT_EQ(user.BankRoll(), 1000 + 30);
}

// ---- what the tables share

TEST_F(RowTablesTest, WhoLeavesGoesOnWithoutAnotherChip) {
  struct Leaving {
    const char *scene, *cards;
    std::vector<std::string> taps;
    int money;
  };
  const Leaving cases[] = {
      {"MisStud", "Js 2h Jd 7c 9s", After(kNoSideBets, {}), 1000},
      {"MisStud", "Js 2h Jd 7c 9s", After(kNoSideBets, {"BET 30"}), 1000 - 2 - 40},
      {"LetItRide",
       "10s 2h 10d 7c 9s",
       {"chip 10", "OK", "NO THREE CARD", "NO FIVE CARD", "NO SIX CARD", "CONTINUE"},
       1000 - 2 + 30},
      {"BonusSix", "7s 2h 7d Jc 9s 3c", {"chip 10", "OK", "INSURANCE 5"}, 1000},
      {"BonusSix", "7s 2h 7d Jc 9s 3c", {"chip 10", "OK", "INSURANCE 5", "BET 12"}, 1000 - 4 - 5 - 20},
  };
  for (const Leaving& leaving : cases) {
    SCOPED_TRACE(leaving.scene);
    Open(leaving.scene, {.money = 1000});
    StackShoe(Cards(leaving.cards));
    Tap(leaving.taps);
    player->Wait(4);
    Close();
    Open(leaving.scene);
    EXPECT_EQ(user.BankRoll(), leaving.money);
  }
}

TEST_F(RowTablesTest, ABetWithoutCoverChangesNothing) {
  Open("MisStud", {.money = 35});
  StackShoe(Cards("Js 2h Jd 7c 9s"));
  Tap(kNoSideBets);
  Tap({"BET 30"});
  player->Wait(1);
  EXPECT_EQ(user.BankRoll(), 23);
}

TEST_F(RowTablesTest, RequestsThatDoNotFitTheRoundChangeNothing) {
  Open("MisStud", {.money = 1000});
  Tap(kNoSideBets);
  WaitFor("FOLD");
  paytable::MisStudServer* server = nullptr;
  World::Scene()->ForEach<paytable::MisStudServer>([&](auto* found) { server = found; });
  const auto cards = server->GetListCurrentCard();
  EXPECT_FALSE(server->RequestStartGame(paytable::MisStudGameVariant::Standard, {.ante = 10}));
  EXPECT_FALSE(server->RequestEndGame()) << "three bets are missing";
  EXPECT_FALSE(server->RequestBetStreet(4));
  EXPECT_FALSE(server->RequestBetStreet(0));
  EXPECT_EQ(server->GetListCurrentCard(), cards);
  EXPECT_EQ(user.BankRoll(), 988);
  EXPECT_TRUE(server->RequestEndGameFold());
  EXPECT_FALSE(server->RequestEndGameFold());
  EXPECT_FALSE(server->RequestBetStreet(1));
  EXPECT_EQ(user.BankRoll(), 988);
}

TEST_F(RowTablesTest, AVariantChangesTheCloth) {
  Open("MisStud", {.money = 1000});
  EXPECT_TRUE(player->Sees("5th Street"));
  EXPECT_FALSE(player->Sees("All or Nothing"));
  MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), 1);
  Open("MisStud", {.money = 1000});
  EXPECT_FALSE(player->Sees("5th Street"));
  EXPECT_TRUE(player->Sees("All or Nothing"));
}

TEST_F(RowTablesTest, AFoldIsCounted) {
  Open("MisStud", {.money = 1000});
  Tap(After(kNoSideBets, {"FOLD"}));
  WaitFor("REBET");
  EXPECT_EQ(StatController::Record(GameType::MIS_STUD).GetRound(), 1);
  EXPECT_EQ(StatController::Record(GameType::MIS_STUD).GetFold(), 1);
  EXPECT_EQ(StatController::Record(GameType::MIS_STUD).GetLose(), 1);
}
