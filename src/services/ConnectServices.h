// Connects the game with its online services: call it once, when the application is there and before the game starts.
#pragma once

void ConnectServices();
