/*
 * Holds one constant row per game and answers questions about games from it. The rows are checked
 * and completed while compiling, after which a game's type is also its index, and Of relies on
 * that. The Utility functions first find a row, either from a given type through Of or from the
 * active scene through GetCurrentGameType, and then pick the field that fits the edition. Nothing
 * here changes at run time except the active scene and whatever the edition reports, so no result
 * about the current game should be kept across a change of scene.
 */
#include "values/GameCatalogue.h"

#include "values/PlayerPrefKey.h"
#include "values/SceneName.h"

using enum GameType;
using enum GameShelf;

// In the order of their types. Keys of what is saved are never changed.
static constexpr GameInfo kRows[] = {
    {.type = ALL_IN_ONE, .name = "TexasHoldem", .reporter = FOUR_CARD_POKER},
    {.type = KAVARI,
     .name = "Texas Hold'em Bonus",
     .shortName = "Hold'em Bonus",
     .scene = SceneName::Kavari,
     .tile = "green fan star as ks",
     .place = {Poker, 4},
     .record = "StatReportPokerKVR",
     .cloudKey = "Kavari",
     .jackpotKey = "Kavari",
     .adsInterval = 155,
     .results = {"WRB", "LR", "DR", "FLR"},
     .page = {.hasBestHand = true},
     .jackpotRule = "Based on your hole cards and the flop"},
    {.type = CARIBEAN_POKER,
     .name = "Caribbean Stud",
     .scene = SceneName::StudPoker,
     .tile = "teal fan palm kd kc 7s 4h 2c",
     .place = {Poker, 8},
     .record = "StatReportCaribeanStud",
     .analyticsName = "CaribbeanStud",
     .cloudKey = "CaribbeanStud",
     .jackpotKey = "CaribbeanStud",
     .results = {"WRB", "LR", "RD", "FLR"},
     .page = {.hasBestHand = true},
     .jackpotRule = "Based on your five cards"},
    {.type = BLACKJACK,
     .name = "Blackjack",
     .scene = SceneName::BlackJack,
     .tile = "green fan 21 as jh",
     .place = {Blackjack, 1},
     .record = "StatReportBlackjack",
     .analyticsName = "Blackjack",
     .jackpotKey = "Blackjack",
     .results = {"WRB", "LR", "RD"},
     .jackpotRule = "Based on the aces in one of your hands",
     .jackpotStakes = "each round, and with each split"},
    {.type = BAN_LUCK,
     .name = "Chinese Blackjack",
     .scene = SceneName::BanLuck,
     .tile = "red fan coin ah ad",
     .place = {Blackjack, 4},
     .record = "StatReportBanBan",
     .cloudKey = "BanLuck",
     .results = {"WRB", "LR", ""},
     .page = {.push = ""}},
    {.type = TEXAS_HOLDEM,
     .name = "Texas Hold'em",
     .scene = SceneName::TexasHoldem,
     .tile = "blue fan chips qs qh",
     .place = {Poker, 1},
     .cloudKey = "TexasHoldem",
     .adsInterval = 160,
     .results = {.fold = "F"},
     .page = {.push = "", .hasFolds = false, .hasBestHand = true}},
    {.type = SICBO,
     .name = "Sicbo",
     .title = "Sic Bo",
     .scene = SceneName::Sicbo,
     .tile = "red dice - 5 3 6",
     .place = {Other, 2},
     .adsInterval = 130},
    {.type = BACCARAT,
     .name = "Baccarat",
     .scene = SceneName::Baccarat,
     .tile = "burgundy row 9 4s 5h",
     .place = {Other, 1},
     .cloudKey = "Baccarat",
     .results = {"WRB", "LR", "RD"},
     .page = {.push = "Ties"}},
    {.type = PAI_GOW_POKER,
     .name = "Pai Gow Poker",
     .scene = SceneName::PaiGowPoker,
     .tile = "red paigow - kh kd 9s 9c 5d as qs",
     .place = {Poker, 12},
     .analyticsName = "PaiGow",
     .results = {"WRB", "LR", "DR"}},
    {.type = THREE_CARD_POKER,
     .name = "Three Card Poker",
     .scene = SceneName::ThreeCardPoker,
     .tile = "green fan 3 js qs ks",
     .place = {Poker, 6},
     .record = "StatReporterThreeCardPoker",
     .cloudKey = "ThreeCardPoker",
     .jackpotKey = "Kavari",
     .results = {"WRB", "LR", "RD", "FR"},
     .jackpotRule = "Based on your three cards and the dealer's first two"},
    {.type = THREE_CARD_HOLDEM,
     .name = "Three Card Holdem",
     .title = "Three Card Hold'em",
     .scene = SceneName::ThreeCardHoldem,
     .tile = "olive fan chips 8c 9c tc",
     .place = {Poker, 5},
     .jackpotKey = "Kavari",
     .results = {"WRB", "LR", "RD", "FR"},
     .jackpotRule = "Based on your hole cards and the three on the table"},
    {.type = HIGH_LOW,
     .name = "Casino Hi-Lo",
     .scene = SceneName::HiLo,
     .tile = "purple fan up-down 7d",
     .place = {Other, 3},
     .record = "StatReporterHighLow",
     .analyticsName = "HighLow",
     .cloudKey = "HighLow",
     .results = {"B", "LR", ""},
     .page = {.push = ""}},
    {.type = HORSE_RACE,
     .name = "Horse Race",
     .scene = SceneName::HorseRace,
     .tile = "olive suits horse s h c d",
     .place = {Other, 6},
     .record = "StatReporterHorseRace",
     .results = {"WRB", "", ""},
     .page = {.push = ""}},
    {.type = LET_IT_RIDE,
     .name = "Let'em Ride",
     .title = "Let 'Em Ride",
     .scene = SceneName::LetItRide,
     .tile = "orange row up ts td .",
     .place = {Poker, 10},
     .record = "StatReporterLetItRide",
     .cloudKey = "LetItRide",
     .jackpotKey = "LetItRide",
     .results = {"WRB", "LR", ""},
     .page = {.push = ""},
     .jackpotRule = "Based on your five cards"},
    {.type = WAR,
     .name = "Casino War",
     .scene = SceneName::CasinoWar,
     .tile = "black fan swords ks 6d",
     .place = {Other, 4},
     .results = {"WR", "LR", ""},
     .page = {.push = ""}},
    {.type = MIS_STUD,
     .name = "Mississippi Stud",
     .scene = SceneName::MisStud,
     .tile = "navy fan wheel jc js . . .",
     .place = {Poker, 9},
     .analyticsName = "MississippiStud",
     .cloudKey = "MisStud",
     .jackpotKey = "MisStud",
     .results = {"WRB", "LR", "RD", "FLR"},
     .page = {.hasBestHand = true},
     .jackpotRule = "Based on your five cards, even after a fold",
     .threeCardKey = PlayerPrefKey::MisStudThreeCardOption},
    {.type = SPANISH21,
     .name = "Spanish 21",
     .scene = SceneName::Spanish21,
     .tile = "orange fan sun 6s 7s 8s",
     .place = {Blackjack, 2},
     .cloudKey = "Spanih21",
     .jackpotKey = "Spanih21",
     .jackpotRule = "Based on the aces in one of your hands",
     .jackpotStakes = "each round, and with each split"},
    {.type = CARIBBEAN_BLACKJACK,
     .name = "Caribbean Blackjack",
     .scene = SceneName::CaribbeanBlackjack,
     .tile = "teal fan palm ad kd",
     .place = {Blackjack, 3},
     .cloudKey = "CaribbeanBlackjack",
     .jackpotKey = "CaribbeanBlackjack",
     .page = {.push = ""},
     .jackpotRule = "Based on your first four cards and the dealer's up card"},
    {.type = BONUS_SIX,
     .name = "Bonus Six",
     .scene = SceneName::BonusSix,
     .tile = "purple fan 6 9h th jh qh kh ah",
     .place = {Poker, 19},
     .record = "StatReporterBonusSix",
     .jackpotKey = "BonusSix",
     .results = {"WRB", "LR", "", "FLR"},
     .page = {.push = "", .hasBestHand = true},
     .jackpotRule = "Based on your first five cards",
     .jackpotStakes = "the ante and with each card bet"},
    {.type = STUD5,
     .name = "Five Card Stud",
     .scene = SceneName::Stud5,
     .tile = "navy row 5 . 9c 9s",
     .place = {Poker, 3},
     .adsInterval = 144,
     .results = {.fold = "F"},
     .page = {.hasFolds = false, .hasBestHand = true}},
    {.type = OMAHA_POKER,
     .name = "Omaha Poker",
     .scene = SceneName::OmahaPoker,
     .tile = "teal fan chips as kd ks ad",
     .place = {Poker, 2},
     .cloudKey = "OmahaPoker",
     .adsInterval = 170,
     .results = {.fold = "F"},
     .page = {.push = "", .hasFolds = false, .hasBestHand = true}},
    {.type = RED_DOG,
     .name = "Red Dog",
     .scene = SceneName::RedDog,
     .tile = "red gap paw 5c jd",
     .place = {Other, 5},
     .record = "StatReporterRedDog",
     .results = {"WRB", "LR", "RD"}},
    {.type = BOSTON_5, .name = "TexasHoldem", .reporter = FOUR_CARD_POKER},
    {.type = ALL_IN_ONE_2, .name = "TexasHoldem", .reporter = FOUR_CARD_POKER},
    {.type = VIDEO_POKER,
     .name = "Video Poker",
     .scene = SceneName::VideoPoker,
     .tile = "blue screen - tc jc qc kc ac",
     .place = {Poker, 11},
     .record = "StatReporterVideoPoker",
     .cloudKey = "VideoPoker",
     .page = {.push = ""}},
    {.type = ULTIMATE_TEXAS_HOLDEM,
     .name = "Ultimate Poker",
     .title = "Ultimate Texas Hold'em",
     .shortName = "Ultimate Poker",
     .oneGameName = "Ultimate Texas Holdem",
     .scene = SceneName::UltimateTexasHoldem,
     .tile = "burgundy fan crown ac kc",
     .place = {Poker, GameInfo::kLast},
     .analyticsName = "ultimateTexasHoldem",
     .cloudKey = "UltimateTexasHoldem",
     .jackpotKey = "UltimateTexasHoldem",
     .results = {"WRB", "LR", "RD", "FLR"},
     .page = {.hasBestHand = true},
     .jackpotRule = "Based on your hole cards and the flop",
     .showHandKey = PlayerPrefKey::UltimateTexasHoldemShowHandOption,
     .hintKey = PlayerPrefKey::UltimateTexasHoldemTrainModeOption},
    {.type = HIGH_CARD_FLUSH,
     .name = "High Card Flush",
     .scene = SceneName::HighCardFlush,
     .tile = "blue fan heart 3h 6h 8h jh ah",
     .place = {Poker, 15},
     .analyticsName = "highCardFlush",
     .cloudKey = "HighCardFlush",
     .results = {"WB", "L", "D", "F"}},
    {.type = LUCKY_LADY_BLACKJACK,
     .name = "Lucky Lady Blackjack",
     .scene = SceneName::LuckyLadyBlackjack,
     .tile = "burgundy fan 20 qh qh",
     .place = {Blackjack, 6},
     .jackpotKey = "LuckyLadyBlackjack",
     .results = {"WBR", "LR", "RD"},
     .jackpotRule = "Based on the aces in one of your hands",
     .jackpotStakes = "each round, and with each split"},
    {.type = BLACKJACK_TRAINER,
     .name = "Blackjack Trainer",
     .scene = SceneName::BlackjackTrainer,
     .tile = "navy fan bulb as 7d",
     .place = {Blackjack, 7},
     .page = {.rounds = ""}},
    {.type = THREE_CARD_BLACKJACK,
     .name = "Three Card Blackjack",
     .scene = SceneName::ThreeCardBlackjack,
     .tile = "black fan 3 ac 5d 5s",
     .place = {Blackjack, 5},
     .analyticsName = "CaribbeanStud",
     .results = {"WBR", "LR", "RD", "F"}},
    {.type = CRAZY_FOUR,
     .name = "Crazy Four",
     .scene = SceneName::CrazyFourPoker,
     .tile = "orange fan lightning 8s 8h 8c 8d",
     .place = {Poker, 13},
     .record = "StatReportCrazyFour",
     .analyticsName = "CrazyFour",
     .cloudKey = "CrazyFour",
     .jackpotKey = "CrazyFour",
     .results = {"WBR", "LR", "RD", "FLR"},
     .jackpotRule = "Based on your five cards"},
    {.type = POKER_WAR,
     .name = "Poker War",
     .scene = SceneName::PokerWar,
     .tile = "olive fan swords ah kh qh",
     .place = {Poker, 14},
     .results = {"WR", "LR", "RD"}},
    {.type = RUVELLE,
     .name = "Roulette Poker",
     .scene = SceneName::Ruvelle,
     .tile = "red roulette -",
     .place = {Poker, 20},
     .cloudKey = "Ruvelle",
     .jackpotKey = "Ruvelle",
     .page = {.rounds = "Bets", .push = ""},
     .jackpotRule = "Based on your five cards"},
    {.type = CRISS_CROSS_POKER,
     .name = "Criss Cross Poker",
     .scene = SceneName::CrissCrossPoker,
     .tile = "purple cross - td js qh kc 9d",
     .place = {Poker, 17},
     .record = "StatReportCrissCross",
     .results = {.fold = "FR"}},
    {.type = FOUR_CARD_POKER,
     .name = "Four Card Poker",
     .scene = SceneName::FourCardPoker,
     .tile = "black fan 4 as ah ac ad",
     .place = {Poker, 7},
     .jackpotKey = "Kavari",
     .results = {"", "LR", "RD", "FR"},
     .page = {.hasBestHand = true},
     .jackpotRule = "Based on your five cards"},
    {.type = NINE_CARD_FORTUNE_FLUSH,
     .name = "Nine Card Fortune Flush",
     .shortName = "Nine Card Flush",
     .scene = SceneName::NineCardFortuneFlush,
     .tile = "teal grid 9 2d 5d 7d 8d td jd . . .",
     .place = {Poker, 16},
     .analyticsName = "CaribbeanStud",
     .results = {.fold = "F"}},
    {.type = THREE_CARD_RUMMY,
     .name = "Three Card Rummy",
     .scene = SceneName::ThreeCardRummy,
     .tile = "green fan equal 3h 4h 5h",
     .place = {Poker, 18},
     .record = "StatReporterThreeCardRummy",
     .analyticsName = "CaribbeanStud",
     .results = {"WR", "LR", "DR", "FR"}},
    {.type = FLUSH_RUSH,
     .name = "Flush Rush",
     .reporter = MIS_STUD,
     .jackpotKey = "MisStud",
     .jackpotRule = "Based on your seven cards, even after a fold"},
};

