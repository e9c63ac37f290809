// What the player chooses before a hand: the stake, how many sit at the table, the time of a turn, and what a game
// adds. It opens between hands; what is changed during one holds from the next.
//
//   auto* setup = SetupPanel::Make(parent, "TEXAS HOLD'EM", {{"Players", key, 2, 5, 5}, ...}, {{"Pot limit", key}});
//   setup->Value(key)
#pragma once

#include "engine/base/Decimal.h"
#include "engine/view/Build.h"

namespace seats {

class SetupPanel : public Component {
 public:
  struct Range {
    std::string name, key;
    int min, max, byDefault;
    // What is written for a value; none: the number.
    std::function<std::string(int)> text{};
    int end = 0;          // what the upper end of the range stands for, when that's not itself
    bool isFree = false;  // a stake that the player may choose higher than the bankroll suggests
    int unknown = 0;      // what a stored value that isn't in the range counts as; 0: the nearest one
  };
  struct Option {
    std::string name, key;
    std::vector<std::string> choices{};  // none: a switch, on at first
  };
  // The first range is the stake: the bankroll should hold two hundred of them.
  static SetupPanel* Make(Object* parent, const std::string& heading, std::vector<Range> ranges,
                          std::vector<Option> options = {});

  // START deals; during a hand there's OK instead.
  std::function<void()> onStart;
  // What the player has, with what lies on the table.
  std::function<Decimal()> getMoney;
  // What a hand with this stake takes before the first decision.
  std::function<Decimal(int stake)> getPrice;

  void Show();
  void Dismiss();
  bool IsShown() const { return Owner()->ActiveSelf(); }
  // "Not enough money", with an offer.
  void OfferMoney();

  int Value(const std::string& key) const;

 private:
  struct Row {
    Range range;
    Slider* slider;
    Label* text;
  };
  void Layout(Object* root, const std::string& heading, const std::vector<Range>& ranges);
  void LayoutRange(Object* row, const Range& range);
  void LayoutOption(Object* row, const Option& option);
  // Reads what is stored, and fits the stake to the bankroll.
  void Init();
  int64_t StoredStake() const;
  void SetStake(const Row& row, int64_t wanted);
  // The player may choose another bankroll while the panel is open.
  void FollowBankroll();
  static void SetRange(const Row& row, int max, int value);
  static int ValueOf(const Row& row);
  // What is stored, as the panel understands it.
  static int Stored(const Range& range);
  static int Stored(const Option& option);
  static void Write(const Row& row);
  // Whoever goes home without playing finds it as they left it. What means the same as before isn't written again.
  void KeepData() const;
  void OnClickOK();

  std::vector<Row> _rows;
  std::vector<Option> _options;
  std::vector<int> _chosen;  // by option
  std::vector<std::function<void(int)>> _showOption;
  bool _wasShown = false;
  bool _isShort = false;  // of money for the stored stake
  std::vector<int> Choices() const;

  Decimal _money;            // that the stake is measured by
  std::vector<int> _before;  // what was chosen when the panel opened
  Object *_panel = nullptr, *_mask = nullptr;
  Button *_start = nullptr, *_ok = nullptr, *_close = nullptr;
};

}  // namespace seats
