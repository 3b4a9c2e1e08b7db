/** The rise of one kind of idle income: the old amount per hour, an arrow, and the new amount, which counts up. */
import { Component, type Label, type Node, type Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import type { RollingNumber } from '#game/common/widgets';
import { i18nUtil } from '#game/i18n/i18nUtil';

export interface Rise {
  goods: string;
  before: number;
  after: number;
}

export class YieldRow extends Component {
  icon!: Sprite;
  preLab!: Label;
  now!: RollingNumber;
  sparks!: Node;

  #after = 0;

  show({ goods, before, after }: Rise) {
    this.#after = after;
    this.icon.path = getRwdPath(goods);
    i18nUtil.t(this.preLab, 'ONHOOK_QUICK_REWARD', { 1: before });
    this.now.show(before);
  }

  rise() {
    this.sparks.active = true;
    this.now.rollTo(this.#after);
  }
}
