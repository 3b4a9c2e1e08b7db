/** A bar with the pieces of a fragment that the player has, out of those that one exchange needs. */
import { Component, type Label, partsOf, type Ref } from '#engine';
import { getGoodsInfoByType } from '#game/data/lookups/goods';
import { formatNum } from '#game/i18n/numberFormat';
import type { MaskProgress } from '#game/module/MaskProgress';
import type { GoodsEntry } from '../utils/rewardLists';
import { Bar, type BarLook, type Sized } from '../widgets';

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
  const own = partsOf(Pieces);
  return (
    <Bar name="pieces" {...box} bar={own.bar} look={own.look} label={own.count}>
      <Pieces ref={pieces} parts={own} />
    </Bar>
  );
}
