// The Nine Card Fortune Flush table: a red side, a black one, and the cards between them.
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "games/flush/nine_card/NineCardFortuneFlushClient.h"
#include "games/flush/nine_card/NineCardFortuneFlushPayoutTable.h"
#include "games/flush/nine_card/NineCardFortuneFlushSettingPanel.h"
#include "games/flush/shared/FlushLengthStats.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace flush {

using Client = NineCardFortuneFlushClient;

static constexpr const char* kNames[] = {"Ante", "First 3", "Player 6", "9-Card Bonus"};  // by Client::Bet

namespace {
// The bets of a colour, one below the other.
struct SidePlace {
  const char* picture;
  Vec2 top, edge;
};
}  // namespace
static constexpr SidePlace kRed{"table/line-red", {-736, -44}, {-1, 0}}, kBlack{"table/line-black", {736, 366}, {1, 1}};

static Client::Side AddSide(TableFrame& frame, const SidePlace& place) {
  constexpr float kStep = 90, kRingAt = -158;
  Client::Side side;
  side.lines = Build::Group(frame.cloth);
  for (size_t bet = 0; bet < Client::kBets; ++bet) {
    const Vec2 at = place.top - Vec2{0, kStep * static_cast<float>(bet)};
    Build::Picture(side.lines, place.picture, at)->Owner()->Add<AtEdge>(place.edge);
    const SpotStyle style{
        .name = kNames[bet], .at = at + Vec2{kRingAt, 0}, .size = 76, .isLine = true, .edge = place.edge};
    side.spots[bet] = frame.AddSpot(style, bet == Client::kAnte ? ChipSpot::Main : ChipSpot::SideBet);
  }
  return side;
}

// A card that can be tapped, with both suits of its colour.
static Button* AddColour(TableFrame& frame, Client* table, bool isRed) {
  constexpr Vec2 kCard{284, 320}, kSuit{112, 112};
  constexpr Color kRedText = Color::Hex(0xc8102e), kBlackText = Color::Hex(0x15202b);
  const char* name = isRed ? "RED" : "BLACK";
  Object* card = Build::Group(frame.buttons->Owner(), {isRed ? -152.0f : 152.0f, -210}, name);
  card->SetSize(kCard);
  card->Add<AtEdge>(Vec2{0, -1});
  Button* button = Build::MakeButton(card, [=] { table->OnClickRedBlackButton(isRed); });
  Object* face = button->face = Build::Group(card);
  Build::Plate(face, {}, kCard, "ui/button-card");
  Build::Picture(face, isRed ? "suits/h" : "suits/s", {-62, 50}, kSuit);
  Build::Picture(face, isRed ? "suits/d" : "suits/c", {62, 50}, kSuit);
  Build::Text(face, name, {0, -80}, 56, isRed ? kRedText : kBlackText)->SetHeavy(true);
  frame.buttons->Join(button);
  return button;
}

static void AddBets(TableFrame& frame, Client* table, NineCardFortuneFlushSettingPanel* settings) {
  auto* pays = table->_payoutTable;
  BettingSteps* steps = frame.steps;
  using Settings = NineCardFortuneFlushSettingPanel;
  struct SideBet {
    bool (Settings::*isOffered)() const;
    PayoutTableItem* best;  // the highest row of the bet
  };
  const SideBet bets[] = {{&Settings::EnableFirst3Bet, pays->GetItemFirst3(3)},
                          {&Settings::EnablePlayer6Bet, pays->GetItemPlayer6(4)},
                          {&Settings::EnableBonus9Bet, pays->GetItem9CardBonus(9)}};
  steps->Add({.spots = {table->_red.spots[Client::kAnte]}});
  for (size_t bet = Client::kFirst3; bet < Client::kBets; ++bet) {
    const SideBet& side = bets[bet - 1];
    const auto& added = steps->Add(
        {.spots = {table->_red.spots[bet]},
         .isOffered = [=] { return (settings->*side.isOffered)(); },
         .price = [=] { return settings->EnableDifferentBet() ? Decimal(0) : (*steps)[Client::kAnte].amount; },
         .showPays = [=] { pays->ScrollToItem(side.best); }});
    ButtonSets::Rename(added.enter, added.name + " BET");
  }
  steps->manner.namesShortage = true;
  steps->question = [=] { table->AskRedBlack(); };
  steps->start = [=] { return table->StartRound(); };
  table->AddPlayBet(frame, {.name = "Raise", .at = {733, -60}, .edge = {1, 0}}, "RAISE");
}

static void LayoutNineCard(Object* scene) {
  TableFrame frame(scene, {.felt = "teal", .motto = "NINE CARD FORTUNE FLUSH", .isFull = true});
  auto* table = scene->Add<Client>();
  auto* settings = scene->Add<NineCardFortuneFlushSettingPanel>();
  table->_settingPanel = settings;
  table->_pays = table->_payoutTable = NineCardFortuneFlushPayoutTable::Make(frame.panels);
  table->_server = scene->Add<NineCardFortuneFlushServer>();
  table->_server->_view = table;
  table->_red = AddSide(frame, kRed);
  table->_black = AddSide(frame, kBlack);
  AddBets(frame, table, settings);
  table->_redButton = AddColour(frame, table, true);
  table->_blackButton = AddColour(frame, table, false);
  table->_cardController = DealerCards::Make(frame.cards);
  frame.AddCardPlaces(Client::LaterCards());
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("NineCardFortuneFlush", LayoutNineCard, GameTable::Counts<FlushLengthStats>);

}  // namespace flush
