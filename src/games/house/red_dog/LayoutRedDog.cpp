// The Red Dog table: where everything lies, and how its parts know each other.
#include "games/house/red_dog/RedDogClient.h"
#include "games/house/red_dog/RedDogStats.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"
#include "table/settings/CustomSlider.h"

namespace red_dog {

static SpotStyle Spot(const std::string& name, float y) {
  return {.name = name, .at = {733, y}, .edge = {1, 0}};
}

static void LayoutRedDog(Object* scene) {
  TableFrame frame(scene, {.felt = "burgundy",
                           .motto = "BETWEEN THE TWO",
                           .message = Vec2{0, -300},
                           .mottoPlace = Vec2{0, 335},
                           .ownHand = Vec2{0, -144},
                           .hidesMotto = true});
  auto* table = scene->Add<RedDogClient>();
  table->_server = scene->Add<RedDogServer>();
  table->_server->_view = table;
  table->_cardController = frame.cards->AddChild("cards")->Add<RedDogCardController>();
  table->_payoutTable = PayoutPanelController::Make<RedDogPayoutTable>(frame.panels);

  frame.AddCardPlacesBetweenRounds(Cloth::Row(2, {0, 70}, 300, 1.6f));
  table->_ante = frame.AddSpot(Spot("Ante", 256));
  table->_raise = frame.AddSpot(Spot("Raise", 24));
  frame.steps->Add({.spots = {table->_ante}});
  frame.steps->start = [=] { return table->OnClickDeal(); };
  table->_raiseButton = frame.buttons->AddButton("RAISE", ButtonPlace::Bet, "gold", [=] { table->OnClickRaise(); });
  table->_noRaiseButton =
      frame.buttons->AddButton("NO RAISE", ButtonPlace::Check, "grey", [=] { table->OnClickDontRaise(); });
  table->_wager = CustomSlider::Make(frame.controls, {608, -308}, 664);
  table->_wager->Owner()->Add<AtEdge>(Vec2{1, -1});
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("RedDog", LayoutRedDog, GameTable::Counts<RedDogStats>);

}  // namespace red_dog
