#include "engine/view/Player.h"
#include "services/Online.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/KavariJackpotController.h"

class JackpotPanelTest : public Online {
 protected:
  using Pair = std::pair<int64_t, int64_t>;

  void Set(int64_t pool, int64_t counter) {
    ServerDataManager::SetData(pool, {"Jackpot", "Current", "Overall"});
    ServerDataManager::SetData(counter, {"Jackpot", "Current", "Kavari"});
    Step(0.2f);
  }
  Pair Pool() {
    const auto number = [this](const char* key) { return *Stored({"Jackpot", "Current", key}).As<int64_t>(); };
    return {number("Overall"), number("Kavari")};
  }
  void Open(GameType game = GameType::KAVARI) {
    auto* chips = World::Scene()->AddChild("chips")->Add<BaseChipController>(BaseChipController::Places());
    panel = KavariJackpotController::Make(World::Scene(), chips, game);
    Step(0);
    panel->Init();
  }
  // The text below the heading.
  std::string Shown() const {
    std::vector<std::string> texts;
    panel->Owner()->ForEach<Label>([&](const Label* label) { texts.push_back(label->Text()); });
    return texts.at(1);
  }

  KavariJackpotController* panel = nullptr;
};

TEST_F(JackpotPanelTest, BetsAndWinsMoveThePoolThatAllTablesShare) {
  Set(10'000, 300);
  Open(GameType::THREE_CARD_POKER);
  EXPECT_EQ(Shown(), "5002") << "until the cloud answers";
  Step(1.5f);
  EXPECT_EQ(Shown(), "10000");
  panel->Change(2);
  Step(0.2f);
  EXPECT_EQ(Shown(), "10002");
  panel->Change(-200);
  Step(0.3f);
  EXPECT_EQ(Pool(), Pair(9'802, 102));
}

TEST_F(JackpotPanelTest, APoolThatWasWonIsFilledAgain) {
  Set(4'999, 0);
  Open();
  Step(1.4f);
  EXPECT_EQ(Shown(), "4999");
  Step(1.2f);
  EXPECT_EQ(Shown(), "5002");
  EXPECT_EQ(Pool(), Pair(5'002, 5'002));
}

TEST_F(JackpotPanelTest, ThePoolStaysBelowItsCeiling) {
  const std::pair<int64_t, int64_t> ceilings[] = {{2'000'000, 2'000'000}, {5'000, 5'000'000}};
  for (const auto& [stored, real] : ceilings) {
    ServerDataManager::SetData(stored, {"Jackpot", "Config", "Max"});
    Set(6'000'000, 0);
    Open();
    Step(2);
    EXPECT_EQ(Pool().first, real);
    panel->Owner()->Destroy();
    Step(0);
  }
}

TEST_F(JackpotPanelTest, WithoutTheCloudTheLastPoolGoesOnUntilItAnswers) {
  Set(10'000, 0);
  Open();
  Step(2);
  panel->Owner()->Destroy();
  Cloud().offline = true;
  Open();
  for (int i = 0; i < 3; ++i) panel->Change(2);
  Step(2);
  EXPECT_EQ(Shown(), "10006");
  panel->Change(-10'000);
  EXPECT_EQ(Shown(), "5002") << "filled again";
  Cloud().offline = false;
  Step(60);
  EXPECT_EQ(Shown(), "5002") << "the shared one has paid, too";
}

TEST_F(JackpotPanelTest, WhatTheCloudHasntHeardOfCantBeWonAgain) {
  Set(10'000, 0);
  Open();
  Step(2);
  Cloud().offline = true;
  panel->Change(-10'000);
  panel->Owner()->Destroy();
  Open();
  EXPECT_EQ(Shown(), "5002");
}

// The player was credited at the start.
TEST_F(JackpotPanelTest, AWinThatTheLastRunDidNotEndLeavesThePoolOnce) {
  Set(10'000, 3'000);
  Open();
  panel->KeepOnTable(1'000);
  for (int run = 0; run < 2; ++run) {
    UserController::GetInstance().Init();
    panel->Owner()->Destroy();
    Open(GameType::LET_IT_RIDE);
    Step(2);
    EXPECT_EQ(Pool(), Pair(9'000, 2'000));
  }
}

TEST_F(JackpotPanelTest, EveryHandWinsItsAmountOrItsShare) {
  Open();
  panel->Change(123'457 - 5'002);
  const struct {
    PokerJackpotType type;
    int64_t money;
    const char* text;
  } poker[] = {
      {PokerJackpotType::Flush, 100, "You have a flush\nand won 100 chips from the jackpot!"},
      {PokerJackpotType::FourOfKind, 3000, "You have four of a kind\nand won 3000 chips from the jackpot!"},
      {PokerJackpotType::StraightFlush, 12'345, "You have a straight flush\nand won 12345 chips from the jackpot!"},
      {PokerJackpotType::RoyalFlush, 123'457, "You have a royal flush\nand won 123457 chips from the jackpot!"},
      {PokerJackpotType::SuperRoyal, 123'457, "You have a royal flush\nand won 123457 chips from the jackpot!"},
      {PokerJackpotType::None, 0, ""},
  };
  for (const auto& [type, money, text] : poker) {
    EXPECT_EQ(panel->GetPokerJackpotWinMoney(type), money);
    EXPECT_EQ(panel->GetDescriptionPoker(type), text);
  }
  EXPECT_EQ(panel->GetBlackjackJackpotWinMoney(BlackjackJackPot::TWO_UNSUITED_A), 50);
  EXPECT_EQ(panel->GetBlackjackJackpotWinMoney(BlackjackJackPot::FOUR_RED_BLACK_A), 123'457);
  EXPECT_EQ(panel->GetDescriptionBlackjack(BlackjackJackPot::THREE_A_SAME_SUIT),
            "You have three aces of one suit\nand won 5000 chips from the jackpot!");
}
