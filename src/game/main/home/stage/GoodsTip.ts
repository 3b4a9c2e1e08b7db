/** The hint that says what a reward is. Its node lies at the point of its tip. */
import { Component, clamp, type Label, type Node } from '#engine';
import { goodsInfo } from '#game/common/previews/goodsInfo';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { actTip } from '#game/module/effects/motions';

/** How far the hint may lie off the middle of its parent before it would leave the paper. */
const LEEWAY = 105;

export class GoodsTip extends Component {
  bubble!: Node;
  tipName!: Label;
  tipDesc!: Label;

  showOver(cell: Node, goodsKey: string) {
    const isHero = goodsKey.includes('hero_');
    const name = () => goodsInfo(goodsKey).name;
    const description = () => goodsInfo(goodsKey).description;
    write(this.tipName, isHero ? () => i18n.t('HERO_XINXI_28') : name);
    write(this.tipDesc, isHero ? name : description);

    const { node, bubble } = this;
    node.x = node.parent?.toLocal({ x: 0, y: 0 }, cell).x ?? 0;
    bubble.x = clamp(node.x, -LEEWAY, LEEWAY) - node.x;
    const tip = bubble.getChildByName('tip');
    if (tip) tip.x = -bubble.x;
    actTip(node);
  }

  hide() {
    if (this.node.active) actTip(this.node, false);
  }
}
