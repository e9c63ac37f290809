// Pictures from the net that are kept in memory for as long as the game runs.
//
//   if (!images.HasImage(url)) co_await images.DownloadImage(url);
//   show(images.GetImage(url));
#pragma once

#include <map>
#include <memory>
#include <string>

#include "engine/scene/Task.h"
#include "engine/view/Picture.h"

class ImageDownloader {
 public:
  static ImageDownloader& GetInstance();

  // Keeps only what is a picture: after any failure the next call tries again.
  Task DownloadImage(std::string url);
  bool HasImage(const std::string& url) const { return _cachedImage.contains(url); }
  // Null for one that isn't here.
  std::shared_ptr<const Picture> GetImage(const std::string& url) const;

 private:
  std::map<std::string, std::shared_ptr<const Picture>> _cachedImage;
};
