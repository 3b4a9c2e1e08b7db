/** The four golems of a festival's day, each with four small followers. */
import type { FestivalTheme } from '#game/data/records';
import type { GolemRow } from '#game/data/tables';
import { heroPower } from '#game/rules/heroAttributes';
import { rewardColumns } from '#game/rules/rewards';
import { eventBossRows, GOLEMS } from './eventBosses';
import { FESTIVAL_GOODS, THEMES } from './festival';
import { roundOff } from './numbers';
import { par, parLevel } from './par';
import type { TableShare } from './tableShare';

const FOLLOWERS = 4;
/** The hundreds digit of a land's number is the time of day. On the island the golems come at sunset. */
const LANDS: Record<FestivalTheme, number> = { snow: 4, island: 208 };
const TOKENS = [6, 7, 8, 9];
const TICKETS = [1, 1, 1, 1];

const rowOf = (id: number) => eventBossRows.filter(({ uuid }) => uuid === id)[0];

const golemsOf = (theme: FestivalTheme) =>
  GOLEMS.map(({ golem, follower, distance, strength }, index): GolemRow => {
    const { token, ticket } = FESTIVAL_GOODS[theme];
    const small = rowOf(follower);
    // The followers make up what the golem lacks of the stage's strength.
    const growth = (strength - heroPower(rowOf(golem))) / FOLLOWERS / heroPower(small) - 1;
    return {
      theme,
      largeSnowman: [golem],
      smallSnowman: Array(FOLLOWERS).fill(follower),
      attributeType: ['physicsDamage', 'life'],
      attributeNum: [roundOff(small.physicsDamage * growth), roundOff(small.life * growth)],
      describeNum: parLevel(distance),
      describe: `XR_MS_${index + 1}`,
      map: LANDS[theme],
      power: par(distance),
      ...rewardColumns({ [token]: TOKENS[index], [ticket]: TICKETS[index] }),
    };
  });

export const tables: TableShare = { snowBarriers: THEMES.flatMap(golemsOf) };
