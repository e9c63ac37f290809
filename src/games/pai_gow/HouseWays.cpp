#include "games/pai_gow/HouseWays.h"

#include "cards/CardUtils.h"

namespace pai_gow {
namespace {

constexpr int kJack = CardRankNumber::Jack, kKing = CardRankNumber::King;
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

constexpr const char* kKeep = "Keep the complete hand in the high hand.";

// ---- Canterbury, and whoever has no way

constexpr const char* kMediumOrHighLow =
    "Two medium pairs, or a low and a high one: split, unless an ace and a face card can play in the low hand.";
constexpr TwoPairRow kCanterburyTwoPairs[] = {
    {{14, 14}, {}, Never, "Aces and any other pair: always split."},
    {{2, 9},
     {2, 5},
     HasKing,
     "Two low pairs, or a low and a medium one: split, unless an ace or a king can play in the low hand."},
    {{6, 9}, {6, 9}, HasAceAndFace, kMediumOrHighLow},
    {{10, 13}, {2, 5}, HasAceAndFace, kMediumOrHighLow},
    {{}, {}, Never, "A high pair with a medium or a high one: always split."},
};
constexpr FourOfKindRow kCanterburyFours[] = {
    {{}, HasPairAboveFour, "With a pair or three of a kind: play the highest pair in the low hand.", HasPair},
    {{}, nullptr, "Play it as two pair."},
};
constexpr CompleteHandRow kCanterburyCompleteHands[] = {
    {kBoth, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kFlush, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kStraight, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
};

// ---- Foxwoods

constexpr TwoPairRow kFoxwoodsTwoPairs[] = {
    {{11, 14}, {}, Never, "The higher pair is jacks to aces: always split."},
    {{7, 10}, {}, HasAce, "The higher pair is 7s to 10s: split, unless an ace can play in the low hand."},
    {{2, 6}, {}, HasKing, "The higher pair is 3s to 6s: split, unless an ace or a king can play in the low hand."},
};
constexpr FourOfKindRow kFoxwoodsFours[] = {
    {{11, 14}, Never, "Jacks to aces: always split."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10}, HasPairOrKing, "7s to 10s: split, unless at least a king can play in the low hand."},
};
constexpr const char* kAceBeforePair =
    "With an ace and a pair of 10s to kings: play the ace in the low hand and the pair in the high hand, if that makes "
    "a better low hand.";
constexpr CompleteHandRow kFoxwoodsCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With three pairs: play the highest one in the low hand."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kAny, AceBeforeHighPair, CompleteHandRow::BestFront, kAceBeforePair},
    {kAny, ChoiceBesideAceAndHighPair, CompleteHandRow::BestFront,
     "With one pair: play the two highest cards in the low hand, a pair or not, that leave a complete hand in the high "
     "hand."},
};

// ---- British Columbia

constexpr TwoPairRow kBritishColumbiaTwoPairs[] = {
    {{2, 10},
     {2, 6},
     HasKingAndJack,
     "A low pair with a low or a medium one: split, unless a king and a jack, or better, can play in the low hand."},
    {{11, 13}, {2, 6}, HasAce, "A low pair with a high one: split, unless an ace can play in the low hand."},
    {{7, 10}, {7, 10}, HasAce, "Two medium pairs: split, unless an ace can play in the low hand."},
    {{11, 13}, {}, Never, "A high pair with a medium or a high one: always split."},
    {{}, {}, Never, "Aces and any other pair: always split."},
};
constexpr const char* kFourAndThree = "Four of a kind and three of a kind";
constexpr FourOfKindRow kBritishColumbiaFours[] = {
    {{14, 14}, HasPairFrom<kKing>, "Four aces: split, unless the three of a kind are kings.", HasThree, kFourAndThree},
    {{}, Always, "Play the four in the high hand, and two of the three in the low hand.", HasThree, kFourAndThree},
    {{}, Always, "Play the four in the high hand, and the pair in the low hand.", HasPair, "Four of a kind and a pair"},
    {{11, 14}, Never, "Jacks to aces: always split."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10}, HasAce, "7s to 10s: split, unless an ace can play in the low hand."},
};
// A joker that completes the hand is no ace here.
constexpr bool PlayedAceBeforeHighPair(const SevenCards& cards) {
  return cards.playedAces == 1 && AceBeforeHighPair(cards);
}
constexpr bool ChoiceBesidePlayedAce(const SevenCards& cards) {
  return cards.playedAces == 1 && ChoiceBesideAceAndHighPair(cards);
}
constexpr CompleteHandRow kBritishColumbiaCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With three pairs: play the highest one in the low hand."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kAny, PlayedAceBeforeHighPair, CompleteHandRow::BestFront, kAceBeforePair},
    {kAny, ChoiceBesidePlayedAce, CompleteHandRow::BestFront,
     "Play the pair in the low hand if that leaves a complete hand in the high hand. If not, play it as without a "
     "pair."},
};

