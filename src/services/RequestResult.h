// What a request about an account came to.
#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <variant>

enum class ErrorCode {
  Success = 0,
  NotConnected = -1,
  NotFound = -2,
  TimeOut = -3,
  DuplicateUserName = -104,
  DuplicateEmail = -105,
  DuplicateNickName = -106,
  UserNotExist = -107,
};

struct UserDataModel {
  std::string userID = {};
  std::string nickName = {};
  int64_t money = 0;
  int64_t highestMoney = 0;
  int64_t lastSeen = 0;  // in ticks, as joinDate
  int64_t joinDate = 0;
  std::string photoID = {};
  std::string userName = {};
  std::string password = {};  // as it was typed when it's written, hashed when it was read
  std::string email = {};
};

struct RequestResult {
  ErrorCode errorCode = ErrorCode::Success;
  // An account's id, or what was read of it.
  std::variant<std::string, UserDataModel> data = "No data";

  // What the player is told; empty for NotConnected.
  static std::string ConvertErrorCodeToString(ErrorCode code);
};
