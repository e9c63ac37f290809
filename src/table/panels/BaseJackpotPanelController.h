// The progressive jackpot of a table: its pool, which all players share, and what its hands win. The rules engine takes
// the stake from the bankroll and pays the win into it, and tells the pool; the scene lets this panel show it. Until
// the cloud answers, and without one, the table plays with the pool that was known last.
#pragma once

#include <array>
#include <span>

#include "cards/JackpotType.h"
#include "engine/view/Label.h"
#include "table/rules/JackpotPool.h"

class BaseChipController;
class Particles;

class BaseJackpotPanelController : public JackpotPool {
 public:
  explicit BaseJackpotPanelController(BaseChipController* chipController) : _chipController(chipController) {}
  void OnAdd() override;
  void OnDestroy() override;

  // Joins the cloud. Called by the table's scene when it starts.
  virtual void Init();

  // ---- for the engine
  int64_t Stake() const override;
  void Appraise(JackpotWin& win) const override;
  void Change(int64_t amount) override;
  void KeepOnTable(int64_t amount) override;

  // ---- for the scene
  // The chip of a stake flies in.
  void BetJackpot();
  // A win rains confetti.
  void DoReward();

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
    const char* row = hand;  // in the pop-up
  };
  static const std::array<Win, 7> kPokerWins, kBlackjackWins;  // by their enumerations
  // What the pop-up tells.
  virtual std::span<const Win> Wins() const { return std::span(kBlackjackWins).subspan(2); }  // no hand wins with two

  std::string _jackPotKey;  // of the game's own counter in the cloud
  std::string _ruleText;    // on which cards the jackpot looks

 private:
  Task GoLive();
  void Show(int64_t value);
  void OnValueChanged(int64_t value);
  int64_t GetMaxValue();
  int64_t MoneyOf(const Win& win) const;
  std::string DescriptionOf(const Win& win) const;
  void LayoutInfo(Object* root);

  BaseChipController* const _chipController;
  Label* _valueText = nullptr;
  Particles* _confetti = nullptr;
  Ref<Object> _infoPanel;
  int64_t _currentValue = 0, _maxValue = 999'999;
  bool _isLiveJackpot = false;
  Running _goingLive;
};
