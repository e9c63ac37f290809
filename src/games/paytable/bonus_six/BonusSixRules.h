// The rules of Bonus Six, as functions of cards and stakes alone. Three cards are seen for the ante, and one ante each
// turns the fourth and the fifth. A pay table pays these three antes. Who has an insurance, for half an ante, may buy a
// sixth card when the five have lost; neither of the two comes back.
#pragma once

#include "cards/CardHand.h"
#include "cards/JackpotType.h"
#include "engine/base/Decimal.h"

namespace paytable {

struct BonusSixStakes {
  Decimal ante{};
  bool isInsured = false;
  // Antes bet on the fourth and the fifth card.
  int streets = 0;
  bool isSixthBought = false;

  Decimal Insurance() const { return isInsured ? ante / 2 : 0; }
  // What the deal takes.
  Decimal Total() const { return ante + Insurance(); }
};

struct BonusSixResult {
  static constexpr int kLost = -1;
  CardHand hand{};
  int factor = kLost;
  // What the antes win, and what comes back in all.
  Decimal winMoney{}, credit{};
};

class BonusSixRules {
 public:
  using Ids = std::vector<int>;
  static constexpr int CARD_COUNT = 6;

  // `cards` are all six; the last one counts when it was bought.
  static BonusSixResult Settle(const Ids& cards, const BonusSixStakes& stakes);
  static int GetWinMoneMultilierFactor(int handRank);
  static bool CanBuySixCard(const Ids& cards, const BonusSixStakes& stakes);
  // The best of the first `count` cards.
  static CardHand HandOf(const Ids& cards, int count);
  // The sixth card never counts.
  static PokerJackpotType JackpotHand(const Ids& cards);
};

}  // namespace paytable
