#include "table/scene/BaseGameScene.h"

#include "app/panels/BankrollSettingPanel.h"
#include "app/panels/ChangeLogManager.h"
#include "app/panels/ChangeLogPanelIsolate.h"
#include "app/panels/DialogManager.h"
#include "app/panels/RatePanel.h"
#include "app/player/UserController.h"
#include "app/show/BaseUiController.h"
#include "app/sound/SoundManager.h"
#include "cards/CardHandRanker.h"
#include "engine/base/Log.h"
#include "engine/view/Build.h"
#include "services/AdsManager.h"
#include "services/AnalManager.h"
#include "services/CloudConfig.h"
#include "services/InappPurchaser.h"
#include "services/ServerDataManager.h"
#include "stats/edition/PromotedGames.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/chips/ChipBetPanelController.h"
#include "table/panels/BaseJackpotPanelController.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/HigherHandRankPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/rules/BaseGameServer.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/BaseSettingPanel.h"
#include "table/settings/SpeedPanelController.h"
#include "values/AudioName.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static UserController& User() {
  return UserController::GetInstance();
}

// ---- the start of the table

void BaseGameScene::Start() {
  _instance = this;
  User().UpdateMoney();
  AnalManager::GetInstance().LogSessionStart();
  _isInSession = true;
  After(3, [] {
    InappPurchaser::GetInstance();
    AnalManager::GetInstance().LogScreen();
  });
  After(0.3f, [this] { Run(CheckConfig()); });
  After(0.71f, [this] { StartBankroll(); });
  // Money may come before the table takes bets.
  Listen(MessengerDefine::OnChangeBankroll, [this] { OnChangeBankroll(); });
  Listen(MessengerDefine::WatchAdsReceiveMoney, [this] { OnWatchAdsReceiveMoneyClick(); });
  Listen(MessengerDefine::RequestGetMoneyAfterWatchAds, [this] { OnRequestGetMoneyAfterWatchAds(); });
  if (!Utility::IsAllInOneApp()) ShowNews();
  Run(AnimateFirstStart());
}

Task BaseGameScene::AnimateFirstStart() {
  if (_baseJackPotPanel) _baseJackPotPanel->Init();
  if (_chipBetPanel) _chipBetPanel->Dissmiss();
  if (_steps) _steps->Load();
  if (_settings) _settings->Reset();  // the first picture shows the player's variant
  co_await Seconds(0.2f);

  if (_speedPanel) _speedPanel->Init();
  OnSpeedPanelValueChanged();
  if (_chipBetPanel) {
    _chipBetPanel->Show();
    _chipBetPanel->InitListChipBet(MoneyLeft() - JackpotStake());
  }
  co_await Seconds(0.2f);

  _userMoneyPanel->UpdateMoneyValue(MoneyLeft(), false);
  co_await Seconds(1.25f);

  AddCommonListeners();
  TakeBets();
  AnalManager::GetInstance().LogRoundStart();
  co_await Seconds(5.25f);

  AdsManager::GetInstancce()->LoadInterstitialAds(true, AdsManager::AdProvider::AUTO, true);
}

void BaseGameScene::TakeBets() {
  _steps->Begin();
}

void BaseGameScene::ShowNews() {
  const auto showSettings = [](const std::string& row) {
    if (BaseSettingPanel* settings = BaseSettingPanel::Instance()) settings->ShowRow(row);
  };
  const auto showVariant = [](int variant) {
    if (BaseSettingPanel* settings = BaseSettingPanel::Instance()) settings->ShowVariant(variant);
  };
  ChangeLogPanelIsolate::Make(showSettings, showVariant)->CheckAndShow();
}

