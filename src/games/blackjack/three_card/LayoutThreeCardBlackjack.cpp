// The Three Card Blackjack table: where its own things lie, and how its parts know each other.
#include "games/blackjack/three_card/AcePlusStats.h"
#include "games/blackjack/three_card/ThreeCardBlackjackCardController.h"
#include "games/blackjack/three_card/ThreeCardBlackjackClient.h"
#include "games/blackjack/three_card/ThreeCardBlackjackPayoutTable.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace blackjack::three_card {

namespace {
struct ThreeCardSettingPanel : BaseSettingPanel {
  ThreeCardSettingPanel() { AddTab("TABLE", {AutoRebetOption()}); }
};
}  // namespace

static void LayoutThreeCardBlackjack(Object* scene) {
  TableFrame frame(scene, {.felt = "red", .motto = "THREE CARD BLACKJACK"});
  auto* table = scene->Add<ThreeCardBlackjackClient>();
  auto* settings = scene->Add<ThreeCardSettingPanel>();
  auto* server = scene->Add<ThreeCardBlackjackServer>();
  table->_server = server;
  server->_view = table;
  table->_payoutTable = ThreeCardBlackjackPayoutTable::Make<ThreeCardBlackjackPayoutTable>(frame.panels);

  table->_ante = frame.AddSpot(Cloth::Ante());
  table->_acePlus = frame.AddSpot(Cloth::SideBet("Ace Plus", 0));
  table->_play = frame.AddSpot(Cloth::Play("Play", 1));
  frame.steps->Add({.spots = {table->_ante}});
  frame.steps->Add({.spots = {table->_acePlus}});
  frame.steps->start = [=] { return table->StartRound(); };
  table->_playButton = frame.buttons->AddButton("PLAY", ButtonPlace::Bet, "green", [=] { table->OnClickPlay(); });
  table->_fold = frame.buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { table->OnClickFold(); });

  table->_cardController = ThreeCardBlackjackCardController::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(3));
  frame.Connect(table, server, settings);
}

static const GameTable kTable("ThreeCardBlackjack", LayoutThreeCardBlackjack, GameTable::Counts<AcePlusStats>);

}  // namespace blackjack::three_card
