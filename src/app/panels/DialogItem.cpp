#include "app/panels/DialogItem.h"

#include "app/show/Animation.h"
#include "engine/view/Build.h"
#include "values/GameSetting.h"

static constexpr float kWidth = 1300, kMargin = 72, kGap = 56;
static constexpr Vec2 kButton{340, 108};

void DialogItem::Layout(const std::string& extraCaption, Action onExtra) {
  Build::Mask(Owner());
  _panel = Build::Panel(Owner(), "", {kWidth, 600});
  _crest = Build::Picture(_panel, "table/crest", {})->Owner();
  _text = Build::Text(_panel, "", {}, GameSetting::DefaultDialogItemFontSize, kCream, Align::Center, kWidth - 100);

  const auto ok = [this] { OnClickOK(); };
  _oneButtonPanel = Build::Group(_panel);
  Build::Push(_oneButtonPanel, "OK", {}, kButton, ok);
  _twoButtonPanel = Build::Group(_panel);
  _noButtonText = Build::Push(
                      _twoButtonPanel, "CANCEL", {-200, 0}, kButton, [this] { OnClickCancel(); }, "grey")
                      ->caption;
  _yesButtonText = Build::Push(_twoButtonPanel, "OK", {200, 0}, kButton, ok)->caption;
  if (extraCaption.empty()) return;
  _extraButton = Build::Push(_panel, extraCaption, {}, {740, kButton.y}, std::move(onExtra), "gold")->Owner();
}

void DialogItem::SetData(Data data) {
  _autoClose.Stop();
  _text->SetText(data.message);
  _text->SetFontSize(static_cast<float>(data.fontSize ? data.fontSize : GameSetting::DefaultDialogItemFontSize));
  _oneButtonPanel->SetActive(!data.isTwoButton);
  _twoButtonPanel->SetActive(data.isTwoButton);
  _yesButtonText->SetText(data.textYes);
  _noButtonText->SetText(data.textNo);
  FitToText();

  _okCallback = std::move(data.callback);
  _cancelCallback = std::move(data.cancelCallback);
  _isOpen = true;
  Owner()->SetAsLastSibling();
  Utility::AnimShow(Owner());
  if (data.timeHide > 0) _autoClose = Run(CloseAfter(data.timeHide));
}

// The panel is as high as its text needs.
void DialogItem::FitToText() {
  const float text = std::max(_text->TextSize().y, 120.0f);
  const float extra = _extraButton ? kButton.y + 28 : 0;
  const float height = kMargin + text + kGap + kButton.y + extra + kMargin;
  _panel->SetSize({kWidth, height});
  _crest->SetPosition({0, height / 2 - kMargin * 0.7f});
  _text->Owner()->SetPosition({0, height / 2 - kMargin - text / 2});
  const float row = kMargin + kButton.y / 2 - height / 2;
  for (Object* buttons : {_oneButtonPanel, _twoButtonPanel}) buttons->SetPosition({0, row + extra});
  if (_extraButton) _extraButton->SetPosition({0, row});
}

Task DialogItem::CloseAfter(float seconds) {
  co_await Seconds(seconds);
  OnCancel();
}

void DialogItem::OnClickOK() {
  Close(_okCallback);
}

void DialogItem::OnClickCancel() {
  OnCancel();
}

void DialogItem::OnCancel() {
  Close(_cancelCallback);
}

// Closes before it tells, so that the answer may open this very box again.
void DialogItem::Close(Action& answer) {
  if (!std::exchange(_isOpen, false)) return;
  const Action call = std::exchange(answer, {});
  _okCallback = _cancelCallback = {};
  _autoClose.Stop();
  Utility::AnimHide(Owner());
  if (call) call();
}
