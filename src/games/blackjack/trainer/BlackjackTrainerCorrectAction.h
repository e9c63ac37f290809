// The best play for every hand against every dealer's card, under one set of rules. It's read from a text:
//
//   lines 2 to 18 hard totals 5 to 21, lines 20 to 28 soft totals 13 to 21, lines 30 to 39 pairs of 2 to 10 and aces,
//   each a row of cells behind a label, with tabs between them: the play against 2 to 10 and an ace.
//
// A player's key is the hand's total, or for a pair the value of one card; that of an ace is 11.
#pragma once

#include <array>
#include <optional>
#include <string_view>
#include <vector>

namespace trainer {

// What a cell of a strategy table says. The second word holds where the first isn't allowed.
enum class BlackjackTrainerAction {
  Split,
  Hit,
  Stand,
  DoubleHit,
  DoubleStand,
  SurrenderHit,
  SurrenderSplit,
  SurrenderStand,
  None,
};

enum class BlackjackTrainerPlayerHandKind { Hard, Soft, Pair };

class BlackjackTrainerCorrectAction {
 public:
  // Rows of a kind, first and last key included.
  struct Rows {
    BlackjackTrainerPlayerHandKind kind;
    int firstLine, firstKey, lastKey;
  };
  static constexpr Rows kRows[] = {{BlackjackTrainerPlayerHandKind::Hard, 2, 5, 21},
                                   {BlackjackTrainerPlayerHandKind::Soft, 20, 13, 21},
                                   {BlackjackTrainerPlayerHandKind::Pair, 30, 2, 11}};
  static constexpr int kFirstDealer = 2, kLastDealer = 11;

  // Nothing when the text is too short for a table. Lines may end in any way that editors know.
  static std::optional<BlackjackTrainerCorrectAction> FromText(std::string_view text);
  // "P", "H", "S", "DH", "DS", "RH" and "RP"; all else is SurrenderStand.
  static BlackjackTrainerAction GetActionFromString(std::string_view cell);

  // For two cards. A ten and a king are a pair here.
  BlackjackTrainerAction GetAction(const std::vector<int>& userCards, int dealerCard) const;
  // None for keys that no table has.
  BlackjackTrainerAction GetAction(BlackjackTrainerPlayerHandKind kind, int userKey, int dealerKey) const;

 private:
  std::array<std::array<std::array<BlackjackTrainerAction, 12>, 22>, 3> _actions;
};

}  // namespace trainer
