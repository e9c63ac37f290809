// A store without money: each payment is a placeholder. What was bought is kept in the data folder, so that a purchase
// that wasn't completed is delivered again. The store doesn't open while their list can't be read.
#pragma once

#include "engine/device/Files.h"
#include "engine/device/Placeholder.h"
#include "engine/device/PurchaseClient.h"
#include "engine/device/StandIn.h"

class LocalPurchases : public PurchaseClient, public StandIn {
 public:
  LocalPurchases(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder,
                 std::shared_ptr<Files> files);

  void Initialize(const std::vector<Product>& products, Listener listener) override;
  const Product* Find(const std::string& id) const override;
  void Buy(const std::string& id) override;

 private:
  struct Purchase {
    std::string product, transaction;
    bool isCompleted = false;
  };

  void Pay(const std::string& id);
  void Deliver(size_t purchase);
  void Fail(const std::string& id, const Failure& failure);
  // Reads the list of purchases, unless that's done.
  Failure Load();
  Failure Save() const;

  const std::shared_ptr<Placeholder> _placeholder;
  const std::shared_ptr<Files> _files;
  std::vector<Product> _products;
  Listener _listener;
  std::vector<Purchase> _purchases;  // all there ever were
  bool _isLoaded = false;
};
