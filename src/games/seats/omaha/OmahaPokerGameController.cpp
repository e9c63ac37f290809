/*
 * Joins Omaha's rules, settings and low-hand panel to the common game of the seats. When the
 * human's hand is shown, it's ranked from the own cards and the open board, the cards that make it
 * are marked, and the low half goes to the panel. An open raise panel covers that low hand until
 * it closes.
 */
#include "games/seats/omaha/OmahaPokerGameController.h"

#include "app/player/UserController.h"
#include "cards/HandText.h"
#include "games/seats/omaha/OmahaStats.h"
#include "stats/records/StatController.h"
#include "values/PlayerPrefKey.h"

namespace seats::omaha {

void OmahaPokerGameController::Start() {
  GameController::Start();
  _actions->onRaisePanel = [this](bool isOpen) { _highLowPanel->SetCovered(isOpen); };
}

SeatsSetup OmahaPokerGameController::ReadSetup() const {
  return {.playerCount = _setup->Value(PlayerPrefKey::OmahaPokerPlayerCount),
          .stake = _setup->Value(PlayerPrefKey::OmahaPokerStake),
          .maxRaise = _setup->Value(PlayerPrefKey::OmahaPokerMaxRaise),
          .isPotLimit = _setup->Value(PlayerPrefKey::OmahaPotLimitMode) == 1,
          .isHighLow = _setup->Value(PlayerPrefKey::OmahaHighLowMode) == 1};
}

float OmahaPokerGameController::TurnDuration() const {
  return static_cast<float>(_setup->Value(PlayerPrefKey::OmahaPokerTimeDuration));
}

void OmahaPokerGameController::ShowOwnHand() {
  if (!IsOwnHandShown()) return;
  const Stud5Player& player = Table().GetPlayer(0);
  const CardHand high = Table().Rules().HighHand(player.cards, Table().OpenBoard());
  // Stays empty outside the high-low game or when no low hand is possible. It still goes to Mark
  // and the panel, which hides the last low hand, and the return below keeps it out of the log.
  CardHand low;
  if (Table().Setup().isHighLow) low = Table().Rules().LowHand(player.cards, Table().OpenBoard());
  TellOwnHand(high);
  _cards->Mark(CardHandRanker::GetHighestCards(high.GetListCardID(), high), low.GetListCardID());
  _highLowPanel->ShowListCardLow(low);
  if (low._listCard.empty()) return;
  UserController::GetInstance().LogLowestHand(low._listCard, low.HandRankLow, GameType::OMAHA_POKER);
}

void OmahaPokerGameController::ClearOwnHand() {
  _highLowPanel->Reset();
  _cards->Mark({}, {});
}

// The biggest win is what a whole hand brought, which every table counts.
void OmahaPokerGameController::CountWin(const PotResult& result) {
  if (result.isLowHand) StatController::Record<OmahaStats>().ReportLowHand();
}

}  // namespace seats::omaha