// ---- Great Britain

constexpr const char* kSplitWithoutAce =
    "Two medium pairs, or a low and a high one: split, unless an ace can play in the low hand.";
constexpr TwoPairRow kGreatBritainTwoPairs[] = {
    {{2, 10},
     {2, 6},
     HasKing,
     "Two low pairs, or a low and a medium one: split, unless an ace or a king can play in the low hand."},
    {{11, 13}, {2, 6}, HasAce, kSplitWithoutAce},
    {{7, 10}, {7, 10}, HasAce, kSplitWithoutAce},
    {{}, {}, Never, "All other pairs: always split."},
};
constexpr FourOfKindRow kGreatBritainFours[] = {
    {{}, Always, "With a pair or three of a kind: play a pair in the low hand.", HasPair},
    {{14, 14}, Never, "Aces: always split."},
    {{11, 13}, HasAce, "Jacks to kings: split, unless an ace can play in the low hand."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10}, HasKing, "7s to 10s: split, unless an ace or a king can play in the low hand."},
};
constexpr CompleteHandRow kGreatBritainCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With three pairs: play the highest one in the low hand."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kAny, ChoiceOfPair, CompleteHandRow::BestFront, kKeep},
};

// ---- Santa Ana

constexpr const char* kSplitWithoutAceAndFace =
    "Two medium pairs, or a low and a high one: split, unless an ace and a face card can play in the low hand.";
constexpr TwoPairRow kSantaAnaTwoPairs[] = {
    {{2, 9},
     {2, 5},
     HasKing,
     "Two low pairs, or a low and a medium one: split, unless an ace or a king can play in the low hand."},
    {{10, 13}, {2, 5}, HasAceAndFace, kSplitWithoutAceAndFace},
    {{6, 9}, {6, 9}, HasAceAndFace, kSplitWithoutAceAndFace},
    {{10, 13}, {}, Never, "A high pair with a medium or a high one: always split."},
    {{}, {}, Never, "Aces and any other pair: always split."},
};
constexpr FourOfKindRow kSantaAnaFours[] = {{{}, nullptr, "Play it as two pair."}};
constexpr CompleteHandRow kSantaAnaCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With three pairs: play the highest one in the low hand."},
    {kRoyal, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kStraightFlush, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kFlush, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kStraight, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
};

// ---- Trump Plaza

constexpr const char* kSplitUnlessAce =
    "Two medium pairs, or a low and a high one: split, unless an ace can play in the low hand.";
constexpr TwoPairRow kTrumpPlazaTwoPairs[] = {
    {{2, 10},
     {2, 6},
     HasKing,
     "Two low pairs, or a low and a medium one: split, unless an ace or a king can play in the low hand."},
    {{11, 13}, {2, 6}, HasAce, kSplitUnlessAce},
    {{7, 10}, {7, 10}, HasAce, kSplitUnlessAce},
    {{}, {}, Never, "All other pairs: always split."},
};
constexpr FourOfKindRow kTrumpPlazaFours[] = {
    {{}, Always, "With a pair or three of a kind: play a pair in the low hand.", HasPair},
    {{14, 14}, Never, "Aces: always split."},
    {{11, 13}, HasAce, "Jacks to kings: split, unless an ace can play in the low hand."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10}, HasKing, "7s to 10s: split, unless an ace or a king can play in the low hand."},
};
constexpr CompleteHandRow kTrumpPlazaCompleteHands[] = {
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With three pairs: play the highest one in the low hand."},
    {kAny, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kAny, ThreeOfKind, CompleteHandRow::BestFront, "With three of a kind: play a pair of them in the low hand."},
};

// ---- Four Queens

