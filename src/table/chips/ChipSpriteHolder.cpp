#include "table/chips/ChipSpriteHolder.h"

#include "values/GameSetting.h"

static constexpr std::array<Decimal, 15> kValues = {1,
                                                    5,
                                                    10,
                                                    25,
                                                    100,
                                                    GameSetting::OneThousand,
                                                    50 * GameSetting::OneThousand,
                                                    GameSetting::OneMillion,
                                                    50 * GameSetting::OneMillion,
                                                    GameSetting::OneBillion,
                                                    50 * GameSetting::OneBillion,
                                                    GameSetting::OneTrillion,
                                                    GameSetting::OneQuadrillion,
                                                    GameSetting::OneQuintillion,
                                                    GameSetting::OneSextillion};
static constexpr std::array kPictures = {"chips/s1",   "chips/s5",   "chips/s10",    "chips/s25",    "chips/s100",
                                         "chips/s1k",  "chips/s50k", "chips/s1m",    "chips/s50m",   "chips/s1b",
                                         "chips/s50b", "chips/s1t",  "chips/s1quad", "chips/s1quin", "chips/s1sex"};
static_assert(kPictures.size() == kValues.size());

std::span<const Decimal> ChipSpriteHolder::GetListBetAmount() {
  return kValues;
}

const char* ChipSpriteHolder::GetChipSprite(const Decimal& money) {
  if (money == 50) return "chips/s50";  // only the dice table plays with it
  const auto found = std::find(kValues.begin(), kValues.end(), money);
  return found == kValues.end() ? kPictures[0] : kPictures[static_cast<size_t>(found - kValues.begin())];
}

std::vector<Decimal> ChipSpriteHolder::Split(const Decimal& money, std::span<const Decimal> values, size_t limit) {
  std::vector<Decimal> chips;
  Decimal rest = money.Round();
  while (rest >= values.front() && chips.size() < limit) {
    chips.push_back(*std::prev(std::upper_bound(values.begin(), values.end(), rest)));
    rest -= chips.back();
  }
  return chips;
}
