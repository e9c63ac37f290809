/*
 * Ranks Omaha hands and sizes shares and raises. High and low hands are both searched through one
 * table of sixty index sets, applied to a list with the four own cards first and the board behind
 * them. That order alone enforces two own cards and three of the board.
 */
#include "games/seats/omaha/OmahaPokerRules.h"

#include "cards/BestSubset.h"
#include "games/seats/shared/SeatsTable.h"

namespace seats::omaha {

using enum Stud5AiCharacterType;
using enum Try;

// The tries of a row are attempted from left to right, and the number behind them picks the last
// resort from the list of allowed actions.
static const ComputerStyle kComputers{
    .rules = {{
        // ExtremeHacker
        {Sight::AllCards, GivesUp::LevelOrBehind, Nerve::Any, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 0, true},
        // Hacker
        {Sight::AllCards, GivesUp::Behind, Nerve::Street, {RaiseOrAllIn, Bet, Call, AllInWithNerve}, 1},
        // Smart
        {Sight::AllCards, GivesUp::LevelOrBehind, Nerve::Any, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 1},
        // Normal
        {Sight::AllCards, GivesUp::Behind, Nerve::Full, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 0},
        // NormalSeeOnlyFaceUp
        {Sight::AllCards, GivesUp::Behind, Nerve::Full, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 0},
        // Stupid
        {Sight::AllCards, GivesUp::LevelOrAhead, Nerve::Full, {RaiseOrAllIn, Bet, Call, AllIn}, 1},
        // RecklessOnlyCurrentRound
        {Sight::Nothing, GivesUp::Never, Nerve::Any, {AllInWithNerve, Bet, Raise, Call}, 1},
        // Reckless
        {Sight::Nothing, GivesUp::Never, Nerve::Any, {AllInWithNerve, Bet, Raise, Call}, 1},
    }},
    .confidence = {0.5f, 0.6f, 0.7f, 1},
    .listGodTierCharacter = {ExtremeHacker, Hacker, Hacker},
};

OmahaPokerRules::OmahaPokerRules()
    : SeatsRules(
          {.handCards = 4, .boardCards = 5, .hasBlinds = true, .refillBelow = 50, .refillFrom = 50, .refillTo = 144},
          kComputers) {}

// All hands of two own cards, the first four of a list, and three of the board behind them.
static constexpr std::array<Places<5>, 60> kHands = [] {
  // Six pairs of own cards times ten triples of the board fill all sixty entries. Places rise
  // within a set, so the last is the highest.
  std::array<Places<5>, 60> hands{};
  size_t next = 0;
  for (unsigned char a = 0; a < 4; ++a)
    for (unsigned char b = a + 1; b < 4; ++b)
      for (unsigned char c = 4; c < 9; ++c)
        for (unsigned char d = c + 1; d < 9; ++d)
          for (unsigned char e = d + 1; e < 9; ++e) hands[next++] = {a, b, c, d, e};
  return hands;
}();

static Ids Together(const Ids& cards, const Ids& board) {
  Ids all = cards;
  all.insert(all.end(), board.begin(), board.end());
  return all;
}

CardHand OmahaPokerRules::HighHand(const Ids& cards, const Ids& board) const {
  return BestSubset(Together(cards, board), kHands, kHands.size(), CardHandRanker::RankCards);
}

CardHand OmahaPokerRules::LowHand(const Ids& cards, const Ids& board) const {
  const Ids all = Together(cards, board);
  int best = 0;
  Ids lowest;
  for (const Places<5>& places : kHands) {
    // The highest place tells whether the whole set has been dealt. With three board cards the
    // list holds seven, so only the six sets that end at place 6 remain.
    if (places.back() >= all.size()) continue;
    unsigned ranks = 0;  // a bit for each
    for (const int place : places) ranks |= 1u << CardUtils::GetCardRankNumber(all[place], false, false);
    // A repeated rank leaves fewer than five bits, and a bit at 9 or above means a card over
    // eight: neither is a low hand.
    if (std::popcount(ranks) < 5 || ranks >= 1u << 9) continue;
    int value = 0;
    // Digits from the highest rank down compare as the hands do: 76543 beats 84321.
    for (int rank = 8; rank > 0; --rank) {
      if (ranks >> rank & 1) value = value * 10 + rank;
    }
    if (best && value >= best) continue;
    best = value;
    lowest.clear();
    for (const int place : places) lowest.push_back(all[place]);
  }
  CardHand hand(lowest);
  // -1 goes with an empty hand, when no set qualified.
  hand.HandRankLow = best ? best : -1;
  return hand;
}

Decimal OmahaPokerRules::Share(const Decimal& money, int winners) const {
  const Decimal share = money / winners;
  const Decimal whole = share.Truncate();
  // 100 among three is 33.3 and gives each 34, while 100 between two stays 50. There has to be at
  // least one winner.
  return share == whole ? whole : whole + 1;
}

Decimal OmahaPokerRules::FirstOffer(const Decimal& least, const Decimal& most) const {
  const Decimal rest = least % 10;
  if (least <= 10 || rest == 0) return least;
  // 24 becomes 30 if more than 30 is allowed; with a most of 28 it stays 24.
  const Decimal ten = least - rest + 10;
  return ten < most ? ten : least;
}

int OmahaPokerRules::RankSeen(const Stud5Player& player, const Ids& board, Sight, int) const {
  return HighHand(player.cards, board).HandRank;
}

Decimal OmahaPokerRules::CalculateRaiseMoney(const SeatsTable& table, const Stud5Player& com) const {
  const Decimal least = table.CurrentRaise() * 2;
  Decimal most = table.BetOf(com.id) + com.moneyLeft;
  if (table.Setup().isPotLimit) most = std::min(most, table.PotMoney() + least);
  // Four tenths of the boldness before the turn.
  const int street = table.CurrentRound();
  // With a most of 1000, an IQ of 100 and a boldness of 100, this comes to 40 in the first two
  // rounds and 100 later, before the limits below.
  const int boldness = computers.boldness[static_cast<size_t>(street)] * (street < 2 ? 4 : 10);
  // The outer limit is most, so a player too short for the least raise offers what is left, not
  // more.
  return std::min(std::max(most * (com.comCharacterInfo.IQ * boldness) / 1'000'000, least), most);
}

}  // namespace seats::omaha
