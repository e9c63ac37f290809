// What some games count beyond the common figures. Each class is a record that one or more games of StatReporters.h
// use.
#pragma once

#include "stats/records/BaseStatReporter.h"

// Adds the figures of single games to the common record. Each member enrols with the record by
// passing this, which works because the base, with its list of fields, is constructed first. A
// Report method changes the figure in memory, and the figure itself decides when that reaches the
// store; the Get methods read from memory. Without further arguments a figure is written at once
// and cleared by a reset. The quoted suffix belongs to the key in the store, so renaming one loses
// what was saved under it.
class CasinoWarStats : public BaseStatReporterPoker {
 public:
  // Ties and surrenders stay when a reset clears rounds and wins, so afterwards they may outnumber
  // the rounds.
  StatCount _totalTie{this, "_totalTie", StatWrite::OnSave, StatReset::Kept};
  StatCount _totalSurrender{this, "_totalSurrender", StatWrite::OnSave, StatReset::Kept};

  void ReportTie() { _totalTie.Add(); }
  void ReportSurrender() { _totalSurrender.Add(); }
  int GetTieCount() const { return _totalTie; }
  int GetSurrenderCount() const { return _totalSurrender; }
};

// Every kind of hand. The games differ in when the counts are written.
template <StatWrite kWrite>
class HandTypeStats : public BaseStatReporterPoker {
 public:
  // The write mode is a template argument so that one list of hands serves both kinds of record:
  // the poker table writes each change, video poker waits for a save.
  StatCount _totalStraightFlush{this, "_totalStraightFlush", kWrite, StatReset::Kept};
  StatCount _totalFourOfKind{this, "_totalFourOfKind", kWrite, StatReset::Kept};
  StatCount _totalFullHouse{this, "_totalFullHouse", kWrite, StatReset::Kept};
  StatCount _totalFlush{this, "_totalFlush", kWrite, StatReset::Kept};
  StatCount _totalStraight{this, "_totalStraight", kWrite, StatReset::Kept};
  StatCount _totalThreeOfKind{this, "_totalThreeOfKind", kWrite, StatReset::Kept};
  StatCount _totalTwoPair{this, "_totalTwoPair", kWrite, StatReset::Kept};

  // Add() without an argument adds one, and stops at the limit of an int instead of wrapping
  // round.
  void ReportStraightFlush() { _totalStraightFlush.Add(); }
  void ReportFourOfKind() { _totalFourOfKind.Add(); }
  void ReportFullHouse() { _totalFullHouse.Add(); }
  void ReportFlush() { _totalFlush.Add(); }
  void ReportStraight() { _totalStraight.Add(); }
  void ReportThreeOfKind() { _totalThreeOfKind.Add(); }
  void ReportTwoPair() { _totalTwoPair.Add(); }
  int GetStraightFlushCount() const { return _totalStraightFlush; }
  int GetFourOfKindCount() const { return _totalFourOfKind; }
  int GetFullHouseCount() const { return _totalFullHouse; }
  int GetFlushCount() const { return _totalFlush; }
  int GetStraightCount() const { return _totalStraight; }
  int GetThreeOfKindCount() const { return _totalThreeOfKind; }
  int GetTwoPairCount() const { return _totalTwoPair; }
};

// Completes the inherited hands with one pair and high card, so that a hand of any rank has a
// count. It writes at once, as its base does.
class StatReporterPokerTable : public HandTypeStats<StatWrite::AtOnce> {
 public:
  // The template argument reaches only the inherited counts, so these two name their write mode
  // themselves.
  StatCount _totalOnePair{this, "_totalOnePair", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalHighCard{this, "_totalHighCard", StatWrite::AtOnce, StatReset::Kept};

  void ReportOnePair() { _totalOnePair.Add(); }
  void ReportHighCard() { _totalHighCard.Add(); }
  int GetOnePairCount() const { return _totalOnePair; }
  int GetHighCardCount() const { return _totalHighCard; }
};

// Its hands change in memory only until the record is saved; a round that must not be lost needs a
// save after it.
class VideoPokerStats : public HandTypeStats<StatWrite::OnSave> {
 public:
  // A count apart from the ranks above it: reporting two pairs doesn't raise it, nor the other way
  // round.
  StatCount _totalJacksOrBetter{this, "_totalJacksOrBetter", StatWrite::OnSave, StatReset::Kept};

