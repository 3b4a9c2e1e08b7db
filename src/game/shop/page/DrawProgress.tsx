/** The progress bar of a draw. Each draw adds a point, and a full bar pays the reward at its end. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import { type CommonRewardItem, Goods } from '#game/common/cells';
import { At, Bar, type Click, color, Disc, type Placed, Tappable, Title } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { i18nUtil } from '#game/i18n/i18nUtil';
import type { MaskProgress } from '#game/module/MaskProgress';
import { bonusOf, type Draw } from '../boxes';

export class DrawProgress extends Component {
  draw!: Draw;
  bar!: MaskProgress;
  pointsLab!: Label;
  bonus!: CommonRewardItem;
  bonusLab!: Label;
  guaranteeLab!: Label;

  redraw() {
    const { counters, texts } = this.draw;
    const [points, need, untilLegendary] = [counters.points, counters.need, counters.untilLegendary].map(
      (field) => Data.ShopData[field] ?? 0,
    );
    this.bar.Progress = need ? points / need : 0;
    this.pointsLab.string = `${points}/${need}`;
    i18nUtil.t(this.guaranteeLab, texts.guarantee, { 1: untilLegendary });

    const bonus = bonusOf(this.draw);
    this.bonus.node.active = bonus !== undefined;
    this.bonusLab.string = bonus ? String(bonus.num) : '';
    if (!bonus) return;
    this.bonus.data = bonus;
    this.bonus.setCntNodeVisible(false);
  }
}

interface ProgressRowProps extends Placed {
  progress: Ref<DrawProgress>;
  draw: Draw;
  w: number;
  guaranteeLab: Ref<Label>;
  tip: Click;
  preview: Click;
}

export function ProgressRow({ progress, draw, w, guaranteeLab, tip, preview, ...at }: ProgressRowProps) {
  const own = partsOf(DrawProgress);
  return (
    <At {...at}>
      <DrawProgress ref={progress} parts={own} draw={draw} guaranteeLab={guaranteeLab} />
      <Bar name="points" bar={own.bar} label={own.pointsLab} x={48} w={w - 98} h={36} paint="yellow" />
      <Tappable name="tip" x={-13} y={-14} w={64} h={64} click={tip}>
        <Disc x={32} y={32} r={21} paint={color.ink} />
        <Disc x={32} y={32} r={17} paint={color.blue} />
        <Title string="?" x={32} y={31} size={27} edge={0} drop={0} />
      </Tappable>
      <Tappable name="bonus" x={w - 66} y={-13} w={62} h={62} click={preview}>
        <Goods item={own.bonus} size={62} preview={false} />
      </Tappable>
      <Title label={own.bonusLab} x={w + 6} y={18} size={26} anchor="start" max={70} />
    </At>
  );
}
