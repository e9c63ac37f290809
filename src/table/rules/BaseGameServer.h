// The base of every rules engine: the shoe, the player's money, and what the table's offers ask of an engine.
// A round of an engine runs like this:
//
//   ResetStartGame();
//   GenerateCard(1);                          // games that deal from a fresh shoe
//   if (!TakeRoundStake(total)) return false; // nothing happens without cover
//   ... GetCardFromList(1) ...                // deal
//   Pay(result.credit);                       // stakes that come back, and wins
//
// What a round brings is worked out from its cards and its own copy of the stakes, by functions that know neither the
// bankroll nor the scene.
#pragma once

#include <functional>
#include <map>
#include <vector>

#include "cards/CardHand.h"
#include "cards/CardUtils.h"
#include "cards/JackpotType.h"
#include "engine/base/Decimal.h"
#include "engine/scene/Component.h"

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
  const Ids& Shoe() const { return _listCard; }

  // Every deal begins with this: it forgets what belongs to the last round.
  virtual void ResetStartGame() {}

  // ---- money
  static bool CanCover(const Decimal& stake);
  // Takes a stake during a round. Without cover nothing changes and the answer is false.
  static bool TakeStake(const Decimal& stake);
  // The same for the stakes of a deal: the round's result counts from the bankroll before them.
  static bool TakeRoundStake(const Decimal& stake);
  static void Pay(const Decimal& amount);

  // The round's result counts from here.
  static void LogStartGameMoney() { _resultBefore = _books.pays - _books.stakes; }
  // The bankroll has changed for another reason: it's no win or loss of the round.
  static void AddOutsideMoney(const Decimal& amount) { _books.outside += amount; }
  static Decimal GetRoundResult() { return _books.pays - _books.stakes - _resultBefore; }

  // What moved since the game was started. The bankroll changes by nothing else.
  struct Books {
    Decimal stakes, pays, outside;
  };
  static const Books& GetBooks() { return _books; }

  // ---- what the table asks
  virtual PokerJackpotType GetPokerJackpotType() { return PokerJackpotType::Flush; }
  virtual BlackjackJackPot GetBlackjackJackpotType() { return BlackjackJackPot::NONE; }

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

  // The player leaves the table: what the cards have decided is settled, and stakes still in play go back.
  // It runs once, when the scene ends.
  virtual void LeaveTable() {}
  void OnDestroy() override { LeaveTable(); }

  // The ante last staked or offered, at whichever table. No result is worked out from it.
  static Decimal _anteBetMoney;

  // For tests by hand: while on, every draw gives the card of rank index `_testCard`.
  bool _isTest = false;
  int _testCard = 0;
  int _testCardSuit = 1;

 protected:
  Ids _listCard;                 // the shoe
  int _currentHigherCardID = 0;  // the card that the player was offered and took

 private:
  static inline Books _books;
  static inline Decimal _resultBefore;  // of all rounds before this one
};
