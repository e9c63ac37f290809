// The nine variants as a player sees them: an ending or two of each, and the change from one to another.
#include "engine/scene/Object.h"
#include "games/blackjack/PlayedTable.h"
#include "games/blackjack/shared/Spanish21SettingPanel.h"
#include "values/SceneName.h"

using namespace blackjack;
using enum BlackjackVariant;

class Spanish21Table : public PlayedTable {
 protected:
  // After the dealer's two come as many of the player's as the variant wants.
  Spanish21Table() { openFirst = {2}; }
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
       {"redouble and rescue", "10s 9s 2s 3s 3s 4s", {"DOUBLE 10", "REDOUBLE 20\n1 of 2", "RESCUE"}, -20},
       {"three hands", "10s 8s 8h 8c 8d 2s Ks 3s", {"SPLIT 12", "SPLIT 12", "STAND", "STAND", "STAND"}, -20, 3}});
}

TEST_F(Spanish21Table, FreeBet) {
  CheckPlain(FreeBetBlackjack,
             {{"free split, free double", "10s 8s 8s 8h Kh 3h 9h", {"FREE SPLIT", "STAND", "FREE DOUBLE"}, 30, 2},
              {"22", "10s 6s Ks Kh 6h", {"STAND"}, 0}});
}

TEST_F(Spanish21Table, ThreeCard) {
  CheckPlain(ThreeCardBlackjack,
             {{"raised", "10s 9s 10h Kh 2d 5c", {"RAISE 10"}, 20},
              {"folded", "10s 9s 10h 6h 2d 5c", {"FOLD"}, -10},
              {"three aces win the jackpot at once", "10s 9s As Ah Ad 5c", {"OK", "FOLD"}, -10 + 500}});
}

TEST_F(Spanish21Table, Burn20) {
  CheckPlain(Burn20, {{"20 is burned", "Ks Qs 10s 9s 5s Kh 3h", {"STAND"}, 10},
                      {"an unsuited natural stays", "Ks Ah 10s 9s", {}, -10}});
  // Bets on the up card are about the one that was dealt.
  OpenVariant(Burn20, {{PlayerPrefKey::Spanish21EnableMatchDealer, 1}});
  Check({{"a king matched", "Ks Qs Kh 9s 5s Kh 3h", {"STAND"}, 10 + 5 * 4}},
        {"chip 10", "OK", "MATCH UP BET", "chip 5", "DEAL"});
}

TEST_F(Spanish21Table, DoubleUp) {
  CheckPlain(DoubleUp, {{"doubled up", "10s 8s 10h 9h", {"DOUBLE UP 10"}, 20}, {"16", "10s 6s 10h 9h", {"STAND"}, 0}});
}

