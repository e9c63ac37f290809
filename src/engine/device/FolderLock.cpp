#include "engine/device/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>

FolderLock::~FolderLock() {
  if (_file >= 0) close(_file);
}

bool FolderLock::Take(const std::filesystem::path& folder) {
  std::error_code error;
  std::filesystem::create_directories(folder, error);
  _file = open((folder / "lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
  constexpr int kTries = 40;
  for (int i = 0; i < kTries; ++i) {
    if (_file < 0 || flock(_file, LOCK_EX | LOCK_NB) == 0 || errno != EWOULDBLOCK) return true;
    usleep(25'000);
  }
  return false;
}
