#include "services/LocalServer.h"

#include <random>

#include "services/PasswordHash.h"
#include "services/Persistent.h"
#include "services/ServerDataKey.h"
#include "services/ServiceSettings.h"
#include "values/Utility.h"

using namespace ServerDataKey;

// Where the cloud keeps which account has a text that only one may have.
struct LocalServer::Index {
  const char* name;  // also of the account's field
  const char* part;
  ErrorCode duplicate;
};
const LocalServer::Index LocalServer::kUserName{UserName, Security, ErrorCode::DuplicateUserName};
const LocalServer::Index LocalServer::kEmail{Email, Security, ErrorCode::DuplicateEmail};
const LocalServer::Index LocalServer::kNickName{NickName, Basic, ErrorCode::DuplicateNickName};

LocalServer& LocalServer::Instance() {
  return PersistentService<LocalServer>("LocalServer");
}

std::string RequestResult::ConvertErrorCodeToString(ErrorCode code) {
  switch (code) {
    case ErrorCode::UserNotExist:
      return "This user does not exist.";
    case ErrorCode::DuplicateNickName:
      return "This display name is already taken. Please choose another.";
    case ErrorCode::DuplicateEmail:
      return "This e-mail address is already taken. Please choose another.";
    case ErrorCode::DuplicateUserName:
      return "This user name is already taken. Please choose another.";
    case ErrorCode::NotConnected:
      return "";
    default:
      return "Connection failed. Please check your internet connection.";
  }
}

static void Answer(const LocalServer::Callback& callback, ErrorCode code) {
  if (callback) callback({.errorCode = code});
}

template <class Data>
static void AnswerWith(const LocalServer::Callback& callback, const Data& data) {
  if (callback) callback({.data = data});
}

Task LocalServer::Receive(int64_t transactionID, std::optional<CloudValue>* value) {
  float waited = 0;
  while (ServerDataManager::IsWaitingTransaction(transactionID)) {
    waited += 0.1f;
    if (waited > NetworkSetting::TimeOutRequest) co_return;
    co_await Seconds(0.1f);
  }
  const CloudValue received = ServerDataManager::GetObject(transactionID, true);
  if (received != CloudValue("")) *value = received;
}

// ---- names that only one account may have

Task LocalServer::FindOwner(const Index* index, std::string text, CloudValue* owner, ErrorCode* result) {
  std::optional<CloudValue> entry, isThere;
  co_await Receive(ServerDataManager::RequestGetData({User, Mapper, index->name, text}), &entry);
  if (entry && entry->IsNothing()) co_return;
  if (entry) co_await Receive(ServerDataManager::KeyExist({User, Info, entry->Text()}), &isThere);
  if (!isThere) *result = ErrorCode::TimeOut;
  if (isThere && *isThere == CloudValue(true)) *owner = *entry;
}

Task LocalServer::CheckUserValid(std::string userName, std::string email, std::string nickName, Callback callback) {
  const Claims texts = {{&kUserName, userName}, {&kEmail, email}, {&kNickName, nickName}};
  for (const auto& [index, text] : texts) {
    CloudValue owner;
    ErrorCode result = ErrorCode::Success;
    co_await FindOwner(index, text, &owner, &result);
    if (result != ErrorCode::Success) co_return Answer(callback, result);
    if (!owner.IsNothing()) co_return Answer(callback, index->duplicate);
  }
  Answer(callback, ErrorCode::Success);
}

LocalServer::Claims LocalServer::ClaimsOf(const UserDataModel& user) {
  return {{&kEmail, user.email}, {&kUserName, user.userName}, {&kNickName, user.nickName}};
}

