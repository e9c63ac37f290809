#include "games/pai_gow/PaigowSideBets.h"

#include <algorithm>

#include "cards/CardHandRank.h"

namespace pai_gow {

static constexpr int kJoker = CardRankNumber::Joker;

const std::array<PaigowPay, 13> PaigowSideBets::kEmperorChallenge = {{{"Natural 7-card straight flush", 5000},
                                                                      {"Wild 7-card straight flush", 1000},
                                                                      {"Five aces", 500},
                                                                      {"Royal flush", 150},
                                                                      {"Straight flush", 50},
                                                                      {"Four of a kind", 25},
                                                                      {"Full house", 5},
                                                                      {"Flush", 4},
                                                                      {"Three of a kind", 3},
                                                                      {"Straight", 2},
                                                                      {"9 high pai gow", 40},
                                                                      {"10 high pai gow", 5},
                                                                      {"Jack high pai gow", 2}}};
const std::array<PaigowPay, 11> PaigowSideBets::kLucky8s = {{{"Natural 7-card straight flush", 8888},
                                                             {"Wild 7-card straight flush", 1000},
                                                             {"Four 8s and the joker", 888},
                                                             {"Five aces", 400},
                                                             {"Four 8s", 400},
                                                             {"Royal flush", 150},
                                                             {"Straight flush", 50},
                                                             {"Four of a kind", 25},
                                                             {"Full house", 4},
                                                             {"Flush", 5},
                                                             {"Three of a kind", 1}}};
const std::array<PaigowPay, 6> PaigowSideBets::kInsurrance = {{{"9 high pai gow", 100},
                                                               {"10 high pai gow", 25},
                                                               {"Jack high pai gow", 15},
                                                               {"Queen high pai gow", 7},
                                                               {"King high pai gow", 5},
                                                               {"Ace high pai gow", 3}}};
const std::array<PaigowPay, 3> PaigowSideBets::kJokolo = {
    {{"Six of one colour and the joker", 30}, {"Seven of one colour", 10}, {"Any hand with the joker", 5}}};
const std::array<PaigowPay, 3> PaigowSideBets::kPushAceHigh = {
    {{"Both ace high", 40}, {"Dealer ace high with the joker", 15}, {"Dealer ace high", 5}}};
const std::array<std::array<int, 11>, 4> PaigowSideBets::kFortunePay = {{
    {5000, 2000, 1000, 400, 150, 50, 25, 5, 4, 3, 2},
    {8000, 2000, 1000, 400, 150, 50, 25, 5, 4, 3, 2},
    {2500, 1000, 750, 250, 125, 50, 25, 5, 4, 3, 2},
    {1000, 750, 500, 250, 150, 50, 25, 5, 4, 3, 2},
}};

// ---- the kinds of wins

// The bets that pay by categories call them alike.
template <class Type>
static Type OfCategory(int handRank) {
  switch (CardUtils::GetBareRank(handRank)) {
    case CardHandRank::ROYAL_FLUSH_RANK:
      return Type::RoyalFlush;
    case CardHandRank::STRAIGHT_FLUSH_RANK:
      return Type::StraightFlush;
    case CardHandRank::FOUR_OF_KIND_RANK:
      return Type::FourKind;
    case CardHandRank::FULL_HOUSE_RANK:
      return Type::FullHouse;
    case CardHandRank::FLUSH_RANK:
      return Type::Flush;
    case CardHandRank::THREE_OF_KIND_RANK:
      return Type::ThreeKind;
    case CardHandRank::STRAIGHT_RANK:
      if constexpr (requires { Type::Straight; }) return Type::Straight;
      return Type::None;
    default:
      return Type::None;
  }
}

PaigowEmperorChallengeWinType PaigowSideBets::GetEmperorChallenge(const Ids& cards) {
  using enum PaigowEmperorChallengeWinType;
  const int rank = PaigowHands::Rank(cards).HandRank;
  if (rank == CardHandRank::FIVE_ACES_RANK) return FiveAce;
  if (PaigowHands::IsSevenCardStraightFlush(cards)) {
    return CardUtils::HasJokerRank(cards) ? Wild7SF : Natural7StraightFlush;
  }
  if (rank == CardRankNumber::Nine) return NineHigh;
  if (rank == CardRankNumber::Ten) return TenHigh;
  if (rank == CardRankNumber::Jack) return JackHigh;
  return OfCategory<PaigowEmperorChallengeWinType>(rank);
}

PaigowLucky8sWinType PaigowSideBets::GetLucky8s(const Ids& cards) {
  using enum PaigowLucky8sWinType;
  const int rank = PaigowHands::Rank(cards).HandRank;
  const bool hasJoker = CardUtils::HasJokerRank(cards);
  if (rank == CardHandRank::FIVE_ACES_RANK) return FiveAce;
  if (PaigowHands::IsSevenCardStraightFlush(cards)) return hasJoker ? Wild7SF : Natural7StraightFlush;
  if (rank == CardHandRank::FOUR_OF_KIND_RANK + CardRankNumber::Eight) return hasJoker ? Four8Joker : Four8;
  return OfCategory<PaigowLucky8sWinType>(rank);
}

PaigowInsurranceWinType PaigowSideBets::GetInsurrance(const Ids& cards) {
  const int rank = PaigowHands::Rank(cards).HandRank;
  if (rank < CardRankNumber::Nine || rank > CardRankNumber::Ace) return PaigowInsurranceWinType::None;
  return static_cast<PaigowInsurranceWinType>(rank - CardRankNumber::Nine);
}

Ids PaigowSideBets::CardsOfOneColour(const Ids& cards) {
  Ids red, black;
  for (const int card : cards) {
    if (card == kJoker) continue;
    const CardSuit suit = CardUtils::GetCardSuit(card);
    (suit == CardSuit::Hearts || suit == CardSuit::Diamonds ? red : black).push_back(card);
  }
  return red.size() >= black.size() ? red : black;
}

PaigowJokoloWinType PaigowSideBets::GetJokolo(const Ids& cards) {
  const size_t counted = CardsOfOneColour(cards).size();
  if (counted == 7) return PaigowJokoloWinType::SevenCards;
  if (!CardUtils::HasJokerRank(cards)) return PaigowJokoloWinType::None;
  return counted == 6 ? PaigowJokoloWinType::SixCardPlusJoker : PaigowJokoloWinType::AnyWithJoker;
}

// The two cards beside a royal flush are a king and a queen of one suit.
static bool IsRoyalMatch(const Ids& cards, const CardHand& royal) {
  const Ids others = CardUtils::GetListCardNotInListHighest(royal._listCard, PaigowHands::TransformJoker(cards));
  return CardUtils::HasCardRank(CardRankNumber::King, others) &&
         CardUtils::HasCardRank(CardRankNumber::Queen, others) && CardUtils::IsSameSuit(others);
}

PaigowFortuneWinType PaigowSideBets::GetFortune(const Ids& cards) {
  using enum PaigowFortuneWinType;
  const CardHand hand = PaigowHands::Rank(cards);
  if (hand.HandRank == CardHandRank::FIVE_ACES_RANK) return FiveAce;
  if (PaigowHands::IsSevenCardStraightFlush(cards)) return CardUtils::HasJokerRank(cards) ? WildSF : NaturalSF;
  if (hand.HandRank == CardHandRank::ROYAL_FLUSH_RANK && IsRoyalMatch(cards, hand)) return RoyalRM;
  return OfCategory<PaigowFortuneWinType>(hand.HandRank);
}

PaigowPushAceHighWinType PaigowSideBets::GetPushAceHigh(const Ids& userCards, const Ids& dealerCards) {
  using enum PaigowPushAceHighWinType;
  if (PaigowHands::Rank(dealerCards).HandRank != CardRankNumber::Ace) return Loss;
  if (PaigowHands::Rank(userCards).HandRank == CardRankNumber::Ace) return BothAceHigh;
  return CardUtils::HasJokerRank(dealerCards) ? DealerAceHighJoker : DealerAceHighNoJoker;
}

// ---- the results

// A kind of win beyond the list of pays has lost.
template <class Type, size_t kKinds>
static PaigowBetResult Settle(Type type, const std::array<PaigowPay, kKinds>& pays, const Decimal& bet, Ids cards) {
  PaigowBetResult result;
  const auto kind = static_cast<size_t>(type);
  if (bet <= 0) return result;
  result.WinType = static_cast<int>(type);
  result.Settle(bet, kind < kKinds ? pays[kind].pay : 0);
  if (kind < kKinds) {
    result.name = pays[kind].name;
    result.cards = std::move(cards);
  }
  return result;
}

static Ids MakingCards(const Ids& cards) {
  return PaigowHands::IsSevenCardStraightFlush(cards) ? cards : PaigowHands::MakingCards(cards);
}

PaigowBetResult PaigowSideBets::EmperorChallenge(const Ids& cards, const Decimal& bet) {
  return Settle(GetEmperorChallenge(cards), kEmperorChallenge, bet, MakingCards(cards));
}

PaigowBetResult PaigowSideBets::Lucky8s(const Ids& cards, const Decimal& bet) {
  PaigowBetResult result = Settle(GetLucky8s(cards), kLucky8s, bet, MakingCards(cards));
  if (result.WinType == static_cast<int>(PaigowLucky8sWinType::Four8Joker)) result.cards.push_back(kJoker);
  return result;
}

PaigowBetResult PaigowSideBets::Insurrance(const Ids& cards, const Decimal& bet) {
  return Settle(GetInsurrance(cards), kInsurrance, bet, MakingCards(cards));
}

PaigowBetResult PaigowSideBets::Jokolo(const Ids& cards, const Decimal& bet) {
  const PaigowJokoloWinType type = GetJokolo(cards);
  return Settle(type, kJokolo, bet, type == PaigowJokoloWinType::AnyWithJoker ? Ids{kJoker} : cards);
}

PaigowBetResult PaigowSideBets::Fortune(const Ids& cards, const Decimal& bet, int table) {
  std::array<PaigowPay, 11> pays;
  for (size_t kind = 0; kind < pays.size(); ++kind) {
    pays[kind] = {kFortuneHands[kind], kFortunePay[static_cast<size_t>(table)][kind]};
  }
  const PaigowFortuneWinType type = GetFortune(cards);
  return Settle(type, pays, bet, type == PaigowFortuneWinType::RoyalRM ? cards : MakingCards(cards));
}

PaigowBetResult PaigowSideBets::PushAceHigh(const Ids& userCards, const Ids& dealerCards, const Decimal& bet) {
  const PaigowPushAceHighWinType type = GetPushAceHigh(userCards, dealerCards);
  Ids aces = MakingCards(dealerCards);
  if (type == PaigowPushAceHighWinType::BothAceHigh) aces.push_back(MakingCards(userCards).front());
  return Settle(type, kPushAceHigh, bet, aces);
}

}  // namespace pai_gow
