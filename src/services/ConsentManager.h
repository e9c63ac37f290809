// Asks the player for consent to personalised advertising, once at every start and only where the law wants it. The
// consent service keeps the answer and tells the advertising networks.
#pragma once

#include "engine/device/ConsentClient.h"
#include "engine/scene/Component.h"

class ConsentManager : public Component {
 public:
  // The first call begins to ask.
  static ConsentManager& Instance();

  void Start() override;
  // For developers: shows the form in any case.
  void TestLoadForm();

 private:
  void DelayStart();
  // Shows the form if that's needed.
  void LoadConsentForm();
  void Show(std::shared_ptr<ConsentForm> form);

  std::shared_ptr<ConsentForm> _consentForm;
};
