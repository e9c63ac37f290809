#include "engine/base/PreferenceStore.h"

#include "engine/base/MemoryStore.h"

static PreferenceStore* current = nullptr;
static MemoryStore memory;

PreferenceStore& PreferenceStore::Current() {
  return current ? *current : memory;
}

void PreferenceStore::Use(PreferenceStore* store) {
  current = store;
  if (!store) memory = MemoryStore();
}
