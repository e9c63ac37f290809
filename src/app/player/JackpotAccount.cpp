#include "app/player/JackpotAccount.h"

#include <random>
#include <sstream>

#include "engine/base/Clamped.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

using Saver = MyPlayerDataSaver;
using namespace PlayerPrefKey;

// A line for each game: the sum, a blank and the game's key.
static JackpotAccount::Sums Read(std::istream& lines) {
  JackpotAccount::Sums sums;
  for (std::string line; std::getline(lines, line);) {
    const size_t blank = line.find(' ');
    if (blank != std::string::npos) sums[line.substr(blank + 1)] = Utility::ParseLong(line.substr(0, blank));
  }
  return sums;
}

static JackpotAccount::Sums Owed() {
  std::istringstream lines(Saver::GetString(JackpotOwed, ""));
  return Read(lines);
}

void JackpotAccount::Owe(const std::string& game, int64_t amount) {
  Sums sums = Owed();
  sums[game] = AddClamped(sums[game], amount);
  std::string text;
  for (const auto& [key, sum] : sums) {
    if (sum != 0) text += std::to_string(sum) + " " + key + "\n";
  }
  Saver::SetString(JackpotOwed, text);
}

void JackpotAccount::KeepOnTable(const std::string& game, int64_t amount) {
  Saver::SetLong(JackpotOnTable, amount);
  Saver::SetString(JackpotOnTableGame, game);
}

void JackpotAccount::CloseTable() {
  const int64_t onTable = Saver::GetLong(JackpotOnTable, 0);
  if (onTable == 0) return;
  if (onTable > 0) Owe(Saver::GetString(JackpotOnTableGame, ""), -onTable);
  Saver::SetLong(JackpotOnTable, 0);
}

static std::string NewId() {
  std::random_device device;
  return std::to_string(device()) + "-" + std::to_string(device());
}

std::optional<JackpotAccount::Batch> JackpotAccount::Next() {
  if (Saver::GetString(JackpotTold, "").empty()) {
    const std::string owed = Saver::GetString(JackpotOwed, "");
    if (owed.empty()) return {};
    Saver::SetString(JackpotTold, NewId() + "\n" + owed);
    Saver::SetString(JackpotOwed, "");
    Saver::Save();  // before the pool hears of it
  }
  std::istringstream lines(Saver::GetString(JackpotTold, ""));
  Batch batch;
  std::getline(lines, batch.id);
  if (batch.id.empty() || batch.id.find_first_not_of("0123456789-") != std::string::npos) batch.id = "damaged";
  batch.sums = Read(lines);
  return batch;
}

bool JackpotAccount::IsSettled() {
  return Saver::GetString(JackpotOwed, "").empty() && Saver::GetString(JackpotTold, "").empty();
}

void JackpotAccount::Taken() {
  const std::string told = Saver::GetString(JackpotTold, "");
  const size_t sums = told.find('\n') + 1;
  Saver::SetString(JackpotTold, sums < told.size() ? told.substr(0, sums) : "");
  Saver::Save();
}
