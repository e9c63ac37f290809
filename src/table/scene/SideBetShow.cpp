#include "table/scene/SideBetShow.h"

static constexpr SideBetCue kWonCues[] = {{SideBetCue::Text, 0.3f},
                                          {SideBetCue::WinChips, 0.4f},
                                          {SideBetCue::Home},
                                          {SideBetCue::Money, 0.4f},
                                          {SideBetCue::HideText, 0.1f}};
static constexpr SideBetCue kWonLargeCues[] = {{SideBetCue::Text, 0.6f},
                                               {SideBetCue::WinChips, 0.8f},
                                               {SideBetCue::Home},
                                               {SideBetCue::Money, 0.4f},
                                               {SideBetCue::HideText, 0.2f}};
static constexpr SideBetCue kWonAmongSeveralCues[] = {{SideBetCue::Text, 0.25f},
                                                      {SideBetCue::WinChips, 0.3f},
                                                      {SideBetCue::Home},
                                                      {SideBetCue::Money, 0.25f},
                                                      {SideBetCue::HideText}};
static constexpr SideBetCue kLostCues[] = {{SideBetCue::Text, 0.2f}, {SideBetCue::Away, 0.5f}, {SideBetCue::HideText}};
static constexpr SideBetCue kLostAmongSeveralCues[] = {{SideBetCue::Away, 0.25f}};

constinit const SideBetShow::Cues SideBetShow::kWon = kWonCues;
constinit const SideBetShow::Cues SideBetShow::kWonLarge = kWonLargeCues;
constinit const SideBetShow::Cues SideBetShow::kWonAmongSeveral = kWonAmongSeveralCues;
constinit const SideBetShow::Cues SideBetShow::kLost = kLostCues;
constinit const SideBetShow::Cues SideBetShow::kLostAmongSeveral = kLostAmongSeveralCues;
