// The cloth of the tables that play one row of cards: each bet lies below the card that it pays for. What isn't told
// here lies where all tables have it. In canvas units.
#pragma once

#include "table/scene/TableFrame.h"

class BaseSettingPokerPanel;
class ThreeCardBonusPayoutTable;

namespace paytable {

namespace RowCloth {

inline constexpr float kStep = 226, kCardsY = 95, kBetsY = -150, kHandY = -62;

// The middle of the card with this number, from 0 to 5.
constexpr float X(float card) {
  return -404 + kStep * card;
}
std::vector<Place> Cards(int count);
// Smaller and closer.
std::vector<Place> SevenCards();
// Below that card, or between two.
SpotStyle Bet(const std::string& name, float card, int stacks = 1);
SpotStyle BetAt(const std::string& name, float x, int stacks = 1);
TableFrame::Style Style(const std::string& felt, const std::string& motto);
// Win stacks leave the prices of the bets in sight.
BaseChipController::Places Chips();

// The next steps of betting: the side bets on three cards and on six, each in the side's line with this number. The
// settings offer them, and choose what six cards pay.
void AddThreeCardBet(TableFrame& frame, int line, BaseSettingPokerPanel* settings, ThreeCardBonusPayoutTable* pays);
void AddSixCardBet(TableFrame& frame, int line, BaseSettingPokerPanel* settings, ThreeCardBonusPayoutTable* pays);

}  // namespace RowCloth

}  // namespace paytable
