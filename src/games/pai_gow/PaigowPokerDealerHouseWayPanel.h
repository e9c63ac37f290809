// Tells how a house way sets seven cards: its name, the cards, and the rule. The player sees his own as that way would
// lay them, the low hand first; the dealer's lie as they were dealt, with those lit that make the best hand.
#pragma once

#include "app/cards/CardView.h"
#include "games/pai_gow/PaigowAi.h"

class Label;

namespace pai_gow {

class PaigowPokerDealerHouseWayPanel : public BaseUiController {
 public:
  static PaigowPokerDealerHouseWayPanel* Make(Object* parent);

  // `name` is what players call that way.
  void UpdateInfo(const PaigowAi& ai, const std::string& name, bool isDealer);
  void Dismiss(bool now);

  // Seven small cards in a row that overlap.
  using Row = std::vector<CardView*>;
  static Row MakeRow(Object* parent, Place first, float step);
  // Those that aren't among the lit ones are dark.
  static void ShowRow(const Row& row, const Ids& cards, const Ids& lit);
  // Two hands, the low one first, each in order of value.
  static void ShowHands(const Row& row, Ids cards);
  // The rules as large as they fit; when they are too long, the last one alone.
  static void ShowRules(Label* label, const PaigowAi& ai, float height);

 private:
  Label *_houseWayName = nullptr, *_cardHandText = nullptr, *_houseWayText = nullptr;
  Row _listCard;
};

}  // namespace pai_gow
