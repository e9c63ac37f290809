// Starts the game within an application, after its scenes were added.
#pragma once

#include <string>

// The edition is one setting: the scene name of a game, such as "Spanish21", for the edition of that game alone, or
// nothing for the whole collection. The build chooses the usual one: cmake -DEDITION=Spanish21.
extern const char* const kEdition;

// Whether that game's table is among the scenes.
bool HasEdition(const std::string& edition);
// False when there is no such edition.
bool StartGame(const std::string& edition = kEdition);
