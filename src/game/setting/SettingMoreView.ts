/** How to follow the official account, and the present that its code brings. */
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';

const PRESENT = [
  { icon: 'diamondDui', num: 100 },
  { icon: 'box8', num: 1 },
  { icon: 'exp', num: 1500 },
];

export class SettingMoreView extends ClosableView {
  rewardList!: BaseContent;

  onOpen() {
    this.rewardList.setData(PRESENT);
  }
}
