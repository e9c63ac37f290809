// The pictures and letters of one renderer as textures, each in the size in pixels in which it appears: things at
// rest are copied pixel by pixel. While something grows, shrinks or turns edge-on, a near size is stretched instead
// and the exact one is made when the size stays for a second frame.
#pragma once

#include <SDL.h>

#include <array>
#include <map>
#include <memory>
#include <tuple>
#include <unordered_map>
#include <vector>

#include "engine/view/Fonts.h"
#include "engine/view/Picture.h"

class Textures {
 public:
  explicit Textures(SDL_Renderer* renderer) : _renderer(renderer) {}

  // `units` is the size in canvas units, which decides how far the borders reach; `rest` the pixels a unit has when
  // nothing is scaled. Null when the picture can't be read.
  struct Sheet {
    std::shared_ptr<SDL_Texture> texture;
    SDL_Rect part{};  // the picture; around it is one see-through pixel, which gives turned pictures smooth edges
    bool opaque = false;
  };
  Sheet Get(const Picture& picture, Vec2 units, int width, int height, float rest);

  struct Letter {
    std::shared_ptr<SDL_Texture> page;  // null for a letter without ink
    SDL_Rect part{};
    int left = 0, top = 0;  // from the pen to the first pixel
    float stretch = 1;      // how much larger it's to be drawn
  };
  // `shift` is the quarter of a pixel that the pen stands beyond a whole one.
  Letter GetLetter(Face face, char32_t letter, float pixels, int shift);

  // Forgets what hasn't been used for long. False when something was stretched that the next frame draws sharper.
  bool EndFrame();

 private:
  static constexpr long kNever = -100;
  struct Size {
    Size(int width, int height) : width(width), height(height) {}
    int width, height;
    Sheet sheet;
    long asked = kNever;
  };
  struct LetterSize {
    long asked = kNever;
    bool made = false;
  };
  using Form = std::tuple<int, int, int>;  // the picture's number and, with borders, its size in units
  struct Page {
    std::shared_ptr<SDL_Texture> texture;
    int x = 0, y = 0, rowHeight = 0;
  };

  Sheet Make(const Picture& picture, Vec2 units, int width, int height);
  Letter AddLetter(const Fonts::Shape& shape);
  int ChooseLetterSize(Face face, float pixels);
  void Trim();

  SDL_Renderer* const _renderer;
  std::map<Form, std::vector<Size>> _sizes;
  std::vector<Page> _pages;
  std::unordered_map<uint64_t, Letter> _letters;
  std::array<std::map<int, LetterSize>, 3> _letterSizes;  // of each face, in quarters of a pixel
  long _frame = 0;
  size_t _bytes = 0;
  bool _settled = true;
};
