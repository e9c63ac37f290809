/*
 * Passes the player's data to the current PreferenceStore and back. Whole numbers of 64 bits and
 * decimals are kept as text, booleans as 1 or 0. Text, int and float setters raise DidChange, as
 * do those that go through SetString; Save and Secure clear it once the store reports success.
 * Readers check what they find before they hand it out.
 */
#include "values/MyPlayerDataSaver.h"

#include <charconv>

#include "engine/base/PreferenceStore.h"
#include "values/GameSetting.h"

// Asks for the current store at each call and keeps no reference between calls.
static PreferenceStore& Store() {
  return PreferenceStore::Current();
}

void MyPlayerDataSaver::SetString(const std::string& key, const std::string& value) {
  DidChange = true;
  Store().SetString(key, value);
}

void MyPlayerDataSaver::SetInt(const std::string& key, int value) {
  DidChange = true;
  Store().SetInt(key, value);
}

void MyPlayerDataSaver::SetFloat(const std::string& key, float value) {
  DidChange = true;
  Store().SetFloat(key, value);
}

void MyPlayerDataSaver::SetBool(const std::string& key, bool value) {
  Store().SetInt(key, value ? 1 : 0);
}

void MyPlayerDataSaver::SetLong(const std::string& key, int64_t value) {
  SetString(key, std::to_string(value));
}

void MyPlayerDataSaver::SetDecimal(const std::string& key, const Decimal& value) {
  SetString(key, value.ToText());
}

std::string MyPlayerDataSaver::GetString(const std::string& key, const std::string& defaultValue) {
  return Store().GetString(key, defaultValue);
}

int MyPlayerDataSaver::GetInt(const std::string& key, int defaultValue) {
  return Store().GetInt(key, defaultValue);
}

int MyPlayerDataSaver::GetInt(const std::string& key, int defaultValue, int least, int most) {
  const int value = GetInt(key, defaultValue);
  // A value outside isn't moved to the nearest limit: with 1 to 7 and a default of 5, a stored 9
  // gives 5.
  return value >= least && value <= most ? value : defaultValue;
}

float MyPlayerDataSaver::GetFloat(const std::string& key, float defaultValue) {
  return Store().GetFloat(key, defaultValue);
}

bool MyPlayerDataSaver::GetBool(const std::string& key, bool defaultValue) {
  // Any stored number other than 1 reads as false.
  return Store().GetInt(key, defaultValue ? 1 : 0) == 1;
}

int64_t MyPlayerDataSaver::GetLong(const std::string& key, int64_t defaultValue) {
  const std::string text = Store().GetString(key, "");
  int64_t value = 0;
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  // The whole text must be a number that fits: "12x" or one beyond 64 bits gives the default.
  return error == std::errc() && end == text.data() + text.size() ? value : defaultValue;
}

int64_t MyPlayerDataSaver::GetCount(const std::string& key) {
  return std::max<int64_t>(GetLong(key, 0), 0);
}

Decimal MyPlayerDataSaver::GetDecimal(const std::string& key, const Decimal& defaultValue) {
  const Decimal value = Decimal::Parse(Store().GetString(key, "")).value_or(defaultValue);
  const bool isWithin = value <= GameSetting::MaxMoney && value >= -GameSetting::MaxMoney;
  // The default passes through the same limits as a stored value. Too large an amount becomes
  // MaxMoney, too large a debt its negative.
  return isWithin ? value : value > 0 ? GameSetting::MaxMoney : -GameSetting::MaxMoney;
}

Decimal MyPlayerDataSaver::GetAmount(const std::string& key, const Decimal& defaultValue) {
  const Decimal value = GetDecimal(key, defaultValue);
  // A stored -5 gives the default, not 0.
  return value < 0 ? defaultValue : value;
}

void MyPlayerDataSaver::Save() {
  // Changes count as saved only when Flush returns true.
  DidChange = !Store().Flush();
}

bool MyPlayerDataSaver::Secure() {
  DidChange = !Store().Secure();
  return !DidChange;
}
