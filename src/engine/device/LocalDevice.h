// The machine that the game runs on in place of a phone. What a phone would tell about itself can be set.
#pragma once

#include <vector>

#include "engine/device/Device.h"
#include "engine/device/StandIn.h"

class LocalDevice : public Device, public StandIn {
 public:
  ScreenOrientation orientation = ScreenOrientation::LandscapeLeft;
  SafeArea hiddenEdges;
  bool isTablet = false;
  std::vector<std::string> openedLinks;

  // Links reach the browser and the mail program only with `opensLinks`.
  LocalDevice(std::shared_ptr<MainThread> mainThread, bool opensLinks)
      : StandIn(std::move(mainThread)), _opensLinks(opensLinks) {}

  // Only https and mailto addresses.
  void OpenLink(const std::string& address) override;
  std::string ApplicationID() const override { return "games.casino"; }
  ScreenOrientation Orientation() const override { return orientation; }
  SafeArea HiddenEdges() const override { return hiddenEdges; }
  bool IsTablet() const override { return isTablet; }
  // Answered unless it's offline: no message is really sent.
  void Ping(const std::string& address, std::function<void()> answered) override;

 private:
  const bool _opensLinks;
};
