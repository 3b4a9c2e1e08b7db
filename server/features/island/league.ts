/** The league: a group is ranked by damage, in rounds of a few days. Each festival begins in the lowest division. */
import { configFile } from '#config/index';
import { LEAGUE } from '#config/island';
import type { LeagueGroup, LeagueSettlement } from '#game/data/records';
import { Band, bandOf } from '#game/rules/bossBoard';
import { rewardsOfRow } from '#game/rules/rewards';
import { DAY_MS, runOf, secondsUntil } from '../../core/calendar';
import { between } from '../../core/dice';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { refuse } from '../../core/Refusal';
import { distanceOf } from '../../player/campaign';
import { grant } from '../../player/goods';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { CLAIMED, NOT_REACHED } from '../../player/refusals';
import { playerCardOf, zoneOfPlayer } from '../../world/cards';
import type { Scored } from '../../world/Ranking';
import { RIVALS, rivalDice } from '../../world/rivals';
import type { World } from '../../world/World';
import { divisionLetter, rankLetter } from './letters';
import { FESTIVAL } from './state';

const ROUND_MS = LEAGUE.roundDays * DAY_MS;
/** The computer players begin a round with this share of their score. */
const HEAD_START = 0.05;

/** A player's part in a round of the league. It begins with the first damage. */
interface Entry {
  index: number;
  endsAt: number;
  score: number;
  /** The player's progress in the campaign on entering. Computer players of similar progress fill the group. */
  d: number;
}

interface League {
  /** The number of the festival's run. */
  festival: number;
  division: number;
  best: number;
  /** The divisions whose reward has been paid. */
  paid: number[];
  entry?: Entry;
  /** The result of the last round, until the player has seen it. */
  outcome?: LeagueSettlement;
}

declare module '../../player/Player' {
  interface FeatureState {
    league: League;
  }
}

const newLeague = (festival: number): League => ({ festival, division: 1, best: 1, paid: [] });

const divisionRow = (id: number) => configFile.beastMatchRewards[id - 1];

function roundAt(now: number) {
  const { startsAt, endsAt } = runOf('island', now);
  const index = Math.floor((now - startsAt) / ROUND_MS);
  return { index, endsAt: Math.min(endsAt, startsAt + (index + 1) * ROUND_MS) };
}

export const secondsOfRound = (now: number) => secondsUntil(roundAt(now).endsAt, now);

const rankingOf = (world: World, { festival, division }: League, { index }: Entry) =>
  world.ranking(`league ${festival} ${index} ${division}`);

export function addScore({ player, world, now }: Call, damage: number) {
  if (damage === 0) return;
  const { league } = player;
  league.entry ??= { ...roundAt(now), score: 0, d: distanceOf(player) };
  league.entry.score += damage;
  rankingOf(world, league, league.entry).set(player.uid, league.entry.score);
  mailDivisionReward(player, now);
}

/** Up to half of the places go to the accounts nearest in score, the others to computer players of similar progress. */
function groupOf({ uid, league }: Player, entry: Entry, world: World, now: number): Scored[] {
  const near = rankingOf(world, league, entry).near(entry.score, LEAGUE.groupSize / 2);
  const accounts = [{ uid, score: entry.score }, ...near.filter((other) => other.uid !== uid)];
  const gone = Math.min(1, Math.max(HEAD_START, 1 - (entry.endsAt - now) / ROUND_MS));
  const usual = (LEAGUE.parScores[entry.index] ?? 0) * LEAGUE.rivalShares[league.division - 1] * gone;
  const rivals = RIVALS.toSorted((a, b) => Math.abs(a.d - entry.d) - Math.abs(b.d - entry.d))
    .slice(0, LEAGUE.groupSize - accounts.length)
    .map((rival) => {
      const dice = rivalDice(rival, 'league', league.festival, entry.index);
      return { uid: rival.uid, score: Math.round(usual * between(dice, 1 - LEAGUE.spread, 1 + LEAGUE.spread)) };
    });
  return [...accounts, ...rivals].sort((a, b) => b.score - a.score);
}

function closeRound(player: Player, entry: Entry, world: World, now: number) {
  const { league } = player;
  const lastLevel = league.division;
  const lastRank = groupOf(player, entry, world, now).findIndex(({ uid }) => uid === player.uid) + 1;
  const band = bandOf(lastRank, divisionRow(lastLevel), configFile.beastMatchRewards.length);
  league.division += { [Band.Promotion]: 1, [Band.Stay]: 0, [Band.Demotion]: -1 }[band];
  league.best = Math.max(league.best, league.division);
  league.outcome = { lastLevel, nextLevel: league.division, lastRank };
  delete league.entry;
  const prize = configFile.beastRankRewards.find((row) => row.areaType === lastLevel && row.ranking === lastRank);
  if (prize) sendMail(player, { ...rankLetter(lastRank), rewards: rewardsOfRow(prize), at: entry.endsAt }, now);
  mailDivisionReward(player, now);
}

function mailDivisionReward(player: Player, now: number) {
  const { division, paid } = player.league;
  if (paid.includes(division)) return;
  paid.push(division);
  sendMail(player, { ...divisionLetter, rewards: rewardsOfRow(divisionRow(division)) }, now);
}

export const keeper: Keeper = {
  start: (now) => ({ league: newLeague(runOf('island', now).number) }),
  catchUp(player, now, { world }) {
    const { entry, festival } = player.league;
    if (entry && now >= entry.endsAt) closeRound(player, entry, world, now);
    const { number } = runOf('island', now);
    if (number > festival) player.league = newLeague(number);
  },
};

export const handlers: Feature = {
  beast_rank_show(call): LeagueGroup {
    const { player, world, now } = call;
    FESTIVAL.requireOpen(call);
    const { entry, division, best } = player.league;
    const list = (entry ? groupOf(player, entry, world, now) : []).flatMap(({ uid, score }, index) => {
      const card = playerCardOf(world, uid);
      return card ? [{ ...card, score, rank: index + 1, zone: zoneOfPlayer(world, uid) }] : [];
    });
    return { list, level: division, maxLevel: best };
  },

  beast_read({ player }) {
    delete player.league.outcome;
  },

  /** Claims the reward for a division, if it has not been sent by mail yet. */
  beast_match_reward(call) {
    const { league } = call.player;
    FESTIVAL.requireOpen(call);
    const row = call.form.row('id', configFile.beastMatchRewards, 'id');
    if (row.id > league.best) refuse(NOT_REACHED);
    if (league.paid.includes(row.id)) refuse(CLAIMED);
    league.paid.push(row.id);
    return { rewards: grant(call.player, rewardsOfRow(row)) };
  },
};
