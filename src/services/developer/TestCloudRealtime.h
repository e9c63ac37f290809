// Fills the cloud database with its first content and tries out accounts. It works on the tree for tests, unless the
// game has opened the players' one before.
#pragma once

#include <utility>

#include "engine/scene/Component.h"

class TestCloudRealtime : public Component {
 public:
  void Start() override;

  // ---- settings
  void RefillPackConfig();
  void AdConfig();
  // ---- jackpots
  void InitDataJackpot();
  void InitDataGameIsolate();
  void Test();  // bets on and on
  // ---- accounts
  void InitUserConfig();
  void TestUserAPI();
  // ---- reading
  void TestExist();
  void Test2();  // logs every change of a node

  static constexpr std::pair<const char*, void (TestCloudRealtime::*)()> kOperations[] = {
      {"REFILL PACKS", &TestCloudRealtime::RefillPackConfig},
      {"ADVERTISING", &TestCloudRealtime::AdConfig},
      {"JACKPOT VALUES", &TestCloudRealtime::InitDataJackpot},
      {"LIVE JACKPOTS", &TestCloudRealtime::InitDataGameIsolate},
      {"BET ON AND ON", &TestCloudRealtime::Test},
      {"NEW ACCOUNT", &TestCloudRealtime::InitUserConfig},
      {"CHANGE ACCOUNT", &TestCloudRealtime::TestUserAPI},
      {"READ A NODE", &TestCloudRealtime::TestExist},
      {"FOLLOW A NODE", &TestCloudRealtime::Test2},
  };

 private:
  Task BetForever();
  Task ReadNode();
};
