#include "games/pai_gow/HouseWayNames.h"

#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace pai_gow {

namespace {
struct Name {
  const char *name, *casino, *place;
};

constexpr Name kNames[kHouseWays] = {
    {"Minnesota", "Canterbury Park casino in Shakopee, Minnesota", "casinos in Minnesota"},
    {"Connecticut", "Foxwoods casino in Connecticut", "casinos in Connecticut"},
    {"British Columbia", "casinos in British Columbia, Canada", "casinos in British Columbia, Canada"},
    {"Great Britain", "casinos in Great Britain", "casinos in Great Britain"},
    {"New Mexico", "Santa Ana Star casino in New Mexico", "casinos in New Mexico"},
    {"Atlantic City", "Trump Plaza in Atlantic City", "casinos in Atlantic City"},
    {"Las Vegas v1", "Four Queens casino in Las Vegas", "casinos in Las Vegas, version 1"},
    {"Las Vegas v2", "Golden Nugget casino in Las Vegas", "casinos in Las Vegas, version 2"},
    {"Las Vegas v3", "MGM Grand casino in Las Vegas", "casinos in Las Vegas, version 3"},
    {"Las Vegas v4", "Flamingo Hilton casino in Las Vegas", "casinos in Las Vegas, version 4"},
    {"Simple Strategy", "the simple strategy", "the simple strategy"},
};
constexpr int kSimple = static_cast<int>(PaiGowAiType::SimpleStrategy);

const Name& NameOf(PaiGowAiType type) {
  const auto way = static_cast<size_t>(type);
  return kNames[way < std::size(kNames) ? way : 0];
}

std::string KeyOf(int way) {
  return PlayerPrefKey::PaiGowHouseWayName + std::to_string(way);
}
}  // namespace

void HouseWayNames::Load() {
  _useOnlineConfig = MyPlayerDataSaver::GetBool(PlayerPrefKey::PaiGowHouseWayNameUseOnlineConfig, false);
  _configHouseName.clear();
  for (int way = 0; way < kSimple; ++way) {
    const std::string name = MyPlayerDataSaver::GetString(KeyOf(way), "");
    if (!name.empty()) _configHouseName[way] = name;
  }
}

Task HouseWayNames::Update() {
  std::optional<int64_t> isOnline;
  co_await ServerDataManager::ReadNumber(
      &isOnline, 0.1f, {ServerDataKey::Config, ServerDataKey::PaigowPokerConfig, ServerDataKey::UseOnlineConfig});
  if (!isOnline) co_return;
  _useOnlineConfig = isOnline == 1;
  MyPlayerDataSaver::SetBool(PlayerPrefKey::PaiGowHouseWayNameUseOnlineConfig, _useOnlineConfig);
  if (_useOnlineConfig) {
    const int64_t id = ServerDataManager::RequestGetData(
        {ServerDataKey::Config, ServerDataKey::PaigowPokerConfig, ServerDataKey::HousewayName});
    while (!ServerDataManager::IsFinish(id)) co_await Seconds(0.1f);
    const std::optional<CloudList> names = ServerDataManager::GetList(id);
    for (int way = 0; names && way < std::min(kSimple, static_cast<int>(names->size())); ++way) {
      const std::string name = (*names)[static_cast<size_t>(way)].Text();
      if (name.empty()) continue;
      _configHouseName[way] = name;
      MyPlayerDataSaver::SetString(KeyOf(way), name);
    }
  }
  MyPlayerDataSaver::Save();
}

std::string HouseWayNames::Of(PaiGowAiType type) const {
  if (!_useOnlineConfig || _configHouseName.empty() || type == PaiGowAiType::SimpleStrategy) return NameOf(type).name;
  const auto found = _configHouseName.find(static_cast<int>(type));
  return found == _configHouseName.end() ? kNames[0].name : found->second;
}

std::string HouseWayNames::Detailed(PaiGowAiType type) const {
  return _useOnlineConfig && !_configHouseName.empty() ? NameOf(type).casino : NameOf(type).place;
}

}  // namespace pai_gow
