// A panel of which a scene has one, made when it's first asked for and then kept. T puts its widgets on its object in
// `Layout`, and it's the topmost panel each time it's asked for:
//
//   class RatePanel : public BasePopup<RatePanel> {
//    public:
//     void Layout();
//   };
//   Utility::AnimShow(RatePanel::GetInstance()->Owner());
#pragma once

#include "app/show/Animation.h"
#include "engine/scene/Object.h"

template <class T>
class BasePopup : public Component {
 public:
  // A new one is made shown or hidden; an existing one stays as it is.
  static T* GetInstance(bool willActive = true) {
    if (!_instance) {
      const auto layout = [](Object* panel) { panel->Add<T>()->Layout(); };
      _instance = Utility::CreateInstance(layout, willActive)->template Get<T>();
    }
    _instance->Owner()->SetAsLastSibling();
    return _instance.Get();
  }
  // Whether the scene has one already.
  static bool Exists() { return static_cast<bool>(_instance); }

 private:
  inline static Ref<T> _instance;
};
