// The trainer's strategy tables, worked out from the rules: `strategy write assets/texts/blackjackTrainerConfig` writes
// all 72 of them.
// `strategy play FOLDER [ROUNDS]` doubts them: it plays every cell of every table against each other play, a million
// rounds if nothing else is said, and names those that lose. Ends with 1 when there is one.
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <fstream>
#include <sstream>

#include "odds/Odds.h"
#include "strategy/Practice.h"
#include "strategy/Solver.h"

using trainer::TrainerRules;

static std::vector<TrainerRules> AllRules() {
  std::vector<TrainerRules> all;
  for (const int deck : {1, 2, 4})
    for (const bool hit17 : {true, false})
      for (const bool allowDouble : {true, false})
        for (int surrender = 0; surrender < 3; ++surrender)
          for (const bool peek : {true, false}) all.push_back({deck, hit17, allowDouble, surrender, peek});
  return all;
}

static std::string TableText(const TrainerRules& rules) {
  std::vector<strategy::AgainstCard> dealer;
  for (const int up : {2, 3, 4, 5, 6, 7, 8, 9, 10, 1})
    dealer.emplace_back(
        strategy::Rules{rules.deck, rules.hit17, rules.allowDouble, rules.surrenderKind, rules.peekBlackjack}, up);

  std::string text = rules.Name() + "\n";
  const auto heading = [&](const char* name) { text += std::string(name) + "\t2\t3\t4\t5\t6\t7\t8\t9\t10\tA\n"; };
  const auto row = [&](const std::string& label, const auto& code) {
    text += label;
    for (const auto& up : dealer) text += "\t" + code(up);
    text += "\n";
  };
  heading("Hard");
  for (int total = 5; total <= 21; ++total)
    row(std::to_string(total), [&](const auto& up) { return up.HardCode(total); });
  heading("Soft");
  for (int total = 13; total <= 21; ++total)
    row("A," + std::to_string(total - 11), [&](const auto& up) { return up.SoftCode(total); });
  heading("Pair");
  for (int card = 2; card <= 11; ++card) {
    const std::string name = card == 11 ? "A" : std::to_string(card);
    row(name + "," + name, [&](const auto& up) { return up.PairCode(card == 11 ? 1 : card); });
  }
  return text;
}

static std::string PathOf(const std::string& folder, const TrainerRules& rules) {
  return folder + "/" + rules.Name() + ".txt";
}

static int Write(const std::string& folder) {
  const std::vector<TrainerRules> all = AllRules();
  Spread<int>(static_cast<int>(all.size()), [&](int&, int part) {
    const auto i = static_cast<size_t>(part);
    std::ofstream(PathOf(folder, all[i])) << TableText(all[i]);
  });
  std::printf("%zu tables\n", all.size());
  return 0;
}

static int Play(const std::string& folder, int rounds) {
  const std::vector<TrainerRules> all = AllRules();
  std::vector<strategy::Verdict> verdicts(all.size());
  Spread<int>(static_cast<int>(all.size()), [&](int&, int part) {
    const auto i = static_cast<size_t>(part);
    std::stringstream text;
    text << std::ifstream(PathOf(folder, all[i])).rdbuf();
    verdicts[i] =
        strategy::TryTable(all[i], trainer::BlackjackTrainerCorrectAction::FromText(text.str()).value(), rounds);
  });
  size_t doubts = 0;
  for (size_t i = 0; i < all.size(); ++i) {
    std::printf("%-45s %d cells confirmed\n", all[i].Name().c_str(), verdicts[i].confirmed);
    for (const strategy::Doubt& doubt : verdicts[i].doubts)
      std::printf("  kind %d, hand %d against %d: another play is ahead by %.4f (+- %.4f)\n",
                  static_cast<int>(doubt.kind), doubt.userKey, doubt.dealerKey, doubt.ahead, doubt.error);
    doubts += verdicts[i].doubts.size();
  }
  return doubts == 0 ? 0 : 1;
}

int main(int count, char** words) {
  if (count == 3 && std::strcmp(words[1], "write") == 0) return Write(words[2]);
  if (count >= 3 && std::strcmp(words[1], "play") == 0)
    return Play(words[2], count > 3 ? std::atoi(words[3]) : 1000000);
  std::puts("strategy write FOLDER | strategy play FOLDER [ROUNDS]");
  return 2;
}
