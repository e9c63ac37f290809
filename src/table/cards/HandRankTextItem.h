// A coloured label for a hand's name, a result or an amount of money. Its plate tells win, loss and push apart, grows
// with the text, and darkens while other hands are looked at.
#pragma once

#include "app/show/AdvanceTextContentSizeFitter.h"
#include "app/show/MoneyRunAnimation.h"
#include "cards/CardHand.h"
#include "engine/view/Image.h"

class HandRankTextItem : public BaseUiController {
 public:
  // Hidden until it's shown.
  static HandRankTextItem* Make(Object* parent, Vec2 place);
  void OnAdd() override;
  void SetSpeed(float speed) override;

  // `willApplyCurrentColor` ends a blackout.
  void Show(bool anim, bool willApplyCurrentColor);
  void Dismiss(bool anim);

  void ShowYellowHandRank(const CardHand& hand);
  void ShowRedHandRank(const CardHand& hand);
  // A hidden label stays hidden.
  void ShowCustom(const std::string& text, bool isWin, bool isDraw);
  void DoBlackOut();
  void UpdateMoneyText(const Decimal& money);

 private:
  struct Look {
    const char* plate;
    Color text;
  };
  static const Look kWin, kLoss, kRedHand, kPush;

  void ComeForward(const Look& look);
  void SetText(const std::string& text);
  void ApplyColors(Color plate, Color text, float seconds);

  Image* _backgroundImage = nullptr;
  Label* _text = nullptr;
  MoneyRunAnimation* _moneyRunAnimation = nullptr;
  AdvanceTextContentSizeFitter* _contentSizeFitter = nullptr;
  Color _currentTextColor = kCream;
};
