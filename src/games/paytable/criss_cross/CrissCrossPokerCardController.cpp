#include "games/paytable/criss_cross/CrissCrossPokerCardController.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"

namespace paytable {

const std::vector<Place> CrissCrossPokerCardController::kCross = {
    {256, 289, 0.98f}, {256, 35, 0.98f}, {256, -219, 0.98f}, {74, 35, 0.98f}, {438, 35, 0.98f}};
const std::vector<Place> CrissCrossPokerCardController::kOwn = {{-384, 35, 1.22f}, {-156, 35, 1.22f}};

Task CrissCrossPokerCardController::AnimStartGame(CrissCrossPokerDeal deal) {
  _listDealerCard.clear();
  _listUserCard.clear();
  for (const int id : deal.communityCards) PrepareCard(id, &_listDealerCard);
  for (const int id : deal.userCards) PrepareCard(id, &_listUserCard);
  co_await DealCards(_listDealerCard, kCross, _timeCardMove / 2);
  co_await DealCards(_listUserCard, kOwn, _timeCardMove / 2);
  co_await Seconds(_timeCardMove / 2 * _speed);
  co_await FlipCards(_listUserCard, 0.3f);
}

BaseCardController::Cards CrissCrossPokerCardController::CardsOf(CrissCrossPokerLine line) const {
  const Cards& cross = _listDealerCard;
  if (line == CrissCrossPokerLine::Across) return {cross[3], cross[4]};
  if (line == CrissCrossPokerLine::Down) return {cross[0], cross[2]};
  return {cross[1]};
}

Task CrissCrossPokerCardController::Show(CrissCrossPokerLine line) {
  for (CardView* card : CardsOf(line)) card->DoNormalEffect(true);
  return FlipCards(CardsOf(line), 0.2f);
}

void CrissCrossPokerCardController::Frame(CrissCrossPokerLine line) {
  for (CardView* card : CardsOf(line)) card->DoHightLightEffect(true);
}

Task CrissCrossPokerCardController::ShowRest() {
  Cards hidden;
  std::ranges::copy_if(_listDealerCard, std::back_inserter(hidden), [](CardView* card) { return card->IsCardBack(); });
  for (CardView* card : hidden) card->DoNormalEffect(true);
  return FlipCards(hidden, 0.2f);
}

void CrissCrossPokerCardController::DarkenOwn() {
  for (CardView* card : _listUserCard) card->DoBlackoutEffect(true);
}

Task CrissCrossPokerCardController::AnimShowHighestCArd(CardHand handRank, bool isWin) {
  UserController::GetInstance().LogHighestHand(handRank._listCard, handRank.HandRank, GameType::CRISS_CROSS_POKER);
  return AnimShowHighestCardFromListID(CardHandRanker::GetHighestCards(handRank._listCard, handRank), isWin,
                                       _listDealerCard);
}

}  // namespace paytable
