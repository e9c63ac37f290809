#include "games/house/shared/BetBoard.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "engine/scene/Tween.h"
#include "table/chips/BaseChipController.h"
#include "table/chips/SicboChipBetPanel.h"
#include "table/rules/BaseGameServer.h"
#include "table/scene/BaseGameScene.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/TableFrame.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr float kChipSize = 76;  // across one at the scale of 1
static constexpr Color kLost = Color::Hex(0x000000, 128);

BetBoard* BetBoard::Make(TableFrame* frame, Style style) {
  auto* board = frame->cloth->AddChild("board")->Add<BetBoard>();
  board->_style = std::move(style);
  board->_cloth = board->Owner();
  board->_sums = frame->sums;
  board->_chips = frame->chipView ? frame->chipView : frame->MakeChips<BaseChipController>();
  board->_buttons = frame->buttons;
  board->_picker = static_cast<SicboChipBetPanel*>(frame->picker);
  board->MakeButtons();
  return board;
}

static Object* FrameOf(const Button* button) {
  constexpr Vec2 kAround{14, 14};
  Image* frame = Build::Picture(button->Owner(), "table/cell-light", {}, button->Owner()->Size() + kAround);
  frame->SetColor(kGold);
  frame->Owner()->SetActive(false);
  return frame->Owner();
}

void BetBoard::MakeButtons() {
  const auto button = [this](const char* caption, float x, float width, const char* color, void (BetBoard::*tapped)()) {
    return _buttons->AddButton(caption, {{x, -458}, {width, 112}}, color, [this, tapped] { (this->*tapped)(); });
  };
  _clear = button("CLEAR", -834, 212, "grey", &BetBoard::OnClear);
  _clearFrame = FrameOf(_clear);
  if (_style.hasDoubleMode) {
    _double = button("x2", 206, 150, "grey", &BetBoard::OnDouble);
    _doubleFrame = FrameOf(_double);
  }
  _doubleAll = button(_style.hasDoubleMode ? "x2 ALL" : "x2", 388, 190, "grey", &BetBoard::OnDoubleAll);
  _lastBet = button("LAST BET", 590, 196, "blue", &BetBoard::OnLastBet);
  _deal = button(_style.deal.c_str(), 818, 236, "green", &BetBoard::OnDeal);
}

Object* BetBoard::AddField(const Field& field) {
  const size_t index = _fields.size();
  Object* cell = Build::Picture(_cloth, "table/cell", field.at, field.size)->Owner();
  cell->name = "field " + std::to_string(index);
  Object* content = Build::Group(cell);
  Made made{.light = Build::Picture(cell, "table/cell-light", {}, field.size),
            .shade = Build::Picture(cell, "table/cell-shade", {}, field.size)};
  made.light->Owner()->SetActive(false);
  made.shade->SetColor(kLost);
  made.shade->Owner()->SetActive(false);
  Build::MakeButton(cell, [this, index] { OnField(index); });

  const Vec2 chips = field.at + field.chips;
  made.spot = std::make_unique<ChipSpot>(_chips, Place{chips.x, chips.y, field.chip / kChipSize}, ChipSpot::SideBet);
  made.plate = Build::Plate(_sums, field.at + field.sum, {96, 40}, "ui/label");
  made.plate->Owner()->SetActive(false);
  made.sum = Build::Text(made.plate->Owner(), "", {0, 1}, 31);
  made.sum->SetHeavy(true);
  made.sumAt = field.at + field.sum;
  made.right = field.at.x + field.size.x / 2;
  made.remove = Build::Picture(_sums, "table/remove", chips, {58, 58})->Owner();
  made.remove->SetActive(false);
  for (const Vec2 win : field.wins)
    made.wins.push_back({field.at.x + win.x, field.at.y + win.y, field.chip / kChipSize});
  _fields.push_back(std::move(made));
  return content;
}

void BetBoard::SetPay(size_t field, Object* pay) {
  _fields[field].pay = pay;
}

// ---- the stakes

std::vector<Decimal> BetBoard::Stakes() const {
  std::vector<Decimal> stakes;
  for (const Made& field : _fields) stakes.push_back(field.stake);
  return stakes;
}

Decimal BetBoard::Total() const {
  Decimal total;
  for (const Made& field : _fields) total += field.stake;
  return total;
}

size_t BetBoard::CountStakes() const {
  return static_cast<size_t>(std::ranges::count_if(_fields, [](const Made& field) { return field.stake > 0; }));
}

