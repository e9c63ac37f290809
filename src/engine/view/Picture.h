// A picture of the game, as the art index lists it, or one made at run time from a file's bytes.
// Knows its size in canvas units and the borders that stay as they are when it is stretched. Its pixels are
// decoded when a texture is made of them.
#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/base/Geometry.h"

struct SDL_Surface;

class Picture {
 public:
  // In canvas units; all 0 for a picture without borders.
  struct Borders {
    int left = 0, top = 0, right = 0, bottom = 0;
    bool Any() const { return left || top || right || bottom; }
  };

  // The folder that holds index.txt and the pictures. Pictures found before stay as they are.
  static void UseFolder(const std::string& folder);
  // "cards/as"; null when there is none, which is logged once.
  static std::shared_ptr<const Picture> Find(const std::string& name);
  // All whose names begin so: "chips/".
  static std::vector<std::string> Names(const std::string& beginning);
  // From the bytes of a PNG or JPEG; null when they are neither, or when the picture is larger than that.
  static constexpr int kMostPixels = 2048;  // of each side
  static std::shared_ptr<const Picture> FromBytes(const std::string& bytes);
  // The same picture as bytes, but no side longer than `side` pixels; nothing when it is none. On any thread.
  static std::string Shrink(const std::string& bytes, int side);
  // From pixels, drawn one a canvas unit.
  static std::shared_ptr<const Picture> FromPixels(std::shared_ptr<SDL_Surface> pixels, Borders borders);

  Vec2 Size() const { return _size; }
  // One white pixel, "ui/pixel": drawn as a plain area of its colour.
  bool IsPlain() const { return _file.ends_with("/ui/pixel.png"); }
  const Borders& Edges() const { return _borders; }
  // Tells pictures apart for as long as the process runs.
  int Number() const { return _number; }
  // 32 bits a pixel, alpha first. Null, with one line in the log, when the file is missing or damaged.
  std::shared_ptr<SDL_Surface> Pixels() const;

 private:
  Picture(std::string file, Vec2 size, Borders borders, std::string over = "");
  std::shared_ptr<SDL_Surface> Read() const;

  const std::string _file;
  const Vec2 _size;
  const Borders _borders;
  const int _number;
  const std::string _over;               // the picture that lies over it: what several have in common
  std::shared_ptr<SDL_Surface> _pixels;  // of one made at run time
  mutable bool _damaged = false;
};
