#include "games/house/sic_bo/SicboGameController.h"

#include "app/panels/DialogManager.h"
#include "app/sound/SoundManager.h"
#include "engine/scene/Tween.h"
#include "games/house/sic_bo/SicboDiceShaker.h"
#include "games/house/sic_bo/SicboStats.h"
#include "stats/records/StatController.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/UserMoneyPanel.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace sic_bo {

void SicboGameController::TakeBets() {
  constexpr int kLeastMoney = 14;
  _board->Open();
  if (!BaseGameServer::CanCover(kLeastMoney)) DialogManager::ShowNotEnoughMoney(kLeastMoney);
}

// ---- the board, field by field

Task SicboGameController::SweepBoard(Dice dice) {
  constexpr float kWon = 0.2f, kOther = 0.03f;  // seconds, times the speed, for two of the others
  for (size_t i = 0; i < SicboRules::kBets; ++i) {
    const bool isWinner = SicboRules::GetWinFactor(static_cast<SicboBetSlotType>(i), dice) > 0;
    const bool isWon = isWinner && _board->SpotOf(i)->total > 0;
    _board->Show(i, isWon ? BetBoard::Look::Won : isWinner ? BetBoard::Look::WouldHaveWon : BetBoard::Look::Lost);
    if (isWon) SoundManager::PlayMyTurnSound();
    if (isWon || i % 2 == 0) co_await Seconds((isWon ? kWon : kOther) * _speed);
  }
  co_await Seconds(0.4f * _speed);
  for (size_t i = 0; i < SicboRules::kBets; ++i) {
    const bool isLost = SicboRules::GetWinFactor(static_cast<SicboBetSlotType>(i), dice) == 0;
    if (isLost && _board->SpotOf(i)->total > 0) _board->Lose(i);
  }
  co_await Seconds(0.4f * _speed);
}

Task SicboGameController::PayFields(Dice dice) {
  for (size_t i = 0; i < SicboRules::kBets; ++i) {
    const int factor = SicboRules::GetWinFactor(static_cast<SicboBetSlotType>(i), dice);
    if (factor == 0 || _board->SpotOf(i)->total <= 0) continue;
    _board->Win(i, factor);
    co_await Seconds(0.15f * _speed);
  }
  co_await Seconds(0.4f * _speed);
}

void SicboGameController::AnimWinMoney(const Decimal& total) {
  constexpr int kThresholds[] = {1444, 5000, 12000, 19000};
  const auto passed = std::ranges::count_if(kThresholds, [&](int threshold) { return total > threshold; });
  const float size = std::min(1 + 0.175f * static_cast<float>(passed), 2.0f);
  Object* text = _winMoneyText->Owner();
  _winMoneyText->SetText("+" + Utility::ConvertMoneyNormal(total));
  text->SetActive(true);
  text->SetAlpha(0);
  text->SetScale(0.6f);
  Tween::Fade(text, 1, 0.3f * _speed);
  Tween::Scale(text, size * 1.2f, _speed, Ease::OutElastic);
  After(1.3f * _speed, [this, text] { Tween::Fade(text, 0, 0.2f * _speed).Then([text] { text->SetActive(false); }); });
}

// ---- a round

Task SicboGameController::AnimResult(Dice dice) {
  BeginRound();
  _board->Close();
  const Decimal staked = _board->Total();
  StatController::Record().ReportRound(1);
  StatController::Record<SicboStats>().ReportBiggestBet(staked);
  MyPlayerDataSaver::SetBool(PlayerPrefKey::DidPlayNewGame, true);

  co_await _diceShaker->DoShakeEffect(dice);
  co_await SweepBoard(dice);
  co_await PayFields(dice);
  const Decimal credit = _server->RequestPay();
  if (credit > 0) {
    _baseChipController->MoveAllChipToUser(true);
    StatController::Record().ReportBiggestWin(credit.Truncate());
    AnimWinMoney(credit);
    _userMoneyPanel->Inc(credit);
    co_await Seconds(1.5f * _speed);  // the next buttons come where the sum stands
  }
  _diceShaker->HideResult();
  SoundManager::PlayStartGameSound();
  co_await FinishRound();
  _board->Begin();
}

}  // namespace sic_bo
