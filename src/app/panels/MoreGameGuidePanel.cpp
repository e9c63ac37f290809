#include "app/panels/MoreGameGuidePanel.h"

#include "app/show/Animation.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "values/Clock.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

static constexpr float kFlight = 0.65f;
static constexpr Vec2 kTopRight{900, 480};

void MoreGameGuidePanel::Layout() {
  Build::Mask(Owner());
  const Vec2 place = MoreGamesButton ? MoreGamesButton->WorldPosition() : kTopRight;
  _panelMoreGameButton = Build::Picture(Owner(), "ui/round-button", place, {96, 96})->Owner();
  Build::Picture(_panelMoreGameButton, "icons/more-games", {}, {54, 54})->SetColor(kGold);

  _panelGuide = Build::Panel(Owner(), "MORE GAMES", {940, 520});
  Build::Text(_panelGuide, "More tables are open for you.\nThis button takes you from one to the next.", {0, 40}, 38,
              kCream, Align::Center, 820);
  Build::Push(_panelGuide, "OK", {0, -162}, {340, 108}, [this] { OnClickOK(); });
}

void MoreGameGuidePanel::OnClickOK() {
  Owner()->SetTouchable(false);
  Tween::Move(_panelGuide, _panelMoreGameButton->Position(), kFlight);
  Tween::Scale(_panelGuide, 0.3f, kFlight).Then([this] { Owner()->Destroy(); });
}

void Utility::ShowMoreGameGuide() {
  const auto layout = [](Object* panel) { panel->Add<MoreGameGuidePanel>()->Layout(); };
  AnimShow(CreateInstance(layout, true));
  MyPlayerDataSaver::SetLong(PlayerPrefKey::LastTimeShowMoreGame, ToTicks(VietnamNow()));
}
