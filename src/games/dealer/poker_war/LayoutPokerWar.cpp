// The Poker War table: where everything lies, and how its parts know each other.
#include "games/dealer/poker_war/PokerWarGameController.h"
#include "games/dealer/poker_war/PokerWarPayoutPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace dealer {

// The bets after the deal stand side by side.
static SpotStyle Later(const std::string& name, float x) {
  return {.name = name, .at = {x, -12}, .size = 118, .edge = {1, 0}};
}

static void LayoutPokerWar(Object* scene) {
  TableFrame frame(scene, {.felt = "red", .motto = "POKER WAR"});
  auto* table = scene->Add<PokerWarGameController>();
  table->_pays = table->_payoutPanel = PokerWarPayoutPanel::Make(frame.panels);
  table->_server = scene->Add<PokerWarServer>();
  table->_server->_view = table;

  // In the order of PokerWarGameController::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Perfect Match", 0))}});
  steps->start = [=] { return table->_server->RequestStartGame((*steps)[0].amount, (*steps)[1].amount); };
  table->AddPlayBet(frame, Later("Raise", 632), "RAISE");
  table->_trade = frame.AddSpot(Later("Trade", 834));
  table->_standButton = frame.buttons->AddButton("STAND", ButtonPlace::Check, "grey", [=] { table->OnClickStand(); });
  table->_tradeButton = frame.buttons->AddButton("TRADE", ButtonPlace::Bet2, "blue", [=] { table->OnClickTrade(); });

  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(2));
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("PokerWar", LayoutPokerWar);

}  // namespace dealer
