/** What the player has of a dialog's currencies. The pills are solid, to cover those of a dialog beneath. */
import type { Ref } from '#engine';
import { type Balance, type BalancePillProps, Balances, BelowNotch, Top } from './widgets';

/** `first` lets code change the first pill's goods. Three pills are narrow, so as not to cover the page's name. */
export const DialogBalances = ({ of, first }: { of: (string | BalancePillProps)[]; first?: Ref<Balance> }) => (
  <Top>
    <BelowNotch />
    <Balances
      step={of.length > 2 ? 156 : undefined}
      of={of.map((one, i) => ({
        alpha: 1,
        balance: i === 0 ? first : undefined,
        ...(typeof one === 'string' ? { goods: one } : one),
      }))}
    />
  </Top>
);
