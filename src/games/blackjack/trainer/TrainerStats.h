// What the trainer counts: every answer by the kind of hand and by play, one record for each set of rules. The counts
// of all times are in the preference store after every answer.
#pragma once

#include "games/blackjack/trainer/Drill.h"
#include "games/blackjack/trainer/TrainerRules.h"

namespace trainer {

struct BlackjackTrainerStatReporter {
  struct Count {
    int64_t total = 0, correct = 0;
  };

  std::string ReporterName;  // empty for a sum
  int64_t totalHand = 0;
  std::array<Count, 3> kinds;  // by BlackjackTrainerPlayerHandKind
  std::array<Count, 5> plays;  // by BlackjackAction; a wrong answer counts under the play that was chosen

  static BlackjackTrainerStatReporter CreateFromName(const std::string& name);  // as stored
  void Save() const;

  void ReportAnswer(BlackjackAction action, BlackjackTrainerPlayerHandKind kind, bool isCorrect);
  void AddData(const BlackjackTrainerStatReporter& other);
  const Count& Kind(BlackjackTrainerPlayerHandKind kind) const { return kinds[static_cast<size_t>(kind)]; }
  const Count& Play(BlackjackAction action) const { return plays[static_cast<size_t>(action)]; }
  int64_t GetTotalCorrect() const;
  int64_t GetTotalWrong() const { return totalHand - GetTotalCorrect(); }

 private:
  // Calls `visit(suffix, counter)` for each of the 17 counters, in the order in which they are stored.
  template <class Record, class Visit>
  static void VisitCounts(Record& record, Visit visit);
};

class BlackjackTrainerStatsController {
 public:
  // Reads the counts of all times.
  void Init();

  // A drill begins; one that still runs is saved.
  void SetDrillReporter(const TrainerRules& rules);
  void ReportAnswer(BlackjackAction action, BlackjackTrainerPlayerHandKind kind, bool isCorrect);
  // The drill is over.
  void SaveStats();

  // The drill that runs, or the last one.
  const BlackjackTrainerStatReporter& GetCurrentDrillReporter() const { return _drill; }
  // Sums, with the running drill.
  BlackjackTrainerStatReporter GetCurrentSession() const { return Sum(_session); }
  BlackjackTrainerStatReporter GetAllTimeStat() const { return Sum(_allTime); }

 private:
  using Group = std::vector<BlackjackTrainerStatReporter>;  // one record a name
  static BlackjackTrainerStatReporter& Find(Group& group, const std::string& name);
  BlackjackTrainerStatReporter Sum(const Group& group) const;

  Group _session, _allTime;  // without the running drill
  BlackjackTrainerStatReporter _drill;
  bool _isDrilling = false;
};

}  // namespace trainer
