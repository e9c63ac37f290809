#include "table/slot/SlotMachineGameController.h"

#include "app/panels/DialogManager.h"
#include "app/show/Animation.h"
#include "app/show/MoneyRunAnimation.h"
#include "app/sound/SoundManager.h"
#include "app/texts/LongText.h"
#include "engine/base/Random.h"
#include "engine/scene/Delay.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "services/AdsManager.h"
#include "services/AnalManager.h"
#include "table/slot/SlotMachinePuller.h"
#include "table/slot/SlotMachineServer.h"
#include "table/slot/SlotMachineTickets.h"
#include "values/AudioName.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"

namespace {
using enum SlotMachineLineWinType;
using Item = SlotMachineRules::Item;

constexpr float kX = -62;  // the cabinet's middle
constexpr float kColumns[] = {-238, 0, 238};
constexpr Vec2 kWindow{706, 672}, kWindowAt{kX, -82};
constexpr size_t kLamps = 44;
constexpr float kSpinTime = 3.5f;  // its sound lasts as long

// The prizes, the highest first; one that can never come isn't among them.
struct Pay {
  SlotMachineLineWinType kind;
  Item item;
  int count;
};
constexpr Pay kPays[] = {
    {THREE_3_DIAMOND, Item::DIAMOND, 3},   {THREE_3_BELL, Item::BELL, 3},     {THREE_3_CLOVER, Item::CLOVER, 3},
    {THREE_3_MONEY, Item::MONEY, 3},       {THREE_3_SEVEN, Item::SEVEN, 3},   {THREE_3_STAR, Item::THREE_STAR, 3},
    {THREE_2_STAR, Item::TWO_STAR, 3},     {THREE_1_STAR, Item::ONE_STAR, 3}, {THREE_APPLE, Item::APPLE, 3},
    {ANY_THREE_STAR, Item::THREE_STAR, 1}, {TWO_APPLE, Item::APPLE, 2}};

Vec2 CellAt(int row, size_t reel) {
  return kWindowAt + Vec2{kColumns[reel], static_cast<float>(1 - row) * SlotMachineReel::kRow};
}

// Round the cabinet, clockwise from the upper left corner, which is round itself.
Vec2 LampAt(size_t number) {
  constexpr float kWide = 806, kHigh = 982;
  if (number == 0) return {kX - kWide / 2 + 13, kHigh / 2 - 13};
  float way = static_cast<float>(number) * 2 * (kWide + kHigh) / static_cast<float>(kLamps);
  const Vec2 corner{kX - kWide / 2, kHigh / 2};
  if (way < kWide) return corner + Vec2{way, 0};
  if ((way -= kWide) < kHigh) return corner + Vec2{kWide, -way};
  if ((way -= kHigh) < kWide) return corner + Vec2{kWide - way, -kHigh};
  return corner + Vec2{0, way - kWide - kHigh};
}
}  // namespace

static Ref<Object> machine;

void SlotMachineGameController::Show() {
  if (machine && machine->Active()) return;
  AnalManager::GetInstance().LogOpenSlotMachine();
  machine = Utility::CreateInstance([](Object* root) { root->Add<SlotMachineGameController>()->Layout(); }, true);
  Utility::AnimShow(machine.Get());
}

#ifdef DEVELOPER_BUILD
void SlotMachineGameController::ShowSpin(const Spin& spin) {
  Show();
  auto* controller = machine->Get<SlotMachineGameController>();
  if (!std::exchange(controller->_isSpinning, true)) controller->Run(controller->AnimSpin(spin));
}
#endif

// ---- the machine

