#include "app/net/Links.h"

#include "app/Services.h"
#include "engine/device/Clients.h"
#include "values/UrlDefine.h"

static Device& Phone() {
  return *Clients::Current().device;
}

void Utility::MessageRequest() {
  Phone().OpenLink(UrlDefine::MESSAGE_REQUEST);
  Services::Current().logChatRequest();
}

void Utility::MailTo() {
  Phone().OpenLink(UrlDefine::SUPPORT_MAIL);
}

void Utility::Rate() {
  Phone().OpenLink(UrlDefine::ANDROID_APP_LINK);
}

void Utility::RequestRate() {
  const bool isOneGame = Edition::IsIsolate && GetCurrentGameType() != GameType::ALL_IN_ONE;
  Phone().OpenLink(isOneGame ? UrlDefine::APP_DETAILS + Phone().ApplicationID() : UrlDefine::APP_PAGE);
}
