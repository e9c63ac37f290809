#include "stats/chooser/ChangeGamePanelController.h"

#include <span>

#include "app/net/Links.h"
#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"
#include "app/start/MySceneManager.h"
#include "app/start/RunningTable.h"
#include "engine/view/Application.h"
#include "engine/view/Build.h"
#include "stats/chooser/ChangeGAmePanelGameIcon.h"

using enum GameType;

namespace {
struct Game {
  GameType type;
  const char* name;  // short enough for a tile
};
// No two neighbours share a felt. The one that may be hidden is the last of its block, so that nothing else moves.
constexpr Game kPoker[] = {
    {TEXAS_HOLDEM, "Texas\nHold'em"},
    {OMAHA_POKER, "Omaha\nPoker"},
    {STUD5, "Five Card\nStud"},
    {KAVARI, "Hold'em\nBonus"},
    {THREE_CARD_HOLDEM, "Three Card\nHold'em"},
    {THREE_CARD_POKER, "Three Card\nPoker"},
    {FOUR_CARD_POKER, "Four Card\nPoker"},
    {CARIBEAN_POKER, "Caribbean\nStud"},
    {MIS_STUD, "Mississippi\nStud"},
    {LET_IT_RIDE, "Let'em\nRide"},
    {VIDEO_POKER, "Video\nPoker"},
    {PAI_GOW_POKER, "Pai Gow\nPoker"},
    {CRAZY_FOUR, "Crazy\nFour"},
    {POKER_WAR, "Poker\nWar"},
    {HIGH_CARD_FLUSH, "High Card\nFlush"},
    {NINE_CARD_FORTUNE_FLUSH, "Nine Card\nFlush"},
    {CRISS_CROSS_POKER, "Criss Cross\nPoker"},
    {THREE_CARD_RUMMY, "Three Card\nRummy"},
    {BONUS_SIX, "Bonus\nSix"},
    {RUVELLE, "Roulette\nPoker"},
    {ULTIMATE_TEXAS_HOLDEM, "Ultimate\nPoker"},
};
constexpr Game kBlackjack[] = {
    {BLACKJACK, "Blackjack"},
    {SPANISH21, "Spanish 21"},
    {CARIBBEAN_BLACKJACK, "Caribbean\nBlackjack"},
    {BAN_LUCK, "Chinese\nBlackjack"},
    {THREE_CARD_BLACKJACK, "Three Card\nBlackjack"},
    {LUCKY_LADY_BLACKJACK, "Lucky Lady\nBlackjack"},
    {BLACKJACK_TRAINER, "Blackjack\nTrainer"},
};
constexpr Game kOther[] = {
    {BACCARAT, "Baccarat"}, {SICBO, "Sicbo"},     {HIGH_LOW, "Casino\nHi-Lo"},
    {WAR, "Casino\nWar"},   {RED_DOG, "Red Dog"}, {HORSE_RACE, "Horse\nRace"},
};
constexpr std::span<const Game> kPages[] = {kPoker, kBlackjack, kOther};
constexpr GameType kNewest = NINE_CARD_FORTUNE_FLUSH;  // which the news tell of, too

constexpr float kHead = 116;  // of the panel, for tabs and cross

bool IsOffered(GameType game) {
  if (game == ULTIMATE_TEXAS_HOLDEM && !RunningTable::OffersUltimate()) return game == Utility::GetCurrentGameType();
  return World::HasScene(GameCatalogue::Of(game).scene);
}
}  // namespace

struct ChangeGamePanelController::Room {
  Vec2 panel;
  bool isHigh;  // a tablet's screen

  static Room Of(const Application::Area& area) {
    const float width = area.right - area.left, height = area.top - area.bottom;
    return {{std::clamp(width - 24, 1896.0f, 2116.0f), std::max(height - 24, 1056.0f)}, height > 1250};
  }
};

struct ChangeGamePanelController::Tile {
  const Game* game;  // none: a link out of the game
  Vec2 place, size;
};

