// The names of the nodes in the cloud database, and how long an account request waits for it. What is stored there is
// found by them, so they stay as they are.
#pragma once

namespace ServerDataKey {

// ---- jackpots
inline constexpr const char* Jackpot = "Jackpot";
inline constexpr const char* Overall = "Overall";
inline constexpr const char* Config = "Config";  // also the branch of all settings
inline constexpr const char* Current = "Current";
inline constexpr const char* Taken = "Taken";
inline constexpr const char* Price = "Price";
inline constexpr const char* Min = "Min";
inline constexpr const char* Max = "Max";
inline constexpr const char* EnableLiveJackpot = "EnableLiveJackpot";

// ---- games
inline constexpr const char* TriggerRate = "TriggerRate";
inline constexpr const char* Kavari = "Kavari";
inline constexpr const char* ThreeCardPoker = "ThreeCardPoker";
inline constexpr const char* LetItRide = "LetItRide";
inline constexpr const char* OmahaPoker = "OmahaPoker";
inline constexpr const char* MisStud = "MisStud";
inline constexpr const char* VideoPoker = "VideoPoker";
inline constexpr const char* CaribbeanStud = "CaribbeanStud";
inline constexpr const char* UltimateTexasHoldem = "UltimateTexasHoldem";
inline constexpr const char* ThreeCardHoldem = "ThreeCardHoldem";
inline constexpr const char* BanLuck = "BanLuck";
inline constexpr const char* HighCardFlush = "HighCardFlush";
inline constexpr const char* HighLow = "HighLow";
inline constexpr const char* CrazyFour = "CrazyFour";
inline constexpr const char* Blackjack = "Blackjack";
inline constexpr const char* TexasHoldem = "TexasHoldem";
inline constexpr const char* Spanih21 = "Spanih21";
inline constexpr const char* CaribbeanBlackjack = "CaribbeanBlackjack";
inline constexpr const char* LuckyLadyBlackjack = "LuckyLadyBlackjack";
inline constexpr const char* BonusSix = "BonusSix";
inline constexpr const char* Ruvelle = "Ruvelle";
inline constexpr const char* Baccarat = "Baccarat";

// ---- settings
inline constexpr const char* IsolateNewGameVersion = "IsolateNewGameVersion";
inline constexpr const char* IsolateCurrentNewGame = "IsolateCurrentNewGame";
inline constexpr const char* IsolateNewGame = "IsolateNewGame";
inline constexpr const char* AdConfig = "AdConfig";
inline constexpr const char* AdsInterval = "AdsInterval";
inline constexpr const char* RateShowAdsOnLose = "RateShowAdsOnLose";
inline constexpr const char* EnableRefillPack = "EnableRefillPack";
inline constexpr const char* AdReward = "AdReward";
inline constexpr const char* AdRewardWinInterval = "AdRewardWinInterval";
inline constexpr const char* AdRewardTypeConfig = "AdRewardTypeConfig";
inline constexpr const char* ConfigVersion = "ConfigVersion";
inline constexpr const char* AioShowUlti = "AioShowUlti";
inline constexpr const char* PaigowPokerConfig = "PaigowPokerConfig";
inline constexpr const char* HousewayName = "HousewayName";
inline constexpr const char* UseOnlineConfig = "UseOnlineConfig";

// ---- accounts
inline constexpr const char* User = "User";
inline constexpr const char* Count = "Count";
inline constexpr const char* Info = "Info";
inline constexpr const char* Basic = "Basic";
inline constexpr const char* Security = "Security";
inline constexpr const char* Mapper = "Mapper";
inline constexpr const char* UserID = "UserID";
inline constexpr const char* UserName = "UserName";
inline constexpr const char* PassWord = "PassWord";
inline constexpr const char* Email = "Email";
inline constexpr const char* PhotoID = "PhotoID";
inline constexpr const char* UserPhoto = "UserPhoto";
inline constexpr const char* Version = "Version";
inline constexpr const char* NickName = "NickName";
inline constexpr const char* Money = "Money";
inline constexpr const char* HighestMoney = "HighestMoney";
inline constexpr const char* LastSeen = "LastSeen";
inline constexpr const char* JoinDate = "JoinDate";

// ---- the two trees: for developers, and for players
inline constexpr const char* Test = "Test";
inline constexpr const char* Production = "Production";

}  // namespace ServerDataKey

namespace NetworkSetting {
inline constexpr float TimeOutRequest = 10;  // seconds
}
