// What a table says while it settles: a side bet won or lost, a push, the name of a hand. The message stands on the
// table's plate, between the cards.
#pragma once

#include "app/show/BaseUiController.h"
#include "cards/CardHand.h"
#include "table/panels/MessagePlate.h"

class BaseMiscController : public BaseUiController {
 public:
  explicit BaseMiscController(MessagePlate* plate) : _plate(plate) {}
  static BaseMiscController* Make(MessagePlate* plate) { return plate->Owner()->Add<BaseMiscController>(plate); }

  // Hides everything at once.
  virtual void Reset() { _plate->HideAtOnce(); }

  // With a sum, it's shown at the right: what the bet brings, its stake included. A grand one is celebrated.
  void ShowTextWin(const std::string& text, const std::string& detail = "", const Decimal& sum = 0,
                   bool isGrand = false) {
    _plate->Show({.title = text, .detail = detail, .sum = sum, .isGrand = isGrand});
  }
  void ShowJackpot(const Decimal& sum) {
    _plate->Show({.title = "JACKPOT", .sum = sum, .kind = MessagePlate::Message::Jackpot, .isGrand = true});
  }
  void ShowNoWinObject(const std::string& text) { _plate->Show({.title = text, .kind = MessagePlate::Message::Lose}); }
  void ShowPushObject(const std::string& text, const std::string& detail = "") {
    _plate->Show({.title = text, .detail = detail, .kind = MessagePlate::Message::Push});
  }
  void ShowPokerHand(const CardHand& hand, bool isWin, bool isFiveCard);
  void Hide() { _plate->Hide(); }
  bool IsCelebrating() const { return _plate->IsGrand(); }

 protected:
  MessagePlate* const _plate;
};
