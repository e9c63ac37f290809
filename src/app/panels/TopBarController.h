// The round buttons at the top right of a table, from the edge towards the middle. The slot machine comes last, as soon
// as there is one, with a mark while it has tickets.
#pragma once

#include <functional>
#include <string>

#include "engine/scene/Object.h"

class Button;

class TopBarController : public Component {
 public:
  using Call = std::function<void()>;

  static TopBarController* Make(Object* parent);
  // `icon` as in the art's folder "icons".
  Button* AddIcon(const std::string& icon, Call clicked);

  // The slot machine, filled in by what stands above. Without it there's no button.
  static inline Call openSlotMachine;
  static inline std::function<int()> getTicketCount = [] { return 0; };

  void OnClickSlotMachine() { openSlotMachine(); }
  void Start() override;

 private:
  Task ShowSlotMachineNotice();

  int _icons = 0;
  Object* _slotMachineNotice = nullptr;
};
