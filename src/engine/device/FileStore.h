// The player's preference store: one text file, read when the store opens and written by Flush.
// A damaged file is kept aside, and the game goes on with every entry of it that is sound.
#pragma once

#include <filesystem>

#include "engine/base/MemoryStore.h"

class FileStore : public MemoryStore {
 public:
  explicit FileStore(std::filesystem::path file);

  bool Flush() override;

 private:
  // Takes every sound entry; false when the text is damaged.
  bool Read(const std::string& text);

  const std::filesystem::path _file;
  std::string _written;     // what the file holds
  bool _isWritable = true;  // false while a damaged file could not be kept aside
};
