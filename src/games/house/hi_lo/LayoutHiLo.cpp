// The Hi-Lo table: where everything lies, and how its parts know each other.
#include "games/house/hi_lo/HiLoGameController.h"
#include "games/house/hi_lo/HiLoViews.h"
#include "games/house/hi_lo/HighLowStats.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/MoneyPill.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace hi_lo {

constexpr Vec2 kAnswer{540, 200};
constexpr ButtonPlace kHigher{{666, 60}, kAnswer}, kLower{{666, -154}, kAnswer};
constexpr ButtonPlace kCollect{{-798, -458}, {284, 112}};  // room for a sum

static HandRankItem* Word(Object* parent, float y) {
  return HandRankItem::Make(parent, {110, y}, {110, y});
}

static Label* Figure(Object* parent, const char* name, float left) {
  const MoneyPill pill = MoneyPill::Make(parent, name, left, 240);
  pill.Plate()->Add<AtEdge>(Vec2{-1, 1});
  return pill.figure;
}

// An arrow, the word, and what it brings.
static Label* DrawAnswer(const Button* button, const char* icon) {
  Object* word = button->caption->Owner();
  word->SetPosition(word->Position() + Vec2{-48, 0});
  Build::Picture(button->face, icon, {-206, 6}, {68, 68});
  Label* factor = Build::Text(button->face, "", {238, 6}, 56, kWhite, Align::Right);
  factor->SetHeavy(true);
  return factor;
}

static void LayoutHiLo(Object* scene) {
  TableFrame frame(scene, {.felt = "teal",
                           .motto = "HIGHER OR LOWER?",
                           .isFull = true,
                           .message = Vec2{0, -448},
                           .mottoPlace = Vec2{-75, 372},
                           .hidesMotto = true});
  auto* table = scene->Add<HiLoGameController>();
  table->_server = scene->Add<HiLoServer>();
  table->_server->_view = table;
  table->_cardController = frame.cards->AddChild("cards")->Add<HiLoCardController>();
  frame.AddCardPlacesBetweenRounds(Cloth::Row(2, {-75, 120}, 370, 1.6f));
  Object* ladder = Build::Group(frame.panels, {-736, 22}, "ladder");
  ladder->Add<AtEdge>(Vec2{-1, 0});
  table->_payoutTable = ladder->Add<HiLoPayoutTable>();
  table->_streak = Figure(frame.panels, "STREAK", -216);
  table->_best = Figure(frame.panels, "BEST", 44);
  table->_highText = Word(frame.messages, 350);
  table->_lowText = Word(frame.messages, -70);

  BaseChipController::Places places;
  places.dealerPos = AtEdge::Moved({1100, -290}, {1, 0});
  frame.MakeChips<BaseChipController>(places);
  table->_ante = frame.AddSpot({.name = "Bet", .at = {-260, -250}, .size = 124});
  table->_won = frame.AddSpot({.name = "Won", .at = {110, -250}, .size = 124});
  frame.steps->Add({.spots = {table->_ante}});
  frame.steps->start = [=] { return table->OnClickDeal(); };

  ButtonSets* buttons = frame.buttons;
  table->_highButton = buttons->AddButton("HIGHER", kHigher, "green", [=] { table->OnClickHiLo(true); });
  table->_lowButton = buttons->AddButton("LOWER", kLower, "blue", [=] { table->OnClickHiLo(false); });
  table->_highFactor = DrawAnswer(table->_highButton, "icons/up");
  table->_lowFactor = DrawAnswer(table->_lowButton, "icons/down");
  table->_collectButton = buttons->AddButton("COLLECT", kCollect, "gold", [=] { table->OnClickCollect(); });
  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
}

static const GameTable kTable("HiLo", LayoutHiLo, GameTable::Counts<HighLowStats>);

}  // namespace hi_lo
