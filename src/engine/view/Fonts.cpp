#include "engine/view/Fonts.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <filesystem>
#include <string>
#include <unordered_map>

#include "engine/base/Log.h"

constexpr int kMeasured = 256;  // the size in which letters are measured

namespace {
struct OpenFace {
  TTF_Font* measure = nullptr;
  TTF_Font* draw = nullptr;
  int drawSize = 0;
  float capHeight = 0.72f;
  std::unordered_map<char32_t, float> advances;
};
}  // namespace

static TTF_Font* OpenFont(const char* file, int size) {
  static const bool started = TTF_Init() == 0;
  if (!started) return nullptr;
  const std::string path = std::string("/usr/share/fonts/truetype/") + file;
  TTF_Font* font = TTF_OpenFont(path.c_str(), size);
  if (font) {
    TTF_SetFontHinting(font, TTF_HINTING_NONE);
  } else {
    Log::Error("The font " + path + " can't be opened: " + TTF_GetError());
  }
  return font;
}

static OpenFace& Get(Face face) {
  static constexpr const char* kFiles[] = {"lato/Lato-Bold.ttf", "lato/Lato-Black.ttf", "dejavu/DejaVuSans-Bold.ttf"};
  static auto& faces = *new std::array<OpenFace, 3>;  // open until the process ends
  static std::array<bool, 3> tried{};
  const size_t index = static_cast<size_t>(face);
  OpenFace& open = faces[index];
  if (!std::exchange(tried[index], true)) {
    open.measure = OpenFont(kFiles[index], kMeasured);
    open.draw = OpenFont(kFiles[index], kMeasured);
    int top = 0;
    if (open.measure && TTF_GlyphMetrics32(open.measure, 'H', nullptr, nullptr, nullptr, &top, nullptr) == 0) {
      open.capHeight = static_cast<float>(top) / kMeasured;
    }
  }
  return open;
}

Face Fonts::For(Face wanted, char32_t letter) {
  if (letter < 128) return wanted;
  TTF_Font* font = Get(wanted).measure;
  return font && TTF_GlyphIsProvided32(font, letter) ? wanted : Face::Symbols;
}

float Fonts::Advance(Face face, char32_t letter) {
  OpenFace& open = Get(face);
  const auto [found, isNew] = open.advances.try_emplace(letter, 0.5f);
  int advance = 0;
  if (isNew && open.measure &&
      TTF_GlyphMetrics32(open.measure, letter, nullptr, nullptr, nullptr, nullptr, &advance) == 0) {
    found->second = static_cast<float>(advance) / kMeasured;
  }
  return found->second;
}

float Fonts::Kerning(Face face, char32_t left, char32_t right) {
  TTF_Font* font = Get(face).measure;
  return font ? static_cast<float>(TTF_GetFontKerningSizeGlyphs32(font, left, right)) / kMeasured : 0;
}

float Fonts::CapHeight() {
  return Get(Face::Black).capHeight;
}

// Sums up how much of a source pixel lies within each target pixel: exact, so any scale and shift is sharp.
static std::vector<float> Squeeze(const std::vector<float>& source, int lines, int length, int targets, float ratio,
                                  float first) {
  std::vector<float> result(static_cast<size_t>(lines * targets));
  for (int t = 0; t < targets; ++t) {
    const float from = first + static_cast<float>(t) * ratio, to = from + ratio;
    const int begin = std::max(0, static_cast<int>(std::floor(from)));
    const int end = std::min(length, static_cast<int>(std::ceil(to)));
    for (int s = begin; s < end; ++s) {
      const float part = (std::min(to, static_cast<float>(s + 1)) - std::max(from, static_cast<float>(s))) / ratio;
      // Turned by a quarter, so that two passes bring it back upright.
      for (int line = 0; line < lines; ++line) {
        result[static_cast<size_t>(t * lines + line)] += part * source[static_cast<size_t>(line * length + s)];
      }
    }
  }
  return result;
}

Fonts::Shape Fonts::Draw(Face face, char32_t letter, float pixels, float shift) {
  Shape shape;
  OpenFace& open = Get(face);
  if (!open.draw || letter == U' ' || pixels < 1) return shape;

  // Drawn some times larger and reduced.
  const int size = static_cast<int>(std::ceil(pixels * (pixels < 100 ? 5 : 2)));
  if (size != open.drawSize) TTF_SetFontSize(open.draw, open.drawSize = size);
  int left = 0, top = 0;
  TTF_GlyphMetrics32(open.draw, letter, &left, nullptr, nullptr, &top, nullptr);
  SDL_Surface* large = TTF_RenderGlyph32_Blended(open.draw, letter, {255, 255, 255, 255});
  if (!large) return shape;

  const float across = static_cast<float>(size) / pixels;
  const float caps = std::max(1.0f, std::round(pixels * open.capHeight));
  const float down = static_cast<float>(size) * open.capHeight / caps;
  const float originX = static_cast<float>(std::max(0, -left));
  const float originY = static_cast<float>(std::max(top, TTF_FontAscent(open.draw)));
  shape.left = static_cast<int>(std::floor(shift - originX / across));
  shape.top = -static_cast<int>(std::ceil(originY / down));
  shape.width = static_cast<int>(std::ceil(shift + (static_cast<float>(large->w) - originX) / across)) - shape.left;
  shape.height = static_cast<int>(std::ceil((static_cast<float>(large->h) - originY) / down)) - shape.top;

  std::vector<float> cover(static_cast<size_t>(large->w * large->h));
  for (int y = 0; y < large->h; ++y) {
    const auto* row = reinterpret_cast<const uint32_t*>(static_cast<const uint8_t*>(large->pixels) + y * large->pitch);
    for (int x = 0; x < large->w; ++x) cover[static_cast<size_t>(y * large->w + x)] = static_cast<float>(row[x] >> 24);
  }
  cover = Squeeze(cover, large->h, large->w, shape.width, across,
                  originX + (static_cast<float>(shape.left) - shift) * across);
  cover = Squeeze(cover, shape.width, large->h, shape.height, down, originY + static_cast<float>(shape.top) * down);
  SDL_FreeSurface(large);

  // Empty rows at the top and bottom aren't kept.
  const auto empty = [&](int row) {
    const auto begin = cover.begin() + row * shape.width;
    return std::all_of(begin, begin + shape.width, [](float one) { return one < 0.5f; });
  };
  int first = 0, last = shape.height;
  while (first < last && empty(first)) ++first;
  while (last > first && empty(last - 1)) --last;
  shape.top += first;
  shape.height = last - first;
  shape.cover.resize(static_cast<size_t>(shape.width * shape.height));
  for (size_t i = 0; i < shape.cover.size(); ++i) {
    shape.cover[i] = static_cast<uint8_t>(std::min(255.0f, cover[i + static_cast<size_t>(first * shape.width)] + 0.5f));
  }
  return shape;
}
