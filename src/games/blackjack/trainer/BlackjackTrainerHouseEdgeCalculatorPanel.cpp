#include "games/blackjack/trainer/BlackjackTrainerHouseEdgeCalculatorPanel.h"

#include "app/sound/SoundManager.h"
#include "services/AdsManager.h"

namespace trainer {

void BlackjackTrainerHouseEdgeCalculatorPanel::Layout() {
  AddPanel("HOUSE EDGE", {1760, 1040});
  _houseEdgeText = Build::Text(_panel, "", {0, 332}, 120, kGold);
  _houseEdgeText->SetHeavy(true);

  constexpr float kLeft = -424, kRight = 424, kWidth = 828;
  const auto changed = [this] { CalculateHouseEdge(); };
  _picker = RulePicker::Make(_panel,
                             {{&RuleChoice::kAllDecks, {kLeft, 190}, kWidth},
                              {&RuleChoice::kSoft17, {kRight, 190}, kWidth},
                              {&RuleChoice::kDoubleAfterSplit, {kLeft, 78}, kWidth},
                              {&RuleChoice::kLateSurrender, {kRight, 78}, kWidth},
                              {&RuleChoice::kPeek, {kLeft, -34}, kWidth},
                              {&RuleChoice::kDouble, {kRight, -34}, kWidth},
                              {&RuleChoice::kSplit, {kLeft, -146}, kWidth}},
                             changed);
  Object* resplit = Build::Row(_panel, "Split aces again", {kRight, -146}, {kWidth, 100});
  _canResplitAceToggle = Build::Switch(resplit, {kWidth / 2 - 92, 0}, false, [=](bool) { changed(); });

  Object* pays = Build::Plate(_panel, {0, -266}, {1676, 108}, "ui/row")->Owner();
  Build::Text(pays, "Blackjack pays", {36 - 838, 0}, 36, kCream, Align::Left);
  Build::Tabs(pays, {"3:2", "6:5", "7:5", "1:1"}, {290, 0}, 1060, [this](int rule) {
    SoundManager::GetInstance()->PlaySoundTap();
    _blackjackPayOutRule = rule;
    CalculateHouseEdge();
  });

  constexpr Vec2 kButton{340, 108};
  AddButton(
      "BACK", {-668, -418}, kButton,
      [this] {
        Close();
        _menuPanel->Open();
      },
      "grey");
  AddButton(
      "RESET", {-308, -418}, kButton,
      [this] {
        _picker->SetTable({});
        CalculateHouseEdge();
      },
      "grey");
  AddButton(
      "CHART", {668, -418}, kButton, [this] { _settingPanel->ShowOnly(_picker->Table(), {}); }, "blue");
}

void BlackjackTrainerHouseEdgeCalculatorPanel::Show() {
  CalculateHouseEdge();
  Open();
}

HouseEdgeRules BlackjackTrainerHouseEdgeCalculatorPanel::Rules() const {
  HouseEdgeRules rules = _picker->Rules();
  rules.canResplitAce = _canResplitAceToggle->IsOn();
  rules.blackjackPayOutRule = _blackjackPayOutRule;
  return rules;
}

void BlackjackTrainerHouseEdgeCalculatorPanel::CalculateHouseEdge() {
  const bool canSplit = _picker->Rules().splitTime > 0;
  if (!canSplit) _canResplitAceToggle->SetSilently(false);
  _canResplitAceToggle->SetInteractable(canSplit);
  _houseEdgeText->SetText(HouseEdgeText(trainer::CalculateHouseEdge(Rules())));
  AdsManager::GetInstancce()->CheckAndShowInterstitialAds(false);
}

}  // namespace trainer
