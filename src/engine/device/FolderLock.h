// Keeps a data folder for one running game: two would write over each other's files. The system itself lets go of it
// when the process ends, however that comes.
#pragma once

#include <filesystem>

class FolderLock {
 public:
  FolderLock() = default;
  ~FolderLock();
  FolderLock(const FolderLock&) = delete;
  FolderLock& operator=(const FolderLock&) = delete;

  // False when another one has it. One that is just closing gets a moment to write its last changes. A folder that
  // can't be locked at all is free for everybody.
  bool Take(const std::filesystem::path& folder);

 private:
  int _file = -1;
};
