#include "services/ConsentManager.h"

#include "engine/base/Log.h"
#include "engine/device/Clients.h"
#include "services/Persistent.h"
#include "services/ServiceSettings.h"

static ConsentClient& Client() {
  return *Clients::Current().consent;
}

// Tells whether there was a failure.
static bool LogFailure(const char* step, const Failure& failure) {
  if (!failure) return false;
  Log::Error(step);
  Log::Error(failure.message);
  Log::Error(std::to_string(failure.code));
  return true;
}

ConsentManager& ConsentManager::Instance() {
  return PersistentService<ConsentManager>("ConsentManager");
}

void ConsentManager::Start() {
  After(0.05f, [this] { DelayStart(); });
}

void ConsentManager::DelayStart() {
  const ConsentClient::Request request{.isUnderAge = false,
                                       .testDevices = ServiceSettings::GetList("consent.testDevices")};
  Client().Update(request, WhileAlive(this, [this](const Failure& failure) {
                    if (!LogFailure("OnConsentInfoUpdated", failure) && Client().IsFormAvailable()) LoadConsentForm();
                  }));
}

void ConsentManager::LoadConsentForm() {
  Client().LoadForm(WhileAlive(this, [this](const std::shared_ptr<ConsentForm>& form, const Failure& failure) {
    if (LogFailure("OnLoadConsentForm", failure)) return;
    if (Client().ConsentStatus() == ConsentClient::Status::Required) Show(form);
  }));
}

void ConsentManager::Show(std::shared_ptr<ConsentForm> form) {
  _consentForm = std::move(form);
  _consentForm->Show(WhileAlive(this, [](const Failure& failure) {
    LogFailure("OnShowForm", failure);  // a refusal is an answer as well
  }));
}

void ConsentManager::TestLoadForm() {
  Client().LoadForm(WhileAlive(this, [this](const std::shared_ptr<ConsentForm>& form, const Failure& failure) {
    if (!LogFailure("load form", failure)) Show(form);
  }));
}
