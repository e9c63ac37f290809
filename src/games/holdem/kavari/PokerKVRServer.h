// The rules engine of Kavari: it deals, takes the stakes, and pays what KavariRules says. Requests that don't fit the
// round, or that the bankroll doesn't cover, change nothing and answer false.
#pragma once

#include "games/holdem/kavari/PokerKVRView.h"
#include "table/rules/BaseGameServerPoker.h"

namespace kavari {

class PokerKVRServer : public BaseGameServerPoker {
 public:
  PokerKVRView* _view = nullptr;

  void InitStartGame();
  // The deal. Five cards lie on the table from here on, so the side bets are decided, even after a fold.
  bool RequestStartGame(const Decimal& anteMoney, const Decimal& bonusBetMoney, const Decimal& c5,
                        const Decimal& sixCardBet);
  // The player's decisions; bet and check act a frame later.
  bool RequestBet();
  bool RequestCheck();
  bool RequestFold();

  // The side bets that the table shows after the round. Each is paid once, however often it's asked for.
  const SideBetResult& RequestC5Result();
  const SixCardBonusResult& RequestSixCardResult();
  PokerJackpotType GetPokerJackpotType() const override;

  KavariRound GetCurrentRount() const { return _currentRound; }
  // The stakes of the last round.
  const Decimal& GetBonusBetMoney() const { return _stakes.bonus; }
  const Decimal& GetC5BetMoney() const { return _stakes.c5; }
  Ids GetListUserCard() const { return {_deal._userCard0, _deal._userCard1}; }

  // After the flop whoever leaves checks to the end. The bonus lies decided in the first cards.
  Decimal CreditIfPlayedOn(const Draw&) const override;
  Decimal CreditIfUndone() const override;

 private:
  bool RequestDecision(bool isBet);
  Task HandleDecision(bool isBet);
  void ShowFlop();
  void ShowTurn(bool isBet);
  void ShowRiver(bool isBet);
  void SettleSideBets();
  SixCardBonusResult SixCardResult() const;
  // What a bet costs at the current decision.
  Decimal BetMoney() const { return _currentRound == KavariRound::Flop ? _stakes.FlopBet() : _stakes.ante; }

  PokerKVRStartGameModel _deal;
  KavariStakes _stakes;
  KavariRound _currentRound = KavariRound::Entry;
  Running _decision;
  std::optional<SideBetResult> _c5Result;
  std::optional<SixCardBonusResult> _sixCardResult;
};

}  // namespace kavari
