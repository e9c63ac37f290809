#include "app/Shell.h"
#include "engine/device/Clients.h"
#include "engine/device/StandIn.h"
#include "services/ServerDataManager.h"
#include "services/accounts/CreateUserPanelController.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class CreateUserTest : public Shell {
 protected:
  CreateUserTest() {
    Start();
    ServerDataManager::Init(false);
    CreateUserPanelController::GetInstance()->Show(true);
    player.Wait(3);
  }
  void Fill(const char* hint, const std::string& text) {
    EXPECT_TRUE(player.Tap(hint));
    TextInput::Type(text);
  }
  void FillAll() {
    Fill("User name", "anna");
    Fill("Password", "secret");
    Fill("E-mail address", "anna@example.com");
    Fill("Display name", "Anna");
  }
  void Create() {
    player.Tap("CREATE");
    player.Wait(3);
  }
  int Avatars() {
    int shown = 0;
    for (const std::string& name : player.Tappable()) shown += name == "avatar";
    return shown;
  }
};

TEST_F(CreateUserTest, OpensAnAccount) {
  Create();
  EXPECT_TRUE(player.Sees("Please fill in all four fields"));
  player.Tap("OK");
  player.Wait(1);
  FillAll();
  EXPECT_FALSE(player.Sees("secret"));
  Create();
  EXPECT_TRUE(player.Sees("you are logged in"));
  EXPECT_TRUE(user.IsLoggedIn());
  player.Tap("OK");
  player.Wait(1);
  EXPECT_FALSE(player.Sees("NEW ACCOUNT"));

  // The same again is refused, and what was typed stays.
  const std::string id = user.UserID();
  CreateUserPanelController::GetInstance()->Show(true);
  player.Wait(1);
  Fill("User name", "anna");
  Fill("Password", "other");
  Fill("E-mail address", "other@example.com");
  Create();
  EXPECT_TRUE(player.Sees("This user name is already taken"));
  EXPECT_TRUE(player.Sees("other@example.com"));
  EXPECT_EQ(user.UserID(), id);
}

TEST_F(CreateUserTest, TellsWhenThereIsNoConnection) {
  FillAll();
  StandIn::Of(Clients::Current().cloud).offline = true;
  player.Tap("CREATE");
  player.Wait(12);
  EXPECT_TRUE(player.Sees("Connection failed"));
  EXPECT_FALSE(user.IsLoggedIn());
}

TEST_F(CreateUserTest, ListsThePicturesAgainWithoutTheCloud) {
  EXPECT_GT(Avatars(), 3);
  const int before = Avatars();
  CreateUserPanelController::GetInstance()->Hide();
  player.Wait(1);
  StandIn::Of(Clients::Current().cloud).offline = true;
  CreateUserPanelController::GetInstance()->Show(true);
  player.Wait(12);
  EXPECT_EQ(Avatars(), before);
}
