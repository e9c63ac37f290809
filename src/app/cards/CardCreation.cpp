#include "app/cards/CardCreation.h"

CardView* Utility::MakeCardReady(int id, const Place& place, CardView* card, float speed) {
  card->Renew();
  card->SetID(id);
  card->PutAt(place);
  card->SetSpeed(speed);
  return card;
}

CardView* Utility::CreateCard(std::vector<CardView*>* listCard, Object* parent, float scale, bool willCheckList,
                              float speed, const CardView::Manner& manner) {
  CardView* card = nullptr;
  if (listCard && willCheckList) {
    const auto free = std::ranges::find_if(*listCard, &CardView::IsFree);
    if (free != listCard->end()) card = *free;
  }
  if (!card) {
    card = CardView::Make(parent, {}, manner);
    if (listCard) listCard->push_back(card);
  }
  card->Owner()->SetParent(parent);
  card->Renew();
  card->Owner()->SetScale(scale);
  card->SetSpeed(speed);
  return card;
}
