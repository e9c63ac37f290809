#include "games/pai_gow/PaigowPokerHouseWaySelectionPanel.h"

#include "app/show/Animation.h"

namespace pai_gow {

namespace {
struct Section {
  const char* caption;
  PokerHandType hand;
};

constexpr Section kSections[] = {
    {"No pair", PokerHandType::Highcard},
    {"One pair", PokerHandType::OnePair},
    {"Two pair", PokerHandType::TwoPair},
    {"Three of a kind", PokerHandType::ThreeOfKind},
    {"Straight", PokerHandType::Straight},
    {"Flush", PokerHandType::Flush},
    {"Full house", PokerHandType::FullHouse},
    {"Four of a kind", PokerHandType::FourOfKind},
    {"Straight flush", PokerHandType::StraightFlush},
    {"Royal flush", PokerHandType::RoyalFlush},
};
}  // namespace

// The first set has all types, each further one a single type.
std::string PaigowPokerHouseWaySelectionPanel::TextOf(PaiGowAiType type, size_t hand) {
  std::string text;
  for (size_t i = 0; i < std::size(kSections); ++i) {
    if (hand != 0 && hand != i + 1) continue;
    text += "<b><color=#e9c46a>" + std::string(kSections[i].caption) + "</color></b>\n" +
            HouseWay::Describe(type, kSections[i].hand) + "\n\n";
  }
  return text;
}

PaigowPokerHouseWaySelectionPanel* PaigowPokerHouseWaySelectionPanel::Make(const HouseWayNames* names) {
  std::vector<Set> sets;
  for (size_t hand = 0; hand <= std::size(kSections); ++hand) {
    Set set{hand == 0 ? "All hands" : kSections[hand - 1].caption, {}};
    for (int way = 0; way < kHouseWays; ++way) {
      const auto type = static_cast<PaiGowAiType>(way);
      set.tabs.push_back({names->Of(type), "<b><size=40><color=#FF9A00>House way of " + names->Detailed(type) +
                                               ".</color></size></b>\n\n" + TextOf(type, hand)});
    }
    sets.push_back(std::move(set));
  }
  PaigowPokerHouseWaySelectionPanel* panel = nullptr;
  Utility::CreateInstance(
      [&](Object* object) {
        panel = object->Add<PaigowPokerHouseWaySelectionPanel>();
        panel->Layout("HOUSE WAYS", std::move(sets), [panel] {
          panel->Dissmiss(false);
          panel->_chosen(static_cast<PaiGowAiType>(panel->_way));
        });
      },
      false);
  return panel;
}

void PaigowPokerHouseWaySelectionPanel::Choose(PaiGowAiType current, Chosen chosen) {
  _chosen = std::move(chosen);
  _shownSet = 0;
  Init(static_cast<int>(current), {}, 0);
  Show();
}

void PaigowPokerHouseWaySelectionPanel::UpdateTextInfo(int index) {
  const bool isOtherHand = std::exchange(_shownSet, CurrentGameIndex()) != CurrentGameIndex();
  if (!isOtherHand) _way = index;
  TextPanelWithToggleTabItem::UpdateTextInfo(_way);
}

}  // namespace pai_gow