void SlotMachineGameController::Layout() {
  // Opaque, so that the table behind needn't be drawn while the reels turn.
  Build::Mask(Owner())->Get<Image>()->SetColor(Color::Hex(0x040a08));
  Object* machine = Build::Group(Owner(), {}, "machine");
  Build::Picture(machine, "slot/room", {})->SetCoversScreen(true);
  LayoutPays(machine);
  LayoutCabinet(machine);
  _puller = SlotMachinePuller::Make(machine, [this] { OnClickSpin(); });
  _puller->SetActive(true);
  LayoutTickets(machine);
  Build::IconButton(
      machine, "icons/info", {772, 470}, [this] { OnClickRules(); }, 96);
  _close = Build::IconButton(
      machine, "icons/close", {882, 470}, [this] { OnClickHideSlot(); }, 96);
  Run(CountDown());
  _idleLight = Run(AnimLightIdle());
}

void SlotMachineGameController::LayoutPays(Object* machine) {
  Object* plate = Build::Plate(machine, {-725, 0}, {410, 1056}, "ui/panel")->Owner();
  Build::Heading(plate, "PAYS", {0, 478}, 40);
  float y = 396;
  for (const Pay& pay : kPays) {
    Image* row = Build::Plate(plate, {0, y}, {378, 78}, "ui/row");
    for (int i = 0; i < pay.count; ++i) {
      const Vec2 at{-142 + 62 * static_cast<float>(i), 0};
      Build::Picture(row->Owner(), SlotMachineReel::PictureOf(pay.item), at, {56, 56});
    }
    const int money = SlotMachineServer::kBet * SlotMachineRules::GetWinAwardFactorOfLine(pay.kind);
    Build::Text(row->Owner(), Utility::ConvertMoneyNormal(money), {172, 0}, 38, kGold, Align::Right)->SetHeavy(true);
    _pays.emplace_back(pay.kind, row);
    y -= 85;
  }
}

void SlotMachineGameController::LayoutCabinet(Object* machine) {
  Build::Picture(machine, "slot/cabinet", {kX, 0});
  Object* window = Build::Group(machine, kWindowAt, "window");
  window->SetSize(kWindow);
  window->SetClips(true);
  for (const float x : kColumns) {
    _reels.push_back(SlotMachineReel::Make(window, x));
    const auto any = [] { return static_cast<Item>(Random::Aside().Range(1, 9)); };
    _reels.back()->Show({any(), any(), any()});
  }
  Build::Picture(machine, "slot/glass", kWindowAt);
  Label* win = Build::Text(machine, "0", {kX, 362}, 60, kGold);
  win->SetHeavy(true);
  _moneyWinText = win->Owner()->Add<MoneyRunAnimation>(win);
  // Listed a quarter apart, so that neighbours in the list light up all around.
  for (size_t i = 0; i < kLamps; ++i) {
    _listLight.push_back(Build::Picture(machine, "slot/lamp-off", LampAt(i % 4 * 11 + i / 4), {62, 62}));
  }
  _arrows[0] = Build::Picture(machine, "slot/arrow", {-462, -82}, {62, 78})->Owner();
  _arrows[1] = Build::Picture(machine, "slot/arrow", {338, -82}, {62, 78})->Owner();
  _arrows[1]->SetScale({-1, 1, 1});
  _effects = Build::Group(machine, {}, "effects");
  Particles::Style style;
  style.life = 0.7f;
  _sparks = Build::Group(machine, {}, "sparks")->Add<Particles>(style);
}

void SlotMachineGameController::LayoutTickets(Object* machine) {
  Object* plate = Build::Plate(machine, {766, -346}, {364, 364}, "ui/panel")->Owner();
  Build::Picture(plate, "slot/ticket", {0, 66}, {344, 206});
  Build::Text(plate, "TICKETS", {0, 142}, 32, Color::Hex(0x7a1022))->SetHeavy(true);
  const auto digit = [plate](float x) {
    Label* label = Build::Text(plate, "0", {x, 50}, 104, kCream);
    label->SetHeavy(true);
    return label;
  };
  _spinLeftDigit = digit(-53);
  _spinRightDigit = digit(53);
  const std::string daily = std::to_string(GameSetting::SLOT_MACHINE_FREE_TICKET_DAILY);
  Build::Text(plate, daily + " free tickets in", {0, -80}, 32);
  _countdown = Build::Text(plate, "", {0, -132}, 50, kGold);
  _countdown->SetHeavy(true);
}

