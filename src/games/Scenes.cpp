#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "app/developer/PanelsScene.h"
#include "services/developer/ServiceScenes.h"
#include "table/developer/CardsScene.h"

void AddScenes() {
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddPanelsScene();
  AddServiceScenes();
  AddCardsScene();
#endif
}
