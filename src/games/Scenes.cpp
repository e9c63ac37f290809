#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "app/developer/PanelsScene.h"
#include "engine/scene/Object.h"
#include "games/holdem/kavari/LayoutKavari.h"
#include "services/developer/ServiceScenes.h"
#include "table/developer/CardsScene.h"
#include "values/SceneName.h"

void AddScenes() {
  World::AddScene(SceneName::Kavari, kavari::LayoutKavari);
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddPanelsScene();
  AddServiceScenes();
  AddCardsScene();
#endif
}
