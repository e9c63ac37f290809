// What the training mode counts: hands by their kind and how many of them were set right, fouls, and the chips that the
// house way would have saved. One record for this visit to the table, one for all times, which is kept.
#pragma once

#include <array>

#include "engine/base/Decimal.h"
#include "games/pai_gow/PaigowHands.h"

namespace pai_gow {

enum class PaiGowPokerHandType {
  NoPair,
  Pair,
  TwoPair,
  ThreePair,
  ThreeOfKind,
  DoubleThreeOfKind,
  Straight,
  Flush,
  FullHouse,
  FourOfKind,  // and better ones that are no straight flush: a royal flush and five aces
  StraightFlush,
};

struct PaiGowPokerStatReporter {
  static constexpr size_t kTypes = 11;
  struct Count {
    int64_t total = 0, correct = 0;
  };

  int64_t totalHand = 0, totalFoulHand = 0;
  std::array<Count, kTypes> types;  // by PaiGowPokerHandType
  Decimal chipLostWrongPlay;

  static PaiGowPokerStatReporter Load();
  void Save() const;

  void Report(PaiGowPokerHandType type, bool isCorrect, bool isFoul);
  int64_t TotalCorrect() const;
};

class PaiGowPokerStatsController {
 public:
  void Init();
  // One hand of seven cards.
  void Report(const Ids& cards, bool isCorrect, bool isFoul);
  void ReportChipLostWrongPlay(const Decimal& chips);

  const PaiGowPokerStatReporter& GetCurrentSessionStats() const { return _currentReporter; }
  const PaiGowPokerStatReporter& GetAllTimeStats() const { return _allTimeReporter; }

  static PaiGowPokerHandType TypeOf(const Ids& cards);

 private:
  PaiGowPokerStatReporter _currentReporter, _allTimeReporter;
};

}  // namespace pai_gow
