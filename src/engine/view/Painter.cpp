#include "engine/view/Painter.h"

#include <algorithm>
#include <cmath>

#include "engine/view/DrawOrder.h"
#include "engine/view/Image.h"

constexpr float kDegree = static_cast<float>(M_PI / 180);

// Whether this is an opaque shade over the whole screen, of so many canvas units: nothing behind it can be seen.
static bool HidesAll(const Object* object, Vec2 screen) {
  const auto* shade = object->Get<Image>();
  if (!shade || shade->PictureName() != "ui/pixel" || shade->GetColor().a < 255 || shade->FillShare() < 1) return false;
  for (const Object* above = object; above; above = above->Parent()) {
    if (above->Alpha() < 1) return false;
  }
  const Transform place = object->World();
  if (place.b != 0 || place.c != 0 || CutBy(object)) return false;
  const Graphic::Box box = shade->Bounds();
  const Vec2 low = place.Apply({box.x, box.y}), high = place.Apply({box.x + box.width, box.y + box.height});
  return low.x <= -screen.x / 2 && low.y <= -screen.y / 2 && high.x >= screen.x / 2 && high.y >= screen.y / 2;
}

float Painter::Scale(int width, int height) {
  return std::min(static_cast<float>(height) / 1080, static_cast<float>(width) / 1920);
}

bool Painter::Draw(Object* root, int width, int height) {
  _rest = Scale(width, height);
  _toScreen = {_rest, 0, 0, -_rest, static_cast<float>(width) / 2, static_cast<float>(height) / 2};
  _screen = _window = {0, 0, width, height};
  Copy(nullptr, {}, _screen, kInk, true);

  const std::vector<Object*> objects = DrawOrder(root);
  const Vec2 screen{static_cast<float>(width) / _rest, static_cast<float>(height) / _rest};
  const auto shade =
      std::find_if(objects.rbegin(), objects.rend(), [=](const Object* object) { return HidesAll(object, screen); });
  for (auto next = shade == objects.rend() ? objects.begin() : shade.base() - 1; next != objects.end(); ++next) {
    const Object* object = *next;
    bool placed = false;
    for (const auto& component : object->Components()) {
      const auto* graphic = dynamic_cast<const Graphic*>(component.get());
      if (!graphic) continue;
      if (!std::exchange(placed, true)) Place(object);
      if (_alpha > 0.002f && _window.w > 0 && _window.h > 0) graphic->Draw(*this);
    }
  }
  _canvas.Show(_screen);
  return _textures.EndFrame();
}

void Painter::Place(const Object* object) {
  _place = _toScreen * object->World();
  _alpha = 1;
  for (const Object* above = object; above; above = above->Parent()) _alpha *= above->Alpha();
  if (_alpha > 0.002f) Cut(object);
}

// Limits drawing to what every clipping object above leaves free.
void Painter::Cut(const Object* object) {
  SDL_Rect window = _screen;
  for (const Object* cutter = CutBy(object); cutter; cutter = CutBy(cutter)) {
    const Transform place = _toScreen * cutter->World();
    const Vec2 size = cutter->Size(), low{-cutter->Pivot().x * size.x, -cutter->Pivot().y * size.y};
    const Vec2 a = place.Apply(low), b = place.Apply(low + size);
    const Vec2 c = place.Apply({low.x + size.x, low.y}), d = place.Apply({low.x, low.y + size.y});
    const auto whole = [](float pixels) { return static_cast<int>(std::lround(pixels)); };
    const int left = whole(std::min({a.x, b.x, c.x, d.x})), right = whole(std::max({a.x, b.x, c.x, d.x}));
    const int top = whole(std::min({a.y, b.y, c.y, d.y})), bottom = whole(std::max({a.y, b.y, c.y, d.y}));
    const SDL_Rect cut{left, top, right - left, bottom - top};
    if (!SDL_IntersectRect(&window, &cut, &window)) window = {0, 0, 0, 0};
  }
  _window = window;
}

