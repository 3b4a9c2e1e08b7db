/** Spends the irons on the lowest pieces, hands out the best artifacts, and feeds them the dust and the rest. */
import { artifactSteps, artifacts } from '#config/artifacts';
import { equipUpgrade } from '#config/equipment';
import { configFile } from '#config/index';
import type { ArtifactInstance, Hero } from '#game/data/records';
import { afterFeeding, dustExp, materialExp, topLevel } from '#game/rules/artifacts';
import { priceOf, SlotStatus } from '#game/rules/equipment';
import { heroRow } from '#game/rules/heroRecord';
import { SWAP_QUALITY, SWAP_STONE, swapCost } from '#game/rules/starSwap';
import { canPay } from '#server/player/goods';
import type { Account } from '../Account';
import { pickTeams } from '../fighting';
import { EFFORT } from '../habits';
import type { Habit } from '.';

type Request = Parameters<Account['call']>;

const TEAMS = 3;

const qualityOf = ({ artifactId }: ArtifactInstance) =>
  artifacts.find((row) => row.artifactId === artifactId)?.quality ?? 1;
const stepsOf = (artifact: ArtifactInstance) => artifactSteps(qualityOf(artifact));

export const habit: Habit = {
  name: 'gear',
  grow(account) {
    const before = account.played;
    const next = () => {
      const teams = teamsOf(account);
      return enhance(account) ?? enhanceOthers(account, teams) ?? wear(account, teams) ?? feed(account);
    };
    for (let request = next(); request; request = next()) {
      account.call(...request);
      account.spend(EFFORT.again);
    }
    return account.played > before;
  },
  beforeLeaving: swapStars,
};

/** The main troop, and once a mode needs them, those who fight in the second and the third team. */
function teamsOf(account: Account) {
  const main = account.player.troop.filter(Boolean);
  if (!account.hasUnlocked('elite')) return [main];
  const others = pickTeams(account, TEAMS).flatMap(({ troop }) => troop);
  return [main, others.filter((uuid) => uuid && !main.includes(uuid))];
}

function enhance({ shown }: Account): Request | undefined {
  const [lowest] = shown.heroes
    .flatMap(({ uuid, equip }) => equip.filter(({ dot }) => dot).map(({ pos, level }) => ({ hero: uuid, pos, level })))
    .sort((a, b) => a.level - b.level);
  return lowest && ['hero_new_equip', { opt: 2, hero: lowest.hero, pos: lowest.pos }];
}

/** Enhances the other teams' gear with irons that the main troop does not need any more. */
function enhanceOthers(account: Account, [main, others = []]: number[][]): Request | undefined {
  const nextOf = ({ uuid, equip }: Hero) =>
    equip.flatMap(({ pos, level, status }) => {
      const step = equipUpgrade.at(level);
      return step && status !== SlotStatus.Locked
        ? { uuid, pos, level, price: priceOf(step, heroRow(configFile, uuid).heroType) }
        : [];
    });
  const piecesOf = (troop: number[]) => account.shown.heroes.filter(({ uuid }) => troop.includes(uuid)).flatMap(nextOf);
  const kept = piecesOf(main).flatMap(({ price }) => Object.keys(price));
  const [lowest] = piecesOf(others)
    .filter(({ price }) => canPay(account.player, price) && !Object.keys(price).some((iron) => kept.includes(iron)))
    .sort((a, b) => a.level - b.level);
  return lowest && ['hero_new_equip', { opt: 2, hero: lowest.uuid, pos: lowest.pos }];
}

/** The main troop takes the best artifacts, also from the other teams, which wear those that are left. */
function wear(account: Account, [main, others = []]: number[][]): Request | undefined {
  if (!account.hasUnlocked('artifacts')) return undefined;
  const { specials } = account.shown.backpack;
  const wornQuality = (heroId: number) => Math.max(0, ...specials.filter(({ hero }) => hero === heroId).map(qualityOf));
  function better(troop: number[], choice: ArtifactInstance[]): Request | undefined {
    const [heroId] = troop.toSorted((a, b) => wornQuality(a) - wornQuality(b));
    const [best] = choice.toSorted((a, b) => qualityOf(b) - qualityOf(a));
    if (!heroId || !best || qualityOf(best) <= wornQuality(heroId)) return undefined;
    return ['artifact_put', { heroId, artifactId: best.uuid }];
  }
  const isFree = ({ hero }: ArtifactInstance) => !hero;
  return (
    better(
      main,
      specials.filter(({ hero }) => !main.includes(hero)),
    ) ?? better(others, specials.filter(isFree))
  );
}

/** Gives the rarest hero the stars of a less rare one. */
function swapStars(account: Account) {
  const heroes = account.shown.heroes
    .map(({ uuid, star }) => ({ uuid, star, quality: heroRow(configFile, uuid).quality }))
    .filter(({ quality }) => quality >= SWAP_QUALITY);
  const pairs = heroes.flatMap((better) =>
    heroes.flatMap((other) =>
      better.quality > other.quality && better.star < other.star
        ? { h1: better.uuid, h2: other.uuid, cost: swapCost(configFile.constConfig, better.star, other.star) }
        : [],
    ),
  );
  const best = pairs.filter(({ cost }) => cost <= account.count(SWAP_STONE)).sort((a, b) => b.cost - a.cost)[0];
  if (!best) return;
  account.call('hero_new_hero_subs', { h1: best.h1, h2: best.h2 });
  account.spend(EFFORT.star);
}

/** Feeds the lowest artifact that is worn: first one spare artifact, or if there is none, dust for one level. */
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
  if (added === 0 || afterFeeding(stepsOf(target), target, added, rates).gold > account.count('gold')) return undefined;
  const dust = kind === 0 ? [units, 0] : [0, units];
  return ['artifact_upgrade', { artifactId: target.uuid, dust, artifacts: spare ? [spare.uuid] : [] }];
}
