#include "engine/device/LocalPurchases.h"

#include <algorithm>
#include <nlohmann/json.hpp>
#include <random>

using Json = nlohmann::json;

namespace {
constexpr const char* kFile = "purchases.json";
}

LocalPurchases::LocalPurchases(std::shared_ptr<MainThread> mainThread, std::shared_ptr<Placeholder> placeholder,
                               std::shared_ptr<Files> files)
    : StandIn(std::move(mainThread)), _placeholder(std::move(placeholder)), _files(std::move(files)) {}

void LocalPurchases::Initialize(const std::vector<Product>& products, Listener listener) {
  Later([this, products, listener = std::move(listener)] {
    Failure trouble = Trouble();
    if (!trouble) trouble = Load();
    if (trouble) return Tell(listener.initializeFailed, trouble);
    _products = products;
    _listener = listener;
    Tell(listener.initialized);
    for (size_t i = 0; i < _purchases.size(); ++i) {
      if (!_purchases[i].isCompleted) Deliver(i);
    }
  });
}

const PurchaseClient::Product* LocalPurchases::Find(const std::string& id) const {
  const auto found = std::find_if(_products.begin(), _products.end(), [&](const Product& p) { return p.id == id; });
  return found == _products.end() ? nullptr : &*found;
}

void LocalPurchases::Buy(const std::string& id) {
  Later([this, id] {
    if (const Failure trouble = Trouble()) return Fail(id, trouble);
    const Product* product = Find(id);
    if (!product || !product->isAvailable) return Fail(id, {3, "The store doesn't sell this product"});
    const bool isOwned = product->type == ProductType::NonConsumable &&
                         std::any_of(_purchases.begin(), _purchases.end(), [&](auto& p) { return p.product == id; });
    if (isOwned) return Fail(id, {4, "You own this product already"});
    _placeholder->Show(PlaceholderKind::Purchase, id, [this, alive = std::weak_ptr(_alive), id](bool accepted) {
      if (alive.expired()) return;
      accepted ? Pay(id) : Fail(id, {5, "The purchase was cancelled"});
    });
  });
}

// Unlike any other one, even after the list of purchases was lost.
static std::string NewTransaction() {
  std::random_device device;
  std::string id = "local";
  for (int i = 0; i < 4; ++i) id += "-" + std::to_string(device());
  return id;
}

void LocalPurchases::Pay(const std::string& id) {
  _purchases.push_back({id, NewTransaction()});
  if (const Failure failure = Save()) {
    _purchases.pop_back();
    return Fail(id, failure);
  }
  Deliver(_purchases.size() - 1);
}

// The game keeps what was bought before the purchase counts as completed: it may arrive twice, but never get lost.
void LocalPurchases::Deliver(size_t purchase) {
  const auto product = std::find_if(_products.begin(), _products.end(),
                                    [&](const Product& p) { return p.id == _purchases[purchase].product; });
  if (product == _products.end()) return;
  product->transactionID = _purchases[purchase].transaction;
  const auto purchased = _listener.purchased;
  if (!purchased || !purchased(Product(*product))) return;
  _purchases[purchase].isCompleted = true;
  Save();
}

void LocalPurchases::Fail(const std::string& id, const Failure& failure) {
  Product product;
  product.id = id;
  if (const Product* known = Find(id)) product = *known;
  const auto failed = _listener.purchaseFailed;
  Tell(failed, product, failure);
}

Failure LocalPurchases::Load() {
  if (_isLoaded || _files->Folder().empty()) return {};
  Failure failure;
  const auto text = _files->Read(kFile, &failure);
  if (failure && !Files::IsMissing(failure)) return failure;
  _isLoaded = true;
  if (!text) return {};
  const Json json = Json::parse(*text, nullptr, false);
  try {
    for (const Json& entry : json)
      _purchases.push_back({entry.at("product"), entry.at("transaction"), entry.at("completed")});
  } catch (const Json::exception&) {
    _purchases.clear();
  }
  if (json.is_discarded() || _purchases.size() != json.size()) Files::KeepAside(_files->Folder() + "/" + kFile, *text);
  return {};
}

Failure LocalPurchases::Save() const {
  if (_files->Folder().empty()) return {};
  Json json = Json::array();
  for (const Purchase& purchase : _purchases) {
    json.push_back(
        {{"product", purchase.product}, {"transaction", purchase.transaction}, {"completed", purchase.isCompleted}});
  }
  return _files->Write(kFile, json.dump(1));
}
