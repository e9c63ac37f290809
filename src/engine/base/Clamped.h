// Sums of counters that end at the limit of their type: what a player has stored may be any number.
#pragma once

#include <concepts>
#include <limits>

template <std::integral T>
constexpr T AddClamped(T count, std::type_identity_t<T> more) {
  T sum = 0;
  if (!__builtin_add_overflow(count, more, &sum)) return sum;
  return more > 0 ? std::numeric_limits<T>::max() : std::numeric_limits<T>::min();
}
