// Where a player opens an account: user name, password, e-mail address, display name and a picture.
//
//   CreateUserPanelController::GetInstance()->Show(true);
#pragma once

#include "app/panels/BasePopup.h"
#include "engine/view/TextInput.h"
#include "services/RequestResult.h"

class UserAvatarScrollviewController;

class CreateUserPanelController : public BasePopup<CreateUserPanelController> {
 public:
  // Hidden when it's new.
  static CreateUserPanelController* GetInstance() { return BasePopup::GetInstance(false); }

  void Layout();
  // With `willResetData` all but the display name begins empty.
  void Show(bool willResetData);
  void Hide();
  void OnClickOK();

 private:
  Task DoCreateUser();
  void CreateUserCallBack(const RequestResult& result);

  TextInput* _userName = nullptr;
  TextInput* _password = nullptr;
  TextInput* _email = nullptr;
  TextInput* _nickName = nullptr;
  UserAvatarScrollviewController* _avatarScrollView = nullptr;
};
