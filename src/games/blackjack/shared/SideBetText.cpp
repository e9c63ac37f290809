#include "games/blackjack/shared/SideBetText.h"

namespace blackjack {

namespace {
// By the values of each bet's enumeration. The last one of each is the loss.
constexpr const char* kMatch[] = {"1 not suited", "2 not suited", "1 suited", "1 suited, 1 not", "2 suited", ""};
constexpr const char* k213[] = {"Straight flush", "Three of a kind", "Straight", "Flush", ""};
constexpr const char* kAnyPair[] = {"Suited pair", "Pair", ""};
constexpr const char* kHot3[] = {"Three sevens", "Suited 21", "21 points", "20 points", "19 points", ""};
constexpr const char* kAcePlus[] = {"Three aces", "AAT", "AAx", "ATT", "ATx", "Axx", ""};
constexpr const char* kAcePlusMeaning[] = {"Ace Plus",
                                           "Ace Plus: two aces, a ten",
                                           "Ace Plus: two aces",
                                           "Ace Plus: ace, two tens",
                                           "Ace Plus: ace, a ten",
                                           "Ace Plus: one ace",
                                           "Ace Plus"};
constexpr const char* kLuckyLady[] = {"Queens of hearts", "Queens of hearts", "Matched 20",
                                      "Suited 20",        "Unsuited 20",      ""};
}  // namespace

SideBetText GetSideBetText(Spanish21BetingPhase phase, int winType) {
  const auto type = static_cast<size_t>(winType);
  switch (phase) {
    case Spanish21BetingPhase::MatchDealerUp:
      return {"Match Up", kMatch[type]};
    case Spanish21BetingPhase::MatchDealerDown:
      return {"Match Down", kMatch[type]};
    case Spanish21BetingPhase::SideBet213:
      return {"21+3", k213[type]};
    case Spanish21BetingPhase::SideBetAnyPair:
      return {"Any Pair", kAnyPair[type]};
    case Spanish21BetingPhase::Hot3:
      return {"Hot 3", kHot3[type]};
    case Spanish21BetingPhase::AcePlus:
      return {"Ace Plus", kAcePlus[type], kAcePlusMeaning[type]};
    case Spanish21BetingPhase::Bonus16:
      return {"Bonus 16", winType > 0 ? "16 with " + std::to_string(winType) + " cards" : ""};
    case Spanish21BetingPhase::Caribbean21Insurance:
      return {"Insurance", ""};
    case Spanish21BetingPhase::LuckyLady:
      return {"Lucky Lady", kLuckyLady[type]};
    default:
      return {};
  }
}

}  // namespace blackjack
