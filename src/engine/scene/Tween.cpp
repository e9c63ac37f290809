/*
 * Animates objects through one process-wide list of changes, each with a function that reads its
 * start values and one that writes the current ones. The public functions describe a change and
 * pass it to Begin, which takes its channels from older changes of the same object. Step then
 * moves the list on, writes the values and runs the callbacks. A Tween is just a number that is
 * looked up on each use, so it may outlive its change; one left without channels is swept at the
 * next Step.
 */
#include "engine/scene/Tween.h"

#include <algorithm>
#include <array>
#include <cstring>
#include <vector>

#include "engine/scene/Object.h"
#include "engine/scene/Ref.h"
#include "engine/scene/World.h"

namespace {

// What a tween writes. Two tweens of one object that share a bit would fight: the newer one wins it.
enum Channel : unsigned { X = 1, Y = 2, Z = 4, Size3 = 8, Turned = 16, Box = 32, Opacity = 64, Named = 128 };

using Values = std::array<float, 3>;

struct Change {
  long number;
  Ref<Object> object;
  unsigned channels;
  // Only the pointer is kept, so the text must live as long as the tween.
  const char* property;
  Ease ease;
  float seconds;
  std::function<Values(Object*)> read;  // the start values, when it begins
  std::function<void(Object*, const Values&, unsigned channels)> write;
  Values from{}, to{};
  std::function<Values(const Values& from, const Values& to, float share)> path = nullptr;  // other than a straight way
  float delay = 0, time = 0;
  int ways = 1;
  bool begun = false, realTime = false;
  std::vector<std::pair<long, unsigned>> taken = {};  // which channels it has taken from which tweens
  std::function<void()> then = nullptr;
};

auto& tweens = *new std::vector<Change>;
// Numbers grow and new tweens go to the end, so the list stays sorted by number. Step relies on
// that.
long lastNumber = 0;

// The pointer leads into the vector: adding or erasing a tween makes it invalid, so look it up
// again after calling foreign code.
Change* FindTween(long number) {
  const auto found =
      std::find_if(tweens.begin(), tweens.end(), [=](const Change& one) { return one.number == number; });
  return found == tweens.end() ? nullptr : &*found;
}

Values Mix(const Change& tween, float share) {
  if (tween.path) return tween.path(tween.from, tween.to, share);
  Values now;
  for (size_t i = 0; i < now.size(); ++i) now[i] = tween.from[i] + (tween.to[i] - tween.from[i]) * share;
  return now;
}

// Takes the channels of `tween` from all others, which may lose their last one by it.
void TakeChannels(Change& tween) {
  for (Change& other : tweens) {
    const unsigned shared = other.channels & tween.channels;
    if (!shared || other.number == tween.number || !(other.object == tween.object.Get())) continue;
    if (shared == Named && std::strcmp(other.property, tween.property) != 0) continue;
    // A MoveX (1) against a running Move (7) leaves the older one 6: it goes on with y and z.
    other.channels &= ~shared;
    tween.taken.emplace_back(other.number, shared);
  }
}

// Gives them back: `tween` waits, and only takes them when it begins.
void ReturnChannels(Change& tween) {
  // The exchange keeps a second Delay from giving back twice. A tween that lost its last channel
  // is found only until the next Step, so set a delay right after the start.
  for (const auto& [number, channels] : std::exchange(tween.taken, {})) {
    if (Change* other = FindTween(number)) other->channels |= channels;
  }
}

// Adds a tween that takes its channels from older ones, and ends it here when it takes no time.
long Begin(Change tween) {
  tween.number = ++lastNumber;
  TakeChannels(tween);
  // Such a tween never enters the list, so Then calls at once and Delay has no effect. Its
  // channels are taken first, lest an older tween write over the final value.
  if (tween.seconds <= 0) {
    if (Object* object = tween.object.Get()) {
      tween.from = tween.read(object);
      tween.write(object, Mix(tween, 1), tween.channels);
    }
    // Not lastNumber: the write may have called a setter that began further tweens.
    return tween.number;
  }
  tweens.push_back(std::move(tween));
  return lastNumber;
}

Values Three(Vec3 v) {
  return {v.x, v.y, v.z};
}

using Read = Values (*)(Object*);
using Write = std::function<void(Object*, const Values&, unsigned channels)>;

Change Changing(Object* object, unsigned channels, const Values& to, float seconds, Ease ease, Read read, Write write) {
  return {0, object, channels, "", ease, seconds, read, std::move(write), {}, to};
}

Change Moving(Object* object, unsigned channels, Vec3 to, float seconds, Ease ease) {
  // Starts from the present position and changes just the axes still owned, so a MoveX and a MoveY
  // can run side by side.
  const auto write = [](Object* o, const Values& v, unsigned written) {
    Vec3 place = o->Position();
    if (written & X) place.x = v[0];
    if (written & Y) place.y = v[1];
    if (written & Z) place.z = v[2];
    o->SetPosition(place);
  };
  return Changing(
      object, channels, Three(to), seconds, ease, [](Object* o) { return Three(o->Position()); }, write);
}

}  // namespace

