// Builds the table of Let It Ride.
#include "games/paytable/let_it_ride/LetItRideGameController.h"
#include "games/paytable/let_it_ride/LetItRidePayoutTable.h"
#include "games/paytable/let_it_ride/LetItRideSettingPanel.h"
#include "games/paytable/shared/RowCloth.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"

namespace paytable {

static void LayoutLetItRide(Object* scene) {
  TableFrame frame(scene, RowCloth::Style("orange", "LET 'EM RIDE"));
  frame.MakeChips<BaseChipController>(RowCloth::Chips());
  auto* table = scene->Add<LetItRideGameController>();
  auto* settings = scene->Add<LetItRideSettingPanel>();
  auto* pays = table->_payoutTable = LetItRidePayoutTable::Make(frame.panels);
  table->_server = scene->Add<LetItRideServer>();
  table->_server->_view = table;
  table->_server->_settingPanel = settings;
  settings->onThreeCardPays = [=](const auto& threeCard) { pays->UpdatePayOutThreeCard(threeCard); };

  // In the order of LetItRideGameController::Bet. The bet that stays lies below the three open cards.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(RowCloth::Bet("1st Bet", 3)), frame.AddSpot(RowCloth::Bet("2nd Bet", 4)),
                        frame.AddSpot(RowCloth::Bet("Stays", 1))}});
  RowCloth::AddThreeCardBet(frame, 0, settings, pays);
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Five Card", 1))},
              .isOffered = [=] { return settings->EnableFiveCardBet(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemFiveCard(500)); }});
  RowCloth::AddSixCardBet(frame, 2, settings, pays);
  steps->start = [=] { return table->StartRound(); };

  table->_withDrawButton =
      frame.buttons->AddButton("WITHDRAW", ButtonPlace::Check, "blue", [=] { table->OnClickWithDraw(); });
  table->_withDrawButton->caption->SetFontSize(32);
  table->_continueButton =
      frame.buttons->AddButton("CONTINUE", ButtonPlace::Bet, "green", [=] { table->OnClickContinue(); });

  frame.AddCardPlaces(RowCloth::Cards(6));
  table->_cardController = RowCards::Make(frame.cards, RowCloth::Cards(6));
  frame.AddJackpot();
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("LetItRide", LayoutLetItRide);

}  // namespace paytable
