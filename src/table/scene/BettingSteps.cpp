#include "table/scene/BettingSteps.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "table/panels/BaseTrailController.h"
#include "table/scene/BaseGameScene.h"
#include "table/settings/BaseSettingPanel.h"

// ---- the bets

void BettingSteps::MakeButtons() {
  _clear = buttons->AddButton("CLEAR", ButtonPlace::Chips, "grey", [this] { OnClear(); });
  _lastBet = buttons->AddButton("LAST BET", ButtonPlace::Chips, "blue", [this] { OnLastBet(); });
  _ok = buttons->AddButton("OK", ButtonPlace::GoOn, "green", [this] { OnOK(); });
  _deal = buttons->AddButton("DEAL", ButtonPlace::GoOn, "green", [this] { OnDeal(); });
  _rebet = buttons->AddButton("REBET", manner.again, "gold", [this] { OnRebet(); });
}

static std::string Capitals(std::string text) {
  std::ranges::transform(text, text.begin(), [](unsigned char letter) { return std::toupper(letter); });
  return text;
}

BettingSteps::Bet& BettingSteps::Add(Bet bet) {
  if (_bets.empty()) MakeButtons();
  if (bet.times == 0) bet.times = static_cast<int>(bet.spots.size());
  if (bet.name.empty() && bet.spots.front()->view) bet.name = Capitals(bet.spots.front()->view->Style().name);
  if (!_bets.empty()) {
    bet.enter =
        buttons->AddButton(bet.price ? bet.name : bet.name + " BET", ButtonPlace::Chips, "blue", [this] { OnEnter(); });
    bet.skip = buttons->AddButton("NO " + bet.name, ButtonPlace::GoOn, "grey", [this] { OnNoBet(); });
  }
  _bets.push_back(std::move(bet));
  return _bets.back();
}

void BettingSteps::Rename(size_t bet, const std::string& name) {
  ButtonSets::Rename(_bets[bet].enter, name + " BET");
  ButtonSets::Rename(_bets[bet].skip, "NO " + name);
}

void BettingSteps::Load() {
  const UserController& user = UserController::GetInstance();
  for (size_t i = 0; i < _bets.size(); ++i) {
    const bool isKnown = user.HasLastBets() || _bets[i].hasDefault;
    _bets[i].last = isKnown ? user.LastBet(static_cast<int>(i)) : 0;
  }
}

void BettingSteps::Keep() {
  _isTaking = _isRepeating = false;
  std::vector<Decimal> bets;
  for (Bet& bet : _bets) bets.push_back(bet.last = bet.amount);
  if (!bets.empty()) scene->InitStartGame(bets);
}

void BettingSteps::Reset() {
  for (Bet& bet : _bets) {
    bet.amount = 0;
    for (ChipSpot* spot : bet.spots) spot->Reset();
  }
}

void BettingSteps::ResetAtNextBet(std::function<void()> leave) {
  for (Bet& bet : _bets) bet.amount = 0;
  _leaveLastRound = std::move(leave);
}

void BettingSteps::Put(Bet& bet, const Decimal& amount) {
  if (const auto leave = std::exchange(_leaveLastRound, {})) leave();
  bet.amount += amount;
  for (ChipSpot* spot : bet.spots) spot->Add(amount, bet.amount);
}

void BettingSteps::Clear(Bet& bet) {
  bet.amount = 0;
  for (ChipSpot* spot : bet.spots) spot->Clear();
}

// ---- money

Decimal BettingSteps::FeeOf(const Decimal& ante) const {
  return fee ? fee(ante) : 0;
}

Decimal BettingSteps::Total() const {
  Decimal total = _bets.empty() ? 0 : FeeOf(_bets[0].amount);
  for (const Bet& bet : _bets) total += bet.Cost();
  return total;
}

Decimal BettingSteps::Again(const Bet& bet) {
  return IsOffered(bet) ? bet.last : 0;
}

Decimal BettingSteps::Taken(const Bet& bet, const Decimal& amount) {
  return bet.most ? std::min(amount, bet.most() - bet.amount) : amount;
}

