// A playing card as a value: its id, and the suit and rank that follow from it.
// An id is rank index x 4 + suit: 0 to 51 a standard deck (ace first), 52 the joker, 999 an empty place.
// Hands and views share cards through CardPtr. A view owns one CardPtr and hands it out; what a ranker picks are
// those very cards, so a view finds itself again by comparing pointers.
#pragma once

#include <memory>
#include <string>
#include <vector>

enum class CardSuit { Spades, Clubs, Diamonds, Hearts, Null };

class Card {
 public:
  static constexpr int NULL_CARD_ID = 999;

  explicit Card(int id) { SetID(id); }

  int ID() const { return _cardID; }
  // Derives suit and rank again. A joker keeps the rank number that the card had before.
  void SetID(int id);

  CardSuit Suit() const { return _suit; }
  // 0 ace, 1 two ... 12 king, 13 joker; an empty place gets a random one that matches no other card.
  int Rank() const { return _rank; }
  // 2 to 13, ace 14; 0 for a new joker and for an empty place.
  int RankNumber() const { return _rankNumber; }

  // "Ace", "2" ... "10", "J", "Q", "K", or "none".
  std::string GetRankName() const;
  // For messages to developers: "0_Ace_Spades".
  static std::string GetName(int id);

 private:
  CardSuit _suit = CardSuit::Spades;
  int _rank = 0;
  int _rankNumber = 0;
  int _cardID = 0;
};

using CardPtr = std::shared_ptr<Card>;
using CardList = std::vector<CardPtr>;
