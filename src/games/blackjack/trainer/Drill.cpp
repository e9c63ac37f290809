#include "games/blackjack/trainer/Drill.h"

#include "cards/CardUtils.h"

namespace trainer {

static int RankOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}

// A card that counts `value`, 1 for an ace, in one of the first `suits` suits.
static int CardOf(int value, int suits, Random& random) {
  const int rankIndex = value == 10 ? random.Range(9, 13) : value - 1;
  return rankIndex * 4 + random.Range(0, suits);
}

// Two different values below an ace that make `total`, or two tens.
static std::pair<int, int> HardValues(int total, Random& random) {
  while (true) {
    const int low = random.Range(2, std::min(total, 10) - 2);
    const std::pair<int, int> values = total - low <= 10 ? std::pair(low, total - low) : std::pair(total - 10, 10);
    if (values.first != values.second || values.first == 10) return values;
  }
}

static Drill::Hand HardHand(int total, Random& random) {
  const auto [low, high] = HardValues(total, random);
  while (true) {
    const int first = CardOf(low, 3, random), second = CardOf(high, 3, random);
    if (RankOf(first) != RankOf(second)) return {first, second};
  }
}

static Drill::Hand PairHand(int value, int deck, Random& random) {
  const int first = CardOf(value, 3, random);
  while (true) {
    const int second = first / 4 * 4 + random.Range(0, 3);
    if (deck > 1 || first != second) return {first, second};
  }
}

Drill::Drill(const BlackjackTrainerCorrectAction& table, int surrenderKind, int deck, const HandKinds& kinds,
             Random& random)
    : _table(&table), _surrenderKind(surrenderKind) {
  // One hand against each dealer's card.
  const auto add = [&](const auto& makeHand) {
    for (int dealer = 1; dealer <= 10; ++dealer) {
      Hand hand = makeHand();
      hand.push_back(CardOf(dealer, 3, random));
      _hands.push_back(std::move(hand));
    }
  };
  if (kinds.hard)
    for (int total = 5; total <= 20; ++total) add([&] { return HardHand(total, random); });
  if (kinds.soft)
    for (int value = 2; value <= 9; ++value)
      add([&]() -> Hand {
        const int ace = CardOf(1, 4, random);
        return {ace, CardOf(value, 4, random)};
      });
  if (kinds.pair)
    for (int value = 1; value <= 10; ++value) add([&] { return PairHand(value, deck, random); });
}

const Drill::Hand& Drill::NextHand(Random& random) {
  _currentIndex = static_cast<size_t>(random.Range(0, static_cast<int>(_hands.size())));
  return _current = _hands[_currentIndex];
}

std::vector<BlackjackAction> Drill::GetListAction(const Hand& hand) const {
  std::vector<BlackjackAction> actions = {BlackjackAction::Stand, BlackjackAction::Hit, BlackjackAction::Double};
  if (RankOf(hand[0]) == RankOf(hand[1])) actions.push_back(BlackjackAction::Split);
  if (_surrenderKind != 0) actions.push_back(BlackjackAction::Surrender);
  return actions;
}

BlackjackAction Drill::GetCorrectAction(const Hand& hand) const {
  using enum BlackjackAction;
  // The best play, and what holds where it isn't offered.
  static constexpr std::pair<BlackjackAction, BlackjackAction> kPlays[] = {
      {Split, Split},   {Hit, Hit},         {Stand, Stand},     {Double, Hit}, {Double, Stand},
      {Surrender, Hit}, {Surrender, Split}, {Surrender, Stand}, {Stand, Stand}};
  const auto [best, other] = kPlays[static_cast<size_t>(_table->GetAction(hand, hand[2]))];
  const std::vector<BlackjackAction> offered = GetListAction(hand);
  return std::find(offered.begin(), offered.end(), best) != offered.end() ? best : other;
}

bool Drill::Answer(BlackjackAction action) {
  if (_current.empty() || action != GetCorrectAction(_current)) return false;
  _hands.erase(_hands.begin() + static_cast<std::ptrdiff_t>(_currentIndex));
  return true;
}

BlackjackTrainerPlayerHandKind Drill::KindOf(const Hand& hand) {
  using enum BlackjackTrainerPlayerHandKind;
  const int first = RankOf(hand[0]), second = RankOf(hand[1]);
  if (first == second) return Pair;
  const bool soft = std::max(first, second) == CardRankNumber::Ace && std::min(first, second) <= 9;
  return soft ? Soft : Hard;
}

std::string Drill::GetActionString(BlackjackAction action) {
  static constexpr const char* kNames[] = {"Split", "Hit", "Stand", "Double", "Surrender"};
  const auto index = static_cast<size_t>(action);
  return index < std::size(kNames) ? kNames[index] : "";
}

}  // namespace trainer
