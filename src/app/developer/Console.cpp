#include "app/developer/Console.h"

#ifdef DEVELOPER_BUILD

#include "app/developer/TestActions.h"
#include "engine/view/Application.h"
#include "engine/view/Build.h"

static constexpr Vec2 kWindow{1880, 1040}, kList{1840, 736}, kTest{420, 84};
static constexpr float kFontSize = 40;

static Color ColorOf(LogLevel type) {
  return type == LogLevel::Error ? Color{255, 0, 0} : type == LogLevel::Warning ? Color{255, 235, 4} : kWhite;
}

Console* Console::Make() {
  Object* object = World::Persistent()->AddChild("Console");
  object->SetLayer(Layer::TopUI);
  auto* console = object->Add<Console>();
  console->_openButton = Build::Push(
                             object, "Show Debug Log", {-816, -486}, {288, 108}, [=] { console->Show(true); }, "grey")
                             ->Owner();
  console->_window = Build::Plate(object, {}, kWindow, "ui/panel")->Owner();
  console->_window->Add<TouchArea>();
  console->_window->Add<Draggable>();
  Build::Heading(console->_window, "Console", {0, 480}, 36);
  console->_tests = Build::List(console->_window, {0, 400}, {kList.x, kTest.y + 8}, true);
  console->_list = Build::List(console->_window, {0, -22}, kList);
  const float row = -456;
  Build::Push(
      console->_window, "Clear", {-620, row}, {560, 72}, [=] { console->Clear(); }, "grey");
  Build::Push(
      console->_window, "Hide", {-40, row}, {560, 72}, [=] { console->Show(false); }, "grey");
  Build::Text(console->_window, "Collapse", {420, row}, 34, kCream, Align::Left);
  Build::Check(console->_window, {370, row}, false, [=](bool on) { console->Collapse(on); });
  console->Listen(Application::kKeyDown, [=](int key) {
    if (key == kToggleKey) console->Show(!console->_window->ActiveSelf());
  });
  console->Show(true);
  return console;
}

void Console::MakeWithKey() {
  auto* waiting = World::Persistent()->AddChild("Console key")->Add<Component>();
  waiting->Listen(Application::kKeyDown, [waiting](int key) {
    if (key != kToggleKey) return;
    waiting->Owner()->Destroy();
    Make();
  });
}

void Console::AddTests() {
  _tests->content->DestroyChildren();
  float left = 0;
  for (const std::string& name : TestActions::Names()) {
    const auto run = [this, name] {
      Show(false);
      if (!TestActions::Run(name)) Log::Warning("Not now: " + name);
    };
    Build::Push(_tests->content, name, {left + kTest.x / 2, 0}, kTest, run, "blue");
    left += kTest.x + 12;
  }
  _tests->content->SetSize({left, kTest.y});
}

void Console::Show(bool show) {
  if (show) AddTests();
  _window->SetActive(show);
  _openButton->SetActive(!show);
}

void Console::Update() {
  for (LogMessage& message : _inbox.Take()) _logs.push_back(std::move(message));
  if (_window->Active()) AddRows();
}

void Console::AddRows() {
  for (; _listed < _logs.size(); ++_listed) {
    const LogMessage& log = _logs[_listed];
    if (_collapse && _listed > 0 && log.message == _logs[_listed - 1].message) continue;
    Label* row = Build::Text(_list->content, log.message, {20 - kList.x / 2, -_height}, kFontSize, ColorOf(log.type),
                             Align::Left, kList.x - 40);
    row->SetTags(false);
    row->Owner()->SetPivot({0, 1});
    const float height = row->TextSize().y;
    row->Owner()->SetSize({kList.x - 40, height});
    _height += height;
    _list->content->SetSize({kList.x, _height});
  }
}

void Console::Clear() {
  _logs.clear();
  Collapse(_collapse);
}

void Console::Collapse(bool collapse) {
  _collapse = collapse;
  _list->content->DestroyChildren();
  _list->SetPlace(1);
  _listed = 0;
  _height = 0;
}

#endif
