// The table with nine variants: where its own things lie, and how its parts know each other.
#include "games/blackjack/shared/BlackjackJackpotController.h"
#include "games/blackjack/shared/BlackjackStats.h"
#include "games/blackjack/shared/HandsLayout.h"
#include "games/blackjack/variants/Spanish21Cllient.h"
#include "table/scene/GameTable.h"

namespace blackjack::variants {

using Spot = Spanish21BetingPhase;

static void AddButtons(ButtonSets* buttons, Spanish21Cllient* table) {
  const ButtonPlace own = PlayButton(245);
  table->_doubleUp = buttons->AddButton("DOUBLE UP", own, "blue", [=] { table->OnClick(BlackjackAction::DoubleUp); });
  table->_switch = buttons->AddButton("SWITCH", own, "blue", [=] { table->OnClick(BlackjackAction::Switch); });
  table->_insuranceButton = buttons->AddButton("INSURE", own, "blue", [=] { table->OnClickEnterCarb21Insurance(); });
  table->_clearInsurance =
      buttons->AddButton("CLEAR BET", ButtonPlace::Chips, "grey", [=] { table->OnClickClearCarb21Insurance(); });
  table->_finishInsurance =
      buttons->AddButton("DONE", ButtonPlace::GoOn, "green", [=] { table->OnClickFinishCarb21Insurance(); });
  table->_raiseButton = buttons->AddButton("RAISE", PlayButton(805), "green", [=] { table->OnClickRaise3Card(true); });
  table->_fold = buttons->AddButton("FOLD", PlayButton(-805), "red", [=] { table->OnClickRaise3Card(false); });
}

static void LayoutSpanish21(Object* scene) {
  TableFrame frame(scene, HandsFrame("purple", "SPANISH 21"));
  auto* table = scene->Add<Spanish21Cllient>();
  auto* settings = table->_settingPanel = scene->Add<Spanish21SettingPanel>(Spanish21SettingPanel::Mode::Variants);
  auto* pays = table->_payoutPanel = Spanish21PayoutTable::Make<Spanish21PayoutTable>(frame.panels);
  table->_motto = frame.motto;
  settings->payTable = pays;
  settings->onVariant = [=] { table->ExecuteChangeVariant(settings->Variant()); };
  auto* server = scene->Add<Spanish21Server>();
  server->_view = table;
  server->_raiseClient = table;
  server->houseRules = [=] { return settings->Rules(); };
  table->_server = server;

  const auto offered = [=](Spot bet) { return [=] { return settings->IsOffered(bet); }; };
  const auto shown = [=](Spot bet) { return [=] { pays->ScrollToBet(bet); }; };
  std::vector<FamilyBetSpot> bets = {
      {Spot::AcePlus, "Ace Plus", kLeftOfDealer, false, offered(Spot::AcePlus), shown(Spot::AcePlus)},
      {Spot::Bonus16, "Bonus 16", kRowOfBets[3], false, offered(Spot::Bonus16), shown(Spot::Bonus16)}};
  const std::vector<FamilyBetSpot> family = settings->FamilyBets(pays);
  bets.insert(bets.end(), family.begin(), family.end());
  bets.push_back(
      {.phase = Spot::Caribbean21Insurance, .name = "Insurance", .at = kLeftOfDealer, .isPlacedLater = true});
  LayoutHands(frame, table, {.pays = pays, .sideBets = bets, .insurance = kLeftOfDealer, .surrenderX = -140});
  table->_raise = frame.AddSpot({.name = "Raise", .at = {340, -212}, .size = 108});
  AddButtons(frame.buttons, table);
  frame.jackpot = BlackjackJackpotController::Make(frame.panels, frame.chipView);
  frame.Connect(table, server, settings);
}

static const GameTable kTable("Spanish21", LayoutSpanish21, GameTable::Counts<BlackjackStats>);

}  // namespace blackjack::variants
