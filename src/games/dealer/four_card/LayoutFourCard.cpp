// The tables with hands of four cards, Crazy Four Poker and Four Card Poker: one cloth with the bets of the game.
#include "cards/CardHandRank.h"
#include "games/dealer/four_card/CrazyFourPokerSettingPanel.h"
#include "games/dealer/four_card/FourCardClient.h"
#include "games/dealer/four_card/FourCardPayout.h"
#include "games/dealer/four_card/FourCardPokerSettingPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace dealer {

using Client = FourCardClient;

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

// `offers` tells whether the player is asked for a side bet.
static void AddBets(TableFrame& frame, FourCardClient* table, bool isCrazyFour,
                    const std::function<bool(Client::Bet)>& offers) {
  FourCardPayout* pays = table->_payoutPanel;
  const auto addSideBet = [&](const char* name, int line, Client::Bet bet, PayoutTableItem* row) {
    table->AddSideBet(frame, Cloth::SideBet(name, line), row, [=] { return offers(bet); });
  };
  std::vector<ChipSpot*> antes = {frame.AddSpot(isCrazyFour ? Cloth::LeftAnte() : Cloth::Ante())};
  if (isCrazyFour)
    antes.push_back(table->_superBonus = frame.AddSpot(Cloth::RightAnte("Super Bonus"), ChipSpot::SideBet));
  frame.steps->Add({.spots = antes});
  addSideBet(isCrazyFour ? "Queen Up" : "Ace Up", 0, Client::kAceUp, pays->GetItem(FourCardPokerAceUPWinType::FLUSH));
  addSideBet("Ace Baby", 0, Client::kAceBaby, pays->GetItem(FourCardPokerAceBabyWinType::FLUSH));
  addSideBet("Prime", 1, Client::kPrime, pays->GetItem(FourCardPokerPrimeWinType::FIVE_CARD));
  addSideBet("Six Card", 1, Client::kSixCard, pays->GetItemSixCard(CardHandRank::FLUSH_RANK));
  table->AddPlayBet(frame, Cloth::Play("Play", 3), "BET");
}

// Each table has a panel of settings of its own, and the same cloth.
template <class Panel>
static void Layout(Object* scene, const TableFrame::Style& style, bool (*offers)(const Panel& settings, Client::Bet)) {
  TableFrame frame(scene, style);
  auto* table = scene->Add<FourCardClient>();
  auto* settings = scene->Add<Panel>();
  auto* pays = table->_payoutPanel = FourCardPayout::Make(frame.panels);
  auto* server = table->_server = scene->Add<FourCardServer>();
  table->_pays = pays;
  server->_view = table;
  server->_settingPanel = settings;
  server->_sideBetTables = settings;
  const bool isCrazyFour = settings->Game() == FourCardGame::CrazyFour;
  AddBets(frame, table, isCrazyFour, [=](Client::Bet bet) { return offers(*settings, bet); });
  frame.steps->start = [=, steps = frame.steps] {
    const auto bet = [=](Client::Bet spot) { return (*steps)[spot].amount; };
    return server->RequestStartGame({.game = settings->Game(),
                                     .ante = bet(Client::kAnte),
                                     .sixCard = bet(Client::kSixCard),
                                     .queenUp = isCrazyFour ? bet(Client::kAceUp) : 0,
                                     .aceUp = isCrazyFour ? 0 : bet(Client::kAceUp),
                                     .aceBaby = bet(Client::kAceBaby),
                                     .prime = bet(Client::kPrime)});
  };
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onPays = [=] { pays->UpdatePays(settings->Game(), *settings); };
  settings->onVariant = [=, steps = frame.steps, motto = frame.motto, name = style.motto] {
    ChangeGame(table, steps, settings->Game());
    motto->SetText(settings->Game() == FourCardGame::Prime ? "FOUR CARD PRIME" : name);
  };
  settings->onVariant();  // not every panel has variants to tell of
  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Cloth::DealerCards(FourCardRules::DealerCards(settings->Game())));
  frame.AddJackpot();
  frame.Connect(table, server, settings);
}

static void LayoutCrazyFourPoker(Object* scene) {
  Layout<CrazyFourPokerSettingPanel>(
      scene, {.felt = "orange", .motto = "CRAZY FOUR POKER"}, [](const auto& settings, Client::Bet bet) {
        return bet == Client::kAceUp ? settings.EnableQueenUp()
                                     : bet == Client::kSixCard && settings.EnableSixCardBet();
      });
}

static void LayoutFourCardPoker(Object* scene) {
  Layout<FourCardPokerSettingPanel>(scene, {.felt = "black", .motto = "FOUR CARD POKER"},
                                    [](const auto& settings, Client::Bet bet) {
                                      const bool isOffered[] = {true, settings.EnableAceUp(), settings.EnableAceBaby(),
                                                                settings.EnablePrime(), settings.EnableSixCardBet()};
                                      return isOffered[bet];
                                    });
}

static const GameTable kCrazyFourPoker("CrazyFourPoker", LayoutCrazyFourPoker);
static const GameTable kFourCardPoker("FourCardPoker", LayoutFourCardPoker);

}  // namespace dealer
