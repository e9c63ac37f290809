#include "games/blackjack/shared/rules/SideBets.h"

#include <algorithm>

namespace blackjack {

static constexpr int kSeven = 6;

static int RankOf(int card) {
  return card / 4;
}
static int SuitOf(int card) {
  return card % 4;
}
static bool IsOneSuit(int card0, int card1, int card2) {
  return SuitOf(card0) == SuitOf(card1) && SuitOf(card1) == SuitOf(card2);
}

BlackjackMatchTheDealerKind SideBets::GetMatchTheDealerKind(int userCard0, int userCard1, int dealerCard) {
  using enum BlackjackMatchTheDealerKind;
  const auto isMatch = [=](int card) { return RankOf(card) == RankOf(dealerCard); };
  const int matches = isMatch(userCard0) + isMatch(userCard1);
  // A card that matches the suit as well is the same card.
  const int suited = (userCard0 == dealerCard) + (userCard1 == dealerCard);
  if (matches == 0) return NONE;
  if (matches == 1) return suited ? SUITED : NON_SUITED;
  constexpr std::array kDouble = {DOUBLE_NON_SUITED, SUITED_NON_SUITED, DOUBLE_SUITED};
  return kDouble[static_cast<size_t>(suited)];
}

static bool IsStraight(int card0, int card1, int card2) {
  std::array ranks = {RankOf(card0), RankOf(card1), RankOf(card2)};
  std::sort(ranks.begin(), ranks.end());
  if (ranks == std::array{0, 11, 12}) return true;  // queen, king, ace
  return ranks[1] == ranks[0] + 1 && ranks[2] == ranks[1] + 1;
}

Blackjack213WinType SideBets::Get213WinType(int card0, int card1, int card2) {
  using enum Blackjack213WinType;
  const bool isSuited = IsOneSuit(card0, card1, card2);
  if (IsStraight(card0, card1, card2)) return isSuited ? StraightFlush : Straight;
  if (RankOf(card0) == RankOf(card1) && RankOf(card1) == RankOf(card2)) return ThreeOfKind;
  return isSuited ? Flush : Loss;
}

BlackjackAnyPairWinType SideBets::GetAnyPairWinType(int card0, int card1) {
  using enum BlackjackAnyPairWinType;
  if (RankOf(card0) != RankOf(card1)) return Loss;
  return card0 == card1 ? SuitedPair : NonSuitedPair;
}

BlackjackHot3WinType SideBets::GetHot3WinType(int card0, int card1, int card2) {
  using enum BlackjackHot3WinType;
  int total = 0, aces = 0, sevens = 0;
  for (const int card : {card0, card1, card2}) {
    total += BlackjackHandRanker::GetPointOfCard(card);
    aces += RankOf(card) == 0;
    sevens += RankOf(card) == kSeven;
  }
  if (sevens == 3) return ThreeSevens;
  // With three aces this makes 13, which loses.
  if (aces > 0 && total + 10 <= 21) total += 10;
  if (total == 21) return IsOneSuit(card0, card1, card2) ? Suited21 : Point21;
  return total == 20 ? Point20 : total == 19 ? Point19 : Loss;
}

ThreeCardBlackjackAcePlusWinType SideBets::GetAcePlusType(const Ids& cards) {
  using enum ThreeCardBlackjackAcePlusWinType;
  const int tens = static_cast<int>(std::count_if(cards.begin(), cards.end(), BlackjackHandRanker::IsTenCard));
  switch (BlackjackHandRanker::CountAce(cards)) {
    case 0:
      return No_Ace;
    case 1:
      return tens == 2 ? ATT : tens == 1 ? ATx : Axx;
    case 2:
      return tens ? AAT : AAx;
    default:
      return AAA;
  }
}

template <class Type, size_t N>
static FamilyBetResult Settled(Spanish21BetingPhase phase, const Decimal& bet, Type winType,
                               const std::array<int, N>& pays) {
  FamilyBetResult result;
  result.phase = phase;
  if (bet < 1) return result;
  result.winType = static_cast<int>(winType);
  result.Settle(bet, pays[static_cast<size_t>(winType)]);
  return result;
}

FamilyBetResult SideBets::MatchDealer(Spanish21BetingPhase phase, int userCard0, int userCard1, int dealerCard,
                                      const Decimal& bet, int payTable) {
  return Settled(phase, bet, GetMatchTheDealerKind(userCard0, userCard1, dealerCard),
                 kMatchDealerPays.at(static_cast<size_t>(payTable)));
}

FamilyBetResult SideBets::Bet213(int card0, int card1, int card2, const Decimal& bet) {
  return Settled(Spanish21BetingPhase::SideBet213, bet, Get213WinType(card0, card1, card2), k213Pays);
}

FamilyBetResult SideBets::AnyPair(int card0, int card1, const Decimal& bet, int payTable) {
  return Settled(Spanish21BetingPhase::SideBetAnyPair, bet, GetAnyPairWinType(card0, card1),
                 kAnyPairPays.at(static_cast<size_t>(payTable)));
}

FamilyBetResult SideBets::Hot3(int card0, int card1, int card2, const Decimal& bet) {
  return Settled(Spanish21BetingPhase::Hot3, bet, GetHot3WinType(card0, card1, card2), kHot3Pays);
}

FamilyBetResult SideBets::AcePlus(const Ids& userCards, const Decimal& bet) {
  return Settled(Spanish21BetingPhase::AcePlus, bet, GetAcePlusType(userCards), kAcePlusPays);
}

std::vector<FamilyBetResult> SideBets::AtDeal(const Stakes& stakes, const Ids& userCards, int dealerUpCard,
                                              const PayTableChoice& pays) {
  using Spot = Spanish21BetingPhase;
  const int card0 = userCards[0], card1 = userCards[1];
  const bool hasThree = userCards.size() > 2;
  const int card2 = hasThree ? userCards[2] : dealerUpCard;
  std::vector<FamilyBetResult> results;
  if (hasThree) {
    results.push_back(AcePlus(userCards, stakes[Spot::AcePlus]));
  } else {
    results.push_back(
        MatchDealer(Spot::MatchDealerUp, card0, card1, dealerUpCard, stakes[Spot::MatchDealerUp], pays.matchDealer));
  }
  results.push_back(Bet213(card0, card1, card2, stakes[Spot::SideBet213]));
  results.push_back(AnyPair(card0, card1, stakes[Spot::SideBetAnyPair], pays.anyPair));
  results.push_back(Hot3(card0, card1, card2, stakes[Spot::Hot3]));
  return results;
}

FamilyBetResult SideBets::MatchDown(const Stakes& stakes, const Ids& userCards, int holeCard,
                                    const PayTableChoice& pays) {
  constexpr Spanish21BetingPhase kSpot = Spanish21BetingPhase::MatchDealerDown;
  return MatchDealer(kSpot, userCards[0], userCards[1], holeCard, stakes[kSpot], pays.matchDealer);
}

FamilyBetResult SideBets::Bonus16(bool isDealer16, size_t dealerCards, const Decimal& bet, int payTable) {
  const auto& pays = kBonus16Pays.at(static_cast<size_t>(payTable));
  FamilyBetResult result =
      Settled(Spanish21BetingPhase::Bonus16, bet, isDealer16 ? std::min<size_t>(dealerCards, 6) : 0, pays);
  if (result.winType > 0) result.winType = static_cast<int>(dealerCards);
  return result;
}

}  // namespace blackjack
