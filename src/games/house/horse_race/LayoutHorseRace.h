// The horse race: where everything lies, and how its parts know each other.
#pragma once

class Object;

namespace horse_race {

void LayoutHorseRace(Object* scene);

}  // namespace horse_race
