// The throw: three dice fall onto a plate, a cover comes over them, all is shaken, and the cover lifts. Whoever is in a
// hurry taps. Afterwards the dice and their sum stay at the lower edge while the board is settled.
#pragma once

#include "engine/view/Build.h"
#include "games/house/sic_bo/SicboRules.h"

namespace sic_bo {

class SicboDiceShaker : public Component {
 public:
  void OnAdd() override;
  Task DoShakeEffect(Dice dice);
  void HideResult();

 private:
  void Throw();
  // Ends with a tap.
  Task Wait(float seconds);

  Object *_scene = nullptr, *_shaker = nullptr, *_cover = nullptr, *_light = nullptr, *_result = nullptr;
  std::array<Image*, 3> _dice{}, _shown{};
  Label* _total = nullptr;
  bool _isHurried = false;
  double _began = 0;
};

}  // namespace sic_bo
