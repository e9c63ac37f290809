// The Ban Luck table: six seats at the sides, the bank's hand over its tray of chips in the middle.
#include "app/show/AnimatedTextItem.h"
#include "games/blackjack/ban_luck/BanLuckCardController.h"
#include "games/blackjack/ban_luck/BanLuckChipController.h"
#include "games/blackjack/ban_luck/BanLuckComTurnTextAnimation.h"
#include "games/blackjack/ban_luck/BanLuckComputerSeat.h"
#include "games/blackjack/ban_luck/BanLuckSceneController.h"
#include "games/blackjack/ban_luck/BanLuckStats.h"
#include "games/blackjack/ban_luck/BanLuckWager.h"
#include "table/cards/HandRankItem.h"
#include "table/scene/ButtonSets.h"
#include "table/scene/GameTable.h"
#include "table/scene/TableFrame.h"
#include "table/settings/BaseSettingPanel.h"

namespace ban_luck {

static constexpr Vec2 kButton{262, 112}, kHandName{0, -100}, kCaption{0, 355};

static void LayoutBanLuck(Object* scene) {
  TableFrame frame(scene, {.felt = "red",
                           .motto = "CHINESE BLACKJACK",
                           .picker = TableFrame::Picker::None,
                           .mottoPlace = Vec2{0, 330},
                           .hidesMotto = true});
  auto* table = scene->Add<BanLuckSceneController>();
  table->_server = scene->Add<BanLuckServer>();
  table->_server->_view = table;

  Build::Picture(frame.cloth, "table/tray", BanLuckChipController::kTray);
  table->_chipController = frame.MakeChips<BanLuckChipController>();
  table->_cardController = BanLuckCardController::Make(frame.cards);
  for (int seat = 0; seat < GameSetting::BAN_LUCK_MAX_COM; ++seat)
    table->_seats.push_back(BanLuckComputerSeat::Make(frame.panels, seat, [=] { table->OnClickReveal(seat); }));

  Label* caption = Build::Text(frame.messages, "", kCaption, 36, kCream, Align::Center, 590);
  caption->SetHeavy(true);
  table->_caption = caption->Owner()->Add<AnimatedTextItem>();
  Label* waiting = Build::Text(frame.messages, "", kHandName, 34, kCream.WithAlpha(0.7f));
  table->_computerTextTurnAnim = waiting->Owner()->Add<BanLuckComTurnTextAnimation>("Players are playing");
  table->_computerTextTurnAnim->Dismiss();
  table->_wager = BanLuckWager::Make(frame.controls);

  ButtonSets* buttons = frame.buttons;
  // Over the tray on every screen, so it doesn't go down with the others.
  table->_ok = Build::Push(
      buttons->Owner(), "OK", {0, -130}, {340, 112}, [=] { table->OnClickOKSelectWager(); }, "green");
  buttons->Join(table->_ok);
  table->_revealAll =
      buttons->AddButton("REVEAL ALL", {{-805, -458}, kButton}, "gold", [=] { table->OnClickRevealAll(); });
  table->_hit = buttons->AddButton("HIT", {{-525, -458}, kButton}, "green", [=] { table->OnClickHit(); });
  table->_freeHand = buttons->AddButton("FREE HAND", {{805, -458}, kButton}, "grey", [=] { table->OnClickEscape(); });

  frame.Connect(table, table->_server, scene->Add<BaseSettingPanel>());
  table->_userHandRankItem = HandRankItem::Make(frame.messages, kHandName + Vec2{0, -40}, kHandName);
}

static const GameTable kTable("BanLuck", LayoutBanLuck, GameTable::Counts<BanLuckStats>);

}  // namespace ban_luck
