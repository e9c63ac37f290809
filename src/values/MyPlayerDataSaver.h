// Reads and writes the player's saved data, with the encodings that it has always had. Reading writes nothing.
#pragma once

#include <string>

#include "engine/base/Decimal.h"

class MyPlayerDataSaver {
 public:
  // Whether something waits to be saved. SetBool leaves it as it is: what must last calls Save.
  static inline bool DidChange = false;

  static void SetString(const std::string& key, const std::string& value);
  static void SetInt(const std::string& key, int value);
  static void SetFloat(const std::string& key, float value);
  static void SetBool(const std::string& key, bool value);
  // Stored as text.
  static void SetLong(const std::string& key, int64_t value);
  static void SetDecimal(const std::string& key, const Decimal& value);

  // The default stands in for a missing key, another kind of value and a text that can't be read.
  static std::string GetString(const std::string& key, const std::string& defaultValue);
  static int GetInt(const std::string& key, int defaultValue);
  // The same for one that isn't from `least` to `most`.
  static int GetInt(const std::string& key, int defaultValue, int least, int most);
  static float GetFloat(const std::string& key, float defaultValue);
  static bool GetBool(const std::string& key, bool defaultValue);
  static int64_t GetLong(const std::string& key, int64_t defaultValue);
  // Never below 0, where it starts.
  static int64_t GetCount(const std::string& key);
  // Limited to what the player may own, so that sums stay within the type.
  static Decimal GetDecimal(const std::string& key, const Decimal& defaultValue);
  // The same for money that can't be below 0: then it's the default.
  static Decimal GetAmount(const std::string& key, const Decimal& defaultValue);

  // Writes everything to the device. When that fails, DidChange stays set, so that it's tried again.
  static void Save();
  // The same, and waits for the device: for what was paid for. False when it isn't kept.
  static bool Secure();
};
