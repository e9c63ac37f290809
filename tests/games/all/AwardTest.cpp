// Money for watching an advertisement: the sum that's offered is the sum that comes, and it's told once.
#include "play/TableTest.h"

class AwardTest : public TableTest {};

// Each edition opens with too little money for its button, which brings the offer instead of a
// bet. The same sum must then stand in the offer, in the bankroll and in the message.
TEST_F(AwardTest, WhatIsOfferedIsPaidAndTold) {
  const struct {
    const char* edition;
    int money;
    const char* button;
    const char* offer;
  } cases[] = {{"", 500, "BANKROLL", "Do you want to watch an ad to receive 9371 chips?"},
               {"TexasHoldem", 500, "BANKROLL", "Do you want to watch an ad to receive 9371 chips?"},
               {"VideoPoker", 3, "BET MAX", "Not enough credits. Watch a 5-second ad to receive 9371 credits?"}};
  for (const auto& one : cases) {
    SCOPED_TRACE(one.edition);
    Open(one.edition, {.money = one.money});
    Tap({one.button});
    player->Wait(1);
    EXPECT_TRUE(player->Sees(one.offer)) << Screen();
    Tap({"OK"});
    player->Wait(1);
    // An exact sum, so the tap that led to the offer may not have cost anything either.
    EXPECT_EQ(user.BankRoll(), one.money + 9371);
    EXPECT_TRUE(player->Sees("You have received 9371 chip")) << Screen();
    Tap({"OK"});
    player->Wait(1);
    // Closing the message must not bring it up again.
    EXPECT_FALSE(player->Sees("received"));
  }
}
