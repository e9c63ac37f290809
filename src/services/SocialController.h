// The leaderboard. No platform's is connected yet: a SocialTemplate that talks to one goes into `_social`.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>

class SocialTemplate {
 public:
  using Callback = std::function<void(bool)>;

  virtual ~SocialTemplate() = default;
  virtual void Login(Callback) {}
  virtual void ReportScore(int64_t, Callback) {}
  virtual void ShowLeaderboard() {}
};

class SocialController {
 public:
  using Callback = SocialTemplate::Callback;

  static SocialController& GetInstance() {
    static SocialController controller;
    return controller;
  }

  // `callback` hears whether the player is signed in.
  void DoLogin(Callback callback) {
    if (_social) _social->Login(std::move(callback));
  }
  void ReportScore(int64_t score, Callback callback) {
    if (_social) _social->ReportScore(score, std::move(callback));
  }
  void ShowLeaderBoard() {
    if (_social) _social->ShowLeaderboard();
  }

 private:
  std::unique_ptr<SocialTemplate> _social;
};
