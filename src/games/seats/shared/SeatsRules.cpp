/*
 * Supplies the choices that a game may override: the first dealer, who the computers are, and how
 * much they bet or raise. SeatsTable asks for the dealer and the characters when a hand starts.
 * Both amounts begin at the least sum and add a part of the remaining room, which grows with the
 * computer's IQ and the street's boldness.
 */
#include "games/seats/shared/SeatsRules.h"

#include "engine/base/Random.h"
#include "games/seats/shared/SeatsTable.h"

namespace seats {

int SeatsRules::FirstDealer(int playerCount) const {
  return Random::Game().Range(0, playerCount);
}

Stud5AiCharacter SeatsRules::Draw(const std::vector<Stud5AiCharacterType>& pool) const {
  const auto type = pool[static_cast<size_t>(Random::Game().Range(0, static_cast<int>(pool.size())))];
  const ComputerStyle::Range iq = computers.iq[static_cast<size_t>(type)];
  return {type, Random::Game().Range(iq.from, iq.to)};
}

// A strong one, when there is one, sits beside the human.
std::vector<Stud5AiCharacter> SeatsRules::GetRandomCharacter(int count, int) const {
  std::vector<Stud5AiCharacter> characters;
  // Both special draws together still leave at least one ordinary seat. Range excludes its upper
  // end, so a chance of 100 hits every time and 0 never.
  if (count >= 3) {
    if (Random::Game().Range(0, 100) < computers.godTierChance)
      characters.push_back(Draw(computers.listGodTierCharacter));
    if (Random::Game().Range(0, 100) < computers.trashTierChance)
      characters.push_back(Draw(computers.listTrashTierCharacter));
  }
  while (std::ssize(characters) < count) characters.push_back(Draw(computers.listCharacter));
  return characters;
}

// The part of `room` that a computer of this IQ puts in on this street.
static Decimal Part(const SeatsTable& table, const Stud5Player& com, const Decimal& room, int whole) {
  const int boldness = table.Rules().computers.boldness[static_cast<size_t>(table.CurrentRound())];
  // With IQ 100 and boldness 1000, a `whole` of 200 gives half the room, and 100 gives all of it.
  return room * (com.comCharacterInfo.IQ * boldness) / (1000 * whole);
}

Decimal SeatsRules::CalculateBetMoney(const SeatsTable& table, const Stud5Player& com) const {
  const Decimal& stake = table.Setup().stake;
  Decimal room = com.moneyLeft - stake;
  if (table.Setup().isPotLimit) room = std::min(room, table.GetCurrentPotMoney());
  return stake + Part(table, com, room, 200);
}

Decimal SeatsRules::CalculateRaiseMoney(const SeatsTable& table, const Stud5Player& com) const {
  const Decimal least = table.LeastRaise();
  return least + Part(table, com, table.BetOf(com.id) + com.moneyLeft - least, 100);
}

}  // namespace seats
