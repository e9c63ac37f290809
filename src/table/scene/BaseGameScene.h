// The base of every table's scene controller: the start of the table, the displays while bets are placed, the jackpot
// bet and its win, and what a round's end brings besides its result. A table derives from it, registers its views with
// SetController, and writes its flow as tasks.
#pragma once

#include <vector>

#include "app/start/RunningTable.h"
#include "table/scene/SideBetShow.h"

class BaseChipController;
class BaseGameServer;
class BaseJackpotPanelController;
class BaseMiscController;
class BaseSettingPanel;
class ChipBetPanelController;
class SpeedPanelController;
class UserMoneyPanel;

// How long each step of a table's opening takes, in seconds.
struct TableOpening {
  float settings = 0.05f, chips = 0.15f, money = 0.2f, bets = 1.25f, advertisement = 5.25f;
};

class BaseGameScene : public RunningTable {
 public:
  // The controller of the open table; none between tables.
  static BaseGameScene* Instance() { return _instance.Get(); }

  bool StartsLast() const override { return true; }
  void Start() override;
  void OnDestroy() override { RemoveCommonListeners(); }

  // Brings up settings, speed, chips and money, one after the other. Then the table hears of picked chips and
  // `takeBets` begins the first round. A table runs it from its own Start, after SetController.
  Task AnimateFirstStart(BaseSettingPanel* settings, std::function<void()> takeBets, TableOpening waits = {});
  // Listens to what all tables hear of.
  void AddCommonListeners();
  // A table without a jackpot gives none.
  void SetController(BaseGameServer* server, BaseChipController* chips, BaseJackpotPanelController* jackpot);

  // ---- speed
  // How much longer everything takes: 1.6 at the lowest level, 0.7 at the highest.
  float GetGameSpeed() override;
  float Speed() const { return _speed; }
  // Hands the speed to every view of the scene. Runs at the start and when the player changes it.
  void OnSpeedPanelValueChanged();

  // ---- while bets are placed
  virtual void OnChipBetClick(const Decimal&) {}
  // All that lies on the table and isn't debited yet.
  virtual Decimal GetTotalBet();
  // The bankroll without those bets; 0 when the player has chosen one that doesn't cover them.
  Decimal MoneyLeft();
  void UpdateBettingUI(bool willScrollChipBetPanel);
  void UpdateBettingUIAfterClearBet() { UpdateBettingUI(true); }
  void UpdateBettingUIAfterLastBet() { UpdateBettingUI(true); }
  void ShowChipPicker();
  void HideChipPicker();

  // ---- a round
  // Keeps the bets, by spot, as the last ones. Spots without a bet keep their earlier one.
  void InitStartGame(const std::vector<Decimal>& listBet);
  bool IsGamePlaying() const override { return _isGamePlaying; }
  void IsGamePlaying(bool isPlaying) { _isGamePlaying = isPlaying; }
  void AddOutsideMoney(const Decimal& money) override;
  // The table is between rounds again. Options that were changed meanwhile come into force.
  void EndRound();
  // Books the round's net result as the biggest win or loss, and returns it.
  Decimal CalculateWinLoseMoney();
  // After the result was shown: books it, and maybe shows an advertisement or asks for a rating.
  void ShowAds();
  void RequestShowRatePanel(bool didWin);

  // Tells what became of a side bet, with its chips.
  Task AnimSideBet(SideBetShow show);

  // ---- the jackpot
  // What the next round stakes on it: 0 where the option is off.
  Decimal JackpotStake() const;
  void BetJackPot();
  Task AnimWinJackpotPoker();

  // ---- money for watching advertisements
  virtual void OnWatchAdsReceiveMoneyClick();
  void OnFinishWatchRewarded();
  virtual void OnRequestGetMoneyAfterWatchAds();

  virtual void OnUserMoneyChange();
  void OnChangeBankroll();

  bool WillShowRefillPack() override { return _willShowRefillPack; }
  // Until then, panels that show stored options stay silent.
  bool ShowsUltimateAio() const { return _showUltimateAio; }

  // Wired by the table's frame.
  UserMoneyPanel* _userMoneyPanel = nullptr;
  UserMoneyPanel* _currentBetMoneyPanel = nullptr;
  BaseMiscController* _misController = nullptr;
  ChipBetPanelController* _chipBetPanel = nullptr;  // may be absent
  SpeedPanelController* _speedPanel = nullptr;      // may be absent

 protected:
  void RemoveCommonListeners();

  BaseGameServer* _baseServer = nullptr;
  BaseChipController* _baseChipController = nullptr;
  BaseJackpotPanelController* _baseJackPotPanel = nullptr;
  float _speed = 1;

 private:
  Task CheckConfig();
  Task CheckConfigVersion();
  Task CheckShowUltimatePokerAio();
  Task CheckEnableRefillPack();
  void StartBankroll();
  Task PlayCue(SideBetCue::What cue, SideBetShow show, bool isWon);
  static void ShowNews();

  bool _isInSession = false, _isGamePlaying = false, _didBetJackpot = false;
  bool _willShowRefillPack = false, _showUltimateAio = false;

  inline static Ref<BaseGameScene> _instance;
};
