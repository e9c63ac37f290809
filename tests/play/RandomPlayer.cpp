#include "play/RandomPlayer.h"

#include <algorithm>
#include <cstdlib>

#include "app/RunningTable.h"
#include "app/player/UserController.h"
#include "engine/device/Clients.h"
#include "engine/view/Draggable.h"
#include "engine/view/DrawOrder.h"
#include "engine/view/TextInput.h"
#include "table/chips/ChipBetItem.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"

namespace {
// A table is dead when no round begins within so many taps, or within so many seconds.
constexpr int kPatience = 500;
constexpr double kLongestRound = 400;
constexpr float kFrame = 0.1f;  // the longest that a hitch may last: most frames in the least time
constexpr size_t kToldTaps = 80;
constexpr double kGlance = 0.4;  // some tables rest for no longer than half a second between two rounds

// Of panels, back to the table.
constexpr std::string_view kWaysOut[] = {"icons/close", "mask", "OK", "CLOSE", "START PRACTICE", "START", "RESUME"};

// To another table. Only those who wander go there.
constexpr std::string_view kOtherTables[] = {"icons/more-games", "PLAY BLACKJACK", "PLAY SPANISH 21"};

const UserController& User() {
  return UserController::GetInstance();
}

// Chips and the table's own buttons, and what begins a hand from a panel.
bool IsPlay(const Object* object) {
  // The sum of the bets and a column of the pay table are named like a button.
  if (!object->Get<Touchable>() || (object->name == "BET" && object->Get<UserMoneyPanel>())) return false;
  return object->name == "START" || object->name == "BET" || object->Get<ChipBetItem>() ||
         (object->Parent() && object->Parent()->Get<ButtonSets>());
}
// A card that can be put in another place, for instance.
bool IsMovable(const Object* object) {
  const auto* touch = object->Get<Draggable>();
  return touch && touch->Drags();
}
}  // namespace

RandomPlayer::RandomPlayer(Application& application, uint64_t seed)
    : _application(application), _random(seed), _notBooked(NotBooked()) {}

int RandomPlayer::RoundsOfATable() {
  const char* rounds = std::getenv("ROUNDS");
  return rounds ? std::atoi(rounds) : 200;
}

std::string RandomPlayer::Play(int rounds) {
  while (_rounds < rounds && _trouble.empty()) TapSomething();
  if (_trouble.empty()) return "";
  std::string story = _trouble + ", after:";
  for (size_t i = _log.size() - std::min(_log.size(), kToldTaps); i < _log.size(); ++i) story += "\n  " + _log[i];
  story += "\nwhat can be tapped:";
  for (const std::string& name : _player.Tappable()) story += "\n  " + name;
  return story;
}

// ---- taps

double RandomPlayer::Weight(const Player::Target& target) const {
  if (std::ranges::count(kOtherTables, target.Name())) return wanders ? 0.5 : 0;
  if (const auto* chip = target.object->Get<ChipBetItem>()) {
    return chip->ItemBetAmount() * 3 <= User().BankRoll() ? 2 : 0.1;
  }
  if (IsPlay(target.object)) return 6;
  if (!_isPanelOpen) return IsMovable(target.object) ? 1.5 : 0.2;
  return std::ranges::count(kWaysOut, target.Name()) ? 4 : 1;
}

void RandomPlayer::TapSomething() {
  const std::vector<Object*> shown = DrawOrder(World::Scene()->Parent());
  _isPanelOpen = std::ranges::any_of(shown, [](const Object* object) { return object->name == "mask"; });
  // While the table shows what happened, there's little to tap.
  if (!_isPanelOpen && std::ranges::none_of(shown, IsPlay) && _random.Range(0, 10) > 0) return Wait(kGlance);

  const auto target = _player.AnyTarget(_random, [this](const Player::Target& one) { return Weight(one); });
  if (target) {
    _log.push_back(target->Name());
    const bool isField = target->object->Get<TextInput>() != nullptr;
    Finger(*target);
    if (isField) TextInput::Type(std::to_string(_random.Range(0, 99'999)));
  }
  ++_taps;
  Wait(_random.Range(0, 4) == 0 ? 0.1 : 0.4);  // some are quick
}

void RandomPlayer::Finger(const Player::Target& target) {
  const int manner = _random.Range(0, 30);
  if (manner == 0) {
    const Vec2 way{_random.Range(-500.0f, 500.0f), _random.Range(-300.0f, 300.0f)};
    _log.back() += " (dragged)";
    return _player.Drag(target.place, target.place + way);
  }
  // Cards that can be put in order are dragged onto each other.
  if (IsMovable(target.object) && manner < 15) {
    std::vector<Player::Target> cards = _player.Targets();
    std::erase_if(cards, [&](const Player::Target& card) { return !IsMovable(card.object); });
    const Player::Target& other = cards[static_cast<size_t>(_random.Range(0, static_cast<int>(cards.size())))];
    _log.back() += " (dragged onto " + other.Name() + ")";
    return _player.Drag(target.place, other.place);
  }
  _player.TapAt(target.place);
  if (manner < 4) {
    _log.back() += " (twice)";
    _player.TapAt(target.place);
  }
  if (manner == 4) GoAway();
}

// As by the home button: nothing goes on meanwhile.
void RandomPlayer::GoAway() {
  _log.push_back("(went away and came back)");
  const auto device = Clients::Current().device;
  device->SetForeground(false);
  device->SetForeground(true);
}

// ---- watching

void RandomPlayer::Wait(double seconds) {
  _application.Step(seconds, kFrame);
  _seconds += seconds;
  CheckMoney();
  const bool isPlaying = RunningTable::IsRoundRunning();
  if (isPlaying && !_wasPlaying) {
    ++_rounds;
    _taps = 0;
    _seconds = 0;
    _log.push_back("---- round " + std::to_string(_rounds) + " with " + User().BankRoll().ToText());
  }
  if (!isPlaying && !_wasPlaying) CheckEmptyTable();
  _wasPlaying = isPlaying;
  if (_taps > kPatience) _trouble = "No round began in " + std::to_string(_taps) + " taps";
  if (_seconds > kLongestRound) _trouble = "No round began in " + std::to_string(_seconds) + " seconds";
}

// Between two rounds nothing is left to be credited to a player who goes.
void RandomPlayer::CheckEmptyTable() {
  const auto* server = World::Scene()->Get<BaseGameServer>();
  const Decimal credit = server ? server->CreditIfLeft() : 0;
  if (credit != 0) _trouble = "Whoever leaves the empty table gets " + credit.ToText();
}

Decimal RandomPlayer::NotBooked() {
  const BaseGameServer::Books& books = BaseGameServer::GetBooks();
  return User().BankRoll() - books.pays + books.stakes - books.outside;
}

void RandomPlayer::CheckMoney() {
  const Decimal surplus = NotBooked() - _notBooked;
  if (surplus != 0) _trouble = "The bankroll has " + surplus.ToText() + " more than the books say";
  if (User().BankRoll() < 0) _trouble = "The bankroll is " + User().BankRoll().ToText();
}
