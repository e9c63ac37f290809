#include "cards/HandText.h"

#include "cards/CardHandRank.h"
#include "cards/CardUtils.h"
#include "values/Lists.h"

struct HandName {
  PokerHandType type;
  int category;
  const char* name;
};

static constexpr HandName kHandNames[] = {
    {PokerHandType::Highcard, CardHandRank::HIGH_CARD_RANK, "High card"},
    {PokerHandType::OnePair, CardHandRank::ONE_PAIR_RANK, "One pair"},
    {PokerHandType::TwoPair, CardHandRank::TWO_PAIR_RANK, "Two pair"},
    {PokerHandType::ThreeOfKind, CardHandRank::THREE_OF_KIND_RANK, "Three of a kind"},
    {PokerHandType::Straight, CardHandRank::STRAIGHT_RANK, "Straight"},
    {PokerHandType::Flush, CardHandRank::FLUSH_RANK, "Flush"},
    {PokerHandType::FullHouse, CardHandRank::FULL_HOUSE_RANK, "Full house"},
    {PokerHandType::FourOfKind, CardHandRank::FOUR_OF_KIND_RANK, "Four of a kind"},
    {PokerHandType::StraightFlush, CardHandRank::STRAIGHT_FLUSH_RANK, "Straight flush"},
    {PokerHandType::RoyalFlush, CardHandRank::ROYAL_FLUSH_RANK, "Royal flush"},
    {PokerHandType::SuperRoyal, CardHandRank::SUPER_ROYAL_FLUSH_RANK, "Super royal"},
};

static const HandName* FindHandName(int rank) {
  for (const HandName& name : kHandNames)
    if (name.category == CardUtils::GetBareRank(rank)) return &name;
  return nullptr;
}

static const HandName* FindHandName(PokerHandType type) {
  for (const HandName& name : kHandNames)
    if (name.type == type) return &name;
  return nullptr;
}

// "Kings"
static std::string CardsOf(int rank) {
  return CardUtils::GetCardNameFromRank(CardUtils::GetSubRank(rank)) + "s";
}

std::string Utility::GetRankStringFromInt(int rank, bool is5Card) {
  if (!is5Card) return ConverThreeCardtRankIntToString(rank);
  if (rank < CardHandRank::ONE_PAIR_RANK) return CardUtils::GetCardNameFromRank(rank) + " high";
  if (rank < CardHandRank::TWO_PAIR_RANK) return "Pair of " + CardsOf(rank);
  if (rank > CardHandRank::THREE_OF_KIND_RANK && rank < CardHandRank::STRAIGHT_RANK) return "Three " + CardsOf(rank);
  if (rank > CardHandRank::FOUR_OF_KIND_RANK && rank < CardHandRank::STRAIGHT_FLUSH_RANK)
    return "Four " + CardsOf(rank);
  if (rank >= CardHandRank::FIVE_ACES_RANK) return "Five aces";
  return ConvertRankIntToString(rank);
}

std::string Utility::NameOfPair(const std::vector<int>& twoCards) {
  const int rank = CardUtils::GetCardRankNumber(twoCards[0], true, false);
  return CardUtils::IsSameRank(twoCards) ? GetRankStringFromInt(CardHandRank::ONE_PAIR_RANK + rank, true) : "";
}

std::string Utility::ConvertRankIntToString(int rank) {
  const HandName* name = FindHandName(rank);
  return name ? name->name : "High card";
}

std::string Utility::ConverThreeCardtRankIntToString(int rank) {
  switch (CardUtils::GetBareRank(rank)) {
    case ThreeCardHandRank::HIGH_CARD_RANK:
      return CardUtils::GetCardNameFromRank(rank) + " high";
    case ThreeCardHandRank::ONE_PAIR_RANK:
      return "Pair of " + CardsOf(rank);
    case ThreeCardHandRank::FLUSH_RANK:
      return "Flush";
    case ThreeCardHandRank::STRAIGHT_RANK:
      return "Straight";
    case ThreeCardHandRank::THREE_OF_KIND_RANK:
      return "Three " + CardsOf(rank);
    case ThreeCardHandRank::STRAIGHT_FLUSH_RANK:
      return "Straight flush";
    case ThreeCardHandRank::ROYAL_FLUSH_RANK:
      return "Mini royal";
    default:
      return "High card";
  }
}

std::string Utility::GetHandTypeString(PokerHandType handType, GameType gameType) {
  if (handType == PokerHandType::OnePair && gameType == GameType::VIDEO_POKER) return "Jacks or better";
  const HandName* name = FindHandName(handType);
  return name ? name->name : "High card";
}

PokerHandType Utility::ConvertRankIntToPokerHandType(int rank) {
  const HandName* name = FindHandName(rank);
  return name ? name->type : PokerHandType::Highcard;
}

int Utility::GetIntFromPokerHandType(PokerHandType handType) {
  const HandName* name = FindHandName(handType);
  return name ? name->category : CardHandRank::HIGH_CARD_RANK;
}

void Utility::DebugListCardName(const std::vector<int>& listCardID, bool isLogError) {
  std::vector<std::string> names;
  for (const int id : listCardID) names.push_back(CardUtils::GetCardRankNameAndSuit(id));
  DebugList(names, isLogError);
}
