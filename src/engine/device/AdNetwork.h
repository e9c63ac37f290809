// The two advertising networks. Every call back comes later and on the main thread.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/device/Failure.h"

struct AdFailure : Failure {
  std::string domain;
  std::string cause;
  std::string responseID;
};

// ---- the first network

// An advertisement that fills the screen. It can be shown once; destroying it while it shows changes nothing for the
// player, and its reward is still granted.
class FullScreenAd {
 public:
  struct Reward {
    std::string type;
    double amount = 0;
  };
  struct Events {
    std::function<void(int64_t value, const std::string& currency)> paid;
    std::function<void()> impression;
    std::function<void()> clicked;
    std::function<void()> opened;
    std::function<void()> closed;
    std::function<void(const AdFailure&)> failedToOpen;
  };

  virtual ~FullScreenAd() = default;

  Events events;
  virtual bool CanShow() const = 0;
  // `rewarded` is called when the player has earned the reward.
  virtual void Show(std::function<void(const Reward&)> rewarded = {}) = 0;
  // A description of how it was loaded, for the log.
  virtual std::string Response() const = 0;
};

// A strip at the top of the screen.
class BannerAd {
 public:
  virtual ~BannerAd() = default;

  virtual void Load() = 0;
  virtual void Show() = 0;
  virtual void Hide() = 0;
};

class FirstAdNetwork {
 public:
  enum class Format { Interstitial, Rewarded, RewardedInterstitial };
  // `ad` is null after a failure.
  using Loaded = std::function<void(std::shared_ptr<FullScreenAd> ad, const AdFailure& failure)>;

  virtual ~FirstAdNetwork() = default;

  virtual void Initialize(std::function<void()> done) = 0;
  virtual void SetTestDevices(const std::vector<std::string>& ids) = 0;
  virtual void SetVolume(float volume) = 0;
  // `keyword` may be empty.
  virtual void Load(Format format, const std::string& unitID, const std::string& keyword, Loaded loaded) = 0;
  virtual std::unique_ptr<BannerAd> CreateBanner(const std::string& unitID) = 0;
};

// ---- the second network: interstitials only, named by their placement

class SecondAdNetwork {
 public:
  // The cause of a failure is the error's name.
  using Done = std::function<void(const AdFailure& failure)>;
  struct ShowEvents {
    std::function<void()> started;
    std::function<void()> clicked;
    // `state`: "COMPLETED" or "SKIPPED".
    std::function<void(const std::string& state)> completed;
    Done failed;
  };

  virtual ~SecondAdNetwork() = default;

  virtual void Initialize(const std::string& gameID, bool testMode, Done done) = 0;
  virtual bool IsInitialized() const = 0;
  virtual void Load(const std::string& placement, Done done) = 0;
  virtual void Show(const std::string& placement, ShowEvents events) = 0;
};
