// Blackjack as a player sees it: each ending, and the side bets, to the last chip.
#include "games/blackjack/PlayedTable.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "stats/records/StatController.h"
#include "table/panels/MessagePlate.h"
#include "table/scene/BaseGameScene.h"
#include "values/SceneName.h"

class BlackjackTable : public PlayedTable {
 protected:
  void OpenPlain(std::map<std::string, int> options = {}) {
    options.merge(NoSideBets("Blackjack"));
    OpenWith(SceneName::BlackJack, options);
  }
};

TEST_F(BlackjackTable, Endings) {
  OpenPlain({{PlayerPrefKey::BlackjackDoubleAfterSplit, 1}, {PlayerPrefKey::BlackjackRedoubleCount, 1}});
  Check({
      {"a win", "Ks 9s 7h 10h", {"STAND"}, 10},
      {"a draw", "Ks 7s 10h 7h", {"STAND"}, 0},
      {"a bust", "Ks 6s 10h 6h Kh", {"HIT"}, -10},
      {"a natural", "Ks As 9h Kh", {}, 15},
      {"a natural against a natural", "Ks As Ah Kh", {}, 0},
      {"the dealer's natural under a ten", "Ks 9s Kh Ah", {}, -10},
      {"surrender", "Ks 6s 10h 7h", {"SURRENDER"}, -5},
      {"insurance won", "Ks 9s Ah Kh", {"INSURANCE 5"}, 0},
      {"insurance lost", "Ks 9s Ah 7h", {"INSURANCE 5", "STAND"}, 5},
      {"insurance declined", "Ks 9s Ah Kh", {"CONTINUE"}, -10},
      {"a double", "6s 5s 10h 7h Ks", {"DOUBLE 10"}, 20},
      {"a redouble", "2s 3s 10h 7h 4s Ks", {"DOUBLE 10", "REDOUBLE 10\n1 of 1"}, 30},
      {"a kept double", "2s 9s 10h 7h 9h", {"DOUBLE 10", "STAND"}, 20},
      {"split, the second hand doubled", "8s 8h 10h 7c Ks 3s Kc", {"SPLIT 12", "STAND", "DOUBLE 10"}, 30, 2},
      {"split aces", "As Ah 10h 8c 10s 9s", {"SPLIT 12"}, 20, 2},
      {"the dealer busts after a bust", "8s 8h 10h 6c 7s 9s Ks Kh", {"SPLIT 12", "HIT", "STAND"}, 0, 2},
  });
  EXPECT_EQ(StatController::Record<blackjack::BlackjackStats>(GameType::BLACKJACK).GetSurrenderCount(), 1);
  EXPECT_EQ(StatController::Record<blackjack::BlackjackStats>(GameType::BLACKJACK).GetBlackjackCount(), 2);
}

TEST_F(BlackjackTable, HarderAndKinderRules) {
  OpenPlain({{PlayerPrefKey::BlackjackHit17, 1}, {PlayerPrefKey::Spanish21SplitAny10, 1}});
  Check({{"the dealer draws to a soft 17", "Ks 9s 6h Ac 4d", {"STAND"}, -10},
         {"a king and a queen are split", "Ks Qs 10h 7c 9s 9h", {"SPLIT 12", "STAND", "STAND"}, 20, 2}});
}

TEST_F(BlackjackTable, OddStakes) {
  OpenPlain();
  Check({{"a natural pays one more", "Ks As 9h Kh", {}, 8.5}, {"half comes back", "Ks 6s 10h 7h", {"SURRENDER"}, -2.5}},
        {"chip 5", "DEAL"});
}

TEST_F(BlackjackTable, ANaturalShowsItsExtraChipsApart) {
  OpenPlain();
  Deal("Ks As 9h Kh", {"chip 10", "DEAL"});
  for (int i = 0; i < 50 && player->TextOf("Ante sum") != "+20"; ++i) player->Wait(0.2);
  EXPECT_EQ(player->TextOf("Blackjack sum"), "+5");
}

TEST_F(BlackjackTable, SideBets) {
  OpenWith(SceneName::BlackJack);
  const std::vector<std::string> all = {"chip 10", "OK", "MATCH UP BET", "chip 5", "OK",  "MATCH DOWN BET",
                                        "chip 5",  "OK", "21+3 BET",     "chip 5", "OK",  "ANY PAIR BET",
                                        "chip 5",  "OK", "HOT 3 BET",    "chip 5", "DEAL"};
  Check({{"all lost", "Ks 9s 7h 10h", {"STAND"}, 10 - 25},
         // Match up 13 and down 8, three of a kind 20, pair 10, three sevens 100.
         {"all won", "7s 7h 7s 7c 7d Kd", {"HIT", "STAND"}, 10 + 5 * (13 + 8 + 20 + 10 + 100)}},
        all);
}

