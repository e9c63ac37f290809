// The flow of the Nine Card Fortune Flush table: the colour, the bets on its side of the cloth, three cards, a raise or
// a fold, and the other six.
#pragma once

#include "games/flush/nine_card/NineCardFortuneFlushServer.h"
#include "games/flush/shared/FlushTable.h"

namespace flush {

class NineCardFortuneFlushPayoutTable;
class NineCardFortuneFlushSettingPanel;

class NineCardFortuneFlushClient : public FlushTable, public NineCardFortuneFlushView {
 public:
  // The order in which the bets are asked for.
  enum Bet { kAnte, kFirst3, kPlayer6, kBonus9, kBets };

  // The first question of a round.
  void AskRedBlack();
  void OnClickRedBlackButton(bool isRed);
  bool StartRound();
  // Where the last six cards will lie.
  static std::vector<Place> LaterCards();

  // ---- what the engine tells
  Task AnimStartGame(FlushBetResult first3) override;
  Task AnimEndGame(NineCardEnd end) override;

  // Wired by the layout.
  NineCardFortuneFlushServer* _server = nullptr;
  NineCardFortuneFlushPayoutTable* _payoutTable = nullptr;
  NineCardFortuneFlushSettingPanel* _settingPanel = nullptr;
  struct Side {
    Object* lines = nullptr;  // below its bets
    std::array<ChipSpot*, kBets> spots{};
  };
  Side _red, _black;
  Button *_redButton = nullptr, *_blackButton = nullptr;

 private:
  bool RequestPlay(int) override { return _server->RequestEndGame(true); }
  bool RequestFold() override { return _server->RequestEndGame(false); }

  // The other one goes out.
  void LightSides(bool isRedLit, bool isBlackLit);
  // The rows of the bet that is told, from its best one. A lost bet has none of its own.
  void ShowPays(const FlushBetResult& bet, PayoutTableItem* best);
  Task DealCommunityCards();
  Task AnimAnteResult(NineCardEnd end);
  // Bets of different sizes would spoil the statistics.
  bool IsCounted() const;

  bool _isRed = true;
};

}  // namespace flush
