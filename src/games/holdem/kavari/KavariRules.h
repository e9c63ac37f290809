// The rules of Kavari, as functions of cards and stakes alone: what a round is worth, whoever plays it and wherever.
// The player bets twice the ante to see the flop, may bet the ante again on the turn and on the river, and then the
// better hand wins. The dealer always plays. The ante itself is only paid for a straight or better.
#pragma once

#include "cards/CardHandComparer.h"
#include "cards/JackpotType.h"
#include "games/holdem/kavari/PokerKVRStartGameModel.h"
#include "games/holdem/shared/HoleCardBonus.h"
#include "table/rules/SideBetResult.h"

namespace kavari {

struct KavariStakes {
  Decimal ante{}, bonus{}, c5{}, sixCard{};
  // Bets of one ante each.
  bool isBetTurn = false, isBetRiver = false;

  Decimal FlopBet() const { return ante * 2; }
  // What the deal takes.
  Decimal Total() const { return ante + bonus + c5 + sixCard; }
};

using PokerKVRBonusBetWinType = HoleCardWinType;
using KavariBonusResult = SideBetResultOf<PokerKVRBonusBetWinType>;

struct PokerKVRGameResultModel {
  // Seen from the player.
  CardHandCompareResult _compareResult = CardHandCompareResult::Draw;
  // What the ante, the flop, the turn and the river bet won or, below 0, lost. Empty on a draw.
  std::vector<Decimal> _listWinMoney;
  CardHand _dealerHandRank, _userHandRank;
  Decimal _riverBetMoney;
  bool _isDealerQualified = true;
  // What these four bets bring back, stakes included.
  Decimal _mainCredit;
  KavariBonusResult _bonusBet;
};

class KavariRules {
 public:
  using Deal = PokerKVRStartGameModel;

  static PokerKVRGameResultModel Showdown(const Deal& deal, const KavariStakes& stakes);
  // These bets stand whatever becomes of the round. The bonus bet is on the first two cards of both sides, C5 on the
  // best hand of the player's seven cards.
  static KavariBonusResult BonusBet(const Deal& deal, const Decimal& bet);
  static SideBetResult C5Bet(const Deal& deal, const Decimal& bet);

  // The player's best hand so far. Of equal hands the one found first stays.
  static CardHand FlopHand(const Deal& deal) { return UserHand(deal, 1); }
  static CardHand TurnHand(const Deal& deal) { return UserHand(deal, 6); }
  static CardHand RiverHand(const Deal& deal) { return UserHand(deal, 21); }
  static CardHand DealerHand(const Deal& deal);

  // Two low cards of two suits that are better given up.
  static bool WillFoldThisHand(int userCard0, int userCard1);

  static int GetC5Payout(int handRank);

  // The jackpot counts the player's cards and the flop.
  static PokerJackpotType JackpotHand(const Deal& deal);

 private:
  static CardHand UserHand(const Deal& deal, size_t subsets);
};

}  // namespace kavari
