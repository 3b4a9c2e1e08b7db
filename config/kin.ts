/** Monsters that fight like one of the basic kinds, in a figure of their own. */
import type { HeroRow } from '#game/data/tables';
import { FIGURE_IDS, type Figure } from './figureIds';

/** Each with the kind that it takes after. */
const KIN: [Figure, Figure][] = [
  ['inkcap', 'puffcap'],
  ['mothball', 'flapjack'],
  ['honey', 'gloop'],
  ['slush', 'gloop'],
  ['flurry', 'flapjack'],
  ['booty', 'chomps'],
  ['coral', 'spike'],
  ['sludge', 'gloop'],
  ['wisp', 'wick'],
  ['ember', 'flapjack'],
  ['vault', 'chomps'],
];

/** The home screen's skirmish takes a row as it stands: these fall in two or three hits. */
const SMALL_FRY: [Figure, Figure][] = [
  ['drip', 'gloop'],
  ['button', 'puffcap'],
  ['squeak', 'flapjack'],
];
const FRY = { life: 420, heroHeight: 100, talentType: 0 };

export function kinOf(kinds: readonly HeroRow[]): HeroRow[] {
  const rowsOf = ([figure, kind]: [Figure, Figure]) => {
    const uuid = FIGURE_IDS[figure];
    const own = { uuid, name: `HERO_${uuid}`, animation: figure };
    return kinds.filter((row) => row.uuid === FIGURE_IDS[kind]).map((row) => ({ ...row, ...own }));
  };
  return [...KIN.flatMap(rowsOf), ...SMALL_FRY.flatMap(rowsOf).map((row) => ({ ...row, ...FRY }))];
}
