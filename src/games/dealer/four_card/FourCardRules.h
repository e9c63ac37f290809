// The rules of Crazy Four Poker, Four Card Poker and Four Card Prime, as functions of cards and stakes alone. The best
// four of the player's five cards meet the best four of the dealer's five, or six. In Crazy Four the dealer needs a
// king and a Super Bonus rides beside the ante; in the other two a tie wins, and strong hands are paid on top.
#pragma once

#include "cards/CardHandComparer.h"
#include "cards/JackpotType.h"
#include "table/rules/MainBet.h"

namespace dealer {

// The first is a table of its own, the others are the variants of one.
enum class FourCardGame { CrazyFour, FourCard, Prime };

enum class CrazyFourPokerSuperBonusWinType {
  FOUR_ACE,
  FOUR_2K,
  STRAIGHT_FLUSH,
  THREE_KIND,
  FLUSH,
  STRAIGHT,
  PUSH,
  NONE
};

// What Four Card Poker pays on top for three of a kind and better: always, after a loss, after a win.
enum class FourCardBonus { None, Bonus, BadBeat, Copy };

struct FourCardStakes {
  FourCardGame game = FourCardGame::CrazyFour;
  Decimal ante{}, sixCard{};
  // Crazy Four offers the first, Four Card Poker the second, Prime the last two.
  Decimal queenUp{}, aceUp{}, aceBaby{}, prime{};

  // As large as the ante, in Crazy Four.
  Decimal SuperBonus() const { return game == FourCardGame::CrazyFour ? ante : 0; }
  // What the deal takes.
  Decimal Total() const { return ante + SuperBonus() + sixCard + queenUp + aceUp + aceBaby + prime; }
};

struct FourCardDeal {
  std::vector<int> user, dealer;
};

struct FourCardResult {
  CardHand userHand, dealerHand;
  // Seen from the player.
  CardHandCompareResult compare = CardHandCompareResult::Draw;
  bool isDealerQualified = true;
  MainBet ante, play, superBonus;
  CrazyFourPokerSuperBonusWinType superBonusType = CrazyFourPokerSuperBonusWinType::NONE;
  FourCardBonus bonus = FourCardBonus::None;
  Decimal bonusWin{};

  Decimal Credit() const { return ante.Credit() + play.Credit() + superBonus.Credit() + bonusWin; }
};

class FourCardRules {
 public:
  using Ids = std::vector<int>;

  // `playCount` is in antes; 0 is a fold.
  static FourCardResult Showdown(const FourCardDeal& deal, const FourCardStakes& stakes, int playCount);
  // The best four of five or six cards.
  static CardHand BestHand(const Ids& cards);
  static int DealerCards(FourCardGame game) { return game == FourCardGame::CrazyFour ? 5 : 6; }
  // How many antes the player may bet on this hand.
  static int AllowedPlay(const CardHand& userHand, FourCardGame game);

  static CrazyFourPokerSuperBonusWinType GetSuperBonusWinType(const Ids& userCards, const CardHand& userHand);
  static Decimal GetSuperBonusWinFactor(CrazyFourPokerSuperBonusWinType winType);
  static int GetBonusWinFactor(int handRank);
  static PokerJackpotType JackpotHand(const FourCardDeal& deal);
};

}  // namespace dealer
