// The nine variants as a player sees them: an ending or two of each, and the change from one to another.
#include "engine/scene/Object.h"
#include "games/blackjack/PlayedTable.h"
#include "games/blackjack/shared/Spanish21SettingPanel.h"
#include "values/SceneName.h"

using namespace blackjack;
using enum BlackjackVariant;

class Spanish21Table : public PlayedTable {
 protected:
  void OpenVariant(BlackjackVariant variant, std::map<std::string, int> options = {}) {
    options["GameVariantOptionSpanish 21"] = static_cast<int>(variant);
    OpenWith(SceneName::Spanish21, options);
  }
  void CheckPlain(BlackjackVariant variant, const std::vector<Ending>& endings) {
    OpenVariant(variant, NoSideBets("Spanish 21"));
    Check(endings);
  }
};

TEST_F(Spanish21Table, Spanish21) {
  CheckPlain(
      Standard,
      {{"five cards", "5s 6s 2h 2c 3h 4h Kh Ks", {"HIT", "HIT", "HIT"}, 15},
       {"redouble and rescue", "10s 9s 2s 3s 3s 4s", {"DOUBLE 10", "REDOUBLE 20", "RESCUE"}, -20},
       {"three hands", "10s 8s 8h 8c 8d 2s Ks 3s", {"SPLIT 10", "SPLIT 10", "STAND", "STAND", "STAND"}, -20, 3}});
}

TEST_F(Spanish21Table, FreeBet) {
  CheckPlain(FreeBetBlackjack,
             {{"free split, free double", "10s 8s 8s 8h Kh 3h 9h", {"FREE SPLIT", "STAND", "FREE DOUBLE"}, 30, 2},
              {"22", "10s 6s Ks Kh 6h", {"STAND"}, 0}});
}

TEST_F(Spanish21Table, ThreeCard) {
  CheckPlain(ThreeCardBlackjack,
             {{"raised", "10s 9s 10h Kh 2d 5c", {"RAISE 10"}, 20}, {"folded", "10s 9s 10h 6h 2d 5c", {"FOLD"}, -10}});
}

TEST_F(Spanish21Table, Burn20) {
  CheckPlain(Burn20, {{"20 is burned", "Ks Qs 10s 9s 5s Kh 3h", {"STAND"}, 10},
                      {"an unsuited natural stays", "Ks Ah 10s 9s", {}, -10}});
}

TEST_F(Spanish21Table, DoubleUp) {
  CheckPlain(DoubleUp, {{"doubled up", "10s 8s 10h 9h", {"DOUBLE UP 10"}, 20}, {"16", "10s 6s 10h 9h", {"STAND"}, 0}});
}

TEST_F(Spanish21Table, DoubleExposure) {
  CheckPlain(DoubleExposure, {{"ties lose", "10s 9s 10h 9h", {"STAND"}, -10}});
}

TEST_F(Spanish21Table, Caribbean21) {
  CheckPlain(Caribbean21,
             {{"insured", "As Ks 10h 8h Qs", {"INSURE", "chip 5", "DONE", "STAND"}, -10 + 45},
              {"insured in vain", "As 8s 10h 9h 9s", {"INSURE", "chip 5", "CLEAR BET", "chip 5", "DONE", "STAND"}, 5}});
}

TEST_F(Spanish21Table, SecondChance) {
  CheckPlain(SecondChanceBlackjack, {{"used", "8s 6s 10h 6h Kh Kc", {"HIT"}, 10}});
}

TEST_F(Spanish21Table, BlackjackSwitch) {
  CheckPlain(BlackjackSwitch, {{"switched", "10s 8s 10h 9h 5c Kc", {"SWITCH", "STAND", "STAND"}, 0}});
}

TEST_F(Spanish21Table, BetsThatTheNewVariantHasNotComeBack) {
  OpenVariant(Standard);
  Spanish21SettingPanel* settings = nullptr;
  World::Scene()->ForEach<Spanish21SettingPanel>([&](Spanish21SettingPanel* found) { settings = found; });
  Tap({"chip 10", "OK", "MATCH UP BET", "chip 5"});
  player->Wait(2);
  EXPECT_TRUE(player->Sees("15")) << Screen();
  settings->ShowVariant(static_cast<int>(BlackjackSwitch));
  settings->OnClickOKChangeGameVariant();
  player->Wait(2);
  EXPECT_TRUE(player->Sees("25")) << "a second ante, and the bet on the dealer's card";
  settings->ShowVariant(static_cast<int>(ThreeCardBlackjack));
  settings->OnClickOKChangeGameVariant();
  player->Wait(2);
  EXPECT_TRUE(player->Sees("990")) << "one ante is left";
}
