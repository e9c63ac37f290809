/*
 * Checks Decimal against a second arithmetic and against fixed texts. Random amounts become exact
 * fractions of 512-bit integers, are computed there without loss, rounded once and rebuilt as a
 * Decimal, whose text must equal that of the operator's result. Where no digits fit, the operator
 * has to give the largest amount of either sign. The later tests pin down single cases of scale,
 * parsing and conversion, above all at the limits.
 */
#include <gtest/gtest.h>

#include <boost/multiprecision/cpp_int.hpp>
#include <limits>

#include "engine/base/Decimal.h"
#include "engine/base/Random.h"

namespace {

// ---- a second way to compute: exact fractions of large whole numbers, rounded once at the end
using Big = boost::multiprecision::int512_t;

// The digits take 96 bits, 32 in High and 64 in Low, and the scale only places the point among
// them.
const Big kMaxDigits = (Big(1) << 96) - 1;

// The table is built on the first call and ends at 10 to the 60th. The largest power asked for
// comes from adding two scales of up to 28, which is 56.
Big Power(int power) {
  static const std::vector<Big> powers = [] {
    std::vector<Big> list{1};
    for (int i = 0; i < 60; ++i) list.push_back(list.back() * 10);
    return list;
  }();
  return powers[power];
}

// The scale is left out: 1.50 gives 150, so callers have to bring two amounts to a common
// denominator themselves.
Big Digits(const Decimal& value) {
  const Big digits = (Big(value.High()) << 64) + value.Low();
  return value.Sign() < 0 ? Big(-digits) : digits;
}

// The whole number nearest to a fraction that isn't negative, the even one of two.
Big Nearest(const Big& top, const Big& bottom) {
  const Big whole = top / bottom;
  // Doubling the remainder compares it with a half without leaving whole numbers. 5/2 leaves a tie
  // at the even 2 and stays, 7/2 has one at 3 and becomes 4.
  const Big twice = (top - whole * bottom) * 2;
  return twice > bottom || (twice == bottom && whole % 2 != 0) ? Big(whole + 1) : whole;
}

// The digits must not be negative or above kMaxDigits, as the sign travels separately and High has
// only 32 bits.
Decimal FromDigits(const Big& digits, int scale, bool negative) {
  return Decimal::FromParts(static_cast<uint32_t>(digits >> 64), static_cast<uint64_t>(digits & ~uint64_t{0}), scale,
                            negative);
}

// top / bottom with as many of `scale` digits after the point as fit; nothing when not even the whole part does.
std::optional<Decimal> Expected(Big top, Big bottom, int scale) {
  const bool negative = (top < 0) != (bottom < 0);
  top = abs(top);
  bottom = abs(bottom);
  // Each round starts again from the exact fraction, so nothing is rounded twice. The largest
  // amount plus 0.5 doesn't fit with one digit after the point; without it the tie at an odd digit
  // goes up, past the limit, and nothing is returned.
  for (scale = std::min(scale, Decimal::kMaxScale); scale >= 0; --scale) {
    const Big digits = Nearest(top * Power(scale), bottom);
    if (digits <= kMaxDigits) return FromDigits(digits, scale, negative);
  }
  return {};
}

std::optional<Decimal> ExpectedQuotient(const Decimal& a, const Decimal& b) {
  const Big top = Digits(a) * Power(b.Scale());
  const Big bottom = Digits(b) * Power(a.Scale());
  if (Digits(a) % Digits(b) == 0) return Expected(top, bottom, std::max(a.Scale() - b.Scale(), 0));
  const auto quotient = Expected(top, bottom, Decimal::kMaxScale);
  if (!quotient) return {};
  Big digits = abs(Digits(*quotient));
  int scale = quotient->Scale();
  for (; scale > 0 && digits % 10 == 0; --scale) digits /= 10;
  return FromDigits(digits, scale, quotient->Sign() < 0);
}

// ---- amounts of every size; many are round numbers or halves, where rounding goes wrong
Decimal AnyAmount(Random& random) {
  // Choosing the number of bits first makes small amounts as frequent as huge ones; zero bits give
  // zero.
  const int bits = random.Range(0, 97);
  Big digits = ((Big(random.Next()) << 64) + random.Next()) & ((Big(1) << bits) - 1);
  if (random.Range(0, 3) == 0) {
    const Big round = Big(random.Range(1, 1000)) * 5 * Power(random.Range(0, 26));
    if (round <= kMaxDigits) digits = round;
  }
  const int scale = random.Range(0, 2) ? random.Range(0, 4) : random.Range(0, 29);
  return FromDigits(digits, scale, random.Range(0, 2) == 1);
}

// Equality ignores the scale, as 150 == 150.00 shows, while the text tells them apart.
std::string Exact(const Decimal& value) {
  return value.ToText();
}

}  // namespace

