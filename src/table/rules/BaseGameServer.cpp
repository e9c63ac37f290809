#include "table/rules/BaseGameServer.h"

#include "app/player/UserController.h"
#include "cards/CardHandRanker.h"
#include "cards/StackShoe.h"
#include "values/GameCatalogue.h"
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

BaseGameServer::Ids BaseGameServer::GetCardsFromList(int count, int deckCount) {
  Ids cards;
  while (static_cast<int>(cards.size()) < count) cards.push_back(GetCardFromList(deckCount));
  return cards;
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
  if (stake < 0 || !CanCover(stake + JackpotStake())) return false;
  UserController::GetInstance().KeepHasBet();
  RequestJackpot();  // of the round before
  LogStartGameMoney();
  _progress = Progress::Staked;
  _stakesBefore = _books.stakes;
  _settledStakes = 0;
  _jackpotStakes = 0;
  TakeWithJackpot(stake, JackpotStake());
  // The collection of all games pays without a stake too; a one-game edition only what was staked for.
  _isJackpotOpen = _jackpotPool && (DidBetJackpot() || Utility::IsAllInOneApp());
  return true;
}

bool BaseGameServer::BeginRound(const Decimal& ante, const Decimal& total) {
  if (ante <= 0 || !TakeRoundStake(total)) return false;
  ResetStartGame();
  _anteBetMoney = ante;
  return true;
}

bool BaseGameServer::TakeWithJackpot(const Decimal& stake, int64_t jackpotStake) {
  if (stake < 0 || !TakeStake(stake + jackpotStake)) return false;
  if (jackpotStake <= 0) return true;
  _jackpotStakes += jackpotStake;
  _jackpotPool->Change(jackpotStake);
  return true;
}

void BaseGameServer::Pay(const Decimal& amount) {
  if (amount <= 0) return;
  UserController& user = UserController::GetInstance();
  user.BankRoll(user.BankRoll() + amount);
  _books.pays += amount;
}

void BaseGameServer::PaySettled(const Decimal& stake, const Decimal& credit) {
  _settledStakes += stake;
  Pay(credit);
}

// ---- leaving in mid-round

Decimal BaseGameServer::CreditIfUndone() const {
  return _books.stakes - _stakesBefore - _jackpotStakes - _settledStakes;
}

Decimal BaseGameServer::CreditIfLeft() const {
  if (IsUndone()) return CreditIfUndone();
  const Rehearsal rehearsal;
  Ids shoe = _listCard;
  return CreditIfPlayedOn([&shoe] {
    if (shoe.empty()) shoe = CardUtils::GenerateRandomDeck(1);
    return CardUtils::GetCardFromList(shoe);
  });
}

std::vector<JackpotWin> BaseGameServer::JackpotIfLeft() const {
  return IsUndone() && !IsJackpotHandOpen() ? std::vector<JackpotWin>() : DecideJackpot();
}

int64_t BaseGameServer::JackpotStakesBack() const {
  return IsUndone() && _isJackpotOpen && !IsJackpotHandOpen() ? _jackpotStakes : 0;
}

void BaseGameServer::KeepRound() {
  _progress = _progress == Progress::Staked ? Progress::Dealt : Progress::Decided;
  KeepMoney();
}

void BaseGameServer::KeepMoney() {
  int64_t jackpot = JackpotStakesBack();
  for (const JackpotWin& win : JackpotIfLeft()) jackpot += win.money;
  if (std::exchange(_jackpotOnTable, jackpot) != jackpot) _jackpotPool->KeepOnTable(jackpot);
  _keptCredit = CreditIfLeft();
  UserController::GetInstance().KeepMoneyOnTable(_keptCredit + jackpot);  // saves both
  _kept = _books;
}

void BaseGameServer::Update() {
  // Money that moved without a word would be credited twice, or not at all.
  if (_kept != _books) KeepMoney();
}

void BaseGameServer::OnDestroy() {
  if (_kept != _books) KeepMoney();
  const Decimal credit = _keptCredit;
  if (const int64_t jackpot = JackpotStakesBack()) {
    _jackpotPool->Change(-jackpot);
    Pay(jackpot);
    _isJackpotOpen = false;
    KeepMoney();  // they have left the pool
  }
  RequestJackpot();
  credit < 0 ? void(TakeStake(-credit)) : Pay(credit);
  UserController::GetInstance().KeepMoneyOnTable(0);
}

// ---- the jackpot

std::vector<JackpotWin> BaseGameServer::JackpotHands() const {
  return {{.poker = GetPokerJackpotType(), .aces = GetBlackjackJackpotType()}};
}

std::vector<JackpotWin> BaseGameServer::DecideJackpot() const {
  if (!_isJackpotOpen) return {};
  std::vector<JackpotWin> wins = JackpotHands();
  for (JackpotWin& win : wins) _jackpotPool->Appraise(win);
  std::erase_if(wins, [](const JackpotWin& win) { return win.money <= 0; });
  return wins;
}

std::vector<JackpotWin> BaseGameServer::RequestJackpot() {
  std::vector<JackpotWin> wins = DecideJackpot();
  if (std::exchange(_isJackpotOpen, false)) {
    for (JackpotWin& win : wins) {
      _jackpotPool->Appraise(win);  // the one before may have emptied the pool
      Pay(win.money);
      _jackpotPool->Change(-win.money);
    }
    KeepMoney();
  }
  return wins;
}

// ---- money for watching advertisements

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
