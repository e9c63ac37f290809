// Sells refill packs for real money. A pack that was paid for is credited and saved before the store hears that it was
// delivered, also when it was paid in an earlier run; each payment is credited once.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/device/PurchaseClient.h"
#include "engine/scene/Component.h"

class InappPurchaser : public Component {
 public:
  using Initialized = std::function<void(bool isReady)>;
  // Called once: with "success" after the pack was credited, else with the reason.
  using Purchased = std::function<void(bool isPaid, const std::string& text)>;

  // The first call connects to the store.
  static InappPurchaser& GetInstance();

  bool IsInitialize() const { return _isInitialized; }
  void InitializePurchasing(Initialized callback = {});
  // Connects to the store first, where that's needed. One purchase runs at a time.
  void PurchaseItemConsumable(const std::string& productId, Purchased callback);

  void OnAdd() override { InitializePurchasing(); }

 private:
  void FinishInitialize(bool isReady);
  void StartPurchase(const std::string& productId);
  // Whether the store may forget the purchase.
  bool ProcessPurchase(const PurchaseClient::Product& product);
  void OnPurchaseFailed(const PurchaseClient::Product& product, const Failure& failure);
  void Answer(bool isPaid, const std::string& text);

  bool _isInitialized = false, _isInitializing = false;
  std::vector<Initialized> _initializeCallbacks;
  std::string _currentProductPurchaseID;  // what the store was asked for; empty between purchases
  Purchased _purchaseItemCalback;         // set while a purchase runs
};
