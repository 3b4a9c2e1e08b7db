/** The dialog that sells the luxury track of a pass: all that it holds, added up, and its price. */
import type { Children, Label, Ref } from '#engine';
import type { Rewards } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { GoodsCell } from '../cells';
import { type GoodsEntry, rewardObjectToList } from '../utils/rewardLists';
import { BalancedText, CandyButton, type Click, Dialog, List, Well } from '../widgets';

/** Adds up equal goods, in the order in which they first appear. */
export function sumEntries(goods: GoodsEntry[]): GoodsEntry[] {
  const sum: Rewards = {};
  for (const { icon, num } of goods) sum[icon] = (sum[icon] ?? 0) + num;
  return rewardObjectToList(sum);
}

interface PassOfferProps {
  title: string;
  list: Ref<BaseList<GoodsEntry>>;
  price: Ref<Label>;
  buy: Click;
  close: Click;
  /** Room above the button for the children, which begins at y 456. */
  room?: number;
  children?: Children;
}

/** Put it directly into a `Page`. */
export function PassOffer({ title, list, price, buy, close, room = 0, children }: PassOfferProps) {
  return (
    <Dialog h={624 + room} title={title} paint="violet" close={close}>
      <BalancedText text="SHOP_FUFEI33" x={310} y={88} w={552} h={72} size={26} strong />
      <Well x={32} y={132} w={556} h={300} />
      <List
        list={list}
        item={<GoodsCell size={116} />}
        x={35}
        y={136}
        w={550}
        h={292}
        left={19}
        top={20}
        bottom={16}
        spacingX={16}
        spacingY={20}
        grid
      />
      {children}
      <CandyButton name="buy" x={135} y={462 + room} size={[350, 108]} label={price} click={buy} main />
    </Dialog>
  );
}
