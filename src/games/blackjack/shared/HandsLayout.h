// What the blackjack tables that deal hands have on their cloth: the rings of all hands, side bets, totals, and the
// buttons. The left thumb plays cards and costs nothing, the right one puts money in, and giving up lies between them.
#pragma once

#include "games/blackjack/shared/HandPlaces.h"
#include "games/blackjack/shared/HandsTable.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/TableFrame.h"

namespace blackjack {

// A side bet as a table offers it.
struct FamilyBetSpot {
  Spanish21BetingPhase phase;
  std::string name;
  Vec2 at;
  bool isUpToAnte = false;  // no chips beyond the ante
  std::function<bool()> isOffered{};
  std::function<void()> showPays{};
  bool isPlacedLater = false;  // not before the deal
};

// The places that side bets have at every table, but for those in the row: beside the dealer's cards, or the player's.
inline constexpr Vec2 kLeftOfDealer{-385, 335}, kRightOfDealer{385, 335};
inline constexpr Vec2 kRightOfHand{430, -212};

struct HandsStyle {
  PayoutPanelController* pays = nullptr;
  // The hands that get an ante at the deal.
  std::vector<int> antes{0};
  std::vector<FamilyBetSpot> sideBets{};
  Vec2 insurance = kRightOfHand;
  float surrenderX = 0;
};

TableFrame::Style HandsFrame(const std::string& felt, const std::string& motto);
// Makes it all, with the steps that take the bets.
void LayoutHands(TableFrame& frame, HandsTable* table, const HandsStyle& style);
ButtonPlace PlayButton(float x, float y = -458);

}  // namespace blackjack
