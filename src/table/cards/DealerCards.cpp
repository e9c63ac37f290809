#include "table/cards/DealerCards.h"

#include "cards/CardHandRanker.h"
#include "cards/ThreeCardPokerHandRanker.h"
#include "table/scene/Cloth.h"

DealerCards::DealerCards() : BaseCardController(Places{}), user(this, {}, 0), dealer(this, {}, 0), board(this, {}, 0) {}

// An empty row for as many cards as there are places.
static void Fit(CardRow& row, const std::vector<Place>& places) {
  row.Dismiss();
  if (places.empty()) return;
  Place middle = places.front();
  middle.at.x = (places.front().at.x + places.back().at.x) / 2;
  row.MoveTo(middle, places.size() > 1 ? places[1].at.x - places[0].at.x : 0, 0);
}

Task DealerCards::Deal(Ids userCards, Ids dealerCards, Ids boardCards, size_t openCards) {
  constexpr float kBetween = 0.1f;  // seconds between two hands, times the speed
  Fit(user, userPlaces.empty() ? Cloth::OwnCards(static_cast<int>(userCards.size())) : userPlaces);
  Fit(dealer, Cloth::DealerCards(static_cast<int>(dealerCards.size()), !boardCards.empty()));
  Fit(board, Cloth::Board(static_cast<int>(boardCards.size())));
  co_await user.Deal(userCards, 0.07f);
  co_await Seconds(kBetween * _speed);
  co_await board.Deal(boardCards, 0.07f);
  co_await dealer.Deal(dealerCards, 0.07f);
  co_await Seconds(kBetween * _speed);
  const Cards open(user.cards.begin(), user.cards.begin() + static_cast<ptrdiff_t>(std::min(openCards, user.Size())));
  co_await FlipCards(open, 0.15f);
}

Task DealerCards::DealBoard(Ids cards, std::vector<Place> places) {
  Fit(board, places);
  return board.Deal(std::move(cards), 0.1f);
}

// The highest card alone makes no hand. All the others count as well, so none of them gets dark.
static BaseCardController::Cards Judged(const BaseCardController::Ids& making, const BaseCardController::Cards& among) {
  if (making.size() != 1) return among;
  BaseCardController::Cards judged;
  for (CardView* card : among) card->ID() == making[0] ? judged.push_back(card) : card->DoNormalEffect(true);
  return judged;
}

DealerCards::Ids DealerCards::Making(const CardHand& hand) {
  const bool isThreeCard = hand._listCard.size() == 3;
  return CardUtils::GetListIdFromListCard(isThreeCard ? ThreeCardPokerHandRanker::GetHighestCards(hand._listCard, hand)
                                                      : CardHandRanker::GetHighestCards(hand._listCard, hand));
}

DealerCards::Cards DealerCards::WithBoard(const CardRow& own) const {
  Cards open = Join(own, board);
  std::erase_if(open, std::mem_fn(&CardView::IsCardBack));
  return open;
}

void DealerCards::LightUserHand(const Ids& making) {
  ShowHighestCards(making, true, Judged(making, WithBoard(user)));
}

Task DealerCards::ShowHand(Ids making, bool isUser, Cards among) {
  among = Judged(making, among);
  return AnimShowHighestCardFromListID(std::move(making), isUser, std::move(among), false, 0.1f);
}

void DealerCards::DarkenUserCards() {
  for (CardView* card : user.cards) card->DoBlackoutEffect(true);
}

Task DealerCards::AddSixthCard(int id) {
  constexpr float kStep = 168, kScale = 0.92f;
  co_await MoveListCardToPot(dealer.cards, true);
  ResetHightLight();
  Place middle = Cloth::OwnCards(5)[2];
  middle.scale = kScale;
  user.MoveTo(middle, kStep, TimeCardMove());
  co_await user.Add(id);
}

Task DealerCards::SwitchCards(Ids out, Ids in) {
  Cards leaving, coming;
  for (size_t i = 0; i < out.size(); ++i) {
    const auto old = std::ranges::find(user.cards, out[i], &CardView::ID);
    leaving.push_back(*old);
    *old = PrepareCard(in[i], &coming);
  }
  co_await MoveListCardToPot(leaving, true);
  for (CardView* card : coming) {
    const auto place = std::ranges::find(user.cards, card) - user.cards.begin();
    MoveCardToPos(card, user.PlaceOf(static_cast<size_t>(place), user.Size()));
    co_await Seconds(0.15f * _speed);
  }
  co_await Seconds(TimeCardMove());
  co_await FlipCards(coming, 0.2f);
}

DealerCards::Cards DealerCards::Join(const CardRow& one, const CardRow& other, size_t count) {
  Cards cards = one.cards;
  cards.insert(cards.end(), other.cards.begin(),
               other.cards.begin() + static_cast<ptrdiff_t>(std::min(count, other.Size())));
  return cards;
}
