#include "games/blackjack/ban_luck/BanLuckWager.h"

#include "app/show/AnimatedTextItem.h"
#include "app/sound/SoundManager.h"
#include "engine/view/Build.h"
#include "values/AudioName.h"
#include "values/MoneyText.h"

namespace ban_luck {

BanLuckWager* BanLuckWager::Make(Object* parent) {
  auto* wager = Build::Group(parent, {}, "wager")->Add<BanLuckWager>();
  Label* caption = Build::Text(wager->Owner(), "", {0, 222}, 44, kGold);
  wager->_selectWagerLabel = caption->Owner()->Add<AnimatedTextItem>();
  wager->_currentBetMoneyText = Build::Text(wager->Owner(), "", {0, 132}, 110, kCream);
  wager->_currentBetMoneyText->SetHeavy(true);
  wager->_rangeText = Build::Text(wager->Owner(), "", {0, 46}, 34);
  wager->_selectWagerSlider =
      Build::Slide(wager->Owner(), {0, -26}, 680, 0, 1, [wager](float) { wager->OnSelectWagerValueChange(); });
  wager->Owner()->SetActive(false);
  return wager;
}

void BanLuckWager::Show(const Decimal& most) {
  _most = most.Truncate();
  Owner()->SetActive(true);
  _selectWagerSlider->SetSilently(std::max(0.5f, _lastWagerPercent));
  OnSelectWagerValueChange();
  _selectWagerLabel->ShowCustomTextAnim1("Select the minimum wager");
}

void BanLuckWager::Dismiss() {
  Owner()->SetActive(false);
}

void BanLuckWager::OnSelectWagerValueChange() {
  _lastWagerPercent = _selectWagerSlider->Value();
  _currentWager = std::clamp((1 + Decimal(_lastWagerPercent) * (_most - 1)).Round(), Decimal(1), _most);
  _currentBetMoneyText->SetText(Utility::ConvertMoneyNormal(_currentWager));
  _rangeText->SetText("Each player bets " + Utility::ConvertMoneyNormal(_currentWager) + " to " +
                      Utility::ConvertMoneyNormal(2 * _currentWager));
  if (World::RealTime() - _lastTimePlayerSoundWager <= 0.1) return;
  _lastTimePlayerSoundWager = World::RealTime();
  SoundManager::GetInstance()->PlaySoundEffect(AudioName::KEYBOARD_TYPING2);
}

}  // namespace ban_luck
