#include "table/settings/BaseSettingUltimatePoker.h"

#include "app/start/MySceneManager.h"
#include "engine/base/Log.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
struct Game {
  GameType type;
  std::vector<TabText> variants;
};
}  // namespace

static const std::vector<Game>& Games() {
  static const std::vector<Game> games = {
      {GameType::ULTIMATE_TEXAS_HOLDEM,
       {{"Standard", "Make the best five cards of your two and the five on the table. The earlier you bet, the more."},
        {"Auckland rule", "You and the dealer must each use both hole cards."},
        {"Florida variant",
         "Trips always pay 30 for four of a kind, 10 for a full house, 8 for a flush and 6 for a straight, but nothing "
         "when your hand loses."},
        {"Heads Up Hold'em",
         "The blind is called odds. A strong hand that still loses against a qualified dealer is paid as well. The "
         "first bet is always three antes."},
        {"Jackpot Hold'em",
         "The first card of the table lies face up from the start. Trips is the Player Bonus, and the blind is called "
         "X-tra. The first bet is always three antes."},
        {"Hold'em 88", "A further side bet pays for eights. Trips is the 7-Card Bonus."}}},
      {GameType::THREE_CARD_POKER,
       {{"Standard", "Three cards against the dealer's three. A straight or better earns an ante bonus."},
        {"Face Up Three Card",
         "There is no ante bonus, and a fee of 1% of the ante. The ante wins only when your hand does."},
        {"Ultimate Three Card",
         "A blind as large as the ante is placed with it, and pays for a flush or better. With a pair or better you "
         "may play for three times the ante."},
        {"Three Card Hold'em",
         "The best three cards of your two and the three on the table count. You may raise twice, and the ante pays "
         "when the dealer has a pair of fours or better."}}},
      {GameType::MIS_STUD,
       {{"Standard", "Five cards against the pay table, with a bet before each of the last three."},
        {"Flush Rush", "Seven cards, of which you see four. What counts is how many of them are of one suit."}}},
      {GameType::CARIBEAN_POKER,
       {{"Caribbean Stud", "Five cards against the dealer's five, of which you see one."},
        {"Oasis Poker", "As Caribbean Stud, but before you decide you may switch cards, once and for a fee."}}},
      {GameType::LET_IT_RIDE,
       {{"Let It Ride",
         "Your three cards and two on the table against the pay table. You may take back two of your three bets."}}},
      {GameType::FOUR_CARD_POKER,
       {{"Four Card Poker", "The best four of your five cards against the best four of the dealer's six."},
        {"Four Card Prime",
         "Three of a kind or better pays a bonus when it wins, and gives the ante back with a bonus when it loses."}}},
      {GameType::RUVELLE, {{"Roulette Poker", "Poker against the dealer at the table of Roulette Poker."}}},
  };
  return games;
}

// Any other game counts as the first.
static int PlaceOf(GameType type) {
  const auto found = std::ranges::find(Games(), type, &Game::type);
  return found == Games().end() ? 0 : static_cast<int>(found - Games().begin());
}

BaseSettingUltimatePoker::BaseSettingUltimatePoker() {
  SetVariants(Games()[static_cast<size_t>(PlaceOf(Utility::GetCurrentGameType()))].variants);
}

void BaseSettingUltimatePoker::SetUpIphone() {
  Log::Error("SetUpIphone");
  _isIphone = true;
}

std::vector<TextPanelWithToggleTabItem::Set> BaseSettingUltimatePoker::VariantSets() const {
  if (!_isIphone) return BaseSettingPokerPanel::VariantSets();
  std::vector<TextPanelWithToggleTabItem::Set> sets;
  for (const Game& game : Games()) sets.push_back({Utility::GetGameTitle(game.type), game.variants});
  return sets;
}

void BaseSettingUltimatePoker::Init() {
  if (_isIphone) _gameIndexIphone = PlaceOf(Utility::GetCurrentGameType());
  CrossSceneVariant = _gameIndexIphone;
  BaseSettingPokerPanel::Init();
}

GameType BaseSettingUltimatePoker::GameOfChoice() const {
  const int game = _gameVariantSelectPanel->CurrentGameIndex();
  return game < 0 ? BaseSettingPokerPanel::GameOfChoice() : Games()[static_cast<size_t>(game)].type;
}

void BaseSettingUltimatePoker::SaveDataChangeVariant() {
  CrossSceneVariant = _gameVariantSelectPanel->CurrentGameIndex();
  MyPlayerDataSaver::SetInt(PlayerPrefKey::CrossSceneVariant, CrossSceneVariant);
  BaseSettingPokerPanel::SaveDataChangeVariant();
}

bool BaseSettingUltimatePoker::IsDifferentVariant() const {
  return _gameIndexIphone != CrossSceneVariant || BaseSettingPokerPanel::IsDifferentVariant();
}

void BaseSettingUltimatePoker::ExecuteChangeVariant() {
  if (_gameIndexIphone != CrossSceneVariant) return LoadCrossSceneVariant();
  BaseSettingPokerPanel::ExecuteChangeVariant();
}

void BaseSettingUltimatePoker::LoadCrossSceneVariant() {
  if (CrossSceneVariant < 0 || CrossSceneVariant >= static_cast<int>(Games().size())) return;
  MySceneManager::LoadSceneFromGameType(Games()[static_cast<size_t>(CrossSceneVariant)].type);
}
