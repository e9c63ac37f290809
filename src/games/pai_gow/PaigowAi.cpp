#include "games/pai_gow/PaigowAi.h"

#include <algorithm>
#include <optional>

#include "cards/CardHandRank.h"
#include "cards/CardHandRanker.h"
#include "cards/HandText.h"

namespace pai_gow {
namespace {

constexpr int kJoker = CardRankNumber::Joker, kAce = CardRankNumber::Ace;

// Two places of the seven.
using Front = std::array<size_t, 2>;
using Rules = std::vector<PaigowAi::Rule>;

// ---- all ways to split the cards

struct Split {
  Front front{};
  Worth low, high;

  // A better front or, behind one as good, a better back.
  bool Beats(const Split& other) const {
    return low.Beats(other.low) || (!other.low.Beats(low) && high.Beats(other.high));
  }
  Ids Back(const Ids& dealt) const {
    Ids back = dealt;
    back.erase(back.begin() + static_cast<long>(std::max(front[0], front[1])));
    back.erase(back.begin() + static_cast<long>(std::min(front[0], front[1])));
    return back;
  }
};

Split SplitAt(const Ids& dealt, const Front& front) {
  Split split{.front = front, .low = PaigowHands::WorthOf({dealt[front[0]], dealt[front[1]]}), .high = {}};
  split.high = PaigowHands::WorthOf(split.Back(dealt));
  return split;
}

// The best legal one with at least this hand in the back. `next` is the second best, if there are two.
std::optional<Split> BestSplit(const Ids& dealt, int lowestRank, std::optional<Split>* next = nullptr) {
  std::optional<Split> best;
  for (size_t one = 0; one < dealt.size(); ++one) {
    for (size_t other = one + 1; other < dealt.size(); ++other) {
      const Split split = SplitAt(dealt, {one, other});
      if (split.high.rank < lowestRank || !PaigowHands::IsQualified(split.high, split.low)) continue;
      const bool isBest = !best || split.Beats(*best);
      if (next && isBest) *next = best;
      if (next && !isBest && (!*next || split.Beats(**next))) *next = split;
      if (isBest) best = split;
    }
  }
  return best;
}

// ---- reading the tables

// Chooses the front hand by the rules of one way, and notes them. It looks at the ranks alone, the joker being an ace.
class Chooser {
 public:
  Chooser(PaiGowAiType type, const Ids& dealt, Rules& rules) : _way(HouseWay::Of(type)), _dealt(dealt), _rules(rules) {}

  Front Choose(PokerHandType type);

 private:
  Front HighCard();
  Front OnePair();
  Front ThreeOfKind();
  Front TwoPairs(int higher, int lower);
  Front ThreePairs();
  Front FourOfKind();
  Front FullHouse();
  Front FiveAces();
  Front CompleteHand();

  int RankAt(size_t place) const { return CardUtils::GetCardRankNumber(_dealt[place], true, true); }
  // With the joker as the card that it makes the best hand with.
  int PlayedRankAt(size_t place) const {
    return _dealt[place] == kJoker ? CardUtils::GetCardRankNumber(_joker, true, true) : RankAt(place);
  }
  // Ranks held so many times, the highest first.
  std::vector<int> Held(int times) const;
  // The cards of other ranks than these, the highest first.
  std::vector<int> Beside(const std::vector<int>& ranks) const;
  static Others OthersOf(const std::vector<int>& ranks, int four = 0);
  // Two cards of these ranks. A joker stays in the back when it can.
  Front Take(int rank0, int rank1) const;
  Front TakeFirst(const std::vector<int>& ranks) const { return Take(ranks[0], ranks[1]); }
  void Note(const std::string& name, const char* text) { _rules.push_back({name, text}); }
  void Note(const SharedRule& rule) { Note(rule.name, rule.text); }

