/** Shows the cast irons that the reset of a piece of equipment has given back. */
import type { Node, Skeleton } from '#engine';
import { cheer } from '#game/common/triumph/celebration';
import { type GoodsEntry, rewardObjectToList } from '#game/common/utils/rewardLists';
import { popOneByOne, showHero } from '#game/common/widgets';
import type { BaseContent } from '#game/module/BaseContent';
import { ClosableView } from '#game/module/ClosableView';
import { showRewardFly } from '#game/module/services/mainMenu';
import { IRONS } from '#game/rules/equipment';

/** The irons that come back, and the id of the hero who owns the piece. */
type Refund = Partial<Record<(typeof IRONS)[number], number>> & { heroId: number };

declare module '#game/module/ViewType' {
  interface ViewData {
    HeroEquipResetEndView: Refund;
  }
}

export class HeroEquipResetEndView extends ClosableView<Refund> {
  owner!: Skeleton;
  cells!: BaseContent<GoodsEntry>;
  closeHint!: Node;

  onOpen() {
    this.closeHint.active = true;
    this.cells.setData(rewardObjectToList(this.refund));
    popOneByOne(this.cells.node.children, { delay: 0.3, apart: 0.12 });
    showHero(this.owner, this.data.heroId);
    cheer(this.owner);
  }

  override onClickClose() {
    showRewardFly(this.refund);
    super.onClickClose();
  }

  private get refund() {
    const amounts = IRONS.map((iron) => [iron, this.data[iron] ?? 0] as const);
    return Object.fromEntries(amounts.filter(([, amount]) => amount > 0));
  }
}
