/*
 * Draws a spin for one ticket and credits its win before the ticket is taken, because taking the
 * ticket is what saves the store; without a ticket it returns nothing and changes nothing.
 */
#include "table/slot/SlotMachineServer.h"

#include "app/RunningTable.h"
#include "app/player/UserController.h"
#include "services/AdsManager.h"
#include "table/slot/SlotMachineTickets.h"

std::optional<SlotMachineRules::Spin> SlotMachineServer::RequestStartGame(int betMoney) {
  if (SlotMachineTickets::GetTicketCount() < 1) return {};
  AdsManager::GetInstancce()->InitAdsStartTime();
  SlotMachineRules::Spin spin = SlotMachineRules::Draw(betMoney);
  const int total = spin.Total();
  UserController& user = UserController::GetInstance();
  if (total > 0) {
    user.BankRoll(user.BankRoll() + total);
    RunningTable::ReceiveOutsideMoney(total);
  }
  SlotMachineTickets::DecreaseTicket();  // and writes both
  return spin;
}
