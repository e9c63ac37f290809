// The program behind tools/shot: plays a scene without a window and photographs it.
#include <charconv>
#include <cstdio>
#include <iterator>
#include <optional>
#include <sstream>
#include <string>
#include <vector>

#include "app/developer/TestActions.h"
#include "app/start/StartGame.h"
#include "cards/CardText.h"
#include "cards/StackShoe.h"
#include "engine/base/PreferenceStore.h"
#include "engine/scene/World.h"
#include "engine/view/Player.h"
#include "games/Scenes.h"
#include "services/ConnectServices.h"

static const char* const kUsage =
    "shot SCENE [what to do, in this order] ...\n"
    "  --tap CAPTION|NAME|X,Y   taps, as soon as that can be tapped; a place is in canvas units, 0,0 in the middle\n"
    "  --drag X,Y,X,Y           from one place to another\n"
    "  --hold X,Y,X,Y           the same, and the finger stays down\n"
    "  --cards \"Kh 10d As\"      the next cards that the table draws\n"
    "  --dice \"4 4 1\"           the next dice\n"
    "  --wait SECONDS           lets time pass\n"
    "  --at SECONDS             lets time pass until so long after the start\n"
    "  --until CAPTION|TEXT     lets time pass until that can be tapped or read, and tells how long it took\n"
    "  --out FILE.png           takes a picture, or FILE.jpg, which is smaller\n"
    "  --test NAME              tries something out, see games/TableTests\n"
    "  --list                   prints what can be tapped and what can be read\n"
    "and for the whole run:\n"
    "  --size 1280x720  --seed NUMBER  --data FOLDER\n"
    "  --store KEY=VALUE        a whole number is stored as one; write amounts of money as 500.0\n"
    "  --edition                the scene as the edition of its game alone\n";

static void Store(const std::string& entry) {
  const size_t equals = entry.find('=');
  if (equals == std::string::npos) return;
  const std::string key = entry.substr(0, equals), value = entry.substr(equals + 1);
  char* end = nullptr;
  const long number = std::strtol(value.c_str(), &end, 10);
  if (!value.empty() && *end == 0) {
    PreferenceStore::Current().SetInt(key, static_cast<int>(number));
  } else {
    PreferenceStore::Current().SetString(key, value);
  }
}

static void List(const Player& player) {
  for (const std::string& name : player.Tappable()) std::printf("tap:  %s\n", name.c_str());
  for (const std::string& text : player.Texts()) std::printf("text: %s\n", text.c_str());
}

static bool Drag(Player& player, const std::string& places, bool letsGo) {
  Vec2 from, to;
  if (std::sscanf(places.c_str(), "%f,%f,%f,%f", &from.x, &from.y, &to.x, &to.y) != 4) return false;
  letsGo ? player.Drag(from, to) : player.Hold(from, to);
  return true;
}

static bool WaitUntil(Player& player, const std::string& what) {
  constexpr double kStep = 0.1, kPatience = 60;
  for (double waited = 0; waited < kPatience; waited += kStep) {
    if (player.CanTap(what) || player.Sees(what)) return std::printf("%5.1f s until %s\n", waited, what.c_str()) > 0;
    player.Wait(kStep);
  }
  std::fprintf(stderr, "%s never came\n", what.c_str());
  return false;
}

static void StackDice(const std::string& text) {
  std::istringstream numbers(text);
  StackShoe(std::vector<int>(std::istream_iterator<int>(numbers), {}));
}

template <class Number>
static std::optional<Number> ToNumber(const std::string& text) {
  Number number{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

// What the command line asks for.
struct Plan {
  std::string scene;
  bool isEdition = false;
  Application::Options options{.headless = true, .seed = 1, .data = "", .assets = "", .width = 1280, .height = 720};
  std::vector<std::string> stored;
  std::vector<std::pair<std::string, std::string>> steps;
};

static std::optional<Plan> Read(const std::vector<std::string>& arguments) {
  if (arguments.empty() || arguments[0].starts_with('-')) return {};
  Plan plan;
  plan.scene = arguments[0];
  for (size_t i = 1; i < arguments.size(); ++i) {
    const std::string& option = arguments[i];
    const bool hasValue = option != "--list" && option != "--edition" && i + 1 < arguments.size();
    const std::string value = hasValue ? arguments[++i] : "";
    if (option == "--size") {
      int &width = plan.options.width, &height = plan.options.height;
      if (std::sscanf(value.c_str(), "%dx%d", &width, &height) != 2 || width < 1 || height < 1) return {};
    } else if (option == "--edition") {
      plan.isEdition = true;
    } else if (option == "--seed") {
      plan.options.seed = ToNumber<uint64_t>(value);
      if (!plan.options.seed) return {};
    } else if (option == "--data") {
      plan.options.data = value;
    } else if (option == "--store") {
      plan.stored.push_back(value);
    } else {
      const bool isTime = option == "--wait" || option == "--at";
      if (isTime && !ToNumber<double>(value)) return {};
      if (option == "--cards" && !CardsFromText(value)) return {};
      plan.steps.emplace_back(option, value);
    }
  }
  return plan;
}

static bool Open(const Plan& plan) {
  for (const std::string& entry : plan.stored) Store(entry);
  AddScenes();
  ConnectServices();
  if (!StartGame(plan.isEdition ? plan.scene : "")) return false;
  if (!World::HasScene(plan.scene)) {
    std::fprintf(stderr, "There is no scene %s, only:\n", plan.scene.c_str());
    for (const std::string& name : World::SceneNames()) std::fprintf(stderr, "  %s\n", name.c_str());
    return false;
  }
  if (!plan.isEdition) World::LoadScene(plan.scene);  // an edition opens it by itself
  return true;
}

// Whether it could be done; nothing for a step that doesn't exist.
static std::optional<bool> Take(const std::string& step, const std::string& value, Application& application,
                                Player& player) {
  if (step == "--tap") return player.WaitFor(value), player.Tap(value);
  if (step == "--drag") return Drag(player, value, true);
  if (step == "--hold") return Drag(player, value, false);
  if (step == "--until") return WaitUntil(player, value);
#ifdef DEVELOPER_BUILD
  if (step == "--test") return TestActions::Run(value);
#endif
  if (step == "--out") return application.Photograph(value);
  if (step == "--cards") {
    StackShoe(*CardsFromText(value));
  } else if (step == "--dice") {
    StackDice(value);
  } else if (step == "--wait") {
    player.Wait(*ToNumber<double>(value));
  } else if (step == "--at") {
    player.Wait(*ToNumber<double>(value) - World::RealTime());
  } else if (step == "--list") {
    List(player);
  } else {
    return {};
  }
  return true;
}

int main(int count, char** arguments) {
  const std::optional<Plan> plan = Read({arguments + 1, arguments + count});
  if (!plan) return std::fputs(kUsage, stderr), 2;
  Application application(plan->options);
  if (!Open(*plan)) return 1;
  Player player(application);
  player.Wait(1 / 30.0);
  bool isGood = true;
  for (const auto& [step, value] : plan->steps) {
    const std::optional<bool> isDone = Take(step, value, application, player);
    if (!isDone) return std::fprintf(stderr, "Unknown: %s\n%s", step.c_str(), kUsage), 2;
    isGood &= *isDone;
  }
  return isGood ? 0 : 1;
}
