#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "services/developer/ServiceScenes.h"
#include "table/developer/CardsScene.h"

void AddScenes() {
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddServiceScenes();
  AddCardsScene();
#endif
}
