// Plays the blackjack tables through the screen with stacked cards, and looks at the bankroll afterwards.
#pragma once

#include "cards/StackShoe.h"
#include "play/TableTest.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

class PlayedTable : public TableTest {
 protected:
  static constexpr int kMoney = 1000;

  struct Ending {
    const char* what;
    const char* cards;              // as they are drawn
    std::vector<std::string> taps;  // after the deal of an ante of 10
    double balance;                 // without the jackpot's stakes
    int jackpots = 1;               // how often 2 go there
  };

  // Of the cards as they are drawn, those that lie open after the deal: the player's two, and one of the dealer's.
  std::vector<size_t> openFirst = {0, 1, 2};

  // The table with its options: whole numbers, by their keys in the store.
  void OpenWith(const std::string& scene, const std::map<std::string, int>& options = {}) {
    Open(scene, {.money = kMoney});
    for (const auto& [key, value] : options) MyPlayerDataSaver::SetInt(key, value);
    Close();
    Open(scene, {.money = kMoney});
    WaitFor("chip 10");
  }

  // Without side bets, unless the table is asked for them.
  static std::map<std::string, int> NoSideBets(const std::string& game) {
    using namespace PlayerPrefKey;
    std::map<std::string, int> options;
    for (const char* key : {BlackjackEnableMatchDealer, BlackjackEnableMatchDealerDown, Spanish21EnableMatchDealer,
                            Spanish21EnableMatchDealerDown, Spanish21AcePlus, Spanish21Bonus16})
      options[key] = 0;
    for (const char* key : {SideBet213, SideBetAnyPair, SideBetHot3}) options[game + key] = 0;
    return options;
  }

  void Deal(const std::string& cards, const std::vector<std::string>& taps) {
    StackShoe(Cards(cards));
    Tap(taps);
  }

  // Each of them from the same bankroll.
  void Check(const std::vector<Ending>& endings, const std::vector<std::string>& deal = {"chip 10", "DEAL"}) {
    for (const Ending& ending : endings) {
      SCOPED_TRACE(ending.what);
      const Decimal before = user.BankRoll();
      Deal(ending.cards, deal);
      Tap(ending.taps);
      WaitFor("chip 10");
      std::vector<int> open;
      for (const size_t draw : openFirst) open.push_back(Cards(ending.cards)[draw]);
      ExpectSeen(open);
      EXPECT_EQ(user.BankRoll() - before, Decimal(ending.balance) - 2 * ending.jackpots);
      EXPECT_FALSE(NextStacked()) << "not all cards were drawn";
      if (HasFailure()) return;
    }
  }

  // The same for rounds that are left after these taps, and for those that end with the process.
  void CheckLeaving(const std::string& scene, const std::vector<Ending>& endings,
                    const std::vector<std::string>& deal = {"chip 10", "DEAL"}) {
    for (const Ending& ending : endings) {
      for (const bool isKilled : {false, true}) {
        SCOPED_TRACE(std::string(ending.what) + (isKilled ? ", killed" : ", left"));
        Open(scene, {.money = kMoney});
        WaitFor("chip 10");
        Deal(ending.cards, deal);
        Tap(ending.taps);
        isKilled ? Kill() : Close();
        Open(scene);
        EXPECT_EQ(user.BankRoll() - kMoney, Decimal(ending.balance) - 2 * ending.jackpots);
      }
    }
  }
};
