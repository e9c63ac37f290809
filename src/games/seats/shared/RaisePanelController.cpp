#include "games/seats/shared/RaisePanelController.h"

#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "table/scene/ButtonSets.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

namespace seats {

static constexpr float kShare = 160;  // from one share of the pot to the next

// A part of the panel, with its plate as the first child.
static Object* Part(Object* parent, Vec2 place, Vec2 size, float edge) {
  Object* part = Build::Group(parent, place);
  part->Add<AtEdge>(Vec2{edge, -1});
  Build::Plate(part, {}, size)->Owner()->Add<TouchArea>();  // a finger that misses a button stays on the panel
  part->SetActive(false);
  return part;
}

RaisePanelController* RaisePanelController::Make(Object* parent, std::function<void(Decimal)> confirm) {
  Object* object = Build::Group(parent, {}, "raise panel");
  auto* panel = object->Add<RaisePanelController>();

  panel->_right = Part(object, {608, -288}, {664, 216}, 1);
  Build::IconButton(
      panel->_right, "icons/minus", {-270, 50}, [panel] { panel->OnClickMinus(); }, 96);
  Build::IconButton(
      panel->_right, "icons/plus", {270, 50}, [panel] { panel->OnClickPlus(); }, 96);
  panel->_slidePot = Build::Slide(panel->_right, {0, 50}, 396, 0, kPositions, [panel](float position) {
    const Decimal value = panel->ValueAt(static_cast<int>(position));
    panel->ChangeSliderValue(position < kPositions ? panel->Snapped(value) : panel->_range.max);
  });
  panel->_slidePot->SetWhole(true);
  panel->_confirm = Build::Push(
      panel->_right, "RAISE TO", {0, -50}, {640, 108},
      [panel, confirm = std::move(confirm)] { confirm(panel->_value); }, "gold");

  panel->_left = Part(object, {-608, -338}, {664, 116}, -1);
  static constexpr const char* kShares[] = {"1/4 POT", "1/2 POT", "3/4 POT", "POT"};
  for (int i = 0; i < 4; ++i) {
    Object* share = Build::Group(panel->_left, {kShare * (static_cast<float>(i) - 1.5f), 0}, kShares[i]);
    share->SetSize({154, 96});
    panel->_potButtons.push_back(Build::MakeButton(share, [panel, i] { panel->OnClickPotButton(i + 1); }));
    Build::Plate(share, {}, {154, 96}, "ui/tab-off");
    Build::Text(share, kShares[i], {}, 33, kGold)->SetHeavy(true);
  }
  return panel;
}

void RaisePanelController::Show(const Range& range) {
  _range = range;
  _range.max = std::max(range.min, range.max);
  ShowShares();
  _value = 0;
  ChangeSliderValue(_range.start);
  for (Object* plate : {_left, _right}) {
    plate->SetActive(true);
    plate->SetAlpha(0);
    Tween::Fade(plate, 1, 0.2f);
  }
  // It takes no taps at once: the finger may still be on its way to what was here.
  _right->SetTouchable(false);
  After(ButtonSets::kDeaf, [this] { _right->SetTouchable(true); });
}

// Those that can be chosen stand side by side. Each has its place, and the plate is as long as they need.
void RaisePanelController::ShowShares() {
  int shown = 0;
  float middle = 0;
  for (int i = 0; i < 4; ++i) {
    const Decimal share = _range.pot * (i + 1) / 4;
    Object* button = _potButtons[static_cast<size_t>(i)]->Owner();
    button->SetActive(share >= _range.min && share <= _range.max);
    if (!button->ActiveSelf()) continue;
    ++shown;
    middle += button->Position().x;
  }
  Object* plate = _left->Child(0);
  plate->SetActive(shown > 0);
  if (shown == 0) return;
  plate->SetSize({24 + kShare * static_cast<float>(shown), 116});
  plate->SetPosition({middle / static_cast<float>(shown), 0});
}

void RaisePanelController::Dismiss() {
  for (Object* plate : {_left, _right}) {
    Tween::KillAll(plate);
    plate->SetActive(false);
  }
}

// The next step at or above the value, in steps of the big blind from the least raise on.
Decimal RaisePanelController::Snapped(const Decimal& value) const {
  const Decimal step = Step(), above = value - _range.min;
  if (above <= 0 || step <= 0) return _range.min;
  const Decimal rest = above % step;
  return rest == 0 ? value : value - rest + step;
}

// From the least raise to the stack: even where they are close, and slow at first where they are far apart.
Decimal RaisePanelController::ValueAt(int position) const {
  const Decimal way = _range.max - _range.min;
  if (way <= 0 || position <= 0) return _range.min;
  const Decimal even = std::min(Decimal(1), _range.min * 3 / way);
  const Decimal t = Decimal(position) / kPositions;
  return _range.min + way * t * (even + (Decimal(1) - even) * t * t);
}

int RaisePanelController::Position() const {
  int low = 0, high = kPositions;
  while (low < high) {
    const int middle = (low + high) / 2;
    ValueAt(middle) < _value ? low = middle + 1 : high = middle;
  }
  return low;
}

void RaisePanelController::ChangeSliderValue(const Decimal& value) {
  const Decimal now = std::clamp(value, _range.min, _range.max);
  if (now == _value) return;
  _value = now;
  _slidePot->SetSilently(static_cast<float>(Position()));
  _confirm->caption->SetText((_range.isBet ? "BET " : "RAISE TO ") + Utility::ConvertSum(_value));
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CHIP_MOVE);
}

}  // namespace seats
