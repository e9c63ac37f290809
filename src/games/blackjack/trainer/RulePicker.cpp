#include "games/blackjack/trainer/RulePicker.h"

#include "app/sound/SoundManager.h"

namespace trainer {

using Rules = HouseEdgeRules;

const RuleChoice RuleChoice::kDecks = {"DECKS",
                                       {{1, "1"}, {2, "2"}, {4, "4 or more"}},
                                       [](const Rules& rules) { return rules.table.deck; },
                                       [](Rules& rules, int value) { rules.table.deck = value; }};
const RuleChoice RuleChoice::kSoft17 = {"SOFT 17",
                                        {{1, "Dealer hits"}, {0, "Dealer stands"}},
                                        [](const Rules& rules) -> int { return rules.table.hit17; },
                                        [](Rules& rules, int value) { rules.table.hit17 = value; }};
const RuleChoice RuleChoice::kDoubleAfterSplit = {"DOUBLE AFTER SPLIT",
                                                  {{1, "Allowed"}, {0, "Not allowed"}},
                                                  [](const Rules& rules) -> int { return rules.table.allowDouble; },
                                                  [](Rules& rules, int value) { rules.table.allowDouble = value; }};
const RuleChoice RuleChoice::kSurrender = {
    "SURRENDER",
    {{0, "Not allowed"}, {1, "Allowed with any dealer up card"}, {2, "Allowed on a dealer 2 through 10"}},
    [](const Rules& rules) { return rules.table.surrenderKind; },
    [](Rules& rules, int value) { rules.table.surrenderKind = value; }};
const RuleChoice RuleChoice::kPeek = {
    "PEEK",
    {{1, "Dealer peeks for blackjack"}, {0, "No peek, no hole card (European style)"}},
    [](const Rules& rules) -> int { return rules.table.peekBlackjack; },
    [](Rules& rules, int value) { rules.table.peekBlackjack = value; }};

const RuleChoice RuleChoice::kAllDecks = {
    kDecks.name, {{1, "1"}, {2, "2"}, {4, "4"}, {5, "5"}, {6, "6"}, {8, "8"}}, kDecks.get, kDecks.set};
const RuleChoice RuleChoice::kLateSurrender = {
    kSurrender.name, {{0, "No surrender"}, {1, "Late surrender"}}, kSurrender.get, kSurrender.set};
const RuleChoice RuleChoice::kSplit = {
    "SPLIT",
    {{0, "No split"}, {1, "Up to 2 hands (1 time)"}, {2, "Up to 3 hands (2 times)"}, {3, "Up to 4 hands (3 times)"}},
    [](const Rules& rules) { return rules.splitTime; },
    [](Rules& rules, int value) { rules.splitTime = value; }};
const RuleChoice RuleChoice::kDouble = {"DOUBLE",
                                        {{0, "On any first two cards"},
                                         {1, "On any number of cards"},
                                         {2, "9-11 only"},
                                         {3, "10-11 only"},
                                         {4, "No double"}},
                                        [](const Rules& rules) { return rules.doubleRule; },
                                        [](Rules& rules, int value) { rules.doubleRule = value; }};

RulePicker* RulePicker::Make(Object* parent, const std::vector<Place>& places, std::function<void()> changed) {
  auto* picker = Build::Group(parent, {}, "rules")->Add<RulePicker>();
  for (const Place& place : places) {
    const RuleChoice* choice = place.choice;
    std::vector<std::string> texts;
    for (const RuleChoice::Option& option : choice->options) texts.push_back(option.text);
    const auto pick = [picker, choice, changed](int index) {
      SoundManager::GetInstance()->PlaySoundTap();
      choice->set(picker->_rules, choice->options[static_cast<size_t>(index)].value);
      if (changed) changed();
    };
    const Build::DropDown dropDown =
        Build::NamedChoice(picker->Owner(), choice->name, texts, 0, place.place, place.width, pick);
    dropDown.button->OnClick([] { SoundManager::GetInstance()->PlaySoundTap(); });
    picker->_shown.push_back({choice, dropDown});
  }
  picker->Set({});
  return picker;
}

void RulePicker::Set(const HouseEdgeRules& rules) {
  _rules = rules;
  for (const Shown& shown : _shown) {
    const int value = shown.choice->get(rules);
    const auto& options = shown.choice->options;
    const auto is = std::find_if(options.begin(), options.end(), [&](const auto& each) { return each.value == value; });
    shown.dropDown.choose(static_cast<int>(is - options.begin()));
  }
}

void RulePicker::SetTable(const TrainerRules& table) {
  HouseEdgeRules rules = _rules;
  rules.table = table;
  Set(rules);
}

}  // namespace trainer
