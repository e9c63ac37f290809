#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"

void AddScenes() {
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
#endif
}
