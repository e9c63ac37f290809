#include "stats/panel/StatPages.h"

#include <algorithm>

#include "cards/HandText.h"
#include "stats/charts/ChartData.h"
#include "stats/records/StatController.h"

using enum GameType;

namespace {
// Adds rows to a page. A share counts over all rounds, or over those that weren't folded.
struct Writer {
  StatPage page;
  int64_t base = 0;

  void Share(const std::string& name, int count) { page.rows.push_back({.name = name, .count = count, .total = base}); }
  void Number(const std::string& name, int count) {
    page.rows.push_back({.name = name, .kind = StatRow::Number, .value = count});
  }
  void Money(const std::string& name, const Decimal& amount) {
    page.rows.push_back({.name = name, .kind = StatRow::Money, .value = amount});
  }

  void Blackjack(const BlackjackStats& record, bool hasSurrender = true) {
    Share("Blackjack: ", record.GetBlackjackCount());
    if (hasSurrender) Share("Surrender: ", record.GetSurrenderCount());
    Share("Busted: ", record.GetBusted());
  }
  void Flushes(const FlushLengthStats& record) {
    static constexpr const char* kNames[] = {"7 card flush", "6 card flush", "5 card flush", "4 card flush",
                                             "3 or less"};
    for (int i = 0; i < 5; ++i) Share(kNames[i], record.GetFlushCount(7 - i));
  }
  template <StatWrite kWrite>
  void Hands(GameType game, const HandTypeStats<kWrite>& record, int onePair, bool isHighestFirst) {
    using enum PokerHandType;
    std::vector<std::pair<PokerHandType, int>> hands = {{RoyalFlush, record.GetRoyalFlushCount()},
                                                        {StraightFlush, record.GetStraightFlushCount()},
                                                        {FourOfKind, record.GetFourOfKindCount()},
                                                        {FullHouse, record.GetFullHouseCount()},
                                                        {Flush, record.GetFlushCount()},
                                                        {Straight, record.GetStraightCount()},
                                                        {ThreeOfKind, record.GetThreeOfKindCount()},
                                                        {TwoPair, record.GetTwoPairCount()},
                                                        {OnePair, onePair}};
    if (!isHighestFirst) std::ranges::reverse(hands);
    for (const auto& [hand, count] : hands) Share(Utility::GetHandTypeString(hand, game), count);
  }
};

}  // namespace

// ---- the collection

static void AddCommonRows(Writer& page, GameType game, const BaseStatReporter& record) {
  const GameInfo& info = GameCatalogue::Of(game);
  page.base = ChartData::Total(WinLosePieType::TOTAL);
  page.Share("Hands: ", record.GetRound());
  page.base = record.GetRound();
  page.Share("Wins: ", record.GetWin());
  page.Share("Losses: ", record.GetLose());
  if (*info.page.push) page.Share(info.page.push + std::string(": "), record.GetDraw());
  if (*info.results.fold && info.page.hasFolds) page.Share("Folded: ", record.GetFold());
  page.Money("Biggest Win: ", record.GetBiggestWin());
}