  void ReportJacksOrBetter() { _totalJacksOrBetter.Add(); }
  int GetJacksOrBetterCount() const { return _totalJacksOrBetter; }
};

// Four more hands, each written at once and kept through a reset. They stand beside the inherited
// royal flush count.
class PaiGowStats : public BaseStatReporterPoker {
 public:
  StatCount _totalNaturalSF{this, "_totalNaturalSF", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalWildSF{this, "_totalWildSF", StatWrite::AtOnce, StatReset::Kept};
  // Separate from _totalRoyalFlush: ReportRoyalFlushRM leaves the inherited count as it is, so a
  // caller that wants both reports both.
  StatCount _totalRoyalFlushRM{this, "_totalRoyalFlushRM", StatWrite::AtOnce, StatReset::Kept};
  StatCount _totalFiveAces{this, "_totalFiveAces", StatWrite::AtOnce, StatReset::Kept};

  void ReportNaturalSF() { _totalNaturalSF.Add(); }
  void ReportWildSF() { _totalWildSF.Add(); }
  void ReportRoyalFlushRM() { _totalRoyalFlushRM.Add(); }
  void ReportFiveAces() { _totalFiveAces.Add(); }
  int GetNaturalSFCount() const { return _totalNaturalSF; }
  int GetWildSFCount() const { return _totalWildSF; }
  int GetRoyalFlushRMCount() const { return _totalRoyalFlushRM; }
  int GetFiveAcesCount() const { return _totalFiveAces; }
};

class OmahaStats : public BaseStatReporterPoker {
 public:
  // With no reset argument it's cleared together with the rounds, unlike the hand counts of the
  // records above.
  StatCount _totalLowHand{this, "_totalLowHand", StatWrite::OnSave};

  void ReportLowHand() { _totalLowHand.Add(); }
  int GetLowHandCount() const { return _totalLowHand; }
};

// Keeps a second set of rounds, wins, losses and biggest win beside the common one. Neither set
// feeds the other, so a round that belongs to both must be reported to both.
class FiveCardBonusStats : public BaseStatReporterPoker {
 public:
  StatAmount _biggestWin5Card{this, "_biggestWin5Card"};
  StatCount _totalRound5Card{this, "_totalRound5Card"};
  StatCount _totalWin5Card{this, "_totalWin5Card"};
  StatCount _totalLose5Card{this, "_totalLose5Card"};

  // These three add exactly the number given, unlike ReportFold and ReportDraw of the base, which
  // add one more.
  void ReportRound5Card(int count) { _totalRound5Card.Add(count); }
  void ReportWin5Card(int count) { _totalWin5Card.Add(count); }
  void ReportLose5Card(int count) { _totalLose5Card.Add(count); }
  // Starts from 0 and moves only upwards: after 50, a win of 30 or another of 50 changes nothing
  // and causes no write.
  void ReportBiggestWin5Card(const Decimal& winAmount) { _biggestWin5Card.KeepLarger(winAmount); }
  int GetRound5Card() const { return _totalRound5Card; }
  int GetWin5Card() const { return _totalWin5Card; }
  int GetLose5Card() const { return _totalLose5Card; }
  const Decimal& GetBiggestWin5Card() const { return _biggestWin5Card; }
};

class BonusSixStats : public BaseStatReporterPoker {
 public:
  // A change here saves the whole record, so the count and the common figures reach the store
  // together. The spelling is part of the key and has to stay as it is.
  StatCount _insurranceCount{this, "_insurranceCount", StatWrite::WithRecord, StatReset::Kept};