TEST(Decimal, ComputesLikeExactFractions) {
  Random random(2345);
  int tooLarge = 0;
  for (int i = 0; i < 300'000; ++i) {
    const Decimal a = AnyAmount(random), b = AnyAmount(random);
    // Both amounts get the same denominator: 1.5 and 0.25 become 1500 and 250 over 1000. Sums,
    // comparisons and remainders then need only the numerators.
    const Big top = Digits(a) * Power(b.Scale()), other = Digits(b) * Power(a.Scale());
    const Big bottom = Power(a.Scale() + b.Scale());
    const int scale = std::max(a.Scale(), b.Scale());

    // The operation is passed as a function so that it isn't run at all once five results were too
    // large.
    const auto check = [&](char sign, const std::optional<Decimal>& expected, auto compute) {
      // Each of these writes to the log: a few are enough.
      if (!expected && ++tooLarge > 5) return true;
      const Decimal result = compute();
      if (expected ? Exact(result) == Exact(*expected) : result.Abs() == Decimal::Max()) return true;
      ADD_FAILURE() << a << ' ' << sign << ' ' << b << " is " << result;
      return false;
    };
    ASSERT_TRUE(check('+', Expected(top + other, bottom, scale), [&] { return a + b; }));
    ASSERT_TRUE(check('-', Expected(top - other, bottom, scale), [&] { return a - b; }));
    ASSERT_TRUE(check('*', Expected(Digits(a) * Digits(b), bottom, a.Scale() + b.Scale()), [&] { return a * b; }));
    ASSERT_EQ(a < b, top < other) << a << ' ' << b;
    ASSERT_EQ(a == b, top == other) << a << ' ' << b;
    if (b.Sign() != 0) {
      ASSERT_TRUE(check('/', ExpectedQuotient(a, b), [&] { return a / b; }));
      // The remainder of whole numbers takes the sign of the dividend, which is also what -7.5 % 2
      // = -1.5 asks of Decimal.
      ASSERT_TRUE(check('%', Expected(top % other, bottom, scale), [&] { return a % b; }));
    }
    const int places = random.Range(0, 29);
    // Rounding never adds places, hence the smaller of the two scales. Expected always has a value
    // here, because the digits fit before and fewer places need no more of them.
    ASSERT_EQ(Exact(a.Round(places)), Exact(*Expected(Digits(a), Power(a.Scale()), std::min(places, a.Scale())))) << a;
    ASSERT_EQ(Digits(a.Truncate()), Digits(a) / Power(a.Scale())) << a;
    ASSERT_EQ(Exact(*Decimal::Parse(a.ToText())), Exact(a));
  }
}

// Sums keep the longer scale even when they are zero, and a product adds both scales. A negative
// number rounded to zero shows no sign, results past the limit stop at it, and dividing by zero
// gives 0.
TEST(Decimal, KeepsTheScaleThatTextsShow) {
  const auto number = [](const char* text) { return *Decimal::Parse(text); };
  const struct {
    Decimal value;
    const char* text;
  } cases[] = {
      {number("1.50") + 2, "3.50"},
      {number("1.5") - number("1.50"), "0.00"},
      {number("150000.00") / 1000, "150.00"},
      {Decimal(1) / 4, "0.25"},
      {Decimal(100) / number("0.1"), "1000"},
      {Decimal(1) / 3, "0.3333333333333333333333333333"},
      {Decimal(20) / 3, "6.6666666666666666666666666667"},
      {number("2.50") * number("0.4"), "1.000"},
      {-number("0.4").Round(), "0"},
      {number("-7.5") % 2, "-1.5"},
      {Decimal::Max(), "79228162514264337593543950335"},
      {Decimal::Max() + number("0.5"), "79228162514264337593543950335"},
      {Decimal::Max() * 2, "79228162514264337593543950335"},
      {-Decimal::Max() - 1, "-79228162514264337593543950335"},
      {Decimal(5) / 0, "0"},
      {Decimal::PowerOfTen(28), "10000000000000000000000000000"},
  };
  for (const auto& [value, text] : cases) EXPECT_EQ(value.ToText(), text);
  EXPECT_EQ(number("150"), number("150.00"));
  // Equal amounts need equal hashes whatever their scale, or a hashed container would hold 150 and
  // 150.00 as two keys.
  EXPECT_EQ(std::hash<Decimal>()(number("150")), std::hash<Decimal>()(number("150.00")));
}

