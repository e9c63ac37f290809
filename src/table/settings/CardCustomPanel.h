// Lets the player choose the back of the cards. Cards that are drawn from then on have it.
#pragma once

#include <vector>

#include "app/panels/BasePopup.h"

class CardCustomPanel : public BasePopup<CardCustomPanel> {
 public:
  void Layout();
  void OnClickShowPanel();

 private:
  void OnClickScrollViewItem(const std::string& cardBackItemName);
  void SetData();

  struct Item {
    std::string CardBackItemName;
    Object* hightLightImage;
  };
  std::vector<Item> _listItem;
};
