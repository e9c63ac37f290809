// Each ending of the house games as a player sees it: the draws are stacked, the taps are a person's, and the bankroll
// is right to the last chip.
#include "engine/scene/Events.h"
#include "engine/view/Touch.h"
#include "play/TableTest.h"
#include "stats/records/StatController.h"
#include "values/MessengerDefine.h"

namespace {

struct Ending {
  const char* name;
  const char* scene;
  int money;
  std::vector<int> draws;
  std::vector<std::string> taps;
  const char* left;  // of the bankroll
  const char* next;  // what can be tapped when the table takes bets again
  // What was seen by then.
  std::vector<int> cards;
  std::string told = "";
};

// How a failure names it.
void PrintTo(const Ending& ending, std::ostream* out) {
  *out << ending.name;
}

std::vector<Ending> Endings() {
  const auto war = [](const char* name, const char* cards, std::vector<std::string> taps, const char* left) {
    taps.insert(taps.begin(), {"chip 25", "OK"});
    return Ending{name, "CasinoWar", 1000, Cards(cards), taps, left, "REBET", FirstCards(2, cards)};
  };
  const auto redDog = [](const char* name, const char* cards, std::vector<std::string> taps, const char* left,
                         const char* told = "") {
    taps.insert(taps.begin(), {"chip 25", "DEAL"});
    return Ending{name, "RedDog", 1000, Cards(cards), taps, left, "REBET", Cards(cards), told};
  };
  const auto hiLo = [](const char* name, const char* cards, std::vector<std::string> taps, const char* left) {
    taps.insert(taps.begin(), {"chip 25", "DEAL"});
    return Ending{name, "HiLo", 1000, Cards(cards), taps, left, "REBET", {Cards(cards).back()}};
  };
  const auto baccarat = [](const char* name, const char* cards, std::vector<std::string> taps, const char* left) {
    return Ending{name, "Baccarat", 1200, Cards(cards), taps, left, "DEAL", FirstCards(4, cards)};
  };
  const auto sicBo = [](const char* name, std::vector<int> dice, std::vector<std::string> taps, const char* left) {
    taps.push_back("START");
    return Ending{
        name, "Sicbo", 1000, dice, taps, left, "LAST BET", {}, std::to_string(dice[0] + dice[1] + dice[2]) + " points"};
  };
  const auto race = [](const char* name, const char* cards, const char* left, const char* winner) {
    const std::vector<std::string> taps = {"DEAL", "SKIP", "PLACE BET", "BET", "FINISH"};
    return Ending{name, "HorseRace", 1000, Cards(cards), taps, left, "DEAL", Cards(winner)};
  };
  const auto roulette = [](const char* name, const char* cards, std::vector<std::string> taps, const char* left,
                           const char* told = "") {
    taps.insert(taps.begin(), "chip 10");
    return Ending{name, "Ruvelle", 1000, Cards(cards), taps, left, "LAST BET", Cards(cards), told};
  };
  return {
      war("WarWon", "Ks 9h", {"NO TIE"}, "1025"),
      war("WarLost", "9s Kh", {"NO TIE"}, "975"),
      war("WarAfterATieWon", "9s 9h Kd 2c", {"NO TIE", "WAR"}, "1025"),
      war("WarAfterATieLost", "9s 9h 2d Kc", {"NO TIE", "WAR"}, "950"),
      war("WarTiedTwice", "9s 9h 2d 2c", {"NO TIE", "WAR"}, "1025"),
      war("WarSurrendered", "9s 9h", {"NO TIE", "SURRENDER"}, "987.5"),
      war("WarTieBetWon", "9s 9h Kd 2c", {"TIE BET", "chip 10", "DEAL", "WAR"}, "1125"),
      war("WarTieBetLost", "Ks 9h", {"TIE BET", "chip 10", "DEAL"}, "1015"),
      war("WarTieBetTakenBack", "Ks 9h", {"TIE BET", "chip 10", "CLEAR", "NO TIE"}, "1025"),

      redDog("RedDogRaised", "5s 8h 6d", {"RAISE"}, "1148", "*2 cards"),
      redDog("RedDogNotRaised", "5s 8h 6d", {"NO RAISE"}, "1100", "*2 cards"),
      redDog("RedDogLost", "5s 8h 8d", {"NO RAISE"}, "975", "*2 cards"),
      redDog("RedDogRaisedAndLost", "5s 8h Ad", {"RAISE"}, "963", "*2 cards"),
      redDog("RedDogNeighbours", "Ks Ah", {}, "1000"),
      redDog("RedDogThree", "9s 9h 9d", {}, "1275"),
      redDog("RedDogPair", "9s 9h 8d", {}, "1000"),

      // A king is thrown away at the start, and after it has decided.
      hiLo("HiLoCollected", "Ks 2s Kh 7d", {"HIGHER", "COLLECT"}, "1002"),
      hiLo("HiLoLost", "2s Ah", {"HIGHER"}, "975"),
      hiLo("HiLoTwiceRight", "2s 2h Qd 3c", {"HIGHER", "LOWER", "COLLECT"}, "1005"),

      baccarat("BaccaratWon", "9s Ks 2h Kh", {"DEAL"}, "1250"),
      baccarat("BaccaratLost", "8s Ks 9h Kh", {"DEAL"}, "1150"),
      baccarat("BaccaratTie", "9s Ks 9h Kh", {"DEAL"}, "1200"),
      baccarat("BaccaratTieBetWon", "9s Ks 9h Kh", {"TIE", "DEAL"}, "1550"),
      baccarat("BaccaratTieBetLost", "9s Ks 2h Kh", {"TIE", "DEAL"}, "1200"),
      // The third cards wait for the player.
      baccarat("BaccaratThirdCards", "2s Ks 3h Kh 4d 5c", {"DEAL", "DRAW", "DRAW"}, "1150"),

      sicBo("SicBoSmall", {1, 2, 3}, {"chip 100", "field 1"}, "1100"),
      sicBo("SicBoTriple", {4, 4, 4}, {"chip 10", "field 7", "field 49", "field 0"}, "2930"),
      sicBo("SicBoLost", {1, 2, 4}, {"chip 10", "field 10", "x2 ALL"}, "980"),

      race("RaceWon", "2c 2d 2h 3c 3d 3h 2s 3s 4s 5s 6s 7s 8s 9s 10s", "2000", "As"),
      race("RaceLost", "2c 2d 2h 3c 3d 3h 2s 4h 5h 6h 7h 8h 9h 10h Jh", "500", "Ah"),

      // The jackpot takes 2.
      roulette("RoulettePair", "As Ah 3c 5d 9h", {"field 5", "field 6", "DEAL"}, "998"),
      roulette("RouletteSuitAndStraight", "2s 3s 4s 5h 6d", {"field 0", "field 8", "DEAL"}, "1268"),
      // The jackpot pays them as four.
      roulette("RouletteFiveAces", "As Ah Ad Ac As", {"field 8", "DEAL", "OK"}, "6998", "Five of a kind"),
  };
}

class EndingsTest : public TableTest, public testing::WithParamInterface<Ending> {};

}  // namespace

