// Questions about cards and lists of card ids. Nothing is kept between calls.
// Unless a line says otherwise: rank numbers count the ace as 14 and the joker and the empty card as 0, lists come back
// new and in the order of the input, and the input stays as it is. A pair is a rank held exactly twice.
#pragma once

#include <optional>
#include <utility>
#include <vector>

#include "cards/Card.h"
#include "cards/CardHand.h"
#include "cards/PokerHandType.h"

// Rank numbers by name. Joker is the joker's id; its rank number is 0.
struct CardRankNumber {
  static constexpr int Two = 2;
  static constexpr int Three = 3;
  static constexpr int Four = 4;
  static constexpr int Five = 5;
  static constexpr int Six = 6;
  static constexpr int Seven = 7;
  static constexpr int Eight = 8;
  static constexpr int Nine = 9;
  static constexpr int Ten = 10;
  static constexpr int Jack = 11;
  static constexpr int Queen = 12;
  static constexpr int King = 13;
  static constexpr int Ace = 14;
  static constexpr int Joker = 52;
};

// A card named by rank number (the ace 14 or 1, the joker 52) and suit.
struct CardName {
  int Rank;
  CardSuit Suit;
};

// Something for each rank number, in the order in which the ranks were met.
template <class Value>
using RankMap = std::vector<std::pair<int, Value>>;

class CardUtils {
 public:
  using Ids = std::vector<int>;

  // ---- One card
  // `convertJoker` reads the joker as an ace of 14.
  static constexpr int GetCardRankNumber(int cardID, bool aceHigh, bool convertJoker) {
    if (cardID == CardRankNumber::Joker) return convertJoker ? CardRankNumber::Ace : 0;
    const int rank = cardID / 4;
    if (rank == 0) return aceHigh ? CardRankNumber::Ace : 1;
    return rank > 0 && rank < 13 ? rank + 1 : 0;
  }
  static constexpr bool IsAce(int cardID) { return GetCardRankNumber(cardID, true, false) == CardRankNumber::Ace; }
  static constexpr CardSuit GetCardSuit(int cardID) {
    return cardID > 0 ? static_cast<CardSuit>(cardID % 4) : CardSuit::Spades;
  }
  static constexpr int GetCardSuitInt(int cardID) { return cardID % 4; }
  // For games that count points: ace 1, ten and faces 10.
  static int GetCardRankValue(int cardID);
  // Note the order: the upper bound comes first.
  static bool IsCardRankInRange(int max, int min, int cardID);

  // ---- Texts
  // "A", "2" ... "K", "Joker", or nothing.
  static std::string GetCardRankName(int cardID);
  // "Spades", "Club", "Diamond", "Heart".
  static std::string GetCardSuitString(int cardID);
  static std::string GetCardRankNameAndSuit(int cardID);  // "A_Spades"
  static std::string GetSuitAndRankString(int cardID);    // "ASpades"
  // "Ace" ... "King" for a rank number; the category's name for a five-card hand value from 100 on.
  static std::string GetCardNameFromRank(int rank);

  // ---- Hand values
  static int GetBareHandRank(const CardHand& hand) { return GetBareRank(hand.HandRank); }
  static int GetBareRank(int rank) { return rank / 100 * 100; }
  static int GetSubRank(int rank) { return rank % 100; }

  // ---- Making lists
  static int GetCardIdFromName(const CardName& name);
  static Ids GetListCardIdFromName(const std::vector<CardName>& listCardName);
  // The ids 0 to 51, `deckCount` times, not shuffled.
  static Ids GenerateRandomDeck(int deckCount);
  // The ids 0 to 50, `count` times.
  static Ids GenerateListCard(int count);
  // The ids of anything that points to cards: card values or card views.
  template <class Cards>
  static Ids GetListCardIdFromCard(const Cards& listCard) {
    Ids ids;
    ids.reserve(listCard.size());
    for (const auto& card : listCard) ids.push_back(card->ID());
    return ids;
  }
  static Ids GetListIdFromListCard(const CardList& listCard) { return GetListCardIdFromCard(listCard); }

  // ---- By id
  static bool ContainCardID(int id, const Ids& listCard);
  static bool ContainCardID(int id, const CardList& listCard);
  static bool HasCardID(int id, const Ids& cards) { return ContainCardID(id, cards); }
  static int CountCardID(const Ids& listCard, int cardID);
  static bool HasJokerRank(const Ids& cards);
  static bool HasJokerRank(const CardList& cards);

  // ---- By rank number
  static bool ContainsCardRank(int rank, const Ids& listCard);
  static bool ContainsCardRank(int rank, const CardList& listCard);
  static bool HasCardRank(int rank, const Ids& card) { return ContainsCardRank(rank, card); }
  static bool HasAce(const Ids& listCard);
  static bool HasAce(const CardList& listCard);
  static bool HasFaceCard(const Ids& listCard);
  static int CountRank(const Ids& listCard, int rank);
  static int CountContainsCardRankValue(int value, const Ids& listCard);
  static Ids GetListCardHaveRank(const Ids& listCard, int rank);
  // Cards of `minRank` itself included.
  static Ids GetListCardHaveRankHigherThan(const Ids& listCard, int minRank);
  // 12, which is the four of spades, when there is none.
  static int GetFirstCardWithRank(const Ids& listCard, int rank);
  static bool IsSameRank(const Ids& cards);
  static bool HasCardRankInRange(int rankLow, int rankHigh, const Ids& card);
  static bool IsListCardInRange(int rankLow, int rankHigh, const Ids& listCard);
  static int GetHighestCardRank(const Ids& listCardID, bool aceHigh);
  static int GetMaxRank(const Ids& listCard) { return GetHighestCardRank(listCard, true); }
  static int GetLowestCardRank(const Ids& listCardID);  // 99 for an empty list
  static int GetMinRank(const Ids& listCard);           // 1999 for an empty list

