// What the trainer's panels have in common: a mask, the plate with its heading and a way to close it, and the sound of
// every button. A panel builds its widgets on `_panel`.
#pragma once

#include "engine/view/Build.h"

namespace trainer {

class TrainerPanel : public Component {
 public:
  using Action = std::function<void()>;

  void Open();
  void Close();

 protected:
  // Builds a hidden panel of type T on `canvas`.
  template <class T>
  static T* Make(Object* canvas, const std::string& name) {
    T* made = Build::Group(canvas, {}, name)->Add<T>();
    made->Layout();
    made->Owner()->SetActive(false);
    return made;
  }
  // With `close` the panel has a cross.
  void AddPanel(const std::string& heading, Vec2 size, Action close = {});
  Button* AddButton(const std::string& caption, Vec2 place, Vec2 size, Action action,
                    const std::string& color = "green");

  Object* _panel = nullptr;
};

}  // namespace trainer
