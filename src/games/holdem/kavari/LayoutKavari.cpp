// The Kavari table: where everything lies, and how its parts know each other.
#include "cards/CardHandRank.h"
#include "games/holdem/kavari/KvrSceneController.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace kavari {

// The bets after the deal stand side by side; that on the flop is two antes.
static SpotStyle Raise(const std::string& name, float x, int stacks = 1) {
  return {.name = name, .at = {x, -12}, .size = 98, .stacks = stacks, .step = 77, .edge = {1, 0}};
}

static void LayoutKavari(Object* scene) {
  TableFrame frame(scene, {.felt = "green", .motto = "TEXAS HOLD'EM BONUS", .hasBoard = true});
  auto* table = scene->Add<KvrSceneController>();
  auto* settings = table->_settingPanel = scene->Add<PokerKVRSettingPanel>();
  auto* pays = table->_payoutPanel = PokerKVRPayoutTable::Make(frame.panels);
  auto* server = table->_server = scene->Add<PokerKVRServer>();
  table->_pays = pays;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onHints = [=] { table->ShowHint(); };
  server->_view = table;
  server->_settingPanel = settings;

  // In the order of KvrSceneController::Bet.
  frame.steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  table->AddSideBet(frame, Cloth::SideBet("Bonus", 0), pays->GetItem(HoleCardWinType::AA),
                    [=] { return settings->EnableBonusBet(); });
  table->AddSideBet(frame, Cloth::SideBet("Six Card", 1), pays->GetItemSixCard(CardHandRank::FLUSH_RANK),
                    [=] { return settings->EnableSixCardBet(); });
  table->AddSideBet(frame, Cloth::SideBet("C5", 2), pays->GetItemC5(CardHandRank::FLUSH_RANK),
                    [=] { return settings->EnableC5Bet(); });
  (*frame.steps)[KvrSceneController::kSixCard].hasDefault = false;  // a first REBET leaves it out
  frame.steps->start = [=] { return table->StartRound(); };
  table->AddPlayBet(frame, Raise("Flop", 620, 2), "BET");
  table->_flop = table->_play;
  table->_turn = frame.AddSpot(Raise("Turn", 774));
  table->_river = frame.AddSpot(Raise("River", 887));
  table->_check = frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnCheckButtonClick(); });

  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(2, true));
  frame.AddCardPlaces(Cloth::Board(5));
  frame.AddJackpot();
  frame.Connect(table, server, settings);
}

static const GameTable kTable("Kavari", LayoutKavari);

}  // namespace kavari
