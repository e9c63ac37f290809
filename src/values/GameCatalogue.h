// All that tells the games apart outside their own folders: one row a game, which makes a new one known everywhere.
// What a new feature needs to know of each game becomes a column here. The game that is running is known by the name of
// the active scene alone.
#pragma once

#include <functional>
#include <span>
#include <string>
#include <vector>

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

// Where a game stands in the chooser and in every other list of games.
enum class GameShelf { None, Poker, Blackjack, Other };

struct GameInfo {
  static constexpr GameType kByPlace{-1};
  static constexpr int kNext = 99, kLast = 100;

  // A new game needs none: its number is its place in the catalogue. One that others ask for by name has it above.
  GameType type = kByPlace;
  // Part of the player's saved data: never to be changed. Players read the title.
  const char* name;
  const char* title = name;
  const char* shortName = title;   // on tiles
  const char* oneGameName = name;  // in the saved data of a one-game edition
  const char* scene = "";          // none: played at the Texas Hold'em table
  // Its picture: the felt, how the cards lie, the mark or "-", the cards. tools/art/games.py reads and draws it.
  const char* tile = "";
  struct Place {
    GameShelf shelf = GameShelf::None;
    int order = kNext;  // no two neighbours share a felt
  } place{};
  GameType reporter = type;  // the game that its statistics are counted for
  const char* record = "";   // begins their keys in the player's store; none: "StatReport" and the scene's name
  const char* analyticsName = scene;
  const char* cloudKey = "Blackjack";  // of its settings in the cloud
  const char* jackpotKey = "";         // of its jackpot in the cloud
  int adsInterval = 145;               // seconds between two advertisements
  // What the banner of each result adds to the game's record, in this order: W a win, L a loss, D a draw, F a fold, R a
  // round, B the biggest win if it is one. Games without it count elsewhere. A fold has no banner: see BookFold.
  struct Results {
    const char *win = "", *lose = "", *draw = "", *fold = "";
  } results{};
  // What its page of statistics tells beside rounds, wins and losses.
  struct Page {
    const char* rounds = "Hands";  // none: it has no rounds to win, and tells only what its record adds
    const char* push = "Pushes";   // what draws are called; none: there is none
    bool hasFolds = true;          // where folds are booked
    bool hasBestHand = false;
  } page{};
  const char* jackpotRule = "";              // on which cards the jackpot looks
  const char* jackpotStakes = "each round";  // what takes its stake
  // Where some games keep an option; none: where all others do.
  const char *showHandKey = "", *hintKey = "", *threeCardKey = "";

  constexpr bool HasScene() const { return *scene != 0; }
};

class GameCatalogue {
 public:
  // The game that the news tell of, and that is marked as new.
  static constexpr GameType kNewest = GameType::NINE_CARD_FORTUNE_FLUSH;

  // The rows in the order of their types.
  static std::span<const GameInfo> All();
  // The games of a shelf, as they stand there.
  static std::vector<const GameInfo*> On(GameShelf shelf);
  // An unknown type has the row of ALL_IN_ONE.
  static const GameInfo& Of(GameType type);
  static const GameInfo& Current();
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
// The name as players read it.
std::string GetGameTitle(GameType gameType = GetCurrentGameType());

}  // namespace Utility
