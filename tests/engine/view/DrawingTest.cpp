// What reaches the screen, pixel by pixel. The canvas is drawn at half its size.
#include <SDL.h>
#include <SDL_image.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <fstream>

#include "engine/base/Log.h"
#include "engine/base/Random.h"
#include "engine/scene/Tween.h"
#include "engine/view/Application.h"
#include "engine/view/Image.h"
#include "engine/view/Label.h"
#include "engine/view/Painter.h"
#include "engine/view/Picture.h"

constexpr Color kPureRed = Color::Hex(0xff0000), kPureGreen = Color::Hex(0x00ff00), kPureBlue = Color::Hex(0x0000ff);

static void PrintTo(const Color& color, std::ostream* out) {
  *out << +color.r << ' ' << +color.g << ' ' << +color.b;
}

class DrawingTest : public testing::Test {
 protected:
  static std::shared_ptr<const Picture> Paint(int width, int height, const std::function<Color(int, int)>& color,
                                              Picture::Borders borders = {}) {
    std::shared_ptr<SDL_Surface> pixels(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888),
                                        SDL_FreeSurface);
    for (int y = 0; y < height; ++y) {
      auto* row = reinterpret_cast<uint32_t*>(static_cast<uint8_t*>(pixels->pixels) + y * pixels->pitch);
      for (int x = 0; x < width; ++x) {
        const Color one = color(x, y);
        row[x] = static_cast<uint32_t>(one.a << 24 | one.r << 16 | one.g << 8 | one.b);
      }
    }
    return Picture::FromPixels(pixels, borders);
  }

  static Object* Add(Object* parent, std::shared_ptr<const Picture> picture, Vec2 place, Vec2 size) {
    Object* object = parent->AddChild();
    object->Add<Image>("")->SetPicture(std::move(picture));
    object->SetPosition(place);
    object->SetSize(size);
    return object;
  }
  static Object* Block(Object* parent, Color color, Vec2 place = {}, Vec2 size = {200, 200}) {
    return Add(parent, Paint(4, 4, [=](int, int) { return color; }), place, size);
  }

  // Photographs the scene, to be read with At.
  void Look() {
    const std::string file =
        (std::filesystem::temp_directory_path() / ("drawing" + std::to_string(getpid()) + ".png")).string();
    ASSERT_TRUE(application.Photograph(file));
    SDL_Surface* loaded = IMG_Load(file.c_str());
    ASSERT_TRUE(loaded);
    seen.reset(SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_ARGB8888, 0), SDL_FreeSurface);
    SDL_FreeSurface(loaded);
    std::filesystem::remove(file);
  }
  Color At(float x, float y) const {
    const int column = 480 + static_cast<int>(std::floor(x / 2)), row = 270 - static_cast<int>(std::ceil(y / 2));
    const auto* pixels = static_cast<const uint8_t*>(seen->pixels) + row * seen->pitch + column * 4;
    return {pixels[2], pixels[1], pixels[0], 255};
  }
  // The rows, in canvas units, between which the column range isn't plain background.
  std::pair<float, float> Inked(float left, float right) const {
    float top = -1000, bottom = 1000;
    for (float y = -530; y < 530; y += 2) {
      for (float x = left; x < right; x += 2) {
        if (At(x, y).r < 130) continue;
        top = std::max(top, y);
        bottom = std::min(bottom, y - 2);
      }
    }
    return {bottom, top};
  }

  Application application{{.headless = true, .seed = 1, .width = 960, .height = 540}};
  Object* scene = World::Scene();
  std::shared_ptr<SDL_Surface> seen;
};

TEST_F(DrawingTest, LayersComeBeforeOrderAndOrderBeforeTheTree) {
  Object* high = Block(scene, kPureBlue, {-400, 0});
  high->SetLayer(Layer::TopUI);
  Block(high, kPureGreen, {0, 60}, {100, 50});  // on the layer of its parent
  Block(scene, kPureRed, {-400, 0});

  Block(scene, kPureBlue, {0, 0})->SetOrder(2);
  Block(scene, kPureGreen, {0, 0});
  Block(scene, kPureRed, {0, 0})->SetOrder(1);

  Block(scene, kPureRed, {400, 0});
  Block(scene, kPureGreen, {400, 0});
  Look();
  EXPECT_EQ(At(-400, 0), kPureBlue);
  EXPECT_EQ(At(-400, 60), kPureGreen);
  EXPECT_EQ(At(0, 0), kPureBlue);
  EXPECT_EQ(At(400, 0), kPureGreen);
}

