// The side bets of the blackjack tables, each decided by the first cards: what kind of win the cards make, and what
// that pays. Pure functions; who offers a bet, and when its result is shown, is the tables' business.
#pragma once

#include <array>
#include <vector>

#include "cards/BlackjackHandRanker.h"
#include "table/rules/SideBetResult.h"

namespace blackjack {

// The spots of the tables, in the order in which they are offered.
enum class Spanish21BetingPhase {
  Ante,
  MatchDealerUp,
  MatchDealerDown,
  SideBet213,
  SideBetAnyPair,
  C4,
  Hot3,
  AcePlus,
  Bonus16,
  Caribbean21Insurance,
  // Of tables that have one side bet of their own.
  LuckyLady,
  Poker,
};
inline constexpr size_t kBettingPhases = 12;

// What a round begins with, by spot. The ante lies on each of the table's hands.
struct Stakes {
  std::array<Decimal, kBettingPhases> bets{};

  Decimal& operator[](Spanish21BetingPhase spot) { return bets[static_cast<size_t>(spot)]; }
  const Decimal& operator[](Spanish21BetingPhase spot) const { return bets[static_cast<size_t>(spot)]; }
  const Decimal& Ante() const { return bets[0]; }
};

enum class BlackjackMatchTheDealerKind {
  NON_SUITED,
  DOUBLE_NON_SUITED,
  SUITED,
  SUITED_NON_SUITED,
  DOUBLE_SUITED,
  NONE
};
enum class Blackjack213WinType { StraightFlush, ThreeOfKind, Straight, Flush, Loss };
enum class BlackjackAnyPairWinType { SuitedPair, NonSuitedPair, Loss };
enum class BlackjackHot3WinType { ThreeSevens, Suited21, Point21, Point20, Point19, Loss };

// To 1, by the values of the enumerations above. Some bets have several tables to choose from, the first being the
// default.
inline constexpr std::array<std::array<int, 6>, 2> kMatchDealerPays = {{{4, 8, 9, 13, 18, 0}, {3, 6, 12, 15, 24, 0}}};
inline constexpr std::array<int, 5> k213Pays = {30, 20, 10, 5, 0};
inline constexpr std::array<std::array<int, 3>, 4> kAnyPairPays = {{{12, 10, 0}, {12, 12, 0}, {15, 10, 0}, {25, 8, 0}}};
inline constexpr std::array<int, 6> kHot3Pays = {100, 20, 4, 2, 1, 0};
inline constexpr std::array<int, 7> kAcePlusPays = {100, 25, 15, 6, 3, 1, 0};
// By the number of the dealer's cards, of which more than six count as six.
inline constexpr std::array<std::array<int, 7>, 2> kBonus16Pays = {
    {{0, 0, 3, 5, 10, 50, 100}, {0, 0, 4, 5, 10, 50, 100}}};

// Which of several tables the player has chosen.
struct PayTableChoice {
  int matchDealer = 0, anyPair = 0, bonus16 = 0;
};

// What became of one of these bets. `winType` is a value of the bet's enumeration, or the number of the dealer's cards
// of a won Bonus 16.
struct FamilyBetResult : SideBetResult {
  Spanish21BetingPhase phase = Spanish21BetingPhase::Ante;
  int winType = 0;
};

class SideBets {
 public:
  using Ids = std::vector<int>;

  // By rank, not by value: a king is no match for a queen.
  static BlackjackMatchTheDealerKind GetMatchTheDealerKind(int userCard0, int userCard1, int dealerCard);
  // On three cards. The ace is low or high in a straight, but not in its middle.
  static Blackjack213WinType Get213WinType(int card0, int card1, int card2);
  static BlackjackAnyPairWinType GetAnyPairWinType(int card0, int card1);
  // On the total of three cards. Three aces lose.
  static BlackjackHot3WinType GetHot3WinType(int card0, int card1, int card2);
  // On the player's three cards, in the games that deal three.
  static ThreeCardBlackjackAcePlusWinType GetAcePlusType(const Ids& cards);

  // Without a bet of 1 or more the results are empty.
  static FamilyBetResult MatchDealer(Spanish21BetingPhase phase, int userCard0, int userCard1, int dealerCard,
                                     const Decimal& bet, int payTable);
  static FamilyBetResult Bet213(int card0, int card1, int card2, const Decimal& bet);
  static FamilyBetResult AnyPair(int card0, int card1, const Decimal& bet, int payTable);
  static FamilyBetResult Hot3(int card0, int card1, int card2, const Decimal& bet);
  static FamilyBetResult AcePlus(const Ids& userCards, const Decimal& bet);
  // What the shared bets bring at the deal: on the player's first cards with the dealer's, or on three of the player's.
  static std::vector<FamilyBetResult> AtDeal(const Stakes& stakes, const Ids& userCards, int dealerUpCard,
                                             const PayTableChoice& pays);
  // On the hole card, which is seen at the end.
  static FamilyBetResult MatchDown(const Stakes& stakes, const Ids& userCards, int holeCard,
                                   const PayTableChoice& pays);
  // On the dealer ending with 16.
  static FamilyBetResult Bonus16(bool isDealer16, size_t dealerCards, const Decimal& bet, int payTable);
};

}  // namespace blackjack
