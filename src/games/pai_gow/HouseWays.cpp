#include "games/pai_gow/HouseWays.h"

#include "cards/CardUtils.h"

namespace pai_gow {
namespace {

constexpr int kJack = CardRankNumber::Jack, kQueen = CardRankNumber::Queen, kKing = CardRankNumber::King;
constexpr int kAce = CardRankNumber::Ace;

// ---- questions about the other cards

constexpr bool IsFace(int rank) {
  return rank >= kJack && rank <= kKing;
}
constexpr bool Never(const Others&) {
  return false;
}
constexpr bool Always(const Others&) {
  return true;
}
constexpr bool HasAce(const Others& cards) {
  return cards.high == kAce;
}
constexpr bool HasKing(const Others& cards) {
  return cards.high >= kKing;
}
constexpr bool HasAceAndKing(const Others& cards) {
  return cards.high == kAce && cards.middle == kKing;
}
constexpr bool HasAceAndFace(const Others& cards) {
  return HasAce(cards) && (IsFace(cards.middle) || IsFace(cards.low));
}
constexpr bool HasOneAce(const Others& cards) {
  return HasAce(cards) && cards.middle != kAce;
}
// King and jack, or better.
constexpr bool HasKingAndJack(const Others& cards) {
  return HasKing(cards) && cards.middle >= kJack;
}

constexpr bool HasThree(const Others& cards) {
  return cards.high == cards.low;
}
// Of a pair or a three; 0 for neither.
constexpr int RankOfPair(const Others& cards) {
  return cards.middle == cards.high || cards.middle == cards.low ? cards.middle : 0;
}
constexpr bool HasPair(const Others& cards) {
  return RankOfPair(cards) > 0;
}
template <int kLowest>
constexpr bool HasPairFrom(const Others& cards) {
  return RankOfPair(cards) >= kLowest;
}
template <int kLowest>
constexpr bool HasPairNoThreeFrom(const Others& cards) {
  return RankOfPair(cards) >= kLowest && !HasThree(cards);
}
constexpr bool HasPairAboveFour(const Others& cards) {
  return RankOfPair(cards) > cards.four;
}
constexpr bool HasPairOrKing(const Others& cards) {
  return HasPair(cards) || HasKing(cards);
}
constexpr bool HasPairOrAce(const Others& cards) {
  return HasPair(cards) || HasAce(cards);
}
constexpr bool HasPairOrAceAndFace(const Others& cards) {
  return HasPair(cards) || HasAceAndFace(cards);
}

// ---- and about hands with a straight, a flush or both

constexpr unsigned Only(PokerHandType type) {
  return 1u << static_cast<int>(type);
}
constexpr unsigned kStraight = Only(PokerHandType::Straight), kFlush = Only(PokerHandType::Flush);
constexpr unsigned kStraightFlush = Only(PokerHandType::StraightFlush), kRoyal = Only(PokerHandType::RoyalFlush);
constexpr unsigned kBoth = kStraightFlush | kRoyal, kOne = kStraight | kFlush, kAny = kBoth | kOne;

constexpr bool TwoPairs(const SevenCards& cards) {
  return cards.pairs >= 2;
}
constexpr bool JustTwoPairs(const SevenCards& cards) {
  return cards.pairs == 2;
}
constexpr bool ThreePairs(const SevenCards& cards) {
  return cards.pairs == 3;
}
constexpr bool ThreeOfKind(const SevenCards& cards) {
  return cards.hasThree;
}
constexpr bool ThreeAndPair(const SevenCards& cards) {
  return cards.hasThree && cards.pairs > 0;
}
constexpr bool FrontIsPair(const SevenCards& cards) {
  return cards.frontHigh == cards.frontLow;
}
constexpr bool HasChoice(const SevenCards& cards) {
  return cards.nextHigh > 0;
}
constexpr bool ChoiceOfPair(const SevenCards& cards) {
  return HasChoice(cards) && cards.nextHigh == cards.nextLow;
}
// Even the second choice for the front has such a card or is a pair.
template <int kLowest>
constexpr bool ChoiceOf(const SevenCards& cards) {
  return ChoiceOfPair(cards) || cards.nextHigh >= kLowest;
}
constexpr bool ChoiceOfAceAndJack(const SevenCards& cards) {
  return ChoiceOfPair(cards) || (cards.nextHigh == kAce && cards.nextLow >= kJack);
}
constexpr bool AceAndHighPair(const SevenCards& cards) {
  return cards.pairs == 1 && cards.aces == 1 && cards.higher >= 10 && cards.higher <= kKing;
}
constexpr bool ChoiceBesideAceAndHighPair(const SevenCards& cards) {
  return AceAndHighPair(cards) && HasChoice(cards);
}
constexpr bool AceBeforeHighPair(const SevenCards& cards) {
  return AceAndHighPair(cards) && ChoiceOf<kAce>(cards);
}

constexpr const char* kKeep = "Keep as the high hand";

// ---- Canterbury, and whoever has no way

constexpr const char* kMediumOrHighLow =
    "Medium-Medium or Low-High split. Exception: If an Ace with a Face can play in the Low hand.";
constexpr TwoPairRow kCanterburyTwoPairs[] = {
    {{14, 14}, {}, Never, "Always split aces with any other pair. No exceptions."},
    {{2, 9}, {2, 5}, HasKing, "Low-Low or Low-Medium split. Exception: If an Ace or King can play in the Low hand."},
    {{6, 9}, {6, 9}, HasAceAndFace, kMediumOrHighLow},
    {{10, 13}, {2, 5}, HasAceAndFace, kMediumOrHighLow},
    {{}, {}, Never, "Medium-High or High-High always split. No exceptions."},
};
constexpr FourOfKindRow kCanterburyFours[] = {
    {{},
     HasPairAboveFour,
     "If one pair or three-of-a-kind are with the four-of-a-kind, always play the highest pair in the Low Hand.",
     HasPair},
    {{}, nullptr, "Apply the Two Pair rule."},
};
constexpr CompleteHandRow kCanterburyCompleteHands[] = {
    {kBoth, TwoPairs, CompleteHandRow::TwoPairs, "If two pair are with the straight/flush, apply two pair rule."},
    {kFlush, TwoPairs, CompleteHandRow::TwoPairs, "If two pair are with the flush, the two pair rule will apply."},
    {kStraight, TwoPairs, CompleteHandRow::TwoPairs, "If two pair are with the straight, apply two pair rule"},
};

// ---- Foxwoods

constexpr TwoPairRow kFoxwoodsTwoPairs[] = {
    {{11, 14}, {}, Never, "Big Pair is Aces, Kings, Queens, Jacks: Place small pair in front."},
    {{7, 10},
     {},
     HasAce,
     "Big Pair is 10s, 9s, 8s, 7s: Place both pair in back if you can put an Ace in front, otherwise split."},
    {{2, 6},
     {},
     HasKing,
     "Big Pair is 6s, 5s, 4s, 3s: Place both pair in back if you can place a King or higher in front, otherwise "
     "split."},
};
constexpr FourOfKindRow kFoxwoodsFours[] = {
    {{11, 14}, Never, "Aces, Kings, Queens, Jacks: Always split."},
    {{2, 6}, Always, "6s and below: never split."},
    {{7, 10},
     HasPairOrKing,
     "10s, 9s, 8s, 7s: Play four of a kind in back if you can put at least a King up front; otherwise split."},
};
constexpr const char* kAceBeforePair =
    "With an Ace and a pair of Kings, Queens, Jacks or 10s, play the Ace in front and pair in back if front hand can "
    "be improved.";
constexpr CompleteHandRow kFoxwoodsCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With Three Pair: Play according to two-pair strategy."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With Two Pair: Play according to two-pair strategy."},
    {kAny, AceBeforeHighPair, CompleteHandRow::BestFront, kAceBeforePair},
    {kAny, ChoiceBesideAceAndHighPair, CompleteHandRow::BestFront,
     "With One Pair: Place highest possible two cards (pair or no pair) in front that will leave any complete hand in "
     "back."},
};

