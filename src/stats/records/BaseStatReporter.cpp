/*
 * Loads and stores the figures of each game's record under the player's keys. A field enters
 * itself in its record's list, so Init, Save and Reset reach it without knowing it by name. Open
 * gives a record its name, loads it and adds it to _loaded, the shared list behind reloading and
 * saving all records.
 */
#include "stats/records/BaseStatReporter.h"

#include "app/player/UserController.h"
#include "engine/base/PreferenceStore.h"
#include "values/MyPlayerDataSaver.h"

StatField::StatField(BaseStatReporter* record, const char* suffix, StatWrite write, StatReset reset)
    : _record(record), _suffix(suffix), _write(write), _reset(reset) {
  // The list holds a bare address, so a field must not move or go before its record.
  record->_fields.push_back(this);
}

std::string StatField::Key() const {
  // The name must be set before anything is loaded or stored, as Open does.
  return _record->ReporterName + _suffix;
}

void StatField::Changed() const {
  if (_write == StatWrite::AtOnce) Store();
  // Stores all fields of the record together. Any other kind of write waits for the next Save.
  if (_write == StatWrite::WithRecord) _record->Save();
}

template <>
void StatValue<int>::Load() {
  _value = MyPlayerDataSaver::GetInt(Key(), 0, 0, INT32_MAX);
}

template <>
void StatValue<int>::Store() const {
  MyPlayerDataSaver::SetInt(Key(), _value);
}

template <>
void StatValue<Decimal>::Load() {
  _value = MyPlayerDataSaver::GetDecimal(Key(), 0);
}

template <>
void StatValue<Decimal>::Store() const {
  MyPlayerDataSaver::SetDecimal(Key(), _value);
}

void BaseStatReporter::Init() {
  for (StatField* field : _fields) field->Load();
}

void BaseStatReporter::Save() const {
  for (const StatField* field : _fields) field->Store();
}

void BaseStatReporter::Reset() {
  for (StatField* field : _fields) {
    if (field->SurvivesReset()) continue;
    field->Clear();
    // Written at once, whatever the field's kind of write.
    field->Store();
  }
}

void BaseStatReporter::Open(const GameInfo& game) {
  ReporterType = game.type;
  // An empty record name falls back to one made from the scene.
  ReporterName = *game.record ? game.record : "StatReport" + std::string(game.scene);
  Init();
  // Hooked in once, with the first record; the function goes through the list when it runs, so
  // records opened later are included.
  if (_loaded.empty()) {
    // Otherwise the next save would write an empty record over the player's own.
    PreferenceStore::wasRead.push_back([] {
      for (BaseStatReporter* loaded : _loaded) loaded->Init();
    });
  }
  _loaded.push_back(this);
  UserController::GetInstance().saveStat = [] {
    for (const BaseStatReporter* loaded : _loaded) loaded->Save();
  };
}