Color Painter::Faded(Color color) const {
  color.a = static_cast<uint8_t>(std::clamp(static_cast<float>(color.a) * _alpha, 0.0f, 255.0f) + 0.5f);
  return color;
}

Painter::Spot Painter::Find(Vec2 middle, Vec2 size) const {
  Spot spot{_place.Apply(middle), size.x * std::hypot(_place.a, _place.b), size.y * std::hypot(_place.c, _place.d), 0,
            _place.Determinant() > 0};  // the screen's y points down, so what isn't mirrored has a negative one
  if (std::abs(_place.b) > 1e-4f * std::abs(_place.a) || _place.a < 0) {
    spot.degrees = std::atan2(_place.b, _place.a) / kDegree;
  }
  return spot;
}

bool Painter::CanBeSeen(const Spot& spot) const {
  if (spot.width < 0.5f || spot.height < 0.5f) return false;
  const bool straight = spot.degrees == 0;
  const float reach = std::hypot(spot.width, spot.height) / 2;
  const float x = straight ? spot.width / 2 + 1 : reach, y = straight ? spot.height / 2 + 1 : reach;
  return spot.middle.x + x > static_cast<float>(_window.x) && spot.middle.y + y > static_cast<float>(_window.y) &&
         spot.middle.x - x < static_cast<float>(_window.x + _window.w) &&
         spot.middle.y - y < static_cast<float>(_window.y + _window.h);
}

SDL_Rect Painter::Pixels(const Spot& spot) {
  const int width = std::max(1, static_cast<int>(std::lround(spot.width)));
  const int height = std::max(1, static_cast<int>(std::lround(spot.height)));
  return {static_cast<int>(std::lround(spot.middle.x - static_cast<float>(width) / 2)),
          static_cast<int>(std::lround(spot.middle.y - static_cast<float>(height) / 2)), width, height};
}

Textures::Sheet Painter::Prepare(const Picture& picture, Vec2 size, const Spot& spot) {
  const auto whole = [](float pixels) { return std::max(1, static_cast<int>(std::lround(pixels))); };
  return _textures.Get(picture, size, whole(spot.width), whole(spot.height), _rest);
}

void Painter::Copy(const std::shared_ptr<SDL_Texture>& texture, SDL_Rect part, SDL_Rect to, Color color, bool opaque) {
  const SDL_FRect exact{static_cast<float>(to.x), static_cast<float>(to.y), static_cast<float>(to.w),
                        static_cast<float>(to.h)};
  _canvas.Add({.to = exact,
               .texture = texture,
               .part = part,
               .color = color,
               .opaque = opaque && color.a == 255,
               .cut = _window});
}

void Painter::DrawPicture(const Picture& picture, Graphic::Box box, Color color, float share) {
  const Vec2 size{box.width, box.height};
  const Vec2 middle{box.x + box.width / 2, box.y + box.height / 2};
  const Spot spot = Find(middle, size);
  if (!spot.Upright()) return DrawTurned(picture, middle, size, 0, color);
  color = Faded(color);
  if (color.a == 0 || share <= 0 || !CanBeSeen(spot)) return;

  SDL_Rect to = Pixels(spot);
  if (picture.IsPlain()) {
    // A shade over the whole screen needs no texture of that size.
    to.w = static_cast<int>(static_cast<float>(to.w) * share + 0.5f);
    return Copy(nullptr, {}, to, color, true);
  }
  const Textures::Sheet sheet = Prepare(picture, size, spot);
  if (!sheet.texture) return;
  SDL_Rect part = sheet.part;
  if (share < 1) {
    part.w = static_cast<int>(static_cast<float>(part.w) * share + 0.5f);
    to.w = static_cast<int>(static_cast<float>(to.w) * share + 0.5f);
  }
  if (part.w > 0 && to.w > 0) Copy(sheet.texture, part, to, color, sheet.opaque);
}

