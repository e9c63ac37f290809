// Pay tables side by side, of which the player picks one with a tap. The chosen one stands out, the others are faint.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/scene/Object.h"

class PayTableCards : public Component {
 public:
  struct Row {
    std::string hand;
    std::vector<int> pays;  // one a table
  };
  struct Choice {
    std::string heading;
    std::vector<Row> rows;
    std::function<int()> chosen;
    std::function<void(int)> choose;
    std::function<bool()> isOffered = {};  // none: always
  };
  static PayTableCards* Make(Object* parent, Choice choice, float width);

  // Shows which one is chosen now.
  void Refresh();

 private:
  void OnClick(int table);

  Choice _choice;
  struct Card {
    Object* table;
    Object* mark;
  };
  std::vector<Card> _cards;
};
