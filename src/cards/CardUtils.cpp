/*
 * Answers questions about lists of card ids, takes cards out of them and builds hands of a wanted
 * type. Ids lie four to a rank from the ace up, so a list sorted by rank number or filtered by
 * suit is the base for finding pairs, runs and flushes. What a hand is worth comes from
 * CardHandRanker, which decides which cards count as highest and whether a random hand has turned
 * out as wanted. Many functions work on copies, but those that draw or remove cards, and some that
 * measure gaps, change the caller's list.
 */
#include "cards/CardUtils.h"

#include <algorithm>
#include <numeric>

#include "cards/CardHandRanker.h"
#include "cards/HighCardFlushHandRanker.h"
#include "cards/StackShoe.h"
#include "engine/base/Random.h"
#include "values/Lists.h"

using Ids = CardUtils::Ids;

static constexpr int kSuits = 4;
static constexpr int kRanks = 13;
// The order in which groups of one suit are looked at.
static constexpr CardSuit kSuitOrder[] = {CardSuit::Clubs, CardSuit::Hearts, CardSuit::Diamonds, CardSuit::Spades};

// The ace counts 14 here. Code that needs it below the two calls GetCardRankNumber itself.
static int RankNumber(int id) {
  return CardUtils::GetCardRankNumber(id, true, false);
}

template <class Test>
static Ids Filter(const Ids& cards, Test test) {
  Ids kept;
  std::copy_if(cards.begin(), cards.end(), std::back_inserter(kept), test);
  return kept;
}

template <class Test>
static int Count(const Ids& cards, Test test) {
  return static_cast<int>(std::count_if(cards.begin(), cards.end(), test));
}

// The list is taken by value, so the caller's order stays as it is.
static Ids Sorted(Ids cards, bool aceHigh = true) {
  CardHandRanker::SortHandRank(cards, aceHigh);
  return cards;
}

// Just the first copy goes, since a list made from several decks holds the same id more than once.
static void RemoveOnce(Ids& cards, int id) {
  const auto found = std::find(cards.begin(), cards.end(), id);
  if (found != cards.end()) cards.erase(found);
}

// ---- One card

int CardUtils::GetCardRankValue(int cardID) {
  // The ace counts 1, and jack, queen and king are cut from 11, 12 and 13 to 10.
  return std::min(GetCardRankNumber(cardID, false, false), static_cast<int>(CardRankNumber::Ten));
}

// The upper bound comes first, the other way round than in HasCardRankInRange and
// IsListCardInRange, which swap the two when they call this.
bool CardUtils::IsCardRankInRange(int max, int min, int cardID) {
  return RankNumber(cardID) >= min && RankNumber(cardID) <= max;
}

// ---- Texts

std::string CardUtils::GetCardRankName(int cardID) {
  static constexpr const char* kNames[] = {"A", "2", "3", "4", "5", "6", "7", "8", "9", "10", "J", "Q", "K"};
  if (cardID == CardRankNumber::Joker) return "Joker";
  const int number = GetCardRankNumber(cardID, false, false);
  // With the ace low the numbers run from 1 to 13, one above the index. The test keeps a number of
  // 0 from reading in front of the array.
  return number > 0 ? kNames[number - 1] : "";
}

std::string CardUtils::GetCardSuitString(int cardID) {
  static constexpr const char* kNames[] = {"Spades", "Club", "Diamond", "Heart"};
  const int suit = GetCardSuitInt(cardID);
  return suit < 0 ? "s" : kNames[suit];
}

std::string CardUtils::GetCardRankNameAndSuit(int cardID) {
  return GetCardRankName(cardID) + "_" + GetCardSuitString(cardID);
}

std::string CardUtils::GetSuitAndRankString(int cardID) {
  return GetCardRankName(cardID) + GetCardSuitString(cardID);
}

