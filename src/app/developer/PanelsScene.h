// The scene "Panels", for developers: a button for each panel that all tables share, and for the log consoles.
#pragma once

void AddPanelsScene();
