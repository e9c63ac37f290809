// The flow of the Boston 5 table: three antes for three cards, a raise for two more or a fold, and the showdown. It
// answers to the rules engine, which tells it each step.
#pragma once

#include "games/paytable/boston/Boston5Server.h"
#include "games/paytable/shared/RowScene.h"

class Button;

namespace paytable {

class Boston5PayoutTable;

class Boston5Client : public RowScene, public Boston5View {
 public:
  GameType Game() const override { return GameType::BOSTON_5; }

  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickRaise();
  void OnClickFold();

  // ---- what the engine tells
  Task HandleStartGame(Boston5Deal deal, SideBetResult threeCard) override;
  Task HandleBet(Boston5Result result) override;
  Task HandleFold() override;

  // Wired by the layout.
  Boston5Server* _server = nullptr;
  RowCards* _dealerCards = nullptr;
  Boston5PayoutTable* _payoutTable = nullptr;
  std::array<ChipSpot*, Boston5Rules::kRaises> _raises{};
  Button *_raiseButton = nullptr, *_foldButton = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kThreeCard };

 private:
  Task AnimThreeCardBonus(SideBetResult result);
  Task AnimAnteBonus(Boston5Result result);
  Task GatherCards();
};

}  // namespace paytable
