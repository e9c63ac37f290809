#include "games/blackjack/ban_luck/BanLuckServer.h"

#include "app/player/UserController.h"

namespace ban_luck {

bool BanLuckServer::RequestStartGame(const Decimal& wager) {
  if (IsOpen() || wager < 1 || !CanCover(wager * kWagersOfBankroll)) return false;
  TakeRoundStake(0);
  GenerateCard(1);
  _owed = 0;
  _isRunning = true;
  const BanLuckRound::Results results = _round.Deal(wager, Shoe(), Random::Game());
  Move(results);
  Run(_view->HandleStartGame(results));
  return true;
}

bool BanLuckServer::RequestHit() {
  if (!IsOpen()) return false;
  const BanLuckRound::Results results = _round.Hit(Shoe());
  Move(results);
  Run(_view->HandleHit(_round.User().Cards.back(), results));
  return true;
}

bool BanLuckServer::RequestReveal(int seat) {
  if (!IsOpen()) return false;
  const std::optional<BanLuckComResult> result = _round.Reveal(seat);
  if (!result) return false;
  Move({*result});
  Run(_view->HandleCheck(*result));
  return true;
}

bool BanLuckServer::RevealAll() {
  if (!IsOpen()) return false;
  const BanLuckRound::Results results = _round.RevealAll();
  Move(results);
  Run(_view->HandleCheckAll(results));
  return true;
}

bool BanLuckServer::RequestEscape() {
  if (!CanEscape()) return false;
  _isRunning = false;
  KeepRound();
  return true;
}

void BanLuckServer::Move(const BanLuckRound::Results& results) {
  for (const BanLuckComResult& result : results) _owed += result.moneyChanged;
  if (_owed < 0) {
    Pay(-_owed);
    _owed = 0;
  } else {
    const Decimal paid = std::min(_owed, UserController::GetInstance().BankRoll());
    if (TakeStake(paid)) _owed -= paid;
  }
  KeepRound();
}

Decimal BanLuckServer::CreditIfPlayedOn(const Draw&) const {
  if (!IsOpen() || CanEscape()) return 0;
  BanLuckRound rest = _round;
  Decimal owed = _owed;
  for (const BanLuckComResult& result : rest.RevealAll()) owed += result.moneyChanged;
  return -std::min(owed, UserController::GetInstance().BankRoll());
}

}  // namespace ban_luck
