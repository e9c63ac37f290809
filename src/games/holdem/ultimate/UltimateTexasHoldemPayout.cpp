#include "games/holdem/ultimate/UltimateTexasHoldemPayout.h"

namespace ultimate {

using WinType88 = UltimateTexasHoldemBonus88WinType;
using Variant = UltimateTexasHoldemVariant;
static constexpr int kLost = PayoutGroup::kLost;

const UltimateTexasHoldemPayout::Rows UltimateTexasHoldemPayout::kTrips = {
    {"Royal flush", 900, 50}, {"Straight flush", 800, 40}, {"Four of a kind", 700, 30}, {"Full house", 600, 8},
    {"Flush", 500, 7},        {"Straight", 400, 4},        {"Three of a kind", 300, 3}, {"Lower hands", kLost, "lose"}};
const UltimateTexasHoldemPayout::Rows UltimateTexasHoldemPayout::kBlind = {
    {"Royal flush", 900, 500}, {"Straight flush", 800, 50}, {"Four of a kind", 700, 10}, {"Full house", 600, 3},
    {"Flush", 500, "3 to 2"},  {"Straight", 400, 1},        {"Win with less", 0, "push"}};
const UltimateTexasHoldemPayout::Rows UltimateTexasHoldemPayout::kOdds = {
    {"Straight flush", 800, 500}, {"Four of a kind", 700, 50},   {"Full house", 600, 10}, {"Flush", 500, 8},
    {"Straight", 400, 5},         {"Lower hands", kLost, "lose"}};
const UltimateTexasHoldemPayout::Rows UltimateTexasHoldemPayout::kBadBeat = {
    {"Straight flush", 800, 7500}, {"Four of a kind", 700, 500}, {"Full house", 600, 50},       {"Flush", 500, 30},
    {"Straight", 400, 20},         {"Three of a kind", 300, 9},  {"No bad beat", kLost, "lose"}};
const UltimateTexasHoldemPayout::Rows UltimateTexasHoldemPayout::kBonus88 = {
    {"Four, two yours", WinType88::Four8Poket8, 200},
    {"Four 8s", WinType88::Four8, 100},
    {"Pocket 8s", WinType88::Poket8, 30},
    {"Three 8s", WinType88::Three8, 20},
    {"Two 8s", WinType88::Two8, 4},
    {"One 8 in the hole", WinType88::One8InHole, 2},
    {"Fewer 8s", WinType88::Lose, "lose"}};

void UltimateTexasHoldemPayout::ShowRules(Variant variant, const UltimatePays& pays) {
  const bool isHeadsUp = variant == Variant::HeadUp, isJackpot = variant == Variant::JackPotHoldem;
  const bool is88 = variant == Variant::Holdem88;
  _odds.SetShown(isHeadsUp);
  _bonus88.SetShown(is88);
  _badBeat.At(300)->Owner()->SetActive(!isHeadsUp);
  _blind.SetHeading(isHeadsUp ? "WINNING ODDS" : isJackpot ? "X-TRA" : "BLIND BET");
  _trips.SetHeading(isJackpot ? "PLAYER BONUS" : is88 ? "7-CARD BONUS" : "TRIPS");
  _trips.UpdatePayouts(std::map<int, int>{
      {700, pays.trips.fourOfKind}, {600, pays.trips.fullHouse}, {500, pays.trips.flush}, {400, pays.trips.straight}});
  _badBeat.UpdatePayouts(
      std::map<int, int>{{800, pays.badBeat.straightFlush}, {600, pays.badBeat.fullHouse}, {500, pays.badBeat.flush}});
}

PayoutTableItem* UltimateTexasHoldemPayout::First(Bet bet) const {
  const PayoutGroup* const groups[] = {&_blind, &_bonus88, &_trips, &_badBeat, &_sixCard, &_holeCard};
  return groups[static_cast<size_t>(bet)]->First();
}

PayoutTableItem* UltimateTexasHoldemPayout::RowOf(const PayoutGroup& group, const CardHand& hand, bool isPaid) {
  PayoutTableItem* item = isPaid ? group.At(hand.HandRank) : nullptr;
  return item ? item : group.Last();
}

}  // namespace ultimate
