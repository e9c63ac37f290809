#include "engine/device/LocalConsent.h"
#include "services/ConsentManager.h"
#include "services/Online.h"

class ConsentManagerTest : public Online {
 protected:
  LocalConsent& client = dynamic_cast<LocalConsent&>(*Clients::Current().consent);
};

TEST_F(ConsentManagerTest, TheFormComesBackUntilItIsAnswered) {
  client.isRequired = true;
  accepts = false;
  ConsentManager::Instance();
  Step(1);
  EXPECT_GT(shown.size(), 1u);
  accepts = true;
  Step(0.5f);
  const size_t answered = shown.size();
  Step(2);
  EXPECT_EQ(shown.size(), answered);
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
