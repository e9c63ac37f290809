#include "table/chips/ChipItem.h"

#include "engine/view/Build.h"

void ChipItem::OnAdd() {
  _shadow = Build::Picture(Owner(), "chips/shadow", {})->Owner();
  _img = Build::Picture(Owner(), "chips/s1", {});
}

void ChipItem::UpdateChip(const Decimal& money, const std::string& picture) {
  _money = money;
  _img->SetPicture(picture);
}

void ChipRef::Free() const {
  ChipItem* chip = Get();
  if (!chip) return;
  ++chip->_holder;
  chip->Owner()->SetActive(false);
}

ChipList Take(const ChipList& listChip) {
  ChipList taken;
  for (const ChipRef& chip : listChip) {
    if (chip) taken.emplace_back(chip.Get());
  }
  return taken;
}

void Free(const ChipList& listChip) {
  for (const ChipRef& chip : listChip) chip.Free();
}
