// The names of the events that components send each other, with the arguments that travel along (none where none are
// told). The scene controllers hear the shared ones.
#pragma once

namespace MessengerDefine {

inline constexpr const char* ChipBetClick = "ChipBetClick";  // Decimal: the value of the chip picked
inline constexpr const char* OnThreeCardRummyChangePairPlusPayOut = "OnThreeCardRummyChangePairPlusPayOut";
inline constexpr const char* StartGameResponse = "StartGameResponse";
inline constexpr const char* FlopRoundResponse = "FlopRoundResponse";  // PokerKVRStartGameModel, CardHand, Decimal
inline constexpr const char* TurnRoundResponse = "TurnRoundResponse";
inline constexpr const char* RiverRoundResponse = "RiverRoundResponse";  // Decimal, CardHand
// ThreeCardHoldemGameResultModel, Decimal; in the blackjack family: BlackjackResultResponse
inline constexpr const char* GameResultResponse = "GameResultResponse";
inline constexpr const char* FoldResponse = "FoldResponse";  // Decimal, CardHand
inline constexpr const char* BetResponse = "BetResponse";
inline constexpr const char* ShuffleDecks = "ShuffleDecks";
inline constexpr const char* DealCardResponse = "DealCardResponse";
inline constexpr const char* BlackjackChangeVariant = "BlackjackChangeVariant";  // BlackjackVariant
// bool: the advertisement was cancelled
inline constexpr const char* HigherHandRankPanelWatchResult = "HigherHandRankPanelWatchResult";
inline constexpr const char* OnChangeBankroll = "OnChangeBankroll";
inline constexpr const char* OnFinishWatchRewarded = "OnFinishWatchRewarded";
inline constexpr const char* WatchAdsReceiveMoney = "WatchAdsReceiveMoney";
inline constexpr const char* UserMoneyPanelWatchAdsReceiveMoney = "UserMoneyPanelWatchAdsReceiveMoney";
inline constexpr const char* RequestGetMoneyAfterWatchAds = "RequestGetMoneyAfterWatchAds";
// BlackjackInsurranceResponse
inline constexpr const char* BlackJackInsurranceResponse = "BlackJackInsurranceResponse";
// BjPlayerHaveBlackjackRes
inline constexpr const char* BlackjackPlayerHaveBjResponse = "BlackjackPlayerHaveBjResponse";
inline constexpr const char* BlackjackHitResponse = "BlackjackHitResponse";        // BlackjackHitResponse
inline constexpr const char* BlackjackSplitResponse = "BlackjackSplitResponse";    // BlackjackSplitResponse
inline constexpr const char* BlackjackDoubleResponse = "BlackjackDoubleResponse";  // Decimal, BlackjackPot
inline constexpr const char* BlackjackSurrenderResponse = "BlackjackSurrenderResponse";
inline constexpr const char* BlackjackFinishHit0Response = "BlackjackFinishHit0Response";
inline constexpr const char* OnClickStatPanel = "OnClickStatPanel";
inline constexpr const char* OnUserMoneyChange = "OnUserMoneyChange";
inline constexpr const char* OnSicboSlotBetClick = "OnSicboSlotBetClick";  // SicboBetSlotUIItem*
inline constexpr const char* OnSlotMachineFinishCountReceiveTicket = "OnSlotMachineFinishCountReceiveTicket";
inline constexpr const char* OnPaiGowChangeCard = "OnPaiGowChangeCard";
inline constexpr const char* OnClickGameRulePanel = "OnClickGameRulePanel";
inline constexpr const char* OnReceiveNewGamePlayed = "OnReceiveNewGamePlayed";
inline constexpr const char* OnPaigowCardChangePosition = "OnPaigowCardChangePosition";  // bool, always true
// std::map<int, int>: the pay table chosen
inline constexpr const char* OnThreeCardPokerChangePairPlusPayOut = "OnThreeCardPokerChangePairPlusPayOut";

}  // namespace MessengerDefine
