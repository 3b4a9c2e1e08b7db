/** The button of a `BuyDialog`. */
import { type Parts, Widget } from '#engine';
import { PaidButton } from '#game/common/widgets';
import { BuyDialog } from './BuyDialog';

/** It stays at the lower edge of a panel whose height changes. */
export const BuyButton = ({ view }: { view: Parts<BuyDialog> }) => (
  <PaidButton
    name="buy"
    size={[400, 108]}
    text="GOODS_XINXI_3"
    mark=""
    markSprite={view.priceSpr}
    amount={{ label: view.priceLab }}
    click={[BuyDialog, 'onClickBuy']}
    main
  >
    <Widget left={110} bottom={34} />
  </PaidButton>
);
