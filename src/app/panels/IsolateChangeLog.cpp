#include "app/panels/IsolateChangeLog.h"

#include "engine/device/Clients.h"
#include "engine/view/Build.h"
#include "values/Lists.h"

void IsolateChangeLog::Show(const std::string& gameName, const std::string& storeUrl) {
  IsolateChangeLog* panel = GetInstance();
  panel->_storeUrl = storeUrl;
  panel->_text->SetText("We've just released a new casino game:<b><size=55><color=#ffa500ff>\n" +
                        Utility::WithoutTags(gameName) + "\n</color></size></b>Be sure to check it out!");
  Utility::AnimShow(panel->Owner());
}

void IsolateChangeLog::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "A NEW GAME", {1160, 640});
  _text = Build::Text(panel, "", {0, 40}, 40, kCream, Align::Center, 1040);
  Build::Push(
      panel, "LATER", {-200, -222}, {340, 108}, [this] { OnClickCancel(); }, "grey");
  Build::Push(panel, "SHOW ME", {200, -222}, {340, 108}, [this] { OnClickOK(); });
}

void IsolateChangeLog::OnClickOK() {
  if (_storeUrl.starts_with("https://")) Clients::Current().device->OpenLink(_storeUrl);
  Utility::AnimHide(Owner());
}

void IsolateChangeLog::OnClickCancel() {
  Utility::AnimHide(Owner());
}
