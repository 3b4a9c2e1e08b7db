/** The progress of the battle pass within its grade. Each box that is opened adds to it. */
import { Component, type Label, type Node, partsOf, type Ref, type Sprite, tween } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { Bar, type Click, Icon, Slab, Tappable } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';
import { hasPassDot, isPassOpen } from '../dots';

const GROW = { steps: 10, seconds: 0.04 };

export class PassPanel extends Component {
  icon!: Sprite;
  bar!: MaskProgress;
  count!: Label;
  dot!: Node;

  private shownGrade?: number;

  show(isOnPage: boolean) {
    this.node.active = isOnPage && isPassOpen();
    if (this.node.active) this.redraw();
  }

  showDot() {
    this.dot.active = hasPassDot();
  }

  /** Fills the bar to the stored value. If a new grade was reached, it first fills up, and then starts again. */
  grow() {
    const { nextGrade, fullScore } = Data.PlayerData.battlePass;
    const from = this.bar.Progress;
    const to = share() + (fullScore && nextGrade !== this.shownGrade ? 1 : 0);
    this.node.stopTweens();
    const growth = tween(this.node);
    for (let step = 1; step <= GROW.steps; step++) {
      const shown = from + ((to - from) * step) / GROW.steps;
      growth.delay(GROW.seconds).call(() => {
        this.bar.Progress = shown > 1 ? shown - 1 : shown;
      });
    }
    growth.call(() => this.redraw()).start();
  }

  private redraw() {
    const { nextGrade, remainScore, fullScore } = Data.PlayerData.battlePass;
    this.shownGrade = nextGrade;
    this.icon.path = getRwdPath('season');
    this.bar.Progress = share();
    if (fullScore) i18nUtil.t(this.count, 'COMMON_NULL', { 1: `${remainScore}/${fullScore}` });
    else i18nUtil.t(this.count, 'COMMON_LV_MAX');
  }
}

function share() {
  const { remainScore = 0, fullScore } = Data.PlayerData.battlePass;
  return fullScore ? remainScore / fullScore : 1;
}

export function PassPlate({ pass, click }: { pass: Ref<PassPanel>; click: Click }) {
  const own = partsOf(PassPanel);
  return (
    <Tappable name="bpNode" x={434} y={62} w={293} h={79} click={click} dot={own.dot}>
      <PassPanel ref={pass} parts={own} />
      <Slab x={2.5} y={2.5} w={288} h={74} radius={28} paint="#5a3a8e" cutY={7} rim={4} />
      <Icon sprite={own.icon} x={44} y={38} size={68} />
      <Bar x={82} y={22} w={190} h={34} paint="yellow" bar={own.bar} label={own.count} />
    </Tappable>
  );
}
