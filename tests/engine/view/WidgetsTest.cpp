// Values of widgets: when they change and who hears of it.
#include <gtest/gtest.h>

#include "engine/view/Widgets.h"

namespace {

// Widgets stand in a static World that is reset before and after each test. Changes are written to
// the log as name=value, so a test can check the order of calls as well as their values.
class WidgetsTest : public testing::Test {
 protected:
  WidgetsTest() { World::Reset(); }
  ~WidgetsTest() override { World::Reset(); }
  template <class T>
  T* Make(const std::string& name) {
    T* widget = World::Scene()->AddChild(name)->template Add<T>();
    // Only a widget that has OnChange gets the logging handler, so Make also compiles for one that
    // has none.
    if constexpr (requires { widget->OnChange(nullptr); }) {
      widget->OnChange([this, name](const auto& value) {
        std::ostringstream text;
        text << name << '=' << value << ' ';
        log += text.str();
      });
    }
    return widget;
  }
  std::string Log() { return std::exchange(log, ""); }
  std::string log;
};

}  // namespace

// Values are first brought into the range and then compared with the old one. So 5 in the range 10
// to 50 becomes 10, which is no change, while 70 becomes 50 and is told once.
TEST_F(WidgetsTest, ASliderTellsOnlyRealChanges) {
  auto* slider = Make<Slider>("s");
  slider->Owner()->SetSize({200, 100});
  slider->SetRange(10, 50);
  EXPECT_EQ(slider->Value(), 10);
  slider->Set(5);
  EXPECT_EQ(Log(), "");
  slider->Set(70);
  EXPECT_EQ(Log(), "s=50 ");
  // The value falls from 50 to 20 here, and nobody is told: a new range corrects silently.
  slider->SetRange(0, 20);
  slider->SetSilently(12);
  slider->Set(12);
  EXPECT_EQ(Log(), "");
  // A range whose end lies below its start shrinks to the start, so neither 99 nor a NAN can move
  // the value from 30.
  slider->SetRange(30, 7);  // nothing to choose
  EXPECT_EQ(slider->Value(), 30);
  slider->Set(NAN);
  slider->Set(99);
  EXPECT_EQ(slider->Value(), 30);
  slider->SetWhole(true);
  slider->SetRange(0, 10);
  slider->Set(0);
  Log();
  // Over a width of 200 the values 0 to 10 run from x = -100 to 100. -32 gives 3.4 and so 3, -28
  // gives 3.6 and so 4. -500 stops at 0, which was the value already and isn't told.
  for (const float x : {-500.0f, -32.0f, -28.0f, 0.0f, 400.0f}) slider->OnTouchMove({x, 0});
  EXPECT_EQ(Log(), "s=3 s=4 s=5 s=10 ");
}

// The group keeps one toggle on. Turning another one on, even silently or while the old one is
// hidden, turns the old one off.
TEST_F(WidgetsTest, TogglesOfAGroupExcludeEachOther) {
  auto* group = World::Scene()->Add<ToggleGroup>();
  auto *a = Make<Toggle>("a"), *b = Make<Toggle>("b"), *c = Make<Toggle>("c");
  for (Toggle* toggle : {a, b, c}) group->Join(toggle);
  a->SetSilently(true);
  a->Set(true);
  EXPECT_EQ(Log(), "");
  a->Owner()->SetActive(false);
  b->OnTap();
  // The one that goes off is told before the one that comes on.
  EXPECT_EQ(Log(), "a=0 b=1 ");
  b->OnTap();
  EXPECT_EQ(Log(), "");
  // Silence covers both sides: b goes off here without a word.
  c->SetSilently(true);
  EXPECT_EQ(group->Chosen(), c);
  EXPECT_FALSE(b->IsOn());
  EXPECT_EQ(Log(), "");
  c->OnTap();
  EXPECT_EQ(Log(), "") << "one stays on";
  c->Set(false);
  Log();

  // One that refuses to go off wins, and each hears the truth last.
  a->Set(true);
  a->OnChange([=](bool on) {
    if (!on) a->Set(true);
  });
  Log();
  // This turns a off, whose handler turns it on again at once. That inner call must win, so b ends
  // up off although it was the one being set.
  b->Set(true);
  EXPECT_EQ(group->Chosen(), a);
  EXPECT_FALSE(b->IsOn());

  c->OnChange([=](bool) { c->Owner()->Destroy(); });
  c->Set(true);
  World::Step(0.02f);
  // A toggle that is destroyed by its own handler is gone from the group after the step.
  EXPECT_EQ(group->Toggles().size(), 2u);
}

