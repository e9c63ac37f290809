#include "engine/view/Textures.h"

#include <algorithm>
#include <array>
#include <cmath>

constexpr size_t kMostBytes = 48u << 20;
constexpr int kPageWidth = 1024, kPageHeight = 512;
constexpr size_t kMostPages = 6;

static std::shared_ptr<SDL_Texture> Own(SDL_Texture* texture) {
  if (texture) SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
  return {texture, [](SDL_Texture* one) { SDL_DestroyTexture(one); }};
}

// ---- pictures

Textures::Sheet Textures::Get(const Picture& picture, Vec2 units, int width, int height, float rest) {
  const bool bordered = picture.Edges().Any();
  if (!bordered) units = picture.Size();
  const auto whole = [](float units) { return static_cast<int>(std::lround(units)); };
  auto& sizes = _sizes[{picture.Number(), bordered ? whole(units.x) : 0, bordered ? whole(units.y) : 0}];

  const auto find = [&](int w, int h) {
    const auto found =
        std::find_if(sizes.begin(), sizes.end(), [=](const Size& size) { return size.width == w && size.height == h; });
    return found != sizes.end() ? &*found : &sizes.emplace_back(w, h);
  };
  const auto make = [&](int w, int h) {
    Size* size = find(w, h);
    if (!size->sheet.texture) {
      size->sheet = Make(picture, units, w, h);
      if (size->sheet.texture) _bytes += static_cast<size_t>(w * h) * 4;
    }
    size->asked = _frame;
    return size->sheet;
  };

  Size* exact = find(width, height);
  const bool stays = exact->asked == _frame - 1;
  exact->asked = _frame;
  if (exact->sheet.texture) return exact->sheet;
  const int restWidth = std::max(1, whole(units.x * rest)), restHeight = std::max(1, whole(units.y * rest));
  const bool isNew = std::none_of(sizes.begin(), sizes.end(), [](const Size& size) { return size.sheet.texture; });
  // What appears edge-on or tiny is about to grow.
  if (stays || (isNew && width * 2 >= restWidth && height * 2 >= restHeight)) return make(width, height);

  _settled = false;
  Size* near = nullptr;
  for (Size& size : sizes) {
    if (!size.sheet.texture || size.width < width || size.height < height) continue;
    if (!near || size.width * size.height < near->width * near->height) near = &size;
  }
  if (near) {
    near->asked = _frame;
    return near->sheet;
  }
  const float room = std::max({1.0f, 1.3f * static_cast<float>(width) / static_cast<float>(restWidth),
                               1.3f * static_cast<float>(height) / static_cast<float>(restHeight)});
  const float growth = width <= restWidth && height <= restHeight ? 1 : room;
  return make(whole(static_cast<float>(restWidth) * growth), whole(static_cast<float>(restHeight) * growth));
}

namespace {
// What each target pixel takes from the source along one axis: a sharp cubic, widened when it shrinks.
struct Weights {
  int first = 0;
  std::vector<float> share;
};
struct Pixel {
  float v[4];  // blue, green, red, each times alpha; alpha
};
}  // namespace

static float Cubic(float x) {
  x = std::abs(x);
  if (x < 1) return (1.5f * x - 2.5f) * x * x + 1;
  return x < 2 ? ((-0.5f * x + 2.5f) * x - 4) * x + 2 : 0;
}

static std::vector<Weights> Weigh(int from, int to) {
  std::vector<Weights> all(static_cast<size_t>(to));
  const float ratio = static_cast<float>(from) / static_cast<float>(to), wide = std::max(1.0f, ratio);
  for (int t = 0; t < to; ++t) {
    const float middle = (static_cast<float>(t) + 0.5f) * ratio;
    Weights& weights = all[static_cast<size_t>(t)];
    weights.first = std::max(0, static_cast<int>(std::floor(middle - 2 * wide)));
    const int last = std::min(from - 1, static_cast<int>(std::ceil(middle + 2 * wide)));
    float sum = 0;
    for (int s = weights.first; s <= last; ++s) {
      weights.share.push_back(Cubic((static_cast<float>(s) + 0.5f - middle) / wide));
      sum += weights.share.back();
    }
    for (float& share : weights.share) share /= sum;
  }
  return all;
}

