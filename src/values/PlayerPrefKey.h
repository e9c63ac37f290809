// The names of everything that the player's store holds. They are the format of saved data: each stays as it is, odd
// spellings included. Many are joined with a game's display name, before or behind, or with a number:
// Utility::GetGameName() + PlayerPrefKey::AdsInterval.
#pragma once

namespace PlayerPrefKey {

// ---- Advertising and remote configuration
inline constexpr const char* AdsInterval = "AdsInterval";
inline constexpr const char* AdsPriorityProviderID = "AdsPriorityProviderID";
inline constexpr const char* RateShowAdsOnLose = "RateShowAdsOnLose";
inline constexpr const char* ConfigVersion = "ConfigVersion";
inline constexpr const char* RewardAdsWatchType = "RewardAdsWatchType";
inline constexpr const char* EnableRefillPack = "EnableRefillPack";
inline constexpr const char* AioShowUlti = "AioShowUlti";
inline constexpr const char* WinAdRewardInterval = "WinAdRewardInterval";
inline constexpr const char* RewardAdsWatchCount = "RewardAdsWatchCount";

// ---- Sound
inline constexpr const char* BgmList = "BgmList";
inline constexpr const char* IsSoundPlaying = "IsSoundPlaying";
inline constexpr const char* IsBackgroundSoundPlaying = "IsBackgroundSoundPlaying";
inline constexpr const char* IsOverallSoundPlaying = "IsOverallSoundPlaying";
inline constexpr const char* BackGroundSound = "BackGroundSound";
inline constexpr const char* BGMusicVolume = "BGMusicVolume";
inline constexpr const char* SFXVolume = "SFXVolume";

// ---- The player
inline constexpr const char* PlayerLanguage = "PlayerLanguage";
inline constexpr const char* UserMoney = "UserMoney";
inline constexpr const char* UserBankRoll = "UserBankRoll";
inline constexpr const char* MoneyOutsideBankRoll = "MoneyOutsideBankRoll";
inline constexpr const char* HighestUserMoney = "HighestUserMoney";
inline constexpr const char* MoneyOnTable = "MoneyOnTable";
inline constexpr const char* UserChipFromFree = "UserChipFromFree";
inline constexpr const char* UserLastBet = "UserLastBet";
inline constexpr const char* UserLastBet1 = "UserLastBet1";
inline constexpr const char* UserLastBet2 = "UserLastBet2";
inline constexpr const char* UserLastBet3 = "UserLastBet3";
inline constexpr const char* UserLastBet4 = "UserLastBet4";
inline constexpr const char* UserLastBet5 = "UserLastBet5";
inline constexpr const char* UserLastBet6 = "UserLastBet6";
inline constexpr const char* UserLastBet7 = "UserLastBet7";
inline constexpr const char* UserLastBet8 = "UserLastBet8";
inline constexpr const char* UserLastBet9 = "UserLastBet9";
inline constexpr const char* UserRefillMoneyCount = "UserRefillMoneyCount";
inline constexpr const char* RefillPackTransactions = "RefillPackTransactions";
inline constexpr const char* CustomCardBackName = "CustomCardBackName";
inline constexpr const char* UserLastBetPaiGow = "UserLastBetPaiGow";
inline constexpr const char* UserID = "UserID";
inline constexpr const char* DidPlayOtherGame = "DidPlayOtherGame";
inline constexpr const char* LastTimeShowMoreGame = "LastTimeShowMoreGame";

// ---- Best and worst hands
inline constexpr const char* PokerHighestHandRank = "PokerHighestHandRank";
inline constexpr const char* PokerHighestHandCard = "PokerHighestHandCard";
inline constexpr const char* PokerHighestHandRank1 = "PokerHighestHandRank1";
inline constexpr const char* PokerHighestHandCard1 = "PokerHighestHandCard1";
inline constexpr const char* PokerHighestHandRank2 = "PokerHighestHandRank2";
inline constexpr const char* PokerHighestHandCard2 = "PokerHighestHandCard2";
inline constexpr const char* PokerHighestHandRank3 = "PokerHighestHandRank3";
inline constexpr const char* PokerHighestHandCard3 = "PokerHighestHandCard3";
inline constexpr const char* PokerLowestHandRank = "PokerLowestHandRank";
inline constexpr const char* PokerLowestHandCard = "PokerLowestHandCard";

// ---- Application, prompts, statistics, slot machine and bankroll
inline constexpr const char* AppVersionCode = "AppVersionCode";
inline constexpr const char* FirstTimeUpdateGame = "FirstTimeOpenGame";
inline constexpr const char* DidShowMoreGameGuide = "DidShowMoreGameGuide";
inline constexpr const char* DidPlayNewGame = "DidPlayNewGame";
inline constexpr const char* PlayNewGame = "PlayNewGame";
inline constexpr const char* SlotMachineLastTimeReceiveFreeTicket = "SlotMachineLastTimeReceiveFreeTicket";
inline constexpr const char* SlotMachineTicketCount = "SlotMachineTicketCount";
inline constexpr const char* LastTimeCheckStats = "LastTimeCheckStats";
inline constexpr const char* CountRequestShowRatePanel = "CountRequestShowRatePanel";
inline constexpr const char* LastTimeShowRatePanel = "LastTimeShowRatePanel";
inline constexpr const char* DidRate = "DidRate";
inline constexpr const char* UserPhotoVersion = "UserPhotoVersion";
inline constexpr const char* UserPhotoConfigCount = "UserPhotoConfigCount";
inline constexpr const char* SpeedPanelCurrentSpeed = "SpeedPanelCurrentSpeed";
inline constexpr const char* JackpotLocalValue = "JackpotLocalValue";
inline constexpr const char* JackpotOwed = "JackpotOwed";
inline constexpr const char* JackpotTold = "JackpotTold";
inline constexpr const char* JackpotOnTable = "JackpotOnTable";
inline constexpr const char* JackpotOnTableGame = "JackpotOnTableGame";
inline constexpr const char* AskBankrollGameStartOption = "AskBankrollGameStartOption";
inline constexpr const char* BankrollUserOption = "BankrollUserOption";
inline constexpr const char* BankrollUserFixedAmount = "BankrollUserFixedAmount";

// ---- Tables against computer players
inline constexpr const char* Stud5Stake = "Stud5Stake";
inline constexpr const char* Stud5PlayerCount = "Stud5PlayerCount";
inline constexpr const char* Stud5TimeDuration = "Stud5TimeDuration";
inline constexpr const char* Stud5Variants = "Stud5Variants";
inline constexpr const char* OmahaPokerPlayerCount = "OmahaPokerPlayerCount";
inline constexpr const char* OmahaPokerTimeDuration = "OmahaPokerTimeDuration";
inline constexpr const char* OmahaPokerStake = "OmahaPokerStake";
inline constexpr const char* OmahaPokerMaxRaise = "OmahaPokerMaxRaise";
inline constexpr const char* TexasHoldemStake = "TexasHoldemStake";
inline constexpr const char* TexasHoldemPlayerCount = "TexasHoldemPlayerCount";
inline constexpr const char* TexasHoldemTimeDuration = "TexasHoldemTimeDuration";
inline constexpr const char* TexasHoldemAiLevel = "TexasHoldemAiLevel";
inline constexpr const char* TexasHoldemMaxRaise = "TexasHoldemMaxRaise";
inline constexpr const char* TexasHoldemShowSticker = "TexasHoldemShowSticker";
inline constexpr const char* TexasHoldemPauseBetweenHands = "TexasHoldemPauseBetweenHands";
inline constexpr const char* OmahaPotLimitMode = "OmahaPotLimitMode";
inline constexpr const char* OmahaHighLowMode = "OmahaHighLowMode";

// ---- Blackjack family and trainer
inline constexpr const char* BlackjackTrainerDecksSetting = "BlackjackTrainerDecksSetting";
inline constexpr const char* BlackjackTrainerHit17Setting = "BlackjackTrainerHit17Setting";
inline constexpr const char* BlackjackTrainerDoubleSetting = "BlackjackTrainerDoubleSetting";
inline constexpr const char* BlackjackTrainerSurrenderSetting = "BlackjackTrainerSurrenderSetting";
inline constexpr const char* BlackjackTrainerPeekSetting = "BlackjackTrainerPeekSetting";
inline constexpr const char* BlackjackTrainerStatIndex = "BlackjackTrainerStatIndex";
inline constexpr const char* Spanish21DeckCount = "Spanish21DeckCount";
inline constexpr const char* Spanish21RedoubleCount = "Spanish21RedoubleCount";
inline constexpr const char* Spanish21EnableMatchDealer = "Spanish21EnableMatchDealer";
inline constexpr const char* Spanish21EnableMatchDealerDown = "Spanish21EnableMatchDealerDown";
inline constexpr const char* Spanish21AlwayShowDealerCard = "Spanish21AlwayShowDealerCard";
inline constexpr const char* Spanish21Hit17 = "Spanish21Hit17";
inline constexpr const char* Spanish21ShuffleMode = "Spanish21ShuffleMode";
inline constexpr const char* Spanish21SplitAny10 = "Spanish21SplitAny10";
inline constexpr const char* Spanish21AcePlus = "Spanish21AcePlus";
inline constexpr const char* Spanish21DoubleRescue = "Spanish21DoubleRescue";
inline constexpr const char* Spanish21Bonus16 = "Spanish21Bonus16";
inline constexpr const char* BlackjackDoubleAfterSplit = "BlackjackDoubleAfterSplit";
inline constexpr const char* BlackjackDeckCount = "BlackjackDeckCount";
inline constexpr const char* BlackjackRedoubleCount = "BlackjackRedoubleCount";
inline constexpr const char* BlackjackEnableMatchDealer = "BlackjackEnableMatchDealer";
inline constexpr const char* BlackjackEnableMatchDealerDown = "BlackjackEnableMatchDealerDown";
inline constexpr const char* BlackjackAlwayShowDealerCard = "BlackjackAlwayShowDealerCard";
inline constexpr const char* BlackjackHit17 = "BlackjackHit17";
inline constexpr const char* BlackjackShuffleMode = "BlackjackShuffleMode";
inline constexpr const char* MatchTheDealerSideBetTable = "MatchTheDealerSideBetTable";
inline constexpr const char* Bonus16SideBetTable = "Bonus16SideBetTable";
inline constexpr const char* AnyPairSideBetTable = "AnyPairSideBetTable";
inline constexpr const char* SideBet213 = "SideBet213";
inline constexpr const char* SideBetHot3 = "SideBetHot3";
inline constexpr const char* SideBetAnyPair = "SideBetAnyPair";

// ---- Options and pay tables of the other games
inline constexpr const char* BanLuckComputerSpeed = "BanLuckComputerSpeed";
inline constexpr const char* SicboLastBet = "SicboLastBet";
inline constexpr const char* BaccaratDrawOption = "BaccaratDrawOption";
inline constexpr const char* ThreeCardRummyPairPlusOption = "ThreeCardRummyPairPlusOption";
inline constexpr const char* ThreeCardRummyBonusOption = "ThreeCardRummyBonusOption";
inline constexpr const char* HighCardFlushSettingFlushBet = "HighCardFlushSettingFlushBet";
inline constexpr const char* HighCardFlushSettingFlushPayTable = "HighCardFlushSettingFlushPayTable";
inline constexpr const char* HighCardFlushSettingStraightFlushPayTable = "HighCardFlushSettingStraightFlushPayTable";
inline constexpr const char* HighCardFlushSettingStraightFlushBet = "HighCardFlushSettingStraightFlushBet";
inline constexpr const char* HighCardFlushSettingShowCardAfterFold = "HighCardFlushSettingShowCardAfterFold";
inline constexpr const char* HighCardFlushSettingAllOrNothing = "HighCardFlushSettingAllOrNothing";
inline constexpr const char* HighCardFlushSettingSecondChance = "HighCardFlushSettingSecondChance";
inline constexpr const char* HighCardFlushSettingSameSuit = "HighCardFlushSettingSameSuit";
inline constexpr const char* NineCardBonusSettingFirst3 = "NineCardBonusSettingFirst3";
inline constexpr const char* NineCardBonusSettingPlayer6 = "NineCardBonusSettingPlayer6";
inline constexpr const char* NineCardBonusSettingBonus9 = "NineCardBonusSettingBonus9";
inline constexpr const char* NineCardBonusSettingDifferentBet = "NineCardBonusSettingDifferentBet";
inline constexpr const char* UltimateTexasHoldemTripBetOption = "UltimateTexasHoldemTripBetOption";
inline constexpr const char* UltimateTexasHoldemHoleCardBonusOption = "UltimateTexasHoldemHoleCardBonusOption";
inline constexpr const char* UltimateTexasHoldemBadBeatBetOption = "UltimateTexasHoldemBadBeatBetOption";
inline constexpr const char* UltimateTexasHoldemTrainModeOption = "UltimateTexasHoldemTrainModeOption";
inline constexpr const char* UltimateTexasHoldemAucklandModeOption = "UltimateTexasHoldemAucklandModeOption";
inline constexpr const char* UltimateTexasHoldemShowHandOption = "UltimateTexasHoldemShowHandOption";
inline constexpr const char* UltimateTexasHoldemBadBeatPayTable = "UltimateTexasHoldemBadBeatPayTable";
inline constexpr const char* UltimateTexasHoldemTripPayTable = "UltimateTexasHoldemTripPayTable";
inline constexpr const char* UltimateTexasHoldemStatIndex = "UltimateTexasHoldemStatIndex";
inline constexpr const char* SixCardPayTable = "SixCardPayTable";
inline constexpr const char* PairPlusPayTable = "PairPlusPayTable";
inline constexpr const char* ThreeCardPokerPairPlusOption = "ThreeCardPokerPairPlusOption";
inline constexpr const char* ThreeCardPokerSixCardOption = "ThreeCardPokerSixCardOption";
inline constexpr const char* ThreeCardPokerPairSuitedOption = "ThreeCardPokerPairSuitedOption";
inline constexpr const char* ThreeCardPokerStraightUpOption = "ThreeCardPokerStraightUpOption";
inline constexpr const char* CrazyFourPokerSixCardOption = "CrazyFourPokerSixCardOption";
inline constexpr const char* CrazyFourPokerQueenUpOption = "CrazyFourPokerQueenUpOption";
inline constexpr const char* CrazyFourPokerShowCardAfterFoldOption = "CrazyFourPokerShowCardAfterFoldOption";
inline constexpr const char* CrissCrossPokerFiveCardBonusOption = "CrissCrossPokerFiveCardBonusOption";
inline constexpr const char* MisStudThreeCardOption = "MisStudThreeCardOption";
inline constexpr const char* MisStudAllOrNothingOption = "MisStudAllOrNothingOption";
inline constexpr const char* SixCardOption = "SixCardOption";
// Never meets the key above, which always stands behind a game's name.
inline constexpr const char* LetItRideFiveCardOption = "SixCardOption";
inline constexpr const char* CaribbeanStudPowerPlayOption = "CaribbeanStudPowerPlayOption";
inline constexpr const char* FourCardPokerAceUp = "FourCardPokerAceUp";
inline constexpr const char* FourCardPokerAceBaby = "FourCardPokerAceBaby";
inline constexpr const char* FourCardPokerPrime = "FourCardPokerPrime";
inline constexpr const char* FourCardPokerAceUpTable = "FourCardPokerAceUpTable";
inline constexpr const char* FourCardPokerAceBabyTable = "FourCardPokerAceBabyTable";
inline constexpr const char* ShowHandOption = "ShowHandOption";
inline constexpr const char* ThreeCardSideBetOption = "ThreeCardSideBetOption";
inline constexpr const char* ThreeCardTableOption = "ThreeCardTableOption";
inline constexpr const char* AutoStartGameOption = "AutoStartGameOption";
inline constexpr const char* EnableJackPotOption = "EnableJackPotOption";
inline constexpr const char* QueenUpSideBetOption = "QueenUpSideBetOption";
inline constexpr const char* ShowCardAfterFoldOption = "ShowCardAfterFoldOption";
inline constexpr const char* ShowHintOption = "ShowHintOption";
inline constexpr const char* GameVariantOption = "GameVariantOption";
inline constexpr const char* CrossSceneVariant = "CrossSceneVariant";
inline constexpr const char* PaigowHouseWay = "PaigowHouseWay";
inline constexpr const char* PaiGowHouseWayNameUseOnlineConfig = "PaiGowHouseWayNameUseOnlineConfig";
inline constexpr const char* PaigowTrainModeRule = "PaigowTrainModeRule";
inline constexpr const char* PaigowCommissionOption = "PaigowCommissionOption";
inline constexpr const char* PaigowFortuneTable = "PaigowFortuneTable";
inline constexpr const char* PaigowFortuneSideBetOption = "PaigowFortuneSideBetOption";
inline constexpr const char* PaigowPushAceHighSideBetOption = "PaigowPushAceHighSideBetOption";
inline constexpr const char* PaiGowHouseWayTipsOption = "PaiGowHouseWayTipsOption";
inline constexpr const char* PaiGowHouseWayName = "PaiGowHouseWayName";
inline constexpr const char* PaigowEmperorChallengeSideBetOption = "PaigowEmperorChallengeSideBetOption";
inline constexpr const char* PaigowJokoloSideBetOption = "PaigowJokoloSideBetOption";
inline constexpr const char* PaigowLucky8sSideBetOption = "PaigowLucky8sSideBetOption";
inline constexpr const char* PaigowInsurranceSideBetOption = "PaigowInsurranceSideBetOption";
inline constexpr const char* Paigow12345SecondHighestStraightOption = "Paigow12345SecondHighestStraightOption";
inline constexpr const char* PaiGowTrainModeOption = "PaiGowTrainModeOption";
inline constexpr const char* PaiGowPokerStatIndex = "PaiGowPokerStatIndex";
inline constexpr const char* KvrBonusBetOption = "KvrBonusBetOption";
inline constexpr const char* KvrC5BetOption = "KvrC5BetOption";
inline constexpr const char* VideoPokerHandIndex = "VideoPokerHandIndex";
inline constexpr const char* VideoPokerBetCount = "VideoPokerBetCount";

// ---- New games that a one-game edition announces
inline constexpr const char* IsolateLastTimeCheckNewGame = "IsolateLastTimeCheckNewGame";
inline constexpr const char* IsolateNewGameVersionLocal = "IsolateNewGameVersionLocal";
inline constexpr const char* IsolateNewGameVersionServer = "IsolateNewGameVersionServer";
inline constexpr const char* IsolateNewGameItemID = "IsolateNewGameItemID";
inline constexpr const char* IsolateNewGameItemInfo = "IsolateNewGameItemInfo";
inline constexpr const char* IsolateNewGameItemInfoName = "IsolateNewGameItemInfoName";
inline constexpr const char* IsolateNewGameItemInfoGameStoreUrl = "IsolateNewGameItemInfoGameStoreUrl";
inline constexpr const char* IsolateNewGameItemInfoID = "IsolateNewGameItemInfoID";
inline constexpr const char* IsolateNewGameItemInfoAvatarPath = "IsolateNewGameItemInfoAvatarUrl";
inline constexpr const char* IsolateNewGameIconPath = "IsolateNewGameIconPath";

}  // namespace PlayerPrefKey
