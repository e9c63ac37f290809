#include "games/pai_gow/PaiGowPokerStatsController.h"

#include "cards/CardHandRanker.h"
#include "engine/base/Clamped.h"
#include "values/MyPlayerDataSaver.h"

namespace pai_gow {

namespace {
const std::string kAll = "All";  // what the keys begin with

// By PaiGowPokerHandType.
struct Keys {
  const char *total, *correct;
};
constexpr Keys kKeys[PaiGowPokerStatReporter::kTypes] = {{"_totalNoPair", "_noPairCorrect"},
                                                         {"_totalPair", "_pairCorrect"},
                                                         {"_totalTwoPair", "_twoPairCorrect"},
                                                         {"_totalThreePair", "_threePairCorrect"},
                                                         {"_totalThreeOfKind", "_threeOfKindCorrect"},
                                                         {"_totalDoubleThreeOfKind", "_doubleThreeOfKindCorrect"},
                                                         {"_totalStraight", "_straightCorrect"},
                                                         {"_totalFlush", "_flushCorrect"},
                                                         {"_totalFullHouse", "_fullHouseCorrect"},
                                                         {"_totalFourKind", "_fourKindCorrent"},
                                                         {"_totalStraightFlush", "_straightFlushCorrect"}};
}  // namespace

PaiGowPokerStatReporter PaiGowPokerStatReporter::Load() {
  PaiGowPokerStatReporter record;
  record.totalHand = MyPlayerDataSaver::GetCount(kAll + "_totalHand");
  record.totalFoulHand = MyPlayerDataSaver::GetCount(kAll + "_totalFoulHand");
  for (size_t i = 0; i < kTypes; ++i) {
    record.types[i] = {MyPlayerDataSaver::GetCount(kAll + kKeys[i].total),
                       MyPlayerDataSaver::GetCount(kAll + kKeys[i].correct)};
  }
  record.chipLostWrongPlay = MyPlayerDataSaver::GetAmount(kAll + "_chipLostWrongPlay", 0);
  return record;
}

void PaiGowPokerStatReporter::Save() const {
  MyPlayerDataSaver::SetLong(kAll + "_totalHand", totalHand);
  MyPlayerDataSaver::SetLong(kAll + "_totalFoulHand", totalFoulHand);
  for (size_t i = 0; i < kTypes; ++i) {
    MyPlayerDataSaver::SetLong(kAll + kKeys[i].total, types[i].total);
    MyPlayerDataSaver::SetLong(kAll + kKeys[i].correct, types[i].correct);
  }
  MyPlayerDataSaver::SetDecimal(kAll + "_chipLostWrongPlay", chipLostWrongPlay);
  MyPlayerDataSaver::Save();
}

void PaiGowPokerStatReporter::Report(PaiGowPokerHandType type, bool isCorrect, bool isFoul) {
  Count& count = types[static_cast<size_t>(type)];
  totalHand = AddClamped(totalHand, 1);
  count.total = AddClamped(count.total, 1);
  count.correct = AddClamped(count.correct, isCorrect);
  totalFoulHand = AddClamped(totalFoulHand, isFoul);
}

int64_t PaiGowPokerStatReporter::TotalCorrect() const {
  int64_t sum = 0;
  for (const Count& count : types) sum = AddClamped(sum, count.correct);
  return sum;
}

// ---- both records

void PaiGowPokerStatsController::Init() {
  _currentReporter = {};
  _allTimeReporter = PaiGowPokerStatReporter::Load();
}

void PaiGowPokerStatsController::Report(const Ids& cards, bool isCorrect, bool isFoul) {
  for (PaiGowPokerStatReporter* record : {&_currentReporter, &_allTimeReporter}) {
    record->Report(TypeOf(cards), isCorrect, isFoul);
  }
  _allTimeReporter.Save();
}

void PaiGowPokerStatsController::ReportChipLostWrongPlay(const Decimal& chips) {
  for (PaiGowPokerStatReporter* record : {&_currentReporter, &_allTimeReporter}) record->chipLostWrongPlay += chips;
  _allTimeReporter.Save();
}

PaiGowPokerHandType PaiGowPokerStatsController::TypeOf(const Ids& cards) {
  using enum PaiGowPokerHandType;
  const Ids played = PaigowHands::TransformJoker(cards);
  switch (CardHandRanker::FindHandTypeFromHand(PaigowHands::Rank(cards))) {
    case PokerHandType::Highcard:
      return NoPair;
    case PokerHandType::OnePair:
      return Pair;
    case PokerHandType::TwoPair:
      return CardUtils::CountPair(played) == 3 ? ThreePair : TwoPair;
    case PokerHandType::ThreeOfKind:
      return ThreeOfKind;
    case PokerHandType::Straight:
      return Straight;
    case PokerHandType::Flush:
      return Flush;
    case PokerHandType::FullHouse:
      return CardUtils::CountThreeOfKind(played) == 2 ? DoubleThreeOfKind : FullHouse;
    case PokerHandType::StraightFlush:
      return StraightFlush;
    default:
      return FourOfKind;
  }
}

}  // namespace pai_gow
