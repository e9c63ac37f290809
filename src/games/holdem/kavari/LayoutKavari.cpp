#include "games/holdem/kavari/LayoutKavari.h"

#include "cards/CardHandRank.h"
#include "games/holdem/kavari/KvrSceneController.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "games/holdem/shared/HoldemCardView.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"

namespace kavari {

// The bets after the deal stand side by side; that on the flop is two antes.
static SpotStyle Raise(const std::string& name, float x, int stacks = 1) {
  return {.name = name, .at = {x, -12}, .size = 98, .stacks = stacks, .step = 77, .edge = {1, 0}};
}

void LayoutKavari(Object* scene) {
  TableFrame frame(scene, {.felt = "green", .motto = "TEXAS HOLD'EM BONUS", .hasBoard = true});
  auto* table = scene->Add<KvrSceneController>();
  auto* settings = table->_settingPanel = scene->Add<PokerKVRSettingPanel>();
  auto* pays = table->_payoutPanel = PokerKVRPayoutTable::Make(frame.panels);
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  table->_server = scene->Add<PokerKVRServer>();
  table->_server->_view = table;
  table->_server->_settingPanel = settings;

  // In the order of KvrSceneController::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Bonus", 0))},
              .isOffered = [=] { return settings->EnableBonusBet(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItem(PokerKVRBonusBetWinType::AA)); }});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Six Card", 1))},
              .isOffered = [=] { return settings->EnableSixCardBet(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemSixCard(CardHandRank::FLUSH_RANK)); },
              .hasDefault = false});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("C5", 2))},
              .isOffered = [=] { return settings->EnableC5Bet(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemStandardPoker(CardHandRank::FLUSH_RANK, 0)); }});
  steps->start = [=] { return table->StartRound(); };
  table->_flop = frame.AddSpot(Raise("Flop", 620, 2));
  table->_turn = frame.AddSpot(Raise("Turn", 774));
  table->_river = frame.AddSpot(Raise("River", 887));

  table->_bet = frame.buttons->AddButton("BET", ButtonPlace::Bet, "green", [=] { table->OnBetButtonClick(); });
  table->_check = frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnCheckButtonClick(); });
  table->_fold = frame.buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { table->OnFoldButtonClick(); });

  const HoldemCardView::Spots cards{Cloth::OwnCards(2), Cloth::DealerCards(2), Cloth::Board(5)};
  frame.AddCardPlaces(cards.dealer);
  frame.AddCardPlaces(cards.board);
  table->_cardController = HoldemCardView::Make(frame.cards, cards);

  frame.AddJackpot();
  frame.Connect(table, table->_server, settings);
}

}  // namespace kavari
