// Sets seven cards into a front hand of two and a back hand of five, as a casino's house way does, and tells by which
// rules. It reads the tables of HouseWays and never sets a foul hand: where a rule would, the best front that leaves
// the back above it is taken.
//
//   const PaigowAi way(PaiGowAiType::Foxwoods, {cards 0 and 1}, {cards 2 to 6});
//   way.List2Card();        // the set front; a joker stays 52
//   way.GetProcessRule();   // "Two Pair: ..."
#pragma once

#include <array>

#include "games/pai_gow/HouseWays.h"
#include "games/pai_gow/PaigowHands.h"

namespace pai_gow {

// One exchange between the hands as they were dealt.
struct PaiGowMove {
  int originCard;       // goes from the front to the back
  int destinationCard;  // and this one to the front
};

class PaigowAi {
 public:
  struct Rule {
    std::string name, text;
  };

  PaigowAi() = default;
  PaigowAi(PaiGowAiType type, const Ids& list2Card, const Ids& list5Card);

  PaiGowAiType AiType() const { return _type; }
  // As dealt: the front, then the back.
  const Ids& List7CardOrigin() const { return _dealt; }
  const Ids& List2Card() const { return _front; }
  const Ids& List5Card() const { return _back; }
  Ids List7Card() const;  // both, the front first
  // What turns the dealt hands into the set ones. Nothing when they are as strong already.
  const std::vector<PaiGowMove>& ListMove() const { return _moves; }

  // The best five of the seven, and the card that the joker is among them; -1 without one.
  const CardHand& Highest7CardHand() const { return _highest; }
  int JokerPlayAsCardID() const { return _joker; }

  const std::vector<Rule>& Rules() const { return _rules; }
  // As labels show them: one, or the first two.
  static std::string TextOf(const Rule& rule);
  std::string GetProcessRule() const;

 private:
  // Puts the cards at these two places of the seven in front, or the best two that are legal.
  void Set(std::array<size_t, 2> front);

  PaiGowAiType _type = PaiGowAiType::Canterbury;
  Ids _dealt, _front, _back;
  std::vector<PaiGowMove> _moves;
  CardHand _highest;
  int _joker = -1;
  std::vector<Rule> _rules;
};

}  // namespace pai_gow
