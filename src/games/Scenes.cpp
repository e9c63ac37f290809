#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "app/developer/PanelsScene.h"
#include "app/values/SceneName.h"
#include "engine/scene/Object.h"
#include "games/kavari/LayoutKavari.h"
#include "services/developer/ServiceScenes.h"
#include "table/developer/CardsScene.h"

void AddScenes() {
  World::AddScene(SceneName::Kavari, LayoutKavari);
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddPanelsScene();
  AddServiceScenes();
  AddCardsScene();
#endif
}
