#include "games/blackjack/trainer/TrainerRules.h"

#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace trainer {

std::string TrainerRules::Name() const {
  static constexpr const char* kSurrender[] = {"_NoSurrender", "_SurrenderUp", "_Surrender2"};
  std::string name = "Deck" + std::to_string(deck);
  name += hit17 ? "_Hit17" : "_Stand17";
  name += allowDouble ? "_Double" : "_NoDouble";
  if (surrenderKind >= 0 && surrenderKind < 3) name += kSurrender[surrenderKind];
  return name + (peekBlackjack ? "_Peek" : "_NoPeek");
}

TrainerRules TrainerRules::ForStrategy() const {
  TrainerRules rules = *this;
  if (deck > 2) rules.deck = 4;
  return rules;
}

TrainerRules TrainerRules::Load() {
  const TrainerRules usual;
  TrainerRules rules;
  rules.deck = MyPlayerDataSaver::GetInt(PlayerPrefKey::BlackjackTrainerDecksSetting, usual.deck, 1, 2);
  rules.hit17 = MyPlayerDataSaver::GetBool(PlayerPrefKey::BlackjackTrainerHit17Setting, usual.hit17);
  rules.allowDouble = MyPlayerDataSaver::GetBool(PlayerPrefKey::BlackjackTrainerDoubleSetting, usual.allowDouble);
  rules.surrenderKind =
      MyPlayerDataSaver::GetInt(PlayerPrefKey::BlackjackTrainerSurrenderSetting, usual.surrenderKind, 0, 2);
  rules.peekBlackjack = MyPlayerDataSaver::GetBool(PlayerPrefKey::BlackjackTrainerPeekSetting, usual.peekBlackjack);
  return rules;
}

void TrainerRules::Save() const {
  MyPlayerDataSaver::SetInt(PlayerPrefKey::BlackjackTrainerDecksSetting, deck);
  MyPlayerDataSaver::SetBool(PlayerPrefKey::BlackjackTrainerHit17Setting, hit17);
  MyPlayerDataSaver::SetBool(PlayerPrefKey::BlackjackTrainerDoubleSetting, allowDouble);
  MyPlayerDataSaver::SetInt(PlayerPrefKey::BlackjackTrainerSurrenderSetting, surrenderKind);
  MyPlayerDataSaver::SetBool(PlayerPrefKey::BlackjackTrainerPeekSetting, peekBlackjack);
}

}  // namespace trainer
