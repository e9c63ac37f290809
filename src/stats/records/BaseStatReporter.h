// The statistics record of one game: rounds played, won, lost, folded and pushed, the biggest win and the biggest loss.
// A game with more to count has a class of its own, with StatValue members and the rows that tell them; loading, saving
// and resetting follow by themselves. See GameTable for how it's made known.
#pragma once

#include "stats/records/StatPage.h"
#include "stats/records/StatValue.h"
#include "values/GameCatalogue.h"

class BaseStatReporter {
 public:
  BaseStatReporter() = default;
  virtual ~BaseStatReporter() = default;

  GameType ReporterType{};
  // What the record's keys in the preference store begin with.
  std::string ReporterName;

 private:
  friend class StatField;
  std::vector<StatField*> _fields;  // in the order of their declaration

 public:
  StatAmount _biggestWin{this, "_biggestWin"};
  // The lowest result of a round: 0 or negative.
  StatAmount _biggestLose{this, "_biggestLose"};
  StatCount _totalRound{this, "_totalRound"};
  StatCount _totalWin{this, "_totalWin"};
  StatCount _totalLose{this, "_totalLose"};
  StatCount _totalFold{this, "_totalFold"};
  StatCount _totalDraw{this, "_totalDraw"};

  // What its page of statistics says beyond the common rows, which stand there already. Shares are parts of all rounds
  // unless the record says of what.
  virtual void AddRows(StatPage&) const {}

  // Loads the record of a game, and keeps it in use.
  void Open(const GameInfo& game);
  // Reads the record from the store.
  void Init();
  // Writes every figure.
  void Save() const;
  // Back to zero, but for what survives a reset.
  void Reset();

  // The records in use. Whenever the player is saved, they are saved too.
  static const std::vector<BaseStatReporter*>& Loaded() { return _loaded; }

  void ReportWin(int count) { _totalWin.Add(count); }
  void ReportLose(int count) { _totalLose.Add(count); }
  void ReportRound(int count) { _totalRound.Add(count); }
  // These two count one more than they're given: call them with 0.
  void ReportFold(int value) { _totalFold.Add(value + 1); }
  void ReportDraw(int value) { _totalDraw.Add(value + 1); }
  void ReportBiggestWin(const Decimal& winAmount) { _biggestWin.KeepLarger(winAmount); }
  void ReportBiggestLose(const Decimal& loseAmount) { _biggestLose.KeepSmaller(loseAmount); }

  int GetRound() const { return _totalRound; }
  int GetWin() const { return _totalWin; }
  int GetLose() const { return _totalLose; }
  int GetFold() const { return _totalFold; }
  int GetDraw() const { return _totalDraw; }
  const Decimal& GetBiggestWin() const { return _biggestWin; }
  const Decimal& GetBiggestLose() const { return _biggestLose; }

 private:
  static inline std::vector<BaseStatReporter*> _loaded;
};

class BaseStatReporterPoker : public BaseStatReporter {
 public:
  StatCount _totalRoyalFlush{this, "_totalRoyalFlush"};

  void ReportRoyalFlush() { _totalRoyalFlush.Add(); }
  int GetRoyalFlushCount() const { return _totalRoyalFlush; }
};
