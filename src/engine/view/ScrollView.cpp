#include "engine/view/ScrollView.h"

static constexpr float kBrake = 4;  // how quickly a swing dies away

float ScrollView::Along(Vec2 point) const {
  const Vec2 local = Owner()->World().Reverse(point);
  return horizontal ? -local.x : local.y;
}

float ScrollView::Length() const {
  return horizontal ? Owner()->Size().x : Owner()->Size().y;
}

float ScrollView::Room() const {
  const Vec2 whole = content->Size();
  return std::max(0.0f, (horizontal ? whole.x : whole.y) - Length());
}

float ScrollView::Place() const {
  const float room = Room();
  return room > 0 ? 1 - _offset / room : 1;
}

void ScrollView::SetPlace(float place) {
  _speed = 0;
  MoveTo((1 - place) * Room());
}

void ScrollView::Reveal(const Object* row) {
  const Vec2 place = content->World().Reverse(row->WorldPosition());
  _speed = 0;
  MoveTo((horizontal ? place.x : -place.y) - Length() / 2);
}

void ScrollView::OnTouchDown(Vec2 point) {
  _held = true;
  _speed = _way = 0;
  _last = Along(point);
}

void ScrollView::OnTouchMove(Vec2 point) {
  const float now = Along(point);
  _way += now - _last;
  MoveTo(_offset + now - _last);
  _last = now;
}

// A push that comes to rest a notch further.
bool ScrollView::OnWheel(float notches) {
  constexpr float kNotch = 120;
  if (Room() <= 0) return false;
  const float push = -notches * kNotch * kBrake;
  _speed = push * _speed < 0 ? push : _speed + push;
  return true;
}

void ScrollView::OnDisable() {
  _held = false;
  _speed = 0;
}

void ScrollView::Update() {
  const float seconds = World::RealDelta();
  if (_held && seconds > 0) {
    _speed = _speed * 0.4f + std::exchange(_way, 0) / seconds * 0.6f;
  } else if (std::abs(_speed) > 20) {
    MoveTo(_offset + _speed * seconds);
    _speed *= std::exp(-kBrake * seconds);
  } else {
    _speed = 0;
  }
  if (_offset > Room()) MoveTo(_offset);
  Show();
}

void ScrollView::MoveTo(float offset) {
  _offset = std::clamp(offset, 0.0f, Room());
  Show();
}

void ScrollView::Show() {
  const Vec2 size = Owner()->Size(), pivot = Owner()->Pivot();
  const float left = -pivot.x * size.x, top = (1 - pivot.y) * size.y;
  const float whole = Length() + Room();
  if (horizontal) {
    content->SetPosition({left - _offset, content->Position().y});
  } else {
    content->SetPosition({content->Position().x, top + _offset});
  }
  if (!mark) return;
  mark->SetActive(Room() > 0);
  const float share = whole > 0 ? Length() / whole : 1, start = whole > 0 ? _offset / whole * Length() : 0;
  if (horizontal) {
    mark->SetSize({share * size.x, mark->Size().y});
    mark->SetPosition({left + start, mark->Position().y});
  } else {
    mark->SetSize({mark->Size().x, share * size.y});
    mark->SetPosition({mark->Position().x, top - start});
  }
}
