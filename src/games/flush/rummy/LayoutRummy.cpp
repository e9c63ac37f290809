// The Three Card Rummy table: where everything lies, and how its parts know each other.
#include "cards/CardHandRank.h"
#include "games/flush/rummy/PointsLabel.h"
#include "games/flush/rummy/ThreeCardRummyClient.h"
#include "games/flush/rummy/ThreeCardRummyPayoutTable.h"
#include "games/flush/rummy/ThreeCardRummySettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace flush {

using Client = ThreeCardRummyClient;

static void AddBets(TableFrame& frame, Client* table, ThreeCardRummySettingPanel* settings) {
  auto* pays = table->_payoutTable;
  // In the order of ThreeCardRummyClient::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  table->AddSideBet(frame, Cloth::SideBet("Pair Plus", 0),
                    pays->GetItemThreeCardPairPlus(ThreeCardHandRank::ONE_PAIR_RANK),
                    [=] { return settings->EnablePairPlus(); });
  table->AddSideBet(frame, Cloth::SideBet("Bonus", 1), pays->GetItemBonus(ThreeCardRummyBonusBetWinType::SuitedA23),
                    [=] { return settings->EnableBonus(); });
  table->AddSideBet(frame, Cloth::SideBet("Six Card", 2), pays->GetItemSixCard(CardHandRank::FLUSH_RANK),
                    [=] { return settings->EnableSixCardBet(); });
  steps->start = [=, server = table->_server] {
    const auto bet = [=](Client::Bet spot) { return (*steps)[spot].amount; };
    return server->RequestStartGame({.ante = bet(Client::kAnte),
                                     .pairPlus = bet(Client::kPairPlus),
                                     .bonus = bet(Client::kBonus),
                                     .sixCard = bet(Client::kSixCard)});
  };
  table->AddPlayBet(frame, Cloth::Play("Raise", 1), "RAISE");
}

static void LayoutRummy(Object* scene) {
  TableFrame frame(scene, {.felt = "green", .motto = "THREE CARD RUMMY"});
  auto* table = scene->Add<Client>();
  auto* settings = scene->Add<ThreeCardRummySettingPanel>();
  auto* pays = table->_payoutTable = ThreeCardRummyPayoutTable::Make(frame.panels);
  table->_pays = pays;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  table->_server = scene->Add<ThreeCardRummyServer>();
  table->_server->_view = table;
  table->_server->_settingPanel = settings;
  AddBets(frame, table, settings);
  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(3));
  table->_userPoints = PointsLabel::Make(frame.messages, {0, -462}, -1);
  table->_dealerPoints = PointsLabel::Make(frame.messages, {0, 178}, 1);
  // Its pool is that of Three Card Poker.
  frame.AddJackpot(GameType::THREE_CARD_POKER);
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("ThreeCardRummy", LayoutRummy);

}  // namespace flush
