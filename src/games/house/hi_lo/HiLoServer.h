// The rules engine of Hi-Lo: it deals a run, settles its guesses and pays the stake when the player collects. Requests
// that don't fit the run, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/house/hi_lo/HiLoRules.h"
#include "table/rules/BaseGameServer.h"

namespace hi_lo {

// What the engine tells its table.
class HiLoView {
 public:
  using Ids = std::vector<int>;
  virtual ~HiLoView() = default;
  // The last card of a list counts; those before it were drawn and thrown away.
  virtual void HandleStartGame(const Ids& listFaceUpCard) = 0;
  // After an ace or a king another card is guessed on: the last one of `listDealCardAfterAK`.
  virtual void HandleWinBet(Decimal winMoney, const Ids& listDealCard, const Ids& listDealCardAfterAK, bool isHigh) = 0;
  // `isHigh`: the card was higher.
  virtual void HandleLoseGame(const Ids& listDealCard, bool isHigh) = 0;
  virtual void HandleCollect(Decimal money) = 0;
};

class HiLoServer : public BaseGameServer {
 public:
  HiLoView* _view = nullptr;

  bool RequestDeal(const Decimal& money);
  bool RequestHiLo(bool isReqHigh);
  // Not before the first right guess.
  bool RequestCollect();

  float GetCurrentPayoutHigh() const { return HiLoRules::GetPayOutHigh(GetCurrentCardValue()); }
  float GetCurrentPayoutLow() const { return HiLoRules::GetPayOutLow(GetCurrentCardValue()); }
  int GetCurrentCardValue() const { return HiLoRules::GetPointOfCard(_faceUpCard); }
  Decimal GetCurrentBetMoney() const { return HiLoRules::Whole(_stake); }

  // Before the first guess the bet goes back, afterwards the player collects.
  Decimal CreditIfPlayedOn(const Draw&) const override;

 private:
  Ids GetCardDeal(int pointToBeAvoided, bool isDiscardAK);

  bool _isRunning = false, _didGuess = false;
  Decimal _bet;
  float _stake = 0;
  int _faceUpCard = 0;
};

}  // namespace hi_lo
