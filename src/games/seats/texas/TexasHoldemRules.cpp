/*
 * Gives Texas Hold'em its numbers, its rating of hands and its choice of computer players. Hands
 * are rated by joining a player's cards with the open part of the board, and RankSeen cuts the
 * board down to what a sight allows before it uses the same path. GetRandomCharacter fills the
 * seats of the computers, first with a few strong or weak ones by chance, then through
 * DrawForLevel, and shifts their IQ at the end. Level 0 means no level: the lists and chances then
 * apply unchanged.
 */
#include "games/seats/texas/TexasHoldemRules.h"

#include "cards/CardHandRanker.h"
#include "engine/base/Random.h"

namespace seats::texas {

using enum Stud5AiCharacterType;
using enum Try;

// The order of the rows is that of Stud5AiCharacterType, so the two must change together.
static const ComputerStyle kComputers{
    .rules = {{
        // ExtremeHacker
        {Sight::AllCards, GivesUp::LevelOrBehind, Nerve::Any, {RaiseOrAllIn, Call, Bet, Raise, AllIn}, 0, true},
        // Hacker
        {Sight::AllCards, GivesUp::Behind, Nerve::Street, {RaiseOrAllIn, Bet, Call, Raise, AllInWithNerve}, 1},
        // Smart
        {Sight::OneAhead, GivesUp::LevelOrBehind, Nerve::Any, {RaiseOrAllIn, Call, Bet, Raise, AllIn}, 1},
        // Normal
        {Sight::Dealt, GivesUp::Behind, Nerve::Full, {RaiseOrAllIn, Call, Bet, Raise, AllIn}, 0},
        // NormalSeeOnlyFaceUp
        {Sight::Dealt, GivesUp::Behind, Nerve::Full, {RaiseOrAllIn, Call, Bet, Raise, AllIn}, 0},
        // Stupid
        {Sight::AllCards, GivesUp::LevelOrAhead, Nerve::Full, {RaiseOrAllIn, Bet, Call, Raise, AllIn}, 1},
        // RecklessOnlyCurrentRound
        {Sight::Nothing, GivesUp::Never, Nerve::Any, {Bet, Raise, AllInAtTimes, Call}, 1},
        // Reckless
        {Sight::Nothing, GivesUp::Never, Nerve::Any, {Bet, Raise, AllInAtTimes, Call}, 1},
    }},
    .confidence = {0.3f, 0.5f, 0.6f, 0.8f},
    .raisesBeforeAllIn = true,
};

TexasHoldemRules::TexasHoldemRules()
    : SeatsRules(
          {.handCards = 2, .boardCards = 5, .hasBlinds = true, .refillBelow = 100, .refillFrom = 200, .refillTo = 500},
          kComputers) {}

// The human twice as often as anybody else.
int TexasHoldemRules::FirstDealer(int playerCount) const {
  // With 5 players this gives 0 to 5, one value more than there are seats. The 5 comes round to
  // seat 0 again, so the result must be wrapped before it serves as an index.
  return Random::Game().Range(-1, playerCount) + 1;
}

static Ids Together(const Ids& cards, const Ids& board, size_t open) {
  Ids all = cards;
  // Held to the size of the board, so asking for five cards of a shorter board takes what there
  // is.
  all.insert(all.end(), board.begin(), board.begin() + static_cast<ptrdiff_t>(std::min(open, board.size())));
  return all;
}

CardHand TexasHoldemRules::HighHand(const Ids& cards, const Ids& board) const {
  return CardHandRanker::CalculateHandRankFromListCardID(Together(cards, board, 5));
}

int TexasHoldemRules::RankSeen(const Stud5Player& player, const Ids& board, Sight sight, int round) const {
  static constexpr size_t kDealt[] = {0, 3, 4, 5, 5};
  // OneAhead looks up the next street: in round 0 it sees the three cards of the flop, in round 2
  // all five. The second 5 in the table is for round 3, which has no street after it. Rounds must
  // stay within 0 to 3.
  const size_t open = sight == Sight::AllCards ? 5 : kDealt[round + (sight == Sight::OneAhead ? 1 : 0)];
  // The inner call has no cards of its own and only shortens the board; HighHand then adds the
  // player's two.
  return HighHand(player.cards, Together({}, board, open)).HandRank;
}

Stud5AiCharacter TexasHoldemRules::DrawForLevel(int aiLevel) const {
  Random& random = Random::Game();
  if (aiLevel == 0) return Draw(computers.listCharacter);
  // Each later draw replaces the one before, so the order gives the weak list the last word. Up to
  // level 8 the first draw is from the whole list, above that it is fixed.
  Stud5AiCharacter character = Draw(aiLevel <= 8 ? computers.listCharacter : std::vector{ExtremeHacker});
  // Three in a hundred per level: 15 at level 5, 27 at level 9.
  if (random.Range(0, 100) < 3 * aiLevel) character = Draw(computers.listGodTierCharacter);
  // Up to level 3 the character is weak in any case, whatever was drawn above. At level 5 the
  // chance is 20 in a hundred, at level 9 it is 4, and from 10 on there is none.
  if (aiLevel <= 3 || random.Range(0, 100) < 40 - 4 * aiLevel) character = Draw(computers.listTrashTierCharacter);
  return character;
}

std::vector<Stud5AiCharacter> TexasHoldemRules::GetRandomCharacter(int count, int aiLevel) const {
  // The chances can't overfill the table: each adds two characters at most, so three to five
  // computers get up to 2 this way, and six or more up to 4.
  std::vector<Stud5AiCharacter> characters;
  // Six computers get a second chance of each kind.
  for (int chances = count < 3 ? 0 : count < 6 ? 1 : 2; chances > 0; --chances) {
    const bool isGod = Random::Game().Range(0, 100) < computers.godTierChance;
    const bool isTrash = Random::Game().Range(0, 100) < computers.trashTierChance;
    // Levels 1 to 5 get no strong character here and levels from 6 on no weak one. Only level 0
    // can get both from one chance.
    if (isGod && (aiLevel == 0 || aiLevel >= 6)) characters.push_back(Draw(computers.listGodTierCharacter));
    if (isTrash && aiLevel <= 5) characters.push_back(Draw(computers.listTrashTierCharacter));
  }
  while (std::ssize(characters) < count) characters.push_back(DrawForLevel(aiLevel));
  if (aiLevel > 0) {
    // Level 5 is the middle and changes nothing; level 1 takes 8 off, level 9 adds 8.
    for (Stud5AiCharacter& character : characters) character.IQ += 2 * aiLevel - 10;
  }
  return characters;
}

}  // namespace seats::texas
