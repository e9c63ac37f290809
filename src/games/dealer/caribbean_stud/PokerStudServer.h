// The rules engine of Caribbean Stud: it deals, takes the stakes, and pays what PokerStudRules says. Requests that
// don't fit the round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/dealer/caribbean_stud/PokerStudRules.h"
#include "table/rules/BaseGameServerPoker.h"

namespace dealer {

// What the engine tells its table. Each answer is a task that shows one step of the round.
class PokerStudView {
 public:
  virtual ~PokerStudView() = default;

  virtual Task AnimDealCard(PokerStudDeal deal, CardHand userHand, SixCardBonusResult sixCard) = 0;
  // `in` has a card for each of `out`, in the same order.
  virtual Task AnimSwitchCard(std::vector<int> out, std::vector<int> in, CardHand userHand, Decimal fee) = 0;
  virtual Task AnimateResult(PokerStudResultResponse result) = 0;
  virtual Task AnimFoldAndRestart(CardHand dealerHand) = 0;
};

class PokerStudServer : public BaseGameServerPoker {
 public:
  PokerStudView* _view = nullptr;

  bool RequestDealCard(const PokerStudStakes& stakes, PokerStudGameVariant variant);
  // Oasis: once a round, and only with the money for the bet that follows.
  bool RequestSwitchCard(const Ids& cards);
  bool RequestBet();
  bool RequestFold();

  bool CanSwitch() const { return _isPlaying && !_hasSwitched && _variant == PokerStudGameVariant::Oasis; }
  Decimal SwitchFee(size_t cards) const { return _stakes.ante * PokerStudRules::GetSwitchFee(cards); }
  // With the bet, where that follows by itself.
  Decimal SwitchPrice(size_t cards) const {
    return SwitchFee(cards) + (cards == PokerStudRules::kSwitchThatBets ? _stakes.Bet() : 0);
  }

  // On the five cards that were dealt, not on switched ones.
  PokerJackpotType GetPokerJackpotType() const override { return _jackpotType; }
  bool IsJackpotHandOpen() const override { return true; }
  // The last round's.
  const PokerStudStakes& Stakes() const { return _stakes; }
  const Ids& UserCards() const { return _deal.user; }

 private:
  PokerStudDeal _deal;
  PokerStudStakes _stakes;
  PokerStudGameVariant _variant = PokerStudGameVariant::Standard;
  PokerJackpotType _jackpotType = PokerJackpotType::None;
  bool _isPlaying = false, _hasSwitched = false;
};

}  // namespace dealer
