// The Ban Luck table: six seats at the sides, the bank's hand over its tray of chips in the middle.
#pragma once

class Object;

namespace ban_luck {

void LayoutBanLuck(Object* scene);

}  // namespace ban_luck
