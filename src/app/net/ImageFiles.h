// Pictures from the net that are kept as files in the player's folder, shrunk to the place where they are shown.
//
//   co_await Utility::DownloadImage(address, path, 256);
//   const std::shared_ptr<const Picture> picture = Utility::LoadPicture(path, 256);
#pragma once

#include <memory>
#include <optional>
#include <string>

#include "engine/device/Failure.h"
#include "engine/scene/Task.h"
#include "engine/view/Picture.h"

namespace Utility {

// What a download has brought so far.
struct Download {
  bool isDone = false;
  std::string bytes;
  Failure failure;
};
std::shared_ptr<const Download> StartDownload(const std::string& url);

// No side gets longer than `side` pixels. After a failure the file stays as it was.
Task DownloadImage(std::string url, std::string savePath, int side);
// Null when there's none. A file that is too large is shrunk for good.
std::shared_ptr<const Picture> LoadPicture(const std::string& path, int side);
void saveImage(const std::string& path, const std::string& imageBytes);
// None when there's no such file or it can't be read.
std::optional<std::string> LoadImage(const std::string& path);

}  // namespace Utility
