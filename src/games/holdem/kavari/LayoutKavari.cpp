#include "games/holdem/kavari/LayoutKavari.h"

#include "app/panels/GameRuleIsolate.h"
#include "cards/CardHandRank.h"
#include "games/holdem/kavari/ButtonManager.h"
#include "games/holdem/kavari/KvrSceneController.h"
#include "games/holdem/kavari/PokerKVRPayoutTable.h"
#include "games/holdem/kavari/PokerKVRSettingPanel.h"
#include "games/holdem/kavari/PokerKVRTrail.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/KavariJackpotController.h"
#include "table/scene/TableFrame.h"

namespace kavari {

namespace {

const ChipController::Spots kSpots{
    .ante = {-285, -190},
    .flop0 = {285, -190},
    .flop1 = {415, -190},
    .turn = {575, -190},
    .river = {735, -190},
    .bonus = {-435, -190},
    .c5 = {-735, -190},
    .sixCard = {-585, -190},
};

const CardViewController::Spots kCards{
    .dealerCard0 = {-70, 332, 0.7f},
    .dealerCard1 = {70, 332, 0.7f},
    .userCard0 = {-98, -248, 1.03f},
    .userCard1 = {98, -248, 1.03f},
    .community = {{-320, 118, 0.83f}, {-160, 118, 0.83f}, {0, 118, 0.83f}, {160, 118, 0.83f}, {320, 118, 0.83f}},
};

constexpr Vec2 kUserHand{0, -422}, kDealerHand{330, 332};
constexpr Vec2 kHandRise{0, -40};  // a hand's name comes from below

void AddBettingSteps(KvrSceneController* table) {
  BettingSteps* steps = table->_steps;
  ChipController* chips = table->_chipController;
  const PokerKVRSettingPanel* settings = table->_settingPanel;
  const ButtonManager* buttons = table->_buttonController;
  PokerKVRPayoutTable* pays = table->_payoutPanel;
  steps->scene = table;
  steps->buttons = table->_buttonController;
  steps->trail = table->_trail;
  // In the order of KvrSceneController::Spot.
  steps->Add({.place = kSpots.ante.at,
              .addChips = [=](const Decimal& money, const Decimal&) { chips->AddChipAnte(money); },
              .clearChips = [=] { chips->CleatBet(KavariBettingPhase::Ante); },
              .buttons = buttons->Ante()});
  steps->Add({.place = kSpots.bonus.at,
              .isOffered = [=] { return settings->EnableBonusBet(); },
              .addChips = [=](const Decimal& money, const Decimal& total) { chips->AddChipBonusBet(money, total); },
              .clearChips = [=] { chips->CleatBet(KavariBettingPhase::Bonus); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItem(PokerKVRBonusBetWinType::AA)); },
              .buttons = buttons->Bonus()});
  steps->Add({.place = kSpots.sixCard.at,
              .isOffered = [=] { return settings->EnableSixCardBet(); },
              .addChips = [=](const Decimal& money, const Decimal& total) { chips->AddChipSixCard(money, total); },
              .clearChips = [=] { chips->CleatBet(KavariBettingPhase::SixCard); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemSixCard(CardHandRank::FLUSH_RANK)); },
              .buttons = buttons->SixCard()});
  steps->Add({.place = kSpots.c5.at,
              .isOffered = [=] { return settings->EnableC5Bet(); },
              .addChips = [=](const Decimal& money, const Decimal& total) { chips->AddChipC5Bet(money, total); },
              .clearChips = [=] { chips->CleatBet(KavariBettingPhase::C5); },
              .showPays = [=] { pays->ScrollToItem(pays->GetItemStandardPoker(CardHandRank::FLUSH_RANK, 0)); },
              .buttons = buttons->C5()});
}

}  // namespace

void LayoutKavari(Object* scene) {
  TableFrame frame(scene, {.felt = "green", .motto = "TEXAS HOLD'EM BONUS", .mottoPlace = {0, -38}});
  frame.AddSpot("ANTE", kSpots.ante);
  frame.AddSpot("BONUS", kSpots.bonus);
  frame.AddSpot("6-CARD", kSpots.sixCard);
  frame.AddSpot("C5", kSpots.c5);
  frame.AddSpot("", kSpots.flop0);
  frame.AddSpot("", kSpots.flop1);
  frame.AddCaption("FLOP", {350, -283});
  frame.AddSpot("TURN", kSpots.turn);
  frame.AddSpot("RIVER", kSpots.river);

  for (const Place& card : {kCards.dealerCard0, kCards.dealerCard1, kCards.userCard0, kCards.userCard1}) {
    frame.AddCardPlace(card);
  }
  for (const Place& card : kCards.community) frame.AddCardPlace(card);

  auto* table = scene->Add<KvrSceneController>();
  frame.Connect(table);
  table->_settingPanel = scene->Add<PokerKVRSettingPanel>();
  table->_server = scene->Add<PokerKVRServer>();
  table->_server->_client = table;
  table->_server->_settingPanel = table->_settingPanel;
  table->_steps = scene->Add<BettingSteps>();

  table->_cardController = CardViewController::Make(frame.cards, kCards);
  table->_chipController = ChipController::Make(frame.chips, kSpots);
  table->_trail = PokerKVRTrail::Make(frame.chips, kSpots);
  table->_userHandRankItem = HandRankItem::Make(frame.messages, kUserHand + kHandRise, kUserHand);
  table->_dealerHandRankItem = HandRankItem::Make(frame.messages, kDealerHand + kHandRise, kDealerHand);
  table->_misController = BaseMiscController::Make(frame.messages);
  table->_gameResultPanel = frame.result;

  table->_payoutPanel = PokerKVRPayoutTable::Make(frame.panels);
  table->_settingPanel->onSixCardPays = [=](const auto& pays) { table->_payoutPanel->UpdatePayoutSixCard(pays); };
  table->_jackPotPanel = KavariJackpotController::Make(frame.panels, table->_chipController, GameType::KAVARI);
  table->_buttonController = ButtonManager::Make(frame.controls, table->_steps,
                                                 {.bet = [=] { table->OnBetButtonClick(); },
                                                  .check = [=] { table->OnCheckButtonClick(); },
                                                  .fold = [=] { table->OnFoldButtonClick(); }});
  AddBettingSteps(table);
  frame.AddIcon("settings", [=] { table->_settingPanel->Show(); });
  frame.AddIcon("rules", [] { GameRuleIsolate::GetInstance()->ShowRule(); });
}

}  // namespace kavari
