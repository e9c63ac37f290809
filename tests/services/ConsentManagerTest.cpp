#include "engine/device/LocalConsent.h"
#include "services/ConsentManager.h"
#include "services/Online.h"

class ConsentManagerTest : public Online {
 protected:
  LocalConsent& client = dynamic_cast<LocalConsent&>(*Clients::Current().consent);
};

TEST_F(ConsentManagerTest, ARefusalIsAnAnswer) {
  client.isRequired = true;
  accepts = false;
  ConsentManager::Instance();
  Step(3);
  EXPECT_EQ(shown.size(), 1u);
}

TEST_F(ConsentManagerTest, NoFormIsShownWhereNoneIsNeededOrReachable) {
  ConsentManager::Instance();
  Step(1);
  client.isRequired = true;
  client.offline = true;
  ConsentManager::Instance().TestLoadForm();
  Step(1);
  EXPECT_TRUE(shown.empty());
}
