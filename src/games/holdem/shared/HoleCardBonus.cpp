#include "games/holdem/shared/HoleCardBonus.h"

#include "cards/CardUtils.h"
#include "cards/HandText.h"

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
  if (winType == HoleCardWinType::Loss) return "";
  if (winType == HoleCardWinType::PlayerAA_DealerAA) return "Both have aces";
  if (const std::string pair = Utility::NameOfPair(userCards); !pair.empty()) return pair;
  const int other = userCards[CardUtils::IsAce(userCards[0]) ? 1 : 0];
  return "A-" + CardUtils::GetCardRankName(other) + (CardUtils::IsSameSuit(userCards) ? " suited" : " unsuited");
}