// Takes a rank number or a hand value: 12 is "Queen", while 713 / 100 = 7 gives "Four of Kind".
// Other numbers below 100 get the empty first category, and the bound of 1000 keeps the index
// within the ten entries.
std::string CardUtils::GetCardNameFromRank(int rank) {
  static constexpr const char* kFromJack[] = {"Jack", "Queen", "King", "Ace"};
  static constexpr const char* kCategories[] = {"",      "Pair",       "Two Pair",     "Three of Kind",  "Straight",
                                                "Flush", "Full House", "Four of Kind", "Straight Flush", "Royal Flush"};
  if (rank == 0) return "Ace";
  if (rank >= 2 && rank <= 10) return std::to_string(rank);
  if (rank >= CardRankNumber::Jack && rank <= CardRankNumber::Ace) return kFromJack[rank - CardRankNumber::Jack];
  if (rank == CardRankNumber::Joker) return "Joker";
  return rank > 0 && rank < 1000 ? kCategories[rank / 100] : "";
}

// ---- Making lists

int CardUtils::GetCardIdFromName(const CardName& name) {
  // Ids begin with the ace, so its number 14 becomes index 0 and the others go down by one. A king
  // has index 12 and so the ids from 48 to 51.
  const int rankIndex = name.Rank == CardRankNumber::Ace ? 0 : name.Rank - 1;
  return rankIndex * kSuits + static_cast<int>(name.Suit);
}

Ids CardUtils::GetListCardIdFromName(const std::vector<CardName>& listCardName) {
  Ids ids;
  // The joker's rank number is its id as well, so it must not go through the formula for ranks and
  // suits.
  for (const CardName& name : listCardName)
    ids.push_back(name.Rank == CardRankNumber::Joker ? name.Rank : GetCardIdFromName(name));
  return ids;
}

// The ids from 0 up to, but without, `end`, `times` over.
static Ids Repeat(int end, int times) {
  Ids ids;
  // A negative count would turn into a huge size for reserve. With the 0 it gives an empty list
  // instead.
  ids.reserve(std::max(0, end * times));
  for (int i = 0; i < end * times; ++i) ids.push_back(i % end);
  return ids;
}

Ids CardUtils::GenerateRandomDeck(int deckCount) {
  // The ids come in order, deck after deck. Chance comes in only when cards are drawn, as in
  // GetCardFromList.
  return Repeat(52, deckCount);
}
Ids CardUtils::GenerateListCard(int count) {
  return Repeat(51, count);
}

// ---- By id

bool CardUtils::ContainCardID(int id, const Ids& listCard) {
  return CountCardID(listCard, id) > 0;
}
bool CardUtils::ContainCardID(int id, const CardList& listCard) {
  return ContainCardID(id, GetListCardIdFromCard(listCard));
}
int CardUtils::CountCardID(const Ids& listCard, int cardID) {
  return static_cast<int>(std::count(listCard.begin(), listCard.end(), cardID));
}
bool CardUtils::HasJokerRank(const Ids& cards) {
  return ContainCardID(CardRankNumber::Joker, cards);
}
bool CardUtils::HasJokerRank(const CardList& cards) {
  return ContainCardID(CardRankNumber::Joker, cards);
}

// ---- By rank number

bool CardUtils::ContainsCardRank(int rank, const Ids& listCard) {
  return CountRank(listCard, rank) > 0;
}
bool CardUtils::ContainsCardRank(int rank, const CardList& listCard) {
  return ContainsCardRank(rank, GetListCardIdFromCard(listCard));
}
bool CardUtils::HasAce(const Ids& listCard) {
  return ContainsCardRank(CardRankNumber::Ace, listCard);
}
bool CardUtils::HasAce(const CardList& listCard) {
  return ContainsCardRank(CardRankNumber::Ace, listCard);
}
bool CardUtils::HasFaceCard(const Ids& listCard) {
  return HasCardRankInRange(CardRankNumber::Jack, CardRankNumber::King, listCard);
}
int CardUtils::CountRank(const Ids& listCard, int rank) {
  return Count(listCard, [&](int id) { return RankNumber(id) == rank; });
}
// A value of 10 counts tens, jacks, queens and kings alike, and a value of 1 the aces.
int CardUtils::CountContainsCardRankValue(int value, const Ids& listCard) {
  return Count(listCard, [&](int id) { return GetCardRankValue(id) == value; });
}
Ids CardUtils::GetListCardHaveRank(const Ids& listCard, int rank) {
  return Filter(listCard, [&](int id) { return RankNumber(id) == rank; });
}
// Cards of `minRank` itself are kept too.
Ids CardUtils::GetListCardHaveRankHigherThan(const Ids& listCard, int minRank) {
  return Filter(listCard, [&](int id) { return RankNumber(id) >= minRank; });
}