// Numbers the rows that have no type, and refuses what would be missed only later.
static constexpr auto kGames = [] {
  // A copy to work on, since kRows itself is constant. The lambda runs while compiling, so the
  // finished table costs nothing at start and can be used by other code before main.
  auto games = std::to_array(kRows);
  for (size_t i = 0; i < games.size(); ++i) {
    GameInfo& game = games[i];
    const auto place = static_cast<GameType>(i);
    // A row that leaves its type open takes the one that belongs to its index. A row that names
    // its type keeps it and must pass the test below.
    if (game.type == GameInfo::kByPlace) game.type = place;
    // Such a row reports as itself. FLUSH_RUSH names MIS_STUD and ALL_IN_ONE names
    // FOUR_CARD_POKER, so those two keep what they name.
    if (game.reporter == GameInfo::kByPlace) game.reporter = place;
    // Reaching a throw during constant evaluation stops the build, so a wrong table never runs.
    // KAVARI has to be row 1, for example; a row put in before it without a matching new type
    // would shift it to 2 and end here.
    if (game.type != place) throw "A row stands where its type doesn't";
    // Rows without a scene, such as BOSTON_5, may leave both out because On never lists them. For
    // the others a missing shelf would hide the game from every shelf without any error.
    if (game.HasScene() && (game.place.shelf == GameShelf::None || !*game.tile))
      throw "A table needs a place and a tile";
  }
  return games;
}();

