#include "games/pai_gow/PaigowPokerDealerHouseWayPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace pai_gow {

static constexpr Vec2 kPlace{0, 96}, kSize{1436, 196};
static constexpr float kFirstCard = -648, kStep = 58, kBetweenHands = 48;

PaigowPokerDealerHouseWayPanel* PaigowPokerDealerHouseWayPanel::Make(Object* parent) {
  Object* plate = Build::Plate(parent, kPlace, kSize)->Owner();
  plate->name = "house way";
  auto* panel = plate->Add<PaigowPokerDealerHouseWayPanel>();
  panel->_houseWayName = Build::Text(plate, "", {-690, 64}, 34, kGold, Align::Left);
  panel->_houseWayName->SetHeavy(true);
  panel->_houseWayName->SetShrinks(true);
  panel->_houseWayName->Owner()->SetSize({290, 42});
  panel->_cardHandText = Build::Text(plate, "", {-214, 64}, 26, kCream.WithAlpha(0.8f), Align::Right);
  panel->_listCard = MakeRow(plate, {kFirstCard, -28, 0.46f}, kStep);
  panel->_houseWayText = Build::Text(plate, "", {-170, 0}, 36, kCream, Align::Left, 860);
  plate->SetActive(false);
  return panel;
}

PaigowPokerDealerHouseWayPanel::Row PaigowPokerDealerHouseWayPanel::MakeRow(Object* parent, Place first, float step) {
  Row row;
  for (int i = 0; i < 7; ++i, first.at.x += step) row.push_back(CardView::Make(parent, first, CardView::kOnPanel));
  return row;
}

void PaigowPokerDealerHouseWayPanel::ShowRow(const Row& row, const Ids& cards, const Ids& lit) {
  for (size_t i = 0; i < row.size(); ++i) {
    row[i]->SetID(cards[i]);
    row[i]->ShowNoAnim();
    CardUtils::HasCardID(cards[i], lit) ? row[i]->DoNormalEffect() : row[i]->DoBlackoutEffect(false);
  }
}

// Sets of equal cards first, then from high to low.
static void Sort(Ids::iterator first, Ids::iterator end) {
  const auto rank = [](int card) { return CardUtils::GetCardRankNumber(card, true, true); };
  const Ids hand(first, end);
  std::ranges::sort(first, end, std::greater{},
                    [&](int card) { return std::pair(std::ranges::count(hand, rank(card), rank), rank(card)); });
}

void PaigowPokerDealerHouseWayPanel::ShowHands(const Row& row, Ids cards) {
  Sort(cards.begin(), cards.begin() + 2);
  Sort(cards.begin() + 2, cards.end());
  ShowRow(row, cards, cards);
}

void PaigowPokerDealerHouseWayPanel::ShowRules(Label* label, const PaigowAi& ai, float height) {
  constexpr float kSizes[] = {36, 32, 28};
  const auto fits = [=](const std::string& text) {
    label->SetText(text);
    return std::ranges::any_of(kSizes, [=](float size) {
      label->SetFontSize(size);
      return label->TextSize().y <= height;
    });
  };
  if (!fits(ai.GetProcessRule()) && !ai.Rules().empty()) fits(PaigowAi::TextOf(ai.Rules().back()));
}

void PaigowPokerDealerHouseWayPanel::UpdateInfo(const PaigowAi& ai, const std::string& name, bool isDealer) {
  Owner()->SetActive(true);
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, 0.35f * _speed);
  _houseWayName->SetText(name);
  _cardHandText->SetText(isDealer ? "Dealer's cards" : "Your hand");
  if (isDealer) {
    ShowRow(_listCard, ai.List7CardOrigin(), PaigowHands::MakingCards(ai.List7CardOrigin()));
  } else {
    ShowHands(_listCard, ai.List7Card());
  }
  for (size_t i = 0; i < _listCard.size(); ++i) {
    const float gap = !isDealer && i >= 2 ? kBetweenHands : 0;
    Object* card = _listCard[i]->Owner();
    card->SetPosition({kFirstCard + static_cast<float>(i) * kStep + gap, card->Position().y});
  }
  ShowRules(_houseWayText, ai, kSize.y - 16);
}

void PaigowPokerDealerHouseWayPanel::Dismiss(bool now) {
  Tween::Fade(Owner(), 0, now ? 0 : 0.35f * _speed).Then([panel = Owner()] { panel->SetActive(false); });
}

}  // namespace pai_gow
