#include "engine/view/Picture.h"

#include <SDL.h>
#include <SDL_image.h>

#include <deque>
#include <fstream>
#include <map>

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

Picture::Picture(std::string file, Vec2 size, Borders borders)
    : _file(std::move(file)), _size(size), _borders(borders), _number(NextNumber()) {}

void Picture::UseFolder(const std::string& folder) {
  static std::string current;
  if (folder == current) return;
  current = folder;
  pictures.clear();
  std::ifstream index(folder + "/index.txt");
  if (!index) Log::Error("There are no pictures in " + folder);
  std::string name;
  Vec2 size;
  Borders borders;
  while (index >> name >> size.x >> size.y >> borders.left >> borders.top >> borders.right >> borders.bottom) {
    pictures[name].reset(new Picture(folder + "/" + name + ".png", size, borders));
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

std::shared_ptr<const Picture> Picture::FromBytes(const std::string& bytes) {
  return FromPixels(Own(IMG_Load_RW(SDL_RWFromConstMem(bytes.data(), static_cast<int>(bytes.size())), 1)), {});
}

std::shared_ptr<const Picture> Picture::FromPixels(std::shared_ptr<SDL_Surface> pixels, Borders borders) {
  if (!pixels) return nullptr;
  const Vec2 size{static_cast<float>(pixels->w), static_cast<float>(pixels->h)};
  std::shared_ptr<Picture> picture(new Picture("", size, borders));
  picture->_pixels = std::move(pixels);
  return picture;
}

std::shared_ptr<SDL_Surface> Picture::Pixels() const {
  if (_pixels) return _pixels;
  if (_damaged) return nullptr;
  for (const auto& [number, pixels] : decoded) {
    if (number == _number) return pixels;
  }
  auto pixels = Own(IMG_Load(_file.c_str()));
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
