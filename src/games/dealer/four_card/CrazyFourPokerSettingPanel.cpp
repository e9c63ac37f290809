#include "games/dealer/four_card/CrazyFourPokerSettingPanel.h"

#include "table/settings/PayTableChoice.h"
#include "values/PlayerPrefKey.h"

namespace dealer {

static std::string TableKey() {
  return PlayerPrefKey::QueenUpSideBetOption + Utility::GetGameName();
}

CrazyFourPokerSettingPanel::CrazyFourPokerSettingPanel() {
  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption()});
  AddTab("SIDE BETS", {{"Queen Up", PlayerPrefKey::CrazyFourPokerQueenUpOption, &_isQueenUp}, SixCardBet()},
         {ChoiceOf("Queen Up pays", FourCardSideBets::kAceUpHands, FourCardSideBets::kQueenUpPay, &queenUp, TableKey(),
                   [this] { PaysChanged(); }),
          SixCardPays()});
}

void CrazyFourPokerSettingPanel::Init() {
  queenUp = StoredTable(FourCardSideBets::kQueenUpPay, TableKey(), FourCardSideBets::kDefaultQueenUp);
  BaseSettingPokerPanel::Init();
}

void CrazyFourPokerSettingPanel::ShowPays() {
  BaseSettingPokerPanel::ShowPays();
  onPays();
}

}  // namespace dealer
