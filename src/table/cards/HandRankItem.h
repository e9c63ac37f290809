// A label that slides in beside a hand and names it: "Pair of Jacks", "Blackjack", "5-card flush". The player's
// royal flushes are counted in the statistics when they are named.
#pragma once

#include "app/show/BaseUiController.h"
#include "cards/BlackjackHandRanker.h"
#include "cards/HighCardFlushCardHand.h"
#include "cards/MisStudFlushRushWinType.h"
#include "engine/view/Label.h"
#include "values/GameCatalogue.h"

class HandRankItem : public BaseUiController {
 public:
  HandRankItem(Vec2 startPos, Vec2 endPos) : _startPos(startPos), _endPos(endPos) {}
  // Hidden until it's shown. It lies above the cards.
  static HandRankItem* Make(Object* parent, Vec2 startPos, Vec2 endPos);
  void OnAdd() override;

  void ChangeEndPosY(float newValue) { _endPos.y = newValue; }
  void SetPlace(Vec2 startPos, Vec2 endPos) {
    _startPos = startPos;
    _endPos = endPos;
  }
  // Wide names move aside for the cards that lie at the left, up to here.
  void KeepRightOf(float x) { _leftEdge = x; }
  void Dissmiss();
  // What it says; nothing while it's hidden.
  std::string Name() const { return Owner()->ActiveSelf() ? _textMesh->Text() : ""; }
  // A royal flush counts once a round, however often its hand is named.
  void BeginRound() { _didCount = false; }

  void ShowPokerHandRank(const CardHand& rank, GameType game, bool isMyUserRank, bool isThreeCard);
  void ShowPaiGowPokerHandRank(const CardHand& rank);
  void ShowCrazyFourPokerRank(const CardHand& hand);
  void ShowHighCardFlushRank(const HighCardFlushCardHand& hand);
  void ShowHighCardFlushRank(int count);
  void ShowHighCardFlushStraightFlushHand(int count);
  void ShowFlushRushRank(MisStudFlushRushWinType winType, int count);
  void ShowBlackjackRank(const BlackjackHandRank& rank);
  void ShowNoBlackjack() { ShowCustom("No Blackjack"); }
  void ShowBlackjackString() { ShowCustom("Blackjack"); }
  // Appears where it is.
  void ShowBaccaratHankRank(int point);
  // With a life time it goes after so many seconds of real time.
  void ShowCustom(const std::string& customRank, float lifeTime = 0);

 private:
  void SetText(const std::string& text);
  void SlideIn(const std::string& text);
  Task DismissAfter(float seconds);

  Vec2 _startPos, _endPos;
  std::optional<float> _leftEdge;
  Label* _textMesh = nullptr;
  bool _didCount = false;
};