  void ReportInsurrance() { _insurranceCount.Add(); }
  int GetInsurrance() const { return _insurranceCount; }
};

// The blackjack tables report into this whichever of them is played.
class BlackjackStats : public BaseStatReporter {
 public:
  // These three start again after a reset, while the side counts of the two records derived from
  // this one stay.
  StatCount _totalBlackjack{this, "_totalBlackjack", StatWrite::OnSave};
  StatCount _totalBusted{this, "_totalBusted", StatWrite::OnSave};
  StatCount _totalSurrender{this, "_totalSurrender", StatWrite::OnSave};

  void ReportBlackjack() { _totalBlackjack.Add(); }
  void ReportBusted() { _totalBusted.Add(); }
  void ReportSurrender() { _totalSurrender.Add(); }
  int GetBlackjackCount() const { return _totalBlackjack; }
  int GetBusted() const { return _totalBusted; }
  int GetSurrenderCount() const { return _totalSurrender; }
};

// Adds five counts to those of blackjack. They outlive a reset that sets the inherited ones back
// to zero.
class LuckyLadyStats : public BlackjackStats {
 public:
  StatCount _qHeartDealerBJ{this, "_qHeartDealerBJ", StatWrite::OnSave, StatReset::Kept};
  StatCount _qHeart{this, "_qHeart", StatWrite::OnSave, StatReset::Kept};
  StatCount _match20{this, "_match20", StatWrite::OnSave, StatReset::Kept};
  StatCount _suit20{this, "_suit20", StatWrite::OnSave, StatReset::Kept};
  StatCount _unsuit20{this, "_unsuit20", StatWrite::OnSave, StatReset::Kept};

  // Each method raises its own count alone: this one doesn't add to _qHeart as well.
  void ReportQheartDealerBJ() { _qHeartDealerBJ.Add(); }
  void ReportQheart() { _qHeart.Add(); }
  void ReportMatch20() { _match20.Add(); }
  void ReportSuit20() { _suit20.Add(); }
  void ReportUnSuit20() { _unsuit20.Add(); }
  int GetQheartDealerBJCount() const { return _qHeartDealerBJ; }
  int GetQheartCount() const { return _qHeart; }
  int GetMatch20Count() const { return _match20; }
  int GetSuit20Count() const { return _suit20; }
  int GetUnSuit20Count() const { return _unsuit20; }
};

// The results of the Ace Plus bet; whoever shows one adds to its count.
class AcePlusStats : public BlackjackStats {
 public:
  // There are no Report methods for these: callers use Add() on the member itself, and the change
  // waits in memory for the next save.
  StatCount _aaa{this, "_aaa", StatWrite::OnSave, StatReset::Kept};
  StatCount _aat{this, "_aat", StatWrite::OnSave, StatReset::Kept};
  StatCount _aax{this, "_aax", StatWrite::OnSave, StatReset::Kept};
  StatCount _att{this, "_att", StatWrite::OnSave, StatReset::Kept};
  StatCount _atx{this, "_atx", StatWrite::OnSave, StatReset::Kept};
  StatCount _axx{this, "_axx", StatWrite::OnSave, StatReset::Kept};
  StatCount _noAce{this, "_noAce", StatWrite::OnSave, StatReset::Kept};
};

// Derives from the plain record, not the poker one, so it has no royal flush count. Its four
// figures wait for a save and are cleared by a reset.
class BanLuckStats : public BaseStatReporter {
 public:
  StatCount _totalBanLuck{this, "_totalBanLuck", StatWrite::OnSave};
  StatCount _totalBanBan{this, "_totalBanBan", StatWrite::OnSave};
  StatCount _totalFiveDragon{this, "_totalFiveDragon", StatWrite::OnSave};
  StatCount _totalBusted{this, "_totalBusted", StatWrite::OnSave};

