#include "table/settings/BaseSettingPanel.h"
#include "table/settings/OpenTable.h"
#include "values/PlayerPrefKey.h"

using Saver = MyPlayerDataSaver;

struct Plain : BaseSettingPanel {
  Plain() { AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption()}); }
};

// Two variants, of which the second one has a side bet of its own.
struct WithVariants : BaseSettingPanel {
  WithVariants() {
    AddTab("TABLE", {{"Extra bet", "ExtraBet", &extra, true, {}, [this] { return GameVariant() == 1; }}});
    SetVariants({{"Standard", "As always"}, {"Wild", "Twos are wild"}});
  }
  void ExecuteChangeVariant() override {
    BaseSettingPanel::ExecuteChangeVariant();
    applied.push_back(_gameVariant);
  }
  bool extra = false;
  std::vector<int> applied;
};

struct OwnScenes : WithVariants {
  bool IsVariantDifferentScene() const override { return true; }
  void ExecuteChangeSceneVariant(int variant) override { opened.push_back(variant); }
  std::vector<int> opened;
};

class BaseSettingPanelTest : public OpenTable {};

TEST_F(BaseSettingPanelTest, EachOptionIsKeptWhereItAlwaysWas) {
  const struct {
    const char* row;
    bool (BaseSettingPanel::*isOn)() const;
    bool byDefault;
    const char* key;
  } cases[] = {
      {"Show hand rank", &BaseSettingPanel::EnableShowHandRank, true, "ShowHandOptionTexas Hold'em Bonus"},
      {"Show cards after fold", &BaseSettingPanel::EnableShowCardAfterFold, true,
       "ShowCardAfterFoldOptionTexas Hold'em Bonus"},
      {"Jackpot bet", &BaseSettingPanel::EnableJackPot, true, "EnableJackPotOptionTexas Hold'em Bonus"},
      {"Automatic rebet", &BaseSettingPanel::AutoRebet, false, "AutoStartGameOption"},
  };
  auto* panel = NewPanel<Plain>();
  EXPECT_EQ(BaseSettingPanel::Instance(), panel);
  panel->Show();
  player.Wait(1);
  for (const auto& one : cases) {
    EXPECT_EQ((panel->*one.isOn)(), one.byDefault) << one.row;
    Tap({one.row});
    EXPECT_EQ((panel->*one.isOn)(), !one.byDefault) << one.row;
    EXPECT_EQ(Saver::GetBool(one.key, one.byDefault), !one.byDefault) << one.key;
  }
  const auto* again = NewPanel<Plain>();
  for (const auto& one : cases) EXPECT_EQ((again->*one.isOn)(), !one.byDefault) << one.row;

  Open(GameType::BLACKJACK);
  EXPECT_EQ(BaseSettingPanel::Instance(), nullptr);
  EXPECT_TRUE(NewPanel<Plain>()->EnableJackPot()) << "each game has its own";
  EXPECT_TRUE(BaseSettingPanel::Instance()->AutoRebet()) << "but all share this one";
  Edition::IsIsolate = true;
  EXPECT_FALSE(NewPanel<Plain>()->AutoRebet()) << "in a one-game edition it's the game's";
}

struct WithNumbers : BaseSettingPanel {
  WithNumbers() {
    const auto name = [](int percent) { return "After " + std::to_string(percent) + "%"; };
    AddTab("TABLE", {}, {}, {{"Shuffle", "Shuffle", &percent, 25, {.from = 0, .to = 90, .step = 5, .name = name}}});
  }
  int percent = 0;
};

TEST_F(BaseSettingPanelTest, ANumberIsChosenInSteps) {
  auto* panel = NewPanel<WithNumbers>();
  panel->Show();
  player.Wait(1);
  EXPECT_EQ(panel->percent, 25);
  EXPECT_TRUE(player.Sees("After 25%"));
  World::Scene()->ForEach<Slider>([](Slider* slider) {
    if (slider->Owner()->name == "Shuffle") slider->Set(5.4f);
  });
  EXPECT_EQ(panel->percent, 25) << "5 steps of 5";
  World::Scene()->ForEach<Slider>([](Slider* slider) {
    if (slider->Owner()->name == "Shuffle") slider->Set(18);
  });
  EXPECT_EQ(NewPanel<WithNumbers>()->percent, 90);
  Saver::SetInt("Shuffle", 95);
  EXPECT_EQ(NewPanel<WithNumbers>()->percent, 25) << "nobody could have chosen that";
}