int CardUtils::GetFirstCardWithRank(const Ids& listCard, int rank) {
  const auto found = std::find_if(listCard.begin(), listCard.end(), [&](int id) { return RankNumber(id) == rank; });
  return found == listCard.end() ? 12 : *found;
}

bool CardUtils::IsSameRank(const Ids& cards) {
  // An empty list counts as one rank. The test then never runs, so front() isn't called on it.
  return std::all_of(cards.begin(), cards.end(), [&](int id) { return RankNumber(id) == RankNumber(cards.front()); });
}

bool CardUtils::HasCardRankInRange(int rankLow, int rankHigh, const Ids& card) {
  return std::any_of(card.begin(), card.end(), [&](int id) { return IsCardRankInRange(rankHigh, rankLow, id); });
}

bool CardUtils::IsListCardInRange(int rankLow, int rankHigh, const Ids& listCard) {
  return std::all_of(listCard.begin(), listCard.end(),
                     [&](int id) { return IsCardRankInRange(rankHigh, rankLow, id); });
}

int CardUtils::GetHighestCardRank(const Ids& listCardID, bool aceHigh) {
  int highest = 0;
  for (const int id : listCardID) highest = std::max(highest, GetCardRankNumber(id, aceHigh, false));
  return highest;
}

// The start value is also the result for an empty list. Both callers pass one above any rank
// number, so that the first card replaces it.
static int LowestRank(const Ids& cards, int lowest) {
  for (const int id : cards) lowest = std::min(lowest, RankNumber(id));
  return lowest;
}

int CardUtils::GetLowestCardRank(const Ids& listCardID) {
  return LowestRank(listCardID, 99);
}
int CardUtils::GetMinRank(const Ids& listCard) {
  return LowestRank(listCard, 1999);
}

// ---- Pairs and three of a kind

std::vector<Ids> CardUtils::FindListPair(const Ids& listCardOrigin, bool willSort) {
  const Ids cards = willSort ? Sorted(listCardOrigin) : listCardOrigin;
  std::vector<Ids> pairs;
  // Only exactly two cards are a pair: K K K 4 4 gives just the fours. Pairs come in the order of
  // the counts, so lowest first if the cards were sorted.
  for (const auto& [rank, count] : FindCountRank(cards))
    if (count == 2) pairs.push_back(GetListCardHaveRank(cards, rank));
  return pairs;
}

int CardUtils::CountPair(const Ids& listCard) {
  return static_cast<int>(FindListPair(listCard, true).size());
}
bool CardUtils::HasPair(const Ids& listCardOrigin) {
  return CountPair(listCardOrigin) > 0;
}
bool CardUtils::HasPairOf(const Ids& listCard, int rank) {
  return CountRank(listCard, rank) == 2;
}

// Ranks stand in the order in which they first come up: 7 K 7 gives two of 7 and then one of 13.
// FindListPair and GetListHigherFullHouse pass this order on.
RankMap<int> CardUtils::FindCountRank(const Ids& listCard) {
  RankMap<int> counts;
  for (const int id : listCard) {
    const int rank = RankNumber(id);
    const auto found =
        std::find_if(counts.begin(), counts.end(), [&](const auto& entry) { return entry.first == rank; });
    if (found == counts.end())
      counts.emplace_back(rank, 1);
    else
      ++found->second;
  }
  return counts;
}

int CardUtils::CountThreeOfKind(const RankMap<int>& countRank) {
  return static_cast<int>(
      std::count_if(countRank.begin(), countRank.end(), [](const auto& entry) { return entry.second == 3; }));
}

// ---- Suits

bool CardUtils::IsSameSuit(const Ids& listCard) {
  // An empty list counts as one suit, and the test for it keeps front() from being called without
  // a card.
  return listCard.empty() || IsSameSuit(GetCardSuit(listCard.front()), listCard);
}
bool CardUtils::IsSameSuit(CardSuit suit, const Ids& card) {
  return std::all_of(card.begin(), card.end(), [&](int id) { return GetCardSuit(id) == suit; });
}
int CardUtils::CountSuit(const Ids& listCard, CardSuit suit) {
  return Count(listCard, [&](int id) { return GetCardSuit(id) == suit; });
}
Ids CardUtils::GetListCardHaveSuit(const Ids& listCard, CardSuit suit) {
  return Filter(listCard, [&](int id) { return GetCardSuit(id) == suit; });
}

