// However many bets a round has to tell of: after the last decision the next bet can be placed within ten seconds,
// or twelve where wins are celebrated.
#include "engine/base/Random.h"
#include "play/TableTest.h"
#include "table/scene/ButtonSets.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
struct Table {
  const char* scene;
  int variant = 0;
};

void PrintTo(const Table& table, std::ostream* out) {
  *out << table.scene << table.variant;
}

class LongEndsTest : public TableTest, public testing::WithParamInterface<Table> {
 protected:
  std::vector<std::string> Buttons() const {
    std::vector<std::string> names;
    for (const Player::Target& target : player->Targets()) {
      const Object* parent = target.object->Parent();
      if (parent && parent->Get<ButtonSets>()) names.push_back(target.Name());
    }
    return names;
  }
};
}  // namespace

TEST_P(LongEndsTest, TheNextBetComesSoon) {
  constexpr int kRounds = 25;
  constexpr double kStep = 0.1;
  Open(GetParam().scene, {.money = 5'000'000});
  MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), GetParam().variant);
  MyPlayerDataSaver::SetBool(PlayerPrefKey::EnableJackPotOption + Utility::GetGameName(), false);
  for (int spot = 0; spot < UserController::kLastBets; ++spot) user.LastBet(spot, 10);  // all side bets are made
  Open(GetParam().scene);
  Random random(7);
  for (int round = 0; round < kRounds; ++round) {
    if (player->CanTap("LATER")) player->Tap("LATER");  // the game asks for a rating
    Tap({"REBET"});
    std::string last = "REBET";
    double passed = 0;
    while (!player->CanTap("REBET") && !player->CanTap("LATER")) {
      player->Wait(kStep);
      passed += kStep;
      ASSERT_LT(passed, 12 + ButtonSets::kDeaf) << "after " << last << " in round " << round;
      const std::vector<std::string> buttons = Buttons();
      if (!RunningTable::IsRoundRunning() || buttons.empty()) continue;
      last = buttons[static_cast<size_t>(random.Range(0, static_cast<int>(buttons.size())))];
      player->Tap(last);
      passed = 0;
    }
  }
}

// Those with the most to tell.
INSTANTIATE_TEST_SUITE_P(Tables, LongEndsTest,
                         testing::Values(Table{"Kavari"}, Table{"UltimateTexasHoldem"}, Table{"UltimateTexasHoldem", 5},
                                         Table{"FourCardPoker"}, Table{"LetItRide"}, Table{"MisStud"},
                                         Table{"HighCardFlush", 4}, Table{"NineCardFortuneFlush"}, Table{"PaiGowPoker"},
                                         Table{"Spanish21", 8}),
                         [](const auto& test) { return test.param.scene + std::to_string(test.param.variant); });
