/*
 * Indexes a folder once into a map from plain path to real path, then answers lookups from that
 * map alone. Stored and wanted paths both pass through Plain, so they meet in one spelling. The
 * map doesn't change after construction and is read without the lock, which guards just the set of
 * paths already reported missing.
 */
#include "engine/device/Resources.h"

#include <algorithm>
#include <filesystem>
#include <vector>

#include "engine/base/Log.h"
#include "engine/device/Files.h"

namespace fs = std::filesystem;

namespace {
// The one spelling of a path that all others come to.
std::string Plain(std::string path) {
  for (char& letter : path) {
    if (letter == '\\') letter = '/';
    if (letter >= 'A' && letter <= 'Z') letter += 'a' - 'A';
  }
  return fs::path(path).lexically_normal().string();
}

std::string WithoutEnding(const std::string& path) {
  return fs::path(path).replace_extension().string();
}
}  // namespace

Resources::Resources(const std::string& folder) {
  if (folder.empty()) return;
  std::error_code error;
  std::vector<fs::path> files;
  for (fs::recursive_directory_iterator entry(folder, error), end; !error && entry != end; entry.increment(error)) {
    if (entry->is_regular_file(error)) files.push_back(entry->path());
  }
  if (error) Log::Error("The resources in " + folder + " can't be read: " + error.message());
  std::sort(files.begin(), files.end());
  for (const fs::path& file : files) {
    const std::string path = Plain(file.lexically_relative(folder).string());
    // emplace keeps the first entry, and the files are sorted: with tap.png and tap.wav, the key
    // "tap" leads to tap.png whatever order the folder lists them in.
    _files.emplace(path, file.string());
    _files.emplace(WithoutEnding(path), file.string());
  }
}

std::string Resources::Find(const std::string& path) const {
  const std::string plain = Plain(path);
  auto found = _files.find(plain);
  // "tap.mp3" is no key, but "tap" is, so a wrong ending still finds tap.wav.
  if (found == _files.end()) found = _files.find(WithoutEnding(plain));
  if (found != _files.end()) return found->second;
  std::lock_guard lock(_mutex);
  if (_missing.insert(plain).second) Log::Warning("There's no resource " + path);
  return "";
}

std::optional<std::string> Resources::Read(const std::string& path) const {
  const std::string file = Find(path);
  return file.empty() ? std::nullopt : Files::ReadWhole(file);
}
