// Reads a pay table as a player does: which rows carry a mark, and which are in view.
#pragma once

#include "table/chips/ChipTable.h"
#include "table/panels/PayoutPanelController.h"
#include "table/panels/PayoutTableItem.h"

class PayPanelTest : public ChipTable {
 protected:
  // The rows with a mark, with + or - for won and lost.
  static std::string Marks() {
    std::string marks;
    World::Scene()->ForEach<PayoutTableItem>([&](const PayoutTableItem* item) {
      const Image* mark = item->Owner()->Child(0)->Get<Image>();
      if (!mark->Owner()->ActiveSelf()) return;
      marks += (mark->GetColor() == kGreen ? "+" : "-") + item->Owner()->name + " ";
    });
    return marks;
  }
  static std::string NameOf(const PayoutTableItem* item) { return item ? item->Owner()->name : "none"; }
  // Whether the row lies wholly within the list's window.
  static bool IsInView(const PayoutTableItem* item) {
    const Object* window = World::Scene()->Find("list");
    const float half = PayoutTableItem::kHeight / 2 - 1, y = item->Owner()->WorldPosition().y;
    const float middle = window->WorldPosition().y, room = window->Size().y / 2;
    return y + half <= middle + room && y - half >= middle - room;
  }
};