constexpr TwoPairRow kFourQueensTwoPairs[] = {
    {{14, 14}, {}, Never, "Aces and any other pair: always split."},
    {{11, 13}, {6, 13}, Never, "A pair of face cards and one of 6s or higher: always split."},
    {{7, 13}, {}, HasAce, "All other pairs: split, unless an ace can play in the low hand."},
    {{2, 6}, {}, Always, "Two pairs of 6s or lower: never split."},
};
constexpr FourOfKindRow kFourQueensFours[] = {
    {{14, 14}, HasPairFrom<7>, "Aces: split, unless a pair of 7s or higher can play in the low hand."},
    {{11, 13}, HasPairFrom<10>, "Jacks to kings: split, unless a pair of 10s or higher can play in the low hand."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10},
     HasPairOrAceAndFace,
     "7s to 10s: split, unless a pair, or an ace and a face card, can play in the low hand."},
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
    {kStraight, JustTwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kFlush, JustTwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kFlush, OnePairInFront, CompleteHandRow::BestFront,
     "With five or six cards of one suit and a pair: play the pair in the low hand."},
    {kRoyal, TwoPairs, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kRoyal, ChoiceOf<kKing>, CompleteHandRow::BestFront, kKeep},
    {kStraightFlush, BigPairs, CompleteHandRow::Split,
     "With two pairs of 10s or higher, or aces and any other pair: split."},
    {kStraightFlush, TwoPairsAndAce, CompleteHandRow::PairsInBack,
     "With any other two pairs and an ace: play both pairs in the high hand, and the ace in the low hand."},
    {kStraightFlush, ChoiceOf<kJack>, CompleteHandRow::BestFront, kKeep},
};

// ---- Golden Nugget

constexpr TwoPairRow kGoldenNuggetTwoPairs[] = {
    {{14, 14}, {}, Never, "Aces and any other pair: always split."},
    {{11, 13}, {6, 13}, Never, "Jacks or higher and 6s or higher, with a single ace: split.", HasOneAce},
    {{2, 6}, {}, Always, "Play both pairs in the high hand."},
    {{}, {}, Always, "Play both pairs in the high hand.", HasAce},
    {{}, {}, Never, "A pair of 7s or higher, without a single ace: split."},
};
constexpr FourOfKindRow kGoldenNuggetFours[] = {
    {{14, 14}, HasPairFrom<7>, "Aces: split, unless a pair of 7s or higher can play in the low hand."},
    {{11, 13}, HasPairFrom<10>, "Jacks to kings: split, unless a pair of 10s or higher can play in the low hand."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10}, HasPairOrAce, "7s to 10s: split, unless an ace or better can play in the low hand."},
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
    {kAny, TwoPairsOneAce, CompleteHandRow::TwoPairs, "With two pair and a single ace: play it as two pair."},
    {kAny, TwoPairsMoreAces, CompleteHandRow::TwoPairs, "With aces and any other pair: play it as two pair."},
    {kAny, JacksAndSixes, CompleteHandRow::TwoPairs, "With jacks and 6s, or higher: play it as two pair."},
    {kBoth, ChoiceOf<kJack>, CompleteHandRow::BestFront, kKeep},
};

// ---- MGM Grand

