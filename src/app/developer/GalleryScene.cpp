/*
 * Builds a scene of seven pages, of which one at a time is active. BuildGallery goes through a
 * table of page names and functions, gives each page its own group, lets its function fill that
 * group once, and then leaves only the first one active. The tabs at the top switch groups on and
 * off without building anything anew, so a page keeps the state it was left in. Most widgets have
 * no handler, as only their look matters here.
 */
#include "app/developer/GalleryScene.h"

#ifdef DEVELOPER_BUILD

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "engine/view/Picture.h"

using namespace Build;

static void Caption(Object* page, const std::string& text, Vec2 place) {
  Heading(page, text, place, 28);
}

// The name of a line of things, at the left edge.
static void NameLine(Object* page, const std::string& text, float y) {
  Label* label = Heading(page, text, {-900, y}, 28);
  label->SetAlign(Align::Left);
}

// ---- buttons

// A chip that can be dragged onto a spot, with a trail behind it and sparks where it lands.
static void ShowDrag(Object* page) {
  NameLine(page, "DRAG", -420);
  std::vector<Object*> spots;
  for (const float x : {-200.0f, 0.0f, 200.0f}) {
    spots.push_back(Build::Picture(page, "table/spot", {x, -420})->Owner());
  }
  // The sparks have a group of their own, so that it can be moved to the spot that was hit.
  auto* sparks = Group(page)->Add<Particles>(Particles::Style{});
  Object* chip = Group(page, {-550, -420});
  chip->Add<Trail>();  // first, to be drawn behind
  chip->Add<Image>("chips/s25");
  chip->Add<TouchArea>();
  auto* drag = chip->Add<Draggable>();
  drag->targets = spots;
  // Sets the picture of all spots at each move, so the one that the chip has left goes dark
  // without being remembered.
  const auto light = [=] {
    for (Object* spot : spots) {
      spot->Get<Image>()->SetPicture(drag->Held() && spot == drag->Nearest() ? "table/spot-lit" : "table/spot");
    }
  };
  drag->moved = [=](Vec2) { light(); };
  drag->dropped = [=](Vec2) {
    light();
    const Object* spot = drag->Nearest();
    // With no spot near, the chip glides back to where it started and the function ends before the
    // sparks. On a hit they start at once, while the chip still glides for 0.2 seconds.
    Tween::Move(chip, spot ? spot->Position() : Vec3(-550, -420), 0.2f);
    if (!spot) return;
    sparks->Owner()->SetPosition(spot->Position());
    sparks->Emit(24);
  };
}

static void ShowButtons(Object* page) {
  const std::vector<std::pair<std::string, std::string>> colors = {
      {"green", "BET 88"}, {"red", "FOLD"}, {"grey", "CANCEL"}, {"gold", "DEAL"}, {"blue", "SPLIT"}};
  NameLine(page, "AT REST", 330);
  NameLine(page, "OFF", 190);
  // Buttons 280 wide at steps of 310 leave gaps of 30: the five centres are -500, -190, 120, 430
  // and 740.
  float x = -500;
  for (const auto& [color, caption] : colors) {
    Push(page, caption, {x, 330}, {280, 112}, nullptr, color);
    Push(page, caption, {x, 190}, {280, 112}, nullptr, color)->SetInteractable(false);
    x += 310;
  }
  NameLine(page, "SIZES", 40);
  Push(page, "NO", {-570, 40}, {140, 112}, nullptr, "red");
  Push(page, "SMALL", {-400, 40}, {170, 72}, nullptr);
  Push(page, "A CAPTION THAT IS TOO LONG", {-130, 40}, {320, 112}, nullptr, "blue");
  Push(page, "Two lines\nof a caption", {220, 40}, {340, 128}, nullptr, "grey");
  Push(page, "PLAY FOR 250 000", {620, 40}, {420, 112}, nullptr, "gold");
  NameLine(page, "ICONS", -110);
  // Nine icons at steps of 104 run from -598 to 234. That leaves x at 338, where the icon that is
  // switched off goes.
  x = -598;
  for (const char* icon : {"menu", "star", "rules", "paytable", "settings", "stats", "message", "info", "close"}) {
    IconButton(page, std::string("icons/") + icon, {x, -110}, nullptr);
    x += 104;
  }
  IconButton(page, "icons/close", {x, -110}, nullptr)->SetInteractable(false);

  NameLine(page, "TAPS", -260);
  Label* count = Text(page, "0", {-380, -260}, 60);
  count->SetHeavy(true);
  // The label's text is the counter itself: "0" is read back and "1" written. It has to start as a
  // number, because std::stoi throws on other text.
  Push(page, "TAP", {-550, -260}, {200, 112}, [=] { count->SetText(std::to_string(std::stoi(count->Text()) + 1)); });
  ShowDrag(page);
}

// ---- controls