static uint32_t* Row(SDL_Surface* surface, int y) {
  return reinterpret_cast<uint32_t*>(static_cast<uint8_t*>(surface->pixels) + y * surface->pitch);
}

// Half as wide and high: a quick first step for what gets much smaller.
static std::shared_ptr<SDL_Surface> Halved(SDL_Surface* source) {
  SDL_Surface* half = SDL_CreateRGBSurfaceWithFormat(0, source->w / 2, source->h / 2, 32, SDL_PIXELFORMAT_ARGB8888);
  if (!half) return nullptr;
  for (int y = 0; y < half->h; ++y) {
    const uint32_t *upper = Row(source, 2 * y), *lower = Row(source, 2 * y + 1);
    uint32_t* row = Row(half, y);
    for (int x = 0; x < half->w; ++x) {
      uint32_t alpha = 0, parts[3] = {};
      for (const uint32_t pixel : {upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]}) {
        const uint32_t a = pixel >> 24;
        alpha += a;
        for (int i = 0; i < 3; ++i) parts[i] += (pixel >> (8 * i) & 255) * a;
      }
      uint32_t mixed = (alpha + 2) / 4 << 24;
      for (int i = 0; i < 3; ++i) mixed |= (alpha ? parts[i] / alpha : upper[2 * x] >> (8 * i) & 255) << (8 * i);
      row[x] = mixed;
    }
  }
  return {half, SDL_FreeSurface};
}

// Fills `into` of the target with `part` of the source.
static void Resample(SDL_Surface* source, SDL_Rect part, SDL_Surface* target, SDL_Rect into) {
  if (part.w <= 0 || part.h <= 0 || into.w <= 0 || into.h <= 0) return;
  if (part.w == into.w && part.h == into.h) {
    for (int y = 0; y < part.h; ++y) {
      std::copy_n(Row(source, part.y + y) + part.x, part.w, Row(target, into.y + y) + into.x);
    }
    return;
  }
  const auto across = Weigh(part.w, into.w), down = Weigh(part.h, into.h);
  std::vector<Pixel> line(static_cast<size_t>(part.w));
  std::vector<Pixel> narrow(static_cast<size_t>(into.w * part.h));
  for (int y = 0; y < part.h; ++y) {
    const uint32_t* row = Row(source, part.y + y) + part.x;
    for (int x = 0; x < part.w; ++x) {
      const uint32_t pixel = row[x];
      const float alpha = static_cast<float>(pixel >> 24), share = alpha / 255;
      line[static_cast<size_t>(x)] = {{static_cast<float>(pixel & 255) * share,
                                       static_cast<float>(pixel >> 8 & 255) * share,
                                       static_cast<float>(pixel >> 16 & 255) * share, alpha}};
    }
    Pixel* out = &narrow[static_cast<size_t>(y * into.w)];
    for (const Weights& weights : across) {
      Pixel sum{};
      const Pixel* in = &line[static_cast<size_t>(weights.first)];
      for (const float share : weights.share) {
        for (int i = 0; i < 4; ++i) sum.v[i] += in->v[i] * share;
        ++in;
      }
      *out++ = sum;
    }
  }
  std::vector<Pixel> sums(static_cast<size_t>(into.w));
  for (int y = 0; y < into.h; ++y) {
    std::fill(sums.begin(), sums.end(), Pixel{});
    const Weights& weights = down[static_cast<size_t>(y)];
    for (size_t s = 0; s < weights.share.size(); ++s) {
      const Pixel* in = &narrow[(static_cast<size_t>(weights.first) + s) * static_cast<size_t>(into.w)];
      const float share = weights.share[s];
      for (Pixel& sum : sums) {
        for (int i = 0; i < 4; ++i) sum.v[i] += in->v[i] * share;
        ++in;
      }
    }
    uint32_t* row = Row(target, into.y + y) + into.x;
    uint32_t last = 0;  // see-through pixels keep their neighbour's colour: stretched edges then have no dark rim
    for (const Pixel& sum : sums) {
      const float alpha = std::clamp(sum.v[3], 0.0f, 255.0f);
      if (alpha >= 0.5f) {
        const auto part8 = [&](int i) {
          return static_cast<uint32_t>(std::clamp(sum.v[i] * 255 / alpha, 0.0f, 255.0f) + 0.5f);
        };
        last = part8(0) | part8(1) << 8 | part8(2) << 16;
      }
      *row++ = last | static_cast<uint32_t>(alpha + 0.5f) << 24;
    }
  }
}

