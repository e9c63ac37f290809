#include "games/blackjack/trainer/BlackjackTrainerDrillGamePlayPanel.h"

#include "cards/CardUtils.h"
#include "engine/view/AtEdge.h"
#include "table/panels/MoneyPill.h"

namespace trainer {

static constexpr float kFontSize = 31;

// Lines that begin at `place` and go down.
static Label* TopText(Object* panel, Vec2 place, float width) {
  Label* text = Build::Text(panel, "", place, kFontSize, kCream, Align::Left, width);
  text->SetLeading(1.2f);
  text->Owner()->SetPivot({0, 1});
  text->SetVertical(1);
  return text;
}

// A plate at the side of the table, with a heading.
static Object* SidePanel(Object* parent, Vec2 place, Vec2 size, Label** heading, Label** text) {
  Object* panel = Build::Plate(parent, place, size)->Owner();
  panel->Add<AtEdge>(Vec2{place.x < 0 ? -1.0f : 1.0f, 1});
  *heading = Build::Heading(panel, "", {0, size.y / 2 - 44}, kFontSize);
  *text = TopText(panel, {26 - size.x / 2, size.y / 2 - 90}, size.x - 40);
  return panel;
}

BlackjackTrainerDrillGamePlayPanel* BlackjackTrainerDrillGamePlayPanel::Make(Object* parent) {
  auto* panel = Build::Group(parent, {}, "drill")->Add<BlackjackTrainerDrillGamePlayPanel>();
  Object* counts = Build::Group(panel->Owner(), {}, "counts");
  counts->Add<AtEdge>(Vec2{-1, 1});
  panel->_textHandLeft = MoneyPill::Make(counts, "LEFT", -936, 200).figure;
  panel->_textCorrect = MoneyPill::Make(counts, "CORRECT", -718, 270).figure;
  panel->_textWrong = MoneyPill::Make(counts, "WRONG", -430, 230).figure;
  panel->_textAccuracy = MoneyPill::Make(counts, "ACCURACY", -182, 320).figure;

  SidePanel(panel->Owner(), {-706, 248}, {460, 330}, &panel->_textHandType, &panel->_textRule);
  constexpr Vec2 kLastWrong{460, 256};
  constexpr float kAnswers = 208;  // from the left edge: the answers stand below each other
  Label *heading = nullptr, *questions = nullptr;
  Object* lastWrong = SidePanel(panel->Owner(), {706, 285}, kLastWrong, &heading, &questions);
  heading->SetText("LAST WRONG HAND");
  questions->SetText("Hand:\nYou chose:\nYou should:");
  panel->_textLastWrong =
      TopText(lastWrong, {kAnswers - kLastWrong.x / 2, kLastWrong.y / 2 - 90}, kLastWrong.x - kAnswers - 14);
  panel->_textLastWrong->SetColor(kGold);
  return panel;
}

static std::string KindsText(const HandKinds& kinds) {
  if (kinds.hard && kinds.soft && kinds.pair) return "ALL HANDS";
  std::string text;
  const auto add = [&](bool isChosen, const char* name) {
    if (isChosen) text += (text.empty() ? "" : ", ") + std::string(name);
  };
  add(kinds.hard, "HARD");
  add(kinds.soft, "SOFT");
  add(kinds.pair, "PAIRS");
  return text;
}

void BlackjackTrainerDrillGamePlayPanel::SetInfor(const TrainerRules& rules, const HandKinds& kinds, int totalHand) {
  static constexpr const char* kSurrender[] = {"No surrender", "Late surrender", "Surrender against 2 to 10"};
  std::string text = rules.deck == 1 ? "1 deck" : rules.deck == 2 ? "2 decks" : "4+ decks";
  text += rules.peekBlackjack ? " - American style" : " - European style";
  text += rules.hit17 ? "\nDealer hits soft 17" : "\nDealer stands on soft 17";
  text += rules.allowDouble ? "\nDouble after split" : "\nNo double after split";
  _textRule->SetText(text + "\n" + kSurrender[rules.surrenderKind]);
  _textHandType->SetText(KindsText(kinds));
  _textLastWrong->SetText("");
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
  const auto rank = [&](size_t card) { return CardUtils::GetCardRankName(hand[card]); };
  const std::string answer = chosen == BlackjackAction::None ? "Too late" : Drill::GetActionString(chosen);
  _textLastWrong->SetText(rank(0) + "," + rank(1) + " vs " + rank(2) + "\n" + answer + "\n" +
                          Drill::GetActionString(correct));
}

}  // namespace trainer