// The view points into the static table, so it stays valid for the whole run and nobody has to
// free it. Its index is the game's type. It also holds the rows without a scene, so a caller who
// wants to open a table must test HasScene or use On.
std::span<const GameInfo> GameCatalogue::All() {
  return kGames;
}

// Returns a new list on each call, which the caller may change freely. The pointers in it lead to
// the constant table and don't expire. A shelf without games gives an empty list.
std::vector<const GameInfo*> GameCatalogue::On(GameShelf shelf) {
  std::vector<const GameInfo*> games;
  for (const GameInfo& game : kGames) {
    // Passing over rows without a scene keeps entries that can't be opened off the shelf. Since a
    // row with a scene can't be on GameShelf::None, asking for that shelf finds nothing.
    if (game.HasScene() && game.place.shelf == shelf) games.push_back(&game);
  }
  // Sorts by the order within the shelf, smallest first. BAN_LUCK is the second Blackjack row in
  // the table but has order 4, so it comes fourth, after SPANISH21 and CARIBBEAN_BLACKJACK. Being
  // stable, the sort leaves games of equal order in the order of their types.
  std::ranges::stable_sort(games, {}, [](const GameInfo* game) { return game->place.order; });
  return games;
}

// Looks the row up by index, without a search, and always has a row to return, so callers needn't
// test for a missing one.
const GameInfo& GameCatalogue::Of(GameType type) {
  const auto index = static_cast<size_t>(type);
  // The table has 38 rows, so FLUSH_RUSH at 37 is the last valid type. A 38 read from old or
  // damaged data gives row 0, ALL_IN_ONE, and a negative value does too, because it becomes a huge
  // number as size_t.
  return kGames[index < kGames.size() ? index : 0];
}

