#include "engine/device/LocalConsent.h"

namespace {
constexpr const char* kFile = "consent";
}

class LocalConsent::Form : public ConsentForm {
 public:
  Form(std::shared_ptr<Placeholder> placeholder, std::shared_ptr<Files> files, std::shared_ptr<bool> isAnswered)
      : _placeholder(std::move(placeholder)), _files(std::move(files)), _isAnswered(std::move(isAnswered)) {}

  void Show(std::function<void(const Failure&)> dismissed) override {
    const std::string text = "May advertisements be chosen for you?";
    _placeholder->Show(
        PlaceholderKind::Consent, text, [files = _files, isAnswered = _isAnswered, dismissed](bool accepted) {
          *isAnswered = true;
          dismissed(files->Folder().empty() ? Failure() : files->Write(kFile, accepted ? "given\n" : "declined\n"));
        });
  }

 private:
  const std::shared_ptr<Placeholder> _placeholder;
  const std::shared_ptr<Files> _files;
  const std::shared_ptr<bool> _isAnswered;
};

LocalConsent::LocalConsent(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder,
                           std::shared_ptr<Files> files)
    : StandIn(std::move(mainThread)),
      _placeholder(std::move(placeholder)),
      _files(std::move(files)),
      _isAnswered(std::make_shared<bool>(_files->Has(kFile))) {}

void LocalConsent::Update(const Request&, std::function<void(const Failure&)> done) {
  Later([this, done = std::move(done)] {
    const Failure trouble = Trouble();
    if (!trouble) _isUpdated = true;
    done(trouble);
  });
}

ConsentClient::Status LocalConsent::ConsentStatus() const {
  if (!_isUpdated) return Status::Unknown;
  if (!isRequired) return Status::NotRequired;
  return *_isAnswered ? Status::Obtained : Status::Required;
}

void LocalConsent::LoadForm(Loaded loaded) {
  Later([this, loaded = std::move(loaded)] {
    Failure trouble = Trouble();
    if (!trouble && !IsFormAvailable()) trouble = {3, "There's no form to show"};
    loaded(trouble ? nullptr : std::make_shared<Form>(_placeholder, _files, _isAnswered), trouble);
  });
}
