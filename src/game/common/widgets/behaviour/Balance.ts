/** Keeps a pill on the amount of some goods that the player owns, whichever answer changes it. */
import { Component, type Sprite } from '#engine';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { PreviewGoodsClick } from '../../cells/PreviewGoodsClick';
import { getRwdPath } from '../../utils/goodsPictures';
import type { RollingNumber } from './RollingNumber';

/** Seconds. No single event tells of every currency, so the pill looks into the store again and again. */
const LOOK_EVERY = 0.1;

export class Balance extends Component {
  goods = 'gold';
  /** Gives the amount of goods that the usual lookup does not find. */
  count?: () => number;
  mark!: Sprite;
  amount!: RollingNumber;
  preview?: PreviewGoodsClick;

  override onEnable() {
    this.show(this.goods);
    this.schedule(this.follow, LOOK_EVERY);
  }

  /** Changes the goods. Their amount shows at once, without rolling from the old one. */
  show(goods: string) {
    this.goods = goods;
    this.mark.path = getRwdPath(goods);
    this.amount.show(this.owned);
    if (this.preview) this.preview.data = { type: goods, num: 0 };
  }

  private get owned() {
    return this.count?.() ?? getGoodsNum(this.goods);
  }

  private follow() {
    this.amount.rollTo(this.owned);
  }
}
