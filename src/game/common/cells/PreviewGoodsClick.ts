/** Opens the details of goods at a tap. It swallows nothing, so a button under the icon still acts. */
import { Component, type Node } from '#engine';
import { playClickSound } from '#game/module/clickSound';
import { showPreviewGoods } from '#game/module/services/rewardPopups';

export class PreviewGoodsClick extends Component {
  /** The part that takes the touches; its own node if left out. */
  icon?: Node;
  data = { type: '', num: 0 };
  isHideClick = false;

  static getEhanceType(grade: number) {
    return grade === 2 ? 'purple' : grade === 3 ? 'yellow' : 'blue';
  }

  onEnable() {
    (this.icon ?? this.node).swallowsTouch = false;
    this.listen('on');
  }

  onDisable() {
    this.listen('off');
  }

  private listen(how: 'on' | 'off') {
    const target = this.icon ?? this.node;
    target[how]('touchstart', this.onTouchStart, this);
    target[how]('touchend', this.onTouchEnd, this);
  }

  private get acts() {
    return this.data.type !== '' && !this.isHideClick;
  }

  private onTouchStart() {
    if (this.acts) playClickSound();
  }

  private onTouchEnd() {
    if (this.acts) showPreviewGoods({ icon: this.data.type, num: this.data.num });
  }
}
