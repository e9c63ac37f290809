// Builds the table of Bonus Six.
#include "games/paytable/bonus_six/BonusSixClient.h"
#include "games/paytable/bonus_six/BonusSixPayoutTable.h"
#include "games/paytable/bonus_six/BonusSixSettingPanel.h"
#include "games/paytable/bonus_six/BonusSixStats.h"
#include "games/paytable/shared/RowCloth.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"

namespace paytable {

static void LayoutBonusSix(Object* scene) {
  TableFrame frame(scene, RowCloth::Style("purple", "BONUS SIX"));
  frame.MakeChips<BaseChipController>(RowCloth::Chips());
  auto* table = scene->Add<BonusSixClient>();
  table->_payoutTable = BonusSixPayoutTable::Make(frame.panels);
  table->_server = scene->Add<BonusSixServer>();
  table->_server->_view = table;

  // In the order of BonusSixClient::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(RowCloth::Bet("Ante", 1))}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Insurance", 0))},
              .price = [=] { return (*steps)[BonusSixClient::kAnte].amount / 2; },
              .hasDefault = false});
  steps->start = [=] { return table->StartRound(); };
  for (size_t i = 0; i < 3; ++i) {
    static constexpr const char* kNames[] = {"4th Card", "5th Card", "6th Card"};
    table->_cardBets[i] = frame.AddSpot(RowCloth::Bet(kNames[i], static_cast<float>(i) + 3));
  }

  ButtonSets* buttons = frame.buttons;
  constexpr ButtonPlace kSurrender{{-809, -458}, {262, 112}};
  table->_betButton = buttons->AddButton("BET", ButtonPlace::Bet, "green", [=] { table->OnClickBet(); });
  table->_foldButton = buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { table->OnClickFold(); });
  table->_yesBuy6Card =
      buttons->AddButton("BUY", ButtonPlace::Bet2, "green", [=] { table->OnClickYesNoBuyCard(true); });
  table->_surrenderButton =
      buttons->AddButton("SURRENDER", kSurrender, "red", [=] { table->OnClickYesNoBuyCard(false); });

  frame.AddCardPlaces(RowCloth::Cards(6));
  table->_cardController = RowCards::Make(frame.cards, RowCloth::Cards(6));
  frame.AddJackpot();
  frame.Connect(table, table->_server, scene->Add<BonusSixSettingPanel>());
}

static const GameTable kTable("BonusSix", LayoutBonusSix, GameTable::Counts<BonusSixStats>);

}  // namespace paytable
