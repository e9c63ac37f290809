// The second advertising network without one: each interstitial is a placeholder.
#pragma once

#include <set>

#include "engine/device/AdNetwork.h"
#include "engine/device/Placeholder.h"
#include "engine/device/StandIn.h"

class LocalSecondAds : public SecondAdNetwork, public StandIn {
 public:
  LocalSecondAds(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder)
      : StandIn(std::move(mainThread)), _placeholder(std::move(placeholder)) {}

  void Initialize(const std::string& gameID, bool testMode, Done done) override;
  bool IsInitialized() const override { return _isInitialized; }
  void Load(const std::string& placement, Done done) override;
  void Show(const std::string& placement, ShowEvents events) override;

 private:
  const std::shared_ptr<Placeholder> _placeholder;
  std::set<std::string> _loaded;
  bool _isInitialized = false;
};