// Searches the scene anew on each call. Where no table is open this is the row of CARIBEAN_POKER,
// so it can't serve as a test for being at a table.
const GameInfo& GameCatalogue::Current() {
  return Of(Utility::GetCurrentGameType());
}

// The exact opposite of the isolated edition. GetGameNameFromGameType uses it to choose between a
// game's two names.
bool Utility::IsAllInOneApp() {
  return !Edition::IsIsolate;
}

// Depends on the scene as well as on the edition: even in an isolated app it is false until the
// scene of BACCARAT is the active one. In the all-in-one app the scene isn't looked up at all.
bool Utility::IsBaccaratIsolate() {
  return Edition::IsIsolate && GetCurrentGameType() == BACCARAT;
}

// Finds the game whose scene is active by comparing names along the table. The comparison heeds
// case and needs the whole name to match.
GameType Utility::GetCurrentGameType() {
  // The hook may not be set, for example before the engine has started, and calling it then would
  // fail. The name stays empty in that case.
  const std::string scene = Edition::ActiveScene ? Edition::ActiveScene() : "";
  for (const GameInfo& game : kGames) {
    // The first match wins, so two rows must not share a scene: the later one would never be
    // found. HasScene comes first so that a row without a scene is never compared.
    if (game.HasScene() && scene == game.scene) return game.type;
  }
  // The fallback when no scene matches. It differs from the one in Of, which is ALL_IN_ONE, and
  // unlike that row it has a scene, a record and a jackpot of its own.
  return CARIBEAN_POKER;
}

