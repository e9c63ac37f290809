#include "games/house/horse_race/HorseRaceCardController.h"

#include "app/sound/SoundManager.h"
#include "cards/CardUtils.h"
#include "games/house/horse_race/HorseRaceBetPanel.h"
#include "values/AudioName.h"

namespace horse_race {

static constexpr float kStart = -590, kGoal = 812, kHorse = 0.66f;
static constexpr Vec2 kTrack{134, 0}, kLane{1594, 181};
static constexpr Place kDock{74, -455, 0.5f};

float HorseRaceCardController::LaneY(CardSuit suit) {
  return 286.5f - 191 * static_cast<float>(suit);
}

BaseCardController::Places HorseRaceCardController::Hole() {
  Places places;
  places.holePos = {-90, -455, 0.45f, 10};
  return places;
}

// A suit on a pale disc.
static Object* DrawMark(Object* parent, CardSuit suit, Vec2 at) {
  Object* mark = Build::Group(parent, at);
  Build::Picture(mark, "ui/knob", {}, {104, 104});
  Build::Picture(mark, SuitPicture(suit), {}, {64, 64});
  return mark;
}

void HorseRaceCardController::LayoutLanes(Object* cloth) {
  Build::Picture(cloth, "race/track", kTrack);
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    const float y = LaneY(suit);
    Lane& lane = Of(suit);
    Image* shade = Build::Picture(cloth, "ui/pixel", {kTrack.x, y}, kLane);
    shade->SetColor(kInk);
    lane.shade = shade->Owner();
    lane.shade->SetAlpha(0);
    lane.lit = Build::Picture(cloth, "race/lane-lit", {kTrack.x, y}, kLane);
    lane.lit->Owner()->SetActive(false);
    lane.pay = Build::Text(cloth, "", {}, 34);
    lane.pay->SetHeavy(true);
  }
  _call = Build::Text(cloth, "", {-600, -455}, 44, kGold);
  _call->SetHeavy(true);
}

void HorseRaceCardController::Shade(const Lane& lane, bool isDark) {
  Tween::Fade(lane.shade, isDark ? 0.5f : 0, 0.4f * _speed);
}

// ---- before the race

void HorseRaceCardController::ShowHorses() {
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    Lane& lane = Of(suit);
    lane.steps = 0;
    lane.lit->Owner()->SetActive(false);
    Shade(lane, false);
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
  for (const Lane& lane : _lanes) Shade(lane, true);
  for (size_t i = 0; i < odds.size(); ++i) {
    CardView* card = PrepareCard(odds[i], &_odds);
    MoveCardToPos(card, {kFirst + kNext * static_cast<float>(i), 0});
    co_await Seconds(0.18f * _speed);
  }
  co_await FlipCards(_odds, 0.12f);
}

void HorseRaceCardController::ShowPay(CardSuit suit, int count) {
  const int pay = HorseRaceRules::GetPayoutOfCount(count);
  Label* text = Of(suit).pay;
  text->SetText("<size=28>" + std::to_string(count) + (count == 1 ? " card" : " cards") + "</size>\npays " +
                std::to_string(pay) + ":1");
  text->Owner()->SetPosition({-803, LaneY(suit)});
}

void HorseRaceCardController::ShowPays(const HorseRaceRules::Race& race) {
  for (const CardSuit suit : HorseRaceRules::kHorses) ShowPay(suit, race.CountOf(suit));
  LightOdds();
  if (_flying) _flying->Destroy();
}

void HorseRaceCardController::MovePaysToGoal(const HorseRaceRules::Race& race) {
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    Label* text = Of(suit).pay;
    text->SetText(std::to_string(HorseRaceRules::GetPayoutOfCount(race.CountOf(suit))) + ":1");
    text->Owner()->SetPosition({kGoal - 98, LaneY(suit)});
  }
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
    Object* icon = DrawMark(Owner(), suit, {at.x, at.y});
    _flying = icon;
    Tween::MoveY(icon, at.y + 50, 0.25f * _speed);
    card->DoBlackoutEffect(true);
    co_await Seconds(0.35f * _speed);
    Tween::Fade(icon, 0, 0.4f * _speed, Ease::InCirc);
    Tween::Move(icon, {-803, LaneY(suit)}, 0.4f * _speed).Then([icon] { icon->Destroy(); });
    co_await Seconds(0.35f * _speed);
    ShowPay(suit, ++counts[static_cast<size_t>(suit)]);
  }
  LightOdds();
}

