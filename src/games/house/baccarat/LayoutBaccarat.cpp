// The baccarat table: where everything lies, and how its parts know each other.
#include "engine/view/Build.h"
#include "games/house/baccarat/BaccaratGameController.h"
#include "games/house/baccarat/CardSqueeze.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"
#include "table/settings/CustomSlider.h"

namespace baccarat {

constexpr ButtonPlace kDeal{{785, -458}, {302, 112}}, kDraw{{-785, -458}, {302, 112}};

static Label* Point(Object* parent, float x) {
  Object* plate = Build::Plate(parent, {x, 110}, {156, 176})->Owner();
  plate->SetActive(false);
  Label* point = Build::Text(plate, "", {0, 4}, 130);
  point->SetHeavy(true);
  return point;
}

static std::vector<Place> TiePlaces() {
  std::vector<Place> places;
  for (const float x : {120, 200, 280, 360}) {
    places.emplace_back(x, -206, 0.84f);
    places.emplace_back(-x, -206, 0.84f);
  }
  return places;
}

static void AddChoices(Object* parent, BaccaratGameController* table) {
  Object* option = Build::Group(parent);
  option->Add<AtEdge>(Vec2{-1, -1});
  Build::NamedChoice(option, "You draw", {"Every card", "Third cards", "No card"},
                     BaccaratGameController::GetStoredDrawOption(), {-752, -458}, 368,
                     [=](int drawOption) { table->OnClickChangeDrawOption(drawOption); });
  Object* others = Build::Group(parent);
  others->Add<AtEdge>(Vec2{0, -1});
  table->_wager = CustomSlider::Make(others, {-110, -458}, 860);
  table->_wager->changed = [=] { table->OnWagerChange(); };
  Object* tie = Build::Plate(others, {478, -458}, {270, 112})->Owner();
  Build::Text(tie, "TIE", {-60, 0}, 40)->SetHeavy(true);
  table->_tieBet = Build::Switch(tie, {56, 0}, false);
  table->_tieBet->Owner()->name = "TIE";
}

static void LayoutBaccarat(Object* scene) {
  TableFrame frame(scene, {.felt = "navy",
                           .motto = "A TIE PAYS 7 TO 1",
                           .isFull = true,
                           .picker = TableFrame::Picker::None,
                           .message = Vec2{0, -448},
                           .mottoPlace = Vec2{0, 330}});
  auto* table = scene->Add<BaccaratGameController>();
  table->_server = scene->Add<BaccaratServer>();
  table->_server->_view = table;
  table->_cardController = frame.cards->AddChild("cards")->Add<BaccaratCardController>();
  for (const float x : {-540, 540}) frame.AddCardPlacesBetweenRounds(Cloth::Row(3, {x, 110}, 236, 1.28f));
  Build::Heading(frame.cloth, "PLAYER", {-540, 330}, 44);
  Build::Heading(frame.cloth, "BANKER", {540, 330}, 44);
  Build::Picture(frame.cloth, "table/shoe", {540, -218})->Owner()->SetScale(1.2f);
  table->_userPoint = Point(frame.cloth, -84);
  table->_bankerPoint = Point(frame.cloth, 84);

  table->_squeeze = CardSqueeze::Make(frame.messages, {0, -222, 1.85f});

  table->_ante = frame.AddSpot({.name = "Bet", .at = {-540, -210}});
  table->_tie = frame.AddSpot({.name = "Tie", .at = {0, -210}}, ChipSpot::SideBet);
  table->_listTiePos = TiePlaces();

  table->_betweenRounds = Build::Group(frame.controls);
  AddChoices(table->_betweenRounds, table);
  table->_betweenRounds->SetActive(false);
  table->_dealButton = frame.buttons->AddButton("DEAL", kDeal, "green", [=] { table->OnClickDeal(); });
  table->_drawButton = frame.buttons->AddButton("DRAW", kDraw, "grey", [=] { table->OnClickDraw(); });
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("Baccarat", LayoutBaccarat);

}  // namespace baccarat
