/** Forges until the bread is used up, shelves the strongest pieces, fills orders, upgrades the workshop, and shops. */
import { orders, SMITHY, storerooms } from '#config/smithy';
import { MATERIALS } from '#config/smithyTools';
import { wareRow } from '#config/smithyWares';
import type { ForgeOutcome } from '#game/data/records';
import { WareUse } from '#game/data/tables';
import type { Account } from '../Account';
import { EFFORT, effort } from '../habits';
import type { Habit } from '.';

/** The effort for a forged piece that is kept. Others take no time, since auto-forge runs during the fights. */
const KEPT = effort(2, 2);

/** The player swaps orders that ask for more pieces than this, as long as there are scrolls. */
const MOST_ORDERED = 3;

const bonusOf = (attributes: Record<string, number> = {}) =>
  Object.values(attributes).reduce((sum, one) => sum + one, 0);

const shelvesOf = ({ shown }: Account) => shown.smithyShelfInfo?.shelfEquip ?? {};

export const habit: Habit = {
  name: 'smithy',
  beforeLeaving(account) {
    if (!account.hasUnlocked('workshop')) return;
    account.call('smithy_show');
    const { unlockingSmithy = 2 } = account.shown.smithyInfo ?? {};
    account.call('smithy_smithy_change', { id: unlockingSmithy - 1 });
    swapOrders(account);
    forgeAll(account);
    for (let request = nextStep(account); request; request = nextStep(account)) {
      account.call(...request);
      account.spend(EFFORT.level);
    }
  },
};

function swapOrders(account: Account) {
  const largest = () =>
    account.shown.smithyOrderInfo?.order.find(({ uuid, count }) => !count && orders[uuid - 1].typeNum > MOST_ORDERED);
  for (let order = largest(); order && account.count('refresh') > 0; order = largest()) {
    account.call('smithy_order_refresh', { id: order.uuid, notip: true });
    account.spend(EFFORT.level);
  }
}

function forgeAll(account: Account) {
  // Few wares change the shelves, and looking at them costs as much as a request.
  let shelves = shelvesOf(account);
  while (account.count('bread') > 0) {
    const material = MATERIALS.findLastIndex((_, i) => i > 0 && account.count(`material${i + 1}`) > 0) + 1;
    if (material > 0 && account.player.smithy.material !== material) {
      account.call('smithy_material_change', { id: material });
    }
    const ware = account.call<{ smithyForgeEquipInfo: ForgeOutcome }>('smithy_forge_equip').smithyForgeEquipInfo;
    if (ware.uuid <= 0) continue;
    const typeId = wareRow(ware.uuid)?.equipType ?? 0;
    const bonuses = (shelves[typeId] ?? []).map(({ am }) => bonusOf(am));
    const weakest = Math.min(...bonuses);
    if (bonusOf(ware.attrMap) > weakest) {
      if (weakest > 0) account.call('smithy_sale_shelf_equip', { typeId, equipIdx: bonuses.indexOf(weakest) });
      account.spend(KEPT);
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
  if (!room) return undefined;
  if (room.upgradeTime > 0 && account.count('speedReel') > 0) {
    return ['smithy_shelf_accelerate', { num: account.count('speedReel') }];
  }
  const price = room.full || room.upgradeTime > 0 ? 0 : storerooms[room.level - 1].buySilverCost[room.progress];
  if (price === undefined) return ['smithy_shelf_upgrade'];
  if (price > 0 && price <= account.count('silver')) return ['smithy_shelf_upgrade_buy'];
  return buyForSilver(account) ?? refine(account);
}

/** Buys only while the storeroom needs no silver, because it is full or being upgraded. */
function buyForSilver(account: Account): Parameters<Account['call']> | undefined {
  const { smithyInfo, smithyShopInfo, smithyShelfInfo: room } = account.shown;
  const isOpen = (smithyInfo?.unlockingSmithy ?? 0) > SMITHY.workshopShopUnlock;
  if (!isOpen || (!room?.full && !room?.upgradeTime)) return undefined;
  const article = Object.entries(smithyShopInfo?.info ?? {}).find(
    ([, { hb, p }]) => !hb && p <= account.count('silver'),
  );
  return article && ['smithy_silver_buy', { id: article[0] }];
}

/** Spends `cast` on new attributes for the worst tool, once no tool can rise any more. */
function refine(account: Account): Parameters<Account['call']> | undefined {
  const tools = Object.values(account.shown.smithyToolInfo ?? {});
  const sum = (attrs: { attrQuality: number }[]) => attrs.reduce((all, { attrQuality }) => all + attrQuality, 0);
  const better = tools.find(({ newRecoinAttr, currRecoinAttr }) => sum(newRecoinAttr) > sum(currRecoinAttr));
  if (better) return ['smithy_tool_change_attr', { id: better.icon[0] }];
  if (tools.some(({ cost }) => cost > 0) || account.count('cast') < SMITHY.toolReformB) return undefined;
  const [worst] = tools.sort((a, b) => sum(a.currRecoinAttr) - sum(b.currRecoinAttr));
  return worst && ['smithy_tool_recoin', { id: worst.icon[0], payType: 'cast' }];
}
