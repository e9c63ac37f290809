// The rules engine of Crazy Four Poker and Four Card Poker: it deals, takes the stakes, and pays what FourCardRules
// says. Requests that don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/dealer/four_card/FourCardRules.h"
#include "games/dealer/four_card/FourCardSideBets.h"
#include "table/rules/BaseGameServerPoker.h"

namespace dealer {

// The pay tables in force. The settings panel shows and changes the choice; the engine copies it at the deal.
struct FourCardPayTables {
  int queenUp = FourCardSideBets::kDefaultQueenUp;
  int aceUp = FourCardSideBets::kDefaultAceUp;
  int aceBaby = FourCardSideBets::kDefaultAceBaby;
};

// What the deal has decided.
struct FourCardStart {
  FourCardDeal deal;
  CardHand userHand;
  AceUpResult queenUp, aceUp;
  AceBabyResult aceBaby;
  PrimeResult prime;
  int allowedPlay = 1;

  Decimal Credit() const { return queenUp.Credit() + aceUp.Credit() + aceBaby.Credit() + prime.Credit(); }
};

struct FourCardEnd {
  FourCardResult round;
  // In antes; 0 after a fold.
  int playCount = 0;
  SixCardBonusResult sixCard;
};

// What the engine tells its table. Each answer is a task that shows one step of the round.
class FourCardView {
 public:
  virtual ~FourCardView() = default;

  virtual Task HandleStartGame(FourCardStart start) = 0;
  virtual Task HandleEndGame(FourCardEnd end) = 0;
};

class FourCardServer : public BaseGameServerPoker {
 public:
  FourCardView* _view = nullptr;
  const FourCardPayTables* _sideBetTables = nullptr;

  bool RequestStartGame(const FourCardStakes& stakes);
  // Bets so many antes.
  bool RequestRaise(int playCount);
  bool RequestFold();

  PokerJackpotType GetPokerJackpotType() const override { return FourCardRules::JackpotHand(_deal); }
  CardHand DealerHand() const { return FourCardRules::BestHand(_deal.dealer); }
  // The last round's.
  const FourCardStakes& Stakes() const { return _stakes; }

  bool IsJackpotHandOpen() const override { return true; }

  // With the next card the six-card bonus may win; the other bets bring what they do without it.
  void GetHigherHandRankWinMoney(Decimal& winMoney, Decimal& loseMoney) override;
  // For developers, between rounds: the last round was this one.
  void Suppose(const FourCardDeal& deal, const FourCardStakes& stakes, int playCount);

 private:
  void EndRound(int playCount);

  FourCardDeal _deal;
  FourCardStakes _stakes;
  int _playCount = 0;
  bool _isPlaying = false;
};

}  // namespace dealer
