#include "games/blackjack/trainer/BlackjackTrainerCorrectAction.h"

#include "cards/BlackjackHandRanker.h"

namespace trainer {

using Texts = std::vector<std::string_view>;

static Texts Split(std::string_view text, char separator) {
  Texts parts;
  while (true) {
    const size_t end = text.find(separator);
    parts.push_back(text.substr(0, end));
    if (end == text.npos) return parts;
    text.remove_prefix(end + 1);
  }
}

BlackjackTrainerAction BlackjackTrainerCorrectAction::GetActionFromString(std::string_view cell) {
  using enum BlackjackTrainerAction;
  static constexpr std::pair<std::string_view, BlackjackTrainerAction> kCodes[] = {
      {"P", Split},        {"H", Hit},           {"S", Stand},          {"DH", DoubleHit},
      {"DS", DoubleStand}, {"RH", SurrenderHit}, {"RP", SurrenderSplit}};
  for (const auto& [code, action] : kCodes)
    if (cell == code) return action;
  return SurrenderStand;
}

std::optional<BlackjackTrainerCorrectAction> BlackjackTrainerCorrectAction::FromText(std::string_view text) {
  Texts lines = Split(text, '\n');
  if (lines.size() < 2) lines = Split(text, '\r');
  if (lines.size() < 40) return std::nullopt;

  BlackjackTrainerCorrectAction table;
  for (auto& kind : table._actions)
    for (auto& row : kind) row.fill(BlackjackTrainerAction::None);
  for (const Rows& rows : kRows)
    for (int key = rows.firstKey; key <= rows.lastKey; ++key) {
      std::string_view line = lines[static_cast<size_t>(rows.firstLine + key - rows.firstKey)];
      if (line.ends_with('\r')) line.remove_suffix(1);
      const Texts cells = Split(line, '\t');
      auto& row = table._actions[static_cast<size_t>(rows.kind)][static_cast<size_t>(key)];
      for (size_t cell = 1; cell < cells.size() && cell + 1 < row.size(); ++cell)
        row[cell + 1] = GetActionFromString(cells[cell]);
    }
  return table;
}

// An ace is 11.
static int KeyOf(int card) {
  return BlackjackHandRanker::IsAceCard(card) ? 11 : BlackjackHandRanker::GetPointOfCard(card);
}

BlackjackTrainerAction BlackjackTrainerCorrectAction::GetAction(const std::vector<int>& userCards,
                                                                int dealerCard) const {
  using enum BlackjackTrainerPlayerHandKind;
  const int first = KeyOf(userCards[0]), second = KeyOf(userCards[1]);
  const int dealer = KeyOf(dealerCard);
  if (first == second) return GetAction(Pair, first, dealer);
  return GetAction(first == 11 || second == 11 ? Soft : Hard, first + second, dealer);
}

BlackjackTrainerAction BlackjackTrainerCorrectAction::GetAction(BlackjackTrainerPlayerHandKind kind, int userKey,
                                                                int dealerKey) const {
  const auto& rows = _actions[static_cast<size_t>(kind)];
  if (userKey < 0 || userKey >= static_cast<int>(rows.size())) return BlackjackTrainerAction::None;
  const auto& row = rows[static_cast<size_t>(userKey)];
  if (dealerKey < 0 || dealerKey >= static_cast<int>(row.size())) return BlackjackTrainerAction::None;
  return row[static_cast<size_t>(dealerKey)];
}

}  // namespace trainer
