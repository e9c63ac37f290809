#include "games/flush/shared/FlushTable.h"

#include "table/cards/DealerCards.h"
#include "table/cards/HandRankItem.h"
#include "table/panels/PayoutPanelController.h"

namespace flush {

std::string FlushTable::NameOf(const Ids& making, const std::string& kind) {
  const int length = Length(making);
  return length == 0 ? "No " + kind : std::to_string(length) + "-card " + kind;
}

Task FlushTable::ShowUserHand(Ids making, std::string name) {
  std::vector<CardView*> open = DealerCards::Join(_cardController->user, _cardController->board);
  std::erase_if(open, [](const CardView* card) { return card->IsCardBack(); });
  const bool isLit = _among == open.size() && _lit == making && _userHandRankItem->Owner()->ActiveSelf();
  if (!isLit || _userHandRankItem->Name() != name) _userHandRankItem->ShowCustom(name);
  if (isLit) co_return;
  _lit = making;
  _among = open.size();
  _cardController->Run(_cardController->ShowUserHand(making, open));
  co_await Seconds(0.3f * _speed);  // meanwhile the cards light up
}

Task FlushTable::AnimLength(FlushBetResult result, BetShow show) {
  if (result.BetMoney <= 0) co_return;
  if (result.Credit() > 0) {
    co_await ShowUserHand(result.making, show.hand);
    co_await AnimBet(result.Credit(), show);
    co_return;
  }
  // A lost one has no hand to show, and the next one is told at once.
  static constexpr SideBetCue kLost[] = {{SideBetCue::Text}, {SideBetCue::Away, 0.3f}, {SideBetCue::HideText}};
  _pays->MarkItem(show.row, false);
  SideBetShow told{.spot = show.spot, .lost = kLost};
  co_await AnimSideBet(told);
}

}  // namespace flush
