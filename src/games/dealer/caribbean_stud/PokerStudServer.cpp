#include "games/dealer/caribbean_stud/PokerStudServer.h"

#include "cards/CardHandRanker.h"

namespace dealer {

bool PokerStudServer::RequestDealCard(const PokerStudStakes& stakes, PokerStudGameVariant variant) {
  if (_isPlaying || !BeginRound(stakes.ante, stakes.Total())) return false;
  GenerateCard(1);
  _stakes = stakes;
  _variant = variant;
  _isPlaying = true;
  _hasSwitched = false;
  _deal = {};
  for (Ids* cards : {&_deal.user, &_deal.dealer})
    for (int i = 0; i < 5; ++i) cards->push_back(GetCardFromList(1));
  _jackpotType = PokerStudRules::JackpotHand(_deal);
  const SixCardBonusResult sixCard = GetResultSixCard(PokerStudRules::SixCards(_deal), stakes.sixCard, false);
  KeepRound();
  Run(_view->AnimDealCard(_deal, CardHandRanker::CalculateHandRank(CardHand(_deal.user)), sixCard));
  return true;
}

bool PokerStudServer::RequestSwitchCard(const Ids& cards) {
  const auto isOnce = [](const Ids& list, int card) { return std::ranges::count(list, card) == 1; };
  const bool isHeld =
      std::ranges::all_of(cards, [&](int card) { return isOnce(_deal.user, card) && isOnce(cards, card); });
  if (!CanSwitch() || cards.empty() || cards.size() > 5 || !isHeld) return false;
  const Decimal fee = SwitchFee(cards.size());
  if (!CanCover(fee + _stakes.Bet()) || !TakeStake(fee)) return false;
  _hasSwitched = true;
  Ids in;
  for (const int card : cards) {
    std::erase(_deal.user, card);
    in.push_back(GetCardFromList(1));
    _deal.user.push_back(in.back());
  }
  KeepRound();
  Run(_view->AnimSwitchCard(cards, in, CardHandRanker::CalculateHandRank(CardHand(_deal.user)), fee));
  return true;
}

bool PokerStudServer::RequestBet() {
  if (!_isPlaying || !TakeStake(_stakes.Bet())) return false;
  _isPlaying = false;
  const PokerStudResultResponse result = PokerStudRules::Showdown(_deal, _stakes);
  Pay(result.Credit());
  KeepRound();
  Run(_view->AnimateResult(result));
  return true;
}

bool PokerStudServer::RequestFold() {
  if (!_isPlaying) return false;
  _isPlaying = false;
  KeepRound();
  Run(_view->AnimFoldAndRestart(CardHandRanker::CalculateHandRank(CardHand(_deal.dealer))));
  return true;
}

}  // namespace dealer
