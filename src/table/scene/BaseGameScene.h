// The base of every table's scene controller: the start of the table, the displays while bets are placed, the jackpot
// bet and its win, and what a round's end brings besides its result. A table derives from it, registers its views with
// SetController, and writes its flow as tasks.
#pragma once

#include <vector>

#include "app/RunningTable.h"
#include "cards/CardHandComparer.h"
#include "table/rules/JackpotPool.h"
#include "table/rules/MainBet.h"
#include "table/scene/SideBetShow.h"
#include "values/GameCatalogue.h"

class BaseChipController;
class BaseGameServer;
class BaseJackpotPanelController;
class BaseMiscController;
class BaseSettingPanel;
class BaseTrailController;
class BettingSteps;
class ButtonSets;
class ChipBetPanelController;
class ChipSpot;
class GameResultPanel;
class HandRankItem;
class SpeedPanelController;
class UserMoneyPanel;

// What a round brought the player, and how that's told.
struct RoundResult {
  // A main bet: what it won beside its stake, and what comes back of both.
  struct Bet {
    ChipSpot* spot;
    Decimal win{}, back{};
  };
  CardHandCompareResult outcome = CardHandCompareResult::Draw;  // seen from the player
  std::vector<Bet> bets{};
  // With what it was won, or, instead of YOU LOSE, why it was lost.
  std::string text{};
  // The win that is told and counts as a record; none: all that comes back, with its stakes.
  std::optional<Decimal> won{};
  // Seconds, times the speed, until the chips go; none: as long as usual.
  std::optional<float> stay{};
  // In whose statistics it counts, where that isn't the scene's game.
  std::optional<GameType> countsFor{};

  // Nothing for a bet that wasn't made.
  void Add(ChipSpot* spot, const MainBet& bet) {
    if (bet.stake > 0) bets.push_back({.spot = spot, .win = bet.win, .back = bet.Credit()});
  }
  Decimal Back() const;
};

class BaseGameScene : public RunningTable {
 public:
  // The controller of the open table; none between tables.
  static BaseGameScene* Instance() { return _instance.Get(); }

  bool StartsLast() const override { return true; }
  void Start() override;
  void OnDestroy() override { RemoveCommonListeners(); }

  // Runs when the table starts: brings up settings, speed, chips and money, one after the other. Then the table hears
  // of picked chips, and TakeBets begins the first round.
  virtual Task AnimateFirstStart();
  // Opens the first of the table's betting steps. Tables that bet in another way have their own.
  virtual void TakeBets();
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
  // A round that has much to tell is told quicker after a while: nobody waits long for the next bet.
  // Nothing is hurried that is celebrated, and time that a panel takes doesn't count.
  void Update() override;

  // ---- while bets are placed
  // A chip of the picker was tapped; it goes to the spot whose turn it is.
  virtual void OnChipBetClick(const Decimal& chip);
  // All that the player has bet in this round.
  virtual Decimal GetTotalBet();
  // Those that were made: of the betting steps all but the first.
  int CountSideBets() const;
  // The bankroll without those bets; 0 when the player has chosen one that doesn't cover them.
  Decimal MoneyLeft();
  void UpdateBettingUI(bool willScrollChipBetPanel);
  void ShowChipPicker(bool willScroll = true);
  void HideChipPicker();

  // ---- a round, from its deal to the next bets
  // Whose statistics it counts in.
  virtual GameType Game() const { return Utility::GetCurrentGameType(); }
  // The first thing when the engine has dealt: no more betting, the last bets are kept, money and speed are shown.
  // `untold` is what the deal has paid already: the bankroll is shown without it until the table tells of it. A `note`
  // goes to the analytics service.
  void BeginRound(const Decimal& untold = 0, const std::string& note = "");
  // Whether the bankroll covers a bet that the player has just decided on; tells them when it doesn't.
  static bool CanBet(const Decimal& money);
  // A decision was tapped: nothing more can be until the next one.
  void Decide();
  // Chips of that bet go to its spot, one stack for each ante, and leave the bankroll on the screen.
  void LayBet(ChipSpot* spot, const Decimal& money, int stacks = 1);
  // The player takes all of such a bet back.
  void TakeBackBet(ChipSpot* spot);
  // A bet is decided before the round ends: the player bets that much less from here on.
  void DropBet(const Decimal& bet);
  // A fold: the dealer takes all main bets.
  void LoseMainBets();
  // Tells the result with banner and sound, pays or takes the main bets, and leaves on the cloth what each brought.
  // As with a side bet's show, the result has a name of its own first: braces within a co_await break the compiler.
  Task AnimResult(RoundResult& result) { return ShowResult(result); }
  // What came last can be read before the cards go, also where the player doesn't wait for anything else.
  Task LetRead();
  // Counts a fold, which has no banner that would do it.
  void BookFold() const;
  // What a round's end brings besides the next bets: Booked, all that ShowAds does; Quiet, as after a fold, none of it;
  // Waiting, as Quiet, and no automatic rebet either.
  enum class Ending { Booked, Quiet, Waiting };
  // After all has been shown, an empty table takes the next bets: the same ones where the player wants that.
  Task FinishRound(Ending ending = Ending::Booked);
  // The two halves of it, for tables where the last round can be seen until the next bet.
  void ClearTable();
  Task BeginNextRound(Ending ending = Ending::Booked);

