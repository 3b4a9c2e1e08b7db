/** The bar under the board, which shows how far it is to the next reward of the pass. */
import { Component, clamp, easing, type Label, type Node, partsOf, type Ref, tween } from '#engine';
import { Bar, type BarLook, type Click, color, Halo, Icon, type Placed, Slab, Tappable } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';
import { canClaim, passProgress } from './progress';

export class PassBar extends Component {
  BpProgress!: MaskProgress;
  BpLab!: Label;
  look!: BarLook;
  emblem!: Node;
  /** The light that shows while something can be claimed. */
  halo!: Node;

  show() {
    const { used, goal } = passProgress();
    const waits = canClaim();
    i18nUtil.t(this.BpLab, waits ? 'christma_61' : 'christma_60', { 1: goal - used });
    this.BpProgress.Progress = waits ? 1 : clamp(used / goal, 0, 1);
    this.look.paint = waits ? 'green' : 'yellow';
    this.halo.active = waits;
  }

  showGain() {
    this.emblem.stopTweens();
    tween(this.emblem).to(0.08, { scale: 1.22 }).to(0.2, { scale: 1 }, easing.backOut).start();
  }
}

export function PassButton({ bar, click, ...at }: Placed & { bar: Ref<PassBar>; click: Click }) {
  const own = partsOf(PassBar);
  return (
    <Tappable name="pass" {...at} w={544} h={84} click={click}>
      <PassBar ref={bar} parts={own} />
      <Halo ref={own.halo} x={44} y={18} w={500} h={48} />
      <Bar name="progress" bar={own.BpProgress} label={own.BpLab} look={own.look} x={44} y={18} w={500} h={48} />
      <Slab ref={own.emblem} w={82} h={82} radius={41} paint={color.paper} deep="#e2b36c" cutY={7} width={5.5}>
        <Icon icon="pass" x={41} y={37} size={58} />
      </Slab>
    </Tappable>
  );
}
