/*
 * Fills the panel with the rows of a page and the hands that were kept for the game. Show clears
 * what stood there, reads the hands first because they decide how much height the rows get, then
 * calls AddRows and AddHand. Places are counted from the middle of the panel, so its top is at
 * _high / 2 and its foot at -_high / 2.
 */
#include "stats/panel/StatPageView.h"

#include "app/cards/CardView.h"
#include "engine/view/Build.h"
#include "stats/chooser/ChangeGAmePanelGameIcon.h"
#include "stats/panel/StatInfoItem.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
constexpr float kMiddle = 258, kWide = 1332, kTop = 116, kGap = 8;
constexpr float kHandHigh = 352, kBelow = 24;
constexpr float kHighestRow = 124, kLowestRow = 66;
constexpr int kNoLowest = 99999;

// The cards of a hand that was kept; none when there was no such hand.
std::vector<int> Kept(GameType game, const char* rankKey, const char* cardKey, int none) {
  const std::string name = Utility::GetGameNameFromGameType(game);
  const int rank = MyPlayerDataSaver::GetInt(name + rankKey, none);
  // `none` is both what a missing key reads as and the sign that there is no hand: 0 for the best,
  // 99999 for the lowest.
  if (rank < 1 || rank == none) return {};
  std::vector<int> cards;
  for (int i = 0; i < 5; ++i) cards.push_back(MyPlayerDataSaver::GetInt(name + cardKey + std::to_string(i), 0));
  return cards;
}
}  // namespace

StatPageView* StatPageView::Make(Object* panel, float high) {
  auto* view = Build::Group(panel, {}, "statistics")->Add<StatPageView>();
  view->_high = high;
  return view;
}

void StatPageView::Show(const StatPage& page, GameType game) {
  Owner()->DestroyChildren();
  std::vector<int> best, lowest;
  if (page.hasBestHand) best = Kept(game, PlayerPrefKey::PokerHighestHandRank, PlayerPrefKey::PokerHighestHandCard, 0);
  if (page.hasLowestHand) {
    lowest = Kept(game, PlayerPrefKey::PokerLowestHandRank, PlayerPrefKey::PokerLowestHandCard, kNoLowest);
  }
  const bool hasHand = !best.empty() || !lowest.empty();
  // With a height of 1056 the rows get 556 above a hand, or 786 without one.
  AddRows(page.rows, _high - kTop - (hasHand ? kHandHigh + kBelow + kGap : 154));
  // Two plates of 480 cover the same span as a single one of 972, from -408 to 564.
  if (!best.empty() && !lowest.empty()) {
    AddHand("BEST HAND", best, -168, 480);
    AddHand("LOWEST HAND", lowest, 324, 480);
  } else if (hasHand) {
    AddHand(best.empty() ? "LOWEST HAND" : "BEST HAND", best.empty() ? lowest : best, 78, 972);
    Build::Picture(Owner(), PictureOf("games/", game), {756, 260 - _high / 2}, {216, 216});
  }
}

void StatPageView::AddRows(const std::vector<StatRow>& rows, float room) {
  const auto count = static_cast<float>(rows.size());
  // In a room of 556, eight rows get 69.5 each and stay in one column; nine would get 61.8 and go
  // into two. No rows at all give infinity here, and the loop below does nothing.
  const bool isSlim = room / count < kLowestRow;
  // What stands under a heading of its own has the second column for itself.
  const auto heading = std::ranges::find(rows, StatRow::Heading, &StatRow::kind);
  // Nine rows without a heading split into five and four. A heading at index 6 leaves six rows at
  // the left and opens the second column itself.
  const float half = heading == rows.end() ? std::ceil(count / 2) : static_cast<float>(heading - rows.begin());
  const float lines = isSlim ? half : count;
  const float step = std::min(room / lines, kHighestRow);
  const Vec2 size{isSlim ? (kWide - kGap) / 2 : kWide, step - kGap};
  for (size_t i = 0; i < rows.size(); ++i) {
    const auto line = static_cast<float>(i % static_cast<size_t>(lines));
    const bool isRight = i >= static_cast<size_t>(lines);
    const float x = !isSlim ? kMiddle : kMiddle + (isRight ? 1 : -1) * (size.x + kGap) / 2;
    StatInfoItem::Make(Owner(), rows[i], {x, _high / 2 - kTop - step * (line + 0.5f)}, size, isSlim);
  }
}

void StatPageView::AddHand(const std::string& heading, const std::vector<int>& cards, float x, float width) {
  Object* plate = Build::Plate(Owner(), {x, kBelow + kHandHigh / 2 - _high / 2}, {width, kHandHigh})->Owner();
  Build::Heading(plate, heading, {0, kHandHigh / 2 - 38}, 32);
  const bool isNarrow = width < 900;
  const float scale = isNarrow ? 0.9f : 1, step = isNarrow ? 70.0f : 187.0f;
  for (size_t i = 0; i < cards.size(); ++i) {
    // Centres the cards on the plate: five at a step of 187 stand at -374, -187, 0, 187 and 374.
    const float at = (static_cast<float>(i) - static_cast<float>(cards.size() - 1) / 2) * step;
    CardView* card = CardView::Make(plate, {at, -34, scale}, CardView::kOnPanel);
    card->SetID(cards[i]);
    card->ShowNoAnim();
  }
}
