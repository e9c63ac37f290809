#include "games/flush/shared/BasePokerFlushTypeSettingPanel.h"

#include "app/start/MySceneManager.h"

namespace flush {

using enum HighCardflushVariant;

BasePokerFlushTypeSettingPanel::BasePokerFlushTypeSettingPanel() {
  // By HighCardflushVariant.
  SetVariants({
      {"High Card Flush", "Seven cards against the dealer's seven. Whoever has more of one suit wins."},
      {"Nine Card Fortune Flush", "You choose red or black, and get nine cards. There is no dealer."},
      {"Flush Rush", "Seven cards against the pay table. You see four, and raise twice to see the others."},
      {"Keep It Straight", "The longest run of cards wins, whatever the suits."},
      {"Chase The Flush",
       "Three cards each and four on the table. You raise once: three antes at once, two or one when you wait. A "
       "second "
       "ante, the X-tra, pays for long flushes."},
  });
}

HighCardflushVariant BasePokerFlushTypeSettingPanel::Variant() const {
  return static_cast<HighCardflushVariant>(std::max(0, GameVariant()));
}

static GameType GameOf(int variant) {
  const bool isNineCard = variant == static_cast<int>(NINE_CARD_FORTUNE_FLUSH);
  return isNineCard ? GameType::NINE_CARD_FORTUNE_FLUSH : GameType::HIGH_CARD_FLUSH;
}

GameType BasePokerFlushTypeSettingPanel::GameOfChoice() const {
  return GameOf(_gameVariantSelectPanel->CurrentIndex());
}

int BasePokerFlushTypeSettingPanel::StoredVariant() const {
  const int stored = BaseSettingPanel::StoredVariant();
  return GameOf(stored) == Utility::GetCurrentGameType() ? stored : GetCurrentSceneVariant();
}

int BasePokerFlushTypeSettingPanel::GetCurrentSceneVariant() const {
  const bool isNineCard = Utility::GetCurrentGameType() == GameType::NINE_CARD_FORTUNE_FLUSH;
  return static_cast<int>(isNineCard ? NINE_CARD_FORTUNE_FLUSH : HIGH_CARD_FLUSH);
}

void BasePokerFlushTypeSettingPanel::ExecuteChangeSceneVariant(int gameVariant) {
  MySceneManager::LoadSceneFromGameType(GameOf(gameVariant));
}

}  // namespace flush