// ---- Highest and lowest cards

// The last `count` cards, or as many as there are.
static Ids Last(const Ids& cards, int count) {
  // The smaller number keeps the start from lying in front of the first card. `count` must not be
  // negative.
  return Ids(cards.end() - std::min(count, static_cast<int>(cards.size())), cards.end());
}

// A list of fewer than `n` cards comes back in its own order. Otherwise the result is sorted,
// lowest first.
Ids CardUtils::FindFirstNCardHighestByRank(const Ids& listCardOrigin, int n) {
  return static_cast<int>(listCardOrigin.size()) < n ? listCardOrigin : Last(Sorted(listCardOrigin), n);
}

// Keeps the front of the sorted list, which means the lowest cards: 2 9 K with an `n` of 2 gives 2
// and 9. A shorter list comes back unsorted.
Ids CardUtils::FindLastNCardHighestByRank(const Ids& listCardOrigin, int n) {
  if (static_cast<int>(listCardOrigin.size()) < n) return listCardOrigin;
  Ids cards = Sorted(listCardOrigin);
  cards.resize(n);
  return cards;
}

Ids CardUtils::FindFirstNCardHighest(const Ids& listCardOrigin, int n) {
  const Ids cards = Sorted(listCardOrigin);
  const CardHand best = CardHandRanker::CalculateHandRankFromListCardID(cards);
  // A pair is worth 100 plus its rank number, so up to 100 there is none, and rank alone decides.
  if (best.HandRank <= CardHandRank::ONE_PAIR_RANK) return FindFirstNCardHighestByRank(listCardOrigin, n);

  // Cards that make the hand count before higher ones beside it. From 7 7 K 4 2 an `n` of 1 gives
  // a seven and not the king; an `n` of 3 gives both sevens and then the king as the best kicker.
  Ids making = Sorted(CardHandRanker::GetHighestCards(cards, best));
  const int missing = n - static_cast<int>(making.size());
  if (missing <= 0) return Last(making, n);
  // The kickers come out of the ranked hand, not out of the whole list, and stand behind the
  // making cards even when they are lower.
  const Ids kickers = Last(Sorted(GetListCardNotInListHighest(making, best.GetListCardID())), missing);
  making.insert(making.end(), kickers.begin(), kickers.end());
  return making;
}

int CardUtils::FindHighestCardId(const Ids& listCardOrigin) {
  // The list needs at least one card, or front() has nothing to return.
  return FindFirstNCardHighest(listCardOrigin, 1).front();
}

// The rest is ranked anew once the highest card is out. 7 7 K gives a seven first; what remains is
// 7 K without a pair, so the second is the king. The list needs two cards.
int CardUtils::FindSecondHighestCardId(const Ids& listCardOrigin) {
  return FindHighestCardId(GetListCardNotInListHighest(Ids{FindHighestCardId(listCardOrigin)}, listCardOrigin));
}

Ids CardUtils::GetListCardNotInListHighest(const Ids& listHighestCard, const Ids& listCard) {
  Ids rest = listCard;
  return Utility::RemoveList(rest, listHighestCard);
}

Ids CardUtils::GetListCardNotInListHighest(const CardList& listHighestCard, const Ids& listCard) {
  return GetListCardNotInListHighest(GetListCardIdFromCard(listHighestCard), listCard);
}

// ---- Taking cards out of the caller's list

void CardUtils::RemoveCard(CardList& input, int id) {
  const auto found = std::find_if(input.begin(), input.end(), [&](const CardPtr& card) { return card->ID() == id; });
  if (found != input.end()) input.erase(found);
}

// Empties the second list too, so a caller that still needs those ids has to copy them before.
void CardUtils::RemoveCards(Ids& input, Ids& listCardsID) {
  Utility::RemoveList(input, listCardsID);
  listCardsID.clear();
}

void CardUtils::RemoveCardWithRank(Ids& input, int rank, int count) {
  // Takes cards from the front until `count` are gone or the list ends. erase returns the place of
  // the next card, so the loop steps on by itself only past cards that stay.
  for (auto card = input.begin(); card != input.end() && count > 0;) {
    const bool isTaken = RankNumber(*card) == rank;
    count -= isTaken;
    card = isTaken ? input.erase(card) : card + 1;
  }
}

