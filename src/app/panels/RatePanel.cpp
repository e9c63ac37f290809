#include "app/panels/RatePanel.h"

#include "app/Services.h"
#include "app/net/Links.h"
#include "engine/base/Clamped.h"
#include "engine/view/Build.h"
#include "values/Clock.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

namespace {
constexpr int kRounds = 51;
constexpr std::chrono::days kPause{2};

// Kept for one run of the game. Rounds reach the player's store only when the panel is shown or answered.
struct Counters {
  int countRequest = 0;
  int64_t lastTimeRequest = 0;
  bool didRate = false;

  static Counters& OfThisRun() {
    static Counters counters;
    static Ref<Object> run;
    if (run.Get() == World::Persistent()) return counters;
    run = World::Persistent();
    counters = {MyPlayerDataSaver::GetInt(PlayerPrefKey::CountRequestShowRatePanel, 0),
                MyPlayerDataSaver::GetLong(PlayerPrefKey::LastTimeShowRatePanel, 50),
                MyPlayerDataSaver::GetInt(PlayerPrefKey::DidRate, 0) == 1};
    return counters;
  }
  void Save() const {
    MyPlayerDataSaver::SetInt(PlayerPrefKey::CountRequestShowRatePanel, countRequest);
    MyPlayerDataSaver::SetLong(PlayerPrefKey::LastTimeShowRatePanel, lastTimeRequest);
    MyPlayerDataSaver::SetInt(PlayerPrefKey::DidRate, didRate);
  }
};
}  // namespace

void RatePanel::IncreaseCounter() {
  Counters& counters = Counters::OfThisRun();
  if (!counters.didRate) counters.countRequest = AddClamped(counters.countRequest, 1);
}

void RatePanel::RequestShow() {
  Counters& counters = Counters::OfThisRun();
  const DateTime now = Utility::VietnamNow();
  if (counters.didRate || counters.countRequest < kRounds) return;
  if (now - Utility::FromTicks(counters.lastTimeRequest) <= kPause || Build::Masked()) return;
  counters.countRequest = 0;
  counters.lastTimeRequest = Utility::ToTicks(now);
  counters.Save();
  ForceShow();
}

void RatePanel::ForceShow() {
  Utility::AnimShow(GetInstance()->Owner());
  Services::Current().logShowRatePanel();
}

void RatePanel::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "ENJOYING THE TABLES?", {1060, 620});
  for (int i = -2; i <= 2; ++i) {
    Build::Picture(panel, "ui/star", {static_cast<float>(i) * 108, 96}, {92, 92});
  }
  Build::Text(panel, "A rating helps others to find the game,\nand tells us that we are on the right track.", {0, -50},
              38, kCream, Align::Center, 920);
  Build::Push(
      panel, "LATER", {-200, -212}, {340, 108}, [this] { OnClickLater(); }, "grey");
  Build::Push(panel, "RATE", {200, -212}, {340, 108}, [this] { OnClickRate(); });
}

void RatePanel::OnClickRate() {
  Counters& counters = Counters::OfThisRun();
  counters.didRate = true;
  counters.Save();
  Utility::RequestRate();
  Utility::AnimHide(Owner());
  Services::Current().logClickRatePanel();
}

void RatePanel::OnClickLater() {
  Utility::AnimHide(Owner());
  Services::Current().logClickRefuseRatePanel();
}
