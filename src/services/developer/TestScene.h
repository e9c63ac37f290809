// Tries out advertisements, a busy jackpot, the readers of numbers, stored money of both old kinds, new accounts, and
// cards.
#pragma once

#include <cstdint>
#include <utility>

#include "engine/scene/Component.h"

class TestScene : public Component {
 public:
  void Update() override;
  void OnDestroy() override { LogTotal(); }

  void OnShowAdsButtonClick();
  void PushMoneyJackpot();
  void TestParseLong();
  // The player's money as the oldest versions stored it, a whole number, and as a text.
  void TestUnAffectedUser();
  void TestAffectedUser();
  // How often a drawn number, or one of six, comes up.
  void DoTest();
  void ShowNewAccount();
  void ShowCards();

  static constexpr std::pair<const char*, void (TestScene::*)()> kOperations[] = {
      {"ADVERTISEMENT", &TestScene::OnShowAdsButtonClick}, {"BUSY JACKPOT", &TestScene::PushMoneyJackpot},
      {"READ NUMBERS", &TestScene::TestParseLong},         {"MONEY AS NUMBER", &TestScene::TestUnAffectedUser},
      {"MONEY AS TEXT", &TestScene::TestAffectedUser},     {"DRAW NUMBERS", &TestScene::DoTest},
      {"NEW ACCOUNT", &TestScene::ShowNewAccount},         {"CARDS", &TestScene::ShowCards},
  };

 private:
  Task Push();
  void LogTotal() const;

  float start = 0;    // seconds since the scene began
  int64_t total = 0;  // chips that went into the jackpot
};
