#include "services/accounts/CreateUserPanelController.h"

#include "app/panels/DialogManager.h"
#include "app/panels/LoadingSpinner.h"
#include "app/player/UserController.h"
#include "engine/view/Build.h"
#include "services/LocalServer.h"
#include "services/accounts/UserAvatarScrollviewController.h"
#include "values/Clock.h"

static constexpr float kMessageTime = 5;

void CreateUserPanelController::Layout() {
  Build::Mask(Owner());
  Object* panel = Build::Panel(Owner(), "NEW ACCOUNT", {1400, 960}, [this] { Hide(); });
  // The fields stand high, so that a keyboard leaves them free.
  const auto field = [panel](const char* hint, Vec2 place, TextInput::Kind kind) {
    return Build::Field(panel, hint, place, {620, 92}, kind);
  };
  _userName = field("User name", {-330, 306}, TextInput::Kind::Text);
  _password = field("Password", {330, 306}, TextInput::Kind::Password);
  _email = field("E-mail address", {-330, 194}, TextInput::Kind::Email);
  _nickName = field("Display name", {330, 194}, TextInput::Kind::Text);
  Build::Text(panel, "Your picture", {-640, 92}, 34, kGold, Align::Left);
  _avatarScrollView = UserAvatarScrollviewController::Make(panel, {0, -80}, {1280, 260});
  Build::Push(panel, "CREATE", {0, -360}, {400, 108}, [this] { OnClickOK(); });
}

void CreateUserPanelController::Show(bool willResetData) {
  Utility::AnimShow(Owner());
  _avatarScrollView->Show();
  if (!willResetData) return;
  for (TextInput* input : {_userName, _password, _email}) input->SetText("");
}

void CreateUserPanelController::Hide() {
  Utility::AnimHide(Owner());
}

void CreateUserPanelController::OnClickOK() {
  for (const TextInput* input : {_userName, _password, _email, _nickName}) {
    if (input->Text().empty()) return DialogManager::Show("Please fill in all four fields.", kMessageTime);
  }
  LoadingSpinner::Show();
  Run(DoCreateUser());
}

Task CreateUserPanelController::DoCreateUser() {
  // As typed at this moment, whatever happens to the fields meanwhile.
  const std::string userName = _userName->Text(), password = _password->Text(), email = _email->Text();
  const std::string nickName = _nickName->Text(), photoID = _avatarScrollView->GetCurrentChoosenAvatar();

  RequestResult result;
  const LocalServer::Callback keep = [&result](const RequestResult& answer) { result = answer; };
  Task check = LocalServer::Instance().CheckUserValid(userName, email, nickName, keep);
  co_await check;
  if (result.errorCode == ErrorCode::Success) {
    const UserController& user = UserController::GetInstance();
    Task create = LocalServer::Instance().CreateUserWithUserNamePassword(
        userName, password, email, nickName, user.BankRoll(), Utility::ToTicks(Utility::VietnamNow()), photoID,
        user.HighestMoney(), keep);
    co_await create;
  }
  CreateUserCallBack(result);
}

void CreateUserPanelController::CreateUserCallBack(const RequestResult& result) {
  LoadingSpinner::Hide();
  if (result.errorCode != ErrorCode::Success) {
    std::string text = RequestResult::ConvertErrorCodeToString(result.errorCode);
    if (text.empty()) text = RequestResult::ConvertErrorCodeToString(ErrorCode::TimeOut);
    return DialogManager::Show(text, kMessageTime);
  }
  UserController::GetInstance().UserID(std::get<std::string>(result.data));
  DialogManager::Show("Congratulations, you are logged in!", 0, [this] { Hide(); });
}
