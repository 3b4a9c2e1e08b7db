/** How an artifact grows. `steps` are the rows of its quality, by level from 0. */
import type { ArtifactInstance } from '#game/data/records';
import type { ArtifactUpgradeRow, ConstTable } from '#game/data/tables';

export const DUSTS: readonly string[] = ['dust1', 'dust2'];

type Steps = readonly ArtifactUpgradeRow[];
type Grown = Pick<ArtifactInstance, 'level' | 'exp'>;

export const topLevel = (steps: Steps) => steps.length - 1;

/** The experience that one unit of each of the `DUSTS` gives. */
export const dustExp = ({ dust1Radio, dust2Radio }: ConstTable) => [dust1Radio, dust2Radio];

/** What an artifact gives when it is fed to another. */
export function materialExp(steps: Steps, { level, exp }: Grown, { artifactExpPro }: ConstTable): number {
  return Math.floor((steps[level].taskExp + exp) * artifactExpPro);
}

/** The experience that lies between the starts of two levels. */
export function expBetween(steps: Steps, from: number, to: number): number {
  return steps.slice(from + 1, to + 1).reduce((sum, { costExp }) => sum + costExp, 0);
}

/** An artifact's state after `added` experience. At the top level the rest is a surplus, which costs no gold. */
export function afterFeeding(steps: Steps, now: Grown, added: number, { artifactGoldConsumePro }: ConstTable) {
  let [level, rest] = [now.level, now.exp + added];
  while (level < topLevel(steps) && rest >= steps[level + 1].costExp) rest -= steps[++level].costExp;
  const isTop = level === topLevel(steps);
  const used = isTop ? Math.max(0, added - rest) : added;
  return { level, rest, isTop, gold: Math.floor(used * artifactGoldConsumePro) };
}
