// What a hand of Ban Luck is worth.
#pragma once

#include <vector>

// A higher value beats a lower one.
enum class BLHandRank { Bust = 4, none, FreeHand, License, FiveDragon, BanLuck, BanBan };

struct BanLuckHandInfo {
  std::vector<int> Cards;
  int point = 0;
  BLHandRank HandRank = BLHandRank::none;
};
