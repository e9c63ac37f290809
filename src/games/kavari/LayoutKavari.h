// The Kavari table: where everything lies, and how its parts know each other.
#pragma once

class Object;

void LayoutKavari(Object* scene);
