#include "app/player/UserController.h"

#include "app/player/JackpotAccount.h"
#include "engine/base/Clamped.h"
#include "values/Clock.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

using Saver = MyPlayerDataSaver;

// Amounts a little below 0 stay, so that a table may debit before it credits.
static constexpr int kMoneyFloor = -3456;
static constexpr int kHighestMoneyFloor = -34567;
static constexpr int kBankRollFloor = -34567;

static constexpr std::array kLastBetKeys = {
    PlayerPrefKey::UserLastBet,  PlayerPrefKey::UserLastBet1, PlayerPrefKey::UserLastBet2, PlayerPrefKey::UserLastBet3,
    PlayerPrefKey::UserLastBet4, PlayerPrefKey::UserLastBet5, PlayerPrefKey::UserLastBet6, PlayerPrefKey::UserLastBet7,
    PlayerPrefKey::UserLastBet8, PlayerPrefKey::UserLastBet9};
static_assert(kLastBetKeys.size() == UserController::kLastBets);

// How much of a gain counts for a player whose money would come to more than `above`.
struct Damping {
  Decimal above;
  int percent;
  Decimal smallestGain;  // smaller ones count in full
};
static constexpr Damping kDampings[] = {
    {GameSetting::OneQuintillion, 88, GameSetting::OneTrillion},
    {GameSetting::OneQuadrillion, 90, GameSetting::OneBillion},
    {GameSetting::OneTrillion, 93, GameSetting::OneMillion},
    {GameSetting::OneBillion, 95, GameSetting::OneMillion},
};

static Decimal WithinLimits(const Decimal& value, int floor) {
  if (value >= UserController::kMaxMoney) return UserController::kMaxMoney;
  return value < floor ? Decimal() : value;
}

// Early versions kept amounts as whole numbers; they become texts.
static void ConvertOldAmount(const std::string& key, int byDefault) {
  const int old = Saver::GetInt(key, byDefault);
  if (old != byDefault) Saver::SetDecimal(key, old);
}

UserController& UserController::GetInstance() {
  static UserController user;
  return user;
}

void UserController::Init() {
  ConvertOldAmount(PlayerPrefKey::UserMoney, GameSetting::DEFAULT_MONEY);
  _money = Saver::GetDecimal(PlayerPrefKey::UserMoney, GameSetting::DEFAULT_MONEY);
  _bankRoll = Saver::GetDecimal(PlayerPrefKey::UserBankRoll, GameSetting::DEFAULT_MONEY);
  _highestMoney = Saver::GetDecimal(PlayerPrefKey::HighestUserMoney, GameSetting::DEFAULT_MONEY);
  // What an earlier run kept outside the bankroll stays there until a bankroll is chosen again. Early versions didn't
  // store it; their money is rounded.
  const Decimal difference = _money - _bankRoll;
  _currentSessionMoney = Saver::GetAmount(PlayerPrefKey::MoneyOutsideBankRoll, difference >= 1 ? difference : 0);
  CreditMoneyOnTable();
  if (_bankRoll < 1) _currentSessionMoney = 0;
  if (_money < 1) _money = GameSetting::DEFAULT_MONEY;
  if (_bankRoll < 1) _bankRoll = _money;
  _startBankroll = _chipFromFreeBankroll = 0;
  _enableBankroll = false;

  ConvertOldAmount(PlayerPrefKey::UserLastBet, GameSetting::DEFAULT_BET_MONEY);
  _lastBetPaiGow = Saver::GetAmount(PlayerPrefKey::UserLastBetPaiGow, GameSetting::DEFAULT_BET_MONEY);

  _timeRefillMoneyFree = Saver::GetInt(PlayerPrefKey::UserRefillMoneyCount, 0, 0, INT32_MAX);
  _customCardBackName = Saver::GetString(PlayerPrefKey::CustomCardBackName, GameSetting::DEFAULT_CARD_BACK_NAME);
  _userID = Saver::GetString(PlayerPrefKey::UserID, "");
}

void UserController::Save() {
  if (saveStat) saveStat();
  Saver::Save();
}

// ---- money

void UserController::BankRoll(const Decimal& value) {
  _bankRoll = WithinLimits(value, kMoneyFloor);
  Saver::SetDecimal(PlayerPrefKey::UserBankRoll, _bankRoll);
  Saver::SetDecimal(PlayerPrefKey::MoneyOutsideBankRoll, _currentSessionMoney);
  Money(_currentSessionMoney + _bankRoll);
}

void UserController::Money(Decimal value) {
  value = WithinLimits(value, kMoneyFloor);
  for (const Damping& damping : kDampings) {
    if (value <= damping.above) continue;
    const Decimal gain = value - _money;
    if (gain > damping.smallestGain && gain < _money / 30) value = _money + gain * damping.percent / 100;
    break;
  }
  SetMoney(Utility::RoundDecial(value, 0));
  if (_money > _highestMoney) HighestMoney(_money);
}

void UserController::SetMoney(const Decimal& value) {
  _money = value;
  Saver::SetDecimal(PlayerPrefKey::UserMoney, _money);
}

void UserController::HighestMoney(const Decimal& value) {
  _highestMoney = WithinLimits(value, kHighestMoneyFloor);
  Saver::SetDecimal(PlayerPrefKey::HighestUserMoney, _highestMoney);
}

void UserController::SetBankRoll(const Decimal& value) {
  _currentSessionMoney = _money - value;
  BankRoll(value);
  _startBankroll = value;
}

void UserController::KeepMoneyOnTable(const Decimal& value) {
  Saver::SetDecimal(PlayerPrefKey::MoneyOnTable, value);
  Saver::Save();
}

