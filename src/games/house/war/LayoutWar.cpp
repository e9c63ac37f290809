// The Casino War table: where everything lies, and how its parts know each other.
#include "games/house/war/CasinoWarStats.h"
#include "games/house/war/WarGameController.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace war {

static void LayoutWar(Object* scene) {
  constexpr ButtonPlace kSurrender{{-798, -458}, {284, 112}};  // a long word
  TableFrame frame(scene, {.felt = "red", .motto = "A TIE PAYS 10 TO 1", .ownHand = Vec2{0, 20}, .hidesMotto = true});
  auto* table = scene->Add<WarGameController>();
  table->_server = scene->Add<WarServer>();
  table->_server->_view = table;
  table->_cardController = frame.cards->AddChild("cards")->Add<WarCardController>();

  frame.AddCardPlacesBetweenRounds({{0, 282, 1.05f}});
  table->_ante = frame.AddSpot(Cloth::Ante());
  table->_tie = frame.AddSpot(Cloth::SideBet("Tie", 0));
  table->_war = frame.AddSpot(Cloth::Play("War", 1));
  frame.steps->Add({.spots = {table->_ante}});
  frame.steps->Add({.spots = {table->_tie}, .isAskedAgain = true});
  frame.steps->start = [=] { return table->OnClickDeal(); };
  table->_warButton = frame.buttons->AddButton("WAR", ButtonPlace::Bet, "green", [=] { table->OnClickWar(); });
  table->_surrenderButton =
      frame.buttons->AddButton("SURRENDER", kSurrender, "red", [=] { table->OnClickSurrender(); });
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("CasinoWar", LayoutWar, GameTable::Counts<CasinoWarStats>);

}  // namespace war
