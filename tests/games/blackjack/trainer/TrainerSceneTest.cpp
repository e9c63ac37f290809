// The strategy trainer as a player sees it.
#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "engine/scene/Object.h"
#include "engine/view/Label.h"
#include "games/blackjack/trainer/BlackjackTrainerActionTable.h"
#include "games/blackjack/trainer/BlackjackTrainerServer.h"
#include "play/TableTest.h"
#include "stats/panel/StatPages.h"

using namespace trainer;

namespace {

class TrainerSceneTest : public TableTest {
 protected:
  template <class T>
  static T& Find() {
    T* found = nullptr;
    World::Scene()->ForEach<T>([&](T* each) { found = each; });
    return *found;
  }

  // The button that's right for the hand on the table, or a wrong one.
  static std::string Answer(bool isRight) {
    const BlackjackAction correct = Find<BlackjackTrainerServer>().GetCorrectAction();
    std::string caption = Drill::GetActionString(correct);
    if (!isRight) return correct == BlackjackAction::Hit ? "STAND" : "HIT";
    for (char& letter : caption) letter = static_cast<char>(std::toupper(letter));
    return caption;
  }
  void AnswerHand(bool isRight) {
    WaitFor("HIT");
    player->Wait(0.3);  // the clock runs
    Tap({Answer(isRight)});
  }
  void ExpectCounts(const std::string& left, const std::string& correct, const std::string& wrong,
                    const std::string& accuracy) {
    EXPECT_EQ(player->TextOf("LEFT"), left);
    EXPECT_EQ(player->TextOf("CORRECT"), correct);
    EXPECT_EQ(player->TextOf("WRONG"), wrong);
    EXPECT_EQ(player->TextOf("ACCURACY"), accuracy);
  }
};

TEST_F(TrainerSceneTest, ADrillFromMenuToResult) {
  Open("BlackjackTrainer");
  Tap({"START PRACTICE"});
  player->Wait(1);
  Tap({"Hard hands", "Soft hands", "Pairs", "START"});
  player->Wait(0.5);
  EXPECT_TRUE(player->Sees("Please choose at least one kind"));
  Tap({"OK", "Soft hands", "START"});

  AnswerHand(true);
  WaitFor("NEXT HAND");
  EXPECT_TRUE(player->Sees("Correct"));
  ExpectCounts("79", "1", "0", "100%");

  Tap({"NEXT HAND"});
  AnswerHand(false);
  WaitFor("NEXT HAND");
  EXPECT_TRUE(player->Sees("Correct play was"));
  ExpectCounts("79", "1", "1", "50%");

  Tap({"NEXT HAND"});
  WaitFor("NEXT HAND");  // nobody answers
  EXPECT_TRUE(player->Sees("Correct play was"));
  EXPECT_TRUE(player->Sees("Too late"));
  ExpectCounts("79", "1", "2", "33%");

  for (int left = 79; left > 0; --left) {
    player->Wait(0.8);
    if (player->CanTap("LATER")) Tap({"LATER"});  // a rating, after many hands
    Tap({"NEXT HAND"});
    AnswerHand(true);
  }
  Tap({"RESULT"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("80/82"));
  Tap({"icons/close"});
  WaitFor("START PRACTICE");
  EXPECT_EQ(user.BankRoll(), 2345);
}

TEST_F(TrainerSceneTest, CountsSurviveAKill) {
  Open("BlackjackTrainer");
  Tap({"START PRACTICE", "START"});
  AnswerHand(true);
  Tap({"NEXT HAND"});
  AnswerHand(false);
  WaitFor("NEXT HAND");
  Kill();
  Open("BlackjackTrainer");
  Tap({"STATISTICS", "ALL TIME"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("1/2"));
  const StatPage page = StatPages::OfCollection(GameType::BLACKJACK_TRAINER);
  ASSERT_GT(page.rows.size(), 2u);
  EXPECT_EQ(page.rows[0].value, 2);
  EXPECT_EQ(page.rows[1].count, 1) << page.rows[1].name;
}

TEST_F(TrainerSceneTest, PanelsStopTheClock) {
  Open("BlackjackTrainer");
  Tap({"START PRACTICE"});
  for (int i = 0; i < 6; ++i) Tap({"icons/plus"});  // 5 seconds for a hand
  Tap({"START"});
  WaitFor("HIT");
  player->Wait(0.5);
  for (const char* icon : {"icons/menu", "icons/stats", "icons/paytable"}) {
    Tap({icon});
    player->Wait(5);
    Tap({icon == std::string("icons/menu") ? "RESUME" : "icons/close"});
    player->Wait(0.6);
  }
  // From the settings the way back leads through the menu.
  Tap({"icons/settings"});
  player->Wait(5);
  Tap({"BACK", "RESUME"});
  player->Wait(0.2);
  ExpectCounts("340", "0", "0", "0%");
  Tap({Answer(true)});
  player->Wait(1);
  ExpectCounts("339", "1", "0", "100%");
  // What the table doesn't open itself, such as a message.
  Tap({"NEXT HAND"});
  WaitFor("HIT");
  DialogManager::Show("News");
  player->Wait(9);
  ExpectCounts("339", "1", "0", "100%");
  Tap({"OK"});
  player->Wait(0.5);
  Tap({Answer(true)});
  player->Wait(1);
  ExpectCounts("338", "2", "0", "100%");
  // Opened while the next cards are dealt.
  Tap({"NEXT HAND", "icons/menu"});
  player->Wait(9);
  Tap({"RESUME"});
  player->Wait(0.2);
  ExpectCounts("338", "2", "0", "100%");
}

TEST_F(TrainerSceneTest, EveryChoiceOfRulesShowsItsChart) {
  Open("BlackjackTrainer");
  Tap({"STRATEGY CHARTS"});
  player->Wait(1);
  static constexpr const char* kCodes[] = {"P", "H", "S", "Dh", "Ds", "Rh", "Rp", "Rs"};
  // What the cells say, in their order.
  const auto shown = [&] {
    std::string cells;
    Find<BlackjackTrainerActionTable>().Owner()->ForEach<Label>([&](Label* label) {
      if (std::ranges::count(kCodes, label->Text())) cells += label->Text() + " ";
    });
    return cells;
  };
  const auto expected = [&](const TrainerRules& rules) {
    std::string cells;
    for (const auto& rows : BlackjackTrainerCorrectAction::kRows)
      for (int dealer = 2; dealer <= 11; ++dealer)
        for (int key = rows.firstKey; key <= rows.lastKey; ++key) {
          const auto* table = Find<BlackjackTrainerServer>().Tables().GetTable(rules);
          cells += kCodes[static_cast<size_t>(table->GetAction(rows.kind, key, dealer))] + std::string(" ");
        }
    return cells;
  };
  const auto choose = [&](const char* rule, const char* text) { Tap({rule, text}); };
  int charts = 0;
  for (const auto& [deck, decks] : {std::pair(1, "1"), std::pair(2, "2"), std::pair(4, "4 or more")}) {
    choose("DECKS", decks);
    for (const bool hit17 : {false, true}) {
      choose("SOFT 17", hit17 ? "Dealer hits" : "Dealer stands");
      for (const bool allowDouble : {false, true}) {
        choose("DOUBLE AFTER SPLIT", allowDouble ? "Allowed" : "Not allowed");
        for (const bool peek : {false, true}) {
          choose("PEEK", peek ? "Dealer peeks for blackjack" : "No peek, no hole card (European style)");
          for (int surrender = 0; surrender < 3; ++surrender) {
            static constexpr const char* kSurrender[] = {"Not allowed", "Allowed with any dealer up card",
                                                         "Allowed on a dealer 2 through 10"};
            choose("SURRENDER", kSurrender[surrender]);
            const TrainerRules rules{deck, hit17, allowDouble, surrender, peek};
            EXPECT_EQ(shown(), expected(rules)) << rules.Name();
            ++charts;
          }
        }
      }
    }
  }
  EXPECT_EQ(charts, 72);
  // They are the rules to practise with, now and later.
  Open("BlackjackTrainer");
  Tap({"START PRACTICE"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("Allowed on a dealer 2 through 10"));
}

TEST_F(TrainerSceneTest, InADrillTheChartBeginsWithTheRulesOfTheDrill) {
  Open("BlackjackTrainer");
  Tap({"START PRACTICE", "START"});
  WaitFor("HIT");
  Tap({"icons/paytable", "SOFT 17", "Dealer stands", "icons/close"});
  player->Wait(1);
  Tap({"icons/menu", "STRATEGY CHARTS"});
  player->Wait(1);
  EXPECT_FALSE(player->Sees("Dealer stands"));
  Tap({"icons/close", "RESUME", "icons/paytable"});
  player->Wait(1);
  EXPECT_FALSE(player->Sees("Dealer stands"));
}

TEST_F(TrainerSceneTest, TheCalculatorLeavesThePracticeRulesAlone) {
  Open("BlackjackTrainer");
  Tap({"HOUSE EDGE CALCULATOR"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("0.66%"));
  Tap({"SOFT 17", "Dealer stands", "CHART"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("4 or more"));
  Tap({"icons/close", "BACK", "START PRACTICE"});
  player->Wait(1);
  EXPECT_TRUE(player->Sees("Dealer hits"));
  EXPECT_FALSE(player->Sees("Dealer stands"));
}

}  // namespace
