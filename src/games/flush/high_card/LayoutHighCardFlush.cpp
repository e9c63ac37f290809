// The High Card Flush table: where everything lies, in each of its variants.
#include "games/flush/high_card/HIghCardFlushSettingPanel.h"
#include "games/flush/high_card/HighCardFlushClient.h"
#include "games/flush/high_card/HighCardFlushPayoutTable.h"
#include "games/flush/shared/FlushLengthStats.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"

namespace flush {

using enum HighCardflushVariant;
using Client = HighCardFlushClient;

namespace {
// What differs from variant to variant.
struct Look {
  HighCardflushVariant variant;
  const char* name;
  int raises;                         // places for chips
  int dealer, board;                  // cards
  float dealerHand;                   // where it's named, beside a board
  std::vector<Client::Bet> sideBets;  // from the top
};

const std::vector<Look>& Looks() {
  static const std::vector<Look> looks = {
      {HIGH_CARD_FLUSH, "HIGH CARD FLUSH", 3, 7, 0, 0, {Client::kFlush, Client::kStraightFlush}},
      {FLUSH_RUSH, "FLUSH RUSH", 2, 0, 0, 0, {Client::kAllOrNothing, Client::kFlush, Client::kStraightFlush}},
      {KEEP_IT_STRAIGHT, "KEEP IT STRAIGHT", 1, 7, 3, 506, {Client::kSecondChance, Client::kStraightFlush}},
      {CHASE_THE_FLUSH, "CHASE THE FLUSH", 3, 3, 4, 320, {Client::kFlush, Client::kSameSuit}},
  };
  return looks;
}

// Smaller ones: a third side bet lies beside them.
std::vector<Place> RushCards() {
  return Cloth::Row(7, {0, -318}, 146, 0.8f, {0, -1});
}
}  // namespace

static void AddBets(TableFrame& frame, HighCardFlushClient* table, HIghCardFlushSettingPanel* settings) {
  auto* pays = table->_payoutTable;
  using Settings = HIghCardFlushSettingPanel;
  struct SideBet {
    const char* name;
    bool (Settings::*isOffered)() const;
    PayoutTableItem* best;  // the highest row of the bet
  };
  // In the order of HighCardFlushClient::Bet.
  const SideBet bets[] = {
      {"All or Nothing", &Settings::EnableAllOrNothingBet, pays->GetItem(MisStudAllOrNothingWinType::All)},
      {"Second Chance", &Settings::EnableSecondChanceBet, pays->GetItemSecondChance(7)},
      {"Flush", &Settings::EnableFlushBet, pays->GetItemHighCardFlush(7)},
      {"Straight Flush", &Settings::EnableStraightFlushBet, pays->GetItemStraightFlush(7)},
      {"Same Suit", &Settings::EnableSameSuitBet, pays->GetItemSameSuit(MisStudFlushRushWinType::StraightFlush7)},
  };
  BettingSteps* steps = frame.steps;
  steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
  for (const SideBet& bet : bets)
    table->AddSideBet(frame, Cloth::SideBet(bet.name, 0), bet.best, [=] { return (settings->*bet.isOffered)(); });
  steps->manner.namesShortage = true;
  steps->start = [=, server = table->_server] {
    const auto bet = [=](Client::Bet spot) { return (*steps)[spot].amount; };
    return server->RequestStartGame({.variant = settings->Variant(),
                                     .ante = bet(Client::kAnte),
                                     .flush = bet(Client::kFlush),
                                     .straightFlush = bet(Client::kStraightFlush),
                                     .allOrNothing = bet(Client::kAllOrNothing),
                                     .secondChance = bet(Client::kSecondChance),
                                     .sameSuit = bet(Client::kSameSuit),
                                     .flushPayTable = settings->CurrentFlushPayTable()});
  };
  table->_xtra = frame.AddSpot(Cloth::RightAnte("X-tra"));
  table->AddPlayBet(frame, Cloth::Play("Raise", 3), "RAISE");
  table->_check =
      frame.buttons->AddButton("CHECK", ButtonPlace::Check, "grey", [=] { table->OnClickCheckChaseFlush(); });
}

// The cloth of another variant. What lies on it goes back to the player.
static void ChangeVariant(HighCardFlushClient* table, BettingSteps* steps, const Look& look) {
  const bool hasXtra = look.variant == CHASE_THE_FLUSH;
  steps->Restart([&] {
    BettingSteps::Bet& ante = (*steps)[Client::kAnte];
    ante.spots.resize(1);
    if (hasXtra) ante.spots.push_back(table->_xtra);
    ante.times = static_cast<int>(ante.spots.size());
    ante.spots[0]->SetStyle(hasXtra ? Cloth::LeftAnte() : Cloth::Ante());
    table->_xtra->view->SetShown(hasXtra);
    table->_play->SetStyle(Cloth::Play("Raise", look.raises));
    for (size_t bet = Client::kAllOrNothing; bet < steps->Count(); ++bet) {
      ChipSpot* spot = (*steps)[bet].spots[0];
      const auto line = std::ranges::find(look.sideBets, static_cast<Client::Bet>(bet)) - look.sideBets.begin();
      const bool isShown = line < static_cast<long>(look.sideBets.size());
      spot->view->SetShown(isShown);
      if (isShown) spot->SetStyle(Cloth::SideBet(spot->view->Style().name, static_cast<int>(line)));
    }
  });
  table->_payoutTable->ExecuteChangeVariant(look.variant);
}

static void LayoutHighCardFlush(Object* scene) {
  TableFrame frame(scene, {.felt = "blue", .motto = Looks()[0].name});
  const Vec2 besideCards = Vec2{706, -428} + AtEdge::Shift({1, 0});
  frame.MakeChips<BaseChipController>(
      BaseChipController::Places{.wins = BaseChipController::WinRows(besideCards, 3, 3)});
  auto* table = scene->Add<HighCardFlushClient>();
  auto* settings = scene->Add<HIghCardFlushSettingPanel>();
  auto* pays = table->_payoutTable = HighCardFlushPayoutTable::Make(frame.panels);
  table->_pays = pays;
  settings->onFlushPays = [=](int flushTable) { pays->UpdatePayTable(flushTable); };
  table->_server = scene->Add<HighCardFlushServer>();
  table->_server->_view = table;
  AddBets(frame, table, settings);
  table->_cardController = DealerCards::Make(frame.cards);

  std::vector<Object*> places;
  for (const Look& look : Looks()) {
    Object* group = frame.cloth->AddChild("card places");
    if (look.dealer > 0) frame.AddCardPlaces(Cloth::DealerCards(look.dealer, look.board > 0))->SetParent(group);
    if (look.board > 0) frame.AddCardPlaces(Cloth::Board(look.board))->SetParent(group);
    places.push_back(group);
  }
  settings->onVariant = [=, frame = frame]() mutable {
    const auto look = std::ranges::find(Looks(), settings->Variant(), &Look::variant);
    if (look == Looks().end()) return;  // another table opens
    ChangeVariant(table, frame.steps, *look);
    frame.SetBoard(look->board > 0, look->dealerHand);
    table->_cardController->userPlaces = look->variant == FLUSH_RUSH ? RushCards() : std::vector<Place>{};
    frame.motto->SetText(look->name);
    for (size_t i = 0; i < places.size(); ++i) places[i]->SetActive(&Looks()[i] == &*look);
  };
  frame.Connect(table, table->_server, settings);
}

static const GameTable kTable("HighCardFlush", LayoutHighCardFlush, GameTable::Counts<FlushLengthStats>);

}  // namespace flush