// The source is cut at the borders, the target where they end at this scale; a box too small for both shares.
static std::array<int, 4> Cuts(int length, float before, float after, float scale) {
  const float sum = (before + after) * scale, room = static_cast<float>(length);
  const float fit = sum > room ? room / sum : 1;
  const int first = static_cast<int>(std::lround(before * scale * fit));
  const int second = std::max(first, length - static_cast<int>(std::lround(after * scale * fit)));
  return {0, first, second, length};
}

// The see-through pixels around a picture have the colour of their neighbours, so that no dark line shows.
static void AddRim(SDL_Surface* surface) {
  const int width = surface->w, height = surface->h;
  for (int y = 1; y < height - 1; ++y) {
    uint32_t* row = Row(surface, y);
    row[0] = row[1] & 0xffffff;
    row[width - 1] = row[width - 2] & 0xffffff;
  }
  for (int x = 0; x < width; ++x) {
    Row(surface, 0)[x] = Row(surface, 1)[x] & 0xffffff;
    Row(surface, height - 1)[x] = Row(surface, height - 2)[x] & 0xffffff;
  }
}

Textures::Sheet Textures::Make(const Picture& picture, Vec2 units, int width, int height) {
  auto source = picture.Pixels();
  if (!source) return {};
  while (!picture.Edges().Any() && source->w >= 2 * width && source->h >= 2 * height) {
    auto half = Halved(source.get());
    if (!half) break;
    source = std::move(half);
  }
  using Surface = std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)>;
  const Surface made(SDL_CreateRGBSurfaceWithFormat(0, width + 2, height + 2, 32, SDL_PIXELFORMAT_ARGB8888),
                     SDL_FreeSurface);
  if (!made) return {};
  const Picture::Borders& edges = picture.Edges();
  if (!edges.Any()) {
    Resample(source.get(), {0, 0, source->w, source->h}, made.get(), {1, 1, width, height});
  } else {
    const auto f = [](int value) { return static_cast<float>(value); };
    const Vec2 own = picture.Size();
    const auto fromX = Cuts(source->w, f(edges.left), f(edges.right), f(source->w) / own.x);
    const auto fromY = Cuts(source->h, f(edges.top), f(edges.bottom), f(source->h) / own.y);
    const auto toX = Cuts(width, f(edges.left), f(edges.right), f(width) / units.x);
    const auto toY = Cuts(height, f(edges.top), f(edges.bottom), f(height) / units.y);
    for (size_t y = 0; y < 3; ++y) {
      for (size_t x = 0; x < 3; ++x) {
        Resample(source.get(), {fromX[x], fromY[y], fromX[x + 1] - fromX[x], fromY[y + 1] - fromY[y]}, made.get(),
                 {toX[x] + 1, toY[y] + 1, toX[x + 1] - toX[x], toY[y + 1] - toY[y]});
      }
    }
  }
  AddRim(made.get());
  bool opaque = true;
  for (int y = 1; y <= height && opaque; ++y) {
    const uint32_t* row = Row(made.get(), y) + 1;
    opaque = std::all_of(row, row + width, [](uint32_t pixel) { return pixel >> 24 == 255; });
  }
  const auto texture = Own(SDL_CreateTextureFromSurface(_renderer, made.get()));
  return {texture, {1, 1, width, height}, opaque};
}

// ---- letters