Graphic::Box Painter::Cover(Graphic::Box box) const {
  const Spot spot = Find({}, {box.width, box.height});
  const float growth = std::max({1.0f, static_cast<float>(_screen.w) / std::max(spot.width, 1.0f),
                                 static_cast<float>(_screen.h) / std::max(spot.height, 1.0f)});
  const float width = box.width * growth, height = box.height * growth;
  return {box.x - (width - box.width) / 2, box.y - (height - box.height) / 2, width, height};
}

void Painter::DrawTurned(const Picture& picture, Vec2 middle, Vec2 size, float degrees, Color color) {
  const Spot spot = Find(middle, size);
  color = Faded(color);
  if (color.a == 0 || !CanBeSeen(spot)) return;
  const Textures::Sheet sheet = Prepare(picture, size, spot);
  if (!sheet.texture) return;
  const float width = spot.width * (1 + 2 / static_cast<float>(sheet.part.w));
  const float height = spot.height * (1 + 2 / static_cast<float>(sheet.part.h));
  const SDL_FRect to{spot.middle.x - width / 2, spot.middle.y - height / 2, width, height};
  _canvas.Add({.to = to,
               .texture = sheet.texture,
               .part = {0, 0, sheet.part.w + 2, sheet.part.h + 2},
               .color = color,
               .degrees = spot.degrees - degrees,
               .hub = {width / 2, height / 2},
               .flip = spot.mirrored ? SDL_FLIP_VERTICAL : SDL_FLIP_NONE,
               .cut = _window});
}

// The whole quarters, and the next one row by row: within triangles, pixels may be shifted.
void Painter::DrawStraightPie(const Textures::Sheet& sheet, SDL_Rect to, Color color, float share) {
  const int left = to.w / 2, top = to.h / 2;
  const auto copy = [&](int x, int y, int width, int height) {
    const SDL_Rect from{sheet.part.x + x, sheet.part.y + y, width, height}, on{to.x + x, to.y + y, width, height};
    if (width > 0) Copy(sheet.texture, from, on, color);
  };
  const int whole = static_cast<int>(share * 4);
  const float steep = std::tan((share * 4 - static_cast<float>(whole)) * static_cast<float>(M_PI / 2));
  for (int quarter = 0; quarter <= whole; ++quarter) {
    const bool isRight = quarter < 2, isLower = quarter == 1 || quarter == 2;
    const int room = isRight ? to.w - left : left, first = isLower ? top : 0, rows = isLower ? to.h - top : top;
    if (quarter < whole) {
      copy(isRight ? left : 0, first, room, rows);
      continue;
    }
    for (int y = first; y < first + rows; ++y) {
      // Every other quarter fills from its upright edge to the pie's, the others from there to the side.
      const float away =
          std::abs(static_cast<float>(y - top) + 0.5f) / static_cast<float>(to.h) * static_cast<float>(to.w);
      const float edge = quarter % 2 == 0 ? away * steep : away / std::max(steep, 1e-6f);
      const int cut = static_cast<int>(std::min(edge + 0.5f, static_cast<float>(room)));
      const int begin = quarter % 2 == 0 ? 0 : cut, end = quarter % 2 == 0 ? cut : room;  // from the middle
      copy(isRight ? left + begin : left - end, y, end - begin, 1);
    }
  }
}

