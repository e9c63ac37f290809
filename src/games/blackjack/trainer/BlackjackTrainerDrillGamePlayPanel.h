// What a drill asks and how it goes, along the edges of the table: the rules, the counts, and the last mistake.
#pragma once

#include "engine/view/Widgets.h"
#include "games/blackjack/trainer/BlackjackTrainerServer.h"
#include "games/blackjack/trainer/TrainerStats.h"

namespace trainer {

class BlackjackTrainerDrillGamePlayPanel : public Component {
 public:
  static BlackjackTrainerDrillGamePlayPanel* Make(Object* parent);

  void SetInfor(const TrainerRules& rules, const HandKinds& kinds, int totalHand);
  void UpdateStatistic(int handLeft, const BlackjackTrainerStatReporter& stats);
  void UpdateLastWrongHand(const Drill::Hand& hand, BlackjackAction chosen, BlackjackAction correct);

 private:
  Label *_textHandType = nullptr, *_textRule = nullptr, *_textLastWrong = nullptr;
  Label *_textHandLeft = nullptr, *_textCorrect = nullptr, *_textWrong = nullptr, *_textAccuracy = nullptr;
};

}  // namespace trainer
