// The rules engine of Video Poker. It's played for credits, each worth a sum of the bankroll. In the edition of this
// game alone a credit is one chip and all chips are credits; else the player buys some, and the rest of the bankroll
// lies beside them. The deck runs on from round to round until it's empty.
#pragma once

#include "games/paytable/video_poker/VideoPokerRules.h"
#include "table/rules/BaseGameServer.h"

namespace paytable {

// A hand after the draw.
struct VideoPokerHand {
  std::vector<int> cards;
  VideoPokerHandResult result;
};

// What the engine tells its table. It runs these tasks and doesn't wait for their end.
class VideoPokerView {
 public:
  virtual ~VideoPokerView() = default;

  virtual Task AnimStartGame(std::vector<int> listCard) = 0;
  virtual Task AnimGamePlay(std::vector<VideoPokerHand> hands) = 0;
};

class VideoPokerServer : public BaseGameServer {
 public:
  VideoPokerView* _view = nullptr;
  bool _isAllInOne = true;

  // ---- credits
  Decimal CreditPrice() const { return _isAllInOne ? _creditPrice : Decimal(1); }
  Decimal GetTotalCredit() const;
  // What of the bankroll isn't in credits.
  Decimal MoneyLeft() const;
  // In place of the credits that there are. Not during a round.
  bool BuyCredits(const Decimal& price, const Decimal& count);

  // ---- a round
  // `betCredit` credits on each hand.
  bool RequestStartGame(int betCredit, int handCount);
  // Every hand keeps the cards at these places, 0 to 4, and gets others for the rest.
  bool RequestDeal(const std::vector<int>& listCardHoldIndex);
  bool IsRunning() const { return _isRunning; }
  // As it was dealt.
  const Ids& GetListOriginCard() const { return _listOriginCard; }

  // The stake; or what the dealt cards have won already, if that's more.
  Decimal CreditIfUndone() const override;

 private:
  int DrawFor(const Ids& hand);
  Ids GetListCardOfHand(const Ids& held);
  void Report(const VideoPokerHandResult& result) const;

  Decimal _creditPrice = 100, _totalCredit;
  Ids _listOriginCard;
  int _handCount = 1, _betCreditCount = 1;
  bool _isRunning = false;
};

}  // namespace paytable
