// Passwords as they may be stored: salted and hashed, so that equal ones differ and none can be read back.
#pragma once

#include <string>

namespace PasswordHash {

// Empty when the password can't be hashed: it's longer than 511 bytes.
std::string Of(const std::string& password);
bool Matches(const std::string& password, const std::string& hash);

}  // namespace PasswordHash
