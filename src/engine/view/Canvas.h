// What a frame is drawn on, stroke by stroke. Without a graphics chip it keeps the last frame's picture and draws only
// where the strokes differ from that frame's.
#pragma once

#include <SDL.h>

#include <cstring>
#include <memory>
#include <type_traits>
#include <vector>

#include "engine/base/Geometry.h"

// The library's plain values, compared byte by byte.
template <class T>
requires std::is_same_v<T, SDL_Rect> || std::is_same_v<T, SDL_FRect> || std::is_same_v<T, SDL_Vertex>
bool operator==(const T& a, const T& b) {
  return std::memcmp(&a, &b, sizeof(T)) == 0;
}

struct Stroke {
  SDL_FRect to{};
  // None for a plain area. It's held, so that no other texture gets its address while strokes are compared.
  std::shared_ptr<SDL_Texture> texture{};
  SDL_Rect part{};
  Color color{};
  bool opaque = false;
  float degrees = 0;  // clockwise
  Vec2 hub{};         // of the turn, from the corner
  SDL_RendererFlip flip = SDL_FLIP_NONE;
  std::vector<SDL_Vertex> corners{};  // instead of a rectangle: each three make a triangle
  SDL_Rect cut{};                     // only within this
  SDL_Rect seen{};                    // the pixels that it may reach there

  bool operator==(const Stroke&) const = default;
};

class Canvas {
 public:
  explicit Canvas(SDL_Renderer* renderer);

  void Add(Stroke stroke);
  // Shows what was added since the last time. The first stroke covers everything.
  void Show(const SDL_Rect& screen);

 private:
  void Compare();
  void Mark(SDL_Rect area);
  void Draw(const SDL_Rect& area);
  void Draw(const Stroke& stroke);

  SDL_Renderer* const _renderer;
  bool _keeps = false;
  std::shared_ptr<SDL_Texture> _picture;  // of the last frame, when it's kept
  SDL_Rect _screen{};
  std::vector<Stroke> _strokes, _shown;  // of this frame and of the last one
  std::vector<SDL_Rect> _areas;          // to be drawn anew; none touches another
};