// ---- British Columbia

constexpr TwoPairRow kBritishColumbiaTwoPairs[] = {
    {{2, 10},
     {2, 6},
     HasKingAndJack,
     "Low with Low/Medium: Split unless holding a King/Queen or King/Jack or better, then play two pairs in high "
     "hand."},
    {{11, 13}, {2, 6}, HasAce, " Low with High: Split unless holding an Ace, then play two pairs in high hand."},
    {{7, 10}, {7, 10}, HasAce, "Medium with Medium: Split unless holding an Ace, then play two pairs in high hand."},
    {{11, 13}, {}, Never, "High with Medium/High: Always split."},
    {{}, {}, Never, "Aces with any Pair: Always split."},
};
constexpr const char* kFourAndThree = "FOUR of a kind (with three of a kind): ";
constexpr FourOfKindRow kBritishColumbiaFours[] = {
    {{14, 14}, HasPairFrom<kKing>, "Split four Aces unless the three of a kind is Kings.", HasThree, kFourAndThree},
    {{},
     Always,
     "Play four of a kind in high hand and a pair (from three of a kind) in low hand",
     HasThree,
     kFourAndThree},
    {{}, Always, "Play four of a kind in high hand and the pair in low hand.", HasPair, "FOUR of a kind (with pair): "},
    {{11, 14}, Never, "J, Q, K, A always split."},
    {{2, 6}, Always, "2, 3, 4, 5, 6 never split, keep in high hand"},
    {{7, 10}, HasAce, "7, 8, 9, 10 split, unless there is an Ace to play in low hand;"},
};
// A joker that completes the hand is no ace here.
constexpr bool PlayedAceBeforeHighPair(const SevenCards& cards) {
  return cards.playedAces == 1 && AceBeforeHighPair(cards);
}
constexpr bool ChoiceBesidePlayedAce(const SevenCards& cards) {
  return cards.playedAces == 1 && ChoiceBesideAceAndHighPair(cards);
}
constexpr CompleteHandRow kBritishColumbiaCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With Three Pairs: Use Three Pairs rule."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With Two Pairs: Use Two Pairs rule."},
    {kAny, PlayedAceBeforeHighPair, CompleteHandRow::BestFront, kAceBeforePair},
    {kAny, ChoiceBesidePlayedAce, CompleteHandRow::BestFront,
     "Play pair in low hand if a Straight, Flush or Straight Flush can be preserved in high hand. If not, play the "
     "same as No Pair."},
};

