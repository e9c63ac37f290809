// Card views ready for use.
#pragma once

#include <vector>

#include "app/cards/CardView.h"

namespace Utility {

// Puts a card somewhere, face down and without effects.
CardView* MakeCardReady(int id, const Place& place, CardView* card, float speed);

// The first free card of the list or, when there is none or `willCheckList` is off, a new one that joins the list.
CardView* CreateCard(std::vector<CardView*>* listCard, Object* parent, float scale, bool willCheckList, float speed,
                     const CardView::Manner& manner = CardView::kOnTable);

}  // namespace Utility
