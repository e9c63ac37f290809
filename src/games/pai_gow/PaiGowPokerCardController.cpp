#include "games/pai_gow/PaiGowPokerCardController.h"

#include "app/sound/SoundManager.h"
#include "table/scene/Cloth.h"
#include "values/AudioName.h"

namespace pai_gow {

namespace {
constexpr float kUserY = -228, kUserScale = 1.06f, kUserStep = 198;
constexpr float kDealerY = 338, kDealerScale = 0.58f, kDealerStep = 108;
constexpr float kShowdownY = 134;

std::vector<Place> BothHands(float y, float step, float scale) {
  std::vector<Place> places = Cloth::Row(2, {PaiGowPokerCardController::ColumnOf(HandSide::Low), y}, step, scale);
  const auto high = Cloth::Row(5, {PaiGowPokerCardController::ColumnOf(HandSide::High), y}, step, scale);
  places.insert(places.end(), high.begin(), high.end());
  return places;
}

// The slots of a hand.
std::pair<size_t, size_t> SlotsOf(HandSide side) {
  return side == HandSide::Low ? std::pair<size_t, size_t>{0, 2} : std::pair<size_t, size_t>{2, 7};
}
}  // namespace

std::vector<Place> PaiGowPokerCardController::UserPlaces() {
  return BothHands(kUserY, kUserStep, kUserScale);
}

std::vector<Place> PaiGowPokerCardController::DealerPlaces() {
  return BothHands(kDealerY, kDealerStep, kDealerScale);
}

// ---- a round

Task PaiGowPokerCardController::AnimStartGame(PaiGowDeal deal, bool willShowDealerCard) {
  constexpr float kBetween = 0.04f, kTurn = 0.05f;  // seconds, times the speed
  const std::vector<Place> userPlaces = UserPlaces(), dealerPlaces = DealerPlaces();
  user.clear();
  dealer.clear();
  userExtra = dealerExtra = nullptr;
  for (size_t slot = 0; slot < deal.user.size(); ++slot) {
    MoveCardToPos(PrepareCard(deal.user[slot], &user), userPlaces[slot]);
    co_await Seconds(kBetween * _speed);
    MoveCardToPos(PrepareCard(deal.dealer[slot], &dealer), dealerPlaces[slot]);
    co_await Seconds(kBetween * _speed);
  }
  if (deal.userNoPushCard >= 0) {
    Cards extra;
    userExtra = PrepareCard(deal.userNoPushCard, &extra);
    dealerExtra = PrepareCard(deal.dealerNoPushCard, &extra);
    MoveCardToPos(userExtra, kUserExtra);
    MoveCardToPos(dealerExtra, kDealerExtra);
  }
  co_await Seconds(TimeCardMove());

  Cards open = user;
  if (userExtra) open.push_back(userExtra);
  if (willShowDealerCard) open.insert(open.end(), dealer.begin(), dealer.end());
  co_await FlipCards(open, kTurn);
  co_await Seconds(0.3f * _speed);
}

Task PaiGowPokerCardController::AnimateShowDealerCard() {
  Cards hidden;
  std::ranges::copy_if(dealer, std::back_inserter(hidden), &CardView::IsCardBack);
  co_await FlipCards(hidden, 0.06f);
  co_await Seconds(0.3f * _speed);
}

void PaiGowPokerCardController::Fly(CardView* card, const Place& place) {
  card->Owner()->SetAsLastSibling();
  Tween::Move(card->Owner(), place.at, TimeCardMove());
  Tween::Scale(card->Owner(), place.scale, TimeCardMove());
}

Task PaiGowPokerCardController::AnimDealerCard(std::vector<PaiGowMove> moves) {
  const std::vector<Place> places = DealerPlaces();
  for (const PaiGowMove& move : moves) {
    const auto one = std::ranges::find(dealer, move.originCard, &CardView::ID);
    const auto other = std::ranges::find(dealer, move.destinationCard, &CardView::ID);
    if (one == dealer.end() || other == dealer.end()) continue;
    std::iter_swap(one, other);
    for (const auto& card : {one, other}) Fly(*card, places[static_cast<size_t>(card - dealer.begin())]);
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::CARD_SLIDE);
    co_await Seconds(TimeCardMove() + 0.1f * _speed);
  }
}

void PaiGowPokerCardController::AnimMoveCardToPot() {
  _isClearing = true;
  Run(Clear(ShownCards()));
}

Task PaiGowPokerCardController::Clear(Cards cards) {
  co_await Gather(cards, TimeCardMove(), 0.02f * _speed);
  co_await Seconds(TimeCardMove());
  Dismiss(cards);
  _isClearing = false;
}

// ---- the showdown

PaiGowPokerCardController::Cards PaiGowPokerCardController::HandOf(const Cards& cards, HandSide side) {
  const auto [first, end] = SlotsOf(side);
  return {cards.begin() + static_cast<long>(first), cards.begin() + static_cast<long>(end)};
}

void PaiGowPokerCardController::MoveDealerHand(HandSide side, bool isDown) {
  const std::vector<Place> places = isDown ? BothHands(kShowdownY, kUserStep, kUserScale) : DealerPlaces();
  const auto [first, end] = SlotsOf(side);
  for (size_t slot = first; slot < end; ++slot) Fly(dealer[slot], places[slot]);
}

void PaiGowPokerCardController::MoveExtraCards(bool isDown) {
  Fly(dealerExtra, isDown ? Place{0, kShowdownY, kUserScale} : kDealerExtra);
  Fly(userExtra, isDown ? Place{0, -150, kUserScale} : kUserExtra);
}

void PaiGowPokerCardController::Darken(const Cards& cards) {
  for (CardView* card : cards) card->DoBlackoutEffect(true);
}

void PaiGowPokerCardController::Undarken(const Cards& cards) {
  for (CardView* card : cards) card->DoNormalEffect(true);
}

}  // namespace pai_gow
