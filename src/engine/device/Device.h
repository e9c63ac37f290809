// The phone that the game runs on.
#pragma once

#include <functional>
#include <map>
#include <string>

enum class ScreenOrientation { LandscapeLeft = 3, LandscapeRight = 4 };

// What the edges of the screen hide, in shares of its width and height.
struct SafeArea {
  float left = 0;
  float right = 0;
  float top = 0;
  float bottom = 0;
};

class Device {
 public:
  virtual ~Device() = default;

  // Opens a web page or a mail to write.
  virtual void OpenLink(const std::string& address) = 0;
  virtual std::string ApplicationID() const = 0;
  virtual ScreenOrientation Orientation() const = 0;
  virtual SafeArea HiddenEdges() const = 0;
  virtual bool IsTablet() const = 0;

  // ---- background and foreground
  // `changed` is called at once on every change. Returns a number to stop listening with.
  int ListenForeground(std::function<void(bool isForeground)> changed);
  void StopListening(int number) { _listeners.erase(number); }
  bool IsForeground() const { return _isForeground; }
  // For the application, when the system tells it.
  void SetForeground(bool isForeground);

 private:
  std::map<int, std::function<void(bool)>> _listeners;
  int _lastNumber = 0;
  bool _isForeground = true;
};
