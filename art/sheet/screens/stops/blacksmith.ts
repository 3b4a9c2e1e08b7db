/** The workshop and all that opens from it. */
import { Const } from '#game/data/Const';
import type { Player } from '#server/player/Player';
import { markAsSeen } from '#server/player/presets';
import { atSection } from '#tests/headless/campaign';
import { given, type Step, type Stops, see, wait } from '../steps';

const piece = (uuid: number, strength: number) => ({ uuid, strength, price: 2 + Math.round(strength / 22) });
const FOUND = [2101, 2201, 2301, 2401, 2306, 2410, 2103, 2509, 2107, 2209, 2307, 2309];

type Change = (smithy: Player['smithy'], player: Player) => unknown;

const workshop = (change?: Change): Step[] => [
  given((player) => {
    const { smithy } = player;
    atSection(4, 12)(player);
    markAsSeen(player);
    player.clientData[Const.UNLOCK_SMITH_CARD] = 1;
    Object.assign(player.deeds, { forge: 240, 'forge:3': 20, 'forge:4': 3, order: 6 });
    Object.assign(player.goods, { bread: 62, silver: 4820, cast: 124, refresh: 4, speedReel: 6 });
    Object.assign(player.goods, { material2: 86, material3: 31, material4: 12, material5: 3 });
    Object.assign(smithy, { day: player.day, anvil: null, workshop: 1, material: 2, card: { lastDay: 0, paidDay: 0 } });
    smithy.best = Object.fromEntries(FOUND.map((uuid) => [uuid, 320]));
    smithy.seen = Object.fromEntries(FOUND.slice(1).map((uuid) => [uuid, 1]));
    smithy.orders = [17, 23, 2].map((uuid, i) => ({ uuid, count: [3, 0, 2][i], got: Number(i === 2) }));
    smithy.shelves = {
      1: [piece(2103, 640), piece(2107, 118)],
      3: [piece(2301, 98), piece(2309, 1386), piece(2307, 872)],
    };
    smithy.storeroom = { level: 3, steps: 2, readyAt: 0, isUnseen: false, reducibleAt: 0 };
    smithy.stock = ['material4', 'cast', 'key1', 'bread', 'legendScroll'].map((key, i) => ({
      r: { [key]: 2 },
      p: 400 * (1 + i * i),
      hb: Number(i === 1),
    }));
    smithy.tools = [12, 10, 7, 4].map((level) => ({ level, refined: [], offered: [] }));
    change?.(smithy, player);
  }),
  'smithyNode',
  see('BlacksmithView/anvil'),
  wait(1.5),
];

const onAnvil = (uuid: number, strength: number, isFirst = true) =>
  workshop((smithy) => Object.assign(smithy, { anvil: { ...piece(uuid, strength), isFirst, isRecord: true } }));
const result = (...ware: Parameters<typeof onAnvil>) => [...onAnvil(...ware), 'BlacksmithView/ware', wait(1)];
const through = (...steps: Step[]) => [...workshop(), ...steps, wait(0.6)];

const waiting = [
  ...workshop(({ storeroom }) => Object.assign(storeroom, { steps: 5 })),
  'BlacksmithView/shelves',
  'upgradeTab',
  'upgrade/levelUp',
  see('waiting'),
];
const chooser = through('BlacksmithView/scene', 'BlacksmithChangeView/right', wait(0.4));
const sets = through('BlacksmithView/codex', 'group1');

export default {
  'blacksmith/BlacksmithView': workshop(),
  'blacksmith/BlacksmithView-pending': [...onAnvil(2309, 1386), 'hideOrders', wait(0.4)],
  'blacksmith/BlacksmithAutoView-choosing': through('BlacksmithView/auto', 'BlacksmithAutoView/quality'),
  'blacksmith/BlacksmithResultView': result(2106, 1386),
  'blacksmith/BlacksmithResultView-plain': result(2509, 0),
  'blacksmith/BlacksmithResult2View': result(2601, 44),
  'blacksmith/BlacksmithHighSaleView': [...result(2307, 872, false), 'BlacksmithResultView/sell'],
  'blacksmith/BlacksmithInShelfView': [...result(2307, 872), 'BlacksmithResultView/stock', wait(0.5)],
  'blacksmith/BlacksmithOrderView': through('BlacksmithView/orders'),
  'blacksmith/BlacksmithRefreshHighView': through('BlacksmithView/orders', 'order1/refresh'),
  'blacksmith/BlacksmithRefreshView': [
    ...workshop(({ orders }) => Object.assign(orders[0], { uuid: 9 })),
    'BlacksmithView/orders',
    'order1/refresh',
  ],
  'blacksmith/BlacksmithShelfView': through('BlacksmithView/shelves'),
  'blacksmith/BlacksmithSellTipView': through('BlacksmithView/shelves', 'place1_0/sell'),
  'blacksmith/BlacksmithShelfView-level': through('BlacksmithView/shelves', 'upgradeTab'),
  'blacksmith/BlacksmithShelfView-waiting': waiting,
  'blacksmith/BlacksmithTimeTipView': [...waiting, 'waiting/reduce'],
  'blacksmith/BlacksmithSpeedView': [...waiting, 'waiting/speedUp'],
  'blacksmith/BlacksmithMaterialView': through('BlacksmithView/material', 'material4'),
  'blacksmith/BlacksmithToolView-explained': through('BlacksmithView/tools', 'attribute'),
  'blacksmith/BlacksmithToolView-ascend': through('BlacksmithView/tools', 'tool2'),
  'blacksmith/BlacksmithToolView-refining': through(
    'BlacksmithView/tools',
    'BlacksmithToolView/tab2',
    'refine',
    'adopt',
    wait(0.5),
    'refine',
    wait(0.6),
  ),
  'blacksmith/BlacksmithToolPropView-details': through('BlacksmithView/tools', 'BlacksmithToolView/bonus', 'turn'),
  'blacksmith/BlacksmithDexView': through('BlacksmithView/codex'),
  'blacksmith/BlacksmithDexListView': sets,
  'blacksmith/BlacksmithDexInfoView': [...sets, 'ware2103'],
  'blacksmith/BlacksmithChangeView': chooser,
  'blacksmith/BlacksmithChangeView-unlocking': [...chooser, 'BlacksmithChangeView/right', wait(1)],
  'blacksmith/BlacksmithCardView': through('BlacksmithView/card'),
  'blacksmith/BlacksmithCardView-running': [
    ...workshop(({ card }, { day }) => Object.assign(card, { lastDay: day + 23 })),
    'BlacksmithView/card',
  ],
  'blacksmith/BlacksmithShopView-silverShop': through('BlacksmithView/shop', 'BlacksmithShopView/tab2'),
  'gift/SmithyGiftView': [...workshop((_, { goods }) => Object.assign(goods, { bread: 0 })), 'BlacksmithView/anvil'],
  'blacksmith/BlacksmithView-auto': [
    ...workshop(),
    'BlacksmithView/auto',
    'BlacksmithAutoView/start',
    see('BlacksmithView/hammer'),
  ],
} satisfies Stops;
