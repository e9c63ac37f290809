// Rounds of Kavari as a player sees them. The deck is stacked: the cards of a deal follow from the random seed, so the
// test looks for a seed that brings the wanted ones, and reckons the money beside the game.
#include <numeric>

#include "app/cards/CardView.h"
#include "cards/CardHandRank.h"
#include "engine/base/Random.h"
#include "engine/scene/Object.h"
#include "games/holdem/kavari/PokerKVRServer.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"

using namespace kavari;

namespace {

using Deal = HoldemDeal;

struct Bets {
  int ante = 10, bonus = 0, sixCard = 0, c5 = 0;
  int Total() const { return ante + bonus + sixCard + c5; }
};

Deal DealOf(uint64_t seed) {
  Random random(seed);
  std::vector<int> deck(52);
  std::iota(deck.begin(), deck.end(), 0);
  const auto draw = [&] {
    const auto card = deck.begin() + random.Range(0, static_cast<int>(deck.size()));
    const int id = *card;
    deck.erase(card);
    return id;
  };
  Deal deal;
  for (auto* hand : {&deal.user, &deal.dealer}) *hand = {draw(), draw()};
  for (int i = 0; i < 5; ++i) deal.board.push_back(draw());
  return deal;
}

// What the cards bring for these bets, when the player sees the flop.
KavariResult Settled(const Deal& deal, const Bets& bets = {}) {
  const KavariStakes stakes{
      .ante = bets.ante, .bonus = bets.bonus, .sixCard = bets.sixCard, .c5 = bets.c5, .flop = 2 * bets.ante};
  return KavariRules::Settle(deal, stakes, PokerPayTables());
}
CardHandCompareResult Outcome(const Deal& deal) {
  return Settled(deal).outcome;
}
bool IsPlain(const Deal& deal) {
  return KavariRules::JackpotHand(deal) == PokerJackpotType::None;
}
bool IsStrong(const Deal& deal) {
  return KavariRules::RiverHand(deal).HandRank >= CardHandRank::STRAIGHT_RANK;
}
class KvrSceneTest : public TableTest {
 protected:
  using Wanted = std::function<bool(const Deal&)>;

  // The next deal is one that is wanted. To be called just before the tap that deals.
  void StackDeck(const Wanted& wanted) {
    do {
      deal = DealOf(++_seed);
    } while (!wanted(deal));
    Random::Game().Seed(_seed);
  }

  void Chips(int money) {
    for (const int chip : {100, 25, 10, 5, 1}) {
      for (; money >= chip; money -= chip) Tap({"chip " + std::to_string(chip)});
    }
  }

  void SideBet(const std::string& name, int money, const std::string& confirm) {
    if (money == 0) return Tap({"NO " + name});
    Tap({name + " BET"});
    Chips(money);
    Tap({confirm});
  }

  // Places the bets and has the wanted cards dealt.
  void DealCards(const Bets& bets, const Wanted& wanted) {
    Chips(bets.ante);
    Tap({"OK"});
    SideBet("BONUS", bets.bonus, "OK");
    SideBet("SIX CARD", bets.sixCard, "OK");
    if (bets.c5) {
      Tap({"C5 BET"});
      Chips(bets.c5);
    }
    const std::string last = bets.c5 ? "DEAL" : "NO C5";
    WaitFor(last);
    StackDeck(wanted);
    Tap({last});
    ExpectDealt();
  }

  void ExpectDealt() {
    PokerKVRServer* server = nullptr;
    World::Scene()->ForEach<PokerKVRServer>([&](PokerKVRServer* found) { server = found; });
    ASSERT_TRUE(server);
    EXPECT_EQ(server->Deal().user, deal.user) << "other cards were dealt";
  }

  // B bets, C checks, F folds.
  void Decide(const std::string& decisions, int ante) {
    int bet = 2 * ante;
    for (const char decision : decisions) {
      Tap({decision == 'F' ? "FOLD" : decision == 'C' ? "CHECK" : "BET " + std::to_string(bet)});
      bet = ante;
    }
  }

  // What the round changes in the bankroll, reckoned from the cards.
  Decimal Result(const Bets& bets, const std::string& decisions) const {
    Decimal result = -bets.Total() - GameSetting::JackpotBetMoney;
    if (decisions != "F") {
      const auto raises = std::count(decisions.begin() + 1, decisions.end(), 'B');
      const Decimal staked = bets.ante * (3 + raises);
      result -= staked - bets.ante;
      if (Outcome(deal) == CardHandCompareResult::Win) result += 2 * staked - (IsStrong(deal) ? 0 : bets.ante);
      if (Outcome(deal) == CardHandCompareResult::Draw) result += staked;
    }
    const KavariResult round = Settled(deal, bets);
    return result + round.bonus.Credit() + round.sixCard.Credit() + round.c5.Credit();
  }

  // The table is empty and takes the next bets; the screen shows the player's money.
  void ExpectTableOpen() {
    WaitFor("REBET");
    player->Wait(2);
    EXPECT_FALSE(RunningTable::IsRoundRunning());
    EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
    EXPECT_EQ(player->TextOf("BET"), "0");
  }

