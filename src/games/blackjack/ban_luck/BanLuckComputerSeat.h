// One of the six seats that play against the bank: name, bet, cards and points on a plate, the button that settles with
// it, and what that brought. It dims when it isn't its turn, or when it's settled; the result doesn't.
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/base/Decimal.h"
#include "engine/base/Place.h"
#include "engine/view/Widgets.h"
#include "games/blackjack/ban_luck/BanLuckRound.h"

class AnimatedTextItem;

namespace ban_luck {

class BanLuckComputerSeat : public BaseUiController {
 public:
  // Three at each side of the screen, from the top.
  static Vec2 PlaceOf(int seat);
  // The edge that a seat keeps to.
  static Vec2 EdgeOf(int seat) { return {seat < 3 ? -1.0f : 1.0f, 0}; }
  // Where its first card lies; each next one is kCardStep further right.
  static Place FirstCard(int seat);
  static constexpr float kCardStep = 46;

  static BanLuckComputerSeat* Make(Object* parent, int seat, std::function<void()> reveal);

  // For a new round.
  void Reset();
  // A special hand wins it several times.
  void ShowBet(const Decimal& money, int times = 1);
  void ShowCards(size_t count);
  void ShowHandRank(const BanLuckHandInfo& hand);
  // "Five Dragon x2 bet"; nothing for an ordinary hand.
  Task ShowSpecialHandItem(BanLuckHandInfo hand);
  // What the seat won from the bank, told as the bank sees it, and counted in the statistics.
  void ShowResult(const Decimal& moneyChanged);

  void SetLit(bool isLit);
  void SetRevealButton(bool isShown);
  void Update() override;

 private:
  void UpdateData();  // what isn't known yet takes no line

  Object* _body = nullptr;  // all that dims
  Label* _infoText = nullptr;
  std::string _currentBet, _currentPoint, _currentCards;
  Button* _revealButton = nullptr;
  double _wakes = 0;  // the real time from which it takes taps
  Image* _resultPlate = nullptr;
  Label* _resultText = nullptr;
  AnimatedTextItem* _specialHandItem = nullptr;
};

}  // namespace ban_luck
