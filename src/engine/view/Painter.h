// Draws the scene: sorts out place, alpha and cuts of everything shown, and offers graphics what they draw with.
// Places and sizes are in the units of the object being drawn.
#pragma once

#include <SDL.h>

#include <vector>

#include "engine/view/Canvas.h"
#include "engine/view/Graphic.h"
#include "engine/view/Textures.h"

class Painter {
 public:
  explicit Painter(SDL_Renderer* renderer) : _textures(renderer), _canvas(renderer) {}

  // Draws everything below `root` over a clean canvas of this many pixels. False when the next frame would look
  // sharper: something has just stopped growing or shrinking.
  bool Draw(Object* root, int width, int height);
  // The pixels of a canvas unit: the height shows 1080 units, the width 1920 or more.
  static float Scale(int width, int height);

  // ---- for graphics
  // `share`: only so much of it, from the left.
  void DrawPicture(const Picture& picture, Graphic::Box box, Color color, float share = 1);
  // The box, grown evenly around its middle until it is as large as the screen.
  Graphic::Box Cover(Graphic::Box box) const;
  // Only a pie, clockwise from the top.
  void DrawPie(const Picture& picture, Graphic::Box box, Color color, float share);
  void DrawTurned(const Picture& picture, Vec2 middle, Vec2 size, float degrees, Color color);
  // `pen` is the place on the line where the letter begins.
  void DrawLetter(Face face, char32_t letter, Vec2 pen, float size, Color color);

  struct Corner {
    Vec2 place;  // on the canvas
    Color color;
  };
  // Each three corners make a triangle.
  void DrawTriangles(const std::vector<Corner>& corners);

 private:
  // A rectangle as it comes to lie on the screen, in pixels.
  struct Spot {
    Vec2 middle;
    float width, height, degrees;  // clockwise
    bool mirrored;
    bool Upright() const { return degrees == 0 && !mirrored; }
  };
  Spot Find(Vec2 middle, Vec2 size) const;
  bool CanBeSeen(const Spot& spot) const;
  // Where that is in whole pixels, while it's upright.
  static SDL_Rect Pixels(const Spot& spot);
  Textures::Sheet Prepare(const Picture& picture, Vec2 size, const Spot& spot);
  void Copy(const std::shared_ptr<SDL_Texture>& texture, SDL_Rect part, SDL_Rect to, Color color, bool opaque = false);
  void DrawStraightPie(const Textures::Sheet& sheet, SDL_Rect to, Color color, float share);
  void Place(const Object* object);
  void Cut(const Object* object);
  Color Faded(Color color) const;

  Textures _textures;
  Canvas _canvas;
  float _rest = 1;      // pixels of a canvas unit
  Transform _toScreen;  // canvas units to pixels
  Transform _place;     // the object's units to pixels
  float _alpha = 1;
  SDL_Rect _window{};  // what may be drawn on
  SDL_Rect _screen{};
};
