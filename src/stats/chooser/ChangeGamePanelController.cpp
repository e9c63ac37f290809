#include "stats/chooser/ChangeGamePanelController.h"

#include "app/net/Links.h"
#include "app/show/Animation.h"
#include "app/start/MySceneManager.h"
#include "engine/view/Application.h"
#include "engine/view/Build.h"
#include "services/CloudConfig.h"
#include "stats/chooser/ChangeGAmePanelGameIcon.h"

namespace {
constexpr GameShelf kTabs[] = {GameShelf::None, GameShelf::Poker, GameShelf::Blackjack, GameShelf::Other};  // all first
constexpr float kHead = 106, kEdge = 7;  // above the list, and above its first row
constexpr float kTileShape = 294 / 256.0f;
}  // namespace

std::vector<const GameInfo*> ChangeGamePanelController::Offered(GameShelf shelf) {
  std::vector<const GameInfo*> games = GameCatalogue::On(shelf);
  std::erase_if(games, [](const GameInfo* game) {
    const bool isHidden = game->type == GameType::ULTIMATE_TEXAS_HOLDEM && !CloudConfig::OffersUltimate();
    return !World::HasScene(game->scene) || (isHidden && game->type != Utility::GetCurrentGameType());
  });
  return games;
}

// Places are told from the middle of the upper edge.
struct ChangeGamePanelController::Page {
  struct Tile {
    const GameInfo* game;  // none: a link out of the game
    Vec2 place, size;
  };
  std::vector<Tile> tiles{};
  float height = 0;

  void Add(const GameInfo* game, Vec2 place, Vec2 size) {
    tiles.push_back({game, place, size});
    height = std::max(height, size.y / 2 - place.y + kEdge);
  }
};

static int RowsOf(size_t games, int columns) {
  return (static_cast<int>(games) + columns - 1) / columns;
}

// The games of a shelf, as large as they can be. With many of them there are more columns, and then the page scrolls.
ChangeGamePanelController::Page ChangeGamePanelController::ShelfPage(GameShelf shelf, Vec2 room) {
  constexpr int kFewest = 3, kMost = 8;
  constexpr float kLargest = 392, kGap = 16;
  const std::vector<const GameInfo*> games = Offered(shelf);
  Vec2 size, step;
  int columns = kFewest, rows = 0;
  for (;; ++columns) {
    step.x = std::min(kLargest + 60, (room.x - 34) / static_cast<float>(columns));
    size.x = std::min(kLargest, step.x - 17);
    size.y = size.x * kTileShape;
    rows = RowsOf(games.size(), columns);
    if (columns == kMost || static_cast<float>(rows) * (size.y + kGap) <= room.y) break;
  }
  const auto high = static_cast<float>(rows);
  step.y = size.y + std::clamp(room.y / high - size.y, kGap, 25.0f);
  const float top = std::max(kEdge, (room.y - high * step.y) / 2) + size.y / 2;
  Page page;
  for (size_t i = 0; i < games.size(); ++i) {
    const auto column = static_cast<float>(i % static_cast<size_t>(columns));
    const auto row = static_cast<float>(i / static_cast<size_t>(columns));
    page.Add(games[i], {(column - static_cast<float>(columns - 1) / 2) * step.x, -top - row * step.y}, size);
  }
  return page;
}

