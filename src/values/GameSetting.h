// The numbers and names that hold for the whole game.
#pragma once

#include <array>

#include "engine/base/Decimal.h"

namespace GameSetting {

// ---- units of money
inline constexpr int64_t OneThousand = 1'000;
inline constexpr int64_t OneMillion = 1'000'000;
inline constexpr int64_t OneBillion = 1'000'000'000;
inline constexpr int64_t OneTrillion = 1'000'000'000'000;
inline constexpr Decimal OneQuadrillion = Decimal::PowerOfTen(15);
inline constexpr Decimal OneQuintillion = Decimal::PowerOfTen(18);
inline constexpr Decimal OneSextillion = Decimal::PowerOfTen(21);
inline constexpr Decimal OneSeptillion = Decimal::PowerOfTen(24);
inline constexpr Decimal OneOctillion = Decimal::PowerOfTen(27);

// ---- the player's money
// A third of the largest Decimal, so that sums of amounts stay within the type.
inline constexpr Decimal MaxMoney = Decimal::FromParts(0x55555555, 0x5555555555555555, 1);
inline constexpr int DEFAULT_MONEY = 2345;
inline constexpr int DEFAULT_BET_MONEY = 44;
inline constexpr int DEFAULT_BANKROLL_OPTION = 4;
inline constexpr int DEFAULT_REFILL_TIME = 20;
inline constexpr int REFILL_PACK_TIME = 40;
inline constexpr int CHIP_AWARD_PLAY_NEW_GAME = 12345;
inline constexpr int64_t JackpotBetMoney = 2;
inline constexpr float WinJackpotChipInterval = 0.3f;  // seconds between two chips of a jackpot

// ---- advertisements
inline constexpr Decimal DEFAULT_ADS_MONEY = 3109;
inline constexpr int RateShowAdsOnLose = 70;
inline constexpr float DEFAULT_GET_MORE_CHIP_BANKROLL = 10;
inline constexpr int SLOT_MACHINE_FREE_TICKET_DAILY = 3;
inline constexpr int SLOT_MACHINE_ADS_TICKET = 3;
// The interval that GetShowAdsInterval last found in the player's store.
inline int showAdsIntervalConfig = 0;
// Seconds between two advertisements of the running game.
int GetShowAdsInterval();

// ---- versions
inline constexpr int currentAppVersionCode = 96;
// Whether the cloud's configuration differs from the one that this device last saw.
inline bool HaveNewConfig = false;
inline constexpr int64_t IsolateCheckNewGameInterval = 259'200;  // seconds

// ---- tables against computer players
inline constexpr int BAN_LUCK_MAX_COM = 6;
inline constexpr int STUD5_MAX_CARD = 5;
inline constexpr int STUD5_MAX_PLAYER = 5;
inline constexpr int STUD5_MAX_STAKE = 700;
inline constexpr int STUD5_MAX_TURN_DURATION = 45;
inline constexpr int STUD5_DEFAULT_PLAYER = 5;
inline constexpr int STUD5_DEFAULT_STAKE = 10;
inline constexpr int STUD5_DEFAULT_TURN_DURATION = 30;
inline constexpr int STUD5_DEFAULT_VARIANT = 0;  // Stud5Variants::ONE_DOWN_THREE_UP_ONE_DOWN
inline constexpr int TEXAS_HOLDEM_MAX_RAISE = 7;
inline constexpr int OMAHA_POKER_MAX_RAISE = 7;
inline constexpr int OMAHA_MAX_PLAYER = 7;
inline constexpr std::array<const char*, 14> LIST_PLAYER_NAME = {"Windy",  "Presley", "Harley", "Miley",  "Riley",
                                                                 "Ashley", "Marley",  "Everly", "Stormy", "Cloudy",
                                                                 "Sunny",  "Foggy",   "Icy",    "Rainy"};

// ---- on the screen
inline constexpr int DefaultDialogItemFontSize = 45;
inline constexpr float DEFAULT_TIME_AUTO_HIDE_DIALOG = 5;
inline constexpr const char* DEFAULT_CARD_BACK_NAME = "-1";
inline constexpr const char* FUNCTION_CANVAS_NAME = "functionCanvas";
inline constexpr const char* IngameUILayerName = "InGameUI";
inline constexpr const char* TOP_UI_SORTING_LAYER_NAME = "TopUI";
inline constexpr const char* TRAIL_TAG_NAME = "Trail";

}  // namespace GameSetting

namespace SortingLayerName {
inline constexpr const char* defaultLayer = "Default";
inline constexpr const char* inGameUI = "InGameUI";
inline constexpr const char* topUI = "TopUI";
}  // namespace SortingLayerName

namespace ConstantDefine {
// The row of a pay table when none of its rows won.
inline constexpr int PAYOUT_PANEL_LOSE_HAND_INDEX = -1;
}  // namespace ConstantDefine
