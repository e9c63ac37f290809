/*
 * Gathers the log into rows over whatever scene is open. Each frame Update empties the inbox and
 * GetItem puts each message into a row, either a cleared one or a new one; a tap on the row hands
 * its text and stack trace to ShowDetailLog. Layout has to run before the first Update, which uses
 * the view and the list, so Make calls it as soon as the component is added.
 */
#include "app/developer/MyConsoleLog.h"

#ifdef DEVELOPER_BUILD

#include "engine/view/Build.h"
#include "values/MoneyText.h"

static constexpr Vec2 kList{1240, 860};

MyConsoleLog* MyConsoleLog::Make() {
  Object* object = World::Persistent()->AddChild("MyConsoleLog");
  object->SetLayer(Layer::TopUI);
  auto* console = object->Add<MyConsoleLog>();
  console->Layout();
  return console;
}

void MyConsoleLog::Layout() {
  constexpr float kTop = 490, kHeight = 84;
  Build::Push(
      Owner(), "LOG", {-860, kTop}, {160, kHeight}, [this] { OnToggleShow(); }, "blue");
  // All but the LOG button hangs below this group, so that button stays to bring the view back.
  _view = Build::Group(Owner());
  _backgroundImage = Build::Picture(_view, "ui/pixel", {0, -50}, {1920, 980})->Owner();
  _backgroundImage->Get<Image>()->SetColor(kInk.WithAlpha(0.9f));
  _backgroundImage->SetActive(false);
  Build::Push(
      _view, "CLEAR", {-680, kTop}, {180, kHeight}, [this] { OnClickClearLog(); }, "grey");
  Build::Push(
      _view, "FULL VIEW", {-460, kTop}, {240, kHeight}, [this] { ShowFullView(); }, "grey");
  _rayCastText = Build::Push(
                     _view, "no ray cast", {-160, kTop}, {340, kHeight}, [this] { ToggleRayCast(); }, "grey")
                     ->caption;
  _textSizeInputField = Build::Field(_view, "Size", {100, kTop}, {140, kHeight}, TextInput::Kind::WholeNumber);
  _textSizeInputField->SetSilently(std::to_string(_textSize));
  _textSizeInputField->OnEnd([this](const std::string&) { OnTextSizeChange(); });

  _list = Build::List(_view, {-320, -20}, kList);
  // Matches _isRayCast, which starts as false; ToggleRayCast changes both together.
  _list->Owner()->Get<TouchArea>()->SetCatchesTouches(false);
  _list->content->Add<Arrangement>(Arrangement::Kind::Column, 4.0f);

  _detailItem = Build::Plate(_view, {620, -20}, {640, kList.y})->Owner();
  ScrollView* detail = Build::List(_detailItem, {}, {620, kList.y - 20});
  _detailText = Build::Text(detail->content, "", {-290, -10}, 28, kCream, Align::Left, 580);
  // Messages are shown as they were written, even when they contain something like <b>.
  _detailText->SetTags(false);
  _detailText->Owner()->SetPivot({0, 1});
  _detailItem->SetActive(false);
}

void MyConsoleLog::Update() {
  for (const LogMessage& message : _inbox.Take()) {
    if (message.type != LogLevel::Warning) GetItem(message);
  }
}

// Rows that were cleared are used again, as long as the view is shown.
void MyConsoleLog::GetItem(const LogMessage& message) {
  // Searched from the front, so after a clear the rows fill up again from the top.
  const auto hidden = std::find_if(_listItem.begin(), _listItem.end(),
                                   [](const auto& item) { return !item->button->Owner()->ActiveSelf(); });
  Item* item = nullptr;
  if (_view->Active() && hidden != _listItem.end()) {
    item = hidden->get();
  } else {
    // Each Item has its own allocation, because the button keeps a pointer to it, which must hold
    // when the vector grows.
    item = _listItem.emplace_back(std::make_unique<Item>()).get();
    Object* row = Build::Group(_list->content, {}, "message");
    // The message is read at the tap, so a row that is used again shows its present one.
    item->button = Build::MakeButton(
        row, [this, item] { ShowDetailLog(item->message.message + "\n" + item->message.stackTrace); });
    row->Get<TouchArea>()->SetCatchesTouches(_isRayCast);
    item->text = Build::Text(row, "", {}, 32, kWhite, Align::Left, kList.x - 40);
    item->text->SetTags(false);
    item->text->Owner()->SetPivot({0.5f, 0.5f});
  }
  item->message = message;
  item->text->SetText(message.message);
  item->text->SetColor(message.type == LogLevel::Error ? Color{255, 0, 0} : kWhite);
  Fit(*item);
  item->button->Owner()->SetActive(true);
}

void MyConsoleLog::Fit(Item& item) const {
  // The font size comes first, since the height measured next depends on it.
  item.text->SetFontSize(static_cast<float>(_textSize));
  const Vec2 size{kList.x - 40, item.text->TextSize().y};
  item.text->Owner()->SetSize(size);
  item.button->Owner()->SetSize(size);
}

void MyConsoleLog::OnClickClearLog() {
  // Rows are only hidden; GetItem finds them by that.
  for (const auto& item : _listItem) item->button->Owner()->SetActive(false);
}

void MyConsoleLog::OnTextSizeChange() {
  const int size = Utility::ParseInt(_textSizeInputField->Text());
  if (size <= 0) return;
  _textSize = size;
  for (const auto& item : _listItem) Fit(*item);
}

void MyConsoleLog::ToggleRayCast() {
  _isRayCast = !_isRayCast;
  _rayCastText->SetText(_isRayCast ? "Ray cast enabled" : "no ray cast");
  _list->Owner()->Get<TouchArea>()->SetCatchesTouches(_isRayCast);
  // Changes the rows that exist; GetItem gives later ones the same setting.
  for (const auto& item : _listItem) item->button->Owner()->Get<TouchArea>()->SetCatchesTouches(_isRayCast);
}

void MyConsoleLog::ShowDetailLog(const std::string& message) {
  _detailText->SetText(message);
  const float height = _detailText->TextSize().y;
  _detailText->Owner()->SetSize({580, height});
  // The content is 20 higher than the text, which starts 10 below its top: 300 of text make 320.
  _detailText->Owner()->Parent()->SetSize({620, height + 20});
  // The details vanish for a tenth of a second at each tap, even if they were open already.
  _detailItem->SetActive(false);
  After(0.1f, [this] { _detailItem->SetActive(true); });
}

#endif
