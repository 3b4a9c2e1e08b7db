/** Spends the irons on the troop's lowest pieces, gives it the best artifacts, and feeds them the dust and the rest. */
import { artifactSteps, artifacts } from '#config/artifacts';
import { configFile } from '#config/index';
import type { ArtifactInstance } from '#game/data/records';
import { dustExp, fed, materialExp, topLevel } from '#game/rules/artifacts';
import type { Account } from '../Account';
import { SECONDS } from '../habits';
import type { Habit } from '.';

type Request = Parameters<Account['call']>;

const qualityOf = ({ artifactId }: ArtifactInstance) =>
  artifacts.find((row) => row.artifactId === artifactId)?.quality ?? 1;
const stepsOf = (artifact: ArtifactInstance) => artifactSteps(qualityOf(artifact));

export const habit: Habit = {
  grow(account) {
    const before = account.played;
    const next = () => enhance(account) ?? wear(account) ?? feed(account);
    for (let request = next(); request; request = next()) {
      account.call(...request);
      account.spend(SECONDS.level);
    }
    return account.played > before;
  },
};

function enhance({ shown }: Account): Request | undefined {
  const [lowest] = shown.heroes
    .flatMap(({ uuid, equip }) => equip.filter(({ dot }) => dot).map(({ pos, level }) => ({ hero: uuid, pos, level })))
    .sort((a, b) => a.level - b.level);
  return lowest && ['hero_new_equip', { opt: 2, hero: lowest.hero, pos: lowest.pos }];
}

function wear(account: Account): Request | undefined {
  if (!account.hasUnlocked('artifacts')) return undefined;
  const { specials } = account.shown.backpack;
  const troop = account.player.troop.filter(Boolean);
  const wornQuality = (heroId: number) => Math.max(0, ...specials.filter(({ hero }) => hero === heroId).map(qualityOf));
  const [heroId] = troop.toSorted((a, b) => wornQuality(a) - wornQuality(b));
  const [best] = specials.filter(({ hero }) => !troop.includes(hero)).sort((a, b) => qualityOf(b) - qualityOf(a));
  return best && qualityOf(best) > wornQuality(heroId)
    ? ['artifact_put', { heroId, artifactId: best.uuid }]
    : undefined;
}

/** One spare artifact at a time, then one level's worth of dust. */
function feed(account: Account): Request | undefined {
  const rates = configFile.constConfig;
  const { specials } = account.shown.backpack;
  const [target] = specials
    .filter((one) => one.hero && one.level < topLevel(stepsOf(one)))
    .sort((a, b) => a.level - b.level);
  if (!target) return undefined;
  const spare = specials.find(({ hero }) => !hero);
  const kind = account.count('dust1') > 0 ? 0 : 1;
  const missing = stepsOf(target)[target.level + 1].costExp - target.exp;
  const units = spare ? 0 : Math.min(account.count(`dust${kind + 1}`), Math.ceil(missing / dustExp(rates)[kind]));
  const added = spare ? materialExp(stepsOf(spare), spare, rates) : units * dustExp(rates)[kind];
  if (added === 0 || fed(stepsOf(target), target, added, rates).gold > account.count('gold')) return undefined;
  const dust = kind === 0 ? [units, 0] : [0, units];
  return ['artifact_upgrade', { artifactId: target.uuid, dust, artifacts: spare ? [spare.uuid] : [] }];
}
