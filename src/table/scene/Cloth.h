// The cloth that the tables against a dealer share: cards in the middle, side bets at the left, main bets at the right.
// A table takes its places from here, and only tells those that are its own. In canvas units.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Place.h"
#include "table/chips/SpotView.h"

namespace Cloth {

// ---- cards, in rows around the middle
std::vector<Place> Row(int count, Vec2 middle, float step, float scale, Vec2 edge = {});
// They are small where a board needs the room. They keep to the upper edge.
std::vector<Place> DealerCards(int count, bool hasBoard = false);
std::vector<Place> Board(int count);
// The largest ones, at the lower edge. Up to seven.
std::vector<Place> OwnCards(int count);

// ---- bets
SpotStyle Ante(const std::string& name = "Ante");
// Beside another one: the left or the right of two.
SpotStyle LeftAnte(const std::string& name = "Ante");
SpotStyle RightAnte(const std::string& name);
// A line at the left, from the top; `lines` of them share the room.
SpotStyle SideBet(const std::string& name, int line, int lines = 4);
// Below the ante, with a place for each ante that can be bet.
SpotStyle Play(const std::string& name, int stacks);

// ---- names of hands
inline constexpr Vec2 kOwnHand{0, -468}, kDealerHand{0, 190}, kDealerHandBesideBoard{255, 338};

}  // namespace Cloth
