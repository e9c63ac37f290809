// The Blackjack table: where its own things lie, and how its parts know each other.
#include "games/blackjack/classic/BlackjackSceneController.h"
#include "games/blackjack/classic/BlackjackServer.h"
#include "games/blackjack/shared/BlackjackJackpotController.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsLayout.h"
#include "table/scene/GameTable.h"

namespace blackjack::classic {

static void LayoutBlackjack(Object* scene) {
  TableFrame frame(scene, HandsFrame("green", "BLACKJACK PAYS 3 TO 2"));
  auto* table = scene->Add<BlackjackSceneController>();
  auto* settings = table->_settingPanel = scene->Add<Spanish21SettingPanel>(Spanish21SettingPanel::Mode::Blackjack);
  auto* pays = table->_payoutPanel = BlackjackPayoutPanelController::Make<BlackjackPayoutPanelController>(frame.panels);
  settings->payTable = pays;
  pays->HideBonus16();
  auto* server = scene->Add<BlackjackServer>();
  server->_view = table;
  server->houseRules = [=] { return settings->Rules(); };
  table->_server = server;
  LayoutHands(frame, table, {.pays = pays, .sideBets = settings->FamilyBets(pays)});
  frame.jackpot = BlackjackJackpotController::Make(frame.panels, frame.chipView);
  frame.Connect(table, server, settings);
}

static const GameTable kTable("BlackJack", LayoutBlackjack, GameTable::Counts<BlackjackStats>);

}  // namespace blackjack::classic
