#include "services/CloudConfig.h"
#include "services/Online.h"

class CloudConfigTest : public Online {
 protected:
  // Reads as a table does that opens, and tells whether it may offer the refill pack.
  bool IsPackOffered() {
    Open(GameType::KAVARI);
    EXPECT_TRUE(Finish(CloudConfig::ReadVersion()) && Finish(CloudConfig::ReadChanges()));
    return CloudConfig::OffersRefillPack();
  }
  void Publish(int version, int isOffered) {
    ServerDataManager::SetData(isOffered, {"Config", "EnableRefillPack", "1"});
    ServerDataManager::SetData(version, {"Config", "ConfigVersion"});
    Step(0.5f);
  }
};

TEST_F(CloudConfigTest, ANewVersionIsReadOnceAndAFailedReadLeavesTheLastOne) {
  Publish(7, 1);
  EXPECT_TRUE(IsPackOffered());
  EXPECT_EQ(store.GetInt("Texas Hold'em BonusConfigVersion", 0), 7);
  Publish(7, 0);
  EXPECT_TRUE(IsPackOffered()) << "the version hasn't changed";
  Publish(8, 0);
  Cloud().offline = true;
  EXPECT_TRUE(IsPackOffered());
  EXPECT_EQ(store.GetInt("Texas Hold'em BonusConfigVersion", 0), 7);
  Cloud().offline = false;
  EXPECT_FALSE(IsPackOffered());
  Publish(9, 1);
  EXPECT_TRUE(IsPackOffered());
  ServerDataManager::DeleteData({"Config", "EnableRefillPack", "1"});
  ServerDataManager::SetData(10, {"Config", "ConfigVersion"});
  Step(0.5f);
  EXPECT_FALSE(IsPackOffered()) << "a switch that the cloud doesn't have is off";
  EXPECT_FALSE(store.Has("Texas Hold'em BonusEnableRefillPack"));
  EXPECT_EQ(store.GetInt("Texas Hold'em BonusConfigVersion", 0), 10) << "and has been read";
}
