// The links out of the game. They belong to whoever publishes it.
#pragma once

namespace UrlDefine {

inline constexpr const char* ANDROID_APP_LINK = "https://example.com/store/casino";
inline constexpr const char* MESSAGE_REQUEST = "https://example.com/chat";
inline constexpr const char* APP_PAGE = "https://example.com/store/developer";
inline constexpr const char* ISOLATE_BLACKJACK = "https://example.com/store/blackjack";
inline constexpr const char* ISOLATE_SPANISH21 = "https://example.com/store/spanish21";
inline constexpr const char* LEARN_TO_PLAY = "https://example.com/learn";
// Followed by the identifier of the application.
inline constexpr const char* APP_DETAILS = "https://example.com/store/apps/details?id=";
inline constexpr const char* SUPPORT_MAIL = "mailto:support@example.com?subject=Question%20about%20the%20casino";

}  // namespace UrlDefine
