// What became of the four side bets that the deal decides: their stakes, of which one after the other becomes what it
// brought.
#pragma once

#include <array>

#include "app/show/BaseUiController.h"
#include "engine/base/Decimal.h"
#include "engine/view/Label.h"

namespace pai_gow {

class PaiGowSidebetPanel : public BaseUiController {
 public:
  static constexpr size_t kBets = 4;

  static PaiGowSidebetPanel* Make(Object* parent);

  // One row for each bet that was made.
  void Show(const std::array<const char*, kBets>& names, const std::array<Decimal, kBets>& stakes);
  void ShowResult(size_t bet, const Decimal& winMoney);
  void Dismiss(bool now);

 private:
  struct Row {
    Object* row;
    Label *name, *sum;  // the stake, then what it brought
  };
  std::array<Row, kBets> _rows;
};

}  // namespace pai_gow
