#include "games/dealer/caribbean_stud/PokerStudSwitchCardPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "games/dealer/caribbean_stud/PokerStudRules.h"
#include "table/scene/TableFrame.h"

namespace dealer {

namespace {
constexpr Color kShade = Color::Hex(0x0b1a14);
constexpr float kDark = 0.62f, kFade = 0.25f, kStep = 50, kMove = 0.15f;
constexpr float kSwitchMark = 112, kKeepMark = 64;
constexpr Vec2 kKeepPlace{0, -118}, kLine{0, -46}, kLineSize{860, 84};
}  // namespace

PokerStudSwitchCardPanel* PokerStudSwitchCardPanel::Make(const TableFrame& frame) {
  auto* panel = frame.cards->Add<PokerStudSwitchCardPanel>();
  // Below the cards, but above all else that isn't lifted into its layer.
  Image* shade = Build::Picture(frame.cards, "ui/white", {}, {1920, 1080});
  shade->SetCoversScreen(true);
  shade->SetColor(kShade.WithAlpha(kDark));
  panel->_shade = shade->Owner();
  panel->_shade->SetAsFirstSibling();
  panel->_shade->SetLayer(Layer::InGameUI);
  panel->_shade->SetActive(false);

  panel->_line = Build::Plate(frame.messages, kLine, kLineSize, "ui/label")->Owner();
  panel->_line->SetLayer(Layer::InGameUI);
  panel->_textFee = Build::Text(panel->_line, "", {}, 36);
  panel->_line->SetActive(false);
  return panel;
}

void PokerStudSwitchCardPanel::Show(const Cards& cards, const std::vector<Object*>& lit) {
  _lit = lit;
  for (CardView* card : cards) _lit.push_back(card->Owner());
  for (Object* object : _lit) object->SetLayer(Layer::InGameUI);
  for (Object* object : {_shade, _line}) {
    object->SetActive(true);
    object->SetAlpha(0);
    Tween::Fade(object, 1, kFade);
  }
  for (CardView* card : cards) {
    const auto mark = [card](const char* picture, Vec2 place, float size) {
      return Build::Picture(card->Owner(), picture, place, {size, size})->Owner();
    };
    Object* keep = mark("cards/keep", kKeepPlace, kKeepMark);
    _items.push_back({card, keep, mark("cards/switch", {}, kSwitchMark), card->Owner()->Position().y});
    card->BeginTouch()->tapped = [this, index = _items.size() - 1] { OnToggle(index); };
    UpdateStatus(_items.back());
  }
  UpdateText();
}

void PokerStudSwitchCardPanel::Dismiss() {
  for (Object* object : _lit) object->ClearLayer();
  for (Item& item : _items) {
    Tween::MoveY(item.card->Owner(), item.home, kMove);
    item.card->EndTouch();
    for (Object* mark : {item.keep, item.away}) mark->Destroy();
  }
  _items.clear();
  _lit.clear();
  _line->SetActive(false);
  Tween::Fade(_shade, 0, kFade).Then([shade = _shade] { shade->SetActive(false); });
}

std::vector<int> PokerStudSwitchCardPanel::GetListSwitchCardID() const {
  std::vector<int> ids;
  for (const Item& item : _items) {
    if (!item.willKeep) ids.push_back(item.card->ID());
  }
  return ids;
}

void PokerStudSwitchCardPanel::OnToggle(size_t index) {
  _items[index].willKeep = !_items[index].willKeep;
  UpdateStatus(_items[index]);
  UpdateText();
  changed();
}

void PokerStudSwitchCardPanel::UpdateStatus(Item& item) {
  item.keep->SetActive(item.willKeep);
  item.away->SetActive(!item.willKeep);
  item.willKeep ? item.card->DoHightLightEffect(true) : item.card->DoBlackoutEffect(true);
  Tween::MoveY(item.card->Owner(), item.home + (item.willKeep ? 0 : kStep), kMove);
}

void PokerStudSwitchCardPanel::UpdateText() {
  const auto number = [](size_t value) {
    return "<b><size=50><color=#ffa500ff>" + std::to_string(value) + "</color></size></b>";
  };
  const auto several = [=](size_t value, const char* name) { return number(value) + name + (value == 1 ? "" : "s"); };
  const size_t cards = GetListSwitchCardID().size();
  if (cards == 0) return _textFee->SetText("Tap the cards that you want to switch");
  _textFee->SetText("You switch " + several(cards, " card") + " for " +
                    several(static_cast<size_t>(PokerStudRules::GetSwitchFee(cards)), " ante") +
                    (cards == PokerStudRules::kSwitchThatBets ? ", and you bet" : ""));
}

}  // namespace dealer
