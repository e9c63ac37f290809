#include "games/seats/shared/PotController.h"

#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "table/chips/ChipSpriteHolder.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

namespace seats {

static constexpr size_t kColumns = 4, kChips = 40;
static constexpr int kHigh = 15;  // chips of a column
static constexpr float kAside = -285, kWide = 52, kChip = 58, kStep = 10, kTallest = 100;
static constexpr float kBetweenSeats = 360, kLine = 35;  // a text of 28

PotController* PotController::Make(Object* parent, bool hasBoard) {
  Object* object = Build::Group(parent, {}, "pot");
  auto* pot = object->Add<PotController>();
  pot->_hasBoard = hasBoard;
  Object* all = pot->_all = Build::Group(object);
  pot->_chips = Build::Group(all, {0, 310}, "chips");
  Build::Plate(all, {0, 236}, {290, 66}, "ui/label");
  Build::Text(all, "POT", {-118, 236}, 28, kGold, Align::Left);
  pot->_sum = Build::Text(all, "", {34, 236}, 46);
  pot->_sum->SetHeavy(true);
  pot->_sum->SetShrinks(true);
  pot->_sum->Owner()->SetSize({186, 58});
  pot->_parts = Build::Text(all, "", {0, 182}, 28, kCream.WithAlpha(0.85f));
  pot->_parts->SetShrinks(true);
  pot->_parts->Owner()->SetSize({kBetweenSeats, 36});
  pot->_list = Build::Plate(all, {}, {290, 0}, "ui/label")->Owner();
  pot->_names = Build::Text(pot->_list, "", {-118, 0}, 28, kCream.WithAlpha(0.85f), Align::Left, 100);
  pot->_sums = Build::Text(pot->_list, "", {118, 0}, 28, kCream, Align::Right, 160);
  object->SetActive(false);
  return pot;
}

void PotController::Update() {
  const float up = _isAside || !_hasBoard ? AtEdge::Shift({0, 1}).y : 0;
  _all->SetPosition({_isAside ? kAside : 0, up});
}

// A column for each value, the lowest ones first; small change that finds no room isn't shown.
void PotController::ShowChips(Object* stack, const Decimal& money) {
  stack->DestroyChildren();
  std::vector<std::vector<Decimal>> columns;
  for (const Decimal& chip : ChipSpriteHolder::Split(money, ChipSpriteHolder::GetListBetAmount(), kChips)) {
    if (columns.empty() || columns.back().front() != chip) columns.emplace_back();
    columns.back().push_back(chip);
  }
  if (columns.size() > kColumns) columns.resize(kColumns);
  std::stable_sort(columns.begin(), columns.end(), [](const auto& a, const auto& b) { return a.size() < b.size(); });
  for (size_t column = 0; column < columns.size(); ++column) {
    const float x = (static_cast<float>(column) - static_cast<float>(columns.size() - 1) / 2) * kWide;
    const int height = std::min(static_cast<int>(columns[column].size()), kHigh);
    const float step = std::min(kStep, kTallest / static_cast<float>(height));
    for (int i = 0; i < height; ++i) {
      const char* picture = ChipSpriteHolder::GetChipSprite(columns[column].front());
      Build::Picture(stack, picture, {x, step * static_cast<float>(i)}, {kChip, kChip});
    }
  }
}

void PotController::UpdateMoney(const Decimal& money, const std::vector<Decimal>& parts) {
  Owner()->SetActive(true);
  ShowParts(parts);
  if (money == _money && !_sum->Text().empty()) return;
  _money = std::max(money, Decimal(0));
  _sum->SetText(Utility::ConvertMoneyNormal(_money));
  ShowChips(_chips, _money);
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::CHIP_MOVE);
}

// One side pot has room between the sum and the board.
void PotController::ShowParts(const std::vector<Decimal>& parts) {
  const bool isList = parts.size() > (_hasBoard ? 2 : 1);
  _chips->SetActive(!isList);
  _list->SetActive(isList);
  std::string text, names, sums;
  for (const Decimal& part : parts) {
    const std::string name = text.empty() ? "Main" : "Side", sum = Utility::ConvertMoneyNormal(part);
    text += (text.empty() ? "" : " + ") + name + " " + sum;
    names += (names.empty() ? "" : "\n") + name;
    sums += (sums.empty() ? "" : "\n") + sum;
  }
  _parts->SetText(parts.size() == 2 && !isList ? text : "");
  _names->SetText(names);
  _sums->SetText(sums);
  const float height = kLine * static_cast<float>(parts.size()) + 16;
  _list->SetSize({290, height});
  _list->SetPosition({0, 274 + height / 2});
}

void PotController::MoveMoneyFromPotToSeat(const Decimal& money, Vec2 seat, float speed) {
  const Vec2 from = (_all->Position() + _chips->Position()).Flat();
  Object* won = Build::Group(Owner()->Parent(), from, "winnings");
  won->SetOrder(9);
  ShowChips(won, money);
  UpdateMoney(_money - money);
  Tween::MoveY(won, from.y + 30, 0.3f * speed).Then([=] {
    Tween::MoveWorld(won, seat, 0.5f * speed).Then([won] { won->Destroy(); });
    Tween::Scale(won, 0.7f, 0.5f * speed);
  });
}

}  // namespace seats