Decimal BettingSteps::RebetTotal() const {
  if (_bets.empty()) return 0;
  Decimal total = FeeOf(Again(_bets[0]));
  for (const Bet& bet : _bets) total += Again(bet) * bet.times;
  return total;
}

bool BettingSteps::Covers(const Decimal& total) const {
  const Decimal needed = total + scene->JackpotStake();
  const Decimal& money = UserController::GetInstance().BankRoll();
  if (money >= needed) return true;
  DialogManager::ShowNotEnoughMoney(manner.namesShortage ? needed - money : needed);
  return false;
}

Decimal BettingSteps::PriceOf(const Decimal& amount) const {
  const Decimal& ante = _bets[0].amount;
  const Decimal more = _now == 0 ? FeeOf(ante + amount) - FeeOf(ante) : 0;
  return amount * _bets[_now].times + more;
}

// ---- from bet to bet

void BettingSteps::Begin() {
  question ? question() : Open(0);
}

Button* BettingSteps::RebetButton() {
  const Decimal total = RebetTotal();
  return total > 0 ? ButtonSets::Priced(_rebet, total + scene->JackpotStake()) : nullptr;
}

void BettingSteps::PriceRebet() {
  if (_rebet && _rebet->Owner()->ActiveSelf()) RebetButton();
  if (!_isTaking) return;
  ReturnUnoffered();
  if (!_isRepeating && !IsOffered(Now())) Open(0);
  scene->UpdateBettingUI(false);  // the jackpot's stake, too, decides which chips are lit
}

void BettingSteps::ReturnUnoffered() {
  for (Bet& bet : _bets) {
    if (bet.amount > 0 && !IsOffered(bet)) Clear(bet);
  }
}

void BettingSteps::Restart(const std::function<void()>& change) {
  for (Bet& bet : _bets) Clear(bet);
  Reset();
  change();
  if (!_isTaking) return;
  Begin();
  scene->UpdateBettingUI(true);
}

void BettingSteps::Change(size_t bet, std::vector<ChipSpot*> spots) {
  Bet& changed = _bets[bet];
  if (changed.spots != spots) {
    const Decimal amount = changed.amount;
    if (amount > 0) Clear(changed);
    changed.spots = std::move(spots);
    changed.times = static_cast<int>(changed.spots.size());
    const bool isCovered = UserController::GetInstance().BankRoll() >= Total() + amount * changed.times;
    if (amount > 0 && isCovered) Put(changed, amount);
  }
  ReturnUnoffered();
  if (!_isTaking) return;
  Open(0);
  scene->UpdateBettingUI(false);
}

bool BettingSteps::IsAutomatic() {
  const BaseSettingPanel* settings = BaseSettingPanel::Instance();
  return settings && settings->AutoRebet();
}

Task BettingSteps::WaitForRebet(float pause) {
  while (IsAutomatic()) {
    co_await Seconds(pause);
    if (!Build::Masked()) co_return;
    co_await Until([] { return !Build::Masked(); });
  }
}

Task BettingSteps::BeginNext(float pause) {
  co_await WaitForRebet(pause * scene->Speed());
  IsAutomatic() ? BetAgain(true) : Begin();
}

size_t BettingSteps::Next() const {
  size_t next = _now + 1;
  while (next < _bets.size() && !IsOffered(_bets[next])) ++next;
  return next;
}

void BettingSteps::MoveTo(size_t bet) {
  _now = bet;
  if (SpotView* view = Now().spots.front()->view) trail->MoveTo(view);
  if (Now().showPays) Now().showPays();
}

void BettingSteps::Open(size_t bet) {
  _isTaking = true;
  _isRepeating = false;
  const bool isFirst = bet == 0;
  MoveTo(bet);
  _isOpen = true;
  ShowButtons();
  scene->ShowChipPicker(isFirst);
}

