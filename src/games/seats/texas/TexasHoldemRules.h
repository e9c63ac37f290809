// Texas Hold'em: two cards each, five on the board, and computers whose strength the player chooses.
#pragma once

#include "games/seats/shared/SeatsRules.h"

namespace seats::texas {

class TexasHoldemRules : public SeatsRules {
 public:
  TexasHoldemRules();

  int FirstDealer(int playerCount) const override;
  CardHand HighHand(const Ids& cards, const Ids& board) const override;
  int RankSeen(const Stud5Player& player, const Ids& board, Sight sight, int round) const override;
  // From level 1 on weak levels meet no strong characters, strong ones hardly a weak one.
  std::vector<Stud5AiCharacter> GetRandomCharacter(int computers, int aiLevel) const override;

 private:
  Stud5AiCharacter DrawForLevel(int aiLevel) const;
};

}  // namespace seats::texas
