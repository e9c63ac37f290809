#include <SDL.h>

#include <filesystem>

#include "app/Shell.h"
#include "app/net/ImageDownloader.h"
#include "app/net/ImageFiles.h"
#include "app/net/Links.h"
#include "app/net/NetworkChecker.h"
#include "app/net/PictureBorder.h"
#include "app/values/UrlDefine.h"
#include "engine/device/Clients.h"
#include "engine/device/LocalDevice.h"
#include "engine/device/StandIn.h"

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

TEST_F(NetTest, TheNetworkIsKnownFromItsAnswers) {
  Phone().offline = true;
  Start();
  player.Wait(15);
  EXPECT_FALSE(NetworkChecker::IsConnected);
  Phone().offline = false;
  player.Wait(30);
  EXPECT_TRUE(NetworkChecker::IsConnected);
  Phone().offline = true;
  player.Wait(90);
  EXPECT_FALSE(NetworkChecker::IsConnected);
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
  Finish(Utility::DownloadImage(kPicture, path));
  const auto bytes = Utility::LoadImage(path);
  ASSERT_TRUE(bytes);
  EXPECT_TRUE(Picture::FromBytes(*bytes));
  StandIn::Of(Clients::Current().web).fails = true;
  Finish(Utility::DownloadImage(kPicture, path));
  EXPECT_EQ(Utility::LoadImage(path), bytes);
  std::filesystem::remove_all(folder);
}

TEST(PictureBorderTest, FindsWhatIsNotWhite) {
  const auto paint = [](std::vector<SDL_Point> dots) {
    std::shared_ptr<SDL_Surface> pixels(SDL_CreateRGBSurfaceWithFormat(0, 6, 5, 32, SDL_PIXELFORMAT_ARGB8888),
                                        SDL_FreeSurface);
    SDL_FillRect(pixels.get(), nullptr, 0xffffffff);
    for (const SDL_Point& dot : dots) {
      const SDL_Rect pixel{dot.x, 4 - dot.y, 1, 1};  // rows count from the bottom
      SDL_FillRect(pixels.get(), &pixel, 0x00ffffff);
    }
    return Picture::FromPixels(pixels, {});
  };
  const struct {
    std::vector<SDL_Point> dots;
    int top, bottom, left, right;
  } cases[] = {{{{2, 1}, {4, 3}}, 3, 1, 2, 4}, {{{5, 0}}, 0, 0, 5, 5}, {{}, 0, 0, 0, 0}};
  for (const auto& one : cases) {
    const auto picture = paint(one.dots);
    EXPECT_EQ(Utility::FindTop(*picture), one.top);
    EXPECT_EQ(Utility::FindBottom(*picture), one.bottom);
    EXPECT_EQ(Utility::FindLeft(*picture), one.left);
    EXPECT_EQ(Utility::FindRight(*picture), one.right);
  }
}
