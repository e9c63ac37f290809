// A preference store that keeps its values in memory only. The store on disk builds on it.
#pragma once

#include <map>
#include <string>
#include <variant>

#include "engine/base/PreferenceStore.h"

class MemoryStore : public PreferenceStore {
 public:
  using Value = std::variant<int, float, std::string>;

  void SetInt(const std::string& key, int value) override { _values[key] = value; }
  void SetFloat(const std::string& key, float value) override { _values[key] = value; }
  void SetString(const std::string& key, const std::string& value) override { _values[key] = value; }

  int GetInt(const std::string& key, int otherwise) const override { return Get(key, otherwise); }
  float GetFloat(const std::string& key, float otherwise) const override { return Get(key, otherwise); }
  std::string GetString(const std::string& key, const std::string& otherwise) const override {
    return Get(key, otherwise);
  }

  bool Has(const std::string& key) const override { return _values.contains(key); }
  void Remove(const std::string& key) override { _values.erase(key); }
  bool Flush() override { return true; }

 protected:
  std::map<std::string, Value> _values;

 private:
  template <class T>
  T Get(const std::string& key, const T& otherwise) const {
    const auto found = _values.find(key);
    const T* value = found == _values.end() ? nullptr : std::get_if<T>(&found->second);
    return value ? *value : otherwise;
  }
};
