// The scene "Gallery", for developers: every widget, plate, icon, card and chip of the house in its states.
// Look here first when something of the common look has changed.
#pragma once

void AddGalleryScene();
