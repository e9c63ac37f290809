// The rules of High Card Flush and its variants, as functions of cards and stakes alone. The longest suit wins; the
// dealer needs three cards of one suit with a nine among them, or more.
// Flush Rush has no dealer: four of seven cards are seen, and two raises show the others. Keep It Straight is won by
// the longest run. In Chase The Flush both sides share four cards; the earlier the player raises, the more.
#pragma once

#include "cards/CardHandComparer.h"
#include "games/flush/shared/FlushHands.h"
#include "games/flush/shared/HighCardflushVariant.h"
#include "table/rules/MainBet.h"

namespace flush {

struct HighCardFlushStakes {
  HighCardflushVariant variant = HighCardflushVariant::HIGH_CARD_FLUSH;
  Decimal ante{}, flush{}, straightFlush{}, allOrNothing{}, secondChance{}, sameSuit{};
  // Which table pays the flush bet.
  int flushPayTable = 0;

  // As large as the ante, in Chase The Flush.
  Decimal Xtra() const { return variant == HighCardflushVariant::CHASE_THE_FLUSH ? ante : 0; }
  // What the deal takes.
  Decimal Total() const { return ante + Xtra() + flush + straightFlush + allOrNothing + secondChance + sameSuit; }
};

struct HighCardFlushDeal {
  Ids user, dealer, community;
};

struct HighCardFlushResult {
  // The cards that count on each side: a suit, or a run.
  Ids userMaking, dealerMaking;
  CardHandCompareResult compare = CardHandCompareResult::Lose;
  bool isDealerQualified = true;
  MainBet ante, raise, xtra;
  MisStudFlushRushResult flushRush;  // Flush Rush

  Decimal Credit() const { return ante.Credit() + raise.Credit() + xtra.Credit(); }
};

class HighCardFlushRules {
 public:
  using Deal = HighCardFlushDeal;
  using Stakes = HighCardFlushStakes;

  static constexpr int kFlushTables = 2;
  // What 7 to 4 cards of one suit pay, in each of the tables.
  static constexpr int kFlushPay[4][kFlushTables] = {{300, 300}, {75, 100}, {5, 10}, {2, 1}};
  static constexpr FlushRushPays kSameSuitPay = {{500, 500, 100, 20, 3}, {300, 50, 5, 1}};

  // The raise is in antes; in Flush Rush it holds both raises. 0 is a fold.
  static HighCardFlushResult Showdown(const Deal& deal, const Stakes& stakes, int raiseCount);
  // How many antes the player may raise. In Chase The Flush it's exactly that many.
  static int AllowedRaise(const Deal& deal, HighCardflushVariant variant, int checks);
  static bool IsDealerQualified(const Ids& dealerFlush);
  // The player's cards with the open part of those that are shared.
  static Ids UserCards(const Deal& deal, HighCardflushVariant variant, size_t open = SIZE_MAX);

  // ---- side bets
  static FlushBetResult Flush(const Deal& deal, const Stakes& stakes);
  static FlushBetResult StraightFlush(const Deal& deal, const Stakes& stakes);
  // On the player's seven cards and the three on the board.
  static FlushBetResult SecondChance(const Deal& deal, const Stakes& stakes);
  static FlushBetResult SameSuit(const Deal& deal, const Stakes& stakes);

  // By the number of cards; 0 where nothing is paid.
  static int GetPayOutFlush(int length, int table);
  static int GetPayOutStraightFlush(int length);
  static int GetPayOutSecondChance(int length);
  static int GetPayOutXtra(int length);
};

}  // namespace flush
