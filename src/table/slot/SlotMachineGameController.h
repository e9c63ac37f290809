// The slot machine: a pop-up over any table. The player pulls its lever, the reels land on what the engine drew, and
// each line that won tells itself.
#pragma once

#include "engine/scene/Object.h"
#include "table/slot/SlotMachineReel.h"

class Button;
class Image;
class Label;
class MoneyRunAnimation;
class Particles;
class SlotMachinePuller;

class SlotMachineGameController : public Component {
 public:
  using Spin = SlotMachineRules::Spin;

  static void Show();
#ifdef DEVELOPER_BUILD
  // Opens the machine and lets it tell a spin that nobody has made.
  static void ShowSpin(const Spin& spin);
#endif

  void OnClickSpin();
  void OnClickHideSlot();
  void OnClickRules();

 private:
  void Layout();
  void LayoutPays(Object* machine);
  void LayoutCabinet(Object* machine);
  void LayoutTickets(Object* machine);
  void OfferTickets();
  void UpdateSpinLeft();

  Task AnimSpin(Spin spin);
  Task AnimLineWin(Spin spin, SlotMachineRules::Line line);
  void ShowWinMoney(Vec2 cell, int money);
  Task AnimLightIdle();
  Task AnimLightSpin();
  Task CountDown();
  void Light(size_t from, size_t count);

  std::vector<SlotMachineReel*> _reels;
  std::array<Object*, 2> _arrows{};  // left and right of the reels
  SlotMachinePuller* _puller = nullptr;
  Button* _close = nullptr;
  MoneyRunAnimation* _moneyWinText = nullptr;
  std::vector<Image*> _listLight;
  std::vector<std::pair<SlotMachineLineWinType, Image*>> _pays;
  Object* _effects = nullptr;  // of the line that tells itself
  Particles* _sparks = nullptr;
  Label *_spinLeftDigit = nullptr, *_spinRightDigit = nullptr, *_countdown = nullptr;
  Running _idleLight;
  bool _isSpinning = false;
};
