#include "table/panels/GameResultPanel.h"

#include "app/show/Animation.h"
#include "engine/scene/Tween.h"
#include "engine/view/Build.h"
#include "stats/records/StatController.h"
#include "table/panels/Confetti.h"
#include "values/MoneyText.h"

// ---- statistics
namespace {
// What a result adds to the record of its game, in this order: W a win, L a loss, D a draw, R a round, B the biggest
// win if it is one. Games that aren't listed count elsewhere.
struct Booking {
  GameType game;
  const char *win, *lose, *draw;
};
using enum GameType;
constexpr Booking kBookings[] = {
    {KAVARI, "WRB", "LR", "DR"},
    {CARIBEAN_POKER, "WRB", "LR", "RD"},
    {BLACKJACK, "WRB", "LR", "RD"},
    {BAN_LUCK, "WRB", "LR", ""},
    {BACCARAT, "WRB", "LR", ""},
    {PAI_GOW_POKER, "WRB", "LR", "DR"},
    {THREE_CARD_POKER, "WRB", "LR", "RD"},
    {THREE_CARD_HOLDEM, "WRB", "LR", "RD"},
    {HIGH_LOW, "B", "LR", ""},
    {HORSE_RACE, "WRB", "", ""},
    {LET_IT_RIDE, "WRB", "LR", ""},
    {WAR, "WR", "LR", ""},
    {MIS_STUD, "WRB", "LR", "RD"},
    {BONUS_SIX, "WRB", "LR", ""},
    {RED_DOG, "WRB", "LR", "RD"},
    {ULTIMATE_TEXAS_HOLDEM, "WRB", "LR", "RD"},
    {HIGH_CARD_FLUSH, "WB", "L", "D"},
    {LUCKY_LADY_BLACKJACK, "WBR", "LR", "RD"},
    {THREE_CARD_BLACKJACK, "WBR", "LR", "RD"},
    {CRAZY_FOUR, "WBR", "LR", "RD"},
    {POKER_WAR, "WR", "LR", "RD"},
    {FOUR_CARD_POKER, "", "LR", "RD"},
    {THREE_CARD_RUMMY, "W", "L", "D"},
};

void Book(GameType game, const char* Booking::*result, const Decimal& winMoney = 0) {
  const Booking* booking = std::ranges::find(kBookings, game, &Booking::game);
  if (booking == std::end(kBookings)) return;
  BaseStatReporter& reporter = Utility::GetStatReporterFromGameType(game);
  for (const char entry : std::string_view(booking->*result)) {
    if (entry == 'W') reporter.ReportWin(1);
    if (entry == 'L') reporter.ReportLose(1);
    if (entry == 'D') reporter.ReportDraw(0);
    if (entry == 'R') reporter.ReportRound(1);
    if (entry == 'B') reporter.ReportBiggestWin(winMoney);
  }
}

// ---- looks
constexpr float kBannerHeight = 136, kWinWidth = 700, kRim = 12;
constexpr float kSmall = 0.25f;        // the size that a win grows from
constexpr Vec2 kAmount{168, 5};        // beside the caption
constexpr float kAmountRise = 58.25f;  // it comes from below
constexpr float kCaptionBeside = -152;
constexpr Vec3 kAmountScale{1.24f, 1.15f, 1};  // at rest
constexpr int kConfetti = 70;
}  // namespace

GameResultPanel* GameResultPanel::Make(Object* parent, Vec2 place) {
  return Build::Group(parent, place, "result")->Add<GameResultPanel>();
}

void GameResultPanel::OnAdd() {
  Owner()->SetLayer(Layer::InGameUI);
  _rays = Build::Picture(Owner(), "table/ray", {}, {900, 900})->Owner();
  _winParticle = MakeConfetti(Owner());

  _win = MakeBanner("win", "YOU WIN", kWinWidth);
  _lose = MakeBanner("lose", "YOU LOSE", 480);
  _draw = MakeBanner("push", "PUSH", 480);
  _winCaption = _win->Child(0)->Get<Label>();
  _loseObjectText = _lose->Child(0)->Get<Label>();

  // The amount rises from the banner's lower rim.
  Object* window = Build::Group(Owner(), {}, "amount");
  window->SetSize({kWinWidth, kBannerHeight - 2 * kRim});
  window->SetClips(true);
  _winText = Build::Text(window, "", kAmount, 54, kGold);
  _winText->SetHeavy(true);
  _winText->SetShrinks(true);
  _winText->Owner()->SetSize({250, 70});
  HideAllImmediately();
}

Object* GameResultPanel::MakeBanner(const std::string& name, const std::string& text, float width) {
  Object* banner = Build::Plate(Owner(), {}, {width, kBannerHeight}, "banners/" + name)->Owner();
  Label* label = Build::Text(banner, text, {0, 5}, 58);
  label->SetHeavy(true);
  label->SetSpacing(3);
  label->SetShrinks(true);
  label->Owner()->SetSize({width - 80, 80});
  return banner;
}

