// The game's own folder for what must last. A write takes place whole or not at all, whenever the process ends.
// Paths are relative to the folder or begin with it; one that leads out of it is refused.
#pragma once

#include <filesystem>
#include <optional>
#include <string>

#include "engine/device/Failure.h"

class Files {
 public:
  // Where the system wants the data of an application of this name.
  static std::string DefaultFolder(const std::string& application);

  // An empty `folder` refuses everything.
  explicit Files(const std::string& folder);

  // Without a slash at its end.
  const std::string& Folder() const { return _folder; }
  // Whether there is a file or folder at `path`.
  bool Has(const std::string& path) const;
  // Makes the file's folder too.
  Failure Write(const std::string& path, const std::string& bytes) const;
  // None when there's no such file or it can't be read; `failure` then tells why.
  std::optional<std::string> Read(const std::string& path, Failure* failure = nullptr) const;

  // The same for a file anywhere on the device.
  static Failure WriteWhole(const std::filesystem::path& file, const std::string& bytes);
  static std::optional<std::string> ReadWhole(const std::filesystem::path& file, Failure* failure = nullptr);
  // Whether a read failed because there is no such file. After any other failure there may be one that must stay.
  static bool IsMissing(const Failure& failure);
  // Keeps what a damaged file holds under a name of its own as well, before anything writes over it. Logs one line.
  static Failure KeepAside(const std::filesystem::path& file, const std::string& bytes);

 private:
  // The real path, or none when it leads out of the folder.
  std::optional<std::filesystem::path> Resolve(const std::string& path) const;

  std::string _folder;
};
