#include "table/panels/PayoutPanelController.h"

#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"

namespace {
constexpr Vec2 kSize{400, 490};
constexpr Vec2 kTop{-736, 410};             // the middle of its upper edge
constexpr float kKnob = 60;                 // the close button, half of which hangs below
constexpr Vec2 kAroundList{24, 44};         // the room that the list leaves, most of it for the knob
constexpr float kGroupGap = 12, kBar = 16;  // the list's mark stands beside the rows
constexpr float _yOpen = -kSize.y / 2, _yClose = kSize.y / 2 + kKnob;
constexpr float _timeMove = 0.25f;            // seconds
constexpr float kScroll = 0.5f, kNear = 100;  // seconds times the speed; a nearer row is reached at once
}  // namespace

void PayoutPanelController::OnAdd() {
  Object* window = Build::Group(Owner(), kTop, "window");
  window->Add<AtEdge>(Vec2{-1, 1});
  window->SetPivot({0.5f, 1});
  window->SetSize({kSize.x, kSize.y + kKnob / 2});
  window->SetClips(true);

  _payOutTable = Build::Plate(window, {0, _yOpen}, kSize)->Owner();
  const Vec2 listSize = kSize - kAroundList;
  _list = Build::List(_payOutTable, {0, kAroundList.y / 2 - 12}, listSize);
  for (PayoutGroup* group : _groups) group->Build(_list->content, listSize.x - kBar);
  _list->content->Add<Arrangement>(Arrangement::Kind::Column, kGroupGap)->Arrange();
  _closeButton = Build::IconButton(
                     _payOutTable, "icons/up", {0, -kSize.y / 2}, [this] { OnClickClose(); }, kKnob)
                     ->Owner();

  _openButton = Build::Push(
                    Owner(), "PAYS", kTop - Vec2{120, 34}, {160, 68}, [this] { OnClickOpen(); }, "grey")
                    ->Owner();
  _openButton->Add<AtEdge>(Vec2{-1, 1});
  _openButton->SetActive(false);
}

void PayoutPanelController::Start() {
  Slide(true, 0);
}

void PayoutPanelController::Slide(bool isOpen, float seconds) {
  _openButton->SetActive(!isOpen);
  _closeButton->SetActive(isOpen);
  _payOutTable->SetPosition({0, isOpen ? _yClose : _yOpen});
  Tween::MoveY(_payOutTable, isOpen ? _yOpen : _yClose, seconds);
}

void PayoutPanelController::OnClickOpen() {
  SoundManager::PlayButtonTapSound();
  Slide(true, _timeMove);
}

void PayoutPanelController::OnClickClose() {
  SoundManager::PlayButtonTapSound();
  Slide(false, _timeMove);
}

// ---- marks

void PayoutPanelController::HightlightItem(PayoutTableItem* item, bool isWin, bool willReset) {
  if (willReset) ResetHightLight();
  if (item) item->HightLight(isWin);
}

void PayoutPanelController::ResetHightLight() {
  ScrollToTop();
  for (const PayoutGroup* group : _groups) {
    for (PayoutTableItem* item : group->_items) item->Reset();
  }
}

void PayoutPanelController::MarkItem(PayoutTableItem* item, bool isWin) {
  if (!item) return;
  item->HightLight(isWin);
  ScrollToItem(item);
}

// ---- the list

void PayoutPanelController::ScrollToItem(PayoutTableItem* item) {
  const Object* group = item->Owner()->Parent();
  ScrollToTrans(group->Size().y <= _list->Owner()->Size().y ? group : item->Owner());
}

void PayoutPanelController::ScrollToTrans(const Object* target) {
  const float room = _list->content->Size().y - _list->Owner()->Size().y;
  if (room <= 0) return;
  const float top = -_list->content->World().Reverse(target->WorldPosition()).y - target->Size().y / 2;
  const float to = std::clamp(1 - top / room, 0.0f, 1.0f);
  const float way = std::abs(to - _list->Place()) * room;
  Glide(to, way < kNear ? 0 : _speed * kScroll);
}

void PayoutPanelController::Glide(float place, float seconds) {
  const auto set = [list = _list](float value) { list->SetPlace(value); };
  Tween::Value(_list->Owner(), "place", _list->Place(), place, seconds, set, Ease::Linear).OnRealTime();
}