Tween Tween::Move(Object* object, Vec3 to, float seconds, Ease ease) {
  return Tween(Begin(Moving(object, X | Y | Z, to, seconds, ease)));
}

Tween Tween::MoveX(Object* object, float to, float seconds, Ease ease) {
  return Tween(Begin(Moving(object, X, {to, 0}, seconds, ease)));
}

Tween Tween::MoveY(Object* object, float to, float seconds, Ease ease) {
  return Tween(Begin(Moving(object, Y, {0, to}, seconds, ease)));
}

Tween Tween::MoveWorld(Object* object, Vec2 to, float seconds, Ease ease) {
  const auto write = [](Object* o, const Values& v, unsigned) { o->SetWorldPosition(Vec2{v[0], v[1]}); };
  const auto read = [](Object* o) { return Three(o->WorldPosition()); };
  return Tween(Begin(Changing(object, X | Y, Three(to), seconds, ease, read, write)));
}

Tween Tween::Scale(Object* object, Vec3 to, float seconds, Ease ease) {
  const auto write = [](Object* o, const Values& v, unsigned) { o->SetScale(Vec3(v[0], v[1], v[2])); };
  const auto read = [](Object* o) { return Three(o->Scale()); };
  return Tween(Begin(Changing(object, Size3, Three(to), seconds, ease, read, write)));
}

Tween Tween::Scale(Object* object, float to, float seconds, Ease ease) {
  return Scale(object, Vec3(to, to, to), seconds, ease);
}

Tween Tween::Turn(Object* object, Vec3 degrees, float seconds, Ease ease) {
  const auto write = [](Object* o, const Values& v, unsigned) { o->SetRotation(Vec3(v[0], v[1], v[2])); };
  const auto read = [](Object* o) { return Three(o->Rotation()); };
  return Tween(Begin(Changing(object, Turned, Three(degrees), seconds, ease, read, write)));
}

Tween Tween::TurnShortest(Object* object, Vec3 degrees, float seconds, Ease ease) {
  const Vec3 now = object->Rotation();
  // The remainder lies between -180 and 180: from 350 to 10 it's 20, so the turn goes to 370, and
  // the path below sets 10 at the end.
  const auto nearest = [](float from, float to) { return from + std::remainder(to - from, 360.0f); };
  const Vec3 near(nearest(now.x, degrees.x), nearest(now.y, degrees.y), nearest(now.z, degrees.z));
  Tween tween = Turn(object, near, seconds, ease);
  // Nothing is found when the duration was 0 or less: Turn has then set the nearest angles
  // already, and the ones asked for replace them.
  if (Change* active = FindTween(tween._number)) {
    // The angles end as they were asked for, however many turns away.
    active->path = [degrees](const Values& from, const Values& to, float share) {
      if (share >= 1) return Three(degrees);
      return Values{from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share,
                    from[2] + (to[2] - from[2]) * share};
    };
  } else {
    object->SetRotation(degrees);
  }
  return tween;
}

Tween Tween::Resize(Object* object, Vec2 to, float seconds, Ease ease) {
  const auto write = [](Object* o, const Values& v, unsigned) { o->SetSize(Vec2{v[0], v[1]}); };
  const auto read = [](Object* o) { return Three(o->Size()); };
  return Tween(Begin(Changing(object, Box, Three(to), seconds, ease, read, write)));
}

Tween Tween::Fade(Object* object, float alpha, float seconds, Ease ease) {
  const auto write = [](Object* o, const Values& v, unsigned) { o->SetAlpha(v[0]); };
  const auto read = [](Object* o) { return Values{o->Alpha()}; };
  return Tween(Begin(Changing(object, Opacity, {alpha}, seconds, ease, read, write)));
}

