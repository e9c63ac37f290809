#include "games/holdem/kavari/BonusText.h"

#include "cards/CardUtils.h"

namespace kavari {

std::string BonusText(PokerKVRBonusBetWinType winType, const std::vector<int>& listCard) {
  using enum PokerKVRBonusBetWinType;
  const std::string high = CardUtils::ContainsCardRank(CardRankNumber::Queen, listCard) ? "AQ" : "AJ";
  switch (winType) {
    case PlayerAA_DealerAA:
      return "Player has AA \n& Dealer has AA";
    case AA:
      return "Player has AA";
    case AkSuited:
      return "Player has A-K suited";
    case AqAjSuited:
      return high + " suited";
    case AkUnsuited:
      return "Player has A-K unsuited";
    case AqAjUnsuited:
      return high + " unsuited";
    case KKQQJJ:
    case Pair221010:
      return "Pair of " + CardUtils::GetCardRankName(listCard.at(0));
    case Loss:
      break;
  }
  return "";
}

}  // namespace kavari
