#include "games/dealer/four_card/FourCardPokerSettingPanel.h"

#include "table/settings/PayTableChoice.h"
#include "values/PlayerPrefKey.h"

namespace dealer {

using Bets = FourCardSideBets;

FourCardPokerSettingPanel::FourCardPokerSettingPanel() {
  const auto isStandard = [this] { return Game() == FourCardGame::FourCard; };
  const auto isPrime = [this] { return Game() == FourCardGame::Prime; };
  const std::string name = Utility::GetGameName();
  const auto changed = [this] { PaysChanged(); };
  auto aceUpPays = ChoiceOf("Ace Up pays", Bets::kAceUpHands, Bets::kAceUpPay, &aceUp,
                            PlayerPrefKey::FourCardPokerAceUpTable, changed);
  auto aceBabyPays = ChoiceOf("Ace Baby pays", Bets::kAceBabyHands, Bets::kAceBabyPay, &aceBaby,
                              PlayerPrefKey::FourCardPokerAceBabyTable, changed);
  aceUpPays.isOffered = isStandard;
  aceBabyPays.isOffered = isPrime;

  AddTab("TABLE", {ShowHandRank(), ShowCardAfterFold(), Jackpot(), AutoRebetOption()});
  AddTab(
      "SIDE BETS",
      {{.text = "Ace Up", .key = PlayerPrefKey::FourCardPokerAceUp + name, .value = &_isAceUp, .isOffered = isStandard},
       {.text = "Ace Baby",
        .key = PlayerPrefKey::FourCardPokerAceBaby + name,
        .value = &_isAceBaby,
        .isOffered = isPrime},
       {.text = "Prime", .key = PlayerPrefKey::FourCardPokerPrime + name, .value = &_isPrime, .isOffered = isPrime},
       SixCardBet()},
      {aceUpPays, aceBabyPays, SixCardPays()});
}

void FourCardPokerSettingPanel::Init() {
  aceUp = StoredTable(Bets::kAceUpPay, PlayerPrefKey::FourCardPokerAceUpTable, Bets::kDefaultAceUp);
  aceBaby = StoredTable(Bets::kAceBabyPay, PlayerPrefKey::FourCardPokerAceBabyTable, Bets::kDefaultAceBaby);
  BaseSettingUltimatePoker::Init();
}

void FourCardPokerSettingPanel::ShowPays() {
  BaseSettingUltimatePoker::ShowPays();
  onPays();
}

}  // namespace dealer