Task LocalServer::Claim(std::string userID, Claims texts, ErrorCode* result) {
  Claims claimed;
  *result = ErrorCode::Success;
  for (const auto& [index, text] : texts) {
    if (text.empty()) continue;
    CloudValue abandoned;  // by an account that never came to be
    while (*result == ErrorCode::Success) {
      std::optional<CloudValue> before;
      co_await Receive(ServerDataManager::RequestClaim(userID, {User, Mapper, index->name, text}, abandoned), &before);
      // A claim without an answer may still come through, so it's given back too.
      if (!before) *result = ErrorCode::NotConnected;
      if (!before || before->IsNothing() || *before == abandoned) {
        claimed.emplace_back(index, text);
        break;
      }
      if (*before == CloudValue(userID)) break;
      CloudValue owner;
      co_await FindOwner(index, text, &owner, result);
      if (!owner.IsNothing()) *result = index->duplicate;
      abandoned = *before;
    }
    if (*result != ErrorCode::Success) co_return Release(userID, claimed);
  }
}

void LocalServer::Release(const std::string& userID, const Claims& texts) {
  for (const auto& [index, text] : texts) {
    if (text.empty()) continue;
    const auto release = [userID](const CloudValue& owner) {
      return owner == CloudValue(userID) ? CloudValue() : owner;
    };
    CloudDataConnector::Transact({User, Mapper, index->name, text}, release);
  }
}

// ---- new accounts

// Each account has a number of its own, however many are created at the same time.
Task LocalServer::ReserveNumber(std::optional<int64_t>* number) {
  std::optional<CloudValue> before;
  co_await Receive(ServerDataManager::RequestIncreaseBy(1, {User, Count}), &before);
  if (before) *number = Utility::ParseLong(before->Text());
}

Task LocalServer::Write(CloudValue value, ServerDataManager::Path path, ErrorCode* result) {
  std::optional<CloudValue> isWritten;
  co_await Receive(ServerDataManager::RequestWrite(value, path), &isWritten);
  if (!isWritten) *result = ErrorCode::NotConnected;
}

Task LocalServer::Write(UserDataModel user, ErrorCode* result) {
  const CloudMap security = {{UserName, user.userName}, {PassWord, user.password}, {Email, user.email}};
  const CloudMap basic = {{NickName, user.nickName}, {Money, user.money},       {HighestMoney, user.highestMoney},
                          {LastSeen, user.joinDate}, {JoinDate, user.joinDate}, {PhotoID, user.photoID}};
  const ServerDataManager::Path first(User, Info, user.userID, Security), second(User, Info, user.userID, Basic);
  Task one = Write(CloudValue(security), first, result);
  co_await one;
  Task other = Write(CloudValue(basic), second, result);
  co_await other;
}

// The account comes first and its names after it, so that a name never waits for an account that doesn't come.
Task LocalServer::Create(int64_t number, UserDataModel user, Callback callback) {
  user.userID = "UID-" + std::to_string(number + 1'000'001);
  std::string hash;
  co_await PasswordHash::Of(user.password, &hash);
  if (hash.empty()) co_return Answer(callback, ErrorCode::NotConnected);
  user.password = hash;
  ErrorCode result = ErrorCode::Success;
  co_await Write(user, &result);
  if (result == ErrorCode::Success) co_await Claim(user.userID, ClaimsOf(user), &result);
  if (result == ErrorCode::Success) co_return AnswerWith(callback, user.userID);
  ServerDataManager::DeleteData({User, Info, user.userID});
  Answer(callback, result);
}

Task LocalServer::CreateUserWithUserNamePassword(std::string userName, std::string password, std::string email,
                                                 std::string nickName, Decimal money, int64_t joinDate,
                                                 std::string photoID, Decimal highestMoney, Callback callback) {
  std::optional<int64_t> number;
  co_await ReserveNumber(&number);
  if (!number) co_return Answer(callback, ErrorCode::NotConnected);
  const UserDataModel user{.nickName = nickName,
                           .money = money.ToLong(),
                           .highestMoney = highestMoney.ToLong(),
                           .joinDate = joinDate,
                           .photoID = photoID,
                           .userName = userName,
                           .password = password,
                           .email = email};
  co_await Create(*number, user, callback);
}

static std::string RandomText() {
  std::random_device device;
  std::string text;
  for (int i = 0; i < 4; ++i) text += std::to_string(device());
  return text;
}

