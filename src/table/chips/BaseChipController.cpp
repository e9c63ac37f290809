#include "table/chips/BaseChipController.h"

#include "app/sound/SoundManager.h"
#include "engine/base/Random.h"
#include "engine/scene/Tween.h"
#include "table/chips/ChipSpriteHolder.h"
#include "values/GameSetting.h"

static constexpr float kChipScale = 76 / 108.0f;  // on the table, of the picture's size
static constexpr Vec2 kPark{999, 999};            // off the screen
// Won chips look out from behind the bet: above a small one, at the left of a large one, which may have a panel or a
// name above.
static constexpr Vec2 kBesideBet{-20, 40}, kBesideLargeBet{-58, 12};
static constexpr float kLarge = 1.1f;
static constexpr size_t kMany = 24;  // so many chips no longer leave one by one

// Stacks in small rings are flat, so that none reaches its neighbour.
Vec3 BaseChipController::InStack(const Place& pos, size_t index) {
  const float height = pos.scale < 1 ? 3 : pos.scale < 1.2f ? 5 : 6;
  return pos.at + Vec2{0, height * static_cast<float>(index)};
}

std::vector<Place> BaseChipController::WinRows(Vec2 front, int columns, int rows, Vec2 step) {
  std::vector<Place> places;
  for (int i = 0; i < columns * rows; ++i) {
    places.emplace_back(front.x + step.x * static_cast<float>(i % columns),
                        front.y + step.y * static_cast<float>(i / columns));
  }
  return places;
}

std::vector<Place> BaseChipController::WinRows() {
  return WinRows(Vec2{569, -428} + AtEdge::Shift({1, 0}), 5, 3);
}

// ---- spots

ChipSpot* BaseChipController::AddSpot(SpotView* view, ChipSpot::Kind kind) {
  return _ownSpots.emplace_back(std::make_unique<ChipSpot>(this, view, kind)).get();
}

bool BaseChipController::HasChipWithin(const SpotView::Box& box) const {
  return std::ranges::any_of(_listChip, [&](const ChipItem* chip) {
    const Vec3 at = chip->Owner()->Position();
    return chip->Owner()->ActiveSelf() && std::abs(at.x - box.middle.x) < box.size.x / 2 &&
           std::abs(at.y - box.middle.y) < box.size.y / 2;
  });
}

void BaseChipController::Update() {
  for (ChipSpot* spot : _listSpot) spot->ShowReturnWhenEmpty();
  const std::array<Vec2, 2> edges = {AtEdge::Shift({-1, -1}), AtEdge::Shift({1, 1})};
  if (std::exchange(_edges, edges) == edges) return;
  for (ChipSpot* spot : _listSpot) {
    const Vec2 way = spot->At().at - spot->_here;
    if (way == Vec2{}) continue;
    spot->_here = spot->At().at;
    for (const ChipRef& chip : spot->list) {
      if (chip) chip->Owner()->SetPosition(chip->Owner()->Position() + Vec3(way));
    }
  }
}

// ---- the pool

std::span<const Decimal> BaseChipController::Values() const {
  return ChipSpriteHolder::GetListBetAmount();
}

ChipRef BaseChipController::GetChip(const Decimal& money, const std::string& picture) {
  auto found = std::find_if(_listChip.begin(), _listChip.end(),
                            [](const ChipItem* chip) { return !chip->Owner()->ActiveSelf(); });
  if (found == _listChip.end()) found = _listChip.insert(found, Owner()->AddChild("chip")->Add<ChipItem>());
  Object* object = (*found)->Owner();
  Tween::KillAll(object);
  object->SetPosition(kPark);
  object->SetScale(kChipScale);
  object->SetAlpha(1);
  object->SetActive(true);
  (*found)->UpdateChip(money, picture);
  return ChipRef(*found);
}

ChipList BaseChipController::GetListChipFromMoney(const Decimal& money) {
  ChipList listChip;
  for (const Decimal& value : ChipSpriteHolder::Split(money, Values(), MAX_CHIP_PER_POS)) {
    listChip.push_back(GetChip(value, ChipSpriteHolder::GetChipSprite(value)));
  }
  return listChip;
}

ChipList BaseChipController::NewStack(const Decimal& money) {
  ChipList stack = GetListChipFromMoney(money);
  std::ranges::reverse(stack);
  for (const ChipRef& chip : stack) chip->ShowShadow(chip == stack.front());
  return stack;
}

void BaseChipController::Reset() {
  for (ChipItem* chip : _listChip) ChipRef(chip).Free();
  for (ChipSpot* spot : _listSpot) spot->Reset();
}

