#include "table/chips/BaseChipController.h"
#include "table/chips/ChipSpriteHolder.h"
#include "table/chips/ChipTable.h"

TEST(ChipSplitTest, AnAmountIsShownInItsLargestChips) {
  const std::pair<const char*, std::vector<Decimal>> cases[] = {
      {"37", {25, 10, 1, 1}},
      {"49", {25, 10, 10, 1, 1, 1}},
      {"999", {100, 100, 100, 100, 100, 100}},
      {"1000", {1000}},
      {"2.5", {1, 1}},
      {"3.5", {1, 1, 1, 1}},
      {"0.5", {}},
      {"0", {}},
      {"-7", {}},
      {"50000000000", {Decimal(50'000'000'000)}},
      {"7000000000000000000000", std::vector<Decimal>(6, Decimal::PowerOfTen(21))},
  };
  for (const auto& [amount, chips] : cases) {
    EXPECT_EQ(ChipSpriteHolder::Split(*Decimal::Parse(amount), ChipSpriteHolder::GetListBetAmount(), 6), chips)
        << amount;
  }
}

class BaseChipControllerTest : public ChipTable {
 protected:
  static BaseChipController::Places TenWins() {
    return {{0, -600}, {0, 600}, {700, 300}, BaseChipController::WinRows({400, 0}, 5, 2)};
  }
  struct Table : BaseChipController {
    Table() : BaseChipController(TenWins()) {}
    using BaseChipController::GetListChipFromMoney;
    ChipSpot ante{this, {-300, 0}}, bonus{this, {-100, 0}, ChipSpot::SideBet};
  };
  // Chips that lie somewhere on the table.
  ChipList Chips(int count) {
    ChipList chips;
    for (; count > 0; --count) {
      const ChipList one = table->AddChip({0, 0}, {-200, -200}, 1);
      chips.insert(chips.end(), one.begin(), one.end());
    }
    player.Wait(1);
    return chips;
  }

  Table* table = World::Scene()->Add<Table>();
};

// ---- the pool

TEST_F(BaseChipControllerTest, AHiddenChipIsUsedAgainAndLeavesItsOldLists) {
  const ChipList old = table->GetListChipFromMoney(11);
  ChipItem* const ten = old[0].Get();
  old[0].Free();
  EXPECT_FALSE(old[0]);
  const ChipList next = table->GetListChipFromMoney(100);
  EXPECT_EQ(next[0].Get(), ten);
  EXPECT_FALSE(old[0]);

  table->MoveListChipToDealer(old);
  player.Wait(1);
  EXPECT_TRUE(next[0]);
  EXPECT_EQ(next[0]->GetMoney(), 100);
  EXPECT_EQ(Shown(), 1);
}

TEST_F(BaseChipControllerTest, AChipThatIsTakenDuringItsFlightChangesItsWay) {
  table->ante.Add(37, 37);
  player.Wait(0.15);
  table->ante.Clear();
  player.Wait(0.25);
  table->ante.Add(5, 5);
  player.Wait(2);
  EXPECT_EQ(Stack(table->ante.At()), "5");
  EXPECT_EQ(Shown(), 1);
}

// ---- spots

TEST_F(BaseChipControllerTest, ABetBecomesOneStack) {
  for (ChipSpot* spot : {&table->ante, &table->bonus}) {
    spot->Add(25, 25);
    player.Wait(1.5);
    EXPECT_EQ(Stack(spot->At()), "25");
    spot->Add(100, 125);
    player.Wait(1.5);
    EXPECT_EQ(Stack(spot->At()), "25 100");
    EXPECT_EQ(spot->list.size(), 2u);
    EXPECT_EQ(spot->total, 125);
  }
}

TEST_F(BaseChipControllerTest, QuickTapsEndAsOneStackWhicheverLandsFirst) {
  for (ChipSpot* spot : {&table->ante, &table->bonus}) {
    spot->Add(10, 10);
    player.Wait(1.5);
    spot->Add(49, 59);  // six chips, which take longer than the one behind them
    player.Wait(0.02);
    spot->Add(1, 60);
    player.Wait(2);
    EXPECT_EQ(Stack(spot->At()), "10 25 25");
  }
  EXPECT_EQ(Shown(), 6);
}

TEST_F(BaseChipControllerTest, SideBetsStayWhenTheOtherChipsGo) {
  table->ante.Add(5, 5);
  table->bonus.Add(10, 10);
  player.Wait(1);
  table->bonus.AddWin(25);
  player.Wait(1);
  table->MoveAllChipToUserExceptSideBetChip(true);
  player.Wait(1);
  EXPECT_EQ(Stack(table->ante.At()), "");
  EXPECT_EQ(Stack(table->bonus.At()), "10");
  EXPECT_EQ(Stack({-120, 40}), "25");
  table->Run(table->bonus.MoveTo(false, false));
  player.Wait(1);
  EXPECT_EQ(Shown(), 0);
}

TEST_F(BaseChipControllerTest, ASideBetShowsItsWinInStacksOfTheBet) {
  const struct {
    int win, bet;
    std::vector<std::string> stacks;  // there are ten places
  } cases[] = {
      {30, 10, {"10", "10", "10", ""}},
      {15, 10, {"10", "5", ""}},
      {5, 0, {""}},
      {250, 5, {"25", "25", "25", "25", "25", "25", "25", "25", "25", "25"}},
      {120, 10, {"10 10", "10 10", "10", "10", "10", "10", "10", "10", "10", "10"}},
  };
  for (const auto& one : cases) {
    table->Run(table->bonus.AddChipWinSidebet(one.win, one.bet));
    player.Wait(3);
    for (size_t i = 0; i < one.stacks.size(); ++i) {
      EXPECT_EQ(Stack(table->places.wins[i]), one.stacks[i]) << one.win << " for " << one.bet;
    }
    table->Reset();
    EXPECT_TRUE(table->bonus.list.empty());
  }
}

// ---- few and many chips

TEST_F(BaseChipControllerTest, FewChipsLeaveOneByOneAndManyInAStream) {
  const struct {
    int chips;
    float time, extra, seconds;
  } cases[] = {{23, 1, 0, 23 * 0.06f}, {24, 1, 0, 1}, {24, 1.5f, 0, 1.5f}, {60, 1, 0.2f, 1.2f}, {60, 1.1f, 0, 1.1f}};
  for (const auto& one : cases) {
    const ChipList chips = Chips(one.chips);
    double end = 0;
    const double start = World::GameTime();
    EXPECT_EQ(table->MoveListChipToUser(chips, true, one.time, [&] { end = World::GameTime(); }), one.extra);
    EXPECT_FALSE(chips[0]);  // they belong to the move from now on
    player.Wait(4);
    EXPECT_NEAR(end - start, one.seconds, one.chips == 23 ? 0.4 : 0.03) << one.chips;
    EXPECT_EQ(Shown(), 0);
  }
}

TEST_F(BaseChipControllerTest, TheWholeTableIsSweptWithinASecondAtAnySpeed) {
  table->SetSpeed(0.5f);
  table->ante.Add(5, 5);
  Chips(40);
  table->MoveAllChipToDealer({&table->ante});
  player.Wait(0.5);
  EXPECT_GT(Shown(), 10);
  player.Wait(0.85);
  EXPECT_EQ(Shown(), 1);
  EXPECT_EQ(Stack(table->ante.At()), "5");
}

TEST_F(BaseChipControllerTest, AStackOfSixFliesFromItsTop) {
  table->ante.Add(999, 999);
  player.Wait(2);
  table->MoveListChipTo(table->ante.list, true, false);
  player.Wait(0.3);
  EXPECT_EQ(Stack(table->ante.At()), "100 100 100");
  player.Wait(0.25);
  EXPECT_EQ(Shown(), 6);
  player.Wait(0.1);
  EXPECT_EQ(Shown(), 0);
}

// ---- the jackpot

TEST_F(BaseChipControllerTest, AJackpotFillsItsShareOfThePlaces) {
  class Hall : public BaseChipController {
   public:
    Hall() : BaseChipController({{0, -600}, {0, 600}, {700, 300}, WinRows({0, 0}, 50, 1)}) {}
  };
  Hall* hall = World::Scene()->Add<Hall>();
  const struct {
    PokerJackpotType type;
    int64_t money;
    int places;
  } cases[] = {{PokerJackpotType::None, 1000, 0},
               {PokerJackpotType::Flush, 300, 3},
               {PokerJackpotType::FullHouse, 300, 3},
               {PokerJackpotType::FourOfKind, 400, 4},
               {PokerJackpotType::StraightFlush, 600, 6},
               {PokerJackpotType::RoyalFlush, 100'000, 14},
               {PokerJackpotType::SuperRoyal, 9'000'000, 50}};
  for (const auto& one : cases) {
    hall->Run(hall->AddChipJackPot(one.type, one.money));
    player.Wait(17);
    int filled = 0;
    for (const Place& place : hall->places.wins) filled += !Stack(place).empty();
    EXPECT_EQ(filled, one.places) << static_cast<int>(one.type);
    hall->Run(hall->MoveJackpotChip(1));
    player.Wait(6);
    EXPECT_EQ(Shown(), 0);
  }
  hall->Run(hall->AddChipJackPot(BlackjackJackPot::THREE_A_SAME_SUIT, 1000));
  player.Wait(3);
  EXPECT_EQ(Shown(), 10);

  table->Run(table->AddChipJackPot(PokerJackpotType::Flush, 100));
  player.Wait(3);
  EXPECT_EQ(Stack(table->places.wins[0]), "100") << "of few places it's at least one";
}
