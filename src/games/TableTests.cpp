#include "games/TableTests.h"

#ifdef DEVELOPER_BUILD

#include <iomanip>
#include <map>
#include <numeric>
#include <sstream>
#include <string_view>

#include "app/developer/TestActions.h"
#include "cards/CardUtils.h"
#include "cards/StackShoe.h"
#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "engine/device/Clients.h"
#include "games/blackjack/ban_luck/BanLuckCardController.h"
#include "games/blackjack/ban_luck/BanLuckSceneController.h"
#include "games/blackjack/classic/BlackjackSceneController.h"
#include "games/blackjack/shared/rules/BlackjackRound.h"
#include "games/dealer/caribbean_stud/PokerStudController.h"
#include "games/dealer/four_card/FourCardServer.h"
#include "games/house/hi_lo/HiLoGameController.h"
#include "games/house/sic_bo/SicboDiceShaker.h"
#include "games/house/sic_bo/SicboGameController.h"
#include "games/pai_gow/PaiGowPokerCardController.h"
#include "games/pai_gow/PaiGowPokerGameController.h"
#include "games/pai_gow/PaigowPokerDealerHouseWayPanel.h"
#include "games/pai_gow/PaigowSettingPanel.h"
#include "games/seats/shared/ComputerPlayer.h"
#include "games/seats/shared/GameController.h"
#include "table/cards/DealerCards.h"
#include "table/scene/BettingSteps.h"
#include "table/slot/SlotMachineGameController.h"
#include "table/slot/SlotMachineServer.h"
#include "values/GameSetting.h"
#include "values/SceneName.h"
#include "values/UrlDefine.h"

