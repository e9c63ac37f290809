#include <gtest/gtest.h>
#include <signal.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include "engine/device/FileStore.h"
#include "engine/device/Files.h"
#include "engine/device/Resources.h"
#include "engine/device/Surroundings.h"

TEST(Files, StayInTheirFolder) {
  const TemporaryFolder folder;
  folder.Write("outside", "secret");
  const Files files(folder.File("data"));
  EXPECT_FALSE(files.Write("icons/7", "picture"));
  EXPECT_EQ(files.Read("icons/7"), "picture");
  EXPECT_EQ(files.Read(files.Folder() + "/icons/7"), "picture");
  for (const std::string path : {"../outside", "icons/../../outside", "/etc/hostname", "../data2/x"}) {
    EXPECT_FALSE(files.Read(path)) << path;
    EXPECT_TRUE(files.Write(path, "x")) << path;
  }
  EXPECT_EQ(folder.Read("outside"), "secret");
  EXPECT_TRUE(Files("").Write("anything", "x"));
}

TEST(Files, AFailedWriteLeavesTheOldContent) {
  const TemporaryFolder folder;
  const Files files(folder.path);
  ASSERT_FALSE(files.Write("a", "old"));
  std::filesystem::create_directory(folder.File("a.new"));  // where the new content would go first
  EXPECT_TRUE(files.Write("a", "new"));
  EXPECT_EQ(files.Read("a"), "old");
}

TEST(FileStore, SurvivesAKillAtAnyMoment) {
  const TemporaryFolder folder;
  const std::string file = folder.File("preferences");
  const LogLines log;
  int last = 0;
  for (int round = 0; round < 25; ++round) {
    int written[2];
    ASSERT_EQ(pipe(written), 0);
    const pid_t writer = fork();
    if (writer == 0) {
      FileStore store(file);
      for (int i = store.GetInt("first", 0) + 1;; ++i) {
        store.SetInt("first", i);
        store.SetString("long", std::string(50000, 'a' + i % 26));
        store.SetInt("last", i);
        store.Flush();
        if (write(written[1], "", 1) != 1) _exit(1);
      }
    }
    close(written[1]);
    char first = 0;
    EXPECT_EQ(read(written[0], &first, 1), 1);  // it's under way
    usleep(static_cast<useconds_t>(1700 * round));
    kill(writer, SIGKILL);
    waitpid(writer, nullptr, 0);
    close(written[0]);
    const FileStore store(file);
    const int count = store.GetInt("first", 0);
    EXPECT_GT(count, last);
    EXPECT_EQ(store.GetInt("last", 0), count);
    EXPECT_EQ(store.GetString("long", ""), count ? std::string(50000, 'a' + count % 26) : "");
    last = count;
  }
  EXPECT_TRUE(log.lines.empty());
}

// What reached the disk by itself may be any mixture of old and new.
TEST(FileStore, ALossOfPowerCostsTheLastSecondButNeverTheFile) {
  const TemporaryFolder folder;
  const std::string file = folder.File("preferences");
  const pid_t writer = fork();
  if (writer == 0) {
    FileStore store(file);
    for (int i = 1; i <= 4; ++i) {
      store.SetInt("first", i);
      store.SetString("long", std::string(50000, 'a' + i));
      store.SetInt("last", i);
      i == 2 ? store.Secure() : store.Flush();
    }
    _exit(0);
  }
  waitpid(writer, nullptr, 0);
  const LogLines log;
  const auto expect = [&](int least, int most) {
    const TemporaryFolder copy;
    for (const auto& one : std::filesystem::directory_iterator(folder.path)) {
      if (one.path().extension() != ".new") copy.Write(one.path().filename(), folder.Read(one.path().filename()));
    }
    const FileStore store(copy.File("preferences"));
    const int count = store.GetInt("first", 0);
    EXPECT_GE(count, least);
    EXPECT_LE(count, most);
    EXPECT_EQ(store.GetInt("last", 0), count);
    EXPECT_EQ(store.GetString("long", ""), std::string(50000, static_cast<char>('a' + count)));
  };
  expect(4, 4);
  std::string newest = folder.Read("preferences.newest-0");
  folder.Write("preferences.newest-0", newest.replace(20000, 4096, std::string(4096, 'x')));
  expect(3, 4);
  folder.Write("preferences.newest-1", "");
  expect(2, 4);
  EXPECT_TRUE(log.lines.empty());
}

