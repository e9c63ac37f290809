// Fetches web addresses on a thread of its own, one after another. Certificates are checked.
// The publisher's pictures come with the game: https://casino.example/art/x.png is the resource art/x.
#pragma once

#include <atomic>

#include "engine/device/Resources.h"
#include "engine/device/StandIn.h"
#include "engine/device/WebClient.h"
#include "engine/device/Worker.h"

class WebDownload : public WebClient, public StandIn {
 public:
  std::string authorities;  // a file with the certificates to trust; the system's when empty
  size_t maxBytes = 8 << 20;
  long maxSeconds = 20;

  // Without `useNetwork` no other address answers.
  WebDownload(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Resources> resources, bool useNetwork,
              bool isStepped);
  // Breaks off what is still being fetched.
  ~WebDownload() override { _isEnding = true; }

  void Get(const std::string& address, Fetched fetched) override;

 private:
  // On the worker thread.
  Failure Fetch(const std::string& address, std::string& bytes) const;

  const std::shared_ptr<Resources> _resources;
  const bool _useNetwork;
  std::atomic<bool> _isEnding = false;
  Worker _worker;  // ends first
};