struct WithChoices : BaseSettingPanel {
  WithChoices() {
    const OwnRow row{.make = [](Object* list, Vec2 size) { Build::Row(list, "Own row", {}, size); }};
    AddTab({.name = "RULES", .choices = {{"Decks", "Decks", &decks, 1, {"One", "Two", "Six"}}}, .rows = {row}});
  }
  int decks = 0;
};

TEST_F(BaseSettingPanelTest, OneOfAListIsChosen) {
  auto* panel = NewPanel<WithChoices>();
  panel->Show();
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Own row"));
  EXPECT_TRUE(player.Sees("Two"));
  Tap({"Decks", "Six"});
  EXPECT_EQ(panel->decks, 2);
  EXPECT_EQ(NewPanel<WithChoices>()->decks, 2);
  Saver::SetInt("Decks", 3);
  EXPECT_EQ(NewPanel<WithChoices>()->decks, 1) << "nobody could have chosen that";
}

TEST_F(BaseSettingPanelTest, AClosingPanelTakesNoMoreTaps) {
  auto* panel = NewPanel<Plain>();
  panel->Show();
  player.Wait(1);
  panel->Dismiss();
  player.Wait(0.1);
  EXPECT_FALSE(player.CanTap("Jackpot bet"));
  player.Wait(1);
  EXPECT_FALSE(player.Sees("SETTINGS"));
}

TEST_F(BaseSettingPanelTest, AVariantBetweenRoundsIsInForceAtOnce) {
  auto* panel = NewPanel<WithVariants>();
  panel->Show();
  player.Wait(1);
  EXPECT_FALSE(player.Sees("Extra bet"));
  Tap({"Variant", "Wild"});
  EXPECT_TRUE(player.Sees("Twos are wild"));
  EXPECT_EQ(panel->GameVariant(), 0) << "not confirmed yet";
  Tap({"OK"});
  EXPECT_EQ(panel->GameVariant(), 1);
  EXPECT_TRUE(player.Sees("Extra bet"));
  EXPECT_EQ(Saver::GetInt("GameVariantOptionTexas Hold'em Bonus", 0), 1);
  EXPECT_EQ(panel->applied, (std::vector{0, 1}));

  Tap({"Variant", "OK"});
  panel->CheckChangeGameVariant();
  EXPECT_EQ(panel->applied.size(), 2u) << "nothing has changed";
  EXPECT_EQ(NewPanel<WithVariants>()->GameVariant(), 1);
}

TEST_F(BaseSettingPanelTest, AVariantChosenInARoundWaitsForItsEnd) {
  auto* panel = NewPanel<OwnScenes>();
  Table::isPlaying = true;
  panel->Show();
  player.Wait(1);
  Tap({"Variant", "Wild", "OK"});
  EXPECT_TRUE(player.Sees("Your change will take effect with the next hand"));
  EXPECT_EQ(panel->GameVariant(), 0);
  Tap({"OK", "Variant", "Standard", "icons/close"});  // looked at, not confirmed

  Table::isPlaying = false;
  panel->CheckChangeGameVariant();
  EXPECT_EQ(panel->GameVariant(), 1);
  EXPECT_EQ(panel->opened, (std::vector{1}));
  panel->CheckChangeGameVariant();
  EXPECT_EQ(panel->opened.size(), 1u);
}

TEST_F(BaseSettingPanelTest, NewsLeadToWhatTheySpeakOf) {
  auto* panel = NewPanel<WithVariants>();
  panel->ShowVariant(1);
  player.Wait(1);
  EXPECT_TRUE(player.Sees("Twos are wild"));
  Tap({"OK"});
  EXPECT_EQ(panel->GameVariant(), 0) << "nothing was chosen";

  panel->ShowRow("Slow river");
  player.Wait(1);
  EXPECT_TRUE(player.CanTap("Slow river")) << "on another tab";
}

TEST_F(BaseSettingPanelTest, AStoredVariantThatDoesNotExistCountsAsTheFirst) {
  for (const int stored : {-1, 2, 99}) {
    Saver::SetInt("GameVariantOptionTexas Hold'em Bonus", stored);
    EXPECT_EQ(NewPanel<WithVariants>()->GameVariant(), 0);
    EXPECT_EQ(Saver::GetInt("GameVariantOptionTexas Hold'em Bonus", 0), stored);
  }
  EXPECT_EQ(NewPanel<Plain>()->GameVariant(), -1);
}
