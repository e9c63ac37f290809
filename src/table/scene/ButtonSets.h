// The buttons of a table. Each is made once, with its place; then a few show at a time, in sets:
//
//   _bet = AddButton("BET", 0, "green", [=] { ... });
//   _fold = AddButton("FOLD", 1, "red", [=] { ... });
//   Show({_bet, _fold});   // and no other
//
// A table derives its own class from this one, whose operations tell what the player may do: ShowFlopButton().
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/view/Build.h"

class ButtonSets : public Component {
 public:
  using Set = std::vector<Button*>;

  // Places go from the right edge, 0 to 3, along the bottom of the screen; the more buttons a table shows at once,
  // the narrower they should be.
  Button* AddButton(const std::string& caption, int place, const std::string& color, std::function<void()> action,
                    float width = 300);

  // Shows these and hides all others; null ones are left out. A set that was to come later is dropped.
  void Show(const Set& buttons);
  void HideAll() { Show({}); }
  // Hides all now, and calls `show` after `seconds` of real time, unless another set was shown meanwhile. Without a
  // wait it's called at once.
  void ShowLater(float seconds, std::function<void()> show);

 private:
  Set _buttons;
  int _changes = 0;  // tells a later set whether it still counts
};
