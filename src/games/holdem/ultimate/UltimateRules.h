// The rules of Ultimate Texas Hold'em, as functions of cards and stakes alone. The player stakes an ante and an equal
// blind, and bets once: three or four antes before the flop, two after it, one at the end, or folds. The six variants
// differ in a few numbers and in what a lost hand still pays.
#pragma once

#include "cards/CardHandComparer.h"
#include "cards/JackpotType.h"
#include "games/holdem/shared/HoldemDeal.h"
#include "games/holdem/shared/HoleCardBonus.h"
#include "table/rules/MainBet.h"
#include "table/rules/PokerSideBets.h"

namespace ultimate {

enum class UltimateTexasHoldemVariant { Standard, Auckland, Florida, HeadUp, JackPotHoldem, Holdem88 };
enum class UltimateTexasHoldemAction { Raise, Call, Check, Fold };
enum class UltimateTexasHoldemBonus88WinType { Four8Poket8, Four8, Poket8, Three8, Two8, One8InHole, Lose };
using UltimateBonus88Result = SideBetResultOf<UltimateTexasHoldemBonus88WinType>;

// What the player can choose to be paid for trips and for a bad beat, to 1.
struct UltimatePays {
  struct Trips {
    int fourOfKind, fullHouse, flush, straight;
  };
  struct BadBeat {
    int straightFlush, fullHouse, flush;
  };
  // The tables begin at 1; others count as the last one. A variant may have pays of its own.
  static const Trips& TripsOf(int table, UltimateTexasHoldemVariant variant);
  static const BadBeat& BadBeatOf(int table);

  UltimatePays(int tripsTable = 1, int badBeatTable = 1,
               UltimateTexasHoldemVariant variant = UltimateTexasHoldemVariant::Standard)
      : trips(TripsOf(tripsTable, variant)), badBeat(BadBeatOf(badBeatTable)) {}
  Trips trips;
  BadBeat badBeat;
  PokerPayTables sixCard{};
};

struct UltimateStakes {
  Decimal ante{}, trips{}, badBeat{}, sixCard{}, holeCard{}, bonus88{};
  UltimateTexasHoldemVariant variant = UltimateTexasHoldemVariant::Standard;

  // What the deal takes: the blind is as much as the ante.
  Decimal Total() const { return ante * 2 + trips + badBeat + sixCard + holeCard + bonus88; }
};

struct UltimateResult {
  CardHand userHand{}, dealerHand{};
  CardHandCompareResult outcome = CardHandCompareResult::Draw;  // seen from the player, also after a fold
  bool isFold = false, isDealerQualified = false;
  MainBet ante, blind, play;
  SideBetResult trips, badBeat;
  SixCardBonusResult sixCard;
  HoleCardResult holeCard;
  UltimateBonus88Result bonus88;

  Decimal Credit() const;
};

class UltimateRules {
 public:
  using Ids = std::vector<int>;
  using Variant = UltimateTexasHoldemVariant;

  // `bet` antes were played; without any the hand is folded.
  static constexpr int kFold = 0;
  static UltimateResult Settle(const HoldemDeal& deal, const UltimateStakes& stakes, int bet, const UltimatePays& pays);

  // How often the ante can be bet before the flop: 3 and maybe 4.
  static std::vector<int> FirstBets(Variant variant);
  // The best hand of a side with so many cards of the board. In Auckland both own cards belong to it.
  static CardHand HandOf(const Ids& own, const Ids& board, size_t openCards, Variant variant);
  static PokerJackpotType JackpotHand(const HoldemDeal& deal);

  // ---- what the bets pay, to 1
  static int GetTripsWinMoneyFactor(const CardHand& hand, const UltimatePays& pays);
  static int GetBadBeatWinMoneyFactor(const CardHand& losingHand, const UltimatePays& pays);
  // Below 0 the blind is lost. A hand that didn't win is paid only heads up.
  static Decimal GetBlindWinMoneyFactor(const CardHand& hand, bool isWin);
  static UltimateTexasHoldemBonus88WinType Bonus88(const HoldemDeal& deal);
  static UltimateBonus88Result SettleBonus88(const HoldemDeal& deal, const UltimateStakes& stakes);
  static int Bonus88Payout(UltimateTexasHoldemBonus88WinType winType);

  // ---- what a good player would do now
  static UltimateTexasHoldemAction GetHintFlop(const HoldemDeal& deal);
  static UltimateTexasHoldemAction GetHintTurn(const HoldemDeal& deal);
  static UltimateTexasHoldemAction GetHintRiver(const HoldemDeal& deal);
};

}  // namespace ultimate