void BaseGameScene::StartBankroll() {
  const GameType game = Utility::GetCurrentGameType();
  if (Utility::IsAllInOneApp()) {
    MyPlayerDataSaver::SetInt(PlayerPrefKey::BankrollUserOption, GameSetting::DEFAULT_BANKROLL_OPTION);
    MyPlayerDataSaver::SetBool(PlayerPrefKey::AskBankrollGameStartOption, false);
    if (game != GameType::KAVARI) User().SetDidPlayOtherGame();
  } else if (game != GameType::BLACKJACK_TRAINER) {
    Run(BankrollSettingPanel::CheckAndShow());
  }
  SoundManager::PlayStartGameSound();
}

// The cloud may have taken its time, and the player has begun.
static Task ShowChangeLog() {
  co_await Until(RunningTable::IsFree);
  ChangeLogManager::CheckAndShow();
}

Task BaseGameScene::CheckConfig() {
  co_await CloudConfig::ReadVersion();
  if (Utility::IsAllInOneApp()) {
    Run(ShowChangeLog());
    Run(CloudConfig::ReadOfferOfUltimate());
  } else if (!Utility::IsBaccaratIsolate()) {
    Run(PromotedGames::InitListGameInfo());
  }
  co_await CloudConfig::ReadChanges();
}

void BaseGameScene::SetController(BaseGameServer* server, BaseChipController* chips,
                                  BaseJackpotPanelController* jackpot) {
  _baseServer = server;
  _baseChipController = chips;
  _baseJackPotPanel = jackpot;
  if (server) server->_jackpotPool = jackpot;
}

void BaseGameScene::AddCommonListeners() {
  Listen(MessengerDefine::OnUserMoneyChange, [this] { OnUserMoneyChange(); });
  Listen(MessengerDefine::ChipBetClick, [this](const Decimal& chip) { OnChipBetClick(chip); });
  Listen(MessengerDefine::OnFinishWatchRewarded, [this] { OnFinishWatchRewarded(); });
  Listen(MessengerDefine::HigherHandRankPanelWatchResult, [this](bool isCancelled) {
    isCancelled ? DialogManager::Show("You cancelled.", 5) : OnSuccessWatchAdsHigherHandRankPanel();
  });
}

void BaseGameScene::RemoveCommonListeners() {
  if (!std::exchange(_isInSession, false)) return;
  AnalManager::GetInstance().LogSessionEnd();
  Events::RemoveAll(this);
}

float BaseGameScene::GetGameSpeed() {
  return _speedPanel ? 1 + static_cast<float>(2 - _speedPanel->GetCurrentSpeed()) * 0.3f : 1;
}

void BaseGameScene::OnSpeedPanelValueChanged() {
  _speed = GetGameSpeed() * _pace;
  World::Scene()->ForEach<BaseUiController>([this](BaseUiController* view) { view->SetSpeed(_speed); });
}

void BaseGameScene::Update() {
  constexpr float kPatience = 4;  // seconds
  const bool isWatching = IsGamePlaying() && Hurries() && !_buttons->IsAnyShown() && !Build::Masked();
  _watched = isWatching ? _watched + World::Delta() : 0;
  const bool isCalm = _watched <= kPatience || (_misController && _misController->IsCelebrating());
  SetPace(isCalm ? 1 : 0.5f);
}

void BaseGameScene::SetPace(float pace) {
  if (std::exchange(_pace, pace) != pace) OnSpeedPanelValueChanged();
}

// ---- while bets are placed

void BaseGameScene::OnChipBetClick(const Decimal& chip) {
  if (_steps) _steps->OnChip(chip);
}

Decimal BaseGameScene::GetTotalBet() {
  return (_steps ? _steps->Total() : 0) + _raised;
}

Decimal BaseGameScene::MoneyLeft() {
  if (_isGamePlaying) return User().BankRoll();
  return std::max(Decimal(0), User().BankRoll() - GetTotalBet());
}

void BaseGameScene::UpdateBettingUI(bool willScrollChipBetPanel) {
  _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
  if (_chipBetPanel) _chipBetPanel->UpdateChipBetAvailStatus(MoneyLeft() - JackpotStake(), willScrollChipBetPanel);
  _userMoneyPanel->UpdateMoneyValue(MoneyLeft(), false);
}