// All games: poker above blackjack in seven columns, the others in two beside them; on a high screen they stand below.
// The links have the last places. Rows that don't fit move apart a little, so that the last one is seen to go on.
ChangeGamePanelController::Page ChangeGamePanelController::PageOfAll(Vec2 room) {
  constexpr int kColumns = 7, kBeside = 2;
  const bool isHigh = room.y > 1280;  // five rows of large tiles fit
  const std::vector<const GameInfo*> poker = Offered(GameShelf::Poker), blackjack = Offered(GameShelf::Blackjack);
  const std::vector<const GameInfo*> other = Offered(GameShelf::Other);
  const int pokerRows = RowsOf(poker.size(), kColumns), blackjackRows = RowsOf(blackjack.size(), kColumns);
  const int otherColumns = isHigh ? kColumns : kBeside, otherRows = RowsOf(other.size() + 1, otherColumns);
  const int beginOther = isHigh ? pokerRows + blackjackRows : 0;
  const int rows = isHigh ? beginOther + otherRows : std::max(pokerRows + blackjackRows, otherRows);

  const Vec2 size = isHigh ? Vec2{218, 250} : Vec2{191, 220};
  const float across = isHigh ? 264 : 204 + (room.x - 1896) / 9;
  const int fitting = isHigh ? 5 : 4;
  const float down =
      (isHigh ? (room.y - 20) / 5 : std::clamp((room.y - 34) / 4, 227.0f, 262.0f)) + (rows > fitting ? 25 : 0);
  const float left = isHigh ? -3 * across : 120 - room.x / 2;
  const float right = isHigh ? left : room.x / 2 - 120 - across;
  const auto placeOf = [&](int place, int columns, int firstRow) {
    const int row = firstRow + place / columns;
    const float apart = row >= pokerRows && !isHigh ? 20 : 0;  // blackjack stands a little apart
    return Vec2{(columns == kBeside ? right : left) + static_cast<float>(place % columns) * across,
                -kEdge - size.y / 2 - static_cast<float>(row) * down - apart};
  };

  Page page;
  const auto add = [&](const std::vector<const GameInfo*>& games, int columns, int firstRow) {
    for (size_t i = 0; i < games.size(); ++i) page.Add(games[i], placeOf(static_cast<int>(i), columns, firstRow), size);
  };
  add(poker, kColumns, 0);
  add(blackjack, kColumns, pokerRows);
  add(other, otherColumns, beginOther);
  // The links share the very last place when only one is left.
  const int last = otherColumns * (rows - beginOther) - 1;
  if (!isHigh && last > static_cast<int>(other.size())) {
    for (const int place : {last - 1, last}) page.Add(nullptr, placeOf(place, otherColumns, beginOther), size);
  } else {
    const Vec2 half{size.x, size.y / 2 - 4}, middle = placeOf(last, otherColumns, beginOther);
    for (const float side : {0.5f, -0.5f}) page.Add(nullptr, middle + Vec2{0, side * (half.y + 8)}, half);
  }
  return page;
}

void ChangeGamePanelController::Show() {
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
  Utility::AnimHide(Owner(), [owner = Owner()] { owner->Destroy(); });
}

void ChangeGamePanelController::Layout() {
  _instance = this;
  const Application::Area area = Application::SafeArea();
  _size = {std::clamp(area.right - area.left - 24, 1896.0f, 2116.0f), std::max(area.top - area.bottom - 24, 1056.0f)};
  Build::Mask(Owner());
  _panel = Build::Panel(Owner(), "", _size, [this] { Hide(); });
  const Vec2 tabs{588 - _size.x / 2, _size.y / 2 - 58};
  ToggleGroup* group = Build::Tabs(_panel, {"ALL", "POKER", "BLACKJACK", "OTHER"}, tabs, 1120,
                                   [this](int index) { OnClickTabItems(index); });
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
  Build::MakeButton(tile, std::move(open));
  const bool isLow = size.y < size.x;
  Build::Picture(tile, "icons/" + icon, {0, isLow ? 20.0f : 30.0f}, Vec2{1, 1} * (isLow ? 48.0f : 64.0f))
      ->SetColor(kGold);
  Build::Text(tile, name, {0, isLow ? -32.0f : 36 - size.y / 2}, 28);
}

void ChangeGamePanelController::ShowPage() {
  if (_page) _page->Destroy();
  _page = Build::Group(_panel, {}, "page");
  _newest = nullptr;
  const GameShelf shelf = _currentTab > 0 && _currentTab < 4 ? kTabs[_currentTab] : GameShelf::None;
  const Vec2 room{_size.x, _size.y - kHead - 10};
  const Page page = shelf == GameShelf::None ? PageOfAll(room) : ShelfPage(shelf, room);
  ScrollView* list = Build::List(_page, {0, (10 - kHead) / 2}, {room.x - 12, room.y});
  // A tile's marks stand out a little. A page that scrolls leaves room for them.
  const bool scrolls = page.height > room.y;
  const float head = scrolls ? 26 : 0;
  list->Owner()->SetClips(scrolls);
  list->content->SetSize({room.x - 12, page.height + head});
  Object* tiles = Build::Group(list->content, {0, -head}, "tiles");
  int links = 0;
  for (const Page::Tile& tile : page.tiles) {
    if (!tile.game) {
      ++links == 1 ? AddLink(tiles, "Message", "message", tile.place, tile.size, Utility::MessageRequest)
                   : AddLink(tiles, "Rate", "star", tile.place, tile.size, Utility::Rate);
      continue;
    }
    auto* icon = ChangeGAmePanelGameIcon::Make(tiles, *tile.game, tile.place, tile.size);
    if (tile.game->type == GameCatalogue::kNewest) _newest = icon;
    if (tile.game->type == Utility::GetCurrentGameType()) list->Reveal(icon->Owner());
  }
  if (_isStanding) ShowNewGameEffect();
}

void ChangeGamePanelController::Open(GameType game) {
  if (game == Utility::GetCurrentGameType()) return;
  Utility::AnimHide(Owner(), [game] { MySceneManager::LoadSceneFromGameType(game); });
}
