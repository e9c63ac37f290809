// A picture, tinted by its colour. Pictures with borders stretch without blurring their corners.
// A new image takes the picture's own size.
#pragma once

#include <memory>
#include <string>

#include "engine/view/Graphic.h"

class Picture;

class Image : public Graphic {
 public:
  // `name` as in the art index: "cards/as", "ui/panel". A missing one is logged once and draws nothing.
  explicit Image(const std::string& name) { SetPicture(name); }

  void OnAdd() override { UseOwnSize(); }
  void Draw(Painter& painter) const override;

  void SetPicture(const std::string& name);
  // One made at run time, such as a downloaded icon.
  void SetPicture(std::shared_ptr<const Picture> picture);
  const std::string& PictureName() const { return _name; }
  void UseOwnSize();

  // For backgrounds: grows evenly until no edge of the screen is bare, whatever its shape.
  void SetCoversScreen(bool covers);

  // Draws only a share of the picture, 0 to 1: a pie from the top, clockwise, or from the left.
  enum class Fill { Whole, Radial, Horizontal };
  void SetFill(Fill fill, float share);
  float FillShare() const { return _share; }

 private:
  std::string _name;
  std::shared_ptr<const Picture> _picture;
  Fill _fill = Fill::Whole;
  float _share = 1;
  bool _coversScreen = false;
};