void BaseGameScene::ShowChipPicker(bool willScroll) {
  if (!_chipBetPanel) return;
  _chipBetPanel->Show();
  _chipBetPanel->UpdateChipBetAvailStatus(MoneyLeft() - JackpotStake(), willScroll);
}

void BaseGameScene::HideChipPicker() {
  if (_chipBetPanel) _chipBetPanel->Dissmiss();
}

void BaseGameScene::IsGamePlaying(bool isPlaying) {
  _isGamePlaying = isPlaying;
  if (isPlaying && _userHandRankItem) _userHandRankItem->BeginRound();
  if (isPlaying && _gameResultPanel) _gameResultPanel->HideAll();  // the same result again is another one
  _outsideShown = BaseGameServer::GetBooks().outside;
}

void BaseGameScene::OnUserMoneyChange() {
  const Decimal& outside = BaseGameServer::GetBooks().outside;
  const Decimal fresh = outside - std::exchange(_outsideShown, outside);
  // The engine has settled what the cards are yet to tell, so the bankroll itself would give the result away.
  if (fresh > 0) SoundManager::PlayKachingSound();
  _isGamePlaying ? _userMoneyPanel->Inc(fresh) : _userMoneyPanel->UpdateMoneyValue(MoneyLeft(), false);
}

void BaseGameScene::OnChangeBankroll() {
  OnUserMoneyChange();
  if (_chipBetPanel) _chipBetPanel->UpdateChipBetAvailStatus(MoneyLeft() - JackpotStake(), true);
}

// ---- a round

void BaseGameScene::BeginRound(const Decimal& untold, const std::string& note) {
  IsGamePlaying(true);
  _raised = 0;
  if (_steps) _steps->Keep();
  HideChipPicker();
  Decide();
  if (_speedPanel) _speedPanel->Show();
  _userMoneyPanel->UpdateMoneyValue(User().BankRoll() - untold, false);
  _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
  BetJackPot();
  AnalManager::GetInstance().LogStartGame(note);
}

bool BaseGameScene::CanBet(const Decimal& money) {
  if (BaseGameServer::CanCover(money)) return true;
  DialogManager::ShowNotEnoughMoney(money);
  return false;
}

void BaseGameScene::Decide() {
  _buttons->HideAll();
  _trail->Dissmiss();
}

void BaseGameScene::LayBet(ChipSpot* spot, const Decimal& money, int stacks) {
  spot->Bet(money, stacks);
  _raised += money;
  _userMoneyPanel->Inc(-money);
  _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
}

void BaseGameScene::TakeBackBet(ChipSpot* spot) {
  _raised -= spot->total;
  _userMoneyPanel->Inc(spot->total);
  spot->Clear();
  _currentBetMoneyPanel->UpdateMoneyValue(GetTotalBet(), false);
}

void BaseGameScene::DropBet(const Decimal& bet) {
  _raised -= bet;
  _currentBetMoneyPanel->Inc(-bet);
}

void BaseGameScene::LoseMainBets() {
  DropBet(_baseChipController->LoseMainBets());
}

Decimal RoundResult::Back() const {
  Decimal back;
  for (const Bet& bet : bets) back += bet.back;
  return back;
}