// Digits beyond the 28th place are rounded, ties to even: a lone 5 there vanishes, 51 rounds up. A
// text past the largest amount is refused, where arithmetic would stop at the limit.
TEST(Decimal, ReadsTexts) {
  const struct {
    const char* text;
    const char* read;  // null: not a number
  } cases[] = {
      {" 12 ", "12"},
      {"5-", "-5"},
      {"+1,000.50", "1000.50"},
      {".5", "0.5"},
      {"-0", "0"},
      {"0.00000000000000000000000000005", "0.0000000000000000000000000000"},
      {"0.000000000000000000000000000051", "0.0000000000000000000000000001"},
      {"79228162514264337593543950335", "79228162514264337593543950335"},
      {"79228162514264337593543950334.5", "79228162514264337593543950334"},
      {"79228162514264337593543950336", nullptr},
      {"79228162514264337593543950335.5", nullptr},
      {"", nullptr},
      {"-", nullptr},
      {".", nullptr},
      {"1e5", nullptr},
      {"1.2.3", nullptr},
      {"--1", nullptr},
      {"-1-", nullptr},
      {"1 2", nullptr},
  };
  for (const auto& [text, read] : cases) {
    const auto value = Decimal::Parse(text);
    EXPECT_EQ(value ? value->ToText() : "not a number", read ? read : "not a number") << text;
  }
}

TEST(Decimal, ConvertsOtherNumbers) {
  constexpr int64_t kMost = std::numeric_limits<int64_t>::max(), kLeast = std::numeric_limits<int64_t>::min();
  // The least value has no positive counterpart in 64 signed bits, so negating it before the
  // conversion would overflow.
  EXPECT_EQ(Decimal(kLeast).ToText(), "-9223372036854775808");
  EXPECT_EQ(Decimal(~0ull).ToText(), "18446744073709551615");
  for (const int64_t whole : {kLeast, kLeast + 1, int64_t{-1}, int64_t{0}, kMost})
    EXPECT_EQ(Decimal(whole).ToLong(), whole);
  // Values outside the target type stop at its nearest limit, and fractions are cut off towards
  // zero.
  EXPECT_EQ((Decimal(kMost) + 1).ToLong(), kMost);
  EXPECT_EQ((Decimal(kLeast) - 1).ToLong(), kLeast);
  EXPECT_EQ(Decimal(-3.9).ToLong(), -3);
  EXPECT_EQ(Decimal(kMost).ToInt(), std::numeric_limits<int>::max());

  // Floats keep seven significant digits, so 16777216 reads 16777220. What isn't a number becomes
  // 0, and infinities become the largest amount with their sign.
  const struct {
    float real;
    const char* text;
  } cases[] = {
      {0.35f, "0.35"},
      {1 / 3.0f, "0.3333333"},
      {123456789.0f, "123456800"},
      {-1e-3f, "-0.001"},
      {1e-30f, "0"},
      {0, "0"},
      {16777216.0f, "16777220"},
      {1e28f, "9999999000000000000000000000"},
      {std::nanf(""), "0"},
      {-1e30f, "-79228162514264337593543950335"},
      {-INFINITY, "-79228162514264337593543950335"},
  };
  for (const auto& [real, text] : cases) EXPECT_EQ(Decimal(real).ToText(), text);
  EXPECT_EQ(Decimal(0.1 + 0.2).ToText(), "0.3");
  EXPECT_EQ(Decimal::Parse("0.1")->ToDouble(), 0.1);
  // The literal is rounded once. Going through a double would round twice, which can end at a
  // neighbouring float.
  EXPECT_EQ(Decimal::Parse("-2640938750475477919784798344.5")->ToFloat(), -2640938750475477919784798344.5f);
}