// What an opaque shade hides isn't drawn, but a shade that fades in, or leaves an edge bare, hides nothing yet.
TEST_F(DrawingTest, OnlyAnOpaqueShadeOverTheWholeScreenHidesWhatLiesBehind) {
  Block(scene, kPureRed, {-400, 0});
  Object* panel = scene->AddChild();
  auto* shade = panel->AddChild()->Add<Image>("ui/pixel");
  shade->SetColor(kPureBlue);
  shade->Owner()->SetSize({4000, 2400});
  Block(panel, kPureGreen, {400, 0});
  Look();
  EXPECT_EQ(At(-400, 0), kPureBlue);
  EXPECT_EQ(At(400, 0), kPureGreen);
  panel->SetAlpha(0.5f);
  Look();
  EXPECT_GT(At(-400, 0).r, 100);
  panel->SetAlpha(1);
  shade->Owner()->SetSize({700, 2400});
  Look();
  EXPECT_EQ(At(-400, 0), kPureRed);
}

TEST_F(DrawingTest, ClippingCutsAtEveryRectangleAbove) {
  Object* outer = Block(scene, kPureRed, {0, 0}, {400, 400});
  outer->SetClips(true);
  Object* inner = Block(outer, kPureGreen, {150, 0}, {200, 200});  // reaches 50 beyond
  inner->SetClips(true);
  Block(inner, kPureBlue, {0, 0}, {600, 100});
  Look();
  EXPECT_EQ(At(190, 0), kPureBlue);
  EXPECT_EQ(At(40, 0), kPureRed);
  EXPECT_EQ(At(190, 90), kPureGreen);
  EXPECT_EQ(At(210, 0), kInk);
  EXPECT_EQ(At(210, 90), kInk);
}

TEST_F(DrawingTest, BordersKeepTheirWidthWhenAPictureIsStretched) {
  const auto framed =
      Paint(40, 40, [](int x, int y) { return x < 10 || y < 10 || x >= 30 || y >= 30 ? kPureRed : kPureGreen; },
            {10, 10, 10, 10});
  Add(scene, framed, {0, 0}, {800, 300});
  Look();
  for (const Vec2 edge : {Vec2(-393, 0), Vec2(393, 0), Vec2(0, 143), Vec2(0, -143), Vec2(-393, 143)}) {
    EXPECT_EQ(At(edge.x, edge.y), kPureRed) << edge.x << ' ' << edge.y;
  }
  for (const Vec2 inside : {Vec2(-387, 0), Vec2(387, 0), Vec2(0, 137), Vec2(0, -137), Vec2(-387, 137)}) {
    EXPECT_EQ(At(inside.x, inside.y), kPureGreen) << inside.x << ' ' << inside.y;
  }
}

TEST_F(DrawingTest, ATurnSquashesWithoutMirroring) {
  const auto halves = Paint(40, 40, [](int x, int) { return x < 20 ? kPureRed : kPureGreen; });
  Add(scene, halves, {-400, 0}, {200, 200})->SetRotation({0, 60, 0});
  Add(scene, halves, {0, 0}, {200, 200})->SetRotation({0, 180, 0});
  Add(scene, halves, {400, 0}, {200, 200})->SetScale({-1, 1, 1});
  Look();
  EXPECT_EQ(At(-440, 0), kPureRed);
  EXPECT_EQ(At(-460, 0), kInk);
  EXPECT_EQ(At(-80, 0), kPureRed);
  EXPECT_EQ(At(320, 0), kPureGreen);  // asked for
}