// The last run ended in the middle of a round: the player gets what leaving the table would have brought.
void UserController::CreditMoneyOnTable() {
  JackpotAccount::CloseTable();
  const Decimal owed = std::max(-_bankRoll, Saver::GetDecimal(PlayerPrefKey::MoneyOnTable, 0));
  if (owed == 0) return;
  BankRoll(_bankRoll + owed);
  KeepMoneyOnTable(0);
}

void UserController::UpdateMoney() {
  if (_bankRoll < kBankRollFloor) BankRoll(GameSetting::DEFAULT_MONEY);
}

// ---- money from outside the tables

void UserController::TimeRefillMoney(int count) {
  _timeRefillMoneyFree = count;
  Saver::SetInt(PlayerPrefKey::UserRefillMoneyCount, count);
}

void UserController::AddRefillPack() {
  TimeRefillMoney(AddClamped(_timeRefillMoneyFree, GameSetting::REFILL_PACK_TIME));
  Save();
}

void UserController::ChipFromFreeBankroll(const Decimal& value) {
  const Decimal increase = value - _chipFromFreeBankroll;
  if (increase > 0 && showFreeChips) showFreeChips(increase);
  _chipFromFreeBankroll = value;
}

Decimal UserController::GetWatchAdsMoney() const {
  return std::min(LastBet() + 3 * GameSetting::DEFAULT_ADS_MONEY, GetMaxWatchAdsMoney());
}

Decimal UserController::GetMaxWatchAdsMoney() {
  return GameSetting::OneBillion;
}

// ---- bets

static std::string LastBetKey(int spot) {
  return kLastBetKeys.at(static_cast<size_t>(spot)) + Utility::GetGameName();
}

bool UserController::HasBet() const {
  return !Saver::GetString(PlayerPrefKey::UserLastBet, "").empty();
}

void UserController::KeepHasBet() {
  if (!HasBet()) Saver::SetDecimal(PlayerPrefKey::UserLastBet, GameSetting::DEFAULT_BET_MONEY);
}

bool UserController::HasLastBets() const {
  return !Saver::GetString(LastBetKey(0), "").empty();
}

Decimal UserController::LastBet(int spot) const {
  if (HasLastBets()) return Saver::GetAmount(LastBetKey(spot), 0);
  if (spot > 0 && HasBet()) return 0;  // nobody has bet there
  const Decimal ante = Saver::GetAmount(PlayerPrefKey::UserLastBet, 0);
  return ante > 0 ? ante : GameSetting::DEFAULT_BET_MONEY;
}

void UserController::LastBet(int spot, const Decimal& value) {
  const Decimal bet = value < 0 ? Decimal(1) : value;
  Saver::SetDecimal(LastBetKey(spot), bet);
  if (spot == 0) Saver::SetDecimal(PlayerPrefKey::UserLastBet, bet);
}

void UserController::LastBetPaiGow(const Decimal& value) {
  _lastBetPaiGow = value;
  Saver::SetDecimal(PlayerPrefKey::UserLastBetPaiGow, value);
}

// ---- who the player is

void UserController::UserID(const std::string& value) {
  _userID = value;
  Saver::SetString(PlayerPrefKey::UserID, value);
}

void UserController::CustomCardBackName(const std::string& value) {
  _customCardBackName = value;
  Saver::SetString(PlayerPrefKey::CustomCardBackName, value);
}

// ---- the best and worst hand of each game

static std::vector<int> IDs(const CardList& cards) {
  std::vector<int> ids;
  for (const CardPtr& card : cards) ids.push_back(card->ID());
  return ids;
}

static void LogHand(const std::string& rankKey, const std::string& cardKey, const std::vector<int>& cards, int rank) {
  Saver::SetInt(rankKey, rank);
  for (size_t i = 0; i < cards.size(); ++i) Saver::SetInt(cardKey + std::to_string(i), cards[i]);
}

void UserController::LogHighestHand(const std::vector<int>& cards, int handRank, GameType game) {
  const std::string name = Utility::GetGameNameFromGameType(game);
  if (Saver::GetInt(name + PlayerPrefKey::PokerHighestHandRank, 0) >= handRank) return;
  LogHand(name + PlayerPrefKey::PokerHighestHandRank, name + PlayerPrefKey::PokerHighestHandCard, cards, handRank);
}

void UserController::LogHighestHand(const CardList& cards, int handRank, GameType game) {
  LogHighestHand(IDs(cards), handRank, game);
}

void UserController::LogLowestHand(const CardList& cards, int handRank, GameType game) {
  const std::string name = Utility::GetGameNameFromGameType(game);
  if (handRank >= Saver::GetInt(name + PlayerPrefKey::PokerLowestHandRank, 99999)) return;
  LogHand(name + PlayerPrefKey::PokerLowestHandRank, name + PlayerPrefKey::PokerLowestHandCard, IDs(cards), handRank);
}

void UserController::ClearHighestHand(GameType game) {
  Saver::SetInt(Utility::GetGameNameFromGameType(game) + PlayerPrefKey::PokerHighestHandRank, 0);
}

// ---- the guide to more games

bool UserController::DidPlayOtherGame() const {
  return Saver::GetInt(PlayerPrefKey::DidPlayOtherGame, 0) == 1;
}

void UserController::SetDidPlayOtherGame() {
  Saver::SetInt(PlayerPrefKey::DidPlayOtherGame, 1);
}

bool UserController::CanShowMoreGameGuide() const {
  const DateTime last = Utility::FromTicks(Saver::GetLong(PlayerPrefKey::LastTimeShowMoreGame, 0));
  return Utility::VietnamNow() - last > std::chrono::minutes(2);
}
