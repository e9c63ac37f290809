#ifdef DEVELOPER_BUILD

#include "table/developer/CardsScene.h"

#include "app/cards/CardCreation.h"
#include "cards/CardHandComparer.h"
#include "cards/CardHandRanker.h"
#include "cards/CardUtils.h"
#include "engine/view/Build.h"
#include "table/cards/BaseCardControllerPoker.h"
#include "table/cards/HIghtLightButton.h"
#include "table/cards/HandRankItem.h"
#include "table/cards/HandRankTextItem.h"
#include "table/panels/HigherHandRankPanel.h"
#include "values/Lists.h"

namespace {

std::vector<Place> Row(float x, float y, float scale, float step) {
  std::vector<Place> row;
  for (int i = 0; i < 5; ++i) row.emplace_back(x + step * static_cast<float>(i), y, scale);
  return row;
}

class CardsShow : public BaseCardControllerPoker {
 public:
  CardsShow() : BaseCardControllerPoker({}, {{475, -110, 0.98f}, {475, -110, 0.98f}}) {}

  HandRankItem *userLabel = nullptr, *dealerLabel = nullptr;
  std::vector<CardView*> panelCards;
  std::vector<HandRankTextItem*> texts;
  HIghtLightButton* panelButton = nullptr;

  Task Deal() {
    Ids deck = CardUtils::GenerateRandomDeck(1);
    _listUserCard.clear();
    _listDealerCard.clear();
    for (int i = 0; i < 5; ++i) {
      PrepareCard(CardUtils::GetCardFromList(deck), &_listUserCard);
      PrepareCard(CardUtils::GetCardFromList(deck), &_listDealerCard);
    }
    co_await DealCards(_listUserCard, Row(-370, -110, 0.98f, 190), 0.175f);
    co_await DealCards(_listDealerCard, Row(-300, 240, 0.78f, 150), 0.175f);
    co_await FlipCards(_listUserCard, 0.2f);
  }

  Task Show() {
    co_await FlipCards(_listDealerCard, 0.2f);
    CardHand user = Rank(_listUserCard), dealer = Rank(_listDealerCard);
    const bool isWin = CardHandComparer::ComparePokerRank(user, dealer, false, false) == CardHandCompareResult::Win;
    userLabel->ShowPokerHandRank(user, GameType::ALL_IN_ONE, false, false);
    co_await AnimShowHighestCardStandardPoker(user, isWin, _listUserCard, GameType::ALL_IN_ONE);
    dealerLabel->ShowPokerHandRank(dealer, GameType::ALL_IN_ONE, false, false);
    co_await AnimShowHighestCardStandardPoker(dealer, false, _listDealerCard, GameType::ALL_IN_ONE);
  }

  Task Sweep() {
    userLabel->Dissmiss();
    dealerLabel->Dissmiss();
    return AnimMoveAllCardToPot();
  }

  void Sixth() { Run(AnimSixCard({}, &_listUserCard, 0, 0.3f)); }

  // The cards of a panel: marked, lit, dark and plain. Beside them the coloured texts.
  Task ShowPanelCards() {
    panelButton->ToggleHiglLight(true);
    texts[0]->ShowYellowHandRank(CardHandRanker::CalculateHandRank(CardHand({0, 1, 8, 17, 33})));
    texts[1]->Show(true, false);
    texts[1]->ShowCustom("High Hand Lose", false, false);
    texts[2]->Show(true, false);
    texts[2]->ShowCustom("Fortune:\nFull House", true, true);
    texts[3]->Show(true, false);
    texts[3]->UpdateMoneyText(12500);
    for (CardView* card : panelCards) {
      card->AnimFlipCard(true);
      co_await Seconds(0.2f);
    }
    co_await Seconds(0.5f);
    panelCards[0]->DoHightLightEffect(true);
    panelCards[0]->ShowHigh();
    panelCards[1]->DoHightLightEffect(false);
    panelCards[1]->ShowLow();
    panelCards[2]->DoBlackoutEffect(true, true);
    co_await Seconds(2);
    for (CardView* card : panelCards) card->FoldCard([card] { card->DoNormalEffect(); });
    texts[0]->DoBlackOut();
    co_await Seconds(1);
    for (HandRankTextItem* text : texts) text->Dismiss(true);
    panelButton->ToggleHiglLight(false);
  }

 private:
  static CardHand Rank(const Cards& cards) {
    return CardHandRanker::CalculateHandRankFromListCardID(CardUtils::GetListCardIdFromCard(cards));
  }
};

// The offer of another card, for a hand that lost to a better one.
class OfferShow : public BaseGameServer {
 public:
  Decimal CreditIfPlayedOn(const Draw&) const override { return 0; }

  Task Show() {
    HigherHandRankPanel::Offer offer{.winMoney = 300, .loseMoney = 100, .hand = {35, 35, 51, 48, 7}, .left = {}};
    offer.left = CardUtils::GenerateRandomDeck(6);
    for (const int card : offer.hand) offer.left.erase(std::ranges::find(offer.left, card));
    Task search = GetHaveHigherRankThanStraight(offer.hand, offer.left, [&](const Outs& outs) { offer.outs = outs; });
    co_await search;
    HigherHandRankPanel::Show(offer);
  }
};

void BuildCards(Object* root) {
  Build::Picture(root, "table/felt-green", {});
  auto* show = root->AddChild("cards")->Add<CardsShow>();
  show->userLabel = HandRankItem::Make(root, {0, -110}, {0, -272});
  show->dealerLabel = HandRankItem::Make(root, {0, 240}, {0, 106});
  for (int i = 0; i < 4; ++i) {
    const Place place{-800 + 110.0f * static_cast<float>(i), -420, 0.55f};
    show->panelCards.push_back(
        Utility::MakeCardReady(40 + i * 3, place, CardView::Make(root, {}, CardView::kOnPanel), 1));
  }
  for (const float y : {160, 70, -40, -150}) show->texts.push_back(HandRankTextItem::Make(root, {-720, y}));
  const auto button = [=](const char* caption, float x, std::function<void()> action) {
    Build::Push(root, caption, {x, -440}, {230, 108}, std::move(action));
  };
  button("DEAL", -190, [=] { show->Run(show->Deal()); });
  button("SHOW", 60, [=] { show->Run(show->Show()); });
  button("SIXTH", 310, [=] { show->Sixth(); });
  button("SWEEP", 560, [=] { show->Run(show->Sweep()); });
  auto* offer = root->Add<OfferShow>();
  Build::Push(root, "OFFER", {810, -310}, {230, 108}, [=] { offer->Run(offer->Show()); });
  show->panelButton =
      HIghtLightButton::Make(root, "PANEL", {810, -440}, {230, 108}, [=] { show->Run(show->ShowPanelCards()); });
}

}  // namespace

void AddCardsScene() {
  World::AddScene("Cards", BuildCards);
}

#endif
