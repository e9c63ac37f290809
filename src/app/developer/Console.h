// A window with the game's log, for developers, and a button for each of the scene's TestActions. It can be dragged by
// its title; the back-quote key shows and hides it.
#pragma once

#include "app/developer/LogInbox.h"
#include "engine/view/Widgets.h"

class Console : public Component {
 public:
  static constexpr int kToggleKey = '`';

  // Lives across scenes.
  static Console* Make();
  // The same when its key is pressed for the first time.
  static void MakeWithKey();
  void Update() override;

 private:
  void Show(bool show);
  void AddTests();
  void Clear();
  void Collapse(bool collapse);
  void AddRows();

  LogInbox _inbox;
  std::vector<LogMessage> _logs;  // since the last clear
  size_t _listed = 0;             // so many of them are in the list, or collapsed
  float _height = 0;
  bool _collapse = false;

  Object* _window = nullptr;
  Object* _openButton = nullptr;
  ScrollView *_list = nullptr, *_tests = nullptr;
};
