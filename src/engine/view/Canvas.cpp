#include "engine/view/Canvas.h"

#include <algorithm>
#include <cmath>

static bool Holds(const SDL_Rect& area, const SDL_Rect& inner) {
  return inner.x >= area.x && inner.y >= area.y && inner.x + inner.w <= area.x + area.w &&
         inner.y + inner.h <= area.y + area.h;
}

// The pixels that a stroke may reach.
static SDL_Rect Reach(const Stroke& stroke) {
  Vec2 low{stroke.to.x, stroke.to.y}, high{low.x + stroke.to.w, low.y + stroke.to.h};
  if (stroke.degrees != 0 || stroke.flip != SDL_FLIP_NONE) {
    const Vec2 hub = low + stroke.hub;
    const float far = 2 + std::hypot(std::max(hub.x - low.x, high.x - hub.x), std::max(hub.y - low.y, high.y - hub.y));
    low = hub - Vec2{far, far}, high = hub + Vec2{far, far};
  }
  if (!stroke.corners.empty()) low = {1e6f, 1e6f}, high = {-1e6f, -1e6f};
  for (const auto& [place, color, part] : stroke.corners) {
    low = {std::min(low.x, place.x - 1), std::min(low.y, place.y - 1)};
    high = {std::max(high.x, place.x + 1), std::max(high.y, place.y + 1)};
  }
  const int x = static_cast<int>(std::floor(low.x)), y = static_cast<int>(std::floor(low.y));
  return {x, y, static_cast<int>(std::ceil(high.x)) - x, static_cast<int>(std::ceil(high.y)) - y};
}

Canvas::Canvas(SDL_Renderer* renderer) : _renderer(renderer) {
  SDL_RendererInfo info;
  _keeps = SDL_GetRendererInfo(renderer, &info) == 0 && (info.flags & SDL_RENDERER_SOFTWARE);
}

void Canvas::Add(Stroke stroke) {
  const SDL_Rect reach = Reach(stroke);
  if (SDL_IntersectRect(&reach, &stroke.cut, &stroke.seen)) _strokes.push_back(std::move(stroke));
}

void Canvas::Show(const SDL_Rect& screen) {
  if (_picture && screen == _screen) {
    Compare();
  } else {
    _areas = {_screen = screen};
    if (_keeps) {
      _picture.reset(SDL_CreateTexture(_renderer, SDL_PIXELFORMAT_RGB888, SDL_TEXTUREACCESS_TARGET, screen.w, screen.h),
                     SDL_DestroyTexture);
    }
  }
  SDL_SetRenderTarget(_renderer, _picture.get());
  if (!_picture) SDL_RenderClear(_renderer);  // a chip needn't fetch what was there
  for (const SDL_Rect& area : _areas) Draw(area);
  if (_picture) {
    SDL_SetRenderTarget(_renderer, nullptr);
    SDL_RenderCopy(_renderer, _picture.get(), nullptr, nullptr);
  }
  _areas.clear();
  _shown.swap(_strokes);
  _strokes.clear();
}

// Marks what differs from the last frame. Before the end that both have in common, strokes are compared by their place.
void Canvas::Compare() {
  size_t gone = _shown.size(), fresh = _strokes.size();
  while (gone > 0 && fresh > 0 && _shown[gone - 1] == _strokes[fresh - 1]) --gone, --fresh;
  for (size_t i = 0; i < std::max(gone, fresh); ++i) {
    if (i < gone && i < fresh && _shown[i] == _strokes[i]) continue;
    if (i < gone) Mark(_shown[i].seen);
    if (i < fresh) Mark(_strokes[i].seen);
  }
  // Cut in two, a stretched picture would shift by a pixel and a turned one be turned twice: an area holds all of it.
  const auto isCut = [this](const Stroke& stroke) {
    const auto& to = stroke.to;
    const bool fits = to.w == static_cast<float>(stroke.part.w) && to.h == static_cast<float>(stroke.part.h);
    if (!stroke.texture || fits) return false;
    return std::ranges::any_of(_areas, [&](const SDL_Rect& area) {
      return SDL_HasIntersection(&area, &stroke.seen) && !Holds(area, stroke.seen);
    });
  };
  const auto next = [&] { return std::ranges::find_if(_strokes, isCut); };
  for (auto cut = next(); cut != _strokes.end(); cut = next()) Mark(cut->seen);
}

// Joined with all that it touches.
void Canvas::Mark(SDL_Rect area) {
  const auto next = [&] {
    return std::ranges::find_if(_areas, [&](const SDL_Rect& other) { return SDL_HasIntersection(&area, &other); });
  };
  for (auto other = next(); other != _areas.end(); other = next()) {
    SDL_UnionRect(&area, &*other, &area);
    _areas.erase(other);
  }
  _areas.push_back(area);
}

void Canvas::Draw(const SDL_Rect& area) {
  // Behind an opaque stroke over the whole area nothing can be seen.
  const auto hides = [&](const Stroke& stroke) { return stroke.opaque && Holds(stroke.seen, area); };
  auto stroke = std::find_if(_strokes.rbegin(), _strokes.rend(), hides).base();
  if (stroke != _strokes.begin()) --stroke;
  for (; stroke != _strokes.end(); ++stroke) {
    if (!SDL_HasIntersection(&area, &stroke->seen)) continue;
    SDL_Rect window;
    SDL_IntersectRect(&area, &stroke->cut, &window);
    SDL_RenderSetClipRect(_renderer, &window);
    Draw(*stroke);
  }
}

void Canvas::Draw(const Stroke& stroke) {
  const auto& [r, g, b, a] = stroke.color;
  const SDL_BlendMode blend = stroke.opaque ? SDL_BLENDMODE_NONE : SDL_BLENDMODE_BLEND;
  SDL_Texture* texture = stroke.texture.get();
  if (texture) {
    SDL_SetTextureColorMod(texture, r, g, b);
    SDL_SetTextureAlphaMod(texture, a);
    SDL_SetTextureBlendMode(texture, blend);
  } else {
    SDL_SetRenderDrawColor(_renderer, r, g, b, a);
    SDL_SetRenderDrawBlendMode(_renderer, blend);
  }
  if (!stroke.corners.empty()) {
    SDL_RenderGeometry(_renderer, texture, stroke.corners.data(), static_cast<int>(stroke.corners.size()), nullptr, 0);
  } else if (texture) {
    if (_keeps) {
      // Without a chip, to turn a large picture smoothly takes longer than a frame has.
      constexpr float kLarge = 400;
      const bool isCoarse = stroke.degrees != 0 && stroke.to.w > kLarge && stroke.to.h > kLarge;
      SDL_SetTextureScaleMode(texture, isCoarse ? SDL_ScaleModeNearest : SDL_ScaleModeLinear);
    }
    const SDL_FPoint hub{stroke.hub.x, stroke.hub.y};
    SDL_RenderCopyExF(_renderer, texture, &stroke.part, &stroke.to, static_cast<double>(stroke.degrees), &hub,
                      stroke.flip);
  } else {
    SDL_RenderFillRectF(_renderer, &stroke.to);
  }
}