Task BaseGameScene::ShowResult(RoundResult result) {
  const GameType game = result.countsFor.value_or(Game());
  const bool isWon = result.outcome == CardHandCompareResult::Win;
  if (isWon) {
    SetPace(1);
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::WIN);
    _gameResultPanel->ShowWin(game, result.won.value_or(result.Back()), result.text);
  } else if (result.outcome == CardHandCompareResult::Lose) {
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::LOSE);
    _gameResultPanel->ShowLose(game, result.text);
  } else {
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::DRAW);
    _gameResultPanel->ShowDraw(game);
  }
  constexpr float kGap = 0.2f;  // seconds between two wins that land
  Decimal staked;
  for (const RoundResult::Bet& bet : result.bets) {
    staked += bet.spot->total;
    bet.spot->Settle(bet.back);
    if (bet.back <= 0) _baseChipController->Run(bet.spot->MoveTo(false, false));
    if (bet.win <= 0) continue;
    bet.spot->AddWin(bet.win);
    co_await Seconds(kGap * _speed);
  }
  constexpr float kStay = 1.5f, kNothingToCount = 0.8f;  // nobody lingers over a loss
  const float stay = result.stay.value_or(kStay);
  co_await Seconds(stay * (isWon ? 1 : kNothingToCount) * _speed);

  _userHandRankItem->Dissmiss();
  _dealerHandRankItem->Dissmiss();
  _currentBetMoneyPanel->Inc(-staked);
  if (result.Back() > 0) {
    _baseChipController->MoveAllChipToUserExceptSideBetChip(isWon);
    _userMoneyPanel->Inc(result.Back());
  }
  _gameResultPanel->HideAll();
  // What each bet brought is read before the cards go, unless more is told until then.
  if (isWon && stay >= kStay && !HasUntoldSideBets()) co_await LetRead();
}

Task BaseGameScene::LetRead() {
  constexpr float kReading = 0.8f;
  co_await Seconds(kReading * GetGameSpeed());
}

void BaseGameScene::BookFold() const {
  StatController::Book(Game(), &GameInfo::Results::fold);
}

Task BaseGameScene::FinishRound(Ending ending) {
  ClearTable();
  return BeginNextRound(ending);
}

void BaseGameScene::ClearTable() {
  _userHandRankItem->Dissmiss();
  _dealerHandRankItem->Dissmiss();
  _misController->Reset();
  _baseChipController->Reset();
  if (_steps) _steps->Reset();
}

Task BaseGameScene::BeginNextRound(Ending ending) {
  constexpr float kBeforeRebet = 1;
  _userMoneyPanel->UpdateMoneyValue(User().BankRoll(), false);
  EndRound();
  if (ending == Ending::Booked) {
    AdsManager::GetInstancce()->HideBannerAds(AdsManager::AdProvider::AUTO);
    ShowAds();
  }
  if (!_steps || _steps->Count() == 0) co_return;
  if (!MayRebet() || ending == Ending::Waiting) co_return _steps->Begin();
  co_await _steps->BeginNext(kBeforeRebet);
}

void BaseGameScene::InitStartGame(const std::vector<Decimal>& listBet) {
  for (size_t spot = 0; spot < UserController::kLastBets; ++spot) {
    User().LastBet(static_cast<int>(spot), spot < listBet.size() ? listBet[spot] : 0);
  }
  MyPlayerDataSaver::Save();
}

void BaseGameScene::AddOutsideMoney(const Decimal& money) {
  BaseGameServer::AddOutsideMoney(money);
}

void BaseGameScene::EndRound() {
  _raised = 0;
  _currentBetMoneyPanel->UpdateMoneyValue(0, false);
  if (_speedPanel) _speedPanel->Dissmiss();
  AnalManager::GetInstance().LogRoundEnd(Game());
  IsGamePlaying(false);
  if (BaseSettingPanel* settings = BaseSettingPanel::Instance()) settings->CheckChangeGameVariant();
}

Decimal BaseGameScene::CalculateWinLoseMoney() {
  const Decimal result = BaseGameServer::GetRoundResult();
  BaseStatReporter& reporter = Utility::GetStatReporterFromGameType(Game());
  result > 0 ? reporter.ReportBiggestWin(result) : reporter.ReportBiggestLose(result);
  return result;
}

void BaseGameScene::ShowAds() {
  const Decimal result = CalculateWinLoseMoney();
  AdsManager::GetInstancce()->CheckAndShowInterstitialAds(result < 0);
  RequestShowRatePanel(result >= 0 || AsksForRatingAfterLoss());
}

void BaseGameScene::RequestShowRatePanel(bool didWin) {
  RatePanel::IncreaseCounter();
  if (didWin) RatePanel::RequestShow();
}

ChipSpot* BaseGameScene::SpotOf(size_t bet) const {
  return (*_steps)[bet].spots[0];
}

