#include "cards/HandText.h"

#include "cards/CardHandRank.h"
#include "cards/CardUtils.h"
#include "values/Lists.h"

struct HandName {
  PokerHandType type;
  int category;
  const char* ofValue;
  const char* ofType;
};

static constexpr HandName kHandNames[] = {
    {PokerHandType::Highcard, CardHandRank::HIGH_CARD_RANK, "High card", "High Card"},
    {PokerHandType::OnePair, CardHandRank::ONE_PAIR_RANK, "One pair", "One Pair"},
    {PokerHandType::TwoPair, CardHandRank::TWO_PAIR_RANK, "Two pair", "Two Pair"},
    {PokerHandType::ThreeOfKind, CardHandRank::THREE_OF_KIND_RANK, "Three of kind", "Three of Kind"},
    {PokerHandType::Straight, CardHandRank::STRAIGHT_RANK, "Straight", "Straight"},
    {PokerHandType::Flush, CardHandRank::FLUSH_RANK, "Flush", "Flush"},
    {PokerHandType::FullHouse, CardHandRank::FULL_HOUSE_RANK, "Full house", "Full House"},
    {PokerHandType::FourOfKind, CardHandRank::FOUR_OF_KIND_RANK, "Four of kind", "Four of Kind"},
    {PokerHandType::StraightFlush, CardHandRank::STRAIGHT_FLUSH_RANK, "Straight Flush", "Straight Flush"},
    {PokerHandType::RoyalFlush, CardHandRank::ROYAL_FLUSH_RANK, "Royal Flush", "Royal Flush"},
    {PokerHandType::SuperRoyal, CardHandRank::SUPER_ROYAL_FLUSH_RANK, "high card", "Royal Flush"},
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

std::string Utility::GetRankStringFromInt(int rank, bool is5Card) {
  if (!is5Card) return ConverThreeCardtRankIntToString(rank);
  const std::string key = CardUtils::GetCardNameFromRank(CardUtils::GetSubRank(rank));
  if (rank < CardHandRank::ONE_PAIR_RANK) return CardUtils::GetCardNameFromRank(rank) + " high";
  if (rank < CardHandRank::TWO_PAIR_RANK) return "Pair of " + key;
  if (rank > CardHandRank::THREE_OF_KIND_RANK && rank < CardHandRank::STRAIGHT_RANK) return "Three of " + key;
  if (rank > CardHandRank::FOUR_OF_KIND_RANK && rank < CardHandRank::STRAIGHT_FLUSH_RANK) return "Four of " + key;
  if (rank >= CardHandRank::FIVE_ACES_RANK) return "Five Aces";
  if (rank >= CardHandRank::SUPER_ROYAL_FLUSH_RANK) return "Super Royal Flush";
  return ConvertRankIntToString(rank);
}

std::string Utility::ConvertRankIntToString(int rank) {
  const HandName* name = FindHandName(rank);
  return name ? name->ofValue : "high card";
}

std::string Utility::ConverThreeCardtRankIntToString(int rank) {
  const std::string key = CardUtils::GetCardNameFromRank(CardUtils::GetSubRank(rank));
  switch (CardUtils::GetBareRank(rank)) {
    case ThreeCardHandRank::HIGH_CARD_RANK:
      return key + " high";
    case ThreeCardHandRank::ONE_PAIR_RANK:
      return "Pair of " + key;
    case CardHandRank::THREE_OF_KIND_RANK:
      return "Three of kind";
    case ThreeCardHandRank::FLUSH_RANK:
      return "Flush";
    case ThreeCardHandRank::STRAIGHT_RANK:
      return "Straight";
    case ThreeCardHandRank::THREE_OF_KIND_RANK:
      return "Three of " + key;
    case ThreeCardHandRank::STRAIGHT_FLUSH_RANK:
      return "Straight flush";
    case ThreeCardHandRank::ROYAL_FLUSH_RANK:
      return "Mini Royal";
    default:
      return "High card";
  }
}

std::string Utility::GetHandTypeString(PokerHandType handType, GameType gameType) {
  if (handType == PokerHandType::OnePair && gameType == GameType::VIDEO_POKER) return "Jacks or Better";
  const HandName* name = FindHandName(handType);
  return name ? name->ofType : "High Card";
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
