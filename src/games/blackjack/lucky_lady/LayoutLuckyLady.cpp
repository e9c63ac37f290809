// The Lucky Lady Blackjack table: where its own things lie, and how its parts know each other.
#include "games/blackjack/lucky_lady/LuckyLadyBlackjackSceneController.h"
#include "games/blackjack/lucky_lady/LuckyLadyBlackjackServer.h"
#include "games/blackjack/lucky_lady/LuckyLadyStats.h"
#include "games/blackjack/shared/BlackjackJackpotController.h"
#include "games/blackjack/shared/HandsLayout.h"
#include "games/blackjack/shared/Spanish21SettingPanel.h"
#include "table/scene/GameTable.h"

namespace blackjack::lucky_lady {

static void LayoutLuckyLady(Object* scene) {
  TableFrame frame(scene, HandsFrame("red", "LUCKY LADY"));
  auto* table = scene->Add<LuckyLadyBlackjackSceneController>();
  auto* settings = scene->Add<Spanish21SettingPanel>(Spanish21SettingPanel::Mode::LuckyLady);
  table->_payoutPanel = LuckyLadyPayoutPanel::Make<LuckyLadyPayoutPanel>(frame.panels);
  auto* server = scene->Add<LuckyLadyBlackjackServer>();
  server->_view = table;
  server->houseRules = [=] { return settings->Rules(); };
  table->_server = server;
  LayoutHands(frame, table,
              {.pays = table->_payoutPanel,
               .sideBets = {{.phase = Spanish21BetingPhase::LuckyLady, .name = "Lucky Lady", .at = kRowOfBets[1]}}});
  frame.jackpot = BlackjackJackpotController::Make(frame.panels, frame.chipView);
  frame.Connect(table, server, settings);
}

static const GameTable kTable("LuckyLadyBlackjack", LayoutLuckyLady, GameTable::Counts<LuckyLadyStats>);

}  // namespace blackjack::lucky_lady
