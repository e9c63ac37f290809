// What the cloth shows of a place that takes bets: a ring with its name, the sum that lies there, and after the bet is
// settled what it brought. A main bet is a ring or, with places for several stacks, a capsule; a side bet is a line,
// whose name and sum follow at the right of its ring.
#pragma once

#include <string>

#include "engine/base/Decimal.h"
#include "engine/base/Place.h"
#include "engine/view/Image.h"
#include "engine/view/Label.h"

struct SpotStyle {
  std::string name{};
  Vec2 at{};              // the middle of the ring
  float size = 138;       // across it
  int stacks = 1;         // places for chips side by side
  float step = 91;        // from one to the next
  bool isOneBet = false;  // all its stacks come together, so a single one stands in the middle
  float width = 0;        // of a capsule; 0: as its places need
  bool isLine = false;    // a side bet at the edge of the table
  float chip = 0;         // across a chip; 0: as suits the ring
  float sum = 1;          // the size of the sum's plate
  std::string mark{};     // a word on the last stack, for one that isn't like the others
  Vec2 edge{};            // the edges of the screen that it keeps to: {1, 0} is the right one
  std::string picture = "table/spot";

  Vec2 Size() const;
  float ChipSize() const;
};

class SpotView : public Component {
 public:
  // The ring lies on `cloth`, the sum on `sums`, above the chips.
  static SpotView* Make(Object* cloth, Object* sums, const SpotStyle& style);

  const SpotStyle& Style() const { return _style; }
  // Another look, for variants that move or rename their bets.
  void SetStyle(const SpotStyle& style);
  void SetShown(bool isShown) { SetShown(isShown, 0); }
  void SetShown(bool isShown, float seconds);
  bool IsShown() const { return Owner()->ActiveSelf(); }

  // The place of a stack, from the left. Edges of the screen are counted in.
  Place Stack(int index = 0) const;
  // What frames the spot when it's its turn: the ring, the capsule or the whole line.
  struct Box {
    Vec2 middle, size;
  };
  Box Frame() const;
  // Its name is golden while it's its turn.
  void SetLit(bool isLit);
  // So many of its places for stacks are golden: what the player may bet there.
  void LightPlaces(int count);

  // ---- the bet
  void ShowSum(const Decimal& sum);  // 0 shows none
  // What the bet brought, its stake included; 0 when it's lost. In a ring this takes the chips' place, so it waits
  // until they are gone. Only a gain is golden and has a plus: a stake that came back is no win.
  void ShowReturn(const Decimal& back, bool isGain = true);
  void Clear();

 private:
  void Layout();
  void AddMark(Object* above);
  void FitName(float end);
  float NameWidth() const;
  float RoomInLine(float margins) const;
  void PutSum(const std::string& text, bool isReturn, bool isGold);

  SpotStyle _style;
  Object* _sums = nullptr;    // where the sum is drawn
  Object* _places = nullptr;  // of the stacks in a capsule
  std::vector<Image*> _stackPlaces;
  Label* _name = nullptr;
  Image *_disc = nullptr, *_plate = nullptr;
  Label* _sum = nullptr;
  Object* _mark = nullptr;
};
