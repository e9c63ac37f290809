#include "table/panels/PayoutPanelController.h"

#include "app/RunningTable.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"

namespace {
constexpr Vec2 kSize{400, 384};
constexpr Vec2 kTop{-736, 410};     // the middle of its upper edge
constexpr Vec2 kHeading{-20, -34};  // from there
constexpr Vec2 kArrow{168, -34};
constexpr float kArrowSize = 52, kBand = 58, kBelow = 16;  // the heading stays while the rows scroll below it
constexpr float kBar = 16;                                 // the list's mark stands beside the rows
constexpr float _timeMove = 0.25f;                         // seconds
constexpr float kScroll = 0.5f, kNear = 100;               // seconds times the speed; a nearer row is reached at once
}  // namespace

void PayoutPanelController::OnAdd() {
  // On higher screens it grows upwards, by whole rows. Those of a single bet may need less.
  constexpr float kRow = PayoutTableItem::kHeight;
  Vec2 size = kSize + Vec2{0, std::floor(AtEdge::Shift({0, 1}).y / kRow) * kRow};
  if (_groups.size() == 1) {
    const float rows = kRow * static_cast<float>(_groups[0]->_rows.size());
    size.y = std::min(size.y, kBand + rows + kBelow + 2);
  }
  Object* window = Build::Group(Owner(), kTop, "window");
  window->Add<AtEdge>(Vec2{-1, 1});
  window->SetPivot({0.5f, 1});
  window->SetSize(size);
  window->SetClips(true);

  _payOutTable = Build::Group(window, {}, "pays");
  Build::Plate(_payOutTable, {0, -size.y / 2}, size);
  _heading = Build::Heading(_payOutTable, "", kHeading, 28);
  _heading->SetShrinks(true);
  _heading->Owner()->SetSize({280, 42});
  const Vec2 listSize = size - Vec2{24, kBand + kBelow};
  _list = Build::List(_payOutTable, {0, -kBand - listSize.y / 2}, listSize);
  for (PayoutGroup* group : _groups) group->Build(_list->content, listSize.x - kBar);
  _rest = Build::Group(_list->content);
  _list->content->Add<Arrangement>(Arrangement::Kind::Column)->Arrange();
  _closeButton = Build::IconButton(
                     _payOutTable, "icons/up", kArrow, [this] { OnClickClose(); }, kArrowSize)
                     ->Owner();

  _openButton = Build::Push(
                    Owner(), "PAYS", kTop - Vec2{120, 34}, {160, 68}, [this] { OnClickOpen(); }, "grey")
                    ->Owner();
  _openButton->Add<AtEdge>(Vec2{-1, 1});
  _openButton->SetActive(false);
}

// The first bet that is shown has its name in the heading, and each other one as soon as its rows are at the top.
void PayoutPanelController::Update() {
  BetweenRounds();
  const float top = (1 - _list->Place()) * Room() + PayoutTableItem::kHeight / 2;
  const PayoutGroup* first = nullptr;
  const PayoutGroup* now = nullptr;
  for (const PayoutGroup* group : _groups) {
    if (!group->_object->ActiveSelf()) continue;
    if (!first) first = now = group;
    if (Depth(group->_items.front()->Owner()) <= top) now = group;
    group->_heading->Owner()->SetActive(group != first);
  }
  // So that the last bet, too, can stand at the top.
  const PayoutGroup* last = nullptr;
  for (const PayoutGroup* group : _groups) last = group->_object->ActiveSelf() ? group : last;
  if (!last) return;
  const float rows = PayoutTableItem::kHeight * static_cast<float>(last->_rows.size());
  _rest->SetSize({1, last == first ? 1 : std::max(1.0f, _list->Owner()->Size().y - rows)});
  if (_heading->Text() != now->_heading->Text()) _heading->SetText(now->_heading->Text());
}

void PayoutPanelController::BetweenRounds(std::function<void()> change) {
  _changes.push_back(std::move(change));
  BetweenRounds();
}

// The latest comes last: it counts.
void PayoutPanelController::BetweenRounds() {
  if (_changes.empty() || RunningTable::IsRoundRunning()) return;
  for (const auto& change : std::exchange(_changes, {})) change();
}

void PayoutPanelController::Start() {
  Slide(true, 0);
}

void PayoutPanelController::Slide(bool isOpen, float seconds) {
  _openButton->SetActive(!isOpen);
  _closeButton->SetActive(isOpen);
  const float above = _payOutTable->Parent()->Size().y;
  _payOutTable->SetPosition({0, isOpen ? above : 0});
  Tween::MoveY(_payOutTable, isOpen ? 0 : above, seconds);
}

void PayoutPanelController::OnClickOpen() {
  Slide(true, _timeMove);
}

void PayoutPanelController::OnClickClose() {
  Slide(false, _timeMove);
}

void PayoutPanelController::Fold(bool isFolded) {
  const bool isOpen = _closeButton->ActiveSelf();
  if (isFolded) _opensAgain = isOpen;
  if (isFolded ? isOpen : !isOpen && _opensAgain) Slide(!isFolded, _timeMove);
}

// ---- marks

void PayoutPanelController::HightlightItem(PayoutTableItem* item, bool isWin, bool willReset) {
  if (willReset) ResetHightLight();
  if (item) item->HightLight(isWin);
}

void PayoutPanelController::ResetHightLight() {
  ScrollToTop();
  for (const PayoutGroup* group : _groups) group->Unmark();
}

void PayoutPanelController::MarkItem(PayoutTableItem* item, bool isWin) {
  if (!item) return;
  item->HightLight(isWin);
  ScrollToItem(item);
}

// ---- the list

float PayoutPanelController::Room() const {
  return std::max(0.0f, _list->content->Size().y - _list->Owner()->Size().y);
}

// From the top of the list to that of the row.
float PayoutPanelController::Depth(const Object* row) const {
  return -row->Parent()->Position().y - row->Position().y - row->Size().y / 2;
}

void PayoutPanelController::ScrollToItem(PayoutTableItem* item, const PayoutTableItem* above) {
  if (Room() <= 0) return;
  const Object* row = item->Owner();
  const auto group = std::ranges::find(_groups, row->Parent(), &PayoutGroup::_object);
  const float lowest = Depth(row) + row->Size().y - _list->Owner()->Size().y;
  float top = std::max(Depth((*group)->_items.front()->Owner()), lowest);
  if (above) top = std::min(top, Depth(above->Owner()));
  const float to = std::clamp(1 - top / Room(), 0.0f, 1.0f);
  const float way = std::abs(to - _list->Place()) * Room();
  Glide(to, way < kNear ? 0 : _speed * kScroll);
}

void PayoutPanelController::Glide(float place, float seconds) {
  const auto set = [list = _list](float value) { list->SetPlace(value); };
  Tween::Value(_list->Owner(), "place", _list->Place(), place, seconds, set, Ease::Linear).OnRealTime();
}