int CardUtils::GetCardFromList(Ids& listCard) {
  // A card from NextStacked goes before chance and is returned even if the list doesn't hold it;
  // RemoveOnce then changes nothing. Without one the list must not be empty.
  const auto stacked = NextStacked();
  const int id = stacked ? *stacked : listCard[Random::Game().Range(0, static_cast<int>(listCard.size()))];
  RemoveOnce(listCard, id);
  return id;
}

int CardUtils::GetCardRankFromList(Ids& listCard, int rank) {
  const int id = GetFirstCardWithRank(listCard, rank);
  RemoveOnce(listCard, id);
  return id;
}

// ---- Hands of a chosen type

static constexpr const char* kTypeNames[] = {"RoyalFlush", "StraightFlush", "FourOfKind", "FullHouse", "Flush",
                                             "Straight",   "ThreeOfKind",   "TwoPair",    "OnePair",   "Highcard",
                                             "None",       "FlushDiamond",  "FlushSpade", "FlushClub", "FlushHeart",
                                             "FiveAce",    "SuperRoyal"};

// A rank number from two to king, other than `taken`.
static int RandomRank(int taken = 0) {
  // Starting with `taken` makes the loop draw at least once. The upper end of Range is left out,
  // so 14, the ace, never comes.
  int rank = taken;
  while (rank == taken || rank == 0) rank = Random::Game().Range(2, 14);
  return rank;
}

// The cards move from the deck to the hand, so that filling up the hand later can't draw the same
// ones again.
static void TakeRank(Ids& hand, Ids& deck, int rank, int count) {
  for (int i = 0; i < count; ++i) hand.push_back(CardUtils::GetCardRankFromList(deck, rank));
}

// Five cards in a row of one suit, from a rank index on. The deck keeps them.
static Ids SuitedRun(int suit, int rankIndex) {
  Ids cards;
  // The remainder leads from the king on to the ace. A royal flush starts at index 9, the ten, and
  // its fifth card has (9 + 4) % 13 = 0.
  for (int i = 0; i < 5; ++i) cards.push_back((rankIndex + i) % kRanks * kSuits + suit);
  return cards;
}

static Ids RandomFlush() {
  const int suit = Random::Game().Range(0, kSuits);
  Ids ranks(kRanks - 1);
  std::iota(ranks.begin(), ranks.end(), 0);
  Ids cards;
  while (cards.size() < 5) cards.push_back(CardUtils::GetCardFromList(ranks) * kSuits + suit);
  return cards;
}

// The cards that make the hand.
static Ids DrawCore(PokerHandType type, Ids& deck) {
  Random& random = Random::Game();
  Ids hand;
  switch (type) {
    case PokerHandType::RoyalFlush:
      return SuitedRun(random.Range(0, kSuits), CardRankNumber::Ten - 1);
    case PokerHandType::StraightFlush: {
      // The highest start is index 7, the eight, so the run ends with the queen at the latest and
      // can't become a royal flush.
      const int rankIndex = random.Range(2, 8);
      return SuitedRun(random.Range(0, kSuits), rankIndex);
    }
    case PokerHandType::Flush:
      return RandomFlush();
    case PokerHandType::FourOfKind:
      TakeRank(hand, deck, RandomRank(), 4);
      break;
    case PokerHandType::FullHouse:
    case PokerHandType::TwoPair: {
      // The second rank has to differ from the first, or the two groups would be four or five
      // cards of one rank.
      const int rank = RandomRank();
      TakeRank(hand, deck, rank, 2);
      TakeRank(hand, deck, RandomRank(rank), type == PokerHandType::FullHouse ? 3 : 2);
      break;
    }
    case PokerHandType::Straight:
      for (int rank = random.Range(2, 9), last = rank + 4; rank <= last; ++rank) TakeRank(hand, deck, rank, 1);
      break;
    case PokerHandType::ThreeOfKind:
      TakeRank(hand, deck, RandomRank(), 3);
      break;
    case PokerHandType::OnePair:
      TakeRank(hand, deck, RandomRank(), 2);
      break;
    // These cards may happen to hold a pair or better. GetRandomHand finds that out by ranking
    // them and draws again.
    case PokerHandType::Highcard:
      while (hand.size() < 5) hand.push_back(CardUtils::GetCardFromList(deck));
      break;
    case PokerHandType::FiveAce:
      TakeRank(hand, deck, CardRankNumber::Ace, 4);
      hand.push_back(CardRankNumber::Joker);
      break;
    default:
      break;
  }
  return hand;
}

