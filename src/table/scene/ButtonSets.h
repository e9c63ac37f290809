// The buttons of a table. Each is made once, at a place that has one meaning on all tables; then a few show at a time:
//
//   _bet = buttons->AddButton("BET", ButtonPlace::Bet, "green", [=] { ... });
//   _fold = buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { ... });
//   buttons->Show({buttons->Priced(_bet, 50), _fold});   // "BET 50", "FOLD", and no other
//
// Fingers hurry: a button that has just come takes no taps for half a second, and none that costs money lies where a
// free one was.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/base/Decimal.h"
#include "engine/view/Build.h"

struct ButtonPlace {
  Vec2 at, size;
  bool isInRow = false;  // with others that stay together in the middle of the screen

  // ---- decisions, in the corners: giving up, what is free, and bets, the higher the dearer
  static const ButtonPlace Fold, Check, Bet, Bet2, Bet3;
  // ---- betting, between them: what adds or takes chips, what goes on without another one, and the whole last round
  static const ButtonPlace Chips, GoOn, Rebet;
};
inline constexpr Vec2 kDecisionSize{212, 112}, kBettingSize{278, 112};
inline constexpr ButtonPlace ButtonPlace::Fold{{-834, -458}, kDecisionSize};
inline constexpr ButtonPlace ButtonPlace::Check{{-608, -458}, kDecisionSize};
inline constexpr ButtonPlace ButtonPlace::Bet{{834, -458}, kDecisionSize};
inline constexpr ButtonPlace ButtonPlace::Bet2{{834, -330}, kDecisionSize};
inline constexpr ButtonPlace ButtonPlace::Bet3{{834, -202}, kDecisionSize};
inline constexpr ButtonPlace ButtonPlace::Chips{{269, -458}, kBettingSize};
inline constexpr ButtonPlace ButtonPlace::GoOn{{575, -458}, kBettingSize};
inline constexpr ButtonPlace ButtonPlace::Rebet{{575, -330}, kBettingSize};

class ButtonSets : public Component {
 public:
  using Set = std::vector<Button*>;
  static constexpr float kDeaf = 0.5f;  // seconds that a new button takes no taps

  // It keeps to the corner of the screen that is nearest; what stands in the middle stays there. Its object has the
  // caption for a name, whatever it says later.
  Button* AddButton(const std::string& caption, const ButtonPlace& place, const std::string& color,
                    std::function<void()> action);
  // One of another look, made by the table. From now on it shows with its sets.
  void Join(Button* button);
  // Writes what it costs behind its name, and returns it; without a price the name alone.
  static Button* Priced(Button* button, const Decimal& price);

  // While it's missing, its printed place names the price.
  void PrintPrice(const Button* button, const Decimal& price);

  static void Rename(Button* button, const std::string& name);

  // Shows these and hides all others; null ones are left out. A set that was to come later is dropped. The places of
  // the `missing` ones stay printed on the cloth: they can't be used now, but belong to this decision.
  void Show(const Set& buttons, const Set& missing = {});
  void HideAll() { Show({}); }
  // Hides all now, and calls `show` after `seconds` of real time, unless another set was shown meanwhile. Without a
  // wait it's called at once.
  void ShowLater(float seconds, std::function<void()> show);
  // An arrow at each of these, to show what a good player would do. It goes with the set.
  void ShowHint(const Set& buttons);
  bool IsAnyShown() const;
  void Update() override;

 private:
  struct Made {
    Button* button;
    Object *print, *hint;
    double wakes = 0;  // the real time from which it takes taps
  };

  std::vector<Made> _buttons;
  int _changes = 0;  // tells a later set whether it still counts
};
