#include "games/dealer/four_card/FourCardPayout.h"

namespace dealer {

void FourCardPayout::ChangeGame(FourCardGame game) {
  const bool isCrazyFour = game == FourCardGame::CrazyFour, isPrime = game == FourCardGame::Prime;
  _superBonus.SetShown(isCrazyFour);
  _bonus.SetShown(!isCrazyFour);
  _bonus.SetHeading(isPrime ? "BAD BEAT, COPY" : "BONUS");
  _aceUp.SetShown(!isPrime);
  _aceUp.SetHeading(isCrazyFour ? "QUEEN UP" : "ACE UP");
  _aceBaby.SetShown(isPrime);
  _prime.SetShown(isPrime);
}

// The last entry of a table is that of a lost bet.
static std::map<int, int> ByKind(const auto& pays) {
  std::map<int, int> result;
  for (int kind = 0; kind + 1 < static_cast<int>(pays.size()); ++kind) result[kind] = pays[static_cast<size_t>(kind)];
  return result;
}

void FourCardPayout::UpdatePays(FourCardGame game, const FourCardPayTables& tables) {
  const auto table = [](const auto& all, int index) { return ByKind(all[static_cast<size_t>(index)]); };
  const bool isCrazyFour = game == FourCardGame::CrazyFour;
  _aceUp.UpdatePayouts(isCrazyFour ? table(FourCardSideBets::kQueenUpPay, tables.queenUp)
                                   : table(FourCardSideBets::kAceUpPay, tables.aceUp));
  _aceBaby.UpdatePayouts(table(FourCardSideBets::kAceBabyPay, tables.aceBaby));
}

}  // namespace dealer
