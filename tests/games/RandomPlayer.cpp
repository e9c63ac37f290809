/*
 * Plays a table by random taps and watches whether the user's money agrees with the server's
 * books. Play repeats TapSomething, which chooses a target by weight and then calls Wait; Wait
 * runs the application, checks the money and counts the rounds. Both kinds of failure, wrong money
 * and a table where no round begins, are left in _trouble, which ends the loop and heads the story
 * of the last taps. The seed decides the choices.
 */
#include "games/RandomPlayer.h"

#include <algorithm>

#include "app/player/UserController.h"
#include "app/start/RunningTable.h"
#include "app/values/GameSetting.h"
#include "app/values/MessengerDefine.h"
#include "engine/scene/Object.h"
#include "engine/view/TextInput.h"
#include "table/chips/ChipBetItem.h"
#include "table/scene/ButtonSets.h"

namespace {
// A table is dead when no round begins within so many taps, or within so many seconds.
constexpr int kPatience = 500;
// Counted in the application's time, as the sum of what Wait was given, not by a clock.
constexpr double kLongestRound = 400;
constexpr float kFrame = 0.1f;  // the longest that a hitch may last: most frames in the least time
constexpr size_t kToldTaps = 80;

const UserController& User() {
  return UserController::GetInstance();
}

// Chips and the table's own buttons.
bool IsPlay(const Object* object) {
  // Anything but a chip must have a parent, as that is asked without a check.
  return object->Get<ChipBetItem>() || object->Parent()->Get<ButtonSets>();
}
}  // namespace

RandomPlayer::RandomPlayer(Application& application, uint64_t seed) : _application(application), _random(seed) {
  struct Listener : Component {};
  // The listener hangs on the persistent object, not on a scene, so it goes on hearing when the
  // table changes.
  auto* listener = World::Persistent()->AddChild()->Add<Listener>();
  listener->Listen<>(MessengerDefine::OnChangeBankroll, [this] { _didChooseBankroll = true; });
  _bankroll = User().BankRoll();
  _money = User().Money();
  // Books and money are noted at the start, so the checks compare only what changes from here on.
  _booked = Booked();
}

std::string RandomPlayer::Play(int rounds) {
  while (_rounds < rounds && _trouble.empty()) TapSomething();
  if (_trouble.empty()) return "";
  std::string story = _trouble + ", after:";
  // With 200 entries this begins at 120. The min keeps the unsigned difference from going below
  // zero when there are fewer than 80.
  for (size_t i = _log.size() - std::min(_log.size(), kToldTaps); i < _log.size(); ++i) story += "\n  " + _log[i];
  return story;
}

// ---- taps

double RandomPlayer::Weight(const Player::Target& target) const {
  // A chip is likely only while eight of it can be paid: with 400 in the bankroll, one of 50
  // weighs 2 and one of 100 only 0.1. So the money lasts for more rounds.
  if (const auto* chip = target.object->Get<ChipBetItem>()) {
    return chip->ItemBetAmount() * 8 <= User().BankRoll() ? 2 : 0.1;
  }
  if (IsPlay(target.object)) return 6;
  return _isPanelOpen ? 1 : 0.2;
}

void RandomPlayer::TapSomething() {
  const std::vector<Player::Target> targets = _player.Targets();
  // Must be set before the weights are asked for, because Weight reads it.
  _isPanelOpen = std::ranges::any_of(targets, [](const auto& target) { return target.object->name == "mask"; });
  const bool isMyTurn =
      _isPanelOpen || std::ranges::any_of(targets, [](const auto& target) { return IsPlay(target.object); });
  // While the table shows what happened, there's little to tap.
  if (!isMyTurn && _random.Range(0, 10) > 0) return Wait(1);

  double sum = 0;
  for (const auto& target : targets) sum += Weight(target);
  // A point on the line of all weights: with 6, 2 and 0.2 the sum is 8.2, and a draw of 0.8 gives
  // 6.56. Taking off 6 leaves 0.56, and taking off 2 goes below zero, so the second target is
  // tapped.
  double choice = static_cast<double>(_random.Range(0.0f, 1.0f)) * sum;
  for (const auto& target : targets) {
    choice -= Weight(target);
    if (choice > 0) continue;
    _log.push_back(target.Name());
    // Asked before the tap, since the tap may destroy the object.
    const bool isField = target.object->Get<TextInput>() != nullptr;
    _player.TapAt(target.place);
    if (isField) TextInput::Type(std::to_string(_random.Range(0, 99'999)));
    break;
  }
  // Counted even if there was nothing to tap, so an empty screen uses up the patience too.
  ++_taps;
  Wait(_random.Range(0, 4) == 0 ? 0.1 : 0.4);  // some are quick
}

// ---- watching

void RandomPlayer::Wait(double seconds) {
  _application.Step(seconds, kFrame);
  _seconds += seconds;
  CheckMoney();
  const bool isPlaying = RunningTable::IsRoundRunning();
  // A round counts when it is seen to begin, not while it runs, and only that resets the taps and
  // seconds.
  if (isPlaying && !_wasPlaying) {
    ++_rounds;
    _taps = 0;
    _seconds = 0;
    _log.push_back("---- round " + std::to_string(_rounds) + " with " + User().BankRoll().ToText());
  }
  _wasPlaying = isPlaying;
  if (_taps > kPatience) _trouble = "No round began in " + std::to_string(_taps) + " taps";
  if (_seconds > kLongestRound) _trouble = "No round began in " + std::to_string(_seconds) + " seconds";
}

Decimal RandomPlayer::Booked() {
  const BaseGameServer::Books& books = BaseGameServer::GetBooks();
  // What the bankroll should have gained: stakes of 100 and pays of 250 make 150, plus what came
  // from outside the game.
  return books.pays - books.stakes + books.outside;
}

void RandomPlayer::CheckMoney() {
  // The books are compared since the last check, so a mistake is noticed right after the tap that
  // caused it.
  const Decimal booked = Booked() - _booked, bankroll = User().BankRoll(), money = User().Money();
  const std::string changes =
      _bankroll.ToText() + " became " + bankroll.ToText() + ", the books say " + booked.ToText() + " more";
  if (bankroll < 0) _trouble = "The bankroll is " + bankroll.ToText();
  if (_didChooseBankroll) {
    // Money moved between the bankroll and the rest, whole chips only; of great gains a part is lost.
    if (money < GameSetting::OneBillion && (money - _money - booked).Abs() > 1) _trouble = "All money: " + changes;
  } else if (bankroll != _bankroll + booked) {
    // Without a newly chosen bankroll the sum must agree exactly: 1000 and 150 booked must make
    // 1150.
    _trouble = "The bankroll: " + changes;
  }
  _didChooseBankroll = false;
  _bankroll = bankroll;
  _money = money;
  // All three marks move on together, or the next check would count the same change twice.
  _booked += booked;
}
