// The pai gow poker table.
#include "engine/view/Build.h"
#include "games/pai_gow/PaiGowMiscController.h"
#include "games/pai_gow/PaiGowPokerGameController.h"
#include "games/pai_gow/PaiGowSidebetPanel.h"
#include "games/pai_gow/PaiGowStats.h"
#include "games/pai_gow/PaiGowTrainModeCardSubmitPanel.h"
#include "games/pai_gow/PaigowPokerDealerHouseWayPanel.h"
#include "games/pai_gow/PaigowSettingPanel.h"
#include "table/cards/CardExchange.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace pai_gow {

using Table = PaiGowPokerGameController;
using Cards = PaiGowPokerCardController;

namespace {
constexpr float kOwnY = -228, kSide = 832, kUpper = 66, kLower = -150;

struct Spot {
  const char* name;
  Vec2 at;
  const char* button = "";
};

// By PaiGowPokerGameController::Bet.
constexpr Spot kSpots[] = {
    {"Ante", {-kSide, kLower}},     {"Fortune", {kSide, kLower}},   {"Push Ace High", {kSide, kUpper}, "ACE HIGH"},
    {"Low Hand", {-kSide, kUpper}}, {"High Hand", {kSide, kLower}}, {"Emperor", {-525, kUpper}},
    {"Insurance", {-175, kUpper}},  {"Lucky 8s", {175, kUpper}},    {"Jokolo", {525, kUpper}}};
}  // namespace

static bool IsOffered(const PaigowSettingPanel* settings, int bet) {
  const bool isHiLo = settings->Variant() == PaiGowPokerVariant::HiLo;
  const bool offered[] = {true,
                          settings->EnableFortuneBet(),
                          settings->EnablePushAceHighBet(),
                          isHiLo,
                          isHiLo,
                          settings->EnableEmperorChallengeBet(),
                          settings->EnableInsurranceBet(),
                          settings->EnableLucky8sBet(),
                          settings->EnableJokolo()};
  return offered[bet];
}

static void AddBets(TableFrame& frame, const PaigowSettingPanel* settings) {
  frame.steps->manner.again = ButtonPlace::Bet2;  // the last round's cards lie at the usual place
  for (int bet = 0; bet < Table::kBets; ++bet) {
    const Spot& spot = kSpots[bet];
    const SpotStyle style{.name = spot.name, .at = spot.at, .size = 117, .sum = 0.9f};
    frame.steps->Add({.spots = {frame.AddSpot(style, bet == Table::kAnte ? ChipSpot::Main : ChipSpot::SideBet)},
                      .isOffered = [=] { return IsOffered(settings, bet); },
                      .name = spot.button});
  }
}

// The trays of the player's hands. Returns their names.
static Object* PrintHands(Object* cloth) {
  Object* names = Build::Group(cloth);
  const auto print = [=](HandSide side, const char* name, float width) {
    const float x = Cards::ColumnOf(side);
    Build::Plate(cloth, {x, kOwnY}, {width, 288})->Owner()->SetAlpha(0.55f);
    Build::Text(names, name, {x, -62}, 28, kCream.WithAlpha(0.8f));
  };
  print(HandSide::Low, "Low hand", 410);
  print(HandSide::High, "High hand", 1004);
  names->SetAlpha(0);
  return names;
}

static void LayoutPaiGow(Object* scene) {
  TableFrame frame(scene, {.felt = "red",
                           .motto = "PAI GOW POKER",
                           .isFull = true,
                           .message = Vec2{0, 192},
                           .mottoPlace = Vec2{0, 200},
                           .hidesMotto = true});
  auto* settings = scene->Add<PaigowSettingPanel>();
  auto* table = scene->Add<Table>();
  table->_handNames = PrintHands(frame.cloth);
  frame.AddCardPlaces(Cards::DealerPlaces());
  Object* extraPlaces = frame.AddCardPlaces({Cards::kUserExtra, Cards::kDealerExtra});

  table->_settingPanel = settings;
  table->_server = scene->Add<PaiGowPokerServer>();
  table->_server->_view = table;
  AddBets(frame, settings);
  frame.steps->start = [=] { return table->StartRound(); };

  table->_cardController = frame.cards->AddChild("cards")->Add<Cards>();
  table->_exchange = table->_cardController->Owner()->Add<CardExchange>();
  table->_exchange->exchanged = [=] { table->OnPaigowCardChangePosition(); };
  table->_houseWayPanel = PaigowPokerDealerHouseWayPanel::Make(frame.panels);
  table->_sideBetPanel = PaiGowSidebetPanel::Make(frame.panels);
  table->_hands = PaiGowMiscController::Make(frame, table->_cardController);
  table->_trainModeCardSubmitPanel =
      PaiGowTrainModeCardSubmitPanel::Make(frame.messages, [=] { table->ShowStatistics(); });
  table->_houseWay =
      frame.buttons->AddButton("HOUSE WAY", ButtonPlace::Check, "blue", [=] { table->OnClickHouseWay(); });
  constexpr Vec2 kArrow{100, 112};
  table->_previousWay =
      frame.buttons->AddButton("‹", {{-776, -458}, kArrow}, "blue", [=] { table->OnClickStepHouseWay(-1); });
  table->_nextWay =
      frame.buttons->AddButton("›", {{-440, -458}, kArrow}, "blue", [=] { table->OnClickStepHouseWay(1); });
  for (const Button* arrow : {table->_previousWay, table->_nextWay}) arrow->caption->SetFontSize(76);
  table->_finish = frame.buttons->AddButton("FINISH", ButtonPlace::Bet, "green", [=] { table->OnClickFinish(); });

  settings->onHouseWay = [=] { table->OnChangeHouseWay(); };
  settings->showStatistics = [=] { table->ShowStatistics(); };
  settings->onVariant = [=] {
    table->ExecuteChangeVariant(settings->Variant());
    extraPlaces->SetActive(settings->Variant() == PaiGowPokerVariant::NoPush);
  };
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("PaiGowPoker", LayoutPaiGow, GameTable::Counts<PaiGowStats>);

}  // namespace pai_gow
