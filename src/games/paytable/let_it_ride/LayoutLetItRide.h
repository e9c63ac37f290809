// Builds the table of Let It Ride.
#pragma once

class Object;

namespace paytable {

void LayoutLetItRide(Object* scene);

}  // namespace paytable
