// The throw: three dice fall onto a plate, a cover comes over them, all is shaken, and the cover lifts. Afterwards the
// dice and their sum stay at the lower edge while the board is settled.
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

  Object *_scene = nullptr, *_shaker = nullptr, *_cover = nullptr, *_light = nullptr, *_result = nullptr;
  std::array<Image*, 3> _dice{}, _shown{};
  Label* _total = nullptr;
};

}  // namespace sic_bo
