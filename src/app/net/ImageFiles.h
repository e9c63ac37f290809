// Pictures from the net that are kept as files in the player's folder, just as they were served.
//
//   co_await Utility::DownloadImage(address, path);
//   const std::optional<std::string> bytes = Utility::LoadImage(path);
#pragma once

#include <memory>
#include <optional>
#include <string>

#include "engine/device/Failure.h"
#include "engine/scene/Task.h"

namespace Utility {

// What a download has brought so far.
struct Download {
  bool isDone = false;
  std::string bytes;
  Failure failure;
};
std::shared_ptr<const Download> StartDownload(const std::string& url);

// After a failure the file stays as it was.
Task DownloadImage(std::string url, std::string savePath);
void saveImage(const std::string& path, const std::string& imageBytes);
// None when there's no such file or it can't be read.
std::optional<std::string> LoadImage(const std::string& path);

}  // namespace Utility
