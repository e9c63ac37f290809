// Values hands of blackjack and compares them. Nothing is kept between calls.
#pragma once

#include <vector>

// 16 to 21 points, over 21, under 16. Two-card hands with an ace make exceptions.
enum class BJHandRank { License, Burst, none };

// Seen from the first hand. Mind the order: it isn't that of CardHandCompareResult.
enum class BlackjackResult { DRAW, WIN, LOSE };

// A an ace, T a ten-value card, x any other.
enum class ThreeCardBlackjackAcePlusWinType { AAA, AAT, AAx, ATT, ATx, Axx, No_Ace };

struct BlackjackHandRank {
  std::vector<int> Cards;
  int point = 0;
  // An ace and a ten-value card.
  bool isBlackjack = false;
  // An ace and two ten-value cards.
  bool isCaribbean21 = false;
  BJHandRank HandRank = BJHandRank::License;

  // Sets isCaribbean21 for a 21 of three cards; for a hand whose aces were forced to one point.
  void SelfCheckCaribbean21();
};

struct ThreeCardBlackjackHandRank : BlackjackHandRank {
  // Takes all over but isCaribbean21.
  explicit ThreeCardBlackjackHandRank(const BlackjackHandRank& hand);

  std::vector<int> listHighestCard;
  ThreeCardBlackjackAcePlusWinType acePlusWinType = ThreeCardBlackjackAcePlusWinType::AAA;
};

class BlackjackHandRanker {
 public:
  using Ids = std::vector<int>;

  // Ace 1, ten and faces 10.
  static int GetPointOfCard(int card);
  static bool IsAceCard(int card);
  static bool IsTenCard(int card);
  static bool IsHaveAce(const Ids& listCard);
  static int CountAce(const Ids& listCard);
  // Two cards, both aces.
  static bool IsPairAce(const Ids& listCard);
  // The sum of points, not of cards.
  static int CalculatePoint(const Ids& listPoint);

  // `isBanLuck` makes two aces a blackjack; `isForceAceOnePoint` counts every ace 1.
  static BlackjackHandRank GetHandInfo(const Ids& listCard, bool isBanLuck, bool isForceAceOnePoint);
  // The rules for one or two cards with an ace among them.
  static void CheckBanLuckBanBan(BlackjackHandRank& hand, bool isBanLuck, bool isForceAceOnePoint);
  static void CheckHandrankAfterCalculatePoint(BlackjackHandRank& hand);
  // License from 16 to 21 points, else none.
  static void CheckLicense(BlackjackHandRank& hand);

  // 17 points with an ace counted 11.
  static bool IsSoft17(const Ids& listCard);
  static BlackjackResult CompareHand(const BlackjackHandRank& hand0, const BlackjackHandRank& hand1);
};
