// The small helpers of the whole game. The layers above add their own to the same namespace.
#pragma once

#include "values/Clock.h"
#include "values/GameCatalogue.h"
#include "values/Lists.h"
#include "values/MoneyText.h"
