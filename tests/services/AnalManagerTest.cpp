#include "services/AnalManager.h"
#include "services/Online.h"

class AnalManagerTest : public Online {
 protected:
  struct Client : AnalyticsClient {
    std::string last;
    void Log(const std::string& event, const std::string& parameter, const std::string& value) override {
      last = event + "|" + parameter + "|" + value;
    }
  };
  AnalManagerTest() { Clients::Current().analytics = client; }

  const std::shared_ptr<Client> client = std::make_shared<Client>();
  AnalManager& log = AnalManager::GetInstance();
};

TEST_F(AnalManagerTest, EventsBearTheRunningGame) {
  Open(GameType::ULTIMATE_TEXAS_HOLDEM);
  log.LogStartGame();
  EXPECT_EQ(client->last, "ultimateTexasHoldem|StartGame|StartGame");
  log.LogStartGame("3 hands");
  EXPECT_EQ(client->last, "ultimateTexasHoldem|StartGame|3 hands");
  log.LogJackPotWin(PokerJackpotType::SuperRoyal);
  EXPECT_EQ(client->last, "PokerJackPot|AIO-" + Utility::GetGameName() + "|SuperRoyal");
  Edition::IsIsolate = true;
  log.LogJackPotWin(BlackjackJackPot::FOUR_RED_BLACK_A);
  EXPECT_EQ(client->last, "BlackjackJackPot|Isolate-" + Utility::GetGameName() + "|FOUR_RED_BLACK_A");
  Open(GameType::THREE_CARD_BLACKJACK);
  log.LogOpenGame(true);
  EXPECT_EQ(client->last, "Misc|OpenGame|CaribbeanStud");
  log.LogOpenStatPanel(GameType::MIS_STUD);
  EXPECT_EQ(client->last, "StatPanel|MississippiStud|");
}

TEST_F(AnalManagerTest, ARoundEndStartsTheNextRoundsClock) {
  Open(GameType::KAVARI);
  log.LogSessionStart();
  log.LogRoundStart();
  Step(3.5f);
  log.LogRoundEnd(GameType::KAVARI);
  EXPECT_EQ(client->last, "Kavari|RoundTime|3");
  Step(2);
  log.LogRoundEnd(GameType::KAVARI);
  EXPECT_EQ(client->last, "Kavari|RoundTime|2");
  UserController::GetInstance().BankRoll(123'456);
  log.LogSessionEnd();
  EXPECT_EQ(client->last, "Kavari|Session|5-" + Utility::ConvertToKM(123'456));
}
