/*
 * Keeps two ticket counts, free and from ads, and the time of the last daily award in the player's
 * store, and reads them anew on each call. CheckAndReward and GetTimeLeft both measure from
 * LastReceived through GetNextDay7. Change saves at once, so a time set by KeepReceived just
 * before it goes out in the same save.
 */
#include "table/slot/SlotMachineTickets.h"

#include <cstdio>

#include "engine/base/Clamped.h"
#include "values/GameSetting.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

using namespace std::chrono;

namespace {
const std::string kFree = PlayerPrefKey::SlotMachineTicketCount + std::string("_freeTicketCount");
const std::string kAds = PlayerPrefKey::SlotMachineTicketCount + std::string("_adsTicketCount");
constexpr auto kAwardHour = hours(7);

int Count(const std::string& key) {
  return MyPlayerDataSaver::GetInt(key, 0, 0, INT32_MAX);
}

void Change(const std::string& key, int by) {
  // A count stops at 0, so taking a ticket from an empty count leaves it empty.
  MyPlayerDataSaver::SetInt(key, std::max(AddClamped(Count(key), by), 0));
  MyPlayerDataSaver::Save();
}

DateTime LastReceived() {
  // Returned for a missing or unreadable time; it is long past, so that the next check pays at
  // once.
  const DateTime never = DateTime(local_days(2018y / 2 / 9) + kAwardHour);
  const std::string text = MyPlayerDataSaver::GetString(PlayerPrefKey::SlotMachineLastTimeReceiveFreeTicket, "");
  int year = 0, month = 0, day = 0, hour = 0, minute = 0, second = 0;
  const int read = std::sscanf(text.c_str(), "%d,%d,%d,%d,%d,%d", &year, &month, &day, &hour, &minute, &second);
  const year_month_day date = std::chrono::year(year) / month / day;
  const bool isTime = hour >= 0 && hour < 24 && minute >= 0 && minute < 60 && second >= 0 && second < 60;
  // sscanf reads fewer than 6 numbers from a text cut short, and date.ok() refuses days such as 30
  // February.
  if (read != 6 || !date.ok() || !isTime) return never;
  return DateTime(local_days(date) + hours(hour) + minutes(minute) + seconds(second));
}

void KeepReceived(DateTime time) {
  const auto day = floor<days>(time);
  const year_month_day date(day);
  const hh_mm_ss clock(floor<seconds>(time - day));
  char text[64];
  std::snprintf(text, sizeof text, "%d,%u,%u,%d,%d,%d", static_cast<int>(date.year()),
                static_cast<unsigned>(date.month()), static_cast<unsigned>(date.day()),
                static_cast<int>(clock.hours().count()), static_cast<int>(clock.minutes().count()),
                static_cast<int>(clock.seconds().count()));
  MyPlayerDataSaver::SetString(PlayerPrefKey::SlotMachineLastTimeReceiveFreeTicket, text);
}
}  // namespace

int SlotMachineTickets::GetTicketCount() {
  return AddClamped(Count(kFree), Count(kAds));
}

void SlotMachineTickets::DecreaseTicket() {
  Change(Count(kFree) > 0 ? kFree : kAds, -1);
}

void SlotMachineTickets::IncreaseTicket(int count, bool isFree) {
  Change(isFree ? kFree : kAds, count);
}

bool SlotMachineTickets::CheckAndReward() {
  const DateTime now = Utility::VietnamNow(), last = LastReceived();
  if (last > now) {  // the clock ran ahead: the next ones come as if those had come now
    KeepReceived(now);
    // The check below returns false in this case, so no later save would keep the corrected time.
    MyPlayerDataSaver::Save();
  }
  if (now < GetNextDay7(last)) return false;
  KeepReceived(now);  // in one write with the tickets
  IncreaseTicket(GameSetting::SLOT_MACHINE_FREE_TICKET_DAILY, true);
  return true;
}

seconds SlotMachineTickets::GetTimeLeft() {
  const DateTime now = Utility::VietnamNow();
  // Zero or less means that the award is due. A last time in the future counts as now, as in
  // CheckAndReward.
  return floor<seconds>(GetNextDay7(std::min(LastReceived(), now)) - now);
}

DateTime SlotMachineTickets::GetNextDay7(DateTime time) {
  // Received on the 5th at 23:00, the next ones are due on the 6th at 7:00, eight hours later.
  return DateTime(floor<days>(time) + days(1) + kAwardHour);
}

std::string SlotMachineTickets::CountdownText(seconds left) {
  // Numbers aren't padded: 3665 seconds give "1:1:5" and 65 give "1:5".
  const hh_mm_ss clock(left % hours(24));
  const std::string rest = std::to_string(clock.minutes().count()) + ":" + std::to_string(clock.seconds().count());
  return clock.hours().count() < 1 ? rest : std::to_string(clock.hours().count()) + ":" + rest;
}
