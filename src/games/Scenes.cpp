#include "games/Scenes.h"

#include "app/developer/GalleryScene.h"
#include "app/developer/PanelsScene.h"
#include "app/panels/TopBarController.h"
#include "engine/scene/Object.h"
#include "games/TableTests.h"
#include "games/blackjack/ban_luck/LayoutBanLuck.h"
#include "games/blackjack/caribbean/LayoutCaribbean.h"
#include "games/blackjack/classic/LayoutBlackjack.h"
#include "games/blackjack/lucky_lady/LayoutLuckyLady.h"
#include "games/blackjack/three_card/LayoutThreeCardBlackjack.h"
#include "games/blackjack/trainer/LayoutTrainer.h"
#include "games/blackjack/variants/LayoutSpanish21.h"
#include "games/dealer/caribbean_stud/LayoutStudPoker.h"
#include "games/dealer/four_card/LayoutFourCard.h"
#include "games/dealer/poker_war/LayoutPokerWar.h"
#include "games/dealer/three_card/LayoutThreeCardPoker.h"
#include "games/flush/high_card/LayoutHighCardFlush.h"
#include "games/flush/nine_card/LayoutNineCard.h"
#include "games/flush/rummy/LayoutRummy.h"
#include "games/holdem/kavari/LayoutKavari.h"
#include "games/holdem/three_card/LayoutThreeCardHoldem.h"
#include "games/holdem/ultimate/LayoutUltimate.h"
#include "games/house/baccarat/LayoutBaccarat.h"
#include "games/house/hi_lo/LayoutHiLo.h"
#include "games/house/horse_race/LayoutHorseRace.h"
#include "games/house/red_dog/LayoutRedDog.h"
#include "games/house/roulette_poker/LayoutRuvelle.h"
#include "games/house/sic_bo/LayoutSicbo.h"
#include "games/house/war/LayoutWar.h"
#include "games/pai_gow/LayoutPaiGow.h"
#include "games/paytable/bonus_six/LayoutBonusSix.h"
#include "games/paytable/boston/LayoutBoston5.h"
#include "games/paytable/criss_cross/LayoutCrissCrossPoker.h"
#include "games/paytable/let_it_ride/LayoutLetItRide.h"
#include "games/paytable/mississippi/LayoutMisStud.h"
#include "games/paytable/video_poker/LayoutVideoPoker.h"
#include "games/seats/omaha/LayoutOmahaPoker.h"
#include "games/seats/stud/LayoutStud5.h"
#include "games/seats/texas/LayoutTexasHoldem.h"
#include "services/developer/ServiceScenes.h"
#include "stats/developer/ChartScene.h"
#include "table/developer/CardsScene.h"
#include "table/slot/SlotMachineGameController.h"
#include "table/slot/SlotMachineTickets.h"
#include "values/SceneName.h"

void AddScenes() {
  TopBarController::openSlotMachine = SlotMachineGameController::Show;
  TopBarController::getTicketCount = [] {
    SlotMachineTickets::CheckAndReward();
    return SlotMachineTickets::GetTicketCount();
  };
  World::AddScene(SceneName::Kavari, kavari::LayoutKavari);
  World::AddScene(SceneName::BanLuck, ban_luck::LayoutBanLuck);
  World::AddScene(SceneName::BlackjackTrainer, trainer::LayoutTrainer);
  World::AddScene(SceneName::TexasHoldem, seats::texas::LayoutTexasHoldem);
  World::AddScene(SceneName::OmahaPoker, seats::omaha::LayoutOmahaPoker);
  World::AddScene(SceneName::Stud5, seats::stud::LayoutStud5);
  World::AddScene(SceneName::StudPoker, dealer::LayoutStudPoker);
  World::AddScene(SceneName::PokerWar, dealer::LayoutPokerWar);
  World::AddScene(SceneName::ThreeCardPoker, dealer::LayoutThreeCardPoker);
  World::AddScene(SceneName::CrazyFourPoker, dealer::LayoutCrazyFourPoker);
  World::AddScene(SceneName::FourCardPoker, dealer::LayoutFourCardPoker);
  World::AddScene(SceneName::ThreeCardHoldem, three_card::LayoutThreeCardHoldem);
  World::AddScene(SceneName::UltimateTexasHoldem, ultimate::LayoutUltimate);
  World::AddScene(SceneName::BlackJack, blackjack::classic::LayoutBlackjack);
  World::AddScene(SceneName::CaribbeanBlackjack, blackjack::caribbean::LayoutCaribbean);
  World::AddScene(SceneName::Spanish21, blackjack::variants::LayoutSpanish21);
  World::AddScene(SceneName::ThreeCardBlackjack, blackjack::three_card::LayoutThreeCardBlackjack);
  World::AddScene(SceneName::LuckyLadyBlackjack, blackjack::lucky_lady::LayoutLuckyLady);
  World::AddScene(SceneName::BonusSix, paytable::LayoutBonusSix);
  World::AddScene(SceneName::CrissCrossPoker, paytable::LayoutCrissCrossPoker);
  World::AddScene(SceneName::LetItRide, paytable::LayoutLetItRide);
  World::AddScene(SceneName::MisStud, paytable::LayoutMisStud);
  World::AddScene(SceneName::VideoPoker, paytable::LayoutVideoPoker);
  World::AddScene(SceneName::Baccarat, baccarat::LayoutBaccarat);
  World::AddScene(SceneName::HiLo, hi_lo::LayoutHiLo);
  World::AddScene(SceneName::HorseRace, horse_race::LayoutHorseRace);
  World::AddScene(SceneName::RedDog, red_dog::LayoutRedDog);
  World::AddScene(SceneName::Ruvelle, roulette_poker::LayoutRuvelle);
  World::AddScene(SceneName::Sicbo, sic_bo::LayoutSicbo);
  World::AddScene(SceneName::CasinoWar, war::LayoutWar);
  World::AddScene(SceneName::PaiGowPoker, pai_gow::LayoutPaiGow);
  World::AddScene(SceneName::HighCardFlush, flush::LayoutHighCardFlush);
  World::AddScene(SceneName::NineCardFortuneFlush, flush::LayoutNineCard);
  World::AddScene(SceneName::ThreeCardRummy, flush::LayoutRummy);
#ifdef DEVELOPER_BUILD
  World::AddScene("Boston5", paytable::LayoutBoston5);
  AddGalleryScene();
  AddPanelsScene();
  AddServiceScenes();
  AddCardsScene();
  AddChartScene();
  AddTableTests();
#endif
}
