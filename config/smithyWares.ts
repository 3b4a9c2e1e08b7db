/** What the workshops forge: the wares, their odds and strengths, and the codex that collects them. */
import { type CodexSetRow, type ScrapRow, WareKind, type WareRow } from '#game/data/tables';
import { upTo } from './numbers';
import type { TableShare } from './tableShare';

/**
 * The groups of the codex, each with three sets of wares: first a group that all workshops forge, then one for each
 * workshop. A ware's second digit is its kind, and its place in the sets gives its quality. Every workshop has a common
 * ware for each shelf, since orders ask for all of them.
 */
// biome-ignore format: a line for each group
const GROUPS = [
  [[2101, 2201, 2301, 2401], [2306, 2410, 2503, 2103], [2509, 2405, 2106, 2206]],
  [[2107, 2212, 2407, 2209], [2406, 2501, 2110, 2307], [2202, 2506, 2309, 2409]],
  [[2111, 2211, 2411, 2311], [2109, 2203, 2508, 2303], [2511, 2507, 2207, 2412]],
  [[2208, 2310, 2402, 2502], [2102, 2302, 2512, 2510], [2210, 2308, 2108, 2408]],
  [[2112, 2312, 2404, 2505], [2105, 2205, 2304, 2504], [2104, 2204, 2305, 2403]],
];
/** `bonus` is the share of attack and of life that all heroes gain once the set is complete. */
const SETS = [
  { qualities: [1, 1, 1, 2], bonus: 0.001 },
  { qualities: [2, 2, 2, 3], bonus: 0.0015 },
  { qualities: [3, 3, 4, 4], bonus: 0.003 },
];

/** The qualities from 1 on. From the third blow on the anvil glows and the hammer races, so the best take many. */
export const WARE_QUALITIES = [
  { odds: 78, strengths: [80, 110, 140], blows: 1 },
  { odds: 12, strengths: [600, 700, 800], blows: 2 },
  { odds: 8.5, strengths: [950, 1100, 1250], blows: 4 },
  { odds: 1.5, strengths: [1350, 1450, 1550], blows: 8 },
];
/** From this quality on the anvil glows, and "High Quality" raises the odds. */
export const FINE_QUALITY = 3;
const LEGENDARY = 4;

export const FORGE = {
  /**
   * Above the first quality, a ware that fits no shelf is this many times as likely as one that does. Auto-forge stops
   * for each better ware that fits a shelf, so these have to be rare.
   */
  oddityOdds: 15,
  /** How often forging brings nothing, and how often scrap. */
  nothing: 0.05,
  scrap: 0.1,
  scrapPrice: 1,
  /** The shares of attack and life, together, that a point of strength gives on a shelf. */
  bonusPerStrength: 0.000004,
  /**
   * What a point of strength sells for, by `sellType`. Even with the best tools a ware brings no more than its bread
   * costs, or a player could forge without end.
   */
  pricePerStrength: [0.0175, 0.005],
};

const kindOf = (uuid: number): WareKind => Math.floor(uuid / 100) % 10;
const named = (uuid: number): ScrapRow => ({
  uuid,
  name: `TJP_${uuid}`,
  describe: `TJP_${Math.floor(uuid / 100) * 1000 + (uuid % 100)}`,
});

const wareGroups = GROUPS.map((sets) =>
  sets.flatMap((uuids, set) =>
    uuids.map((uuid, place): WareRow => {
      const quality = SETS[set].qualities[place];
      const sale = { sellType: quality === LEGENDARY ? 2 : 1, effectType: Number(quality >= FINE_QUALITY) };
      return { ...named(uuid), equipType: kindOf(uuid), equipQuality: quality, ...sale };
    }),
  ),
);

export const wares = wareGroups.flat();
export const [commonWares] = wareGroups;
export const waresOf = (workshop: number) => [...commonWares, ...wareGroups[workshop]];
const waresByUuid = new Map(wares.map((row) => [row.uuid, row]));
export const wareRow = (uuid: number) => waresByUuid.get(uuid);
export const scraps = upTo(5).map((n) => named(2600 + n));
export const SHELF_KINDS = [WareKind.Ring, WareKind.Necklace, WareKind.Weapon, WareKind.Armor];

export const codexSets = GROUPS.flatMap((sets, group) =>
  sets.map(
    (openCondition, set): CodexSetRow => ({
      type: group + 1,
      describe: `TJP_${3001 + group * SETS.length + set}`,
      openCondition,
      atlasAttribute: ['damagePre', 'lifeLimit'],
      attributeNum: [SETS[set].bonus, SETS[set].bonus],
    }),
  ),
);

export const tables: TableShare = { smithyEquips: wares, smithyDamageEquips: scraps, smithyIllustrateds: codexSets };
