// The Sic Bo table: where everything lies, and how its parts know each other.
#include "games/house/sic_bo/SicboDiceShaker.h"
#include "games/house/sic_bo/SicboGameController.h"
#include "games/house/sic_bo/SicboStats.h"
#include "table/chips/BaseChipController.h"
#include "table/chips/ChipSpriteHolder.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"
#include "values/PlayerPrefKey.h"

namespace sic_bo {

using enum SicboBetSlotType;

namespace {

struct Row {
  float y, dice;                              // how large the dice are
  std::vector<std::pair<int, float>> fields;  // kind of bet and width, from the left
};

std::vector<std::pair<int, float>> Run(SicboBetSlotType first, int count, float width) {
  std::vector<std::pair<int, float>> fields;
  for (int i = 0; i < count; ++i) fields.emplace_back(static_cast<int>(first) + i, width);
  return fields;
}

std::vector<Row> Rows() {
  constexpr float kOuter = 232;
  std::vector<std::pair<int, float>> triples = Run(TRIPLE_1, 6, 187), doubles = Run(DOUBLE_1, 6, 224);
  triples.insert(triples.begin() + 3, {static_cast<int>(TRIPLE_ANY), 216});
  for (auto& [row, left, right] : {std::tuple(&triples, SMALL, BIG), std::tuple(&doubles, ODD, EVEN)}) {
    row->insert(row->begin(), {static_cast<int>(left), kOuter});
    row->emplace_back(static_cast<int>(right), kOuter);
  }
  return {{351, 50, triples},
          {188, 58, doubles},
          {25, 0, Run(TOTAL_4, 14, 125)},
          {-138, 46, Run(COMB_1_2, 15, 116)},
          {-301, 60, Run(DICE_1, 6, 305)}};
}

void DrawDice(Object* field, const std::vector<int>& dice, float size) {
  for (size_t i = 0; i < dice.size(); ++i) {
    const float x = (static_cast<float>(i) - static_cast<float>(dice.size() - 1) / 2) * (size + 6);
    Image* one = Build::Picture(field, "dice/" + std::to_string(dice[i]), {x, 38}, {size, size});
    one->SetColor(Color::Hex(0xe6dfd0));  // chips are the brightest thing on the cloth
  }
}

// Returns what the field pays, which gives way to a stake.
Object* Draw(Object* field, SicboBetSlotType slot, float diceSize) {
  struct Name {
    SicboBetSlotType slot;
    const char *name, *detail;
  };
  static constexpr Name kOuter[] = {
      {SMALL, "SMALL", "4 to 10"}, {BIG, "BIG", "11 to 17"}, {ODD, "ODD", ""}, {EVEN, "EVEN", ""}};
  for (const Name& one : kOuter) {
    if (one.slot != slot) continue;
    const bool isRange = slot == SMALL || slot == BIG;
    Build::Text(field, one.name, {-96, isRange ? 40.0f : 26.0f}, 40, kCream, Align::Left)->SetHeavy(true);
    if (isRange) Build::Text(field, one.detail, {-96, -2}, 28, kCream, Align::Left);
    Build::Text(field, "1 to 1", {-96, isRange ? -40.0f : -26.0f}, 28, kGold, Align::Left);
    return nullptr;
  }
  const auto [first, second] = SicboRules::GetMeaning(slot);
  if (slot == TRIPLE_ANY) {
    Build::Text(field, "ANY TRIPLE", {0, 40}, 33)->SetHeavy(true);
  } else if (slot >= TOTAL_4 && slot <= TOTAL_17) {
    Build::Text(field, std::to_string(first), {0, 36}, 60)->SetHeavy(true);
  } else if (second > 0) {
    DrawDice(field, {first, second}, diceSize);
  } else {
    DrawDice(field, std::vector<int>(slot >= DICE_1 ? 1 : slot >= DOUBLE_1 ? 2 : 3, first), diceSize);
  }
  const std::string pay = slot >= DICE_1 ? "1, 2 or 12 to 1" : std::to_string(SicboRules::GetPay(slot)) + " to 1";
  return Build::Text(field, pay, {0, -44}, 28, kGold)->Owner();
}

// Only this table has a chip of 50.
struct SicboChips : BaseChipController {
  std::span<const Decimal> Values() const override {
    static const std::vector<Decimal> kValues = [] {
      const auto all = ChipSpriteHolder::GetListBetAmount();
      std::vector<Decimal> values(all.begin(), all.end());
      values.insert(std::ranges::upper_bound(values, Decimal(50)), 50);
      return values;
    }();
    return kValues;
  }
};

void AddFields(BetBoard* board) {
  constexpr float kLeft = -936, kGap = 9, kHeight = 154;
  struct Made {
    BetBoard::Field field;
    float dice;
  };
  std::vector<Made> made(SicboRules::kBets);
  for (const Row& row : Rows()) {
    float x = kLeft;
    for (const auto& [slot, width] : row.fields) {
      made[static_cast<size_t>(slot)] = {{.at = {x + width / 2, row.y}, .size = {width, kHeight}}, row.dice};
      x += width + kGap;
    }
  }
  for (size_t i = 0; i < made.size(); ++i) {
    const auto slot = static_cast<SicboBetSlotType>(i);
    made[i].field.wins = {{std::min(60.0f, made[i].field.size.x / 2 - 30), -18}};
    if (slot <= EVEN) {
      made[i].field.chips = {66, -2};
      made[i].field.sum = {66, -42};
      made[i].field.wins = {{84, 4}};
    }
    board->SetPay(i, Draw(board->AddField(made[i].field), slot, made[i].dice));
  }
}

}  // namespace

static void LayoutSicbo(Object* scene) {
  TableFrame frame(scene, {.felt = "burgundy", .isFull = true, .picker = TableFrame::Picker::Keeps});
  frame.MakeChips<SicboChips>();
  auto* table = scene->Add<SicboGameController>();
  table->_server = scene->Add<SicboServer>();
  table->_server->_view = table;

  Image* mat = Build::Plate(frame.cloth, {0, 25}, {1896, 830}, "ui/white");
  mat->SetColor(Color::Hex(0x641722).WithAlpha(0.88f));
  table->_board = BetBoard::Make(&frame, {.lastBetKey = PlayerPrefKey::SicboLastBet,
                                          .deal = "START",
                                          .firstBets = std::vector<Decimal>(14, 3),
                                          .hasDoubleMode = true});
  AddFields(table->_board);
  table->_board->start = [=] { return table->_server->RequestStartGame(table->_board->Stakes()); };
  table->_diceShaker = frame.controls->AddChild("shaker")->Add<SicboDiceShaker>();
  table->_winMoneyText = Build::Text(frame.controls, "", {640, -455}, 50, kGold);
  table->_winMoneyText->SetHeavy(true);
  table->_winMoneyText->Owner()->SetActive(false);
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("Sicbo", LayoutSicbo, GameTable::Counts<SicboStats>);

}  // namespace sic_bo
