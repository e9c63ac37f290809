#include "engine/view/Picture.h"

#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <deque>
#include <fstream>
#include <map>
#include <sstream>

#include "engine/base/Log.h"

static std::map<std::string, std::shared_ptr<const Picture>> pictures;  // null: known to be missing

// The last decoded ones: a picture that grows or shrinks is needed in two sizes shortly after one another.
static std::deque<std::pair<int, std::shared_ptr<SDL_Surface>>> decoded;
constexpr size_t kKept = 12;
constexpr int kLargestKept = 400'000;  // pixels

static std::shared_ptr<SDL_Surface> Own(SDL_Surface* loaded) {
  if (!loaded) return nullptr;
  SDL_Surface* converted = SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_ARGB8888, 0);
  SDL_FreeSurface(loaded);
  return converted ? std::shared_ptr<SDL_Surface>(converted, SDL_FreeSurface) : nullptr;
}

static int NextNumber() {
  static int last = 0;
  return ++last;
}

Picture::Picture(std::string file, Vec2 size, Borders borders, std::string over)
    : _file(std::move(file)), _size(size), _borders(borders), _number(NextNumber()), _over(std::move(over)) {}

void Picture::UseFolder(const std::string& folder) {
  static std::string current;
  if (folder == current) return;
  current = folder;
  pictures.clear();
  std::ifstream index(folder + "/index.txt");
  if (!index) Log::Error("There are no pictures in " + folder);
  for (std::string line; std::getline(index, line);) {
    std::istringstream fields(line);
    std::string name, over;
    Vec2 size;
    Borders borders;
    fields >> name >> size.x >> size.y >> borders.left >> borders.top >> borders.right >> borders.bottom >> over;
    pictures[name].reset(new Picture(folder + "/" + name + ".png", size, borders, over));
  }
}

std::shared_ptr<const Picture> Picture::Find(const std::string& name) {
  const auto [found, isNew] = pictures.try_emplace(name);
  if (isNew) Log::Error("There is no picture " + name);
  return found->second;
}

std::vector<std::string> Picture::Names(const std::string& beginning) {
  std::vector<std::string> names;
  for (auto one = pictures.lower_bound(beginning); one != pictures.end() && one->first.starts_with(beginning); ++one) {
    if (one->second) names.push_back(one->first);
  }
  return names;
}

namespace {
// What a PNG or a JPEG says of its size; nothing for any other kind.
struct PixelSize {
  int width = 0, height = 0;
};

int Number(const std::string& bytes, size_t at, size_t count) {
  uint32_t number = 0;
  for (size_t i = 0; i < count && at + i < bytes.size(); ++i) {
    number = number << 8 | static_cast<uint8_t>(bytes[at + i]);
  }
  return static_cast<int>(std::min<uint32_t>(number, INT32_MAX));
}

PixelSize SizeOf(const std::string& bytes) {
  using namespace std::string_view_literals;
  if (bytes.starts_with("\x89PNG\r\n\x1a\n\0\0\0\rIHDR"sv)) return {Number(bytes, 16, 4), Number(bytes, 20, 4)};
  if (!bytes.starts_with("\xff\xd8"sv)) return {};
  // The size stands in the first of the segments that begin a frame. Any number of 0xff may stand before a segment.
  // What else a decoder would skip to get there isn't followed.
  for (size_t at = 2; at + 9 < bytes.size() && Number(bytes, at, 1) == 0xff;) {
    const int kind = Number(bytes, at + 1, 1);
    if (kind == 0xff) {
      ++at;
      continue;
    }
    if (kind <= 0x01 || (kind >= 0xd0 && kind <= 0xda)) return {};  // without a length, or the picture itself
    const bool isFrame = kind >= 0xc0 && kind <= 0xcf && kind != 0xc4 && kind != 0xc8 && kind != 0xcc;
    if (isFrame) return {Number(bytes, at + 7, 2), Number(bytes, at + 5, 2)};
    at += 2 + static_cast<size_t>(std::max(Number(bytes, at + 2, 2), 2));
  }
  return {};
}
}  // namespace

