#include "table/panels/HigherHandRankPanel.h"

#include <algorithm>
#include <set>

#include "app/cards/CardView.h"
#include "app/show/Animation.h"
#include "cards/CardUtils.h"
#include "cards/HighCardFlushHandRanker.h"
#include "engine/view/Build.h"
#include "services/AdsManager.h"
#include "values/Lists.h"
#include "values/MessengerDefine.h"
#include "values/MoneyText.h"

using enum PokerHandType;

static constexpr float kLine = 300;
static constexpr const char* kGreenText = "2FBF71";

void HigherHandRankPanel::Show(const Offer& offer) {
  const auto layout = [&offer](Object* root) { root->Add<HigherHandRankPanel>()->Layout(offer); };
  Utility::AnimShow(Utility::CreateInstance(layout, true));
}

void HigherHandRankPanel::Layout(const Offer& offer) {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "ANOTHER CARD?", {1500, 1000}, [this] { Close(); });
  const bool isSurvey = AdsManager::GetInstancce()->EnableSurveyAds;
  std::string text = isSurvey ? "Do a short survey " : "Watch a video ";
  text += "to draw another card and have a chance to win <color=#" + std::string(kGreenText) + ">+" +
          Utility::ConvertSum(offer.winMoney) + "</color>";
  if (offer.loseMoney > 0)
    text += " instead of losing <color=#E0616B>-" + Utility::ConvertSum(offer.loseMoney) + "</color>";
  Build::Text(panel, text + "?", {0, 344}, 36, kCream, Align::Center, 1340);

  ScrollView* list = Build::List(panel, {0, -10}, {1420, 600});
  float y = 0;
  for (const auto& [type, cards] : offer.outs) {
    if (cards.empty()) continue;
    AddDetail(list->content, type, cards, offer, y - kLine / 2);
    y -= kLine + 12;
  }
  list->content->SetSize({1420, -y});
  Build::Push(panel, "YES", {0, -412}, {400, 112}, [this] { OnClickYes(); });
}

void HigherHandRankPanel::AddDetail(Object* list, PokerHandType type, const Ids& cards, const Offer& offer, float y) {
  Object* line = Build::Plate(list, {0, y}, {1400, kLine}, "ui/row")->Owner();
  const float chance =
      Utility::ConvertToPercentString(static_cast<float>(cards.size()), static_cast<float>(offer.left.size()));
  const std::string percent = Decimal(chance).ToText() + "%";
  Build::Text(line,
              Utility::InsertColorToText(percent, kGreenText) + " chance:\n" +
                  Utility::InsertColorToText(GetTextHandType(type), kGreenText),
              {-664, 86}, 34, kCream, Align::Left);
  // The hand at the left, with what counts lit up, and what would complete it at the right.
  const Ids lit = GetHIghestHand(type, offer.hand);
  for (size_t i = 0; i < offer.hand.size(); ++i) {
    CardView* card = CardView::Make(line, {-612 + 104 * static_cast<float>(i), -58, 0.56f}, CardView::kOnPanel);
    card->SetID(offer.hand[i]);
    card->ShowNoAnim();
    std::ranges::count(lit, offer.hand[i]) ? card->DoHightLightEffect(true, false) : card->DoBlackoutEffect(false);
  }
  // Several decks hold the same card more than once.
  const std::set<int> different(cards.begin(), cards.end());
  const float step = std::min(104.0f, 600 / std::max(static_cast<float>(different.size()) - 1, 1.0f));
  float x = 30;
  for (const int id : different) {
    CardView* card = CardView::Make(line, {x, 0, 0.56f}, CardView::kOnPanel);
    card->SetID(id);
    card->ShowNoAnim();
    x += step;
  }
}

HigherHandRankPanel::Ids HigherHandRankPanel::GetHIghestHand(PokerHandType type, const Ids& hand) {
  switch (type) {
    case RoyalFlush:
    case StraightFlush:
    case Straight:
      return HighCardFlushHandRanker::FindHighestStraight(hand, true);
    case FourOfKind:
    case FullHouse: {
      const auto rank = [](int card) { return CardUtils::GetCardRankNumber(card, true, false); };
      Ids paired;
      std::ranges::copy_if(hand, std::back_inserter(paired),
                           [&](int card) { return std::ranges::count(hand, rank(card), rank) > 1; });
      return paired;
    }
    default: {
      const auto suits = HighCardFlushHandRanker::FindListFlush(hand);
      return *std::ranges::max_element(suits, {}, &Ids::size);
    }
  }
}

std::string HigherHandRankPanel::GetTextHandType(PokerHandType type) {
  switch (type) {
    case RoyalFlush:
      return "Royal flush";
    case StraightFlush:
      return "Straight flush";
    case FourOfKind:
      return "Four of a kind";
    case FullHouse:
      return "Full house";
    case Flush:
    case FlushClub:
    case FlushDiamond:
    case FlushHeart:
    case FlushSpade:
      return "Flush";
    case Straight:
      return "Straight";
    default:
      return "";
  }
}

// Whoever saw the advertisement gets the card, and so does whoever finds none to see.
void HigherHandRankPanel::OnClickYes() {
  Close();
  AdsManager* ads = AdsManager::GetInstancce();
  const auto answer = [](bool isSeen) { Events::Send(MessengerDefine::HigherHandRankPanelWatchResult, !isSeen); };
  if (!ads->IsVideoAdsAvailable(AdsManager::AdProvider::AUTO)) return answer(true);
  ads->ShowRewardedVideo(answer, AdsManager::AdProvider::AUTO);
}

void HigherHandRankPanel::Close() {
  Utility::AnimHide(Owner(), [owner = Owner()] { owner->Destroy(); });
}
