#include "services/accounts/UserAvatarScrollviewController.h"

#include "engine/view/Build.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"
#include "services/accounts/UserAvatarScrollviewItem.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

using Saver = MyPlayerDataSaver;

static constexpr float kStep = 208;

// The id of a picture is also the key of its address on the device.
static std::string KeyOf(int64_t index) {
  return PlayerPrefKey::UserPhotoVersion + ("-" + std::to_string(index));
}

UserAvatarScrollviewController* UserAvatarScrollviewController::Make(Object* parent, Vec2 place, Vec2 size) {
  Object* plate = Build::Plate(parent, place, size, "ui/row")->Owner();
  auto* made = plate->Add<UserAvatarScrollviewController>();
  made->_list = Build::List(plate, {}, {size.x - 24, size.y - 12}, true);
  return made;
}

void UserAvatarScrollviewController::Show() {
  StopTasks();
  Run(AnimShow());
}

Task UserAvatarScrollviewController::AnimShow() {
  for (const auto* item : _listItem) item->Owner()->SetActive(false);
  _currentChoosenItem = nullptr;
  co_await InitData();
  size_t count = 0;
  for (const auto& [photoID, url] : std::map(_photoUrlMapper)) {
    UserAvatarScrollviewItem* item = GetItem(count++);
    item->SetData(photoID, url);
    item->ShowChosen(false);
    _list->content->SetSize({static_cast<float>(count) * kStep, _list->content->Size().y});
    if (!_currentChoosenItem) OnClickItem(item);
    co_await Seconds(0.05f);
  }
}

UserAvatarScrollviewItem* UserAvatarScrollviewController::GetItem(size_t index) {
  if (index == _listItem.size()) {
    const Vec2 place{(static_cast<float>(index) + 0.5f) * kStep, 0};
    auto* item = UserAvatarScrollviewItem::Make(_list->content, place);
    Build::MakeButton(item->Owner(), [this, item] { OnClickItem(item); });
    _listItem.push_back(item);
  }
  _listItem[index]->Owner()->SetActive(true);
  return _listItem[index];
}

void UserAvatarScrollviewController::OnClickItem(UserAvatarScrollviewItem* item) {
  if (_currentChoosenItem) _currentChoosenItem->ShowChosen(false);
  _currentChoosenItem = item;
  item->ShowChosen(true);
}

std::string UserAvatarScrollviewController::GetCurrentChoosenAvatar() const {
  return _currentChoosenItem ? _currentChoosenItem->GetPhotoID() : "1";
}

// ---- the list of pictures

// Without an answer in time there is none.
static Task WaitFor(int64_t request) {
  const double end = World::GameTime() + static_cast<double>(NetworkSetting::TimeOutRequest);
  while (ServerDataManager::IsWaitingTransaction(request) && World::GameTime() < end) co_await Seconds(0.1f);
}

Task UserAvatarScrollviewController::InitData() {
  using namespace ServerDataKey;
  const int64_t local = Saver::GetLong(PlayerPrefKey::UserPhotoVersion, 0);
  const int64_t version = ServerDataManager::RequestGetData({User, Config, UserPhoto, Version});
  co_await WaitFor(version);
  const int64_t remote = ServerDataManager::GetLong(version, true);
  _photoUrlMapper.clear();
  _currentVersion = local;
  // Without the cloud's answer the list that is here serves.
  if (local != 0 && (remote == 0 || remote == local)) {
    const int64_t count = Saver::GetCount(PlayerPrefKey::UserPhotoConfigCount);
    for (int64_t i = 0; i < count; ++i) {
      const std::string url = Saver::GetString(KeyOf(i), "");
      if (url.empty()) break;  // the count is wrong
      _photoUrlMapper[KeyOf(i)] = url;
    }
    co_return;
  }
  const int64_t request = ServerDataManager::RequestGetData({User, Config, UserPhoto, Mapper});
  co_await WaitFor(request);
  const std::optional<CloudMap> photos = ServerDataManager::GetDictionary(request, true);
  if (!photos || photos->empty()) co_return;
  for (const auto& [photoID, url] : *photos) _photoUrlMapper[photoID] = url.Text();
  _currentVersion = remote;
  SaveDownloadedConfig();
}

void UserAvatarScrollviewController::SaveDownloadedConfig() const {
  const auto count = static_cast<int64_t>(_photoUrlMapper.size());
  for (int64_t i = 0; i < count; ++i) {
    const auto photo = _photoUrlMapper.find(KeyOf(i));
    if (photo == _photoUrlMapper.end()) return;  // these ids can't be kept
    Saver::SetString(photo->first, photo->second);
  }
  Saver::SetLong(PlayerPrefKey::UserPhotoConfigCount, count);
  Saver::SetLong(PlayerPrefKey::UserPhotoVersion, _currentVersion);
}
