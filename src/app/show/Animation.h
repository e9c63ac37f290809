// How panels open and close, and how panels are made on demand. A new show or hide of an object ends its earlier one.
#pragma once

#include <functional>
#include <string>

#include "engine/base/Decimal.h"
#include "engine/scene/Object.h"
#include "engine/scene/Task.h"

class Label;

namespace Utility {

// Shows `go`: it fades in and springs to its size. A mask among its children (Build::Mask) only fades.
void AnimShow(Object* go, std::function<void()> callBack = {});
void AnimShow(Object* go, Vec3 targetScale, std::function<void()> callBack = {});
// Fades `go` out; it takes no more touches meanwhile. At the end it's hidden, or, with a callback, left to that.
void AnimHide(Object* go, std::function<void()> callback = {});
void AnimShowSimpleFade(Object* go);

// Reports progress from 0 to 1 over `duration` seconds times the running table's speed factor, then the end.
Task AnimUpdate(float duration, std::function<void(float)> updateCallBack, std::function<void()> finalCallBack,
                float delay = 0);

// Counts from one amount to another: reports the amounts on the way, then the end, where the caller shows the last one.
Task RunAnimMoney(Decimal start, Decimal endMoney, float duration, std::function<void(Decimal)> runningCallBack,
                  std::function<void()> endCallBack);
// The same on a label, with texts before and behind the amount.
Task RunAnimMoney(Label* text, Decimal start, Decimal endMoney, std::string prefix, std::string postFix,
                  float duration);

// The scene's place for pop-up panels, above everything else. Made when it's missing.
Object* FunctionCanvas();
// A new object there, built by `layout`.
Object* CreateInstance(const Object::Layout& layout, bool willActive);

}  // namespace Utility