TEST_F(DrawingTest, APieShowsItsPictureWithoutAStep) {
  const auto each =
      Paint(150, 100, [](int x, int y) { return Color::Hex(static_cast<uint32_t>(x << 16 | y << 8 | 99)); });
  auto* pie = Add(scene, each, {0, 0}, {300, 200})->Get<Image>();
  for (const float share : {0.1f, 0.3f, 0.6f, 0.9f}) {
    pie->SetFill(Image::Fill::Radial, share);
    Look();
    int drawn = 0, shifted = 0;
    for (int y = 0; y < 100; ++y) {
      for (int x = 0; x < 150; ++x) {
        const Color color = At(static_cast<float>(2 * x - 149), static_cast<float>(99 - 2 * y));
        if (color == kInk) continue;
        ++drawn;
        shifted += color.r != x || color.g != y;
      }
    }
    EXPECT_EQ(shifted, 0);
    EXPECT_NEAR(static_cast<float>(drawn) / 15000, share, 0.03f);
  }
}

TEST_F(DrawingTest, AlphaMultipliesDown) {
  Object* group = scene->AddChild();
  group->SetAlpha(0.5f);
  Block(group, kPureRed)->SetAlpha(0.5f);
  Look();
  EXPECT_NEAR(At(0, 0).r, kInk.r * 0.75 + 255 * 0.25, 3);
}

TEST_F(DrawingTest, AMissingOrDamagedPictureIsLoggedOnceAndDrawsNothing) {
  const auto folder = std::filesystem::temp_directory_path() / ("pictures" + std::to_string(getpid()));
  std::filesystem::create_directories(folder);
  std::ofstream(folder / "index.txt") << "broken 100 100 0 0 0 0\n";
  std::ofstream(folder / "broken.png") << "no picture";
  Picture::UseFolder(folder.string());
  std::vector<std::string> lines;
  const int listener = Log::Listen([&](LogLevel, const std::string& line) { lines.push_back(line); });
  for (int i = 0; i < 2; ++i) {
    scene->AddChild()->Add<Image>("absent");
    scene->AddChild()->Add<Image>("broken");
    Look();
    EXPECT_EQ(At(0, 0), kInk);
  }
  Log::StopListening(listener);
  std::filesystem::remove_all(folder);
  ASSERT_EQ(lines.size(), 2u);
  EXPECT_NE(lines[0].find("absent"), std::string::npos);
  EXPECT_NE(lines[1].find("broken"), std::string::npos);
  EXPECT_EQ(Picture::FromBytes("no picture"), nullptr);
}

// ---- drawing only what has changed

namespace {
// A painter with a surface of its own.
struct Paper {
  std::shared_ptr<SDL_Surface> pixels{SDL_CreateRGBSurfaceWithFormat(0, 960, 540, 32, SDL_PIXELFORMAT_RGB888),
                                      SDL_FreeSurface};
  std::shared_ptr<SDL_Renderer> renderer{SDL_CreateSoftwareRenderer(pixels.get()), SDL_DestroyRenderer};
  Painter painter{renderer.get()};

  std::string_view Draw() {
    painter.Draw(World::Scene()->Parent(), 960, 540);
    SDL_RenderFlush(renderer.get());
    return {static_cast<const char*>(pixels->pixels), static_cast<size_t>(pixels->h * pixels->pitch)};
  }
};
}  // namespace

