// One hand of Video Poker: five cards that can be held, and a plate with what the hand has won.
#pragma once

#include "app/cards/CardView.h"
#include "games/paytable/video_poker/VideoPokerServer.h"

namespace paytable {

class VideoPokerCardHand : public BaseUiController {
 public:
  // Where it lies: its middle, the size of a card, and the way to the next one.
  struct Style {
    Place middle;
    float step;
    Vec2 result;  // the middle of the plates
    float resultScale;
  };
  // `touched` hears of taps on a card, 0 to 4; without it nothing can be held.
  static VideoPokerCardHand* Make(Object* parent, std::function<void(int)> touched = {});
  void SetStyle(const Style& style);
  void SetSpeed(float speed) override;

  // Face up, with that card.
  void SetCardAtIndex(int index, int cardID, bool willPlaySound);
  void FoldCardAtIndex(int index);
  void ShowHoldIcon(int index, bool isHeld);
  bool IsHolding(int index) const { return _cards.at(index).hold->ActiveSelf(); }
  std::vector<int> GetListHoldingCard() const;
  void SetEnableTouch(bool isOn);

  // Lights what has won, or darkens all, and shows the plates.
  Task AnimShowResult(VideoPokerHandResult result, float pace);
  // Face down, without marks.
  void Reset();

 private:
  struct One {
    Object* place;  // takes the touches
    CardView* view;
    Object* hold;
  };
  void ShowPlates(const VideoPokerHandResult& result);

  std::vector<One> _cards;
  Object* _result = nullptr;
  Style _style{};
};

}  // namespace paytable
