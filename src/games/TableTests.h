// What developers can try out at each table, see TestActions: a line for each in the table at the end of the file.
#pragma once

void AddTableTests();
