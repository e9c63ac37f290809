// The player: money, bankroll, last bets, refills, card back and best hands. Every change is in the preference store at
// once, and on the device with the next save. A property is read by `BankRoll()` and written by `BankRoll(amount)`:
//
//   UserController& user = UserController::GetInstance();
//   user.BankRoll(user.BankRoll() - stake);   // a table takes a stake
//   user.BankRoll(user.BankRoll() + payout);  // and pays a win
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "cards/Card.h"
#include "engine/base/Decimal.h"
#include "values/GameCatalogue.h"
#include "values/GameSetting.h"

class UserController {
 public:
  static UserController& GetInstance();

  // ---- money
  // What the tables stake from and pay into. From 0 to kMaxMoney, but small debts stay as they are. No event is sent.
  const Decimal& BankRoll() const { return _bankRoll; }
  void BankRoll(const Decimal& value);
  // All the player has: the bankroll and what was kept outside it. Large gains of the rich count only in part.
  const Decimal& Money() const { return _money; }
  void Money(Decimal value);
  // The money exactly as given, for corrections.
  void SetMoney(const Decimal& value);
  const Decimal& HighestMoney() const { return _highestMoney; }
  void HighestMoney(const Decimal& value);
  // The player chose a bankroll: the rest of the money is kept outside it. Not for stakes and wins.
  void SetBankRoll(const Decimal& value);
  // The bankroll chosen last, for this run of the game.
  const Decimal& StartBankroll() const { return _startBankroll; }
  void StartBankroll(const Decimal& value) { _startBankroll = value; }
  bool EnableBankroll() const { return _enableBankroll; }
  void EnableBankroll(bool on) { _enableBankroll = on; }
  // What a table owes the player while a round runs, or, below 0, the player owes the table. It's written to the device
  // at once, together with the bankroll, and settled at the next start if the process dies before the table does it.
  void KeepMoneyOnTable(const Decimal& value);
  // Lifts a bankroll that fell far below 0 back to the money of a new player.
  void UpdateMoney();

  // ---- money from outside the tables
  // Free refills that are left.
  int TimeRefillMoney() const { return _timeRefillMoneyFree; }
  void TimeRefillMoney(int count);
  // A refill pack was paid for: its refills are credited and saved when this returns.
  void AddRefillPack();
  // Money from free sources in this run. A rise is shown to the player, except through IncChipFromFreeBankroll.
  const Decimal& ChipFromFreeBankroll() const { return _chipFromFreeBankroll; }
  void ChipFromFreeBankroll(const Decimal& value);
  void IncChipFromFreeBankroll(const Decimal& value) { _chipFromFreeBankroll += value; }
  // What watching an advertisement brings, wherever it's offered: it grows with the last bet, up to the maximum.
  Decimal GetWatchAdsMoney() const;
  static Decimal GetMaxWatchAdsMoney();

  // ---- bets
  // What was bet in the last round of the running game, by bet spot: 0 to 9, the ante first. Before the game's first
  // round it's the ante of another game; a new player finds the default bet on every spot.
  static constexpr int kLastBets = 10;
  [[nodiscard]] Decimal LastBet(int spot = 0) const;
  void LastBet(int spot, const Decimal& value);
  // Whether the player has ever bet, in any game. From then on nothing is offered to repeat that wasn't bet.
  bool HasBet() const;
  void KeepHasBet();
  // Whether the running game has had a round.
  bool HasLastBets() const;
  const Decimal& LastBetPaiGow() const { return _lastBetPaiGow; }
  void LastBetPaiGow(const Decimal& value);

  // ---- who the player is
  const std::string& UserID() const { return _userID; }
  void UserID(const std::string& value);
  bool IsLoggedIn() const { return !_userID.empty(); }
  const std::string& CustomCardBackName() const { return _customCardBackName; }
  void CustomCardBackName(const std::string& value);

  // ---- the best and worst hand of each game
  // Kept when they beat the record; equal ones don't.
  void LogHighestHand(const CardList& cards, int handRank, GameType game);
  void LogHighestHand(const std::vector<int>& cards, int handRank, GameType game);
  void LogLowestHand(const CardList& cards, int handRank, GameType game);
  void ClearHighestHand(GameType game);

  // ---- the guide to more games
  bool DidPlayOtherGame() const;
  void SetDidPlayOtherGame();
  bool CanShowMoreGameGuide() const;

  // Reads everything from the current preference store, as a new run of the game does.
  void Init();
  // Writes statistics and player to the device.
  void Save();

  // Filled in by what stands above.
  std::function<void()> saveStat;
  std::function<void(const Decimal& increase)> showFreeChips;

  static constexpr const Decimal& kMaxMoney = GameSetting::MaxMoney;

 private:
  UserController() { Init(); }

  Decimal _highestMoney, _chipFromFreeBankroll, _startBankroll;
  Decimal _money, _bankRoll;
  Decimal _currentSessionMoney;  // kept outside the bankroll
  Decimal _lastBetPaiGow;
  int _timeRefillMoneyFree = 0;
  bool _enableBankroll = false;
  std::string _userID, _customCardBackName;

  void CreditMoneyOnTable();
};
