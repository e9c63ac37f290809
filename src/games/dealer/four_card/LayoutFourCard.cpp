#include "games/dealer/four_card/LayoutFourCard.h"

#include "cards/CardHandRank.h"
#include "games/dealer/four_card/CrazyFourPokerSettingPanel.h"
#include "games/dealer/four_card/FourCardClient.h"
#include "games/dealer/four_card/FourCardPayout.h"
#include "games/dealer/four_card/FourCardPokerSettingPanel.h"
#include "games/dealer/shared/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/TableFrame.h"

namespace dealer {

using Client = FourCardClient;

// What both tables have. `offers` tells whether the player is asked for a side bet.
static FourCardClient* Layout(TableFrame& frame, Object* scene, FourCardGame game,
                              const std::function<bool(Client::Bet)>& offers) {
  const bool isCrazyFour = game == FourCardGame::CrazyFour;
  auto* table = scene->Add<FourCardClient>();
  auto* pays = table->_payoutPanel = FourCardPayout::Make(frame.panels);
  table->_server = scene->Add<FourCardServer>();
  table->_server->_client = table;

  BettingSteps* steps = frame.steps;
  const auto addSideBet = [&](const char* name, int line, Client::Bet bet, int keptAs, auto row) {
    steps->Add({.spots = {frame.AddSpot(Cloth::SideBet(name, line))},
                .isOffered = [=] { return offers(bet); },
                .showPays = [=] { pays->ScrollToItem(row()); },
                .keptAs = keptAs});
  };
  steps->Add({.spots = {frame.AddSpot(isCrazyFour ? Cloth::LeftAnte() : Cloth::Ante())}, .keptAs = 0});
  if (isCrazyFour) {
    table->_superBonus = frame.AddSpot(Cloth::RightAnte("Super Bonus"), ChipSpot::SideBet);
    (*steps)[0].spots.push_back(table->_superBonus);
    (*steps)[0].times = 2;
  }
  addSideBet(isCrazyFour ? "Queen Up" : "Ace Up", 0, Client::kAceUp, 1,
             [=] { return pays->GetItem(FourCardPokerAceUPWinType::FLUSH); });
  addSideBet("Ace Baby", 0, Client::kAceBaby, 2, [=] { return pays->GetItem(FourCardPokerAceBabyWinType::FLUSH); });
  addSideBet("Prime", 1, Client::kPrime, 3, [=] { return pays->GetItem(FourCardPokerPrimeWinType::FIVE_CARD); });
  addSideBet("Six Card", 1, Client::kSixCard, isCrazyFour ? 2 : 4,
             [=] { return pays->GetItemSixCard(CardHandRank::FLUSH_RANK); });
  steps->start = [=] { return table->StartRound(); };
  table->AddPlayBet(frame, Cloth::Play("Play", 3), "BET");
  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(FourCardRules::DealerCards(game)));
  frame.AddJackpot();
  return table;
}

// The side bets of another variant.
static void ChangeGame(FourCardClient* table, BettingSteps* steps, FourCardGame game) {
  const bool isPrime = game == FourCardGame::Prime;
  steps->Restart([=] {
    const auto view = [=](Client::Bet bet) { return (*steps)[bet].spots[0]->view; };
    view(Client::kAceUp)->SetShown(!isPrime);
    view(Client::kAceBaby)->SetShown(isPrime);
    view(Client::kPrime)->SetShown(isPrime);
    view(Client::kSixCard)->SetStyle(Cloth::SideBet("Six Card", isPrime ? 2 : 1));
  });
  table->_payoutPanel->ChangeGame(game);
}

void LayoutCrazyFourPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "orange", .motto = "CRAZY FOUR POKER"});
  auto* settings = scene->Add<CrazyFourPokerSettingPanel>();
  FourCardClient* table = Layout(frame, scene, FourCardGame::CrazyFour, [=](Client::Bet bet) {
    return bet == Client::kAceUp ? settings->EnableQueenUp() : bet == Client::kSixCard && settings->EnableSixCardBet();
  });
  table->_game = [] { return FourCardGame::CrazyFour; };
  table->_settingPanel = settings;
  table->_server->_settingPanel = settings;
  table->_server->_sideBetTables = settings;
  FourCardPayout* pays = table->_payoutPanel;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onQueenUpPays = [=] { pays->UpdatePays(FourCardGame::CrazyFour, *settings); };
  ChangeGame(table, frame.steps, FourCardGame::CrazyFour);
  frame.Connect(table, table->_server, settings);
}

void LayoutFourCardPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "black", .motto = "FOUR CARD POKER"});
  auto* settings = scene->Add<FourCardPokerSettingPanel>();
  FourCardClient* table = Layout(frame, scene, FourCardGame::FourCard, [=](Client::Bet bet) {
    const bool isOffered[] = {true, settings->EnableAceUp(), settings->EnableAceBaby(), settings->EnablePrime(),
                              settings->EnableSixCardBet()};
    return isOffered[bet];
  });
  table->_game = [=] { return settings->Game(); };
  table->_settingPanel = settings;
  table->_server->_settingPanel = settings;
  table->_server->_sideBetTables = settings;
  FourCardPayout* pays = table->_payoutPanel;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onPays = [=] { pays->UpdatePays(settings->Game(), *settings); };
  settings->onVariant = [=, steps = frame.steps, motto = frame.motto](FourCardGame game) {
    ChangeGame(table, steps, game);
    motto->SetText(game == FourCardGame::Prime ? "FOUR CARD PRIME" : "FOUR CARD POKER");
  };
  frame.Connect(table, table->_server, settings);
}

}  // namespace dealer
