// The pay table of Criss Cross Poker. After a round flags beside its rows name the lines that made them.
#pragma once

#include "games/paytable/criss_cross/CrissCrossPokerRules.h"
#include "table/panels/PokerPayOutPanelController.h"

namespace paytable {

class CrissCrossPokerPayoutTable : public PokerPayOutPanelController {
 public:
  CrissCrossPokerPayoutTable()
      : PokerPayOutPanelController("ALL LINES", CrissCrossPokerRules::GetBasicPayRate,
                                   {{"J-J or better", 111, 1}, {"6-6 to 10-10", kSixes, "push"}}) {}
  // The flags lie on `flags`, above the cards.
  static CrissCrossPokerPayoutTable* Make(Object* parent, Object* flags);

  void ShowIndicator(const CrissCrossPokerResult& result);
  void HightLightFiveCard(const CardHand& hand, bool isWin);
  void ScrollToFiveCard() { ScrollToItem(_fiveCard.Last()); }
  void ResetHightLight() override;

 private:
  static constexpr int kSixes = 106;
  static std::vector<PayoutGroup::Row> FiveCardRows();
  void AddFlag(PayoutTableItem* row, const std::string& text, int rate);

  PayoutGroup _fiveCard{this, "FIVE CARD", FiveCardRows()};
  Object* _flags = nullptr;
};

}  // namespace paytable
