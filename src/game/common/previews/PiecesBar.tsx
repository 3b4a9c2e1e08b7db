/** How many pieces of a fragment the player has, of those that one exchange needs. */
import { Component, Label, type Ref, ref } from '#engine';
import { getGoodsInfoByType } from '#game/data/lookups/goods';
import { formatNum } from '#game/i18n/numberFormat';
import { MaskProgress } from '#game/module/MaskProgress';
import type { GoodsEntry } from '../utils/rewardLists';
import { Bar, BarLook, type Sized } from '../widgets';

export class Pieces extends Component {
  count!: Label;
  bar!: MaskProgress;
  look!: BarLook;

  show({ icon, num }: GoodsEntry, format: (count: number) => string = formatNum) {
    const [have, need] = [Math.max(0, num), getGoodsInfoByType(icon)?.redType ?? 0];
    this.count.string = `${format(have)}/${need}`;
    this.bar.Progress = need > 0 ? Math.min(1, have / need) : 0;
    this.look.paint = have > 0 && have >= need ? 'green' : 'blue';
  }
}

export function PiecesBar({ pieces, ...box }: Omit<Sized, 'children'> & { pieces: Ref<Pieces> }) {
  const [count, bar, look] = [ref(Label), ref(MaskProgress), ref(BarLook)];
  return (
    <Bar name="pieces" {...box} bar={bar} look={look} label={count}>
      <Pieces ref={pieces} {...{ count, bar, look }} />
    </Bar>
  );
}