Ids CardUtils::GetRandomHand(Ids& listCardOrigin, PokerHandType handType, int cardCount, int, PokerHandType minRank) {
  if (minRank != PokerHandType::None)
    handType = static_cast<PokerHandType>(Random::Game().Range(0, static_cast<int>(minRank) - 1));
  // The enum's number is the index here, so kTypeNames must keep the order of PokerHandType.
  Utility::DebugLogError(std::string("desired handType: ") + kTypeNames[static_cast<int>(handType)]);

  Ids hand, deck;
  // Each attempt starts again from the caller's full list, so the cards of a failed one go back.
  // After twenty the last hand stands, whatever its type.
  for (int attempt = 0; attempt < 20; ++attempt) {
    deck = listCardOrigin;
    hand = DrawCore(handType, deck);
    while (static_cast<int>(hand.size()) < cardCount && !deck.empty()) hand.push_back(GetCardFromList(deck));
    // The whole hand is ranked, because the cards added to the core can lift it: a third card of
    // its rank turns a pair into three of a kind.
    const CardHand best = CardHandRanker::CalculateHandRankFromListCardID(hand);
    if (handType != PokerHandType::FiveAce && CardHandRanker::FindHandTypeFromHand(best) == handType) break;
  }
  // The caller's list changes only now, and lacks the cards that the last attempt drew from the
  // deck.
  listCardOrigin = std::move(deck);
  return hand;
}

// ---- Straights

// Joins the results of a search in each suit.
template <class Search>
static std::vector<Ids> InEachSuit(const Ids& cards, Search search) {
  std::vector<Ids> runs;
  for (const CardSuit suit : kSuitOrder)
    for (Ids& run : search(CardUtils::GetListCardHaveSuit(cards, suit))) runs.push_back(std::move(run));
  return runs;
}

// Collects runs of two or more ranks in a row, one card for each rank. 4 5 5 6 9 J Q gives 4 5 6
// and J Q: the second five is passed over, and the nine has no neighbour and is left out.
std::vector<Ids> CardUtils::FindListStraight(const Ids& listCard, bool isAceHigh, bool requireSameSuit) {
  const Ids cards = Sorted(listCard, isAceHigh);
  if (requireSameSuit)
    return InEachSuit(cards, [&](const Ids& suit) { return FindListStraight(suit, isAceHigh, false); });

  std::vector<Ids> runs;
  Ids run;
  const auto endRun = [&] {
    if (!run.empty()) runs.push_back(std::move(run));
    run.clear();
  };
  for (size_t i = 0; i + 1 < cards.size(); ++i) {
    // A joker sorts before the other cards, so passing over it as the lower neighbour keeps it out
    // of the runs.
    if (cards[i] == CardRankNumber::Joker) continue;
    const int rank = GetCardRankNumber(cards[i], isAceHigh, false);
    const int next = GetCardRankNumber(cards[i + 1], isAceHigh, false);
    if (next == rank) continue;
    if (next == rank + 1) {
      // Usually the step before has already added this card, or another of its rank, as the upper
      // neighbour. Only at the start of a run is it missing.
      if (!ContainsCardRank(rank, run)) run.push_back(cards[i]);
      run.push_back(cards[i + 1]);
    } else {
      endRun();
    }
  }
  // No break follows the last run, so it has to be closed here.
  endRun();
  return runs;
}

std::vector<Ids> CardUtils::FindListStraight(const Ids& listCard, bool requireSameSuit) {
  std::vector<Ids> runs;
  if (HasAce(listCard)) runs = FindListStraight(listCard, false, requireSameSuit);
  for (Ids& run : FindListStraight(listCard, true, requireSameSuit)) runs.push_back(std::move(run));
  // A run without an ace turns up in both searches: A 2 3 9 10 gives 9 10 with the ace low and
  // again with the ace high.
  return Utility::RemoveDuplicateList(runs);
}

