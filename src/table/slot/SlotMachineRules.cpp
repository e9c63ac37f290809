/*
 * Draws three windows and prices them: Draw fills the reels by chance, then Evaluate walks the
 * five lines and asks GetWinOfLine for the kind and GetWinAwardFactorOfLine for its multiple.
 * Symbols and kinds serve as indexes into the tables, so the order of an enum and of its tables
 * must change together.
 */
#include "table/slot/SlotMachineRules.h"

#include <algorithm>
#include <numeric>

#include "engine/base/Random.h"

using enum SlotMachineLineWinType;

// By SlotMachineLineWinType.
static constexpr int kFactors[] = {2, 10, 20, 50, 80, 100, 150, 200, 400, 500, 1000, 5000, 0};
// What three of a symbol are, by the symbol.
static constexpr SlotMachineLineWinType kThrees[] = {THREE_APPLE,     THREE_2_STAR,  THREE_1_STAR,   THREE_3_STAR,
                                                     THREE_3_SEVEN,   THREE_3_MONEY, THREE_3_CLOVER, THREE_3_BELL,
                                                     THREE_3_DIAMOND, THREE_3_LOGO};

int SlotMachineRules::Spin::Total() const {
  return std::accumulate(wins.begin(), wins.end(), 0, [](int sum, const Line& line) { return sum + line.money; });
}

// Three different places of a reel stand one below the other.
static SlotMachineRules::Window DrawWindow() {
  // The reel has 288 places, kCopies[item] for each symbol. A drawn place is taken out, so a
  // symbol can't come up in a window more often than it has copies, and LOGO with 0 copies never
  // comes.
  std::vector<SlotMachineRules::Item> reel;
  for (size_t item = 0; item < std::size(SlotMachineRules::kCopies); ++item) {
    reel.insert(reel.end(), static_cast<size_t>(SlotMachineRules::kCopies[item]),
                static_cast<SlotMachineRules::Item>(item));
  }
  SlotMachineRules::Window window{};
  for (auto& shown : window) {
    const auto drawn = reel.begin() + Random::Aside().Range(0, static_cast<int>(reel.size()));
    shown = *drawn;
    reel.erase(drawn);
  }
  return window;
}

SlotMachineRules::Spin SlotMachineRules::Draw(int betMoney) {
  return Evaluate({DrawWindow(), DrawWindow(), DrawWindow()}, betMoney);
}

SlotMachineRules::Spin SlotMachineRules::Evaluate(const std::array<Window, 3>& reels, int betMoney) {
  Spin spin{reels, {}};
  for (int line = 0; line < 5; ++line) {
    const auto at = [&](size_t reel) { return reels[reel][static_cast<size_t>(kLines[line][reel])]; };
    const SlotMachineLineWinType kind = GetWinOfLine(at(0), at(1), at(2));
    // With a bet of 100, TWO_APPLE adds a line of 100 * 2 = 200; a losing line adds nothing.
    if (kind != NONE) spin.wins.push_back({line, kind, betMoney * GetWinAwardFactorOfLine(kind)});
  }
  return spin;
}

SlotMachineLineWinType SlotMachineRules::GetWinOfLine(Item item0, Item item1, Item item2) {
  // Three alike are tested first, so three THREE_STAR pay 100 times the bet and not the 10 of
  // ANY_THREE_STAR, which in turn goes before two apples.
  if (item0 == item1 && item1 == item2) return kThrees[static_cast<size_t>(item0)];
  const Item items[] = {item0, item1, item2};
  if (std::ranges::count(items, Item::THREE_STAR) > 0) return ANY_THREE_STAR;
  return std::ranges::count(items, Item::APPLE) == 2 ? TWO_APPLE : NONE;
}

int SlotMachineRules::GetWinAwardFactorOfLine(SlotMachineLineWinType kind) {
  return kFactors[static_cast<size_t>(kind)];
}
