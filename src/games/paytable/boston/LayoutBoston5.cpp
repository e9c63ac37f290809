// Builds the table of Boston 5, which only developers can open.
#include "games/paytable/boston/Boston5Client.h"
#include "games/paytable/boston/Boston5PayoutTable.h"
#include "games/paytable/shared/RowCloth.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/settings/BaseSettingPanel.h"

namespace paytable {

[[maybe_unused]] static void LayoutBoston5(Object* scene) {
  TableFrame::Style style = RowCloth::Style("teal", "BOSTON 5");
  style.dealerHand = Vec2{726, 340};
  style.mottoPlace = Vec2{-110, -330};
  TableFrame frame(scene, style);
  frame.MakeChips<BaseChipController>(RowCloth::Chips());
  auto* table = scene->Add<Boston5Client>();
  table->_payoutTable = Boston5PayoutTable::Make(frame.panels);
  table->_server = scene->Add<Boston5Server>();
  table->_server->_view = table;

  // In the order of Boston5Client::Bet.
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(RowCloth::Bet("Ante", 0)), frame.AddSpot(RowCloth::Bet("Ante", 1)),
                        frame.AddSpot(RowCloth::Bet("Ante", 2))}});
  steps->Add({.spots = {frame.AddSpot(Cloth::SideBet("Three Card", 0))},
              .price = [=] { return (*steps)[Boston5Client::kAnte].amount; },
              .hasDefault = false});
  steps->start = [=] { return table->StartRound(); };
  table->_raises = {frame.AddSpot(RowCloth::Bet("Raise", 3)), frame.AddSpot(RowCloth::Bet("Raise", 4))};

  table->_raiseButton = frame.buttons->AddButton("RAISE", ButtonPlace::Bet, "green", [=] { table->OnClickRaise(); });
  table->_foldButton = frame.buttons->AddButton("FOLD", ButtonPlace::Fold, "red", [=] { table->OnClickFold(); });

  std::vector<Place> own, dealer;
  for (const Place& card : RowCloth::Cards(5)) {
    own.push_back({card.at.x, 86, 1.12f});
    dealer.push_back(AtEdge::Moved({card.at.x, 340, 0.64f}, {0, 1}));
  }
  frame.AddCardPlaces(own);
  frame.AddCardPlaces(dealer);
  table->_cardController = RowCards::Make(frame.cards, own);
  table->_cardController->game = GameType::BOSTON_5;
  table->_dealerCards = RowCards::Make(frame.cards, dealer);
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

#ifdef DEVELOPER_BUILD
static const GameTable kTable("Boston5", LayoutBoston5);
#endif

}  // namespace paytable
