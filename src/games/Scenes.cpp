#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "app/developer/PanelsScene.h"
#include "engine/scene/Object.h"
#include "games/blackjack/ban_luck/LayoutBanLuck.h"
#include "games/blackjack/trainer/LayoutTrainer.h"
#include "games/holdem/kavari/LayoutKavari.h"
#include "services/developer/ServiceScenes.h"
#include "table/developer/CardsScene.h"
#include "values/SceneName.h"

void AddScenes() {
  World::AddScene(SceneName::Kavari, kavari::LayoutKavari);
  World::AddScene(SceneName::BanLuck, ban_luck::LayoutBanLuck);
  World::AddScene(SceneName::BlackjackTrainer, trainer::LayoutTrainer);
#ifdef DEVELOPER_BUILD
  AddGalleryScene();
  AddPanelsScene();
  AddServiceScenes();
  AddCardsScene();
#endif
}
