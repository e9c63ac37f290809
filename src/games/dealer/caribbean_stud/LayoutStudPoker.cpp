// The Caribbean Stud table: where everything lies, and how its parts know each other.
#include "cards/CardHandRank.h"
#include "engine/view/AtEdge.h"
#include "games/dealer/caribbean_stud/PokerStudController.h"
#include "games/dealer/caribbean_stud/PokerStudPayoutTable.h"
#include "games/dealer/caribbean_stud/PokerStudSettingPanel.h"
#include "games/dealer/caribbean_stud/PokerStudSwitchCardPanel.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace dealer {

// The switch of cards has buttons of its own, none of them where the bet is.
static void AddSwitch(TableFrame& frame, PokerStudController* table) {
  ButtonSets* buttons = frame.buttons;
  table->_switch = buttons->AddButton("SWITCH", ButtonPlace::Check, "grey", [=] { table->OnClickSwitchCard(); });
  table->_cancel =
      buttons->AddButton("CANCEL", ButtonPlace::Check, "grey", [=] { table->OnClickDoneSwitchCard(false); });
  table->_confirm =
      buttons->AddButton("SWITCH", ButtonPlace::Bet2, "gold", [=] { table->OnClickDoneSwitchCard(true); });
  auto* choice = table->_switchCardPanel = PokerStudSwitchCardPanel::Make(frame);
  choice->changed = [=] { table->ShowSwitchPrice(); };

  for (const float x : {651.0f, 733.0f, 815.0f}) table->_feePlaces.push_back(AtEdge::Moved({x, -232}, {1, 0}));
  table->_fee = std::make_unique<ChipSpot>(frame.chipView, table->_feePlaces[0], ChipSpot::SideBet);
}

static void LayoutStudPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "teal", .motto = "CARIBBEAN STUD POKER"});
  auto* table = scene->Add<PokerStudController>();
  auto* settings = scene->Add<PokerStudSettingPanel>();
  auto* pays = table->_payoutTable = PokerStudPayoutTable::Make(frame.panels);
  table->_pays = pays;
  settings->onSixCardPays = [=](const auto& sixCard) { pays->UpdatePayoutSixCard(sixCard); };
  settings->onVariant = [=, motto = frame.motto] {
    motto->SetText(settings->Variant() == PokerStudGameVariant::Oasis ? "OASIS POKER" : "CARIBBEAN STUD POKER");
  };
  table->_server = scene->Add<PokerStudServer>();
  table->_server->_view = table;
  table->_server->_settingPanel = settings;

  // In the order of PokerStudController::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  table->AddSideBet(frame, Cloth::SideBet("Six Card", 0), pays->GetItemSixCard(CardHandRank::FLUSH_RANK),
                    [=] { return settings->EnableSixCardBet(); });
  table->AddSideBet(frame, Cloth::SideBet("Power Play", 1), pays->GetItemPowerPlay({}),
                    [=] { return settings->EnablePowerPlay(); });
  steps->start = [=] {
    const auto bet = [=](PokerStudController::Bet spot) { return (*steps)[spot].amount; };
    return table->_server->RequestDealCard({.ante = bet(PokerStudController::kAnte),
                                            .sixCard = bet(PokerStudController::kSixCard),
                                            .powerPlay = bet(PokerStudController::kPowerPlay)},
                                           settings->Variant());
  };
  table->AddPlayBet(frame, Cloth::Play("Bet", 2), "BET");
  table->_cardController = DealerCards::Make(frame.cards);
  AddSwitch(frame, table);
  frame.AddCardPlaces(Cloth::DealerCards(5));
  frame.AddJackpot();
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("StudPoker", LayoutStudPoker);

}  // namespace dealer
