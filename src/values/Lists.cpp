/*
 * Works on card lists by value and count, and forms texts for labels and the log. RemoveList
 * changes the caller's list, while the other list functions build new ones. RemoveDuplicateList
 * and the search through several lists both rest on the ContainList that compares two. Errors and
 * separators go through DebugLog, which does nothing unless DEVELOPER_BUILD is defined.
 */
#include "values/Lists.h"

#include <algorithm>
#include <charconv>

#include "engine/base/Log.h"

std::vector<int>& Utility::RemoveList(std::vector<int>& listNeedRemoved, const std::vector<int>& listToBeRemoved) {
  // A copy, since both may be the same list.
  for (const int value : std::vector<int>(listToBeRemoved)) {
    const auto found = std::ranges::find(listNeedRemoved, value);
    // One match goes for each value, so {7, 7, 3} without {7} is {7, 3}; a missing value is
    // skipped.
    if (found != listNeedRemoved.end()) listNeedRemoved.erase(found);
  }
  return listNeedRemoved;
}

std::vector<int> Utility::RemoveDuplicateItemInList(const std::vector<int>& listNeedRemoved) {
  std::vector<int> values;
  for (const int value : listNeedRemoved) {
    if (std::ranges::find(values, value) == values.end()) values.push_back(value);
  }
  return values;
}

bool Utility::ContainList(const std::vector<int>& listA, const std::vector<int>& listB) {
  std::vector<int> shorter = listA, longer = listB;
  if (shorter.size() > longer.size()) std::swap(shorter, longer);
  std::ranges::sort(shorter);
  std::ranges::sort(longer);
  // Needs both sorted. It counts repeats: {5, 5} isn't in {5, 6}.
  return std::ranges::includes(longer, shorter);
}

bool Utility::ContainList(const std::vector<std::vector<int>>& biggerList, const std::vector<int>& smallerList) {
  return std::ranges::any_of(biggerList, [&](const std::vector<int>& list) {
    // The size is checked first because the other overload swaps its lists: {1} would otherwise
    // seem to contain {1, 2}.
    return list.size() >= smallerList.size() && ContainList(list, smallerList);
  });
}

std::vector<std::vector<int>> Utility::RemoveDuplicateList(const std::vector<std::vector<int>>& originList) {
  std::vector<bool> isContained(originList.size());
  for (size_t i = 0; i < originList.size(); ++i) {
    for (size_t j = i + 1; j < originList.size(); ++j) {
      if (!ContainList(originList[i], originList[j])) continue;
      // Marks the shorter list, or the later one of two equals.
      isContained[originList[i].size() < originList[j].size() ? i : j] = true;
    }
  }
  std::vector<std::vector<int>> rest;
  for (size_t i = 0; i < originList.size(); ++i) {
    if (!isContained[i]) rest.push_back(originList[i]);
  }
  return rest;
}

std::string Utility::InsertColorToText(const std::string& text, const std::string& colorCode) {
  return "<color=#" + colorCode + ">" + text + "</color>";
}

std::string Utility::WithoutTags(std::string text) {
  std::erase(text, '<');
  return text;
}

#ifdef DEVELOPER_BUILD
void Utility::DebugLog(const std::string& text) {
  Log::Info(text);
}
#else
void Utility::DebugLog(const std::string&) {}
#endif

void Utility::DebugLogError(const std::string& text) {
  DebugLog("error: " + text);
}

void Utility::DebugSeparateLine(int count) {
  // A negative count would turn into a huge length.
  DebugLog(std::string(std::max(count, 0), '-'));
}