Ids CardUtils::FindListHighestStraight(const Ids& listCard, bool requireSameSuit) {
  std::vector<Ids> runs = FindListStraight(listCard, true, requireSameSuit);
  if (HasAce(listCard))
    for (Ids& run : FindListStraight(listCard, false, requireSameSuit)) runs.push_back(std::move(run));
  // Length counts before rank, so 4 5 6 7 beats Q K A. Of runs that are equal in both, the one
  // found first stays, and the search with the ace high comes first.
  Ids best;
  for (Ids& run : runs)
    if (run.size() > best.size() || (run.size() == best.size() && GetMaxRank(run) > GetMaxRank(best)))
      best = std::move(run);
  return best;
}

// Works like FindListStraight but may step over single missing ranks, `straightGapAllow` of them
// in the whole list. With one allowed, 4 5 7 8 is one run, while 4 5 7 9 ends after the seven,
// because the nine would need a second gap.
std::vector<Ids> CardUtils::FindListPossibleStraight(const Ids& listCardOrigin, int straightGapAllow, bool isAceHigh,
                                                     bool requireSameSuit) {
  const Ids cards = Sorted(listCardOrigin, isAceHigh);
  if (requireSameSuit)
    return InEachSuit(cards, [&](const Ids& suit) { return FindListPossibleStraight(suit, 1, isAceHigh, false); });

  std::vector<Ids> runs;
  // The inner call has the ace low and so doesn't call itself again. Its runs stand first and no
  // duplicates are removed, so a run without an ace can come twice.
  if (isAceHigh && HasAce(cards)) runs = FindListPossibleStraight(cards, straightGapAllow, false, false);
  Ids run;
  const auto endRun = [&] {
    if (!run.empty()) runs.push_back(std::move(run));
    run.clear();
  };
  int rank = 0, gaps = 0;
  bool keepsRank = false;
  for (size_t i = 0; i + 1 < cards.size(); ++i) {
    // The joker's number is 0, so a two behind it would look like a run with one gap.
    if (cards[i] == CardRankNumber::Joker) continue;
    if (!keepsRank) rank = GetCardRankNumber(cards[i], isAceHigh, false);
    keepsRank = false;
    const int next = GetCardRankNumber(cards[i + 1], isAceHigh, false);
    const bool isGap = next == rank + 2 && gaps < straightGapAllow;
    if (next == rank + 1 || isGap) {
      if (!ContainCardID(cards[i], run)) run.push_back(cards[i]);
      run.push_back(cards[i + 1]);
      gaps += isGap;
    } else if (i + 2 < cards.size() && next == RankNumber(cards[i + 2])) {
      // The next card comes twice: the second one is compared with this card again.
      keepsRank = true;
    } else {
      endRun();
    }
  }
  endRun();
  return runs;
}

bool CardUtils::CheckIsStraight(Ids& listCard) {
  // Both calls sort the caller's own list, and the second leaves it with the ace in front.
  const bool isHigh = FindStraightGap(listCard, true, false) == 0;
  const bool isLow = FindStraightGap(listCard, false, false) == 0;
  // Equal ranks add nothing to the gap, so 4 5 5 6 has a gap of 0 and only HasPair rules it out.
  // IsSameRank rules out a single card and an empty list.
  return (isHigh || isLow) && !IsSameRank(listCard) && !HasPair(listCard);
}

// Adds up the ranks missing between neighbours: 4 6 9 gives 1 + 2 = 3. Equal ranks would count -1
// and hide a real gap, hence the lower bound of 0. The caller's list stays sorted.
int CardUtils::FindStraightGap(Ids& listCardOrigin, bool aceHigh, bool) {
  CardHandRanker::SortHandRank(listCardOrigin, aceHigh);
  int gap = 0;
  for (size_t i = 1; i < listCardOrigin.size(); ++i)
    gap += std::max(0, GetCardRankNumber(listCardOrigin[i], aceHigh, false) -
                           GetCardRankNumber(listCardOrigin[i - 1], aceHigh, false) - 1);
  return gap;
}

// The number of the first single missing rank, 6 for 4 5 7, or -1 if there is none. Without
// `willSort` the list must already be sorted, since only a step up by two is noticed.
int CardUtils::FindStraightGapItemRank(Ids& listCard, bool willSort) {
  if (willSort) CardHandRanker::SortHandRank(listCard, true);
  for (size_t i = 1; i < listCard.size(); ++i)
    if (RankNumber(listCard[i]) - RankNumber(listCard[i - 1]) == 2) return RankNumber(listCard[i]) - 1;
  return -1;
}