// ---- Great Britain

constexpr const char* kSplitWithoutAce =
    "Low Pair + High Pair or Medium Pair + Medium Pair: Split unless holding an Ace in which case both pairs at the "
    "back and next highest two cards at the front";
constexpr TwoPairRow kGreatBritainTwoPairs[] = {
    {{2, 10},
     {2, 6},
     HasKing,
     "Low Pair + Low Pair or Low Pair + Medium Pair: Split unless holding a King or better, in which case both pairs "
     "at the back and next highest two cards at the front"},
    {{11, 13}, {2, 6}, HasAce, kSplitWithoutAce},
    {{7, 10}, {7, 10}, HasAce, kSplitWithoutAce},
    {{}, {}, Never, "Medium Pair + High Pair or High Pair + High Pair or Pair of Aces + Any other pair: Always split"},
};
constexpr FourOfKindRow kGreatBritainFours[] = {
    {{}, Always, "With a pair or three of kind: Play Pair in front", HasPair},
    {{14, 14}, Never, "When four Aces: Always split"},
    {{11, 13}, HasAce, "When J, Q, K: split unless an Ace can be played in front."},
    {{2, 6}, Always, "When 2, 3, 4, 5, 6: Keep together and play Four of a Kind in back"},
    {{7, 10}, HasKing, "When 7, 8, 9 or 10: Split unless a King or better can be played in front"},
};
constexpr CompleteHandRow kGreatBritainCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With Three Pairs: Use Three Pairs rule."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With Two Pairs: Use Two Pairs rule."},
    {kAny, ChoiceOfPair, CompleteHandRow::BestFront, kKeep},
};

