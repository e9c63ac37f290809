// Every scene of the game, by name. The tables add themselves: see GameTable.
#pragma once

// Makes them known to the world, so that World::LoadScene finds them.
void AddScenes();
