// What is written at one hand: its name, and how it fared against the hand that it met.
#pragma once

#include <optional>

#include "cards/CardHandComparer.h"
#include "table/cards/HandRankTextItem.h"

namespace pai_gow {

class PaigowPokerCardPanel : public BaseUiController {
 public:
  // The name stands there. So does the verdict in the end, beside it.
  static PaigowPokerCardPanel* Make(Object* parent, Vec2 place, bool isUser);

  void ShowHandRank(const CardHand& hand, bool isQualified = true);
  // For hands that have a name of their own.
  void ShowName(const std::string& name, bool isQualified = true);
  void DismissHandRank();
  // The name moves there at once; without a place, back to its own.
  void PutName(std::optional<Vec2> at = {});

  // `result` is seen from the player, whose verdict is the large one.
  void ShowResult(CardHandCompareResult result, Vec2 at);
  // It joins the name, or goes to a place of its own.
  void MoveResultToName();
  void MoveResult(Vec2 to);
  void Reset(bool anim);

 private:
  static constexpr float kHeight = 58, kLarge = 1.5f, kSmall = 0.83f;
  void Place(Object* object, Vec2 to, float scale) const;

  Vec2 _place;
  bool _isUser = true;
  HandRankTextItem* _handRankItem = nullptr;
  Image* _plate = nullptr;
  Label* _text = nullptr;
};

}  // namespace pai_gow
