// Card views ready for use. T is CardView, Card2D or OmahaCard2D.
#pragma once

#include <algorithm>
#include <vector>

#include "app/cards/CardView.h"
#include "app/cards/OmahaCard2D.h"

namespace Utility {

// Puts a card somewhere, face down and without effects.
template <class T>
T* MakeCardReady(int id, const Place& place, T* card, float speed) {
  card->Renew();
  card->SetID(id);
  card->PutAt(place);
  card->SetSpeedFlipCard(speed);
  return card;
}

// The first free card of the list, or, when there is none or `willCheckList` is off, a new one that joins the list.
template <class T>
T* CreateCard(std::vector<T*>* listCard, Object* parent, float scale, bool willCheckList, float speed) {
  T* card = nullptr;
  if (listCard && willCheckList) {
    const auto free = std::ranges::find_if(*listCard, &T::IsFree);
    if (free != listCard->end()) card = *free;
  }
  if (!card) {
    card = T::Make(parent);
    if (listCard) listCard->push_back(card);
  }
  card->Owner()->SetParent(parent);
  card->Renew();
  card->Owner()->SetScale(scale);
  card->SetSpeedFlipCard(speed);
  return card;
}

}  // namespace Utility
