// Lucky Lady Blackjack as a player sees it.
#include "games/blackjack/PlayedTable.h"
#include "games/blackjack/lucky_lady/LuckyLadyStats.h"
#include "stats/records/StatController.h"
#include "values/SceneName.h"

class LuckyLadyTable : public PlayedTable {};

TEST_F(LuckyLadyTable, Endings) {
  // The stored setting asks for two redoubles. The double below still ends the hand after one
  // card, so this game must not take up that setting.
  OpenWith(SceneName::LuckyLadyBlackjack, {{PlayerPrefKey::BlackjackRedoubleCount, 2}});
  const std::vector<std::string> withBet = {"chip 10", "OK", "LUCKY LADY BET", "chip 5", "DEAL"};
  const std::vector<std::string> without = {"chip 10", "OK", "NO LUCKY LADY"};
  // Cards come as the player's two, then the dealer's two. The last number is the net change of
  // the round, main bet plus side bet: a suited 20 pays 9 to 1, so 10 + 5 * 9. With insurance, the
  // 10 it wins cancels the 10 lost on the hand.
  Check({{"lost", "Ks 9s 7h 10h", {"STAND"}, 10 - 5},
         {"suited 20", "Ks Qs 7h 10h", {"STAND"}, 10 + 45},
         {"unsuited 20, then insurance", "Ks Qh Ah 10h", {"INSURANCE 5"}, 0 + 20},
         {"two queens of hearts", "Qh Qh Kh 9c", {"STAND"}, 10 + 625},
         {"the dealer has a blackjack, too", "Qh Qh Kh Ac", {}, -10 + 5000},
         {"and it's insured", "Qh Qh Ac Kh", {"INSURANCE 5"}, 5000}},
        withBet);
  Check({{"a double ends the hand", "2s 3s 10h 7h 4s", {"DOUBLE 10"}, -20},
         {"surrender", "Ks 6s 10h 7h", {"SURRENDER"}, -5}},
        without);
  // The counters run over both checks above, so the two rounds against a dealer's blackjack make
  // 2.
  auto& statistics = StatController::Record<blackjack::lucky_lady::LuckyLadyStats>(GameType::LUCKY_LADY_BLACKJACK);
  EXPECT_EQ(statistics.GetQheartCount(), 1);
  EXPECT_EQ(statistics.GetQheartDealerBJCount(), 2);
  EXPECT_EQ(statistics.GetSuit20Count(), 1);
  EXPECT_EQ(statistics.GetSurrenderCount(), 1);
}

// What the dealer hides decides nothing for who leaves: two queens of hearts have won 125 to 1, whatever lies there.
TEST_F(LuckyLadyTable, Leaving) {
  // 625 is the side bet of 5 at 125 to 1, with no loss of the main 10 in it.
  CheckLeaving(SceneName::LuckyLadyBlackjack,
               {{"asked for insurance, a blackjack", "Qh Qh Ah Kh", {}, 625, 0},
                {"asked for insurance, none", "Qh Qh Ah 9h", {}, 625, 0},
                {"a blackjack under a ten", "Qh Qh Kh Ah", {}, 625, 0},
                {"insurance declined", "Qh Qh Ah Kh", {"CONTINUE"}, -10 + 5000}},
               {"chip 10", "OK", "LUCKY LADY BET", "chip 5", "DEAL"});
}
