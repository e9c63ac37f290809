#include "games/paytable/video_poker/VideoPokerServer.h"

#include "app/player/UserController.h"
#include "games/paytable/video_poker/VideoPokerStats.h"
#include "stats/records/StatController.h"

namespace paytable {

static UserController& User() {
  return UserController::GetInstance();
}

// ---- credits

Decimal VideoPokerServer::GetTotalCredit() const {
  const Decimal covered = (User().BankRoll() / CreditPrice()).Truncate();
  return _isAllInOne ? std::min(_totalCredit, covered) : covered;
}

Decimal VideoPokerServer::MoneyLeft() const {
  return User().BankRoll() - GetTotalCredit() * CreditPrice();
}

bool VideoPokerServer::BuyCredits(const Decimal& price, const Decimal& count) {
  if (_isRunning || price <= 0 || count < 1 || !CanCover(price * count)) return false;
  _creditPrice = price;
  _totalCredit = count;
  return true;
}

// ---- a round

bool VideoPokerServer::RequestStartGame(int betCredit, int handCount) {
  const Decimal credits = betCredit * handCount;
  if (_isRunning || credits < 1 || credits > GetTotalCredit() || !TakeRoundStake(credits * CreditPrice())) return false;
  _totalCredit -= credits;
  _betCreditCount = betCredit;
  _handCount = handCount;
  _isRunning = true;
  _listOriginCard.clear();
  while (_listOriginCard.size() < VideoPokerRules::kCards) _listOriginCard.push_back(DrawFor(_listOriginCard));
  KeepRound();
  Run(_view->AnimStartGame(_listOriginCard));
  return true;
}

// A new deck leaves out the cards that the hand has.
int VideoPokerServer::DrawFor(const Ids& hand) {
  if (_listCard.empty()) {
    GenerateCard(1);
    std::erase_if(_listCard, [&](int card) { return CardUtils::ContainCardID(card, hand); });
  }
  return GetCardFromList(1);
}

VideoPokerServer::Ids VideoPokerServer::GetListCardOfHand(const Ids& held) {
  Ids known;
  for (const int place : held) known.push_back(_listOriginCard.at(place));
  Ids hand = _listOriginCard;
  for (int place = 0; place < VideoPokerRules::kCards; ++place) {
    if (CardUtils::ContainCardID(place, held)) continue;
    known.push_back(DrawFor(known));
    hand[place] = known.back();
  }
  return hand;
}

bool VideoPokerServer::RequestDeal(const std::vector<int>& listCardHoldIndex) {
  if (!_isRunning) return false;
  _isRunning = false;
  std::vector<VideoPokerHand> hands;
  Decimal won;
  for (int i = 0; i < _handCount; ++i) {
    const Ids cards = GetListCardOfHand(listCardHoldIndex);
    hands.push_back({cards, VideoPokerRules::GetHandResult(cards, _betCreditCount)});
    won += hands.back().result.winCredit;
    Report(hands.back().result);
  }
  _totalCredit += won;
  Pay(won * CreditPrice());
  KeepRound();
  Run(_view->AnimGamePlay(hands));
  return true;
}

Decimal VideoPokerServer::CreditIfUndone() const {
  const int won = VideoPokerRules::GetHandResult(_listOriginCard, _betCreditCount).winCredit;
  return CreditPrice() * (_handCount * std::max(won, _betCreditCount));
}

void VideoPokerServer::Report(const VideoPokerHandResult& result) const {
  using Record = VideoPokerStats;
  static constexpr void (Record::*kCounts[])() = {
      &Record::ReportRoyalFlush,  &Record::ReportStraightFlush, &Record::ReportFourOfKind,
      &Record::ReportFullHouse,   &Record::ReportFlush,         &Record::ReportStraight,
      &Record::ReportThreeOfKind, &Record::ReportTwoPair,       &Record::ReportJacksOrBetter};
  auto& statistics = StatController::Record<VideoPokerStats>();
  statistics.ReportRound(1);
  if (result.winCredit > 0) {
    statistics.ReportWin(1);
    // In the order of PokerHandType.
    (statistics.*kCounts[static_cast<size_t>(result.handType)])();
  } else {
    statistics.ReportLose(1);
  }
}

}  // namespace paytable
