#include "app/panels/RefillPackPanelController.h"

#include "app/Services.h"
#include "app/panels/DialogManager.h"
#include "app/panels/LoadingSpinner.h"
#include "engine/view/Build.h"

void RefillPackPanelController::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "REFILL PACK", {1000, 640}, [this] { OnClickClose(); });
  Build::Picture(panel, "chips/free", {0, 92}, {150, 150});
  Build::Text(panel, "40 free refills for whenever your chips run out.\nNo advertisements, no waiting.", {0, -70}, 38,
              kCream, Align::Center, 860);
  Build::Push(panel, "BUY", {0, -220}, {420, 108}, [this] { OnClickBuyRefillPack(); });
}

void RefillPackPanelController::OnClickBuyRefillPack() {
  LoadingSpinner::Show();
  const Ref<RefillPackPanelController> self = this;
  Services::Current().buyRefillPack([self](bool isPaid, const std::string& text) {
    LoadingSpinner::Hide();
    if (!isPaid) return DialogManager::Show("The purchase failed.\n" + text, 10);
    ShowReceived([self] {
      if (self) self->OnClickClose();
    });
  });
}

void RefillPackPanelController::ShowReceived(std::function<void()> confirmed) {
  DialogManager::Show("You've received 40 chip refills!\nThank you for supporting us.", 0, std::move(confirmed));
}

void RefillPackPanelController::OnClickClose() {
  Utility::AnimHide(Owner());
}
