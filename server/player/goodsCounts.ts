/** Where in its records the client looks for the goods that are not in the bag. */
import type { Changes } from '#game/data/records';
import type { RecordParts } from '../core/Keeper';
import { countOf } from './goods';
import type { Player } from './Player';

/** The festivals' goods share one map, by the number in their key. */
const FESTIVAL_GOODS = { 1: 'drumstick', 2: 'drawing', 3: 'year_3', 4: 'christmas_4', 5: 'year_5', 7: 'christmas_7' };

/** The counts of these goods. They are added to all other records, so that no feature has to send them. */
export function goodsCounts(player: Player) {
  const count = (key: string) => countOf(player, key);
  const counts = <const Key extends string>(...keys: Key[]) =>
    Object.fromEntries(keys.map((key) => [key, count(key)])) as Record<Key, number>;

  return {
    // Before any spread: Node 20 takes 30 times as long for an object that begins with one.
    abyssCoin: count('abyss'),
    ...counts('gold', 'diamond', 'energy', 'valdorCurrency', 'legionCoin', 'silver', 'cast'),
    ...counts('heroExp', 'props', 'blue', 'purple', 'yellow', 'super1', 'super2', 'super3', 'super4'),
    abyssDrug: count('drug'),
    refreshReel: count('refresh'),
    accelerateScroll: count('speedReel'),
    shop: counts('epicScroll', 'legendScroll'),
    arenaInfo: { arenaTickets: count('arenaTicket'), arenaCoin: count('arenaCoin') },
    corpsHuntingInfo: counts('legionCoin'),
    practice: { practicePoint: count('national1') },
    petsSysInfo: { egg: count('petEgg') },
    smithyBreadInfo: counts('bread'),
    snow: { christmas: Object.fromEntries(Object.entries(FESTIVAL_GOODS).map(([id, key]) => [id, count(key)])) },
  } satisfies RecordParts<Changes>;
}
