/** The rise of one kind of idle income: the old amount per hour, an arrow, and the new amount. */
import { Component, type Label, type Node, type Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { i18nUtil } from '#game/i18n/i18nUtil';

export interface Rise {
  goods: string;
  before: number;
  after: number;
}

export class YieldRow extends Component {
  icon!: Sprite;
  preLab!: Label;
  nowLab!: Label;
  sparks!: Node;

  show({ goods, before, after }: Rise) {
    this.icon.path = getRwdPath(goods);
    i18nUtil.t(this.preLab, 'ONHOOK_QUICK_REWARD', { 1: before });
    this.nowLab.string = String(after);
  }

  rise() {
    this.sparks.active = true;
  }
}
