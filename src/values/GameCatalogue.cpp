#include "values/GameCatalogue.h"

#include "values/PlayerPrefKey.h"
#include "values/SceneName.h"

using enum GameType;

static constexpr GameInfo kGames[] = {
    {.type = ALL_IN_ONE, .name = "TexasHoldem", .reporter = FOUR_CARD_POKER},
    {.type = KAVARI,
     .name = "Texas Hold'em Bonus",
     .scene = SceneName::Kavari,
     .analyticsName = "Kavari",
     .cloudKey = "Kavari",
     .jackpotKey = "Kavari",
     .adsInterval = 155,
     .results = {"WRB", "LR", "DR"},
     .jackpotRule = "Based on “Player’s Two Hole Cards” & “First Three Community Cards (Flop)”"},
    {.type = CARIBEAN_POKER,
     .name = "Caribbean Stud",
     .scene = SceneName::StudPoker,
     .cloudKey = "CaribbeanStud",
     .jackpotKey = "CaribbeanStud",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Five Cards”"},
    {.type = BLACKJACK,
     .name = "Blackjack",
     .scene = SceneName::BlackJack,
     .analyticsName = "Blackjack",
     .jackpotKey = "Blackjack",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on the aces in one of your hands",
     .jackpotStakes = "each round, and with each split"},
    {.type = BAN_LUCK,
     .name = "Chinese Blackjack",
     .scene = SceneName::BanLuck,
     .analyticsName = "BanLuck",
     .cloudKey = "BanLuck",
     .results = {"WRB", "LR", ""}},
    {.type = TEXAS_HOLDEM,
     .name = "Texas Hold'em",
     .scene = SceneName::TexasHoldem,
     .analyticsName = "TexasHoldem",
     .cloudKey = "TexasHoldem",
     .adsInterval = 160},
    {.type = SICBO, .name = "Sicbo", .scene = SceneName::Sicbo, .analyticsName = "Sicbo", .adsInterval = 130},
    {.type = BACCARAT,
     .name = "Baccarat",
     .scene = SceneName::Baccarat,
     .analyticsName = "Baccarat",
     .cloudKey = "Baccarat",
     .results = {"WRB", "LR", "RD"}},
    {.type = PAI_GOW_POKER,
     .name = "Pai Gow Poker",
     .scene = SceneName::PaiGowPoker,
     .analyticsName = "PaiGow",
     .results = {"WRB", "LR", "DR"}},
    {.type = THREE_CARD_POKER,
     .name = "Three Card Poker",
     .scene = SceneName::ThreeCardPoker,
     .analyticsName = "ThreeCardPoker",
     .cloudKey = "ThreeCardPoker",
     .jackpotKey = "Kavari",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Three Cards” & “Dealer's First Two Card”"},
    {.type = THREE_CARD_HOLDEM,
     .name = "Three Card Holdem",
     .scene = SceneName::ThreeCardHoldem,
     .analyticsName = "ThreeCardHoldem",
     .jackpotKey = "Kavari",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Hole Cards” & “Community Cards”"},
    {.type = HIGH_LOW,
     .name = "Casino Hi-Lo",
     .scene = SceneName::HiLo,
     .analyticsName = "HighLow",
     .cloudKey = "HighLow",
     .results = {"B", "LR", ""}},
    {.type = HORSE_RACE,
     .name = "Horse Race",
     .scene = SceneName::HorseRace,
     .analyticsName = "HorseRace",
     .results = {"WRB", "", ""}},
    {.type = LET_IT_RIDE,
     .name = "Let'em Ride",
     .scene = SceneName::LetItRide,
     .analyticsName = "LetItRide",
     .cloudKey = "LetItRide",
     .jackpotKey = "LetItRide",
     .results = {"WRB", "LR", ""},
     .jackpotRule = "Based on “Player’s Five Cards”"},
    {.type = WAR,
     .name = "Casino War",
     .scene = SceneName::CasinoWar,
     .analyticsName = "CasinoWar",
     .results = {"WR", "LR", ""}},
    {.type = MIS_STUD,
     .name = "Mississippi Stud",
     .scene = SceneName::MisStud,
     .analyticsName = "MississippiStud",
     .cloudKey = "MisStud",
     .jackpotKey = "MisStud",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Five Cards”, even after a fold",
     .threeCardKey = PlayerPrefKey::MisStudThreeCardOption},
    {.type = SPANISH21,
     .name = "Spanish 21",
     .scene = SceneName::Spanish21,
     .analyticsName = "Spanish21",
     .cloudKey = "Spanih21",
     .jackpotKey = "Spanih21",
     .jackpotRule = "Based on the aces in one of your hands",
     .jackpotStakes = "each round, and with each split"},
    {.type = CARIBBEAN_BLACKJACK,
     .name = "Caribbean Blackjack",
     .scene = SceneName::CaribbeanBlackjack,
     .analyticsName = "CaribbeanBlackjack",
     .cloudKey = "CaribbeanBlackjack",
     .jackpotKey = "CaribbeanBlackjack",
     .jackpotRule = "Based on first “4 Player’s Cards” & dealer's face up card"},
    {.type = BONUS_SIX,
     .name = "Bonus Six",
     .scene = SceneName::BonusSix,
     .analyticsName = "BonusSix",
     .jackpotKey = "BonusSix",
     .results = {"WRB", "LR", ""},
     .jackpotRule = "Based on first 5 cards",
     .jackpotStakes = "the ante and with each card bet"},
    {.type = STUD5, .name = "Five Card Stud", .scene = SceneName::Stud5, .analyticsName = "Stud5", .adsInterval = 144},
    {.type = OMAHA_POKER,
     .name = "Omaha Poker",
     .scene = SceneName::OmahaPoker,
     .analyticsName = "OmahaPoker",
     .cloudKey = "OmahaPoker",
     .adsInterval = 170},
    {.type = RED_DOG,
     .name = "Red Dog",
     .scene = SceneName::RedDog,
     .analyticsName = "RedDog",
     .results = {"WRB", "LR", "RD"}},
    {.type = BOSTON_5, .name = "TexasHoldem", .reporter = FOUR_CARD_POKER},
    {.type = ALL_IN_ONE_2, .name = "TexasHoldem", .reporter = FOUR_CARD_POKER},
    {.type = VIDEO_POKER,
     .name = "Video Poker",
     .scene = SceneName::VideoPoker,
     .analyticsName = "VideoPoker",
     .cloudKey = "VideoPoker"},
    {.type = ULTIMATE_TEXAS_HOLDEM,
     .name = "Ultimate Poker",
     .oneGameName = "Ultimate Texas Holdem",
     .scene = SceneName::UltimateTexasHoldem,
     .analyticsName = "ultimateTexasHoldem",
     .cloudKey = "UltimateTexasHoldem",
     .jackpotKey = "UltimateTexasHoldem",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Two Hole Cards” & “First Three Community Cards (Flop)”",
     .showHandKey = PlayerPrefKey::UltimateTexasHoldemShowHandOption,
     .hintKey = PlayerPrefKey::UltimateTexasHoldemTrainModeOption},
    {.type = HIGH_CARD_FLUSH,
     .name = "High Card Flush",
     .scene = SceneName::HighCardFlush,
     .analyticsName = "highCardFlush",
     .cloudKey = "HighCardFlush",
     .results = {"WB", "L", "D"}},
    {.type = LUCKY_LADY_BLACKJACK,
     .name = "Lucky Lady Blackjack",
     .scene = SceneName::LuckyLadyBlackjack,
     .analyticsName = "LuckyLadyBlackjack",
     .jackpotKey = "LuckyLadyBlackjack",
     .results = {"WBR", "LR", "RD"},
     .jackpotRule = "Based on the aces in one of your hands",
     .jackpotStakes = "each round, and with each split"},
    {.type = BLACKJACK_TRAINER,
     .name = "Blackjack Trainer",
     .scene = SceneName::BlackjackTrainer,
     .reporter = FOUR_CARD_POKER,
     .analyticsName = "BlackjackTrainer"},
    {.type = THREE_CARD_BLACKJACK,
     .name = "Three Card Blackjack",
     .scene = SceneName::ThreeCardBlackjack,
     .results = {"WBR", "LR", "RD"}},
    {.type = CRAZY_FOUR,
     .name = "Crazy Four",
     .scene = SceneName::CrazyFourPoker,
     .analyticsName = "CrazyFour",
     .cloudKey = "CrazyFour",
     .jackpotKey = "CrazyFour",
     .results = {"WBR", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Five Cards”"},
    {.type = POKER_WAR,
     .name = "Poker War",
     .scene = SceneName::PokerWar,
     .analyticsName = "PokerWar",
     .results = {"WR", "LR", "RD"}},
    {.type = RUVELLE,
     .name = "Roulette Poker",
     .scene = SceneName::Ruvelle,
     .analyticsName = "Ruvelle",
     .cloudKey = "Ruvelle",
     .jackpotKey = "Ruvelle",
     .jackpotRule = "Based on player's 5 cards"},
    {.type = CRISS_CROSS_POKER,
     .name = "Criss Cross Poker",
     .scene = SceneName::CrissCrossPoker,
     .analyticsName = "CrissCrossPoker"},
    {.type = FOUR_CARD_POKER,
     .name = "Four Card Poker",
     .scene = SceneName::FourCardPoker,
     .analyticsName = "FourCardPoker",
     .jackpotKey = "Kavari",
     .results = {"", "LR", "RD"},
     .jackpotRule = "Based on “Player’s Five Cards”"},
    {.type = NINE_CARD_FORTUNE_FLUSH, .name = "Nine Card Fortune Flush", .scene = SceneName::NineCardFortuneFlush},
    {.type = THREE_CARD_RUMMY,
     .name = "Three Card Rummy",
     .scene = SceneName::ThreeCardRummy,
     .results = {"W", "L", "D"}},
    {.type = FLUSH_RUSH, .name = "Flush Rush", .reporter = MIS_STUD},
};

static constexpr GameType kReported[] = {BACCARAT,
                                         BAN_LUCK,
                                         BLACKJACK,
                                         CARIBEAN_POKER,
                                         HIGH_LOW,
                                         LET_IT_RIDE,
                                         MIS_STUD,
                                         KAVARI,
                                         SICBO,
                                         SPANISH21,
                                         STUD5,
                                         TEXAS_HOLDEM,
                                         THREE_CARD_POKER,
                                         HORSE_RACE,
                                         VIDEO_POKER,
                                         ULTIMATE_TEXAS_HOLDEM,
                                         HIGH_CARD_FLUSH,
                                         CARIBBEAN_BLACKJACK,
                                         RED_DOG,
                                         THREE_CARD_HOLDEM,
                                         LUCKY_LADY_BLACKJACK,
                                         WAR,
                                         BONUS_SIX,
                                         THREE_CARD_BLACKJACK,
                                         CRAZY_FOUR,
                                         POKER_WAR,
                                         NINE_CARD_FORTUNE_FLUSH,
                                         RUVELLE,
                                         FOUR_CARD_POKER};

static_assert([] {
  for (size_t i = 0; i < std::size(kGames); ++i) {
    if (static_cast<size_t>(kGames[i].type) != i) return false;
  }
  return true;
}());

std::span<const GameInfo> GameCatalogue::All() {
  return kGames;
}

std::span<const GameType> GameCatalogue::Reported() {
  return kReported;
}

const GameInfo& GameCatalogue::Of(GameType type) {
  const auto index = static_cast<size_t>(type);
  return kGames[index < std::size(kGames) ? index : 0];
}

const GameInfo& GameCatalogue::Current() {
  return Of(Utility::GetCurrentGameType());
}

bool Utility::IsAllInOneApp() {
  return !Edition::IsIsolate;
}

bool Utility::IsBaccaratIsolate() {
  return Edition::IsIsolate && GetCurrentGameType() == BACCARAT;
}

GameType Utility::GetCurrentGameType() {
  const std::string scene = Edition::ActiveScene ? Edition::ActiveScene() : "";
  for (const GameInfo& game : kGames) {
    if (game.HasScene() && scene == game.scene) return game.type;
  }
  return CARIBEAN_POKER;
}

std::string Utility::GetGameSceneNameFromGameType(GameType gameType) {
  const GameInfo& game = GameCatalogue::Of(gameType);
  return game.HasScene() ? game.scene : SceneName::TexasHoldem;
}

std::string Utility::GetGameNameFromGameType(GameType gameType) {
  const GameInfo& game = GameCatalogue::Of(gameType);
  return IsAllInOneApp() ? game.name : game.oneGameName;
}

std::string Utility::GetAppNameFromGameType(GameType gameType) {
  return GetGameNameFromGameType(gameType);
}

std::string Utility::GetGameName() {
  return GetGameNameFromGameType(GetCurrentGameType());
}
