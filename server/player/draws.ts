/** What a recruit or a wish brings: by its odds, unless a guarantee has fallen due. */
import { artifacts } from '#config/artifacts';
import { FIRST_BOUGHT } from '#config/firstTopUp';
import { heroRows } from '#config/heroes';
import { SEVEN_DAYS_LAST, SEVEN_DAYS_TOP_HERO } from '#config/sevenDays';
import { SIGN_IN_HERO } from '#config/signIn';
import {
  type DrawRules,
  MYTHIC_SHARE,
  type RecruitRules,
  WISH_LUCK,
  WISH_PRIZES,
  WISH_RULES,
  type WishPrize,
} from '#config/summon';
import type { Rewards } from '#game/data/records';
import { dayOf } from '../core/calendar';
import { pick, pickWeighted, type Random } from '../core/dice';
import type { Player } from './Player';

const LEGENDARY_HERO = 4;
const Artifact = { Legendary: 3, Mythic: 4 };

/** The draws of one box: all of them, and those since the last legendary. */
export interface Tally {
  draws: number;
  dry: number;
}

export const drawsUntilLegendary = ({ certainIn }: DrawRules, { dry }: Tally) => Math.max(1, certainIn - dry);

/**
 * Heroes promised as presents for the first days. The presents would be worth little if a chest had given these heroes
 * before.
 */
const PROMISED = [SIGN_IN_HERO, SEVEN_DAYS_TOP_HERO];

/** The heroes that a player may draw: those that are kept for another occasion only once he has them. */
export function drawableHeroes({ heroes, day, createdAt }: Player) {
  const isNewcomer = day < dayOf(createdAt) + SEVEN_DAYS_LAST;
  const kept = isNewcomer ? [...FIRST_BOUGHT, ...PROMISED] : FIRST_BOUGHT;
  return heroRows.filter(({ uuid }) => !kept.includes(uuid) || heroes.some((hero) => hero.uuid === uuid));
}

interface Favour {
  /** The hero that is certain, whatever the odds. */
  uuid?: number;
  /** A hero whom the player does not have yet, of the drawn quality or the next that has one. */
  isNew?: boolean;
}

export function recruit(
  player: Player,
  rules: RecruitRules,
  tally: Tally,
  random: Random,
  favour: Favour = {},
): Rewards {
  const isDue = drawsUntilLegendary(rules, tally) === 1;
  const grade = isDue ? LEGENDARY_HERO : pickWeighted(random, [1, 2, 3, 4], (one) => rules.odds[one - 1]);
  const quality = grade === LEGENDARY_HERO && random() < MYTHIC_SHARE ? grade + 1 : grade;
  const hero = pick(random, candidates(player, quality, favour));
  count(tally, hero.quality >= LEGENDARY_HERO);
  return { [`hero_${hero.uuid}`]: 1 };
}

function candidates(player: Player, quality: number, { uuid, isNew }: Favour) {
  const all = drawableHeroes(player);
  if (uuid) return all.filter((row) => row.uuid === uuid);
  if (isNew) {
    const known = player.heroes.map((hero) => hero.uuid);
    const strangers = all.filter((row) => row.quality >= quality && !known.includes(row.uuid));
    const nearest = Math.min(...strangers.map((row) => row.quality));
    if (strangers.length > 0) return strangers.filter((row) => row.quality === nearest);
  }
  return all.filter((row) => row.quality === quality);
}

export function wish(well: Tally & { luck: number }, random: Random): Rewards {
  well.luck++;
  const prize = prizeOf(well, random);
  const quality = 'quality' in prize ? prize.quality : 0;
  count(well, quality >= Artifact.Legendary);
  if (quality === Artifact.Mythic) well.luck = 0;
  if ('goods' in prize) return { [prize.goods]: prize.count };
  const { artifactId } = pick(
    random,
    artifacts.filter((row) => row.quality === quality),
  );
  return { [`special${artifactId}`]: 1 };
}

/** Which bonus the bar offers now, and how full it is. */
export function bonusBarOf({ barPoints, bonuses }: DrawRules, draws: number) {
  return { points: draws % barPoints, bonus: Math.floor(draws / barPoints) % bonuses.length };
}

/** What the bar pays for the draw that has just been made. */
export function bonusFor(rules: DrawRules, { draws }: Tally): Rewards {
  if (bonusBarOf(rules, draws).points > 0) return {};
  const [goods, amount] = rules.bonuses[bonusBarOf(rules, draws - 1).bonus];
  return { [goods]: amount };
}

function prizeOf(well: Tally & { luck: number }, random: Random): WishPrize {
  const qualityOf = (prize: WishPrize) => ('quality' in prize ? prize.quality : 0);
  const fromLuck = (well.luck - 1) * WISH_LUCK.percentPerPoint;
  const chanceOf = (prize: WishPrize) =>
    prize.percent + (qualityOf(prize) === Artifact.Mythic ? fromLuck : prize === WISH_PRIZES.at(-1) ? -fromLuck : 0);

  // The very first wish brings an artifact, since the guide then shows how to put one on.
  let least = well.draws === 0 ? 1 : 0;
  if (drawsUntilLegendary(WISH_RULES, well) === 1) least = Artifact.Legendary;
  if (well.luck >= WISH_LUCK.ceiling) least = Artifact.Mythic;
  return pickWeighted(
    random,
    WISH_PRIZES.filter((prize) => qualityOf(prize) >= least),
    chanceOf,
  );
}

function count(tally: Tally, isLegendary: boolean) {
  tally.draws++;
  tally.dry = isLegendary ? 0 : tally.dry + 1;
}
