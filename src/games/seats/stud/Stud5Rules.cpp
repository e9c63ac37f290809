/*
 * Gives five-card stud its numbers, the habits of its computer players and its way of rating
 * cards. The constructor passes the sizes of the game and kComputers to SeatsRules. Full or partly
 * dealt hands are rated by HighHand, while RankSeen rates only what a computer player of a given
 * sight takes into account in a street. Both leave the board aside, as there is none.
 */
#include "games/seats/stud/Stud5Rules.h"

#include "cards/CardHandRanker.h"

namespace seats::stud {

using enum Stud5AiCharacterType;
using enum Try;

// The rows of rules stand in the order of Stud5AiCharacterType; keep the two together when a type
// is added or moved. A name that is repeated in a list takes up more of it: NormalSeeOnlyFaceUp
// has 4 of the 13 places in listCharacter, ExtremeHacker has one.
static const ComputerStyle kComputers{
    .rules = {{
        // ExtremeHacker
        {Sight::AllCards, GivesUp::LevelOrBehind, Nerve::Any, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 0},
        // Hacker
        {Sight::AllCards, GivesUp::Behind, Nerve::Street, {RaiseOrAllIn, Bet, Call, AllInWithNerve}, 1},
        // Smart
        {Sight::OneAhead, GivesUp::LevelOrBehind, Nerve::Any, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 1},
        // Normal
        {Sight::Dealt, GivesUp::Behind, Nerve::Full, {RaiseOrAllIn, Call, BetWithNerve, AllIn}, 0},
        // NormalSeeOnlyFaceUp
        {Sight::DealtButFirst, GivesUp::Behind, Nerve::Street, {RaiseOrAllIn, Call, BetWithNerve, Check, AllIn}, 0},
        // Stupid
        {Sight::AllCards, GivesUp::LevelOrAhead, Nerve::Full, {RaiseOrAllIn, Bet, Call, AllIn}, 1},
        // RecklessOnlyCurrentRound
        {Sight::DealtButFirst, GivesUp::LevelOrAhead, Nerve::Any, {AllInWithNerve, Bet, Raise, Call}, 1},
        // Reckless
        {Sight::Nothing, GivesUp::Never, Nerve::Any, {AllInWithNerve, Bet, Raise, Call}, 1},
    }},
    .confidence = {1.1f, 1.1f, 1.1f, 1.1f},
    .raisesBeforeAllIn = false,
    .oftenStaysBeforeFlop = false,
    .iq = {{{69, 96}, {50, 80}, {69, 96}, {20, 80}, {20, 80}, {10, 40}, {30, 60}, {30, 60}}},
    .listCharacter = {ExtremeHacker, Hacker, Smart, Normal, Normal, NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp,
                      NormalSeeOnlyFaceUp, NormalSeeOnlyFaceUp, Reckless, RecklessOnlyCurrentRound, Stupid, Stupid},
    .listGodTierCharacter = {ExtremeHacker, Hacker, Smart},
    .listTrashTierCharacter = {NormalSeeOnlyFaceUp, RecklessOnlyCurrentRound, Stupid, Stupid},
    .godTierChance = 20,
    .trashTierChance = 20,
    .boldness = {500, 500, 500, 1000},
    .pauseAfter = {0.5f, 1.5f, 2, 3, 1.5f, 1},
    .pauseBefore = {{{0.5f, 1.05f}, {1, 1}, {2, 2}, {2, 4, true}, {2, 2}, {1.5f, 2.5f}}},
    .pauseOfStreet = {0.049f, 0.49f / 6, 0.49f / 3, 0.245f},
    .pace = 0.6f,
};

Stud5Rules::Stud5Rules()
    : SeatsRules(
          {.handCards = 5, .boardCards = 0, .hasBlinds = false, .refillBelow = 50, .refillFrom = 70, .refillTo = 174},
          kComputers) {}

// Takes fewer than five cards, too: the controller asks with two after the first deal.
CardHand Stud5Rules::HighHand(const Ids& cards, const Ids&) const {
  return CardHandRanker::CalculateHandRank(CardHand(cards));
}

// In street r each player has r + 2 cards.
int Stud5Rules::RankSeen(const Stud5Player& player, const Ids&, Sight sight, int round) const {
  // In street 1 Dealt ends after 3 cards and OneAhead after 4. In street 3 OneAhead would come to
  // 6, so the end is held at 5.
  const int end = sight == Sight::AllCards ? 5 : std::min(round + (sight == Sight::OneAhead ? 3 : 2), 5);
  // Index 0 is the card that lies face down in both variants. DealtButFirst in street 1 thus
  // counts indices 1 and 2. It leaves out nothing else, so in street 3 the last card counts even
  // where it is hidden.
  const int begin = sight == Sight::DealtButFirst ? 1 : 0;
  CardTally seen;
  // The player's cards must hold the whole hand from the start, not just what is on the table:
  // AllCards reads index 4 already in street 0.
  for (int i = begin; i < end; ++i) seen.Add(player.cards[static_cast<size_t>(i)]);
  return CardHandRanker::RankCards(seen);
}

}  // namespace seats::stud
