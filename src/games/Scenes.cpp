#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "table/developer/CardsScene.h"

void AddScenes() {
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddCardsScene();
#endif
}
