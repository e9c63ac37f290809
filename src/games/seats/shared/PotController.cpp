#include "games/seats/shared/PotController.h"

#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "table/chips/ChipSpriteHolder.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

namespace seats {

static constexpr size_t kColumns = 5, kChips = 40;
static constexpr int kHigh = 15;  // chips of a column
static constexpr float kWide = 56, kChip = 58, kStep = 10;

PotController* PotController::Make(Object* parent) {
  Object* object = Build::Group(parent, {}, "pot");
  auto* pot = object->Add<PotController>();
  pot->_chips = Build::Group(object, {0, 310}, "chips");
  Build::Plate(object, {0, 236}, {290, 66}, "ui/label");
  Build::Text(object, "POT", {-118, 236}, 28, kGold, Align::Left);
  pot->_sum = Build::Text(object, "", {26, 236}, 46);
  pot->_sum->SetHeavy(true);
  pot->_parts = Build::Text(object, "", {0, 182}, 28, kCream.WithAlpha(0.85f));
  object->SetActive(false);
  return pot;
}

// A column for each value, the lowest ones first; what doesn't fit isn't shown.
void PotController::ShowChips(Object* stack, const Decimal& money) {
  stack->DestroyChildren();
  std::vector<std::vector<Decimal>> columns;
  for (const Decimal& chip : ChipSpriteHolder::Split(money, ChipSpriteHolder::GetListBetAmount(), kChips)) {
    if (columns.empty() || columns.back().front() != chip) columns.emplace_back();
    columns.back().push_back(chip);
  }
  std::stable_sort(columns.begin(), columns.end(), [](const auto& a, const auto& b) { return a.size() < b.size(); });
  if (columns.size() > kColumns) columns.resize(kColumns);
  for (size_t column = 0; column < columns.size(); ++column) {
    const float x = (static_cast<float>(column) - static_cast<float>(columns.size() - 1) / 2) * kWide;
    const int height = std::min(static_cast<int>(columns[column].size()), kHigh);
    for (int i = 0; i < height; ++i) {
      const char* picture = ChipSpriteHolder::GetChipSprite(columns[column].front());
      Build::Picture(stack, picture, {x, kStep * static_cast<float>(i)}, {kChip, kChip});
    }
  }
}

void PotController::UpdateMoney(const Decimal& money, const std::vector<Decimal>& parts) {
  Owner()->SetActive(true);
  std::string text;
  for (size_t i = 0; parts.size() > 1 && i < parts.size(); ++i)
    text += (i == 0 ? "Main " : i == 1 ? " + Side " : " + ") + Utility::ConvertMoneyNormal(parts[i]);
  _parts->SetText(text);
  if (money == _money && !_sum->Text().empty()) return;
  _money = std::max(money, Decimal(0));
  _sum->SetText(Utility::ConvertMoneyNormal(_money));
  ShowChips(_chips, _money);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CHIP_MOVE);
}

void PotController::MoveMoneyFromPotToSeat(const Decimal& money, Vec2 seat, float speed) {
  Object* won = Build::Group(Owner()->Parent(), {0, 310}, "winnings");
  won->SetOrder(9);
  ShowChips(won, money);
  UpdateMoney(_money - money);
  Tween::MoveY(won, 340, 0.3f * speed).Then([=] {
    Tween::MoveWorld(won, seat, 0.5f * speed).Then([won] { won->Destroy(); });
    Tween::Scale(won, 0.7f, 0.5f * speed);
  });
}

}  // namespace seats
