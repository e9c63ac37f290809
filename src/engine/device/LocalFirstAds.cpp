#include "engine/device/LocalFirstAds.h"

namespace {
constexpr PlaceholderKind kKinds[] = {PlaceholderKind::Interstitial, PlaceholderKind::Rewarded,
                                      PlaceholderKind::RewardedInterstitial};

class LocalAd : public FullScreenAd, public StandIn {
 public:
  LocalAd(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder, PlaceholderKind kind)
      : StandIn(std::move(mainThread)), _placeholder(std::move(placeholder)), _kind(kind) {}

  bool CanShow() const override { return !_isShown; }
  std::string Response() const override { return "placeholder"; }

  // The calls hold all they need, since the advertisement may be gone by then.
  void Show(std::function<void(const Reward&)> rewarded) override {
    if (_isShown) {
      const AdFailure failure{{3, "The advertisement has been shown before"}, "local", "AlreadyShown", ""};
      _mainThread->Post([failed = events.failedToOpen, failure] { Tell(failed, failure); });
      return;
    }
    _isShown = true;
    _mainThread->Post([events = events] {
      Tell(events.opened);
      Tell(events.impression);
    });
    const bool hasReward = _kind != PlaceholderKind::Interstitial;
    _placeholder->Show(_kind, "Advertisement", [closed = events.closed, rewarded, hasReward](bool accepted) {
      if (accepted && hasReward) Tell(rewarded, Reward{"chips", 1});
      Tell(closed);
    });
  }

 private:
  const std::shared_ptr<Placeholder> _placeholder;
  const PlaceholderKind _kind;
  bool _isShown = false;
};

class EmptyBanner : public BannerAd {
 public:
  void Load() override {}
  void Show() override {}
  void Hide() override {}
};
}  // namespace

void LocalFirstAds::Initialize(std::function<void()> done) {
  Later([this, done = std::move(done)] {
    if (!Trouble()) done();
  });
}

void LocalFirstAds::Load(Format format, const std::string& unitID, const std::string&, Loaded loaded) {
  Later([this, format, unitID, loaded = std::move(loaded)] {
    AdFailure failure{Trouble(), "local", "NoFill", ""};
    if (unitID.empty()) failure = {{3, "An advertisement needs the name of its unit"}, "local", "InvalidRequest", ""};
    if (failure) return loaded(nullptr, failure);
    loaded(std::make_shared<LocalAd>(_mainThread, _placeholder, kKinds[static_cast<int>(format)]), {});
  });
}

std::unique_ptr<BannerAd> LocalFirstAds::CreateBanner(const std::string&) {
  return std::make_unique<EmptyBanner>();
}
