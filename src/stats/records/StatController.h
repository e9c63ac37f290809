// The way to the statistics records of all games, their sums, and their saving.
#pragma once

#include "stats/records/StatReporters.h"

class StatController {
 public:
  static auto& PokerKVR() { return StatReportPokerKVR::GetInstance(); }
  static auto& CaribeanStud() { return StatReportCaribeanStud::GetInstance(); }
  static auto& Blackjack() { return StatReportBlackjack::GetInstance(); }
  static auto& BanLuck() { return StatReportBanLuck::GetInstance(); }
  static auto& TexasHoldem() { return StatReportTexasHoldem::GetInstance(); }
  static auto& Sicbo() { return StatReportSicbo::GetInstance(); }
  static auto& Baccarat() { return StatReportBaccarat::GetInstance(); }
  static auto& PaiGowPoker() { return StatReportPaiGowPoker::GetInstance(); }
  static auto& ThreeCardPoker() { return StatReporterThreeCardPoker::GetInstance(); }
  static auto& ThreeCardHoldem() { return StatReportThreeCardHoldem::GetInstance(); }
  static auto& HighLow() { return StatReporterHighLow::GetInstance(); }
  static auto& HorseRace() { return StatReporterHorseRace::GetInstance(); }
  static auto& LetItRide() { return StatReporterLetItRide::GetInstance(); }
  static auto& CasinoWar() { return StatReportCasinoWar::GetInstance(); }
  static auto& MisStud() { return StatReportMisStud::GetInstance(); }
  static auto& Spanish21() { return StatReportSpanish21::GetInstance(); }
  static auto& CaribbeanBlackjack() { return StatReportCaribbeanBlackjack::GetInstance(); }
  static auto& BonusSix() { return StatReporterBonusSix::GetInstance(); }
  static auto& Stud5() { return StatReportStud5::GetInstance(); }
  static auto& OmahaPoker() { return StatReportOmahaPoker::GetInstance(); }
  static auto& RedDog() { return StatReporterRedDog::GetInstance(); }
  static auto& VideoPoker() { return StatReporterVideoPoker::GetInstance(); }
  static auto& UltimateTexasHoldem() { return StatReportUltimateTexasHoldem::GetInstance(); }
  static auto& HighCardFlush() { return StatReportHighCardFlush::GetInstance(); }
  static auto& LuckyLadyBlackjack() { return StatReportLuckyLadyBlackjack::GetInstance(); }
  static auto& ThreeCardBlackjack() { return StatReportThreeCardBlackjack::GetInstance(); }
  static auto& CrazyFour() { return StatReportCrazyFour::GetInstance(); }
  static auto& PokerWar() { return StatReportPokerWar::GetInstance(); }
  static auto& Ruvelle() { return StatReportRuvelle::GetInstance(); }
  static auto& CrissCrossPoker() { return StatReportCrissCross::GetInstance(); }
  static auto& FourCardPoker() { return StatReportFourCardPoker::GetInstance(); }
  static auto& NineCardFortuneFlush() { return StatReportNineCardFortuneFlush::GetInstance(); }
  static auto& ThreeCardRummy() { return StatReporterThreeCardRummy::GetInstance(); }

  // Counts what the catalogue says of a round's result.
  static void Book(GameType gameType, const char* GameInfo::Results::*result, const Decimal& winMoney = 0);

  // Sums over all games. Rounds can be asked for one game as well.
  static int64_t GetTotalRound(GameType gameType);
  static int64_t GetTotalWin();
  static int64_t GetTotalLose();
  static int64_t GetTotalDraw();

  // Writes every record in use, as UserController::Save does too.
  static void SaveStat();
  // Reads the records in use again, after the player's store was replaced.
  static void Init();

  // Now and then adds won rounds to a record that has lost too often.
  static void CheckStats(GameType gameType);
};

namespace Utility {

// A game without a record of its own has that of its catalogue row.
BaseStatReporter& GetStatReporterFromGameType(GameType gameType);
// Those of all games.
const std::vector<BaseStatReporter*>& GetListReporter();

}  // namespace Utility