static void AddRows(Writer& page, GameType game, int played) {
  using Stats = StatController;
  switch (game) {
    case BLACKJACK:
      return page.Blackjack(Stats::Blackjack());
    case SPANISH21:
      return page.Blackjack(Stats::Spanish21());
    case CARIBBEAN_BLACKJACK:
      return page.Blackjack(Stats::CaribbeanBlackjack(), false);
    case THREE_CARD_BLACKJACK:
      return page.Share("Blackjack: ", Stats::ThreeCardBlackjack().GetBlackjackCount());
    case BAN_LUCK:
      page.Share("Ban-Luck: ", Stats::BanLuck().GetBanLuckCount());
      page.Share("Ban-Ban: ", Stats::BanLuck().GetBanBanCount());
      page.Share("Five Dragon: ", Stats::BanLuck().GetFiveDragon());
      return page.Share("Busted: ", Stats::BanLuck().GetBusted());
    case STUD5:
      return page.Share("Folded: ", Stats::Stud5().GetFold());
    case TEXAS_HOLDEM:
      return page.Share("Folded: ", Stats::TexasHoldem().GetFold());
    case HIGH_LOW:
      return page.Number("Highest Streak: ", Stats::HighLow().GetHighestStreak());
    case VIDEO_POKER:
      return page.Hands(game, Stats::VideoPoker(), Stats::VideoPoker().GetJacksOrBetterCount(), false);
    case RED_DOG: {
      const RedDogStats& record = Stats::RedDog();
      page.Share("4+ spread win", record.GetSpreadCount(4));
      for (int spread = 3; spread > 0; --spread) {
        page.Share(std::to_string(spread) + " spread win", record.GetSpreadCount(spread));
      }
      return page.Share("3 cards match", record.Get3CardMatch());
    }
    case LUCKY_LADY_BLACKJACK: {
      const LuckyLadyStats& record = Stats::LuckyLadyBlackjack();
      page.Share("Blackjack: ", record.GetBlackjackCount());
      page.Share("Busted: ", record.GetBusted());
      page.Share("Surrender: ", record.GetSurrenderCount());
      page.Share("Queen hearts & dealer BJ", record.GetQheartDealerBJCount());
      page.Share("Queen hearts", record.GetQheartCount());
      page.Share("Matched 20", record.GetMatch20Count());
      page.Share("Suited 20", record.GetSuit20Count());
      return page.Share("Unsuited 20", record.GetUnSuit20Count());
    }
    case WAR:
      page.Share("Surrender: ", Stats::CasinoWar().GetSurrenderCount());
      return page.Share("Tie: ", Stats::CasinoWar().GetTieCount());
    // Folded hands are counted as well.
    case HIGH_CARD_FLUSH:
      return page.Flushes(Stats::HighCardFlush());
    case ULTIMATE_TEXAS_HOLDEM: {
      const StatReporterPokerTable& record = Stats::UltimateTexasHoldem();
      page.Hands(game, record, record.GetOnePairCount(), true);
      return page.Share(Utility::GetHandTypeString(PokerHandType::Highcard, game), record.GetHighCardCount());
    }
    default:
      break;
  }
  page.base = played;
  switch (game) {
    case MIS_STUD:
      return page.Share("Royal Flush count: ", Stats::MisStud().GetRoyalFlushCount());
    case BONUS_SIX:
      page.Share("Insurrance: ", Stats::BonusSix().GetInsurrance());
      return page.Share("Royal Flush count: ", Stats::BonusSix().GetRoyalFlushCount());
    case NINE_CARD_FORTUNE_FLUSH:
      return page.Flushes(Stats::NineCardFortuneFlush());
    default:
      return;
  }
}

StatPage StatPages::OfCollection(GameType game) {
  const BaseStatReporter& record = Utility::GetStatReporterFromGameType(game);
  Writer page;
  if (game == SICBO) {
    page.Number("Hands: ", record.GetRound());
    page.Money("Biggest Bet: ", StatController::Sicbo().GetBiggestBet());
    page.Money("Biggest Win: ", record.GetBiggestWin());
    return page.page;
  }
  AddCommonRows(page, game, record);
  AddRows(page, game, record.GetRound() - record.GetFold());
  page.page.hasBestHand = GameCatalogue::Of(game).page.hasBestHand;
  return page.page;
}

// ---- one game alone