// ---- Santa Ana

constexpr const char* kSplitWithoutAceAndFace =
    "Medium/Medium or Low/High - Split unless there is an Ace and a Face (a ten is not a face).";
constexpr TwoPairRow kSantaAnaTwoPairs[] = {
    {{2, 9}, {2, 5}, HasKing, "Low/Low or Low/Medium - Split unless there is an Ace or King."},
    {{10, 13}, {2, 5}, HasAceAndFace, kSplitWithoutAceAndFace},
    {{6, 9}, {6, 9}, HasAceAndFace, kSplitWithoutAceAndFace},
    {{10, 13}, {}, Never, "Medium/High or High/High: Always split"},
    {{}, {}, Never, "Aces - Always split aces with any other pair."},
};
constexpr FourOfKindRow kSantaAnaFours[] = {{{}, nullptr, "Apply the two pair rule."}};
constexpr CompleteHandRow kSantaAnaCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With Three Pairs: Use Three Pairs rule."},
    {kRoyal, TwoPairs, CompleteHandRow::TwoPairs,
     "Always play the Royal Flush, unless there are two pair, if so apply the two pair rule"},
    {kStraightFlush, TwoPairs, CompleteHandRow::TwoPairs,
     "Always play the Straight Flush, unless there are two pair, if so apply the two pair rule"},
    {kFlush, TwoPairs, CompleteHandRow::TwoPairs,
     "Always play the Flush, unless there are two pair, if so apply the two pair rule"},
    {kStraight, TwoPairs, CompleteHandRow::TwoPairs,
     "Always play the Straight, unless there are two pair, if so apply the two pair rule"},
};

// ---- Trump Plaza

constexpr const char* kSplitUnlessAce =
    "Low/High or Medium/Medium: Split unless holding an Ace, then play two pair in the back.";
constexpr TwoPairRow kTrumpPlazaTwoPairs[] = {
    {{2, 10},
     {2, 6},
     HasKing,
     "Low/Low or Low/Medium: Split unless holding a king or better, then play two pair in the back."},
    {{11, 13}, {2, 6}, HasAce, kSplitUnlessAce},
    {{7, 10}, {7, 10}, HasAce, kSplitUnlessAce},
    {{}, {}, Never, "Medium/High or High/High or Aces: Always split"},
};
constexpr FourOfKindRow kTrumpPlazaFours[] = {
    {{}, Always, "With a pair or three of kind: Play Pair in front", HasPair},
    {{14, 14}, Never, "Aces: Always split."},
    {{11, 13}, HasAce, "Jack through King: split unless an Ace can be played in front."},
    {{2, 6}, Always, "2 through 6: Always keep together."},
    {{7, 10}, HasKing, "7 through 10: Split unless a king or better can be played in front."},
};
constexpr CompleteHandRow kTrumpPlazaCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With Three Pairs: Use Three Pairs rule."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: Use two pair rule."},
    {kAny, ThreeOfKind, CompleteHandRow::BestFront, "With three of a kind: Play pair in front."},
};

// ---- Four Queens

