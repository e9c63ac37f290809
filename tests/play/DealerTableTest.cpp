#include "play/DealerTableTest.h"

#include "stats/records/StatController.h"
#include "table/rules/BaseGameServer.h"
#include "values/MoneyText.h"
#include "values/MyPlayerDataSaver.h"
#include "values/PlayerPrefKey.h"

Taps DealerTableTest::Fifty(const Taps& taps) {
  Taps all = {"chip 25", "chip 25", "OK"};
  all.insert(all.end(), taps.begin(), taps.end());
  return all;
}

void DealerTableTest::OpenVariant(const char* scene, int variant) {
  Open(scene, {.money = 1000});
  MyPlayerDataSaver::SetInt(PlayerPrefKey::GameVariantOption + Utility::GetGameName(), variant);
  Open(scene, {.money = 1000});
}

void DealerTableTest::Begin(const Ending& ending, bool isInTurn) {
  const std::vector<int> user = Cards(ending.user), dealer = Cards(ending.dealer), rest = Cards(ending.rest);
  std::vector<int> cards;
  if (isInTurn) {
    for (size_t i = 0; i < user.size(); ++i) cards.insert(cards.end(), {user[i], dealer[i]});
    cards.insert(cards.end(), dealer.begin() + static_cast<long>(user.size()), dealer.end());
  } else {
    cards = user;
    cards.insert(cards.end(), dealer.begin(), dealer.end());
  }
  cards.insert(cards.end(), rest.begin(), rest.end());
  StackShoe(cards);
  Tap(ending.taps);
}

void DealerTableTest::Play(const char* scene, const std::vector<Ending>& endings, bool isInTurn) {
  for (const Ending& ending : endings) {
    SCOPED_TRACE(ending.what);
    OpenVariant(scene, ending.variant);
    Begin(ending, isInTurn);
    WaitFor("REBET");
    if (HasFatalFailure()) return;
    ExpectSeen(FirstCards(3, ending.user));
    player->Wait(2);
    EXPECT_EQ(user.BankRoll(), ending.money);
    EXPECT_EQ(player->TextOf("BANKROLL"), Utility::ConvertMoneyNormal(user.BankRoll()));
    EXPECT_EQ(player->TextOf("BET"), "0");
    EXPECT_FALSE(RunningTable::IsRoundRunning());
  }
}

void DealerTableTest::Leave(const char* scene, const std::vector<Ending>& endings, bool isInTurn) {
  for (const Ending& ending : endings) {
    // At once, and when all that the cards have settled is told.
    for (const auto& [isKilled, wait] : {std::pair(false, 0.5), {true, 0.5}, {false, 8.0}, {true, 8.0}}) {
      SCOPED_TRACE(ending.what + std::string(isKilled ? ", killed after " : ", left after ") + std::to_string(wait));
      OpenVariant(scene, ending.variant);
      Begin(ending, isInTurn);
      player->Wait(wait);
      isKilled ? Kill() : Close();
      Open(scene);
      if (HasFatalFailure()) return;
      EXPECT_EQ(user.BankRoll(), ending.money);
    }
  }
}

Decimal DealerTableTest::StakedByTappingOn(const char* scene, int variant, Taps taps) {
  SCOPED_TRACE(scene + std::string(": ") + taps.back());
  OpenVariant(scene, variant);
  const std::string last = taps.back();
  taps.pop_back();
  Tap(taps);
  WaitFor(last);
  Vec2 place;
  for (const Player::Target& target : player->Targets()) {
    if (target.Name() == last) place = target.place;
  }
  player->Wait(1);
  player->TapAt(place);
  EXPECT_FALSE(player->CanTap(last));
  const Decimal staked = BaseGameServer::GetBooks().stakes;
  for (int i = 0; i < 60; ++i) {
    player->Wait(0.4);
    player->TapAt(place);
  }
  return BaseGameServer::GetBooks().stakes - staked;
}

std::string DealerTableTest::CountsOf(const char* scene, GameType game, const Ending& ending, bool isInTurn) {
  OpenVariant(scene, ending.variant);
  BaseStatReporter& record = Utility::GetStatReporterFromGameType(game);
  record.Reset();
  Begin(ending, isInTurn);
  WaitFor("REBET");
  std::string counts;
  for (const auto& [name, count] : {std::pair("W", record.GetWin()),
                                    {"L", record.GetLose()},
                                    {"D", record.GetDraw()},
                                    {"F", record.GetFold()},
                                    {"R", record.GetRound()}})
    counts += (counts.empty() ? "" : " ") + std::string(name) + std::to_string(count);
  return counts;
}
