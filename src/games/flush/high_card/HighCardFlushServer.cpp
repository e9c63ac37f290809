#include "games/flush/high_card/HighCardFlushServer.h"

namespace flush {

using enum HighCardflushVariant;

bool HighCardFlushServer::RequestStartGame(const HighCardFlushStakes& stakes) {
  if (_isPlaying || !BeginRound(stakes.ante, stakes.Total())) return false;
  _stakes = stakes;
  _checks = _raises = 0;
  Deal();
  _isPlaying = true;

  Decimal settled;
  HighCardFlushStart start{.deal = _deal, .flush = {}, .straightFlush = {}, .allOrNothing = {}};
  if (Plays(FLUSH_RUSH)) {
    const Ids four(_deal.user.begin(), _deal.user.begin() + 4);
    start.allOrNothing = FlushRush::CalculateAllOrNothingSideBetResult(stakes.allOrNothing, four);
    settled = stakes.allOrNothing;
  } else if (!Plays(CHASE_THE_FLUSH)) {
    start.flush = HighCardFlushRules::Flush(_deal, stakes);
    start.straightFlush = HighCardFlushRules::StraightFlush(_deal, stakes);
    settled = stakes.flush + stakes.straightFlush;
  }
  PaySettled(settled, start.Credit());
  KeepRound();
  Run(_view->AnimStartGame(start));
  return true;
}

void HighCardFlushServer::Deal() {
  GenerateCard(1);
  _deal = {};
  for (int count = Plays(CHASE_THE_FLUSH) ? 3 : 7; count > 0; --count) {
    _deal.user.push_back(GetCardFromList(1));
    _deal.dealer.push_back(GetCardFromList(1));
  }
  const int community = Plays(CHASE_THE_FLUSH) ? 4 : Plays(KEEP_IT_STRAIGHT) ? 3 : 0;
  for (int i = 0; i < community; ++i) _deal.community.push_back(GetCardFromList(1));
}

bool HighCardFlushServer::RequestRaise(int antes) {
  const int allowed = AllowedRaise();
  const bool isAllowed = Plays(CHASE_THE_FLUSH) ? antes == allowed : antes >= 1 && antes <= allowed;
  if (!_isPlaying || !isAllowed || !TakeStake(_stakes.ante * antes)) return false;
  _raises += antes;
  if (Plays(FLUSH_RUSH) && _raises < kRushRaises) {
    KeepRound();
    Run(_view->AnimBetStreetFlushRush());
  } else {
    EndRound(_raises);
  }
  return true;
}

bool HighCardFlushServer::RequestFold() {
  if (!_isPlaying || (Plays(CHASE_THE_FLUSH) && _checks < kChecks)) return false;
  EndRound(0);
  return true;
}

bool HighCardFlushServer::RequestCheck() {
  if (!_isPlaying || !Plays(CHASE_THE_FLUSH) || _checks == kChecks) return false;
  HighCardFlushLateBets bets;
  if (_checks + 1 == kChecks) bets = LateBets();
  ++_checks;
  Pay(bets.Credit());
  KeepRound();
  Run(_view->AnmCheckChaseFlush(_checks, bets));
  return true;
}

HighCardFlushLateBets HighCardFlushServer::LateBets() const {
  HighCardFlushLateBets bets;
  if (Plays(KEEP_IT_STRAIGHT)) bets.secondChance = HighCardFlushRules::SecondChance(_deal, _stakes);
  if (Plays(FLUSH_RUSH)) bets.straightFlush = HighCardFlushRules::StraightFlush(_deal, _stakes);
  if (Plays(CHASE_THE_FLUSH) && _checks < kChecks) bets.sameSuit = HighCardFlushRules::SameSuit(_deal, _stakes);
  if (Plays(FLUSH_RUSH) || (Plays(CHASE_THE_FLUSH) && _checks < kChecks))
    bets.flush = HighCardFlushRules::Flush(_deal, _stakes);
  return bets;
}

void HighCardFlushServer::EndRound(int raiseCount) {
  _isPlaying = false;
  const HighCardFlushEnd end{HighCardFlushRules::Showdown(_deal, _stakes, raiseCount), raiseCount, LateBets()};
  Pay(end.round.Credit() + end.bets.Credit());
  KeepRound();
  Run(_view->AnimEndGame(end));
}

Decimal HighCardFlushServer::CreditIfPlayedOn(const Draw&) const {
  if (!_isPlaying) return 0;
  return HighCardFlushRules::Showdown(_deal, _stakes, 0).Credit() + LateBets().Credit();
}

}  // namespace flush
