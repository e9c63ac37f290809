// A chip on the table. Chips are used again and again: one that is hidden is free for the next bet. Whoever moves or
// keeps a chip does so through a ChipRef, which reads as null as soon as the chip is free again or someone else has
// taken it. So an old list never touches a chip that lies elsewhere by now.
#pragma once

#include <string>
#include <vector>

#include "engine/base/Decimal.h"
#include "engine/view/Image.h"

class ChipItem : public Component {
 public:
  void OnAdd() override;
  void UpdateChip(const Decimal& money, const std::string& picture);
  const Decimal& GetMoney() const { return _money; }
  // The lowest one of a stack throws a shadow on the cloth.
  void ShowShadow(bool on) { _shadow->SetActive(on); }

 private:
  friend class ChipRef;
  Decimal _money;
  Image* _img = nullptr;
  Object* _shadow = nullptr;
  long _holder = 0;  // counts those who have taken it
};

class ChipRef {
 public:
  // Takes the chip: all earlier refs to it read as null from now on. Copies stay good together.
  explicit ChipRef(ChipItem* chip) : _chip(chip), _holder(++chip->_holder) {}

  ChipItem* Get() const { return _chip->_holder == _holder ? _chip : nullptr; }
  ChipItem* operator->() const { return Get(); }
  explicit operator bool() const { return Get() != nullptr; }
  bool operator==(const ChipRef&) const = default;
  // Hides the chip; it's free for the next bet.
  void Free() const;

 private:
  ChipItem* _chip;
  long _holder;
};

using ChipList = std::vector<ChipRef>;

// Takes all chips of a list that still belong to it.
ChipList Take(const ChipList& listChip);
void Free(const ChipList& listChip);
