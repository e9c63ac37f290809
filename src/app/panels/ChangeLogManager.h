// Tells the players of the whole collection once what a new version has brought.
#pragma once

class ChangeLogManager {
 public:
  // Whenever a table opens. A new player hears of it from the second one on.
  static void CheckAndShow();
  static void ForceShow();
};
