#include "services/PasswordHash.h"

#include <sodium.h>

#include <atomic>

#include "engine/device/Clients.h"

namespace {
// What the worker brings. It lasts until both sides are done with it.
struct Answer {
  std::atomic<bool> isDone = false;
  std::string hash;
  bool isRight = false;
};

Task Work(std::shared_ptr<Answer> answer, std::function<void(Answer&)> job) {
  Clients::Current().worker->Do([answer, job = std::move(job)] {
    if (sodium_init() >= 0) job(*answer);
    answer->isDone = true;
  });
  while (!answer->isDone) co_await NextFrame();
}
}  // namespace

Task PasswordHash::Of(std::string password, std::string* hash) {
  const auto answer = std::make_shared<Answer>();
  Task work = Work(answer, [password](Answer& made) {
    char text[crypto_pwhash_STRBYTES];
    const int failed = crypto_pwhash_str(text, password.data(), password.size(), crypto_pwhash_OPSLIMIT_INTERACTIVE,
                                         crypto_pwhash_MEMLIMIT_INTERACTIVE);
    if (!failed) made.hash = text;
  });
  co_await work;
  *hash = answer->hash;
}

Task PasswordHash::Matches(std::string password, std::string hash, bool* isRight) {
  const auto answer = std::make_shared<Answer>();
  Task work = Work(answer, [password, hash](Answer& made) {
    made.isRight = crypto_pwhash_str_verify(hash.c_str(), password.data(), password.size()) == 0;
  });
  co_await work;
  *isRight = answer->isRight;
}
