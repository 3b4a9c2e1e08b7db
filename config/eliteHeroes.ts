/** The heroes' elite copies, who lead the elite stages. They look like their heroes and have skills of their own. */
import type { HeroRow } from '#game/data/tables';
import { FIGURE_IDS, type Figure } from './figureIds';
import { heroRows } from './heroes';
import { ELITE_SKILLS } from './skills/eliteSkills';

/** The id of a hero's elite copy. The client divides it by ten to find the portrait. */
export const eliteId = (heroId: number) => 10 * heroId;

/** How much their skills raise the power that is shown, fitted to simulated fights: equal sides show equal power. */
const POWER_FACTORS: Partial<Record<Figure, number>> = {
  pail: 1.4,
  stump: 1.13,
  nap: 1.4,
  cluck: 1.13,
  buzz: 1.4,
  brr: 1.13,
  bella: 1.2,
  meg: 1.27,
  ribbit: 1.4,
  cinder: 1.13,
  bubbles: 1.13,
  hex: 1.25,
};

export const eliteRows: HeroRow[] = (Object.keys(ELITE_SKILLS) as Figure[]).flatMap((figure) =>
  heroRows
    .filter(({ uuid }) => uuid === FIGURE_IDS[figure])
    .map((row) => ({
      ...row,
      uuid: eliteId(row.uuid),
      talentType: ELITE_SKILLS[figure]?.talentType ?? 0,
      powerFactor: POWER_FACTORS[figure] ?? 1,
    })),
);
