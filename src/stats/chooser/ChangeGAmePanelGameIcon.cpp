#include "stats/chooser/ChangeGAmePanelGameIcon.h"

#include "app/show/GameObjectUtilsNewVer.h"
#include "engine/view/Build.h"
#include "stats/chooser/ChangeGamePanelController.h"

namespace {
constexpr Vec2 kTile{256, 294};  // as drawn
constexpr float kFoot = 92;
// The spark's way is made for icons of 220.
constexpr float kHalf = 110, kCorner = 45, kSpeed = 25;
}  // namespace

std::string PictureOf(const std::string& folder, GameType game) {
  std::string name = GameCatalogue::Of(game).scene;
  for (char& letter : name) letter = static_cast<char>(std::tolower(letter));
  return folder + name;
}

ChangeGAmePanelGameIcon* ChangeGAmePanelGameIcon::Make(Object* parent, const GameInfo& game, Vec2 place, Vec2 size) {
  Object* tile = Build::Group(parent, place, game.scene);
  tile->SetSize(size);
  auto* icon = tile->Add<ChangeGAmePanelGameIcon>();
  icon->_myGameType = game.type;
  Button* button = Build::MakeButton(tile, [icon] { icon->OnClick(); });
  button->face = Build::Group(tile);
  Build::Picture(button->face, PictureOf("tiles/", game.type), {}, size);

  const bool isPlaying = game.type == Utility::GetCurrentGameType();
  if (isPlaying) Build::Picture(button->face, "tiles/playing", {}, size);
  const float foot = kFoot * size.y / kTile.y;
  const Vec2 middle{0, (foot - size.y) / 2};
  Label* label = Build::Text(button->face, game.shortName, middle, 0.385f * foot, isPlaying ? kInk : kCream);
  label->SetLeading(0.88f);
  label->SetWraps(true);
  label->SetShrinks(true);
  label->Owner()->SetSize({size.x * 0.86f, foot});
  if (isPlaying) {
    Build::Picture(tile, "ui/playing", {12 - size.x / 2, size.y / 2 - 12});
  }
  return icon;
}

void ChangeGAmePanelGameIcon::OnClick() {
  if (ChangeGamePanelController* chooser = ChangeGamePanelController::Instance()) chooser->Open(_myGameType);
}

void ChangeGAmePanelGameIcon::ShowNewGameEffect() {
  const Vec2 size = Owner()->Size();
  Object* orbit = Build::Group(Owner());
  orbit->SetScale({size.x / (2 * kHalf), size.y / (2 * kHalf), 1});
  Object* spark = Build::Picture(orbit, "table/spark", {0, kHalf}, {90, 90})->Owner();
  spark->Add<Trail>(kGold, 0.35f, 14);
  GameObjectUtilsNewVer::MoveCurveRect(spark, {}, kHalf, kHalf, kCorner, kSpeed, 1);
}