// ---- results

void GameResultPanel::ShowBanner(Object* banner) {
  banner->SetActive(true);
  banner->SetAlpha(0);
  Tween::Fade(banner, 1, _speed);
}

void GameResultPanel::ShowWin(GameType gameType, const Decimal& winMoney, float timeDelayFade) {
  ShowWinBanner(winMoney, timeDelayFade);
  Book(gameType, &Booking::win, winMoney);
}

void GameResultPanel::ShowWinBanner(const Decimal& winMoney, float timeDelayFade) {
  HideAllImmediately();
  _win->SetActive(true);
  _win->SetAlpha(0);
  Tween::Fade(_win, 1, _speed).Then([=, this] { AnimWinText(winMoney, timeDelayFade); });
  _win->SetScale(kSmall);
  Tween::Scale(_win, 1, _speed, Ease::OutElastic);

  // The light goes before anyone wants to read the cards behind it.
  _rays->SetActive(true);
  _rays->SetAlpha(0.5f);
  _rays->SetRotation({});
  _rays->SetScale(kSmall);
  Tween::Scale(_rays, 1, _speed * 0.6f);
  Tween::Turn(_rays, {0, 0, -60}, _speed * 2, Ease::Linear);
  Tween::Fade(_rays, 0, _speed).Delay(_speed * 0.3f);
  _winParticle->Owner()->SetActive(true);
  _winParticle->Emit(kConfetti);
}

// The caption makes room and the amount comes up beside it, counting.
void GameResultPanel::AnimWinText(const Decimal& money, float timeDelayFade) {
  Tween::MoveX(_winCaption->Owner(), kCaptionBeside, _speed * 0.3f);
  Object* amount = _winText->Owner();
  amount->SetActive(true);
  amount->SetAlpha(0);
  amount->SetScale(1);
  amount->SetPosition({kAmount.x, kAmount.y - kAmountRise});
  _count.Stop();
  const auto show = [this](Decimal won) { _winText->SetText("+" + Utility::ConvertMoneyNormal(won)); };
  _count = Run(Utility::RunAnimMoney(0, money, _speed * 0.5f, show, [=] { show(money); }));
  Tween::MoveY(amount, kAmount.y, _speed, Ease::OutBounce);
  Tween::Scale(amount, kAmountScale, _speed, Ease::OutElastic);
  Tween::Fade(amount, 1, _speed * 0.5f).Then([=, this] {
    const auto hide = [amount] {
      amount->SetActive(false);
      amount->SetAlpha(1);
    };
    Tween::Fade(amount, 0, _speed * 0.85f).Delay(_speed * (0.25f + timeDelayFade)).Then(hide);
  });
}

void GameResultPanel::ShowLose(GameType gameType, const Decimal&, const std::string& text) {
  HideAllImmediately();
  ShowBanner(_lose);
  _lose->SetPosition({0, 40});
  Tween::MoveY(_lose, 0, _speed);
  if (!text.empty()) _loseObjectText->SetText(text);
  Book(gameType, &Booking::lose);
}

void GameResultPanel::ShowDraw(GameType gameType) {
  HideAllImmediately();
  ShowBanner(_draw);
  Book(gameType, &Booking::draw);
}

void GameResultPanel::ShowBaccaratTie(GameType gameType, const Decimal& winMoney, bool isTieWin) {
  HideAllImmediately();
  if (isTieWin) {
    ShowWinBanner(winMoney, 2);
    _winParticle->SetRate(40);
  } else {
    ShowBanner(_draw);
  }
  if (gameType != GameType::BACCARAT) return;
  StatController::Baccarat().ReportDraw(0);
  StatController::Baccarat().ReportRound(1);
}

// ---- the end

void GameResultPanel::HideAll() {
  const auto fade = [this](Object* object, float delay) {
    if (!object->ActiveSelf()) return;
    Tween::Fade(object, 0, _speed * 0.5f).Delay(_speed * delay).Then([object] {
      object->SetActive(false);
      object->SetAlpha(1);
    });
  };
  for (Object* banner : {_win, _lose, _draw, _rays}) fade(banner, 0);
  fade(_winText->Owner(), 0.69f);
  _winParticle->SetRate(0);
}

void GameResultPanel::HideAllImmediately() {
  _count.Stop();
  for (Object* object : {_win, _lose, _draw, _rays, _winCaption->Owner(), _winText->Owner(), _winParticle->Owner()}) {
    Tween::KillAll(object);
    object->SetAlpha(1);
    if (object != _winCaption->Owner()) object->SetActive(false);
  }
  _winCaption->Owner()->SetPosition({0, 5});
  _winText->Owner()->SetPosition(kAmount);
  _winParticle->SetRate(0);
}
