#include "cards/BlackjackHandRanker.h"

#include <algorithm>
#include <numeric>

static constexpr int kBlackjack = 21;
static constexpr int kLeastLicense = 16;

void BlackjackHandRank::SelfCheckCaribbean21() {
  if (point != kBlackjack || Cards.size() != 3) return;
  isCaribbean21 = std::count_if(Cards.begin(), Cards.end(), BlackjackHandRanker::IsTenCard) == 2;
}

ThreeCardBlackjackHandRank::ThreeCardBlackjackHandRank(const BlackjackHandRank& hand) : BlackjackHandRank(hand) {
  isCaribbean21 = false;
}

int BlackjackHandRanker::GetPointOfCard(int card) {
  return std::min(card / 4 + 1, 10);
}
bool BlackjackHandRanker::IsAceCard(int card) {
  return card / 4 == 0;
}
bool BlackjackHandRanker::IsTenCard(int card) {
  return card > 35;
}
bool BlackjackHandRanker::IsHaveAce(const Ids& listCard) {
  return CountAce(listCard) > 0;
}
bool BlackjackHandRanker::IsPairAce(const Ids& listCard) {
  return listCard.size() == 2 && CountAce(listCard) == 2;
}

int BlackjackHandRanker::CountAce(const Ids& listCard) {
  return static_cast<int>(std::count_if(listCard.begin(), listCard.end(), IsAceCard));
}

int BlackjackHandRanker::CalculatePoint(const Ids& listPoint) {
  return std::accumulate(listPoint.begin(), listPoint.end(), 0);
}

// Every ace counted 1.
static int HardTotal(const std::vector<int>& cards) {
  int total = 0;
  for (const int card : cards) total += BlackjackHandRanker::GetPointOfCard(card);
  return total;
}

BlackjackHandRank BlackjackHandRanker::GetHandInfo(const Ids& listCard, bool isBanLuck, bool isForceAceOnePoint) {
  BlackjackHandRank hand;
  hand.Cards = listCard;
  const bool hasAce = IsHaveAce(listCard);
  if (hasAce && listCard.size() <= 2) {
    CheckBanLuckBanBan(hand, isBanLuck, isForceAceOnePoint);
    return hand;
  }
  hand.point = HardTotal(listCard);
  if (hasAce && !isForceAceOnePoint && hand.point + 10 <= kBlackjack) hand.point += 10;
  CheckHandrankAfterCalculatePoint(hand);
  return hand;
}

void BlackjackHandRanker::CheckBanLuckBanBan(BlackjackHandRank& hand, bool isBanLuck, bool isForceAceOnePoint) {
  const bool isPairAce = IsPairAce(hand.Cards);
  if (std::any_of(hand.Cards.begin(), hand.Cards.end(), IsTenCard) || (isPairAce && isBanLuck)) {
    hand.point = kBlackjack;
    hand.isBlackjack = true;
    return;
  }
  hand.point = HardTotal(hand.Cards) + (isForceAceOnePoint ? 0 : 10);
  CheckLicense(hand);
  // Low as they are.
  if (isPairAce) hand.HandRank = BJHandRank::License;
}

void BlackjackHandRanker::CheckHandrankAfterCalculatePoint(BlackjackHandRank& hand) {
  CheckLicense(hand);
  if (hand.point > kBlackjack) hand.HandRank = BJHandRank::Burst;
}

void BlackjackHandRanker::CheckLicense(BlackjackHandRank& hand) {
  hand.HandRank = hand.point >= kLeastLicense && hand.point <= kBlackjack ? BJHandRank::License : BJHandRank::none;
}

bool BlackjackHandRanker::IsSoft17(const Ids& listCard) {
  return GetHandInfo(listCard, false, false).point == 17 && HardTotal(listCard) - CountAce(listCard) < 7;
}

BlackjackResult BlackjackHandRanker::CompareHand(const BlackjackHandRank& hand0, const BlackjackHandRank& hand1) {
  // A blackjack beats a Caribbean 21, that one all other hands, and a hand over 21 loses to any that isn't.
  const auto strength = [](const BlackjackHandRank& hand) {
    if (hand.isBlackjack) return kBlackjack + 2;
    if (hand.isCaribbean21) return kBlackjack + 1;
    return hand.point > kBlackjack ? -1 : hand.point;
  };
  const int strength0 = strength(hand0), strength1 = strength(hand1);
  if (strength0 == strength1) return BlackjackResult::DRAW;
  return strength0 > strength1 ? BlackjackResult::WIN : BlackjackResult::LOSE;
}
