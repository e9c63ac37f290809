// One message box. Each opening is answered once: by OK, by cancel, or by its end of time, which counts as cancel.
#pragma once

#include <functional>
#include <string>

#include "engine/view/Widgets.h"

class DialogItem : public Component {
 public:
  using Action = std::function<void()>;
  struct Data {
    std::string message;
    float timeHide = 0;  // seconds until it closes by itself; 0 waits for an answer
    Action callback = {};
    bool isTwoButton = false;
    Action cancelCallback = {};
    int fontSize = 0;            // 0: the usual one
    std::string textYes = "OK";  // the captions of two buttons
    std::string textNo = "CANCEL";
  };

  // Builds the box on its object, on request with a further button below the others.
  void Layout(const std::string& extraCaption = "", Action onExtra = {});

  void SetData(Data data);
  void OnClickOK();
  void OnClickCancel();
  void OnCancel();

 private:
  void FitToText();
  Task CloseAfter(float seconds);
  void Close(Action& answer);

  Object *_panel = nullptr, *_crest = nullptr;
  Label* _text = nullptr;
  Label* _yesButtonText = nullptr;
  Label* _noButtonText = nullptr;
  Object* _oneButtonPanel = nullptr;
  Object* _twoButtonPanel = nullptr;
  Object* _extraButton = nullptr;
  Action _okCallback, _cancelCallback;
  Running _autoClose;
  bool _isOpen = false;
};
