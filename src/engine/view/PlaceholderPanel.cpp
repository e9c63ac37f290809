#include "engine/view/PlaceholderPanel.h"

#include "engine/view/Build.h"

namespace {
struct Wording {
  const char *heading, *accept, *refuse;  // without a word to refuse there's only one way out
};
}  // namespace

static Wording WordingOf(PlaceholderKind kind) {
  switch (kind) {
    case PlaceholderKind::Interstitial:
      return {"ADVERTISEMENT", "CLOSE", nullptr};
    case PlaceholderKind::Rewarded:
    case PlaceholderKind::RewardedInterstitial:
      return {"ADVERTISEMENT", "WATCHED", "SKIP"};
    case PlaceholderKind::Purchase:
      return {"PURCHASE", "BUY", "CANCEL"};
    case PlaceholderKind::Consent:
      break;
  }
  return {"CONSENT", "AGREE", "DECLINE"};
}

void ShowPlaceholder(PlaceholderKind kind, const std::string& text, Placeholder::Done done) {
  Object* screen = Build::Group(World::Persistent(), {}, "placeholder");
  screen->SetLayer(Layer::TopUI);
  screen->SetOrder(1000);
  Object* mask = Build::Mask(screen);
  const Wording wording = WordingOf(kind);
  Object* panel = Build::Panel(mask, wording.heading, {900, 560});
  Label* label = Build::Text(panel, text, {0, 20}, 34, kCream, Align::Center, 760);
  label->SetWraps(true);
  const auto answer = [screen, done = std::move(done)](bool accepted) {
    return [=] {
      screen->Destroy();
      done(accepted);
    };
  };
  const float side = wording.refuse ? 200 : 0;
  if (wording.refuse) Build::Push(panel, wording.refuse, {-side, -180}, {340, 108}, answer(false), "grey");
  Build::Push(panel, wording.accept, {side, -180}, {340, 108}, answer(true));
}
