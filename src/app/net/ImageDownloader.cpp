/*
 * Fetches pictures frame by frame in a coroutine and keeps those that could be decoded, by their
 * url.
 */
#include "app/net/ImageDownloader.h"

#include "app/net/ImageFiles.h"

ImageDownloader& ImageDownloader::GetInstance() {
  static ImageDownloader instance;
  return instance;
}

// The url is taken by value, since the coroutine still needs it frames later, when the caller's
// string may be gone.
Task ImageDownloader::DownloadImage(std::string url) {
  const std::shared_ptr<const Utility::Download> download = Utility::StartDownload(url);
  while (!download->isDone) co_await NextFrame();
  if (download->failure) co_return;
  if (auto picture = Picture::FromBytes(download->bytes)) _cachedImage[url] = std::move(picture);
}

std::shared_ptr<const Picture> ImageDownloader::GetImage(const std::string& url) const {
  const auto found = _cachedImage.find(url);
  return found == _cachedImage.end() ? nullptr : found->second;
}
