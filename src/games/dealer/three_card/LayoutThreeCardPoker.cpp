// The Three Card Poker table: where everything lies, in each of its variants.
#include "cards/CardHandRank.h"
#include "games/dealer/three_card/ThreeCardPokerClient.h"
#include "games/dealer/three_card/ThreeCardPokerPayoutTable.h"
#include "games/dealer/three_card/ThreeCardPokerSettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/panels/KavariJackpotController.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace dealer {

using enum ThreeCardPokerVariant;

static constexpr const char* kNames[] = {"THREE CARD POKER", "FACE UP THREE CARD", "ULTIMATE THREE CARD",
                                         "THREE CARD HOLD'EM"};

static void AddBets(TableFrame& frame, ThreeCardPokerClient* table, ThreeCardPokerSettingPanel* settings) {
  auto* pays = table->_payoutTable;
  // In the order of ThreeCardPokerClient::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  table->AddSideBet(frame, Cloth::SideBet("Pair Plus", 0), pays->GetItemThreeCard(ThreeCardHandRank::ONE_PAIR_RANK),
                    [=] { return settings->EnablePairPlus(); });
  table->AddSideBet(frame, Cloth::SideBet("Pair Suited", 0), pays->GetItem(PairSuitedWinType::AkSuited),
                    [=] { return settings->EnablePairSuited(); });
  table->AddSideBet(frame, Cloth::SideBet("Straight Up", 1), pays->GetItem(StraightUpWinType::AkqSuited),
                    [=] { return settings->EnableStraightUp(); });
  table->AddSideBet(frame, Cloth::SideBet("Six Card", 1), pays->GetItemSixCard(CardHandRank::FLUSH_RANK),
                    [=] { return settings->EnableSixCardBet(); });
  steps->start = [=, server = table->_server] {
    const auto bet = [=](ThreeCardPokerClient::Bet spot) { return (*steps)[spot].amount; };
    return server->RequestStartGame({.variant = settings->Variant(),
                                     .ante = bet(ThreeCardPokerClient::kAnte),
                                     .pairPlus = bet(ThreeCardPokerClient::kPairPlus),
                                     .sixCard = bet(ThreeCardPokerClient::kSixCard),
                                     .pairSuited = bet(ThreeCardPokerClient::kPairSuited),
                                     .straightUp = bet(ThreeCardPokerClient::kStraightUp)});
  };
  steps->fee = [=](const Decimal& ante) {
    return ThreeCardPokerStakes{.variant = settings->Variant(), .ante = ante}.Fee();
  };
  table->_blind = frame.AddSpot(Cloth::RightAnte("Blind"), ChipSpot::SideBet);
  table->AddPlayBet(frame, Cloth::Play("Play", 1), "PLAY");
  table->_check =
      frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnClickCheck3CardHoldem(); });
}

// The cloth of another variant. What lies on it goes back to the player.
static void ChangeVariant(ThreeCardPokerClient* table, BettingSteps* steps, ThreeCardPokerVariant variant) {
  const bool isHoldem = variant == Holdem3Card, isUltimate = variant == Ultimate;
  steps->Restart([=] {
    using Client = ThreeCardPokerClient;
    const auto view = [=](Client::Bet bet) { return (*steps)[bet].spots[0]->view; };
    view(Client::kAnte)->SetStyle(isUltimate ? Cloth::LeftAnte() : Cloth::Ante());
    std::vector<ChipSpot*> antes = {(*steps)[Client::kAnte].spots[0]};
    if (isUltimate) antes.push_back(table->_blind);
    steps->Change(Client::kAnte, antes);
    table->_blind->view->SetShown(isUltimate);
    table->_play->view->SetStyle(isHoldem ? Cloth::Play("Raise", 2) : Cloth::Play("Play", isUltimate ? 3 : 1));
    view(Client::kPairPlus)->SetShown(!isHoldem);
    view(Client::kPairSuited)->SetShown(isHoldem);
    view(Client::kStraightUp)->SetShown(isHoldem);
    view(Client::kSixCard)->SetStyle(Cloth::SideBet("Six Card", isHoldem ? 2 : 1));
  });
  ButtonSets::Rename(table->_playButtons[0], isHoldem ? "RAISE" : "PLAY");
  table->_payoutTable->ChangeVariant(variant);
}

static void LayoutThreeCardPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "green", .motto = kNames[0]});
  auto* table = scene->Add<ThreeCardPokerClient>();
  auto* settings = scene->Add<ThreeCardPokerSettingPanel>();
  auto* pays = table->_payoutTable = ThreeCardPokerPayoutTable::Make(frame.panels);
  table->_pays = pays;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onThreeCardPays = [=](const auto& pairPlus) { pays->UpdatePayOutThreeCard(pairPlus); };
  table->_server = scene->Add<ThreeCardPokerServer>();
  table->_server->_view = table;
  table->_server->_settingPanel = settings;
  AddBets(frame, table, settings);
  table->_cardController = DealerCards::Make(frame.cards);
  Object *places = frame.AddCardPlaces(Cloth::DealerCards(3)),
         *holdem = frame.AddCardPlaces(Cloth::DealerCards(2, true));
  frame.AddCardPlaces(Cloth::Board(3))->SetParent(holdem);

  auto* jackpot = frame.AddJackpot();
  settings->onVariant = [=, frame = frame]() mutable {
    const ThreeCardPokerVariant variant = settings->Variant();
    const bool isHoldem = variant == Holdem3Card;
    ChangeVariant(table, frame.steps, variant);
    frame.SetBoard(isHoldem);
    places->SetActive(!isHoldem);
    holdem->SetActive(isHoldem);
    frame.motto->SetText(kNames[static_cast<size_t>(variant)]);
    jackpot->ChangeGame(isHoldem ? GameType::THREE_CARD_HOLDEM : GameType::THREE_CARD_POKER);
  };
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("ThreeCardPoker", LayoutThreeCardPoker);

}  // namespace dealer
