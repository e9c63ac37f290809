// What one game of this family does in its own way. All that they share is SeatsTable and ComputerPlayer.
#pragma once

#include "games/seats/shared/ComputerStyle.h"
#include "games/seats/shared/Stud5Player.h"

namespace seats {

class SeatsTable;

// What the player chooses before a hand.
struct SeatsSetup {
  int playerCount = 5;  // the human included
  Decimal stake = 10;   // the ante or the small blind
  int maxRaise = 3;     // in a street
  int aiLevel = 0;      // 1 to 9 makes computers weaker or stronger
  bool isPotLimit = false;
  bool isHighLow = false;
  bool isOneDownFourUp = false;  // the Mexican stud
};

class SeatsRules {
 public:
  struct Traits {
    int handCards;   // that each player gets
    int boardCards;  // that lie open for all
    // The dealer moves on, two players post blinds, and the seat after the dealer opens. Otherwise all pay an ante, and
    // the human opens.
    bool hasBlinds;
    // A computer with less than `refillBelow` stakes comes back with `refillFrom` to `refillTo` - 1 of them.
    int refillBelow, refillFrom, refillTo;
  };

  SeatsRules(const Traits& traits, const ComputerStyle& computers) : traits(traits), computers(computers) {}
  virtual ~SeatsRules() = default;

  Traits traits;
  const ComputerStyle& computers;

  virtual int FirstDealer(int playerCount) const;
  // Raises of a street; the last street has no limit.
  virtual int MaxRaise(const SeatsSetup& setup) const { return setup.maxRaise; }

  virtual CardHand HighHand(const Ids& cards, const Ids& board) const = 0;
  // A hand without cards when none qualifies.
  virtual CardHand LowHand(const Ids&, const Ids&) const { return {}; }
  // One winner's part of a pot that several share. It's a whole number, so the parts can make a chip more or less.
  virtual Decimal Share(const Decimal& money, int winners) const { return (money / winners).Round(); }

  // What the panel for the human's raises opens on.
  virtual Decimal FirstOffer(const Decimal& least, const Decimal&) const { return least; }

  // ---- the computers' way to see and to count
  // The value of the cards that a computer looks at: hidden ones, and those of coming streets, too.
  virtual int RankSeen(const Stud5Player& player, const Ids& board, Sight sight, int round) const = 0;
  virtual std::vector<Stud5AiCharacter> GetRandomCharacter(int computers, int aiLevel) const;
  virtual Decimal CalculateBetMoney(const SeatsTable& table, const Stud5Player& com) const;
  // The new total of the street.
  virtual Decimal CalculateRaiseMoney(const SeatsTable& table, const Stud5Player& com) const;

 protected:
  Stud5AiCharacter Draw(const std::vector<Stud5AiCharacterType>& pool) const;
};

}  // namespace seats
