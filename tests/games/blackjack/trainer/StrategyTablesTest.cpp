// The strategy tables: all are there, they say what is known about blackjack, and hands find their cells.
#include <gtest/gtest.h>

#include <sstream>

#include "Cards.h"
#include "engine/device/Clients.h"
#include "games/blackjack/trainer/BlackjackTrainerCorrectActionHolder.h"

using namespace trainer;
using Action = BlackjackTrainerAction;
using Kind = BlackjackTrainerPlayerHandKind;

namespace {

class StrategyTablesTest : public testing::Test {
 protected:
  // The clients are shared by the whole program. These ones read the real assets, from a folder
  // relative to where the tests are run.
  StrategyTablesTest() { Clients::Current() = Clients::Local({.assetsFolder = "assets"}); }
  // Puts back clients without that folder, so that later tests don't inherit it.
  ~StrategyTablesTest() override { Clients::Current() = Clients::Local({}); }

  // A row as players write it: "H Dh Rs ...".
  std::string Row(const TrainerRules& rules, Kind kind, int key) {
    // Indexed by the value of the action, so the order must follow BlackjackTrainerAction. A
    // change in the enum needs the same change here.
    static constexpr const char* kCodes[] = {"P", "H", "S", "Dh", "Ds", "Rh", "Rp", "Rs", "?"};
    std::string row;
    // Dealer's cards go by points, from 2 to 11 for the ace, so the ace is the last cell of a row.
    for (int dealer = 2; dealer <= 11; ++dealer)
      row += std::string(dealer == 2 ? "" : " ") +
             kCodes[static_cast<size_t>(holder.GetTable(rules)->GetAction(kind, key, dealer))];
    return row;
  }

