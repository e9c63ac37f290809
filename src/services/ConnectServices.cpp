#include "services/ConnectServices.h"

#include "app/Services.h"
#include "services/AdsManager.h"
#include "services/AdsManagerIsolate.h"
#include "services/AnalManager.h"
#include "services/CloudConfig.h"
#include "services/ConsentManager.h"
#include "services/InappPurchaser.h"
#include "services/JackpotController.h"
#include "services/ServerDataManager.h"

void ConnectServices() {
  AdsManagerIsolate::EditionGame = GameType::ALL_IN_ONE;
  Services& shell = Services::Current();
  shell.logOpenGame = [] { AnalManager::GetInstance().LogOpenGame(false); };
  shell.setAdsId = [](GameType game) {
    AdsManagerIsolate::EditionGame = game;
    AdsManager::SetAdsId(game);
  };
  shell.openCloud = [] {
    ServerDataManager::Init(false);
    JackpotController::Settle();  // of earlier runs
  };
  shell.showOutOfMoneyAd = [] { AdsManager::GetInstancce()->CheckAndShowInterstitialAdsNotEnoughMoney(); };
  shell.hasRefillPack = [] {
    return CloudConfig::OffersRefillPack() && !AdsManagerIsolate::GetListProductID().empty();
  };
  shell.buyRefillPack = [](Services::Bought answer) {
    const std::vector<std::string> packs = AdsManagerIsolate::GetListProductID();
    InappPurchaser::GetInstance().PurchaseItemConsumable(packs.empty() ? "" : packs.front(), std::move(answer));
  };
  shell.logChatRequest = [] { AnalManager::GetInstance().LogChatRequest(); };
  shell.logShowRatePanel = [] { AnalManager::GetInstance().LogShowRatePanel(); };
  shell.logClickRatePanel = [] { AnalManager::GetInstance().LogClickRatePanel(); };
  shell.logClickRefuseRatePanel = [] { AnalManager::GetInstance().LogClickRefuseRatePanel(); };
  AdsManager::GetInstancce()->StartNetworks();
  ConsentManager::Instance();
}
