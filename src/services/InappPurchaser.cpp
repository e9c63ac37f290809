#include "services/InappPurchaser.h"

#include "app/panels/RefillPackPanelController.h"
#include "app/player/UserController.h"
#include "engine/device/Clients.h"
#include "services/AdsManagerIsolate.h"
#include "services/Persistent.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"
#include "values/Utility.h"

using Utility::DebugLog;
using Utility::DebugLogError;

static PurchaseClient& Store() {
  return *Clients::Current().purchases;
}

InappPurchaser& InappPurchaser::GetInstance() {
  return PersistentService<InappPurchaser>("InappPurchaser");
}

// ---- connecting to the store

void InappPurchaser::InitializePurchasing(Initialized callback) {
  if (!callback) callback = [](bool) {};
  if (_isInitialized) return callback(true);
  _initializeCallbacks.push_back(std::move(callback));
  if (std::exchange(_isInitializing, true)) return;

  std::vector<PurchaseClient::Product> products;
  for (const std::string& id : AdsManagerIsolate::GetListProductID()) products.emplace_back().id = id;
  PurchaseClient::Listener listener;
  listener.initialized = WhileAlive(this, [this] { FinishInitialize(true); });
  listener.initializeFailed = WhileAlive(this, [this](const Failure&) {
    DebugLog("Purchaser Init failed");
    FinishInitialize(false);
  });
  listener.purchased =
      WhileAlive(this, [this](const PurchaseClient::Product& product) { return ProcessPurchase(product); });
  listener.purchaseFailed = WhileAlive(this, [this](const PurchaseClient::Product& product, const Failure& failure) {
    OnPurchaseFailed(product, failure);
  });
  Store().Initialize(products, listener);
}

// The store first delivers what is left from earlier runs. A waiting purchase starts after that, so that it isn't taken
// for one of those.
void InappPurchaser::FinishInitialize(bool isReady) {
  _isInitialized = isReady;
  _isInitializing = false;
  After(0, [isReady, callbacks = std::exchange(_initializeCallbacks, {})] {
    for (const Initialized& callback : callbacks) callback(isReady);
  });
}

// ---- a purchase

void InappPurchaser::PurchaseItemConsumable(const std::string& productId, Purchased callback) {
  DebugLogError("Purchase item Consumable" + productId);
  if (_purchaseItemCalback) return callback(false, "Another purchase is still running");
  _purchaseItemCalback = std::move(callback);
  InitializePurchasing(
      [this, productId](bool isReady) { isReady ? StartPurchase(productId) : Answer(false, "Not available"); });
}

void InappPurchaser::StartPurchase(const std::string& productId) {
  const PurchaseClient::Product* product = Store().Find(productId);
  if (!product) return Answer(false, "Product null");
  if (!product->isAvailable) return Answer(false, "Product not available");
  DebugLog("purchasing product " + productId + " transID: " + product->transactionID);
  _currentProductPurchaseID = productId;
  Store().Buy(productId);
}

void InappPurchaser::Answer(bool isPaid, const std::string& text) {
  _currentProductPurchaseID.clear();
  if (const Purchased callback = std::exchange(_purchaseItemCalback, {})) callback(isPaid, text);
}

// Credits a refill pack unless that payment was credited before. Credit and payment reach the device together.
static bool Credit(const std::string& transaction) {
  const std::string known = MyPlayerDataSaver::GetString(PlayerPrefKey::RefillPackTransactions, "");
  const bool isKnown = ("\n" + known).find("\n" + transaction + "\n") != std::string::npos;
  if (transaction.empty() || !isKnown) {
    MyPlayerDataSaver::SetString(PlayerPrefKey::RefillPackTransactions, known + transaction + "\n");
    UserController::GetInstance().AddRefillPack();
    return true;
  }
  return false;
}

bool InappPurchaser::ProcessPurchase(const PurchaseClient::Product& product) {
  const std::vector<std::string> packs = AdsManagerIsolate::GetListProductID();
  const bool isPack = std::find(packs.begin(), packs.end(), product.id) != packs.end();
  const bool isCredited = isPack && Credit(product.transactionID);
  // Whoever gets a pack is told, also when it was paid for in an earlier run.
  if (isCredited && product.id != _currentProductPurchaseID)
    After(0, [] { RefillPackPanelController::ShowReceived(); });
  if (product.id == _currentProductPurchaseID) {
    DebugLog("ProcessPurchase: PASS. Product: '" + product.id + "'");
    After(0, [this] { Answer(true, "success"); });
  } else {
    DebugLogError("ProcessPurchase: FAIL. Unrecognized product: '" + product.id + "'");
    if (!_currentProductPurchaseID.empty()) After(0, [this] { Answer(false, "Unrecognized product"); });
  }
  return isPack && MyPlayerDataSaver::Secure();
}

void InappPurchaser::OnPurchaseFailed(const PurchaseClient::Product& product, const Failure& failure) {
  DebugLog("OnPurchaseFailed: FAIL. Product: '" + product.id + "', PurchaseFailureReason: " + failure.message);
  Answer(false, failure.message);
}
