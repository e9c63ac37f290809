#include "table/cards/HandRankItem.h"

#include "cards/CardHandRank.h"
#include "cards/HandText.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "stats/records/StatController.h"

static constexpr float kHeight = 58, kFontSize = 36, kMargin = 84, kNarrowest = 150;

// ---- the label

HandRankItem* HandRankItem::Make(Object* parent, Vec2 startPos, Vec2 endPos) {
  return Build::Plate(parent, endPos, {kNarrowest, kHeight}, "ui/label")->Owner()->Add<HandRankItem>(startPos, endPos);
}

void HandRankItem::OnAdd() {
  Owner()->name = "hand label";
  Owner()->SetLayer(Layer::InGameUI);
  _textMesh = Build::Text(Owner(), "", {0, 1}, kFontSize);
  _textMesh->SetHeavy(true);
  Owner()->SetActive(false);
}

void HandRankItem::Dissmiss() {
  Owner()->SetActive(false);
}

void HandRankItem::SetText(const std::string& text) {
  Owner()->SetActive(true);
  StopTasks();
  _textMesh->SetText(text);
  Owner()->SetSize({std::max(kNarrowest, _textMesh->TextSize().x + kMargin), kHeight});
}

void HandRankItem::SlideIn(const std::string& text) {
  SetText(text);
  const float least = _leftEdge ? *_leftEdge + Owner()->Size().x / 2 : _endPos.x;
  const Vec2 aside{std::max(0.0f, least - _endPos.x), 0};
  Owner()->SetPosition(_startPos + aside);
  Tween::Move(Owner(), _endPos + aside, _speed * 0.75f, Ease::OutBack);
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, _speed * 0.2f);
}

Task HandRankItem::DismissAfter(float seconds) {
  co_await RealSeconds(seconds);
  Dissmiss();
}

void HandRankItem::ShowCustom(const std::string& customRank, float lifeTime) {
  SlideIn(customRank);
  if (lifeTime > 0) Run(DismissAfter(lifeTime));
}

// ---- poker

void HandRankItem::ShowPokerHandRank(const CardHand& rank, GameType game, bool isMyUserRank, bool isThreeCard) {
  SlideIn(Utility::GetRankStringFromInt(rank.HandRank, !isThreeCard));
  if (!isMyUserRank || rank.HandRank < CardHandRank::ROYAL_FLUSH_RANK || std::exchange(_didCount, true)) return;
  StatController::Record<BaseStatReporterPoker>(game).ReportRoyalFlush();
}

void HandRankItem::ShowPaiGowPokerHandRank(const CardHand& rank) {
  SlideIn(Utility::GetRankStringFromInt(rank.HandRank, true));
}

void HandRankItem::ShowCrazyFourPokerRank(const CardHand& hand) {
  static constexpr const char* kNames[] = {"High card", "One pair",        "Two pair",       "Straight",
                                           "Flush",     "Three of a kind", "Straight flush", "Four of a kind"};
  SlideIn(kNames[std::clamp(hand.HandRank / 100, 0, 7)]);
}

// ---- flushes

void HandRankItem::ShowHighCardFlushRank(const HighCardFlushCardHand& hand) {
  ShowHighCardFlushRank(static_cast<int>(hand.HighestFlush.size()));
}

void HandRankItem::ShowHighCardFlushRank(int count) {
  SlideIn(std::to_string(count) + "-card flush");
}

void HandRankItem::ShowHighCardFlushStraightFlushHand(int count) {
  SlideIn(std::to_string(count) + "-card straight flush");
}

void HandRankItem::ShowFlushRushRank(MisStudFlushRushWinType winType, int count) {
  using enum MisStudFlushRushWinType;
  // Both kinds begin with seven cards and go down.
  const int type = static_cast<int>(winType);
  if (winType <= StraightFlush3) {
    ShowHighCardFlushStraightFlushHand(7 - type);
  } else if (winType <= Flush4) {
    ShowHighCardFlushRank(7 - (type - static_cast<int>(Flush7)));
  } else {
    ShowHighCardFlushRank(count);
  }
}

// ---- blackjack, baccarat

void HandRankItem::ShowBlackjackRank(const BlackjackHandRank& rank) {
  SlideIn(rank.isBlackjack ? "Blackjack" : rank.point > 21 ? "Bust" : std::to_string(rank.point));
}

void HandRankItem::ShowBaccaratHankRank(int point) {
  SetText(std::to_string(point));
}
