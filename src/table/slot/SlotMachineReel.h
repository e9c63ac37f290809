// A reel of the slot machine. It turns through a long strip of symbols and lands, heavily, on its window.
#pragma once

#include "engine/scene/Object.h"
#include "table/slot/SlotMachineRules.h"

class Image;

class SlotMachineReel : public Component {
 public:
  static constexpr float kRow = 224, kSymbol = 188;

  // A strip in the middle of `parent`, which cuts it.
  static SlotMachineReel* Make(Object* parent, float x);
  void Show(const SlotMachineRules::Window& window);
  void Turn(const SlotMachineRules::Window& window, float seconds);

  static std::string PictureOf(SlotMachineRules::Item item);

 private:
  static constexpr int kWay = 98;  // symbols that pass
  void MoveTo(float offset);
  SlotMachineRules::Item At(int index) const;

  SlotMachineRules::Window _from{}, _to{};
  std::vector<SlotMachineRules::Item> _strip;
  std::vector<Image*> _images;
  float _offset = 0;
  int _shown = -1;
};