size_t BaseChipController::CountShown() const {
  return static_cast<size_t>(std::count_if(_listChip.begin(), _listChip.end(),
                                           [](const ChipItem* chip) { return chip->Owner()->ActiveSelf(); }));
}

BaseChipController::Spots BaseChipController::SideBets() const {
  Spots spots;
  std::copy_if(_listSpot.begin(), _listSpot.end(), std::back_inserter(spots),
               [](const ChipSpot* spot) { return spot->kind == ChipSpot::SideBet; });
  return spots;
}

ChipList BaseChipController::TakeAllExcept(const Spots& except) {
  for (ChipSpot* spot : _listSpot) {
    if (std::ranges::find(except, spot) == except.end()) spot->Leave();
  }
  std::vector<const ChipItem*> stay;
  for (const ChipSpot* spot : except) {
    for (const ChipRef& chip : spot->list) stay.push_back(chip.Get());
  }
  ChipList taken;
  for (ChipItem* chip : _listChip) {
    const bool stays = std::find(stay.begin(), stay.end(), chip) != stay.end();
    if (chip->Owner()->ActiveSelf() && !stays) taken.emplace_back(chip);
  }
  return taken;
}

// ---- stacks

void BaseChipController::PutAt(const ChipList& listChip, const Place& pos) {
  for (const ChipRef& chip : listChip) {
    if (chip) chip->Owner()->SetPosition(pos.at);
  }
}

// The lowest chip is drawn first, and the whole stack behind what lies there already: that is nearer to the player.
static void PutBehind(const ChipList& listChip) {
  for (auto chip = listChip.rbegin(); chip != listChip.rend(); ++chip) {
    if (*chip) (*chip)->Owner()->SetAsFirstSibling();
  }
}

static void PutInFront(const ChipList& listChip) {
  for (const ChipRef& chip : listChip) {
    if (chip) chip->Owner()->SetAsLastSibling();
  }
}

static void LayChip(const ChipRef& chip, Vec3 at, float scale) {
  chip->Owner()->SetPosition(at);
  chip->Owner()->SetScale(kChipScale * scale);
}

Task BaseChipController::Fly(ChipList listChip, Place pos, Pace pace, size_t below) {
  co_await Seconds(pace.before);
  below == 0 ? PutBehind(listChip) : PutInFront(listChip);
  for (size_t i = 0; i < listChip.size(); ++i) {
    if (listChip[i]) {
      PlayChipMoveSound();
      Object* chip = listChip[i]->Owner();
      Tween::Move(chip, InStack(pos, std::min(below + i, MAX_CHIP_PER_POS)), _timeChipMove * _speed);
      Tween::Scale(chip, kChipScale * pos.scale, _timeChipMove * _speed);
    }
    co_await Seconds(pace.gap * _speed);
  }
  co_await Seconds((_timeChipMove - pace.early) * _speed);
}

Task BaseChipController::FlyFrom(Place startPos, ChipList listChip, Place pos, Call callback, float delay) {
  if (delay > 0) co_await Seconds(delay * _speed);
  PutAt(listChip, startPos);
  co_await Fly(listChip, pos, kCalm);
  if (callback) callback();
}

Task BaseChipController::FlyAndFree(ChipList listChip, Place pos) {
  co_await Fly(listChip, pos, kCalm);
  Free(listChip);
}

Task BaseChipController::AnimMoveChip(ChipList listChip, Place pos, Call callback) {
  co_await Fly(listChip, pos, kCalm);
  if (callback) callback();
}

void BaseChipController::Lay(const ChipList& listChip, const Place& pos) {
  for (size_t i = 0; i < listChip.size(); ++i) LayChip(listChip[i], InStack(pos, i), pos.scale);
  PutBehind(listChip);
}

Task BaseChipController::LayOneByOne(ChipList listChip, Place pos) {
  co_await NextFrame();
  PutBehind(listChip);
  for (size_t i = 0; i < listChip.size(); ++i) {
    if (listChip[i]) LayChip(listChip[i], InStack(pos, i), pos.scale);
    co_await Seconds(0.07f * _speed);
  }
}

ChipList BaseChipController::AddChip(const Place& startPos, const Place& pos, const Decimal& money, Call callback,
                                     float delay) {
  const ChipList listChip = NewStack(money);
  Run(FlyFrom(startPos, listChip, pos, std::move(callback), delay));
  return listChip;
}

ChipList BaseChipController::AddChipWin(const Decimal& winMoney, const Place& pos, bool isInRow) {
  const Vec2 beside = pos.at + (pos.scale > kLarge && !isInRow ? kBesideLargeBet : kBesideBet);
  return AddChip(places.dealerPos, {beside.x, beside.y, pos.scale}, winMoney);
}

