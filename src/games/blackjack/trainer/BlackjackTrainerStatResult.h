// The trainer's counts as rows: each kind of hand and each play, with its share of all answers at the left and how many
// were right at the right.
#pragma once

#include "engine/view/Widgets.h"
#include "games/blackjack/trainer/TrainerStats.h"
#include "stats/records/BaseStatReporter.h"
#include "table/panels/StatRows.h"

namespace trainer {

class BlackjackTrainerStatResult : public Component {
 public:
  static constexpr float kPitch = 84;
  // `top` is the middle of the first of nine rows.
  static BlackjackTrainerStatResult* Make(Object* parent, float top);
  void ShowResult(const BlackjackTrainerStatReporter& stats);

 private:
  StatRows* _rows = nullptr;
};

// How many answers were right, for the trainer's page among those of all games. It wins and loses no rounds.
class TrainerRecord : public BaseStatReporter {
 public:
  void AddRows(StatPage& page) const override;
};

}  // namespace trainer