  void ReportBanLuck() { _totalBanLuck.Add(); }
  void ReportBanBan() { _totalBanBan.Add(); }
  void ReportFiveDragon() { _totalFiveDragon.Add(); }
  void ReportBusted() { _totalBusted.Add(); }
  int GetBanLuckCount() const { return _totalBanLuck; }
  int GetBanBanCount() const { return _totalBanBan; }
  int GetFiveDragon() const { return _totalFiveDragon; }
  int GetBusted() const { return _totalBusted; }
};

// How long the player's longest flush was.
class FlushLengthStats : public BaseStatReporter {
 public:
  // The bounds give both the size of the array, 7 - 2 + 1 = 6, and the index of a length, which is
  // the length less 2.
  static constexpr int kShortest = 2, kLongest = 7;
  // The number in each suffix must follow the index: slot 0 is length 2, slot 5 is length 7. The
  // counts are built in place because a StatValue can't be copied. It has no default constructor
  // either, so a wider range doesn't compile until it gets further initializers.
  std::array<StatCount, kLongest - kShortest + 1> _listHighFlush{
      StatCount{this, "_highFlush2", StatWrite::WithRecord}, StatCount{this, "_highFlush3", StatWrite::WithRecord},
      StatCount{this, "_highFlush4", StatWrite::WithRecord}, StatCount{this, "_highFlush5", StatWrite::WithRecord},
      StatCount{this, "_highFlush6", StatWrite::WithRecord}, StatCount{this, "_highFlush7", StatWrite::WithRecord}};

  // Up to three cards count as three, more than seven as seven.
  void ReportHighFlush(int count) { _listHighFlush[std::clamp(count, 3, kLongest) - kShortest].Add(); }
  // Lengths outside the bounds give 0 here, though reporting clamps them: a flush of 9 is counted
  // under 7 and must be read with 7.
  int GetFlushCount(int flush) const {
    return flush < kShortest || flush > kLongest ? 0 : _listHighFlush[flush - kShortest].Get();
  }
};

class HighLowStats : public BaseStatReporter {
 public:
  // Holds a maximum, not a sum: rows of 3, 5 and 4 wins leave 5. Only a new best saves the record.
  StatCount _highestStreak{this, "_highestStreak", StatWrite::WithRecord, StatReset::Kept};

  // The length of the current row of wins.
  void ReportHighestStreak(int streak) { _highestStreak.KeepLarger(streak); }
  int GetHighestStreak() const { return _highestStreak; }
};

// How far the two cards of a won round lay apart.
class RedDogStats : public BaseStatReporter {
 public:
  static constexpr int kWidest = 4;
  // Slot 0 is a spread of one, slot 3 a spread of four or more.
  std::array<StatCount, kWidest> _listSpreadCount{
      StatCount{this, "_spreadCount1", StatWrite::OnSave}, StatCount{this, "_spreadCount2", StatWrite::OnSave},
      StatCount{this, "_spreadCount3", StatWrite::OnSave}, StatCount{this, "_spreadCount4", StatWrite::OnSave}};
  StatCount _3cardMatch{this, "_3cardMatch", StatWrite::OnSave};

  // Wider spreads count as four; there is none below one.
  void ReportSpreadCount(int count) {
    // A spread of 6 becomes 4 and goes to slot 3. Without the test, 0 would give the index -1.
    if (count > 0) _listSpreadCount[std::min(count, kWidest) - 1].Add();
  }
  int GetSpreadCount(int spread) const {
    // Clamped as in reporting, so asking for 6 reads the same slot that a spread of 6 was counted
    // in.
    return spread < 1 ? 0 : _listSpreadCount[std::min(spread, kWidest) - 1].Get();
  }
  void Report3CardMatch() { _3cardMatch.Add(); }
  int Get3CardMatch() const { return _3cardMatch; }
};

class SicboStats : public BaseStatReporter {
 public:
  // The biggest bet stays through a reset, unlike the biggest win and loss of the base.
  StatAmount _biggestBet{this, "_biggestBet", StatWrite::OnSave, StatReset::Kept};

  void ReportBiggestBet(const Decimal& betAmount) { _biggestBet.KeepLarger(betAmount); }
  const Decimal& GetBiggestBet() const { return _biggestBet; }
};
