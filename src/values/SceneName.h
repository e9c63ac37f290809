// The names of the game scenes.
#pragma once

namespace SceneName {

inline constexpr const char* Kavari = "Kavari";
inline constexpr const char* BonusSix = "BonusSix";
inline constexpr const char* StudPoker = "StudPoker";
inline constexpr const char* BlackJack = "BlackJack";
inline constexpr const char* BanLuck = "BanLuck";
inline constexpr const char* Stud5 = "Stud5";
inline constexpr const char* TexasHoldem = "TexasHoldem";
inline constexpr const char* Sicbo = "Sicbo";
inline constexpr const char* Baccarat = "Baccarat";
inline constexpr const char* LetItRide = "LetItRide";
inline constexpr const char* MisStud = "MisStud";
inline constexpr const char* HiLo = "HiLo";
inline constexpr const char* Spanish21 = "Spanish21";
inline constexpr const char* ThreeCardPoker = "ThreeCardPoker";
inline constexpr const char* HorseRace = "HorseRace";
inline constexpr const char* VideoPoker = "VideoPoker";
inline constexpr const char* UltimateTexasHoldem = "UltimateTexasHoldem";
inline constexpr const char* CaribbeanBlackjack = "CaribbeanBlackjack";
inline constexpr const char* HighCardFlush = "HighCardFlush";
inline constexpr const char* OmahaPoker = "OmahaPoker";
inline constexpr const char* RedDog = "RedDog";
inline constexpr const char* ThreeCardHoldem = "ThreeCardHoldem";
inline constexpr const char* LuckyLadyBlackjack = "LuckyLadyBlackjack";
inline constexpr const char* CasinoWar = "CasinoWar";
inline constexpr const char* BlackjackTrainer = "BlackjackTrainer";
inline constexpr const char* ThreeCardBlackjack = "ThreeCardBlackjack";
inline constexpr const char* CrazyFourPoker = "CrazyFourPoker";
inline constexpr const char* PokerWar = "PokerWar";
inline constexpr const char* Ruvelle = "Ruvelle";
inline constexpr const char* PaiGowPoker = "PaiGowPoker";
inline constexpr const char* CrissCrossPoker = "CrissCrossPoker";
inline constexpr const char* FourCardPoker = "FourCardPoker";
inline constexpr const char* NineCardFortuneFlush = "NineCardFortuneFlush";
inline constexpr const char* ThreeCardRummy = "ThreeCardRummy";

}  // namespace SceneName
