// The pay tables of the two side bets that the poker tables share, the six-card bonus and the three-card bet, and which
// of them is in force. The settings panel shows and changes the choice; a rules engine copies it at the deal.
#pragma once

#include <array>
#include <string>

#include "cards/CardHand.h"

// What one kind of hand pays in each of the tables, for a stake of 1.
template <int kTables>
struct PayRow {
  int category;  // of CardHandRank or ThreeCardHandRank
  std::array<int, kTables> pay;
};

class PokerPayTables {
 public:
  static constexpr int kSixCardTables = 4, kThreeCardTables = 5, kDefaultTable = 2;
  static const std::array<PayRow<kSixCardTables>, 8> kSixCardPay;
  static const std::array<PayRow<kThreeCardTables>, 6> kThreeCardPay;

  int CurrentSixCardPayTable() const { return _currentSixCardPayTable; }
  int CurrentThreeCardPayTable() const { return _currentThreeCardPayTable; }

  // By the category of a hand, such as 800, or by the hand itself. What isn't listed pays 0: the bet is lost.
  int GetPayOutSixCard(int handRank) const;
  int GetPayOutSixCard(const CardHand& hand) const;
  int GetPayOutThreeCard(int handRank) const;
  int GetPayOutThreeCard(const CardHand& hand) const;

  // For games that offer fewer tables of the six-card bonus, or begin with another one.
  void UseSixCardTables(int tables, int byDefault) {
    _sixCardTables = tables;
    _sixCardDefault = byDefault;
  }
  // The player's choice for the running game. A stored table that doesn't exist reads as the default.
  void LoadPayTables();
  // Chosen by the player, and stored at once.
  void ChooseSixCardPayTable(int table);
  void ChooseThreeCardPayTable(int table);

  static std::string GetSixCardKey();
  static std::string GetThreeCardTableKey();

 private:
  int _sixCardTables = kSixCardTables, _sixCardDefault = kDefaultTable;
  int _currentSixCardPayTable = kDefaultTable;
  int _currentThreeCardPayTable = kDefaultTable;
};
