// Shows bets, wins and jackpots as stacks of chips that fly between the player, the spots of the table and the dealer.
// It stands on the table's chip layer, and owns the spots that the table's frame makes:
//
//   ante->Add(chip, total);  // while betting
//   chips->MoveAllChipToUserExceptSideBetChip(true);
//
// All durations grow with the speed factor.
#pragma once

#include <span>

#include "app/show/BaseUiController.h"
#include "cards/JackpotType.h"
#include "engine/view/AtEdge.h"
#include "table/chips/ChipSpot.h"

class BaseChipController : public BaseUiController {
 public:
  using Call = std::function<void()>;
  using Spots = std::vector<const ChipSpot*>;

  struct Places {
    Place startPos = AtEdge::Moved({-299, -610}, {0, -1});  // the player's chips come from here and go back here
    Place dealerPos = AtEdge::Moved({0, 610}, {0, 1});      // wins come from here, lost chips go here
    Place jackPot = AtEdge::Moved({733, 350}, {1, 1});      // takes the jackpot's bets and gives its wins
    std::vector<Place> wins = WinRows();  // for the stacks of side bets and jackpots, the first one first
  };
  // Places for win stacks, row behind row as the player sees them. `front` is the left end of the first row.
  static std::vector<Place> WinRows(Vec2 front, int columns, int rows, Vec2 step = {82, 98});
  // At the lower right, where the buttons of the bets were.
  static std::vector<Place> WinRows();

  explicit BaseChipController(Places places) : places(std::move(places)) {}
  BaseChipController() : BaseChipController(Places()) {}
  const Places places;

  // A spot that lives as long as the table.
  ChipSpot* AddSpot(SpotView* view, ChipSpot::Kind kind);
  // The screen has changed its shape: what lies at its edges moves along.
  void Update() override;

  // ---- chips come
  // A stack for `money` flies from one place to another, after `delay` seconds.
  ChipList AddChip(const Place& startPos, const Place& pos, const Decimal& money, Call callback = {}, float delay = 0);
  // A win from the dealer lands beside the bet that lies at `pos`, or above it where a row has no room between.
  ChipList AddChipWin(const Decimal& winMoney, const Place& pos, bool isInRow = false);
  // The player's bet on the jackpot.
  void BetJackPot();
  // A jackpot falls onto the places for wins. The higher the hand, the more of them are filled.
  Task AddChipJackPot(PokerJackpotType type, Decimal money);
  Task AddChipJackPot(BlackjackJackPot type, Decimal money);

  // ---- chips move
  // Chips, from the lowest, fly from where they are and form a stack.
  Task AnimMoveChip(ChipList listChip, Place pos, Call callback = {});
  // A bet or a win goes to the player or the dealer, or at the end of a round all that lies there: a few chips one by
  // one, many in a stream that lasts `time` seconds. Returns the seconds by which it's longer when `time` is 1 and the
  // chips are very many.
  float MoveListChipToUser(const ChipList& listChip, bool isWinChip, float time = 1, Call callback = {});
  void MoveListChipToDealer(const ChipList& listChip, float time = 1, Call callback = {});
  void MoveAllChipToUser(bool isWinChip, const Spots& except = {});
  void MoveAllChipToDealer(const Spots& except = {});
  void MoveAllChipToUserExceptSideBetChip(bool isWinChip) { MoveAllChipToUser(isWinChip, SideBets()); }
  void MoveAllChipToDealerExceptSideBetChip() { MoveAllChipToDealer(SideBets()); }
  // After a fold: the dealer takes all main bets, and the cloth says that they are lost. Answers with their sum.
  Decimal LoseMainBets();
  // Quicker, for bets of others that are settled in a row: up to five chips leave together, and few of them ring. To
  // any place, or to the player or the dealer.
  void MoveChipsToTargetPos(const ChipList& listChip, const Place& pos, bool isChipWin);
  void MoveListChipTo(const ChipList& listChip, bool isUser, bool isWinMoney) {
    MoveChipsToTargetPos(listChip, isUser ? places.startPos : places.dealerPos, isUser && isWinMoney);
  }
  // The jackpot's chips go to the player, many within `time`, a few sooner. It ends when they are there.
  Task MoveJackpotChip(float time);

  // An empty table without bets.
  virtual void Reset();

 protected:
  static constexpr size_t MAX_CHIP_PER_POS = 6;
  static constexpr float _timeChipMove = 0.3f;

  // The values that an amount is shown in.
  virtual std::span<const Decimal> Values() const;
  // A free chip, or a new one. It waits off the screen.
  ChipRef GetChip(const Decimal& money, const std::string& picture);
  // The chips for an amount, the largest first.
  ChipList GetListChipFromMoney(const Decimal& money);
  // The same as a stack, from its lowest chip: the largest lies on top, where it's seen.
  ChipList NewStack(const Decimal& money);
  // Sets a stack down at once.
  static void Lay(const ChipList& listChip, const Place& pos);
  // Every chip that is shown and doesn't lie on one of these spots, taken from wherever it lies.
  ChipList TakeAllExcept(const Spots& except);

  void PlayChipMoveSound();
  void PlayCashSound();

 private:
  friend class ChipSpot;
  // How a stack flies: the seconds before the first chip, between two, and how early it counts as complete.
  struct Pace {
    float before, gap, early;
  };
  static constexpr Pace kCalm{0.05f, 0.07f, 0}, kBrisk{0, 0.1f, 0.1f};
  // How many chips leave, from the highest: within `seconds`, each in flight for `flight` times the speed. Every
  // `sounds`th one is heard, 0 for none.
  struct Stream {
    Place to;
    float seconds, flight;
    int sounds;
    bool isWin;
    bool endsTogether = true;   // all are hidden at the end of `seconds`; otherwise each one when it lands
    bool leavesLowest = false;  // that one doesn't fly
  };

  static Vec3 InStack(const Place& pos, size_t index);
  static void PutAt(const ChipList& listChip, const Place& pos);
  // Onto so many chips that lie there already.
  Task Fly(ChipList listChip, Place pos, Pace pace, size_t below = 0);
  Task FlyFrom(Place startPos, ChipList listChip, Place pos, Call callback, float delay);
  Task FlyAndFree(ChipList listChip, Place pos);
  Task LayOneByOne(ChipList listChip, Place pos);

  Task MoveOneByOne(ChipList listChip, Place to, bool isWin, Call callback);
  Task MoveInStream(ChipList listChip, Stream stream, Call callback);
  Task MoveTogether(ChipList listChip, Stream stream);
  void Send(const ChipList& listChip, size_t index, const Stream& stream, float left);
  size_t CountShown() const;
  bool HasChipWithin(const SpotView::Box& box) const;
  Spots SideBets() const;
  Task DropJackPot(float share, float interval, Decimal money);

  std::vector<ChipItem*> _listChip;  // all there are, in the order of their making
  std::vector<ChipSpot*> _listSpot;
  std::vector<std::unique_ptr<ChipSpot>> _ownSpots;
  std::array<Vec2, 2> _edges{};  // of the screen, in the last frame
  ChipList _listChipJackPot;
  double _lastTimePlayChipMove = 0, _lastTimePlayCashSound = 0;
};