  const HouseWay& _way;
  const Ids& _dealt;
  const int _joker = PaigowHands::JokerCard(_dealt);
  Rules& _rules;
};

std::vector<int> Chooser::Held(int times) const {
  std::vector<int> ranks;
  for (int rank = kAce; rank >= CardRankNumber::Two; --rank) {
    int count = 0;
    for (size_t i = 0; i < _dealt.size(); ++i) count += RankAt(i) == rank;
    if (count == times) ranks.push_back(rank);
  }
  return ranks;
}

std::vector<int> Chooser::Beside(const std::vector<int>& ranks) const {
  std::vector<int> others;
  for (size_t i = 0; i < _dealt.size(); ++i) {
    if (std::ranges::find(ranks, RankAt(i)) == ranks.end()) others.push_back(RankAt(i));
  }
  std::ranges::sort(others, std::greater());
  return others;
}

Others Chooser::OthersOf(const std::vector<int>& ranks, int four) {
  const auto at = [&](size_t i) { return i < ranks.size() ? ranks[i] : 0; };
  return {at(0), at(1), at(2), four};
}

Front Chooser::Take(int rank0, int rank1) const {
  const auto find = [this](int rank, size_t taken) {
    size_t found = _dealt.size();
    for (size_t i = 0; i < _dealt.size(); ++i) {
      if (i == taken || RankAt(i) != rank) continue;
      if (_dealt[i] != kJoker) return i;
      found = i;
    }
    return found;
  };
  const size_t first = find(rank0, _dealt.size());
  return {first, find(rank1, first)};
}

Front Chooser::Choose(PokerHandType type) {
  switch (type) {
    case PokerHandType::Highcard:
      return HighCard();
    case PokerHandType::OnePair:
      return OnePair();
    case PokerHandType::TwoPair: {
      const std::vector<int> pairs = Held(2);
      return pairs.size() == 3 ? ThreePairs() : TwoPairs(pairs[0], pairs[1]);
    }
    case PokerHandType::ThreeOfKind:
      return ThreeOfKind();
    case PokerHandType::FullHouse:
      return FullHouse();
    case PokerHandType::FourOfKind:
      return FourOfKind();
    case PokerHandType::FiveAce:
      return FiveAces();
    default:
      return CompleteHand();
  }
}

Front Chooser::HighCard() {
  Note(SharedRule::kHighCard);
  const std::vector<int> ranks = Beside({});
  return Take(ranks[1], ranks[2]);
}

Front Chooser::OnePair() {
  Note(SharedRule::kOnePair);
  return TakeFirst(Beside(Held(2)));
}

Front Chooser::ThreeOfKind() {
  Note(SharedRule::kThreeOfKind);
  const std::vector<int> three = Held(3), others = Beside(three);
  return three[0] == kAce ? Take(kAce, others[0]) : TakeFirst(others);
}

Front Chooser::TwoPairs(int higher, int lower) {
  std::vector<size_t> singles;
  for (size_t place = 0; place < _dealt.size(); ++place) {
    if (RankAt(place) != higher && RankAt(place) != lower) singles.push_back(place);
  }
  const auto rankOf = [this](size_t place) { return _way.isJokerNoAce ? PlayedRankAt(place) : RankAt(place); };
  std::ranges::stable_sort(singles, std::greater(), rankOf);
  std::vector<int> ranks;
  std::ranges::transform(singles, std::back_inserter(ranks), rankOf);
  const Others others = OthersOf(ranks);
  const auto row = std::ranges::find_if(_way.twoPairs, [&](const TwoPairRow& row) {
    return row.higher.Has(higher) && row.lower.Has(lower) && (!row.fits || row.fits(others));
  });
  Note("Two pair", row->text);
  return row->keeps(others) ? Front{singles[0], singles[1]} : Take(lower, lower);
}

Front Chooser::ThreePairs() {
  Note(SharedRule::kThreePairs);
  const int highest = Held(2)[0];
  return Take(highest, highest);
}

Front Chooser::FourOfKind() {
  const int four = Held(4)[0];
  const std::vector<int> singles = Beside({four});
  const Others others = OthersOf(singles, four);
  const auto row = std::ranges::find_if(
      _way.fours, [&](const FourOfKindRow& row) { return row.four.Has(four) && (!row.fits || row.fits(others)); });
  Note(row->name, row->text);
  if (!row->keeps) return TwoPairs(four, four);
  if (!row->keeps(others)) return Take(four, four);
  const bool isLowPair = others.middle == others.low && !row->playsHighest;
  return isLowPair ? Take(others.low, others.low) : TakeFirst(singles);
}

Front Chooser::FullHouse() {
  const std::vector<int> threes = Held(3), pairs = Held(2);
  if (pairs.empty()) {
    Note(SharedRule::kTwoThrees);
    return Take(threes[0], threes[0]);
  }
  const FullHouseRule& rule = _way.fullHouse;
  if (pairs.size() > 1) {
    Note("Full house", rule.withAnotherPair);
    const int front = rule.playsLowestPair ? pairs.back() : pairs.front();
    return Take(front, front);
  }
  const std::vector<int> singles = Beside({threes[0], pairs[0]});
  const bool keeps = pairs[0] == CardRankNumber::Two && rule.keeps && rule.keeps(OthersOf(singles));
  Note("Full house", keeps && rule.kept ? rule.kept : rule.withoutOne);
  return keeps ? TakeFirst(singles) : Take(pairs[0], pairs[0]);
}

Front Chooser::FiveAces() {
  Note(_way.alwaysSplitsFiveAces ? SharedRule::kFiveAces : SharedRule::kFiveAcesOrKings);
  const bool hasKings = Held(2) == std::vector<int>{CardRankNumber::King};
  const int front = hasKings && !_way.alwaysSplitsFiveAces ? CardRankNumber::King : kAce;
  return Take(front, front);
}

// By the type of the hand behind the best front.
Front Chooser::CompleteHand() {
  std::optional<Split> next;
  const std::optional<Split> best = BestSplit(_dealt, CardHandRank::STRAIGHT_RANK, &next);
  const PokerHandType type = CardHandRanker::FindHandTypeFromHand(PaigowHands::Rank(best->Back(_dealt)));
  const std::string name = Utility::GetHandTypeString(type, GameType::PAI_GOW_POKER);
  const std::vector<int> pairs = Held(2);
  const bool hasTwo = pairs.size() > 1;
  SevenCards cards;
  cards.pairs = static_cast<int>(pairs.size());
  cards.higher = pairs.empty() ? 0 : pairs[0];
  cards.lower = hasTwo ? pairs[1] : 0;
  cards.hasThree = !Held(3).empty();
  cards.aces = static_cast<int>(std::ranges::count(Beside({}), kAce));
  for (size_t place = 0; place < _dealt.size(); ++place) cards.playedAces += PlayedRankAt(place) == kAce;
  if (hasTwo) cards.others = OthersOf(Beside({pairs[0], pairs[1]}));
  const auto ranksOf = [this](const Split& split) {
    return std::minmax({RankAt(split.front[0]), RankAt(split.front[1])});
  };
  std::tie(cards.frontLow, cards.frontHigh) = ranksOf(*best);
  if (next) std::tie(cards.nextLow, cards.nextHigh) = ranksOf(*next);

  const auto row = std::ranges::find_if(_way.completeHands, [&](const CompleteHandRow& row) {
    return (row.types >> static_cast<int>(type) & 1) && row.fits(cards);
  });
  if (row == _way.completeHands.end()) {
    Note(name, SharedRule::kBestFront);
    return best->front;
  }
  Note(name, row->text);
  switch (row->then) {
    case CompleteHandRow::TwoPairs:
      return TwoPairs(pairs[0], pairs[1]);
    case CompleteHandRow::ThreePairs:
      return ThreePairs();
    case CompleteHandRow::FullHouse:
      return FullHouse();
    case CompleteHandRow::Split:
      return Take(pairs[1], pairs[1]);
    case CompleteHandRow::PairsInBack:
      return TakeFirst(Beside(pairs));
    default:
      return best->front;
  }
}

}  // namespace

// ---- the setting

PaigowAi::PaigowAi(PaiGowAiType type, const Ids& list2Card, const Ids& list5Card) : _type(type), _dealt(list2Card) {
  _dealt.insert(_dealt.end(), list5Card.begin(), list5Card.end());
  _joker = PaigowHands::JokerCard(_dealt);
  _highest = PaigowHands::Rank(_dealt);
  Set(Chooser(type, _dealt, _rules).Choose(CardHandRanker::FindHandTypeFromHand(_highest)));
}

void PaigowAi::Set(std::array<size_t, 2> front) {
  Split split = SplitAt(_dealt, front);
  if (!PaigowHands::IsQualified(split.high, split.low)) split = BestSplit(_dealt, 0).value_or(split);
  // Cards that do the same stay where they are.
  const Split dealt = SplitAt(_dealt, {0, 1});
  if (!dealt.Beats(split) && !split.Beats(dealt)) split = dealt;

  _front = {_dealt[split.front[0]], _dealt[split.front[1]]};
  _back = split.Back(_dealt);
  Ids goes, comes;
  for (size_t place = 0; place < _dealt.size(); ++place) {
    const bool isFront = std::ranges::find(split.front, place) != split.front.end();
    if (place < 2 && !isFront) goes.push_back(_dealt[place]);
    if (place >= 2 && isFront) comes.push_back(_dealt[place]);
  }
  for (size_t i = 0; i < goes.size(); ++i) _moves.push_back({goes[i], comes[i]});
}

std::string PaigowAi::TextOf(const Rule& rule) {
  return "<b><color=#ffa500ff>" + rule.name + ":</color></b>\n" + rule.text;
}

Ids PaigowAi::List7Card() const {
  Ids cards = _front;
  cards.insert(cards.end(), _back.begin(), _back.end());
  return cards;
}

std::string PaigowAi::GetProcessRule() const {
  std::string text;
  for (size_t i = 0; i < std::min<size_t>(2, _rules.size()); ++i) text += (i > 0 ? "\n" : "") + TextOf(_rules[i]);
  return text;
}

}  // namespace pai_gow
