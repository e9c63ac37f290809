// Cards with places of their own, that are dealt face down and turned as the round goes on. Those that the next bet
// turns are framed. Places are numbers, in the order of the deal:
//
//   co_await _cards->Deal(ids, RowCards::Between(0, 3));
//   _cards->Frame({3});
//   co_await _cards->Turn(3);
#pragma once

#include "table/cards/BaseCardController.h"
#include "values/GameCatalogue.h"

namespace paytable {

class RowCards : public BaseCardController {
 public:
  explicit RowCards(std::vector<Place> row) : BaseCardController(Places()), row(std::move(row)) {}
  static RowCards* Make(Object* parent, std::vector<Place> row) {
    return parent->AddChild("cards")->Add<RowCards>(std::move(row));
  }
  // Where they lie, in the order of the deal. Changes between rounds.
  std::vector<Place> row;
  GameType game = Utility::GetCurrentGameType();

  // From `from` up to, but without, `to`.
  static Ids Between(int from, int to);

  // All face down, then the open ones are turned.
  Task Deal(Ids ids, Ids open);
  // One more card, face up, at the next place.
  Task Add(int id);
  // It ends when all of them can be seen.
  Task Turn(Ids which);
  Task Turn(int place) { return Turn(Ids(1, place)); }
  void Move(int place, const Place& to) { MoveCardToPos(_listUserCard.at(place), to); }
  // Whatever still lies face down.
  Task TurnRest();
  // These come next, and no other.
  void Frame(const Ids& which);

  // The cards with these ids are framed, all others that are seen go dark, one after the other.
  Task Light(Ids making, bool isWin);
  // At once, and without frames.
  void Darken(const Ids& except);
  // The cards that make the hand. One of the player's may be the best in this game.
  Task LightHand(CardHand hand, bool isWin, bool isOwn = true);

 private:
  Cards Seen() const;
  Cards At(const Ids& which) const;
};

}  // namespace paytable
