#include "games/holdem/shared/HoleCardBonus.h"

#include "cards/CardUtils.h"

static int RankOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}

HoleCardWinType HoleCardBonus::WinType(const Ids& userCards, const Ids& dealerCards) {
  using enum HoleCardWinType;
  const auto [low, high] = std::minmax({RankOf(userCards[0]), RankOf(userCards[1])});
  if (low == high) {
    if (high < CardRankNumber::Jack) return Pair221010;
    if (high < CardRankNumber::Ace) return KKQQJJ;
    return std::ranges::count_if(dealerCards, CardUtils::IsAce) == 2 ? PlayerAA_DealerAA : AA;
  }
  if (high != CardRankNumber::Ace || low < CardRankNumber::Jack) return Loss;
  const bool isSuited = CardUtils::GetCardSuit(userCards[0]) == CardUtils::GetCardSuit(userCards[1]);
  if (low == CardRankNumber::King) return isSuited ? AkSuited : AkUnsuited;
  return isSuited ? AqAjSuited : AqAjUnsuited;
}

HoleCardResult HoleCardBonus::Settle(const Ids& userCards, const Ids& dealerCards, const Decimal& bet) {
  HoleCardResult result;
  result.WinType = bet > 0 ? WinType(userCards, dealerCards) : HoleCardWinType::Loss;
  result.Settle(bet, Payout(result.WinType));
  return result;
}

int HoleCardBonus::Payout(HoleCardWinType winType) {
  static constexpr int kPays[] = {1000, 30, 25, 20, 15, 10, 5, 3, 0};
  return kPays[static_cast<size_t>(winType)];
}

std::string HoleCardBonus::Text(HoleCardWinType winType, const Ids& userCards) {
  using enum HoleCardWinType;
  const std::string high = CardUtils::ContainsCardRank(CardRankNumber::Queen, userCards) ? "AQ" : "AJ";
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
      return "Pair of " + CardUtils::GetCardRankName(userCards.at(0));
    case Loss:
      break;
  }
  return "";
}