constexpr TwoPairRow kFourQueensTwoPairs[] = {
    {{14, 14}, {}, Never, "Always split aces with any other pair. No exceptions."},
    {{11, 13}, {6, 13}, Never, "Face card pair and pair 6's or higher - always split"},
    {{7, 13},
     {},
     HasAce,
     "With any other 2 pair, split unless the hand contains an ace - then play the ace in the low hand"},
    {{2, 6}, {}, Always, "Any two pair 6's or under - never split"},
};
constexpr FourOfKindRow kFourQueensFours[] = {
    {{14, 14}, HasPairFrom<7>, "Aces: Split unless a pair of 7's or higher can be played in low hand."},
    {{11, 13}, HasPairFrom<10>, "Jack through king: Split unless hand also contains a pair of 10's or higher."},
    {{2, 6}, Always, "2 through 6: Always keep together."},
    {{7, 10},
     HasPairOrAceAndFace,
     "7 through 10: Split unless a pair or ace and picture can be played in the low hand."},
};
constexpr bool BigPairs(const SevenCards& cards) {
  return TwoPairs(cards) && (cards.higher == kAce || cards.lower >= 10);
}
constexpr bool TwoPairsAndAce(const SevenCards& cards) {
  return TwoPairs(cards) && HasAce(cards.others);
}
constexpr bool OnePairInFront(const SevenCards& cards) {
  return cards.pairs == 1 && FrontIsPair(cards);
}
constexpr CompleteHandRow kFourQueensCompleteHands[] = {
    {kStraight, JustTwoPairs, CompleteHandRow::TwoPairs, "Straight with 2 pair - play the 2 pair rule."},
    {kFlush, JustTwoPairs, CompleteHandRow::TwoPairs, "Flush with 2 pair - play the 2 pair rule."},
    {kFlush, OnePairInFront, CompleteHandRow::BestFront,
     "5 or 6 card flush with a pair - use the pair as the low hand."},
    {kRoyal, TwoPairs, CompleteHandRow::TwoPairs, "Royal flush with 2 pair - play the 2 pair rule."},
    {kRoyal, ChoiceOf<kKing>, CompleteHandRow::BestFront, kKeep},
    {kStraightFlush, BigPairs, CompleteHandRow::Split,
     "Split 2 pair 10's and higher, or a pair of aces and any other pair."},
    {kStraightFlush, TwoPairsAndAce, CompleteHandRow::PairsInBack,
     "Any other two pair with ace - play the 2 pair as high and the ace in the low hand."},
    {kStraightFlush, ChoiceOf<kJack>, CompleteHandRow::BestFront, kKeep},
};

// ---- Golden Nugget

constexpr TwoPairRow kGoldenNuggetTwoPairs[] = {
    {{14, 14}, {}, Never, "Split if: Pair of Aces and any other pair."},
    {{11, 13}, {6, 13}, Never, "Split if: Pair of Jacks or better and 6's or better and an Ace singleton.", HasOneAce},
    {{2, 6}, {}, Always, "Play two pair in back"},
    {{}, {}, Always, "Play two pair in back", HasAce},
    {{}, {}, Never, "Split if: One pair is 7's or greater and no Ace singleton."},
};
constexpr FourOfKindRow kGoldenNuggetFours[] = {
    {{14, 14}, HasPairFrom<7>, "Aces: Split unless a pair of 7's or higher can be played in low hand."},
    {{11, 13}, HasPairFrom<10>, "Jack through king: Split unless hand also contains a pair of 10's or higher."},
    {{2, 6}, Always, "2 through 6: Always keep together."},
    {{7, 10}, HasPairOrAce, "7 through 10: Split unless an Ace or better can be played in front."},
};
constexpr bool TwoPairsOneAce(const SevenCards& cards) {
  return TwoPairs(cards) && cards.aces == 1;
}
constexpr bool TwoPairsMoreAces(const SevenCards& cards) {
  return TwoPairs(cards) && cards.aces > 1;
}
constexpr bool JacksAndSixes(const SevenCards& cards) {
  return TwoPairs(cards) && cards.higher >= kJack && cards.lower >= 6;
}
constexpr CompleteHandRow kGoldenNuggetCompleteHands[] = {
    {kAny, TwoPairsOneAce, CompleteHandRow::TwoPairs, "Play as two pair if: Any two pair and an Ace singleton"},
    {kAny, TwoPairsMoreAces, CompleteHandRow::TwoPairs, "Play as two pair if: Pair of Aces and any other pair."},
    {kAny, JacksAndSixes, CompleteHandRow::TwoPairs, "Play as two pair if: Pair of Jacks and pair of 6's or higher."},
    {kBoth, ChoiceOf<kJack>, CompleteHandRow::BestFront, kKeep},
};

// ---- MGM Grand