const Decimal& BaseGameScene::Amount(size_t bet) const {
  return (*_steps)[bet].amount;
}

Task BaseGameScene::Tell(std::string text) {
  const auto isRead = std::make_shared<bool>(false);
  DialogManager::Show(text, 0, [isRead] { *isRead = true; });
  while (!*isRead) co_await NextFrame();
}

static bool IsLarge(const Decimal& back, const Decimal& bet) {
  return back - bet >= bet * SideBetShow::kLarge;
}

int BaseGameScene::CountSideBets() const {
  int made = 0;
  for (size_t bet = 1; _steps && bet < _steps->Count(); ++bet) made += Amount(bet) > 0;
  return made;
}

bool BaseGameScene::HasUntoldSideBets() const {
  for (size_t bet = 1; _steps && bet < _steps->Count(); ++bet) {
    if (Amount(bet) > 0 && !SpotOf(bet)->IsSettled()) return true;
  }
  return false;
}

Task BaseGameScene::ShowSideBet(SideBetShow show) {
  const Decimal bet = show.spot->total;
  if (bet <= 0) co_return;
  show.spot->Settle(show.back);
  if (SpotView* view = show.spot->view) {
    _trail->MoveTo(view);  // around what it brought as well
    if (show.winText.empty() && show.loseText.empty()) {
      show.winText = view->Style().name + " win";
      show.loseText = "No " + show.winText;
    }
  }
  show.isAmongSeveral |= HasSeveralSideBets();
  const SideBetShow::Cues won[] = {SideBetShow::kWonAmongSeveral, SideBetShow::kWon, SideBetShow::kWonLarge};
  if (show.won.empty()) show.won = won[IsLarge(show.back, bet) + !show.isAmongSeveral];
  if (show.lost.empty()) show.lost = show.isAmongSeveral ? SideBetShow::kLostAmongSeveral : SideBetShow::kLost;
  for (const SideBetCue& cue : show.back > 0 ? show.won : show.lost) {
    co_await PlayCue(cue.what, show);
    if (cue.wait > 0) co_await Seconds(cue.wait * _speed);
  }
  _trail->Dissmiss();
  DropBet(bet);
}

Task BaseGameScene::PlayCue(SideBetCue::What cue, SideBetShow show) {
  BaseMiscController* messages = _misController;
  switch (cue) {
    case SideBetCue::Text:
      if (IsLarge(show.back, show.spot->total)) SetPace(1);
      if (show.back <= 0) {
        messages->ShowNoWinObject(show.loseText);
      } else if (show.back == show.spot->total) {
        messages->ShowPushObject(show.winText);
      } else if (show.hand.empty()) {
        messages->ShowTextWin(show.winText, "", show.back, IsLarge(show.back, show.spot->total));
      } else {
        messages->ShowTextWin(show.hand, show.winText, show.back, IsLarge(show.back, show.spot->total));
      }
      break;
    case SideBetCue::HideText:
      messages->Hide();
      break;
    case SideBetCue::WinChips:
      co_await show.spot->AddChipWinSidebet(show.back - show.spot->total, show.spot->total,
                                            show.isAmongSeveral ? 0.4f : 0.7f);
      break;
    case SideBetCue::Home:
      co_await show.spot->MoveTo(true, true);
      break;
    case SideBetCue::Away:
      _baseChipController->Run(show.spot->MoveTo(false, false));
      break;
    case SideBetCue::Money:
      _userMoneyPanel->Inc(show.back);
      break;
  }
}

// ---- the jackpot

Decimal BaseGameScene::JackpotStake() const {
  return _baseServer ? _baseServer->JackpotStake() : 0;
}

void BaseGameScene::BetJackPot() {
  if (_baseServer && _baseServer->DidBetJackpot()) _baseJackPotPanel->BetJackpot();
}

