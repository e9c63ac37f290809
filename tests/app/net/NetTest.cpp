#include <SDL.h>

#include <filesystem>

#include "app/Shell.h"
#include "app/net/ImageDownloader.h"
#include "app/net/ImageFiles.h"
#include "app/net/Links.h"
#include "engine/device/Clients.h"
#include "engine/device/LocalDevice.h"
#include "engine/device/StandIn.h"
#include "values/UrlDefine.h"

static constexpr const char* kPicture = "https://casino.example/art/avatars/0.png";

class NetTest : public Shell {
 protected:
  void Finish(Task task) {
    struct Runner : Component {};
    const Running running = World::Scene()->AddChild()->Add<Runner>()->Run(std::move(task));
    for (int i = 0; running.Active() && i < 100; ++i) player.Wait(0.1);
    EXPECT_FALSE(running.Active());
  }
  LocalDevice& Phone() { return dynamic_cast<LocalDevice&>(*Clients::Current().device); }
};

TEST_F(NetTest, RatingLeadsToThePageOfTheEdition) {
  Start();
  Utility::RequestRate();
  EXPECT_EQ(Phone().openedLinks.back(), UrlDefine::APP_PAGE);
  World::Reset();
  Start("Spanish21");
  Utility::RequestRate();
  EXPECT_EQ(Phone().openedLinks.back(), UrlDefine::APP_DETAILS + Phone().ApplicationID());
}

TEST_F(NetTest, OnlyPicturesAreRemembered) {
  Start();
  ImageDownloader images;
  StandIn& web = StandIn::Of(Clients::Current().web);
  web.offline = true;
  Finish(images.DownloadImage(kPicture));
  EXPECT_FALSE(images.HasImage(kPicture));
  EXPECT_EQ(images.GetImage(kPicture), nullptr);
  web.offline = false;
  const std::string noPicture = "https://casino.example/texts/bankroll.txt";
  Finish(images.DownloadImage(noPicture));
  EXPECT_FALSE(images.HasImage(noPicture));
  Finish(images.DownloadImage(kPicture));
  ASSERT_TRUE(images.HasImage(kPicture));
  EXPECT_GT(images.GetImage(kPicture)->Size().x, 1);
}

TEST_F(NetTest, DownloadedFilesLastAndOutliveAFailedDownload) {
  const std::string folder = testing::TempDir() + "NetTest" + std::to_string(getpid());
  Start();
  Clients::Current().files = std::make_shared<Files>(folder);
  const std::string path = Clients::Current().files->Folder() + "/icons/3";
  EXPECT_EQ(Utility::LoadImage(path), std::nullopt);
  Finish(Utility::DownloadImage(kPicture, path, 64));
  const auto bytes = Utility::LoadImage(path);
  ASSERT_TRUE(bytes);
  EXPECT_EQ(Picture::FromBytes(*bytes)->Size().x, 64) << "as large as its place";
  StandIn::Of(Clients::Current().web).fails = true;
  Finish(Utility::DownloadImage(kPicture, path, 64));
  EXPECT_EQ(Utility::LoadImage(path), bytes);
  std::filesystem::remove_all(folder);
}
