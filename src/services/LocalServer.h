// The players' accounts in the cloud: an account has an id, a public part ("Basic"), a part for signing in
// ("Security"), and a user name, e-mail address and display name that no other account has. Each operation answers
// once, on the main thread; without a network it gives up after ten seconds.
//
//   co_await LocalServer::Instance().CheckUserValid(name, email, nickName, [&](const RequestResult& r) { result = r;
//   });
#pragma once

#include <optional>

#include "engine/base/Decimal.h"
#include "engine/device/CloudDatabase.h"
#include "engine/scene/Component.h"
#include "services/RequestResult.h"
#include "services/ServerDataManager.h"
#include "values/Clock.h"

class LocalServer : public Component {
 public:
  using Callback = std::function<void(const RequestResult& result)>;

  static LocalServer& Instance();

  // ---- new accounts: the answer has the id
  // Whether all three are free.
  Task CheckUserValid(std::string userName, std::string email, std::string nickName, Callback callback);
  Task CreateUserWithUserNamePassword(std::string userName, std::string password, std::string email,
                                      std::string nickName, Decimal money, int64_t joinDate, std::string photoID,
                                      Decimal highestMoney, Callback callback);
  Task CreateGuestUser(int64_t money, Callback callback);

  // ---- reading: fills `user`, or a new one, which the answer has too
  Task GetBasicInfo(std::string userID, std::shared_ptr<UserDataModel> user, Callback callback);
  Task GetSecurityInfo(std::string userID, std::shared_ptr<UserDataModel> user, Callback callback);

  // ---- changing
  Task ChangeUserData(std::string userID, std::string userName, std::string password, std::string email,
                      std::string nickName, int64_t money, int64_t joinDate, std::string photoID, int64_t highestMoney,
                      Callback callback);
  // Answered when it's written, as all changes are.
  void SetBasicData(const std::string& userID, const CloudValue& value, const std::string& fieldName,
                    const Callback& callback = {});
  void SetSecurityData(const std::string& userID, const CloudValue& value, const std::string& fieldName,
                       const Callback& callback = {});
  void SetPhotoID(const std::string& userID, const std::string& photoID, const Callback& callback = {});
  void SetMoney(const std::string& userID, int64_t money, const Callback& callback = {});
  void SetLastSeen(const std::string& userID, int64_t ticks, const Callback& callback = {});
  // These ask the cloud first. The old name or address becomes free.
  void SetNickName(std::string userID, std::string nickName, Callback callback = {});
  void SetEmail(std::string userID, std::string email, Callback callback = {});
  // NotFound when `oldPassword` isn't the account's.
  void SetPassword(std::string userID, std::string password, std::string oldPassword, Callback callback = {});

 private:
  struct Index;
  using Claims = std::vector<std::pair<const Index*, std::string>>;

  static const Index kUserName, kEmail, kNickName;

  // Waits for a request's answer: none when it failed or took too long.
  static Task Receive(int64_t transactionID, std::optional<CloudValue>* value);
  static Task ReserveNumber(std::optional<int64_t>* number);
  static Claims ClaimsOf(const UserDataModel& user);
  // The account that has a text, if there is one; a text whose account never came to be is free.
  static Task FindOwner(const Index* index, std::string text, CloudValue* owner, ErrorCode* result);
  // Enters the texts in their indexes, all or none.
  static Task Claim(std::string userID, Claims texts, ErrorCode* result);
  static void Release(const std::string& userID, const Claims& texts);
  static Task Create(int64_t number, UserDataModel user, Callback callback);
  // `*result` stays as it is when all is written.
  static Task Write(UserDataModel user, ErrorCode* result);
  static Task Write(CloudValue value, ServerDataManager::Path path, ErrorCode* result);
  static Task WriteField(std::string userID, const char* part, std::string name, CloudValue value, Callback callback);
  static Task Read(std::string userID, const char* part, std::optional<CloudMap>* fields, ErrorCode* result);
  static Task ChangeName(const Index* index, std::string userID, std::string text, Callback callback);
  static Task ChangePassword(std::string userID, std::string password, std::string oldPassword, Callback callback);
};
