/** The money that a dialog asks for, above its veil. Solid, as it may cover that of a dialog beneath; three cover a page's name. */
import type { Ref } from '#engine';
import { type Balance, Balances, BelowNotch, color, Flat, Top } from './widgets';

/** `first` turns the first pill to other goods. */
export const DialogBalances = ({ of, first }: { of: string[]; first?: Ref<Balance> }) => (
  <Top>
    <BelowNotch />
    {of.length > 2 && <Flat x={104} y={56} w={700} h={84} paint={color.night} radius={42} />}
    <Balances of={of.map((goods, i) => ({ goods, alpha: 1, balance: i === 0 ? first : undefined }))} />
  </Top>
);
