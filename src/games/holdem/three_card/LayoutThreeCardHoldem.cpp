#include "games/holdem/three_card/LayoutThreeCardHoldem.h"

#include "games/holdem/shared/HoldemCardView.h"
#include "games/holdem/three_card/ThreeCardHoldemPayoutTable.h"
#include "games/holdem/three_card/ThreeCardHoldemSceneController.h"
#include "games/holdem/three_card/ThreeCardHoldemSettingPanel.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"

namespace three_card {

void LayoutThreeCardHoldem(Object* scene) {
  TableFrame frame(scene, {.felt = "blue", .motto = "THREE CARD HOLD'EM", .hasBoard = true});
  auto* table = scene->Add<ThreeCardHoldemSceneController>();
  table->_settingPanel = scene->Add<ThreeCardHoldemSettingPanel>();
  table->_payoutTable = ThreeCardHoldemPayoutTable::Make(frame.panels);
  auto* server = table->_server = scene->Add<ThreeCardHoldemServer>();
  server->_client = table;

  table->_ante = frame.AddSpot(Cloth::Ante());
  table->_pair = frame.AddSpot(Cloth::SideBet("Pair", 0));
  table->_raise = frame.AddSpot(Cloth::Play("Raise", 2));
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {table->_ante}, .keptAs = 0});
  steps->Add({.spots = {table->_pair}, .keptAs = 1, .followsAnte = true});
  steps->start = [=] { return server->RequestFlopRound((*steps)[0].amount, (*steps)[1].amount); };

  table->_bet = frame.buttons->AddButton("BET", ButtonPlace::Bet, "green", [=] { table->OnBetButtonClick(); });
  table->_check = frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnCheckButtonClick(); });
  table->_fold = frame.buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { table->OnFoldButtonClick(); });

  const HoldemCardView::Spots cards{Cloth::OwnCards(2), Cloth::DealerCards(2), Cloth::Board(3)};
  frame.AddCardPlaces(cards.dealer);
  frame.AddCardPlaces(cards.board);
  table->_cardController = HoldemCardView::Make(frame.cards, cards);

  frame.AddJackpot();
  frame.Connect(table, server, table->_settingPanel);
}

}  // namespace three_card
