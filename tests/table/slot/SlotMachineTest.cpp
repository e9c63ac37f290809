// The slot machine: what it pays, its tickets, and what the player sees of both.
#include "services/Online.h"
#include "table/slot/SlotMachineServer.h"
#include "table/slot/SlotMachineTickets.h"

using Rules = SlotMachineRules;
using enum SlotMachineLineWinType;

TEST(SlotMachineRulesTest, LinesAndWhatTheyPay) {
  using enum SlotMachineSlotItemType;
  const struct {
    Rules::Item items[3];
    SlotMachineLineWinType kind;
    int factor;
  } cases[] = {{{THREE_STAR, APPLE, APPLE}, ANY_THREE_STAR, 10},
               {{THREE_STAR, THREE_STAR, THREE_STAR}, THREE_3_STAR, 100},
               {{APPLE, SEVEN, APPLE}, TWO_APPLE, 2},
               {{APPLE, APPLE, APPLE}, THREE_APPLE, 20},
               {{TWO_STAR, TWO_STAR, TWO_STAR}, THREE_2_STAR, 80},
               {{ONE_STAR, ONE_STAR, ONE_STAR}, THREE_1_STAR, 50},
               {{DIAMOND, DIAMOND, DIAMOND}, THREE_3_DIAMOND, 1000},
               {{SEVEN, SEVEN, BELL}, NONE, 0}};
  // One THREE_STAR beside two apples counts as ANY_THREE_STAR at 10, not as TWO_APPLE at 2, and
  // apples need not be neighbours to make a pair.
  for (const auto& [items, kind, factor] : cases) {
    EXPECT_EQ(Rules::GetWinOfLine(items[0], items[1], items[2]), kind);
    EXPECT_EQ(Rules::GetWinAwardFactorOfLine(kind), factor);
  }
  const Rules::Window sevens{SEVEN, SEVEN, SEVEN};
  // Five lines at a stake of 100 and a factor of 150 for three sevens: 5 * 100 * 150 = 75,000.
  EXPECT_EQ(Rules::Evaluate({sevens, sevens, sevens}, 100).Total(), 75'000);
  const Rules::Spin diagonal =
      Rules::Evaluate({{{BELL, SEVEN, ONE_STAR}, {CLOVER, BELL, SEVEN}, {ONE_STAR, MONEY, BELL}}}, 100);
  // The bells run from corner to corner; the other diagonal is star, bell, star and pays nothing,
  // so just one line may win.
  ASSERT_EQ(diagonal.wins.size(), 1u);
  EXPECT_EQ(diagonal.wins[0].number, 3);
}

// The return of a ticket, from the symbols on the reels.
TEST(SlotMachineRulesTest, WhatASpinIsWorth) {
  double sum = 0, symbols = 0;
  for (const int copies : Rules::kCopies) symbols += copies;
  EXPECT_EQ(symbols, 288);
  for (int a = 0; a < 10; ++a)
    for (int b = 0; b < 10; ++b)
      for (int c = 0; c < 10; ++c) {
        // Each ordered triple is weighted by the product of its copies, the number of ways to draw
        // it out of 288 * 288 * 288.
        const auto kind = Rules::GetWinOfLine(Rules::Item(a), Rules::Item(b), Rules::Item(c));
        sum += Rules::GetWinAwardFactorOfLine(kind) * double(Rules::kCopies[a]) * Rules::kCopies[b] * Rules::kCopies[c];
      }
  // Lines share symbols, but the mean of a sum is the sum of the means: one line's mean factor,
  // about 7.83, times five lines and the stake of 100 gives 3914.
  const double perSpin = sum / (symbols * symbols * symbols) * 5 * 100;
  EXPECT_NEAR(perSpin, 3914, 1);
  double drawn = 0;
  constexpr int kSpins = 40'000;
  for (int i = 0; i < kSpins; ++i) drawn += Rules::Draw(100).Total();
  EXPECT_NEAR(drawn / kSpins, perSpin, 250);
}

class SlotMachineTicketsTest : public Online {
 protected:
  // The clock is global; left set, it would reach later tests.
  ~SlotMachineTicketsTest() override { Utility::SetUtcClock({}); }
  // The game's own time.
  void SetClock(int day, int hour, int minute = 0) {
    using namespace std::chrono;
    // An hour below 7 falls on the UTC day before: 0:30 on the 11th is 17:30 on the 10th.
    const auto utc = sys_days(2024y / 3 / day) + hours(hour - 7) + minutes(minute);
    Utility::SetUtcClock([utc] { return system_clock::time_point(utc); });
  }
};

TEST_F(SlotMachineTicketsTest, ThreeComeEachMorningWhateverTheClockDoes) {
  using Tickets = SlotMachineTickets;
  SetClock(10, 23);
  EXPECT_TRUE(Tickets::CheckAndReward()) << "a new player";
  EXPECT_FALSE(Tickets::CheckAndReward());
  EXPECT_EQ(Tickets::GetTicketCount(), 3);
  EXPECT_EQ(store.GetString("SlotMachineLastTimeReceiveFreeTicket", ""), "2024,3,10,23,0,0");
  EXPECT_EQ(Tickets::GetTimeLeft(), std::chrono::hours(8));
  SetClock(11, 0, 30);
  EXPECT_FALSE(Tickets::CheckAndReward()) << "a new day, but not yet seven";
  EXPECT_EQ(Tickets::GetTimeLeft(), std::chrono::minutes(390));
  SetClock(8, 12);  // set back
  EXPECT_FALSE(Tickets::CheckAndReward());
  // Counted from the clock as it now stands to the next seven o'clock, noon to 7:00 on the 9th,
  // and not from the last grant on the 10th.
  EXPECT_EQ(Tickets::GetTimeLeft(), std::chrono::hours(19));
  SetClock(9, 8);
  EXPECT_TRUE(Tickets::CheckAndReward()) << "the clock had run ahead";
  SetClock(11, 7, 1);
  EXPECT_TRUE(Tickets::CheckAndReward());
  EXPECT_EQ(Tickets::GetTicketCount(), 9);
  EXPECT_EQ(Tickets::CountdownText(std::chrono::seconds(9 * 3600 + 5 * 60 + 3)), "9:5:3");
  EXPECT_EQ(Tickets::CountdownText(std::chrono::seconds(45 * 60 + 7)), "45:7");
}

TEST_F(SlotMachineTicketsTest, ASpinCostsATicketAndItsWinIsInTheBankroll) {
  // Without a ticket there is no spin. The calls below add 1 and 2 tickets, with a different flag
  // each, and GetTicketCount reports them together: 2 are left after the first spin.
  EXPECT_FALSE(SlotMachineServer::RequestStartGame());
  SlotMachineTickets::IncreaseTicket(1, true);
  SlotMachineTickets::IncreaseTicket(2, false);
  UserController& user = UserController::GetInstance();
  for (int left = 2; left >= 0; --left) {
    // Read before the request, which pays the win at once. The price is the ticket alone, so the
    // bankroll rises by exactly the total.
    const Decimal before = user.BankRoll();
    const auto spin = SlotMachineServer::RequestStartGame();
    ASSERT_TRUE(spin);
    EXPECT_EQ(user.BankRoll(), before + spin->Total());
    EXPECT_EQ(SlotMachineTickets::GetTicketCount(), left);
  }
  EXPECT_EQ(store.GetInt("SlotMachineTicketCount_adsTicketCount", -1), 0);
}
