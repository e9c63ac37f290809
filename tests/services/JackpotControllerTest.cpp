#include <filesystem>

#include "services/JackpotController.h"
#include "services/Online.h"

using Jackpot = JackpotController;

class JackpotControllerTest : public Online {
 protected:
  JackpotControllerTest() { Set(10'000, 300); }
  void Set(int64_t pool, int64_t counter) {
    ServerDataManager::SetData(pool, {"Jackpot", "Current", "Overall"});
    ServerDataManager::SetData(counter, {"Jackpot", "Current", "Kavari"});
    Step(0.2f);
  }
  std::pair<int64_t, int64_t> Pool() {
    const auto number = [this](const char* key) { return *Stored({"Jackpot", "Current", key}).As<int64_t>(); };
    return {number("Overall"), number("Kavari")};
  }
  using Pair = std::pair<int64_t, int64_t>;
};

TEST_F(JackpotControllerTest, APanelHearsThePoolNowAndAfterEveryChange) {
  std::vector<int64_t> old, heard;
  Jackpot::RequestSubcribeOverall([&](int64_t value) { old.push_back(value); });
  Step(0.2f);
  Jackpot::RequestSubcribeOverall([&](int64_t value) { heard.push_back(value); });
  Step(0.2f);
  Jackpot::ChangePool(2, "Kavari");
  Step(0.2f);
  Jackpot::RequestUnSubcribeOverall();
  Jackpot::ChangePool(2, "Kavari");
  Step(0.2f);
  EXPECT_EQ(old, std::vector<int64_t>{10'000});
  EXPECT_EQ(heard, (std::vector<int64_t>{10'000, 10'002}));
  EXPECT_EQ(Pool(), Pair(10'004, 304));
}

TEST_F(JackpotControllerTest, WinsNeverTakeMoreThanThereIs) {
  Jackpot::ChangePool(-9'000, "Kavari");
  Jackpot::ChangePool(-9'000, "Kavari");
  Step(0.3f);
  EXPECT_EQ(Pool(), Pair(0, 0));
}

TEST_F(JackpotControllerTest, AnotherPlayersSeedIsNotSeededAgain) {
  Set(0, 0);
  Jackpot::ReseedPool(5000, 5002, "Kavari");
  Jackpot::ChangePool(2, "Kavari");
  Step(0.3f);
  Jackpot::ReseedPool(5000, 5002, "Kavari");
  EXPECT_EQ(Pool(), Pair(5004, 5004));
  Jackpot::LimitPool(6000);
  EXPECT_EQ(Pool(), Pair(5004, 5004));
  Jackpot::LimitPool(5003);
  EXPECT_EQ(Pool(), Pair(5003, 5004));
}

// The run is killed at every moment between the bet and the cloud's answer, and without a word from the cloud. In its
// last frame the pool is still written, but the store no more.
TEST_F(JackpotControllerTest, ThePoolGetsWhatItIsOwedOnceWheneverTheGameEnds) {
  struct Device : MemoryStore {
    bool Flush() override { return flushed = *this, true; }
    MemoryStore flushed;
  };
  const std::string folder = std::filesystem::temp_directory_path() / ("pool" + std::to_string(getpid()));
  for (int frames = 0; frames < 12; ++frames) {
    std::filesystem::remove_all(folder);
    Device device;
    PreferenceStore::Use(&device);
    Begin(folder);
    Set(10'000, 300);
    Jackpot::ChangePool(2, "Kavari");
    device.Flush();  // with the bankroll
    store = device.flushed;
    for (int i = 0; i < frames; ++i) {
      store = device.flushed;
      Step(0);
    }
    PreferenceStore::Use(&store);
    Begin(folder);
    Cloud().offline = true;
    Jackpot::Settle();
    Jackpot::ChangePool(-500, "LetItRide");  // whose counter the cloud doesn't have
    Step(20);
    Begin(folder);
    Jackpot::Settle();
    Step(1);
    EXPECT_EQ(Pool(), Pair(9'502, 302)) << frames;
    EXPECT_TRUE(Stored({"Jackpot", "Current", "Taken"}).IsNothing());
  }
  std::filesystem::remove_all(folder);
}
