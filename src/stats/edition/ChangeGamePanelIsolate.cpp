#include "stats/edition/ChangeGamePanelIsolate.h"

#include "app/net/Links.h"
#include "app/panels/DialogManager.h"
#include "app/show/Animation.h"
#include "app/texts/LongText.h"
#include "engine/device/Clients.h"
#include "engine/view/Application.h"
#include "engine/view/Build.h"
#include "services/AnalManager.h"
#include "stats/edition/PromotedGames.h"
#include "stats/panel/StatPageView.h"
#include "stats/records/StatController.h"
#include "values/Lists.h"
#include "values/UrlDefine.h"

static constexpr Vec2 kGame{238, 336};

void ChangeGamePanelIsolate::Show() {
  AnalManager::GetInstance().LogOpenStatPanel(Utility::GetCurrentGameType());
  const auto layout = [](Object* root) { root->Add<ChangeGamePanelIsolate>()->Layout(); };
  Utility::AnimShow(Utility::CreateInstance(layout, true));
}

void ChangeGamePanelIsolate::Layout() {
  const Application::Area area = Application::SafeArea();
  _high = std::max(area.top - area.bottom - 24, 1056.0f);
  Build::Mask(Owner());
  _panel = Build::Panel(Owner(), "", {1896, _high}, [this] { OnClickHide(); });
  const float top = _high / 2 - 60;
  Label* title = Build::Text(_panel, Utility::GetGameTitle(), {-400, top}, 48, kGold, Align::Left);
  title->SetHeavy(true);
  title->SetShrinks(true);
  title->Owner()->SetSize({680, 80});

  const auto open = [](const char* address) { return [address] { Clients::Current().device->OpenLink(address); }; };
  const std::pair<const char*, Build::Action> ways[] = {
      {"more-games", open(UrlDefine::APP_PAGE)}, {"mail", Utility::MailTo}, {"message", Utility::MessageRequest}};
  float x = 780;
  for (const auto& [icon, action] : ways) {
    Build::IconButton(_panel, std::string("icons/") + icon, {x, top}, action);
    x -= 100;
  }
  if (PromotedGames::ShowsRate()) Build::IconButton(_panel, "icons/star", {x, top}, Utility::RequestRate);

  LayoutGames();
  if (Utility::GetCurrentGameType() == GameType::BLACKJACK_TRAINER) {  // it keeps statistics of its own
    LongText::Make(_panel, {258, -46}, {1332, _high - 140})->SetText(LongText::Read("trainer/AboutUs"));
    return;
  }
  _statPanel = StatPageView::Make(_panel, _high);
  SetData();
  Build::Push(
      _panel, "RESET", {756, 82 - _high / 2}, {336, 116}, [this] { OnClickReset(); }, "grey");
}

// What stands here comes from the net: names are plain text, and pictures keep to their places.
void ChangeGamePanelIsolate::LayoutGames() {
  ScrollView* list = Build::List(_panel, {-684, 0}, {500, _high - 28});
  const std::vector<PromotedGames::Game> games = PromotedGames::Kept();
  for (size_t i = 0; i < games.size(); ++i) {
    const PromotedGames::Game& game = games[i];
    const Vec2 at{i % 2 ? 118.0f : -126.0f, -kGame.y / 2 - 6 - (kGame.y + 7) * static_cast<float>(i / 2)};
    Object* plate = Build::Plate(list->content, at, kGame, "ui/row")->Owner();
    plate->name = game.name;
    Build::MakeButton(plate, [game] {
      AnalManager::GetInstance().LogOpenIsolateGame();
      const std::string name = Utility::InsertColorToText(Utility::WithoutTags(game.name), "FF9A00");
      DialogManager::Show(
          "Have a look at our game <b>" + name + "</b>?", 0,
          [game] { Clients::Current().device->OpenLink(game.storeUrl); }, true);
    });
    Image* picture = Build::Picture(plate, "icons/more-games", {0, 48}, {120, 120});
    if (game.picture) {
      picture->SetPicture(game.picture);
      picture->Owner()->SetSize({206, 206});
    }
    Label* name = Build::Text(plate, game.name, {0, -110}, 30, kCream, Align::Center, 216);
    name->SetTags(false);
    name->SetShrinks(true);
    name->Owner()->SetSize({216, 84});
    if (i == 0) Build::Picture(plate, "ui/new", {-62, 146});
    if (game.type == Utility::GetCurrentGameType()) Build::Picture(plate, "ui/playing", {-88, -38});
    if (PromotedGames::MarksAds()) Build::Text(plate, "AD", {96, 146}, 28, kGold);
  }
  const auto rows = static_cast<float>((games.size() + 1) / 2);
  list->content->SetSize({490, rows * (kGame.y + 7) + 6});
  if (!games.empty()) return;
  const auto show = [] { Clients::Current().device->OpenLink(UrlDefine::APP_PAGE); };
  Build::Push(_panel, "OUR OTHER GAMES", {-684, 0}, {440, 108}, show, "gold");
}

void ChangeGamePanelIsolate::SetData() {
  const GameType game = Utility::GetCurrentGameType();
  _statPanel->Show(StatPages::OfEdition(game), game);
}

void ChangeGamePanelIsolate::OnClickHide() {
  Utility::AnimHide(Owner(), [owner = Owner()] { owner->Destroy(); });
}

void ChangeGamePanelIsolate::OnClickReset() {
  const Ref<ChangeGamePanelIsolate> self = this;
  DialogManager::Show(
      "Are you sure you want to reset your statistics?", 5,
      [self] {
        Utility::GetStatReporterFromGameType(Utility::GetCurrentGameType()).Reset();
        if (self) self->SetData();
      },
      true);
}
