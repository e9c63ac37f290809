/*
 * Builds a set-up panel from a list of number ranges and a list of options, and keeps what the
 * player picks in MyPlayerDataSaver. Show loads the stored values into the controls, each change
 * by the player writes them back, and Value reads the current choice by its key. The first range
 * is the stake, which alone is fitted to the bankroll. getMoney is needed as soon as the panel is
 * shown, and getPrice from the second time on.
 */
#include "games/seats/shared/SetupPanel.h"

#include "app/RunningTable.h"
#include "app/panels/DialogManager.h"
#include "app/show/Animation.h"
#include "app/sound/SoundManager.h"
#include "values/AudioName.h"
#include "values/GameSetting.h"
#include "values/MessengerDefine.h"
#include "values/MyPlayerDataSaver.h"

namespace seats {

static constexpr Vec2 kPlace{0, 0}, kRow{1120, 84};
static constexpr float kWidth = 1180, kPitch = 92, kHeading = 114, kButton = 140;
static constexpr int kStakes = 200;  // that the bankroll should hold

SetupPanel* SetupPanel::Make(Object* parent, const std::string& heading, std::vector<Range> ranges,
                             std::vector<Option> options) {
  Object* root = Build::Group(parent, kPlace, "set-up");
  auto* panel = root->Add<SetupPanel>();
  // Must come before Layout, which builds its rows from _options.
  panel->_options = std::move(options);
  panel->Layout(root, heading, ranges);
  return panel;
}

void SetupPanel::Layout(Object* root, const std::string& heading, const std::vector<Range>& ranges) {
  const float rows = static_cast<float>(ranges.size() + _options.size());
  // Two ranges and one option make a height of 114 + 3 * 92 + 140 = 530.
  const Vec2 size{kWidth, kHeading + rows * kPitch + kButton};
  _mask = Build::Mask(root, [this] { Dismiss(); });
  _panel = Build::Panel(root, heading, size, [this] { Dismiss(); });
  // Found as the panel's last child, so it has to be fetched before the rows are added.
  _close = _panel->Child(_panel->ChildCount() - 1)->Get<Button>();
  float y = size.y / 2 - kHeading - kPitch / 2;
  const auto row = [&](const std::string& name) {
    Object* made = Build::Row(_panel, name, {0, y}, kRow);
    y -= kPitch;
    return made;
  };
  for (const Range& range : ranges) LayoutRange(row(range.name), range);
  for (const Option& option : _options) LayoutOption(row(option.name), option);
  const Vec2 place{0, kButton / 2 - size.y / 2}, button{380, 108};
  // START and OK share one place; Show activates just one of them.
  _start = Build::Push(_panel, "START", place, button, [this] { onStart(); });
  _ok = Build::Push(_panel, "OK", place, button, [this] { OnClickOK(); });
  root->SetActive(false);
  Listen(MessengerDefine::OnChangeBankroll, [this] { FollowBankroll(); });
}

void SetupPanel::LayoutRange(Object* row, const Range& range) {
  // The callback keeps the index and not a reference, because _rows can move its entries as it
  // grows.
  const size_t index = _rows.size();
  Slider* slider = Build::Slide(row, {92, 0}, 340, 0, 1, [this, index](float) {
    SoundManager::GetInstance()->PlaySoundEffect(AudioName::CHIP_MOVE);
    Write(_rows[index]);
    KeepData();
  });
  slider->SetWhole(true);
  const auto step = [slider](float by) { return [slider, by] { slider->Set(slider->Value() + by); }; };
  Build::IconButton(row, "icons/minus", {-160, 0}, step(-1), 76);
  Build::IconButton(row, "icons/plus", {350, 0}, step(1), 76);
  Label* text = Build::Text(row, "", {474, 0}, 38, kGold);
  text->SetHeavy(true);
  text->SetShrinks(true);
  text->Owner()->SetSize({150, 60});
  _rows.push_back({range, slider, text});
}

void SetupPanel::LayoutOption(Object* row, const Option& option) {
  const size_t index = _chosen.size();
  const auto changed = [this, index](int value) {
    _chosen[index] = value;
    KeepData();
  };
  _chosen.push_back(0);
  if (option.choices.empty()) {
    Toggle* toggle = Build::Switch(row, {470, 0}, true, [changed](bool on) { changed(on); });
    // Switches and choices both end up as a function that takes a number, so Init can set either
    // without knowing which it is.
    _showOption.push_back([toggle](int value) { toggle->SetSilently(value); });
  } else {
    _showOption.push_back(Build::Choice(row, option.choices, 0, {110, 0}, {860, 72}, changed).choose);
  }
}

int SetupPanel::ValueOf(const Row& row) {
  const Range& range = row.range;
  const int value = static_cast<int>(row.slider->Value());
  // The top of the slider can stand for a special value. With max 10 and end 99, position 10 means
  // 99. Stored lets 99 through, and SetRange puts it back at position 10.
  return range.end && value == range.max ? range.end : value;
}

void SetupPanel::Write(const Row& row) {
  const int value = ValueOf(row);
  row.text->SetText(row.range.text ? row.range.text(value) : std::to_string(value));
}

int SetupPanel::Stored(const Range& range) {
  const int value = MyPlayerDataSaver::GetInt(range.key, range.byDefault);
  if (range.end && value == range.end) return value;
  const int nearest = std::clamp(value, range.min, range.max);
  // For a range of 1 to 10, a stored 25 becomes `unknown` if the range has one, and otherwise 10.
  return range.unknown && value != nearest ? range.unknown : nearest;
}

int SetupPanel::Stored(const Option& option) {
  if (option.choices.empty()) return MyPlayerDataSaver::GetBool(option.key, true);
  const int value = MyPlayerDataSaver::GetInt(option.key, 0);
  // An index that doesn't fit the list falls back to the first choice.
  return value > 0 && value < std::ssize(option.choices) ? value : 0;
}

int64_t SetupPanel::StoredStake() const {
  const Range& range = _rows.front().range;
  return MyPlayerDataSaver::GetLong(range.key, range.byDefault);
}

// The bankroll should hold two hundred of the stake: one that's too high gives way to the highest of which it holds a
// little more. A free one needs to be covered only once, after the first hand.
void SetupPanel::SetStake(const Row& row, int64_t wanted) {
  const Range& range = row.range;
  // Limited while still 64 bits wide, so the cast to int can't cut off a large stored stake.
  wanted = std::clamp<int64_t>(wanted, range.min, range.max);
  int stake = static_cast<int>(wanted);
  if (_money < Decimal(stake) * (range.isFree && _wasShown ? 1 : kStakes)) {
    // With 10000 and a wanted stake of 100, the quotient is exactly 50, so the stake becomes 49.
    // With 10100 it's 50.5, and 50 remains.
    const Decimal fitting = (_money / kStakes).Truncate();
    stake = (fitting * kStakes == _money ? fitting - 1 : fitting).ToInt();
  }
  // At first the offer comes early, and later only to whoever can't go on as before.
  _isShort = _wasShown ? _money < getPrice(static_cast<int>(wanted)) : stake < range.min;
  const int max = range.isFree ? range.max : std::clamp((_money / kStakes).ToInt(), range.min, range.max);
  SetRange(row, max, stake);
}

void SetupPanel::SetRange(const Row& row, int max, int value) {
  row.slider->SetRange(static_cast<float>(row.range.min), static_cast<float>(max));
  row.slider->SetSilently(static_cast<float>(std::clamp(value, row.range.min, max)));
  // The slider was set silently, so its text has to be written here.
  Write(row);
}

void SetupPanel::Init() {
  SetStake(_rows.front(), StoredStake());
  for (size_t i = 1; i < _rows.size(); ++i) SetRange(_rows[i], _rows[i].range.max, Stored(_rows[i].range));
  for (size_t i = 0; i < _options.size(); ++i) _showOption[i](_chosen[i] = Stored(_options[i]));
  // Set last, because SetStake above treats the first showing differently.
  _wasShown = true;
}

void SetupPanel::FollowBankroll() {
  // During a round the bankroll moves with the bets, and the stake must not follow that.
  if (!IsShown() || RunningTable::IsRoundRunning()) return;
  _money = getMoney();
  const Row& stake = _rows.front();
  // A free one that was lowered at first isn't raised again unasked.
  SetStake(stake, stake.range.isFree ? ValueOf(stake) : StoredStake());
}

void SetupPanel::Show() {
  const bool isPlaying = RunningTable::IsRoundRunning();
  // Read before Init, which fits the stake to it.
  _money = getMoney();
  Init();
  _start->Owner()->SetActive(!isPlaying);
  _ok->Owner()->SetActive(isPlaying);
  _close->Owner()->SetActive(isPlaying);
  _mask->SetActive(isPlaying);  // the hand waits; between hands the table can be left
  // Taken after Init, so that OnClickOK compares with what the panel opened on and not with the
  // choices of an earlier showing.
  _before = Choices();
  Utility::AnimShow(Owner());
  if (!isPlaying && _isShort) OfferMoney();
}

void SetupPanel::Dismiss() {
  KeepData();
  MyPlayerDataSaver::Save();
  if (IsShown()) Utility::AnimHide(Owner());
}

std::vector<int> SetupPanel::Choices() const {
  std::vector<int> choices = _chosen;
  for (const Row& row : _rows) choices.push_back(ValueOf(row));
  return choices;
}

void SetupPanel::OnClickOK() {
  if (Choices() != _before)
    DialogManager::Show("Your change will take effect with the next hand.", GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG);
  Dismiss();
}

void SetupPanel::OfferMoney() {
  DialogManager::Show(
      "Not enough money. Watch an ad to get some?", GameSetting::DEFAULT_TIME_AUTO_HIDE_DIALOG,
      [] { Events::Send(MessengerDefine::WatchAdsReceiveMoney); }, true);
}

void SetupPanel::KeepData() const {
  for (const Row& row : _rows) {
    const int value = ValueOf(row);
    // The stake is written as a long, as StoredStake reads it. Other values are written only when
    // they differ from what Stored makes of the saved one, so a saved 25 that reads as 10 stays
    // until the player picks something else.
    if (&row == &_rows.front())
      MyPlayerDataSaver::SetLong(row.range.key, value);
    else if (value != Stored(row.range))
      MyPlayerDataSaver::SetInt(row.range.key, value);
  }
  for (size_t i = 0; i < _options.size(); ++i) {
    if (_chosen[i] == Stored(_options[i])) continue;
    if (_options[i].choices.empty())
      MyPlayerDataSaver::SetBool(_options[i].key, _chosen[i]);
    else
      MyPlayerDataSaver::SetInt(_options[i].key, _chosen[i]);
  }
}

int SetupPanel::Value(const std::string& key) const {
  for (const Row& row : _rows) {
    if (row.range.key == key) return ValueOf(row);
  }
  for (size_t i = 0; i < _options.size(); ++i) {
    // A switch gives 0 or 1 and a choice its index. A key that nobody has gives 0 too, so it looks
    // like a switch that is off.
    if (_options[i].key == key) return _chosen[i];
  }
  return 0;
}

}  // namespace seats
