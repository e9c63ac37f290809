#include "table/scene/TableFrame.h"

#include "app/panels/TopBarController.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "table/chips/ChipBetPanelController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BaseGameScene.h"
#include "table/settings/SpeedPanelController.h"

namespace {
constexpr float kCaptionBelow = 93;
constexpr Color kMotto = Color::Hex(0xe9c46a, 90);

// The cloth's motto makes room for cards and messages while a round is played.
class Motto : public Component {
 public:
  void Update() override {
    const bool isPlaying = BaseGameScene::Instance() && BaseGameScene::Instance()->IsGamePlaying();
    if (std::exchange(_isPlaying, isPlaying) != isPlaying) Tween::Fade(Owner(), isPlaying ? 0 : 1, 0.5f);
  }

 private:
  bool _isPlaying = false;
};

Object* Caption(Object* parent, const std::string& text, Vec2 place) {
  return Build::Text(parent, text, place, 28, kCream.WithAlpha(0.85f))->Owner();
}
}  // namespace

TableFrame::TableFrame(Object* scene, const Style& style) {
  cloth = Build::Group(scene, {}, "cloth");
  panels = Build::Group(scene, {}, "panels");
  cards = Build::Group(scene, {}, "cards");
  chips = Build::Group(scene, {}, "chips");
  messages = Build::Group(scene, {}, "messages");
  controls = Build::Group(scene, {}, "controls");

  Build::Picture(cloth, "table/felt-" + style.felt, {})->SetCoversScreen(true);
  Label* motto = Build::Heading(cloth, style.motto, style.mottoPlace.at, 40 * style.mottoPlace.scale);
  motto->SetColor(kMotto);
  motto->SetSpacing(9);
  motto->Owner()->Add<Motto>();

  _topBar = TopBarController::Make(panels);
  money = UserMoneyPanel::MakeBankroll(panels);
  bet = UserMoneyPanel::MakeBet(panels);
  result = GameResultPanel::Make(messages);
  picker = ChipBetPanelController::Make(controls);
  picker->Dissmiss();  // until the table takes bets
  speed = SpeedPanelController::Make(panels, [] { BaseGameScene::Instance()->OnSpeedPanelValueChanged(); });
}

Object* TableFrame::AddSpot(const std::string& caption, const Place& place, const std::string& picture) {
  Object* spot = Build::Group(cloth, place.at, caption);
  Build::Picture(spot, picture, {})->Owner()->SetScale(place.scale);
  if (!caption.empty()) Caption(spot, caption, {0, -kCaptionBelow * place.scale});
  return spot;
}

Object* TableFrame::AddCardPlace(const Place& place) {
  Object* card = Build::Picture(cloth, "table/card-place", place.at)->Owner();
  card->SetScale(place.scale);
  return card;
}

Object* TableFrame::AddCaption(const std::string& caption, const Place& place) {
  return Caption(cloth, caption, place.at);
}

void TableFrame::AddIcon(const std::string& icon, std::function<void()> action) {
  _topBar->AddIcon(icon, std::move(action));
}

void TableFrame::Connect(BaseGameScene* controller) const {
  controller->_userMoneyPanel = money;
  controller->_currentBetMoneyPanel = bet;
  controller->_chipBetPanel = picker;
  controller->_speedPanel = speed;
}