// A card that has been counted is dark; in the end all of them are what the bets are made on.
void HorseRaceCardController::LightOdds() {
  for (CardView* card : _odds) card->DoNormalEffect(true);
}

Task HorseRaceCardController::ClearOdds() {
  for (const Lane& lane : _lanes) Shade(lane, false);
  co_await MoveListCardToPot(std::exchange(_odds, {}), true);
}

// ---- the race

void HorseRaceCardController::MarkBacked(CardSuit suit) {
  Of(suit).horse->DoHightLightEffect(true);
}

// Called out over the loudspeakers, in few words.
void HorseRaceCardController::Call(const std::string& text) {
  if (text == _call->Text()) return;
  _call->SetText(text);
  _call->Owner()->SetScale(0.8f);
  Tween::Scale(_call->Owner(), 1, 0.25f, Ease::OutBack);
}

static const char* NameOf(CardSuit suit) {
  static constexpr const char* kNames[] = {"Spades", "Clubs", "Diamonds", "Hearts"};
  return kNames[static_cast<size_t>(suit)];
}

void HorseRaceCardController::CallRace(CardSuit moved) {
  const int steps = Of(moved).steps;
  const auto level = std::ranges::count(_lanes, steps, &Lane::steps);
  const bool isFirst = std::ranges::none_of(_lanes, [steps](const Lane& lane) { return lane.steps > steps; });
  const std::string name = NameOf(moved);
  if (steps >= HorseRaceRules::kGoal) {
    Call(name + " win!");
  } else if (steps + 1 == HorseRaceRules::kGoal) {
    Call(name + " need one more card!");
  } else if (isFirst && steps > 1) {
    Call(name + (level > 1 ? " catch up" : " lead"));
  }
}

// Three beats, as a horse has them.
void HorseRaceCardController::Gallop(CardView* horse, const Place& to, float seconds) {
  constexpr float kLeap = 1.22f, kBeat = 0.07f;
  if (_haste == 1) SoundManager::GetInstance()->PlaySoundEffectLoop(AudioName::KEYBOARD_TYPING2, kBeat, 3);
  horse->Owner()->SetAsLastSibling();
  Tween::Move(horse->Owner(), to.at, seconds);
  Tween::Scale(horse->Owner(), to.scale * kLeap, seconds / 2).PingPong(2);
}

Task HorseRaceCardController::Advance(int card, bool isLast) {
  const CardSuit suit = CardUtils::GetCardSuit(card);
  Lane& lane = Of(suit);
  const float pace = _speed * _haste, y = LaneY(suit);
  // Before a card that may end the race, everybody holds their breath.
  const bool isTense =
      std::ranges::any_of(_lanes, [](const Lane& one) { return one.steps + 1 == HorseRaceRules::kGoal; });
  const float x = isLast ? kGoal : kFirstStep + kStep * static_cast<float>(lane.steps);
  ++lane.steps;

  Cards one;
  CardView* shown = PrepareCard(card, &one);
  shown->MoveToPos(kDock, 0.12f * pace);
  co_await Seconds((isTense ? 0.5f : 0.1f) * pace);
  shown->ShowNoAnim();
  co_await Seconds(0.22f * pace);
  shown->MoveToPos({x, y, 0.5f}, 0.2f * pace);
  co_await Seconds(0.2f * pace);
  Gallop(lane.horse, {x, y, kHorse}, 0.22f * pace);
  co_await Seconds(0.24f * pace);
  shown->Dismiss();
  CallRace(suit);
}

void HorseRaceCardController::ShowWinLose(CardSuit winner) {
  for (const CardSuit suit : HorseRaceRules::kHorses) {
    Lane& lane = Of(suit);
    const bool hasWon = suit == winner;
    lane.lit->Owner()->SetActive(hasWon);
    hasWon ? lane.horse->DoHightLightEffect(true) : lane.horse->DoBlackoutEffect(true);
    Shade(lane, !hasWon);
  }
}

Task HorseRaceCardController::AnimEndGame() {
  Call("");
  co_await AnimMoveAllCardToPot();
  ShowHorses();
}

}  // namespace horse_race
