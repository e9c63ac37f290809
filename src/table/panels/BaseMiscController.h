// What a table says while it settles: the name of a hand, a side bet won or lost, the sum of the wins, and the light on
// the spot whose turn it is. The messages stand between the rows of cards.
#pragma once

#include "app/show/BaseUiController.h"
#include "app/show/MoneyRunAnimation.h"
#include "cards/CardHand.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/FeltNotice.h"

class BaseMiscController : public BaseUiController {
 public:
  struct Places {
    Vec2 message{0, -50};
    // The way of an amount that flies in, to the right of the dealer's cards.
    Vec2 winStart{350, 230}, winFinish{350, 350};
  };
  BaseMiscController() = default;
  explicit BaseMiscController(const Places& places) : _places(places) {}
  static BaseMiscController* Make(Object* parent) { return Make(parent, Places()); }
  static BaseMiscController* Make(Object* parent, const Places& places) {
    return parent->AddChild("messages")->Add<BaseMiscController>(places);
  }

  void OnAdd() override;
  // Hides everything at once.
  virtual void Reset();

  // ---- the sum of the wins, beside the bankroll and the bet
  void ShowWinPanel();
  void UpdateWinPanelMoney(const Decimal& money) { _moneyWinText->UpdateMoneyValue(money); }
  void HideWinPanel();
  void AnimReset() { HideWinPanel(); }
  // An amount, or a text about it, that flies in and is gone a little later.
  void ShowTempWinObject(const Decimal& money) { ShowTempWinObject(money.ToText()); }
  void ShowTempWinObject(const std::string& text);

  // ---- messages
  void ShowTextWin(const std::string& text) { _winTextObject->Show(text, _speed * kFade); }
  void HideTextWin() { _winTextObject->Hide(_speed * kFade); }
  void ShowPokerHand(const CardHand& hand, bool isWin, bool isFiveCard);
  // `isActive` shows them, otherwise they go, whatever the text.
  void ShowPushObject(const std::string& text, bool isActive) { Turn(_pushObject, text, isActive, kFade); }
  void ShowNoWinObject(const std::string& text, bool isActive, float activeTime = kFade) {
    Turn(_noWinObject, text, isActive, activeTime);
  }
  void HideNoWinObject() { _noWinObject->Hide(_speed * kFade); }

  // ---- the light on a betting spot
  void MoveTrailTo(Vec2 destination);
  void DismissTrail();
  BaseTrailController* _trail = nullptr;  // may be absent

 protected:
  static constexpr float kFade = 0.5f;

  void Turn(FeltNotice* notice, const std::string& text, bool isActive, float seconds);

  Places _places;
  FeltNotice *_winTextObject = nullptr, *_noWinObject = nullptr, *_pushObject = nullptr;
  FeltNotice* _moneyWinTmp = nullptr;
  Object* _moneyWinPanel = nullptr;
  MoneyRunAnimation* _moneyWinText = nullptr;

 private:
  Task Fly(std::string text);

  bool _isWinPanelShown = false;
  Running _flight;
};
