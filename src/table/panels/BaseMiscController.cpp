#include "table/panels/BaseMiscController.h"

#include "cards/CardHandRank.h"
#include "cards/HandText.h"

void BaseMiscController::ShowPokerHand(const CardHand& hand, bool isWin, bool isFiveCard) {
  const std::string name = hand.HandRank == CardHandRank::SUPER_ROYAL_FLUSH_RANK
                               ? "Super royal"
                               : Utility::GetRankStringFromInt(hand.HandRank, isFiveCard);
  isWin ? ShowTextWin(name) : ShowNoWinObject(name);
}
