#include "app/net/PictureBorder.h"

#include <SDL.h>

#include "engine/view/Picture.h"

bool Utility::IsPixelTransparent(Color pixel) {
  return pixel == kWhite;
}

namespace {
struct Pixels {
  explicit Pixels(const Picture& picture) : surface(picture.Pixels()) {}
  int Width() const { return surface ? surface->w : 0; }
  int Height() const { return surface ? surface->h : 0; }

  bool IsBlank(int column, int row) const {
    const auto* line = static_cast<const Uint8*>(surface->pixels) + (surface->h - 1 - row) * surface->pitch;
    Color color;
    SDL_GetRGBA(reinterpret_cast<const Uint32*>(line)[column], surface->format, &color.r, &color.g, &color.b, &color.a);
    return Utility::IsPixelTransparent(color);
  }
  bool IsRowBlank(int row) const {
    for (int column = 0; column < Width(); ++column) {
      if (!IsBlank(column, row)) return false;
    }
    return true;
  }
  bool IsColumnBlank(int column) const {
    for (int row = 0; row < Height(); ++row) {
      if (!IsBlank(column, row)) return false;
    }
    return true;
  }

  std::shared_ptr<SDL_Surface> surface;
};
}  // namespace

int Utility::FindTop(const Picture& tex) {
  const Pixels pixels(tex);
  int row = pixels.Height() - 1;
  while (row > 0 && pixels.IsRowBlank(row)) --row;
  return std::max(row, 0);
}

int Utility::FindBottom(const Picture& tex) {
  const Pixels pixels(tex);
  int row = 0;
  while (row < pixels.Height() && pixels.IsRowBlank(row)) ++row;
  return row == pixels.Height() ? 0 : row;
}

int Utility::FindLeft(const Picture& tex) {
  const Pixels pixels(tex);
  int column = 0;
  while (column < pixels.Width() && pixels.IsColumnBlank(column)) ++column;
  return column == pixels.Width() ? 0 : column;
}

int Utility::FindRight(const Picture& tex) {
  const Pixels pixels(tex);
  int column = pixels.Width() - 1;
  while (column > 0 && pixels.IsColumnBlank(column)) --column;
  return std::max(column, 0);
}
