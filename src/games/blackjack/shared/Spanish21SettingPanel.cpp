#include "games/blackjack/shared/Spanish21SettingPanel.h"

#include "app/sound/SoundManager.h"
#include "games/blackjack/shared/BlackjackPayoutPanelController.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace blackjack {

using enum BlackjackVariant;
namespace Key = PlayerPrefKey;

namespace {
constexpr const char* kVariantRules[] = {
    "The packs have no tens. Your 21 always wins, and your blackjack beats the dealer's. Unless you doubled, a 21 of "
    "five or more cards, 6-7-8 or 7-7-7 wins more than its stake. Double on any number of cards, and then again.",
    "The house pays when you double two cards that make 9, 10 or 11, and when you split a pair below tens. If such a "
    "bet wins, you get its win. The dealer's 22 is a push, but not for a hand that went over.",
    "Three cards each, of which the best two or all of them count. Fold, or raise by your ante. The dealer plays with "
    "17 or more; otherwise your bets come back, and a blackjack wins the ante.",
    "A dealer who shows a ten-value card and has 20 or a blackjack of one suit takes new cards. The dealer's 22 is a "
    "push, but not for a hand that went over. Split aces get one card each.",
    "With two cards you may double your bet without taking another. The dealer stands on 16, which is a push against "
    "all hands but 21. Any other tie returns your stake, but not what you doubled it by. Split aces get one card each.",
    "Both cards of the dealer lie open. Ties lose, and a blackjack pays 1 to 1. Only two blackjacks are a push.",
    "Aces count 1, and there is no blackjack. An ace with two ten-value cards is a Caribbean 21, which pays 3 to 2 if "
    "you haven't split. Any two cards may be split. Ties lose. Against an ace you may insure with up to half of your "
    "bets: a Caribbean 21 of the dealer pays 9 to 1.",
    "Against a dealer who shows 7 to ace, a hand that went over stays in play: it wins when the dealer ends with 23 or "
    "more. For all other hands the dealer's 22 is a push.",
    "Two hands with equal bets. Before you play them you may switch their second cards; an ace and a ten then make 21, "
    "but no blackjack. A blackjack pays 1 to 1, and the dealer's 22 is a push.",
};

std::string ShuffleText(int percent) {
  return percent == 0 ? "After each hand" : "After " + std::to_string(percent) + "% cards";
}
std::string RedoubleText(int count) {
  return count == 0 ? "No" : count == 1 ? "1 time" : std::to_string(count) + " times";
}

template <size_t Kinds, size_t Tables>
std::vector<PayTableCards::Row> Rows(const std::array<std::array<int, Kinds>, Tables>& pays,
                                     const std::vector<std::pair<const char*, int>>& kinds) {
  std::vector<PayTableCards::Row> rows;
  for (const auto& [name, kind] : kinds) {
    rows.push_back({name, {}});
    for (const auto& table : pays) rows.back().pays.push_back(table[static_cast<size_t>(kind)]);
  }
  return rows;
}
}  // namespace

std::function<bool()> Spanish21SettingPanel::In(std::initializer_list<BlackjackVariant> variants) const {
  return [this, offered = std::vector(variants)] {
    return _mode != Mode::Variants || std::ranges::count(offered, Variant()) > 0;
  };
}

