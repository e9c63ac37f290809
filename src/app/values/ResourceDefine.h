// Where the pop-up panels and the pictures of the cards are found among the resources.
#pragma once

namespace ResourceDefine {

inline constexpr const char* CARD_SPRITE_PATH = "Card";
inline constexpr const char* CARD_BACK_SPRITE_PATH = "cardBack/CardBack";
inline constexpr const char* UI_SPRITE_PATH = "UI";

inline constexpr const char* CHANGE_LOG_PREFAB_PATH = "prefab/ChangeLogPanel";
inline constexpr const char* ISOLATE_CHANGE_LOG_PREFAB_PATH = "prefab/IsolateChangeLogPanel";
inline constexpr const char* DIALOG_MANAGER_PATH = "prefab/DialogManager";
inline constexpr const char* THINGS_ACROSS_SCENES_PREFAB_PATH = "prefab/ThingGoAcrossScenes";
inline constexpr const char* LOADING_PREFAB_PATH = "prefab/Loadding";
inline constexpr const char* RATE_PANEL_PREFAB_PATH = "prefab/RatePanel";
inline constexpr const char* SLOT_MACHINE_PATH = "prefab/SlotMachine";
inline constexpr const char* GAME_RULE = "prefab/GameRulePanel";
inline constexpr const char* MORE_GAME_GUIDE_PATH = "prefab/MoreGameGuide";
inline constexpr const char* HIGHER_HAND_RANK_PANEL_PATH = "prefab/HigherHandRankPanel";
inline constexpr const char* BANKROLL_PANEL_PATH = "prefab/BankrollSettingPanel";
inline constexpr const char* CREATE_USER_PANEL_PATH = "prefab/CreateUserPanel";

}  // namespace ResourceDefine
