// A golden ring around a betting spot and a light that circles it, to show where the next bet goes.
#pragma once

#include "engine/view/Effects.h"
#include "table/chips/SpotView.h"

class BaseTrailController : public Component {
 public:
  // The orbit's radii, and the angle in radians that each sixtieth of a second adds.
  explicit BaseTrailController(float a = 76, float b = 76, float speed = 0.09f) : _a(a), _b(b), _speed(speed) {}
  // Hidden until it's sent to a place.
  static BaseTrailController* Make(Object* parent) { return Make<BaseTrailController>(parent); }
  template <class T, class... Args>
  static T* Make(Object* parent, const Args&... args) {
    T* made = parent->AddChild("trail")->Add<T>(args...);
    made->Dissmiss();
    return made;
  }

  void OnAdd() override;
  void OnEnable() override { _ring->SetActive(true); }
  void OnDisable() override { _ring->SetActive(false); }
  void Update() override;

  // Around a place that takes bets, whatever its shape.
  void MoveTo(SpotView* spot);
  // The angle goes on from where it was. `wider` widens this orbit alone, around several spots side by side.
  void MoveToPos(Vec2 pos, float wider = 0);
  // Takes over the other one's orbit.
  void Mimic(const BaseTrailController& otherTrail);
  void ChangeAB(int a, int b);
  void Show() { Owner()->SetActive(true); }
  void Dissmiss();

 private:
  void Place();

  float _a, _b, _speed, _wider = 0;
  Vec2 _center;
  Ref<SpotView> _spot;
  Trail* _trail = nullptr;
  Object* _ring = nullptr;
  float _count = 0;
  bool _rests = false;  // only the ring is seen
};
