// What a hand is worth, above its cards: the points, a word such as "Blackjack", and in the end how it came out. The
// hand whose turn it is has a golden plate; the others are dim, on a plate that stays dark.
#pragma once

#include "app/show/BaseUiController.h"
#include "cards/BlackjackHandRanker.h"
#include "engine/view/Image.h"
#include "engine/view/Label.h"

namespace blackjack {

class Spanish21BetInfoPanel : public BaseUiController {
 public:
  // Hidden at first.
  static Spanish21BetInfoPanel* Make(Object* parent);
  void OnAdd() override;

  void PutAt(Vec2 place) { Owner()->SetPosition(place); }
  // `isForceShowPoint`: the points of a hand that went over 21, too.
  void Show(const BlackjackHandRank& rank, bool isForceShowPoint = false);
  void ShowRawString(const std::string& text);
  const std::string& Text() const { return _text->Text(); }
  void ShowWinLose(BlackjackResult result);
  void ShowActivePot();
  void ShowInactive();
  void Hide();

 private:
  Image* _plate = nullptr;
  Label* _text = nullptr;
};

}  // namespace blackjack
