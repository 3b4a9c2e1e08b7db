/** The currencies that a page takes, in the place where the home screen shows gold and gems. */
import { partsOf, type Ref, ref } from '#engine';
import { PreviewGoodsClick } from '../cells/PreviewGoodsClick';
import { Pill, type PillProps } from './amounts';
import { Balance } from './behaviour/Balance';
import type { Click } from './buttons';
import { At, type Placed } from './place';

export interface BalancePillProps extends Omit<PillProps, 'mark' | 'markSprite' | 'rolling' | 'plus'> {
  goods: string;
  count?: Balance['count'];
  /** Leads to where there is more, and adds the plus. */
  more?: Click;
  /** Lets code change the goods that the pill shows. */
  balance?: Ref<Balance>;
}

/** A pill that keeps its amount up to date. A tap on one without a click handler tells what its goods are. */
export function BalancePill({ goods, count, more, click = more, balance, children, ...pill }: BalancePillProps) {
  const own = partsOf(Balance);
  const preview = click ? undefined : ref(PreviewGoodsClick);
  return (
    <Pill name={goods} {...pill} mark="" markSprite={own.mark} rolling={own.amount} plus={Boolean(more)} click={click}>
      {preview && <PreviewGoodsClick ref={preview} />}
      <Balance ref={balance} parts={own} goods={goods} count={count} preview={preview} />
      {children}
    </Pill>
  );
}

interface BalancesProps extends Omit<Placed, 'children'> {
  of: (string | BalancePillProps)[];
  /** The distance from one pill to the next. */
  step?: number;
}

/** Pills that end at the right edge: `of={['arenaCoin', { goods: 'diamond', more }]}`. Put it into `Top`. */
export function Balances({ of, step = 178, ...at }: BalancesProps) {
  return (
    <At name="balances" {...at}>
      {of.map((one, i) => (
        <BalancePill
          x={736 - (of.length - i) * step}
          y={70}
          w={step - 6}
          {...(typeof one === 'string' ? { goods: one } : one)}
        />
      ))}
    </At>
  );
}
