#include "services/accounts/UserAvatarScrollviewItem.h"

#include "app/net/ImageDownloader.h"
#include "engine/view/Build.h"

static constexpr Vec2 kSize{168, 168};

UserAvatarScrollviewItem* UserAvatarScrollviewItem::Make(Object* parent, Vec2 place) {
  Object* object = Build::Group(parent, place, "avatar");
  object->SetSize(kSize);
  auto* item = object->Add<UserAvatarScrollviewItem>();
  item->_image = Build::Picture(object, "icons/user", {}, kSize);
  item->_ring = Build::Picture(object, "ui/ring", {}, {196, 196})->Owner();
  item->_ring->Get<Image>()->SetColor(kGold);
  return item;
}

void UserAvatarScrollviewItem::SetData(const std::string& photoID, const std::string& url) {
  if (photoID == _photoID && url == _photoUrl) return;
  _photoID = photoID;
  _photoUrl = url;
  StopTasks();
  Run(UpdateImage());
}

// A picture that was still coming is fetched again at the next showing.
void UserAvatarScrollviewItem::OnDisable() {
  if (!ImageDownloader::GetInstance().HasImage(_photoUrl)) _photoUrl.clear();
}

void UserAvatarScrollviewItem::ShowChosen(bool isChosen) {
  _ring->SetActive(isChosen);
}

Task UserAvatarScrollviewItem::UpdateImage() {
  ImageDownloader& images = ImageDownloader::GetInstance();
  if (!images.HasImage(_photoUrl)) co_await images.DownloadImage(_photoUrl);
  // Without it the placeholder stays, and the next showing tries again.
  if (!images.HasImage(_photoUrl)) co_return _photoUrl.clear();
  _image->SetPicture(images.GetImage(_photoUrl));
  _image->Owner()->SetSize(kSize);
}
