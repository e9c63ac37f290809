// Builds the table of Criss Cross Poker.
#include "engine/view/AtEdge.h"
#include "games/paytable/criss_cross/CrissCrossPokerGameController.h"
#include "games/paytable/criss_cross/CrissCrossPokerPayoutTable.h"
#include "games/paytable/criss_cross/CrissCrossPokerResultPanel.h"
#include "games/paytable/criss_cross/CrissCrossPokerSettingPanel.h"
#include "games/paytable/criss_cross/FiveCardBonusStats.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace paytable {

// The bets stand in the order in which they are made, above the buttons that make them.
static constexpr float kRows[] = {356, 178, 0};

static SpotStyle Ante(int row) {
  return {.name = "Ante", .at = {610, kRows[row]}, .size = 96, .chip = 66, .edge = {1, 0}};
}

static SpotStyle Line(const std::string& name, int row) {
  return {.name = name,
          .at = {796, kRows[row]},
          .size = 96,
          .stacks = 3,
          .step = 56,
          .isOneBet = true,
          .width = 214,
          .chip = 66,
          .edge = {1, 0}};
}

static void LayoutCrissCrossPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "purple",
                           .motto = "CRISS CROSS POKER",
                           .isFull = true,
                           .message = Vec2{-270, -260},
                           .mottoPlace = Vec2{-190, 300},
                           .hidesMotto = true});
  auto* table = scene->Add<CrissCrossPokerGameController>();
  auto* settings = scene->Add<CrissCrossPokerSettingPanel>();
  table->_settingPanel = settings;
  auto* pays = table->_payoutTable = CrissCrossPokerPayoutTable::Make(frame.panels, frame.messages);
  table->_resultPanel = CrissCrossPokerResultPanel::Make(frame.messages);
  table->_server = scene->Add<CrissCrossPokerServer>();
  table->_server->_view = table;

  // In the order of CrissCrossPokerGameController::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Ante(0)), frame.AddSpot(Ante(1))}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Five Card", 0))},
              .isOffered = [=] { return settings->EnableFiveCard(); },
              .showPays = [=] { pays->ScrollToFiveCard(); }});
  steps->manner.namesShortage = true;
  steps->start = [=] { return table->StartRound(); };
  table->_lines = {frame.AddSpot(Line("Across", 0)), frame.AddSpot(Line("Down", 1)), frame.AddSpot(Line("Middle", 2))};

  ButtonSets* buttons = frame.buttons;
  table->_anteButtons.Make(
      buttons, [=](int antes) { table->OnClickBetStreet(antes); }, [=] { table->OnClickFold(); });

  // The cross from above, its middle, below, left and right; then the player's cards, in line with it.
  // A narrow screen has room below them, and the flags of the pay table above.
  const float own = 35 - 0.8f * AtEdge::Shift({0, 1}).y;
  const std::vector<Place> cards = {{256, 289, 0.98f}, {256, 35, 0.98f},   {256, -219, 0.98f}, {74, 35, 0.98f},
                                    {438, 35, 0.98f},  {-384, own, 1.22f}, {-156, own, 1.22f}};
  frame.AddCardPlaces(cards);
  table->_cardController = RowCards::Make(frame.cards, cards);
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("CrissCrossPoker", LayoutCrissCrossPoker, GameTable::Counts<FiveCardBonusStats>);

}  // namespace paytable
