// What players of blackjack can do with a hand.
#pragma once

namespace blackjack {

enum class BlackjackAction { Split, Hit, Stand, Double, Surrender, None, DoubleUp, Switch };

}  // namespace blackjack
