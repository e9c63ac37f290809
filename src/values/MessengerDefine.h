// The events that components of the whole game send each other, with the types of their arguments. The scene
// controllers hear the shared ones.
#pragma once

#include <map>

#include "engine/base/Decimal.h"
#include "engine/scene/Events.h"

namespace MessengerDefine {

// ---- money
inline constexpr Event<Decimal> ChipBetClick;  // the value of the chip picked
inline constexpr Event<> OnChangeBankroll;     // the bankroll has changed outside a round
inline constexpr Event<> OnUserMoneyChange;
inline constexpr Event<> WatchAdsReceiveMoney;                // the player takes the offer of an advertisement
inline constexpr Event<> OnFinishWatchRewarded;               // a rewarded advertisement has ended
inline constexpr Event<> RequestGetMoneyAfterWatchAds;        // its money was credited
inline constexpr Event<bool> HigherHandRankPanelWatchResult;  // true: the offer was cancelled
inline constexpr Event<> OnSlotMachineFinishCountReceiveTicket;

// ---- panels
inline constexpr Event<> OnClickGameRulePanel;
inline constexpr Event<> OnReceiveNewGamePlayed;

// ---- single tables
inline constexpr Event<> ShuffleDecks;
inline constexpr Event<int> BlackjackChangeVariant;
inline constexpr Event<bool> OnPaigowCardChangePosition;  // always true

}  // namespace MessengerDefine
