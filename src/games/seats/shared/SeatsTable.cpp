/*
 * Keeps the state of one poker hand and moves its money. Bets leave a player's stack for
 * _roundBets, go from there into _listPot when a street ends, and return to the winners' stacks in
 * PayPots. The highest bet of the street decides who must still act and what they may do. Each
 * street needs its turns finished, then CalculatePotEndRound, then NextRound, because NextRound
 * wipes the street's bets.
 */
#include "games/seats/shared/SeatsTable.h"

#include <algorithm>

#include "cards/CardHandComparer.h"
#include "engine/base/Random.h"
#include "values/GameSetting.h"

namespace seats {

using enum Stud5Action;

// ---- the beginning of a hand

Decimal SeatsTable::LeastMoney(const SeatsRules& rules, const SeatsSetup& setup) {
  return rules.traits.hasBlinds ? setup.stake * 2 : setup.stake;
}

bool SeatsTable::StartHand(const SeatsSetup& setup, const Decimal& humanMoney, const std::function<int()>& draw) {
  if (humanMoney < LeastMoney(*_rules, setup)) return false;
  _setup = setup;
  // The order counts: dealing needs the seats, and ResetDataNextRound needs the new dealer to
  // place the turn. It also sizes _roundBets, into which blinds and antes are paid.
  SeatPlayers(humanMoney);
  DealCards(draw);
  _listPot.clear();
  _potMoney = 0;
  _currentRound = 0;
  MoveDealer();
  ResetDataNextRound();
  if (_rules->traits.hasBlinds)
    TakeBlinds();
  else
    TakeAntes();
  return true;
}

void SeatsTable::SeatPlayers(const Decimal& humanMoney) {
  const SeatsRules::Traits& traits = _rules->traits;
  // Resizing keeps the computers' stacks from the hand before, so they play on with what they won
  // or lost.
  _listPlayer.resize(static_cast<size_t>(_setup.playerCount));
  const auto characters = _rules->GetRandomCharacter(_setup.playerCount - 1, _setup.aiLevel);
  for (size_t seat = 0; seat < _listPlayer.size(); ++seat) {
    Stud5Player& player = _listPlayer[seat];
    player.id = static_cast<int>(seat);
    player.lastAction = NONE;
    player.hand = player.lowHand = {};
    if (seat == 0) {
      player.moneyLeft = humanMoney;
      continue;
    }
    player.name = GameSetting::LIST_PLAYER_NAME[seat];
    // The list has no entry for the human, so seat 1 takes entry 0.
    player.comCharacterInfo = characters[seat - 1];
    // With a stake of 10, refillBelow 20, refillFrom 50 and refillTo 101, a stack under 200 is
    // replaced by one of 500 to 1000.
    if (player.moneyLeft < _setup.stake * traits.refillBelow)
      player.moneyLeft = _setup.stake * Random::Game().Range(traits.refillFrom, traits.refillTo);
    player.moneyLeft = player.moneyLeft.Round();
  }
}

void SeatsTable::DealCards(const std::function<int()>& draw) {
  const auto fill = [&](Ids& cards, int count) {
    cards.clear();
    while (std::ssize(cards) < count) cards.push_back(draw());
  };
  // Cards for all streets are drawn now. CreditIfLeft relies on this to settle a hand before its
  // board is open.
  for (Stud5Player& player : _listPlayer) fill(player.cards, _rules->traits.handCards);
  fill(_listCommunityCards, _rules->traits.boardCards);
}

void SeatsTable::MoveDealer() {
  if (!_rules->traits.hasBlinds) return;
  // -2 means that no hand has had a dealer yet. Later the button moves on one seat and wraps: of
  // five players, seat 4 is followed by seat 0. The wrap also catches a table that has become
  // smaller.
  _currentDealerPosition =
      _currentDealerPosition == -2 ? _rules->FirstDealer(_setup.playerCount) : _currentDealerPosition + 1;
  if (_currentDealerPosition >= _setup.playerCount) _currentDealerPosition = 0;
}

void SeatsTable::ResetDataNextRound() {
  _currentRoundAction = NONE;
  // NextTurn begins one seat after this one. So -1 lets seat 0 open, and the dealer's seat lets
  // the one after it open.
  _currentTurnIndex = _rules->traits.hasBlinds ? _currentDealerPosition : -1;
  _raiseCount = 0;
  _roundCurrentRaise = _roundLastRaise = 0;
  _roundBets.assign(_listPlayer.size(), 0);
  for (Stud5Player& player : _listPlayer) {
    // Those who folded keep their last action, and so stay out until SeatPlayers clears it for the
    // next hand.
    if (player.IsPlaying()) player.lastAction = NONE;
  }
}

// With two players the dealer posts the big blind.
void SeatsTable::TakeBlinds() {
  _currentSB = (_currentDealerPosition + 1) % _setup.playerCount;
  _currentBB = (_currentDealerPosition + 2) % _setup.playerCount;
  PutIn(Player(_currentSB), _setup.stake);
  PutIn(Player(_currentBB), _setup.stake * 2);
  _roundCurrentRaise = _setup.stake * 2;
  _roundLastRaise = _setup.stake;
  _currentRoundAction = RAISE;
  // The search for the first turn starts after the big blind. The blinds leave lastAction at NONE,
  // so who posted one still gets a turn.
  _currentTurnIndex = _currentBB;
}

void SeatsTable::TakeAntes() {
  for (Stud5Player& player : _listPlayer) PutIn(player, _setup.stake);
  // Antes go into a pot before anybody acts, so the first street opens with nothing owed.
  CalculatePotEndRound();
  ResetDataNextRound();
}

// `total` is what the bet of the street should reach, not what is added. With 10 already in and a
// total of 30, the player pays 20; with only 15 left, all 15 go in and the bet stands at 25.
void SeatsTable::PutIn(Stud5Player& player, const Decimal& total) {
  Decimal& bet = _roundBets[static_cast<size_t>(player.id)];
  const Decimal paid = std::min(total - bet, player.moneyLeft);
  player.moneyLeft -= paid;
  bet += paid;
}

// ---- turns

// All who can bet act once in a street, and again until they have matched the highest bet. Nobody is asked who owes
// nothing and has nobody left to bet against.
bool SeatsTable::MustAct(const Stud5Player& player) const {
  if (!player.CanBet()) return false;
  const Decimal& bet = BetOf(player.id);
  // Example: a player has 10 in against a big blind of 20, whose owner had only 8. If nobody else
  // can get beyond 10 either, there is nothing to win with more money, and no turn comes.
  if (bet < _roundCurrentRaise) {
    // A blind is owed in full only to somebody who could pay it.
    return std::any_of(_listPlayer.begin(), _listPlayer.end(), [&](const Stud5Player& other) {
      return other.id != player.id && other.IsPlaying() && BetOf(other.id) + other.moneyLeft > bet;
    });
  }
  return player.lastAction == NONE && CountPlayerHaveMoneyLeftExceptMe(player.id) > 0;
}

int SeatsTable::NextTurn() {
  if (CountPlayingPlayer() < 2) return -1;
  // Looks at every seat once, the present one last: from seat 3 of five the order is 4, 0, 1, 2,
  // 3. If none must act, _currentTurnIndex stays as it was.
  for (int i = 1; i <= _setup.playerCount; ++i) {
    const int seat = (_currentTurnIndex + i) % _setup.playerCount;
    if (MustAct(GetPlayer(seat))) return _currentTurnIndex = seat;
  }
  return -1;
}

// Everybody else has just called the big blind.
bool SeatsTable::IsBigBlindOption(int seat) const {
  return _rules->traits.hasBlinds && _currentRound == 0 && seat == _currentBB &&
         std::all_of(_roundBets.begin(), _roundBets.end(), [&](const Decimal& bet) { return bet == _setup.stake * 2; });
}

SeatsTable::Actions SeatsTable::GetListPossibleAction(int seat) const {
  const Stud5Player& player = GetPlayer(seat);
  const Decimal owed = _roundCurrentRaise - BetOf(seat);
  const bool canCheck = owed <= 0;
  // A stack that just equals the debt can't call: who owes 20 and has 20 left gets FOLD and
  // ALL_IN.
  const bool canCall = !canCheck && player.moneyLeft > owed;
  const bool canBet = _roundCurrentRaise == 0;
  // The limit on raises doesn't hold in the last street. A raise also needs an opponent who still
  // has money to answer it.
  const bool canRaise = !canBet && BetOf(seat) + player.moneyLeft >= LeastRaise() &&
                        (_raiseCount < _rules->MaxRaise(_setup) || _currentRound == LAST_ROUND_INDEX) &&
                        CountPlayerHaveMoneyLeftExceptMe(seat) > 0;
  if (canRaise && IsBigBlindOption(seat)) return {CHECK, RAISE};

  Actions actions{FOLD};
  if (canCall) actions.push_back(CALL);
  if (canCheck) actions.push_back(CHECK);
  if (canBet) actions.push_back(BET);
  if (canRaise) actions.push_back(RAISE);
  // Nothing lies between a call and the least raise. With a pot limit all-in is only for who can't call.
  if ((canRaise && !_setup.isPotLimit) || (!canCall && !canCheck)) actions.push_back(ALL_IN);
  return actions;
}

Decimal SeatsTable::LeastRaise() const {
  return _roundCurrentRaise == 0 ? _setup.stake : _roundCurrentRaise + _roundLastRaise;
}

Decimal SeatsTable::MostRaise(int seat) const {
  // Nobody can call more than the richest opponent still in can reach. If the others can reach 80
  // and 120, a stack of 200 may go up to 120.
  Decimal others;
  for (const Stud5Player& player : _listPlayer) {
    if (player.id != seat && player.IsPlaying()) others = std::max(others, BetOf(player.id) + player.moneyLeft);
  }
  const Decimal all = std::min(others, BetOf(seat) + GetPlayer(seat).moneyLeft);
  return _setup.isPotLimit ? std::min(all, GetCurrentPotMoney() + _roundCurrentRaise) : all;
}

SeatsTable::Response SeatsTable::Act(Stud5Action action, const Decimal& total) {
  // Acts for the seat that NextTurn has chosen, so that call must come first. The caller picks an
  // action from GetListPossibleAction; only the amount is adjusted here.
  Stud5Player& player = Player(_currentTurnIndex);
  if (action == CHECK || action == FOLD) {
    player.lastAction = action;
    if (action == CHECK) _currentRoundAction = CHECK;
    return {player.id, action, 0};
  }

  const Decimal all = BetOf(player.id) + player.moneyLeft;
  // If the least raise is 30, a total of 25 becomes 30. A player who can reach only 28 then goes
  // all-in with 28, and a call that takes the whole stack becomes ALL_IN as well.
  Decimal newTotal = action == ALL_IN ? all : action == CALL ? _roundCurrentRaise : std::max(total, LeastRaise());
  if (newTotal >= all) {
    newTotal = all;
    action = ALL_IN;
  }
  PutIn(player, newTotal);

  if (action != CALL && newTotal >= _roundCurrentRaise + _roundLastRaise) {
    _roundLastRaise = _roundCurrentRaise == 0 ? _setup.stake : _roundCurrentRaise;
    _roundCurrentRaise = newTotal;
    if (action == RAISE) ++_raiseCount;
  }
  player.lastAction = _currentRoundAction = action == ALL_IN ? RAISE : action;
  return {player.id, action, newTotal};
}

// ---- pots

Stud5PotPlayer SeatsTable::CalculatePotEndRound() {
  // Example: bets of 20, 50 and 80 first add 150 to _potMoney. The first layer takes 20 from three
  // seats, the second 30 from two, and the last 30 goes back to its owner, which leaves 120. Each
  // pass empties at least one bet, so the loop ends.
  _potMoney += BetsOfRound();
  _roundCurrentRaise = _roundLastRaise = 0;
  // The bets go in layer by layer, each as high as the smallest bet that is left.
  for (;;) {
    Ids seats;
    Decimal layer;
    for (const Stud5Player& player : _listPlayer) {
      const Decimal& bet = BetOf(player.id);
      if (bet <= 0) continue;
      if (seats.empty() || bet < layer) layer = bet;
      seats.push_back(player.id);
    }
    if (seats.empty()) return {};
    if (seats.size() == 1) {
      _roundBets[static_cast<size_t>(seats.front())] = 0;
      // The lone bet was counted in _potMoney above, so it has to come out again when it returns
      // to the stack.
      _potMoney -= layer;
      Player(seats.front()).moneyLeft += layer;
      return {seats.front(), layer};
    }
    TakeLayer(seats, layer);
  }
}

// A pot goes on as long as all who paid into it keep paying. Then a new one begins, without those who stopped.
void SeatsTable::TakeLayer(const Ids& seats, const Decimal& layer) {
  // The lists are compared in order. That works because both come from walking _listPlayer, so
  // they're sorted by seat.
  auto pot = std::find_if(_listPot.begin(), _listPot.end(), [&](const Stud5Pot& each) {
    return std::equal(each.players.begin(), each.players.end(), seats.begin(), seats.end(),
                      [](const Stud5PotPlayer& player, int seat) { return player.id == seat; });
  });
  if (pot == _listPot.end()) {
    // Adding a pot can move the others in memory, so the iterator is taken anew from emplace.
    pot = _listPot.emplace(pot);
    for (const int seat : seats) pot->players.push_back({seat, 0});
  }
  for (Stud5PotPlayer& player : pot->players) {
    player.stack += layer;
    _roundBets[static_cast<size_t>(player.id)] -= layer;
  }
}

std::vector<Decimal> SeatsTable::MainAndSidePots() const {
  std::vector<Ids> winners;
  std::vector<Decimal> pots;
  for (const Stud5Pot& pot : _listPot) {
    // Payers who folded don't count here. A pot of 30 from seats 0, 1 and 2 and one of 40 from
    // seats 1 and 2 show as 30 and 40, but as a single 70 once seat 0 has folded.
    Ids canWin;
    for (const Stud5PotPlayer& player : pot.players) {
      if (GetPlayer(player.id).IsPlaying()) canWin.push_back(player.id);
    }
    const auto same = std::find(winners.begin(), winners.end(), canWin);
    if (same == winners.end()) {
      winners.push_back(canWin);
      pots.push_back(pot.Total());
    } else {
      pots[static_cast<size_t>(same - winners.begin())] += pot.Total();
    }
  }
  return pots;
}

SeatsTable::Next SeatsTable::NextRound() {
  // Counts on even when the hand ends, so after a showdown the index is one past LAST_ROUND_INDEX.
  ++_currentRound;
  if (CountPlayingPlayer() < 2) return Next::AllFold;
  if (_currentRound > LAST_ROUND_INDEX) {
    RankHands();
    return Next::Showdown;
  }
  ResetDataNextRound();
  // No seat has the id -1, so this counts everybody who can still bet.
  return CountPlayerHaveMoneyLeftExceptMe(-1) < 2 ? Next::RunOut : Next::Street;
}

// ---- the end of a hand

void SeatsTable::RankHands() {
  for (Stud5Player& player : _listPlayer) {
    if (!player.IsPlaying()) continue;
    player.hand = _rules->HighHand(player.cards, _listCommunityCards);
    // Without high-low the low hands stay empty, FindLowWinners finds nobody, and the high hands
    // take everything.
    if (_setup.isHighLow) player.lowHand = _rules->LowHand(player.cards, _listCommunityCards);
  }
}

std::vector<PotResult> SeatsTable::PayPots() {
  const bool isAllFold = CountPlayingPlayer() < 2;
  std::vector<PotResult> results;
  // The list is emptied as it's taken over, so a second call pays nothing.
  for (const Stud5Pot& pot : std::exchange(_listPot, {})) {
    const Decimal total = pot.Total();
    const Ids high = FindWinners(pot), low = FindLowWinners(pot);
    if (isAllFold) {
      Credit(high, total, false, results);
      continue;
    }
    // With 100 in the pot, two high winners and one low winner, each high hand gets 25 and the low
    // hand 50.
    const Decimal half = low.empty() ? total : total / 2;
    Credit(high, _rules->Share(half, static_cast<int>(high.size())), false, results);
    if (!low.empty()) Credit(low, _rules->Share(half, static_cast<int>(low.size())), true, results);
  }
  _potMoney = 0;
  return results;
}

Ids SeatsTable::FindWinners(const Stud5Pot& pot) {
  Ids winners;
  for (const Stud5PotPlayer& each : pot.players) {
    Stud5Player& player = Player(each.id);
    if (!player.IsPlaying()) continue;
    // The first player still in leads without a comparison, so a hand that ended by folds needs no
    // ranked cards. Leaders are all equal, so comparing with one of them is enough: a better hand
    // replaces them and a tie joins them.
    const auto result = winners.empty()
                            ? CardHandCompareResult::Win
                            : CardHandComparer::ComparePokerRank(player.hand, Player(winners[0]).hand, false, false);
    if (result == CardHandCompareResult::Lose) continue;
    if (result == CardHandCompareResult::Win) winners.clear();
    winners.push_back(each.id);
  }
  return winners;
}

// The smaller value is the better low hand.
Ids SeatsTable::FindLowWinners(const Stud5Pot& pot) const {
  Ids winners;
  for (const Stud5PotPlayer& each : pot.players) {
    const Stud5Player& player = GetPlayer(each.id);
    if (!player.IsPlaying() || player.lowHand._listCard.empty()) continue;
    // With values of 50, 40 and 40, the second hand replaces the first and the third shares with
    // it.
    const int best = winners.empty() ? 0 : GetPlayer(winners[0]).lowHand.HandRankLow;
    if (!winners.empty() && player.lowHand.HandRankLow > best) continue;
    if (player.lowHand.HandRankLow < best) winners.clear();
    winners.push_back(each.id);
  }
  return winners;
}

void SeatsTable::Credit(const Ids& winners, const Decimal& share, bool isLowHand, std::vector<PotResult>& results) {
  for (const int id : winners) {
    Player(id).moneyLeft += share;
    // Each player has at most one entry for high and one for low. Wins of 60 and 40 from two pots
    // with the high hand give one result of 100.
    const auto result = std::find_if(results.begin(), results.end(), [&](const PotResult& each) {
      return each.winPlayerID == id && each.isLowHand == isLowHand;
    });
    if (result == results.end())
      results.push_back({id, isLowHand, share});
    else
      result->money += share;
  }
}

bool SeatsTable::IsDecided() const {
  if (CountPlayingPlayer() < 2) return true;
  const bool isBettingOver =
      std::none_of(_listPlayer.begin(), _listPlayer.end(), [&](const Stud5Player& player) { return MustAct(player); });
  // Betting must be over in this street and impossible in later ones: either this is the last
  // street, or fewer than two players can still bet.
  return isBettingOver && (_currentRound >= LAST_ROUND_INDEX || CountPlayerHaveMoneyLeftExceptMe(-1) < 2);
}

Decimal SeatsTable::CreditIfLeft() const {
  if (_listPlayer.empty()) return 0;
  const Stud5Player& human = GetPlayer(0);
  if (!human.IsPlaying() || (human.CanBet() && !IsDecided())) return 0;
  // The hand is finished on a copy, so the table itself stays as it is. Bets must enter the pots
  // and hands be ranked before PayPots can divide them. The human's gain is the difference between
  // the two stacks.
  SeatsTable end = *this;
  end.CalculatePotEndRound();
  end.RankHands();
  end.PayPots();
  return end.GetPlayer(0).moneyLeft - human.moneyLeft;
}

Decimal SeatsTable::HumansStake() const {
  if (_listPlayer.empty() || !GetPlayer(0).IsPlaying()) return 0;
  Decimal paid = BetOf(0);
  for (const Stud5Pot& pot : _listPot) {
    for (const Stud5PotPlayer& player : pot.players) {
      if (player.id == 0) paid += player.stack;
    }
  }
  return paid;
}

// ---- what lies on the table

Ids SeatsTable::OpenBoard() const {
  static constexpr size_t kOpen[] = {0, 3, 4, 5};
  // The round can stand one past the last street after a showdown, hence the inner limit. The
  // outer one covers games with a smaller board or none.
  const size_t open = std::min(kOpen[std::min(_currentRound, LAST_ROUND_INDEX)], _listCommunityCards.size());
  return Ids(_listCommunityCards.begin(), _listCommunityCards.begin() + static_cast<ptrdiff_t>(open));
}

Decimal SeatsTable::BetsOfRound() const {
  Decimal total;
  for (const Decimal& bet : _roundBets) total += bet;
  return total;
}

int SeatsTable::CountPlayingPlayer() const {
  return static_cast<int>(std::count_if(_listPlayer.begin(), _listPlayer.end(),
                                        [](const Stud5Player& player) { return player.IsPlaying(); }));
}

int SeatsTable::CountPlayerHaveMoneyLeftExceptMe(int myID) const {
  return static_cast<int>(std::count_if(_listPlayer.begin(), _listPlayer.end(), [&](const Stud5Player& player) {
    return player.id != myID && player.CanBet();
  }));
}

const Stud5Player& SeatsTable::GetPlayerToCalculateMoveAgainst(int seat) const {
  const auto found = std::find_if(_listPlayer.begin(), _listPlayer.end(),
                                  [&](const Stud5Player& player) { return player.id != seat && player.IsPlaying(); });
  // With no opponent left, the first seat is returned, so the reference still points to a player.
  return found == _listPlayer.end() ? _listPlayer.front() : *found;
}

}  // namespace seats
