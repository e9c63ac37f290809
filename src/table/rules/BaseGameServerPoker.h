// The base of the poker tables' rules engines: it settles the two side bets that they share and pays them out. Their
// stakes are taken at the deal with all others; the pay tables are those that were chosen then.
#pragma once

#include "table/rules/BaseGameServer.h"
#include "table/rules/PokerSideBets.h"

class BaseGameServerPoker : public BaseGameServer {
 public:
  // Of the table's settings panel the engine sees only the pay tables that are chosen there. None: the default ones.
  const PokerPayTables* _settingPanel = nullptr;

  void ResetStartGame() override;

  // Both settle the bet and pay what it brings: when they return, the bankroll has stake and win.
  // `listCard` holds six cards, or five that `willGetNewCard` adds one to: the same one for the whole round. Every call
  // takes a card out of the shoe, whether it's used or not.
  SixCardBonusResult GetResultSixCard(const Ids& listCard, const Decimal& betMoney, bool willGetNewCard);
  ThreeCardBetResult GetResultThreeCard(const Ids& listCard, const Decimal& betMoney);

 protected:
  static constexpr int kNoCard = -1;
  int _currentSixCardID = kNoCard;
  // The choice at the deal.
  PokerPayTables _payTables;
};
