#include "games/blackjack/trainer/BlackjackTrainerDrillGamePlayPanel.h"

#include "cards/CardUtils.h"
#include "engine/view/AtEdge.h"
#include "table/panels/MoneyPill.h"

namespace trainer {

static constexpr float kFontSize = 31;

// A plate at the side of the table, with a heading.
static Object* SidePanel(Object* parent, Vec2 place, Vec2 size, Label** heading, Label** text) {
  Object* panel = Build::Plate(parent, place, size)->Owner();
  panel->Add<AtEdge>(Vec2{place.x < 0 ? -1.0f : 1.0f, 1});
  *heading = Build::Heading(panel, "", {0, size.y / 2 - 44}, kFontSize);
  *text = Build::Text(panel, "", {26 - size.x / 2, size.y / 2 - 90}, kFontSize, kCream, Align::Left, size.x - 40);
  (*text)->SetLeading(1.2f);
  (*text)->Owner()->SetPivot({0, 1});
  (*text)->SetVertical(1);
  return panel;
}

BlackjackTrainerDrillGamePlayPanel* BlackjackTrainerDrillGamePlayPanel::Make(Object* parent) {
  auto* panel = Build::Group(parent, {}, "drill")->Add<BlackjackTrainerDrillGamePlayPanel>();
  Object* counts = Build::Group(panel->Owner(), {}, "counts");
  counts->Add<AtEdge>(Vec2{-1, 1});
  panel->_textHandLeft = MakeMoneyPill(counts, "LEFT", -936, 200);
  panel->_textCorrect = MakeMoneyPill(counts, "CORRECT", -718, 270);
  panel->_textWrong = MakeMoneyPill(counts, "WRONG", -430, 230);
  panel->_textAccuracy = MakeMoneyPill(counts, "ACCURACY", -182, 320);

  SidePanel(panel->Owner(), {-706, 248}, {460, 330}, &panel->_textHandType, &panel->_textRule);
  Label* heading = nullptr;
  SidePanel(panel->Owner(), {706, 285}, {460, 256}, &heading, &panel->_textLastWrong);
  heading->SetText("LAST WRONG HAND");
  return panel;
}

static std::string KindsText(const HandKinds& kinds) {
  if (kinds.hard && kinds.soft && kinds.pair) return "All Hands";
  std::string text;
  const auto add = [&](bool isChosen, const char* name) {
    if (isChosen) text += (text.empty() ? "" : ", ") + std::string(name);
  };
  add(kinds.hard, "Hard");
  add(kinds.soft, "Soft");
  add(kinds.pair, "Pair");
  return text;
}

void BlackjackTrainerDrillGamePlayPanel::SetInfor(const TrainerRules& rules, const HandKinds& kinds, int totalHand) {
  static constexpr const char* kSurrender[] = {"No Surrender", "Late Surrender Available", "Surrender against 2 to 10"};
  std::string text = rules.deck == 1 ? "Single Deck" : rules.deck == 2 ? "2 Decks" : "4+ Decks";
  text += rules.peekBlackjack ? " - American Style" : " - European Style";
  text += rules.hit17 ? "\nDealer Hit Soft 17" : "\nDealer Stand Soft 17";
  text += rules.allowDouble ? "\nDouble After Split Allowed" : "\nDouble After Split Not Allowed";
  _textRule->SetText(text + "\n" + kSurrender[rules.surrenderKind]);
  _textHandType->SetText(KindsText(kinds));
  _textLastWrong->SetText("Hand: \nYou Choose: \nYou Should :");
  UpdateStatistic(totalHand, {});
}

void BlackjackTrainerDrillGamePlayPanel::UpdateStatistic(int handLeft, const BlackjackTrainerStatReporter& stats) {
  const int64_t correct = stats.GetTotalCorrect();
  _textHandLeft->SetText(std::to_string(handLeft));
  _textCorrect->SetText(std::to_string(correct));
  _textWrong->SetText(std::to_string(stats.GetTotalWrong()));
  _textAccuracy->SetText(std::to_string(stats.totalHand > 0 ? 100 * correct / stats.totalHand : 0) + "%");
}

void BlackjackTrainerDrillGamePlayPanel::UpdateLastWrongHand(const Drill::Hand& hand, BlackjackAction chosen,
                                                             BlackjackAction correct) {
  _textLastWrong->SetText("Hand: " + CardUtils::GetCardRankName(hand[0]) + "," + CardUtils::GetCardRankName(hand[1]) +
                          " vs " + CardUtils::GetCardRankName(hand[2]) + "\nYou Choose: " +
                          Drill::GetActionString(chosen) + "\nYou Should :" + Drill::GetActionString(correct));
}

}  // namespace trainer
