// The game as a real process that ends at any moment, as phones end it, or is closed in the middle of a round.
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include "cards/StackShoe.h"
#include "play/TableTest.h"
#include "services/ServerDataKey.h"
#include "services/ServerDataManager.h"

// A run's end: by its number.
enum Ending { Killed, KilledLater, KilledAtDeal, ClosedInRound, Endings };

class KilledProcessTest : public TableTest {
 protected:
  // Plays rounds that give every bet back, for as long as it may. Some of them win the jackpot.
  [[noreturn]] void Play(int run, int toParent) {
    Open("", {.seed = static_cast<uint64_t>(run) + 1});
    static_cast<void>(!write(toParent, "", 1));
    const int ending = run % Endings;
    for (int i = 0;; ++i) {
      const bool isDeal = player->CanTap("REBET");
      if (isDeal) StackShoe(i % 2 ? "2h 3h 2c 3d 9h 10h Jh Qh Kh" : "2h 3c 2c 3d 9h 10c Jh Qs Ks");
      for (const char* button : {"REBET", "BET 88", "CHECK", "OK"}) {
        if (player->CanTap(button)) player->Tap(button);
      }
      const bool isLast = isDeal && i > 20 * run;
      if (isLast && ending == KilledAtDeal) raise(SIGKILL);
      player->Wait(0.1);
      if (isLast && ending == ClosedInRound) {
        Close();
        _exit(0);
      }
    }
  }

  // All chips that there are: the player's and the pool's.
  Decimal Chips() {
    player->Wait(5);  // the pool gets what it's owed
    const int64_t id =
        ServerDataManager::RequestGetData({ServerDataKey::Jackpot, ServerDataKey::Current, ServerDataKey::Overall});
    while (!ServerDataManager::IsFinish(id)) player->Wait(0.1);
    pool = ServerDataManager::GetLong(id, true);
    return user.Money() + pool;
  }

  int64_t pool = 0;
};

TEST_F(KilledProcessTest, NoChipIsLostOrMadeBetweenThePlayerAndTheJackpot) {
  Open("");
  for (int spot = 0; spot < UserController::kLastBets; ++spot) user.LastBet(spot, spot == 0 ? 44 : 0);
  const Decimal chips = Chips();
  const int64_t before = pool;
  Close();
  for (int run = 0; run < 24; ++run) {
    int ends[2];
    ASSERT_EQ(pipe(ends), 0);
    const pid_t child = fork();
    if (child == 0) Play(run, ends[1]);
    close(ends[1]);
    char started = 0;
    EXPECT_EQ(read(ends[0], &started, 1), 1);
    if (run % Endings <= KilledLater) {
      usleep(static_cast<useconds_t>(run * 7919 % 60'000));
      kill(child, SIGKILL);
    }
    waitpid(child, nullptr, 0);
    close(ends[0]);
    if (run % 3) continue;  // the next one begins with what this one left
    Open("");
    ASSERT_EQ(Chips(), chips) << "run " << run;
    Close();
  }
  Open("");
  EXPECT_EQ(Chips(), chips);
  EXPECT_NE(pool, before) << "nothing was played";
}
