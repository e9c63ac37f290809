// Builds the table of Mississippi Stud.
#include "games/paytable/mississippi/MisStudGameController.h"
#include "games/paytable/mississippi/MisStudPayoutTable.h"
#include "games/paytable/mississippi/MisStudSettingPanel.h"
#include "games/paytable/mississippi/MisStudStats.h"
#include "games/paytable/shared/RowCloth.h"
#include "table/panels/KavariJackpotController.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"

namespace paytable {

static void LayoutMisStud(Object* scene) {
  TableFrame frame(scene, RowCloth::Style("navy", "MISSISSIPPI STUD"));
  frame.MakeChips<BaseChipController>(RowCloth::Chips());
  auto* table = scene->Add<MisStudGameController>();
  auto* settings = scene->Add<MisStudSettingPanel>();
  auto* pays = table->_payoutTable = MisStudPayoutTable::Make(frame.panels);
  table->_settingPanel = settings;
  table->_server = scene->Add<MisStudServer>();
  table->_server->_view = table;
  table->_server->_settingPanel = settings;
  settings->onHints = [=] { table->ShowHint(); };

  // In the order of MisStudGameController::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(RowCloth::Bet("Ante", 0.5f))}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("All or Nothing", 0))},
              .isOffered = [=] { return settings->EnableAllOrNothingBet(); },
              .showPays = [=] { pays->ScrollToAllOrNothing(); }});
  RowCloth::AddThreeCardBet(frame, 1, settings, pays);
  RowCloth::AddSixCardBet(frame, 2, settings, pays);
  steps->start = [=] { return table->StartRound(); };
  for (size_t i = 0; i < 3; ++i) {
    static constexpr const char* kNames[] = {"3rd Street", "4th Street", "5th Street"};
    table->_streets[i] = frame.AddSpot(RowCloth::Bet(kNames[i], static_cast<float>(i) + 2, 3));
  }

  table->_anteButtons.Make(
      frame.buttons, [=](int antes) { table->OnClickBetStreet(antes); }, [=] { table->OnClickFold(); });
  table->_raise = frame.buttons->AddButton("RAISE", ButtonPlace::Bet, "green", [=] { table->OnClickBetStreet(1); });

  table->_places = {frame.AddCardPlaces(RowCloth::Cards(5)), frame.AddCardPlaces(RowCloth::SevenCards())};
  table->_sixthPlace = frame.AddCardPlace(RowCloth::Cards(6).back());
  table->_cardController = RowCards::Make(frame.cards, RowCloth::Cards(6));
  table->_motto = frame.motto;
  auto* jackpot = frame.AddJackpot();
  settings->onVariant = [=] {
    const MisStudGameVariant variant = settings->Variant();
    table->ExecuteChangeVariant(variant);
    jackpot->ChangeGame(variant == MisStudGameVariant::FlushRush ? GameType::FLUSH_RUSH : GameType::MIS_STUD);
  };
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("MisStud", LayoutMisStud, GameTable::Counts<MisStudStats>);

}  // namespace paytable
