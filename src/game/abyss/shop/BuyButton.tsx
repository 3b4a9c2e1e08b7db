/** The button of a `BuyDialog`, and the parts that every such dialog binds. */
import { Label, ref, Sprite, Widget } from '#engine';
import { ItemSummary } from '#game/common/previews/ItemSummary';
import { Balance, PaidButton } from '#game/common/widgets';
import { BuyDialog } from './BuyDialog';

export const buyParts = () => ({
  summary: ref(ItemSummary),
  priceSpr: ref(Sprite),
  priceLab: ref(Label),
  balance: ref(Balance),
});

/** It stays at the lower edge of a panel whose height changes. */
export const BuyButton = ({ priceSpr, priceLab }: ReturnType<typeof buyParts>) => (
  <PaidButton
    name="buy"
    size={[400, 108]}
    text="GOODS_XINXI_3"
    mark=""
    markSprite={priceSpr}
    amount={{ label: priceLab }}
    click={[BuyDialog, 'onClickBuy']}
    main
  >
    <Widget left={110} bottom={34} />
  </PaidButton>
);
