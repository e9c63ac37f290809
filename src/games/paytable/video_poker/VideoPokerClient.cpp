#include "games/paytable/video_poker/VideoPokerClient.h"

#include "app/panels/DialogManager.h"
#include "app/player/UserController.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Button.h"
#include "games/paytable/video_poker/VideoPokerCardHand.h"
#include "games/paytable/video_poker/VideoPokerHandNames.h"
#include "games/paytable/video_poker/VideoPokerPayTable.h"
#include "games/paytable/video_poker/VideoPokerRebuyPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"
#include "table/settings/SpeedPanelController.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace paytable {

static constexpr std::array _listAvailableHandCount = {1, 3, 5, 10};

// ---- the machine is switched on

void VideoPokerClient::Start() {
  BaseGameScene::Start();
  _hands[0]->Reset();
  const int lastCount = static_cast<int>(_listAvailableHandCount.size()) - 1;
  SetHandCountIndex(MyPlayerDataSaver::GetInt(PlayerPrefKey::VideoPokerHandIndex, 0, 0, lastCount));
  SetCredits(MyPlayerDataSaver::GetInt(PlayerPrefKey::VideoPokerBetCount, 1, 1, VideoPokerRules::kMostCredits));
}

void VideoPokerClient::TakeBets() {
  ShowMoney();
  ShowEntryButton();
  if (_server->_isAllInOne) _rebuyPanel->Show();
}

int VideoPokerClient::HandCount() const {
  return _listAvailableHandCount[static_cast<size_t>(_currentHandCountIndex)];
}

void VideoPokerClient::ShowMoney() {
  _userMoneyPanel->UpdateMoneyValue(_server->MoneyLeft(), false);
  _userCreditPanel->UpdateMoneyValue(_server->GetTotalCredit(), false);
}

void VideoPokerClient::OnUserMoneyChange() {
  // While hands are told, the credits would give away what they win. They are shown after the last one.
  const bool isTelling = IsGamePlaying() && !_server->IsRunning();
  if (!isTelling) ShowMoney();
}

void VideoPokerClient::ShowEntryButton() {
  _speedPanel->Show();
  _currentBetMoneyPanel->SetMoney(_currentBetCreditCount);
  Button* seePays = HandCount() > 1 ? _seePaysButton : nullptr;
  ButtonSets::Priced(_dealButton, HandCount() * _currentBetCreditCount);
  _buttons->Show(
      {seePays, _handButton, _betOneButton, _betMaxButton, _dealButton, _server->_isAllInOne ? _reBuyButton : nullptr},
      {_drawButton});
}

// ---- credits

bool VideoPokerClient::Covers(int hands, int credits) {
  if (_server->GetTotalCredit() >= hands * credits) return true;
  if (_server->_isAllInOne) {
    DialogManager::Show(
        "Not enough credits, please rebuy!", 0, [this] { _rebuyPanel->Show(); }, true);
  } else {
    DialogManager::ShowNotEnoughMoneyIsolateVideoPoker();
  }
  return false;
}

void VideoPokerClient::OnClickShowRebuyButton() {
  _rebuyPanel->Show();
}

void VideoPokerClient::OnClickFinishRebuy(const Decimal& price, const Decimal& count) {
  if (!_server->BuyCredits(price, count)) return;
  _rebuyPanel->Dismiss();
  ShowMoney();
}

// ---- hands and bets

void VideoPokerClient::SetHandCountIndex(int index) {
  // The places of the other hands, by how many there are.
  struct Layout {
    std::vector<Vec2> places;
    float card, step, scale;
  };
  static const std::array<Layout, 4> kLayouts = {{
      {{}, 1, 1, 1},
      {{{-164, 212}, {576, 212}}, 0.76f, 140, 0.65f},
      {{{-164, 318}, {576, 318}, {-164, 108}, {576, 108}}, 0.76f, 140, 0.65f},
      {{{-268, 352}, {216, 352}, {700, 352}, {-268, 211}, {216, 211}, {700, 211}, {-268, 70}, {216, 70}, {700, 70}},
       0.5f,
       92,
       0.65f},
  }};
  _currentHandCountIndex = index;
  const Layout& layout = kLayouts[static_cast<size_t>(index)];
  for (size_t i = 1; i < _hands.size(); ++i) {
    const bool isPlayed = i <= layout.places.size();
    _hands[i]->Owner()->SetActive(isPlayed);
    if (!isPlayed) continue;
    const Vec2 at = layout.places[i - 1];
    const float low = at.y - 132 * layout.card + 22;
    _hands[i]->SetStyle({{at.x, at.y, layout.card}, layout.step, {at.x, low}, layout.scale});
    _hands[i]->Reset();
  }
  _payTable->ShowForHands(HandCount());
  _handButton->caption->SetText((HandCount() == 1 ? "HAND: " : "HANDS: ") + std::to_string(HandCount()));
}

void VideoPokerClient::SetCredits(int credits) {
  _currentBetCreditCount = credits;
  _currentBetMoneyPanel->SetMoney(credits);
  _payTable->UpdatePayTable(credits);
}

void VideoPokerClient::OnClickBetHandCount() {
  const int next = (_currentHandCountIndex + 1) % static_cast<int>(_listAvailableHandCount.size());
  if (!Covers(_listAvailableHandCount[static_cast<size_t>(next)], _currentBetCreditCount)) return;
  SetHandCountIndex(next);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::VideoPokerHandIndex, next);
  ShowEntryButton();
}

