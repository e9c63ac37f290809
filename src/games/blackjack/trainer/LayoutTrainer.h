// The table of the strategy trainer, with all its panels.
#pragma once

class Object;

namespace trainer {

void LayoutTrainer(Object* scene);

}  // namespace trainer
