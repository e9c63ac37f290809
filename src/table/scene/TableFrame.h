// What all tables have in common: the felt with its motto, money and bet, chips and their picker, the buttons, the
// message plate, names of hands, speed and icons. One call builds it; the table then puts its own things on the cloth:
//
//   TableFrame frame(scene, {.felt = "green", .motto = "TEXAS HOLD'EM BONUS", .hasBoard = true});
//   frame.steps->Add({.spots = {frame.AddSpot(Cloth::Ante())}});
//   frame.AddCardPlaces(Cloth::OwnCards(2));
//   frame.Connect(controller, server, settings);
//
// Tables of another kind give places of their own, and leave out what they don't have.
#pragma once

#include <functional>
#include <optional>
#include <string>

#include "table/chips/BaseChipController.h"
#include "table/scene/Cloth.h"
#include "values/GameCatalogue.h"

class BaseGameScene;
class BaseGameServer;
class BaseJackpotPanelController;
class KavariJackpotController;
class BaseMiscController;
class BaseSettingPanel;
class BaseTrailController;
class BettingSteps;
class ButtonSets;
class ChipBetPanelController;
class GameResultPanel;
class HandRankItem;
class Label;
class MessagePlate;
class SpeedPanelController;
class TopBarController;
class UserMoneyPanel;

struct TableFrame {
  // A tapped chip is bet at once, or stays chosen until a spot is tapped.
  enum class Picker { Bets, Keeps, None };
  struct Style {
    std::string felt = "green";  // one of the pictures table/felt-...
    std::string motto{};         // woven into the cloth
    bool isFull = false;         // no room in the middle for the cloth's ornament
    bool hasBoard = false;       // cards in the middle: motto and messages make room for them
    Picker picker = Picker::Bets;
    // Where they lie otherwise.
    std::optional<Vec2> message{}, mottoPlace{}, ownHand{}, dealerHand{};
    float mottoSize = 40;
    bool hidesMotto = false;  // while a round is played
  };
  TableFrame(Object* scene, const Style& style);

  // A place that takes bets, with all that the cloth shows of it. A line at the side is a side bet, settled apart; so
  // is whatever says so.
  ChipSpot* AddSpot(const SpotStyle& style);
  ChipSpot* AddSpot(const SpotStyle& style, ChipSpot::Kind kind);
  // Where cards will lie, printed on the cloth.
  Object* AddCardPlaces(const std::vector<Place>& places);
  Object* AddCardPlace(const Place& place);
  // The same for cards that find their places as they come: gone while a round is played.
  Object* AddCardPlacesBetweenRounds(const std::vector<Place>& places);
  // A round button at the top right, from the right edge to the left.
  void AddIcon(const std::string& icon, std::function<void()> action);
  KavariJackpotController* AddJackpot(GameType game = Utility::GetCurrentGameType());
  // A chip view of the table's own, made before its first spot.
  template <class T, class... Args>
  T* MakeChips(Args&&... args) {
    T* made = chips->AddChild("chips")->Add<T>(std::forward<Args>(args)...);
    chipView = made;
    return made;
  }
  // For tables whose variants differ in that: messages, motto and the dealer's hand make room for a board, or come
  // back. The dealer's hand is named so far beside the middle.
  void SetBoard(bool hasBoard, float besideBoard = Cloth::kDealerHandBesideBoard.x);
  // Introduces all of these to the table's controller, and adds the icons for rules and settings.
  void Connect(BaseGameScene* controller, BaseGameServer* server, BaseSettingPanel* settings);

  // From back to front.
  Object *cloth, *panels, *cards, *chips, *sums, *messages, *controls;

  Label* motto;
  UserMoneyPanel *money, *bet;
  ChipBetPanelController* picker = nullptr;
  SpeedPanelController* speed;
  BaseChipController* chipView = nullptr;
  BaseTrailController* light;
  ButtonSets* buttons;
  BettingSteps* steps;
  MessagePlate* plate;
  BaseMiscController* says;
  GameResultPanel* result;
  HandRankItem *ownHand, *dealerHand;
  BaseJackpotPanelController* jackpot = nullptr;

 private:
  BaseChipController* Chips();
  TopBarController* _topBar;
};
