// The pai gow poker table.
#pragma once

class Object;

namespace pai_gow {

void LayoutPaiGow(Object* scene);

}  // namespace pai_gow
