#include "engine/device/LocalCloud.h"

#include <cmath>

#include "engine/base/Log.h"
#include "engine/device/Files.h"

using Json = nlohmann::json;

namespace {
constexpr double kOfflineWait = 15;
const Failure kBadValue{3, "The database doesn't take this name or number"};
const Failure kGivenUp{4, "The change was given up"};

bool IsName(const std::string& name) {
  const auto isBad = [](unsigned char letter) {
    return letter < ' ' || letter == 127 || std::string_view(".$#[]/").find(letter) != std::string_view::npos;
  };
  return !name.empty() && std::none_of(name.begin(), name.end(), isBad);
}

bool IsPath(const CloudDatabase::Path& path) {
  return std::all_of(path.begin(), path.end(), IsName);
}

// In the tree every node with children is an object, and nothing in it is empty. Throws a Failure for what can't be
// stored.
Json ToNode(const CloudValue& value) {
  Json children = Json::object();
  const auto add = [&children](const std::string& name, const CloudValue& child) {
    if (!IsName(name)) throw kBadValue;
    if (Json node = ToNode(child); !node.is_null()) children[name] = std::move(node);
  };
  if (const CloudMap* map = value.As<CloudMap>()) {
    for (const auto& [name, child] : *map) add(name, child);
  } else if (const CloudList* list = value.As<CloudList>()) {
    for (size_t i = 0; i < list->size(); ++i) add(std::to_string(i), (*list)[i]);
  } else if (const double* real = value.As<double>()) {
    if (!std::isfinite(*real)) throw kBadValue;
    const bool isWhole = std::abs(*real) < 9e18 && std::trunc(*real) == *real;
    return isWhole ? Json(static_cast<int64_t>(*real)) : Json(*real);
  } else if (const int64_t* whole = value.As<int64_t>()) {
    return *whole;
  } else if (const bool* yes = value.As<bool>()) {
    return *yes;
  } else if (const std::string* text = value.As<std::string>()) {
    return *text;
  }
  if (children.empty()) return nullptr;
  return children;
}

// The way back: children named 0, 1, 2 and so on make a list.
CloudValue FromNode(const Json& node) {
  if (node.is_boolean()) return node.get<bool>();
  if (node.is_string()) return node.get<std::string>();
  if (node.is_number_float() || (node.is_number_unsigned() && node.get<uint64_t>() > INT64_MAX)) {
    return node.get<double>();
  }
  if (node.is_number()) return node.get<int64_t>();
  if (node.is_null()) return {};
  CloudMap map;
  for (const auto& [name, child] : node.items()) map.emplace(name, FromNode(child));
  CloudList list;
  for (auto child = map.find("0"); child != map.end(); child = map.find(std::to_string(list.size()))) {
    list.push_back(child->second);
  }
  return list.size() == map.size() ? CloudValue(std::move(list)) : CloudValue(std::move(map));
}

Json Find(const Json& tree, const CloudDatabase::Path& path) {
  const Json* node = &tree;
  for (const std::string& name : path) {
    const auto child = node->find(name);
    if (child == node->end()) return {};
    node = &*child;
  }
  return *node;
}

void Put(Json& node, const CloudDatabase::Path& path, size_t level, const Json& value) {
  if (level == path.size()) {
    node = value;
    return;
  }
  if (!node.is_object()) {
    if (value.is_null()) return;
    node = Json::object();
  }
  Json& child = node[path[level]];
  Put(child, path, level + 1, value);
  if (child.is_null()) node.erase(path[level]);
  if (node.empty()) node = nullptr;
}

// None when the text isn't a tree. Nor is one that is deeper than the game ever writes: whoever walks through it would
// run out of stack.
std::optional<Json> Parse(const std::string& text) {
  constexpr int kDeepest = 48;
  bool isTooDeep = false;
  const auto isTaken = [&](int depth, Json::parse_event_t, const Json&) {
    isTooDeep |= depth > kDeepest;
    return !isTooDeep;
  };
  const Json json = Json::parse(text, isTaken, false);
  if (json.is_discarded() || isTooDeep) return {};
  try {
    return ToNode(FromNode(json));
  } catch (const Failure&) {
    return {};
  }
}
}  // namespace

LocalCloud::LocalCloud(std::shared_ptr<MainThread> mainThread, const std::string& file, const std::string& seed,
                       bool isStepped)
    : StandIn(std::move(mainThread)), _file(file), _seed(seed), _worker(isStepped) {
  if (const Failure failure = Open()) Log::Error("The cloud database can't be read: " + failure.message);
}

