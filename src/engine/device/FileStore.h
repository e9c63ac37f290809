// The player's preference store: one text file, read when the store opens.
// A Flush doesn't wait for the disk. It leaves the values in one of two files that take turns, where they survive the
// end of the process; a thread then writes the file itself, which survives a loss of power as well.
// A damaged file is kept aside, and the game goes on with every entry of it that is sound. One that only can't be read
// now, on a locked phone for example, stays as it is, and nothing is written before it's read.
#pragma once

#include <array>
#include <atomic>
#include <filesystem>
#include <mutex>

#include "engine/base/MemoryStore.h"
#include "engine/device/Failure.h"
#include "engine/device/Worker.h"

class FileStore : public MemoryStore {
 public:
  explicit FileStore(std::filesystem::path file);
  ~FileStore() override;

  bool Flush() override;
  bool Secure() override;
  void Retry() override;

 private:
  // What a file holds.
  struct Content {
    std::map<std::string, Value> values;
    int64_t number = 0;  // of the Flush that wrote it
    bool isWhole = false;
  };
  static Content Parse(const std::string& text);
  static Content ReadTurn(const std::filesystem::path& file);

  // Fails while the file can't be read.
  Failure Open();
  bool WriteTurn(const std::string& text) const;
  // Writes the newest text into the file, unless it's there. On any thread.
  bool WriteFile();

  const std::filesystem::path _file;
  const std::array<std::filesystem::path, 2> _turns;
  bool _isOpen = false;
  bool _isWritable = true;  // false while a damaged file could not be kept aside
  std::string _flushed;     // the entries of the last Flush
  int64_t _number = 0;      // of the last Flush

  std::mutex _writing;  // held while the file is written
  std::mutex _mutex;    // guards the newest text
  std::string _newest;  // of the last Flush
  std::string _inFile;  // what the file holds
  std::atomic<bool> _hasFailed = false;
  Worker _worker{false};  // ends first
};