// The size of letters to use, in quarters of a pixel: as for pictures, near ones do while it changes.
int Textures::ChooseLetterSize(Face face, float pixels) {
  const int wanted = std::max(4, static_cast<int>(std::lround(pixels * 4)));
  auto& sizes = _letterSizes[static_cast<size_t>(face)];
  const auto exact = sizes.try_emplace(wanted).first;
  const bool stays = exact->second.asked == _frame - 1;
  exact->second.asked = _frame;
  if (!exact->second.made && !stays) {
    for (auto near = std::next(exact); near != sizes.end() && near->first <= wanted * 2; ++near) {
      if (!near->second.made) continue;
      _settled = false;
      return near->first;
    }
  }
  exact->second.made = true;
  return wanted;
}

Textures::Letter Textures::GetLetter(Face face, char32_t letter, float pixels, int shift) {
  const int size = ChooseLetterSize(face, pixels);
  const uint64_t key = static_cast<uint64_t>(letter) | static_cast<uint64_t>(size) << 24 |
                       static_cast<uint64_t>(shift) << 44 | static_cast<uint64_t>(face) << 48;
  const auto [found, isNew] = _letters.try_emplace(key);
  const float own = static_cast<float>(size) / 4;
  if (isNew) found->second = AddLetter(Fonts::Draw(face, letter, own, static_cast<float>(shift) / 4));
  Letter result = found->second;
  if (std::abs(pixels - own) > 0.2f) result.stretch = pixels / own;
  return result;
}

Textures::Letter Textures::AddLetter(const Fonts::Shape& shape) {
  if (shape.cover.empty() || shape.width >= kPageWidth || shape.height >= kPageHeight) return {};
  const auto fits = [&](Page& page) {
    if (page.x + shape.width > kPageWidth) {
      page.y += page.rowHeight;
      page.x = page.rowHeight = 0;
    }
    return page.y + shape.height <= kPageHeight;
  };
  if (_pages.empty() || !fits(_pages.back())) {
    const auto texture =
        Own(SDL_CreateTexture(_renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, kPageWidth, kPageHeight));
    if (!texture) return {};
    // A new texture may hold anything, and stretched letters look one pixel beyond their part.
    const std::vector<uint32_t> clear(kPageWidth * kPageHeight, 0x00ffffff);
    SDL_UpdateTexture(texture.get(), nullptr, clear.data(), kPageWidth * 4);
    _pages.push_back({texture});
  }
  Page& page = _pages.back();
  const SDL_Rect part{page.x, page.y, shape.width, shape.height};
  page.x += shape.width + 1;
  page.rowHeight = std::max(page.rowHeight, shape.height + 1);
  std::vector<uint32_t> pixels(shape.cover.size());
  std::transform(shape.cover.begin(), shape.cover.end(), pixels.begin(),
                 [](uint8_t cover) { return 0x00ffffffu | static_cast<uint32_t>(cover) << 24; });
  SDL_UpdateTexture(page.texture.get(), &part, pixels.data(), shape.width * 4);
  return {page.texture, part, shape.left, shape.top};
}

// ---- memory

bool Textures::EndFrame() {
  ++_frame;
  if (_bytes > kMostBytes || _frame % 256 == 0) Trim();
  if (_pages.size() > kMostPages) {
    _pages.clear();
    _letters.clear();
    for (auto& sizes : _letterSizes) sizes.clear();
  }
  return std::exchange(_settled, true);
}

// The longest unused go first, until half of the room is free; what the last frames showed stays.
void Textures::Trim() {
  std::vector<Size*> unused;
  for (auto& [form, sizes] : _sizes) {
    std::erase_if(sizes, [this](const Size& size) { return !size.sheet.texture && size.asked < _frame - 2; });
    for (Size& size : sizes) {
      if (size.sheet.texture && size.asked < _frame - 2) unused.push_back(&size);
    }
  }
  std::sort(unused.begin(), unused.end(), [](const Size* a, const Size* b) { return a->asked < b->asked; });
  for (Size* size : unused) {
    if (_bytes <= kMostBytes / 2) break;
    size->sheet = {};
    _bytes -= static_cast<size_t>(size->width * size->height) * 4;
  }
  std::erase_if(_sizes, [](const auto& entry) { return entry.second.empty(); });
}
