#include "table/chips/ChipSpot.h"

#include "engine/scene/Tween.h"
#include "table/chips/BaseChipController.h"
#include "table/chips/ChipBetPanelController.h"
#include "values/MoneyText.h"

ChipSpot::ChipSpot(BaseChipController* table, const Place& place, Kind kind)
    : kind(kind), _table(table), _place(place) {
  _table->_listSpot.push_back(this);
}

ChipSpot::ChipSpot(BaseChipController* table, SpotView* view, Kind kind) : kind(kind), view(view), _table(table) {
  _table->_listSpot.push_back(this);
}

Place ChipSpot::At(int stack) const {
  return view ? view->Stack(stack) : _place;
}

void ChipSpot::ShowTotal() {
  _isLeaving = false;
  if (view) view->ShowSum(total);
}

static void Append(ChipList& list, const ChipList& more) {
  list.insert(list.end(), more.begin(), more.end());
}

// ---- while betting

void ChipSpot::Add(const Decimal& money, const Decimal& moneyAfter) {
  total = moneyAfter;
  _stacks = 1;
  _back.reset();
  ShowTotal();
  const ChipList added = _table->NewStack(money);
  for (const ChipRef& chip : added) {
    _table->PutAt({chip}, ChipBetPanelController::PlaceOf(chip->GetMoney(), _table->places.startPos));
  }
  std::erase_if(list, [](const ChipRef& chip) { return !chip; });
  const size_t below = list.size();
  Append(list, added);
  _table->Run(Land(added, below, moneyAfter));
}

// The chips that have landed, and all that came before them, become one stack. When they were taken away or belong to a
// later stack already, there's nothing left to do.
Task ChipSpot::Land(ChipList added, size_t below, Decimal moneyAfter) {
  co_await _table->Fly(added, At(), kind == Main ? BaseChipController::kBrisk : BaseChipController::kCalm, below);
  if (below == 0 || added.empty()) co_return;
  const auto last = std::find(list.begin(), list.end(), added.back());
  if (last == list.end() || !*last) co_return;
  Free({list.begin(), last + 1});
  list.erase(list.begin(), last + 1);
  const ChipList stack = _table->NewStack(moneyAfter);
  list.insert(list.begin(), stack.begin(), stack.end());
  if (kind == Main) {
    _table->Lay(stack, At());
  } else {
    co_await _table->LayOneByOne(stack, At());
  }
}

void ChipSpot::Clear() {
  total = 0;
  _stacks = 0;
  ShowTotal();
  _table->Run(_table->FlyAndFree(Take(std::exchange(list, {})), _table->places.startPos));
}

void ChipSpot::LandAtOnce() {
  if (total <= 0) return;
  Free(list);
  list = _table->NewStack(total);
  _table->Lay(list, At());
}

// ---- during a round

void ChipSpot::Bet(const Decimal& money, int stacks) {
  if (!view || view->Style().stacks == 1) return Add(money, total + money);
  _back.reset();
  _table->Run(AnimBet(money, stacks));
}

Task ChipSpot::AnimBet(Decimal money, int stacks) {
  constexpr float kGap = 0.12f;  // seconds, times the speed
  const SpotStyle& style = view->Style();
  _first = style.isOneBet && stacks == 1 ? style.stacks / 2 : 0;
  for (int i = 0; i < stacks; ++i) {
    AddStack(At(_first + _stacks++), money / stacks);
    total += money / stacks;
    ShowTotal();
    if (i + 1 < stacks) co_await Seconds(kGap * _table->_speed);
  }
}

void ChipSpot::Slide(Vec2 way) {
  constexpr float kSeconds = 0.3f;
  for (const ChipRef& chip : list) {
    if (chip) Tween::Move(chip->Owner(), chip->Owner()->Position() + Vec3(way), kSeconds * _table->_speed);
  }
  _here = At().at;
}

void ChipSpot::SetStyle(const SpotStyle& style) {
  const Vec2 from = At().at;
  view->SetStyle(style);
  Slide(At().at - from);
  const bool isGone = std::ranges::none_of(list, [](const ChipRef& chip) { return bool(chip); });
  _isLeaving || (_back && isGone) ? Leave() : ShowTotal();
}

