#include <thread>

#include "app/Shell.h"
#include "app/developer/Console.h"
#include "app/developer/MyConsoleLog.h"

#ifdef DEVELOPER_BUILD

class ConsoleTest : public Shell {
 protected:
  ConsoleTest() { Start(); }
  int Count(const std::string& text) {
    const std::vector<std::string> texts = player.Texts();
    return static_cast<int>(std::count(texts.begin(), texts.end(), text));
  }
  void Write(std::initializer_list<const char*> texts) {
    for (const char* text : texts) Log::Info(text);
    player.Wait(0.1);
  }
};

TEST_F(ConsoleTest, CollapsesRepeatedMessages) {
  Console::Make();
  Write({"one", "one", "one", "two", "one"});
  EXPECT_EQ(Count("one"), 4);
  player.Tap("check");
  player.Wait(0.1);
  EXPECT_EQ(Count("one"), 2);
  player.Tap("Clear");
  player.Wait(0.1);
  EXPECT_EQ(Count("one"), 0);
}

TEST_F(ConsoleTest, StaysHiddenUntilItIsAskedFor) {
  Console::Make();
  player.Tap("Hide");
  Write({"hello"});
  EXPECT_EQ(Count("hello"), 0);
  World::LoadScene("Sicbo");
  player.Wait(0.1);
  Events::Send(Application::kKeyDown, Console::kToggleKey);
  player.Wait(0.1);
  EXPECT_EQ(Count("hello"), 1);
}

TEST_F(ConsoleTest, TakesMessagesOfOtherThreads) {
  MyConsoleLog::Make();
  std::thread([] {
    Log::Info("from afar");
    Log::Warning("not for this console");
  }).join();
  player.Wait(0.1);
  EXPECT_EQ(Count("from afar"), 1);
  EXPECT_EQ(Count("not for this console"), 0);
}

TEST_F(ConsoleTest, ClearedRowsServeAgainAndTouchesPassUntilTheyAreWanted) {
  MyConsoleLog* console = MyConsoleLog::Make();
  Write({"first"});
  EXPECT_FALSE(player.CanTap("message"));
  console->OnClickClearLog();
  EXPECT_EQ(Count("first"), 0);
  Write({"second"});
  player.Tap("no ray cast");
  ASSERT_TRUE(player.Tap("message") || player.Tap("second"));
  player.Wait(0.3);
  EXPECT_TRUE(player.Sees("second\n"));
}

#endif
