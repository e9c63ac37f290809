// Builds the table of Criss Cross Poker.
#pragma once

class Object;

namespace paytable {

void LayoutCrissCrossPoker(Object* scene);

}  // namespace paytable
