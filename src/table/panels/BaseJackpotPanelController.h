// The progressive jackpot of a table: its pool, which all players share, and what its hands win. The scene takes the
// stake from the bankroll and pays the win into it; the pool follows through this panel. Until the cloud answers, and
// without one, the panel plays with a pool of its own.
#pragma once

#include <array>
#include <span>

#include "cards/JackpotType.h"
#include "engine/view/Label.h"

class BaseChipController;
class Particles;

class BaseJackpotPanelController : public Component {
 public:
  explicit BaseJackpotPanelController(BaseChipController* chipController) : _chipController(chipController) {}
  void OnAdd() override;
  void OnDestroy() override;

  // Joins the cloud. Called by the table's scene when it starts.
  virtual void Init();

  // A stake that was taken from the bankroll joins the pool.
  void BetJackpot();
  // A win that was paid into the bankroll leaves it.
  void DoReward(int64_t money);
  void ReduceBy(int64_t value);

  int64_t GetPokerJackpotWinMoney(PokerJackpotType type) const;
  int64_t GetBlackjackJackpotWinMoney(BlackjackJackPot type) const;
  std::string GetDescriptionPoker(PokerJackpotType type) const;
  std::string GetDescriptionBlackjack(BlackjackJackPot type) const;

  // The rules, as a pop-up.
  void OnClickInfo();
  void OnClickDismissInfo();

 protected:
  // What a hand wins: a fixed amount, or the pool divided by `part`.
  struct Win {
    const char* hand = "";
    int amount = 0, part = 0;
  };
  static const std::array<Win, 7> kPokerWins, kBlackjackWins;  // by their enumerations
  // What the pop-up tells.
  virtual std::span<const Win> Wins() const { return kBlackjackWins; }

  std::string _jackPotKey;  // of the game's own counter in the cloud
  std::string _ruleText;    // on which cards the jackpot looks

 private:
  Task InitMaxValue();
  void OnValueChanged(int64_t value);
  int64_t GetMaxValue();
  void UpdateText();
  int64_t MoneyOf(const Win& win) const;
  std::string DescriptionOf(const Win& win) const;
  void LayoutInfo(Object* root);

  BaseChipController* const _chipController;
  Label* _valueText = nullptr;
  Particles* _confetti = nullptr;
  Ref<Object> _infoPanel;
  int64_t _currentValue = 0, _maxValue = 999'999;
  bool _isLiveJackpot = false;
};
