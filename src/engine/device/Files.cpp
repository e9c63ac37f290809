#include "engine/device/Files.h"

#include <SDL.h>
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <cerrno>
#include <system_error>

#include "engine/base/Log.h"

namespace fs = std::filesystem;

namespace {
const Failure kRefused{EACCES, "The path leads out of the data folder"};

Failure Told(const std::error_code& error) {
  return error ? Failure{error.value(), error.message()} : Failure{};
}

Failure LastError() {
  return Told({errno, std::generic_category()});
}

// Closes its file on every way out.
struct OpenFile {
  int number;
  OpenFile(const fs::path& file, int flags) : number(open(file.c_str(), flags | O_CLOEXEC, 0600)) {}
  ~OpenFile() {
    if (number >= 0) close(number);
  }
  OpenFile(const OpenFile&) = delete;
  OpenFile& operator=(const OpenFile&) = delete;
};
}  // namespace

std::string Files::DefaultFolder(const std::string& application) {
  char* folder = SDL_GetPrefPath("", application.c_str());
  std::string result = folder ? folder : "";
  SDL_free(folder);
  return result;
}

Files::Files(const std::string& folder) {
  if (folder.empty()) return;
  _folder = fs::absolute(folder).lexically_normal().string();
  while (_folder.size() > 1 && _folder.back() == '/') _folder.pop_back();
}

bool Files::Has(const std::string& path) const {
  const auto target = Resolve(path);
  std::error_code error;
  return target && fs::exists(*target, error);
}

Failure Files::Write(const std::string& path, const std::string& bytes) const {
  const auto target = Resolve(path);
  return target ? WriteWhole(*target, bytes) : kRefused;
}

std::optional<std::string> Files::Read(const std::string& path, Failure* failure) const {
  if (const auto target = Resolve(path)) return ReadWhole(*target, failure);
  if (failure) *failure = kRefused;
  return {};
}

// The new content is complete on the device before it takes the file's name, so the name always leads to a whole file.
Failure Files::WriteWhole(const fs::path& file, const std::string& bytes) {
  std::error_code error;
  fs::create_directories(file.parent_path(), error);
  if (error) return Told(error);
  fs::path fresh = file;
  fresh += ".new";
  {
    const OpenFile out(fresh, O_WRONLY | O_CREAT | O_TRUNC);
    if (out.number < 0) return LastError();
    for (size_t done = 0; done < bytes.size();) {
      const ssize_t count = write(out.number, bytes.data() + done, bytes.size() - done);
      if (count < 0 && errno != EINTR) return LastError();
      if (count > 0) done += count;
    }
    if (fsync(out.number) != 0) return LastError();
  }
  fs::rename(fresh, file, error);
  if (error) return Told(error);
  // The new name itself is on the device only when its folder is.
  const OpenFile folder(file.parent_path(), O_RDONLY | O_DIRECTORY);
  if (folder.number >= 0) fsync(folder.number);
  return {};
}

std::optional<std::string> Files::ReadWhole(const fs::path& file, Failure* failure) {
  const auto fail = [failure]() -> std::optional<std::string> {
    if (failure) *failure = LastError();
    return {};
  };
  const OpenFile in(file, O_RDONLY);
  if (in.number < 0) return fail();
  std::string bytes;
  char part[1 << 16];
  while (true) {
    const ssize_t count = read(in.number, part, sizeof part);
    if (count == 0) return bytes;
    if (count > 0) bytes.append(part, count);
    if (count < 0 && errno != EINTR) return fail();
  }
}

bool Files::IsMissing(const Failure& failure) {
  return failure.code == ENOENT || failure.code == ENOTDIR;
}

Failure Files::KeepAside(const fs::path& file, const std::string& bytes) {
  fs::path aside;
  for (int number = 1; aside.empty() || ReadWhole(aside).value_or(bytes) != bytes; ++number) {
    aside = file;
    aside += ".damaged-" + std::to_string(number);
  }
  const Failure failure = WriteWhole(aside, bytes);
  if (failure) {
    Log::Error(file.string() + " is damaged and can't be kept aside: " + failure.message);
  } else {
    Log::Error(file.string() + " is damaged. It's kept as " + aside.filename().string());
  }
  return failure;
}

std::optional<fs::path> Files::Resolve(const std::string& path) const {
  if (_folder.empty()) return {};
  const fs::path target = (fs::path(_folder) / path).lexically_normal();
  const fs::path inside = target.lexically_relative(_folder);
  if (inside.empty() || *inside.begin() == "..") return {};
  return target;
}
