// The horse race: where everything lies, and how its parts know each other.
#include "games/house/horse_race/HorseRaceBetPanel.h"
#include "games/house/horse_race/HorseRaceCardController.h"
#include "games/house/horse_race/HorseRaceClient.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace horse_race {

static void LayoutHorseRace(Object* scene) {
  constexpr Vec2 kButton{262, 112};
  constexpr ButtonPlace kCorner{{805, -458}, kButton}, kBeside{{525, -458}, kButton};
  TableFrame frame(scene,
                   {.felt = "olive", .isFull = true, .picker = TableFrame::Picker::None, .message = Vec2{0, -448}});
  auto* table = scene->Add<HorseRaceClient>();
  table->_server = scene->Add<HorseRaceServer>();
  table->_server->_view = table;
  table->_cardController = frame.cards->AddChild("cards")->Add<HorseRaceCardController>();
  table->_cardController->LayoutLanes(frame.cloth);
  Build::Picture(frame.cloth, "table/shoe", {-90, -455}, {160, 128});

  for (size_t i = 0; i < table->_spots.size(); ++i) {
    const float y = HorseRaceCardController::LaneY(HorseRaceRules::kHorses[i]);
    // Only its sum is seen; the stakes lie around it.
    table->_spots[i] = frame.AddSpot({.at = {-812, y}, .size = 132, .picture = ""}, ChipSpot::SideBet);
  }
  table->_chooseHorsePanel = frame.controls->AddChild("bets")->Add<HorseRaceBetPanel>();
  table->_chooseHorsePanel->bet = [=] { table->OnClickOkBet(); };
  table->_chooseHorsePanel->close = [=] { table->OnClickCloseBet(); };

  ButtonSets* buttons = frame.buttons;
  table->_deal = buttons->AddButton("DEAL", kCorner, "green", [=] { table->OnClickDeal(); });
  table->_skipOdds = buttons->AddButton("SKIP", kCorner, "grey", [=] { table->OnClickSkipIconAnimate(); });
  table->_startBet = buttons->AddButton("PLACE BET", kCorner, "green", [=] { table->OnClickStartBet(); });
  table->_pause = buttons->AddButton("PAUSE", kCorner, "grey", [=] { table->OnClickPause(true); });
  table->_resume = buttons->AddButton("RESUME", kCorner, "green", [=] { table->OnClickPause(false); });
  table->_skipRace = buttons->AddButton("FINISH", kBeside, "grey", [=] { table->OnClickSkipRace(); });
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("HorseRace", LayoutHorseRace);

}  // namespace horse_race
