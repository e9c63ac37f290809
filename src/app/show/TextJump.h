// A banner whose letters jump one after the other, again and again.
#pragma once

#include <string>
#include <vector>

#include "engine/scene/Component.h"

class TextJump : public Component {
 public:
  struct Style {
    float fontSize = 60;
    float charJumpTime = 0.15f;         // seconds of a letter's rise, and of its fall
    float intervalBetweenChar = 0.1f;   // seconds between the starts of two letters
    float intervalBetweenEachJump = 1;  // further seconds after the last letter
    float heightJump = 40;
    float distanceBetweenChar = 2.5f;
  };
  TextJump(std::string content, const Style& style) : _content(std::move(content)), _style(style) {}

  void Awake() override;
  void OnEnable() override;

 private:
  Task Jump();

  const std::string _content;
  const Style _style;
  std::vector<Object*> _listText;
};
