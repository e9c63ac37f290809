// What players touch. Each widget is a component of an object that Build.h makes in the look of the house.
#pragma once

#include "engine/view/Arrangement.h"
#include "engine/view/Button.h"
#include "engine/view/Draggable.h"
#include "engine/view/Image.h"
#include "engine/view/Label.h"
#include "engine/view/ScrollView.h"
#include "engine/view/Slider.h"
#include "engine/view/TextInput.h"
#include "engine/view/Toggle.h"
