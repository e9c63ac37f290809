// The pictures among which a new player chooses, side by side. Which there are stands in the cloud; the list is kept on
// the device until the cloud has a newer one.
#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/view/ScrollView.h"

class UserAvatarScrollviewItem;

class UserAvatarScrollviewController : public Component {
 public:
  static UserAvatarScrollviewController* Make(Object* parent, Vec2 place, Vec2 size);

  // Loads the list and then shows it, one picture after another.
  void Show();
  void OnClickItem(UserAvatarScrollviewItem* item);
  // "1" without a choice.
  std::string GetCurrentChoosenAvatar() const;

 private:
  Task AnimShow();
  Task InitData();
  void SaveDownloadedConfig() const;
  UserAvatarScrollviewItem* GetItem(size_t index);

  ScrollView* _list = nullptr;
  std::vector<UserAvatarScrollviewItem*> _listItem;
  UserAvatarScrollviewItem* _currentChoosenItem = nullptr;

  // By the pictures' ids.
  static inline std::map<std::string, std::string> _photoUrlMapper;
  static inline int64_t _currentVersion = 0;
};
