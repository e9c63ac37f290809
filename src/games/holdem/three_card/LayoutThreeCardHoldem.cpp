// The Three Card Hold'em table: where everything lies, and how its parts know each other.
#include "games/holdem/three_card/ThreeCardHoldemPayoutTable.h"
#include "games/holdem/three_card/ThreeCardHoldemSceneController.h"
#include "games/holdem/three_card/ThreeCardHoldemSettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace three_card {

static void LayoutThreeCardHoldem(Object* scene) {
  TableFrame frame(scene, {.felt = "blue", .motto = "THREE CARD HOLD'EM", .hasBoard = true});
  auto* table = scene->Add<ThreeCardHoldemSceneController>();
  table->_settings = scene->Add<ThreeCardHoldemSettingPanel>();
  table->_pays = table->_payoutTable = ThreeCardHoldemPayoutTable::Make(frame.panels);
  auto* server = table->_server = scene->Add<ThreeCardHoldemServer>();
  server->_view = table;

  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Pair Suited", 0))}});
  steps->start = [=] { return server->RequestFlopRound((*steps)[0].amount, (*steps)[1].amount); };
  table->AddPlayBet(frame, Cloth::Play("Raise", 2), "BET");
  table->_check = frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnCheckButtonClick(); });

  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(2, true));
  frame.AddCardPlaces(Cloth::Board(3));

  frame.AddJackpot();
  frame.Connect(table, server, table->_settings);
}

static const GameTable kTable("ThreeCardHoldem", LayoutThreeCardHoldem);

}  // namespace three_card