static void ShowControls(Object* page) {
  constexpr float kLeft = -470, kRight = 470;
  constexpr Vec2 kRow{900, 84};
  // Turns a distance from the row's right edge into a place counted from its middle: an inset of
  // 90 gives 900 / 2 - 90 = 360.
  const auto right = [](float inset) { return Vec2{kRow.x / 2 - inset, 0}; };
  Switch(Row(page, "A switch that is on", {kLeft, 340}, kRow), right(90), true);
  Switch(Row(page, "A switch that is off", {kLeft, 244}, kRow), right(90), false);
  Switch(Row(page, "Out of use", {kLeft, 148}, kRow), right(90), true)->SetInteractable(false);
  Check(Row(page, "Checked", {kLeft, 52}, kRow), right(62), true);
  Check(Row(page, "Not checked", {kLeft, -44}, kRow), right(62), false);

  Object* effects = Row(page, "Effects", {kLeft, -140}, kRow);
  Label* value = Text(effects, "65", right(36), 40, kCream, Align::Right);
  value->SetHeavy(true);
  Slider* slider =
      Slide(effects, {70, 0}, 480, 0, 100, [=](float now) { value->SetText(std::to_string(static_cast<int>(now))); });
  slider->SetWhole(true);
  // Slider and label get their first 65 separately, so change both together.
  slider->SetSilently(65);

  Tabs(page, {"SLOW", "NORMAL", "FAST"}, {kLeft, -250}, kRow.x, nullptr);

  Field(page, "Your name", {kRight, 340}, kRow);
  Field(page, "", {kRight, 244}, kRow)->SetSilently("A text that is longer than its field can ever show at once");
  Field(page, "Password", {kRight, 148}, kRow, TextInput::Kind::Password)->SetSilently("password");
  Field(page, "An amount", {kRight, 52}, kRow, TextInput::Kind::WholeNumber);
  std::vector<std::string> decks;
  for (int i = 1; i <= 14; ++i) decks.push_back(std::to_string(i) + (i == 1 ? " deck" : " decks"));
  Choice(page, {"Hit soft 17", "Stand on soft 17", "Ask the dealer"}, 0, {kRight - 230, -44}, {440, 84}, nullptr);
  Choice(page, decks, 5, {kRight + 230, -44}, {440, 84}, nullptr);
  Text(page,
       "Texts are at least 28 high. <b>Heavy</b>, <color=#e9c46a>gold</color> and <size=44>large</size> parts stand "
       "in the middle of a line, and lines that are too long for their place go on below.",
       {kRight, -200}, 32, kCream, Align::Left, 900)
      ->Owner()
      ->SetPosition({kRight - 450, -200});
}

// ---- lists

static void ShowLists(Object* page) {
  Caption(page, "A PAY TABLE", {-640, 370});
  Plate(page, {-640, -50}, {560, 760});
  ScrollView* rows = List(page, {-640, -50}, {540, 736});
  // 20 rows of 68 make 1360, more than the 736 of the window, so the list can be scrolled.
  rows->content->SetSize({540, 20 * 68});
  for (int i = 0; i < 20; ++i) {
    // Places count downwards from the top of the content. Row 0 has its middle at -34 and row 19
    // at -1326; rows 60 high at steps of 68 leave gaps of 8.
    Object* row =
        Plate(rows->content, {0, -68.0f * static_cast<float>(i) - 34}, {512, 60}, i == 3 ? "ui/row-lit" : "ui/row")
            ->Owner();
    Text(row, "Place " + std::to_string(i + 1), {-236, 0}, 30, kCream, Align::Left);
    // Whole-number division: place 3 shows "333 to 1" and place 20 "50 to 1".
    Text(row, std::to_string(1000 / (i + 1)) + " to 1", {236, 0}, 30, i == 3 ? kCream : kGold, Align::Right);
  }

  Caption(page, "CHIPS TO CHOOSE FROM", {310, 370});
  Plate(page, {310, 260}, {1120, 140}, "ui/plate-round");
  ScrollView* chips = List(page, {310, 260}, {1060, 130}, true);
  auto* row = chips->content->Add<Arrangement>(Arrangement::Kind::Row, 14.0f);
  row->padding = 6;
  for (const char* value : {"1", "5", "10", "25", "50", "100", "1k", "50k", "1m", "50m", "1b", "50b"}) {
    // The place is left empty, since the Arrangement on the content sets the chips side by side.
    MakeButton(Build::Picture(chips->content, std::string("chips/s") + value, {})->Owner(), nullptr);
  }

  Caption(page, "A GRID", {310, 130});
  Object* grid = Group(page, {310, -180});
  auto* arrangement = grid->Add<Arrangement>(Arrangement::Kind::Grid, 18.0f);
  arrangement->columns = 6;
  arrangement->cell = {160, 160};
  for (const std::string& name : Picture::Names("games/")) {
    // Eighteen fill three rows of six; further names are passed over.
    if (grid->ChildCount() < 18) Build::Picture(grid, name, {}, {160, 160});
  }
}

// ---- pictures

