// What a test of the device needs around it: a folder that goes with it, a clock that it moves, the lines in the log.
#pragma once

#include <stdlib.h>

#include <filesystem>
#include <fstream>
#include <iterator>
#include <memory>
#include <string>
#include <vector>

#include "engine/base/Log.h"
#include "engine/device/MainThread.h"

struct TemporaryFolder {
  std::filesystem::path path = [] {
    std::string name = std::filesystem::temp_directory_path() / "device-test-XXXXXX";
    return std::filesystem::path(mkdtemp(name.data()));
  }();
  ~TemporaryFolder() { std::filesystem::remove_all(path); }

  std::string File(const std::string& name) const { return path / name; }
  void Write(const std::string& name, const std::string& text) const {
    std::filesystem::create_directories((path / name).parent_path());
    std::ofstream(path / name) << text;
  }
  std::string Read(const std::string& name) const {
    std::ifstream file(path / name);
    return {std::istreambuf_iterator<char>(file), {}};
  }
};

struct Timeline {
  double now = 100;
  std::shared_ptr<MainThread> mainThread = std::make_shared<MainThread>([this] { return now; });

  // In frames, like the game.
  void Pass(double seconds) {
    for (const double end = now + seconds; now < end;) {
      now += 0.01;
      mainThread->Run();
    }
  }
};

struct LogLines {
  std::vector<std::string> lines;
  int number = Log::Listen([this](LogLevel level, const std::string& text) {
    if (level != LogLevel::Info) lines.push_back(text);
  });
  ~LogLines() { Log::StopListening(number); }
};
