#include "app/panels/TopBarController.h"

#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"

static constexpr Vec2 kEdge{900, 480};
static constexpr float kStep = 92;

TopBarController* TopBarController::Make(Object* parent) {
  Object* bar = Build::Group(parent, kEdge, "top bar");
  bar->Add<AtEdge>(Vec2{1, 1});
  return bar->Add<TopBarController>();
}

Button* TopBarController::AddIcon(const std::string& icon, Call clicked) {
  const float x = -kStep * static_cast<float>(_icons++);
  return Build::IconButton(Owner(), "icons/" + icon, {x, 0}, std::move(clicked));
}

void TopBarController::Start() {
  if (!openSlotMachine) return;
  Object* button = AddIcon("slot", [this] { OnClickSlotMachine(); })->Owner();
  _slotMachineNotice = Build::Picture(button, "ui/badge", {34, 32}, {30, 30})->Owner();
  _slotMachineNotice->SetActive(false);
  Run(ShowSlotMachineNotice());
}

Task TopBarController::ShowSlotMachineNotice() {
  while (true) {
    co_await Seconds(0.5f);
    _slotMachineNotice->SetActive(getTicketCount() > 0);
  }
}
