#include "table/panels/PayoutTableItem.h"

#include "engine/scene/Tween.h"

PayoutTableItem* PayoutTableItem::Make(Object* parent, const std::string& rank, const std::string& payout,
                                       float width) {
  constexpr float kFontSize = 28, kEdge = 16;
  Object* row = Build::Group(parent, {}, rank);
  row->SetSize({width, kHeight});
  auto* item = row->Add<PayoutTableItem>();
  item->_mark = Build::Plate(row, {}, {width, kHeight - 2}, "ui/white");
  item->_textPayout = Build::Text(row, payout, {width / 2 - kEdge, 0}, kFontSize, kGold, Align::Right);
  item->_textRank = Build::Text(row, rank, {kEdge - width / 2, 0}, kFontSize, kCream, Align::Left);
  item->_textRank->SetShrinks(true);
  item->_textRank->Owner()->SetSize({width - 2 * kEdge - 12 - item->_textPayout->TextSize().x, kHeight});
  item->Reset();
  return item;
}

void PayoutTableItem::HightLight(bool isWin) {
  Mark(isWin ? kGreen : kRed);
}

void PayoutTableItem::MarkPush() {
  constexpr Color kBlue = Color::Hex(0x2f6db0);
  Mark(kBlue);
}

void PayoutTableItem::Mark(Color color) {
  _mark->SetColor(color);
  _mark->Owner()->SetActive(true);
  _mark->Owner()->SetAlpha(0);
  Tween::Fade(_mark->Owner(), 1, 0.2f);
  _textPayout->SetColor(kCream);
}

void PayoutTableItem::Reset() {
  _mark->Owner()->SetActive(false);
  _textPayout->SetColor(kGold);
}
