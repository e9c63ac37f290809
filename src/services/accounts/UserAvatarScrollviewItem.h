// One picture among which a new player chooses.
#pragma once

#include <string>

#include "engine/view/Image.h"

class UserAvatarScrollviewItem : public Component {
 public:
  static UserAvatarScrollviewItem* Make(Object* parent, Vec2 place);

  void OnDisable() override;

  void SetData(const std::string& photoID, const std::string& url);
  const std::string& GetPhotoID() const { return _photoID; }
  void ShowChosen(bool isChosen);

 private:
  Task UpdateImage();

  Image* _image = nullptr;
  Object* _ring = nullptr;
  std::string _photoID, _photoUrl;
};
