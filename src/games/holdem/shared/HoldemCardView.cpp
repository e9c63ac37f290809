#include "games/holdem/shared/HoldemCardView.h"

#include "cards/CardHandRanker.h"
#include "cards/ThreeCardPokerHandRanker.h"

Task HoldemCardView::Deal(Ids user, Ids dealer, Ids board) {
  constexpr float kGap = 0.09f;  // seconds from card to card, times the speed
  const std::tuple<Cards*, Ids*, const std::vector<Place>*> hands[] = {{&_listUserCard, &user, &_spots.user},
                                                                       {&_listCommunityCard, &board, &_spots.board},
                                                                       {&_listDealerCard, &dealer, &_spots.dealer}};
  for (const auto& [cards, ids, places] : hands) {
    cards->clear();
    for (const int id : *ids) {
      CardView* card = PrepareCard(id, cards);
      MoveCardToPos(card, places->at(cards->size() - 1));
      co_await Seconds(kGap * _speed);
    }
  }
  co_await Seconds(0.2f * _speed);
  co_await FlipCards(_listUserCard, 0.2f);
}

Task HoldemCardView::OpenBoard(size_t from, size_t count) {
  for (size_t i = from; i < std::min(from + count, _listCommunityCard.size()); ++i) {
    if (!_listCommunityCard[i]->IsCardBack()) continue;
    _listCommunityCard[i]->AnimFlipCard();
    co_await Seconds(0.2f * _speed);
  }
}

bool HoldemCardView::IsBoardOpen() const {
  return std::ranges::none_of(_listCommunityCard, &CardView::IsCardBack);
}

Task HoldemCardView::OpenDealer() {
  return FlipCards(_listDealerCard, 0.2f);
}

void HoldemCardView::LightHand(const CardHand& hand, bool isGold, bool isThreeCard) {
  const CardList making = isThreeCard ? ThreeCardPokerHandRanker::GetHighestCards(hand._listCard, hand)
                                      : CardHandRanker::GetHighestCards(hand._listCard, hand);
  ShowHighestCards(CardUtils::GetListIdFromListCard(making), isGold, ShownCards());
}

void HoldemCardView::LightNone() {
  for (CardView* card : ShownCards()) card->DoNormalEffect(true);
}
