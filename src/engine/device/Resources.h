// The game's own pictures, sounds and texts, found by path: "Sounds\button_tap" is sounds/button_tap.wav.
// Case, the direction of slashes and the file's ending don't matter. A missing one costs a line in the log, once.
#pragma once

#include <map>
#include <mutex>
#include <optional>
#include <set>
#include <string>

class Resources {
 public:
  // Looks through `folder` once; files that come later aren't found. An empty one has no resources.
  explicit Resources(const std::string& folder);

  // The file's place on the device, or nothing.
  std::string Find(const std::string& path) const;
  std::optional<std::string> Read(const std::string& path) const;

 private:
  std::map<std::string, std::string> _files;
  mutable std::mutex _mutex;
  mutable std::set<std::string> _missing;
};
