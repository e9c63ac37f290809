#include "games/blackjack/shared/HandsLayout.h"

#include "games/blackjack/shared/HandPlaces.h"
#include "table/scene/BettingSteps.h"

namespace blackjack {

static constexpr float kRing = 108;
static constexpr Vec2 kMessage{0, 95}, kMotto{0, -48}, kPlaySize{262, 112};

TableFrame::Style HandsFrame(const std::string& felt, const std::string& motto) {
  return {.felt = felt,
          .motto = motto,
          .message = kMessage,
          .mottoPlace = kMotto,
          .mottoSize = 32,  // between the bets and the hand
          .hidesMotto = true};
}

ButtonPlace PlayButton(float x, float y) {
  return {{x, y}, kPlaySize};
}

static void LayoutButtons(ButtonSets* buttons, HandsTable* table, float surrenderX) {
  using enum BlackjackAction;
  HandsViews& views = table->_views;
  const auto add = [&](const char* name, const ButtonPlace& place, const char* color, BlackjackAction action) {
    return buttons->AddButton(name, place, color, [=] { table->OnClick(action); });
  };
  const ButtonPlace stand = PlayButton(-805), hit = PlayButton(-525), surrender = PlayButton(surrenderX),
                    doubled = PlayButton(805), split = PlayButton(805, -330);
  views.stand = add("STAND", stand, "red", Stand);
  views.hit = add("HIT", hit, "green", Hit);
  views.surrender = add("SURRENDER", surrender, "grey", Surrender);
  views.rescue = add("RESCUE", surrender, "grey", Surrender);
  views.double_ = add("DOUBLE", doubled, "gold", Double);
  views.redouble = add("REDOUBLE", doubled, "gold", Double);
  views.freeDouble = add("FREE DOUBLE", doubled, "gold", Double);
  views.split = add("SPLIT", split, "blue", Split);
  views.freeSplit = add("FREE SPLIT", split, "blue", Split);
  views.insurrance = buttons->AddButton("INSURANCE", split, "blue", [=] { table->OnClickInsurrance(); });
  views.continue_ = buttons->AddButton("CONTINUE", hit, "green", [=] { table->OnClickIgnoreInsurrance(); });
}

static void AddBets(TableFrame& frame, HandsTable* table, const HandsStyle& style) {
  HandsViews& views = table->_views;
  BettingSteps::Bet ante{.spots = {}};
  for (const int pot : style.antes) ante.spots.push_back(views.pots[static_cast<size_t>(pot)]);
  frame.steps->Add(std::move(ante));
  table->_bets = {Spanish21BetingPhase::Ante};
  for (const FamilyBetSpot& bet : style.sideBets) {
    ChipSpot* spot = frame.AddSpot({.name = bet.name, .at = bet.at, .size = kRing}, ChipSpot::SideBet);
    views.sideBets[bet.phase] = spot;
    if (bet.isPlacedLater) continue;
    auto& step = frame.steps->Add({.spots = {spot}, .isOffered = bet.isOffered, .showPays = bet.showPays});
    if (bet.isUpToAnte) step.most = [steps = frame.steps] { return (*steps)[0].amount; };
    table->_bets.push_back(bet.phase);
  }
  frame.steps->start = [=] { return table->StartRound(); };
}

// Wins of side bets lie beyond the rings of two hands, or below them on tablets.
static std::vector<Place> WinPlaces() {
  const Vec2 corner = AtEdge::Shift({1, -1});
  if (corner.x < 0) return BaseChipController::WinRows(Vec2{569, -428} + corner, 5, 3);
  return BaseChipController::WinRows({700 + corner.x, -428}, 3, 5);
}

void LayoutHands(TableFrame& frame, HandsTable* table, const HandsStyle& style) {
  HandsViews& views = table->_views;
  BaseChipController::Places places;
  places.wins = WinPlaces();
  views.chips = frame.MakeChips<BaseChipControllerBlackjack>(places);
  for (int pot = 0; pot < Round::kPots; ++pot) {
    const auto i = static_cast<size_t>(pot);
    views.pots[i] =
        frame.AddSpot({.name = pot == style.antes.front() ? "Ante" : "", .at = {-430, -212}, .size = kRing});
    views.labels[i] = Spanish21BetInfoPanel::Make(frame.sums);
  }
  views.plate = frame.plate;
  views.pays = style.pays;
  views.dealerLabel = Spanish21BetInfoPanel::Make(frame.sums);
  views.dealerLabel->PutAt(kDealerLabel);
  views.insurance = frame.AddSpot({.name = "Insurance", .at = style.insurance, .size = kRing}, ChipSpot::SideBet);
  views.natural = frame.AddSpot({.name = "Blackjack", .at = kRightOfHand, .size = kRing});
  AddBets(frame, table, style);
  LayoutButtons(frame.buttons, table, style.surrenderX);
  views.cards = HandsCardController::Make(frame.cards);
  frame.AddCardPlace({0, 335, 0.75f});
  views.cardPlace = frame.AddCardPlace({0, -212});
}

}  // namespace blackjack