Tween Tween::Jump(Object* object, float height, int jumps, float seconds) {
  // The path ignores the target. Only Y is claimed, so the object can move sideways as it jumps.
  Change tween = Moving(object, Y, object->Position(), seconds, Ease::Linear);
  // Each jump is a parabola that peaks at its middle: with height 10 and 2 jumps, a share of 0.25
  // gives an arc of 0.5 and so 10 * 4 * 0.5 * 0.5 = 10.
  tween.path = [=](const Values& from, const Values&, float share) {
    const float arc = std::fmod(share * static_cast<float>(jumps), 1.0f);
    return Values{from[0], from[1] + (share >= 1 ? 0 : height * 4 * arc * (1 - arc)), from[2]};
  };
  return Tween(Begin(std::move(tween)));
}

Tween Tween::Shake(Object* object, float degrees, int swings, float seconds) {
  Tween tween = Turn(object, object->Rotation(), seconds, Ease::Linear);
  if (Change* active = FindTween(tween._number)) {
    // The swings shrink as the share grows: 8 degrees, 2 swings and a share of 0.125 give a sine
    // of 1 and an offset of 8 * 0.875 = 7.
    active->path = [=](const Values& from, const Values&, float share) {
      const float swing = std::sin(share * static_cast<float>(swings) * 2 * static_cast<float>(M_PI));
      return Values{from[0], from[1], from[2] + (share >= 1 ? 0 : degrees * (1 - share) * swing)};
    };
  }
  return tween;
}

Tween Tween::Value(Object* object, const char* property, float from, float to, float seconds,
                   std::function<void(float)> set, Ease ease) {
  return Tween(Begin({0,
                      object,
                      Named,
                      property,
                      ease,
                      seconds,
                      [from](Object*) { return Values{from}; },
                      [set = std::move(set)](Object*, const Values& v, unsigned) { set(v[0]); },
                      {},
                      {to}}));
}

// A later call replaces an earlier one. Without a listed tween `call` runs right here, so it
// mustn't be empty.
Tween& Tween::Then(std::function<void()> call) {
  if (Change* tween = FindTween(_number)) {
    tween->then = std::move(call);
  } else {
    call();
  }
  return *this;
}

Tween& Tween::Delay(float seconds) {
  if (Change* tween = FindTween(_number)) {
    tween->delay = seconds;
    // Begin has already taken the channels, so without this the older tweens would stand still
    // during the wait. Advance takes them again when it's over.
    if (seconds > 0) ReturnChannels(*tween);
  }
  return *this;
}

Tween& Tween::PingPong(int times) {
  // Each way lasts the full duration: 2 goes there and back in twice the time.
  if (Change* tween = FindTween(_number)) tween->ways = times;
  return *this;
}

Tween& Tween::OnRealTime() {
  if (Change* tween = FindTween(_number)) tween->realTime = true;
  return *this;
}

bool Tween::Active() const {
  const Change* tween = FindTween(_number);
  return tween && tween->channels;
}

Until Tween::Done() const {
  // Captures a copy, as the handle is often a temporary. It holds a plain number, so the lambda is
  // trivially destructible, as Until demands.
  return Until([tween = *this] { return !tween.Active(); });
}

void Tween::KillAll(const Object* object) {
  std::erase_if(tweens, [object](const auto& one) { return one.object == object; });
}

Vec3 Tween::ScaleAhead(const Object* object) {
  // Older tweens come first, so while a delayed one waits, the target of the one still running is
  // returned.
  for (const Change& one : tweens) {
    if (one.object == object && one.channels & Size3) return {one.to[0], one.to[1], one.to[2]};
  }
  return object->Scale();
}

int Tween::Count() {
  return static_cast<int>(std::ranges::count_if(tweens, [](const Change& one) { return one.channels != 0; }));
}

bool Tween::AnyShown() {
  return std::any_of(tweens.begin(), tweens.end(),
                     [](const auto& one) { return one.channels && one.object && one.object->Active(); });
}