constexpr TwoPairRow kMgmGrandTwoPairs[] = {
    {{2, 6}, {}, Always, "Low/Low: never split any two low pairs."},
    {{7, 13}, {2, 6}, HasAce, "Low/Medium or Low/High: Split unless holding an Ace, then play two pair in high hand."},
    {{7, 10}, {7, 10}, HasAce, "Medium/Medium: Split unless holding an Ace, then play two pair in high hand."},
    {{}, {}, Never, "Split two pair "},
};
constexpr FourOfKindRow kMgmGrandFours[] = {
    {{14, 14},
     HasPairFrom<kKing>,
     "With a pair or three of kind: Play Pair in front\nFour Aces: split four Aces except if you have a pair of King",
     HasPair},
    {{}, Always, "With a pair or three of kind: Play Pair in front", HasPair},
    {{11, 14}, Never, "Face Cards and Aces: Always split."},
    {{2, 6}, Always, "2's thru 6's: Never split, play in high hand."},
    {{7, 10}, HasAce, "7 through 10: Split unless an Ace can be played in front."},
};
constexpr bool PairsAboveSix(const SevenCards& cards) {
  return TwoPairs(cards) && cards.higher > 6;
}
constexpr bool OnePairAndChoiceOfPair(const SevenCards& cards) {
  return cards.pairs == 1 && ChoiceOfPair(cards);
}
constexpr const char* kTwoLowPairs =
    "With two low pair:  play straight or flush unless you can play two low pair in the high hand with at least an "
    "Ace in the low hand.";
constexpr CompleteHandRow kMgmGrandCompleteHands[] = {
    {kAny, ThreeAndPair, CompleteHandRow::FullHouse, "WITH FULL HOUSE: Use full house rule"},
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With Three Pairs: Use Three Pairs rule."},
    {kAny, PairsAboveSix, CompleteHandRow::TwoPairs, "With two pair: Use two pair rule."},
    {kAny, TwoPairsAndAce, CompleteHandRow::TwoPairs, kTwoLowPairs},
    {kAny, TwoPairs, CompleteHandRow::BestFront, kTwoLowPairs},
    {kAny, AceBeforeHighPair, CompleteHandRow::BestFront, kKeep},
    {kAny, AceAndHighPair, CompleteHandRow::PairsInBack,
     "With Ace or Joker and pair of 10's, Jacks, Queens or Kings: play Ace or Joker in front hand and pair in high "
     "hand, unless a straight or flush can be maintained with an Ace in the low hand."},
    {kAny, OnePairAndChoiceOfPair, CompleteHandRow::BestFront, kKeep},
};

// ---- Flamingo Hilton

constexpr TwoPairRow kFlamingoHiltonTwoPairs[] = {
    {{2, 6}, {}, Always, "Split the two pair except both pairs are 6's or less."},
    {{7, 10}, {7, 10}, HasAce, "Split the two pair except both pairs are 10's or less plus ace singleton."},
    {{11, 13},
     {2, 5},
     Always,
     "Split the two pair except one pair of face cards,one pair of 5's or less, and an ace singleton.",
     HasAce},
    {{}, {}, Never, "Split the two pair "},
};
constexpr FourOfKindRow kFlamingoHiltonFours[] = {
    {{14, 14}, HasPairNoThreeFrom<7>, "Aces: Split unless a pair of 7's or higher can be played in front."},
    {{11, 13}, HasPairNoThreeFrom<10>, "Jack through king: Split unless hand also contains a pair of 10's or higher."},
    {{2, 6}, Always, "2 through 6: Always keep together."},
    {.four = {7, 10},
     .keeps = HasAceAndFace,
     .text = "7 through 10: Split unless an ace and a face card or better can be played in front.",
     .playsHighest = true},
};
constexpr bool PairsFromTen(const SevenCards& cards) {
  return TwoPairs(cards) && cards.lower >= 10;
}
constexpr bool PairsBelowTenAndAce(const SevenCards& cards) {
  return TwoPairs(cards) && cards.higher < 10 && cards.playedAces > 0;
}
constexpr CompleteHandRow kFlamingoHiltonCompleteHands[] = {
    {kAny, TwoPairsMoreAces, CompleteHandRow::TwoPairs, "Play as two pair if: Aces and any other pair."},
    {kAny, PairsFromTen, CompleteHandRow::TwoPairs, "Play as two pair if: both pairs 10's or over."},
    {kOne | kStraightFlush, PairsBelowTenAndAce, CompleteHandRow::TwoPairs,
     "Play as two pair if: both pairs 10's or under with an ace singleton."},
    {kRoyal, ChoiceOf<kKing>, CompleteHandRow::BestFront, kKeep},
    {kStraightFlush, ChoiceOfAceAndJack, CompleteHandRow::BestFront, kKeep},
};

