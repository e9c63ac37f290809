// The track: four lanes on which the aces run, the odds cards that lie there before the race, and the race cards, each
// of which lands a step ahead of its horse.
#pragma once

#include "engine/view/Build.h"
#include "games/house/horse_race/HorseRaceRules.h"
#include "table/cards/BaseCardController.h"

namespace horse_race {

class HorseRaceCardController : public BaseCardController {
 public:
  static constexpr float kFirstStep = -430, kStep = 155;
  static float LaneY(CardSuit suit);

  HorseRaceCardController() : BaseCardController(Hole()) {}
  // The lanes are drawn on the cloth.
  void LayoutLanes(Object* cloth);

  // ---- before the race
  void ShowHorses();
  Task DealOdds(Ids odds);
  // A suit rises from each odds card and flies to its horse, which then pays more.
  Task CountOdds();
  // All at once.
  void ShowPays(const HorseRaceRules::Race& race);
  // The stakes need their place.
  void MovePaysToGoal(const HorseRaceRules::Race& race);
  void HidePays();
  Task ClearOdds();

  // ---- the race
  // The player's horses wear a frame.
  void MarkBacked(CardSuit suit);
  Task Advance(int card, bool isLast);
  // Everything is quick from now on, until the next race.
  void Skip() { _haste = 0.1f; }
  void ShowWinLose(CardSuit winner);
  Task AnimEndGame();

 private:
  static Places Hole();
  void ShowPay(CardSuit suit, int count);
  void LightOdds();
  void Call(const std::string& text);
  // What there is to say about the horse that has just moved.
  void CallRace(CardSuit moved);
  void Gallop(CardView* horse, const Place& to, float seconds);

  struct Lane {
    CardView* horse = nullptr;
    Object* shade = nullptr;
    Image* lit = nullptr;
    Label* pay = nullptr;
    int steps = 0;
  };
  // A dark lane leaves the light to the odds cards, or to the winner.
  void Shade(const Lane& lane, bool isDark);
  Lane& Of(CardSuit suit) { return _lanes[static_cast<size_t>(suit)]; }

  std::array<Lane, std::size(HorseRaceRules::kHorses)> _lanes;
  Label* _call = nullptr;
  Ref<Object> _flying;  // a suit on its way to its horse
  Cards _odds;
  float _haste = 1;
};

}  // namespace horse_race
