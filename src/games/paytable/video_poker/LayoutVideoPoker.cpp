// Builds the machine of Video Poker.
#include "engine/view/AtEdge.h"
#include "engine/view/Build.h"
#include "games/paytable/video_poker/VideoPokerCardHand.h"
#include "games/paytable/video_poker/VideoPokerClient.h"
#include "games/paytable/video_poker/VideoPokerPayTable.h"
#include "games/paytable/video_poker/VideoPokerRebuyPanel.h"
#include "games/paytable/video_poker/VideoPokerStats.h"
#include "table/panels/MoneyPill.h"
#include "table/panels/UserMoneyPanel.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace paytable {

namespace {

// A figure below its caption.
UserMoneyPanel* Display(Object* parent, const std::string& caption, Vec2 place, Color color) {
  constexpr Vec2 kSize{268, 130};
  Object* plate = Build::Plate(parent, place, kSize)->Owner();
  plate->name = caption;
  plate->Add<AtEdge>(Vec2{place.x < 0 ? -1.0f : 1.0f, 0});
  Label* figure = Build::Text(plate, "0", {0, -18}, 62, color);
  figure->SetHeavy(true);
  figure->SetShrinks(true);
  figure->Owner()->SetSize({kSize.x - 28, 70});
  Build::Heading(plate, caption, {0, 36}, 30);
  return plate->Add<UserMoneyPanel>(figure);
}

// The keys stand side by side, each for good.
ButtonPlace Key(int number) {
  return {{-805 + 322 * static_cast<float>(number), -458}, {262, 112}, true};
}

}  // namespace

static void LayoutVideoPoker(Object* scene) {
  TableFrame frame(scene, {.felt = "blue", .isFull = true, .picker = TableFrame::Picker::None});
  auto* table = scene->Add<VideoPokerClient>();
  table->_server = scene->Add<VideoPokerServer>();
  table->_server->_view = table;
  table->_server->_isAllInOne = Utility::IsAllInOneApp();

  table->_payTable = VideoPokerPayTable::Make(frame.messages);
  for (int i = 0; i < VideoPokerClient::kMostHands; ++i) {
    const auto touched = [=](int card) { table->OnClickCard(card); };
    table->_hands.push_back(VideoPokerCardHand::Make(frame.cards, i == 0 ? touched : std::function<void(int)>()));
  }
  // What the player is told stands between the pays and the cards, and covers neither.
  constexpr Vec2 kMessage{0, -20};
  table->_hands[0]->SetStyle({{0, -215, 1.25f}, 256, kMessage, 0.75f});
  table->_message = Build::Text(frame.panels, "", kMessage, 38);
  table->_message->SetHeavy(true);
  table->_userCreditPanel = Display(frame.panels, "CREDITS", {-802, -110}, kCream);
  table->_winPanel = Display(frame.panels, "WIN", {802, -110}, kGold);
  table->_winPanel->Dismiss();
  table->_rebuyPanel = VideoPokerRebuyPanel::Make(
      [=](const Decimal& price, const Decimal& count) { table->OnClickFinishRebuy(price, count); });

  ButtonSets* buttons = frame.buttons;
  table->_drawButton = buttons->AddButton("DRAW", Key(0), "green", [=] { table->OnClickStartGame(); });
  table->_seePaysButton = buttons->AddButton("SEE PAYS", Key(1), "grey", [=] { table->OnClickSeePay(); });
  table->_handButton = buttons->AddButton("HAND", Key(2), "blue", [=] { table->OnClickBetHandCount(); });
  table->_betOneButton = buttons->AddButton("BET ONE", Key(3), "blue", [=] { table->OnClickBetCreditCount(); });
  table->_betMaxButton = buttons->AddButton("BET MAX", Key(4), "blue", [=] { table->OnClickBetMax(); });
  table->_dealButton = buttons->AddButton("DEAL", Key(5), "gold", [=] { table->OnDealClick(); });
  table->_reBuyButton =
      buttons->AddButton("REBUY", {{-802, -250}, {262, 100}}, "grey", [=] { table->OnClickShowRebuyButton(); });

  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
  frame.bet->SetCaption("PER HAND");
  if (!Utility::IsAllInOneApp()) {
    // All money is credits there. The panel shows itself with each new amount, so it goes where nothing is seen.
    Object* hidden = Build::Group(frame.panels);
    frame.money->Owner()->SetParent(hidden);
    hidden->SetActive(false);
  }
}

static const GameTable kTable("VideoPoker", LayoutVideoPoker, GameTable::Counts<VideoPokerStats>);

}  // namespace paytable