void ChipSpot::TakeOver(ChipSpot* from) {
  list = std::exchange(from->list, {});
  total = std::exchange(from->total, Decimal());
  _stacks = std::exchange(from->_stacks, 0);
  from->ShowTotal();
  ShowTotal();
  Slide(At().at - from->At().at);
}

void ChipSpot::AddStack(const Place& pos, const Decimal& money, float delay) {
  Append(list, _table->AddChip(_table->places.startPos, pos, money, {}, delay));
}

void ChipSpot::AddWin(const Decimal& money) {
  if (list.empty()) {
    ShowTotal();  // what it brought is told when they leave
    return Append(list, _table->AddChip(_table->places.dealerPos, At(), money));
  }
  // Above a capsule stands the name of another bet.
  constexpr float kLower = 14;
  for (int i = 0; i < std::max(1, _stacks); ++i) {
    Place at = At(_first + i);
    const bool isInRow = view && view->Style().stacks > 1;
    if (isInRow) at.at.y -= kLower;
    Append(list, _table->AddChipWin(money / std::max(1, _stacks), at, isInRow));
  }
}

void ChipSpot::AddWin(const Decimal& money, const Place& pos) {
  Append(list, _table->AddChipWin(money, pos));
}

Task ChipSpot::AddWins(Decimal moneyPerPos, int count, std::vector<Place> listTrans, float gap) {
  for (int i = 0; i < std::min(count, static_cast<int>(listTrans.size())); ++i) {
    AddWin(moneyPerPos, listTrans[static_cast<size_t>(i)]);
    co_await Seconds(gap * _table->_speed);
  }
}

Task ChipSpot::AddChipWinSidebet(Decimal winMoney, Decimal betMoney, float longest) {
  if (betMoney <= 0) co_return;
  const std::vector<Place>& places = _table->places.wins;
  const int bets = (winMoney / betMoney).ToInt();
  const bool isWhole = winMoney == betMoney * bets;
  const int stacks = std::min(static_cast<int>(places.size()), isWhole ? bets : bets + 1);
  for (int i = 0; i < stacks; ++i) {
    const bool isLast = i + 1 == stacks;
    const Decimal stack = isLast ? winMoney : betMoney * (bets / stacks + (i < bets % stacks));
    Append(list, _table->AddChip(_table->places.dealerPos, places[static_cast<size_t>(i)], stack));
    winMoney -= stack;
    co_await Seconds(std::min(kBetweenWins, longest / static_cast<float>(stacks)) * _table->_speed);
  }
}

// ---- at the end

void ChipSpot::Settle(const Decimal& told, bool isWin) {
  _back = told;
  _isWin = isWin;
  const bool hasRoom = view && view->Style().isLine;  // beside its chips
  if (hasRoom || std::ranges::none_of(list, [](const ChipRef& chip) { return bool(chip); })) Leave();
}

void ChipSpot::Leave() {
  // A win may also come from a bet that the house has given.
  if (!view || (total <= 0 && _back.value_or(0) <= 0)) return;
  _isLeaving = _back.has_value();
  _isLeaving ? ShowReturnWhenEmpty() : view->ShowSum(0);
}

void ChipSpot::ShowReturnWhenEmpty() {
  if (!_isLeaving || (!view->Style().isLine && _table->HasChipWithin(view->Frame()))) return;
  _isLeaving = false;
  view->ShowReturn(*_back, _isWin);
}

void ChipSpot::Reset() {
  list.clear();
  total = 0;
  _stacks = 0;
  _back.reset();
  _isLeaving = false;
  if (view) view->Clear();
}

Task ChipSpot::MoveTo(bool isUser, bool isWinMoney) {
  Leave();
  if (!isUser) {
    _table->MoveListChipToDealer(list);
  } else if (const float extra = _table->MoveListChipToUser(list, isWinMoney); extra > 0) {
    co_await Seconds(extra * _table->_speed);
  }
}
