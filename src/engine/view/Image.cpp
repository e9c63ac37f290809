#include "engine/view/Image.h"

#include <algorithm>

#include "engine/view/Painter.h"
#include "engine/view/Picture.h"

void Image::SetPicture(const std::string& name) {
  if (_picture && name == _name) return;
  _name = name;
  _picture = name.empty() ? nullptr : Picture::Find(name);
  World::Redraw();
}

void Image::SetPicture(std::shared_ptr<const Picture> picture) {
  _name.clear();
  _picture = std::move(picture);
  World::Redraw();
}

void Image::UseOwnSize() {
  if (_picture) Owner()->SetSize(_picture->Size());
}

void Image::SetCoversScreen(bool covers) {
  if (std::exchange(_coversScreen, covers) != covers) World::Redraw();
}

void Image::SetFill(Fill fill, float share) {
  share = std::clamp(share, 0.0f, 1.0f);
  if (fill == _fill && share == _share) return;
  _fill = fill;
  _share = share;
  World::Redraw();
}

void Image::Draw(Painter& painter) const {
  if (!_picture) return;
  switch (_fill) {
    case Fill::Whole:
      return painter.DrawPicture(*_picture, _coversScreen ? painter.Cover(Bounds()) : Bounds(), _color);
    case Fill::Horizontal:
      return painter.DrawPicture(*_picture, Bounds(), _color, _share);
    case Fill::Radial:
      return painter.DrawPie(*_picture, Bounds(), _color, _share);
  }
}
