// One player at the table: face and name, the stack, what they did in this street, the time of their turn, and at the
// end what they hold and have won. The human's own seat has a frame around the cards in place of the face.
#pragma once

#include "games/seats/shared/Emoticons.h"
#include "games/seats/shared/Pill.h"
#include "games/seats/shared/TurnClock.h"

namespace seats {

class Seat : public Component {
 public:
  // Among the things on the table.
  static constexpr int kMask = 5, kAboveMask = 6, kWords = 7;

  // `side` is 1 when the middle of the table lies to the right, else -1. `edge`: as in AtEdge.
  struct Style {
    Vec2 at;
    float side;
    Vec2 edge{};
    float wonSide = side;  // where there's room for what the player has won
    float wonAt = -40;     // and how high
  };
  static Seat* Make(Object* parent, const Style& style, int id);
  // `frame` is the picture of the light around the cards, with its track.
  static Seat* MakeOwn(Object* parent, const std::string& frame);

  void Update() override;

  void Hide();
  // Comes for a new hand.
  void SetData(const Stud5Player& player);
  void UpdateStackLeft(const Decimal& money);

  // What the player does, and the stake of the street that it makes. A sum of 0 isn't written.
  void ShowAction(Stud5Action action, const Decimal& money);
  void Say(const std::string& text, const Decimal& stake = 0);
  // Nobody has called so much of the stake: it's back in the stack.
  void TakeBack(const Decimal& money);
  // What was staked flies; other words just go. Who has nothing left stays ALL IN until the hand is over.
  void MoveActionItemToPot(Vec2 pot, float seconds);
  void StayAllIn();
  void ShowFoldEffect();
  void ClearAction() { _action->Hide(); }

  // The human's light fills up from green to red; without an end it's just green, as a computer's is.
  void ShowTimeline(const TurnClock& clock);
  void DismissTimeline();

  void ShowDealer(bool isDealer) { _dealer->SetActive(isDealer); }
  void ShowEmoticon(EmoticonType type, float seconds);

  void ShowHandRank(const std::string& name, bool hasWon = false);
  // "HIGH +740", or the sum alone. A second one stands below the first, the human's beside it.
  void ShowWon(const std::string& text);
  // The stack grows for a moment.
  void AnimEatMoneyWin();

  // Where cards lie, behind the face or in front of it.
  Object* Cards() const { return _cards; }
  void BringCardsForward(bool isForward);
  // The point that money flies to.
  Vec2 MoneyPlace() const { return _stack->Owner()->WorldPosition(); }
  float Side() const { return _side; }
  bool IsUpper() const { return _isUpper; }

  // Above the dark that lies over the table while somebody wins.
  void StandOut(bool isOut);
  // The hand is over: nothing is left but the player.
  void Clear();

 private:
  static constexpr int kBehind = -1, kForward = 1, kOnTop = 2;
  static Seat* New(Object* parent, Vec2 at, Vec2 edge, const std::string& name);
  void MakeTurn(Vec2 at, const std::string& picture);
  void ShowGlow(Color color);

  const TurnClock* _clock = nullptr;  // during the human's turn
  float _side = 1;
  bool _isUpper = false;
  Stud5Action _lastAction = Stud5Action::NONE;  // that was shown, with its stake
  Decimal _stake;
  std::string _wins;
  Object* _words = nullptr;  // what is said of the player, readable above the dark
  Object *_body = nullptr, *_cards = nullptr, *_face = nullptr, *_glow = nullptr, *_dealer = nullptr;
  Image *_track = nullptr, *_turn = nullptr, *_mood = nullptr;
  Label *_name = nullptr, *_stack = nullptr;
  Pill *_action = nullptr, *_hand = nullptr, *_won = nullptr;
};

}  // namespace seats