constexpr TwoPairRow kMgmGrandTwoPairs[] = {
    {{2, 6}, {}, Always, "Two low pairs: never split."},
    {{7, 13}, {2, 6}, HasAce, "A low pair with a medium or a high one: split, unless an ace can play in the low hand."},
    {{7, 10}, {7, 10}, HasAce, "Two medium pairs: split, unless an ace can play in the low hand."},
    {{}, {}, Never, "All other pairs: always split."},
};
constexpr FourOfKindRow kMgmGrandFours[] = {
    {{14, 14},
     HasPairFrom<kKing>,
     "With a pair or three of a kind: play a pair in the low hand.\nFour aces: split, unless there is a pair of kings.",
     HasPair},
    {{}, Always, "With a pair or three of a kind: play a pair in the low hand.", HasPair},
    {{11, 14}, Never, "Jacks to aces: always split."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {{7, 10}, HasAce, "7s to 10s: split, unless an ace can play in the low hand."},
};
constexpr bool PairsAboveSix(const SevenCards& cards) {
  return TwoPairs(cards) && cards.higher > 6;
}
constexpr bool OnePairAndChoiceOfPair(const SevenCards& cards) {
  return cards.pairs == 1 && ChoiceOfPair(cards);
}
constexpr const char* kTwoLowPairs =
    "With two low pairs: keep the straight or flush, unless both pairs can play in the high hand with an ace in the "
    "low hand.";
constexpr CompleteHandRow kMgmGrandCompleteHands[] = {
    {kAny, ThreeAndPair, CompleteHandRow::FullHouse, "With a full house: play it as a full house."},
    {kAny, ThreePairs, CompleteHandRow::ThreePairs, "With three pairs: play the highest one in the low hand."},
    {kAny, PairsAboveSix, CompleteHandRow::TwoPairs, "With two pair: play it as two pair."},
    {kAny, TwoPairsAndAce, CompleteHandRow::TwoPairs, kTwoLowPairs},
    {kAny, TwoPairs, CompleteHandRow::BestFront, kTwoLowPairs},
    {kAny, AceBeforeHighPair, CompleteHandRow::BestFront, kKeep},
    {kAny, AceAndHighPair, CompleteHandRow::PairsInBack,
     "With an ace or the joker, and a pair of 10s to kings: play the ace in the low hand and the pair in the high "
     "hand, unless an ace can play before a straight or flush."},
    {kAny, OnePairAndChoiceOfPair, CompleteHandRow::BestFront, kKeep},
};

// ---- Flamingo Hilton

constexpr TwoPairRow kFlamingoHiltonTwoPairs[] = {
    {{2, 6}, {}, Always, "Two pairs of 6s or lower: never split."},
    {{7, 10}, {7, 10}, HasAce, "Two pairs of 10s or lower: split, unless there is a single ace."},
    {{11, 13},
     {2, 5},
     Always,
     "A pair of face cards and one of 5s or lower: split, unless there is a single ace.",
     HasAce},
    {{}, {}, Never, "All other pairs: always split."},
};
constexpr FourOfKindRow kFlamingoHiltonFours[] = {
    {{14, 14}, HasPairNoThreeFrom<7>, "Aces: split, unless a pair of 7s or higher can play in the low hand."},
    {{11, 13},
     HasPairNoThreeFrom<10>,
     "Jacks to kings: split, unless a pair of 10s or higher can play in the low hand."},
    {{2, 6}, Always, "2s to 6s: never split."},
    {.four = {7, 10},
     .keeps = HasAceAndFace,
     .text = "7s to 10s: split, unless an ace and a face card, or better, can play in the low hand.",
     .playsHighest = true},
};
constexpr bool PairsFromTen(const SevenCards& cards) {
  return TwoPairs(cards) && cards.lower >= 10;
}
constexpr bool PairsBelowTenAndAce(const SevenCards& cards) {
  return TwoPairs(cards) && cards.higher < 10 && cards.playedAces > 0;
}
constexpr CompleteHandRow kFlamingoHiltonCompleteHands[] = {
    {kAny, TwoPairsMoreAces, CompleteHandRow::TwoPairs, "With aces and any other pair: play it as two pair."},
    {kAny, PairsFromTen, CompleteHandRow::TwoPairs, "With two pairs of 10s or higher: play it as two pair."},
    {kOne | kStraightFlush, PairsBelowTenAndAce, CompleteHandRow::TwoPairs,
     "With two pairs of 10s or lower and a single ace: play it as two pair."},
    {kRoyal, ChoiceOf<kKing>, CompleteHandRow::BestFront, kKeep},
    {kStraightFlush, ChoiceOfAceAndJack, CompleteHandRow::BestFront, kKeep},
};

// ---- all of them

constexpr const char* kFullHouseAndPair =
    "With another pair: play the highest pair in the low hand, and the full house in the high hand.";
constexpr const char* kHighestPairInFront = "With another pair: play the highest pair in the low hand.";

constexpr HouseWay Canterbury(bool alwaysSplitsFiveAces) {
  return {.twoPairs = kCanterburyTwoPairs,
          .fours = kCanterburyFours,
          .fullHouse = {kFullHouseAndPair, "Play the pair in the low hand, and the three of a kind in the high hand."},
          .completeHands = kCanterburyCompleteHands,
          .alwaysSplitsFiveAces = alwaysSplitsFiveAces};
}

const HouseWay kWays[] = {
    Canterbury(true),
    {.twoPairs = kFoxwoodsTwoPairs,
     .fours = kFoxwoodsFours,
     .fullHouse = {"Play the highest possible pair in the low hand.",
                   "Play the highest possible pair in the low hand."},
     .completeHands = kFoxwoodsCompleteHands},
    {.twoPairs = kBritishColumbiaTwoPairs,
     .fours = kBritishColumbiaFours,
     .fullHouse = {"With another pair: play the highest pair in the low hand.",
                   "Play the pair in the low hand, and the three of a kind in the high hand.", false, HasAceAndKing,
                   "A pair of 2s beside an ace and a king: play ace and king in the low hand, and the full house in "
                   "the high hand."},
     .completeHands = kBritishColumbiaCompleteHands},
    {.twoPairs = kGreatBritainTwoPairs,
     .fours = kGreatBritainFours,
     .fullHouse = {kHighestPairInFront, "Split, unless the pair is 2s and an ace and a king can play in the low hand.",
                   false, HasAceAndKing},
     .completeHands = kGreatBritainCompleteHands},
    {.twoPairs = kSantaAnaTwoPairs,
     .fours = kSantaAnaFours,
     .fullHouse = {"Play the pair in the low hand, and the three of a kind in the high hand.",
                   "Play the pair in the low hand, and the three of a kind in the high hand.", true},
     .completeHands = kSantaAnaCompleteHands,
     .alwaysSplitsFiveAces = true},
    {.twoPairs = kTrumpPlazaTwoPairs,
     .fours = kTrumpPlazaFours,
     .fullHouse = {"With another pair: play the highest pair in the low hand.",
                   "Split, unless the pair is 2s and an ace and a king can play in the low hand.", false,
                   HasAceAndKing},
     .completeHands = kTrumpPlazaCompleteHands,
     .isJokerNoAce = true},
    {.twoPairs = kFourQueensTwoPairs,
     .fours = kFourQueensFours,
     .fullHouse = {"Split, unless the pair is 2s and an ace or a king can play in the low hand.",
                   "Split, unless the pair is 2s and an ace or a king can play in the low hand.", true, HasKing},
     .completeHands = kFourQueensCompleteHands},
    {.twoPairs = kGoldenNuggetTwoPairs,
     .fours = kGoldenNuggetFours,
     .fullHouse = {kFullHouseAndPair, "Split, unless the pair is 2s and an ace or a king can play in the low hand.",
                   false, HasKing},
     .completeHands = kGoldenNuggetCompleteHands},
    {.twoPairs = kMgmGrandTwoPairs,
     .fours = kMgmGrandFours,
     .fullHouse = {"With another pair: play the highest pair in the low hand.",
                   "Split, unless the pair is 2s and an ace and a king can play in the low hand.", false,
                   HasAceAndKing},
     .completeHands = kMgmGrandCompleteHands},
    {.twoPairs = kFlamingoHiltonTwoPairs,
     .fours = kFlamingoHiltonFours,
     .fullHouse = {kHighestPairInFront, "Split, unless the pair is 2s and an ace or a king can play in the low hand.",
                   false, HasKing},
     .completeHands = kFlamingoHiltonCompleteHands},
    Canterbury(false),
};

}  // namespace

const SharedRule SharedRule::kHighCard = {
    "High card", "The second and the third highest card play in the low hand, all others in the high hand."};
const SharedRule SharedRule::kOnePair = {
    "One pair", "The two highest single cards play in the low hand, the pair and all others in the high hand."};
const SharedRule SharedRule::kThreeOfKind = {
    "Three of a kind",
    "Always play it in the high hand. Only three aces are split: a pair of them stays in the high hand."};
const SharedRule SharedRule::kThreePairs = {"Three pairs", "Always play the highest pair in the low hand."};
const SharedRule SharedRule::kTwoThrees = {
    "Two threes of a kind", "Play the lower three in the high hand, and two of the higher three in the low hand."};
const SharedRule SharedRule::kFiveAces = {"Five aces", "Always play a pair of aces in the low hand."};
const SharedRule SharedRule::kFiveAcesOrKings = {
    "Five aces", "Play a pair of kings in the low hand. Without one, play two aces there."};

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