void VideoPokerClient::OnClickBetCreditCount() {
  const bool isFull = _currentBetCreditCount == VideoPokerRules::kMostCredits;
  const int next = isFull ? 1 : _currentBetCreditCount + 1;
  if (!Covers(isFull ? 0 : HandCount(), next)) return;
  SetCredits(next);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::VideoPokerBetCount, next);
  ShowEntryButton();
}

void VideoPokerClient::OnClickBetMax() {
  if (!Covers(HandCount(), VideoPokerRules::kMostCredits)) return;
  SetCredits(VideoPokerRules::kMostCredits);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::VideoPokerBetCount, VideoPokerRules::kMostCredits);
  ShowEntryButton();
}

void VideoPokerClient::OnClickSeePay() {
  _payTable->ToggleSeePays();
}

// ---- a round

void VideoPokerClient::OnDealClick() {
  if (Covers(HandCount(), _currentBetCreditCount)) _server->RequestStartGame(_currentBetCreditCount, HandCount());
}

Task VideoPokerClient::AnimStartGame(std::vector<int> listCard) {
  IsGamePlaying(true);
  _buttons->Show({}, {_drawButton, _handButton, _betOneButton, _betMaxButton, _dealButton});
  _winPanel->SetMoney(0);
  _winPanel->Dismiss();
  _message->SetText("");
  _payTable->ShowForHands(HandCount());
  for (VideoPokerCardHand* hand : _hands) hand->Reset();
  ShowMoney();
  co_await Seconds(0.15f);
  for (int i = 0; i < VideoPokerRules::kCards; ++i) {
    _hands[0]->SetCardAtIndex(i, listCard[static_cast<size_t>(i)], true);
    co_await Seconds(0.2f * _speed);
  }
  _hands[0]->SetEnableTouch(true);
  _message->SetText("Tap the cards to hold, then draw");
  _buttons->Show({_drawButton, HandCount() > 1 ? _seePaysButton : nullptr},
                 {_handButton, _betOneButton, _betMaxButton, _dealButton});
}

void VideoPokerClient::OnClickCard(int index) {
  if (!_server->IsRunning()) return;
  const bool isHeld = !_hands[0]->IsHolding(index);
  _hands[0]->ShowHoldIcon(index, isHeld);
  for (int i = 1; i < HandCount(); ++i) {
    if (isHeld) {
      _hands[i]->SetCardAtIndex(index, _server->GetListOriginCard()[static_cast<size_t>(index)], false);
    } else {
      _hands[i]->FoldCardAtIndex(index);
    }
  }
}

void VideoPokerClient::OnClickStartGame() {
  _server->RequestDeal(_hands[0]->GetListHoldingCard());
}

Task VideoPokerClient::AnimGamePlay(std::vector<VideoPokerHand> hands) {
  const std::vector<int> held = _hands[0]->GetListHoldingCard();
  _hands[0]->SetEnableTouch(false);
  _message->SetText("");
  _buttons->Show({HandCount() > 1 ? _seePaysButton : nullptr},
                 {_drawButton, _handButton, _betOneButton, _betMaxButton, _dealButton});
  for (int i = 0; i < VideoPokerRules::kCards; ++i) {
    if (!_hands[0]->IsHolding(i)) _hands[0]->FoldCardAtIndex(i);
  }
  co_await Seconds(0.3f);

  // Many hands go quicker.
  const float pace = _speed * (hands.size() > 3 ? 0.4f : 1);
  int totalWin = 0;
  for (size_t i = 0; i < hands.size(); ++i) {
    co_await ShowHand(i, hands[i], held, pace);
    if (hands[i].result.winCredit == 0) continue;
    if (totalWin == 0) SoundManager::PlayWinSoundEffect();  // of many hands only the first one rings
    if (hands[i].result.handType == PokerHandType::RoyalFlush) SoundManager::PlayRoyalFlushSound();
    totalWin += hands[i].result.winCredit;
    _winPanel->UpdateMoneyValue(totalWin, false);
    _payTable->LightRow(hands[i].result.handType);
    co_await Seconds(0.25f * pace);
  }
  if (totalWin == 0) {
    _message->SetText("No win");
    SoundManager::PlayLostSound();
  }
  co_await Seconds(_speed);
  if (hands.size() > 3 && totalWin > 0) ShowResultPanel(hands, totalWin);
  EndGame();
}

Task VideoPokerClient::ShowHand(size_t index, VideoPokerHand hand, std::vector<int> held, float pace) {
  for (int place = 0; place < VideoPokerRules::kCards; ++place) {
    if (CardUtils::ContainCardID(place, held)) continue;
    _hands[index]->SetCardAtIndex(place, hand.cards[static_cast<size_t>(place)], true);
    co_await Seconds(0.1f * pace);
  }
  co_await Seconds(0.4f * pace);
  co_await _hands[index]->AnimShowResult(hand.result, pace);
}

void VideoPokerClient::ShowResultPanel(const std::vector<VideoPokerHand>& hands, int totalWin) {
  std::string text;
  for (const VideoPokerHandName& hand : kVideoPokerHands) {
    const auto count =
        std::ranges::count_if(hands, [&](const VideoPokerHand& one) { return one.result.handType == hand.type; });
    if (count > 0) text += hand.name + (": " + std::to_string(count)) + "\n";
  }
  DialogManager::Show(
      text + "Total win: " + std::to_string(totalWin), 0, [this] { ShowMoney(); }, false, {}, 45);
}

bool VideoPokerClient::AsksForRatingAfterLoss() const {
  return _winPanel->Owner()->ActiveSelf();
}

void VideoPokerClient::EndGame() {
  ShowMoney();
  UserController::GetInstance().Save();
  EndRound();
  ShowAds();  // books the round: before the next one can begin
  ShowEntryButton();
}

}  // namespace paytable
