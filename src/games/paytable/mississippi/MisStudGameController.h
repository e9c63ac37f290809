// The flow of the Mississippi Stud table: a bet before each card that is turned, or a fold, then the pay table decides.
// It answers to the rules engine, which tells it each step.
#pragma once

#include "games/paytable/mississippi/MisStudServer.h"
#include "games/paytable/shared/AnteButtons.h"
#include "games/paytable/shared/RowScene.h"

class Button;
class Label;

namespace paytable {

class MisStudPayoutTable;
class MisStudSettingPanel;

class MisStudGameController : public RowScene, public MisStudView {
 public:
  // ---- what the player does
  // False when the engine refuses the deal.
  bool StartRound();
  void OnClickBetStreet(int antes);
  void OnClickFold();

  // ---- what the engine tells
  Task HandleStartGame(MisStudFlushRushAllOrNothingResult allOrNothing) override;
  Task AnimBetStreet(int bet, int antes) override;
  Task AnimEndGame(MisStudEnd end) override;

  // From the settings, between rounds.
  void ExecuteChangeVariant(MisStudGameVariant variant);
  // What is best done now, where hints are on.
  void ShowHint();

  // Wired by the layout.
  MisStudServer* _server = nullptr;
  MisStudSettingPanel* _settingPanel = nullptr;
  MisStudPayoutTable* _payoutTable = nullptr;
  std::array<ChipSpot*, 3> _streets{};  // of the standard game; two of them are the raises of the other
  AnteButtons _anteButtons;
  Button* _raise = nullptr;
  // The places of the cards, printed on the cloth, by variant; the last one is for the sixth card.
  std::array<Object*, 2> _places{};
  Object* _sixthPlace = nullptr;
  Label* _motto = nullptr;

  // The order in which the bets are asked for.
  enum Bet { kAnte, kAllOrNothing, kThreeCard, kSixCard };

 private:
  bool IsFlushRush() const { return _variant == MisStudGameVariant::FlushRush; }
  void ShowVariant(MisStudGameVariant variant);
  // The next bet, or the fold.
  void AskForBet();
  Task ShowFlushSoFar();
  Task AnimAllOrNothingResult(MisStudFlushRushAllOrNothingResult result);
  Task AnimResultOf(MisStudResult result);
  Task ShowFoldedCards(MisStudResult result);

  MisStudGameVariant _variant = MisStudGameVariant::Standard;
};

}  // namespace paytable
