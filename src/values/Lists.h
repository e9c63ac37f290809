// What the rules of the games ask of lists, most of them lists of card ids; texts for labels; and the developers' log.
#pragma once

#include <sstream>
#include <string>
#include <vector>

#include "engine/base/Random.h"

namespace Utility {

// ---- lists
// Takes each value of the second list out of the first one once, and returns that one.
std::vector<int>& RemoveList(std::vector<int>& listNeedRemoved, const std::vector<int>& listToBeRemoved);
// Every value once, in the order in which they first stand.
std::vector<int> RemoveDuplicateItemInList(const std::vector<int>& listNeedRemoved);
// Whether the longer list has every value of the shorter one, at least as often.
bool ContainList(const std::vector<int>& listA, const std::vector<int>& listB);
// Whether one of the lists has every value of `smallerList`, at least as often.
bool ContainList(const std::vector<std::vector<int>>& biggerList, const std::vector<int>& smallerList);
// Without the lists that another one contains. Of equal lists the first stays.
std::vector<std::vector<int>> RemoveDuplicateList(const std::vector<std::vector<int>>& originList);

// The items at the given positions.
template <class T>
std::vector<T> GetList(const std::vector<T>& input, const std::vector<int>& index) {
  std::vector<T> items;
  for (const int position : index) items.push_back(input.at(position));
  return items;
}

// The items in random order. `inputList` is empty afterwards.
template <class E>
std::vector<E> ShuffleList(std::vector<E>& inputList) {
  std::vector<E> shuffled;
  shuffled.reserve(inputList.size());
  while (!inputList.empty()) {
    const auto drawn = inputList.begin() + Random::Game().Range(0, static_cast<int>(inputList.size()));
    shuffled.push_back(std::move(*drawn));
    inputList.erase(drawn);
  }
  return shuffled;
}

// ---- texts
// `colorCode` is RRGGBB.
std::string InsertColorToText(const std::string& text, const std::string& colorCode);
// For texts from the net: only what stands around them has tags.
std::string WithoutTags(std::string text);

// ---- the developers' log; the player's build writes nothing
void DebugLog(const std::string& text);
void DebugLogError(const std::string& text);
template <class T>
void DebugList(const std::vector<T>& list, bool isLogError = false, const std::string& prefix = "") {
  std::ostringstream text;
  text << prefix;
  for (const T& item : list) text << item << ' ';
  isLogError ? DebugLogError(text.str()) : DebugLog(text.str());
}
void DebugSeparateLine(int count);

}  // namespace Utility
