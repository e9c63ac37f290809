#include "table/rules/BaseGameServer.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"

Decimal BaseGameServer::_anteBetMoney = GameSetting::DEFAULT_BET_MONEY;

void BaseGameServer::GenerateCard(int deckCount) {
  _listCard = CardUtils::GenerateRandomDeck(deckCount);
}

int BaseGameServer::GetCardFromList(int deckCount) {
  if (_isTest && _testCard >= 0 && _testCard < 50) return _testCard * 4 + _testCardSuit;
  if (_listCard.empty()) GenerateCard(std::max(deckCount, 1));
  return CardUtils::GetCardFromList(_listCard);
}

bool BaseGameServer::CanCover(const Decimal& stake) {
  return UserController::GetInstance().BankRoll() >= stake;
}

bool BaseGameServer::TakeStake(const Decimal& stake) {
  if (stake < 0 || !CanCover(stake)) return false;
  UserController& user = UserController::GetInstance();
  user.BankRoll(user.BankRoll() - stake);
  _books.stakes += stake;
  return true;
}

bool BaseGameServer::TakeRoundStake(const Decimal& stake) {
  if (!CanCover(stake)) return false;
  LogStartGameMoney();
  return TakeStake(stake);
}

void BaseGameServer::Pay(const Decimal& amount) {
  if (amount <= 0) return;
  UserController& user = UserController::GetInstance();
  user.BankRoll(user.BankRoll() + amount);
  _books.pays += amount;
}

void BaseGameServer::RequestGetMoneyAfterWatchAds() {
  const Decimal money = GetWatchAdsMoney();
  UserController& user = UserController::GetInstance();
  user.BankRoll(user.BankRoll() + money);
  AddOutsideMoney(money);
  user.ChipFromFreeBankroll(user.ChipFromFreeBankroll() + money);
  Events::Send(MessengerDefine::RequestGetMoneyAfterWatchAds);
}

Decimal BaseGameServer::GetWatchAdsMoney() {
  _anteBetMoney = UserController::GetInstance().LastBet();
  return UserController::GetInstance().GetWatchAdsMoney();
}

Decimal BaseGameServer::GetMaxWatchAdsMoney() {
  return UserController::GetMaxWatchAdsMoney();
}

void BaseGameServer::GetHigherHandRankWinMoney(Decimal& winMoney, Decimal& loseMoney) {
  winMoney = loseMoney = 0;
}

static BaseGameServer::Outs FindOuts(const BaseGameServer::Ids& hand, const BaseGameServer::Ids& left) {
  BaseGameServer::Outs outs;
  if (CardUtils::CanHaveHigherFlush(hand)) {
    if (const auto flushes = CardUtils::GetListHigherFlush(hand, left)) outs.insert(flushes->begin(), flushes->end());
  }
  if (const auto fullHouses = CardUtils::GetListHigherFullHouse(hand, left)) {
    auto& cards = outs[PokerHandType::FullHouse];
    for (const auto& [rank, completing] : *fullHouses) cards.insert(cards.end(), completing.begin(), completing.end());
  }
  outs[PokerHandType::FourOfKind] = CardUtils::GetListHigherFourOfKind(hand, left);
  return outs;
}

Task BaseGameServer::GetHaveHigherRankThanStraight(Ids listCardID, Ids listCardLeft,
                                                   std::function<void(const Outs&)> callback) {
  CardHandRanker::SortHandRank(listCardID, true);
  const Outs outs = FindOuts(listCardID, listCardLeft);
  co_await NextFrame();
  callback(outs);
}
