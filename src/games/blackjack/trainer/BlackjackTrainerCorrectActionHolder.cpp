#include "games/blackjack/trainer/BlackjackTrainerCorrectActionHolder.h"

#include "engine/device/Clients.h"

namespace trainer {

const BlackjackTrainerCorrectAction* BlackjackTrainerCorrectActionHolder::GetTable(const TrainerRules& rules) {
  const std::string name = rules.ForStrategy().Name();
  if (const auto known = _tables.find(name); known != _tables.end()) return &known->second;
  const std::optional<std::string> text =
      Clients::Current().resources->Read("texts/blackjackTrainerConfig/" + name + ".txt");
  const auto table = BlackjackTrainerCorrectAction::FromText(text.value_or(""));
  return table ? &_tables.emplace(name, *table).first->second : nullptr;
}

}  // namespace trainer
