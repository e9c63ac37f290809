// The table of Ultimate Texas Hold'em: where everything lies, and how its parts know each other.
#include "games/holdem/ultimate/UltimateStats.h"
#include "games/holdem/ultimate/UltimateTexasHoldemClient.h"
#include "games/holdem/ultimate/UltimateTexasHoldemPayout.h"
#include "games/holdem/ultimate/UltimateTexasHoldemSettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace ultimate {

// In the order of UltimateTexasHoldemClient::Bet. The bonus on eights belongs to one variant.
static void AddBets(TableFrame& frame, UltimateTexasHoldemClient* table) {
  using Bet = UltimateTexasHoldemPayout::Bet;
  const UltimateTexasHoldemSettingPanel* settings = table->_settingPanel;
  const UltimateTexasHoldemPayout* pays = table->_payoutPanel;
  frame.steps->Add({.spots = {frame.AddSpot(Cloth::LeftAnte()), frame.AddSpot(Cloth::RightAnte("Blind"))},
                    .showPays = [=] { table->_pays->ScrollToItem(pays->First(Bet::Blind)); }});
  table->AddSideBet(frame, Cloth::SideBet("Bonus 88", 0, 5), pays->First(Bet::Bonus88),
                    [=] { return settings->Variant() == UltimateTexasHoldemVariant::Holdem88; });
  table->AddSideBet(frame, Cloth::SideBet("Trips", 0), pays->First(Bet::Trips), [=] { return settings->EnableTrip(); });
  table->AddSideBet(frame, Cloth::SideBet("Bad Beat", 1), pays->First(Bet::BadBeat),
                    [=] { return settings->EnableBadBeat(); });
  table->AddSideBet(frame, Cloth::SideBet("Six Card", 2), pays->First(Bet::SixCard),
                    [=] { return settings->EnableSixCardBet(); });
  table->AddSideBet(frame, Cloth::SideBet("Hole Cards", 3), pays->First(Bet::HoleCards),
                    [=] { return settings->EnableHoleCardBet(); });
  (*frame.steps)[UltimateTexasHoldemClient::kBonus88].spots[0]->view->SetShown(false);
}

static void LayoutUltimate(Object* scene) {
  TableFrame frame(scene, {.felt = "burgundy", .motto = "ULTIMATE TEXAS HOLD'EM", .hasBoard = true});
  auto* table = scene->Add<UltimateTexasHoldemClient>();
  auto* settings = table->_settingPanel = scene->Add<UltimateTexasHoldemSettingPanel>();
  auto* pays = table->_payoutPanel = UltimateTexasHoldemPayout::Make(frame.panels);
  table->_pays = pays;
  table->_motto = frame.motto;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onRules = [=] { table->ShowRules(); };
  settings->onHints = [=] { table->ShowHint(); };
  table->_server = scene->Add<UltimateTexasHoldemServer>();
  table->_server->_view = table;

  AddBets(frame, table);
  frame.steps->start = [=] { return table->StartRound(); };
  table->AddPlayBet(frame, Cloth::Play("Play", 4), "BET");
  table->_check = frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnClickCheck(); });

  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(2, true));
  frame.AddCardPlaces(Cloth::Board(5));
  frame.AddJackpot();
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("UltimateTexasHoldem", LayoutUltimate, GameTable::Counts<UltimateStats>);

}  // namespace ultimate
