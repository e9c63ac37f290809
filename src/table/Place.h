// Place, for the table's views.
#pragma once

#include "engine/base/Place.h"