TEST_F(Spanish21Table, DoubleExposure) {
  CheckPlain(DoubleExposure, {{"ties lose", "10s 9s 10h 9h", {"STAND"}, -10}});
  Deal("10s 8s 10h 7h", {"chip 10", "DEAL"});
  WaitFor("STAND");
  EXPECT_TRUE(player->Sees("18")) << "what both open cards of the dealer make";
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

// What leaving brings where a variant has its own way.
TEST_F(Spanish21Table, Leaving) {
  const std::pair<BlackjackVariant, std::vector<Ending>> kLeft[] = {
      {Standard,
       {{"a 21 wins", "10s 9s 9h Kh 2c", {"HIT"}, 10}, {"a doubled hand", "10s 9s 2s 3s 3s", {"DOUBLE 10"}, -20}}},
      {FreeBetBlackjack,
       {{"a free split costs nothing", "10s 8s 8s 8h Kh 3h", {"FREE SPLIT"}, 0, 2},
        {"nor a free double", "10s 8s 6s 5h 8h", {"FREE DOUBLE"}, 20}}},
      {ThreeCardBlackjack,
       {{"dealt", "10s 9s 10h 6h 2d 5c", {}, 0},
        {"folded", "10s 9s 10h 6h 2d 5c", {"FOLD"}, -10},
        {"three aces have won", "10s 9s As Ah Ac 5c", {}, 500}}},
      {DoubleUp, {{"a tie costs the second stake", "10s 8s 10h 8h", {"DOUBLE UP 10"}, -10}}},
      {DoubleExposure, {{"everybody sees that it's lost", "10s 9s 10h 6h", {}, -10}}},
      {Caribbean21, {{"insured", "As Ks 10h 8h Qs", {"INSURE", "chip 5"}, -10 + 45}}},
      {SecondChanceBlackjack, {{"the second chance", "8s 6s 10h 6h Kh Kc", {"HIT"}, 10}}},
      {BlackjackSwitch,
       {{"a natural beside a hand that nobody played", "10s 8s Ah 6h Kh 5c", {}, 10, 0},
        {"switched", "10s 8s 10h 9h 5c Kc", {"SWITCH"}, 0}}},
  };
  for (const auto& [variant, endings] : kLeft) {
    OpenVariant(variant, NoSideBets("Spanish 21"));
    CheckLeaving(SceneName::Spanish21, endings);
  }
}

TEST_F(Spanish21Table, SideBetsOfTheirOwn) {
  auto others = NoSideBets("Spanish 21");
  others.erase(PlayerPrefKey::Spanish21AcePlus);
  others.erase(PlayerPrefKey::Spanish21Bonus16);
  OpenVariant(ThreeCardBlackjack, others);
  Check({{"two aces", "10s 9s As Ah 2d 5c", {"FOLD"}, -10 + 75}}, {"chip 10", "OK", "ACE PLUS BET", "chip 5", "DEAL"});
  OpenVariant(DoubleUp, others);
  EXPECT_FALSE(player->Sees("Match Up") || player->Sees("MATCH THE DEALER")) << "never offered there";
  Check({{"16 with three cards", "10s 4s 10h 9h 2c", {"STAND"}, 25},
         {"17", "10s 4s 10h 9h 3c", {"STAND"}, 10 - 5},
         {"the dealer plays after a bust", "10s 4s 10h 6h Kh 2c", {"HIT"}, -10 + 25}},
        {"chip 10", "OK", "BONUS 16 BET", "chip 5", "DEAL"});
}

TEST_F(Spanish21Table, MoreEndings) {
  CheckPlain(FreeBetBlackjack,
             {{"naturals", "As Ks Kh Ah", {}, 0}, {"bust, then 22", "10s 6s Ks 6h Kh 6c", {"HIT"}, -10}});
  CheckPlain(Burn20, {{"split aces", "9s 8s As Ah Ks 2h", {"SPLIT 12"}, 0, 2},
                      {"insured", "As Kh 10s 9s", {"INSURANCE 5"}, 0}});
  CheckPlain(DoubleExposure, {{"a natural", "10s 9s Ah Kh", {}, 10}, {"the dealer's", "As Ks 10h 9h", {}, -10}});
  CheckPlain(SecondChanceBlackjack, {{"missed by 22", "8s 6s 10h 6h Kh 8c", {"HIT"}, -10}});
  CheckPlain(BlackjackSwitch, {{"two naturals", "10s 8s Ah Kh Kc Ac", {}, 20},
                               {"both insured", "As Ks 10h 6h 9h 5c", {"INSURANCE 10"}, 0}});
  CheckPlain(DoubleUp, {{"split aces", "10s 8s As Ah 5s Kh", {"SPLIT 12", "DOUBLE UP 10", "STAND"}, -10, 2}});
  CheckPlain(Standard, {{"three sevens against a seven", "7s Ks 7c 7h 7d", {"HIT"}, 2000},
                        {"a natural against the dealer's", "As Ks Kh Ah", {}, 15},
                        {"surrendered after a hit", "10s 9s 2s 3c 4h", {"HIT", "SURRENDER"}, -5}});
}

TEST_F(Spanish21Table, BetsThatTheNewVariantHasNotComeBack) {
  OpenVariant(Standard);
  Spanish21SettingPanel* settings = nullptr;
  World::Scene()->ForEach<Spanish21SettingPanel>([&](Spanish21SettingPanel* found) { settings = found; });
  const auto choose = [settings](BlackjackVariant variant) {
    settings->OnClickGameVariants();
    World::Scene()->ForEach<TextPanelWithToggleTabItem>(
        [=](auto* list) { list->OnTabItemClick(static_cast<int>(variant)); });
    settings->OnClickOKChangeGameVariant();
  };
  Tap({"chip 10", "OK", "MATCH UP BET", "chip 5"});
  player->Wait(2);
  EXPECT_TRUE(player->Sees("15")) << Screen();
  choose(BlackjackSwitch);
  player->Wait(2);
  EXPECT_TRUE(player->Sees("25")) << "a second ante, and the bet on the dealer's card";
  choose(ThreeCardBlackjack);
  player->Wait(2);
  EXPECT_TRUE(player->Sees("990")) << "one ante is left";
  choose(DoubleExposure);
  player->Wait(2);
  EXPECT_EQ(player->TextOf("Ante sum"), "10") << "the ante stays where it is";
}

TEST_F(Spanish21Table, ATieTakesTheStackThatDoubledUp) {
  OpenVariant(DoubleUp, NoSideBets("Spanish 21"));
  Deal("10s 8s 10h 8h", {"chip 10", "DEAL", "DOUBLE UP 10"});
  player->Wait(1);
  EXPECT_EQ(player->TextOf("Ante sum"), "20");
  const std::vector<std::string> texts = player->Texts();
  EXPECT_TRUE(std::ranges::count(texts, "UP"));
  for (int i = 0; i < 20 && !player->Sees("PUSH"); ++i) player->Wait(0.3);
  EXPECT_EQ(player->TextOf("Ante sum"), "10");
}

TEST_F(Spanish21Table, TheMoneyOfAllHandsTellsWhoWon) {
  OpenVariant(Standard, NoSideBets("Spanish 21"));
  Deal("10s 7s 8h 8c 3d 2s Ks", {"chip 10", "DEAL", "SPLIT 12", "DOUBLE 10", "STAND"});
  for (int i = 0; i < 20 && !player->Sees("YOU"); ++i) player->Wait(0.5);
  EXPECT_TRUE(player->Sees("YOU WIN")) << "20 won and 10 lost\n" << Screen();
}