  // ---- Pairs and three of a kind
  // Pairs come in the order of their first card, ascending by rank with `willSort`.
  static std::vector<Ids> FindListPair(const Ids& listCardOrigin, bool willSort);
  static int CountPair(const Ids& listCard);
  static bool HasPair(const Ids& listCardOrigin);
  static bool HasPairOf(const Ids& listCard, int rank);
  // How many cards of each rank there are.
  static RankMap<int> FindCountRank(const Ids& listCard);
  static int CountThreeOfKind(const Ids& listCard) { return CountThreeOfKind(FindCountRank(listCard)); }
  static int CountThreeOfKind(const RankMap<int>& countRank);
  static bool HasThreeOfKind(const Ids& listCard) { return CountThreeOfKind(listCard) > 0; }

  // ---- Suits
  static bool IsSameSuit(const Ids& listCard);
  static bool IsSameSuit(CardSuit suit, const Ids& card);
  static int CountSuit(const Ids& listCard, CardSuit suit);
  static Ids GetListCardHaveSuit(const Ids& listCard, CardSuit suit);

  // ---- Highest and lowest cards, the lowest of them first
  // By rank alone. A list that is shorter than `n` comes back as it is.
  static Ids FindFirstNCardHighestByRank(const Ids& listCardOrigin, int n);
  static Ids FindFirstTwoCardHighestByRank(const Ids& listCard) { return FindFirstNCardHighestByRank(listCard, 2); }
  static Ids FindLastNCardHighestByRank(const Ids& listCardOrigin, int n);
  // By what they do for the best poker hand: the cards that make it come before its other cards.
  static Ids FindFirstNCardHighest(const Ids& listCardOrigin, int n);
  static int FindHighestCardId(const Ids& listCardOrigin);
  static int FindSecondHighestCardId(const Ids& listCardOrigin);
  // `listCard` without one card for each id of `listHighestCard`.
  static Ids GetListCardNotInListHighest(const Ids& listHighestCard, const Ids& listCard);
  static Ids GetListCardNotInListHighest(const CardList& listHighestCard, const Ids& listCard);

  // ---- Taking cards out of the caller's list
  static void RemoveCard(CardList& input, int id);
  // Takes one card out of `input` for each id of `listCardsID`, which is empty afterwards.
  static void RemoveCards(Ids& input, Ids& listCardsID);
  static void RemoveCardWithRank(Ids& input, int rank, int count);
  // A random card.
  static int GetCardFromList(Ids& listCard);
  // The first card of that rank; without one, GetFirstCardWithRank's 12.
  static int GetCardRankFromList(Ids& listCard, int rank);
  // For test deals: `cardCount` cards that make a hand of `handType`, or of a random better type than `minRank` unless
  // that is None. The deck is left as after the draws.
  static Ids GetRandomHand(Ids& listCardOrigin, PokerHandType handType, int cardCount, int deckCount,
                           PokerHandType minRank);

  // ---- Straights and flushes. Runs come lowest rank first and hold one card for each rank.
  static std::vector<Ids> FindListStraight(const Ids& listCard, bool isAceHigh, bool requireSameSuit);
  // With the ace low and high, without the runs that lie within others.
  static std::vector<Ids> FindListStraight(const Ids& listCard, bool requireSameSuit);
  // The longest run, and of two the one with the higher top, an ace always counting as 14.
  static Ids FindListHighestStraight(const Ids& listCard, bool requireSameSuit);
  // Runs that may leave out `straightGapAllow` ranks; one rank within each suit with `requireSameSuit`.
  static std::vector<Ids> FindListPossibleStraight(const Ids& listCardOrigin, int straightGapAllow, bool isAceHigh,
                                                   bool requireSameSuit);
  // Leaves the caller's list sorted with the ace low.
  static bool CheckIsStraight(Ids& listCard);
  // The number of ranks missing between the lowest and the highest card. Sorts the caller's list.
  static int FindStraightGap(Ids& listCardOrigin, bool aceHigh, bool willSort);
  // The first rank number missing between two neighbours, or -1. Sorts the caller's list with `willSort`.
  static int FindStraightGapItemRank(Ids& listCard, bool willSort);
  // The card below the first missing rank; 5, which is the two of clubs, when there is none.
  static int FindGapItem(const Ids& listCardOrigin);
  // The largest group of one suit, and of two the one with the higher top.
  static Ids FindListHighestFlush(const Ids& listCard);
  static Ids FindListHighestFlush(const CardList& listCard);

  // ---- Which cards of the shoe would make a better hand
  using FlushOuts = std::vector<std::pair<PokerHandType, Ids>>;

  static bool CanHaveHigherRankThanStraight(const Ids& listCardID);
  static bool CanHaveHigherFlush(const Ids& listCardID);
  // For each suit held four times or more; nothing when no flush is near.
  static std::optional<FlushOuts> GetListHigherFlush(const Ids& listCardID, const Ids& listCardLeft);
  static Ids GetListHigherSuit(const Ids& listCardLeft, CardSuit suit);
  // For each repeated rank; nothing for a single pair.
  static std::optional<RankMap<Ids>> GetListHigherFullHouse(const Ids& listCardID, const Ids& listCardLeft);
  static Ids GetListHigherFourOfKind(const Ids& listCardID, const Ids& listCardLeft);
};