TEST(FileStore, BringsBackEveryKindOfValue) {
  const TemporaryFolder folder;
  const std::string odd = "tab\t, line\n, \\n and \"Cứu trợ\"";
  {
    FileStore store(folder.File("preferences"));
    store.SetInt("int", -2147483647 - 1);
    store.SetFloat("float", 0.1f);
    store.SetFloat("small", 1e-42f);
    store.SetString(odd, odd);
    store.SetString("", "");
    ASSERT_TRUE(store.Flush());
  }
  const FileStore store(folder.File("preferences"));
  EXPECT_EQ(store.GetInt("int", 0), -2147483647 - 1);
  EXPECT_EQ(store.GetFloat("float", 0), 0.1f);
  EXPECT_EQ(store.GetFloat("small", 0), 1e-42f);
  EXPECT_EQ(store.GetString(odd, ""), odd);
  EXPECT_TRUE(store.Has(""));
  EXPECT_EQ(store.GetInt("float", 5), 5);
}

TEST(FileStore, KeepsADamagedFileAsideAndWhatIsSound) {
  const TemporaryFolder folder;
  {
    FileStore store(folder.File("preferences"));
    store.SetString("UserMoney", "150.00");
    store.SetInt("Zoo", 7);
    store.Flush();
  }
  const std::string sound = folder.Read("preferences");
  ASSERT_FALSE(sound.empty());
  const std::string damaged[] = {sound.substr(0, sound.size() - 8), "int\tx\tmany\n" + sound, sound + "\xff\x01", ""};
  int number = 0;
  for (const std::string& text : damaged) {
    folder.Write("preferences", text);
    const LogLines log;
    FileStore store(folder.File("preferences"));
    EXPECT_EQ(log.lines.size(), 1u) << text;
    EXPECT_EQ(store.GetString("UserMoney", ""), text.empty() ? "" : "150.00");
    store.SetInt("new", 1);
    EXPECT_TRUE(store.Flush());
    EXPECT_EQ(folder.Read("preferences.damaged-" + std::to_string(++number)), text);
  }
}

// Ends a process that has used the store, without a goodbye. Its files grow no longer than `room`, as on a full disk.
static void UseAndDie(const std::string& file, rlim_t room, const std::function<void(FileStore&)>& use) {
  const pid_t process = fork();
  if (process == 0) {
    signal(SIGXFSZ, SIG_IGN);
    const rlimit limit{room, room};
    setrlimit(RLIMIT_FSIZE, &limit);
    FileStore store(file);
    use(store);
    _exit(0);
  }
  waitpid(process, nullptr, 0);
}

TEST(FileStore, WhatIsSoundOfADamagedFileOutlastsAKillAndAFullDisk) {
  for (const rlim_t room : {RLIM_INFINITY, rlim_t(0)}) {
    const TemporaryFolder folder;
    folder.Write("preferences", "int\tmoney\t700\nen");
    UseAndDie(folder.File("preferences"), room, [](FileStore&) {});
    EXPECT_EQ(FileStore(folder.File("preferences")).GetInt("money", 0), 700) << room;
  }
}

TEST(FileStore, WritesThatFailLeaveTheLastOneThatDidNot) {
  const TemporaryFolder folder;
  std::filesystem::create_directory(folder.File("preferences.new"));  // only the files that take turns can be written
  UseAndDie(folder.File("preferences"), 1000, [](FileStore& store) {
    for (const int length : {10, 20, 2000, 3000}) {
      store.SetString("long", std::string(length, 'x'));
      store.Flush();
    }
  });
  EXPECT_EQ(FileStore(folder.File("preferences")).GetString("long", ""), std::string(20, 'x'));
}

TEST(FileStore, AFileThatCantBeReadNowIsNeitherDamagedNorOverwritten) {
  const TemporaryFolder folder;
  const LogLines log;
  std::filesystem::create_directory(folder.File("preferences"));  // stands for a locked device
  FileStore store(folder.File("preferences"));
  store.SetInt("money", 1);
  EXPECT_FALSE(store.Flush());
  std::filesystem::remove(folder.File("preferences"));
  folder.Write("preferences", "int\tmoney\t700\nend\t1\n");
  int reads = 0;
  PreferenceStore::wasRead.emplace_back([&] { ++reads; });
  EXPECT_FALSE(store.Flush()) << "a round may be running";
  store.Retry();
  PreferenceStore::wasRead.clear();
  EXPECT_EQ(reads, 1);
  EXPECT_EQ(store.GetInt("money", 0), 700);
}

TEST(Resources, AreFoundHoweverTheirPathIsSpelt) {
  const TemporaryFolder folder;
  folder.Write("Sounds/CARD_FLIP.ogg", "flip");
  folder.Write("texts/Deck1.5", "deck");
  const Resources resources(folder.path);
  for (const char* path : {"Sounds\\CARD_FLIP", "sounds/card_flip", "Sounds/CARD_FLIP.png", "Sounds//card_flip.ogg"}) {
    EXPECT_EQ(resources.Read(path), "flip") << path;
  }
  EXPECT_EQ(resources.Read("texts/deck1.5"), "deck");
  const LogLines log;
  EXPECT_EQ(resources.Find("sounds/none"), "");
  EXPECT_FALSE(resources.Read("Sounds\\None"));
  EXPECT_EQ(log.lines.size(), 1u);
}
