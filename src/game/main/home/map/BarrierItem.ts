/** One section on the map. A passed one disappears, but a milestone stays and changes its look. */
import { Component, easing, type Label, type Node, type Point, type Sprite, tween } from '#engine';
import type { StagePlace } from '#game/common/scenery/places';
import { Data } from '#game/data/Data';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { currentPosition } from '../campaign';

export type SectionState = 'passed' | 'current' | 'ahead';

const MARKERS: Record<StagePlace['kind'], Record<SectionState, string>> = {
  stage: { passed: '', current: 'here', ahead: 'stone' },
  chest: { passed: 'flag_passed', current: 'flag_ahead', ahead: 'flag_ahead' },
  boss: { passed: 'tower_passed', current: 'tower_ahead', ahead: 'tower_ahead' },
};

/** Where the pin stands on each kind of marker: on a milestone it stands on top, so that it hides nothing. */
const PERCH = { stage: { x: 0, y: 0 }, chest: { x: -14, y: 80 }, boss: { x: 0, y: 112 } };

export class BarrierItem extends Component {
  map = 0;
  bigLv = 0;
  kind: StagePlace['kind'] = 'stage';

  barrierSpr!: Sprite;
  lvNode!: Node;
  lvLab!: Label;

  #state?: SectionState;

  get pinPlace(): Point {
    const { x, y } = PERCH[this.kind];
    return { x: this.node.x + x, y: this.node.y + y };
  }

  show(state: SectionState) {
    const marker = MARKERS[this.kind][state];
    const hasChanged = this.#state !== undefined && this.#state !== state;
    this.#state = state;
    this.node.active = marker !== '';
    this.lvNode.active = state === 'current';
    this.lvLab.string = `${this.map}-${this.bigLv}`;
    if (!marker) return;
    this.barrierSpr.path = `images/map/${marker}`;
    if (hasChanged) this.bounce();
  }

  onClickBarrier() {
    playClickSound();
    this.bounce();
    const isWorthALook = this.kind !== 'stage' || this.bigLv === currentPosition().section;
    if (!isWorthALook || Data.barrierData.next === 1) return;
    UIView._ins.showView(ViewType.BarrierView, LayerType.uiLayer, { map: this.map, bigLv: this.bigLv });
  }

  private bounce() {
    const { node } = this.barrierSpr;
    node.stopTweens();
    tween(node).set({ scaleX: 1.2, scaleY: 0.8 }).to(0.35, { scaleX: 1, scaleY: 1 }, easing.backOut).start();
  }
}
