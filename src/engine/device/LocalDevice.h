// The machine that the game runs on in place of a phone. What a phone would tell about itself can be set.
#pragma once

#include <vector>

#include "engine/device/Device.h"

class LocalDevice : public Device {
 public:
  ScreenOrientation orientation = ScreenOrientation::LandscapeLeft;
  SafeArea hiddenEdges;
  bool isTablet = false;
  std::vector<std::string> openedLinks;

  // Links reach the browser and the mail program only with `opensLinks`.
  explicit LocalDevice(bool opensLinks) : _opensLinks(opensLinks) {}

  // Only https and mailto addresses.
  void OpenLink(const std::string& address) override;
  std::string ApplicationID() const override { return "games.casino"; }
  ScreenOrientation Orientation() const override { return orientation; }
  SafeArea HiddenEdges() const override { return hiddenEdges; }
  bool IsTablet() const override { return isTablet; }

 private:
  const bool _opensLinks;
};