TEST_P(EndingsTest, PaysToTheLastChip) {
  const Ending& ending = GetParam();
  Open(ending.scene, {.money = ending.money});
  WaitFor(ending.taps.front());
  StackShoe(ending.draws);
  Tap(ending.taps);
  player->Wait(1);
  WaitFor(ending.next);
  EXPECT_EQ(user.BankRoll(), *Decimal::Parse(ending.left)) << Screen();
  ExpectSeen(ending.cards);
  ExpectSeen(ending.told);
  player->Wait(1);
  EXPECT_EQ(player->TextOf("BANKROLL"), user.BankRoll().Round().ToText());
}

INSTANTIATE_TEST_SUITE_P(House, EndingsTest, testing::ValuesIn(Endings()),
                         [](const auto& test) { return std::string(test.param.name); });

// ---- leaving in mid-round

namespace {

struct Leaving {
  const char* name;
  const char* scene;
  int money;
  std::vector<int> draws;
  std::vector<std::string> taps;
  const char* left;
};

void PrintTo(const Leaving& leaving, std::ostream* out) {
  *out << leaving.name;
}

std::vector<Leaving> Leavings() {
  return {
      {"WarAtATie", "CasinoWar", 1000, Cards("9s 9h"), {"chip 10", "OK", "TIE BET", "chip 10", "DEAL"}, "1095"},
      {"WarLost", "CasinoWar", 1000, Cards("2s 9h"), {"chip 25", "OK", "NO TIE"}, "975"},
      {"RedDogUndecided", "RedDog", 1000, Cards("5s 8h"), {"chip 25", "DEAL"}, "1000"},
      {"HiLoAfterAGuess", "HiLo", 1000, Cards("2s 9h"), {"chip 25", "DEAL", "HIGHER"}, "1002"},
      {"BaccaratWon", "Baccarat", 1200, Cards("9s Ks 2h Kh"), {"DEAL"}, "1250"},
      {"SicBoThrown", "Sicbo", 1000, {4, 4, 4}, {"chip 100", "field 0", "START"}, "1100"},
      {"RaceAfterTheOdds", "HorseRace", 1000, {}, {"DEAL", "SKIP"}, "1000"},
      {"RouletteWon", "Ruvelle", 1000, Cards("As Ah 3c 5d 9h"), {"chip 10", "field 5", "DEAL"}, "1008"},
  };
}

class LeavingTest : public TableTest, public testing::WithParamInterface<Leaving> {};

}  // namespace