TEST_F(BlackjackTable, AMessageStaysInItsPlaceUntilItHasFaded) {
  OpenPlain();
  Deal("Ks 9s Ah 7h", {"chip 10", "DEAL", "INSURANCE 5"});
  std::set<float> places;
  const auto note = [&](const MessagePlate* plate) { places.insert(plate->Owner()->Position().y); };
  for (int i = 0; i < 300; ++i, player->Wait(0.02)) {
    if (player->Sees("No Insurance win")) World::Scene()->ForEach<MessagePlate>(note);
  }
  EXPECT_EQ(places.size(), 1);
}

TEST_F(BlackjackTable, WhoCannotPayForADoubleKeepsTheChoice) {
  OpenPlain();
  user.BankRoll(15);
  Deal("6s 5s 10h 7h", {"chip 10", "DEAL", "DOUBLE 10"});
  EXPECT_EQ(user.BankRoll(), 3);
}

TEST_F(BlackjackTable, ABustedHandNoLongerCountsAsBet) {
  OpenPlain({{PlayerPrefKey::BlackjackDoubleAfterSplit, 1}, {PlayerPrefKey::BlackjackRedoubleCount, 1}});
  Deal("8s 8h 10h 7c 7s 3s Ks 2s", {"chip 10", "DEAL", "SPLIT 12", "HIT", "DOUBLE 10"});
  WaitFor("REDOUBLE 10\n1 of 1");
  EXPECT_EQ(BaseGameScene::Instance()->GetTotalBet(), 20);
}

TEST_F(BlackjackTable, AcesWinTheJackpotInEachHand) {
  OpenPlain();
  Check({{"three of them", "As 5s 10h 8c Ah Ac", {"HIT", "HIT", "STAND", "OK"}, 0 + 500},
         {"in both hands of a split",
          "5s 5h 10h 8c As Ac  Ah Ad  Ac As",
          {"SPLIT 12", "HIT", "HIT", "STAND", "HIT", "HIT", "STAND", "OK", "OK"},
          0 + 2 * 500,
          2}});
}

// Until the first decision the stakes come back. From then on the hands stand, and the cards decide.
TEST_F(BlackjackTable, Leaving) {
  OpenPlain({{PlayerPrefKey::BlackjackDoubleAfterSplit, 1}, {PlayerPrefKey::BlackjackRedoubleCount, 1}});
  CheckLeaving(SceneName::BlackJack,
               {
                   {"dealt", "Ks 6s 10h 7h", {}, 0, 0},
                   {"asked for insurance", "Ks 9s Ah Kh", {}, 0, 0},
                   {"insurance declined", "Ks 6s Ah 6h", {"CONTINUE"}, -10},
                   {"insured against a natural", "Ks 9s Ah Kh", {"INSURANCE 5"}, 0},
                   {"a natural", "Ks As 9h Kh", {}, 15},
                   {"a natural against a natural", "Ks As Kh Ah", {}, 0},
                   {"the dealer's natural under a ten, not seen yet", "Ks 9s Kh Ah", {}, 0, 0},
                   {"hit and lost", "Ks 2s 10h 7h 3s", {"HIT"}, -10},
                   {"hit, and the dealer busts", "Ks 2s 10h 6h 3s Kh", {"HIT"}, 10},
                   {"doubled", "2s 3s 10h 7h 4s", {"DOUBLE 10"}, -20},
                   {"surrendered", "Ks 6s 10h 7h", {"SURRENDER"}, -5},
                   {"split, one bust and one won", "8s 8h 10h 7c Ks 3s 9c", {"SPLIT 12", "HIT"}, -20, 2},
               });
}

TEST_F(BlackjackTable, ABetOnTheHoleCardWaitsForIt) {
  OpenPlain({{PlayerPrefKey::BlackjackEnableMatchDealer, 1}, {PlayerPrefKey::BlackjackEnableMatchDealerDown, 1}});
  CheckLeaving(SceneName::BlackJack,
               {{"dealt", "7s 8h 7d 7s", {}, 4 * 5, 0}, {"decided", "7s 8h 7d 7s 5h", {"STAND"}, -10 + 20 + 9 * 5}},
               {"chip 10", "OK", "MATCH UP BET", "chip 5", "OK", "MATCH DOWN BET", "chip 5", "DEAL"});
}

TEST_F(BlackjackTable, TheJackpotPromisesOnlyWhatItPays) {
  OpenPlain();
  Tap({"JACKPOT"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("Three aces"));
  EXPECT_TRUE(player->Sees("and with each split"));
  EXPECT_FALSE(player->Sees("Two")) << "aces, which win nothing";
}
