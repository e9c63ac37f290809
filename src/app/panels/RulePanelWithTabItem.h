// One tab beside a text. A tap changes nothing on it: whoever shows the text marks the tab that belongs to it.
#pragma once

#include <functional>
#include <string>

#include "engine/view/Toggle.h"

// What a tab stands for.
struct TabText {
  std::string caption, text;
};

class RulePanelWithTabItem : public Component {
 public:
  static RulePanelWithTabItem* Make(Object* parent, const std::string& caption, Vec2 place, Vec2 size,
                                    std::function<void()> clicked);

  void ShowFakeCheckMark() { _fakeCheckMark->SetSilently(true); }
  void DismissFakeCheckMark() { _fakeCheckMark->SetSilently(false); }

 private:
  Toggle* _fakeCheckMark = nullptr;
};
