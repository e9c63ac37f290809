#include "services/PasswordHash.h"

#include <crypt.h>

#include <memory>

// `setting` is a salt, or a hash that begins with one.
static std::string Hash(const std::string& password, const std::string& setting) {
  const auto data = std::make_unique<crypt_data>();
  const char* hash = crypt_rn(password.c_str(), setting.c_str(), data.get(), sizeof(crypt_data));
  return hash ? hash : "";
}

std::string PasswordHash::Of(const std::string& password) {
  char salt[CRYPT_GENSALT_OUTPUT_SIZE];
  // The system's strongest method, with random bytes of its own.
  return crypt_gensalt_rn(nullptr, 0, nullptr, 0, salt, sizeof salt) ? Hash(password, salt) : "";
}

bool PasswordHash::Matches(const std::string& password, const std::string& hash) {
  return !hash.empty() && Hash(password, hash) == hash;
}