Spanish21SettingPanel::Spanish21SettingPanel(Mode mode) : _mode(mode) {
  const bool isVariants = mode == Mode::Variants;
  const std::string game = Utility::GetGameName();
  // The same options under other keys.
  const auto key = [=](const char* blackjack, const char* variants) { return isVariants ? variants : blackjack; };
  const auto notThree = [this] { return Variant() != ThreeCardBlackjack; };
  const auto chosenHouse = In({Standard, DoubleExposure, BlackjackSwitch});
  const auto never = [] { return false; };

  std::vector<Option> table = {
      {"Dealer hits soft 17", key(Key::BlackjackHit17, Key::Spanish21Hit17), &_rules.isHit17, false, {}, chosenHouse},
      {"Split any two tens",
       Key::Spanish21SplitAny10,
       &_rules.isSplitAny10,
       false,
       {},
       [this] { return Variant() != ThreeCardBlackjack && Variant() != Caribbean21; }},
  };
  if (isVariants) {
    table.push_back({"Double rescue", Key::Spanish21DoubleRescue, &_rules.isDoubleRescue, true, {}, In({Standard})});
  } else {
    table.push_back({"Double after split", Key::BlackjackDoubleAfterSplit, &_rules.isDoubleAfterSplit, false});
  }
  table.push_back({"Always show dealer's card",
                   key(Key::BlackjackAlwayShowDealerCard, Key::Spanish21AlwayShowDealerCard),
                   &_enableAlwaysShowDealerCards,
                   false,
                   {},
                   mode == Mode::LuckyLady ? never : std::function<bool()>(notThree)});
  table.push_back(Jackpot());
  table.push_back(AutoRebetOption());
  AddTab("TABLE", std::move(table), {},
         {{"Decks", key(Key::BlackjackDeckCount, Key::Spanish21DeckCount), &_rules.deckCount, 6, {2, 8}, chosenHouse},
          {"New shoe",
           key(Key::BlackjackShuffleMode, Key::Spanish21ShuffleMode),
           &_rules.shufflePoint,
           25,
           {0, 90, 5, ShuffleText},
           notThree},
          {"Redoubles",
           key(Key::BlackjackRedoubleCount, Key::Spanish21RedoubleCount),
           &_rules.redoubleCount,
           isVariants ? 2 : 0,
           {0, 4, 1, RedoubleText},
           mode == Mode::LuckyLady ? never : std::function<bool()>(notThree)}});

  if (mode != Mode::LuckyLady) {
    std::vector<Option> bets = {
        {"Match the Dealer, up card",
         key(Key::BlackjackEnableMatchDealer, Key::Spanish21EnableMatchDealer),
         &_enableMatchDealerUp,
         true,
         {},
         notThree},
        {"Match the Dealer, hole card",
         key(Key::BlackjackEnableMatchDealerDown, Key::Spanish21EnableMatchDealerDown),
         &_enableMatchDealerDown,
         true,
         {},
         notThree},
        {"21+3", game + Key::SideBet213, &_enable213},
        {"Any Pair", game + Key::SideBetAnyPair, &_enableAnyPair},
        {"Hot 3", game + Key::SideBetHot3, &_enableHot3},
    };
    if (isVariants) {
      bets.push_back({"Ace Plus", Key::Spanish21AcePlus, &_enableAcePlus, true, {}, In({ThreeCardBlackjack})});
      bets.push_back({"Bonus 16", Key::Spanish21Bonus16, &_enableBonus16, true, {}, In({DoubleUp})});
    }
    using enum BlackjackMatchTheDealerKind;
    std::vector<PayTableCards::Choice> pays = {
        Choice("Match pays",
               Rows(kMatchDealerPays, {{"2 suited", static_cast<int>(DOUBLE_SUITED)},
                                       {"1 suited, 1 not", static_cast<int>(SUITED_NON_SUITED)},
                                       {"1 suited", static_cast<int>(SUITED)},
                                       {"2 not suited", static_cast<int>(DOUBLE_NON_SUITED)},
                                       {"1 not suited", static_cast<int>(NON_SUITED)}}),
               {Key::MatchTheDealerSideBetTable + game, &_rules.pays.matchDealer, kMatchDealerPays.size()}),
        Choice("Any Pair pays", Rows(kAnyPairPays, {{"Suited pair", 0}, {"Pair", 1}}),
               {Key::AnyPairSideBetTable + game, &_rules.pays.anyPair, kAnyPairPays.size()})};
    if (isVariants) {
      pays.push_back(Choice(
          "Bonus 16 pays",
          Rows(kBonus16Pays, {{"6 cards or more", 6}, {"5 cards", 5}, {"4 cards", 4}, {"3 cards", 3}, {"2 cards", 2}}),
          {Key::Bonus16SideBetTable + game, &_rules.pays.bonus16, kBonus16Pays.size()}));
    }
    AddTab("SIDE BETS", std::move(bets), std::move(pays));
  }
  if (!isVariants) return;
  std::vector<TabText> variants;
  for (size_t i = 0; i < kVariants.size(); ++i) variants.push_back({kVariants[i].title, kVariantRules[i]});
  SetVariants(std::move(variants));
}

