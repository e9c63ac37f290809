#include "games/paytable/video_poker/VideoPokerCardHand.h"

#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "games/paytable/video_poker/VideoPokerHandNames.h"
#include "values/MoneyText.h"

namespace paytable {

namespace {
constexpr Vec2 kCard{188, 264}, kHold{135, 49};
constexpr float kHoldY = -101;
}  // namespace

VideoPokerCardHand* VideoPokerCardHand::Make(Object* parent, std::function<void(int)> touched) {
  Object* object = Build::Group(parent, {}, "hand");
  auto* hand = object->Add<VideoPokerCardHand>();
  for (int i = 0; i < VideoPokerRules::kCards; ++i) {
    Object* place = Build::Group(object, {}, "card " + std::to_string(i + 1));
    place->SetSize(kCard);
    CardView* view = CardView::Make(place, {}, CardView::kOnPanel);
    view->SetTimeFlipCard(0.3f);
    Object* hold = Build::Group(place, {0, kHoldY});
    Build::Picture(hold, "ui/button-gold", {}, kHold);
    Build::Text(hold, "HOLD", {0, 1}, 28, kInk)->SetHeavy(true);
    hold->SetActive(false);
    if (touched) Build::MakeButton(place, [=] { touched(i); });
    hand->_cards.push_back({place, view, hold});
  }
  hand->_result = Build::Group(object, {}, "result");
  return hand;
}

void VideoPokerCardHand::SetStyle(const Style& style) {
  _style = style;
  for (size_t i = 0; i < _cards.size(); ++i) {
    const float x = style.middle.at.x + style.step * (static_cast<float>(i) - 2);
    _cards[i].place->SetPosition({x, style.middle.at.y});
    _cards[i].place->SetScale(style.middle.scale);
  }
  _result->SetPosition(style.result);
  _result->SetScale(style.resultScale);
}

void VideoPokerCardHand::SetSpeed(float speed) {
  _speed = speed;
  for (const One& card : _cards) card.view->SetSpeed(speed);
}

// ---- the cards

void VideoPokerCardHand::SetCardAtIndex(int index, int cardID, bool willPlaySound) {
  CardView* card = _cards.at(index).view;
  card->SetID(cardID);
  willPlaySound ? card->AnimFlipCard(true) : card->ShowNoAnim();
}

void VideoPokerCardHand::FoldCardAtIndex(int index) {
  _cards.at(index).view->FoldCard();
}

void VideoPokerCardHand::ShowHoldIcon(int index, bool isHeld) {
  _cards.at(index).hold->SetActive(isHeld);
  isHeld ? _cards.at(index).view->DoHightLightEffect(true) : _cards.at(index).view->DoNormalEffect();
}

std::vector<int> VideoPokerCardHand::GetListHoldingCard() const {
  std::vector<int> held;
  for (int i = 0; i < VideoPokerRules::kCards; ++i) {
    if (IsHolding(i)) held.push_back(i);
  }
  return held;
}

void VideoPokerCardHand::SetEnableTouch(bool isOn) {
  for (const One& card : _cards) card.place->SetTouchable(isOn);
}

void VideoPokerCardHand::Reset() {
  for (const One& card : _cards) {
    card.view->SetCardBack();
    card.view->DoNormalEffect();
    card.hold->SetActive(false);
  }
  SetEnableTouch(false);
  _result->SetActive(false);
}

// ---- what it has won

Task VideoPokerCardHand::AnimShowResult(VideoPokerHandResult result, float pace) {
  const CardList making = CardHandRanker::GetHighestCards(result.hand._listCard, result.hand);
  for (const One& card : _cards) {
    card.hold->SetActive(false);
    if (result.winCredit > 0 && CardUtils::ContainCardID(card.view->ID(), making)) {
      card.view->DoHightLightEffect(true);
    } else {
      card.view->DoBlackoutEffect(true);
    }
    co_await Seconds(0.1f * pace);
  }
  if (result.winCredit > 0) ShowPlates(result);
  co_await Seconds(0.25f * pace);
}

// Its name and its credits, side by side, in the colour of the hand.
void VideoPokerCardHand::ShowPlates(const VideoPokerHandResult& result) {
  constexpr float kHeight = 67, kAround = 40, kGap = 2;
  const auto* name = std::ranges::find(kVideoPokerHands, result.handType, &VideoPokerHandName::type);
  _result->DestroyChildren();
  float width = 0;
  std::array<Object*, 2> plates{};
  const std::string texts[] = {name->name, Utility::ConvertToKM(result.winCredit)};
  for (size_t i = 0; i < 2; ++i) {
    plates[i] = Build::Group(_result);
    Image* back = Build::Plate(plates[i], {}, {}, "ui/white");
    Label* text = Build::Text(plates[i], texts[i], {}, 46);
    text->SetHeavy(true);
    back->SetColor(name->plate);
    plates[i]->SetSize({text->TextSize().x + kAround, kHeight});
    back->Owner()->SetSize(plates[i]->Size());
    width += plates[i]->Size().x;
  }
  float left = -(width + kGap) / 2;
  for (Object* plate : plates) {
    plate->SetPosition({left + plate->Size().x / 2, 0});
    left += plate->Size().x + kGap;
  }
  _result->SetActive(true);
  _result->SetAlpha(0);
  Tween::Fade(_result, 1, 0.45f * _speed);
}

}  // namespace paytable
