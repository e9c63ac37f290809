// The first advertising network without one: each advertisement is a placeholder, and banners stay empty.
// Without a network it never gets ready.
#pragma once

#include "engine/device/AdNetwork.h"
#include "engine/device/Placeholder.h"
#include "engine/device/StandIn.h"

class LocalFirstAds : public FirstAdNetwork, public StandIn {
 public:
  LocalFirstAds(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder)
      : StandIn(std::move(mainThread)), _placeholder(std::move(placeholder)) {}

  void Initialize(std::function<void()> done) override;
  void SetTestDevices(const std::vector<std::string>&) override {}
  void SetVolume(float) override {}  // placeholders are silent
  void Load(Format format, const std::string& unitID, const std::string& keyword, Loaded loaded) override;
  std::unique_ptr<BannerAd> CreateBanner(const std::string& unitID) override;

 private:
  const std::shared_ptr<Placeholder> _placeholder;
};
