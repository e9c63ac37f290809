#include "games/house/roulette_poker/RuvelleClient.h"

#include "app/sound/SoundManager.h"
#include "cards/CardHandRank.h"
#include "stats/records/StatController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/BaseChipController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/UserMoneyPanel.h"

namespace roulette_poker {

static int Payout(size_t field, const std::vector<int>& cards) {
  return RuvelleRules::GetPayout(static_cast<RuvelleBetSlot>(field), cards);
}

Task RuvelleCardController::AnimStartGame(Ids cards) {
  for (const int id : cards) {
    _row.DealOne(id, cards.size())->AnimFlipCard(TimeCardMove());
    co_await Seconds(0.5f * TimeCardMove());
  }
}

Task RuvelleCardController::ShowHighestCardPlayer(CardHand hand) {
  const bool isGolden = hand.HandRank >= CardHandRank::ONE_PAIR_RANK + 6;
  return AnimShowHighestCardStandardPoker(std::move(hand), isGolden, _row.cards, GameType::RUVELLE);
}

void RuvelleClient::TakeBets() {
  _board->Open();
}

// ---- the board

Task RuvelleClient::Blink(size_t field) {
  for (int i = 0; i < 5; ++i) {
    _board->Show(field, i % 2 ? BetBoard::Look::Plain : BetBoard::Look::Won);
    co_await Seconds(0.1f * _speed);
  }
}

// What is lost goes first: what still lies there in the end has won.
Task RuvelleClient::SettleBoard(std::vector<int> cards) {
  auto& statistics = StatController::Record();
  for (size_t i = 0; i < kSlots; ++i) {
    if (_board->SpotOf(i)->total <= 0) continue;
    const bool isWon = Payout(i, cards) > 0;
    statistics.ReportRound(1);
    isWon ? statistics.ReportWin(1) : statistics.ReportLose(1);
    if (isWon) Run(Blink(i));
  }
  co_await Seconds(1.2f * _speed);
  for (size_t i = 0; i < kSlots; ++i) {
    if (_board->SpotOf(i)->total <= 0 || Payout(i, cards) > 0) continue;
    _board->Show(i, BetBoard::Look::Lost);
    _board->Lose(i);
    co_await Seconds(0.2f * _speed);
  }
  co_await Seconds(0.6f * _speed);
  for (size_t i = 0; i < kSlots; ++i) {
    const int pay = Payout(i, cards);
    if (_board->SpotOf(i)->total <= 0 || pay == 0) continue;
    _board->Win(i, pay);
    co_await Seconds(0.3f * _speed);
  }
}

// ---- a round

Task RuvelleClient::HandleEndGame(std::vector<int> cards) {
  BeginRound();
  _board->Close();
  co_await _cardController->AnimStartGame(cards);
  co_await Seconds(_speed);
  const CardHand hand = RuvelleRules::Hand(cards);
  co_await _cardController->ShowHighestCardPlayer(hand);
  if (RuvelleRules::IsFiveOfKind(cards)) {
    _userHandRankItem->ShowCustom("Five of a kind");
  } else {
    _userHandRankItem->ShowPokerHandRank(hand, GameType::RUVELLE, true, false);
  }
  co_await Seconds(0.8f * _speed);
  co_await AnimWinJackpot();
  co_await SettleBoard(cards);

  const Decimal credit = _server->RequestPay();
  credit > 0 ? SoundManager::PlayWinSoundEffect() : SoundManager::PlayLostSound();
  if (credit > 0) {
    const Decimal won = credit - _board->Total();  // only stakes that have won still lie there
    StatController::Record().ReportBiggestWin(won);
    SetPace(1);
    _gameResultPanel->ShowWin(GameType::RUVELLE, won);
    co_await Seconds(1.5f * _speed);
    _baseChipController->MoveAllChipToUser(true);
    _userMoneyPanel->Inc(credit);
    co_await Seconds(0.7f * _speed);
    _gameResultPanel->HideAll();
  }
  co_await _cardController->AnimMoveAllCardToPot();
  co_await FinishRound();
  _board->Begin();
}

}  // namespace roulette_poker
