// The ways out of the game: to the store, to the messenger and to a mail.
#pragma once

namespace Utility {

// To the people behind the game.
void MessageRequest();
void MailTo();
// The store page of the whole collection.
void Rate();
// Where the player rates the running edition.
void RequestRate();

}  // namespace Utility
