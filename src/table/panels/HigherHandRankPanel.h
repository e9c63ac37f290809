// Offers another card to a player whose hand lost: which better hands it could still make, with the chance of each and
// the cards that would do it. The card costs an advertisement.
#pragma once

#include <vector>

#include "engine/base/Decimal.h"
#include "engine/scene/Object.h"
#include "table/rules/BaseGameServer.h"

class HigherHandRankPanel : public Component {
 public:
  using Ids = std::vector<int>;
  struct Offer {
    BaseGameServer::Outs outs{};
    Decimal winMoney{}, loseMoney{};
    Ids hand, left;  // the player's cards, and those that can still come
  };

  static void Show(const Offer& offer);

  // The cards of a hand that count towards a better one.
  static Ids GetHIghestHand(PokerHandType type, const Ids& hand);
  // Empty for hands that are never offered.
  static std::string GetTextHandType(PokerHandType type);

 private:
  void Layout(const Offer& offer);
  void AddDetail(Object* list, PokerHandType type, const Ids& cards, const Offer& offer, float y);
  void OnClickYes();
  void Close();
};
