/*
 * Decides what a computer player does, for how much, and how long it seems to think. The allowed
 * actions are fetched once on construction, so an object serves a single decision. FollowRule
 * compares the hand with one opponent's, may give up, tests the nerve and then goes through the
 * character's tries; CalculateAction corrects the result where nothing is owed. Chance plays a
 * part in the nerve and the pauses, so asking twice can give different answers.
 */
#include "games/seats/shared/ComputerPlayer.h"

#include <algorithm>
#include <sstream>

#include "cards/CardHandRank.h"
#include "engine/base/Random.h"

namespace seats {

using enum Stud5Action;

const char* NameOf(Stud5AiCharacterType type) {
  static constexpr const char* kNames[] = {
      "ExtremeHacker", "Hacker", "Smart", "Normal", "NormalSeeOnlyFaceUp", "Stupid", "RecklessOnlyCurrentRound",
      "Reckless"};
  // The type is the index, so the names must keep the order of the enum.
  return kNames[static_cast<size_t>(type)];
}

// The list must not be empty, as its first entry is read. A CHECK renamed to CALL here becomes a
// CHECK again in CalculateAction, since the bet already matches the raise.
ComputerPlayer::ComputerPlayer(const SeatsTable& table, int seat)
    : _table(table),
      _com(table.GetPlayer(seat)),
      _style(table.Rules().computers),
      _possibleActions(table.GetListPossibleAction(seat)) {
  // To a big blind that is free to check but may fold, the check is a call that costs nothing.
  if (_possibleActions.front() == FOLD && table.CurrentRaise() > 0)
    std::replace(_possibleActions.begin(), _possibleActions.end(), CHECK, CALL);
}

bool ComputerPlayer::IsOpen(Stud5Action action) const {
  return std::find(_possibleActions.begin(), _possibleActions.end(), action) != _possibleActions.end();
}

bool ComputerPlayer::HasNerve(Nerve nerve, int draws) const {
  if (nerve == Nerve::Any) return true;
  const float confidence = nerve == Nerve::Full ? 1 : Confidence();
  // An IQ of 80 at a confidence of 0.5 gives 40, which beats the random number about four times in
  // ten. Two draws don't roll twice but double the number, which leaves about two in ten.
  return static_cast<float>(_com.comCharacterInfo.IQ) * confidence >
         static_cast<float>(Random::Game().Range(0, 100) * draws);
}

Stud5Action ComputerPlayer::CalculateAction() const {
  Stud5Action action = FollowRule();
  // About two folds in three are taken back in the first round, if the style says so and a CALL or
  // RAISE is open.
  if (action == FOLD && _table.CurrentRound() == 0 && _style.oftenStaysBeforeFlop && Random::Game().Range(0, 10) <= 6)
    action = IsOpen(CALL) ? CALL : IsOpen(RAISE) ? RAISE : FOLD;
  // Nobody folds or pays for what is free.
  if ((action == FOLD || action == CALL) && _table.BetOf(_com.id) >= _table.CurrentRaise()) return CHECK;
  return action;
}

bool ComputerPlayer::WillGiveUp(GivesUp when, int own, int other) const {
  switch (when) {
    case GivesUp::Never:
      return false;
    case GivesUp::Behind:
      return other > own;
    case GivesUp::LevelOrBehind:
      return other >= own;
    // The comparison is turned round: this character gives up with the hand that is level or
    // better. Equal ranks count as a reason in both Level cases.
    case GivesUp::LevelOrAhead:
      return own >= other;
  }
  return false;
}

int ComputerPlayer::Rank(const Stud5Player& player) const {
  const Sight sight = Rule().sight;
  // Without sight every hand is 0, so the comparison is level and no hand counts as strong.
  return sight == Sight::Nothing ? 0
                                 : _table.Rules().RankSeen(player, _table.WholeBoard(), sight, _table.CurrentRound());
}

std::string ComputerPlayer::RuleInWords() const {
  const Stud5Player& other = _table.GetPlayerToCalculateMoveAgainst(_com.id);
  std::ostringstream text;
  text << "CalculateMove" << NameOf(_com.comCharacterInfo.Type) << "Type: IQ:" << _com.comCharacterInfo.IQ << ' '
       << _com.id << "vs" << other.id << ' ';
  if (Rule().sight != Sight::Nothing) text << "ComHand_" << Rank(_com) << " playerHand_" << Rank(other);
  text << " Confident:" << Confidence();
  return text.str();
}

Stud5Action ComputerPlayer::FollowRule() const {
  const CharacterRule& rule = Rule();
  const int own = Rank(_com);
  const bool isStrong = own > CardHandRank::FLUSH_RANK;
  // A hand above a flush isn't given up, whatever the other holds. For the rest, giving up is a
  // CHECK where possible; a FOLD for want of nerve still ends as a CHECK in CalculateAction if
  // nothing is owed.
  if (!isStrong && WillGiveUp(rule.givesUp, own, Rank(_table.GetPlayerToCalculateMoveAgainst(_com.id))))
    return IsOpen(CHECK) && (!rule.needsNerveToCheck || HasNerve(Nerve::Full)) ? CHECK : FOLD;

  // An index into the allowed actions, not an action: with FOLD, CALL and RAISE allowed, 1 means
  // CALL. The list has to be longer than the index.
  const Stud5Action lastResort = _possibleActions[static_cast<size_t>(rule.lastResort)];
  // In the Mexican stud a strong hand gives no nerve.
  if (!HasNerve(rule.nerve) && (!isStrong || _table.Setup().isOneDownFourUp)) return IsOpen(CHECK) ? CHECK : lastResort;
  for (const Try what : rule.tries) {
    // The first try that yields an action wins, so the order in the rule matters. NONE means that
    // it isn't allowed or the nerve failed.
    if (const Stud5Action action = Attempt(what); action != NONE) return action;
  }
  return lastResort;
}

Stud5Action ComputerPlayer::Attempt(Try what) const {
  const auto when = [&](Stud5Action action, bool isWanted) { return isWanted ? action : NONE; };
  switch (what) {
    case Try::Nothing:
      return NONE;
    case Try::Call:
      return when(CALL, IsOpen(CALL));
    case Try::Check:
      return when(CHECK, IsOpen(CHECK));
    case Try::Bet:
      return when(BET, IsOpen(BET));
    case Try::BetWithNerve:
      return when(BET, IsOpen(BET) && HasNerve(Nerve::Street));
    case Try::Raise:
      return when(RAISE, IsOpen(RAISE));
    case Try::AllIn:
      return when(ALL_IN, IsOpen(ALL_IN));
    case Try::AllInWithNerve:
      return when(ALL_IN, IsOpen(ALL_IN) && HasNerve(Nerve::Street));
    case Try::AllInAtTimes:
      return when(ALL_IN, IsOpen(ALL_IN) && Random::Game().Range(0, 100) <= 49 && HasNerve(Nerve::Street, 2));
    case Try::RaiseOrAllIn:
      break;
  }
  // Going all in by this try also needs RAISE to be open. The style decides which of the two is
  // tested first, and each test draws a new number.
  if (!IsOpen(RAISE)) return NONE;
  if (_style.raisesBeforeAllIn) {
    if (HasNerve(Nerve::Full)) return RAISE;
    return when(ALL_IN, IsOpen(ALL_IN) && HasNerve(Nerve::Street, 2));
  }
  if (IsOpen(ALL_IN) && HasNerve(Nerve::Street)) return ALL_IN;
  return when(RAISE, HasNerve(Nerve::Full));
}

Decimal ComputerPlayer::CalculateActionMoney(Stud5Action action) const {
  const SeatsRules& rules = _table.Rules();
  if (action == BET) return rules.CalculateBetMoney(_table, _com).Round();
  if (action == RAISE) return rules.CalculateRaiseMoney(_table, _com).Round();
  // Only BET and RAISE get their sum here; for the other actions it's 0.
  return 0;
}

float ComputerPlayer::CalculateTimeComThink(Stud5Action action, float speed) const {
  // Who has folded wants to see the end.
  if (!_table.GetPlayer(0).IsPlaying()) return 0.15f;
  const Stud5Action last = _table.CurrentRoundAction();
  const ComputerStyle::Pause& before = _style.pauseBefore[static_cast<size_t>(action)];
  const float own =
      before.isWhole
          ? static_cast<float>(Random::Game().Range(static_cast<int>(before.from), static_cast<int>(before.to)))
          : Random::Game().Range(before.from, before.to);
  // Relies on the order of the enum: only actions up to BET have an entry in the table, and later
  // values add no pause.
  const float after = last <= BET ? _style.pauseAfter[static_cast<size_t>(last)] : 0;
  const float street = _style.pauseOfStreet[static_cast<size_t>(_table.CurrentRound())];
  const float base = speed * _style.pace * (after + own);
  // A street with a pause of 0 drops the random addition too, leaving just the base.
  const float time = (base * (1 + street) + 2 * Random::Game().Range(0.25f, 0.69f) * street) * speed;
  // Nobody likes to wait for long: least of all for what changes little, or without a way to do anything.
  static constexpr float kLongest[] = {0.8f, 1.2f, 1.8f, 2.2f, 0.8f, 1.8f};  // by Stud5Action, CHECK to BET
  // At speed 1 a CHECK takes 0.8 at most, and 0.4 when the human can't bet. The action must lie
  // between CHECK and BET, or the index leaves the table.
  const float patience = kLongest[static_cast<size_t>(action)] * (_table.GetPlayer(0).CanBet() ? 1 : 0.5f);
  return std::clamp(time, 0.0f, patience * speed);
}

}  // namespace seats
