// The scenes "TestCloudRealtime" and "TestScene", for developers: a button for each thing that can be tried out on the
// cloud, on accounts, jackpots and advertisements. What comes of it is in the log.
#pragma once

void AddServiceScenes();
