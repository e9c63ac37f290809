#include "stats/edition/PromotedGames.h"

#include <algorithm>

#include "app/RunningTable.h"
#include "app/net/ImageFiles.h"
#include "app/panels/IsolateChangeLog.h"
#include "engine/base/Log.h"
#include "engine/device/Clients.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "values/Clock.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/Utility.h"

using Saver = MyPlayerDataSaver;
using namespace PlayerPrefKey;

namespace {
constexpr int kFewest = 3;       // a shorter list was cut off
constexpr int kMostGames = 100;  // no list is longer
constexpr size_t kLongestName = 40;
constexpr int kIcon = 320;  // pixels on the largest screens

std::string KeyOf(int index, const char* field) {
  return IsolateNewGameItemInfo + std::to_string(index) + field;
}

std::string IconOf(int game) {
  std::string path = IsolateNewGameIconPath;
  path += '/';
  return path += std::to_string(game);
}

std::string Field(const CloudMap& fields, const char* name) {
  const auto found = fields.find(name);
  return found == fields.end() ? "" : found->second.Text();
}

// As long as a tile can show, and never cut within a letter.
std::string NameIn(const CloudMap& fields) {
  const std::string name = Field(fields, "name");
  size_t end = std::min(name.size(), kLongestName);
  while (end > 0 && end < name.size() && (static_cast<uint8_t>(name[end]) & 0xc0) == 0x80) --end;
  return name.substr(0, end);
}

bool IsComplete(const CloudMap& fields) {
  return std::ranges::all_of(std::initializer_list<const char*>{"name", "id", "avatarUrl", "storeUrl"},
                             [&](const char* name) { return fields.contains(name); });
}
}  // namespace

std::string PromotedGames::GetDisplayGameName(GameType game) {
  return GameCatalogue::Of(game).HasScene() ? Utility::GetGameTitle(game) : "";
}

// ---- the kept list

std::vector<PromotedGames::Game> PromotedGames::Kept() {
  std::vector<Game> games;
  const int last = std::min(Saver::GetInt(IsolateNewGameVersionLocal, 0), kMostGames);
  if (last < 1) return games;
  for (int i = last; i >= 0; --i) {
    const int type = Saver::GetInt(KeyOf(i, IsolateNewGameItemInfoID), 0);
    const std::string link = Saver::GetString(KeyOf(i, IsolateNewGameItemInfoGameStoreUrl), "");
    games.push_back({static_cast<GameType>(type), Saver::GetString(KeyOf(i, IsolateNewGameItemInfoName), ""),
                     link.starts_with("https://") ? link : "", Utility::LoadPicture(IconOf(type), kIcon)});
  }
  return games;
}

bool PromotedGames::Keep(int index, const CloudMap& fields) {
  if (!IsComplete(fields)) return false;
  const int type = Utility::ParseInt(Field(fields, "id"));
  std::string name = GetDisplayGameName(static_cast<GameType>(type));
  if (name.empty()) name = NameIn(fields);
  Saver::SetInt(KeyOf(index, IsolateNewGameItemInfoID), type);
  Saver::SetString(KeyOf(index, IsolateNewGameItemInfoName), name);
  Saver::SetString(KeyOf(index, IsolateNewGameItemInfoGameStoreUrl), Field(fields, "storeUrl"));
  Saver::SetString(KeyOf(index, IsolateNewGameItemInfoAvatarPath), IconOf(type));
  return true;
}

// The next start reads the whole list again.
void PromotedGames::Forget() {
  Saver::SetLong(IsolateLastTimeCheckNewGame, 0);
  Saver::SetInt(IsolateNewGameVersionLocal, 0);
}

// ---- what the cloud says

Task PromotedGames::ReadEntry(int index, CloudMap* fields) {
  using namespace ServerDataKey;
  const int64_t id = ServerDataManager::RequestGetData({Config, IsolateNewGame, std::to_string(index)});
  while (!ServerDataManager::IsFinish(id)) co_await Seconds(0.2f);
  *fields = ServerDataManager::GetDictionary(id, true).value_or(CloudMap());
}

Task PromotedGames::InitListGameInfo() {
  using namespace ServerDataKey;
  co_await CheckNewGame();
  const int64_t now = Utility::ToTicks(Utility::VietnamNow()), last = Saver::GetLong(IsolateLastTimeCheckNewGame, 0);
  const int local = Saver::GetInt(IsolateNewGameVersionLocal, 0);
  std::optional<int64_t> version = local;
  // A clock that was set back makes nobody wait for years.
  const int64_t passed = (now - last) / Ticks::period::den;
  if (passed > GameSetting::IsolateCheckNewGameInterval || passed < 0) {
    Log::Info("Checking isolate new game");
    co_await ServerDataManager::ReadNumber(&version, 1, {Config, IsolateNewGame, IsolateNewGameVersion});
  }
  const int newest = static_cast<int>(std::clamp<int64_t>(*version, 0, kMostGames));
  if (newest != local) {
    if (local <= 0) co_await Seconds(6);  // the table comes first
    for (int i = std::min(local, newest); i <= newest; ++i) {
      CloudMap fields;
      co_await ReadEntry(i, &fields);
      if (!Keep(i, fields)) co_return;  // the next start tries again
      const std::string url = Field(fields, "avatarUrl");
      if (!url.empty()) co_await Utility::DownloadImage(url, IconOf(Utility::ParseInt(Field(fields, "id"))), kIcon);
    }
    Saver::SetInt(IsolateNewGameVersionLocal, newest);
  }
  Saver::SetLong(IsolateLastTimeCheckNewGame, now);
  co_await TriggerRateButton();
  if (newest + 1 < kFewest) Forget();
}

Task PromotedGames::CheckNewGame() {
  using namespace ServerDataKey;
  if (Saver::GetInt(FirstTimeUpdateGame, 1) == 1) {
    Saver::SetInt(FirstTimeUpdateGame, 0);  // everything is new to a new player
    co_return;
  }
  if (!GameSetting::HaveNewConfig) co_return;
  std::optional<int64_t> newest;
  co_await ServerDataManager::ReadNumber(&newest, 1, {Config, IsolateNewGame, IsolateCurrentNewGame});
  if (!newest || *newest == Saver::GetInt(IsolateNewGameItemID, 0)) co_return;
  CloudMap fields;
  co_await ReadEntry(static_cast<int>(*newest), &fields);
  if (!IsComplete(fields)) co_return;
  if (static_cast<GameType>(Utility::ParseInt(Field(fields, "id"))) == Utility::GetCurrentGameType()) {
    Log::Info("already newest game");
  } else {
    co_await Until(RunningTable::IsFree);
    IsolateChangeLog::Show(NameIn(fields), Field(fields, "storeUrl"));
  }
  Saver::SetInt(IsolateNewGameItemID, static_cast<int>(*newest));
}

Task PromotedGames::TriggerRateButton() {
  std::optional<int64_t> flag;
  const std::string game = GameCatalogue::Current().cloudKey;
  co_await ServerDataManager::ReadNumber(&flag, 0.1f, {ServerDataKey::Config, ServerDataKey::TriggerRate, game});
  if (flag) _rateFlag = *flag;
}
