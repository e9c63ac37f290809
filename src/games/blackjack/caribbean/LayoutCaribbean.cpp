// The Caribbean Blackjack table: where its own things lie, and how its parts know each other.
#include "games/blackjack/caribbean/CaribbeanBlackjackClient.h"
#include "games/blackjack/caribbean/CaribbeanBlackjackServer.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsLayout.h"
#include "table/scene/GameTable.h"
#include "table/settings/BaseSettingPanel.h"

namespace blackjack::caribbean {

namespace {
struct CaribbeanSettingPanel : BaseSettingPanel {
  CaribbeanSettingPanel() { AddTab("TABLE", {Jackpot(), AutoRebetOption()}); }
};
}  // namespace

static void LayoutCaribbean(Object* scene) {
  TableFrame frame(scene, HandsFrame("blue", "CARIBBEAN BLACKJACK"));
  auto* table = scene->Add<CaribbeanBlackjackClient>();
  auto* settings = scene->Add<CaribbeanSettingPanel>();
  auto* pays = table->_payoutPanel = CaribbeanBlackjackPayoutPanel::Make<CaribbeanBlackjackPayoutPanel>(frame.panels);
  auto* server = scene->Add<CaribbeanBlackjackServer>();
  server->_view = table;
  table->_server = server;
  LayoutHands(frame, table,
              {.pays = pays,
               .antes = {1, 2},
               .sideBets = {{.phase = Spanish21BetingPhase::Poker,
                             .name = "Poker",
                             .at = kRowOfBets[1],
                             .isUpToAnte = true,
                             .showPays = [=] { pays->ScrollToPoker(); }}},
               .insurance = kLeftOfDealer});
  frame.AddJackpot();
  frame.Connect(table, server, settings);
}

static const GameTable kTable("CaribbeanBlackjack", LayoutCaribbean, GameTable::Counts<BlackjackStats>);

}  // namespace blackjack::caribbean
