// The moment that people play for: a card that lies face down, large, and bends under the finger. Its suit or its
// figure comes first, its rank last of all. Whoever lets go too early may begin again; a tap turns it at once, and a
// card that nobody touches turns by itself.
//
//   co_await _squeeze->Turn(card);   // lies face up at its own place then
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/base/Place.h"

class CardView;
class Draggable;
class Image;

namespace baccarat {

class CardSqueeze : public BaseUiController {
 public:
  static CardSqueeze* Make(Object* parent, const Place& place);
  void OnAdd() override;
  Task Turn(CardView* card);

 private:
  // How much of the card has been bent over, 0 to 1; the rest of it still shows the back.
  void Bend(float share);
  // Until the finger has bent it far enough, or it has waited long enough.
  Task Wait();
  Task Fly(const Place& from, const Place& to);

  Place _place;
  Object* _card = nullptr;  // all of it, as large as a card
  Object *_restClip = nullptr, *_flapClip = nullptr, *_shadow = nullptr, *_crease = nullptr;
  Image *_rest = nullptr, *_flap = nullptr;
  Draggable* _finger = nullptr;
  Vec2 _size;
  Vec2 _grabbedAt;
  float _pulled = 0;  // by the finger, in units of the canvas
  float _share = 0;
  bool _isTapped = false;
};

}  // namespace baccarat
