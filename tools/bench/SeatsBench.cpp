// The tables against computer players: whole hands in the engine alone, and the fullest table on the screen.
#include "app/start/StartGame.h"
#include "bench/Bench.h"
#include "cards/CardUtils.h"
#include "engine/base/Random.h"
#include "engine/view/Player.h"
#include "games/Scenes.h"
#include "games/seats/omaha/OmahaPokerRules.h"
#include "games/seats/shared/ComputerPlayer.h"
#include "games/seats/stud/Stud5Rules.h"
#include "games/seats/texas/TexasHoldemRules.h"
#include "services/ConnectServices.h"

using namespace seats;

// Seat 0 plays like the other computers.
static void PlayHand(SeatsTable& table, int players) {
  std::vector<int> deck = CardUtils::GenerateRandomDeck(1);
  const auto draw = [&] {
    std::swap(deck[static_cast<size_t>(Random::Game().Range(0, static_cast<int>(deck.size())))], deck.back());
    const int card = deck.back();
    deck.pop_back();
    return card;
  };
  table.StartHand({.playerCount = players, .isHighLow = true}, 3000, draw);
  SeatsTable::Next next;
  do {
    for (int seat; (seat = table.NextTurn()) >= 0;) {
      const ComputerPlayer computer(table, seat);
      const Stud5Action action = computer.CalculateAction();
      table.Act(action, computer.CalculateActionMoney(action));
    }
    table.CalculatePotEndRound();
    next = table.NextRound();
  } while (next == SeatsTable::Next::Street || next == SeatsTable::Next::RunOut);
  table.PayPots();
}

static void BenchHands(const char* what, const SeatsRules& rules, int players) {
  constexpr int kHands = 2000;
  SeatsTable table(rules);
  const double seconds = Best(5, [&] {
    for (int i = 0; i < kHands; ++i) PlayHand(table, players);
  });
  Report(what, seconds / kHands * 1000, 2, "ms");
}

static void BenchDrawing(const char* what, const char* scene) {
  const Device device;
  Application application({.headless = true, .seed = 1, .data = device.folder.string()});
  Player player(application);
  AddScenes();
  ConnectServices();
  StartGame(scene);
  while (!player.CanTap("START")) player.Wait(0.1);
  player.Tap("START");
  player.Wait(1);  // the panel goes first
  Report(what, DrawingTime(application), 4, "ms");
}

void BenchSeats() {
  BenchHands("Texas Hold'em: a hand between six computers", texas::TexasHoldemRules(), 6);
  BenchHands("Omaha: a hand between six computers", omaha::OmahaPokerRules(), 6);
  BenchHands("Five-card stud: a hand between five computers", stud::Stud5Rules(), 5);
  BenchDrawing("Texas Hold'em: a frame of the deal to seven seats", "TexasHoldem");
  BenchDrawing("Omaha: the same", "OmahaPoker");
}
