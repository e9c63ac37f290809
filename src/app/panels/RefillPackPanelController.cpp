#include "app/panels/RefillPackPanelController.h"

#include "app/panels/DialogManager.h"
#include "app/panels/LoadingSpinner.h"
#include "app/sound/SoundManager.h"
#include "app/start/Services.h"
#include "engine/base/Log.h"
#include "engine/view/Build.h"

void RefillPackPanelController::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "REFILL PACK", {1000, 640}, [this] { OnClickClose(); });
  Build::Picture(panel, "chips/free", {0, 92}, {150, 150});
  Build::Text(panel, "40 free refills for whenever your chips run out.\nNo advertisements, no waiting.", {0, -70}, 38,
              kCream, Align::Center, 860);
  Build::Push(panel, "BUY", {0, -220}, {420, 108}, [this] { OnClickBuyRefillPack(); });
}

GameType RefillPackPanelController::SoldGame() {
  const GameType game = Utility::GetCurrentGameType();
  const bool isFlush = game == GameType::FLUSH_RUSH || game == GameType::NINE_CARD_FORTUNE_FLUSH;
  return isFlush ? GameType::HIGH_CARD_FLUSH : game;
}

void RefillPackPanelController::OnClickBuyRefillPack() {
  SoundManager::PlayButtonTapSound();
  LoadingSpinner::Show();
  const GameType game = SoldGame();
  Log::Error(std::string("Buying refill pack, gameType: ") + GameCatalogue::Of(game).scene);
  const Ref<RefillPackPanelController> self = this;
  Services::Current().buyRefillPack(game, [self](bool isPaid, const std::string& text) {
    LoadingSpinner::Hide();
    if (!isPaid) {
      DialogManager::Show("Fail to purchase \n" + text, 10);
    } else if (self) {
      self->OnSuccessPurchaseRefill();
    }
  });
}

void RefillPackPanelController::OnSuccessPurchaseRefill() {
  DialogManager::Show("You've received 40 chip refill time!\n Thank you for supporting us", 0,
                      [this] { OnClickClose(); });
}

void RefillPackPanelController::OnClickClose() {
  Utility::AnimHide(Owner());
}
