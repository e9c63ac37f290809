// Every scene of the game, by name.
#pragma once

// Makes them known to the world, so that World::LoadScene finds them.
void AddScenes();