  // Members are built before the constructor's body sets the clients, so this works only as long
  // as the holder reads its tables when asked and not when built.
  BlackjackTrainerCorrectActionHolder holder;
};

TEST_F(StrategyTablesTest, EveryChoiceOfRulesHasACompleteTable) {
  // Holds addresses, to tell whether two choices of rules share one table.
  std::set<const void*> tables;
  for (const int deck : {1, 2, 4})
    for (const bool hit17 : {true, false})
      for (const bool allowDouble : {true, false})
        for (int surrender = 0; surrender < 3; ++surrender)
          for (const bool peek : {true, false}) {
            const TrainerRules rules{deck, hit17, allowDouble, surrender, peek};
            const BlackjackTrainerCorrectAction* table = holder.GetTable(rules);
            // Row uses the table without a check for null, so the test has to stop here if there
            // is none.
            ASSERT_TRUE(table) << rules.Name();
            tables.insert(table);
            std::string all;
            for (const auto& rows : BlackjackTrainerCorrectAction::kRows)
              for (int key = rows.firstKey; key <= rows.lastKey; ++key) {
                const std::string row = Row(rules, rows.kind, key);
                EXPECT_EQ(row.find('?'), row.npos) << rules.Name();
                // A surrender code has two letters, so its R would be the last but one character
                // of the row. Where the last cell has one letter, that character is the space
                // before it.
                EXPECT_FALSE(surrender == 2 && row[row.size() - 2] == 'R') << rules.Name();  // none against an ace
                all += row;
              }
            // Surrender codes must turn up somewhere in a table if the rules allow surrender, and
            // nowhere if they don't.
            EXPECT_EQ(all.find('R') != all.npos, surrender != 0) << rules.Name();
          }
  // 3 * 2 * 2 * 3 * 2 choices, each with a table of its own.
  EXPECT_EQ(tables.size(), 72u);
  // Eight decks share the table for four, and rules that no table covers give null rather than a
  // near match.
  EXPECT_EQ(holder.GetTable({.deck = 8}), holder.GetTable({.deck = 4}));
  EXPECT_EQ(holder.GetTable({.deck = 3, .surrenderKind = 9}), nullptr);
}

// Rows as any book on the game has them.
TEST_F(StrategyTablesTest, SaysWhatBooksSay) {
  // Each set differs from the defaults in a few rules, so a pair of rows shows what a rule
  // changes. Fours are split against 5 and 6 by default, but hit against everything once
  // allowDouble is off.
  const TrainerRules usual{.surrenderKind = 1};
  const TrainerRules stands{.hit17 = false, .surrenderKind = 1};
  const TrainerRules noDouble{.allowDouble = false};
  // Without the peek a dealer's blackjack shows up only after the player has put in more money.
  // That is why eights are hit, not split, against a ten or an ace.
  const TrainerRules noPeek{.peekBlackjack = false};
  const TrainerRules oneDeck{.deck = 1, .hit17 = false};
  const struct {
    TrainerRules rules;
    Kind kind;
    // The total for hard and soft hands, but the points of one card for pairs: 8 means two eights
    // and 11 two aces.
    int key;
    const char* row;
  } kRows[] = {
      {usual, Kind::Hard, 8, "H H H H H H H H H H"},
      {usual, Kind::Hard, 9, "H Dh Dh Dh Dh H H H H H"},
      {usual, Kind::Hard, 10, "Dh Dh Dh Dh Dh Dh Dh Dh H H"},
      {usual, Kind::Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh Dh Dh"},
      {usual, Kind::Hard, 12, "H H S S S H H H H H"},
      {usual, Kind::Hard, 13, "S S S S S H H H H H"},
      {usual, Kind::Hard, 15, "S S S S S H H H Rh Rh"},
      {usual, Kind::Hard, 16, "S S S S S H H Rh Rh Rh"},
      {usual, Kind::Hard, 17, "S S S S S S S S S Rs"},
      {usual, Kind::Soft, 13, "H H H Dh Dh H H H H H"},
      {usual, Kind::Soft, 15, "H H Dh Dh Dh H H H H H"},
      {usual, Kind::Soft, 17, "H Dh Dh Dh Dh H H H H H"},
      {usual, Kind::Soft, 18, "Ds Ds Ds Ds Ds S S H H H"},
      {usual, Kind::Soft, 19, "S S S S Ds S S S S S"},
      {usual, Kind::Pair, 2, "P P P P P P H H H H"},
      {usual, Kind::Pair, 4, "H H H P P H H H H H"},
      {usual, Kind::Pair, 6, "P P P P P H H H H H"},
      {usual, Kind::Pair, 8, "P P P P P P P P P Rp"},
      {usual, Kind::Pair, 9, "P P P P P S P P S S"},
      {usual, Kind::Pair, 10, "S S S S S S S S S S"},
      {usual, Kind::Pair, 11, "P P P P P P P P P P"},
      {stands, Kind::Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh Dh H"},
      {stands, Kind::Hard, 15, "S S S S S H H H Rh H"},
      {stands, Kind::Hard, 17, "S S S S S S S S S S"},
      {stands, Kind::Soft, 18, "S Ds Ds Ds Ds S S H H H"},
      {stands, Kind::Soft, 19, "S S S S S S S S S S"},
      {stands, Kind::Pair, 8, "P P P P P P P P P P"},
      {noDouble, Kind::Pair, 2, "H H P P P P H H H H"},
      {noDouble, Kind::Pair, 4, "H H H H H H H H H H"},
      {noDouble, Kind::Pair, 6, "H P P P P H H H H H"},
      {noPeek, Kind::Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh H H"},
      {noPeek, Kind::Pair, 8, "P P P P P P P P H H"},
      {noPeek, Kind::Pair, 11, "P P P P P P P P P H"},
      {oneDeck, Kind::Hard, 8, "H H H Dh Dh H H H H H"},
      {oneDeck, Kind::Hard, 9, "Dh Dh Dh Dh Dh H H H H H"},
      {oneDeck, Kind::Hard, 11, "Dh Dh Dh Dh Dh Dh Dh Dh Dh Dh"},
      {oneDeck, Kind::Soft, 17, "Dh Dh Dh Dh Dh H H H H H"},
      {oneDeck, Kind::Soft, 18, "S Ds Ds Ds Ds S S H H S"},
      {oneDeck, Kind::Pair, 7, "P P P P P P P H S H"},
  };
  for (const auto& row : kRows)
    EXPECT_EQ(Row(row.rules, row.kind, row.key), row.row) << row.rules.Name() << " " << row.key;
}

TEST_F(StrategyTablesTest, HandsFindTheirCells) {
  // Every cell of the text is wrong but the one that the hand should find.
  const struct {
    const char *hand, *dealer;
    size_t line, cell;
  } kHands[] = {{"10s Kd", "2s", 38, 1}, {"As Ad", "Kh", 39, 9}, {"As 9d", "As", 27, 10},
                {"9d As", "9s", 27, 8},  {"8s 5d", "Jc", 10, 9}, {"2s 3d", "Ad", 2, 10}};
  // Files may come with any of the three line ends, and a stray "\r" must not spoil the last cell.
  for (const auto& hand : kHands)
    for (const char* end : {"\n", "\r\n", "\r"}) {
      std::string text;
      for (size_t line = 0; line < 40; ++line) {
        text += "label";
        for (size_t cell = 1; cell <= 10; ++cell) text += line == hand.line && cell == hand.cell ? "\tDS" : "\tH";
        text += end;
      }
      const auto table = BlackjackTrainerCorrectAction::FromText(text);
      ASSERT_TRUE(table);
      // Only one cell holds DS, so DoubleStand proves that line and column are both right.
      EXPECT_EQ(table->GetAction(Cards(hand.hand), Cards(hand.dealer)[0]), Action::DoubleStand) << hand.hand;
    }
  // A text with too few lines gives no table at all, not a partly filled one.
  EXPECT_FALSE(BlackjackTrainerCorrectAction::FromText("Deck1\nHard\n"));
}

}  // namespace
