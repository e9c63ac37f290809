// Passwords as they may be stored: salted and hashed, so that equal ones differ and none can be read back. Hashing
// takes a tenth of a second by intention, so a worker does it.
#pragma once

#include <string>

#include "engine/scene/Task.h"

namespace PasswordHash {

// `*hash` stays empty when the device has no memory for it. It must last as long as the task.
Task Of(std::string password, std::string* hash);
Task Matches(std::string password, std::string hash, bool* isRight);

}  // namespace PasswordHash
