/** The money that a dialog asks for, above its veil. A tap tells what it is. */
import { Component, type Ref, ref } from '#engine';
import { PreviewGoodsClick } from './cells';
import { Balance, Balances, BelowNotch, Top } from './widgets';

/** Turns a pill and its preview to other goods. */
export class Purse extends Component {
  balance!: Balance;
  preview!: PreviewGoodsClick;

  show(goods: string) {
    this.balance.show(goods);
    this.preview.data = { type: goods, num: 0 };
  }
}

/** `purse` is the first pill's. */
export function DialogBalances({ of, purse }: { of: string[]; purse?: Ref<Purse> }) {
  const pills = of.map((goods, i) => {
    const [balance, preview] = [ref(Balance), ref(PreviewGoodsClick)];
    const children = [
      <PreviewGoodsClick ref={preview} data={{ type: goods, num: 0 }} />,
      i === 0 && purse && <Purse ref={purse} {...{ balance, preview }} />,
    ];
    return { goods, balance, children };
  });
  return (
    <Top>
      <BelowNotch />
      <Balances of={pills} />
    </Top>
  );
}
