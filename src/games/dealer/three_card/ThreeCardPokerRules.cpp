#include "games/dealer/three_card/ThreeCardPokerRules.h"

#include "cards/ThreeCardPokerHandRanker.h"
#include "table/rules/PayLadder.h"
#include "values/MoneyText.h"

namespace dealer {

using enum ThreeCardPokerVariant;

static constexpr int kDealerQualifies = CardRankNumber::Queen;

static constexpr PayStep kAnteBonusPay[] = {
    {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 5},
    {ThreeCardHandRank::THREE_OF_KIND_RANK, 4},
    {ThreeCardHandRank::STRAIGHT_RANK, 1},
};

static constexpr PayStep kBlindPay[] = {
    {ThreeCardHandRank::ROYAL_FLUSH_RANK, 100},  {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, 20},
    {ThreeCardHandRank::THREE_OF_KIND_RANK, 10}, {ThreeCardHandRank::STRAIGHT_RANK, 2},
    {ThreeCardHandRank::FLUSH_RANK, 1},
};

static constexpr RankStep<StraightUpWinType> kStraightUpTypes[] = {
    {ThreeCardHandRank::ROYAL_FLUSH_RANK, StraightUpWinType::AkqSuited},
    {ThreeCardHandRank::STRAIGHT_FLUSH_RANK, StraightUpWinType::StraightFlush},
    {ThreeCardHandRank::THREE_OF_KIND_RANK, StraightUpWinType::ThreeOfKind},
    {ThreeCardHandRank::STRAIGHT_RANK, StraightUpWinType::Straight},
    {ThreeCardHandRank::HIGH_CARD_RANK, StraightUpWinType::None},
};
// By PairSuitedWinType.
static constexpr std::array kPairSuitedPay = {30, 20, 10, 4, 1, 0};
// By StraightUpWinType.
static constexpr std::array kStraightUpPay = {100, 40, 10, 9, 1, 0};

Decimal ThreeCardPokerStakes::Blind() const {
  return variant == Ultimate ? ante : 0;
}

Decimal ThreeCardPokerStakes::Fee() const {
  return variant == FaceUp ? Utility::RoundDecial(ante / 100, 0) : 0;
}

static ThreeCardHoldemRules::Deal HoldemDeal(const ThreeCardPokerDeal& deal) {
  return {deal.user, deal.dealer, deal.community};
}

CardHand ThreeCardPokerRules::UserHand(const Deal& deal, int openCards) {
  if (!deal.community.empty()) return ThreeCardHoldemRules::UserHand(HoldemDeal(deal), openCards);
  return ThreeCardPokerHandRanker::CalculateHandRank(CardHand(deal.user), false);
}

int ThreeCardPokerRules::AllowedPlay(const CardHand& userHand, ThreeCardPokerVariant variant) {
  return variant == Ultimate && userHand.HandRank >= ThreeCardHandRank::ONE_PAIR_RANK ? 3 : 1;
}

// What the ante and the play bet bring, to 1.
struct Factors {
  int ante, play;
};

static Factors AgainstUnqualifiedDealer(ThreeCardPokerVariant variant, int outcome) {
  if (variant == Standard) return {1, 0};
  if (variant == FaceUp) return {outcome > 0 ? 1 : 0, 0};
  return {0, outcome};
}

static ThreeCardPokerResult HoldemShowdown(const ThreeCardPokerDeal& deal, const ThreeCardPokerStakes& stakes,
                                           int playCount) {
  const Decimal raises = stakes.ante * playCount;
  const ThreeCardHoldemResult round = ThreeCardHoldemRules::Showdown(HoldemDeal(deal), stakes.ante, raises);
  return {.userHand = round.userHand,
          .dealerHand = round.dealerHand,
          .compare = round.outcome,
          .isDealerQualified = round.isDealerQualified,
          .ante = {stakes.ante, playCount < 1 ? -stakes.ante : round.ante},
          .play = {raises, round.raises},
          .blind = {}};
}

ThreeCardPokerResult ThreeCardPokerRules::Showdown(const Deal& deal, const Stakes& stakes, int playCount) {
  if (stakes.variant == Holdem3Card) return HoldemShowdown(deal, stakes, playCount);
  ThreeCardPokerResult result;
  result.userHand = UserHand(deal);
  result.dealerHand = ThreeCardPokerHandRanker::CalculateHandRank(CardHand(deal.dealer), false);
  result.compare = CardHandComparer::ComparePokerRank(result.userHand, result.dealerHand, true, false);
  result.isDealerQualified = result.dealerHand.HandRank >= kDealerQualifies;
  if (playCount < 1) {
    result.ante = MainBet::Settled(stakes.ante, -1);
    result.blind = MainBet::Settled(stakes.Blind(), -1);
    return result;
  }
  const bool isWin = result.compare == CardHandCompareResult::Win;
  const int outcome = isWin ? 1 : result.compare == CardHandCompareResult::Lose ? -1 : 0;
  const Factors factors =
      result.isDealerQualified ? Factors{outcome, outcome} : AgainstUnqualifiedDealer(stakes.variant, outcome);
  result.ante = MainBet::Settled(stakes.ante, factors.ante);
  result.play = MainBet::Settled(stakes.ante * playCount, factors.play);
  // The blind needs a win; a tie loses it.
  result.blind = MainBet::Settled(stakes.Blind(), isWin ? GetBlindPayout(result.userHand.HandRank) : -1);
  return result;
}

Decimal ThreeCardPokerRules::AnteBonus(const CardHand& userHand, const Stakes& stakes) {
  return stakes.variant == Standard ? stakes.ante * GetAnteBonusPayout(userHand.HandRank) : 0;
}

int ThreeCardPokerRules::GetAnteBonusPayout(int handRank) {
  return AtRank(kAnteBonusPay, handRank);
}

int ThreeCardPokerRules::GetBlindPayout(int handRank) {
  return AtRank(kBlindPay, handRank);
}

PairSuitedBetResult ThreeCardPokerRules::PairSuited(const Deal& deal, const Decimal& bet) {
  PairSuitedBetResult result;
  result.WinType = PairSuitedWinType::None;
  if (bet <= 0) return result;
  const int payout = ThreeCardHoldemRules::PairFactor(deal.user);
  result.WinType = static_cast<PairSuitedWinType>(std::ranges::find(kPairSuitedPay, payout) - kPairSuitedPay.begin());
  result.Settle(bet, payout);
  return result;
}

StraightUpBetResult ThreeCardPokerRules::StraightUp(const Deal& deal, const Decimal& bet) {
  StraightUpBetResult result;
  result.WinType = StraightUpWinType::None;
  if (bet <= 0) return result;
  result.Hand = UserHand(deal);
  result.WinType = AtRank(kStraightUpTypes, result.Hand.HandRank);
  std::vector<int> cards = deal.user;
  cards.insert(cards.end(), deal.community.begin(), deal.community.end());
  // Three queens hold a pair as well.
  const bool hasPair = CardUtils::FindCountRank(cards).size() < cards.size();
  if (result.WinType == StraightUpWinType::AkqSuited && hasPair) result.WinType = StraightUpWinType::AkqSuitedPlusPair;
  result.Settle(bet, GetStraightUpPayout(result.WinType));
  return result;
}

int ThreeCardPokerRules::GetPairSuitedPayout(PairSuitedWinType winType) {
  return kPairSuitedPay[static_cast<size_t>(winType)];
}

int ThreeCardPokerRules::GetStraightUpPayout(StraightUpWinType winType) {
  return kStraightUpPay[static_cast<size_t>(winType)];
}

std::vector<int> ThreeCardPokerRules::SixCards(const Deal& deal) {
  std::vector<int> cards = deal.user;
  for (const std::vector<int>* more : {&deal.community, &deal.dealer})
    cards.insert(cards.end(), more->begin(), more->end());
  cards.resize(6);
  return cards;
}

PokerJackpotType ThreeCardPokerRules::JackpotHand(const Deal& deal) {
  if (deal.user.empty()) return PokerJackpotType::None;
  std::vector<int> cards = SixCards(deal);
  cards.pop_back();
  return HandTypeToPokerJackpotType(
      CardHandRanker::FindHandTypeFromHand(CardHandRanker::CalculateHandRankFromListCardID(cards)));
}

}  // namespace dealer
