#include "games/seats/shared/Emoticons.h"

#include "engine/base/Random.h"

namespace seats {

using enum EmoticonType;

EmoticonType GetEmoTypePostActionComForPlayer(Stud5Action enemyAction) {
  const auto maybe = [](int chance, const std::vector<EmoticonType>& moods) {
    if (Random::Game().Range(0, 100) >= chance) return NONE;
    return moods[static_cast<size_t>(Random::Game().Range(0, static_cast<int>(moods.size())))];
  };
  switch (enemyAction) {
    case Stud5Action::CHECK:
      return maybe(30, {DISGUST, JOY, INTEREST});
    case Stud5Action::CALL:
      return maybe(30, {DISGUST, FEAR});
    case Stud5Action::RAISE:
      return maybe(50, {FEAR, SURPRISE, DISGUST});
    case Stud5Action::BET:
      return maybe(50, {FEAR, SURPRISE, DISGUST, INTEREST});
    case Stud5Action::ALL_IN:
      return COM_ON_USER_ALL_IN;
    case Stud5Action::FOLD:
      return COM_ON_USER_FOLD;
    default:
      return NONE;
  }
}

EmoticonType GetEmoTypeOfAction(Stud5Action action) {
  switch (action) {
    case Stud5Action::CHECK:
      return CHECK;
    case Stud5Action::CALL:
      return CALL;
    case Stud5Action::RAISE:
      return RAISE;
    case Stud5Action::ALL_IN:
      return ALL_IN;
    case Stud5Action::FOLD:
      return FOLD;
    case Stud5Action::BET:
      return BET;
    default:
      return NONE;
  }
}

}  // namespace seats
