#include "games/blackjack/ban_luck/BanLuckCardController.h"

#include "games/blackjack/ban_luck/BanLuckComputerSeat.h"
#include "values/GameSetting.h"

namespace ban_luck {

static const Place kUser{0, 115, 1.35f};

// Two cards lie beside each other; more of them move together, so that they keep clear of the stakes.
static float UserStep(size_t count) {
  constexpr float kWidest = 252, kRoom = 350;
  return count < 3 ? kWidest : kRoom / static_cast<float>(count - 1);
}

BanLuckCardController* BanLuckCardController::Make(Object* parent) {
  return parent->AddChild("cards")->Add<BanLuckCardController>(Places());
}

BanLuckCardController::BanLuckCardController(const Places& places)
    : BaseCardController(places), _user(this, kUser, UserStep(2)) {
  for (int seat = 0; seat < GameSetting::BAN_LUCK_MAX_COM; ++seat)
    _seats.push_back(std::make_unique<CardRow>(this, BanLuckComputerSeat::FirstCard(seat),
                                               BanLuckComputerSeat::kCardStep, CardRow::Grows::ToRight));
}

Task BanLuckCardController::AnimateStartGame(Ids user, std::vector<BLComHandInfo> seats) {
  for (const BLComHandInfo& seat : seats)
    for (size_t card = 0; card < 2; ++card) {
      DealCardToComputer(seat.comID, seat.handInfo.Cards[card]);
      co_await Seconds(TimeCardMove() * 0.15f);
    }
  _user.MoveTo(kUser, UserStep(user.size()), 0);
  co_await _user.Deal(user);
}

Task BanLuckCardController::DealUserCard(int id) {
  _user.MoveTo(kUser, UserStep(_user.Size() + 1), TimeCardMove());
  co_await _user.Add(id);
}

void BanLuckCardController::LightUserCards(bool isLit) {
  for (CardView* card : _user.cards) isLit ? card->DoHightLightEffect(true) : card->DoNormalEffect(true);
}

void BanLuckCardController::DarkenSeat(int seat) {
  for (CardView* card : Seat(seat).cards) card->DoBlackoutEffect(true);
}

}  // namespace ban_luck
