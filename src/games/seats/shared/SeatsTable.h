// A poker table from the blinds to the last pot: who sits there, whose turn it is, what they may do, and who wins what.
// It knows no clock, no screen and no bankroll. A hand is played like this:
//
//   table.StartHand(setup, money, draw);
//   do {
//     for (int seat; (seat = table.NextTurn()) >= 0;) table.Act(action of that seat);
//     table.CalculatePotEndRound();
//   } while (table.NextRound() is a Street or a RunOut);
//   table.PayPots();
#pragma once

#include <functional>

#include "games/seats/shared/SeatsRules.h"

namespace seats {

class SeatsTable {
 public:
  using Actions = std::vector<Stud5Action>;
  // Streets are numbered from 0.
  static constexpr int LAST_ROUND_INDEX = 3;

  explicit SeatsTable(const SeatsRules& rules) : _rules(&rules) {}

  // Seats the players, deals every card of the hand and takes blinds or antes. False, and nothing changes, when the
  // human can't pay the ante or the big blind.
  bool StartHand(const SeatsSetup& setup, const Decimal& humanMoney, const std::function<int()>& draw);
  static Decimal LeastMoney(const SeatsRules& rules, const SeatsSetup& setup);

  // ---- a street
  // Gives the turn to the next seat that has something to decide; -1 when the street's betting is over.
  int NextTurn();
  // FOLD, CALL, CHECK, BET, RAISE, ALL_IN: those of them that the seat may do, in this order.
  Actions GetListPossibleAction(int seat) const;
  struct Response {
    int seat;
    Stud5Action action;   // ALL_IN when the whole stack went in, whatever was asked
    Decimal stackAmount;  // all that the seat has put in during this street
  };
  // The seat whose turn it is acts. `total` is what a bet or a raise brings its stake of the street to; it's held
  // between the least raise and the stack.
  Response Act(Stud5Action action, const Decimal& total = 0);
  // The street's bets go into the pots. Returns who gets back what nobody called; an id of -1 for nobody.
  Stud5PotPlayer CalculatePotEndRound();

  enum class Next { Street, RunOut, Showdown, AllFold };
  // RunOut is a street without bets, because fewer than two players can still bet.
  Next NextRound();
  // Pays all pots to the best hands, or to the only player left.
  std::vector<PotResult> PayPots();

  // What the human would get if the table were left now. That folds the hand and brings nothing back, unless there's
  // nothing left to decide in it, as after an all-in: then the cards pay, those that are still to come as they would
  // come.
  Decimal CreditIfLeft() const;
  // All that the human has put into the pots that can still be won.
  Decimal HumansStake() const;

  // ---- what lies on the table
  const SeatsRules& Rules() const { return *_rules; }
  const SeatsSetup& Setup() const { return _setup; }
  const std::vector<Stud5Player>& Players() const { return _listPlayer; }
  const Stud5Player& GetPlayer(int id) const { return _listPlayer.at(static_cast<size_t>(id)); }
  // The board's cards as far as they are dealt.
  Ids OpenBoard() const;
  const Ids& WholeBoard() const { return _listCommunityCards; }
  int CurrentRound() const { return _currentRound; }
  int CurrentTurn() const { return _currentTurnIndex; }
  int DealerSeat() const { return _currentDealerPosition; }
  int SmallBlindSeat() const { return _currentSB; }
  int BigBlindSeat() const { return _currentBB; }
  Stud5Action CurrentRoundAction() const { return _currentRoundAction; }

  // The total that each player has to reach in this street, and the least that a raise brings it to.
  const Decimal& CurrentRaise() const { return _roundCurrentRaise; }
  Decimal LeastRaise() const;
  // The most that the human may choose: the stack, or the pot, and no more than anybody else can pay.
  Decimal MostRaise(int seat) const;
  const Decimal& BetOf(int seat) const { return _roundBets.at(static_cast<size_t>(seat)); }
  Decimal BetsOfRound() const;
  // Without and with the bets of this street.
  const Decimal& PotMoney() const { return _potMoney; }
  Decimal GetCurrentPotMoney() const { return _potMoney + BetsOfRound(); }
  const std::vector<Stud5Pot>& Pots() const { return _listPot; }
  // The main pot and the side pots as players count them: those that the same players can win are one.
  std::vector<Decimal> MainAndSidePots() const;

  int CountPlayingPlayer() const;
  // Who can still bet, without seat `myID`; -1 leaves nobody out.
  int CountPlayerHaveMoneyLeftExceptMe(int myID) const;
  // The first player still in who isn't this one: the human, as long as the human plays.
  const Stud5Player& GetPlayerToCalculateMoveAgainst(int seat) const;

  // For tests and tools that set a table up.
  Stud5Player& Player(int id) { return _listPlayer.at(static_cast<size_t>(id)); }

 private:
  void SeatPlayers(const Decimal& humanMoney);
  void DealCards(const std::function<int()>& draw);
  void MoveDealer();
  void ResetDataNextRound();
  void TakeBlinds();
  void TakeAntes();
  void PutIn(Stud5Player& player, const Decimal& total);

  bool MustAct(const Stud5Player& player) const;
  bool IsDecided() const;
  bool IsBigBlindOption(int seat) const;

  void TakeLayer(const Ids& seats, const Decimal& layer);
  void RankHands();
  Ids FindWinners(const Stud5Pot& pot);
  Ids FindLowWinners(const Stud5Pot& pot) const;
  void Credit(const Ids& winners, const Decimal& share, bool isLowHand, std::vector<PotResult>& results);

  const SeatsRules* _rules;
  SeatsSetup _setup;
  std::vector<Stud5Player> _listPlayer;
  Ids _listCommunityCards;
  std::vector<Stud5Pot> _listPot;
  Decimal _potMoney;

  int _currentDealerPosition = -2;  // until the first hand has chosen one
  int _currentSB = -1, _currentBB = -1;

  // The street.
  int _currentRound = 0;
  int _currentTurnIndex = -1;  // between two turns, the seat after which the next one is looked for
  Stud5Action _currentRoundAction = Stud5Action::NONE;
  std::vector<Decimal> _roundBets;
  Decimal _roundCurrentRaise, _roundLastRaise;
  int _raiseCount = 0;
};

}  // namespace seats
