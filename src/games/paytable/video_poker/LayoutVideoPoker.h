// Builds the machine of Video Poker.
#pragma once

class Object;

namespace paytable {

void LayoutVideoPoker(Object* scene);

}  // namespace paytable
