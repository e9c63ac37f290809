// Whatever a game needs outside its table is there: a row and a table belong together, with rules and pictures.
#include <set>

#include "app/texts/LongText.h"
#include "engine/view/Picture.h"
#include "play/TableTest.h"
#include "stats/chooser/ChangeGAmePanelGameIcon.h"
#include "table/scene/GameTable.h"

TEST_F(TableTest, EachGameHasATableRulesAndPictures) {
  Open("");
  std::set<std::string> known = {"Boston5"};  // for developers
  for (const GameInfo& game : GameCatalogue::All()) {
    if (!game.HasScene()) continue;
    known.insert(game.scene);
    EXPECT_TRUE(GameTable::All().contains(game.scene)) << game.scene << " has no GameTable";
    EXPECT_NE(LongText::RulesOf(game.type), "") << "no rules in a file " << game.scene << ".txt";
    for (const char* folder : {"games/", "tiles/"}) {
      const std::string picture = PictureOf(folder, game.type);
      EXPECT_TRUE(std::ranges::count(Picture::Names(folder), picture)) << picture << " wasn't drawn";
    }
  }
  for (const auto& [scene, layout] : GameTable::All()) {
    EXPECT_TRUE(known.contains(scene)) << scene << " has no row in GameCatalogue.cpp";
  }
}
