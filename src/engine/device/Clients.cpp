#include "engine/device/Clients.h"

#include <chrono>

#include "engine/base/Log.h"
#include "engine/device/LocalCloud.h"
#include "engine/device/LocalConsent.h"
#include "engine/device/LocalDevice.h"
#include "engine/device/LocalFirstAds.h"
#include "engine/device/LocalPurchases.h"
#include "engine/device/LocalSecondAds.h"
#include "engine/device/WebDownload.h"

namespace {
class LogAnalytics : public AnalyticsClient {
 public:
  void Log(const std::string& event, const std::string& parameter, const std::string& value) override {
    Log::Info("Analytics: " + event + ", " + parameter + ", " + value);
  }
};

double SystemTime() {
  return std::chrono::duration<double>(std::chrono::steady_clock::now().time_since_epoch()).count();
}
}  // namespace

Clients Clients::Local(const Options& options) {
  Clients clients;
  const Clock clock = options.clock ? options.clock : SystemTime;
  const auto mainThread = clients.mainThread = std::make_shared<MainThread>(clock);
  clients.worker = std::make_shared<Worker>(options.isStepped);
  const auto files = clients.files = std::make_shared<Files>(options.dataFolder);
  const auto resources = clients.resources = std::make_shared<Resources>(options.assetsFolder);
  const auto placeholder = clients.placeholder = std::make_shared<Placeholder>(mainThread);
  clients.audio = std::make_shared<Audio>(resources, clock, options.useSound);

  const std::string cloudFile = files->Folder().empty() ? "" : files->Folder() + "/cloud.json";
  const std::string seed = options.assetsFolder.empty() ? "" : resources->Read("cloud/seed").value_or("");
  clients.cloud = std::make_shared<LocalCloud>(mainThread, cloudFile, seed, options.isStepped);
  clients.firstAds = std::make_shared<LocalFirstAds>(mainThread, placeholder);
  clients.secondAds = std::make_shared<LocalSecondAds>(mainThread, placeholder);
  clients.purchases = std::make_shared<LocalPurchases>(mainThread, placeholder, files);
  clients.consent = std::make_shared<LocalConsent>(mainThread, placeholder, files);
  clients.analytics = std::make_shared<LogAnalytics>();
  clients.web = std::make_shared<WebDownload>(mainThread, resources, options.useNetwork, options.isStepped);
  clients.device = std::make_shared<LocalDevice>(options.useNetwork);
  clients.device->ListenForeground([audio = clients.audio](bool isForeground) { audio->SetForeground(isForeground); });
  return clients;
}

Clients& Clients::Current() {
  static Clients current = Local({});
  return current;
}
