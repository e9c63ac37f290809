// The scene "Cards", for developers: two hands are dealt, turned, lit, joined by a sixth card and swept away.
#pragma once

void AddCardsScene();
