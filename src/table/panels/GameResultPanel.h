// The result of a round: a win shines and counts its amount, a loss is quiet. Each is also booked in the statistics of
// the game, as the catalogue says; one that is shown again while it stands there counts once.
#pragma once

#include "table/panels/MessagePlate.h"
#include "values/GameCatalogue.h"

class GameResultPanel : public BaseUiController {
 public:
  explicit GameResultPanel(MessagePlate* plate) : _plate(plate) {}
  static GameResultPanel* Make(MessagePlate* plate) { return plate->Owner()->Add<GameResultPanel>(plate); }

  // `detail` tells with what: "Three of a kind".
  void ShowWin(GameType gameType, const Decimal& winMoney, const std::string& detail = "");
  // Without a text it says YOU LOSE.
  void ShowLose(GameType gameType, const std::string& text = "");
  void ShowDraw(GameType gameType);
  // A bet on the tie may have won.
  void ShowBaccaratTie(GameType gameType, const Decimal& winMoney, bool isTieWin);
  void HideAll();
  void HideAllImmediately();

 private:
  using Message = MessagePlate::Message;
  // Whether it has to be booked.
  bool Show(const Message& message);

  MessagePlate* const _plate;
  std::optional<Message::Kind> _shown;
};