Task LocalServer::CreateGuestUser(int64_t money, Callback callback) {
  std::optional<int64_t> number;
  co_await ReserveNumber(&number);
  if (!number) co_return Answer(callback, ErrorCode::NotConnected);
  const std::string guest = "-Guest-" + std::to_string(*number + 1'000'000);
  const UserDataModel user{.nickName = "NickName" + guest,
                           .money = money,
                           .highestMoney = money,
                           .joinDate = Utility::ToTicks(Utility::VietnamNow()),
                           .photoID = "1",
                           .userName = "UserName" + guest,
                           .password = ServiceSettings::Get("guest.password") + RandomText(),
                           .email = "Email" + guest};
  co_await Create(*number, user, callback);
}

// ---- reading

Task LocalServer::Read(std::string userID, const char* part, std::optional<CloudMap>* fields, ErrorCode* result) {
  std::optional<CloudValue> value;
  co_await Receive(ServerDataManager::RequestGetData({User, Info, userID, part}), &value);
  const CloudMap* map = value ? value->As<CloudMap>() : nullptr;
  if (map) *fields = *map;
  *result = map ? ErrorCode::Success : value ? ErrorCode::UserNotExist : ErrorCode::NotConnected;
}

// A missing field is an empty text, which reads as 0.
static std::string Field(const CloudMap& fields, const char* name) {
  const auto found = fields.find(name);
  return found == fields.end() ? "" : found->second.Text();
}

Task LocalServer::GetBasicInfo(std::string userID, std::shared_ptr<UserDataModel> user, Callback callback) {
  std::optional<CloudMap> fields;
  ErrorCode result;
  co_await Read(userID, Basic, &fields, &result);
  if (!fields) co_return Answer(callback, result);
  if (!user) user = std::make_shared<UserDataModel>();
  user->nickName = Field(*fields, NickName);
  user->money = Utility::ParseLong(Field(*fields, Money));
  user->highestMoney = Utility::ParseLong(Field(*fields, HighestMoney));
  user->lastSeen = Utility::ParseLong(Field(*fields, LastSeen));
  user->joinDate = Utility::ParseLong(Field(*fields, JoinDate));
  user->photoID = Field(*fields, PhotoID);
  AnswerWith(callback, *user);
}

Task LocalServer::GetSecurityInfo(std::string userID, std::shared_ptr<UserDataModel> user, Callback callback) {
  std::optional<CloudMap> fields;
  ErrorCode result;
  co_await Read(userID, Security, &fields, &result);
  if (!fields) co_return Answer(callback, result);
  if (!user) user = std::make_shared<UserDataModel>();
  user->userName = Field(*fields, UserName);
  user->password = Field(*fields, PassWord);
  user->email = Field(*fields, Email);
  AnswerWith(callback, *user);
}

// ---- changing

Task LocalServer::ChangeUserData(std::string userID, std::string userName, std::string password, std::string email,
                                 std::string nickName, int64_t money, int64_t joinDate, std::string photoID,
                                 int64_t highestMoney, Callback callback) {
  UserDataModel user{.userID = userID,
                     .nickName = nickName,
                     .money = money,
                     .highestMoney = highestMoney,
                     .joinDate = joinDate,
                     .photoID = photoID,
                     .userName = userName,
                     .email = email};
  co_await PasswordHash::Of(password, &user.password);
  const auto old = std::make_shared<UserDataModel>();
  ErrorCode result = user.password.empty() ? ErrorCode::NotConnected : ErrorCode::Success;
  const auto keep = [&result](const RequestResult& answer) { result = answer.errorCode; };
  if (result == ErrorCode::Success) co_await GetBasicInfo(userID, old, keep);
  if (result == ErrorCode::Success) co_await GetSecurityInfo(userID, old, keep);

  // Only what changes is claimed and, in the end, given up.
  Claims wanted = ClaimsOf(user), left = ClaimsOf(*old);
  const Claims before = left;
  std::erase_if(left, [&](const auto& one) { return std::ranges::count(wanted, one) > 0; });
  std::erase_if(wanted, [&](const auto& one) { return std::ranges::count(before, one) > 0; });
  if (result == ErrorCode::Success) co_await Claim(userID, wanted, &result);
  if (result != ErrorCode::Success) co_return Answer(callback, result);
  co_await Write(user, &result);
  // Without an answer it may be either name.
  if (result != ErrorCode::Success) co_return Answer(callback, result);
  Release(userID, left);
  AnswerWith(callback, userID);
}