bool BetBoard::Covers(const Decimal& more) const {
  const Decimal needed = Total() + more + BaseGameScene::Instance()->JackpotStake();
  if (BaseGameServer::CanCover(needed)) return true;
  DialogManager::ShowNotEnoughMoney(needed);
  return false;
}

void BetBoard::Put(size_t field, const Decimal& money) {
  Made& made = _fields[field];
  made.stake += money;
  made.spot->Add(money, made.stake);
  ShowSum(field, made.stake);
  Show(field, _mode == Mode::Double ? Look::Doubled : Look::Staked);
}

void BetBoard::Remove(size_t field) {
  Made& made = _fields[field];
  made.stake = 0;
  made.spot->Clear();
  made.remove->SetActive(false);
  ShowSum(field, 0);
  Show(field, Look::Plain);
}

// ---- what the player does

void BetBoard::OnField(size_t field) {
  Open();  // while the table still brings up its displays
  if (!_isOpen) return;
  const Decimal stake = _fields[field].stake;
  if (_mode == Mode::Delete) {
    if (stake > 0) Remove(field);
    if (CountStakes() == 0) SetMode(Mode::None);
    return Refresh();
  }
  const bool isDoubled = _mode == Mode::Double && stake > 0;
  const Decimal money = isDoubled ? stake : _picker->GetCurrentSelectedChipBetMoney();
  if (!Covers(money)) return;
  Put(field, money);
  Refresh();
}

void BetBoard::OnClear() {
  if (_mode != Mode::Delete && CountStakes() > 1) return SetMode(Mode::Delete);
  if (_mode == Mode::Delete) return SetMode(Mode::None);
  for (size_t i = 0; i < _fields.size(); ++i) {
    if (_fields[i].stake > 0) Remove(i);
  }
  SetMode(Mode::None);
  Refresh();
}

void BetBoard::OnDouble() {
  if (CountStakes() == 0) return OnLastBet();
  if (CountStakes() == 1) {
    SetMode(Mode::None);  // no more taking back
    return OnDoubleAll();
  }
  SetMode(_mode == Mode::Double ? Mode::None : Mode::Double);
}

void BetBoard::OnDoubleAll() {
  if (!Covers(Total())) return;
  for (size_t i = 0; i < _fields.size(); ++i) {
    if (_fields[i].stake > 0) Put(i, _fields[i].stake);
  }
  Refresh();
}

void BetBoard::OnLastBet() {
  if (CountStakes() > 0) return;
  const std::vector<Decimal> last = LastBets();
  Decimal sum;
  for (const Decimal& bet : last) sum += bet;
  if (!Covers(sum)) return;
  for (size_t i = 0; i < last.size(); ++i) {
    if (last[i] > 0) Put(i, last[i]);
  }
  Refresh();
}

void BetBoard::OnDeal() {
  if (!_isOpen) return;
  if (CountStakes() == 0) {
    return DialogManager::Show("Please place your bet first!", GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG);
  }
  if (Covers(0) && !start()) Refresh();
}

void BetBoard::SetMode(Mode mode) {
  _mode = mode;
  _clearFrame->SetActive(mode == Mode::Delete);
  if (_doubleFrame) _doubleFrame->SetActive(mode == Mode::Double);
  for (size_t i = 0; i < _fields.size(); ++i) {
    if (_fields[i].stake <= 0) continue;
    _fields[i].remove->SetActive(mode == Mode::Delete);
    Show(i, mode == Mode::None ? Look::Staked : Look::Asked);
  }
}

// ---- the last bets

std::vector<Decimal> BetBoard::LastBets() const {
  std::vector<Decimal> bets;
  Decimal sum;
  for (size_t i = 0; i < _fields.size(); ++i) {
    bets.push_back(MyPlayerDataSaver::GetAmount(_style.lastBetKey + std::to_string(i), 0));
    sum += bets.back();
  }
  if (sum > 0 || UserController::GetInstance().HasBet()) return bets;
  std::vector<Decimal> first = _style.firstBets;
  first.resize(_fields.size());
  return first;
}

void BetBoard::SaveLastBets() const {
  for (size_t i = 0; i < _fields.size(); ++i)
    MyPlayerDataSaver::SetDecimal(_style.lastBetKey + std::to_string(i), _fields[i].stake);
  MyPlayerDataSaver::Save();
}

// ---- a round

void BetBoard::OnChip(const Decimal& chip) {
  if (!Covers(chip)) return;
  if (chip == chip.ToInt()) MyPlayerDataSaver::SetInt(PlayerPrefKey::SicboLastBet, chip.ToInt());  // larger don't fit
  _picker->HighlightItem(chip);
  SetMode(Mode::None);
}