// Gives a scene that can be loaded for any type, even one that has no table or is out of range.
std::string Utility::GetGameSceneNameFromGameType(GameType gameType) {
  const GameInfo& game = GameCatalogue::Of(gameType);
  // BOSTON_5 has no scene and so leads to TexasHoldem. An unknown type ends there too, since Of
  // turns it into ALL_IN_ONE, which has none either.
  return game.HasScene() ? game.scene : SceneName::TexasHoldem;
}

// The name depends on the edition, so it suits display but not a key for saved data; the rows have
// separate keys for that.
std::string Utility::GetGameNameFromGameType(GameType gameType) {
  const GameInfo& game = GameCatalogue::Of(gameType);
  // ULTIMATE_TEXAS_HOLDEM is "Ultimate Poker" in the all-in-one app and "Ultimate Texas Holdem" in
  // its own.
  return IsAllInOneApp() ? game.name : game.oneGameName;
}

// The app is called what the game is called, so a change to the naming rule in
// GetGameNameFromGameType reaches both.
std::string Utility::GetAppNameFromGameType(GameType gameType) {
  return GetGameNameFromGameType(gameType);
}

// Unlike the name, the title is the same in both editions. SICBO has the name "Sicbo" and the
// title "Sic Bo", so the two can't be exchanged where texts are compared.
std::string Utility::GetGameTitle(GameType gameType) {
  return GameCatalogue::Of(gameType).title;
}

// Follows the active scene. With no table open, the all-in-one app gets "Caribbean Stud", from the
// fallback of GetCurrentGameType.
std::string Utility::GetGameName() {
  return GetGameNameFromGameType(GetCurrentGameType());
}
