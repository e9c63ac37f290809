// Tells the players of the whole collection once what a new version has brought.
#pragma once

#include <map>
#include <string>

class ChangeLogManager {
 public:
  // Whenever a table opens. A new player hears of it from the second one on.
  static void CheckAndShow();
  static void ForceShow();

  // The first versions and what they brought, by their numbers. Filled by Init.
  static inline std::map<int, std::string> listAppVersion, listNoticeOfVersion;
  static void Init();
};
