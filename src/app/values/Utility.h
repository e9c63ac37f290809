// The small helpers of the whole game. The layers above add their own to the same namespace.
#pragma once

#include "app/values/Clock.h"
#include "app/values/GameCatalogue.h"
#include "app/values/Lists.h"
#include "app/values/MoneyText.h"
