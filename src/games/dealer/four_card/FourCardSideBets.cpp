#include "games/dealer/four_card/FourCardSideBets.h"

#include "cards/CardHandRank.h"
#include "cards/CardUtils.h"
#include "table/rules/PayLadder.h"

namespace dealer {

using AceUpWin = FourCardPokerAceUPWinType;
using AceBabyWin = FourCardPokerAceBabyWinType;

const std::array<std::array<int, 8>, 4> FourCardSideBets::kQueenUpPay = {{
    {50, 30, 9, 4, 3, 2, 1, 0},
    {50, 40, 8, 4, 3, 2, 1, 0},
    {50, 30, 8, 4, 3, 2, 1, 0},
    {50, 40, 7, 4, 3, 2, 1, 0},
}};

const std::array<std::array<int, 8>, 5> FourCardSideBets::kAceUpPay = {{
    {50, 40, 9, 6, 4, 2, 1, 0},
    {50, 30, 7, 6, 5, 2, 1, 0},
    {50, 40, 8, 6, 4, 2, 1, 0},
    {50, 40, 8, 5, 4, 3, 1, 0},
    {50, 40, 7, 5, 4, 3, 1, 0},
}};

const std::array<std::array<int, 11>, 5> FourCardSideBets::kAceBabyPay = {{
    {500, 100, 50, 30, 20, 10, 5, 4, 2, 1, 0},
    {500, 100, 50, 40, 25, 10, 5, 3, 2, 1, 0},
    {50, 50, 30, 30, 7, 7, 6, 5, 2, 1, 0},
    {50, 50, 30, 30, 9, 9, 6, 4, 2, 1, 0},
    {50, 50, 40, 40, 8, 8, 5, 4, 3, 1, 0},
}};

static constexpr RankStep<AceUpWin> kAceUpTypes[] = {
    {CrazyFourPokerHandRank::FOUR_OF_KIND, AceUpWin::FOUR_KIND},
    {CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK, AceUpWin::STRAIGHT_FLUSH},
    {CrazyFourPokerHandRank::THREE_OF_KIND_RANK, AceUpWin::THREE_KIND},
    {CrazyFourPokerHandRank::FLUSH_RANK, AceUpWin::FLUSH},
    {CrazyFourPokerHandRank::STRAIGHT_RANK, AceUpWin::STRAIGHT},
    {CrazyFourPokerHandRank::TWO_PAIR_RANK, AceUpWin::TWO_PAIR},
    {CrazyFourPokerHandRank::ONE_PAIR_RANK + CardRankNumber::Queen, AceUpWin::PAIR_ACE},
    {CrazyFourPokerHandRank::HIGH_CARD_RANK, AceUpWin::NONE},
};

// Below three aces, which come before them.
static constexpr RankStep<AceBabyWin> kAceBabyTypes[] = {
    {CrazyFourPokerHandRank::THREE_OF_KIND_RANK, AceBabyWin::THREE_2K},
    {CrazyFourPokerHandRank::FLUSH_RANK, AceBabyWin::FLUSH},
    {CrazyFourPokerHandRank::STRAIGHT_RANK, AceBabyWin::STRAIGHT},
    {CrazyFourPokerHandRank::TWO_PAIR_RANK, AceBabyWin::TWO_PAIR},
    {CrazyFourPokerHandRank::HIGH_CARD_RANK, AceBabyWin::NONE},
};

template <class Type, class Tables>
static SideBetResultOf<Type> Settled(Type type, const CardHand& hand, const Decimal& bet, const Tables& pays,
                                     int table) {
  SideBetResultOf<Type> result;
  result.WinType = type;
  result.Hand = hand;
  if (bet > 0) result.Settle(bet, pays.at(static_cast<size_t>(table)).at(static_cast<size_t>(type)));
  return result;
}

AceUpResult FourCardSideBets::QueenUp(const CardHand& userHand, const Decimal& bet, int table) {
  return Settled(GetAceUpWinType(userHand), userHand, bet, kQueenUpPay, table);
}

AceUpResult FourCardSideBets::AceUp(const CardHand& userHand, const Decimal& bet, int table) {
  return Settled(GetAceUpWinType(userHand), userHand, bet, kAceUpPay, table);
}

AceBabyResult FourCardSideBets::AceBaby(const Ids& userCards, const CardHand& userHand, const Decimal& bet, int table) {
  return Settled(GetAceBabyWinType(userCards, userHand), userHand, bet, kAceBabyPay, table);
}

PrimeResult FourCardSideBets::Prime(const Ids& userCards, const Decimal& bet) {
  const int red =
      CardUtils::CountSuit(userCards, CardSuit::Diamonds) + CardUtils::CountSuit(userCards, CardSuit::Hearts);
  PrimeResult result;
  result.WinType = red == 0 || red == 5 ? FourCardPokerPrimeWinType::FIVE_CARD : FourCardPokerPrimeWinType::NONE;
  if (bet > 0) result.Settle(bet, result.WinType == FourCardPokerPrimeWinType::FIVE_CARD ? kPrimePay : 0);
  return result;
}

AceUpWin FourCardSideBets::GetAceUpWinType(const CardHand& userHand) {
  return AtRank(kAceUpTypes, userHand.HandRank);
}

AceBabyWin FourCardSideBets::GetAceBabyWinType(const Ids& userCards, const CardHand& userHand) {
  const int aces = CardUtils::CountRank(userCards, CardRankNumber::Ace);
  if (aces == 4) return AceBabyWin::FOUR_ACE;
  if (userHand.HandRank >= CrazyFourPokerHandRank::FOUR_OF_KIND) return AceBabyWin::FOUR_2K;
  if (userHand.HandRank >= CrazyFourPokerHandRank::STRAIGHT_FLUSH_RANK) {
    // From the jack to the ace.
    const Ids four = userHand.GetListCardID();
    const bool isRoyal = CardUtils::ContainsCardRank(CardRankNumber::Ace, four) &&
                         CardUtils::ContainsCardRank(CardRankNumber::King, four);
    return isRoyal ? AceBabyWin::ROYAL_FLUSH : AceBabyWin::STRAIGHT_FLUSH;
  }
  if (aces == 3) return AceBabyWin::THREE_ACES;
  const AceBabyWin type = AtRank(kAceBabyTypes, userHand.HandRank);
  return type == AceBabyWin::NONE && aces == 2 ? AceBabyWin::PAIR_ACE : type;
}

}  // namespace dealer
