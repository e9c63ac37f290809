// Consent without a service: the form is a placeholder, and the data folder keeps the answer.
#pragma once

#include "engine/device/ConsentClient.h"
#include "engine/device/Files.h"
#include "engine/device/Placeholder.h"
#include "engine/device/StandIn.h"

class LocalConsent : public ConsentClient, public StandIn {
 public:
  bool isRequired = false;  // whether the player is where the law asks for consent

  LocalConsent(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder,
               std::shared_ptr<Files> files);

  void Update(const Request& request, std::function<void(const Failure&)> done) override;
  bool IsFormAvailable() const override { return _isUpdated && isRequired; }
  Status ConsentStatus() const override;
  void LoadForm(Loaded loaded) override;

 private:
  class Form;

  const std::shared_ptr<Placeholder> _placeholder;
  const std::shared_ptr<Files> _files;
  // Forms that are still open when the client goes keep it.
  const std::shared_ptr<bool> _isAnswered;
  bool _isUpdated = false;
};
