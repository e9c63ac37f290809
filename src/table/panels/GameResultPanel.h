// The banner at the end of a round: a win shines and counts its amount, a loss is quiet. Each also books the round in
// the statistics of the game, by the table at the head of the source.
#pragma once

#include "app/show/BaseUiController.h"
#include "engine/base/Decimal.h"
#include "engine/view/Effects.h"
#include "engine/view/Label.h"
#include "values/GameCatalogue.h"

class GameResultPanel : public BaseUiController {
 public:
  // Between the rows of cards, so that the cards stay readable.
  static GameResultPanel* Make(Object* parent, Vec2 place = {0, -50});
  void OnAdd() override;

  // `timeDelayFade`: how many seconds longer, times the speed, the amount stays.
  void ShowWin(GameType gameType, const Decimal& winMoney, float timeDelayFade);
  // Without a text the banner keeps the one that it has.
  void ShowLose(GameType gameType, const Decimal& loseMoney, const std::string& text);
  void ShowDraw(GameType gameType);
  // A bet on the tie may have won.
  void ShowBaccaratTie(GameType gameType, const Decimal& winMoney, bool isTieWin);
  void HideAll();
  void HideAllImmediately();

 private:
  Object* MakeBanner(const std::string& name, const std::string& text, float width);
  void ShowBanner(Object* banner);
  void ShowWinBanner(const Decimal& winMoney, float timeDelayFade);
  void AnimWinText(const Decimal& money, float timeDelayFade);

  Object *_win = nullptr, *_lose = nullptr, *_draw = nullptr;
  Object* _rays = nullptr;
  Label *_winCaption = nullptr, *_loseObjectText = nullptr;
  Label* _winText = nullptr;
  Particles* _winParticle = nullptr;
  Running _count;
};