PayTableCards::Choice Spanish21SettingPanel::Choice(std::string heading, std::vector<PayTableCards::Row> rows,
                                                    PayTable table) {
  _payTables.push_back(table);
  return {std::move(heading), std::move(rows), [chosen = table.chosen] { return *chosen; },
          [this, table](int picked) {
            SoundManager::PlayButtonTapSound();
            *table.chosen = picked;
            MyPlayerDataSaver::SetInt(table.key, picked);
            PaysChanged();
          }};
}

void Spanish21SettingPanel::Init() {
  for (const PayTable& table : _payTables) {
    const int stored = MyPlayerDataSaver::GetInt(table.key, 0);
    *table.chosen = stored >= 0 && stored < static_cast<int>(table.count) ? stored : 0;
  }
  BaseSettingPanel::Init();
  ShowPays();
}

void Spanish21SettingPanel::ShowPays() {
  if (payTable) payTable->ShowPays(_rules.pays);
}

HouseRules Spanish21SettingPanel::Rules() const {
  return _mode == Mode::Variants ? _rules.For(Variant()) : _rules;
}

void Spanish21SettingPanel::ExecuteChangeVariant() {
  BaseSettingPanel::ExecuteChangeVariant();
  if (onVariant) onVariant(Variant());
}

// ---- side bets

bool Spanish21SettingPanel::IsOffered(Spanish21BetingPhase bet) const {
  const bool isMatch = Variant() != ThreeCardBlackjack && Variant() != DoubleUp;
  switch (bet) {
    case Spanish21BetingPhase::MatchDealerUp:
      return isMatch && _enableMatchDealerUp;
    case Spanish21BetingPhase::MatchDealerDown:
      return isMatch && _enableMatchDealerDown;
    case Spanish21BetingPhase::SideBet213:
      return _enable213;
    case Spanish21BetingPhase::SideBetAnyPair:
      return _enableAnyPair;
    case Spanish21BetingPhase::Hot3:
      return _enableHot3;
    case Spanish21BetingPhase::AcePlus:
      return Variant() == ThreeCardBlackjack && _enableAcePlus;
    case Spanish21BetingPhase::Bonus16:
      return Variant() == DoubleUp && _enableBonus16;
    default:
      return false;
  }
}

std::vector<FamilyBetSpot> Spanish21SettingPanel::FamilyBets(BlackjackPayoutPanelController* pays) const {
  using enum Spanish21BetingPhase;
  struct {
    Spanish21BetingPhase phase;
    const char* name;
    Vec2 at;
    int keptAs;
  } const kBets[] = {
      {MatchDealerUp, "Match Up", kLeftOfDealer, 1},
      {MatchDealerDown, "Match Down", kRightOfDealer, 2},
      {SideBet213, "21+3", kRowOfBets[0], 3},
      {SideBetAnyPair, "Any Pair", kRowOfBets[1], 4},
      {Hot3, "Hot 3", kRowOfBets[2], 5},
  };
  std::vector<FamilyBetSpot> spots;
  for (const auto& bet : kBets) {
    spots.push_back({.phase = bet.phase,
                     .name = bet.name,
                     .at = bet.at,
                     .keptAs = bet.keptAs,
                     .isOffered = [this, phase = bet.phase] { return IsOffered(phase); },
                     .showPays = [pays, phase = bet.phase] { pays->ScrollToBet(phase); }});
  }
  return spots;
}

}  // namespace blackjack
