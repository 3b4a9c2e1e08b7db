/** Shows the gold, diamonds or experience of a daily box. On closing they fly to where they belong. */
import type { Label, Node, Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import { BaseView } from '#game/module/BaseView';
import { SoundManager } from '#game/module/SoundManager';
import { SoundType } from '#game/module/SoundType';
import { showRewardFly } from '#game/module/services/mainMenu';

const GOODS = ['gold', 'diamond', 'exp'];

interface GiftData {
  /** What the box holds: 1 is gold, 2 diamonds, 3 experience. */
  t: number;
  n: number;
}

declare module '#game/module/ViewType' {
  interface ViewData {
    ShopDCGetView: GiftData;
  }
}

export class ShopDCGetView extends BaseView<GiftData> {
  /** The backgrounds and boxes, one of each for every content. */
  grounds: Node[] = [];
  boxes: Node[] = [];
  rwdNode2!: Sprite;
  rwdLab!: Label;

  onOpen() {
    SoundManager._ins.playEffect(SoundType.common_reward);
    for (const [i, goods] of GOODS.entries()) {
      this.grounds[i].active = goods === this.goods;
      this.boxes[i].active = this.data.t === i + 1;
    }
    this.rwdNode2.path = getRwdPath(this.goods);
    this.rwdLab.string = `x${this.data.n}`;
  }

  onClickClose() {
    showRewardFly({ [this.goods]: 1 });
    this.close();
  }

  private get goods() {
    return GOODS[this.data.t - 1] ?? 'exp';
  }
}
