// The plain panel that stands for an advertisement, a payment or a consent form. It lies over every scene.
#pragma once

#include <string>

#include "engine/device/Placeholder.h"

void ShowPlaceholder(PlaceholderKind kind, const std::string& text, Placeholder::Done done);
