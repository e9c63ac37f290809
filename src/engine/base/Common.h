// The standard headers that most files need; every library precompiles them.
#pragma once

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <ostream>  // the library's own flush comes before our namespace of that name
#include <string>
#include <string_view>
#include <unordered_map>
#include <utility>
#include <vector>