// ---- the jackpot

void BaseChipController::BetJackPot() {
  const ChipList listChip = NewStack(GameSetting::JackpotBetMoney);
  PutAt(listChip, places.startPos);
  Run(FlyAndFree(listChip, places.jackPot));
}

namespace {
struct JackPotShow {
  float share;     // of the places that are filled; 0 lets the amount decide
  float interval;  // seconds between two stacks
};
constexpr JackPotShow kGrand{0, GameSetting::WinJackpotChipInterval};
const std::map<PokerJackpotType, JackPotShow> kPokerShows = {
    {PokerJackpotType::Flush, {0.06f, 0.2f}},       {PokerJackpotType::FullHouse, {0.075f, 0.18f}},
    {PokerJackpotType::FourOfKind, {0.08f, 0.17f}}, {PokerJackpotType::StraightFlush, {0.12f, 0.16f}},
    {PokerJackpotType::RoyalFlush, kGrand},         {PokerJackpotType::SuperRoyal, kGrand}};
const std::map<BlackjackJackPot, JackPotShow> kBlackjackShows = {
    {BlackjackJackPot::TWO_UNSUITED_A, {0.06f, 0.2f}},     {BlackjackJackPot::TWO_SUITED_A, {0.075f, 0.18f}},
    {BlackjackJackPot::THREE_A_DIFF_SUIT, {0.08f, 0.17f}}, {BlackjackJackPot::FOUR_A_DIFF_SUIT, {0.12f, 0.16f}},
    {BlackjackJackPot::THREE_A_SAME_SUIT, {0.2f, 0.15f}},  {BlackjackJackPot::FOUR_RED_BLACK_A, kGrand}};
}  // namespace

Task BaseChipController::AddChipJackPot(PokerJackpotType type, Decimal money) {
  const auto show = kPokerShows.find(type);
  if (show != kPokerShows.end()) co_await DropJackPot(show->second.share, show->second.interval, money);
}

Task BaseChipController::AddChipJackPot(BlackjackJackPot type, Decimal money) {
  const auto show = kBlackjackShows.find(type);
  if (show != kBlackjackShows.end()) co_await DropJackPot(show->second.share, show->second.interval, money);
}

Task BaseChipController::DropJackPot(float share, float interval, Decimal money) {
  if (share == 0) share = std::min(money.ToFloat() / 1'000'000 * 0.8f + 0.2f, 1.0f);
  if (places.wins.empty()) co_return;
  const auto count = std::max<size_t>(1, static_cast<size_t>(share * static_cast<float>(places.wins.size())));
  const Decimal perPos = (money / count).Truncate();
  _listChipJackPot.clear();
  for (size_t i = 0; i < count; ++i) {
    const ChipList stack = AddChip(places.jackPot, places.wins[i], perPos);
    _listChipJackPot.insert(_listChipJackPot.end(), stack.begin(), stack.end());
    co_await Seconds(interval * _speed);
  }
}

Task BaseChipController::MoveJackpotChip(float time) {
  const size_t count = _listChipJackPot.size();
  const float extra = MoveListChipToUser(_listChipJackPot, true, time);
  const float leaving = count < kMany ? static_cast<float>(count) * _timeChipMove / 5 : time + extra;
  co_await Seconds((leaving + 2 * _timeChipMove) * _speed);
}

// ---- chips leave

float BaseChipController::MoveListChipToUser(const ChipList& listChip, bool isWinChip, float time, Call callback) {
  const ChipList taken = Take(listChip);
  const float extra = time == 1 ? static_cast<float>(taken.size() / 30) * 0.1f : 0;
  const Stream stream{places.startPos, (time + extra) * _speed, _timeChipMove, 2, isWinChip};
  Run(taken.size() < kMany ? MoveOneByOne(taken, stream.to, isWinChip, std::move(callback))
                           : MoveInStream(taken, stream, std::move(callback)));
  return extra;
}

void BaseChipController::MoveListChipToDealer(const ChipList& listChip, float time, Call callback) {
  const ChipList taken = Take(listChip);
  const Stream stream{places.dealerPos, time * _speed, _timeChipMove, 1, false};
  Run(taken.size() < kMany ? MoveOneByOne(taken, stream.to, false, std::move(callback))
                           : MoveInStream(taken, stream, std::move(callback)));
}

