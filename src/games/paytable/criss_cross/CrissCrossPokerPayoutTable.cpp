#include "games/paytable/criss_cross/CrissCrossPokerPayoutTable.h"

#include "engine/scene/Tween.h"

namespace paytable {

namespace {
constexpr float kHeight = 46, kTextSize = 30, kFade = 0.5f;

// Keeps a flag beside its row, and hides it when the row is scrolled out of sight.
class BesideRow : public Component {
 public:
  explicit BesideRow(const Object* row) : _row(row) {}
  void Update() override {
    const Vec2 end = _row->World().Apply({_row->Size().x / 2, 0});
    Owner()->SetWorldPosition(end + Vec2{Owner()->Size().x / 2, 0});
    const Object* window = _row->Parent();
    while (window && !window->Clips()) window = window->Parent();
    Owner()->SetScale(!window || window->Contains(_row->WorldPosition()) ? 1.0f : 0.0f);
  }

 private:
  const Object* const _row;
};
}  // namespace

CrissCrossPokerPayoutTable* CrissCrossPokerPayoutTable::Make(Object* parent, Object* flags) {
  auto* table = PayoutPanelController::Make<CrissCrossPokerPayoutTable>(parent);
  table->_flags = Build::Group(flags, {}, "flags");
  return table;
}

std::vector<PayoutGroup::Row> CrissCrossPokerPayoutTable::FiveCardRows() {
  std::vector<PayoutGroup::Row> rows = Rows(CrissCrossPokerRules::GetPayOutFiveCard);
  rows.insert(rows.end() - 1,
              PayoutGroup::Row("6-6 or better", kSixes, CrissCrossPokerRules::GetPayOutFiveCard(kSixes)));
  return rows;
}

void CrissCrossPokerPayoutTable::AddFlag(PayoutTableItem* row, const std::string& text, int rate) {
  const char* const plate = rate > 0 ? "ui/label-gold" : rate == 0 ? "ui/label-push" : "ui/label-red";
  Object* flag = Build::Group(_flags, {}, text);
  // Cards lie below; one plate alone lets them shine through.
  Image *base = Build::Plate(flag, {}, {}, plate), *back = Build::Plate(flag, {}, {}, plate);
  Label* label = Build::Text(flag, text, {}, kTextSize);
  flag->SetSize({label->TextSize().x + 40, kHeight});
  for (Image* image : {base, back}) image->Owner()->SetSize(flag->Size());
  flag->Add<BesideRow>(row->Owner());
  flag->SetAlpha(0);
  Tween::Fade(flag, 1, kFade * _speed);
  rate == 0 ? row->MarkPush() : row->HightLight(rate > 0);
}

// Middle goes with the better line.
void CrissCrossPokerPayoutTable::ShowIndicator(const CrissCrossPokerResult& result) {
  ResetHightLight();
  PayoutTableItem* across = GetItemStandardPoker(result.handAcross.HandRank, kSixes);
  PayoutTableItem* down = GetItemStandardPoker(result.handDown.HandRank, kSixes);
  if (result.acrossRate == result.downRate) {
    AddFlag(across, "Across, down, middle", result.acrossRate);
  } else {
    const bool isMiddleAcross = result.acrossRate == result.middleRate;
    AddFlag(across, isMiddleAcross ? "Across, middle" : "Across", result.acrossRate);
    AddFlag(down, isMiddleAcross ? "Down" : "Down, middle", result.downRate);
  }
  // Both rows, or the better one where they are too far apart.
  const bool isAcrossBetter = result.acrossRate > result.downRate;
  ScrollToItem(isAcrossBetter ? down : across, isAcrossBetter ? across : down);
}

void CrissCrossPokerPayoutTable::HightLightFiveCard(const CardHand& hand, bool isWin) {
  PayoutTableItem* row = _fiveCard.At(hand.HandRank);
  MarkItem(row ? row : _fiveCard.Last(), isWin);
}

void CrissCrossPokerPayoutTable::ResetHightLight() {
  PokerPayOutPanelController::ResetHightLight();
  if (_flags) _flags->DestroyChildren();
}

}  // namespace paytable