Task LocalServer::WriteField(std::string userID, const char* part, std::string name, CloudValue value,
                             Callback callback) {
  const ServerDataManager::Path path(User, Info, userID, part, name);
  ErrorCode result = ErrorCode::Success;
  Task writing = Write(value, path, &result);
  co_await writing;
  result == ErrorCode::Success ? AnswerWith(callback, userID) : Answer(callback, result);
}

void LocalServer::SetBasicData(const std::string& userID, const CloudValue& value, const std::string& fieldName,
                               const Callback& callback) {
  Run(WriteField(userID, Basic, fieldName, value, callback));
}

void LocalServer::SetSecurityData(const std::string& userID, const CloudValue& value, const std::string& fieldName,
                                  const Callback& callback) {
  Run(WriteField(userID, Security, fieldName, value, callback));
}

void LocalServer::SetPhotoID(const std::string& userID, const std::string& photoID, const Callback& callback) {
  SetBasicData(userID, photoID, PhotoID, callback);
}

void LocalServer::SetMoney(const std::string& userID, int64_t money, const Callback& callback) {
  SetBasicData(userID, money, Money, callback);
}

void LocalServer::SetLastSeen(const std::string& userID, int64_t ticks, const Callback& callback) {
  SetBasicData(userID, ticks, LastSeen, callback);
}

Task LocalServer::ChangeName(const Index* index, std::string userID, std::string text, Callback callback) {
  std::optional<CloudMap> fields;
  ErrorCode result;
  co_await Read(userID, index->part, &fields, &result);
  if (!fields) co_return Answer(callback, result);
  const std::string old = Field(*fields, index->name);
  if (old == text) co_return AnswerWith(callback, userID);
  const Claims wanted(1, {index, text});
  co_await Claim(userID, wanted, &result);
  if (result != ErrorCode::Success) co_return Answer(callback, result);
  const ServerDataManager::Path path(User, Info, userID, index->part, index->name);
  Task writing = Write(CloudValue(text), path, &result);
  co_await writing;
  if (result != ErrorCode::Success) co_return Answer(callback, result);
  Release(userID, {{index, old}});
  AnswerWith(callback, userID);
}

void LocalServer::SetNickName(std::string userID, std::string nickName, Callback callback) {
  Run(ChangeName(&kNickName, std::move(userID), std::move(nickName), std::move(callback)));
}

void LocalServer::SetEmail(std::string userID, std::string email, Callback callback) {
  Run(ChangeName(&kEmail, std::move(userID), std::move(email), std::move(callback)));
}

Task LocalServer::ChangePassword(std::string userID, std::string password, std::string oldPassword, Callback callback) {
  std::optional<CloudMap> fields;
  ErrorCode result;
  co_await Read(userID, Security, &fields, &result);
  if (!fields) co_return Answer(callback, result);
  bool isRight = false;
  const std::string known = Field(*fields, PassWord);
  co_await PasswordHash::Matches(oldPassword, known, &isRight);
  if (!isRight) co_return Answer(callback, ErrorCode::NotFound);
  std::string hash;
  co_await PasswordHash::Of(password, &hash);
  if (hash.empty()) co_return Answer(callback, ErrorCode::NotConnected);
  co_await WriteField(userID, Security, PassWord, CloudValue(hash), callback);
}

void LocalServer::SetPassword(std::string userID, std::string password, std::string oldPassword, Callback callback) {
  Run(ChangePassword(std::move(userID), std::move(password), std::move(oldPassword), std::move(callback)));
}