// Moves one tween on by a frame. True when it has come to its end.
static bool Advance(Change& tween, Object* object) {
  tween.time += tween.realTime ? World::RealDelta() : World::Delta();
  if (tween.time < tween.delay) return false;
  if (!tween.begun) {
    tween.begun = true;
    // Without a delay Begin has done this already. The start is read after the wait, so moves made
    // meanwhile count.
    if (tween.delay > 0) TakeChannels(tween);
    tween.from = tween.read(object);
  }
  // For a delay of 0.5, 2 seconds and 2 ways, a time of 3.5 gives 1.5: halfway through the second
  // way.
  const float whole = (tween.time - tween.delay) / tween.seconds;
  const bool over = whole >= static_cast<float>(tween.ways) - 1e-5f;
  // A late frame can bring 2.3 for 2 ways; the limit keeps to the last way, so an even number of
  // ways ends at the start value.
  const int way = std::min(static_cast<int>(whole), tween.ways - 1);
  const float share = over ? 1 : whole - static_cast<float>(way);
  const float eased = share >= 1 ? 1 : Eased(tween.ease, share);
  // Odd ways run from 1 to 0 and are eased afresh: OutQuad starts fast on the way back too.
  tween.write(object, Mix(tween, way % 2 == 0 ? eased : 1 - eased), tween.channels);
  return over;
}

void Tween::Step() {
  std::erase_if(tweens, [](const auto& one) { return !one.object || !one.channels; });
  // Setters and callbacks may add, replace or kill tweens, so the list is walked by number. Those made in this
  // frame have their first step in the next one.
  const long newest = lastNumber;
  long number = 0;
  const auto next = [&]() -> Change* {
    const auto found = std::find_if(tweens.begin(), tweens.end(), [&](const auto& one) { return one.number > number; });
    return found == tweens.end() || found->number > newest ? nullptr : &*found;
  };
  while (Change* tween = next()) {
    number = tween->number;
    if (!tween->channels) continue;
    Object* object = tween->object.Get();
    if (!object) continue;
    // A setter from outside may change the list under this very tween.
    if (tween->channels == Named) {
      // The copy keeps the setter alive while it runs, even if it kills its own tween.
      Change copy = *tween;
      const bool over = Advance(copy, object);
      tween = FindTween(number);
      if (!tween) continue;
      // Only the progress is copied back, so channels lost or a callback set meanwhile stay as
      // they are.
      tween->time = copy.time, tween->begun = copy.begun, tween->from = copy.from;
      if (!over) continue;
    } else if (!Advance(*tween, object)) {
      continue;
    }
    // Moved out, and the tween erased, before the call: the callback may grow the list, and it
    // finds this tween already inactive.
    const std::function<void()> then = std::move(tween->then);
    std::erase_if(tweens, [&](const auto& one) { return one.number == number; });
    if (then) then();
  }
}

float Eased(Ease ease, float x) {
  switch (ease) {
    case Ease::Linear:
      return x;
    case Ease::OutQuad:
      return 1 - (1 - x) * (1 - x);
    case Ease::OutCubic:
      return 1 - std::pow(1 - x, 3.0f);
    case Ease::OutQuart:
      return 1 - std::pow(1 - x, 4.0f);
    case Ease::OutBack:
      return 1 + 2.70158f * std::pow(x - 1, 3.0f) + 1.70158f * std::pow(x - 1, 2.0f);
    case Ease::InOutCirc:
      return x < 0.5f ? (1 - std::sqrt(1 - std::pow(2 * x, 2.0f))) / 2
                      : (std::sqrt(std::max(0.0f, 1 - std::pow(-2 * x + 2, 2.0f))) + 1) / 2;
    case Ease::InCirc:
      return 1 - std::sqrt(1 - x * x);
    case Ease::OutElastic:
      // The formula gives about 1.0005 at 1, so the ends are returned as they are.
      return x <= 0 || x >= 1
                 ? x
                 : std::pow(2.0f, -10 * x) * std::sin((x * 10 - 0.75f) * 2 * static_cast<float>(M_PI) / 3) + 1;
    case Ease::OutBounce: {
      // Four parabolas that meet at 1. The later three are shifted to their own lowest points and
      // dip to 0.75, 0.9375 and 0.984375.
      constexpr float n = 7.5625f, d = 2.75f;
      if (x < 1 / d) return n * x * x;
      if (x < 2 / d) return x -= 1.5f / d, n * x * x + 0.75f;
      if (x < 2.5f / d) return x -= 2.25f / d, n * x * x + 0.9375f;
      return x -= 2.625f / d, n * x * x + 0.984375f;
    }
  }
  return x;
}
