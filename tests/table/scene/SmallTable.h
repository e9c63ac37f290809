// A table with an ante that lies on two spots and two side bets, and nothing else: to test what tables share.
#pragma once

#include "app/player/UserController.h"
#include "table/chips/ChipTable.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BaseButtonControllerPoker.h"
#include "table/scene/BaseGameScene.h"
#include "table/scene/TableFrame.h"

class SmallTable : public ChipTable {
 protected:
  class Controller : public BaseGameScene {
   public:
    void Start() override {}
    void OnChipBetClick(const Decimal& chip) override { steps->OnChip(chip); }
    Decimal GetTotalBet() override { return steps->Total(); }
    BettingSteps* steps = nullptr;
  };
  class Buttons : public BaseButtonControllerPoker {
   public:
    using BaseButtonControllerPoker::BaseButtonControllerPoker;
    void OnAdd() override {
      BaseButtonControllerPoker::OnAdd();
      pair = AddSideBet("PAIR");
      flush = AddSideBet("FLUSH", true);
    }
    Step pair, flush;
  };
  struct Chips : BaseChipController {
    Chips() : BaseChipController(Places()) {}
    ChipSpot ante{this, {-400, 0}}, blind{this, {-250, 0}};
    ChipSpot pair{this, {-100, 0}, ChipSpot::SideBet}, flush{this, {50, 0}, ChipSpot::SideBet};
  };
  enum Spot { kAnte, kPair, kFlush };

  SmallTable() {
    user.Init();
    user.BankRoll(100);
    TableFrame frame(World::Scene(), {});
    table = World::Scene()->Add<Controller>();
    frame.Connect(table);
    table->_misController = BaseMiscController::Make(frame.messages);
    chips = frame.chips->Add<Chips>();
    table->SetController(nullptr, chips, nullptr);
    steps = table->steps = World::Scene()->Add<BettingSteps>();
    auto* buttons = frame.controls->Add<Buttons>(steps);
    steps->scene = table;
    steps->buttons = buttons;
    steps->trail = BaseTrailController::Make(frame.chips);
    steps->start = [this](bool) { ++deals; };
    Add({&chips->ante, &chips->blind}, buttons->Ante());
    Add({&chips->pair}, buttons->pair).isOffered = [this] { return isPairOffered; };
    Add({&chips->flush}, buttons->flush);
    table->AddCommonListeners();
  }

  BettingSteps::Spot& Add(std::vector<ChipSpot*> spots, const BettingSteps::Buttons& buttons) {
    return steps->Add({.place = spots[0]->place.at,
                       .times = static_cast<int>(spots.size()),
                       .addChips =
                           [=](const Decimal& money, const Decimal& total) {
                             for (ChipSpot* spot : spots) spot->Add(money, total);
                           },
                       .clearChips =
                           [=] {
                             for (ChipSpot* spot : spots) spot->Clear();
                           },
                       .buttons = buttons});
  }

  // An empty table that takes bets.
  void Begin() {
    steps->Reset();
    steps->Begin();
    player.Wait(0.2);
  }
  // Taps one after the other, with time for the next buttons.
  void Tap(const std::vector<std::string>& what) {
    for (const std::string& one : what) {
      EXPECT_TRUE(player.Tap(one)) << one;
      player.Wait(0.4);
    }
  }
  std::string Bets() const {
    std::string bets;
    for (const Spot spot : {kAnte, kPair, kFlush}) bets += (*steps)[spot].amount.ToText() + " ";
    return bets + std::to_string(deals);
  }

  UserController& user = UserController::GetInstance();
  Controller* table;
  Chips* chips;
  BettingSteps* steps;
  bool isPairOffered = true;
  int deals = 0;
};
