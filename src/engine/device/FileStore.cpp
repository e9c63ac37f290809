#include "engine/device/FileStore.h"

#include <fcntl.h>
#include <unistd.h>

#include <charconv>
#include <sstream>

#include "engine/base/Log.h"
#include "engine/device/Files.h"

// A line for each entry: its kind, its key and its value, with tabs between them. The last line counts them, so that
// a file that was cut short is noticed, and numbers the Flush.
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

// Before the text in a file that is written over in place: whatever end the writing came to, a text that was written
// in part is told from a whole one.
std::string Seal(std::string_view text) {
  uint64_t hash = 14695981039346656037u;
  for (const char letter : text) hash = (hash ^ static_cast<uint8_t>(letter)) * 1099511628211u;
  return std::to_string(text.size()) + " " + std::to_string(hash) + "\n";
}
}  // namespace

FileStore::FileStore(std::filesystem::path file)
    : _file(std::move(file)), _turns{_file.string() + ".newest-0", _file.string() + ".newest-1"} {
  if (const Failure failure = Open()) Log::Error("Preferences can't be read: " + failure.message);
}

FileStore::~FileStore() {
  if (!_isOpen || !_isWritable || !WriteFile()) return;
  std::error_code error;
  for (const auto& turn : _turns) std::filesystem::remove(turn, error);
}

// ---- reading

Failure FileStore::Open() {
  Failure failure;
  const auto text = Files::ReadWhole(_file, &failure);
  if (failure && !Files::IsMissing(failure)) return failure;
  _isOpen = true;
  Content content = text ? Parse(*text) : Content();
  if (text && !content.isWhole) _isWritable = !Files::KeepAside(_file, *text);
  if (content.isWhole) {
    _inFile = _newest = *text;
    _flushed = text->substr(0, text->rfind(kEnd));
  }
  // The last process may have ended before its thread had written the file.
  for (const auto& turn : _turns) {
    Content newer = ReadTurn(turn);
    if (newer.isWhole && (!content.isWhole || newer.number > content.number)) content = std::move(newer);
  }
  _number = content.number;
  if (text || content.isWhole) {
    _values = std::move(content.values);  // in place of a player who seemed to be new
    Flush();
  }
  return {};
}

FileStore::Content FileStore::Parse(const std::string& text) {
  Content result;
  std::istringstream lines(text);
  std::string line;
  size_t count = 0;
  bool isSound = true, isEnded = false;
  while (std::getline(lines, line)) {
    std::istringstream parts(line);
    std::string kind, key, content;
    std::getline(parts, kind, '\t');
    std::getline(parts, key, '\t');
    std::getline(parts, content);
    if (kind == kEnd) {
      isEnded = Number<size_t>(key) == count;
      result.number = Number<int64_t>(content).value_or(0);
    } else if (const auto value = ReadValue(kind, content)) {
      result.values[Unescape(key)] = *value;
      ++count;
    } else {
      isSound = false;
    }
  }
  result.isWhole = isSound && isEnded;
  return result;
}

FileStore::Content FileStore::ReadTurn(const std::filesystem::path& file) {
  const std::string bytes = Files::ReadWhole(file).value_or("");
  const size_t start = bytes.find('\n') + 1;
  const std::string text = bytes.substr(start, Number<size_t>(bytes.substr(0, bytes.find(' '))).value_or(0));
  return bytes.starts_with(Seal(text)) ? Parse(text) : Content();
}

void FileStore::Retry() {
  if (_isOpen || Open()) return;
  for (const auto& call : wasRead) call();
}

// ---- writing

bool FileStore::Flush() {
  if (!_isOpen || !_isWritable) return false;
  static constexpr const char* kKinds[] = {"int", "float", "text"};
  std::string text;
  for (const auto& [key, value] : _values) {
    text.append(kKinds[value.index()]).append("\t").append(Escape(key)).append("\t");
    text.append(WriteValue(value)).append("\n");
  }
  if (text == _flushed && !_hasFailed) return true;
  _flushed = text;
  text.append(kEnd).append("\t").append(std::to_string(_values.size())).append("\t");
  text.append(std::to_string(++_number)).append("\n");
  const bool isKept = WriteTurn(text);
  if (!isKept) ++_number;  // the same file's turn again: the other one may hold what nothing else does
  {
    std::lock_guard lock(_mutex);
    _newest = std::move(text);
  }
  if (!isKept) return WriteFile();
  _worker.Do([this] { WriteFile(); });
  return !_hasFailed;
}

bool FileStore::Secure() {
  Flush();
  return _isOpen && _isWritable && WriteFile();
}

// In place: a file that is cut short first, or gets its name only afterwards, makes some systems wait for the disk.
bool FileStore::WriteTurn(const std::string& text) const {
  const std::string bytes = Seal(text) + text;
  const int file = open(_turns[static_cast<size_t>(_number % 2)].c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0600);
  if (file < 0) return false;
  const bool isWritten = write(file, bytes.data(), bytes.size()) == static_cast<ssize_t>(bytes.size());
  close(file);
  return isWritten;
}

bool FileStore::WriteFile() {
  std::lock_guard writing(_writing);
  std::string text;
  {
    std::lock_guard lock(_mutex);
    text = _newest;
  }
  if (text == _inFile) return true;
  const Failure failure = Files::WriteWhole(_file, text);
  _hasFailed = static_cast<bool>(failure);
  if (failure) {
    Log::Error("Preferences can't be saved: " + failure.message);
    return false;
  }
  _inFile = std::move(text);
  return true;
}