void BaseChipController::MoveAllChipToUser(bool isWinChip, const Spots& except) {
  const bool isMany = CountShown() >= kMany;
  const Stream stream{places.startPos, 1, 2 * _timeChipMove, 1, isWinChip, false};
  const ChipList taken = TakeAllExcept(except);
  Run(isMany ? MoveInStream(taken, stream, {}) : MoveOneByOne(taken, stream.to, isWinChip, {}));
}

void BaseChipController::MoveAllChipToDealer(const Spots& except) {
  const Stream stream{places.dealerPos, 1, 2 * _timeChipMove, 0, false, false};
  const ChipList taken = TakeAllExcept(except);
  Run(taken.size() < kMany ? MoveOneByOne(taken, stream.to, false, {}) : MoveInStream(taken, stream, {}));
}

Decimal BaseChipController::LoseMainBets() {
  Decimal lost;
  for (ChipSpot* spot : _listSpot) {
    if (spot->kind != ChipSpot::Main || spot->total <= 0) continue;
    lost += spot->total;
    spot->Settle(0);
  }
  MoveAllChipToDealerExceptSideBetChip();
  return lost;
}

void BaseChipController::MoveChipsToTargetPos(const ChipList& listChip, const Place& pos, bool isChipWin) {
  const ChipList taken = Take(listChip);
  const float seconds = std::min(0.1f * static_cast<float>(taken.size()), 3.5f) * _speed;
  const Stream stream{pos, seconds, _timeChipMove, 3, isChipWin, true, true};
  Run(taken.size() > 5 ? MoveInStream(taken, stream, {}) : MoveTogether(taken, stream));
}

Task BaseChipController::MoveOneByOne(ChipList listChip, Place to, bool isWin, Call callback) {
  for (auto chip = listChip.rbegin(); chip != listChip.rend(); ++chip) {
    if (!*chip) continue;
    Tween::Move((*chip)->Owner(), to.at, 2 * _timeChipMove * _speed).Then([this, landed = *chip, isWin] {
      landed.Free();
      if (isWin) PlayCashSound();
    });
    co_await Seconds(_timeChipMove * _speed / 5);
    PlayChipMoveSound();
  }
  if (callback) callback();
}

Task BaseChipController::MoveInStream(ChipList listChip, Stream stream, Call callback) {
  const size_t lowest = stream.leavesLowest ? 1 : 0;
  const double end = World::GameTime() + stream.seconds;
  if (stream.leavesLowest && listChip[0]) {
    const float fade = std::min(stream.seconds, _timeChipMove);
    Tween::Fade(listChip[0]->Owner(), 0, fade).Delay(stream.seconds - fade);
  }
  for (size_t here = listChip.size();;) {
    const float left = std::max(0.0f, static_cast<float>(end - World::GameTime()));
    const float stay = static_cast<float>(listChip.size() - 1) * left / stream.seconds;
    while (here > lowest && stay < static_cast<float>(here - lowest)) Send(listChip, --here, stream, left);
    if (left <= 0) break;
    co_await NextFrame();
  }
  if (stream.endsTogether) Free(listChip);
  if (callback) callback();
}

Task BaseChipController::MoveTogether(ChipList listChip, Stream stream) {
  for (size_t i = 0; i < listChip.size(); ++i) Send(listChip, i, stream, stream.seconds);
  co_await Seconds(stream.seconds);
  Free(listChip);
}

// `left`: the seconds until the stream ends. A chip that would still be in the air then fades out on its way.
void BaseChipController::Send(const ChipList& listChip, size_t index, const Stream& stream, float left) {
  const ChipRef chip = listChip[index];
  if (!chip) return;
  const bool isHeard = stream.sounds && index % static_cast<size_t>(stream.sounds) == 0;
  const float flight = stream.flight * _speed;
  if (isHeard) PlayChipMoveSound();
  Tween::Move(chip->Owner(), stream.to.at, flight).Then([this, chip, isCash = isHeard && stream.isWin, stream] {
    if (isCash) PlayCashSound();
    if (!stream.endsTogether) chip.Free();
  });
  if (stream.endsTogether && left < flight) Tween::Fade(chip->Owner(), 0, left);
}

// ---- sounds: many chips at once don't make as many sounds

void BaseChipController::PlayChipMoveSound() {
  if (World::RealTime() - _lastTimePlayChipMove <= 0.2f - Random::Aside().Range(0.0f, 0.4f)) return;
  SoundManager::GetInstance()->PlayChipMove();
  _lastTimePlayChipMove = World::RealTime();
}

void BaseChipController::PlayCashSound() {
  if (World::RealTime() - _lastTimePlayCashSound <= 0.07f - Random::Aside().Range(0.0f, 0.3f)) return;
  SoundManager::PlayCashSound();
  _lastTimePlayCashSound = World::RealTime();
}
