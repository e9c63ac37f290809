// The cards of a round of hold'em against the dealer, and the decisions it's made of.
#pragma once

#include <vector>

namespace kavari {

// The decision that the round waits for; Entry when none is running.
enum class KavariRound { Entry, Flop, Turn, River, ShowDown };

struct PokerKVRStartGameModel {
  int _userCard0 = 0, _userCard1 = 0;
  int _dealeerCard0 = 0, _dealerCard1 = 0;
  // In the order of the deal: the flop, the turn, the river.
  std::vector<int> _listCommunityCard;
  // The player had better fold.
  bool _isHintFold = false;
};

}  // namespace kavari
