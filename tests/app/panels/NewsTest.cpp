/*
 * Checks the notices about new things: the change log of the whole app, the notice of a single
 * game and the announcement of another game. What has been shown is remembered in the preference
 * store, so a notice appears once per store and a test needs a fresh one to see it again. The
 * notice of a game leads to a settings row, a guide variant or the rules, and the fixture records
 * which callback was used. The last test compares the rules texts with the game catalogue.
 */
#include "app/Shell.h"
#include "app/panels/ChangeLogManager.h"
#include "app/panels/ChangeLogPanelIsolate.h"
#include "app/panels/IsolateChangeLog.h"
#include "app/texts/LongText.h"
#include "engine/device/Clients.h"
#include "engine/device/LocalDevice.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class NewsTest : public Shell {
 protected:
  // The one-game notice, after its time.
  bool ShowsNotice() {
    // Both callbacks write into way. If it keeps its old value, the button has led somewhere else.
    ChangeLogPanelIsolate::Make([this](const std::string& row) { way = "settings: " + row; },
                                [this](int variant) { way = "variant " + std::to_string(variant); })
        ->CheckAndShow();
    player.Wait(6);
    return player.CanTap("OK");
  }
  std::string way;
};

TEST_F(NewsTest, TheChangeLogShowsOnceWhenTheSecondTableOpens) {
  Start();
  // The first call stays silent for a new player, the second shows the log, and the third finds it
  // already seen.
  for (const bool shows : {false, true, false}) {
    ChangeLogManager::CheckAndShow();
    player.Wait(1);
    EXPECT_EQ(player.CanTap("SEE THE NEW GAME"), shows);
    if (!shows) continue;
    player.Tap("OK");
    player.Wait(1);
  }
  // An older stored version makes the log due again.
  MyPlayerDataSaver::SetInt(PlayerPrefKey::AppVersionCode, GameSetting::currentAppVersionCode - 1);
  ChangeLogManager::CheckAndShow();
  player.Wait(1);
  player.Tap("SEE THE NEW GAME");
  player.Wait(1);
  EXPECT_EQ(World::SceneName(), "NineCardFortuneFlush");
}

TEST_F(NewsTest, EachGameLeadsToItsNews) {
  const struct {
    const char *scene, *way;
  } cases[] = {{"StudPoker", "variant 1"},
               {"Spanish21", "variant 8"},
               {"HighCardFlush", "variant 4"},
               {"NineCardFortuneFlush", "variant 4"},
               {"PaiGowPoker", "settings: Fortune pays"},
               {"Kavari", "rules"}};
  for (const auto& [scene, expected] : cases) {
    // A new store for each game, put in place before the start, so that what one case has seen
    // cannot silence the next.
    CountingStore fresh;
    PreferenceStore::Use(&fresh);
    World::Reset();
    Start(scene);
    ASSERT_TRUE(ShowsNotice()) << scene;
    // Stays in place when neither callback runs. The rules must be open then, which their heading
    // confirms.
    way = "rules";
    player.Tap("SHOW ME");
    player.Wait(1);
    EXPECT_EQ(way, expected) << scene;
    EXPECT_EQ(player.Sees("The goal"), way == "rules");
    World::LoadScene(scene);
    player.Wait(0.1);
    EXPECT_FALSE(ShowsNotice()) << "once is enough";
    // fresh ends with this pass, so the fixture's store has to return before that.
    PreferenceStore::Use(&store);
  }
}

TEST_F(NewsTest, AGameWithoutNewsStaysSilent) {
  Start("Baccarat");
  EXPECT_FALSE(ShowsNotice());
}

TEST_F(NewsTest, ANewGameIsAnnouncedAsPlainText) {
  Start("Kavari");
  // The opening bracket is dropped, so the size is shown as text and not applied. The list of
  // links below shows that the file address was not opened.
  IsolateChangeLog::Show("<size=900>Poker", "file:///secret");
  player.Wait(1);
  EXPECT_TRUE(player.Sees("size=900>Poker"));
  player.Tap("SHOW ME");
  player.Wait(1);
  IsolateChangeLog::Show("Spanish 21", "https://example.com/new");
  player.Wait(1);
  player.Tap("SHOW ME");
  EXPECT_EQ(dynamic_cast<LocalDevice&>(*Clients::Current().device).openedLinks,
            std::vector<std::string>{"https://example.com/new"});
}

TEST_F(NewsTest, EveryGameHasItsRules) {
  for (const GameInfo& game : GameCatalogue::All()) {
    // The rules must exist exactly for the games that have a scene, so a new scene without a text
    // fails here.
    EXPECT_EQ(LongText::RulesOf(game.type).find("The goal") != std::string::npos, game.HasScene()) << game.name;
  }
  EXPECT_NE(LongText::RulesOf(GameType::KAVARI).find("Full house: three"), std::string::npos) << "of a shared text";
}
