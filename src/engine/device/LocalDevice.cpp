#include "engine/device/LocalDevice.h"

#include <SDL.h>

#include "engine/base/Log.h"

void LocalDevice::OpenLink(const std::string& address) {
  if (!address.starts_with("https://") && !address.starts_with("mailto:")) {
    Log::Warning("This kind of link isn't opened: " + address);
    return;
  }
  openedLinks.push_back(address);
  if (_opensLinks && SDL_OpenURL(address.c_str()) != 0) Log::Warning(std::string("No link opened: ") + SDL_GetError());
}
