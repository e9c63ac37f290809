#include "games/seats/shared/Seat.h"

#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

namespace seats {

static constexpr Vec2 kFace{0, 38};
static constexpr float kWinScale = 1.2f;  // a larger stack runs under the name of the hand
// A turn that has just begun; the light behind a face that thinks, or has gone all-in.
static constexpr Color kFresh = Color::Hex(0x4fd987), kThinks = Color::Hex(0x9dffc4, 200),
                       kAllIn = Color::Hex(0xff4a2e, 190);

Seat* Seat::New(Object* parent, Vec2 at, Vec2 edge, const std::string& name) {
  Object* object = Build::Group(parent, at, name);
  object->Add<AtEdge>(edge);
  auto* seat = object->Add<Seat>();
  seat->_words = Build::Group(parent, at, name + " words");
  seat->_words->Add<AtEdge>(edge);
  seat->_words->SetOrder(kWords);
  seat->_body = Build::Group(object, {}, "body");
  seat->_cards = Build::Group(seat->_body, {}, "cards");
  seat->_cards->SetOrder(kBehind);
  return seat;
}

void Seat::MakeTurn(Vec2 at, const std::string& picture) {
  _track = Build::Picture(_body, picture + "-track", at);
  _turn = Build::Picture(_body, picture, at);
  _turn->SetFill(Image::Fill::Radial, 0);
}

static Label* Heavy(Label* label) {
  label->SetHeavy(true);
  return label;
}

Seat* Seat::Make(Object* parent, const Style& style, int id) {
  Seat* seat = New(parent, style.at, style.edge, "seat " + std::to_string(id));
  seat->_side = style.side;
  seat->_isUpper = style.edge.y > 0;
  Object* body = seat->_body;
  seat->_glow = Build::Picture(body, "table/trail", kFace, {300, 300})->Owner();
  seat->_glow->SetOrder(kBehind - 1);
  seat->MakeTurn(kFace, "table/turn-ring");
  seat->_turn->SetFill(Image::Fill::Whole, 1);
  seat->_turn->SetColor(kFresh);
  seat->_face = Build::Picture(body, "avatars/" + std::to_string(id), kFace, {124, 124})->Owner();

  Object* plate = Build::Plate(body, {0, -50}, {226, 84}, "ui/label")->Owner();
  plate->SetOrder(kOnTop);
  seat->_name = Build::Text(plate, "", {0, 20}, 29, kCream.WithAlpha(0.85f));
  seat->_stack = Heavy(Build::Text(plate, "", {0, -17}, 37, kGold));
  seat->_dealer = Build::Picture(body, "table/badge-d", {-style.side * 113, -50}, {54, 54})->Owner();
  seat->_dealer->SetOrder(kOnTop);

  Object* top = seat->_words;
  seat->_action = Pill::Make(top, {0, -116});
  seat->_hand = Pill::Make(top, {0, -116});
  seat->_won = Pill::Make(top, {style.wonSide * 140, style.wonAt}, 36, style.wonSide, 216);
  seat->_mood = Build::Picture(top, "moods/joy", {-style.side * 70, 82}, {76, 76});
  seat->_mood->Owner()->SetActive(false);
  return seat;
}

Seat* Seat::MakeOwn(Object* parent, const std::string& frame) {
  Seat* seat = New(parent, {}, {0, -1}, "seat 0");
  Object* body = seat->_body;
  seat->_glow = Build::Picture(body, "table/trail", {0, -300}, {1150, 560})->Owner();
  seat->_glow->Get<Image>()->SetColor(Color::Hex(0xffcf5a, 120));
  seat->_glow->SetOrder(kBehind - 1);
  seat->MakeTurn({0, -300}, frame);
  seat->_cards->SetOrder(kForward);

  Object* plate = Build::Plate(body, {0, -494}, {270, 60}, "ui/label")->Owner();
  plate->SetOrder(kOnTop);
  seat->_stack = Heavy(Build::Text(plate, "", {}, 40, kGold));
  seat->_dealer = Build::Picture(body, "table/badge-d", {-168, -494}, {54, 54})->Owner();
  seat->_dealer->SetOrder(kOnTop);

  Object* top = seat->_words;
  seat->_hand = Pill::Make(top, {0, -440}, 37);
  seat->_action = Pill::Make(top, {0, -106});
  seat->_won = Pill::Make(top, {0, -112}, 45);
  return seat;
}

void Seat::Hide() {
  Owner()->SetActive(false);
  _words->SetActive(false);
}

void Seat::SetData(const Stud5Player& player) {
  Owner()->SetActive(true);
  _words->SetActive(true);
  if (_name) _name->SetText(player.name);
  if (_face) _face->Get<Image>()->SetPicture("avatars/" + std::to_string(player.id));
  UpdateStackLeft(player.moneyLeft);
  Clear();
}

void Seat::Clear() {
  for (Pill* pill : {_action, _hand, _won}) pill->Hide();
  _wins.clear();
  _lastAction = Stud5Action::NONE;
  _stake = 0;
  _glow->SetActive(false);
  _dealer->SetActive(false);
  if (_mood) _mood->Owner()->SetActive(false);
  if (_face) _face->SetActive(true);
  DismissTimeline();
  Tween::Fade(_body, 1, 0.2f);
}

void Seat::StandOut(bool isOut) {
  Owner()->SetOrder(isOut ? kAboveMask : 0);
  if (_face) return;
  _glow->SetActive(isOut);
  _glow->SetAlpha(0);
  Tween::Fade(_glow, isOut ? 1 : 0, 0.4f);
}

void Seat::UpdateStackLeft(const Decimal& money) {
  _stack->SetText(Utility::ConvertMoneyNormal(money));
}

// ---- what the player does

void Seat::ShowAction(Stud5Action action, const Decimal& money) {
  struct Look {
    const char *word, *plate;
  };
  static constexpr Look kLooks[] = {{"CHECK", "label"},      {"CALL", "label-push"}, {"RAISE", "label-gold"},
                                    {"ALL IN", "label-red"}, {"FOLD", "label"},      {"BET", "label-gold"},
                                    {"BLIND", "label-push"}, {"BLIND", "label-push"}};
  const Look& look = kLooks[static_cast<size_t>(action)];
  std::string text = look.word;
  if (money > 0) text += " <size=37>" + Utility::ConvertMoneyNormal(money) + "</size>";
  _action->Show(text, look.plate);
  _lastAction = action;
  _stake = money;
  if (action == Stud5Action::ALL_IN) ShowGlow(kAllIn);
}

void Seat::Say(const std::string& text, const Decimal& stake) {
  _action->Show(text, "label-push");
  _lastAction = Stud5Action::NONE;
  _stake = stake;
}

void Seat::TakeBack(const Decimal& money) {
  const Stud5Action action = _lastAction == Stud5Action::ALL_IN ? Stud5Action::BET : _lastAction;  // that's over
  _glow->SetActive(false);
  ShowAction(action, _stake - money);
  if (_stake <= 0) ClearAction();
}

void Seat::MoveActionItemToPot(Vec2 pot, float seconds) {
  if (_stake > 0)
    _action->FlyTo(pot, seconds);
  else if (_lastAction != Stud5Action::ALL_IN)
    ClearAction();
}

void Seat::StayAllIn() {
  if (_stake > 0 || _lastAction != Stud5Action::ALL_IN) ShowAction(Stud5Action::ALL_IN, 0);
}

void Seat::ShowGlow(Color color) {
  if (!_face) return;
  _glow->Get<Image>()->SetColor(color);
  _glow->SetActive(true);
  _glow->SetAlpha(0);
  Tween::Fade(_glow, 1, 0.4f);
}

void Seat::ShowFoldEffect() {
  _hand->Hide();
  Tween::Fade(_body, 0.45f, 0.3f);
}

// ---- the turn

void Seat::ShowTimeline(const TurnClock& clock) {
  if (_stake == 0) ClearAction();  // a check counts no more
  _track->Owner()->SetActive(true);
  _turn->Owner()->SetActive(true);
  if (_face) return ShowGlow(kThinks);
  _clock = &clock;
  Update();
}

// Green at first, golden at half time, red at the end.
static Color TurnColor(float used) {
  constexpr Color kHalf = Color::Hex(0xffd166), kOver = Color::Hex(0xff5342);
  const Color from = used < 0.5f ? kFresh : kHalf, to = used < 0.5f ? kHalf : kOver;
  const float share = used < 0.5f ? 2 * used : 2 * used - 1;
  const auto mix = [share](int a, int b) { return static_cast<uint8_t>(std::lround(std::lerp(a, b, share))); };
  return {mix(from.r, to.r), mix(from.g, to.g), mix(from.b, to.b)};
}

void Seat::Update() {
  if (!_clock) return;
  const float used = _clock->IsEndless() ? 0 : _clock->Used();
  _turn->SetFill(Image::Fill::Radial, _clock->IsEndless() ? 1 : used);
  _turn->SetColor(TurnColor(used));
}

void Seat::DismissTimeline() {
  _clock = nullptr;
  if (_face && _turn->Owner()->ActiveSelf()) _glow->SetActive(false);
  _turn->Owner()->SetActive(false);
  _track->Owner()->SetActive(!_face);  // the human's frame always holds the cards
}

void Seat::ShowEmoticon(EmoticonType type, float seconds) {
  static constexpr const char* kMoods[] = {"fold",           "call",      "check", "bet",      "raise",
                                           "all-in",         "joy",       "trust", "fear",     "surprise",
                                           "sadness",        "disgust",   "anger", "interest", "on-user-fold",
                                           "on-user-all-in", "pre-action"};
  if (!_mood) return;
  Object* mood = _mood->Owner();
  Tween::KillAll(mood);
  mood->SetActive(type != EmoticonType::NONE);
  if (type == EmoticonType::NONE) return;
  _mood->SetPicture(std::string("moods/") + kMoods[static_cast<size_t>(type)]);
  mood->SetAlpha(1);
  mood->SetScale(0.3f);
  Tween::Scale(mood, 1, 0.3f, Ease::OutBack);
  Tween::Fade(mood, 0, 0.2f).Delay(seconds).Then([mood] { mood->SetActive(false); });
}

// ---- the end

void Seat::BringCardsForward(bool isForward) {
  if (!_face) return;  // the human's always lie on their frame
  _cards->SetOrder(isForward ? kForward : kBehind);
  _face->SetActive(!isForward);  // it would look out between the cards
}

void Seat::ShowHandRank(const std::string& name, bool hasWon) {
  _hand->Show(name, hasWon ? "label-gold" : "label");
}

void Seat::ShowWon(const std::string& text) {
  if (!_wins.empty()) _wins += _face ? "\n" : "   ";
  _wins += text;
  _won->Show(_wins, "label-gold");
}

void Seat::AnimEatMoneyWin() {
  Object* plate = _stack->Owner()->Parent();
  Tween::Scale(plate, kWinScale, 0.5f, Ease::OutQuart).Then([plate] { Tween::Scale(plate, 1, 0.25f); });
  if (_face) return;
  SoundManager::GetInstance()->PlaySoundEffectLoop(AudioName::RECEIVE_GOLD, 0.1f, 10, 0.18f);
}

}  // namespace seats