  // Its parts, for tables that end or begin in their own way.
  // These are the last bets from now on, by spot: 0 where none was made.
  void InitStartGame(const std::vector<Decimal>& listBet);
  bool IsGamePlaying() const override { return _isGamePlaying; }
  void IsGamePlaying(bool isPlaying);
  bool HasBets() override { return GetTotalBet() > 0; }
  void AddOutsideMoney(const Decimal& money) override;
  // The table is between rounds again. Options that were changed meanwhile come into force.
  void EndRound();
  // Books the round's net result as the biggest win or loss, and returns it.
  Decimal CalculateWinLoseMoney();
  // After the result was shown: books it as the biggest win or loss, and maybe shows an advertisement or asks for a
  // rating.
  void ShowAds();
  void RequestShowRatePanel(bool didWin);

  // A message that the round waits for, until the player has read it.
  static Task Tell(std::string text);
  // Tells what became of a side bet, with its chips.
  Task AnimSideBet(SideBetShow& show) { return ShowSideBet(show); }

  // ---- the jackpot
  // What the next round stakes on it: 0 where the option is off.
  Decimal JackpotStake() const;
  // Shows the chip of the stake that the deal has taken. The bankroll is without it already.
  void BetJackPot();
  // Shows what the round's cards win, a poker hand or aces. The engine pays it; a round that won nothing goes on at
  // once.
  Task AnimWinJackpot();
  Task AnimWinJackpotPoker() { return AnimWinJackpot(); }
  // For tables that light up the winning cards around it.
  virtual Task ShowJackpotHand(const JackpotWin&) { co_return; }
  virtual void HideJackpotHand() {}

  // ---- money for watching advertisements
  virtual void OnWatchAdsReceiveMoneyClick();
  void OnFinishWatchRewarded();
  virtual void OnRequestGetMoneyAfterWatchAds();

  // ---- the offer of another card
  // Shows which better hands the cards that are left could make of `listCard`.
  Task ShowCanHaveHigherHandPanel(std::vector<int> listCard, std::vector<int> listCardLeft);
  virtual void OnSuccessWatchAdsHigherHandRankPanel() {}

  virtual void OnUserMoneyChange();
  void OnChangeBankroll();

  // Wired by the table's frame.
  BaseSettingPanel* _settings = nullptr;  // may be absent
  UserMoneyPanel* _userMoneyPanel = nullptr;
  UserMoneyPanel* _currentBetMoneyPanel = nullptr;
  BaseMiscController* _misController = nullptr;
  ChipBetPanelController* _chipBetPanel = nullptr;  // may be absent
  SpeedPanelController* _speedPanel = nullptr;      // may be absent
  BettingSteps* _steps = nullptr;                   // has bets only where a table lists them
  ButtonSets* _buttons = nullptr;
  BaseTrailController* _trail = nullptr;
  GameResultPanel* _gameResultPanel = nullptr;
  HandRankItem *_userHandRankItem = nullptr, *_dealerHandRankItem = nullptr;

 protected:
  // Off: the others at the table take their time.
  virtual bool Hurries() const { return true; }
  // Off: the next round waits for the player, whatever the settings say.
  virtual bool MayRebet() const { return true; }
  // On: lost rounds may ask for a rating, too.
  virtual bool AsksForRatingAfterLoss() const { return false; }
  void RemoveCommonListeners();
  // Where a bet of the betting steps lies, or the first of its places, and how much lies there.
  ChipSpot* SpotOf(size_t bet) const;
  const Decimal& Amount(size_t bet) const;
  // Then each of them is told in passing.
  bool HasSeveralSideBets() const { return CountSideBets() > 1; }
  // 1 before a win is celebrated: waits that begin in the same frame are hurried no more.
  void SetPace(float pace);

  BaseGameServer* _baseServer = nullptr;
  BaseChipController* _baseChipController = nullptr;
  BaseJackpotPanelController* _baseJackPotPanel = nullptr;
  float _speed = 1;

 private:
  Task AnimJackpotHand(JackpotWin win);
  Task CheckConfig();
  void StartBankroll();
  Task ShowResult(RoundResult result);
  bool HasUntoldSideBets() const;
  Task ShowSideBet(SideBetShow show);
  Task PlayCue(SideBetCue::What cue, SideBetShow show);
  static void ShowNews();

  Decimal _raised;        // what the player has bet since the deal
  Decimal _outsideShown;  // of the money from outside the round, what the bankroll's panel has counted in
  float _watched = 0;     // seconds since the player could decide anything
  float _pace = 1;        // the less, the quicker all is told
  bool _isInSession = false, _isGamePlaying = false;

  inline static Ref<BaseGameScene> _instance;
};
