#include "engine/device/Placeholder.h"

namespace {
// Passes the view's answer on once; the last copy to go refuses in its place.
class Answer {
 public:
  Answer(const std::shared_ptr<MainThread>& mainThread, Placeholder::Done done)
      : _mainThread(mainThread), _done(std::move(done)) {}
  ~Answer() { Give(false); }

  void Give(bool accepted) {
    const auto mainThread = _mainThread.lock();
    if (mainThread && _done) mainThread->Post([done = std::move(_done), accepted] { done(accepted); });
    _done = nullptr;
  }

 private:
  const std::weak_ptr<MainThread> _mainThread;
  Placeholder::Done _done;
};
}  // namespace

void Placeholder::Show(PlaceholderKind kind, const std::string& text, Done done) {
  if (!view) {
    _mainThread->After(seconds, [done = std::move(done)] { done(true); });
    return;
  }
  view(kind, text,
       [answer = std::make_shared<Answer>(_mainThread, std::move(done))](bool accepted) { answer->Give(accepted); });
}
