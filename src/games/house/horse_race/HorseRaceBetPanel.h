// Where the player backs one horse or several, once the odds are known. BET names the sum.
#pragma once

#include <array>

#include "engine/view/Build.h"
#include "games/house/horse_race/HorseRaceRules.h"

class CustomSlider;

namespace horse_race {

class HorseRaceBetPanel : public Component {
 public:
  void OnAdd() override;
  // Begins with one horse and half of the bankroll.
  void Show(const HorseRaceRules::Race& race);
  void Hide();
  // All stakes together stay within the bankroll.
  void Limit();
  // In the order of the horses; those without a stake are left out.
  Bets GetListBet() const;
  void Update() override;

  std::function<void()> bet, close;

 private:
  static constexpr size_t kHorses = std::size(HorseRaceRules::kHorses);
  void LayoutOne(Object* page);
  void LayoutSeveral(Object* page);
  // Offers money when there's hardly any to bet.
  void Open(int tab);
  void Choose(size_t horse);

  Object *_panel = nullptr, *_one = nullptr, *_several = nullptr;
  ToggleGroup* _tabs = nullptr;
  std::array<Object*, kHorses> _lights{};
  std::array<Label*, kHorses> _onePays{}, _severalPays{};
  std::array<CustomSlider*, kHorses> _stakes{};
  CustomSlider* _stake = nullptr;
  Button* _bet = nullptr;
  size_t _chosen = 0;
};

// The picture of a suit.
std::string SuitPicture(CardSuit suit);

}  // namespace horse_race
