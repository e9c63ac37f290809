// The rules of pai gow poker, as functions of cards and stakes alone. Seven cards become a hand of two and a hand of
// five, and both meet the dealer's; a tie is the dealer's. Both won pay the ante, one of them returns it.
#pragma once

#include "games/pai_gow/PaigowAi.h"
#include "games/pai_gow/PaigowSideBets.h"
#include "table/rules/MainBet.h"

namespace pai_gow {

enum class PaiGowPokerVariant {
  Standard,       // a commission on wins
  FaceUp,         // the dealer's cards lie open, and his ace high is a push; no commission
  HiLo,           // a wager on each hand besides
  NoPush,         // one more card each decides instead of a push; no commission
  ComissionFree,  // the dealer's nine high is a push; no commission
};

struct PaiGowStakes {
  PaiGowPokerVariant variant = PaiGowPokerVariant::Standard;
  PaiGowAiType houseWay = PaiGowAiType::Canterbury;
  int commission = 5;                 // percent
  bool isWheelSecondHighest = false;  // the straight from the ace to the five; in Face Up only
  int fortuneTable = PaigowSideBets::kDefaultFortune;

  Decimal ante{}, fortune{}, pushAceHigh{}, lowHand{}, highHand{};
  Decimal emperorChallenge{}, insurrance{}, lucky8s{}, jokolo{};

  Decimal Total() const {
    return ante + fortune + pushAceHigh + lowHand + highHand + emperorChallenge + insurrance + lucky8s + jokolo;
  }
  // Then the player's hand is set by the house way.
  bool AreWagersUnequal() const { return lowHand != highHand; }
};

struct PaiGowDeal {
  Ids user, dealer;  // the front, then the back
  int userNoPushCard = -1, dealerNoPushCard = -1;
};

struct PaiGowResult {
  CardHand user5, user2, dealer5, dealer2;
  bool isQualified = true;                                               // no foul
  CardHandCompareResult high = CardHandCompareResult::Draw, low = high;  // as the cards compare, seen from the player
  bool isDealerPush = false;                                             // his pai gow returns the ante
  bool useTieBreak = false;                                              // the extra cards decided
  MainBet ante, lowHand, highHand;

  // Of the ante, seen from the player.
  CardHandCompareResult Outcome() const;
  Decimal Credit() const { return ante.Credit() + lowHand.Credit() + highHand.Credit(); }
};

class PaiGowRules {
 public:
  // `dealer` has set the dealer's cards.
  static PaiGowResult Settle(const PaiGowDeal& deal, const PaiGowStakes& stakes, const PaigowAi& dealer,
                             const Ids& front, const Ids& back);
};

}  // namespace pai_gow
