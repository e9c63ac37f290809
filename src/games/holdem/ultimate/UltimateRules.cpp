#include "games/holdem/ultimate/UltimateRules.h"

#include "cards/CardHandRanker.h"
#include "table/rules/PayLadder.h"

namespace ultimate {

namespace {
using Action = UltimateTexasHoldemAction;
using WinType88 = UltimateTexasHoldemBonus88WinType;

constexpr UltimatePays::Trips kTrips[] = {{30, 8, 7, 4}, {30, 8, 6, 5}, {30, 9, 7, 4}, {20, 7, 6, 5}};
constexpr UltimatePays::Trips kFloridaTrips = {30, 10, 8, 6};
constexpr UltimatePays::BadBeat kBadBeats[] = {{7500, 50, 30}, {10000, 40, 25}};

constexpr int kDealerNeeds = CardHandRank::ONE_PAIR_RANK;
constexpr int kEight = 8;

// In halves of the blind.
constexpr PayStep kBlindWon[] = {
    {CardHandRank::ROYAL_FLUSH_RANK, 1000}, {CardHandRank::STRAIGHT_FLUSH_RANK, 100},
    {CardHandRank::FOUR_OF_KIND_RANK, 20},  {CardHandRank::FULL_HOUSE_RANK, 6},
    {CardHandRank::FLUSH_RANK, 3},          {CardHandRank::STRAIGHT_RANK, 2},
};
constexpr PayStep kLosingOdds[] = {
    {CardHandRank::STRAIGHT_FLUSH_RANK, 1000}, {CardHandRank::FOUR_OF_KIND_RANK, 100},
    {CardHandRank::FULL_HOUSE_RANK, 20},       {CardHandRank::FLUSH_RANK, 16},
    {CardHandRank::STRAIGHT_RANK, 10},         {CardHandRank::HIGH_CARD_RANK, -2},
};

template <class Tables>
const auto& TableOf(const Tables& tables, int number) {
  const bool exists = number >= 1 && number <= static_cast<int>(std::size(tables));
  return exists ? tables[number - 1] : tables[std::size(tables) - 1];
}

int RankOf(int card) {
  return CardUtils::GetCardRankNumber(card, true, false);
}
auto SuitOf(int card) {
  return CardUtils::GetCardSuit(card);
}

std::vector<int> Together(std::vector<int> cards, const std::vector<int>& more, size_t count) {
  cards.insert(cards.end(), more.begin(), more.begin() + static_cast<std::ptrdiff_t>(count));
  return cards;
}

SideBetResult BadBeat(const UltimateResult& round, const UltimateStakes& stakes, const UltimatePays& pays) {
  SideBetResult result;
  const bool isHeadsUp = stakes.variant == UltimateTexasHoldemVariant::HeadUp;
  const int least = isHeadsUp ? CardHandRank::STRAIGHT_RANK : CardHandRank::THREE_OF_KIND_RANK;
  const bool isJudged = stakes.badBeat > 0 && !round.isFold && round.outcome != CardHandCompareResult::Draw &&
                        round.userHand.HandRank >= least && round.dealerHand.HandRank > least;
  result.BetMoney = stakes.badBeat;
  if (!isJudged) return result;
  result.Hand = round.outcome == CardHandCompareResult::Win ? round.dealerHand : round.userHand;
  result.Settle(stakes.badBeat, UltimateRules::GetBadBeatWinMoneyFactor(result.Hand, pays));
  return result;
}

// Ante, blind and play of a hand that wasn't folded.
void SettleMainBets(UltimateResult& round, const UltimateStakes& stakes, const Decimal& play) {
  const bool isWon = round.outcome == CardHandCompareResult::Win;
  const int factor = isWon ? 1 : round.outcome == CardHandCompareResult::Draw ? 0 : -1;
  round.ante = MainBet::Settled(stakes.ante, round.isDealerQualified ? factor : 0);
  round.play = MainBet::Settled(play, factor);
  const bool hasOdds = stakes.variant == UltimateTexasHoldemVariant::HeadUp && round.isDealerQualified;
  const bool isByHand = isWon || (factor < 0 && hasOdds);
  round.blind =
      MainBet::Settled(stakes.ante, isByHand ? UltimateRules::GetBlindWinMoneyFactor(round.userHand, isWon) : factor);
}
}  // namespace

const UltimatePays::Trips& UltimatePays::TripsOf(int table, UltimateTexasHoldemVariant variant) {
  return variant == UltimateTexasHoldemVariant::Florida ? kFloridaTrips : TableOf(kTrips, table);
}

const UltimatePays::BadBeat& UltimatePays::BadBeatOf(int table) {
  return TableOf(kBadBeats, table);
}

// ---- the round

Decimal UltimateResult::Credit() const {
  Decimal credit = ante.Credit() + blind.Credit() + play.Credit();
  for (const SideBetResult* bet :
       {&trips, &badBeat, static_cast<const SideBetResult*>(&sixCard), static_cast<const SideBetResult*>(&holeCard),
        static_cast<const SideBetResult*>(&bonus88)}) {
    credit += bet->Credit();
  }
  return credit;
}

std::vector<int> UltimateRules::FirstBets(Variant variant) {
  const bool isOne = variant == Variant::HeadUp || variant == Variant::JackPotHoldem;
  return isOne ? std::vector{3} : std::vector{3, 4};
}

CardHand UltimateRules::HandOf(const Ids& own, const Ids& board, size_t openCards, Variant variant) {
  const Ids cards = Together(own, board, openCards);
  return variant == Variant::Auckland ? CardHandRanker::CalculateHandRankAucklandVariant(cards)
                                      : CardHandRanker::CalculateHandRankFromListCardID(cards);
}

UltimateResult UltimateRules::Settle(const HoldemDeal& deal, const UltimateStakes& stakes, int bet,
                                     const UltimatePays& pays) {
  UltimateResult round;
  round.userHand = HandOf(deal.user, deal.board, 5, stakes.variant);
  round.dealerHand = HandOf(deal.dealer, deal.board, 5, stakes.variant);
  round.isFold = bet == kFold;
  round.isDealerQualified = round.dealerHand.HandRank >= kDealerNeeds;
  const int tripsFactor = GetTripsWinMoneyFactor(round.userHand, pays);
  round.outcome = CardHandComparer::ComparePokerRank(round.userHand, round.dealerHand, false, false);
  if (round.isFold) {
    round.ante = round.blind = MainBet::Settled(stakes.ante, -1);
  } else {
    SettleMainBets(round, stakes, stakes.ante * bet);
  }

  const bool isTripsLost = stakes.variant == Variant::Florida && round.outcome == CardHandCompareResult::Lose;
  round.trips.Hand = round.userHand;
  round.trips.Settle(stakes.trips, isTripsLost ? 0 : tripsFactor);
  round.badBeat = BadBeat(round, stakes, pays);
  round.sixCard =
      PokerSideBets::SixCard({deal.board[0], deal.board[1], deal.board[2], deal.board[3], deal.user[0], deal.user[1]},
                             stakes.sixCard, pays.sixCard);
  round.holeCard = HoleCardBonus::Settle(deal.user, deal.dealer, stakes.holeCard);
  round.bonus88 = SettleBonus88(deal, stakes);
  return round;
}

PokerJackpotType UltimateRules::JackpotHand(const HoldemDeal& deal) {
  const CardHand hand = HandOf(deal.user, deal.board, 3, Variant::Standard);
  return HandTypeToPokerJackpotType(CardHandRanker::FindHandTypeFromHand(hand));
}

// ---- what the bets pay

int UltimateRules::GetTripsWinMoneyFactor(const CardHand& hand, const UltimatePays& pays) {
  const PayStep steps[] = {
      {CardHandRank::ROYAL_FLUSH_RANK, 50},
      {CardHandRank::STRAIGHT_FLUSH_RANK, 40},
      {CardHandRank::FOUR_OF_KIND_RANK, pays.trips.fourOfKind},
      {CardHandRank::FULL_HOUSE_RANK, pays.trips.fullHouse},
      {CardHandRank::FLUSH_RANK, pays.trips.flush},
      {CardHandRank::STRAIGHT_RANK, pays.trips.straight},
      {CardHandRank::THREE_OF_KIND_RANK, 3},
  };
  return AtRank(steps, hand.HandRank);
}

int UltimateRules::GetBadBeatWinMoneyFactor(const CardHand& losingHand, const UltimatePays& pays) {
  const PayStep steps[] = {
      {CardHandRank::STRAIGHT_FLUSH_RANK, pays.badBeat.straightFlush},
      {CardHandRank::FOUR_OF_KIND_RANK, 500},
      {CardHandRank::FULL_HOUSE_RANK, pays.badBeat.fullHouse},
      {CardHandRank::FLUSH_RANK, pays.badBeat.flush},
      {CardHandRank::STRAIGHT_RANK, 20},
      {CardHandRank::THREE_OF_KIND_RANK, 9},
  };
  return AtRank(steps, losingHand.HandRank);
}

Decimal UltimateRules::GetBlindWinMoneyFactor(const CardHand& hand, bool isWin) {
  return Decimal(isWin ? AtRank(kBlindWon, hand.HandRank) : AtRank(kLosingOdds, hand.HandRank)) / 2;
}

UltimateTexasHoldemBonus88WinType UltimateRules::Bonus88(const HoldemDeal& deal) {
  const auto count = [](const Ids& cards) {
    return std::ranges::count_if(cards, [](int card) { return RankOf(card) == kEight; });
  };
  const auto own = count(deal.user), all = own + count(deal.board);
  if (all == 4) return own == 2 ? WinType88::Four8Poket8 : WinType88::Four8;
  if (own == 2) return WinType88::Poket8;
  if (all == 3) return WinType88::Three8;
  if (all == 2) return WinType88::Two8;
  return own == 1 ? WinType88::One8InHole : WinType88::Lose;
}

UltimateBonus88Result UltimateRules::SettleBonus88(const HoldemDeal& deal, const UltimateStakes& stakes) {
  UltimateBonus88Result result;
  const bool isOffered = stakes.variant == Variant::Holdem88;
  result.WinType = isOffered ? Bonus88(deal) : WinType88::Lose;
  result.Settle(stakes.bonus88, Bonus88Payout(result.WinType));
  return result;
}

int UltimateRules::Bonus88Payout(UltimateTexasHoldemBonus88WinType winType) {
  static constexpr int kPays[] = {200, 100, 30, 20, 4, 2, 0};
  return kPays[static_cast<size_t>(winType)];
}

// ---- hints

UltimateTexasHoldemAction UltimateRules::GetHintFlop(const HoldemDeal& deal) {
  const auto [low, high] = std::minmax({RankOf(deal.user[0]), RankOf(deal.user[1])});
  const bool isSuited = SuitOf(deal.user[0]) == SuitOf(deal.user[1]);
  bool isRaise = false;
  if (low == high) {
    isRaise = low >= CardRankNumber::Three;
  } else if (high == CardRankNumber::Ace) {
    isRaise = true;
  } else if (high == CardRankNumber::King) {
    isRaise = isSuited || low >= 5;
  } else if (high == CardRankNumber::Queen) {
    isRaise = low >= (isSuited ? 6 : 9);
  } else if (high == CardRankNumber::Jack) {
    isRaise = low >= (isSuited ? 8 : 10);
  }
  return isRaise ? Action::Raise : Action::Check;
}

// Whether one of the player's own cards is among those that make the hand.
static bool HelpsHand(const HoldemDeal& deal, const CardHand& hand) {
  const CardList making = CardHandRanker::GetHighestCards(hand._listCard, hand);
  return std::ranges::any_of(deal.user, [&](int card) { return CardUtils::ContainCardID(card, making); });
}

UltimateTexasHoldemAction UltimateRules::GetHintTurn(const HoldemDeal& deal) {
  const CardHand hand = HandOf({deal.user[1], deal.user[0]}, deal.board, 3, Variant::Standard);
  if (hand.HandRank > CardHandRank::TWO_PAIR_RANK) return Action::Raise;
  if (hand.HandRank > CardHandRank::ONE_PAIR_RANK) {
    const bool isRaise = HelpsHand(deal, hand) && RankOf(deal.user[0]) != CardRankNumber::Two;
    return isRaise ? Action::Raise : Action::Check;
  }
  // Four of a suit, to which a high own card belongs.
  const Ids cards = Together(deal.user, deal.board, 3);
  for (const int one : cards) {
    const auto suit = SuitOf(one);
    if (std::ranges::count(cards, suit, SuitOf) != 4) continue;
    const int card = RankOf(deal.user[1]) >= 10 ? deal.user[1] : deal.user[0];
    return SuitOf(card) == suit && RankOf(card) >= 10 ? Action::Raise : Action::Check;
  }
  return Action::Check;
}

UltimateTexasHoldemAction UltimateRules::GetHintRiver(const HoldemDeal& deal) {
  const CardHand hand = HandOf({deal.user[1], deal.user[0]}, deal.board, 5, Variant::Standard);
  const bool isPair = hand.HandRank >= CardHandRank::ONE_PAIR_RANK && HelpsHand(deal, hand);
  return isPair || hand.HandRank >= CardHandRank::FLUSH_RANK ? Action::Call : Action::Fold;
}

}  // namespace ultimate