Failure LocalCloud::Open() {
  std::lock_guard lock(_mutex);
  if (_isOpen) return {};
  Failure failure;
  const auto text = _file.empty() ? std::nullopt : Files::ReadWhole(_file, &failure);
  if (failure && !Files::IsMissing(failure)) return failure;
  _isOpen = true;
  auto tree = text ? Parse(*text) : std::nullopt;
  if (text && !tree) Files::KeepAside(_file, *text);
  if ((!tree || tree->is_null()) && !_seed.empty()) {
    tree = Parse(_seed);
    if (!tree) Log::Error("The seed of the cloud database is damaged");
  }
  if (tree) Replace(std::move(*tree));
  return {};
}

void LocalCloud::Request(const Path& path, Answer answer, Worker::Job work) {
  Later(offline ? kOfflineWait : delay, [this, path, answer = std::move(answer), work = std::move(work)] {
    const Failure trouble = IsPath(path) ? Trouble() : kBadValue;
    _worker.Do([this, answer, work, trouble] {
      const Failure failure = trouble ? trouble : Open();
      failure ? StandIn::Tell(answer, CloudValue(), failure) : work();
    });
  });
}

void LocalCloud::Get(const Path& path, Answer answer) {
  Request(path, answer, [this, path, answer] { answer(Read(path), {}); });
}

void LocalCloud::Exists(const Path& path, Answer answer) {
  Request(path, answer, [this, path, answer] { answer(!Read(path).IsNothing(), {}); });
}

void LocalCloud::Set(const Path& path, const CloudValue& value, Answer answer) {
  Request(path, answer, [this, path, value, answer] {
    const Failure failure = Write(path, value);
    StandIn::Tell(answer, value, failure);
  });
}

// One worker thread does all writing, so nothing comes between the reading and the writing.
void LocalCloud::Transact(const Path& path, Change change, Answer answer) {
  Request(path, answer, [this, path, change, answer] {
    const CloudValue before = Read(path);
    const std::optional<CloudValue> after = change(before);
    const Failure failure = after ? Write(path, *after) : kGivenUp;
    StandIn::Tell(answer, before, failure);
  });
}

int LocalCloud::Subscribe(const Path& path, Answer changed) {
  std::lock_guard lock(_mutex);
  const int number = ++_lastSubscription;
  _subscriptions[number] = {path, std::move(changed)};
  Later([this, number, path] {
    const Failure failure = Open();
    CloudValue value;
    {
      std::lock_guard lock(_mutex);
      const auto found = _subscriptions.find(number);
      if (found == _subscriptions.end()) return;
      found->second.isLive = true;
      value = FromNode(Find(_tree, path));
    }
    Tell(number, value, !IsPath(path) ? kBadValue : failure ? failure : Trouble());
  });
  return number;
}

void LocalCloud::Unsubscribe(int subscription) {
  std::lock_guard lock(_mutex);
  _subscriptions.erase(subscription);
}

void LocalCloud::Tell(int subscription, const CloudValue& value, const Failure& failure) {
  Answer changed;
  {
    std::lock_guard lock(_mutex);
    const auto found = _subscriptions.find(subscription);
    if (found == _subscriptions.end()) return;
    changed = found->second.changed;
  }
  changed(value, failure);
}

CloudValue LocalCloud::Read(const Path& path) {
  std::lock_guard lock(_mutex);
  return FromNode(Find(_tree, path));
}

Failure LocalCloud::Write(const Path& path, const CloudValue& value) {
  Json node;
  try {
    node = ToNode(value);
  } catch (const Failure& failure) {
    return failure;
  }
  std::lock_guard lock(_mutex);
  Json tree = _tree;
  Put(tree, path, 0, node);
  if (tree == _tree) return {};
  if (!_file.empty()) {
    const std::string text = tree.dump(1, ' ', false, Json::error_handler_t::replace);
    if (const Failure failure = Files::WriteWhole(_file, text)) return failure;
  }
  Replace(std::move(tree));
  return {};
}

void LocalCloud::Replace(Json tree) {
  std::swap(tree, _tree);
  for (const auto& [number, subscription] : _subscriptions) {
    const Json now = Find(_tree, subscription.path);
    if (!subscription.isLive || now == Find(tree, subscription.path)) continue;
    _mainThread->Post([this, alive = std::weak_ptr(_alive), number = number, now = FromNode(now)] {
      if (!alive.expired()) Tell(number, now, {});
    });
  }
}
