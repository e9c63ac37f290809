#include "games/pai_gow/PaiGowTrainModeCardSubmitPanel.h"

#include "engine/scene/Tween.h"
#include "engine/view/Build.h"

namespace pai_gow {

namespace {
constexpr Vec2 kPlace{0, 9}, kSize{1430, 770};
constexpr float kFirstRow = 232, kRowStep = 222, kScale = 0.74f;
constexpr Color kRight = Color::Hex(0x8fe388), kWrong = Color::Hex(0xff8a7a);

// Two cards, and five at a distance.
PaigowPokerDealerHouseWayPanel::Row MakeHands(Object* panel, const char* name, float y, bool isSplit) {
  constexpr float kStep = 80, kGap = 76;
  Build::Text(panel, name, {-684, y}, 30, kCream.WithAlpha(0.8f), Align::Left);
  auto row = PaigowPokerDealerHouseWayPanel::MakeRow(panel, {-452, y, kScale}, kStep);
  for (size_t i = 2; isSplit && i < row.size(); ++i) {
    Object* card = row[i]->Owner();
    card->SetPosition(card->Position() + Vec3(kGap, 0, 0));
  }
  return row;
}
}  // namespace

PaiGowTrainModeCardSubmitPanel* PaiGowTrainModeCardSubmitPanel::Make(Object* parent,
                                                                     std::function<void()> showStatistics) {
  Object* plate = Build::Plate(parent, kPlace, kSize, "ui/panel")->Owner();
  plate->name = "verdict";
  auto* panel = plate->Add<PaiGowTrainModeCardSubmitPanel>();
  panel->_listOriginCard = MakeHands(plate, "Dealt", kFirstRow, false);
  panel->_listCorrectPlay = MakeHands(plate, "House way", kFirstRow - kRowStep, true);
  panel->_listPlayerPlay = MakeHands(plate, "You", kFirstRow - 2 * kRowStep, true);
  constexpr float kText = 214, kWidth = 456;
  panel->_verdict = Build::Text(plate, "", {kText, 284}, 52, kCream, Align::Left);
  panel->_verdict->SetHeavy(true);
  panel->_houseWayName = Build::Text(plate, "", {kText, 222}, 32, kGold, Align::Left);
  panel->_houseWayText = Build::Text(plate, "", {kText, 10}, 30, kCream, Align::Left, kWidth);
  panel->_supposedText = Build::Text(plate, "", {kText, -216}, 30, kGold, Align::Left, kWidth);
  Build::Push(plate, "STATISTICS", {kText + kWidth / 2, -306}, {340, 96}, std::move(showStatistics), "blue");
  plate->SetActive(false);
  return panel;
}

void PaiGowTrainModeCardSubmitPanel::Show(const PaigowAi& houseWay, const std::string& name, const Ids& played,
                                          bool isCorrectPlay, bool isFoul) {
  using Way = PaigowPokerDealerHouseWayPanel;
  Owner()->SetActive(true);
  Owner()->SetAlpha(0);
  Tween::Fade(Owner(), 1, 0.5f * _speed);
  Way::ShowRow(_listOriginCard, houseWay.List7CardOrigin(), played);
  Way::ShowHands(_listCorrectPlay, houseWay.List7Card());
  Way::ShowHands(_listPlayerPlay, played);
  _verdict->SetText(isFoul ? "FOUL HAND" : isCorrectPlay ? "CORRECT" : "WRONG");
  _verdict->SetColor(isCorrectPlay && !isFoul ? kRight : kWrong);
  _houseWayName->SetText("House way: " + name);
  Way::ShowRules(_houseWayText, houseWay, 370);
  _supposedText->SetText("");
}

void PaiGowTrainModeCardSubmitPanel::UpdateSupposedData(CardHandCompareResult result) {
  static constexpr const char* kResults[] = {"won", "lost", "pushed"};
  _supposedText->SetText(std::string("By the house way you would have ") + kResults[static_cast<size_t>(result)] + ".");
}

void PaiGowTrainModeCardSubmitPanel::Dismiss(bool now) {
  Tween::Fade(Owner(), 0, now ? 0 : 0.5f * _speed).Then([panel = Owner()] { panel->SetActive(false); });
}

}  // namespace pai_gow
