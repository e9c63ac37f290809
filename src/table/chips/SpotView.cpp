#include "table/chips/SpotView.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "values/MoneyText.h"

namespace {
constexpr float kRing = 132, kChip = 76;  // the picture of a ring; a chip at the scale of 1
constexpr float kNameSize = 30, kNameBelow = 42, kBesideRing = 58;
constexpr float kSumSize = 38, kLineSumSize = 40;
constexpr float kSumAt = 338;                        // the right end of a line, from its ring
constexpr float kGap = 10;                           // after the name of a line
constexpr Vec2 kPlate{44, 52};                       // around the text, and its height
constexpr float kAroundInLine = 34;                  // the same in a line
constexpr float kAroundWide = 20, kWideHeight = 44;  // the same for a sum wider than its ring
constexpr float kTight = 26;                         // around a text that needs all the room
constexpr float kBeyond = 14;  // how far a plate may stand out from its ring, on both sides together
constexpr float kRim = 0.22f;  // of a ring that isn't free for a text
constexpr Color kPale = Color::Hex(0xf4ecd8, 215);
constexpr float kFade = 0.2f;

// A picture with round ends that keeps them round at any height.
void Stretch(Object* object, Vec2 size, float height) {
  object->SetSize({size.x * height / size.y, height});
  object->SetScale(size.y / height);
}
}  // namespace

// ---- how large

Vec2 SpotStyle::Size() const {
  if (width > 0) return {width, size};
  return {stacks > 1 ? static_cast<float>(stacks - 1) * step + size + 6 : size, size};
}

float SpotStyle::ChipSize() const {
  return chip > 0 ? chip : size * (isLine ? 0.8f : 0.72f);
}

// ---- on the cloth

SpotView* SpotView::Make(Object* cloth, Object* sums, const SpotStyle& style) {
  auto* view = Build::Group(cloth)->Add<SpotView>();
  view->_sums = Build::Group(sums);
  view->SetStyle(style);
  return view;
}

void SpotView::SetStyle(const SpotStyle& style) {
  _style = style;
  Owner()->name = style.name;
  Owner()->DestroyChildren();
  _sums->DestroyChildren();
  Layout();
}

void SpotView::Layout() {
  Object* ring = Build::Group(Owner(), _style.at);
  ring->Add<AtEdge>(_style.edge);
  const Vec2 size = _style.Size();
  Stretch(Build::Picture(ring, _style.picture, {})->Owner(), size, kRing);
  _places = Build::Group(ring);
  _stackPlaces.clear();
  for (int i = 0; _style.stacks > 1 && i < _style.stacks; ++i) {
    const float x = (static_cast<float>(i) - static_cast<float>(_style.stacks - 1) / 2) * _style.step;
    Image* place = Build::Picture(_places, "table/spot", {x, 0}, Vec2{1, 1} * (_style.ChipSize() * 0.92f));
    _stackPlaces.push_back(place);
  }
  LightPlaces(0);
  _disc = Build::Picture(ring, "table/spot-won", {});
  Stretch(_disc->Owner(), size, kRing);
  const Vec2 at = _style.isLine ? Vec2{kBesideRing, 0} : Vec2{0, -size.y / 2 - kNameBelow};
  _name = Build::Text(ring, _style.name, at, kNameSize, kPale, _style.isLine ? Align::Left : Align::Center);

  if (_style.isLine) {
    _name->SetShrinks(true);
    _name->Owner()->SetPivot({0, 0.5f});
  }

  Object* above = Build::Group(_sums, _style.at, _style.name + " sum");
  above->Add<AtEdge>(_style.edge);
  _plate = Build::Plate(above, {}, kPlate, "ui/label");
  _sum = Build::Text(above, "", {}, kSumSize);
  _sum->SetHeavy(true);
  _mark = nullptr;
  if (!_style.mark.empty()) AddMark(above);
  Clear();
}

void SpotView::AddMark(Object* above) {
  constexpr float kTextSize = 28;
  constexpr Vec2 kMark{30, 40};  // around the text, and its height
  _mark = Build::Group(above,
                       Stack(_style.stacks - 1).at - _style.at - AtEdge::Shift(_style.edge) + Vec2{0, _style.size / 2});
  Image* plate = Build::Plate(_mark, {}, kMark, "ui/label-gold");
  Label* text = Build::Text(_mark, _style.mark, {}, kTextSize);
  text->SetHeavy(true);
  plate->Owner()->SetSize({text->TextSize().x + kMark.x, kMark.y});
  _mark->SetAlpha(0);
  Tween::Fade(_mark, 1, 0.75f);
}

void SpotView::SetShown(bool isShown, float seconds) {
  for (Object* object : {Owner(), _sums}) {
    if (isShown) object->SetActive(true);
    Tween::Fade(object, isShown ? 1 : 0, seconds).Then([=] { object->SetActive(isShown); });
  }
}

Place SpotView::Stack(int index) const {
  const int last = _style.stacks - 1;
  const float x = (static_cast<float>(std::min(index, last)) - static_cast<float>(last) / 2) * _style.step;
  const Vec2 at = _style.at + AtEdge::Shift(_style.edge) + Vec2{_style.stacks > 1 ? x : 0, 0};
  return {at.x, at.y, _style.ChipSize() / kChip};
}

