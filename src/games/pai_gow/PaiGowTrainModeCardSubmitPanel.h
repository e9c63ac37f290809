// The verdict of the training mode: the cards as dealt, as the house way sets them and why, and as the player did.
#pragma once

#include "cards/CardHandComparer.h"
#include "games/pai_gow/PaigowPokerDealerHouseWayPanel.h"

namespace pai_gow {

class PaiGowTrainModeCardSubmitPanel : public BaseUiController {
 public:
  static PaiGowTrainModeCardSubmitPanel* Make(Object* parent, std::function<void()> showStatistics);

  // `houseWay` has set the dealt cards; `played` are the player's, the low hand first.
  void Show(const PaigowAi& houseWay, const std::string& name, const Ids& played, bool isCorrectPlay, bool isFoul);
  // The player's setting lost chips: what the round would have brought by the house way.
  void UpdateSupposedData(CardHandCompareResult result);
  void Dismiss(bool now);

 private:
  PaigowPokerDealerHouseWayPanel::Row _listOriginCard, _listCorrectPlay, _listPlayerPlay;
  Label *_verdict = nullptr, *_houseWayName = nullptr, *_houseWayText = nullptr, *_supposedText = nullptr;
};

}  // namespace pai_gow
