// One figure of a statistics record: a count or an amount that lives in memory and under its own key in the preference
// store. It enrols with the record that it's a member of, which then loads, saves and resets it.
#pragma once

#include "engine/base/Clamped.h"
#include "engine/base/Decimal.h"

class BaseStatReporter;

// When a change reaches the store: by itself at once, with the next save of its record, or by saving the whole record.
enum class StatWrite { AtOnce, OnSave, WithRecord };
// Whether the player's reset of the statistics clears it.
enum class StatReset { Cleared, Kept };

class StatField {
 public:
  StatField(BaseStatReporter* record, const char* suffix, StatWrite write, StatReset reset);
  virtual ~StatField() = default;
  StatField(const StatField&) = delete;
  StatField& operator=(const StatField&) = delete;

  virtual void Load() = 0;
  virtual void Store() const = 0;
  virtual void Clear() = 0;
  bool SurvivesReset() const { return _reset == StatReset::Kept; }

 protected:
  std::string Key() const;
  // Brings a changed value to the store as this figure asks for.
  void Changed() const;

 private:
  BaseStatReporter* _record;
  const char* _suffix;
  StatWrite _write;
  StatReset _reset;
};

template <class T>
class StatValue final : public StatField {
 public:
  explicit StatValue(BaseStatReporter* record, const char* suffix, StatWrite write = StatWrite::AtOnce,
                     StatReset reset = StatReset::Cleared)
      : StatField(record, suffix, write, reset) {}

  operator const T&() const { return _value; }
  const T& Get() const { return _value; }

  void Set(const T& value) {
    _value = value;
    Changed();
  }
  // A count at its limit stays there.
  void Add(const T& more = 1) {
    if constexpr (std::integral<T>) {
      Set(AddClamped(_value, more));
    } else {
      Set(_value + more);
    }
  }
  void KeepLarger(const T& other) {
    if (_value < other) Set(other);
  }
  void KeepSmaller(const T& other) {
    if (other < _value) Set(other);
  }

  void Load() override;
  void Store() const override;
  void Clear() override { _value = 0; }

 private:
  T _value = 0;
};

template <>
void StatValue<int>::Load();
template <>
void StatValue<int>::Store() const;
template <>
void StatValue<Decimal>::Load();
template <>
void StatValue<Decimal>::Store() const;

using StatCount = StatValue<int>;
using StatAmount = StatValue<Decimal>;
