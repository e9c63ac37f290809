// A row of cards that are dealt face down and turned as the round goes on. Those that the next bet turns are framed.
#pragma once

#include "table/cards/BaseCardController.h"

namespace paytable {

class RowCards : public BaseCardController {
 public:
  explicit RowCards(std::vector<Place> row) : BaseCardController(Places()), row(std::move(row)) {}
  static RowCards* Make(Object* parent, std::vector<Place> row) {
    return parent->AddChild("cards")->Add<RowCards>(std::move(row));
  }
  // Where they lie, in the order of the deal. Changes between rounds.
  std::vector<Place> row;

  // All face down, then the first `open` ones are turned.
  Task Deal(Ids ids, int open);
  // One more card, face up, at the next place of the row.
  Task Add(int id);
  // Those from `from` up to, but without, `to`.
  Task Turn(int from, int to);
  void Frame(int from, int to);

  // The cards with these ids are framed, all others that are seen go dark, one after the other.
  Task Light(Ids making, bool isWin);
  // At once, and without frames.
  void Darken(const Ids& except);
  // The cards that make the hand, which may be the player's best one.
  Task LightHand(CardHand hand, bool isWin);

 private:
  Cards Seen() const;
  Cards Part(int from, int to) const { return {_listUserCard.begin() + from, _listUserCard.begin() + to}; }
};

}  // namespace paytable
