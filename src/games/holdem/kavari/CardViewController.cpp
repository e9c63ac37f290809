#include "games/holdem/kavari/CardViewController.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"

namespace kavari {

void CardViewController::AnimateStartGame(int userCard0, int userCard1, int dealerCard0, int dealerCard1,
                                          const Ids& listCommunityCard) {
  for (Cards* list : {&_listCommunityCard, &_listUserCard, &_listDealerCard}) list->clear();
  for (const int id : listCommunityCard) PrepareCard(id, &_listCommunityCard);
  for (const int id : {userCard0, userCard1}) PrepareCard(id, &_listUserCard);
  for (const int id : {dealerCard0, dealerCard1}) PrepareCard(id, &_listDealerCard);
  Run(AnimMoveCardStartGame());
}

Task CardViewController::AnimMoveCardStartGame() {
  MoveCardToPos(_listUserCard[0], _spots.userCard0);
  co_await Seconds(0.25f * _speed);
  MoveCardToPos(_listUserCard[1], _spots.userCard1);
  co_await Seconds(0.4f * _speed);
  co_await DealCards(_listCommunityCard, _spots.community, 0.175f);
  MoveCardToPos(_listDealerCard[0], _spots.dealerCard0);
  co_await Seconds(0.25f);  // at any speed
  MoveCardToPos(_listDealerCard[1], _spots.dealerCard1);
  co_await Seconds(0.25f * _speed);
  _listUserCard[0]->AnimFlipCard();
  co_await Seconds(0.2f * _speed);
  _listUserCard[1]->AnimFlipCard();
}

// ---- cards turn

Task CardViewController::AnimFlopRound() {
  for (const size_t i : {0, 1}) {
    _listCommunityCard.at(i)->AnimFlipCard();
    co_await Seconds(0.2f * _speed);
  }
  _listCommunityCard.at(2)->AnimFlipCard();
}

Task CardViewController::AnimShowDealerCard() {
  _listDealerCard.at(0)->AnimFlipCard();
  co_await Seconds(0.2f * _speed);
  _listDealerCard.at(1)->AnimFlipCard();
}

Task CardViewController::ShowCardOnFold() {
  co_await ShowCommunityCard();
  co_await AnimShowDealerCard();
}

// ---- cards light up

static std::vector<int> MakingCards(const CardHand& hand) {
  return CardUtils::GetListIdFromListCard(CardHandRanker::GetHighestCards(hand._listCard, hand));
}

void CardViewController::ShowHighestCardPlayer(const CardHand& hand, bool isWin) {
  UserController::GetInstance().LogHighestHand(hand._listCard, hand.HandRank, GameType::KAVARI);
  ShowHighestCards(MakingCards(hand), isWin, ShownCards());
}

void CardViewController::ShowHighestCardDealer(const CardHand& hand) {
  ShowHighestCards(MakingCards(hand), false, ShownCards());
}

void CardViewController::ShowHighestSixCardPlayer(const CardHand& hand, bool isWin) {
  ShowHighestCards(MakingCards(hand), isWin, ShownCards());
}

// ---- cards go

Task CardViewController::AnimMoveAllCardToPot() {
  co_await Gather(ShownCards(), _timeCardMove, _timeCardMove * _speed / 3);
  co_await NextFrame();
  Dismiss(_listCard);
}

}  // namespace kavari
