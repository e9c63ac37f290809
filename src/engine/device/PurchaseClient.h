// The store that sells for real money. Every call back comes later and on the main thread.
// A payment is safe: until its purchase is completed, the store delivers it again at every start.
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/device/Failure.h"

class PurchaseClient {
 public:
  // A consumable can be bought again as soon as it's completed, the other kind only once.
  enum class ProductType { Consumable, NonConsumable };
  struct Product {
    std::string id;
    ProductType type = ProductType::Consumable;
    bool isAvailable = true;
    std::string transactionID;  // of its latest purchase
  };
  struct Listener {
    std::function<void()> initialized;
    std::function<void(const Failure&)> initializeFailed;
    // A product has been paid for, in this run or an earlier one. Grant it, save, and return true: the purchase is then
    // completed. False leaves it open, to be delivered again at the next start.
    std::function<bool(const Product&)> purchased;
    std::function<void(const Product&, const Failure&)> purchaseFailed;
  };

  virtual ~PurchaseClient() = default;

  virtual void Initialize(const std::vector<Product>& products, Listener listener) = 0;
  // Null for a product that isn't registered, and before the store is initialized.
  virtual const Product* Find(const std::string& id) const = 0;
  virtual void Buy(const std::string& id) = 0;
};
