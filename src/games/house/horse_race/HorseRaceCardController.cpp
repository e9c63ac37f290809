#include "games/house/horse_race/HorseRaceCardController.h"

#include "cards/CardUtils.h"
#include "games/house/horse_race/HorseRaceBetPanel.h"

namespace horse_race {

static constexpr float kStart = -590, kGoal = 812, kHorse = 0.66f;
static constexpr Vec2 kLane{1604, 192};
static constexpr Place kDock{74, -455, 0.5f};
static constexpr Color kShade = Color::Hex(0x6f6f6f);

float HorseRaceCardController::LaneY(CardSuit suit) {
  return 334 - 202 * static_cast<float>(suit);
}

BaseCardController::Places HorseRaceCardController::Hole() {
  Places places;
  places.holePos = {-90, -455, 0.45f, 10};
  return places;
}

void HorseRaceCardController::LayoutLanes(Object* cloth) {
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    const float y = LaneY(suit);
    Lane& lane = Of(suit);
    lane.turf = Build::Picture(cloth, "race/turf", {134, y}, kLane);
    if (static_cast<int>(suit) % 2) lane.turf->SetColor(Color::Hex(0xe4e4e4));
    Build::Picture(cloth, SuitPicture(suit), {kStart, y}, {96, 96})->Owner()->SetAlpha(0.45f);
    for (int step = 0; step + 1 < HorseRaceRules::kGoal; ++step) {
      Build::Picture(cloth, "ui/knob", {kFirstStep + kStep * static_cast<float>(step), y}, {12, 12});
    }
    Build::Picture(cloth, "race/finish", {648, y}, {48, kLane.y});
    lane.lit = Build::Picture(cloth, "race/lane-lit", {134, y}, kLane);
    lane.lit->Owner()->SetActive(false);
    lane.pay = Build::Text(cloth, "", {-803, y}, 34);
    lane.pay->SetHeavy(true);
  }
}

// ---- before the race

void HorseRaceCardController::ShowHorses() {
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    Lane& lane = Of(suit);
    lane.steps = 0;
    lane.lit->Owner()->SetActive(false);
    lane.turf->SetColor(static_cast<int>(suit) % 2 ? Color::Hex(0xe4e4e4) : kWhite);
    Cards one;
    lane.horse = PrepareCard(static_cast<int>(suit), &one);  // the ace
    lane.horse->MoveToPos({kStart, LaneY(suit), kHorse}, TimeCardMove());
    lane.horse->ShowNoAnim();
  }
}

Task HorseRaceCardController::DealOdds(Ids odds) {
  constexpr float kFirst = -370, kNext = 188;
  _haste = 1;
  _odds.clear();
  for (size_t i = 0; i < odds.size(); ++i) {
    CardView* card = PrepareCard(odds[i], &_odds);
    MoveCardToPos(card, {kFirst + kNext * static_cast<float>(i), 31});
    co_await Seconds(0.18f * _speed);
  }
  co_await FlipCards(_odds, 0.12f);
}

void HorseRaceCardController::ShowPay(CardSuit suit, int count) {
  const int pay = HorseRaceRules::GetPayoutOfCount(count);
  Of(suit).pay->SetText("<size=28>" + std::to_string(count) + (count == 1 ? " card" : " cards") + "</size>\npays " +
                        std::to_string(pay) + ":1");
}

void HorseRaceCardController::ShowPays(const HorseRaceRules::Race& race) {
  for (const CardSuit suit : HorseRaceRules::kHorses) ShowPay(suit, race.CountOf(suit));
  for (CardView* card : _odds) card->DoBlackoutEffect(true);
}

void HorseRaceCardController::HidePays() {
  for (Lane& lane : _lanes) lane.pay->SetText("");
}

Task HorseRaceCardController::CountOdds() {
  for (const CardSuit suit : HorseRaceRules::kHorses) ShowPay(suit, 0);
  std::array<int, std::size(HorseRaceRules::kHorses)> counts{};
  for (CardView* card : Cards(_odds)) {
    const CardSuit suit = card->Suit();
    const Vec3 at = card->Owner()->Position();
    Object* icon = Build::Picture(Owner(), SuitPicture(suit), {at.x, at.y}, {104, 104})->Owner();
    Tween::MoveY(icon, at.y + 50, 0.25f * _speed);
    card->DoBlackoutEffect(true);
    co_await Seconds(0.35f * _speed);
    Tween::Fade(icon, 0, 0.4f * _speed, Ease::InCirc);
    Tween::Move(icon, {-803, LaneY(suit)}, 0.4f * _speed).Then([icon] { icon->Destroy(); });
    co_await Seconds(0.35f * _speed);
    ShowPay(suit, ++counts[static_cast<size_t>(suit)]);
  }
}

Task HorseRaceCardController::ClearOdds() {
  co_await MoveListCardToPot(std::exchange(_odds, {}), true);
}

// ---- the race

Task HorseRaceCardController::Advance(int card, bool isLast) {
  const CardSuit suit = CardUtils::GetCardSuit(card);
  Lane& lane = Of(suit);
  const float pace = _speed * _haste, y = LaneY(suit);
  const float x = isLast ? kGoal : kFirstStep + kStep * static_cast<float>(lane.steps);
  ++lane.steps;

  Cards one;
  CardView* shown = PrepareCard(card, &one);
  shown->MoveToPos(kDock, 0.12f * pace);
  co_await Seconds(0.1f * pace);
  shown->ShowNoAnim();
  co_await Seconds(0.22f * pace);
  shown->MoveToPos({x, y, 0.5f}, 0.2f * pace);
  co_await Seconds(0.2f * pace);
  lane.horse->Owner()->SetAsLastSibling();
  lane.horse->MoveToPos({x, y, kHorse}, 0.22f * pace);
  co_await Seconds(0.2f * pace);
  shown->Dismiss();
}

void HorseRaceCardController::ShowWinLose(CardSuit winner) {
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    Lane& lane = Of(suit);
    lane.lit->Owner()->SetActive(suit == winner);
    if (suit == winner) {
      lane.horse->DoHightLightEffect(true);
    } else {
      lane.horse->DoBlackoutEffect(true);
      TintTo(lane.turf, kShade, 0.4f);
    }
  }
}

Task HorseRaceCardController::AnimEndGame() {
  co_await AnimMoveAllCardToPot();
  ShowHorses();
}

}  // namespace horse_race