static void AddEditionRows(Writer& page, GameType game, const BaseStatReporter& record) {
  using Stats = StatController;
  const int played = record.GetRound() - record.GetFold();
  switch (game) {
    case BLACKJACK:
      return page.Blackjack(Stats::Blackjack());
    case SPANISH21:
      return page.Blackjack(Stats::Spanish21());
    case BAN_LUCK:
      page.Share("Busted: ", Stats::BanLuck().GetBusted());
      page.Share("Ban-Luck: ", Stats::BanLuck().GetBanLuckCount());
      page.Share("Ban-Ban: ", Stats::BanLuck().GetBanBanCount());
      return page.Share("Five Dragon: ", Stats::BanLuck().GetFiveDragon());
    case TEXAS_HOLDEM:
      page.Share("Fold: ", record.GetFold());
      page.Share("Royal Flush: ", Stats::TexasHoldem().GetRoyalFlushCount());
      return page.Money("Biggest Win: ", record.GetBiggestWin());
    case OMAHA_POKER:
      page.Share("Fold: ", record.GetFold());
      page.Share("Royal Flush: ", Stats::OmahaPoker().GetRoyalFlushCount());
      page.Share("Low Hand Count: ", Stats::OmahaPoker().GetLowHandCount());
      return page.Money("Biggest Win: ", record.GetBiggestWin());
    case PAI_GOW_POKER: {
      const PaiGowStats& hands = Stats::PaiGowPoker();
      page.Share("Natural 7 cards SF", hands.GetNaturalSFCount());
      page.Share("Royal Flush RM", hands.GetRoyalFlushRMCount());
      page.Share("Wild 7 cards SF", hands.GetWildSFCount());
      page.Share("5 Aces", hands.GetFiveAcesCount());
      return page.Share("Royal Flush: ", hands.GetRoyalFlushCount());
    }
    case HIGH_LOW:
      return page.Number("Highest Streak: ", Stats::HighLow().GetHighestStreak());
    case VIDEO_POKER:
      return page.Hands(game, Stats::VideoPoker(), Stats::VideoPoker().GetJacksOrBetterCount(), true);
    case HIGH_CARD_FLUSH:
      return page.Flushes(Stats::HighCardFlush());
    case ULTIMATE_TEXAS_HOLDEM:
      return page.Hands(game, Stats::UltimateTexasHoldem(), Stats::UltimateTexasHoldem().GetOnePairCount(), true);
    case CRISS_CROSS_POKER: {
      const FiveCardBonusStats& bonus = Stats::CrissCrossPoker();
      page.page.rows.push_back({.name = "5 Card Bonus", .kind = StatRow::Heading});
      page.base = bonus.GetRound5Card();
      page.Number("Hands: ", bonus.GetRound5Card());
      page.Share("Wins: ", bonus.GetWin5Card());
      page.Share("Losses: ", bonus.GetLose5Card());
      return page.Money("Biggest win: ", bonus.GetBiggestWin5Card());
    }
    default:
      break;
  }
  page.base = played;
  if (game == MIS_STUD) page.Share("Royal Flush: ", Stats::MisStud().GetRoyalFlushCount());
  if (game == NINE_CARD_FORTUNE_FLUSH) page.Flushes(Stats::NineCardFortuneFlush());
}

StatPage StatPages::OfEdition(GameType game) {
  StatController::CheckStats(game);
  const BaseStatReporter& record = Utility::GetStatReporterFromGameType(game);
  Writer page;
  page.base = record.GetRound();
  page.Number(game == RUVELLE ? "Bets: " : "Hands: ", record.GetRound());
  page.Share("Wins: ", record.GetWin());
  page.Share("Losses: ", record.GetLose());
  const GameInfo& info = GameCatalogue::Of(game);
  if (*info.page.push) page.Share(game == BACCARAT ? "Tie: " : "Pushes: ", record.GetDraw());
  if (*info.results.fold && info.page.hasFolds) page.Share("Fold: ", record.GetFold());
  page.Money("Biggest win: ", record.GetBiggestWin());
  page.Money("Biggest lose: ", record.GetBiggestLose());
  AddEditionRows(page, game, record);
  page.page.hasBestHand = info.page.hasBestHand;
  page.page.hasLowestHand = game == OMAHA_POKER;
  return page.page;
}
