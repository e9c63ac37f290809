// A row of a pay table: a hand, what it pays, and a mark when it was won or lost.
#pragma once

#include "engine/view/Build.h"

class PayoutTableItem : public Component {
 public:
  static constexpr float kHeight = 44;
  static PayoutTableItem* Make(Object* parent, const std::string& rank, const std::string& payout, float width);

  std::string Hand() const { return _textRank->Text(); }
  // "5 to 1"
  static std::string ToOne(int value) { return std::to_string(value) + " to 1"; }
  void UpdateTextPayout(int value) { _textPayout->SetText(ToOne(value)); }
  void HightLight(bool isWin);
  // The stake comes back.
  void MarkPush();
  void Reset();

 private:
  void Mark(Color color);

  Image* _mark = nullptr;
  Label *_textRank = nullptr, *_textPayout = nullptr;
};
