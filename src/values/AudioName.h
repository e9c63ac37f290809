// The names of the sound clips.
#pragma once

namespace AudioName {

// The doubled backslash is one character at run time, so the text reads Sounds\button_tap.
inline constexpr const char* BUTTON_TAP = "Sounds\\button_tap";
inline constexpr const char* COIN = "Sounds\\coin";
inline constexpr const char* RECEIVE_GOLD = "Sounds\\receive_gold";
inline constexpr const char* KA_CHING = "Sounds\\ka-ching";
inline constexpr const char* KEYBOARD_TYPING = "Sounds\\typing\\typing1";
inline constexpr const char* KEYBOARD_TYPING2 = "Sounds\\typing\\typing2";
// The case of the letters varies between the names and is part of each, so use the constant
// instead of typing the name again.
inline constexpr const char* KID_WIN = "Sounds\\KID_WIN";
inline constexpr const char* NO_NAME_WIN = "Sounds\\NO_NAME_WIN";
inline constexpr const char* CARD_DEAL = "Sounds\\Genera_DealCard";
inline constexpr const char* CARD_SLIDE = "Sounds\\cardSlide";
inline constexpr const char* CARD_FLIP = "Sounds\\CARD_FLIP";
inline constexpr const char* CHIP_MOVE = "Sounds\\CHIP_MOVE";
inline constexpr const char* START_GAME = "Sounds\\startGame";
inline constexpr const char* MY_TURN = "Sounds\\General_MyTurn";
inline constexpr const char* WIN = "Sounds\\win";
inline constexpr const char* LOSE = "Sounds\\lose";
inline constexpr const char* DRAW = "Sounds\\DRAW";
inline constexpr const char* DING = "Sounds\\Ding";
// The clips of single games have folders of their own. Nothing checks a path at compile time, so a
// clip that moves needs its constant changed by hand.
inline constexpr const char* SICBO_SHAKE = "Sounds\\Sicbo\\shaking";
inline constexpr const char* SLOT_MACHINE_BLING = "Sounds\\SlotMachine\\SlotMachine_Bling";
inline constexpr const char* SLOT_MACHINE_SPIN = "Sounds\\SlotMachine\\SlotMachine_Spin";

}  // namespace AudioName
