#include "games/blackjack/ban_luck/BanLuckComputerSeat.h"

#include "app/show/AnimatedTextItem.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "games/blackjack/ban_luck/BanLuckStats.h"
#include "stats/records/StatController.h"
#include "table/scene/ButtonSets.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"

namespace ban_luck {

static constexpr Vec2 kSize{478, 246}, kReveal{84, -70}, kResult{84, -66}, kFirstCard{-4, 48};
static constexpr float kLeft = -215, kInfoWidth = 157, kCardScale = 0.5f;

Vec2 BanLuckComputerSeat::PlaceOf(int seat) {
  return {seat < 3 ? -697.0f : 697.0f, 302 - 258 * static_cast<float>(seat % 3)};
}

Place BanLuckComputerSeat::FirstCard(int seat) {
  const Vec2 place = PlaceOf(seat) + kFirstCard;
  return AtEdge::Moved({place.x, place.y, kCardScale}, EdgeOf(seat));
}

BanLuckComputerSeat* BanLuckComputerSeat::Make(Object* parent, int seat, std::function<void()> reveal) {
  const std::string name = GameSetting::LIST_PLAYER_NAME[static_cast<size_t>(seat)];
  Object* object = Build::Group(parent, PlaceOf(seat), name);
  object->Add<AtEdge>(EdgeOf(seat));
  auto* made = object->Add<BanLuckComputerSeat>();

  made->_body = Build::Plate(object, {}, kSize, "ui/plate")->Owner();
  Build::Text(made->_body, name, {kLeft, 88}, 38, kGold, Align::Left)->SetHeavy(true);
  made->_infoText = Build::Text(made->_body, "", {kLeft, -12}, 35, kCream, Align::Left);
  made->_infoText->SetVertical(1);
  made->_infoText->SetShrinks(true);  // a rich bank's bets must not run under the cards
  made->_infoText->Owner()->SetSize({kInfoWidth, 146});

  made->_revealButton = Build::Push(object, "REVEAL", kReveal, {290, 96}, std::move(reveal), "black");
  made->_revealButton->Owner()->name = "REVEAL " + name;
  Label* special = Build::Text(object, "", kResult, 30, kGold, Align::Center, 290);
  special->SetHeavy(true);
  made->_specialHandItem = special->Owner()->Add<AnimatedTextItem>();
  made->_resultPlate = Build::Plate(object, kResult, {160, 58}, "ui/label");
  made->_resultText = Build::Text(made->_resultPlate->Owner(), "", {}, 44);
  made->_resultText->SetHeavy(true);
  made->Reset();
  return made;
}

void BanLuckComputerSeat::Reset() {
  _currentBet = _currentPoint = _currentCards = "";
  UpdateData();
  SetLit(true);
  SetRevealButton(false);
  _resultPlate->Owner()->SetActive(false);
  _specialHandItem->Dissmiss();
}

void BanLuckComputerSeat::UpdateData() {
  std::string text;
  for (const std::string& line : {_currentBet, _currentPoint, _currentCards})
    if (!line.empty()) text += (text.empty() ? "" : "\n") + line;
  _infoText->SetText(text);
}

void BanLuckComputerSeat::ShowBet(const Decimal& money, int times) {
  _currentBet = "Bet: " + Utility::ConvertMoneyNormal(money) + (times > 1 ? " x" + std::to_string(times) : "");
  UpdateData();
}

void BanLuckComputerSeat::ShowCards(size_t count) {
  _currentCards = "Cards: " + std::to_string(count);
  UpdateData();
}

void BanLuckComputerSeat::ShowHandRank(const BanLuckHandInfo& hand) {
  const auto text = [&]() -> std::string {
    switch (hand.HandRank) {
      case BLHandRank::Bust:
        return "Busted";
      case BLHandRank::FiveDragon:
        return "<size=28>Five Dragon</size>";  // as wide as the column
      case BLHandRank::BanLuck:
        return "Ban Luck";
      case BLHandRank::BanBan:
        return "Ban Ban";
      default:
        return "Points: " + std::to_string(hand.point);
    }
  };
  _currentPoint = "<color=#ff9a8f>" + text() + "</color>";
  UpdateData();
}

Task BanLuckComputerSeat::ShowSpecialHandItem(BanLuckHandInfo hand) {
  constexpr float kTyping = 3, kUntilRead = 1.2f;
  std::string text;
  if (hand.HandRank == BLHandRank::FreeHand) text = "Free Hand";
  if (hand.HandRank == BLHandRank::FiveDragon)
    text = hand.point == 21 ? "Five Dragon 21 points x3 bet" : "Five Dragon x2 bet";
  if (hand.HandRank == BLHandRank::BanLuck) text = "Ban Luck x2 bet";
  if (hand.HandRank == BLHandRank::BanBan) text = "Ban Ban x3 bet";
  if (text.empty()) co_return;
  _specialHandItem->ShowCustomTextAnim1(text, kTyping);
  co_await Seconds(kUntilRead * _speed);
  _specialHandItem->Dissmiss();
}

void BanLuckComputerSeat::ShowResult(const Decimal& moneyChanged) {
  BanLuckStats& statistics = StatController::Record<BanLuckStats>();
  statistics.ReportRound(1);
  std::string picture = "ui/label-push", text = "Push";
  if (moneyChanged > 0) {
    statistics.ReportLose(1);
    picture = "ui/label-red";
    text = "-" + Utility::ConvertMoneyNormal(moneyChanged);
  } else if (moneyChanged < 0) {
    statistics.ReportWin(1);
    picture = "ui/label-gold";
    text = "+" + Utility::ConvertMoneyNormal(-moneyChanged);
  } else {
    statistics.ReportDraw(0);
  }
  _resultText->SetText(text);
  _resultPlate->SetPicture(picture);
  Object* plate = _resultPlate->Owner();
  plate->SetSize({_resultText->TextSize().x + 56, 58});
  plate->SetActive(true);
  plate->SetScale(0.6f);
  Tween::Scale(plate, 1, 0.25f * _speed, Ease::OutBack);
}

void BanLuckComputerSeat::SetLit(bool isLit) {
  Tween::Fade(_body, isLit ? 1 : 0.5f, 0.25f * _speed);
}

void BanLuckComputerSeat::SetRevealButton(bool isShown) {
  _revealButton->Owner()->SetActive(isShown);
  _revealButton->Owner()->SetTouchable(false);
  _wakes = World::RealTime() + ButtonSets::kDeaf;
}

void BanLuckComputerSeat::Update() {
  if (World::RealTime() >= _wakes) _revealButton->Owner()->SetTouchable(true);
}

}  // namespace ban_luck
