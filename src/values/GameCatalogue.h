// All that tells the games apart outside their own folders: one row a game. What a new feature needs to know of each
// game becomes a column here. The game that is running is known by the name of the active scene alone.
#pragma once

#include <functional>
#include <span>
#include <string>

enum class GameType {
  ALL_IN_ONE = 0,
  KAVARI = 1,
  CARIBEAN_POKER = 2,
  BLACKJACK = 3,
  BAN_LUCK = 4,
  TEXAS_HOLDEM = 5,
  SICBO = 6,
  BACCARAT = 7,
  PAI_GOW_POKER = 8,
  THREE_CARD_POKER = 9,
  THREE_CARD_HOLDEM = 10,
  HIGH_LOW = 11,
  HORSE_RACE = 12,
  LET_IT_RIDE = 13,
  WAR = 14,
  MIS_STUD = 15,
  SPANISH21 = 16,
  CARIBBEAN_BLACKJACK = 17,
  BONUS_SIX = 18,
  STUD5 = 19,
  OMAHA_POKER = 20,
  RED_DOG = 21,
  BOSTON_5 = 22,
  ALL_IN_ONE_2 = 23,
  VIDEO_POKER = 24,
  ULTIMATE_TEXAS_HOLDEM = 25,
  HIGH_CARD_FLUSH = 26,
  LUCKY_LADY_BLACKJACK = 27,
  BLACKJACK_TRAINER = 28,
  THREE_CARD_BLACKJACK = 29,
  CRAZY_FOUR = 30,
  POKER_WAR = 31,
  RUVELLE = 32,
  CRISS_CROSS_POKER = 33,
  FOUR_CARD_POKER = 34,
  NINE_CARD_FORTUNE_FLUSH = 35,
  THREE_CARD_RUMMY = 36,
  FLUSH_RUSH = 37,
};

struct GameInfo {
  GameType type;
  // Shown, and part of the player's saved data: never to be changed.
  const char* name;
  const char* oneGameName = name;  // in a one-game edition
  const char* scene = "";          // none: played at the Texas Hold'em table
  GameType reporter = type;        // the game that its statistics are counted for
  const char* analyticsName = "CaribbeanStud";
  const char* cloudKey = "Blackjack";  // of its settings in the cloud
  const char* jackpotKey = "";         // of its jackpot in the cloud
  int adsInterval = 145;               // seconds between two advertisements
  // What the banner of each result adds to the game's record, in this order: W a win, L a loss, D a draw, R a round, B
  // the biggest win if it is one. Games without it count elsewhere.
  struct Results {
    const char *win = "", *lose = "", *draw = "";
  } results{};
  const char* jackpotRule = "";              // on which cards the jackpot looks
  const char* jackpotStakes = "each round";  // what takes its stake
  // Where some games keep an option; none: where all others do.
  const char *showHandKey = "", *hintKey = "", *threeCardKey = "";

  bool HasScene() const { return *scene != 0; }
};

class GameCatalogue {
 public:
  // The rows in the order of their types.
  static std::span<const GameInfo> All();
  // An unknown type has the row of ALL_IN_ONE.
  static const GameInfo& Of(GameType type);
  static const GameInfo& Current();

  // The games whose statistics the charts over all games show, in their order.
  static std::span<const GameType> Reported();
};

class Edition {
 public:
  // One game alone, not the whole collection. The one-game entry scene sets it.
  static inline bool IsIsolate = false;
  // Tells the name of the active scene; set by the application.
  static inline std::function<std::string()> ActiveScene;
};

namespace Utility {

bool IsAllInOneApp();
bool IsBaccaratIsolate();

// CARIBEAN_POKER in a scene that is no game's.
GameType GetCurrentGameType();
std::string GetGameSceneNameFromGameType(GameType gameType);
std::string GetGameNameFromGameType(GameType gameType);
std::string GetAppNameFromGameType(GameType gameType);
// The name of the running game: the prefix of most of its keys in the player's store.
std::string GetGameName();

}  // namespace Utility