  Deal deal;

 private:
  uint64_t _seed = 0;
};

// Which side bets win.
std::string Wins(const Deal& deal) {
  std::string wins;
  const KavariResult round = Settled(deal, {1, 1, 1, 1});
  if (round.bonus.Payout) wins += 'b';
  if (round.sixCard.Payout) wins += '6';
  if (round.c5.Payout) wins += 'c';
  return wins;
}

}  // namespace

TEST_F(KvrSceneTest, EveryEndingPaysToTheLastChip) {
  using enum CardHandCompareResult;
  struct Case {
    const char* name;
    Bets bets;
    const char* decisions;
    KvrSceneTest::Wanted wanted;
    const char* banner;
  };
  const Case cases[] = {
      {"win, the ante paid", {}, "BBB", [](const Deal& d) { return Outcome(d) == Win && IsStrong(d); }, "YOU WIN"},
      {"win, the ante back", {}, "BCB", [](const Deal& d) { return Outcome(d) == Win && !IsStrong(d); }, "YOU WIN"},
      {"loss", {.ante = 25}, "BBC", [](const Deal& d) { return Outcome(d) == Lose; }, "YOU LOSE"},
      {"push", {}, "BBB", [](const Deal& d) { return Outcome(d) == Draw; }, "PUSH"},
      {"fold", {}, "F", [](const Deal& d) { return Outcome(d) == Win; }, ""},
      {"all side bets lost", {10, 5, 10, 25}, "BCC", [](const Deal& d) { return Wins(d).empty(); }, "LOST"},
      {"all side bets won", {10, 5, 10, 25}, "BCC", [](const Deal& d) { return Wins(d) == "b6c"; }, "C5 win"},
      {"the bonus alone", {10, 5, 10, 0}, "BBB", [](const Deal& d) { return Wins(d) == "b"; }, "LOST"},
      {"fold, side bets won", {10, 5, 10, 25}, "F", [](const Deal& d) { return Wins(d) == "b6c"; }, "Six Card win"},
      {"fold, side bets lost", {10, 5, 10, 25}, "F", [](const Deal& d) { return Wins(d).empty(); }, "LOST"},
  };
  Open("", {.money = 900});
  auto& statistics = StatController::Record<BaseStatReporterPoker>(GameType::KAVARI);
  for (const auto& [name, bets, decisions, wanted, banner] : cases) {
    SCOPED_TRACE(name);
    const Decimal before = user.BankRoll();
    const int rounds = statistics.GetRound(), wins = statistics.GetWin(), losses = statistics.GetLose(),
              draws = statistics.GetDraw(), folds = statistics.GetFold();
    DealCards(bets, [&](const Deal& cards) { return IsPlain(cards) && wanted(cards); });
    Decide(decisions, bets.ante);
    if (HasFatalFailure()) return;
    for (int i = 0; *banner && !player->Sees(banner); ++i) {
      ASSERT_LT(i, 400) << banner;
      player->Wait(0.1);
    }
    ExpectTableOpen();
    ExpectSeen(deal.user);
    EXPECT_EQ(user.BankRoll(), before + Result(bets, decisions));

    const bool isFold = decisions == std::string("F");
    const auto outcome = Outcome(deal);
    EXPECT_EQ(statistics.GetRound() - rounds, 1);
    EXPECT_EQ(statistics.GetFold() - folds, isFold);
    EXPECT_EQ(statistics.GetWin() - wins, !isFold && outcome == Win);
    EXPECT_EQ(statistics.GetLose() - losses, isFold || outcome == Lose);
    EXPECT_EQ(statistics.GetDraw() - draws, !isFold && outcome == Draw);
  }
}

static int LitCards() {
  int lit = 0;
  World::Scene()->ForEach<CardView>(
      [&](const CardView* card) { lit += card->Owner()->Active() && card->IsInUserFrame(); });
  return lit;
}

// The ways a jackpot is staked and won: the collection pays it always, an edition when it was staked for.
TEST_F(KvrSceneTest, AFlushOnTheFlopWinsTheJackpot) {
  const auto flush = [](const Deal& cards) { return KavariRules::JackpotHand(cards) == PokerJackpotType::Flush; };
  for (const std::string edition : {"", "Kavari"}) {
    for (const bool isOn : {true, false}) {
      SCOPED_TRACE((edition.empty() ? "all games" : edition) + (isOn ? ", on" : ", off"));
      Open(edition, {.money = 900});
      if (HasFatalFailure()) return;
      if (!isOn) Tap({"icons/settings", "Jackpot bet", "icons/close"});
      DealCards({}, flush);
      Decide("B", 10);
      if (isOn || edition.empty()) {
        Tap({"OK"});
        EXPECT_TRUE(player->Sees("You have a flush\nand won 100 chips from the jackpot!"));
        WaitFor("CHECK");
        EXPECT_EQ(LitCards(), 5);
      }
      Tap({"CHECK", "CHECK"});
      ExpectTableOpen();
      const int jackpot = isOn ? 100 : edition.empty() ? 102 : 2;
      EXPECT_EQ(user.BankRoll(), 900 + Result({}, "BCC") + jackpot);
      if (!isOn) Tap({"icons/settings", "Jackpot bet", "icons/close"});
    }
  }
}

