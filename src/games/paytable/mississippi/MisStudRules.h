// The rules of Mississippi Stud, as functions of cards and stakes alone. There is no dealer: a pay table pays the
// player's cards, and the player bets on while they are turned.
// Standard is played with five cards. Two are seen, and each of three bets of one to three antes turns another one.
// Flush Rush is played with seven cards and pays for the length of a suit. Four are seen; a first raise of one ante
// turns two more, a second one the last.
#pragma once

#include "cards/CardHand.h"
#include "cards/FlushRush.h"
#include "cards/JackpotType.h"
#include "table/rules/PokerSideBets.h"

namespace paytable {

enum class MisStudGameVariant { Standard, FlushRush };
enum class MisStudAction { Raise3X, Raise2X, Raise, Fold };

struct MisStudStakes {
  Decimal ante{}, threeCard{}, sixCard{}, allOrNothing{};
  // Antes bet on the streets or raises, in their order; 0 until they are bet.
  std::array<int, 3> streets{};

  // What the deal takes.
  Decimal Total() const { return ante + threeCard + sixCard + allOrNothing; }
  int Streets() const { return streets[0] + streets[1] + streets[2]; }
};

struct MisStudResult {
  static constexpr int kLost = -1;
  // To 1; 0 is a push.
  int factor = kLost;
  // What ante and street bets bring back.
  Decimal credit{};
  CardHand hand{};                     // Standard
  MisStudFlushRushResult flushRush{};  // Flush Rush
};

class MisStudRules {
 public:
  using Ids = std::vector<int>;

  static constexpr int CardCount(MisStudGameVariant variant) {
    return variant == MisStudGameVariant::FlushRush ? 7 : 5;
  }
  // How many cards are seen after so many bets.
  static int SeenCards(MisStudGameVariant variant, int bets);
  static constexpr int BetCount(MisStudGameVariant variant) { return variant == MisStudGameVariant::FlushRush ? 2 : 3; }

  // Ante and street bets, whether all of them were made or not.
  static MisStudResult Settle(MisStudGameVariant variant, const Ids& cards, const MisStudStakes& stakes);
  static int GetPayOutMisStud(int handRank);

  // On the last three cards, by a table of this game's own.
  static ThreeCardBetResult ThreeCard(const Ids& cards, const Decimal& bet);
  static int GetPayOutThreeCard(int threeCardRank);
  // The six cards of the six-card bonus; `extraCard` joins the five of the standard game.
  static Ids SixCards(MisStudGameVariant variant, const Ids& cards, int extraCard);
  static PokerJackpotType JackpotHand(const Ids& cards);

  // What is best done with the cards seen so far.
  static MisStudAction GetHint(MisStudGameVariant variant, const Ids& cards, const MisStudStakes& stakes, int bets);

 private:
  static MisStudAction GetHint2Card(const Ids& seen);
  static MisStudAction GetHint3Card(const Ids& seen);
  static MisStudAction GetHint4Card(const Ids& seen, const MisStudStakes& stakes);
};

}  // namespace paytable