// All pictures of some families, side by side with their names.
static void ShowPictures(Object* page, const std::vector<std::string>& families, Vec2 cell, float largest) {
  ScrollView* list = List(page, {0, -60}, {1840, 940});
  // Rounded down to whole columns: cells 202 wide give 9, those of 140 give 13 and those of 165
  // give 11.
  const int columns = static_cast<int>(1820 / cell.x);
  // Counts on through all families, so a new family goes on in the same row.
  int count = 0;
  for (const std::string& family : families) {
    for (const std::string& name : Picture::Names(family)) {
      // Columns lie evenly around the middle: with 9 of them, 202 wide, the first is at -808 and
      // the fifth at 0.
      const float x = (static_cast<float>(count % columns) - static_cast<float>(columns - 1) / 2) * cell.x;
      const float y = -(static_cast<float>(count / columns) + 0.5f) * cell.y;
      Object* picture = Build::Picture(list->content, name, {x, y + 16})->Owner();
      const Vec2 size = picture->Size();
      // Small pictures keep their size, larger ones shrink by the tighter limit. In a cell 170
      // high with 180 as the largest width, a picture of 360 by 200 gets min(1, 0.5, 0.6) = 0.5.
      // The 50 leaves room for the name.
      picture->SetScale(std::min({1.0f, largest / size.x, (cell.y - 50) / size.y}));
      Label* label =
          Text(list->content, name.substr(name.find('/') + 1), {x, y - cell.y / 2 + 18}, 22, kCream.WithAlpha(0.8f));
      label->SetShrinks(true);
      label->Owner()->SetSize({cell.x - 12, 28});
      ++count;
    }
  }
  // Rounded up, so that a row which is only partly filled counts too: 10 pictures in 9 columns
  // need 2 rows. It can be set only now that the pictures are counted.
  list->content->SetSize({1840, static_cast<float>((count + columns - 1) / columns) * cell.y});
}

static void ShowSkin(Object* page) {
  ShowPictures(page, {"ui/", "table/", "banners/", "slot/", "sicbo/", "race/", "moods/", "avatars/", "games/"},
               {202, 170}, 180);
}
static void ShowIcons(Object* page) {
  ShowPictures(page, {"icons/", "suits/"}, {140, 126}, 64);
}
static void ShowCards(Object* page) {
  ShowPictures(page, {"cards/", "chips/", "dice/"}, {165, 226}, 150);
}

// ---- a panel, as it lies over a table

static void ShowPanel(Object* page) {
  Mask(page);
  // Closing hides the whole page, mask included; the tabs' handler in BuildGallery makes it active
  // again.
  Object* panel = Panel(page, "SETTINGS", {1300, 888}, [=] { page->SetActive(false); });
  Tabs(panel, {"TABLE", "SIDE BETS", "SOUND"}, {0, 294}, 1220, nullptr);
  float y = 186;
  for (const char* text : {"Show hand rank", "Show cards after fold", "Jackpot bet", "Automatic rebet"}) {
    // The letters choose the state: "Show cards after fold" has a c in sixth place and starts off,
    // the other three start on. New wording can change that.
    Switch(Row(panel, text, {0, y}, {1220, 84}), {520, 0}, text[5] != 'c' && text[0] != 'B');
    y -= 96;
  }
  // y is -198 after four rows. This row is 96 high instead of 84, and the 6 more keep the gap
  // above it at 12.
  Object* effects = Row(panel, "Effects", {0, y - 6}, {1220, 96});
  Label* value = Text(effects, "65", {574, 0}, 40, kCream, Align::Right);
  value->SetHeavy(true);
  Slide(effects, {80, 0}, 680, 0, 100, [=](float now) {
    // Rounded to the nearest, as this slider isn't told to be whole like the one in ShowControls:
    // 64.6 shows as 65.
    value->SetText(std::to_string(std::lround(now)));
  })->SetSilently(65);
  Push(panel, "CANCEL", {-200, -356}, {340, 108}, nullptr, "grey");
  Push(panel, "OK", {200, -356}, {340, 108}, nullptr);
}

// ---- the pages

static void BuildGallery(Object* root) {
  struct Page {
    const char* name;
    void (*show)(Object*);
  };
  static const std::vector<Page> kPages = {{"BUTTONS", ShowButtons}, {"CONTROLS", ShowControls}, {"LISTS", ShowLists},
                                           {"PICTURES", ShowSkin},   {"ICONS", ShowIcons},       {"CARDS", ShowCards},
                                           {"PANEL", ShowPanel}};
  Build::Picture(root, "table/felt-green", {})->SetCoversScreen(true);
  Object* pages = Group(root, {}, "pages");
  std::vector<std::string> names;
  for (const Page& page : kPages) {
    Object* shown = Group(pages, {}, page.name);
    page.show(shown);
    // True only for the first page, so it must come before the name is added. The page is filled
    // first and hidden afterwards.
    shown->SetActive(names.empty());
    names.push_back(page.name);
  }
  Tabs(root, names, {0, 480}, 1800, [=](int chosen) {
    // A tab's number is also its page's place among the children, because names and groups are
    // added in the same loop. Put nothing else into this group.
    for (size_t i = 0; i < pages->ChildCount(); ++i) pages->Child(i)->SetActive(i == static_cast<size_t>(chosen));
  });
}

void AddGalleryScene() {
  World::AddScene("Gallery", BuildGallery);
}

#endif
