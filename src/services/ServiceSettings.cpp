#include "services/ServiceSettings.h"

#include <sstream>

#include "engine/device/Clients.h"

std::string ServiceSettings::Get(const std::string& name) {
  std::istringstream lines(Clients::Current().resources->Read("services").value_or(""));
  const std::string start = name + " = ";
  for (std::string line; std::getline(lines, line);) {
    if (line.starts_with(start)) return line.substr(start.size());
  }
  return "";
}

std::string ServiceSettings::GetOfGame(const std::string& name, GameType game) {
  if (game == GameType::ALL_IN_ONE) return Get(name + ".AllInOne");
  const GameInfo& info = GameCatalogue::Of(game);
  return info.HasScene() ? Get(name + "." + info.scene) : "";
}

std::vector<std::string> ServiceSettings::GetList(const std::string& name) {
  std::istringstream values(Get(name));
  std::vector<std::string> list;
  for (std::string value; values >> value;) list.push_back(value);
  return list;
}