void Painter::DrawPie(const Picture& picture, Graphic::Box box, Color color, float share) {
  if (share >= 1) return DrawPicture(picture, box, color);
  const Vec2 size{box.width, box.height}, middle{box.x + box.width / 2, box.y + box.height / 2};
  const Spot spot = Find(middle, size);
  color = Faded(color);
  if (color.a == 0 || share <= 0 || !CanBeSeen(spot)) return;
  const Textures::Sheet sheet = Prepare(picture, size, spot);
  if (!sheet.texture) return;
  const SDL_Rect to = Pixels(spot);
  if (spot.Upright() && sheet.part.w == to.w && sheet.part.h == to.h) return DrawStraightPie(sheet, to, color, share);
  const auto within = [](int whole) { return static_cast<float>(whole) / static_cast<float>(whole + 2); };
  const Vec2 inner{within(sheet.part.w), within(sheet.part.h)};

  // A fan around the middle; its rim runs along the edges of the box, with a point at each corner.
  const auto rim = [&](float angle) {
    const float x = std::sin(angle), y = std::cos(angle), reach = 0.5f / std::max(std::abs(x), std::abs(y));
    const Vec2 at{x * reach, y * reach};
    const Vec2 pixel = _place.Apply({middle.x + at.x * size.x, middle.y + at.y * size.y});
    return SDL_Vertex{
        {pixel.x, pixel.y}, {color.r, color.g, color.b, color.a}, {0.5f + at.x * inner.x, 0.5f - at.y * inner.y}};
  };
  constexpr int kParts = 8;  // an eighth of the circle leads from a corner to the middle of an edge
  std::vector<SDL_Vertex> corners;
  const Vec2 hub = _place.Apply(middle);
  for (int i = 0; i < kParts; ++i) {
    const float from = static_cast<float>(i) / kParts, to = std::min(share, from + 1.0f / kParts);
    if (from >= share) break;
    constexpr float kCircle = static_cast<float>(2 * M_PI);
    corners.push_back({{hub.x, hub.y}, {color.r, color.g, color.b, color.a}, {0.5f, 0.5f}});
    corners.push_back(rim(from * kCircle));
    corners.push_back(rim(to * kCircle));
  }
  _canvas.Add({.texture = sheet.texture, .corners = std::move(corners), .cut = _window});
}

void Painter::DrawLetter(Face face, char32_t letter, Vec2 pen, float size, Color color) {
  const Spot spot = Find(pen, {size, size});
  color = Faded(color);
  if (color.a == 0 || !CanBeSeen({spot.middle, spot.width * 3, spot.height * 3, spot.degrees, false})) return;
  // Letters of a text that is squeezed are drawn upright and squeezed afterwards.
  const float squeeze = spot.width / spot.height;
  const bool still = spot.Upright() && std::abs(squeeze - 1) < 0.01f;
  const int quarters = still ? static_cast<int>(std::floor(spot.middle.x * 4 + 0.5f)) : 0;
  const Textures::Letter shape = _textures.GetLetter(face, letter, spot.height, quarters & 3);
  if (!shape.page) return;
  const int line = static_cast<int>(std::lround(spot.middle.y));
  if (still && shape.stretch == 1) {
    const SDL_Rect to{(quarters >> 2) + shape.left, line + shape.top, shape.part.w, shape.part.h};
    return Copy(shape.page, shape.part, to, color);
  }
  const float high = shape.stretch, wide = shape.stretch * squeeze;
  const SDL_FRect to{spot.middle.x + static_cast<float>(shape.left) * wide,
                     spot.middle.y + static_cast<float>(shape.top) * high, static_cast<float>(shape.part.w) * wide,
                     static_cast<float>(shape.part.h) * high};
  _canvas.Add({.to = to,
               .texture = shape.page,
               .part = shape.part,
               .color = color,
               .degrees = spot.degrees,
               .hub = spot.middle - Vec2{to.x, to.y},
               .cut = _window});
}

void Painter::DrawTriangles(const std::vector<Corner>& corners) {
  std::vector<SDL_Vertex> pixels;
  for (const Corner& corner : corners) {
    const Vec2 pixel = _toScreen.Apply(corner.place);
    const Color color = Faded(corner.color);
    pixels.push_back({{pixel.x, pixel.y}, {color.r, color.g, color.b, color.a}, {0, 0}});
  }
  _canvas.Add({.corners = std::move(pixels), .cut = _window});
}
