// What buttons and banners say about money is what happens to it.
#include "cards/StackShoe.h"
#include "play/TableTest.h"
#include "table/rules/BaseGameServer.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {

struct Round {
  const char* name;
  const char* scene;
  int variant, ante;
  std::vector<int> draws;
  std::vector<std::string> taps;
  const char* sum;
};

void PrintTo(const Round& round, std::ostream* out) {
  *out << round.name;
}

class SumsTest : public TableTest, public testing::WithParamInterface<Round> {
 protected:
  // The last round was an ante alone.
  void Begin() {
    const Round& round = GetParam();
    Open(round.scene, {.money = 10'000});
    MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), round.variant);
    for (int spot = 0; spot < UserController::kLastBets; ++spot) user.LastBet(spot, spot == 0 ? round.ante : 0);
    Open(round.scene);
    WaitFor("REBET");
    StackShoe(round.draws);
  }
};
using PricesTest = SumsTest;
using BannersTest = SumsTest;

std::string NameOf(const testing::TestParamInfo<Round>& test) {
  return test.param.name;
}

}  // namespace

// Whoever has exactly what the last button names may press it, and has nothing left.
TEST_P(PricesTest, AButtonTakesWhatItNames) {
  const Round& round = GetParam();
  Begin();
  std::vector<std::string> taps = round.taps;
  const std::string last = taps.back() + " " + round.sum;
  taps.pop_back();
  Tap(taps);
  WaitFor(last);
  player->Wait(1);
  user.BankRoll(*Decimal::Parse(round.sum));
  const Decimal staked = BaseGameServer::GetBooks().stakes;
  player->Tap(last);
  player->Wait(0.8);
  EXPECT_EQ(BaseGameServer::GetBooks().stakes - staked, *Decimal::Parse(round.sum)) << Screen();
}

// Where the table has a jackpot, the deal takes 2 for it, and so does each later bet that joins it.
INSTANTIATE_TEST_SUITE_P(
    Tables, PricesTest,
    testing::Values(Round{"Rebet", "Kavari", 0, 100, {}, {"REBET"}, "102"},
                    Round{"RebetWithFee", "ThreeCardPoker", 1, 1000, {}, {"REBET"}, "1012"},
                    Round{"Split", "BlackJack", 0, 100, Cards("8s 8h 6c 9d"), {"REBET", "SPLIT"}, "102"},
                    Round{"Insurance", "BlackJack", 0, 25, Cards("8s 7h Ah 9d"), {"REBET", "INSURANCE"}, "12.5"},
                    Round{"CardWithJackpot", "BonusSix", 0, 5, {}, {"REBET", "BET"}, "7"}),
    NameOf);

TEST_P(BannersTest, AWinIsToldAsThisTableCountsIt) {
  const Round& round = GetParam();
  Begin();
  Tap(round.taps);
  for (int tenth = 0; tenth < 100 && !player->Sees("YOU WIN"); ++tenth) player->Wait(0.1);
  player->Wait(0.7);  // it counts up
  EXPECT_TRUE(player->Sees("+" + std::string(round.sum))) << Screen();
}

// A war and a raise win one stake, and what came back isn't told; elsewhere it is, but for a blind.
INSTANTIATE_TEST_SUITE_P(
    Tables, BannersTest,
    testing::Values(
        Round{"War", "CasinoWar", 0, 25, Cards("9s 9h Kd 2c"), {"REBET", "WAR"}, "25"},
        Round{"PokerWar", "PokerWar", 0, 25, Cards("As 2c 3d"), {"REBET", "RAISE"}, "50"},
        Round{"Kavari",
              "Kavari",
              0,
              25,
              Cards("As Ah 2c 7d Ks Kh 9d 4c 5s"),
              {"REBET", "BET 50", "CHECK", "CHECK"},
              "125"},
        Round{"Blind", "UltimateTexasHoldem", 0, 10, Cards("As Ah 2s 5d 8s 10d 3h Kd Kc"), {"REBET", "BET 40"}, "100"}),
    NameOf);
