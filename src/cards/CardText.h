// Cards as players write them: "As" is the ace of spades, "10h" or "Th" the ten of hearts, "Jo" the joker.
#pragma once

#include <optional>
#include <string>
#include <vector>

std::string CardText(int id);
// A list with spaces between: "As 10h Kd". Nothing when a word is no card.
std::optional<std::vector<int>> CardsFromText(const std::string& text);
