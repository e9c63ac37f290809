#include "games/blackjack/shared/HandsCardController.h"

#include "cards/CardUtils.h"
#include "games/blackjack/shared/HandPlaces.h"

namespace blackjack {

std::array<std::unique_ptr<CardRow>, Round::kPots> HandsCardController::MakeHands() {
  std::array<std::unique_ptr<CardRow>, Round::kPots> hands;
  for (auto& hand : hands) hand = std::make_unique<CardRow>(this, Place{0, -212}, 110.0f);
  return hands;
}

void HandsCardController::Reset() {
  _dealer.Dismiss();
  _dealer.MoveTo(kDealer, DealerStep(0), 0);
  for (auto& hand : _hands) hand->Dismiss();
  _pots.clear();
}

void HandsCardController::Arrange(float seconds) {
  for (const int pot : _pots) {
    const HandPlace place = PlaceOfHand(pot, _pots, Hand(pot).Size());
    Hand(pot).MoveTo(place.cards, place.step, seconds);
  }
}

// ---- cards come

Task HandsCardController::Deal(const Round& round, Ids dealer, bool isHoleShown) {
  constexpr float kGap = 0.5f;
  Reset();
  _pots = round.Pots();
  Arrange(0);
  std::vector<Ids> hands;
  for (const int pot : _pots) hands.push_back(round.At(pot).cards);
  for (size_t i = 0; i < hands.front().size(); ++i) {
    for (size_t hand = 0; hand < hands.size(); ++hand) {
      Hand(_pots[hand]).DealOne(hands[hand][i], hands[hand].size());
      co_await Seconds(kGap * TimeCardMove());
    }
  }
  for (const int card : dealer) {
    _dealer.DealOne(card, dealer.size());
    co_await Seconds(kGap * TimeCardMove());
  }
  co_await Seconds(0.2f * _speed);
  for (const int pot : std::vector(_pots)) co_await Hand(pot).Flip();
  _dealer.cards.front()->AnimFlipCard();
  if (isHoleShown) _dealer.cards[1]->AnimFlipCard(0.2f * _speed);
  co_await Seconds(0.4f * _speed);
}

Task HandsCardController::DealUserCard(int pot, int cardID) {
  const HandPlace place = PlaceOfHand(pot, _pots, Hand(pot).Size() + 1);
  Hand(pot).MoveTo(place.cards, place.step, 0.1f * _speed);
  co_await Hand(pot).Add(cardID);
}

Task HandsCardController::DealDealerCard(int cardID) {
  _dealer.MoveTo(kDealer, DealerStep(_dealer.Size() + 1), 0.1f * _speed);
  co_await _dealer.Add(cardID);
}

Task HandsCardController::SplitCard(const Round& round, int pot) {
  const int first = 2 * pot + 1;
  const int card0 = round.At(first).cards[1], card1 = round.At(first + 1).cards[1];
  const auto split = std::find(_pots.begin(), _pots.end(), pot);
  *split = first;
  _pots.insert(split + 1, first + 1);
  for (const int half : {first, first + 1}) {
    const HandPlace place = PlaceOfHand(half, _pots, 2);
    Hand(half).MoveTo(place.cards, place.step, 0);
  }
  Run(Hand(pot).Split(&Hand(first), &Hand(first + 1)));
  Arrange(TimeCardMove());
  co_await Seconds(1.3f * TimeCardMove());
  co_await DealUserCard(first, card0);
  co_await Seconds(0.3f * _speed);
  co_await DealUserCard(first + 1, card1);
}

Task HandsCardController::SwitchCards() {
  std::swap(Hand(1).cards[1], Hand(2).cards[1]);
  Arrange(1.5f * TimeCardMove());
  co_await Seconds(1.5f * TimeCardMove());
}

Task HandsCardController::BurnDealer(Ids cards) {
  const Cards burned = _dealer.cards;
  _dealer.cards.clear();
  co_await MoveListCardToPot(burned, true);
  co_await _dealer.Deal(cards);
  co_await Seconds(0.25f * _speed);
  _dealer.cards.front()->AnimFlipCard();
  co_await Seconds(0.5f * _speed);
}

// ---- the dealer's second card

Task HandsCardController::CheckBlackjackDealer(bool isBlackjack) {
  co_await _dealer.cards.at(1)->Peek(isBlackjack);
}

bool HandsCardController::IsDealerShown() const {
  return std::ranges::none_of(_dealer.cards, &CardView::IsCardBack);
}

// ---- light

void HandsCardController::ShowBustedSurrenderCard(int pot) {
  for (CardView* card : Hand(pot).cards) card->DoBustedEffect(true);
}

Task HandsCardController::HighLightCard(int pot) {
  for (CardView* card : ShownCards()) card->DoBlackoutEffect(true);
  co_await Seconds(0.5f);
  for (CardView* card : Hand(pot).cards)
    if (CardUtils::IsAce(card->ID())) card->DoHightLightEffect(true);
}

void HandsCardController::HighLight(const Ids& cards) {
  const auto counts = [&](const CardView* card) { return CardUtils::ContainCardID(card->ID(), cards); };
  const bool isDealerShown = std::ranges::any_of(_dealer.cards, counts);
  for (CardView* card : ShownCards())
    if (isDealerShown || !std::ranges::count(_dealer.cards, card))
      CardUtils::ContainCardID(card->ID(), cards) ? card->DoHightLightEffect(true) : card->DoBlackoutEffect(true);
}

void HandsCardController::UnHighLightCard() {
  for (CardView* card : ShownCards()) card->DoNormalEffect(true);
}

void HandsCardController::ShowTurn(int pot) {
  for (const int other : _pots) {
    for (CardView* card : Hand(other).cards) {
      if (card->IsDark()) continue;  // busted or given up
      other == pot ? card->DoHightLightEffect(true) : card->DoNormalEffect(true);
    }
  }
}

}  // namespace blackjack
