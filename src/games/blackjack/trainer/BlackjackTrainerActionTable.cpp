#include "games/blackjack/trainer/BlackjackTrainerActionTable.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace trainer {

static constexpr Vec2 kCell{52, 51}, kColored{49, 48};
static constexpr float kTop = 384, kHeadings = 408, kFontSize = 30, kFadeTime = 0.5f;

// Where a block's cells begin, and what stands above its hands.
struct Block {
  const char* name;
  float left;
};
static constexpr Block kBlocks[] = {{"HARD", -838}, {"SOFT", -218}, {"PAIRS", 410}};  // by kind

struct Look {
  const char* text;
  Color color;
  Color letters = kWhite;
};
static constexpr Look kLooks[] = {  // by action
    {"P", Color::Hex(0x2f6db5)},        {"H", Color::Hex(0x2a9d5c)},        {"S", Color::Hex(0xb5313c)},
    {"Dh", Color::Hex(0xdfae43), kInk}, {"Ds", Color::Hex(0xb9791c), kInk}, {"Rh", Color::Hex(0x6d7d76)},
    {"Rp", Color::Hex(0x4b6688)},       {"Rs", Color::Hex(0x7b4a55)},       {"", Color::Hex(0x10201a)}};

// "17" or, for a pair, "8,8".
static std::string HandName(BlackjackTrainerPlayerHandKind kind, int key) {
  if (kind != BlackjackTrainerPlayerHandKind::Pair) return std::to_string(key);
  const std::string card = key == 11 ? "A" : std::to_string(key);
  return card + "," + card;
}

BlackjackTrainerActionTable* BlackjackTrainerActionTable::Make(Object* parent) {
  using Answers = BlackjackTrainerCorrectAction;
  auto* table = Build::Group(parent, {}, "chart")->Add<BlackjackTrainerActionTable>();
  for (const auto& rows : Answers::kRows) {
    const Block& block = kBlocks[static_cast<size_t>(rows.kind)];
    Build::Text(table->Owner(), block.name, {block.left - 12, kHeadings}, 28, kGold, Align::Right);
    for (int dealer = Answers::kFirstDealer; dealer <= Answers::kLastDealer; ++dealer) {
      const float x = block.left + kCell.x * (static_cast<float>(dealer) - 1.5f);
      Build::Text(table->Owner(), dealer == 11 ? "A" : std::to_string(dealer), {x, kHeadings}, kFontSize, kGold);
      for (int key = rows.firstKey; key <= rows.lastKey; ++key) {
        const float y = kTop - kCell.y * (static_cast<float>(key - rows.firstKey) + 0.5f);
        if (dealer == Answers::kFirstDealer)
          Build::Text(table->Owner(), HandName(rows.kind, key), {block.left - 12, y}, kFontSize, kCream, Align::Right);
        Image* image = Build::Picture(table->Owner(), "ui/pixel", {x, y}, kColored);
        image->SetColor(kLooks[static_cast<size_t>(BlackjackTrainerAction::None)].color);
        Label* text = Build::Text(image->Owner(), "", {}, kFontSize);
        text->SetHeavy(true);
        table->_cells.push_back({rows.kind, key, dealer, image, text});
      }
    }
  }
  return table;
}

void BlackjackTrainerActionTable::UpdateTable(const BlackjackTrainerCorrectAction& table) {
  for (Cell& cell : _cells) {
    const BlackjackTrainerAction action = table.GetAction(cell.kind, cell.userKey, cell.dealerKey);
    if (action == cell.action) continue;
    const bool isFirst = cell.action == BlackjackTrainerAction::None;
    cell.action = action;
    const Look& look = kLooks[static_cast<size_t>(action)];
    cell.text->SetText(look.text);
    cell.text->SetColor(look.letters);
    TintTo(cell.image, look.color, isFirst ? 0 : kFadeTime);
  }
}

}  // namespace trainer