TEST_P(LeavingTest, LosesNothingThatIsUndecidedAndWinsWhatTheCardsSay) {
  const Leaving& leaving = GetParam();
  for (const bool isKilled : {false, true}) {
    SCOPED_TRACE(isKilled ? "killed" : "closed");
    Open(leaving.scene, {.money = leaving.money});
    WaitFor(leaving.taps.front());
    StackShoe(leaving.draws);
    Tap(leaving.taps);
    player->Wait(0.2);
    isKilled ? Kill() : Close();
    Open(leaving.scene);
    EXPECT_EQ(user.BankRoll(), *Decimal::Parse(leaving.left));
  }
}

INSTANTIATE_TEST_SUITE_P(House, LeavingTest, testing::ValuesIn(Leavings()),
                         [](const auto& test) { return std::string(test.param.name); });

// ---- Baccarat

namespace {
class BaccaratTest : public TableTest {};
}  // namespace

TEST_F(BaccaratTest, TheWagerKeepsTheShareThatThePlayerHasChosen) {
  Open("Baccarat", {.money = 119});
  WaitFor("DEAL");
  player->Drag({-195, -458}, {60, -458}, 0.3f);
  player->Drag({20, -458}, {-30, -458}, 0.3f);
  const std::string chosen = player->TextOf("DEAL");
  EXPECT_EQ(chosen, "DEAL 8") << "of 9";
  for (int round = 0; round < 3; ++round) {
    StackShoe(Cards("9s Ks 9h Kh"));  // a tie: nothing changes
    Tap({"DEAL"});
    player->Wait(1);
    WaitFor("DEAL");
    EXPECT_EQ(player->TextOf("DEAL"), chosen);
  }
  user.BankRoll(1200);
  Events::Send(MessengerDefine::OnChangeBankroll);
  player->Wait(0.1);
  EXPECT_EQ(player->TextOf("DEAL"), "DEAL 89") << "of 100";
}

TEST_F(BaccaratTest, ACardTurnsWhenItWasPulledFarEnoughOrTapped) {
  Open("Baccarat", {.money = 1200});
  WaitFor("DEAL");
  StackShoe(Cards("2s Ks 3h Kh 4d 5c"));
  Tap({"DEAL", "DRAW"});
  const auto pull = [this](float way) {
    player->Wait(1.2);
    player->Drag({-60, -222}, {-60 + way, -222}, 0.6f);
    player->Wait(0.2);
    return !player->CanTap("squeezed card");
  };
  EXPECT_FALSE(pull(80));
  EXPECT_TRUE(pull(400));
  Tap({"DRAW"});
  player->Wait(1.2);
  Tap({"squeezed card"});
  player->Wait(1.5);
  EXPECT_TRUE(player->Sees("6"));
  EXPECT_TRUE(player->Sees("8"));
}

// On a device that shows few frames, a quick finger bends the whole card within one of them.
TEST_F(BaccaratTest, ACardThatIsBentAtOnceStaysInSight) {
  Open("Baccarat", {.money = 1200});
  WaitFor("DEAL");
  StackShoe(Cards("2s Ks 3h Kh 4d 5c"));
  Tap({"DEAL", "DRAW"});
  player->Wait(1.2);
  Touch::Down({-60, -222});
  Touch::Move({600, -222});
  application->Step(0.3, 0.1f);
  const Object* card = World::Scene()->Find("squeezed card");
  ASSERT_TRUE(card->Active());
  EXPECT_TRUE(std::isfinite(card->Position().x));
}

TEST_F(BaccaratTest, AWinAfterATieBetThatWonIsCounted) {
  Open("Baccarat", {.money = 1200});
  WaitFor("DEAL");
  StackShoe(Cards("9s Ks 9h Kh 9s Ks 2h Kh"));
  Tap({"TIE", "DEAL", "DEAL"});
  player->Wait(1);
  WaitFor("DEAL");
  const BaseStatReporter& record = StatController::Record();
  EXPECT_EQ(record.GetDraw(), 1);
  EXPECT_EQ(record.GetWin(), 1);
  EXPECT_EQ(record.GetRound(), 2);
}
