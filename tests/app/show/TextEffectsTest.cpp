#include "app/Shell.h"
#include "app/show/AdvanceTextContentSizeFitter.h"
#include "app/show/AnimatedTextItem.h"
#include "app/show/MoreGameEffect.h"
#include "app/show/TextJump.h"
#include "engine/view/Build.h"

class TextEffectsTest : public Shell {
 protected:
  TextEffectsTest() {
    Start();
    label = Build::Text(World::Scene(), "", {}, 50);
  }
  Label* label;
};

TEST_F(TextEffectsTest, ACaptionTypesItselfAndWithers) {
  auto* caption = label->Owner()->Add<AnimatedTextItem>();
  player.Wait(0.1);
  caption->ShowNotQualified();
  player.Wait(0.5);
  EXPECT_NEAR(label->ShownLetters(), 10, 1);
  player.Wait(0.6);
  EXPECT_EQ(label->ShownLetters(), -1) << "all of them";
  EXPECT_TRUE(player.Sees("Dealer not qualified"));

  caption->ShowCustomTextAnim1("Hello", 10);
  player.Wait(0.2);
  std::set<std::string> seen;
  caption->AnimDismiss1();
  for (int frame = 0; frame < 30; ++frame) {
    player.Wait(1 / 60.0);
    seen.insert(label->Text());
  }
  EXPECT_EQ(seen, (std::set<std::string>{"Hello", "ell", "l", ""}));

  caption->ShowCustom("Your turn");
  player.Wait(0.8);
  EXPECT_TRUE(player.Sees("Your turn"));
  EXPECT_EQ(label->Owner()->Scale(), Vec3(1, 1, 1));
}

TEST_F(TextEffectsTest, LettersJumpOneAfterTheOther) {
  Object* banner =
      Object::Build(World::Scene(), "banner", [](Object* object) { object->Add<TextJump>("WIN", TextJump::Style{}); });
  std::vector<size_t> highest;
  for (int frame = 0; frame < 60; ++frame) {
    player.Wait(1 / 60.0);
    for (size_t i = 0; i < 3; ++i) {
      const bool isUp = banner->Child(i)->Position().y > 35;
      if (isUp && std::find(highest.begin(), highest.end(), i) == highest.end()) highest.push_back(i);
    }
  }
  EXPECT_EQ(highest, (std::vector<size_t>{0, 1, 2}));
  EXPECT_EQ(banner->Child(0)->Position().y, 0);
  EXPECT_LT(banner->Child(0)->Position().x, banner->Child(1)->Position().x);
}

TEST_F(TextEffectsTest, AHighlightDarkensLightsUpAndRests) {
  label->Owner()->Add<MoreGameEffect>(label);
  player.Wait(1);
  EXPECT_LT(label->GetColor().r, 20);
  player.Wait(1.1);
  EXPECT_EQ(label->GetColor(), kWhite);
  player.Wait(0.8);
  EXPECT_EQ(label->GetColor(), kWhite);
  player.Wait(0.6);
  EXPECT_LT(label->GetColor().r, 200);
  label->Owner()->SetActive(false);
  EXPECT_EQ(label->GetColor(), kWhite);
}

TEST_F(TextEffectsTest, ABoxFollowsItsText) {
  Object* box = Build::Plate(World::Scene(), {}, {300, 80})->Owner();
  Label* text = Build::Text(box, "Pair", {}, 40);
  auto* fitter = box->Add<AdvanceTextContentSizeFitter>(text, 60.0f);
  player.Wait(0.6);
  const float before = box->Size().x;
  EXPECT_FLOAT_EQ(before, text->TextSize().x + 60);
  text->SetText("Three of a kind");
  fitter->AnimChangeText();
  player.Wait(0.4);
  EXPECT_FLOAT_EQ(box->Size().x, text->TextSize().x + 60);
  EXPECT_GT(box->Size().x, before);
  fitter->AnimDismiss();
  player.Wait(0.7);
  EXPECT_EQ(box->Size().x, 0);
}
