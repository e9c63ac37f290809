#include "games/dealer/three_card/LayoutThreeCardPoker.h"

#include "cards/CardHandRank.h"
#include "games/dealer/three_card/ThreeCardPokerClient.h"
#include "games/dealer/three_card/ThreeCardPokerPayoutTable.h"
#include "games/dealer/three_card/ThreeCardPokerSettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/panels/KavariJackpotController.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"

namespace dealer {

using enum ThreeCardPokerVariant;

namespace {
// What looks different from variant to variant.
struct Cards {
  Object *plain, *holdem;  // the places printed on the cloth
};

Object* PrintPlaces(TableFrame& frame, const std::vector<std::vector<Place>>& rows) {
  Object* places = frame.cloth->AddChild("card places");
  for (const auto& row : rows)
    for (const Place& place : row) frame.AddCardPlace(place)->SetParent(places);
  return places;
}

constexpr const char* kNames[] = {"THREE CARD POKER", "FACE UP THREE CARD", "ULTIMATE THREE CARD",
                                  "THREE CARD HOLD'EM"};
}  // namespace

static void AddBets(TableFrame& frame, ThreeCardPokerClient* table, ThreeCardPokerSettingPanel* settings) {
  auto* pays = table->_payoutTable;
  // In the order of ThreeCardPokerClient::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}, .keptAs = 0});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Pair Plus", 0))},
              .isOffered = [=] { return settings->EnablePairPlus(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemThreeCard(ThreeCardHandRank::ONE_PAIR_RANK)); },
              .keptAs = 1});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Pair Suited", 0))},
              .isOffered = [=] { return settings->EnablePairSuited(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItem(PairSuitedWinType::AkSuited)); },
              .keptAs = 3});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Straight Up", 1))},
              .isOffered = [=] { return settings->EnableStraightUp(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItem(StraightUpWinType::AkqSuited)); },
              .keptAs = 4});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Six Card", 1))},
              .isOffered = [=] { return settings->EnableSixCardBet(); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemSixCard(CardHandRank::FLUSH_RANK)); },
              .keptAs = 2});
  steps->start = [=, server = table->_server] {
    const auto bet = [=](ThreeCardPokerClient::Bet spot) { return (*steps)[spot].amount; };
    return server->RequestStartGame({.variant = settings->Variant(),
                                     .ante = bet(ThreeCardPokerClient::kAnte),
                                     .pairPlus = bet(ThreeCardPokerClient::kPairPlus),
                                     .sixCard = bet(ThreeCardPokerClient::kSixCard),
                                     .pairSuited = bet(ThreeCardPokerClient::kPairSuited),
                                     .straightUp = bet(ThreeCardPokerClient::kStraightUp)});
  };
  steps->otherCosts = [=] {
    return ThreeCardPokerStakes{.variant = settings->Variant(), .ante = (*steps)[0].amount}.Fee();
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
    BettingSteps::Bet& ante = (*steps)[Client::kAnte];
    ante.spots.resize(1);
    if (isUltimate) ante.spots.push_back(table->_blind);
    ante.times = static_cast<int>(ante.spots.size());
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

void LayoutThreeCardPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "green", .motto = kNames[0]});
  auto* table = scene->Add<ThreeCardPokerClient>();
  auto* settings = scene->Add<ThreeCardPokerSettingPanel>();
  table->_settings = settings;
  auto* pays = table->_payoutTable = ThreeCardPokerPayoutTable::Make(frame.panels);
  table->_pays = pays;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onThreeCardPays = [=](const auto& pairPlus) { pays->UpdatePayOutThreeCard(pairPlus); };
  table->_server = scene->Add<ThreeCardPokerServer>();
  table->_server->_client = table;
  table->_server->_settingPanel = settings;
  AddBets(frame, table, settings);
  table->_cardController = DealerCards::Make(frame.cards);
  const Cards places{PrintPlaces(frame, {Cloth::DealerCards(3)}),
                     PrintPlaces(frame, {Cloth::DealerCards(2), Cloth::Board(3)})};

  auto* jackpot = KavariJackpotController::Make(frame.panels, frame.chipView);
  frame.jackpot = jackpot;
  settings->onVariant = [=, frame = frame]() mutable {
    const ThreeCardPokerVariant variant = settings->Variant();
    const bool isHoldem = variant == Holdem3Card;
    ChangeVariant(table, frame.steps, variant);
    frame.SetBoard(isHoldem);
    places.plain->SetActive(!isHoldem);
    places.holdem->SetActive(isHoldem);
    frame.motto->SetText(kNames[static_cast<size_t>(variant)]);
    jackpot->ChangeGame(isHoldem ? GameType::THREE_CARD_HOLDEM : GameType::THREE_CARD_POKER);
  };
  frame.Connect(table, table->_server, settings);
}

}  // namespace dealer
