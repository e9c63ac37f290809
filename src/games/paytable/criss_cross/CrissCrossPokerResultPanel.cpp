#include "games/paytable/criss_cross/CrissCrossPokerResultPanel.h"

#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "values/MoneyText.h"

namespace paytable {

namespace {
constexpr Vec2 kPlace{-412, -252}, kSize{1048, 260};  // between the cards and the chips
constexpr float kColumn = 344, kCardsY = 68, kCardStep = 61, kCardScale = 0.42f;
constexpr float kLineY[] = {-8, -50}, kTotalY = -98;
constexpr float kFade = 0.3f;  // seconds
constexpr Color kWin = kGold, kPush = Color::Hex(0x8fc7ff), kLose = Color::Hex(0xff9a8f);
}  // namespace

CrissCrossPokerResultPanel* CrissCrossPokerResultPanel::Make(Object* parent) {
  Object* panel = Build::Plate(parent, kPlace, kSize)->Owner();
  panel->name = "result";
  panel->Add<AtEdge>(Vec2{-1, -1});
  return panel->Add<CrissCrossPokerResultPanel>();
}

void CrissCrossPokerResultPanel::OnAdd() {
  for (size_t i = 0; i < _columns.size(); ++i) {
    Column& column = _columns[i];
    const float x = kColumn * (static_cast<float>(i) - 1);
    column.cards = Build::Group(Owner(), {x, kCardsY});
    for (int card = 0; card < 5; ++card) {
      column.listHand.push_back(
          CardView::Make(column.cards, {kCardStep * static_cast<float>(card - 2), 0, kCardScale}, CardView::kOnPanel));
    }
    const float left = x - 2 * kCardStep - 37;
    for (size_t line = 0; line < 2; ++line) {
      column.lines[line] = Build::Text(Owner(), "", {left, kLineY[line]}, 34, kCream, Align::Left);
    }
  }
  _totalText = Build::Text(Owner(), "", {0, kTotalY}, 48);
  _totalText->SetHeavy(true);
  Owner()->SetActive(false);
}

void CrissCrossPokerResultPanel::Dismiss() {
  StopTasks();
  if (Owner()->ActiveSelf()) Utility::AnimHide(Owner());
}

Task CrissCrossPokerResultPanel::ShowLine(Label* line, std::string preFix, Decimal winMoney) {
  // Losses are shortened, too.
  line->SetText(preFix + (winMoney < 0 ? ": -" : ": ") + Utility::ConvertSum(winMoney.Abs()));
  line->SetColor(winMoney > 0 ? kWin : winMoney < 0 ? kLose : kPush);
  Tween::Fade(line->Owner(), 1, kFade * _speed);
  co_await Seconds(kFade / 2 * _speed);
}

// Face up and dark, then the cards that make it light up: golden for a win, blue when the bets come back. What lost has
// no light.
Task CrissCrossPokerResultPanel::ShowHand(Column column, CardHand hand, Decimal winMoney) {
  for (size_t i = 0; i < column.listHand.size(); ++i) {
    column.listHand[i]->SetID(hand._listCard[i]->ID());
    column.listHand[i]->ShowNoAnim();
    column.listHand[i]->DoBlackoutEffect(false);
  }
  Tween::Fade(column.cards, 1, kFade * _speed);
  co_await Seconds(kFade * _speed);
  const CardList making = CardHandRanker::GetHighestCards(hand._listCard, hand);
  for (CardView* card : column.listHand) {
    if (!CardUtils::ContainCardID(card->ID(), making)) continue;
    winMoney < 0 ? card->DoNormalEffect() : card->DoHightLightEffect(winMoney > 0);
    co_await Seconds(0.1f * _speed);
  }
}

Task CrissCrossPokerResultPanel::ShowResult(CrissCrossPokerEnd end) {
  const CrissCrossPokerResult& lines = end.lines;
  const Decimal fiveCard = end.fiveCard.Payout > 0 ? end.fiveCard.WinMoney : -end.fiveCard.BetMoney;
  for (const Column& column : _columns) {
    column.cards->SetAlpha(0);
    for (Label* line : column.lines) line->Owner()->SetAlpha(0);
  }
  _totalText->Owner()->SetAlpha(0);
  Utility::AnimShowSimpleFade(Owner());
  co_await Seconds(0.3f * _speed);

  const auto& [across, down, cross] = _columns;
  co_await ShowHand(across, lines.handAcross, lines.across);
  co_await ShowLine(across.lines[0], "Ante across", lines.anteAcross);
  co_await ShowLine(across.lines[1], "Across", lines.across);
  co_await ShowHand(down, lines.handDown, lines.down);
  co_await ShowLine(down.lines[0], "Ante down", lines.anteDown);
  co_await ShowLine(down.lines[1], "Down", lines.down);
  if (end.fiveCard.BetMoney > 0) co_await ShowHand(cross, end.fiveCard.Hand, fiveCard);
  co_await ShowLine(cross.lines[0], "Five Card", fiveCard);
  co_await ShowLine(cross.lines[1], "Middle", lines.middle);
  SoundManager::PlayResultSound(lines.Total() + fiveCard);
  co_await ShowLine(_totalText, "Total", lines.Total() + fiveCard);
}

}  // namespace paytable
