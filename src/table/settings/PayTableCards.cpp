#include "table/settings/PayTableCards.h"

#include "engine/view/Build.h"

static constexpr float kLine = 44, kHead = 72, kMargin = 14, kNames = 330, kGap = 16;

PayTableCards* PayTableCards::Make(Object* parent, Choice choice, float width) {
  const auto lines = static_cast<float>(choice.rows.size());
  const Vec2 size{width, kHead + lines * kLine + kMargin};
  Object* plate = Build::Plate(parent, {}, size, "ui/row")->Owner();
  plate->name = choice.heading;
  const float left = 36 - width / 2, head = size.y / 2 - kHead / 2 - 6;
  Build::Text(plate, choice.heading, {left, head}, 32, kGold, Align::Left)->SetHeavy(true);

  auto* cards = plate->Add<PayTableCards>();
  const size_t tables = choice.rows.front().pays.size();
  const float each = (width - kNames - kMargin) / static_cast<float>(tables);
  for (size_t table = 0; table < tables; ++table) {
    const float x = kNames - width / 2 + each * (static_cast<float>(table) + 0.5f);
    Object* card = Build::Plate(plate, {x, 0}, {each - kGap, size.y - 2 * kMargin}, "ui/plate")->Owner();
    card->name = choice.heading + " " + std::to_string(table + 1);
    Build::MakeButton(card, [cards, table] { cards->OnClick(static_cast<int>(table)); });
    Build::Picture(card, "ui/check-empty", {0, head}, {40, 40});
    cards->_cards.push_back({card, Build::Picture(card, "ui/check", {0, head}, {40, 40})->Owner()});
  }
  float y = size.y / 2 - kHead - kLine / 2;
  for (const Row& row : choice.rows) {
    Build::Text(plate, row.hand, {left, y}, 28, kCream, Align::Left);
    for (size_t table = 0; table < tables; ++table) {
      Build::Text(cards->_cards[table].table, std::to_string(row.pays[table]), {0, y}, 30)->SetHeavy(true);
    }
    y -= kLine;
  }
  cards->_choice = std::move(choice);
  return cards;
}

void PayTableCards::Refresh() {
  Owner()->SetActive(!_choice.isOffered || _choice.isOffered());
  for (size_t i = 0; i < _cards.size(); ++i) {
    const bool isChosen = static_cast<int>(i) == _choice.chosen();
    _cards[i].table->SetAlpha(isChosen ? 1 : 0.5f);
    _cards[i].mark->SetActive(isChosen);
  }
}

void PayTableCards::OnClick(int table) {
  _choice.choose(table);
  Refresh();
}
