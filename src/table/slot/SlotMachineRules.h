// What the slot machine's reels show and what that wins, as functions of chance alone. Five lines lie over a window of
// three reels and three rows; each that wins pays a multiple of the bet.
#pragma once

#include <array>
#include <vector>

enum class SlotMachineSlotItemType {
  APPLE,
  TWO_STAR,
  ONE_STAR,
  THREE_STAR,
  SEVEN,
  MONEY,
  CLOVER,
  BELL,
  DIAMOND,
  LOGO,
};

enum class SlotMachineLineWinType {
  TWO_APPLE,
  ANY_THREE_STAR,
  THREE_APPLE,
  THREE_1_STAR,
  THREE_2_STAR,
  THREE_3_STAR,
  THREE_3_SEVEN,
  THREE_3_MONEY,
  THREE_3_CLOVER,
  THREE_3_BELL,
  THREE_3_DIAMOND,
  THREE_3_LOGO,
  NONE,
};

class SlotMachineRules {
 public:
  using Item = SlotMachineSlotItemType;
  using Window = std::array<Item, 3>;  // of a reel, from above
  struct Line {
    int number;
    SlotMachineLineWinType kind;
    int money;
  };
  struct Spin {
    std::array<Window, 3> reels;
    std::vector<Line> wins;  // in the order of the lines
    int Total() const;
  };

  // The row of each line on each reel.
  static constexpr int kLines[5][3] = {{0, 0, 0}, {1, 1, 1}, {2, 2, 2}, {0, 1, 2}, {2, 1, 0}};
  // How many of each symbol can come into the window, by their order.
  static constexpr int kCopies[] = {50, 50, 60, 4, 100, 8, 6, 6, 4, 0};

  static Spin Draw(int betMoney);
  // What a window is worth.
  static Spin Evaluate(const std::array<Window, 3>& reels, int betMoney);
  static SlotMachineLineWinType GetWinOfLine(Item item0, Item item1, Item item2);
  static int GetWinAwardFactorOfLine(SlotMachineLineWinType kind);
};