// The clock is asked every second, for the player may have changed it.
Task SlotMachineGameController::CountDown() {
  while (true) {
    SlotMachineTickets::CheckAndReward();
    UpdateSpinLeft();
    _countdown->SetText(SlotMachineTickets::CountdownText(SlotMachineTickets::GetTimeLeft()));
    co_await RealSeconds(1);
  }
}

void SlotMachineGameController::UpdateSpinLeft() {
  const int count = SlotMachineTickets::GetTicketCount();
  _spinLeftDigit->SetText(count < 10 ? "0" : std::to_string(count).substr(0, 1));
  _spinRightDigit->SetText(std::to_string(count % 10));
}

// ---- a spin

void SlotMachineGameController::OnClickSpin() {
  if (_isSpinning) return;
  const std::optional<Spin> spin = SlotMachineServer::RequestStartGame();
  if (!spin) return OfferTickets();
  _isSpinning = true;
  UpdateSpinLeft();
  Run(AnimSpin(*spin));
}

void SlotMachineGameController::OfferTickets() {
  const Ref<SlotMachineGameController> self = this;
  DialogManager::Show("Not enough tickets. Watch an ad to receive some?", 5, [self] {
    AdsManager::GetInstancce()->ForceShowInterstitialAds(AdsManager::AdProvider::AUTO);
    if (self) self->_puller->SetActive(false);
    // The tickets come even when the machine is closed meanwhile.
    ::After(World::Persistent(), 1, [self] {
      AnalManager::GetInstance().LogWatchAdsReceiveSpinSlotMachine();
      SlotMachineTickets::IncreaseTicket(GameSetting::SLOT_MACHINE_ADS_TICKET, false);
      if (!self) return;
      self->UpdateSpinLeft();
      self->_puller->SetActive(true);
      DialogManager::Show("You received 3 tickets!", 0, [self] {
        if (self) self->OnClickSpin();
      });
    });
  });
}

Task SlotMachineGameController::AnimSpin(Spin spin) {
  _moneyWinText->UpdateMoneyNoAnim(0);
  _effects->DestroyChildren();
  for (const auto& [kind, row] : _pays) row->SetPicture("ui/row");
  _puller->SetActive(false);
  _close->SetInteractable(false);
  _idleLight.Stop();
  Run(AnimLightSpin());
  for (size_t i = 0; i < _reels.size(); ++i) {
    _reels[i]->Turn(spin.reels[i], kSpinTime);
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::SLOT_MACHINE_SPIN);
    if (i != 1) Tween::Shake(_arrows[i / 2], 50, 25, kSpinTime).Delay(0.2f);
    co_await Seconds(i < 2 ? Random::Aside().Range(0.15f, 0.55f) : kSpinTime + 0.25f);
  }
  int total = 0;
  for (const SlotMachineRules::Line& line : spin.wins) {
    co_await AnimLineWin(spin, line);
    total += line.money;
    _moneyWinText->UpdateMoneyValue(total, true);
    Object* text = _moneyWinText->Owner();
    Tween::Scale(text, 1.6f, 0.5f, Ease::OutBack).Then([text] { Tween::Scale(text, 1, 0.3f); });
    co_await Seconds(0.9f);
  }
  if (total > 0) {
    AnalManager::GetInstance().LogSpinSlotMachine(total);
    Events::Send(MessengerDefine::OnChangeBankroll);
  }
  _isSpinning = false;
  _close->SetInteractable(true);
  _puller->SetActive(true);
}

// ---- a line that won

