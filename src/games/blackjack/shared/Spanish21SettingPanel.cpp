/*
 * Builds the tabs from lists of text, storage key and pointer. The pointers given here lead to
 * members of this panel, so a choice lands straight in _rules or in a flag, and Rules and
 * IsOffered answer from there. The constructor adds the tabs, and Choice notes the pay tables on
 * the way; Init then reads the stored tables back, lets the base class set up and shows the pays.
 * Whether something is offered is mostly a function, not a value, because it depends on the
 * variant at the time of asking.
 */
#include "games/blackjack/shared/Spanish21SettingPanel.h"

#include "games/blackjack/shared/BlackjackPayoutPanelController.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace blackjack {

using enum BlackjackVariant;
using namespace PlayerPrefKey;

namespace {
// In the order of BlackjackVariant: the constructor joins text i to the title in kVariants[i], so
// a new variant needs its text at the same place in this list.
constexpr const char* kVariantRules[] = {
    "The decks have no tens. Your 21 always wins, and your blackjack beats the dealer's. Unless you doubled, a 21 of "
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

// 0 isn't a share of the shoe but means that every card comes from a full one, so it has words of
// its own; 25 reads "After 25%".
std::string ShuffleText(int percent) {
  return percent == 0 ? "After each hand" : "After " + std::to_string(percent) + "%";
}
std::string RedoubleText(int count) {
  return count == 0 ? "No" : count == 1 ? "1 time" : std::to_string(count) + " times";
}

// Turns the pay tables on their side: they are stored by table and then by kind, but a row shows
// one kind across all tables. The number beside each name is the index into a table and isn't
// checked, so it must be below Kinds.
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

// The list is copied into a vector because the array behind an initializer_list is gone by the
// time the function is called. Without variants the answer is yes, whatever the list says.
std::function<bool()> Spanish21SettingPanel::In(std::initializer_list<BlackjackVariant> variants) const {
  return
      [this, offered = std::vector(variants)] { return !IsVariants() || std::ranges::count(offered, Variant()) > 0; };
}

// The mode is set before the tabs are built, as their keys and defaults depend on it. Lucky Lady
// gets no tab of side bets, and only the table of variants gets the list of variants.
Spanish21SettingPanel::Spanish21SettingPanel(Mode mode) : _mode(mode) {
  AddTableTab();
  if (mode != Mode::LuckyLady) AddSideBetTab();
  if (!IsVariants()) return;
  std::vector<TabText> variants;
  for (size_t i = 0; i < kVariants.size(); ++i) variants.push_back({kVariants[i].title, kVariantRules[i]});
  SetVariants(std::move(variants));
}

void Spanish21SettingPanel::AddTableTab() {
  const auto isNotThreeCards = [this] { return Variant() != ThreeCardBlackjack; };
  // Copies the check above instead of referring to it, since the options keep this function after
  // AddTableTab has returned.
  const auto isNeither = [=, this] { return _mode != Mode::LuckyLady && isNotThreeCards(); };
  // For these three kVariants fixes neither the number of decks nor the soft 17, so what the
  // player picks takes effect.
  const auto hasOwnHouse = In({Standard, DoubleExposure, BlackjackSwitch});
  const Option afterSplit{"Double after split", BlackjackDoubleAfterSplit, &_rules.isDoubleAfterSplit, false};
  // Takes the place of "Double after split" at the table of variants; only one of the two gets
  // into the list.
  const Option rescue{.text = "Double rescue",
                      .key = Spanish21DoubleRescue,
                      .value = &_rules.isDoubleRescue,
                      .isOffered = In({Standard})};
  std::vector<Option> options = {
      {.text = "Dealer hits soft 17",
       .key = Key(BlackjackHit17, Spanish21Hit17),
       .value = &_rules.isHit17,
       .byDefault = false,
       .isOffered = hasOwnHouse},
      {.text = "Split any two tens",
       .key = Spanish21SplitAny10,
       .value = &_rules.isSplitAny10,
       .byDefault = false,
       .isOffered = [this] { return Variant() != ThreeCardBlackjack && Variant() != Caribbean21; }},
      IsVariants() ? rescue : afterSplit,
      {.text = "Always show dealer's card",
       .key = Key(BlackjackAlwayShowDealerCard, Spanish21AlwayShowDealerCard),
       .value = &_enableAlwaysShowDealerCards,
       .byDefault = false,
       .isOffered = isNeither},
      Jackpot(),
      AutoRebetOption()};
  // A variant with decks of its own overrules the number chosen here, in HouseRules::For: the
  // Three Card variant plays with 1, which this range of 2 to 8 doesn't even offer. The redoubles
  // start at 2 with variants and at 0 without, where a hand can be doubled once.
  AddTab({.name = "TABLE",
          .options = std::move(options),
          .numbers = {{.text = "Decks",
                       .key = Key(BlackjackDeckCount, Spanish21DeckCount),
                       .value = &_rules.deckCount,
                       .byDefault = 6,
                       .range = {2, 8},
                       .isOffered = hasOwnHouse},
                      {.text = "New shoe",
                       .key = Key(BlackjackShuffleMode, Spanish21ShuffleMode),
                       .value = &_rules.shufflePoint,
                       .byDefault = 25,
                       .range = {0, 100, 5, ShuffleText},
                       .isOffered = isNotThreeCards},
                      {.text = "Redoubles",
                       .key = Key(BlackjackRedoubleCount, Spanish21RedoubleCount),
                       .value = &_rules.redoubleCount,
                       .byDefault = IsVariants() ? 2 : 0,
                       .range = {0, 4, 1, RedoubleText},
                       .isOffered = isNeither}}});
}

void Spanish21SettingPanel::AddSideBetTab() {
  using enum BlackjackMatchTheDealerKind;
  // Part of the keys below, so that games with different names remember their own side bets and
  // pay tables.
  const std::string game = Utility::GetGameName();
  const auto hasMatch = [this] { return HasMatchTheDealer(Variant()); };
  std::vector<Option> bets = {{.text = "Match Up",
                               .key = Key(BlackjackEnableMatchDealer, Spanish21EnableMatchDealer),
                               .value = &_enableMatchDealerUp,
                               .isOffered = hasMatch},
                              {.text = "Match Down",
                               .key = Key(BlackjackEnableMatchDealerDown, Spanish21EnableMatchDealerDown),
                               .value = &_enableMatchDealerDown,
                               .isOffered = hasMatch},
                              {"21+3", game + SideBet213, &_enable213},
                              {"Any Pair", game + SideBetAnyPair, &_enableAnyPair},
                              {"Hot 3", game + SideBetHot3, &_enableHot3}};
  // A row finds its pays by the kind's number, not by its place in the list, so rows can be put in
  // another order without changing what they pay.
  std::vector<PayTableCards::Choice> pays = {
      Choice("Match pays",
             Rows(kMatchDealerPays, {{"2 suited", static_cast<int>(DOUBLE_SUITED)},
                                     {"1 suited, 1 not", static_cast<int>(SUITED_NON_SUITED)},
                                     {"1 suited", static_cast<int>(SUITED)},
                                     {"2 not suited", static_cast<int>(DOUBLE_NON_SUITED)},
                                     {"1 not suited", static_cast<int>(NON_SUITED)}}),
             {MatchTheDealerSideBetTable + game, &_rules.pays.matchDealer, kMatchDealerPays.size()}),
      Choice("Any Pair pays", Rows(kAnyPairPays, {{"Suited pair", 0}, {"Pair", 1}}),
             {AnyPairSideBetTable + game, &_rules.pays.anyPair, kAnyPairPays.size()})};
  // Choice sets no condition, so it's added afterwards. It goes by position: the match table has
  // to stay first in the list.
  pays[0].isOffered = hasMatch;
  // These bets exist only at the table of variants, and there each belongs to a single variant, so
  // both the table and the current variant are checked.
  if (IsVariants()) {
    bets.push_back(
        {.text = "Ace Plus", .key = Spanish21AcePlus, .value = &_enableAcePlus, .isOffered = In({ThreeCardBlackjack})});
    bets.push_back(
        {.text = "Bonus 16", .key = Spanish21Bonus16, .value = &_enableBonus16, .isOffered = In({DoubleUp})});
    // The kind is the number of cards here, so the rows use the indexes 2 to 6, and 6 stands for
    // longer hands too.
    pays.push_back(Choice(
        "Bonus 16 pays",
        Rows(kBonus16Pays, {{"6 cards or more", 6}, {"5 cards", 5}, {"4 cards", 4}, {"3 cards", 3}, {"2 cards", 2}}),
        {Bonus16SideBetTable + game, &_rules.pays.bonus16, kBonus16Pays.size()}));
    pays.back().isOffered = In({DoubleUp});
  }
  AddTab("SIDE BETS", std::move(bets), std::move(pays));
}

// Besides making the choice, this notes the table for Init, which restores only what has passed
// through here. Both functions work through the pointer into _rules.pays, so the panel has to
// outlive the choice it returns.
PayTableCards::Choice Spanish21SettingPanel::Choice(std::string heading, std::vector<PayTableCards::Row> rows,
                                                    PayTable table) {
  _payTables.push_back(table);
  return {std::move(heading), std::move(rows), [chosen = table.chosen] { return *chosen; },
          [this, table](int picked) {
            *table.chosen = picked;
            // Saved as soon as it is picked, under the key that Init reads.
            MyPlayerDataSaver::SetInt(table.key, picked);
            PaysChanged();
          }};
}

void Spanish21SettingPanel::Init() {
  // The first table is the default, and the bounds are the valid indexes: with three tables, 0 to
  // 2. This precedes the base class's Init, so the choices are in _rules.pays before anything
  // there can ask for them.
  for (const PayTable& table : _payTables) {
    *table.chosen = MyPlayerDataSaver::GetInt(table.key, 0, 0, static_cast<int>(table.count) - 1);
  }
  BaseSettingPanel::Init();
  ShowPays();
}

void Spanish21SettingPanel::ShowPays() {
  // The pointer is null until somebody sets it; until then there is nobody to tell.
  if (payTable) payTable->ShowPays(_rules.pays);
}

HouseRules Spanish21SettingPanel::Rules() const {
  // The result is a copy, and For changes only that. Six decks chosen for Spanish 21 are still six
  // after a game of the Three Card variant, which played with one.
  return IsVariants() ? _rules.For(Variant()) : _rules;
}

// ---- side bets

bool Spanish21SettingPanel::IsOffered(Spanish21BetingPhase bet) const {
  // The flags keep the player's wish even when the variant lacks the bet, so a bet that depends on
  // the variant needs both checks.
  const bool isMatch = HasMatchTheDealer(Variant());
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
    // A bet without a case above counts as not offered, so a new one has to be added here as well
    // as to the tab.
    default:
      return false;
  }
}

// The spots hold on to this panel and to `pays`, so both must outlive them. Ace Plus and Bonus 16
// aren't in the list, as they belong to one variant each.
std::vector<FamilyBetSpot> Spanish21SettingPanel::FamilyBets(BlackjackPayoutPanelController* pays) const {
  using enum Spanish21BetingPhase;
  struct {
    Spanish21BetingPhase phase;
    const char* name;
    Vec2 at;
  } const kBets[] = {
      {MatchDealerUp, "Match Up", kLeftOfDealer},
      {MatchDealerDown, "Match Down", kRightOfDealer},
      {SideBet213, "21+3", kRowOfBets[0]},
      {SideBetAnyPair, "Any Pair", kRowOfBets[1]},
      {Hot3, "Hot 3", kRowOfBets[2]},
  };
  std::vector<FamilyBetSpot> spots;
  for (const auto& bet : kBets) {
    // The phase is copied into both functions because kBets is gone when they run. IsOffered is
    // asked anew each time, so a changed option or variant shows without building the spots again.
    spots.push_back({.phase = bet.phase,
                     .name = bet.name,
                     .at = bet.at,
                     .isOffered = [this, phase = bet.phase] { return IsOffered(phase); },
                     .showPays = [pays, phase = bet.phase] { pays->ScrollToBet(phase); }});
  }
  return spots;
}

}  // namespace blackjack
