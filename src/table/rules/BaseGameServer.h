// The base of every rules engine: the shoe, the player's money, and what the table's offers ask of an engine.
// A round of an engine runs like this:
//
//   if (!BeginRound(ante, total)) return false; // nothing happens without cover
//   GenerateCard(1);                            // games that deal from a fresh shoe
//   ... GetCardFromList(1) ...                  // deal
//   KeepRound();                                // so ends every request that changes the round
//   ...
//   Pay(result.credit);                         // stakes that come back, and wins
//   KeepRound();
//
// What a round brings is worked out from its cards and its own copy of the stakes, by functions that know neither the
// bankroll nor the scene.
//
// Leaving in mid-round is decided here for all tables. Until the player's first decision the stakes come back; from
// then on the cards decide, as if he went on without another chip. The engine says what that brings (CreditIfPlayedOn).
// The same holds when the process dies.
#pragma once

#include <functional>
#include <map>
#include <vector>

#include "cards/CardHand.h"
#include "cards/CardUtils.h"
#include "cards/JackpotType.h"
#include "engine/base/Decimal.h"
#include "engine/scene/Component.h"
#include "table/rules/JackpotPool.h"
#include "values/GameSetting.h"

class BaseGameServer : public Component {
 public:
  using Ids = std::vector<int>;
  // For each better kind of hand, the cards that would complete it.
  using Outs = std::map<PokerHandType, Ids>;

  // ---- the shoe
  // A new one, never shuffled: the draws are random.
  void GenerateCard(int deckCount);
  // A random card out of the shoe. An empty shoe is filled with `deckCount` decks first.
  int GetCardFromList(int deckCount);
  Ids GetCardsFromList(int count, int deckCount = 1);
  const Ids& Shoe() const { return _listCard; }

  // Every deal begins with this: it forgets what belongs to the last round.
  virtual void ResetStartGame() {}

  // ---- money
  static bool CanCover(const Decimal& stake);
  // Takes a stake during a round. Without cover nothing changes and the answer is false.
  static bool TakeStake(const Decimal& stake);
  // The same for the stakes of a deal, with that of the jackpot where the player takes part in it: both are taken or
  // neither. The round's result counts from the bankroll before them.
  bool TakeRoundStake(const Decimal& stake);
  // Takes all stakes of a deal, the ante among them, and forgets the last round. Without an ante or without cover
  // nothing changes and the answer is false.
  bool BeginRound(const Decimal& ante, const Decimal& total);
  // Takes a stake during a round, for bets that join the jackpot once more where the deal did.
  bool TakeStakeAndJackpot(const Decimal& stake) { return TakeWithJackpot(stake, NextJackpotStake()); }
  static void Pay(const Decimal& amount);
  // Pays a bet that the open cards have settled at the deal: whoever leaves doesn't get its stake back.
  void PaySettled(const Decimal& stake, const Decimal& credit);

  // ---- leaving in mid-round
  // What the player is credited if the table is left now. The jackpot's share isn't in it.
  Decimal CreditIfLeft() const;
  // Ends every request that changes the round: the deal, and then each decision of the player. Keeps in the player's
  // store what leaving would bring, with the bankroll that belongs to it. That's credited when the scene ends or, if
  // the process dies before, at the next start: once in any case.
  void KeepRound();

  // The round's result counts from here.
  static void LogStartGameMoney() { _resultBefore = _books.pays - _books.stakes; }
  // The bankroll has changed for another reason: it's no win or loss of the round.
  static void AddOutsideMoney(const Decimal& amount) { _books.outside += amount; }
  static Decimal GetRoundResult() { return _books.pays - _books.stakes - _resultBefore; }

  // What moved since the game was started. The bankroll changes by nothing else.
  struct Books {
    Decimal stakes, pays, outside;
    bool operator==(const Books&) const = default;
  };
  static const Books& GetBooks() { return _books; }