TEST_F(KvrSceneTest, RebetRepeatsTheRoundAlsoAfterARestart) {
  const Bets bets{25, 5, 10, 1};
  Open("", {.money = 900});
  DealCards(bets, IsPlain);
  Decide("BCC", bets.ante);
  ExpectTableOpen();
  for (const bool isRestarted : {false, true}) {
    SCOPED_TRACE(isRestarted);
    if (isRestarted) Open("");
    const Decimal before = user.BankRoll();
    WaitFor("REBET");
    StackDeck(IsPlain);
    Tap({"REBET", "BET 50"});
    ExpectDealt();
    player->Wait(0.5);
    EXPECT_EQ(player->TextOf("Flop sum"), "50");
    EXPECT_EQ(user.BankRoll(), before - bets.Total() - 50 - GameSetting::JackpotBetMoney);
    Decide("CC", bets.ante);
    ExpectTableOpen();
    EXPECT_EQ(user.BankRoll(), before + Result(bets, "BCC"));
  }
}

TEST_F(KvrSceneTest, TheTableBetsAgainByItselfAsLongAsTheMoneyLasts) {
  const auto lost = [](const Deal& cards) { return IsPlain(cards) && Outcome(cards) == CardHandCompareResult::Lose; };
  constexpr int kRound = 32;
  Open("", {.money = 2 * kRound + 5});
  Tap({"icons/settings", "Automatic rebet", "icons/close"});
  DealCards({}, lost);
  Decide("BCC", 10);
  StackDeck(lost);
  WaitFor("FOLD");
  EXPECT_EQ(user.BankRoll(), kRound + 5 - 12);
  EXPECT_EQ(player->TextOf("BET"), "10");
  Decide("BCC", 10);
  Tap({"CANCEL"});
  ExpectTableOpen();
  EXPECT_EQ(user.BankRoll(), 5);
  EXPECT_TRUE(player->CanTap("chip 1"));
}

// A round goes on after the player has found more money.
TEST_F(KvrSceneTest, ABetWithoutCoverWaitsForMoreMoney) {
  Open("", {.money = 20});
  DealCards({}, IsPlain);
  WaitFor("BET 20");
  const std::string before = Screen();
  Tap({"BET 20", "CANCEL"});
  player->Wait(1);
  EXPECT_EQ(Screen(), before);
  EXPECT_EQ(user.BankRoll(), 8);

  Tap({"BET 20", "OK", "OK"});
  const Decimal found = user.BankRoll() - 8;
  EXPECT_EQ(found, 3 * GameSetting::DEFAULT_ADS_MONEY + 10);
  Decide("BCC", 10);
  ExpectTableOpen();
  EXPECT_EQ(user.BankRoll(), 20 + found + Result({}, "BCC"));
  EXPECT_LE(StatController::Record(GameType::KAVARI).GetBiggestWin(), 100) << "found money is no win";
}

TEST_F(KvrSceneTest, WhatTheMoneyDoesntCoverChangesNothing) {
  Open("", {.money = 30});
  Tap({"chip 25"});
  player->Wait(1);
  const std::string before = Screen();
  // The jackpot wants its 2 as well.
  for (const char* tooMuch : {"chip 5", "chip 100"}) {
    Tap({tooMuch});
    player->Wait(0.5);
    EXPECT_TRUE(player->Sees("Not enough chips!"));
    Tap({"CANCEL"});
    player->Wait(1);
    EXPECT_EQ(Screen(), before) << tooMuch;
  }
  Tap({"chip 1", "OK", "NO BONUS", "NO SIX CARD", "NO C5"});
  player->Wait(0.5);
  EXPECT_EQ(user.BankRoll(), 30 - 26 - 2);
}

// A running round doesn't hear of new settings.
TEST_F(KvrSceneTest, ARoundKeepsTheBetsItWasDealtWith) {
  const Bets bets{10, 5, 10, 25};
  Open("", {.money = 900});
  DealCards(bets, [](const Deal& cards) { return IsPlain(cards) && Wins(cards) == "b6c"; });
  WaitFor("FOLD");
  Tap({"icons/settings", "Jackpot bet", "SIDE BETS", "Bonus", "C5", "Six Card", "icons/close"});
  Decide("BBB", bets.ante);
  ExpectTableOpen();
  const Decimal after = user.BankRoll();
  EXPECT_EQ(after, 900 + Result(bets, "BBB"));
  // The next one does.
  Tap({"chip 10", "DEAL", "FOLD"});
  ExpectTableOpen();
  EXPECT_EQ(user.BankRoll(), after - 10);
}
