// The flow of the pai gow table: the deal with the side bets that it decides, the player setting the hand by hand or by
// the house way, and the showdown. The cards of a round lie there until the next bet.
#pragma once

#include "games/pai_gow/PaiGowPokerServer.h"
#include "games/pai_gow/PaiGowPokerStatsController.h"
#include "table/scene/BaseGameScene.h"

class Button;
class CardExchange;

namespace pai_gow {

class PaiGowMiscController;
class PaiGowPokerCardController;
class PaiGowPokerStatPanel;
class PaiGowSidebetPanel;
class PaiGowTrainModeCardSubmitPanel;
class PaigowPokerDealerHouseWayPanel;
class PaigowSettingPanel;

class PaiGowPokerGameController : public BaseGameScene, public PaiGowPokerView {
 public:
  void Start() override;
  // False when the engine refuses the deal.
  bool StartRound();

  // ---- what the player does
  void OnClickFinish();
  void OnClickHouseWay();
  // The next house way, or the one before, shows how it sets the same cards.
  void OnClickStepHouseWay(int step);
  void ShowStatistics();

  // ---- what the engine tells
  Task AnimStartGame(PaiGowStart start) override;
  Task AnimEndGame(PaiGowEnd end) override;

  // The player, or the table, has changed the setting.
  void OnPaigowCardChangePosition();

  // ---- what the settings tell
  void ExecuteChangeVariant(PaiGowPokerVariant variant);
  // Another house way, or its tips on or off.
  void OnChangeHouseWay();

  // Wired by the layout.
  PaiGowPokerServer* _server = nullptr;
  PaigowSettingPanel* _settingPanel = nullptr;
  PaiGowPokerCardController* _cardController = nullptr;
  CardExchange* _exchange = nullptr;
  PaiGowMiscController* _hands = nullptr;
  PaigowPokerDealerHouseWayPanel* _houseWayPanel = nullptr;
  PaiGowSidebetPanel* _sideBetPanel = nullptr;
  PaiGowTrainModeCardSubmitPanel* _trainModeCardSubmitPanel = nullptr;
  Button *_houseWay = nullptr, *_finish = nullptr;
  Button *_previousWay = nullptr, *_nextWay = nullptr;
  Object* _handNames = nullptr;  // on the cloth, where there is room for them

  // The order in which the bets are asked for. The last four are told at the deal.
  enum Bet {
    kAnte,
    kFortune,
    kPushAceHigh,
    kLowHand,
    kHighHand,
    kEmperorChallenge,
    kInsurrance,
    kLucky8s,
    kJokolo,
    kBets
  };

 protected:
  // In training the mark can be read first.
  bool MayRebet() const override { return !_isTraining; }

 private:
  // ---- side bets
  Task AnimOtherSideBets(PaiGowStart start);
  // Lights the cards that made the win: the player's, or those of both sides.
  Task AnimBetOnCards(Bet bet, PaigowBetResult result, std::string name, std::string loss, bool isOnBoth = false,
                      bool isAmongSeveral = false);
  Task AnimWager(Bet bet, MainBet wager, std::string name);
  void ToggleShowSideBet(bool isShown);

  // ---- setting the hand
  Task BeginSetting();
  void ShowInGameButtons();
  void ShowHouseWay();
  Task AnimUseHouseWay(PaiGowAiType way);
  Task AnimStepHouseWay();
  // The table moves the cards, as this way sets them.
  Task AnimMoves(PaigowAi way);
  void PauseSetting();
  void ResumeSetting();
  void FinishHand();
  Ids FrontCards() const;
  Ids BackCards() const;
  // With unequal wagers the hand is set by the house way.
  bool IsForced() const { return _server->Stakes().AreWagersUnequal(); }

  // ---- the end
  Task AnimShowdown(PaiGowEnd end);
  void GradeHand(const PaiGowEnd& end);
  Task EndTable();
  void LeaveLastRound();

  PaiGowPokerStatsController _statController;
  Ref<PaiGowPokerStatPanel> _statPanel;
  Ids _dealt;
  bool _isTraining = false;  // in this round
  bool _isSetting = false;
};

}  // namespace pai_gow
