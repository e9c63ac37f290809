#include "table/panels/AdsTestPanel.h"

#include "app/show/Animation.h"
#include "engine/view/Build.h"
#include "services/AdsManager.h"
#include "services/ConsentManager.h"

void AdsTestPanel::OnClickTestAdsButton() {
  const double now = World::RealTime();
  if (now - _lastTimeTap > 10) {
    _lastTimeTap = now;
    _count = 1;
    return;
  }
  if (++_count <= 10) return;
  _count = 0;
  Open();
}

void AdsTestPanel::Open() {
  if (_testPanel) _testPanel->Destroy();
  const auto layout = [this](Object* root) {
    const auto close = [root] { Utility::AnimHide(root); };
    Build::Mask(root, close);
    Object* panel = Build::Panel(root, "ADVERTISING TEST", {900, 620}, close);
    const Vec2 size{600, 108};
    Build::Push(
        panel, "FIRST NETWORK", {0, 110}, size, [this] { OnClickTestFirstNetwork(); }, "grey");
    Build::Push(
        panel, "SECOND NETWORK", {0, -30}, size, [this] { OnClickTestSecondNetwork(); }, "grey");
    Build::Push(
        panel, "CONSENT", {0, -170}, size, [this] { OnClickTestConsent(); }, "grey");
  };
  _testPanel = Utility::CreateInstance(layout, true);
}

void AdsTestPanel::OnClickTestFirstNetwork() {
  AdsManager::GetInstancce()->ForceShowInterstitialAds(AdsManager::AdProvider::FIRST_NETWORK);
}

void AdsTestPanel::OnClickTestSecondNetwork() {
  AdsManager::GetInstancce()->ForceShowInterstitialAds(AdsManager::AdProvider::SECOND_NETWORK);
}

void AdsTestPanel::OnClickTestConsent() {
  ConsentManager::Instance().TestLoadForm();
}
