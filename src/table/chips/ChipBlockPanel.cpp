#include "table/chips/ChipBlockPanel.h"

#include "engine/scene/Tween.h"

ChipBlockPanel* ChipBlockPanel::Make(Object* parent, const Place& place, float jumpHeight) {
  Object* object = parent->AddChild("chip block");
  object->SetPosition(place.at);
  object->SetActive(false);
  auto* panel = object->Add<ChipBlockPanel>(jumpHeight);
  panel->_home = object->Position();
  return panel;
}

void ChipBlockPanel::Show(const Decimal& money) {
  StopTasks();
  Tween::KillAll(Owner());
  Owner()->SetPosition(_home);
  Owner()->SetActive(true);
  Run(Rise(money));
}

Task ChipBlockPanel::Rise(Decimal money) {
  Reset();
  Lay(GetListChipFromMoney(money), {});
  Owner()->SetAlpha(0.2f);
  Tween::Fade(Owner(), 1, 0.5f);
  co_await Seconds(0.75f);
  Tween::MoveY(Owner(), _home.y + _jumpHeight, 1);
  co_await Seconds(0.75f);
  Tween::Fade(Owner(), 0, 1);
  co_await Seconds(1);
  Dismiss();
}
