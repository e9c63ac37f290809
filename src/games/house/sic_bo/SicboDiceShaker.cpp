#include "games/house/sic_bo/SicboDiceShaker.h"

#include "app/sound/SoundManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "values/AudioName.h"

namespace sic_bo {

static constexpr Vec2 kCoverDown{0, 62}, kCoverUp{0, 760};
static constexpr float kDice = 92;
// Where the dice lie on the plate.
static constexpr Vec2 kPlaces[] = {{-84, -8}, {4, 38}, {88, -14}};

static std::string Face(int value) {
  return "dice/" + std::to_string(value);
}

void SicboDiceShaker::OnAdd() {
  _scene = Build::Mask(Owner(), [this] {
    constexpr double kDeaf = 0.6;  // for who tapped START twice
    _isHurried = World::GameTime() > _began + kDeaf;
  });
  _scene->SetLayer(Layer::TopUI);
  _scene->Get<Image>()->SetColor(Color::Hex(0, 210));
  _light = Build::Picture(_scene, "sicbo/light", {0, -20}, {1200, 1200})->Owner();
  _shaker = Build::Group(_scene, {0, -40});
  _shaker->SetScale(1.5f);
  Build::Picture(_shaker, "sicbo/base", {0, -70});
  for (size_t i = 0; i < _dice.size(); ++i) _dice[i] = Build::Picture(_shaker, Face(1), kPlaces[i], {kDice, kDice});
  _cover = Build::Picture(_shaker, "sicbo/cover", kCoverDown)->Owner();
  _scene->SetActive(false);

  _result = Build::Plate(Owner(), {0, -455}, {700, 136})->Owner();
  _result->Add<AtEdge>(Vec2{0, -1});
  for (size_t i = 0; i < _shown.size(); ++i) {
    _shown[i] = Build::Picture(_result, Face(1), {-262 + 114.0f * static_cast<float>(i), 0}, {98, 98});
  }
  _total = Build::Text(_result, "", {186, 0}, 50);
  _total->SetHeavy(true);
  _result->SetActive(false);
}

// Each die comes from above, turns, and bounces where it falls.
void SicboDiceShaker::Throw() {
  for (size_t i = 0; i < _dice.size(); ++i) {
    Object* die = _dice[i]->Owner();
    _dice[i]->SetPicture(Face(Random::Aside().Range(1, 7)));
    die->SetPosition(kPlaces[i] + Vec2{0, 520});
    die->SetRotation({0, 0, Random::Aside().Range(-300.0f, 300.0f)});
    const float seconds = 0.55f + 0.08f * static_cast<float>(i);
    Tween::Move(die, kPlaces[i], seconds, Ease::OutBounce);
    Tween::Turn(die, {0, 0, Random::Aside().Range(-25.0f, 25.0f)}, seconds);
  }
}

Task SicboDiceShaker::Wait(float seconds) {
  const double end = World::GameTime() + seconds;
  co_await Until([this, end] { return _isHurried || World::GameTime() >= end; });
}

Task SicboDiceShaker::DoShakeEffect(Dice dice) {
  _isHurried = false;
  _began = World::GameTime();
  _scene->SetActive(true);
  _scene->SetAlpha(0);
  Tween::Fade(_scene, 1, 0.35f);
  _light->SetAlpha(0.15f);
  _cover->SetPosition(kCoverUp);
  _cover->SetRotation({});
  _cover->SetAlpha(1);
  Throw();
  co_await Wait(0.95f);
  Tween::Move(_cover, kCoverDown, 0.25f, Ease::OutCubic);
  co_await Wait(0.25f);

  const Audio::Voice shaking = SoundManager::GetInstance()->PlaySoundEffect(AudioName::SICBO_SHAKE);
  Tween::Jump(_shaker, 46, 5, 1.1f);
  Tween::Shake(_shaker, 14, 12, 1.1f);
  co_await Wait(0.3f);
  for (size_t i = 0; i < dice.size(); ++i) {
    _dice[i]->SetPicture(Face(dice[i]));
    Tween::Move(_dice[i]->Owner(), kPlaces[i], 0);
    Tween::Turn(_dice[i]->Owner(), {0, 0, Random::Aside().Range(-25.0f, 25.0f)}, 0);
  }
  co_await Wait(1.1f);
  SoundManager::GetInstance()->StopSoundEffect(shaking);  // whoever is in a hurry sees the dice already
  Tween::Jump(_shaker, 0, 1, 0);
  Tween::Turn(_shaker, {}, 0);
  _isHurried = false;  // the dice can be seen now, until the next tap

  Tween::Move(_cover, {250, 260}, 0.7f);
  Tween::Turn(_cover, {0, 0, -70}, 0.7f);
  Tween::Fade(_cover, 0, 0.7f);
  Tween::Fade(_light, 0.9f, 0.6f);
  co_await Wait(1.5f);

  for (size_t i = 0; i < dice.size(); ++i) _shown[i]->SetPicture(Face(dice[i]));
  _total->SetText(std::to_string(dice[0] + dice[1] + dice[2]) + " points");
  _result->SetActive(true);
  _result->SetAlpha(0);
  Tween::Fade(_result, 1, 0.3f);
  co_await Tween::Fade(_scene, 0, 0.35f).Done();
  _scene->SetActive(false);
}

void SicboDiceShaker::HideResult() {
  Tween::Fade(_result, 0, 0.4f).Then([this] { _result->SetActive(false); });
}

}  // namespace sic_bo
