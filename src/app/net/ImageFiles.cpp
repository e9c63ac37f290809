/*
 * Brings pictures from the net into files and from files onto the screen. A download waits frame
 * by frame for the net, then for a worker that shrinks and saves the picture; loading reads the
 * file at once and shrinks it if need be. Failures with files end up in the log, not with the
 * caller of a save.
 */
#include "app/net/ImageFiles.h"

#include <atomic>

#include "engine/base/Log.h"
#include "engine/device/Clients.h"
#include "values/Lists.h"

static void LogFailure(const std::string& what, std::string path, const Failure& failure) {
  std::replace(path.begin(), path.end(), '/', '\\');
  Log::Warning(what + path);
  Log::Warning("Error: " + failure.message);
}

static void Save(const Files& files, const std::string& path, const std::string& bytes) {
  if (const Failure failure = files.Write(path, bytes)) LogFailure("Failed To Save Data to: ", path, failure);
}

std::shared_ptr<const Utility::Download> Utility::StartDownload(const std::string& url) {
  // Shared by the callback and the caller, so the answer has a place to go even if the caller has
  // stopped waiting.
  auto download = std::make_shared<Download>();
  Clients::Current().web->Get(url, [download](const std::string& bytes, const Failure& failure) {
    *download = {true, bytes, failure};
  });
  return download;
}

Task Utility::DownloadImage(std::string url, std::string savePath, int side) {
  const std::shared_ptr<const Download> download = StartDownload(url);
  while (!download->isDone) co_await NextFrame();
  if (download->failure) {
    DebugLogError("Error download image: " + download->failure.message);
    co_return;
  }
  co_await Seconds(0.1f);
  // Shared with the worker's thread, which sets it last: the wait ends only after the attempt to
  // save.
  const auto isDone = std::make_shared<std::atomic<bool>>(false);
  Clients::Current().worker->Do([=, files = Clients::Current().files] {  // it takes longer than a frame
    const std::string picture = Picture::Shrink(download->bytes, side);
    if (!picture.empty()) Save(*files, savePath, picture);
    *isDone = true;
  });
  while (!*isDone) co_await NextFrame();
}

std::shared_ptr<const Picture> Utility::LoadPicture(const std::string& path, int side) {
  const std::optional<std::string> bytes = LoadImage(path);
  if (!bytes) return nullptr;
  const std::string picture = Picture::Shrink(*bytes, side);
  // Written back only if shrinking has changed something; an empty result leaves the file alone.
  if (picture != *bytes && !picture.empty()) saveImage(path, picture);
  return Picture::FromBytes(picture);
}

void Utility::saveImage(const std::string& path, const std::string& imageBytes) {
  Save(*Clients::Current().files, path, imageBytes);
}

std::optional<std::string> Utility::LoadImage(const std::string& path) {
  const Files& files = *Clients::Current().files;
  const size_t slash = path.rfind('/');
  // A path without a slash names no folder, so only the file is looked for.
  if (slash != std::string::npos && !files.Has(path.substr(0, slash))) {
    Log::Warning("Directory does not exist");
    return {};
  }
  if (!files.Has(path)) {
    Log::Info("File does not exist");
    return {};
  }
  Failure failure;
  std::optional<std::string> bytes = files.Read(path, &failure);
  if (!bytes) LogFailure("Failed To Load Data from: ", path, failure);
  return bytes;
}
