#include "engine/device/LocalCloud.h"

#include <cmath>
#include <nlohmann/json.hpp>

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

// In the tree every node with children is a map, and nothing in it is empty. Throws a Failure for what can't be stored.
CloudValue ToNode(const CloudValue& value) {
  CloudMap children;
  const auto add = [&children](const std::string& name, const CloudValue& child) {
    if (!IsName(name)) throw kBadValue;
    if (CloudValue node = ToNode(child); !node.IsNothing()) children.emplace(name, std::move(node));
  };
  if (const double* real = value.As<double>()) {
    if (!std::isfinite(*real)) throw kBadValue;
    const bool isWhole = std::abs(*real) < 9e18 && std::trunc(*real) == *real;
    return isWhole ? CloudValue(static_cast<int64_t>(*real)) : value;
  }
  if (const CloudMap* map = value.As<CloudMap>()) {
    for (const auto& [name, child] : *map) add(name, child);
  } else if (const CloudList* list = value.As<CloudList>()) {
    for (size_t i = 0; i < list->size(); ++i) add(std::to_string(i), (*list)[i]);
  } else {
    return value;
  }
  return children.empty() ? CloudValue() : CloudValue(std::move(children));
}

// The way back: children named 0, 1, 2 and so on make a list.
CloudValue FromNode(const CloudValue& node) {
  const CloudMap* children = node.As<CloudMap>();
  if (!children) return node;
  CloudList list;
  for (auto child = children->find("0"); child != children->end();
       child = children->find(std::to_string(list.size()))) {
    list.push_back(FromNode(child->second));
  }
  if (list.size() == children->size()) return list;
  CloudMap map;
  for (const auto& [name, child] : *children) map.emplace(name, FromNode(child));
  return map;
}

CloudValue Find(const CloudValue& tree, const CloudDatabase::Path& path) {
  const CloudValue* node = &tree;
  for (const std::string& name : path) {
    const CloudMap* children = node->As<CloudMap>();
    const auto child = children ? children->find(name) : CloudMap::const_iterator();
    if (!children || child == children->end()) return {};
    node = &child->second;
  }
  return *node;
}

void Put(CloudValue& node, const CloudDatabase::Path& path, size_t level, const CloudValue& value) {
  if (level == path.size()) {
    node = value;
    return;
  }
  if (!node.As<CloudMap>()) {
    if (value.IsNothing()) return;
    node = CloudMap();
  }
  CloudMap& children = std::get<CloudMap>(node);
  CloudValue& child = children[path[level]];
  Put(child, path, level + 1, value);
  if (child.IsNothing()) children.erase(path[level]);
  if (children.empty()) node = CloudValue();
}

Json ToJson(const CloudValue& node) {
  if (const CloudMap* children = node.As<CloudMap>()) {
    Json object = Json::object();
    for (const auto& [name, child] : *children) object[name] = ToJson(child);
    return object;
  }
  if (const int64_t* whole = node.As<int64_t>()) return *whole;
  if (const double* real = node.As<double>()) return *real;
  if (const bool* yes = node.As<bool>()) return *yes;
  if (const std::string* text = node.As<std::string>()) return *text;
  return nullptr;
}

CloudValue FromJson(const Json& json) {
  if (json.is_object()) {
    CloudMap map;
    for (const auto& [name, child] : json.items()) map.emplace(name, FromJson(child));
    return map;
  }
  if (json.is_array()) {
    CloudList list;
    for (const Json& child : json) list.push_back(FromJson(child));
    return list;
  }
  if (json.is_boolean()) return json.get<bool>();
  if (json.is_number_integer() && !json.is_number_unsigned()) return json.get<int64_t>();
  if (json.is_number_unsigned() && json.get<uint64_t>() <= INT64_MAX) return json.get<int64_t>();
  if (json.is_number()) return json.get<double>();
  if (json.is_string()) return json.get<std::string>();
  return {};
}

// None when the text isn't a tree. Nor is one that is deeper than the game ever writes: whoever walks through it would
// run out of stack.
std::optional<CloudValue> Parse(const std::string& text) {
  constexpr int kDeepest = 48;
  bool isTooDeep = false;
  const auto isTaken = [&](int depth, Json::parse_event_t, const Json&) {
    isTooDeep |= depth > kDeepest;
    return !isTooDeep;
  };
  const Json json = Json::parse(text, isTaken, false);
  if (json.is_discarded() || isTooDeep) return {};
  try {
    return ToNode(FromJson(json));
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
  if ((!tree || tree->IsNothing()) && !_seed.empty()) {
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
  CloudValue node;
  try {
    node = ToNode(value);
  } catch (const Failure& failure) {
    return failure;
  }
  std::lock_guard lock(_mutex);
  CloudValue tree = _tree;
  Put(tree, path, 0, node);
  if (tree == _tree) return {};
  if (!_file.empty()) {
    const std::string text = ToJson(tree).dump(1, ' ', false, Json::error_handler_t::replace);
    if (const Failure failure = Files::WriteWhole(_file, text)) return failure;
  }
  Replace(std::move(tree));
  return {};
}

void LocalCloud::Replace(CloudValue tree) {
  std::swap(tree, _tree);
  for (const auto& [number, subscription] : _subscriptions) {
    const CloudValue now = Find(_tree, subscription.path);
    if (!subscription.isLive || now == Find(tree, subscription.path)) continue;
    _mainThread->Post([this, alive = std::weak_ptr(_alive), number = number, now = FromNode(now)] {
      if (!alive.expired()) Tell(number, now, {});
    });
  }
}