// All games in seven columns, with the others in a block at the right; on a high screen they are the last row.
std::vector<ChangeGamePanelController::Tile> ChangeGamePanelController::TilesOf(int tab, const Room& room) {
  std::vector<Tile> tiles;
  const float top = room.panel.y / 2 - kHead;
  const auto grid = [&](std::span<const Game> games, int columns, int rows, Vec2 step, Vec2 size) {
    for (int i = 0; i < static_cast<int>(games.size()); ++i) {
      const auto column = static_cast<float>(i % columns), row = static_cast<float>(i / columns);
      const Vec2 middle{0, (top - room.panel.y / 2 + 20) / 2};
      tiles.push_back({&games[static_cast<size_t>(i)],
                       middle + Vec2{(column - static_cast<float>(columns - 1) / 2) * step.x,
                                     (static_cast<float>(rows - 1) / 2 - row) * step.y},
                       size});
    }
  };
  if (tab == 1) return grid(kPoker, 7, 3, {266, 311}, {249, 286}), tiles;
  if (tab == 2) return grid(kBlackjack, 4, 2, {452, 466}, {392, 450}), tiles;
  if (tab == 3) return grid(kOther, 3, 2, {452, 466}, {392, 450}), tiles;

  const Vec2 size = room.isHigh ? Vec2{218, 250} : Vec2{191, 220};
  const float across = room.isHigh ? 264 : 204 + (room.panel.x - 1896) / 9;
  const float down = room.isHigh ? (room.panel.y - kHead - 20) / 5 : 227;
  const float left = room.isHigh ? -3 * across : 120 - room.panel.x / 2;
  const auto rowAt = [&](int row) {
    // Blackjack stands a little apart.
    return top - size.y / 2 + 3 - static_cast<float>(row) * down - (row == 3 && !room.isHigh ? 20 : 0);
  };
  int place = 0;
  for (const std::span<const Game> games : {std::span<const Game>(kPoker), std::span<const Game>(kBlackjack)}) {
    for (const Game& game : games) {
      tiles.push_back({&game, {left + static_cast<float>(place % 7) * across, rowAt(place / 7)}, size});
      ++place;
    }
  }
  for (int i = 0; i < 6; ++i) {
    const Vec2 at = room.isHigh ? Vec2{left + static_cast<float>(i) * across, rowAt(4)}
                                : Vec2{room.panel.x / 2 - 120 - static_cast<float>(1 - i % 2) * across, rowAt(i / 2)};
    tiles.push_back({&kOther[i], at, size});
  }
  const Vec2 half{size.x, size.y / 2 - 4};
  for (int i = 0; i < 2; ++i) {
    const auto down01 = static_cast<float>(i);
    if (room.isHigh) {
      tiles.push_back({nullptr, {left + 6 * across, rowAt(4) + (0.5f - down01) * (half.y + 8)}, half});
    } else {
      tiles.push_back({nullptr, {room.panel.x / 2 - 120 - (1 - down01) * across, rowAt(3)}, size});
    }
  }
  return tiles;
}

void ChangeGamePanelController::Show() {
  SoundManager::PlayButtonTapSound();
  if (_instance) return;
  const auto layout = [](Object* root) { root->Add<ChangeGamePanelController>()->Layout(); };
  Object* root = Utility::CreateInstance(layout, true);
  auto* chooser = root->Get<ChangeGamePanelController>();
  Utility::AnimShow(root, [chooser] { chooser->After(0.1f, [chooser] { chooser->ShowNewGameEffect(); }); });
}

// Once the panel stands: a spark on a moving tile would draw its trail across the screen.
void ChangeGamePanelController::ShowNewGameEffect() {
  _isStanding = true;
  if (_newest) _newest->ShowNewGameEffect();
}

void ChangeGamePanelController::Hide() {
  SoundManager::PlayButtonTapSound();
  Utility::AnimHide(Owner(), [owner = Owner()] { owner->Destroy(); });
}

void ChangeGamePanelController::Layout() {
  _instance = this;
  const Room room = Room::Of(Application::SafeArea());
  Build::Mask(Owner());
  _panel = Build::Panel(Owner(), "", room.panel, [this] { Hide(); });
  const Vec2 tabs{588 - room.panel.x / 2, room.panel.y / 2 - 58};
  ToggleGroup* group = Build::Tabs(_panel, {"ALL", "POKER", "BLACKJACK", "OTHER"}, tabs, 1120, [this](int index) {
    SoundManager::PlayButtonTapSound();
    OnClickTabItems(index);
  });
  const size_t tab = _currentTab > 0 && _currentTab < 4 ? static_cast<size_t>(_currentTab) : 0;
  group->Toggles()[0]->SetSilently(false);
  group->Toggles()[tab]->SetSilently(true);
  ShowPage();
}

void ChangeGamePanelController::OnClickTabItems(int index) {
  _currentTab = index;
  ShowPage();
}

static void AddLink(Object* page, const std::string& name, const std::string& icon, Vec2 place, Vec2 size,
                    std::function<void()> open) {
  Object* tile = Build::Plate(page, place, size, "tiles/quiet")->Owner();
  tile->name = name;
  Build::MakeButton(tile, [open = std::move(open)] {
    SoundManager::PlayButtonTapSound();
    open();
  });
  const bool isLow = size.y < size.x;
  Build::Picture(tile, "icons/" + icon, {0, isLow ? 20.0f : 30.0f}, Vec2{1, 1} * (isLow ? 48.0f : 64.0f))
      ->SetColor(kGold);
  Build::Text(tile, name, {0, isLow ? -32.0f : 36 - size.y / 2}, 28);
}

void ChangeGamePanelController::ShowPage() {
  if (_page) _page->Destroy();
  _page = Build::Group(_panel, {}, "page");
  _newest = nullptr;
  int links = 0;
  for (const Tile& tile : TilesOf(_currentTab, Room::Of(Application::SafeArea()))) {
    if (!tile.game) {
      ++links == 1 ? AddLink(_page, "Message", "message", tile.place, tile.size, Utility::MessageRequest)
                   : AddLink(_page, "Rate", "star", tile.place, tile.size, Utility::Rate);
    } else if (IsOffered(tile.game->type)) {
      auto* icon = ChangeGAmePanelGameIcon::Make(_page, tile.game->type, tile.game->name, tile.place, tile.size);
      if (tile.game->type == kNewest) _newest = icon;
    }
  }
  if (_isStanding) ShowNewGameEffect();
}

void ChangeGamePanelController::Open(GameType game) {
  if (game == Utility::GetCurrentGameType()) return;
  SoundManager::PlayButtonTapSound();
  Utility::AnimHide(Owner(), [game] { MySceneManager::LoadSceneFromGameType(game); });
}