// Things of every kind lie over each other and change at random. Of two painters, one sees another colour behind them
// all each time, and has to draw everything.
TEST_F(DrawingTest, NothingOldRemainsWhereSomethingChanged) {
  Random random(GTEST_FLAG_GET(random_seed) + 1);
  const auto place = [&] { return Vec2{random.Range(-900.0f, 900.0f), random.Range(-500.0f, 500.0f)}; };
  const auto clear = Paint(90, 60, [](int x, int y) { return Color::Hex(static_cast<uint32_t>(x << 17 | y), 150); });
  auto* behind = scene->AddChild()->Add<Image>("ui/pixel");
  behind->Owner()->SetSize({1920, 1080});
  Block(scene, kPureGreen, {}, {1920, 1080});
  std::vector<Object*> things;
  for (int i = 0; i < 24; ++i) {
    Object* parent = i % 6 == 5 ? things[static_cast<size_t>(i) - 5] : scene;  // which may cut it
    things.push_back(i % 2 ? Add(parent, clear, place(), {180, 120}) : Block(parent, kPureRed, place()));
    if (i % 2 == 0) things.back()->AddChild()->Add<Label>("12", 40.0f + static_cast<float>(i));
  }
  Paper whole, kept;
  for (int frame = 0; frame < 500; ++frame) {
    Object* thing = things[static_cast<size_t>(random.Range(0, static_cast<int>(things.size())))];
    const std::function<void()> changes[] = {
        [&] { thing->SetPosition(place()); },
        [&] {
          thing->SetRotation({0, 0, random.Range(0.0f, 360.0f)});
        },
        [&] {
          thing->SetScale({random.Range(0.5f, 2.0f), random.Range(0.5f, 2.0f), 1});
        },
        [&] { thing->SetAlpha(random.Range(0.0f, 1.0f)); },
        [&] { thing->SetActive(!thing->ActiveSelf()); },
        [&] { thing->SetOrder(random.Range(0, 3)); },
        [&] { thing->SetClips(!thing->Clips()); },
        [&] { thing->Get<Image>()->SetFill(Image::Fill::Radial, random.Range(0.0f, 1.0f)); },
        [&] { thing->ForEach<Label>([&](Label* label) { label->SetText(std::to_string(random.Range(0, 2000))); }); },
    };
    const int change = random.Range(0, static_cast<int>(std::size(changes)));
    changes[change]();
    behind->SetColor(frame % 2 ? kPureRed : kPureBlue);
    const std::string_view drawn = whole.Draw();
    behind->SetColor(kWhite);
    ASSERT_TRUE(kept.Draw() == drawn) << "frame " << frame << ", change " << change;
  }
}

