/** The workshop as a whole: what time does to it, its records, and its bonus for the heroes. */
import { orders, SMITHY, storerooms, WELCOME_GOODS } from '#config/smithy';
import { smithies } from '#config/smithyTools';
import { sumOfBonuses } from '#game/rules/heroBonus';
import { secondsToNextDay, secondsUntil } from '../../core/calendar';
import type { Keeper } from '../../core/Keeper';
import { deedsEver } from '../../player/deeds';
import { countOf, grant } from '../../player/goods';
import { goodsCounts } from '../../player/goodsCounts';
import type { Player } from '../../player/Player';
import { isUnlocked } from '../../player/unlocks';
import { anvilRecord, refillBread } from './anvil';
import { cardProduct, cardRecords } from './card';
import { codexBonus, shelfBonus } from './collection';
import { hasNoOrder, renewOrders } from './orders';
import { seed } from './seed';
import { restock, stockRecord } from './shops';
import { newSmithy, onceUnlocked } from './state';
import { finishUpgrade, storeroomRecords } from './storeroom';
import { toolsRecord } from './tools';
import { materialsRecord, workshopsRecord } from './workshops';

const hasOpened = ({ smithy }: Player) => smithy.day > 0;

function smithyRecords(player: Player, now: number) {
  const { smithy } = player;
  const untilTomorrow = secondsToNextDay(now);
  return {
    breadCost: deedsEver(player, 'forge'),
    smithyBreadInfo: { bread: countOf(player, 'bread'), breadRemainSecond: secondsUntil(smithy.breadAt, now) },
    smithyInfo: workshopsRecord(player),
    smithyMaterialInfo: materialsRecord(player),
    smithyToolInfo: toolsRecord(player),
    smithyForgeEquipInfo: anvilRecord(player, now),
    smithyOrderInfo: { order: smithy.orders, countdown: untilTomorrow, noTip: Number(smithy.skipsQuestion) },
    smithyShopInfo: { info: stockRecord(player), valid: untilTomorrow },
    equipGot: smithy.best,
    illustrateRed: smithy.seen,
    ...storeroomRecords(player, now),
    ...cardRecords(player, now),
  };
}

export const keeper: Keeper = {
  opens: ['workshop'],
  start: () => ({ smithy: newSmithy() }),
  seed,
  products: [cardProduct],
  daysStock: {
    smithy_silver_buy: true,
    smithy_shop_refresh: true,
    smithy_order_reward: true,
    smithy_order_refresh: true,
    smithy_order_deliver: hasNoOrder,
  },

  mend({ smithy }) {
    smithy.orders = smithy.orders.filter(({ uuid }) => uuid <= orders.length);
    smithy.workshop = Math.min(smithy.workshop, smithies.length);
    smithy.storeroom.level = Math.min(smithy.storeroom.level, storerooms.length);
  },

  catchUp(player, now, { random }) {
    if (!isUnlocked(player, 'workshop')) return;
    if (!hasOpened(player)) grant(player, { bread: SMITHY.workshopBreadNum, ...WELCOME_GOODS });
    if (player.smithy.day < player.day) {
      player.smithy.day = player.day;
      renewOrders(player, now, random);
      restock(player, random);
    }
    refillBread(player, now);
    finishUpgrade(player.smithy.storeroom, now);
  },

  /** A forge may have started the refill, and bread from anywhere may have ended it. */
  after: ({ player, now }) => hasOpened(player) && refillBread(player, now),

  records: (player, now) =>
    hasOpened(player) ? smithyRecords(player, now) : { smithyMaterialInfo: materialsRecord(player) },
  atLogin: (player, now) => ({ smithyPackageDot: cardRecords(player, now).spDot }),
  bonusOfAll: (player) => sumOfBonuses([shelfBonus(player), codexBonus(player)]),
};

export const handlers = onceUnlocked({
  smithy_show({ player, now }) {
    const { silver, cast, refreshReel, accelerateScroll } = goodsCounts(player);
    return { ...smithyRecords(player, now), silver, cast, refreshReel, accelerateScroll };
  },
});
