#include "games/paytable/shared/RowCloth.h"

#include "table/panels/ThreeCardBonusPayoutTable.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/BaseSettingPokerPanel.h"

namespace paytable {

std::vector<Place> RowCloth::Cards(int count) {
  std::vector<Place> places;
  for (int i = 0; i < count; ++i) places.push_back({X(static_cast<float>(i)), kCardsY, 1.2f});
  return places;
}

std::vector<Place> RowCloth::SevenCards() {
  return Cloth::Row(7, {175, 83}, 193, 1.03f);
}

SpotStyle RowCloth::BetAt(const std::string& name, float x, int stacks) {
  const bool areMany = stacks > 1;
  return {.name = name,
          .at = {x, kBetsY},
          .size = 104,
          .stacks = stacks,
          .step = 56,
          .isOneBet = true,
          .width = areMany ? 222.0f : 0,
          .chip = areMany ? 72.0f : 75.0f};
}

SpotStyle RowCloth::Bet(const std::string& name, float card, int stacks) {
  return BetAt(name, X(card), stacks);
}

TableFrame::Style RowCloth::Style(const std::string& felt, const std::string& motto) {
  return {.felt = felt,
          .motto = motto,
          .isFull = true,
          .message = Vec2{48, -350},
          .mottoPlace = Vec2{0, 335},
          .ownHand = Vec2{X(2), kHandY},  // on the lower edge of the cards, above the bets
          .hidesMotto = true};
}

BaseChipController::Places RowCloth::Chips() {
  return {.wins = BaseChipController::WinRows({569, -330}, 5, 2)};
}

void RowCloth::AddThreeCardBet(TableFrame& frame, int line, BaseSettingPokerPanel* settings,
                               ThreeCardBonusPayoutTable* pays) {
  frame.steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Three Card", line))},
                    .isOffered = [=] { return settings->EnableThreeCardBet(); },
                    .showPays = [=] { pays->ScrollToItem(pays->GetItemThreeCard(400)); }});
}

void RowCloth::AddSixCardBet(TableFrame& frame, int line, BaseSettingPokerPanel* settings,
                             ThreeCardBonusPayoutTable* pays) {
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  frame.steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Six Card", line))},
                    .isOffered = [=] { return settings->EnableSixCardBet(); },
                    .showPays = [=] { pays->ScrollToItem(pays->GetItemSixCard(500)); }});
}

}  // namespace paytable
