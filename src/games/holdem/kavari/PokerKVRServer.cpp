#include "games/holdem/kavari/PokerKVRServer.h"

#include "values/GameSetting.h"

namespace kavari {

void PokerKVRServer::InitStartGame() {
  _view->InitStartGame();
  _currentRound = KavariRound::Entry;
}

bool PokerKVRServer::RequestStartGame(const Decimal& anteMoney, const Decimal& bonusBetMoney, const Decimal& c5,
                                      const Decimal& sixCardBet) {
  if (_currentRound != KavariRound::Entry) return false;
  SettleSideBets();
  const KavariStakes stakes{anteMoney, bonusBetMoney, c5, sixCardBet};
  if (!BeginRound(anteMoney, stakes.Total())) return false;
  GenerateCard(1);
  _c5Result.reset();
  _sixCardResult.reset();
  _stakes = stakes;
  _currentRound = KavariRound::Flop;

  _deal = {};
  for (int* card : {&_deal._userCard0, &_deal._userCard1, &_deal._dealeerCard0, &_deal._dealerCard1})
    *card = GetCardFromList(6);
  for (int i = 0; i < 5; ++i) _deal._listCommunityCard.push_back(GetCardFromList(6));
  _deal._isHintFold = KavariRules::WillFoldThisHand(_deal._userCard0, _deal._userCard1);
  KeepRound();
  Run(_view->StartGameResponse(_deal));
  return true;
}

bool PokerKVRServer::RequestBet() {
  return CanCover(BetMoney()) && RequestDecision(true);
}

bool PokerKVRServer::RequestCheck() {
  return _currentRound != KavariRound::Flop && RequestDecision(false);
}

bool PokerKVRServer::RequestDecision(bool isBet) {
  if (_currentRound == KavariRound::Entry || _decision.Active()) return false;
  _decision = Run(HandleDecision(isBet));
  return true;
}

Task PokerKVRServer::HandleDecision(bool isBet) {
  co_await NextFrame();
  if (isBet && !TakeStake(BetMoney())) co_return;
  if (_currentRound == KavariRound::Flop) {
    ShowFlop();
  } else if (_currentRound == KavariRound::Turn) {
    ShowTurn(isBet);
  } else {
    ShowRiver(isBet);
  }
}

void PokerKVRServer::ShowFlop() {
  _currentRound = KavariRound::Turn;
  KeepRound();
  Run(_view->FlopRoundResponse(KavariRules::FlopHand(_deal)));
}

void PokerKVRServer::ShowTurn(bool isBet) {
  _stakes.isBetTurn = isBet;
  _currentRound = KavariRound::River;
  KeepRound();
  Run(_view->AnimTurnRound(KavariRules::TurnHand(_deal)));
}

void PokerKVRServer::ShowRiver(bool isBet) {
  _stakes.isBetRiver = isBet;
  _currentRound = KavariRound::Entry;
  const PokerKVRGameResultModel result = KavariRules::Showdown(_deal, _stakes);
  Pay(result._mainCredit);
  Pay(result._bonusBet.Credit());
  KeepRound();
  Run(_view->RiverRoundResponse(result._riverBetMoney, result._userHandRank, result));
}

PokerJackpotType PokerKVRServer::GetPokerJackpotType() const {
  return _currentRound == KavariRound::Flop ? PokerJackpotType::None : KavariRules::JackpotHand(_deal);
}

bool PokerKVRServer::RequestFold() {
  if (_currentRound != KavariRound::Flop || _decision.Active()) return false;
  _currentRound = KavariRound::Entry;
  const KavariBonusResult bonus = KavariRules::BonusBet(_deal, _stakes.bonus);
  Pay(bonus.Credit());
  GiveUpJackpot();  // it's for those who see the flop
  KeepRound();
  Run(_view->AnimFoldAndRestart(bonus));
  return true;
}

const SideBetResult& PokerKVRServer::RequestC5Result() {
  if (!_c5Result) {
    _c5Result = KavariRules::C5Bet(_deal, _stakes.c5);
    Pay(_c5Result->Credit());
    KeepRound();
  }
  return *_c5Result;
}

SixCardBonusResult PokerKVRServer::SixCardResult() const {
  const Ids& board = _deal._listCommunityCard;
  return PokerSideBets::SixCard({_deal._userCard0, _deal._userCard1, board[0], board[1], board[2], board[3]},
                                _stakes.sixCard, _payTables);
}

const SixCardBonusResult& PokerKVRServer::RequestSixCardResult() {
  if (!_sixCardResult) {
    _sixCardResult = SixCardResult();
    _sixCardResult->SixCardId = _deal._listCommunityCard[3];
    Pay(_sixCardResult->Credit());
    KeepRound();
  }
  return *_sixCardResult;
}

void PokerKVRServer::SettleSideBets() {
  if (_deal._listCommunityCard.empty()) return;
  RequestC5Result();
  if (_stakes.sixCard > 0) RequestSixCardResult();
}

Decimal PokerKVRServer::CreditIfPlayedOn(const Draw&) const {
  if (_deal._listCommunityCard.empty()) return 0;
  Decimal credit;
  if (!_c5Result) credit += KavariRules::C5Bet(_deal, _stakes.c5).Credit();
  if (!_sixCardResult) credit += SixCardResult().Credit();
  if (_currentRound == KavariRound::Entry) return credit;
  const PokerKVRGameResultModel result = KavariRules::Showdown(_deal, _stakes);
  return credit + result._mainCredit + result._bonusBet.Credit();
}

Decimal PokerKVRServer::CreditIfUndone() const {
  return BaseGameServer::CreditIfUndone() - _stakes.bonus + KavariRules::BonusBet(_deal, _stakes.bonus).Credit();
}

}  // namespace kavari
