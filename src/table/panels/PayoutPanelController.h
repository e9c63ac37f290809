// The pay table at the left of a table: the rows of every bet, in a list that scrolls and slides away. After a round
// the row that counted is marked and moved into view. A table derives its panel and declares its PayoutGroups.
#pragma once

#include "app/show/BaseUiController.h"
#include "table/panels/PayoutGroup.h"

class PayoutPanelController : public BaseUiController {
 public:
  template <class T, class... Args>
  static T* Make(Object* parent, Args&&... args) {
    return parent->AddChild("pay table")->Add<T>(std::forward<Args>(args)...);
  }
  void OnAdd() override;
  // Open at first.
  void Start() override;
  void Update() override;

  void OnClickOpen();
  void OnClickClose();
  // The cloth needs its place for a while. Afterwards it's open again, if it was.
  void Fold(bool isFolded);

  // ---- marks; a null row has none
  void HightlightItem(PayoutTableItem* item, bool isWin, bool willReset);
  virtual void ResetHightLight();
  // Marks a row and brings it into view.
  void MarkItem(PayoutTableItem* item, bool isWin);

  // ---- the list
  // Brings the rows of the item's bet to the top of the list, or as far up as leaves the item in view, unless another
  // one above it would go.
  void ScrollToItem(PayoutTableItem* item, const PayoutTableItem* above = nullptr);
  // 1 is the top, 0 the bottom.
  void ScrollTo(float value) { Glide(value, 0); }
  void ScrollToTop() { ScrollTo(1); }
  void ScrollToBottom() { ScrollTo(0); }

 private:
  friend class PayoutGroup;
  void Slide(bool isOpen, float seconds);
  void Glide(float place, float seconds);
  float Room() const;
  float Depth(const Object* row) const;
  // At once, or when the running round is over.
  void BetweenRounds(std::function<void()> change);
  void BetweenRounds();

  std::vector<PayoutGroup*> _groups;
  bool _opensAgain = false;
  Object *_payOutTable = nullptr, *_openButton = nullptr, *_closeButton = nullptr;
  ScrollView* _list = nullptr;
  Object* _rest = nullptr;    // room below the last bet
  Label* _heading = nullptr;  // of the bet whose rows are at the top
  std::vector<std::function<void()>> _changes;
};
