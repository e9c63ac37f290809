// The Lucky Lady Blackjack table: where its own things lie, and how its parts know each other.
#pragma once

class Object;

namespace blackjack::lucky_lady {

void LayoutLuckyLady(Object* scene);

}  // namespace blackjack::lucky_lady
