#include "table/panels/KavariJackpotController.h"

static constexpr std::pair<GameType, const char*> kRules[] = {
    {GameType::KAVARI, "Based on “Player’s Two Hole Cards” & “First Three Community Cards (Flop)”"},
    {GameType::CARIBEAN_POKER, "Based on “Player’s Five Cards”"},
    {GameType::THREE_CARD_POKER, "Based on “Player’s Three Cards” & “Dealer's First Two Card”"},
    {GameType::THREE_CARD_HOLDEM, "Based on “Player’s Hole Cards” & “Community Cards”"},
    {GameType::LET_IT_RIDE, "Based on “Player’s Five Cards”"},
    {GameType::MIS_STUD, "Based on “Player’s Five Cards (Fold doest not count)"},
    {GameType::CARIBBEAN_BLACKJACK, "Based on first “4 Player’s Cards” & dealer's face up card"},
    {GameType::BONUS_SIX, "Based on first 5 cards"},
    {GameType::ULTIMATE_TEXAS_HOLDEM, "Based on “Player’s Two Hole Cards” & “First Three Community Cards (Flop)”"},
    {GameType::CRAZY_FOUR, "Based on “Player’s Five Cards”"},
    {GameType::RUVELLE, "Based on player's 5 cards"},
};

void KavariJackpotController::Init() {
  BaseJackpotPanelController::Init();
  _jackPotKey = GameCatalogue::Of(_myGameType).jackpotKey;
  for (const auto& [game, text] : kRules) {
    if (game == _myGameType) _ruleText = text;
  }
}