static std::shared_ptr<SDL_Surface> Decode(const std::string& bytes) {
  const PixelSize size = SizeOf(bytes);  // a few bytes can ask for gigabytes
  const auto fits = [](int side) { return side > 0 && side <= Picture::kMostPixels; };
  if (!fits(size.width) || !fits(size.height)) return nullptr;
  return Own(IMG_Load_RW(SDL_RWFromConstMem(bytes.data(), static_cast<int>(bytes.size())), 1));
}

std::shared_ptr<const Picture> Picture::FromBytes(const std::string& bytes) {
  return FromPixels(Decode(bytes), {});
}

static std::string ToBytes(SDL_Surface* pixels) {
  std::string bytes(static_cast<size_t>(pixels->h * pixels->pitch + 10'000), 0);  // more than a PNG ever needs
  SDL_RWops* target = SDL_RWFromMem(bytes.data(), static_cast<int>(bytes.size()));
  const bool isWritten = IMG_SavePNG_RW(pixels, target, 0) == 0;
  bytes.resize(isWritten ? static_cast<size_t>(SDL_RWtell(target)) : 0);
  SDL_RWclose(target);
  return bytes;
}

std::string Picture::Shrink(const std::string& bytes, int side) {
  const PixelSize size = SizeOf(bytes);
  if (size.width > 0 && std::max(size.width, size.height) <= side) return bytes;
  std::shared_ptr<SDL_Surface> pixels = Decode(bytes);
  // By halves at most, so that every pixel counts.
  while (pixels && std::max(pixels->w, pixels->h) > side) {
    const int longest = std::max(pixels->w, pixels->h), next = std::max(side, (longest + 1) / 2);
    const auto shrink = [=](int length) { return std::max(length * next / longest, 1); };
    std::shared_ptr<SDL_Surface> smaller(
        SDL_CreateRGBSurfaceWithFormat(0, shrink(pixels->w), shrink(pixels->h), 32, SDL_PIXELFORMAT_ARGB8888),
        SDL_FreeSurface);
    if (smaller) SDL_SoftStretchLinear(pixels.get(), nullptr, smaller.get(), nullptr);
    pixels = smaller;
  }
  return pixels ? ToBytes(pixels.get()) : "";
}

std::shared_ptr<const Picture> Picture::FromPixels(std::shared_ptr<SDL_Surface> pixels, Borders borders) {
  if (!pixels) return nullptr;
  const Vec2 size{static_cast<float>(pixels->w), static_cast<float>(pixels->h)};
  std::shared_ptr<Picture> picture(new Picture("", size, borders));
  picture->_pixels = std::move(pixels);
  return picture;
}

// Stretches the picture, which hides all behind it, below what lies over it.
static std::shared_ptr<SDL_Surface> Under(SDL_Surface* picture, SDL_Surface* over) {
  std::shared_ptr<SDL_Surface> whole(SDL_CreateRGBSurfaceWithFormat(0, over->w, over->h, 32, SDL_PIXELFORMAT_ARGB8888),
                                     SDL_FreeSurface);
  if (!whole) return nullptr;
  SDL_SoftStretchLinear(picture, nullptr, whole.get(), nullptr);
  SDL_BlitSurface(over, nullptr, whole.get(), nullptr);
  // Mixing leaves a trace of transparency, which would cost time in every frame.
  std::for_each_n(static_cast<uint32_t*>(whole->pixels), whole->w * whole->h, [](uint32_t& one) { one |= 0xff000000; });
  return whole;
}

std::shared_ptr<SDL_Surface> Picture::Read() const {
  auto pixels = Own(IMG_Load(_file.c_str()));
  if (!pixels || _over.empty()) return pixels;
  const auto over = Find(_over);
  const auto above = over ? over->Pixels() : nullptr;
  return above ? Under(pixels.get(), above.get()) : pixels;
}

std::shared_ptr<SDL_Surface> Picture::Pixels() const {
  if (_pixels) return _pixels;
  if (_damaged) return nullptr;
  for (const auto& [number, pixels] : decoded) {
    if (number == _number) return pixels;
  }
  auto pixels = Read();
  if (!pixels) {
    _damaged = true;
    Log::Error("The picture " + _file + " can't be read: " + IMG_GetError());
    return nullptr;
  }
  if (pixels->w * pixels->h <= kLargestKept) {
    decoded.emplace_back(_number, pixels);
    if (decoded.size() > kKept) decoded.pop_front();
  }
  return pixels;
}
