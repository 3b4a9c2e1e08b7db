/** Forges all its bread, shelves the strongest pieces, fills the orders, and raises storeroom and tools. */
import { orders, storerooms } from '#config/smithy';
import { wareRow } from '#config/smithyWares';
import type { ForgeOutcome } from '#game/data/records';
import { WareUse } from '#game/data/tables';
import type { Account } from '../Account';
import { SECONDS } from '../habits';
import type { Habit } from '.';

/** Auto-forge runs behind the fights: only what it stops for takes the player's time. */
const SECONDS_PER_KEPT = 6;

const bonusOf = (attributes: Record<string, number> = {}) =>
  Object.values(attributes).reduce((sum, one) => sum + one, 0);

const shelvesOf = ({ shown }: Account) => shown.smithyShelfInfo?.shelfEquip ?? {};

export const habit: Habit = {
  beforeLeaving(account) {
    if (!account.hasUnlocked('workshop')) return;
    account.call('smithy_show');
    const { unlockingSmithy = 2 } = account.shown.smithyInfo ?? {};
    account.call('smithy_smithy_change', { id: unlockingSmithy - 1 });
    forgeAll(account);
    for (let request = nextStep(account); request; request = nextStep(account)) {
      account.call(...request);
      account.spend(SECONDS.level);
    }
  },
};

function forgeAll(account: Account) {
  // Few wares change the shelves, and looking at them costs as much as a request.
  let shelves = shelvesOf(account);
  while (account.count('bread') > 0) {
    const ware = account.call<{ smithyForgeEquipInfo: ForgeOutcome }>('smithy_forge_equip').smithyForgeEquipInfo;
    if (ware.uuid <= 0) continue;
    const typeId = wareRow(ware.uuid)?.equipType ?? 0;
    const bonuses = (shelves[typeId] ?? []).map(({ am }) => bonusOf(am));
    const weakest = Math.min(...bonuses);
    if (bonusOf(ware.attrMap) > weakest) {
      if (weakest > 0) account.call('smithy_sale_shelf_equip', { typeId, equipIdx: bonuses.indexOf(weakest) });
      account.spend(SECONDS_PER_KEPT);
      account.call('smithy_place_shelf');
      shelves = shelvesOf(account);
    } else {
      account.call(ware.buttonType?.includes(WareUse.Deliver) ? 'smithy_order_deliver' : 'smithy_sale_curr_equip');
    }
  }
}

function nextStep(account: Account): Parameters<Account['call']> | undefined {
  const { smithyOrderInfo, smithyShelfInfo: room, smithyToolInfo = {} } = account.shown;
  const complete = smithyOrderInfo?.order.find(({ uuid, count, got }) => !got && count >= orders[uuid - 1].typeNum);
  if (complete) return ['smithy_order_reward', { id: complete.uuid }];
  const [tool] = Object.values(smithyToolInfo)
    .filter(({ dot }) => dot)
    .sort((a, b) => a.cost - b.cost);
  if (tool) return ['smithy_tool_upgrade', { id: tool.icon[0] }];
  if (!room || room.full || room.upgradeTime > 0) return undefined;
  const price = storerooms[room.level - 1].buySilverCost[room.progress];
  if (price === undefined) return ['smithy_shelf_upgrade'];
  return price <= account.count('silver') ? ['smithy_shelf_upgrade_buy'] : undefined;
}