int CardUtils::FindGapItem(const Ids& listCardOrigin) {
  Ids cards = listCardOrigin;
  // Looks for the card just below a single missing rank, first with the ace high. 3 4 A has none
  // that way; with the ace low the step from 1 to 3 is found, and the ace's id is returned.
  for (const bool aceHigh : {true, false}) {
    if (!aceHigh && !HasAce(cards)) break;
    // The second time from the first order, which decides between aces.
    CardHandRanker::SortHandRank(cards, aceHigh);
    for (size_t i = 1; i < cards.size(); ++i) {
      if (aceHigh && cards[i - 1] == CardRankNumber::Joker) continue;
      if (GetCardRankNumber(cards[i], aceHigh, false) == GetCardRankNumber(cards[i - 1], aceHigh, false) + 2)
        return cards[i - 1];
    }
  }
  return 5;
}

// ---- Flushes

Ids CardUtils::FindListHighestFlush(const Ids& listCard) {
  // The larger group wins, then the one with the higher top card, and on a tie the suit that comes
  // first in kSuitOrder. There is no least size, so the result may be too short for a flush.
  Ids best;
  for (const CardSuit suit : kSuitOrder) {
    Ids flush = GetListCardHaveSuit(listCard, suit);
    if (flush.size() > best.size() || (flush.size() == best.size() && GetMaxRank(flush) > GetMaxRank(best)))
      best = std::move(flush);
  }
  return best;
}

Ids CardUtils::FindListHighestFlush(const CardList& listCard) {
  return FindListHighestFlush(GetListCardIdFromCard(listCard));
}

// ---- Which cards of the shoe would make a better hand

bool CardUtils::CanHaveHigherRankThanStraight(const Ids&) {
  return true;
}

bool CardUtils::CanHaveHigherFlush(const Ids& listCardID) {
  return HighCardFlushHandRanker::CalculateHandRank(HighCardFlushCardHand(listCardID, true), 0).HighestFlush.size() >=
         4;
}

std::optional<CardUtils::FlushOuts> CardUtils::GetListHigherFlush(const Ids& listCardID, const Ids& listCardLeft) {
  static constexpr std::pair<CardSuit, PokerHandType> kTypes[] = {{CardSuit::Clubs, PokerHandType::FlushClub},
                                                                  {CardSuit::Diamonds, PokerHandType::FlushDiamond},
                                                                  {CardSuit::Hearts, PokerHandType::FlushHeart},
                                                                  {CardSuit::Spades, PokerHandType::FlushSpade}};
  if (!CanHaveHigherFlush(listCardID)) return std::nullopt;
  FlushOuts outs;
  // Four cards of a suit lack one for a flush, so the cards of that suit still left are the ones
  // that help.
  for (const auto& [suit, type] : kTypes)
    if (CountSuit(listCardID, suit) >= 4) outs.emplace_back(type, GetListHigherSuit(listCardLeft, suit));
  return outs;
}

Ids CardUtils::GetListHigherSuit(const Ids& listCardLeft, CardSuit suit) {
  return GetListCardHaveSuit(listCardLeft, suit);
}

std::optional<RankMap<Ids>> CardUtils::GetListHigherFullHouse(const Ids& listCardID, const Ids& listCardLeft) {
  RankMap<Ids> outs;
  for (const auto& [rank, count] : FindCountRank(listCardID))
    if (count >= 2) outs.emplace_back(rank, GetListCardHaveRank(listCardLeft, rank));
  // One more card turns a single pair into three of a kind at best, so there is no result. With 7
  // 7 K K 4 any further seven or king makes a full house. A hand without a pair gives an empty
  // list, not nullopt.
  if (outs.size() == 1 && HasPairOf(listCardID, outs.front().first)) return std::nullopt;
  return outs;
}

// Counts exactly three, so a hand that already has all four gets nothing. With two threes, the one
// whose card comes first in the list decides.
Ids CardUtils::GetListHigherFourOfKind(const Ids& listCardID, const Ids& listCardLeft) {
  for (const int id : listCardID)
    if (CountRank(listCardID, RankNumber(id)) == 3) return GetListCardHaveRank(listCardLeft, RankNumber(id));
  return {};
}
