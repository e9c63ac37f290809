#include "games/dealer/four_card/FourCardRules.h"

#include "cards/CrazyFourPokerHandRanker.h"
#include "table/rules/PayLadder.h"

namespace dealer {

using SuperBonus = CrazyFourPokerSuperBonusWinType;

static constexpr int kDealerQualifies = CardRankNumber::King;
static constexpr int kPairOfAces = CrazyFourPokerHandRank::ONE_PAIR_RANK + CardRankNumber::Ace;

static constexpr RankStep<SuperBonus> kSuperBonusTypes[] = {
    {CrazyFourPokerHandRank::FOUR_OF_KIND, SuperBonus::FOUR_2K},
    {CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK, SuperBonus::STRAIGHT_FLUSH},
    {CrazyFourPokerHandRank::THREE_OF_KIND_RANK, SuperBonus::THREE_KIND},
    {CrazyFourPokerHandRank::FLUSH_RANK, SuperBonus::FLUSH},
    {CrazyFourPokerHandRank::STRAIGHT_RANK, SuperBonus::STRAIGHT},
    {CrazyFourPokerHandRank::HIGH_CARD_RANK, SuperBonus::NONE},
};
// By CrazyFourPokerSuperBonusWinType, in tenths.
static constexpr std::array kSuperBonusTenths = {2000, 300, 150, 20, 15, 10, 0, 0};

static constexpr PayStep kBonusPay[] = {
    {CrazyFourPokerHandRank::FOUR_OF_KIND, 25},
    {CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK, 20},
    {CrazyFourPokerHandRank::THREE_OF_KIND_RANK, 2},
};

CardHand FourCardRules::BestHand(const Ids& cards) {
  return cards.size() > 5 ? CrazyFourPokerHandRanker::CalculateHand6Card(cards)
                          : CrazyFourPokerHandRanker::CalculateHand5Card(cards);
}

int FourCardRules::AllowedPlay(const CardHand& userHand, FourCardGame game) {
  return game != FourCardGame::CrazyFour || userHand.HandRank >= kPairOfAces ? 3 : 1;
}

SuperBonus FourCardRules::GetSuperBonusWinType(const Ids& userCards, const CardHand& userHand) {
  if (CardUtils::CountRank(userCards, CardRankNumber::Ace) == 4) return SuperBonus::FOUR_ACE;
  return AtRank(kSuperBonusTypes, userHand.HandRank);
}

Decimal FourCardRules::GetSuperBonusWinFactor(SuperBonus winType) {
  return Decimal(kSuperBonusTenths[static_cast<size_t>(winType)]) / 10;
}

int FourCardRules::GetBonusWinFactor(int handRank) {
  return AtRank(kBonusPay, handRank);
}

// The Super Bonus is paid even to a loser, from a straight up; below that it comes back unless the hand is beaten.
static void SettleCrazyFour(const FourCardStakes& stakes, FourCardResult& result) {
  const bool isBeaten = result.isDealerQualified && result.compare == CardHandCompareResult::Lose;
  if (!result.isDealerQualified) {
    result.ante.win = 0;
    result.play.win = result.play.stake;
  }
  if (result.superBonusType == SuperBonus::NONE && !isBeaten) result.superBonusType = SuperBonus::PUSH;
  const Decimal factor = result.superBonusType == SuperBonus::NONE
                             ? Decimal(-1)
                             : FourCardRules::GetSuperBonusWinFactor(result.superBonusType);
  result.superBonus = MainBet::Settled(stakes.SuperBonus(), factor);
}

static void PayBonus(const FourCardStakes& stakes, FourCardResult& result) {
  const int factor = FourCardRules::GetBonusWinFactor(result.userHand.HandRank);
  const bool isPrime = stakes.game == FourCardGame::Prime;
  if (factor == 0 || (isPrime && result.compare == CardHandCompareResult::Draw)) return;
  const bool isBeaten = result.compare == CardHandCompareResult::Lose;
  result.bonus = !isPrime ? FourCardBonus::Bonus : isBeaten ? FourCardBonus::BadBeat : FourCardBonus::Copy;
  result.bonusWin = stakes.ante * factor;
  if (result.bonus == FourCardBonus::BadBeat) result.ante.win = 0;
}

FourCardResult FourCardRules::Showdown(const FourCardDeal& deal, const FourCardStakes& stakes, int playCount) {
  const bool isCrazyFour = stakes.game == FourCardGame::CrazyFour;
  FourCardResult result;
  result.userHand = BestHand(deal.user);
  result.dealerHand = BestHand(deal.dealer);
  result.compare = CardHandComparer::CompareCrazyFourPokerRank(result.userHand, result.dealerHand);
  result.isDealerQualified = !isCrazyFour || result.dealerHand.HandRank >= kDealerQualifies;
  if (isCrazyFour) result.superBonusType = GetSuperBonusWinType(deal.user, result.userHand);
  if (playCount < 1) {
    result.ante = MainBet::Settled(stakes.ante, -1);
    result.superBonus = MainBet::Settled(stakes.SuperBonus(), -1);
    return result;
  }
  const int tie = isCrazyFour ? 0 : 1;
  const int factor = result.compare == CardHandCompareResult::Win    ? 1
                     : result.compare == CardHandCompareResult::Lose ? -1
                                                                     : tie;
  result.ante = MainBet::Settled(stakes.ante, factor);
  result.play = MainBet::Settled(stakes.ante * playCount, factor);
  isCrazyFour ? SettleCrazyFour(stakes, result) : PayBonus(stakes, result);
  return result;
}

PokerJackpotType FourCardRules::JackpotHand(const FourCardDeal& deal) {
  if (deal.user.empty()) return PokerJackpotType::None;
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(deal.user)));
}

}  // namespace dealer
