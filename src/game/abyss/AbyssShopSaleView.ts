/** The dialog in which the general shop and the workshop sell one kind of goods. */
import type { Label, Node } from '#engine';
import { showDiamondShortage } from '#game/common/diamondShortage';
import { write } from '#game/i18n/i18nUtil';
import { BuyDialog } from './shop/BuyDialog';

const TIP_HEIGHT = 48;

export class AbyssShopSaleView extends BuyDialog {
  panel!: Node;
  tipLab!: Label;

  onOpen() {
    super.onOpen();
    write(this.tipLab, this.data._tipString ?? '');
    if (this.data._tipString) this.panel.height += TIP_HEIGHT;
  }

  protected refuse(text: string) {
    if (this.data.getType === 'diamond') showDiamondShortage();
    else super.refuse(text);
  }
}
