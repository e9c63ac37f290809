// The player's preference store: one text file, read when the store opens and written by Flush.
// A damaged file is kept aside, and the game goes on with every entry of it that is sound. One that only can't be read
// now, on a locked phone for example, stays as it is: each Flush tries again, and writes nothing before it's read.
#pragma once

#include <filesystem>

#include "engine/base/MemoryStore.h"

class FileStore : public MemoryStore {
 public:
  explicit FileStore(std::filesystem::path file);

  bool Flush() override;

 private:
  // False when the file can't be read at this moment.
  bool Open();
  // Takes every sound entry; false when the text is damaged.
  bool Read(const std::string& text);

  const std::filesystem::path _file;
  std::string _written;  // what the file holds
  bool _isOpen = false;
  bool _isWritable = true;  // false while a damaged file could not be kept aside
};
