// Drop-downs for the rules of a table. The chart and the practice settings ask for five of them, the house-edge
// calculator for seven.
//
//   _picker = RulePicker::Make(panel, {{&RuleChoice::kDecks, {14, -196}, 596}, ...}, [this] { Draw(); });
#pragma once

#include "engine/view/Build.h"
#include "games/blackjack/trainer/HouseEdge.h"

namespace trainer {

// One rule: its name, what can be chosen, and where the choice is kept.
struct RuleChoice {
  struct Option {
    int value;
    const char* text;
  };
  const char* name;
  std::vector<Option> options;
  int (*get)(const HouseEdgeRules& rules);
  void (*set)(HouseEdgeRules& rules, int value);

  static const RuleChoice kDecks, kSoft17, kDoubleAfterSplit, kSurrender, kPeek;
  static const RuleChoice kAllDecks, kLateSurrender, kSplit, kDouble;  // as the calculator knows them
};

class RulePicker : public Component {
 public:
  struct Place {
    const RuleChoice* choice;
    Vec2 place;
    float width;
  };
  static RulePicker* Make(Object* parent, const std::vector<Place>& places, std::function<void()> changed = {});

  const HouseEdgeRules& Rules() const { return _rules; }
  const TrainerRules& Table() const { return _rules.table; }
  // Silently.
  void Set(const HouseEdgeRules& rules);
  void SetTable(const TrainerRules& table);

 private:
  struct Shown {
    const RuleChoice* choice;
    Build::DropDown dropDown;
  };
  HouseEdgeRules _rules;
  std::vector<Shown> _shown;
};

}  // namespace trainer
