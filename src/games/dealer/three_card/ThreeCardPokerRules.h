// The rules of Three Card Poker and its variants, as functions of cards and stakes alone. The player sees three cards
// and plays or folds; the dealer qualifies with a queen. Face Up shows one of the dealer's cards for a fee, Ultimate
// has a blind bet and lets a pair play three antes, and the fourth variant is hold'em with three cards.
#pragma once

#include "cards/JackpotType.h"
#include "cards/ThreeCardHoldemRules.h"
#include "table/rules/MainBet.h"
#include "table/rules/SideBetResult.h"

namespace dealer {

enum class ThreeCardPokerVariant { Standard, FaceUp, Ultimate, Holdem3Card };
enum class PairSuitedWinType { AkSuited, AA, KK, QQ22, Suited2Card, None };
enum class StraightUpWinType { AkqSuitedPlusPair, AkqSuited, StraightFlush, ThreeOfKind, Straight, None };

using PairSuitedBetResult = SideBetResultOf<PairSuitedWinType>;
using StraightUpBetResult = SideBetResultOf<StraightUpWinType>;

struct ThreeCardPokerStakes {
  ThreeCardPokerVariant variant = ThreeCardPokerVariant::Standard;
  Decimal ante{}, pairPlus{}, sixCard{}, pairSuited{}, straightUp{};

  // As large as the ante, in Ultimate.
  Decimal Blind() const;
  // What Face Up costs. It never comes back.
  Decimal Fee() const;
  // What the deal takes.
  Decimal Total() const { return ante + pairPlus + sixCard + pairSuited + straightUp + Blind() + Fee(); }
};

struct ThreeCardPokerDeal {
  // Three cards a side, or two with three on the board.
  std::vector<int> user, dealer, community;
};

struct ThreeCardPokerResult {
  CardHand userHand, dealerHand;
  // Seen from the player.
  CardHandCompareResult compare = CardHandCompareResult::Draw;
  bool isDealerQualified = true;
  // `play` holds all raises.
  MainBet ante, play, blind;

  Decimal Credit() const { return ante.Credit() + play.Credit() + blind.Credit(); }
};

class ThreeCardPokerRules {
 public:
  using Deal = ThreeCardPokerDeal;
  using Stakes = ThreeCardPokerStakes;

  // `playCount` is in antes; 0 is a fold.
  static ThreeCardPokerResult Showdown(const Deal& deal, const Stakes& stakes, int playCount);
  // In hold'em with as much of the board as is open.
  static CardHand UserHand(const Deal& deal, int openCards = 3);
  // How many antes the player may bet on this hand.
  static int AllowedPlay(const CardHand& userHand, ThreeCardPokerVariant variant);

  // Paid at the deal, whatever comes after.
  static Decimal AnteBonus(const CardHand& userHand, const Stakes& stakes);
  static PairSuitedBetResult PairSuited(const Deal& deal, const Decimal& bet);
  // On the best three of the player's cards and the board.
  static StraightUpBetResult StraightUp(const Deal& deal, const Decimal& bet);
  // The player's own cards, the board, and of the dealer's cards as many as make six.
  static std::vector<int> SixCards(const Deal& deal);
  // The jackpot looks at five of them.
  static PokerJackpotType JackpotHand(const Deal& deal);

  static int GetPairSuitedPayout(PairSuitedWinType winType);
  static int GetStraightUpPayout(StraightUpWinType winType);
  static int GetAnteBonusPayout(int handRank);
  static int GetBlindPayout(int handRank);
};

}  // namespace dealer
