#include "table/scene/TableFrame.h"

#include "app/panels/GameRuleIsolate.h"
#include "app/panels/MoreGameGuidePanel.h"
#include "app/panels/TopBarController.h"
#include "engine/scene/Tween.h"
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "stats/chooser/ChangeGamePanelController.h"
#include "stats/edition/ChangeGamePanelIsolate.h"
#include "stats/panel/StatPanelController.h"
#include "table/cards/HandRankItem.h"
#include "table/chips/SicboChipBetPanel.h"
#include "table/panels/BaseMiscController.h"
#include "table/panels/BaseTrailController.h"
#include "table/panels/GameResultPanel.h"
#include "table/panels/KavariJackpotController.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/BaseGameScene.h"
#include "table/scene/BettingSteps.h"
#include "table/settings/BaseSettingPanel.h"
#include "table/settings/SpeedPanelController.h"

namespace {
constexpr Color kMotto = Color::Hex(0xe9c46a, 120);
constexpr float kCrest = 54, kCrestFits = 40;  // above a motto of that size
constexpr Vec2 kMessage{0, 20}, kMessageBelowBoard{0, -84};
constexpr Vec2 kHandRise{0, -40};  // a hand's name comes from below

// A print on the cloth that makes room: for cards while a round is played, or for a message that lies upon it.
class Yielding : public Component {
 public:
  explicit Yielding(std::function<bool()> isCovered) : _isCovered(std::move(isCovered)) {}
  void Update() override {
    const bool isAway = _isCovered();
    if (std::exchange(_isAway, isAway) != isAway) Tween::Fade(Owner(), isAway ? 0 : 1, isAway ? 0.2f : 0.5f);
  }

 private:
  std::function<bool()> _isCovered;
  bool _isAway = false;
};

HandRankItem* HandName(Object* parent, Vec2 place, float edge) {
  const Vec2 at = place + AtEdge::Shift({0, edge});
  return HandRankItem::Make(parent, at + kHandRise, at);
}

Vec2 MessagePlace(bool hasBoard) {
  return hasBoard ? kMessageBelowBoard : kMessage;
}
Vec2 DealerHandPlace(bool hasBoard) {
  return hasBoard ? Cloth::kDealerHandBesideBoard : Cloth::kDealerHand;
}
}  // namespace

TableFrame::TableFrame(Object* scene, const Style& style) {
  cloth = Build::Group(scene, {}, "cloth");
  panels = Build::Group(scene, {}, "panels");
  Object* shine = Build::Group(scene, {}, "shine");
  cards = Build::Group(scene, {}, "cards");
  chips = Build::Group(scene, {}, "chips");
  sums = Build::Group(scene, {}, "sums");
  messages = Build::Group(scene, {}, "messages");
  controls = Build::Group(scene, {}, "controls");

  const Vec2 message = style.message.value_or(MessagePlace(style.hasBoard));
  Build::Picture(cloth, "table/felt-" + style.felt, {})->SetCoversScreen(true);
  if (!style.isFull) Build::Picture(cloth, "table/rosette", kMessage);
  // With the middle to itself it's larger.
  const float grown = style.mottoPlace || style.message || style.hasBoard ? 1 : 1.25f;
  motto = Build::Heading(cloth, style.motto, style.mottoPlace.value_or(message), style.mottoSize * grown);
  motto->SetColor(kMotto);
  motto->SetSpacing(9);
  const bool isBelowRail = motto->Owner()->Position().y < 340;
  if (!style.motto.empty() && style.mottoSize >= kCrestFits && isBelowRail) {
    Build::Picture(motto->Owner(), "table/crest", {0, kCrest * grown})->Owner()->SetScale(grown);
  }

  _topBar = TopBarController::Make(panels);
  money = UserMoneyPanel::MakeBankroll(panels);
  bet = UserMoneyPanel::MakeBet(panels);
  speed = SpeedPanelController::Make(panels, [] { BaseGameScene::Instance()->OnSpeedPanelValueChanged(); });
  light = BaseTrailController::Make(chips);
  sums->SetLayer(Layer::Trail);  // above the light

  plate = MessagePlate::Make(messages, message, shine);
  says = BaseMiscController::Make(plate);
  result = GameResultPanel::Make(plate);
  // Beside cards in the middle it stays with them.
  const Vec2 own = style.ownHand.value_or(Cloth::kOwnHand);
  ownHand = HandName(messages, own, own.y <= Cloth::kOwnHand.y ? -1 : 0);
  dealerHand = HandName(messages, style.dealerHand.value_or(DealerHandPlace(style.hasBoard)), 1);
  if (style.hasBoard && !style.dealerHand) dealerHand->KeepRightOf(Cloth::kDealerHandBesideBoard.x - 130);

  if (style.picker == Picker::Bets) picker = ChipBetPanelController::Make<ChipBetPanelController>(controls);
  if (style.picker == Picker::Keeps) picker = ChipBetPanelController::Make<SicboChipBetPanel>(controls);
  if (picker) picker->Dissmiss();  // until the table takes bets
  buttons = controls->AddChild("buttons")->Add<ButtonSets>();
  steps = scene->Add<BettingSteps>();
  steps->buttons = buttons;
  steps->trail = light;
  motto->Owner()->Add<Yielding>([print = motto->Owner(), plate = plate, steps = steps, hides = style.hidesMotto] {
    constexpr float kNear = 100;  // both move with the variant
    const float apart = std::abs(plate->Owner()->Position().y - print->Position().y);
    return (hides && (RunningTable::IsRoundRunning() || steps->IsLastRoundShown() || steps->IsRepeating())) ||
           (plate->Shown() && apart < kNear);
  });
}

