// The round buttons at the top right of a table. The settings come last; before them the slot machine, once there is
// one, and what else the table offers.
//
//   TopBarController::Make(scene, [=] { settings->Show(); }, {{"icons/rules", ShowRules}});
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/scene/Object.h"

class TopBarController : public Component {
 public:
  using Call = std::function<void()>;
  struct Entry {
    std::string icon;
    Call clicked;
  };

  // A table without settings gives none for `showSettings`.
  static TopBarController* Make(Object* parent, Call showSettings, const std::vector<Entry>& further = {});

  // The slot machine, filled in by what stands above. Without it there's no button.
  static inline Call openSlotMachine;
  static inline std::function<int()> getTicketCount = [] { return 0; };

  void OnClickSlotMachine();
  void OnClickSettingPanel();
  void Start() override;
  void Update() override;

 private:
  Task ShowSlotMachineNotice();

  Call _showSettings;
  Object* _slotMachineNotice = nullptr;  // says that there are tickets
};