SpotView::Box SpotView::Frame() const {
  constexpr float kAround = 4;
  Vec2 middle = _style.at + AtEdge::Shift(_style.edge), size = _style.Size();
  if (_style.isLine) {
    const float left = middle.x - size.x / 2 - 2, right = middle.x + kSumAt + 12;
    middle.x = (left + right) / 2;
    size.x = right - left;
  }
  return {middle, size + Vec2{kAround, kAround}};
}

void SpotView::SetLit(bool isLit) {
  _name->SetColor(isLit ? kGold : kPale);
}

void SpotView::LightPlaces(int count) {
  for (Image* place : _stackPlaces) {
    const bool isLit = count-- > 0;
    place->SetPicture(isLit ? "table/spot-lit" : "table/spot");
    place->SetColor(kWhite.WithAlpha(isLit ? 0.8f : 0.25f));
  }
}

// ---- the bet

void SpotView::Clear() {
  _disc->Owner()->SetActive(false);
  _plate->Owner()->SetActive(false);
  _places->SetActive(true);
  _sum->SetText("");
  FitName(kSumAt);
  SetLit(false);
  LightPlaces(0);
}

float SpotView::NameWidth() const {
  _name->SetWraps(false);
  _name->Owner()->SetSize({kSumAt, 42});
  return _name->TextSize().x;
}

// A long name takes two lines before it gets tiny.
void SpotView::FitName(float end) {
  if (!_style.isLine) return;
  const float room = end - kGap - kBesideRing;
  const bool isLong = _style.name.find(' ') != std::string::npos && NameWidth() > room * 1.07f;
  _name->SetWraps(isLong);
  _name->Owner()->SetSize({room, isLong ? 76.0f : 42.0f});
}

// In a line the sum gets smaller before the name takes two lines, as long as it can be read well.
float SpotView::RoomInLine(float margins) const {
  constexpr float kLeast = 30;  // of its letters
  const float all = kSumAt - kBesideRing - kGap - margins, besideName = all - NameWidth();
  return _sum->TextSize().x * kLeast / _sum->FontSize() <= besideName ? besideName : std::max(besideName, all * 0.6f);
}

void SpotView::PutSum(const std::string& text, bool isReturn, bool isGold) {
  const bool isLine = _style.isLine, isInRing = isReturn && !isLine;
  _sum->SetText(text);
  _sum->SetFontSize(isInRing ? 42 * std::min(1.0f, _style.size / 118) : isLine ? kLineSumSize : kSumSize);
  const float scale = isLine || isInRing ? 1 : _style.sum, around = isLine ? kAroundInLine : kPlate.x;
  // A large stake stays clear of its neighbours', a large win within its ring, unless it would get tiny there.
  constexpr float kLeast = 28;
  const float ring = _style.Size().x, perWidth = _sum->FontSize() / _sum->TextSize().x;
  const float room = isInRing ? std::max(ring - kRim * _style.size, std::min(kLeast / perWidth, ring + kBeyond))
                              : (ring + kBeyond) / scale - kTight;
  const float most = isLine ? RoomInLine(isGold ? around : 0) : room;
  _sum->SetFontSize(std::min(_sum->FontSize(), perWidth * most));
  _sum->SetColor(kCream);
  Object* label = _sum->Owner();
  const float half = _sum->TextSize().x / 2;
  Vec2 at{0, isInRing ? 0 : -_style.size / 2};
  if (isLine) {
    const float margin = isGold ? around / 2 : 0;
    at = {kSumAt - half - margin, 0};
    FitName(at.x - half - margin);
  }
  label->SetPosition(at);
  _plate->Owner()->SetPosition(at);
  const float plate = std::max(2 * half + around, 86.0f);
  _plate->Owner()->SetSize({isLine ? plate : std::min(plate, std::max(room, 2 * half) + kTight), kPlate.y});
  label->SetScale(scale);
  _plate->Owner()->SetScale(scale);
}

void SpotView::ShowSum(const Decimal& sum) {
  if (sum <= 0) return Clear();
  _disc->Owner()->SetActive(false);
  PutSum(Utility::ConvertSum(sum), false, false);
  _plate->SetPicture("ui/label");
  _plate->Owner()->SetActive(!_style.isLine);
}

void SpotView::ShowReturn(const Decimal& back, bool isGain) {
  const bool isLost = back <= 0, isWon = !isLost && isGain;
  PutSum(isLost ? "LOST" : (isGain ? "+" : "") + Utility::ConvertSum(back), true, isWon);
  // A quiet word; it fits the smallest rings.
  if (isLost) _sum->SetFontSize(std::min(_sum->FontSize() * 0.75f, kNameSize));
  // A sum that is wider than its ring lies on a plate, so that the ring doesn't cross it.
  const float width = _sum->TextSize().x;
  const bool isWide = !_style.isLine && width > _style.Size().x - kRim * _style.size + 1;
  if (isWide) _plate->Owner()->SetSize({width + kAroundWide, kWideHeight});
  _sum->SetColor(isLost ? kPale.WithAlpha(0.4f) : isWon && !_style.isLine && !isWide ? kGold : kCream);
  _plate->SetPicture(isWon ? "ui/label-gold" : "ui/label");
  _plate->Owner()->SetActive(isWide || (isWon && _style.isLine));
  _disc->Owner()->SetActive(isWon && !_style.isLine);
  _places->SetActive(false);
  if (_mark) _mark->SetActive(false);
  SetLit(isWon);
  _sum->Owner()->SetAlpha(0);
  Tween::Fade(_sum->Owner(), 1, kFade);
}
