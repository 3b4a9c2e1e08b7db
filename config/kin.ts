/** Monsters that fight like one of the basic kinds, but look different. Those of later lands have their own skill. */
import type { HeroRow } from '#game/data/tables';
import { FIGURE_IDS, type Figure } from './figureIds';
import { MONSTER_SKILLS } from './skills/monsterSkills';

/** A monster, the basic kind that it fights like, and a power factor if it has a skill of its own. */
type Kin = [Figure, Figure, powerFactor?: number];
const KIN: Kin[] = [
  ['inkcap', 'puffcap'],
  ['mothball', 'flapjack'],
  ['honey', 'gloop'],
  ['slush', 'gloop'],
  ['flurry', 'flapjack'],
  ['booty', 'chomps', 0.76],
  ['coral', 'spike', 0.95],
  ['sludge', 'gloop', 0.76],
  ['wisp', 'wick', 0.95],
  ['ember', 'flapjack', 0.76],
  ['vault', 'chomps', 0.9],
];

/** The monsters of the home screen's skirmish. It does not scale their power, so two or three hits must beat them. */
const SMALL_FRY: Kin[] = [
  ['drip', 'gloop'],
  ['button', 'puffcap'],
  ['squeak', 'flapjack'],
];
const FRY = { life: 420, heroHeight: 60, talentType: 0 };

export function kinOf(kinds: readonly HeroRow[]): HeroRow[] {
  const rowsOf = ([figure, kind, powerFactor]: Kin) => {
    const uuid = FIGURE_IDS[figure];
    return kinds
      .filter((row) => row.uuid === FIGURE_IDS[kind])
      .map((row) => ({
        ...row,
        uuid,
        name: `HERO_${uuid}`,
        animation: figure,
        talentType: MONSTER_SKILLS[figure]?.talentType ?? row.talentType,
        powerFactor: powerFactor ?? row.powerFactor,
      }));
  };
  return [...KIN.flatMap(rowsOf), ...SMALL_FRY.flatMap(rowsOf).map((row) => ({ ...row, ...FRY }))];
}
