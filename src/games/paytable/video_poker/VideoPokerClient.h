// The flow of Video Poker: the player chooses hands and credits, deals, holds cards and draws; then one hand after the
// other is told. It answers to the rules engine, which tells it each step.
#pragma once

#include "games/paytable/video_poker/VideoPokerServer.h"
#include "table/scene/BaseGameScene.h"

class Button;
class Label;

namespace paytable {

class VideoPokerCardHand;
class VideoPokerPayTable;
class VideoPokerRebuyPanel;

class VideoPokerClient : public BaseGameScene, public VideoPokerView {
 public:
  static constexpr int kMostHands = 10;

  void Start() override;
  void TakeBets() override;

  // ---- what the player does
  void OnClickBetHandCount();
  void OnClickBetCreditCount();
  void OnClickBetMax();
  void OnDealClick();
  void OnClickCard(int index);
  void OnClickStartGame();  // the draw
  void OnClickSeePay();
  void OnClickShowRebuyButton();
  void OnClickFinishRebuy(const Decimal& price, const Decimal& count);

  // ---- what the engine tells
  Task AnimStartGame(std::vector<int> listCard) override;
  Task AnimGamePlay(std::vector<VideoPokerHand> hands) override;

  // Money from outside goes beside the credits, or is credits.
  void OnUserMoneyChange() override;
  Decimal GetTotalBet() override { return 0; }

  // Wired by the layout.
  // The first hand is the one that the player touches.
  VideoPokerServer* _server = nullptr;
  std::vector<VideoPokerCardHand*> _hands;
  VideoPokerPayTable* _payTable = nullptr;
  VideoPokerRebuyPanel* _rebuyPanel = nullptr;
  Label* _message = nullptr;
  UserMoneyPanel *_userCreditPanel = nullptr, *_winPanel = nullptr;
  Button *_drawButton = nullptr, *_seePaysButton = nullptr, *_handButton = nullptr, *_betOneButton = nullptr,
         *_betMaxButton = nullptr, *_dealButton = nullptr, *_reBuyButton = nullptr;

 private:
  // Of many hands some may have won.
  bool AsksForRatingAfterLoss() const override;
  int HandCount() const;
  // Whether there are credits for that; tells the player when there aren't.
  bool Covers(int hands, int credits);
  void SetHandCountIndex(int index);
  void SetCredits(int credits);
  void ShowMoney();
  void ShowEntryButton();
  Task ShowHand(size_t index, VideoPokerHand hand, std::vector<int> held, float pace);
  void ShowResultPanel(const std::vector<VideoPokerHand>& hands, int totalWin);
  void EndGame();

  int _currentHandCountIndex = 0, _currentBetCreditCount = 1;
};

}  // namespace paytable
