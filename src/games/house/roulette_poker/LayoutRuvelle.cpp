// The Roulette Poker table: where everything lies, and how its parts know each other.
#include "games/house/roulette_poker/RuvelleClient.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace roulette_poker {

namespace {

constexpr Vec2 kField{356, 279}, kTall{406, 654};
constexpr float kRing = -108;

struct Style {
  Vec2 at;
  const char* name;
  const char* detail;
  std::array<int, 2> same{};  // of its five cards: so many of one rank, and of another
};
// In the order of the bets.
constexpr Style kFields[] = {{{-758, 50}, "s", ""},
                             {{-26, 50}, "c", ""},
                             {{340, 50}, "d", ""},
                             {{-392, 50}, "h", ""},
                             {{-758, -238}, "HIGH CARD", "1 to 1", {1, 0}},
                             {{-392, -238}, "PAIR", "1 to 1", {2, 0}},
                             {{-26, -238}, "TWO PAIR", "13 to 1", {2, 2}},
                             {{340, -238}, "THREE OF A KIND", "20 to 1", {3, 0}},
                             {{733, -51}, "STRAIGHT OR BETTER", ""}};

class Settings : public BaseSettingPanel {
 public:
  Settings() { AddTab("TABLE", {Jackpot()}); }
};

void Line(Object* field, const std::string& name, int pay, float left, float right, float y, float size) {
  Build::Text(field, name, {left, y}, size, kCream, Align::Left);
  Build::Text(field, std::to_string(pay) + " to 1", {right, y}, size, kGold, Align::Right);
}

void DrawSuit(Object* field, const std::string& suit) {
  Build::Picture(field, "ui/knob", {-108, 76}, {100, 100})->SetColor(kWhite.WithAlpha(0.9f));
  Build::Picture(field, "suits/" + suit, {-108, 76}, {62, 62});
  for (int count = 2; count <= 5; ++count) {
    Line(field, std::to_string(count) + " cards", RuvelleRules::kSuitPays[count], -36, 154,
         112 - 33 * static_cast<float>(count - 2), 28);
  }
}

void DrawTall(Object* field) {
  float y = 178;
  for (const RuvelleRules::Pay& pay : RuvelleRules::kHighHands) {
    Line(field, pay.name, pay.pay, -176, 176, y, 31);
    y -= 46;
  }
}

// Five small cards say without words how many must match.
void DrawHand(Object* field, const std::array<int, 2>& same) {
  for (int i = 0; i < 5; ++i) {
    Image* card = Build::Plate(field, {-144 + 37 * static_cast<float>(i), 40}, {32, 50}, "ui/white");
    card->SetColor(i < same[0] ? kGold : i < same[0] + same[1] ? kCream : Color::Hex(0x000000, 90));
  }
}

std::vector<Vec2> WinPlaces(float y) {
  std::vector<Vec2> places;
  for (int i = 0; i < 5; ++i) places.emplace_back(-12 + 37 * static_cast<float>(i), y);
  return places;
}

void AddFields(BetBoard* board) {
  for (size_t i = 0; i < kSlots; ++i) {
    const Style& style = kFields[i];
    const bool isTall = i + 1 == kSlots;
    const float down = isTall ? 178 : 0;
    Object* field = board->AddField({.at = style.at,
                                     .size = isTall ? kTall : kField,
                                     .chips = {kRing, -62 - down},
                                     .sum = {kRing, -112 - down},
                                     .chip = 70,
                                     .wins = WinPlaces(-62 - down)});
    Build::Picture(field, "table/spot", {kRing, -70 - down}, {116, 116})->Owner()->SetAlpha(0.5f);
    if (i < 4) {
      DrawSuit(field, style.name);
      continue;
    }
    Label* name = Build::Text(field, style.name, {0, isTall ? 270.0f : 98.0f}, 36);
    name->SetHeavy(true);
    name->SetShrinks(true);
    name->Owner()->SetSize({(isTall ? kTall : kField).x - 40, 50});
    if (isTall) {
      DrawTall(field);
    } else {
      DrawHand(field, style.same);
      Build::Text(field, style.detail, {158, 40}, 32, kGold, Align::Right);
    }
  }
}

}  // namespace

static void LayoutRuvelle(Object* scene) {
  TableFrame frame(scene, {.felt = "purple",
                           .isFull = true,
                           .picker = TableFrame::Picker::Keeps,
                           .message = Vec2{0, -448},
                           .ownHand = Vec2{364, 314}});
  auto* table = scene->Add<RuvelleClient>();
  table->_server = scene->Add<RuvelleServer>();
  table->_server->_view = table;
  table->_cardController = frame.cards->AddChild("cards")->Add<RuvelleCardController>();
  frame.AddCardPlacesBetweenRounds(Cloth::Row(5, {-209, 314}, 163, 0.86f));
  table->_board = BetBoard::Make(&frame, {.lastBetKey = "RuvelleLasBet",
                                          .deal = "DEAL",
                                          .firstBets = {0, 39, 0, 14, 0, 12, 0, 0, 19},
                                          .doWinsGrow = true});
  AddFields(table->_board);
  table->_board->start = [=] { return table->_server->RequestStartGame(table->_board->Stakes()); };
  frame.AddJackpot();
  frame.Connect(table, table->_server, scene->Add<Settings>());
}

static const GameTable kTable("Ruvelle", LayoutRuvelle);

}  // namespace roulette_poker
