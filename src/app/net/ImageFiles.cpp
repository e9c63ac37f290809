#include "app/net/ImageFiles.h"

#include "engine/base/Log.h"
#include "engine/device/Clients.h"
#include "values/Lists.h"

static void LogFailure(const std::string& what, std::string path, const Failure& failure) {
  std::replace(path.begin(), path.end(), '/', '\\');
  Log::Warning(what + path);
  Log::Warning("Error: " + failure.message);
}

std::shared_ptr<const Utility::Download> Utility::StartDownload(const std::string& url) {
  auto download = std::make_shared<Download>();
  Clients::Current().web->Get(url, [download](const std::string& bytes, const Failure& failure) {
    *download = {true, bytes, failure};
  });
  return download;
}

Task Utility::DownloadImage(std::string url, std::string savePath) {
  const std::shared_ptr<const Download> download = StartDownload(url);
  while (!download->isDone) co_await NextFrame();
  if (download->failure) {
    DebugLogError("Error download image: " + download->failure.message);
    co_return;
  }
  co_await Seconds(0.1f);
  saveImage(savePath, download->bytes);
}

void Utility::saveImage(const std::string& path, const std::string& imageBytes) {
  const Failure failure = Clients::Current().files->Write(path, imageBytes);
  if (failure) LogFailure("Failed To Save Data to: ", path, failure);
}

std::optional<std::string> Utility::LoadImage(const std::string& path) {
  const Files& files = *Clients::Current().files;
  const size_t slash = path.rfind('/');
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