// ---- all of them

constexpr const char* kFullHouseAndPair =
    "Full House with another pair - play the highest pair in the Low Hand, and the Full House in the High Hand.";
constexpr const char* kHighestPairInFront = "Full House and a Pair, play the highest Pair in front.";

constexpr HouseWay Canterbury(bool alwaysSplitsFiveAces) {
  return {.twoPair = "Two Pair",
          .twoPairs = kCanterburyTwoPairs,
          .fourOfKind = "Four Of A Kind",
          .fours = kCanterburyFours,
          .fullHouse = {kFullHouseAndPair, "Play the pair in the Low Hand and the three of a kind in the High Hand"},
          .completeHands = kCanterburyCompleteHands,
          .alwaysSplitsFiveAces = alwaysSplitsFiveAces};
}

const HouseWay kWays[] = {
    Canterbury(true),
    {.twoPair = "Two Pair:",
     .twoPairs = kFoxwoodsTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kFoxwoodsFours,
     .fullHouse = {"Put highest permissible pair in front.", "Put highest permissible pair in front."},
     .completeHands = kFoxwoodsCompleteHands},
    {.twoPair = "Two Pair:",
     .twoPairs = kBritishColumbiaTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kBritishColumbiaFours,
     .fullHouse = {"Full House and a Pair, play the highest Pair in the low hand.", "Split the Full House.", false,
                   HasAceAndKing,
                   "where the pair is 2 and the odd cards are an Ace and a King, then play the Ace, King in the low "
                   "hand & maintaining the Full House in the high hand"},
     .completeHands = kBritishColumbiaCompleteHands},
    {.twoPair = "Two Pair:",
     .twoPairs = kGreatBritainTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kGreatBritainFours,
     .fullHouse = {kHighestPairInFront,
                   "Always split unless includes a pair of two’s and there is an Ace and a King to play in front",
                   false, HasAceAndKing},
     .completeHands = kGreatBritainCompleteHands},
    {.twoPair = "Two Pair:",
     .twoPairs = kSantaAnaTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kSantaAnaFours,
     .fullHouse = {"Play the pair in the low hand, and the three of a kind in the high hand.",
                   "Play the pair in the low hand, and the three of a kind in the high hand.", true},
     .completeHands = kSantaAnaCompleteHands,
     .alwaysSplitsFiveAces = true},
    {.twoPair = "Two Pair:",
     .twoPairs = kTrumpPlazaTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kTrumpPlazaFours,
     .fullHouse = {"With two pairs: Play the highest pair in front",
                   "Always split unless includes a pair of two’s and there is an Ace and a King to play in front",
                   false, HasAceAndKing},
     .completeHands = kTrumpPlazaCompleteHands,
     .isJokerNoAce = true},
    {.twoPair = "Two Pair",
     .twoPairs = kFourQueensTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kFourQueensFours,
     .fullHouse = {"Split except with pair of 2's and an ace/king can be played in low hand.",
                   "Split except with pair of 2's and an ace/king can be played in low hand.", true, HasKing},
     .completeHands = kFourQueensCompleteHands},
    {.twoPair = "Two Pair",
     .twoPairs = kGoldenNuggetTwoPairs,
     .fourOfKind = "Four of a Kind",
     .fours = kGoldenNuggetFours,
     .fullHouse = {kFullHouseAndPair, "Split except with pair of 2's and an Ace/King can be played in Low Hand.", false,
                   HasKing},
     .completeHands = kGoldenNuggetCompleteHands},
    {.twoPair = "Two Pair:",
     .twoPairs = kMgmGrandTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kMgmGrandFours,
     .fullHouse = {"Three-of-a-Kind and two pair: Play highest of the pairs in front hand.",
                   "Three-of-a-Kind and pair: Always split and play pair in front hand.\nException: When the hand "
                   "contains a pair of 2's, an Ace, King and Three-Of-A-Kind, you will play A, K as low hand and the "
                   "full house in the high hand",
                   false, HasAceAndKing},
     .completeHands = kMgmGrandCompleteHands},
    {.twoPair = "Two Pair:",
     .twoPairs = kFlamingoHiltonTwoPairs,
     .fourOfKind = "Four Of A Kind",
     .fours = kFlamingoHiltonFours,
     .fullHouse = {kHighestPairInFront,
                   "Always split unless includes a pair of two’s and an ace/king can be played in front", false,
                   HasKing},
     .completeHands = kFlamingoHiltonCompleteHands},
    Canterbury(false),
};

}  // namespace