  // ---- the jackpot
  // The hand that the round's cards make for it; None while those that count aren't all dealt.
  virtual PokerJackpotType GetPokerJackpotType() const { return PokerJackpotType::None; }
  virtual BlackjackJackPot GetBlackjackJackpotType() const { return BlackjackJackPot::NONE; }
  // For tables where the player holds several hands: all those that win.
  virtual std::vector<JackpotWin> JackpotHands() const;
  // What the next deal takes for it: 0 where the option is off.
  int64_t JackpotStake() const { return _jackpotPool ? _jackpotPool->Stake() : 0; }
  // Whether the running round has taken it.
  bool DidBetJackpot() const { return _jackpotStakes > 0; }
  // What joining once more costs then, whatever was switched since.
  int64_t NextJackpotStake() const { return DidBetJackpot() ? GameSetting::JackpotBetMoney : 0; }
  // Decides the jackpot by the cards of this moment, and pays it, once a round. The table asks when the cards that
  // count are open. A win that nobody asked for is paid with the next deal, or when the player leaves.
  std::vector<JackpotWin> RequestJackpot();
  // For tables where a fold gives it up.
  void GiveUpJackpot() { _isJackpotOpen = false; }
  // Of a table with a jackpot.
  JackpotPool* _jackpotPool = nullptr;

  // Credits what watching an advertisement brings.
  virtual void RequestGetMoneyAfterWatchAds();
  static Decimal GetWatchAdsMoney();
  static Decimal GetMaxWatchAdsMoney();

  // ---- the offer of another card
  // What that card would win, and what is lost without it.
  virtual void GetHigherHandRankWinMoney(Decimal& winMoney, Decimal& loseMoney);
  void SetUserNewHigherCard(int newCard) { _currentHigherCardID = newCard; }
  // Finds the cards of `listCardLeft` that lift a hand above a straight; `callback` gets them a frame later.
  Task GetHaveHigherRankThanStraight(Ids listCardID, Ids listCardLeft, std::function<void(const Outs&)> callback);

  void Update() override;
  // The player leaves the table.
  void OnDestroy() override;

  // The ante last staked or offered, at whichever table. No result is worked out from it.
  static Decimal _anteBetMoney;

  // For tests by hand: while on, every draw gives the card of rank index `_testCard`.
  bool _isTest = false;
  int _testCard = 0;
  int _testCardSuit = 1;

 protected:
  // Gives the cards that would come next.
  using Draw = std::function<int()>;

  // What the round still pays if its player goes on without another chip: he stands, checks, holds the cards as they
  // lie, or folds where nothing else is free. By default he folds. 0 between rounds. What was paid already isn't
  // counted. Below 0 the player is the bank and owes it.
  virtual Decimal CreditIfPlayedOn(const Draw&) const { return 0; }
  // Whether the stakes come back before the first decision. Not where the dealer's cards are open, nor where no
  // decision is left.
  virtual bool CanUndoDeal() const { return true; }
  // What they come to: all that was staked, but for what open cards have settled.
  virtual Decimal CreditIfUndone() const;
  // Whether the cards that count for the jackpot lie open from the deal on: then it's won or lost with them.
  virtual bool IsJackpotHandOpen() const { return false; }

  Ids _listCard;                 // the shoe
  int _currentHigherCardID = 0;  // the card that the player was offered and took

 private:
  enum class Progress { Staked, Dealt, Decided };

  bool IsUndone() const { return _progress != Progress::Decided && CanUndoDeal(); }
  std::vector<JackpotWin> DecideJackpot() const;
  // What the jackpot pays whoever leaves now, and the stakes of it that come back.
  std::vector<JackpotWin> JackpotIfLeft() const;
  int64_t JackpotStakesBack() const;
  void KeepMoney();
  bool TakeWithJackpot(const Decimal& stake, int64_t jackpotStake);

  Progress _progress = Progress::Decided;
  Decimal _stakesBefore;        // of all rounds before this one
  Decimal _settledStakes;       // of this round, by open cards
  int64_t _jackpotStakes = 0;   // of this round
  bool _isJackpotOpen = false;  // the round can still win it
  int64_t _jackpotOnTable = 0;  // what the pool was told would leave it
  Books _kept;                  // what had moved when the round was last kept
  Decimal _keptCredit;          // and what leaving would have brought
  static inline Books _books;
  static inline Decimal _resultBefore;  // of all rounds before this one
};