namespace {

template <class Controller>
Controller* Table() {
  return World::Scene()->Get<Controller>();
}

int Any(int end) {
  return Random::Aside().Range(0, end);
}

// ---- the slot machine

void SpinForNothing() {
  using enum SlotMachineLineWinType;
  SlotMachineRules::Spin spin;
  for (auto& reel : spin.reels) {
    for (auto& item : reel) item = static_cast<SlotMachineRules::Item>(Any(10));
  }
  spin.wins = {{.number = 1, .kind = ANY_THREE_STAR, .money = 10'000},
               {.number = 3, .kind = THREE_3_BELL, .money = 10'000}};
  SlotMachineGameController::ShowSpin(spin);
}

// What the machine pays, over all spins since the start of the game.
void CountPayout() {
  constexpr int kSpins = 300, kLines = 5;
  constexpr const char* kNames[] = {
      "TWO_APPLE",       "ANY_THREE_STAR", "THREE_APPLE",   "THREE_1_STAR",   "THREE_2_STAR",
      "THREE_3_STAR",    "THREE_3_SEVEN",  "THREE_3_MONEY", "THREE_3_CLOVER", "THREE_3_BELL",
      "THREE_3_DIAMOND", "THREE_3_LOGO",   "NONE"};
  static std::array<int, std::size(kNames)> kinds;
  static int spins;
  static int64_t balance;
  for (int i = 0; i < kSpins; ++i) {
    const SlotMachineRules::Spin spin = SlotMachineRules::Draw(SlotMachineServer::kBet);
    for (const SlotMachineRules::Line& win : spin.wins) ++kinds[static_cast<size_t>(win.kind)];
    kinds.back() += kLines - static_cast<int>(spin.wins.size());
    balance += spin.Total() - SlotMachineServer::kBet;
  }
  spins += kSpins;
  const auto tell = [](const std::string& name, int count, const std::string& more) {
    const auto rate = static_cast<float>(count) * 100 / static_cast<float>(spins * kLines);
    Log::Info(name + ": " + std::to_string(count) + more + " rate: " + std::to_string(rate));
  };
  for (int i = 0; i < 14; ++i) Log::Info(std::string(42, '-'));
  for (size_t i = 0; i < kinds.size(); ++i) {
    const int factor = SlotMachineRules::GetWinAwardFactorOfLine(static_cast<SlotMachineLineWinType>(i));
    tell(kNames[i], kinds[i], " winMultiMoney_" + std::to_string(factor));
  }
  for (int i = 0; i < kLines; ++i) tell("LINE_" + std::to_string(i), spins, "");
  Log::Info("average win_" + std::to_string(balance / spins) + " spinCount_" + std::to_string(spins));
}

// ---- blackjack

Task PeekAtHoleCard(blackjack::HandsCardController* cards) {
  const std::vector<int> hand = {10, 10};
  co_await cards->BurnDealer(hand);
  co_await cards->CheckBlackjackDealer(Any(2) == 1);
}

Task SplitEights(blackjack::HandsCardController* cards) {
  int next = 28;  // the eight of spades
  const auto draw = [&next] { return next++; };
  blackjack::BlackjackRound round;
  round.Deal(1, draw);
  co_await cards->Deal(round, round.Dealer(), false);
  round.Play(blackjack::BlackjackAction::Split, draw);
  co_await cards->SplitCard(round, 0);
}

void ShowPeek() {
  auto* table = Table<blackjack::HandsTable>();
  table->Run(PeekAtHoleCard(table->_views.cards));
}

void ShowSplit() {
  auto* table = Table<blackjack::HandsTable>();
  table->Run(SplitEights(table->_views.cards));
}

// ---- Ban Luck

Task DealFiveToSeats(ban_luck::BanLuckCardController* cards) {
  for (int id = 0; id < 5; ++id) {
    for (int seat = 0; seat < 5; ++seat) {
      cards->DealCardToComputer(seat, id);
      co_await Seconds(0.1f);
    }
  }
}

void DealToSeats() {
  auto* table = Table<ban_luck::BanLuckSceneController>();
  table->Run(DealFiveToSeats(table->_cardController));
}

void OpenMessenger() {
  static_assert(std::string_view(UrlDefine::MESSAGE_REQUEST).starts_with("https://"));
  Clients::Current().device->OpenLink(UrlDefine::MESSAGE_REQUEST);
}

// ---- poker against computer players

template <int kMoney>
void ShowPot() {
  auto* table = Table<seats::GameController>();
  table->_setup->Dismiss();
  table->_pot->UpdateMoney(kMoney);
}

void PotToPlayer() {
  ShowPot<1234>();
  auto* table = Table<seats::GameController>();
  table->_pot->MoveMoneyFromPotToSeat(1234, table->_smallTable.front()->MoneyPlace(), 1);
}

// How often each character comes to a table of the chosen size, for each level of the computers.
template <int kLevels>
void CountCharacters() {
  constexpr int kTables = 3000;
  const auto* table = Table<seats::GameController>();
  const int computers = table->ReadSetup().playerCount - 1;
  for (int level = 0; level < kLevels; ++level) {
    std::map<seats::Stud5AiCharacterType, int> counts;
    for (int i = 0; i < kTables; ++i) {
      for (const auto& character : table->_server->Table().Rules().GetRandomCharacter(computers, level))
        ++counts[character.Type];
    }
    std::ostringstream text;
    text << computers + 1 << " players, level " << level << ':' << std::fixed << std::setprecision(3);
    for (const auto& [type, count] : counts)
      text << ' ' << seats::NameOf(type) << " rate:" << 1.0 * count / (kTables * computers);
    Log::Info(text.str());
  }
}

using seats::Stud5Action;
using Possible = seats::SeatsTable::Actions;

Stud5Action FirstOf(const Possible& possible, std::initializer_list<Stud5Action> wanted) {
  for (const Stud5Action action : wanted) {
    if (std::ranges::count(possible, action)) return action;
  }
  return Stud5Action::FOLD;
}

Stud5Action CalculateDefaultMove(const Possible& possible) {
  return FirstOf(possible, {Stud5Action::CALL, Stud5Action::CHECK});
}

Stud5Action GoAllIn(const Possible& possible) {
  return FirstOf(possible, {Stud5Action::ALL_IN, Stud5Action::CALL, Stud5Action::CHECK});
}

// Anything but the first possibility and all-in, unless nothing else is left.
Stud5Action CalculateMoveTestGame(const Possible& possible) {
  Possible wanted(possible.begin() + 1, possible.end());
  std::erase(wanted, Stud5Action::ALL_IN);
  return wanted.empty() ? GoAllIn(possible) : wanted[static_cast<size_t>(Any(static_cast<int>(wanted.size())))];
}

// Until the table is left.
template <Stud5Action (*kMove)(const Possible&)>
void LetOthers() {
  Table<seats::GameController>()->_server->_testMove = kMove;
}

// ---- tables against a dealer

void OfferAnotherCard() {
  const std::vector<int> hand = {48, 49, 16, 17, 32}, dealer = {44, 45, 14, 23, 30};  // two pairs against one
  Table<dealer::FourCardServer>()->Suppose({.user = hand, .dealer = dealer},
                                           {.ante = 100, .sixCard = 100, .queenUp = 100}, 1);
  std::vector<int> left = CardUtils::GenerateListCard(6);
  std::erase_if(left, [&](int id) { return CardUtils::ContainCardID(id, hand); });
  auto* table = Table<BaseGameScene>();
  table->Run(table->ShowCanHaveHigherHandPanel(hand, left));
}

constexpr int kStake = 1234;

Task DealStud(dealer::PokerStudController* table, bool isBet) {
  ChipSpot* ante = (*table->_steps)[dealer::PokerStudController::kAnte].spots.front();
  ante->Reset();
  ante->Add(kStake, kStake);
  table->_buttons->HideAll();
  table->HideChipPicker();
  const std::vector<int> hand = {0, 1, 2, 3, 4};
  co_await table->_cardController->Deal(hand, hand);
  if (isBet) {
    co_await table->_cardController->dealer.Flip();
    table->_play->Bet(kStake);
  }
  table->_buttons->Show({ButtonSets::Priced(table->_playButtons[0], kStake)}, {table->_fold});
}

template <bool kIsBet>
void ShowStud() {
  auto* table = Table<dealer::PokerStudController>();
  table->Run(DealStud(table, kIsBet));
}

Task FlipCard(BaseCardController* cards) {
  BaseCardController::Cards sample;
  cards->PrepareCard(10, &sample);
  const std::vector<Place> middle = {{0, 0, 1}};
  co_await cards->DealCards(sample, middle, 0);
  co_await cards->FlipCards(sample, 0);
}

void DoTestFlipCard() {
  World::Scene()->ForEach<BaseCardController>([](BaseCardController* cards) { cards->Run(FlipCard(cards)); });
}

// ---- pai gow

// The next deal gives the player's last cards to both sides.
void UseLatestCards() {
  std::vector<int> draws;
  for (const CardView* card : Table<pai_gow::PaiGowPokerGameController>()->_cardController->user) {
    draws.insert(draws.end(), 2, card->ID());
  }
  StackShoe(draws);
}

Task SetByAnyHouseWay(pai_gow::PaiGowPokerGameController* table) {
  std::vector<int> deck = CardUtils::GenerateRandomDeck(1);
  pai_gow::PaiGowDeal deal;
  for (int i = 0; i < 7; ++i) {
    for (auto* cards : {&deal.user, &deal.dealer}) cards->push_back(CardUtils::GetCardFromList(deck));
  }
  const auto type = static_cast<pai_gow::PaiGowAiType>(Any(pai_gow::kHouseWays));
  const pai_gow::PaigowAi way(type, {deal.dealer[0], deal.dealer[1]}, {deal.dealer.begin() + 2, deal.dealer.end()});
  co_await table->_cardController->AnimStartGame(deal, true);
  co_await table->_cardController->AnimDealerCard(way.ListMove());
  table->_houseWayPanel->UpdateInfo(way, table->_settingPanel->GetHouseWayName(type), true);
}

void ShowHouseWay() {
  auto* table = Table<pai_gow::PaiGowPokerGameController>();
  table->Run(SetByAnyHouseWay(table));
}

// ---- dice and chips

void ShakeDice() {
  sic_bo::SicboDiceShaker* shaker = Table<sic_bo::SicboGameController>()->_diceShaker;
  shaker->Run(shaker->DoShakeEffect({1 + Any(6), 1 + Any(6), 1 + Any(6)}));
}

void WinChips() {
  constexpr int kWin = 100;
  ChipSpot* won = Table<hi_lo::HiLoGameController>()->_won;
  won->Add(kWin, won->total + kWin);
}

}  // namespace

void AddTableTests() {
  std::vector<TestAction> actions = {
      {"", "SPIN FOR NOTHING", SpinForNothing, false},
      {"", "SLOT MACHINE PAYOUT", CountPayout, false},
      {SceneName::BlackJack, "PEEK", ShowPeek},
      {SceneName::BlackJack, "SPLIT", ShowSplit},
      {SceneName::BanLuck, "FIVE CARDS EACH", DealToSeats},
      {SceneName::BanLuck, "MESSENGER", OpenMessenger, false},
      {SceneName::Stud5, "POT OF 12345", ShowPot<12345>},
      {SceneName::Stud5, "POT TO PLAYER", PotToPlayer},
      {SceneName::CrazyFourPoker, "ANOTHER CARD", OfferAnotherCard, false},
      {SceneName::FourCardPoker, "ANOTHER CARD", OfferAnotherCard, false},
      {SceneName::StudPoker, "DEAL", ShowStud<false>},
      {SceneName::StudPoker, "DEAL AND BET", ShowStud<true>},
      {SceneName::PaiGowPoker, "SAME CARDS AGAIN", UseLatestCards, false},
      {SceneName::PaiGowPoker, "ANY HOUSE WAY", ShowHouseWay},
      {SceneName::Sicbo, "SHAKE", ShakeDice},
      {SceneName::HiLo, "WIN 100", WinChips},
  };
  actions.push_back({SceneName::TexasHoldem, "COUNT CHARACTERS", CountCharacters<10>, false});
  for (const char* scene : {SceneName::Stud5, SceneName::OmahaPoker})
    actions.push_back({scene, "COUNT CHARACTERS", CountCharacters<1>, false});
  for (const char* scene : {SceneName::TexasHoldem, SceneName::OmahaPoker}) {
    actions.push_back({scene, "POT OF 9999", ShowPot<9999>});
    actions.push_back({scene, "POT BELOW 0", ShowPot<-9999>});
  }
  for (const char* scene : {SceneName::Stud5, SceneName::TexasHoldem, SceneName::OmahaPoker}) {
    actions.push_back({scene, "OTHERS GO ALL IN", LetOthers<GoAllIn>, false});
    actions.push_back({scene, "OTHERS PLAY ANYHOW", LetOthers<CalculateMoveTestGame>, false});
    actions.push_back({scene, "OTHERS CALL", LetOthers<CalculateDefaultMove>, false});
  }
  for (const char* scene :
       {SceneName::Kavari, SceneName::ThreeCardHoldem, SceneName::UltimateTexasHoldem, SceneName::StudPoker}) {
    actions.push_back({scene, "FLIP A CARD", DoTestFlipCard});
  }
  TestActions::Set(actions);
}

#endif
