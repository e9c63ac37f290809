#include "table/settings/CardCustomPanel.h"

#include "app/cards/CardsSpriteHolder.h"
#include "app/player/UserController.h"
#include "engine/view/Build.h"

static constexpr Vec2 kPanel{1300, 520}, kCard{164, 230};

void CardCustomPanel::Layout() {
  const auto close = [this] { Utility::AnimHide(Owner()); };
  Build::Mask(Owner(), close);
  Object* panel = Build::Panel(Owner(), "CARD BACK", kPanel, close);
  const auto count = static_cast<float>(CardsSpriteHolder::kBacks.size());
  for (const char* name : CardsSpriteHolder::kBacks) {
    const float x = (static_cast<float>(_listItem.size()) - (count - 1) / 2) * 200;
    Image* frame = Build::Plate(panel, {x, -40}, kCard + Vec2{24, 24}, "ui/white");
    frame->SetColor(kGold);
    Object* card = Build::Picture(panel, CardsSpriteHolder::GetBackSprite(name), {x, -40}, kCard)->Owner();
    Build::MakeButton(card, [this, name] { OnClickScrollViewItem(name); });
    _listItem.push_back({name, frame->Owner()});
  }
}

void CardCustomPanel::OnClickShowPanel() {
  Utility::AnimShow(Owner());
  SetData();
}

void CardCustomPanel::SetData() {
  const std::string chosen = UserController::GetInstance().CustomCardBackName();
  for (const Item& item : _listItem) item.hightLightImage->SetActive(item.CardBackItemName == chosen);
}

void CardCustomPanel::OnClickScrollViewItem(const std::string& cardBackItemName) {
  UserController::GetInstance().CustomCardBackName(cardBackItemName);
  SetData();
}