static std::string JpegOf(int width, int height) {
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormat(0, width, height, 24, SDL_PIXELFORMAT_RGB24);
  std::string bytes(100'000, 0);
  SDL_RWops* target = SDL_RWFromMem(bytes.data(), static_cast<int>(bytes.size()));
  IMG_SaveJPG_RW(surface, target, 0, 90);
  bytes.resize(static_cast<size_t>(SDL_RWtell(target)));
  SDL_RWclose(target);
  SDL_FreeSurface(surface);
  return bytes;
}

// A small file can ask for more memory than a phone has.
TEST_F(DrawingTest, AHugePictureIsRefusedBeforeItIsDecoded) {
  const std::string begin("\x89PNG\r\n\x1a\n\0\0\0\rIHDR", 16);
  EXPECT_EQ(Picture::FromBytes(begin + std::string("\0\0\x80\0\0\0\x80\0\x08\x06\0\0\0", 13)), nullptr);
  const std::string small = JpegOf(8, 8), huge = JpegOf(2049, 1);
  EXPECT_TRUE(Picture::FromBytes(small));
  EXPECT_EQ(Picture::FromBytes(huge), nullptr);
  // Before a segment may stand fill bytes. Who takes them for its kind and length comes to a small size in a comment.
  const std::string comment("\xfe\0\x0f----\xff\xc0\0\x11\x08\0\x08\0\x08", 16);
  EXPECT_EQ(Picture::FromBytes(huge.substr(0, 2) + std::string(65'530, '\xff') + comment + huge.substr(2)), nullptr);
  EXPECT_EQ(Picture::FromBytes("GIF89a"), nullptr);
  EXPECT_EQ(Picture::FromBytes(""), nullptr);
}

TEST_F(DrawingTest, TheScreenComesToRest) {
  Object* block = Block(scene, kPureRed);
  Object* text = scene->AddChild();
  auto* label = text->Add<Label>("12", 40);
  const auto frames = [&] {
    int count = 0;
    for (; World::TakeRedraw() && count < 10; ++count) {
      application.Draw();
      application.Step(1 / 60.0);
    }
    return count;
  };
  EXPECT_LE(frames(), 3);
  application.Step(1);
  EXPECT_FALSE(World::TakeRedraw());

  block->SetScale(1);
  label->SetText("12");
  label->SetColor(kWhite);
  EXPECT_FALSE(World::TakeRedraw());
  label->SetText("13");
  EXPECT_TRUE(World::TakeRedraw());

  text->SetActive(false);
  EXPECT_TRUE(World::TakeRedraw());
  label->SetText("14");
  EXPECT_FALSE(World::TakeRedraw());

  Tween::Scale(block, 1.7f, 0.3f);
  application.Step(1 / 60.0);
  EXPECT_GT(frames(), 5);
  application.Step(1);
  EXPECT_LE(frames(), 3);  // the last ones only make it sharp
  EXPECT_FALSE(World::TakeRedraw());
}

// ---- texts

TEST_F(DrawingTest, TextsBreakBetweenWordsAndOnlyWithinTooLongOnes) {
  Object* box = scene->AddChild();
  box->SetSize({300, 400});
  auto* label = box->Add<Label>("one", 40);
  const float line = label->TextSize().y;
  const auto lines = [&](const std::string& text) {
    label->SetText(text);
    EXPECT_LE(label->TextSize().x, label->TextSize().y > line * 1.5f ? 300 : 2000);
    return std::lround(label->TextSize().y / line);
  };
  EXPECT_EQ(lines("a text that is far wider than its box"), 1);
  label->SetWraps(true);
  EXPECT_EQ(lines("one two"), 1);
  EXPECT_EQ(lines("one\n\ntwo"), 3);
  EXPECT_EQ(lines("a text that is far wider than its box"), 3);
  EXPECT_GE(lines("Donaudampfschifffahrtsgesellschaft"), 3);
  label->SetText("one two three four five six seven eight nine ten");
  label->SetShrinks(true);
  box->SetSize({300, 60});
  EXPECT_LE(label->TextSize().y, 60);
  // A text that may shrink does so before one of its words breaks.
  box->SetSize({300, 1000});
  label->SetText("Donaudampfschifffahrt");
  EXPECT_LT(label->TextSize().y, line);
}

TEST_F(DrawingTest, TagsNestAndWhatIsNoTagIsShown) {
  const std::pair<std::string, std::string> cases[] = {
      {"<b>bold</b> <size=50>big <color=#ff0000>red</color></size>", "bold big red"},
      {"1 < 2 > 0", "1 < 2 > 0"},
      {"<unknown>x</b>", "<unknown>x</b>"},
      {"<size=big>x</size>", "<size=big>x</size>"},
      {"<color=#12345>x", "<color=#12345>x"},
      {"<b", "<b"},
  };
  for (const auto& [text, shown] : cases) {
    auto* label = scene->AddChild()->Add<Label>(text);
    EXPECT_EQ(label->PlainText(), shown);
    EXPECT_EQ(label->LetterCount(), static_cast<int>(shown.size())) << text;
    label->Owner()->Destroy();
  }
  // Bytes that are no UTF-8 do no harm.
  EXPECT_EQ(scene->AddChild()->Add<Label>("a\xff\xe2\x99")->LetterCount(), 4);

  scene->DestroyChildren();
  scene->AddChild()->Add<Label>("<color=#ff0000>█<color=#0000ff>█</color>█</color>", 100);
  Look();
  EXPECT_EQ(At(-70, 20), kPureRed);
  EXPECT_EQ(At(0, 20), kPureBlue);
  EXPECT_EQ(At(70, 20), kPureRed);
}

TEST_F(DrawingTest, CapitalsStandInTheMiddle) {
  for (const float size : {30.0f, 44.0f, 71.0f}) {
    scene->DestroyChildren();
    Object* box = scene->AddChild();
    box->SetSize({400, 100});
    box->Add<Label>("HEX", size);
    Look();
    const auto [bottom, top] = Inked(-200, 200);
    EXPECT_NEAR((top + bottom) / 2, 0, 1.5) << size;
    EXPECT_NEAR(top - bottom, size * 0.72f, 2.5) << size;
  }
}

TEST_F(DrawingTest, ABackgroundLeavesNoEdgeBare) {
  Add(scene, Paint(4, 4, [](int, int) { return kPureRed; }), {0, 0}, {1000, 540})->Get<Image>()->SetCoversScreen(true);
  Look();
  EXPECT_EQ(At(-958, 538), kPureRed);
  EXPECT_EQ(At(956, -536), kPureRed);
}
