/*
 * Tests how amounts become text, how text becomes numbers and how a counter runs from one amount
 * to another. Decimals are mostly compared as text, so digits after the point matter, even zeros.
 * Amount turns a literal into a Decimal without passing through a double, and needs it to be a
 * valid number.
 */
#include <gtest/gtest.h>

#include "values/MoneyText.h"

static Decimal Amount(const char* text) {
  return *Decimal::Parse(text);
}

TEST(MoneyText, PlainAndShort) {
  const struct {
    const char* amount;
    const char* plain;
    const char* brief;
  } cases[] = {
      {"22.5", "22", "22"},
      {"23.5", "24", "24"},
      {"9999.6", "10000", "10000"},
      {"10000", "10000", "10K"},
      {"12250", "12250", "12.2K"},
      {"50000", "50000", "50K"},
      {"99999", "99999", "100.0K"},
      {"99999.5", "100.0K", "100.0K"},
      {"100000", "100K", "100K"},
      {"123456", "123.5K", "123.5K"},
      {"150000.00", "150.0K", "150.0K"},
      {"99999999", "100000.0K", "100000.0K"},
      {"100000000", "100M", "100M"},
      {"99999999999", "100000.0M", "100000.0M"},
      {"100000000000", "100B", "100B"},
      {"100000000000000", "100T", "100T"},
      {"99999999999999999", "100000.0T", "100000.0T"},
      {"100000000000000000", "100 Quad", "100 Quad"},
      {"100000000000000000000", "100 Quin", "100 Quin"},
      {"100000000000000000000000", "100Sex", "100Sex"},
      {"100000000000000000000000000", "100 Sep", "100 Sep"},
      {"5000000000000000000000000000", "5000 Sep", "5000 Sep"},
      {"10000000000000000000000000000", "10 Oct", "10 Oct"},
      {"-50000", "-50000", "-50000"},
      {"-100000000", "-100000000", "-100000000"},
      {"-100000001", "100000001", "100.0M"},
      {"-123456789", "123456789", "123.5M"},
  };
  // Positive amounts are shortened from 10000 on by ConvertToKM and from 100000 on by
  // ConvertMoneyNormal, which 99999.5 reaches by rounding. Halves go to the even digit: 22.5 gives
  // 22, 12250 gives 12.2K. The unit is chosen before the rounding to one decimal, so 99999999
  // stays in K as 100000.0K.
  for (const auto& [amount, plain, brief] : cases) {
    EXPECT_EQ(Utility::ConvertMoneyNormal(Amount(amount)), plain) << amount;
    EXPECT_EQ(Utility::ConvertToKM(Amount(amount)), brief) << amount;
  }
  EXPECT_EQ(Utility::ConvertToKM(123456, true), "123.456K");
}

TEST(MoneyText, SumsAreExactAndShort) {
  const std::pair<const char*, const char*> cases[] = {
      {"44", "44"},         {"2.50", "2.5"},         {"12.0", "12"},          {"99999", "99999"},
      {"100000", "100K"},   {"123456", "123.5K"},    {"123999", "124K"},      {"1026000.00", "1026K"},
      {"1234567", "1235K"}, {"99999999", "100000K"}, {"123456789", "123.5M"}, {"1234567890", "1235M"},
      {"-12.5", "-12.5"},
  };
  // 123456 keeps a decimal as 123.5K, while 1234567 becomes 1235K. A zero after the point is
  // dropped, so 123999 gives 124K.
  for (const auto& [amount, text] : cases) EXPECT_EQ(Utility::ConvertSum(Amount(amount)), text) << amount;
}

TEST(MoneyText, Rounding) {
  EXPECT_EQ(Utility::RoundDecial(Amount("2.25"), 1).ToText(), "2.2");
  EXPECT_EQ(Utility::RoundDecial(Amount("2.35"), 1).ToText(), "2.4");
  EXPECT_EQ(Utility::RoundDecial(5, 1).ToText(), "5");
  EXPECT_EQ(Utility::GetStepValue(Amount("50"), 20).ToText(), "2.5");
  EXPECT_FLOAT_EQ(Utility::RoundFloat(-12.345f, 1), -12.3f);
  // Cut toward zero to a multiple of 2: -7.9 / 2 is -3.95, kept as -3, and times 2 is -6.
  EXPECT_FLOAT_EQ(Utility::GetRoundedValue(-7.9f, 2), -6);
  // 9 of 46 is 19.565 percent, cut after one decimal and not rounded up to 19.6.
  EXPECT_FLOAT_EQ(Utility::ConvertToPercentString(9, 46), 19.5f);
  EXPECT_FLOAT_EQ(Utility::ConvertToPercentString(1, 3), 33.3f);
  EXPECT_FLOAT_EQ(Utility::ConvertToPercentString(0, 0), 0);
}

TEST(MoneyText, ReadsNumbers) {
  const struct {
    const char* text;
    bool asBool;
    int64_t asLong;
    const char* asDecimal;
  } cases[] = {
      {"", false, 0, "0"},
      {"True", true, 0, "0"},
      {" true", false, 0, "0"},
      {"1", false, 1, "1"},
      {" +12 ", false, 12, "12"},
      {"+-5", false, 0, "0"},
      {"1,000", false, 0, "1000"},
      {"3.0", false, 0, "3.0"},
      {"1e5", false, 0, "0"},
      {"-9223372036854775808", false, INT64_MIN, "-9223372036854775808"},
      {"9223372036854775808", false, 0, "9223372036854775808"},
  };
  // ParseLong takes outer spaces and one sign; separators, points, exponents and a value one past
  // INT64_MAX give 0. ParseDecimal also reads 1,000 and keeps the zero of 3.0.
  for (const auto& [text, asBool, asLong, asDecimal] : cases) {
    EXPECT_EQ(Utility::ParseBool(text), asBool) << text;
    EXPECT_EQ(Utility::ParseLong(text), asLong) << text;
    EXPECT_EQ(Utility::ParseDecimal(text).ToText(), asDecimal) << text;
  }
  EXPECT_EQ(Utility::ParseInt("2147483647"), INT32_MAX);
  EXPECT_EQ(Utility::ParseInt("2147483648"), 0);
}

static std::vector<std::string> Counted(const char* start, const char* end, float duration) {
  std::vector<std::string> texts;
  // Next moves before Value is read, so the start itself isn't in the list.
  for (MoneyCount count(Amount(start), Amount(end), duration); count.Next();) texts.push_back(count.Value().ToText());
  return texts;
}

TEST(MoneyCount, RunsTowardTheEnd) {
  // 1000 in one second takes 20 steps of 50, one every 0.05 seconds.
  const auto rising = Counted("0", "1000", 1);
  ASSERT_EQ(rising.size(), 20u);
  EXPECT_EQ(rising.front(), "50.0");
  EXPECT_EQ(rising.back(), "1000.0");
  EXPECT_EQ(Counted("100", "0", 0.1f), (std::vector<std::string>{"50.0", "0.0"}));
  // A step is never too small to arrive, nor does it go beyond the end.
  EXPECT_TRUE(Counted("1000", "999.99", 1).empty());
  // A twentieth of 0.25 is 0.0125, too small, so the step is 0.1; after 0.2 another would pass the
  // end, and the count stops short of it.
  EXPECT_EQ(Counted("0", "0.25", 1), (std::vector<std::string>{"0.1", "0.2"}));
  EXPECT_TRUE(Counted("0", "5", 0).empty());
}
