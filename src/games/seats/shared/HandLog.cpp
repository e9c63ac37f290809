#include "games/seats/shared/HandLog.h"

#include "cards/CardText.h"
#include "games/seats/shared/ComputerPlayer.h"
#include "values/Lists.h"

namespace seats {

static std::string InWords(const Ids& cards) {
  std::string text;
  for (const int id : cards) text += " " + CardText(id);
  return text;
}

void HandLog::Deal(const SeatsTable& table) {
  for (const Stud5Player& player : table.Players()) {
    const Stud5AiCharacter& character = player.comCharacterInfo;
    const std::string who =
        player.id == 0 ? "" : std::string(" ") + NameOf(character.Type) + "_" + std::to_string(character.IQ);
    Utility::DebugLog("StartGame: " + std::to_string(player.id) + who + " Card:" + InWords(player.cards));
  }
  if (!table.WholeBoard().empty()) Utility::DebugLog("Community card:" + InWords(table.WholeBoard()));
}

void HandLog::Action(const SeatsTable::Response& action) {
  static constexpr const char* kNames[] = {"Check", "Call", "Raise", "AllIn", "Fold", "Bet"};
  const std::string money = action.stackAmount > 0 ? " " + action.stackAmount.ToText() : "";
  Utility::DebugLog(std::string("Request") + kNames[static_cast<size_t>(action.action)] + " " +
                    std::to_string(action.seat) + money);
}

void HandLog::Results(const std::vector<PotResult>& results) {
  for (const PotResult& result : results) {
    Utility::DebugLog("End game winPlayer:" + std::to_string(result.winPlayerID) + (result.isLowHand ? " low" : "") +
                      " winMoney:" + result.money.ToText());
  }
}

}  // namespace seats
