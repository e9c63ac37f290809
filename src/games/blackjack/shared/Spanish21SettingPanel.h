// The house rules and side bets that players choose at the blackjack tables. Blackjack and Lucky Lady Blackjack share
// one set of rules, the table of nine variants has another; what's offered follows the variant.
#pragma once

#include "games/blackjack/shared/HandsLayout.h"
#include "games/blackjack/shared/rules/HouseRules.h"
#include "table/settings/BaseSettingPanel.h"

namespace blackjack {

class BlackjackPayoutPanelController;

class Spanish21SettingPanel : public BaseSettingPanel {
 public:
  enum class Mode { Blackjack, LuckyLady, Variants };
  explicit Spanish21SettingPanel(Mode mode);

  // What the next deal is played by.
  HouseRules Rules() const;
  // 0, Spanish 21, at tables without variants.
  BlackjackVariant Variant() const { return static_cast<BlackjackVariant>(std::max(0, GameVariant())); }
  bool EnableAlwayShowDealerCard() const { return _enableAlwaysShowDealerCards; }

  // Whether the player wants a side bet offered, and the variant has it.
  bool IsOffered(Spanish21BetingPhase bet) const;
  // Those that the family shares, in the order in which they are offered.
  std::vector<FamilyBetSpot> FamilyBets(BlackjackPayoutPanelController* pays) const;

  // Hears of the pay tables that the player has chosen.
  BlackjackPayoutPanelController* payTable = nullptr;
  void Init() override;

 protected:
  void ShowPays() override;

 private:
  struct PayTable {
    std::string key;
    int* chosen;
    size_t count;
  };
  void AddTableTab();
  void AddSideBetTab();
  // Blackjack and the table of variants keep the same options under keys of their own.
  const char* Key(const char* blackjack, const char* variants) const { return IsVariants() ? variants : blackjack; }
  bool IsVariants() const { return _mode == Mode::Variants; }
  PayTableCards::Choice Choice(std::string heading, std::vector<PayTableCards::Row> rows, PayTable table);
  std::function<bool()> In(std::initializer_list<BlackjackVariant> variants) const;

  const Mode _mode;
  HouseRules _rules;
  std::vector<PayTable> _payTables;
  bool _enableAlwaysShowDealerCards = false;
  bool _enableMatchDealerUp = true, _enableMatchDealerDown = true, _enable213 = true, _enableAnyPair = true;
  bool _enableHot3 = true, _enableAcePlus = true, _enableBonus16 = true;
};

}  // namespace blackjack
