// The side bets of pai gow poker, as functions of cards and stake alone. Emperor's Challenge, Insurance, Lucky 8s and
// Jokolo are told at the deal; Fortune, on the player's seven cards too, and Push Ace High, on the dealer's, at the
// end. Every pay is to 1.
#pragma once

#include <array>

#include "games/pai_gow/PaigowHands.h"
#include "table/rules/SideBetResult.h"

namespace pai_gow {

enum class PaigowEmperorChallengeWinType {
  Natural7StraightFlush,
  Wild7SF,
  FiveAce,
  RoyalFlush,
  StraightFlush,
  FourKind,
  FullHouse,
  Flush,
  ThreeKind,
  Straight,
  NineHigh,
  TenHigh,
  JackHigh,
  None
};
enum class PaigowLucky8sWinType {
  Natural7StraightFlush,
  Wild7SF,
  Four8Joker,
  FiveAce,
  Four8,
  RoyalFlush,
  StraightFlush,
  FourKind,
  FullHouse,
  Flush,
  ThreeKind,
  None
};
enum class PaigowInsurranceWinType { NineHigh, TenHigh, JackHigh, QueenHigh, KingHigh, AceHigh, None };
enum class PaigowJokoloWinType { SixCardPlusJoker, SevenCards, AnyWithJoker, None };
enum class PaigowFortuneWinType {
  NaturalSF,
  RoyalRM,
  WildSF,
  FiveAce,
  RoyalFlush,
  StraightFlush,
  FourKind,
  FullHouse,
  Flush,
  ThreeKind,
  Straight,
  None
};
enum class PaigowPushAceHighWinType { BothAceHigh, DealerAceHighJoker, DealerAceHighNoJoker, Loss };

// What a kind of win is called, and what it pays.
struct PaigowPay {
  const char* name;
  int pay;
};

// Ready to be shown: `cards` are the dealt ones that made it, the joker as 52.
struct PaigowBetResult : SideBetResult {
  int WinType = 0;
  const char* name = "";  // of the hand; nothing when the bet is lost
  Ids cards;
};

class PaigowSideBets {
 public:
  // By the kind of win.
  static const std::array<PaigowPay, 13> kEmperorChallenge;
  static const std::array<PaigowPay, 11> kLucky8s;
  static const std::array<PaigowPay, 6> kInsurrance;
  static const std::array<PaigowPay, 3> kJokolo, kPushAceHigh;
  static constexpr const char* kFortuneHands[] = {"Natural 7-card straight flush",
                                                  "Royal flush and royal match",
                                                  "Wild 7-card straight flush",
                                                  "Five aces",
                                                  "Royal flush",
                                                  "Straight flush",
                                                  "Four of a kind",
                                                  "Full house",
                                                  "Flush",
                                                  "Three of a kind",
                                                  "Straight"};
  // One list for each table that can be chosen.
  static const std::array<std::array<int, 11>, 4> kFortunePay;
  static constexpr int kDefaultFortune = 2;

  // All take the seven cards as dealt.
  static PaigowEmperorChallengeWinType GetEmperorChallenge(const Ids& cards);
  static PaigowLucky8sWinType GetLucky8s(const Ids& cards);
  static PaigowInsurranceWinType GetInsurrance(const Ids& cards);
  static PaigowJokoloWinType GetJokolo(const Ids& cards);
  static PaigowFortuneWinType GetFortune(const Ids& cards);
  static PaigowPushAceHighWinType GetPushAceHigh(const Ids& userCards, const Ids& dealerCards);

  static PaigowBetResult EmperorChallenge(const Ids& cards, const Decimal& bet);
  static PaigowBetResult Lucky8s(const Ids& cards, const Decimal& bet);
  static PaigowBetResult Insurrance(const Ids& cards, const Decimal& bet);
  static PaigowBetResult Jokolo(const Ids& cards, const Decimal& bet);
  static PaigowBetResult Fortune(const Ids& cards, const Decimal& bet, int table);
  static PaigowBetResult PushAceHigh(const Ids& userCards, const Ids& dealerCards, const Decimal& bet);

  // The cards of the colour that Jokolo counts: that of more cards, or red. The joker has none.
  static Ids CardsOfOneColour(const Ids& cards);
};

}  // namespace pai_gow
