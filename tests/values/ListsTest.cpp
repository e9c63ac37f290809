/*
 * Tests the list helpers: removal, containment, picking, shuffling and colour markup.
 */
#include <gtest/gtest.h>

#include <map>

#include "values/Lists.h"

using List = std::vector<int>;
using Lists = std::vector<List>;

TEST(Lists, RemovesValues) {
  List list{1, 1, 2};
  // One value takes out one occurrence, so a single 1 stays; the 3 isn't in the list and is
  // ignored.
  EXPECT_EQ(&Utility::RemoveList(list, {3, 1}), &list);
  EXPECT_EQ(list, (List{1, 2}));
  EXPECT_TRUE(Utility::RemoveList(list, list).empty());
  EXPECT_EQ(Utility::RemoveDuplicateItemInList({3, 1, 3, 2, 1}), (List{3, 1, 2}));
}

TEST(Lists, Contains) {
  EXPECT_TRUE(Utility::ContainList(List{1, 2, 3}, List{3, 1}));
  EXPECT_TRUE(Utility::ContainList(List{3, 1}, List{1, 2, 3}));
  // Repeats count: two 1s need two 1s in the other list.
  EXPECT_FALSE(Utility::ContainList(List{1, 1}, List{1, 2}));
  EXPECT_FALSE(Utility::ContainList(List{7, 9}, List{7, 7, 8}));
  // Given several lists, one of them must hold all the values; with no lists even an empty search
  // fails.
  EXPECT_TRUE(Utility::ContainList(Lists{{2, 3}, {1, 2, 2}}, List{2, 2}));
  EXPECT_FALSE(Utility::ContainList(Lists{{2}}, List{2, 2}));
  EXPECT_FALSE(Utility::ContainList(Lists{}, List{}));
  EXPECT_TRUE(Utility::ContainList(Lists{{5}}, List{}));
  // {1, 2} goes since {1, 2, 3} holds it; of two equal lists one stays.
  EXPECT_EQ(Utility::RemoveDuplicateList({{1, 2}, {1, 2, 3}, {1, 2}, {4}, {4}}), (Lists{{1, 2, 3}, {4}}));
}

TEST(Lists, PicksAndShuffles) {
  EXPECT_EQ(Utility::GetList(List{5, 6, 7}, {2, 0, 2}), (List{7, 5, 7}));
  EXPECT_THROW(Utility::GetList(List{5}, {1}), std::out_of_range);

  Random::Game().Seed(1);
  std::map<List, int> orders;
  for (int i = 0; i < 6000; ++i) {
    List list{1, 2, 3};
    ++orders[Utility::ShuffleList(list)];
    ASSERT_TRUE(list.empty());
  }
  ASSERT_EQ(orders.size(), 6u);
  // 6000 shuffles over 6 orders make 1000 each, with a standard deviation of about 29.
  for (const auto& [order, count] : orders) EXPECT_NEAR(count, 1000, 150);
}

TEST(Lists, Texts) {
  EXPECT_EQ(Utility::InsertColorToText("12.5%", "00FF00"), "<color=#00FF00>12.5%</color>");
}
