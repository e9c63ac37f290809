#include "games/seats/shared/LayoutSeats.h"

#include "table/panels/UserMoneyPanel.h"
#include "table/scene/TableFrame.h"
#include "table/settings/SpeedPanelController.h"
#include "values/GameSetting.h"
#include "values/MoneyText.h"
#include "values/PlayerPrefKey.h"

namespace seats {

static constexpr int kNoEnd = 99'999;  // seconds

Object* LayoutSeats(Object* scene, GameController* table, const TableStyle& style) {
  TableFrame frame(scene, {.felt = style.felt, .isFull = true, .picker = TableFrame::Picker::None});
  table->_server = scene->Add<SeatsServer>(style.rules);
  table->_settingPanel = scene->Add<GameSettingPanel>();

  Object* cloth = Build::Group(frame.cloth, {}, "table");
  table->_pot = PotController::Make(cloth, style.cards.hasBoard);
  Seat* own = Seat::MakeOwn(cloth, style.turnFrame);
  const float y = style.sideSeatsAt;
  const Vec2 left{-1, 0}, right{1, 0}, top{0, 1};
  const float won = style.cards.isOpen ? -116 : -40;  // clear of the cards
  const float upper = 4;                              // and of what others have won
  table->_smallTable = {
      own, Seat::Make(cloth, {{-796, y}, 1, left, 1, won}, 1), Seat::Make(cloth, {{-290, 322}, 1, top, -1, upper}, 2),
      Seat::Make(cloth, {{290, 322}, -1, top, 1, upper}, 3), Seat::Make(cloth, {{796, y}, -1, right, -1, won}, 4)};
  table->_opposite = Seat::Make(cloth, {{0, 322}, 1, top, 1, upper}, 2);
  if (style.hasLargeTable && !Utility::IsAllInOneApp()) {
    table->_largeTable = {own,
                          Seat::Make(cloth, {{-796, -20}, 1, left}, 1),
                          Seat::Make(cloth, {{-796, 254}, 1, {-1, 1}}, 2),
                          Seat::Make(cloth, {{-290, 322}, 1, top, -1, upper}, 3),
                          Seat::Make(cloth, {{290, 322}, -1, top, 1, upper}, 4),
                          Seat::Make(cloth, {{796, 254}, -1, {1, 1}}, 5),
                          Seat::Make(cloth, {{796, -20}, -1, right}, 6)};
  }
  table->_cards = CardController::Make(cloth, style.cards);
  Image* mask = Build::Picture(cloth, "ui/pixel", {}, {4000, 2400});
  mask->SetColor(Color::Hex(0, 102));
  table->_mask = mask->Owner();
  table->_mask->SetOrder(Seat::kMask);

  table->_actions = ButtonController::Make(frame.controls, table->_server, [=] { table->OnClickRestartNow(); });
  SetupPanel* setup = table->_setup =
      SetupPanel::Make(Build::Group(scene, {}, "above all"), style.heading, style.ranges, style.options);
  frame.AddIcon("cards", [=] { setup->Show(); });
  frame.Connect(table, table->_server, table->_settingPanel);
  // The set-up has an icon of its own, for which the speed makes room.
  frame.speed->Owner()->SetParent(Build::Group(frame.panels, {-36, 0}));
  // Each bet stands at its seat.
  Object* nowhere = Build::Group(frame.panels);
  frame.bet->Owner()->SetParent(nowhere);
  nowhere->SetActive(false);
  return cloth;
}

SetupPanel::Range Blinds(const std::string& key, int byDefault) {
  return {"Blinds", key, 1, GameSetting::STUD5_MAX_STAKE, byDefault, [](int stake) {
            return Utility::ConvertMoneyNormal(stake) + " / " + Utility::ConvertMoneyNormal(2 * stake);
          }};
}

SetupPanel::Range Players(const std::string& key, int byDefault) {
  const bool isSmall = Utility::IsAllInOneApp() || key == PlayerPrefKey::Stud5PlayerCount;
  return {"Players", key, 2, isSmall ? GameSetting::STUD5_MAX_PLAYER : GameSetting::OMAHA_MAX_PLAYER, byDefault};
}

SetupPanel::Range TurnTime(const std::string& key) {
  return {"Seconds for a turn",
          key,
          10,
          GameSetting::STUD5_MAX_TURN_DURATION,
          15,
          [](int seconds) { return seconds == kNoEnd ? "No limit" : std::to_string(seconds); },
          kNoEnd};
}

SetupPanel::Range Raises(const std::string& key) {
  return {"Raises in a round", key, 1, GameSetting::TEXAS_HOLDEM_MAX_RAISE, 3};
}

}  // namespace seats
