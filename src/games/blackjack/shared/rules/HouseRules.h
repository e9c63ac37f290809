// What the blackjack tables leave to the player's choice, and what the nine variants make of it.
#pragma once

#include <algorithm>
#include <array>

#include "games/blackjack/shared/rules/SideBets.h"

namespace blackjack {

enum class BlackjackVariant {
  Standard,
  FreeBetBlackjack,
  ThreeCardBlackjack,
  Burn20,
  DoubleUp,
  DoubleExposure,
  Caribbean21,
  SecondChanceBlackjack,
  BlackjackSwitch,
};

struct VariantRules {
  const char* title;
  int decks;  // 0: as chosen
  bool isAlwaysHit17;
  bool isSurrender;
  bool isRescue;  // as chosen, otherwise never
  bool isPush22;  // the dealer's 22 is no bust but a draw
};
// By BlackjackVariant.
inline constexpr std::array<VariantRules, 9> kVariants = {{
    {"Spanish 21", 0, false, true, true, false},
    {"Free Bet Blackjack", 6, true, false, false, true},
    {"Three Card variant", 1, false, false, true, false},
    {"Burn 20", 6, true, false, false, true},
    {"Double Up", 6, true, false, false, false},
    {"Double Exposure", 0, false, false, false, false},
    {"Caribbean 21", 0, false, true, false, false},
    {"Second Chance Blackjack", 0, true, false, false, true},
    {"Blackjack Switch", 0, false, false, false, true},
}};

// Two of them don't offer it.
constexpr bool HasMatchTheDealer(BlackjackVariant variant) {
  return variant != BlackjackVariant::ThreeCardBlackjack && variant != BlackjackVariant::DoubleUp;
}

struct HouseRules {
  int deckCount = 6;
  // How much of the shoe is dealt before a new one, in percent. With 0 every card comes from a full shoe.
  int shufflePoint = 25;
  bool isHit17 = false;
  bool isSplitAny10 = false;
  bool isDoubleAfterSplit = false;
  // How often a doubled hand may be doubled again.
  int redoubleCount = 0;
  // A doubled hand may be given up for half of its stake.
  bool isDoubleRescue = false;
  bool isSurrender = true;
  PayTableChoice pays{};
  BlackjackVariant variant = BlackjackVariant::Standard;

  const VariantRules& Variant() const { return kVariants[static_cast<size_t>(variant)]; }
  // These rules as the variant has them.
  HouseRules For(BlackjackVariant played) const {
    HouseRules rules = *this;
    rules.variant = played;
    const VariantRules& fixed = rules.Variant();
    if (fixed.decks) rules.deckCount = fixed.decks;
    rules.isHit17 |= fixed.isAlwaysHit17;
    rules.isDoubleRescue &= fixed.isRescue;
    rules.isSurrender = fixed.isSurrender;
    return rules;
  }

  // A Spanish 21 deck has no tens, but faces.
  bool IsWithoutTens(bool isVariantTable) const { return isVariantTable && variant == BlackjackVariant::Standard; }
};

}  // namespace blackjack
