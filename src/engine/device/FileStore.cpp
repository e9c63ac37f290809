#include "engine/device/FileStore.h"

#include <charconv>
#include <sstream>

#include "engine/base/Log.h"
#include "engine/device/Files.h"

// A line for each entry: its kind, its key and its value, with tabs between them. The last line counts them, so that
// a file that was cut short is noticed.
namespace {
constexpr std::string_view kEnd = "end";

std::string Escape(const std::string& text) {
  std::string result;
  for (const char letter : text) {
    switch (letter) {
      case '\\':
        result += "\\\\";
        break;
      case '\t':
        result += "\\t";
        break;
      case '\n':
        result += "\\n";
        break;
      default:
        result += letter;
    }
  }
  return result;
}

std::string Unescape(const std::string& text) {
  std::string result;
  for (size_t i = 0; i < text.size(); ++i) {
    const bool isEscaped = text[i] == '\\' && i + 1 < text.size();
    const char letter = text[isEscaped ? ++i : i];
    result += !isEscaped ? letter : letter == 't' ? '\t' : letter == 'n' ? '\n' : letter;
  }
  return result;
}

template <class T>
std::optional<T> Number(const std::string& text) {
  T value{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), value);
  if (error != std::errc() || end != text.data() + text.size()) return {};
  return value;
}

std::optional<MemoryStore::Value> ReadValue(const std::string& kind, const std::string& text) {
  if (kind == "text") return Unescape(text);
  if (kind == "int") return Number<int>(text);
  if (kind == "float") return Number<float>(text);
  return {};
}

std::string WriteValue(const MemoryStore::Value& value) {
  if (const auto* text = std::get_if<std::string>(&value)) return Escape(*text);
  char number[32];
  const auto write = [&](auto v) { return std::string(number, std::to_chars(number, std::end(number), v).ptr); };
  if (const float* real = std::get_if<float>(&value)) return write(*real);
  return write(std::get<int>(value));
}
}  // namespace

FileStore::FileStore(std::filesystem::path file) : _file(std::move(file)) {
  Open();
}

bool FileStore::Open() {
  Failure failure;
  const auto text = Files::ReadWhole(_file, &failure);
  _isOpen = text || Files::IsMissing(failure);
  if (!_isOpen) Log::Error("Preferences can't be read: " + failure.message);
  if (!text) return _isOpen;
  _values.clear();  // of a player who seemed to be new
  if (Read(*text)) {
    _written = *text;
  } else {
    _isWritable = !Files::KeepAside(_file);
  }
  return true;
}

bool FileStore::Read(const std::string& text) {
  std::istringstream lines(text);
  std::string line;
  size_t count = 0;
  bool isSound = true, isWhole = false;
  while (std::getline(lines, line)) {
    std::istringstream parts(line);
    std::string kind, key, content;
    std::getline(parts, kind, '\t');
    std::getline(parts, key, '\t');
    std::getline(parts, content);
    if (kind == kEnd) {
      isWhole = Number<size_t>(key) == count;
    } else if (const auto value = ReadValue(kind, content)) {
      _values[Unescape(key)] = *value;
      ++count;
    } else {
      isSound = false;
    }
  }
  return isSound && isWhole;
}

bool FileStore::Flush() {
  if (!_isOpen) {
    if (!Open()) return false;
    for (const auto& call : wasRead) call();
  }
  if (!_isWritable) return false;
  static constexpr const char* kKinds[] = {"int", "float", "text"};
  std::string text;
  for (const auto& [key, value] : _values) {
    text.append(kKinds[value.index()]).append("\t").append(Escape(key)).append("\t");
    text.append(WriteValue(value)).append("\n");
  }
  text.append(kEnd).append("\t").append(std::to_string(_values.size())).append("\n");
  if (text == _written) return true;
  if (const Failure failure = Files::WriteWhole(_file, text)) {
    Log::Error("Preferences can't be saved: " + failure.message);
    return false;
  }
  _written = text;
  return true;
}