void BettingSteps::Ask(size_t bet) {
  MoveTo(bet);
  if (Now().amount > 0) {  // of a deal that was called off
    Clear(Now());
    scene->UpdateBettingUI(false);
  }
  if (Now().price) ButtonSets::Priced(Now().enter, Now().price());
  buttons->Show({Now().enter, Now().skip});
}

void BettingSteps::Later(float wait, std::function<void()> show) {
  buttons->ShowLater(wait * scene->Speed(), std::move(show));
}

void BettingSteps::ShowButtons(float wait) {
  Later(wait, [this] {
    Button* goOn = Next() == _bets.size() ? _deal : _ok;
    if (Now().amount > 0) return buttons->Show({_clear, goOn});
    const Decimal last = Taken(Now(), Now().last);
    Button* again = last > 0 ? ButtonSets::Priced(_lastBet, PriceOf(last)) : nullptr;
    if (_now > 0) return buttons->Show({again, Now().skip});
    buttons->Show({again, RebetButton()});
  });
}

// Nothing more can be tapped until the next question, or the round, comes.
void BettingSteps::Close() {
  _isOpen = false;
  buttons->HideAll();
  scene->HideChipPicker();
}

void BettingSteps::OnOK() {
  if (_bets[0].amount <= 0) return;
  Close();
  Later(manner.next, [this] { Next() < _bets.size() ? Ask(Next()) : DealNow(); });
}

void BettingSteps::OnNoBet() {
  Next() == _bets.size() ? OnDeal() : OnOK();
}

void BettingSteps::OnEnter() {
  if (const Decimal price = Now().price ? Now().price() : 0; price > 0) {
    if (!Covers(Total() + price)) return;
    Put(Now(), price);
    scene->UpdateBettingUI(false);
    return OnOK();
  }
  Open(_now);
}

void BettingSteps::OnDeal() {
  if (_bets[0].amount <= 0) return;
  DealNow();
}

void BettingSteps::DealNow() {
  ReturnUnoffered();
  if (!Covers(Total())) return Open(0);
  Close();
  if (!start()) Open(0);
}

// ---- on the open spot

void BettingSteps::OnChip(const Decimal& chip) {
  const Decimal taken = Taken(Now(), chip);
  if (!_isOpen || taken <= 0 || !Covers(Total() + PriceOf(taken))) return;
  Put(Now(), taken);
  ShowButtons();
  scene->UpdateBettingUI(false);
}

void BettingSteps::OnClear() {
  if (!_isOpen) return;
  Clear(Now());
  for (Bet& bet : _bets) {
    if (_now == 0 && bet.amount > 0) Clear(bet);  // of a deal that was called off: it would count against the ante
  }
  scene->UpdateBettingUI(false);
  if (!Now().isAskedAgain) return ShowButtons(manner.cleared);
  Close();
  Later(manner.cleared, [this] { Ask(_now); });
}

void BettingSteps::OnLastBet() {
  const Decimal last = Taken(Now(), Now().last);
  if (!_isOpen || Now().amount > 0 || !Covers(Total() + PriceOf(last))) return;
  Put(Now(), last);
  scene->UpdateBettingUI(false);
  ShowButtons(manner.repeated);
}

void BettingSteps::OnRebet() {
  BetAgain(false);
}

void BettingSteps::BetAgain(bool isAutomatic) {
  const Decimal total = RebetTotal();
  if (total <= 0 || !Covers(total)) return Begin();

  _isTaking = _isRepeating = true;
  Close();
  for (Bet& bet : _bets) {
    if (bet.amount > 0) Clear(bet);
    if (const Decimal again = Again(bet); again > 0) Put(bet, again);
  }
  scene->UpdateBettingUI(false);
  Later(manner.rebet, [=, this] { DealAgain(isAutomatic); });
}

void BettingSteps::DealAgain(bool isAutomatic) {
  constexpr float kAsk = 0.1f;
  if (Build::Masked()) return Later(kAsk, [=, this] { DealAgain(isAutomatic); });
  isAutomatic && !IsAutomatic() ? Open(0) : DealNow();
}
