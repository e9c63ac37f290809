// The device's key-value store: a map from a text to one whole number, one real number or one text.
// It lives in memory until it is flushed; a flush either takes place whole or not at all. From then on the end of the
// process costs nothing; a loss of power may cost what was flushed within the last second.
#pragma once

#include <functional>
#include <string>
#include <vector>

class PreferenceStore {
 public:
  virtual ~PreferenceStore() = default;

  virtual void SetInt(const std::string& key, int value) = 0;
  virtual void SetFloat(const std::string& key, float value) = 0;
  virtual void SetString(const std::string& key, const std::string& value) = 0;

  // A missing key, or one that holds another kind of value, reads as `otherwise`.
  virtual int GetInt(const std::string& key, int otherwise) const = 0;
  virtual float GetFloat(const std::string& key, float otherwise) const = 0;
  virtual std::string GetString(const std::string& key, const std::string& otherwise) const = 0;

  virtual bool Has(const std::string& key) const = 0;
  virtual void Remove(const std::string& key) = 0;
  // False when the device did not take it; the values stay in memory.
  virtual bool Flush() = 0;
  // The same, and waits until no loss of power can take it.
  virtual bool Secure() { return Flush(); }

  // For a moment without a round: when the values couldn't be read at the start and are there by now, they take the
  // place of all that was stored since.
  virtual void Retry() {}
  // Called then: what was taken from the store before is to be taken anew.
  static inline std::vector<std::function<void()>> wasRead;

  // The store that the game uses: one in memory until Application opens the player's.
  static PreferenceStore& Current();
  // Takes `store` as the current one; null goes back to a new one in memory.
  static void Use(PreferenceStore* store);
};