void BetBoard::Open() {
  if (_isOpen || BaseGameScene::Instance()->IsGamePlaying()) return;
  _picker->InitLastBet();
  Begin();
}

void BetBoard::Begin() {
  _isOpen = true;
  SetMode(Mode::None);
  for (size_t i = 0; i < _fields.size(); ++i) {
    _fields[i].stake = 0;
    _fields[i].spot->Reset();
    ShowSum(i, 0);
    Show(i, Look::Plain);
  }
  BaseGameScene::Instance()->ShowChipPicker();
  Refresh();
}

void BetBoard::Close() {
  SetMode(Mode::None);
  _isOpen = false;
  SaveLastBets();
  _buttons->HideAll();
}

// Narrow buttons have their sum on a line of its own.
static void PriceBelow(Button* button, const Decimal& price) {
  const std::string& name = button->Owner()->name;
  ButtonSets::Priced(button, price);
  if (price > 0) button->caption->SetText("<size=32>" + name + "\n" + Utility::ConvertSum(price) + "</size>");
}

void BetBoard::Refresh() {
  BaseGameScene::Instance()->UpdateBettingUI(false);
  const Decimal total = Total();
  Decimal last;
  for (const Decimal& bet : LastBets()) last += bet;
  PriceBelow(_doubleAll, total);
  PriceBelow(_lastBet, last);
  if (total > 0) {
    _buttons->Show({_clear, _double, _doubleAll, _deal}, {_lastBet});
  } else if (last > 0) {
    _buttons->Show({_lastBet}, {_clear, _double, _doubleAll, _deal});
  } else {
    _buttons->Show({}, {_lastBet, _clear, _double, _doubleAll, _deal});
  }
}

// ---- how fields look

void BetBoard::Show(size_t field, Look look) {
  static constexpr Color kLights[] = {kWhite, kCream, kGold, kGold, Color::Hex(0xffdf6b), Color::Hex(0x7fe8ff), kWhite};
  const Made& made = _fields[field];
  made.light->Owner()->SetActive(look != Look::Plain && look != Look::Lost);
  made.light->SetColor(kLights[static_cast<size_t>(look)]);
  made.shade->Owner()->SetActive(look == Look::Lost);
}

void BetBoard::ShowSum(size_t field, const Decimal& sum, bool isWon) {
  constexpr float kMargin = 36;
  const Made& made = _fields[field];
  made.plate->Owner()->SetActive(sum > 0);
  made.plate->SetPicture(isWon ? "ui/label-gold" : "ui/label");
  if (made.pay) made.pay->SetActive(sum <= 0);
  made.sum->SetText(Utility::ConvertToKM(sum));
  const float width = made.sum->TextSize().x + kMargin;
  Object* plate = made.plate->Owner();
  plate->SetSize({width, 40});
  plate->SetScale(1);
  plate->SetPosition({std::min(made.sumAt.x, made.right - width / 2), made.sumAt.y});
}

// The longer the odds, the larger the sum.
static float SizeOfWin(int factor) {
  static constexpr std::pair<int, float> kSizes[] = {{1, 1}, {2, 1.1f}, {5, 1.2f}, {20, 1.3f}};  // up to these odds
  const auto size = std::ranges::find_if(kSizes, [=](const auto& each) { return factor <= each.first; });
  return size == std::end(kSizes) ? 1.5f : size->second;
}

void BetBoard::Win(size_t field, int factor) {
  const Made& made = _fields[field];
  const Decimal stake = made.spot->total;
  const int stacks = std::min(factor, static_cast<int>(made.wins.size()));
  for (int i = 0; i < stacks; ++i) {
    const ChipList won = _chips->AddChip(_chips->places.dealerPos, made.wins[static_cast<size_t>(i)],
                                         stake * factor / stacks, {}, 0.06f * static_cast<float>(i));
    made.spot->list.insert(made.spot->list.end(), won.begin(), won.end());
  }
  ShowSum(field, stake * (factor + 1), true);
  if (!_style.doWinsGrow) return;
  // It grows to the right and upwards, to keep within its field.
  Object* plate = made.plate->Owner();
  const float size = SizeOfWin(factor);
  plate->SetPosition(plate->Position() + plate->Size() * ((size - 1) / 2));
  Tween::Scale(plate, size, 0.3f, Ease::OutBack);
}

void BetBoard::Lose(size_t field) {
  Made& made = _fields[field];
  made.stake = 0;
  _chips->Run(made.spot->MoveTo(false, false));
  ShowSum(field, 0);
}
