// Owns the cards on a table: takes free ones from its pool, deals, turns, lights and gathers them. A table derives its
// own view, whose operations are the steps of its rounds:
//
//   Task Deal(std::vector<int> ids) {
//     co_await _player.Deal(ids);
//     co_await _player.Flip();
//   }
//   CardRow _player{this, {0, -318, 1.12f}, 208};
//
// Hands are rows (CardRow); cards with places of their own are dealt with PrepareCard and DealCards. Every duration
// grows with the speed factor. It stands on the table's card layer.
#pragma once

#include "app/cards/CardView.h"
#include "cards/CardHand.h"
#include "engine/view/AtEdge.h"
#include "table/cards/CardRow.h"
#include "table/cards/CardUnits.h"

class BaseCardController : public BaseUiController {
 public:
  using Ids = std::vector<int>;
  using Cards = std::vector<CardView*>;

  struct Places {
    // The deck; a card that waits there has its size and turn.
    Place holePos = AtEdge::Moved({560, 720, 0.7f, 40}, {0, 1});
    // The pile of played cards. The way there leads between the sums and the speed, which are read meanwhile.
    Place trapPos = AtEdge::Moved({50, 650, 0.7f, -20}, {0, 1});
    // How far the player's cards make room for one more.
    float xDiffMoveListCardToLeft = 6 * kCardUnit;
  };

  explicit BaseCardController(const Places& places, const CardView::Manner& manner = CardView::kOnTable)
      : places(places), _manner(manner) {}
  const Places places;

  void SetSpeed(float speed) override;
  float Speed() const { return _speed; }
  // The seconds from one card of a row to the next: many cards come in quicker succession.
  float Gap(float interval, size_t count) const {
    constexpr float kLongestRow = 0.6f;
    return std::min(interval, kLongestRow / static_cast<float>(count)) * _speed;
  }
  // The seconds that a card flies.
  float TimeCardMove() const { return _timeCardMove * _speed; }

  // ---- cards come
  // A free card, face down. Without one the pool grows.
  CardView* GetCard();
  // Puts it face down on the deck.
  void MakeCardReady(CardView* card, int id);
  // Both, at the end of a list. It's hidden until it moves.
  CardView* PrepareCard(int id, Cards* listCard);
  void MoveCardToPos(CardView* card, const Place& pos);
  // Each card to its place, and each one face up. `interval` seconds follow every card.
  Task DealCards(Cards listCard, std::vector<Place> listPos, float interval);
  Task FlipCards(Cards listCard, float interval);

  // ---- cards light up
  void ResetHightLight();
  // Lights the cards with these ids and darkens the others, `interval` seconds apart.
  Task AnimShowHighestCardFromListID(Ids listHighestID, bool isWin, Cards listCard, bool willResetHightLight,
                                     float interval);
  Task AnimShowHighestCardFromListID(CardList listHighestCard, bool isWin, Cards listCard);
  // The same at once.
  static void ShowHighestCards(const Ids& listHighestID, bool isWin, const Cards& listCard);

  // ---- cards go
  // All cards fly to the pile and are free then.
  virtual Task AnimMoveAllCardToPot();
  void MoveAllCardToPot() { Run(AnimMoveAllCardToPot()); }
  // These cards. Without `willDeactive` they stay there.
  Task MoveListCardToPot(Cards listCard, bool willDeactive);

 protected:
  static constexpr float _timeCardMove = 0.35f;

  // Those on the table, in the order of the pool.
  Cards ShownCards() const;
  // One card after the other onto the pile, `interval` seconds apart, each in flight for `timeMove`.
  Task Gather(Cards listCard, float timeMove, float interval);
  void Dismiss(const Cards& listCard);

  Cards _listCard;  // the pool: all there are, in the order of their making
  Cards _listUserCard, _listDealerCard;

 private:
  friend CardRow;
  // A card that begins or ends a life is in no row any more.
  void LeaveRows(CardView* card);

  const CardView::Manner _manner;
  std::vector<CardRow*> _rows;
};
