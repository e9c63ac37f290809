#include "games/holdem/ultimate/LayoutUltimate.h"

#include "games/holdem/shared/HoldemCardView.h"
#include "games/holdem/ultimate/UltimateTexasHoldemClient.h"
#include "games/holdem/ultimate/UltimateTexasHoldemPayout.h"
#include "games/holdem/ultimate/UltimateTexasHoldemSettingPanel.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"

namespace ultimate {

// In the order of UltimateTexasHoldemClient::Bet. The bonus on eights belongs to one variant.
static void AddBets(TableFrame& frame, const UltimateTexasHoldemSettingPanel* settings,
                    UltimateTexasHoldemPayout* pays) {
  using Pays = UltimateTexasHoldemPayout::Bet;
  const auto show = [=](Pays bet) { return [=] { pays->ScrollTo(bet); }; };
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::LeftAnte()), frame.AddSpot(Cloth::RightAnte("Blind"))},
              .showPays = show(Pays::Blind)});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Bonus 88", 0, 5))},
              .isOffered = [=] { return settings->Variant() == UltimateTexasHoldemVariant::Holdem88; },
              .showPays = show(Pays::Bonus88)});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Trips", 0))},
              .isOffered = [=] { return settings->EnableTrip(); },
              .showPays = show(Pays::Trips)});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Bad beat", 1))},
              .isOffered = [=] { return settings->EnableBadBeat(); },
              .showPays = show(Pays::BadBeat)});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Six Card", 2))},
              .isOffered = [=] { return settings->EnableSixCardBet(); },
              .showPays = show(Pays::SixCard)});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Hole cards", 3))},
              .isOffered = [=] { return settings->EnableHoleCardBet(); },
              .showPays = show(Pays::HoleCard)});
  steps->operator[](UltimateTexasHoldemClient::kBonus88).spots[0]->view->SetShown(false);
}

void LayoutUltimate(Object* scene) {
  TableFrame frame(scene, {.felt = "burgundy", .motto = "ULTIMATE TEXAS HOLD'EM", .hasBoard = true});
  auto* table = scene->Add<UltimateTexasHoldemClient>();
  auto* settings = table->_settingPanel = scene->Add<UltimateTexasHoldemSettingPanel>();
  auto* pays = table->_payoutPanel = UltimateTexasHoldemPayout::Make(frame.panels);
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onRules = [=] { table->ShowRules(); };
  table->_server = scene->Add<UltimateTexasHoldemServer>();
  table->_server->_view = table;

  AddBets(frame, settings, pays);
  frame.steps->start = [=] { return table->StartRound(); };
  table->_motto = frame.motto;
  table->_play = frame.AddSpot(Cloth::Play("Play", 4));

  ButtonSets* buttons = frame.buttons;
  table->_bet = buttons->AddButton("BET", ButtonPlace::Bet, "green", [=] { table->OnClickBet(); });
  table->_bigBet = buttons->AddButton("BET", ButtonPlace::Bet2, "green", [=] { table->OnClickBetFlop(4); });
  table->_check = buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnClickCheck(); });
  table->_fold = buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { table->OnClickFold(); });

  const HoldemCardView::Spots cards{Cloth::OwnCards(2), Cloth::DealerCards(2), Cloth::Board(5)};
  frame.AddCardPlaces(cards.dealer);
  frame.AddCardPlaces(cards.board);
  table->_cardController = HoldemCardView::Make(frame.cards, cards);

  frame.AddJackpot();
  frame.Connect(table, table->_server, settings);
}

}  // namespace ultimate