Task SlotMachineGameController::AnimLineWin(Spin spin, SlotMachineRules::Line line) {
  _effects->DestroyChildren();
  for (const auto& [kind, row] : _pays) row->SetPicture(kind == line.kind ? "ui/row-lit" : "ui/row");
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::SLOT_MACHINE_BLING);
  const int sparks = line.kind >= THREE_3_BELL     ? 40
                     : line.kind >= THREE_3_SEVEN  ? 24
                     : line.kind >= ANY_THREE_STAR ? 10
                                                   : 0;
  Vec2 cell;
  for (size_t reel = 0; reel < 3; ++reel) {
    const int row = SlotMachineRules::kLines[line.number][reel];
    cell = CellAt(row, reel);
    Object* lit = Build::Picture(_effects, "slot/cell-lit", cell)->Owner();
    const Item item = spin.reels[reel][static_cast<size_t>(row)];
    const float size = reel < 2 ? SlotMachineReel::kSymbol : 134;  // the last one leaves room for the sum
    Build::Picture(lit, SlotMachineReel::PictureOf(item), {0, reel < 2 ? 0 : 32.0f}, {size, size});
    lit->SetScale(0.8f);
    Tween::Scale(lit, 1, 0.25f, Ease::OutBack);
    _sparks->Owner()->SetPosition(cell);
    if (sparks > 0) _sparks->Emit(sparks);
    co_await Seconds(0.2f);
  }
  ShowWinMoney(cell, line.money);
}

// Below the last symbol.
void SlotMachineGameController::ShowWinMoney(Vec2 cell, int money) {
  Object* plate = Build::Plate(_effects, cell + Vec2{0, -70}, {200, 60}, "ui/label")->Owner();
  Label* label = Build::Text(plate, "+" + Utility::ConvertMoneyNormal(money), {}, 44, kGold);
  label->SetHeavy(true);
  plate->SetScale(0);
  Tween::Scale(plate, 1, 0.35f, Ease::OutBack);
}

// ---- lamps

void SlotMachineGameController::Light(size_t from, size_t count) {
  for (size_t i = 0; i < _listLight.size(); ++i) {
    const bool isOn = i >= from && i < from + count;
    _listLight[i]->SetPicture(isOn ? "slot/lamp-on" : "slot/lamp-off");
    _listLight[i]->Owner()->SetSize(isOn ? Vec2{100, 100} : Vec2{62, 62});
  }
}

Task SlotMachineGameController::AnimLightIdle() {
  for (bool isOn = false;; isOn = !isOn) {
    Light(0, isOn ? kLamps : 0);
    co_await Seconds(0.5f);
  }
}

// Four lamps chase round the cabinet and slow down with the reels.
Task SlotMachineGameController::AnimLightSpin() {
  constexpr float kFrame = 1 / 60.0f;
  float left = 4.15f, growth = 1, skip = 1, frames = 0;
  for (size_t lamp = 0; left > 0;) {
    frames += left > 3 ? 2 : 1;
    if (frames >= skip) {
      frames = 0;
      Light(lamp, 4);
      skip *= growth;
      lamp += left > 3 ? 2 : 1;
      if (lamp + 3 >= kLamps) lamp = 0;
      if (left < 2.5f) growth = 1.55f;
    }
    co_await Seconds(kFrame);
    left -= std::max(World::Delta(), kFrame);
  }
}

// ---- the way out

void SlotMachineGameController::OnClickHideSlot() {
  if (!_isSpinning) Utility::AnimHide(Owner(), [owner = Owner()] { owner->Destroy(); });
}

void SlotMachineGameController::OnClickRules() {
  Object* root = Utility::CreateInstance(
      [](Object* panel) {
        const auto close = [panel] { Utility::AnimHide(panel, [panel] { panel->Destroy(); }); };
        Build::Mask(panel, close);
        Object* plate = Build::Panel(panel, "SLOT MACHINE", {1200, 900}, close);
        LongText::Make(plate, {0, -38}, {1120, 740})->SetText(LongText::Read("slotmachine"));
      },
      true);
  Utility::AnimShow(root);
}
