#include "table/chips/ChipBetPanelController.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "table/chips/ChipSpriteHolder.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"

namespace {
constexpr Vec2 kSize{830, 132};
constexpr float kStep = 112;  // from chip to chip
constexpr size_t kSeen = 7;   // at a time

// Where the row stands for a player with more than this: 0 shows the smallest chips, 1 the largest.
struct Scroll {
  int64_t money;
  float target;
};
constexpr Scroll kScrolls[] = {{GameSetting::OneTrillion, 1},     {50 * GameSetting::OneBillion, 0.73f},
                               {GameSetting::OneBillion, 0.626f}, {50 * GameSetting::OneMillion, 0.502f},
                               {GameSetting::OneMillion, 0.377f}, {50 * GameSetting::OneThousand, 0.251f},
                               {GameSetting::OneThousand, 0.126f}};

float ScrollTarget(const Decimal& money) {
  for (const Scroll& scroll : kScrolls) {
    if (money > scroll.money) return scroll.target;
  }
  return 0;
}
}  // namespace

void ChipBetPanelController::OnAdd() {
  Owner()->Add<AtEdge>(Vec2{-1, -1});
  Build::Plate(Owner(), {}, kSize, "ui/plate-picker");
  const std::span<const Decimal> amounts = ChipSpriteHolder::GetListBetAmount();
  _list = Build::List(Owner(), {}, {kSeen * kStep, kSize.y}, true);
  // The mark runs on a short rail in the middle, away from the round corners.
  Object* rail = Build::Group(Owner(), {0, -58});
  rail->SetScale({0.3f, 0.8f, 1});
  _list->mark->SetParent(rail, false);
  _list->mark->SetPosition({});
  _list->content->SetSize({kStep * static_cast<float>(amounts.size()), kSize.y});
  for (const Decimal& amount : amounts) {
    const float x = kStep * (static_cast<float>(_listChipBet.size()) + 0.5f);
    _listChipBet.push_back(MakeItem(Build::Group(_list->content, {x, 0})));
    _listChipBet.back()->SetItemBetAmount(amount);
  }
  Listen(MessengerDefine::ChipBetClick, [](const Decimal& value) { _lastClickedChipAmount = value; });
}

// ---- the intro

void ChipBetPanelController::InitListChipBet(const Decimal& userMoney) {
  UpdateChipBetAvailStatus(userMoney, true);
  Run(Intro());
}

Task ChipBetPanelController::Intro() {
  _list->content->SetTouchable(false);
  for (ChipBetItem* item : _listChipBet) item->Owner()->SetActive(false);
  co_await Seconds(0.1f);
  const float hidden = (1 - _list->Place()) * static_cast<float>(_listChipBet.size() - kSeen);
  for (size_t i = static_cast<size_t>(std::lround(hidden)); i < _listChipBet.size(); ++i) {
    _listChipBet[i]->Owner()->SetActive(true);
    _listChipBet[i]->SetAlpha(0.25f);
    _listChipBet[i]->UpdateAvailabilityStatus(_money);
    co_await Seconds(0.1f);
  }
  EndIntro();
}

void ChipBetPanelController::EndIntro() {
  for (ChipBetItem* item : _listChipBet) item->Owner()->SetActive(true);
  _list->content->SetTouchable(true);
}

void ChipBetPanelController::OnEnable() {
  _open = this;
}

// Hiding the picker ends its intro, which must not leave it without chips or deaf.
void ChipBetPanelController::OnDisable() {
  _open = nullptr;
  EndIntro();
}

// ---- on the table

Place ChipBetPanelController::PlaceOf(const Decimal& chip, const Place& otherwise) {
  if (!_open) return otherwise;
  const Object* window = _open->_list->Owner();
  for (const ChipBetItem* item : _open->_listChipBet) {
    const Vec2 place = item->Owner()->WorldPosition();
    const bool isSeen = std::abs(place.x - window->WorldPosition().x) < window->Size().x / 2;
    if (isSeen && item->ItemBetAmount() == chip) return {place.x, place.y};
  }
  return otherwise;
}

void ChipBetPanelController::Show() {
  if (Owner()->ActiveSelf()) return;
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, 0.12f);
  Owner()->SetActive(true);
}

void ChipBetPanelController::UpdateChipBetAvailStatus(const Decimal& userMoney, bool willScroll) {
  _money = userMoney;
  if (willScroll || _lastClickedChipAmount > userMoney) {
    const auto scroll = [this](float place) { _list->SetPlace(1 - place); };
    const auto ways = static_cast<float>(_listChipBet.size() - kSeen);
    float first = std::round(ScrollTarget(userMoney) * ways);  // only whole chips are seen
    if (const int chosen = Chosen(); chosen >= 0) {
      const int last = static_cast<int>(kSeen) - 1;
      first =
          std::clamp(first, static_cast<float>(std::max(0, chosen - last)), std::min(ways, static_cast<float>(chosen)));
    }
    const float target = first / ways;
    const float seconds = Owner()->Alpha() > 0 ? 0.45f : 0;
    Tween::Value(Owner(), "scroll", 1 - _list->Place(), target, seconds, scroll);
  }
  for (ChipBetItem* item : _listChipBet) item->UpdateAvailabilityStatus(userMoney);
}
