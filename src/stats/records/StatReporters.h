// The statistics record of every game. Each exists once and is loaded on its first use:
//
//   StatReportPokerKVR::GetInstance().ReportRound(1);
//
// A new game adds its line here and one to the table in StatController.cpp.
#pragma once

#include "stats/records/StatCounters.h"

// A text as a template argument.
template <size_t kSize>
struct StatName {
  // Not explicit, so that a plain literal in a template argument list turns into a StatName and
  // the compiler finds kSize by itself. The size includes the closing zero, which is copied too:
  // "abc" gives 4.
  constexpr StatName(const char (&from)[kSize]) { std::copy_n(from, kSize, text); }
  // The characters are held here because a pointer to a literal can't be a template argument. The
  // member must be public, since the language demands that of a class used as one.
  char text[kSize];
};

// `kName` begins the record's keys in the preference store.
template <GameType kGame, StatName kName, class Record>
class StatReporter final : public Record {
 public:
  // Gives the game without an instance, so asking for it loads nothing.
  static constexpr GameType kGameType = kGame;

  // The figures of Record are constructed and enrolled before this body runs, so Init finds them
  // all.
  StatReporter() {
    // Record is a template parameter, so its members are found only through this.
    this->ReporterType = kGame;
    // Must be set before Init, because the figures are read under keys that begin with it. It
    // needn't match the alias: the Ban Luck record uses "StatReportBanBan", and changing such a
    // text would leave the saved figures behind under the old keys.
    this->ReporterName = kName.text;
    this->Init();
  }
  // Go through here instead of constructing a record: a second object would load the same keys,
  // and each would overwrite what the other had counted. Every combination of game, name and
  // record class has an instance of its own.
  static StatReporter& GetInstance() {
    // The initializer runs once, on the first call, even if several threads arrive together.
    // Creating and enrolling stand in it together, so neither happens twice.
    static StatReporter* instance = [] {
      static StatReporter record;
      BaseStatReporter::Enrol(&record);
      return &record;
    }();
    // The same object on each call, living until the program ends, so callers may keep the
    // reference.
    return *instance;
  }
};

using StatReportPokerKVR = StatReporter<GameType::KAVARI, "StatReportPokerKVR", BaseStatReporterPoker>;
using StatReportCaribeanStud = StatReporter<GameType::CARIBEAN_POKER, "StatReportCaribeanStud", BaseStatReporterPoker>;
using StatReportBlackjack = StatReporter<GameType::BLACKJACK, "StatReportBlackjack", BlackjackStats>;
using StatReportBanLuck = StatReporter<GameType::BAN_LUCK, "StatReportBanBan", BanLuckStats>;
using StatReportTexasHoldem = StatReporter<GameType::TEXAS_HOLDEM, "StatReportTexasHoldem", BaseStatReporterPoker>;
using StatReportSicbo = StatReporter<GameType::SICBO, "StatReportSicbo", SicboStats>;
using StatReportBaccarat = StatReporter<GameType::BACCARAT, "StatReportBaccarat", BaseStatReporterPoker>;
using StatReportPaiGowPoker = StatReporter<GameType::PAI_GOW_POKER, "StatReportPaiGowPoker", PaiGowStats>;
using StatReporterThreeCardPoker =
    StatReporter<GameType::THREE_CARD_POKER, "StatReporterThreeCardPoker", BaseStatReporterPoker>;
using StatReportThreeCardHoldem =
    StatReporter<GameType::THREE_CARD_HOLDEM, "StatReportThreeCardHoldem", BaseStatReporterPoker>;
using StatReporterHighLow = StatReporter<GameType::HIGH_LOW, "StatReporterHighLow", HighLowStats>;
using StatReporterHorseRace = StatReporter<GameType::HORSE_RACE, "StatReporterHorseRace", BaseStatReporter>;
using StatReporterLetItRide = StatReporter<GameType::LET_IT_RIDE, "StatReporterLetItRide", BaseStatReporterPoker>;
using StatReportCasinoWar = StatReporter<GameType::WAR, "StatReportCasinoWar", CasinoWarStats>;
using StatReportMisStud = StatReporter<GameType::MIS_STUD, "StatReportMisStud", BaseStatReporterPoker>;
using StatReportSpanish21 = StatReporter<GameType::SPANISH21, "StatReportSpanish21", BlackjackStats>;
using StatReportCaribbeanBlackjack =
    StatReporter<GameType::CARIBBEAN_BLACKJACK, "StatReportCaribbeanBlackjack", BlackjackStats>;
using StatReporterBonusSix = StatReporter<GameType::BONUS_SIX, "StatReporterBonusSix", BonusSixStats>;
using StatReportStud5 = StatReporter<GameType::STUD5, "StatReportStud5", BaseStatReporterPoker>;
using StatReportOmahaPoker = StatReporter<GameType::OMAHA_POKER, "StatReportOmahaPoker", OmahaStats>;
using StatReporterRedDog = StatReporter<GameType::RED_DOG, "StatReporterRedDog", RedDogStats>;
using StatReporterVideoPoker = StatReporter<GameType::VIDEO_POKER, "StatReporterVideoPoker", VideoPokerStats>;
using StatReportUltimateTexasHoldem =
    StatReporter<GameType::ULTIMATE_TEXAS_HOLDEM, "StatReportUltimateTexasHoldem", StatReporterPokerTable>;
using StatReportHighCardFlush = StatReporter<GameType::HIGH_CARD_FLUSH, "StatReportHighCardFlush", FlushLengthStats>;
using StatReportLuckyLadyBlackjack =
    StatReporter<GameType::LUCKY_LADY_BLACKJACK, "StatReportLuckyLadyBlackjack", LuckyLadyStats>;
using StatReportThreeCardBlackjack =
    StatReporter<GameType::THREE_CARD_BLACKJACK, "StatReportThreeCardBlackjack", AcePlusStats>;
using StatReportCrazyFour = StatReporter<GameType::CRAZY_FOUR, "StatReportCrazyFour", BaseStatReporterPoker>;
using StatReportPokerWar = StatReporter<GameType::POKER_WAR, "StatReportPokerWar", BaseStatReporter>;
using StatReportRuvelle = StatReporter<GameType::RUVELLE, "StatReportRuvelle", BaseStatReporterPoker>;
using StatReportCrissCross = StatReporter<GameType::CRISS_CROSS_POKER, "StatReportCrissCross", FiveCardBonusStats>;
using StatReportFourCardPoker =
    StatReporter<GameType::FOUR_CARD_POKER, "StatReportFourCardPoker", BaseStatReporterPoker>;
using StatReportNineCardFortuneFlush =
    StatReporter<GameType::NINE_CARD_FORTUNE_FLUSH, "StatReportNineCardFortuneFlush", FlushLengthStats>;
using StatReporterThreeCardRummy =
    StatReporter<GameType::THREE_CARD_RUMMY, "StatReporterThreeCardRummy", BaseStatReporterPoker>;
