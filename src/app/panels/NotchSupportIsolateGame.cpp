#include "app/panels/NotchSupportIsolateGame.h"

#include "engine/device/Clients.h"

static constexpr float kNotch = 66;

void NotchSupportIsolateGame::Start() {
  IsNotch = true;
  _originPayoutPos = _payoutPanel->Position();
  if (_jackPotPanel) _originJackpotPos = _jackPotPanel->Position();
  Run(Check());
}

Task NotchSupportIsolateGame::Check() {
  co_await Seconds(0.5f);
  std::optional<bool> wasRight;
  while (true) {
    const bool isRight = Clients::Current().device->Orientation() == ScreenOrientation::LandscapeRight;
    if (wasRight != isRight) isRight ? SetLayOutRight() : SetLayOutLeft();
    wasRight = isRight;
    co_await Seconds(1);
  }
}

void NotchSupportIsolateGame::SetLayOutLeft() {
  SetLayOutRight();
  _payoutPanel->SetPosition(_originPayoutPos + Vec3(kNotch, 0));
}

void NotchSupportIsolateGame::SetLayOutRight() {
  _payoutPanel->SetPosition(_originPayoutPos);
  if (_jackPotPanel) _jackPotPanel->SetPosition(_originJackpotPos);
}