// Characters that the kind doesn't allow are dropped one by one, so the rest of the typed text
// still comes in: "-1a2.5" keeps 125. A text is cut at 64 characters.
TEST_F(WidgetsTest, AFieldTakesWhatItsKindAllows) {
  using Kind = TextInput::Kind;
  struct Case {
    Kind kind;
    std::string typed, expected;
  };
  for (const Case& one : {Case{Kind::Text, "Zoë 1\n", "Zoë 1"},
                          {Kind::WholeNumber, "-1a2.5", "125"},
                          {Kind::Email, "a b@c.d", "ab@c.d"},
                          {Kind::Text, std::string(100, 'a'), std::string(64, 'a')}}) {
    auto* field = Make<TextInput>("f");
    field->SetKind(one.kind);
    TextInput::Type("nobody listens");
    field->Focus();
    TextInput::Type(one.typed);
    EXPECT_EQ(field->Text(), one.expected);
    // Without this the field would keep the keys, and the next round's "nobody listens" would be
    // typed into it.
    field->EndEditing();
  }
  auto* field = Make<TextInput>("f");
  field->SetSilently("aé");
  field->Focus();
  Log();
  // A whole character goes at a time, though é takes two bytes in UTF-8. The third call finds the
  // field empty and tells nobody.
  TextInput::Erase();
  TextInput::Erase();
  TextInput::Erase();
  EXPECT_EQ(Log(), "f=a f= ");
}

TEST_F(WidgetsTest, AFieldMayBeCorrectedByItsHandler) {
  auto* field = Make<TextInput>("f");
  field->OnChange([=](const std::string& text) {
    if (text.size() > 3) field->SetText("999");
  });
  field->OnEnd([this](const std::string& text) { log += "end:" + text; });
  field->Focus();
  TextInput::Type("12345");
  // The handler's own SetText isn't told again, so the log knows just the typed text while the
  // field holds the corrected one.
  EXPECT_EQ(Log(), "f=12345 ");
  EXPECT_EQ(field->Text(), "999");
  // Only one field has the keys: giving them to another ends the editing of the first, which
  // reports the corrected text.
  Make<TextInput>("other")->Focus();
  EXPECT_EQ(Log(), "end:999");
  // The field with the keys is destroyed, and no step follows: typing must already find nobody.
  TextInput::WithKeys()->Owner()->Destroy();
  TextInput::Type("x");
  EXPECT_EQ(TextInput::WithKeys(), nullptr);
}

TEST_F(WidgetsTest, ArrangementsPlaceWhatIsShown) {
  using Kind = Arrangement::Kind;
  struct Case {
    Kind kind;
    Vec2 size;
    std::vector<Vec2> places;
  };
  // Three things of 100 x 40, 60 x 80 and 100 x 40; another one is hidden.
  for (const Case& one : {Case{Kind::Row, {280, 80}, {{-90, 0}, {0, 0}, {90, 0}}},
                          {Kind::Column, {100, 180}, {{0, 70}, {0, 0}, {0, -70}}},
                          {Kind::Grid, {210, 90}, {{-55, 25}, {55, 25}, {-55, -25}}}}) {
    Object* object = World::Scene()->AddChild();
    auto* arrangement = object->Add<Arrangement>(one.kind, 10.0f);
    arrangement->columns = 2;
    std::vector<Object*> things;
    for (const Vec2 size : {Vec2{100, 40}, {60, 80}, {100, 40}}) {
      things.push_back(object->AddChild());
      things.back()->SetSize(size);
      // A hidden child after each thing may take neither a place nor a gap.
      object->AddChild()->SetActive(false);
    }
    World::Step(0.02f);
    World::Step(0.02f);
    EXPECT_EQ(object->Size(), one.size);
    for (size_t i = 0; i < 3; ++i) EXPECT_EQ(things[i]->Position().Flat(), one.places[i]) << i;
    things[0]->SetActive(false);
    World::Step(0.02f);
    EXPECT_LT(object->Size().x * object->Size().y, one.size.x * one.size.y);
  }
}

// The column is 120 high before and after the trade, so a look at the sum alone would miss it.
// From the top at 60, the first one now has its centre at 60 - 20 = 40 and the second at 60 - 40 -
// 40 = -20.
TEST_F(WidgetsTest, AnArrangementSeesThatItsChildrenTradeTheirSizes) {
  Object* column = World::Scene()->AddChild();
  column->Add<Arrangement>(Arrangement::Kind::Column);
  Object *first = column->AddChild(), *second = column->AddChild();
  first->SetSize({10, 80});
  second->SetSize({10, 40});
  World::Step(0.02f);
  first->SetSize({10, 40});
  second->SetSize({10, 80});
  World::Step(0.02f);
  EXPECT_EQ(first->Position().y, 40);
  EXPECT_EQ(second->Position().y, -20);
}

// Two children of the same size are shown before and after, so neither their number nor their
// sizes tell of the change. The last one must still move up to make room below for the fresh one.
TEST_F(WidgetsTest, AnArrangementSeesOneChildGoWhileAnotherOfItsSizeComes) {
  Object* column = World::Scene()->AddChild();
  column->Add<Arrangement>(Arrangement::Kind::Column);
  Object *first = column->AddChild(), *last = column->AddChild(), *fresh = column->AddChild();
  fresh->SetActive(false);
  World::Step(0.02f);
  first->SetActive(false);
  fresh->SetActive(true);
  World::Step(0.02f);
  EXPECT_GT(last->Position().y, fresh->Position().y);
}
