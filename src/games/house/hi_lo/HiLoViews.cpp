#include "games/house/hi_lo/HiLoViews.h"

#include "cards/Card.h"

namespace hi_lo {

static constexpr Place kFaceUp{-260, 120, 1.6f}, kFaceDown{110, 120, 1.6f};

std::string FactorText(float factor) {
  return "x" + Decimal(factor).ToText();
}

// ---- cards

// Past STAKE, STREAK and BEST, which count while a card leaves.
BaseCardController::Places HiLoCardController::WayOut() {
  Places places;
  places.trapPos.at.x = 411;
  return places;
}

Task HiLoCardController::Come(CardView** card, int id, Place place) {
  Cards one;
  *card = PrepareCard(id, &one);
  MoveCardToPos(*card, place);
  co_await Seconds(TimeCardMove());
}

Task HiLoCardController::Discard(CardView** card) {
  CardView* gone = std::exchange(*card, nullptr);
  if (!gone) co_return;
  gone->MoveToPos(places.trapPos, TimeCardMove());
  co_await Seconds(TimeCardMove());
  gone->Dismiss();
}

Task HiLoCardController::AnimStartGame(Ids listCardFaceUp) {
  for (size_t i = 0; i < listCardFaceUp.size(); ++i) {
    co_await Come(&_faceUpCard, listCardFaceUp[i], kFaceUp);
    _faceUpCard->AnimFlipCard();
    co_await Seconds(_timeSeeCard * _speed);
    if (i + 1 < listCardFaceUp.size()) co_await Discard(&_faceUpCard);
  }
  co_await DealCardFaceDown();
}

Task HiLoCardController::DealCardFaceDown() {
  return Come(&_faceDownCard, 0, kFaceDown);  // which card it is shows when it turns
}

Task HiLoCardController::AnimDealListCardFaceDown(Ids listCard) {
  for (size_t i = 0; i < listCard.size(); ++i) {
    if (i > 0) {
      co_await Discard(&_faceDownCard);
      co_await DealCardFaceDown();
    }
    _faceDownCard->SetID(listCard[i]);
    _faceDownCard->AnimFlipCard();
    co_await Seconds(_timeSeeCard * _speed);
  }
}

Task HiLoCardController::MoveFaceUpCardToTrap() {
  return Discard(&_faceUpCard);
}

Task HiLoCardController::MoveFaceDownCardToFaceUp() {
  _faceUpCard = std::exchange(_faceDownCard, nullptr);
  _faceUpCard->MoveToPos(kFaceUp, TimeCardMove());
  co_await Seconds(TimeCardMove());
}

void HiLoCardController::LightFaceUpCard() {
  _faceUpCard->DoHightLightEffect(true);
}

// ---- the ladder

void HiLoPayoutTable::OnAdd() {
  constexpr float kTop = 306, kStep = 63, kHigher = -112, kLower = 112;
  constexpr float kRanks = 44, kFactors = 37;
  Build::Plate(Owner(), {}, {400, 776});
  Build::Picture(Owner(), "icons/up", {kHigher, 358}, {40, 40})->SetColor(kGold);
  Build::Picture(Owner(), "icons/down", {kLower, 358}, {40, 40})->SetColor(kGold);
  for (int point = HiLoRules::kLowest; point <= HiLoRules::kHighest; ++point) {
    const float y = kTop - 22 - kStep * static_cast<float>(HiLoRules::kHighest - point);
    Image* light = Build::Plate(Owner(), {0, y}, {376, kStep - 6}, "ui/white");
    light->SetColor(kGreen);
    light->Owner()->SetActive(false);
    _lights.push_back(light->Owner());
    Build::Text(Owner(), Card((point - 1) * 4).GetRankName(), {0, y}, kRanks)->SetHeavy(true);
    Build::Text(Owner(), FactorText(HiLoRules::GetPayOutHigh(point)), {kHigher, y}, kFactors, kGold);
    Build::Text(Owner(), FactorText(HiLoRules::GetPayOutLow(point)), {kLower, y}, kFactors, kGold);
  }
}

void HiLoPayoutTable::ShowHightLight(int cardPoint) {
  for (size_t i = 0; i < _lights.size(); ++i) {
    _lights[i]->SetActive(static_cast<int>(i) + HiLoRules::kLowest == cardPoint);
  }
}

}  // namespace hi_lo