const SharedRule SharedRule::kHighCard = {
    "High card",
    "The second and the third high card will be placed in the Low Hand; the highest and all remaining cards will be "
    "played in the High Hand."};
const SharedRule SharedRule::kOnePair = {
    "One Pair",
    "Use the highest two single cards in the Low Hand; place the pair and all remaining cards in the High Hand."};
const SharedRule SharedRule::kThreeOfKind = {
    "Three Of A Kind",
    "Always play in high hand. Exception: Split three aces, leaving a pair of aces in the high hand."};
const SharedRule SharedRule::kThreePairs = {"Three pair", "Always play the highest pair in the Low Hand."};
const SharedRule SharedRule::kTwoThrees = {
    "Two Three-of-a-kinds", "Play the lowest 3 of a kind as the high hand and split the higher 3 of a kind"};
const SharedRule SharedRule::kFiveAces = {"Five Aces", "Always play a pair of Aces in the Low hand."};
const SharedRule SharedRule::kFiveAcesOrKings = {"Five Aces", "Split unless pair of Kings can be played in front."};

const HouseWay& HouseWay::Of(PaiGowAiType type) {
  const auto way = static_cast<size_t>(type);
  return kWays[way < std::size(kWays) ? way : 0];
}

// Each text once.
static void Tell(std::string& text, const char* rule) {
  if (rule && text.find(rule) == std::string::npos) text += (text.empty() ? "" : "\n") + std::string(rule);
}

std::string HouseWay::Describe(PaiGowAiType type, PokerHandType hand) {
  const HouseWay& way = Of(type);
  std::string text;
  switch (hand) {
    case PokerHandType::Highcard:
      return SharedRule::kHighCard.text;
    case PokerHandType::OnePair:
      return SharedRule::kOnePair.text;
    case PokerHandType::ThreeOfKind:
      return SharedRule::kThreeOfKind.text;
    case PokerHandType::TwoPair:
      for (const TwoPairRow& row : way.twoPairs) Tell(text, row.text);
      return text + "\nThree pairs: " + SharedRule::kThreePairs.text;
    case PokerHandType::FourOfKind:
      for (const FourOfKindRow& row : way.fours) Tell(text, row.text);
      return text +
             "\nFive aces: " + (way.alwaysSplitsFiveAces ? SharedRule::kFiveAces : SharedRule::kFiveAcesOrKings).text;
    case PokerHandType::FullHouse:
      for (const char* rule : {way.fullHouse.withAnotherPair, way.fullHouse.withoutOne, way.fullHouse.kept}) {
        Tell(text, rule);
      }
      return text + "\nTwo threes of a kind: " + SharedRule::kTwoThrees.text;
    default:
      for (const CompleteHandRow& row : way.completeHands) {
        if (row.types & Only(hand)) Tell(text, row.text);
      }
      Tell(text, SharedRule::kBestFront);
      return text;
  }
}

}  // namespace pai_gow
