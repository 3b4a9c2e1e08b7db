/** How much the player has of what a dialog costs. The pills are solid, as they may cover those of a dialog beneath. */
import type { Ref } from '#engine';
import { type Balance, type BalancePillProps, Balances, BelowNotch, Top } from './widgets';

/** By `first`, code turns the first pill to other goods. Three pills are narrow, to leave the page's name whole. */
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
