#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "app/developer/PanelsScene.h"
#include "app/panels/TopBarController.h"
#include "engine/scene/World.h"
#include "games/TableTests.h"
#include "services/developer/ServiceScenes.h"
#include "stats/developer/ChartScene.h"
#include "table/developer/CardsScene.h"
#include "table/scene/GameTable.h"
#include "table/slot/SlotMachineGameController.h"
#include "table/slot/SlotMachineTickets.h"

void AddScenes() {
  TopBarController::openSlotMachine = SlotMachineGameController::Show;
  TopBarController::getTicketCount = [] {
    SlotMachineTickets::CheckAndReward();
    return SlotMachineTickets::GetTicketCount();
  };
  for (const auto& [scene, layout] : GameTable::All()) World::AddScene(scene, layout);
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddPanelsScene();
  AddServiceScenes();
  AddCardsScene();
  AddChartScene();
  AddTableTests();
#endif
}
