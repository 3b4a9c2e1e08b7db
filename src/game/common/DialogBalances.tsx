/** The money that a dialog asks for, above its veil. Solid, as it may cover that of a dialog beneath. */
import type { Ref } from '#engine';
import { type Balance, type BalancePillProps, Balances, BelowNotch, Top } from './widgets';

/** `first` turns the first pill to other goods. Three are narrow, so that they leave a page's name whole. */
export const DialogBalances = ({ of, first }: { of: (string | BalancePillProps)[]; first?: Ref<Balance> }) => (
  <Top>
    <BelowNotch />
    <Balances
      step={of.length > 2 ? 156 : undefined}
      of={of.map((one, i) => ({
        ...{ alpha: 1, balance: i === 0 ? first : undefined },
        ...(typeof one === 'string' ? { goods: one } : one),
      }))}
    />
  </Top>
);
