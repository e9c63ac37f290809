// A table with an ante that lies on two spots and two side bets, and nothing else: to test what tables share.
#pragma once

#include "app/player/UserController.h"
#include "table/chips/ChipTable.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BaseGameScene.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"

class SmallTable : public ChipTable {
 protected:
  class Controller : public BaseGameScene {
   public:
    void Start() override {}
  };
  enum Bet { kAnte, kPair, kFlush };

  SmallTable() {
    user.Init();
    user.BankRoll(100);
    TableFrame frame(World::Scene(), {});
    table = World::Scene()->Add<Controller>();
    steps = frame.steps;
    steps->Add({.spots = {frame.AddSpot(Cloth::LeftAnte()), frame.AddSpot(Cloth::RightAnte("Blind"))}});
    steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Pair", 0))}, .isOffered = [this] { return isPairOffered; }});
    steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Flush", 1))}});
    steps->start = [this] {
      if (isRefused) return false;
      ++deals;
      table->BeginRound();
      return true;
    };
    play = frame.AddSpot(Cloth::Play("Play", 4));
    chips = frame.chipView;
    frame.Connect(table, nullptr, nullptr);
    table->AddCommonListeners();
  }

  // An empty table that takes bets.
  void Begin() {
    table->Run(table->FinishRound(BaseGameScene::Ending::Quiet));
    player.Wait(0.6);
  }
  // Taps one after the other, with time for the next buttons.
  void Tap(const std::vector<std::string>& what) {
    for (const std::string& one : what) {
      EXPECT_TRUE(player.Tap(one)) << one;
      player.Wait(0.8);
    }
  }
  ChipSpot* Spot(Bet bet) const { return (*steps)[bet].spots[0]; }
  std::string Bets() const {
    std::string bets;
    for (const Bet bet : {kAnte, kPair, kFlush}) bets += (*steps)[bet].amount.ToText() + " ";
    return bets + std::to_string(deals);
  }

  UserController& user = UserController::GetInstance();
  Controller* table;
  BaseChipController* chips;
  BettingSteps* steps;
  ChipSpot* play;
  bool isPairOffered = true, isRefused = false;
  int deals = 0;
};
