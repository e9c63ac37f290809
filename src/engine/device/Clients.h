// Everything outside the game that it talks to: the current one of each. Any can be replaced, in tests for example.
//
//   Clients::Current().cloud->Get({"Production", "Config"}, ...);
#pragma once

#include <memory>
#include <string>

#include "engine/device/AdNetwork.h"
#include "engine/device/AnalyticsClient.h"
#include "engine/device/Audio.h"
#include "engine/device/CloudDatabase.h"
#include "engine/device/ConsentClient.h"
#include "engine/device/Device.h"
#include "engine/device/Files.h"
#include "engine/device/MainThread.h"
#include "engine/device/Placeholder.h"
#include "engine/device/PurchaseClient.h"
#include "engine/device/Resources.h"
#include "engine/device/WebClient.h"
#include "engine/device/Worker.h"

struct Clients {
  std::shared_ptr<MainThread> mainThread;  // the frame loop runs it
  std::shared_ptr<Worker> worker;          // for what would hold up the frames
  std::shared_ptr<Files> files;
  std::shared_ptr<Resources> resources;
  std::shared_ptr<Audio> audio;
  std::shared_ptr<Placeholder> placeholder;
  std::shared_ptr<CloudDatabase> cloud;
  std::shared_ptr<FirstAdNetwork> firstAds;
  std::shared_ptr<SecondAdNetwork> secondAds;
  std::shared_ptr<PurchaseClient> purchases;
  std::shared_ptr<ConsentClient> consent;
  std::shared_ptr<AnalyticsClient> analytics;
  std::shared_ptr<WebClient> web;
  std::shared_ptr<Device> device;

  struct Options {
    Clock clock = {};               // the system's when empty
    std::string dataFolder = {};    // nothing is kept when empty
    std::string assetsFolder = {};  // no resources when empty
    bool useSound = false;
    bool useNetwork = false;  // whether web addresses are really fetched
    // Worker threads finish their work while the main thread's queue runs, so that a test can step through it.
    bool isStepped = true;
  };
  // A local stand-in for each service.
  static Clients Local(const Options& options);

  // Local ones that keep nothing, until the application sets its own. It takes them away before it ends.
  static Clients& Current();
};
