/*
 * Plays the parts of a hand that five-card stud has for itself, and turns the chosen settings into
 * the setup of a table. AnimStartGame awaits the antes, the first two cards and the choice of the
 * open card in turn, because each step works on what the one before has laid out. AnimDealCards
 * then brings one card per street, and IsHidden decides by the card's index and the variant
 * whether it lies face down. The human is seat 0 and is treated apart throughout. _chosen carries
 * the tap from the touch handler to the waiting task.
 */
#include "games/seats/stud/Stud5GameController.h"

#include "app/sound/SoundManager.h"
#include "cards/HandText.h"
#include "values/MoneyText.h"
#include "values/PlayerPrefKey.h"

namespace seats::stud {

static constexpr float kChoice = 6.5f;  // seconds
static constexpr Vec2 kDeck{0, 640};

SeatsSetup Stud5GameController::ReadSetup() const {
  return {.playerCount = _setup->Value(PlayerPrefKey::Stud5PlayerCount),
          .stake = _setup->Value(PlayerPrefKey::Stud5Stake),
          .isOneDownFourUp = _setup->Value(PlayerPrefKey::Stud5Variants) == 1};
}

float Stud5GameController::TurnDuration() const {
  return static_cast<float>(_setup->Value(PlayerPrefKey::Stud5TimeDuration));
}

// Five players with 30 seconds in the first variant give "HongKong Poker_5_30".
std::string Stud5GameController::NoteOfHand() const {
  const SeatsSetup& setup = Table().Setup();
  return std::string(setup.isOneDownFourUp ? "Mexican Stud" : "HongKong Poker") + "_" +
         std::to_string(setup.playerCount) + "_" + std::to_string(static_cast<int>(TurnDuration()));
}

// The last card is a hidden one, too, but not in the Mexican stud.
bool Stud5GameController::IsHidden(int card) const {
  return card == 0 || (card == 4 && !Table().Setup().isOneDownFourUp);
}

Task Stud5GameController::AnimStartGame() {
  co_await TakeAntes();
  co_await DealToAll(2, kDeck);
  co_await ChooseOpenCard();
  for (const Stud5Player& player : Table().Players()) {
    // Index 1 is the open card of each computer player. The human's was settled in ChooseOpenCard,
    // so seat 0 is passed over.
    if (player.id != 0) _cards->Turn(player.id, 1);
    co_await Wait(0.1f);
  }
  ShowOwnHand();
  co_await Wait(0.7f);
}

Task Stud5GameController::TakeAntes() {
  const Decimal& ante = Table().Setup().stake;
  for (const Stud5Player& player : Table().Players()) {
    GetSeat(player.id)->SetData(player);
    GetSeat(player.id)->Say("ANTE " + Utility::ConvertMoneyNormal(ante), ante);
  }
  co_await Wait(1);
  for (const Stud5Player& player : Table().Players()) {
    GetSeat(player.id)->MoveActionItemToPot(_pot->MoneyPlace(), 0.36f * _speed);
  }
  co_await Wait(0.36f);
  // Comes after the wait, so that the pot doesn't change before the antes have had time to reach
  // it.
  UpdatePot();
  co_await Wait(0.4f);
}

Task Stud5GameController::ChooseOpenCard() {
  Seat* own = GetSeat(0);
  // A choice left from the hand before would end the wait below at once.
  _chosen = -1;
  const auto cards = _cards->Own();
  for (int i = 0; i < 2; ++i) {
    cards[static_cast<size_t>(i)]->BeginTouch()->tapped = [this, i] { _chosen = i; };
  }
  TurnClock& clock = _server->Clock();
  clock.Begin(kChoice);
  own->ShowTimeline(clock);
  own->Say("Which card will you show?");
  SoundManager::GetInstance()->PlayMyTurnSound();
  // Without a tap _chosen stays -1 when the time is over. That isn't 1 either, so the cards are
  // swapped as after a tap on the first one, and the first card becomes the open one.
  const auto isOver = [this, &clock] { return _chosen >= 0 || clock.IsOver(); };
  co_await Until(isOver);
  for (CardView* card : cards) card->EndTouch();
  own->DismissTimeline();
  own->ClearAction();
  // The open card lies at the second place.
  if (_chosen != 1) _cards->SwapOwn();
  // The cards are fetched again after the swap, since the hidden one is whichever lies first now.
  _cards->Own()[0]->ShowHidden();
}

Task Stud5GameController::AnimDealCards() {
  // Two cards are there in round 0, so round 1 brings index 2 and round 3 brings index 4, the
  // last.
  const int card = Table().CurrentRound() + 1;
  for (const Stud5Player& player : Table().Players()) {
    // Only a fold ends the dealing for a player. Whoever is all-in still gets cards.
    if (!player.IsPlaying()) continue;
    _cards->DealCardToSeat(player.id, player.cards[static_cast<size_t>(card)], card + 1, kDeck,
                           player.id == 0 || !IsHidden(card));
    co_await Wait(0.1f);
  }
  co_await Wait(0.9f);
  // Waits until the whole round is dealt. With the last card in Hong Kong style this concerns
  // index 4; in the Mexican stud it never applies here.
  if (IsOwnHandShown() && IsHidden(card)) _cards->Own()[static_cast<size_t>(card)]->ShowHidden();
}

void Stud5GameController::ShowOwnHand() {
  if (!IsOwnHandShown()) return;
  const Ids& cards = Table().GetPlayer(0).cards;
  // Rates just the cards dealt so far: two in round 0, all five in round 3. A higher round would
  // reach past the end of the hand.
  TellOwnHand(Table().Rules().HighHand(Ids(cards.begin(), cards.begin() + Table().CurrentRound() + 2), {}));
}

}  // namespace seats::stud
