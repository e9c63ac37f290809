// What all tables have in common: the felt with its motto, the player's money and bet, the chip picker, the speed, the
// messages, the result, and the icons. One call builds it; the table then puts its own things on the layers:
//
//   TableFrame frame(scene, {.felt = "green", .motto = "TEXAS HOLD'EM BONUS"});
//   frame.AddSpot("ANTE", kAnte);
//   ChipController* chips = ChipController::Make(frame.chips, ...);
//   frame.Connect(controller);
#pragma once

#include <functional>
#include <string>

#include "engine/base/Place.h"

class BaseGameScene;
class ChipBetPanelController;
class GameResultPanel;
class Object;
class SpeedPanelController;
class TopBarController;
class UserMoneyPanel;

struct TableFrame {
  struct Style {
    std::string felt = "green";  // one of the pictures table/felt-...
    std::string motto;           // woven into the cloth
    Place mottoPlace{0, -40, 1};
  };
  TableFrame(Object* scene, const Style& style);

  // A ring on the cloth that takes bets, with its name below. Tables with variants hide those that they don't play.
  Object* AddSpot(const std::string& caption, const Place& place, const std::string& picture = "table/spot");
  // Where a card will lie, printed on the cloth.
  Object* AddCardPlace(const Place& place);
  // A name without a ring, for one that several rings share.
  Object* AddCaption(const std::string& caption, const Place& place);
  // Puts a round button at the top right, from the right edge to the left.
  void AddIcon(const std::string& icon, std::function<void()> action);
  // Hands the common panels to the table's controller.
  void Connect(BaseGameScene* controller) const;

  // From back to front.
  Object *cloth, *panels, *cards, *chips, *messages, *controls;

  UserMoneyPanel *money, *bet;
  ChipBetPanelController* picker;
  SpeedPanelController* speed;
  GameResultPanel* result;

 private:
  TopBarController* _topBar;
};