BaseChipController* TableFrame::Chips() {
  return chipView ? chipView : MakeChips<BaseChipController>();
}

ChipSpot* TableFrame::AddSpot(const SpotStyle& style) {
  return AddSpot(style, style.isLine ? ChipSpot::SideBet : ChipSpot::Main);
}

ChipSpot* TableFrame::AddSpot(const SpotStyle& style, ChipSpot::Kind kind) {
  return Chips()->AddSpot(SpotView::Make(cloth, sums, style), kind);
}

static Object* PrintCard(Object* parent, const Place& place) {
  Object* card = Build::Picture(parent, "table/card-place", place.at)->Owner();
  card->SetScale(place.scale);
  return card;
}

Object* TableFrame::AddCardPlaces(const std::vector<Place>& places) {
  Object* group = Build::Group(cloth);
  for (const Place& place : places) PrintCard(group, place);
  return group;
}

Object* TableFrame::AddCardPlacesBetweenRounds(const std::vector<Place>& places) {
  Object* group = AddCardPlaces(places);
  group->Add<Yielding>(RunningTable::IsRoundRunning);
  return group;
}

Object* TableFrame::AddCardPlace(const Place& place) {
  return PrintCard(cloth, place);
}

void TableFrame::AddIcon(const std::string& icon, std::function<void()> action) {
  _topBar->AddIcon(icon, std::move(action));
}

KavariJackpotController* TableFrame::AddJackpot(GameType game) {
  auto* made = KavariJackpotController::Make(panels, Chips(), game);
  jackpot = made;
  return made;
}

void TableFrame::SetBoard(bool hasBoard, float besideBoard) {
  for (Object* object : {plate->Owner(), motto->Owner()}) object->SetPosition(MessagePlace(hasBoard));
  Vec2 at = DealerHandPlace(hasBoard) + AtEdge::Shift({0, 1});
  if (hasBoard) at.x = besideBoard;
  dealerHand->SetPlace(at + kHandRise, at);
}

void TableFrame::Connect(BaseGameScene* controller, BaseGameServer* server, BaseSettingPanel* settings) {
  controller->SetController(server, Chips(), jackpot);
  controller->_settings = settings;
  controller->_userMoneyPanel = money;
  controller->_currentBetMoneyPanel = bet;
  controller->_chipBetPanel = picker;
  controller->_speedPanel = speed;
  controller->_misController = says;
  controller->_gameResultPanel = result;
  controller->_userHandRankItem = ownHand;
  controller->_dealerHandRankItem = dealerHand;
  controller->_trail = light;
  controller->_buttons = buttons;
  controller->_steps = steps;
  steps->scene = controller;
  if (settings) {
    AddIcon("settings", [settings] { settings->Show(); });
    settings->onOption = [steps = steps] { steps->PriceRebet(); };
  }
  if (!Utility::IsAllInOneApp()) {
    AddIcon("rules", [] { GameRuleIsolate::GetInstance()->ShowRule(); });
    AddIcon("more-games", ChangeGamePanelIsolate::Show);
  } else {
    AddIcon("rules", StatPanelController::ShowPanel);
    MoreGameGuidePanel::MoreGamesButton = _topBar->AddIcon("more-games", ChangeGamePanelController::Show)->Owner();
  }
}
