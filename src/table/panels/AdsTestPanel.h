// For developers: eleven taps within ten seconds open a panel that shows advertisements and the consent form.
#pragma once

#include "engine/scene/Object.h"

class AdsTestPanel : public Component {
 public:
  void OnClickTestAdsButton();
  void OnClickTestFirstNetwork();
  void OnClickTestSecondNetwork();
  void OnClickTestConsent();

 private:
  void Open();

  Ref<Object> _testPanel;
  int _count = 0;
  double _lastTimeTap = 0;
};