namespace {
// How long the chips of a jackpot take to fly home, and how long they lie before.
struct JackpotFlight {
  float flight, wait;
};

JackpotFlight FlightOf(const JackpotWin& win) {
  static const std::map<PokerJackpotType, JackpotFlight> kPoker = {{PokerJackpotType::Flush, {1, 0.5f}},
                                                                   {PokerJackpotType::FullHouse, {1.1f, 0.7f}},
                                                                   {PokerJackpotType::FourOfKind, {1.2f, 0.9f}}};
  static const std::map<BlackjackJackPot, JackpotFlight> kAces = {{BlackjackJackPot::TWO_UNSUITED_A, {1, 0.5f}},
                                                                  {BlackjackJackPot::TWO_SUITED_A, {1.1f, 0.7f}},
                                                                  {BlackjackJackPot::THREE_A_DIFF_SUIT, {1.2f, 0.9f}},
                                                                  {BlackjackJackPot::FOUR_A_DIFF_SUIT, {1.3f, 1}},
                                                                  {BlackjackJackPot::THREE_A_SAME_SUIT, {1.4f, 1.1f}}};
  if (const auto found = kPoker.find(win.poker); found != kPoker.end()) return found->second;
  if (const auto found = kAces.find(win.aces); found != kAces.end()) return found->second;
  const auto money = static_cast<float>(win.money);
  return {money > 1'000'000 ? 9 : money > 100'000 ? 5 : money / 10'000 + 4, 1.8f};
}
}  // namespace

Task BaseGameScene::AnimWinJackpot() {
  if (!_baseServer) co_return;
  const std::vector<JackpotWin> wins = _baseServer->RequestJackpot();
  for (const JackpotWin& win : wins) co_await AnimJackpotHand(win);
}

Task BaseGameScene::AnimJackpotHand(JackpotWin win) {
  co_await ShowJackpotHand(win);
  SoundManager::PlayJackpotSound();
  co_await Tell(win.text);

  const bool isPoker = win.poker != PokerJackpotType::None;
  AnalManager& analytics = AnalManager::GetInstance();
  isPoker ? analytics.LogJackPotWin(win.poker) : analytics.LogJackPotWin(win.aces);
  if (_misController) _misController->ShowJackpot(win.money);
  Task chips = isPoker ? _baseChipController->AddChipJackPot(win.poker, win.money)
                       : _baseChipController->AddChipJackPot(win.aces, win.money);
  co_await chips;
  _baseJackPotPanel->DoReward();
  const JackpotFlight show = FlightOf(win);
  co_await Seconds(_speed * show.wait);
  co_await _baseChipController->MoveJackpotChip(show.flight);
  if (_misController) _misController->Hide();
  HideJackpotHand();
  _userMoneyPanel->Inc(win.money);
}

// ---- the offer of another card

Task BaseGameScene::ShowCanHaveHigherHandPanel(std::vector<int> listCard, std::vector<int> listCardLeft) {
  HigherHandRankPanel::Offer offer{.hand = listCard, .left = listCardLeft};
  CardHandRanker::SortHandRank(offer.hand, true);
  const auto keep = [&offer](const BaseGameServer::Outs& outs) { offer.outs = outs; };
  Task search = _baseServer->GetHaveHigherRankThanStraight(offer.hand, listCardLeft, keep);
  co_await search;
  _baseServer->GetHigherHandRankWinMoney(offer.winMoney, offer.loseMoney);
  HigherHandRankPanel::Show(offer);
}

// ---- money for watching advertisements

void BaseGameScene::OnWatchAdsReceiveMoneyClick() {
  AdsManager::GetInstancce()->CheckAndShowInterstitialAdsNotEnoughMoney();
  if (_baseServer) _baseServer->RequestGetMoneyAfterWatchAds();
}

void BaseGameScene::OnFinishWatchRewarded() {
  Log::Error("OnFinishWatchRewarded");
  if (_baseServer) _baseServer->RequestGetMoneyAfterWatchAds();
}

void BaseGameScene::OnRequestGetMoneyAfterWatchAds() {
  OnChangeBankroll();
}
