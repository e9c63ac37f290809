/*
 * Shows a short text on a plate that fades together with it. Show and ShowWinLose turn a rank or a
 * result into words for ShowRawString, which wakes the panel, sets the text and fits the plate.
 * ShowActivePot and ShowInactive leave the words alone and change only the plate's picture and the
 * strength of the text.
 */
#include "games/blackjack/shared/Spanish21BetInfoPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace blackjack {

static constexpr float kHeight = 58, kTextSize = 40, kLeast = 108, kAround = 48;
static constexpr float kFade = 0.25f, kDim = 0.45f;

Spanish21BetInfoPanel* Spanish21BetInfoPanel::Make(Object* parent) {
  return Build::Group(parent, {}, "hand")->Add<Spanish21BetInfoPanel>();
}

void Spanish21BetInfoPanel::OnAdd() {
  _plate = Build::Plate(Owner(), {}, {kLeast, kHeight}, "ui/label");
  _text = Build::Text(Owner(), "", {0, 1}, kTextSize);
  _text->SetHeavy(true);
  Owner()->SetActive(false);
}

// A hidden panel starts from alpha 0 so that it fades in; one already on show isn't set back, so a
// new text doesn't make it blink.
void Spanish21BetInfoPanel::ShowRawString(const std::string& text) {
  if (!Owner()->ActiveSelf()) {
    Owner()->SetActive(true);
    Owner()->SetAlpha(0);
  }
  Tween::Fade(Owner(), 1, kFade * _speed);
  _text->SetText(text);
  _text->SetColor(kCream);
  // Measured after the text is set: a text 40 wide keeps the least width of 108, one 100 wide
  // gives 148.
  _plate->Owner()->SetSize({std::max(kLeast, _text->TextSize().x + kAround), kHeight});
}

void Spanish21BetInfoPanel::Show(const BlackjackHandRank& rank, bool isForceShowPoint) {
  if (rank.isCaribbean21) {
    ShowRawString("Caribbean 21");
  } else if (rank.isBlackjack) {
    ShowRawString("Blackjack");
  } else if (rank.point > 21 && !isForceShowPoint) {
    ShowRawString("Bust");
  } else {
    ShowRawString(std::to_string(rank.point));
  }
}

void Spanish21BetInfoPanel::ShowWinLose(BlackjackResult result) {
  // This comes first because it sets the colour back to cream, which would undo the paler text of
  // a loss.
  ShowRawString(result == BlackjackResult::WIN ? "WIN" : result == BlackjackResult::LOSE ? "LOSE" : "PUSH");
  _plate->SetPicture(result == BlackjackResult::WIN ? "ui/label-gold" : "ui/label");
  if (result == BlackjackResult::LOSE) _text->SetColor(kCream.WithAlpha(0.6f));
}

void Spanish21BetInfoPanel::ShowActivePot() {
  _plate->SetPicture("ui/label-gold");
  Tween::Fade(_text->Owner(), 1, kFade * _speed);
}

void Spanish21BetInfoPanel::ShowInactive() {
  _plate->SetPicture("ui/label");
  Tween::Fade(_text->Owner(), kDim, kFade * _speed);
}

void Spanish21BetInfoPanel::Hide() {
  if (!Owner()->ActiveSelf()) return;
  Tween::Fade(Owner(), 0, kFade * _speed).Then([this] { Owner()->SetActive(false); });
}

}  // namespace blackjack
