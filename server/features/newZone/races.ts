/** The three races. Accounts that were made on one day race each other, and computer players who advance as they do. */
import { CHAPTERS, SECTIONS_PER_CHAPTER } from '#config/chapters';
import { RACE_PRIZES, RACERS, ZONE_DAYS } from '#config/newZone';
import { interpolate } from '#config/numbers';
import { par, parLevel, placeAt } from '#config/par';
import { floorDistance } from '#config/tower';
import { lastStageOf } from '#config/unlocks';
import type { RankedPlayer } from '#game/data/records';
import type { RaceName } from '#game/data/tables';
import { DAY_MS, dayOf } from '../../core/calendar';
import type { Call } from '../../core/Feature';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { standing } from '../../player/standings';
import { shownPower } from '../../player/troops';
import { playerCardOf, rankedPlayers } from '../../world/cards';
import { RIVALS, type Rival, rivalOf } from '../../world/rivals';
import type { World } from '../../world/World';
import { SUB_EVENT } from './subEvents';

type Moment = Pick<Call, 'player' | 'now' | 'world'>;

export const RACES: RaceName[] = ['grandThrough', 'grandPower', 'grandThrone'];

const DUE_AT_THE_END = interpolate(RACERS.due, Math.max(...RACES.map((race) => ZONE_DAYS[race][1])));
const PEERS = RIVALS.filter(({ d }) => d >= RACERS.least * DUE_AT_THE_END && d <= RACERS.most * DUE_AT_THE_END);
/** The computer players in the races, picked evenly from those whose final progress matches a racer's. */
const FIELD = new Set(
  Array.from({ length: RACERS.count }, (_, i) => PEERS[Math.floor((i * PEERS.length) / RACERS.count)]),
);

const powerAt = (rival: Rival, d: number) => Math.round((rival.power * par(d)) / par(rival.d));

function stageAt(d: number) {
  const { map, largeLevel } = placeAt(Math.min(d, CHAPTERS.length * SECTIONS_PER_CHAPTER));
  return lastStageOf(map, largeLevel);
}

const SCORES: Record<RaceName, { own(player: Player): number; rival(rival: Rival, d: number): number }> = {
  // The score is the id of the last stage that is won.
  grandThrough: {
    own: ({ barrier }) => barrier.id - Number(!barrier.next && !barrier.full),
    rival: (_, d) => stageAt(d),
  },
  grandPower: { own: shownPower, rival: powerAt },
  grandThrone: {
    own: (player) => standing(player, 'towerFloor'),
    rival: ({ zeal }, d) => Math.max(1, Math.round((d - floorDistance(0, 0)) * (0.8 + 0.2 * zeal))),
  },
};

const TITLES = {
  grandThrough: { en: 'Chapter Ranking', zh: '关卡排行', tw: '關卡排行', id: 'Peringkat Bab' },
  grandPower: { en: 'Power Ranking', zh: '战力排行', tw: '戰力排行', id: 'Peringkat Kekuatan' },
  grandThrone: { en: 'Tower Ranking', zh: '王座排行', tw: '王座排行', id: 'Peringkat Menara' },
};

const congratulation = (rank: number) => ({
  en: `The race is over, and you finished at rank ${rank}. Catch your breath, then take your reward.`,
  zh: `比赛结束，你获得了第${rank}名。喘口气，收下奖励吧。`,
  tw: `比賽結束，你獲得了第${rank}名。喘口氣，收下獎勵吧。`,
  id: `Lomba selesai, kamu finis di peringkat ${rank}. Tarik napas dan buka ini.`,
});

const boardName = (player: Player, race: RaceName) => `${race} ${dayOf(player.createdAt)}`;

/** A computer player's progress in a race. It grows from the day on which the account was made until the race ends. */
function distanceNow(rival: Rival, race: RaceName, { player, now }: Moment) {
  const age = (Math.min(now, SUB_EVENT[race].timed.run(player, now).endsAt) - player.createdAt) / DAY_MS;
  return Math.max(1, Math.round((rival.d * interpolate(RACERS.due, age)) / DUE_AT_THE_END));
}

function boardOf(race: RaceName, moment: Moment) {
  return moment.world.ranking(boardName(moment.player, race), (rival) =>
    FIELD.has(rival) ? SCORES[race].rival(rival, distanceNow(rival, race, moment)) : undefined,
  );
}

/** Enters the player's better scores in the races that run. */
export function keepScores({ player, now, world }: Moment) {
  for (const race of RACES) {
    if (!SUB_EVENT[race].timed.isOpen(player, now)) continue;
    const score = SCORES[race].own(player);
    if (score <= (player.races[race]?.score ?? 0)) continue;
    player.races[race] = { leaders: [], ...player.races[race], score };
    world.ranking(boardName(player, race)).set(player.uid, score);
  }
}

export function leadersOf(race: RaceName, count: number, call: Call): RankedPlayer[] {
  return rankedPlayers(call.world, boardOf(race, call), count).map((row) => {
    const rival = rivalOf(row.u);
    const d = rival && distanceNow(rival, race, call);
    return { ...row, zone: call.owner.zone, ...(d && { g: parLevel(d), p: powerAt(rival, d) }) };
  });
}

export function ownRow(race: RaceName, call: Call): RankedPlayer | undefined {
  const { player, world, owner } = call;
  const card = playerCardOf(world, player.uid);
  const rank = boardOf(race, call).rankOf(player.uid) ?? 0;
  return card && { ...card, rank, score: player.races[race]?.score ?? 0, zone: owner.zone };
}

export function mailPrizes(player: Player, now: number, world: World) {
  for (const race of RACES) {
    if (!player.races[race]) continue;
    const { phase, endsAt } = SUB_EVENT[race].timed.run(player, now);
    if (phase !== 'over') continue;
    delete player.races[race];
    const rank = boardOf(race, { player, now, world }).rankOf(player.uid) ?? 0;
    const [, rewards] = RACE_PRIZES.find(([[first, last = first]]) => rank >= first && rank <= last) ?? [];
    if (rewards) sendMail(player, { title: TITLES[race], content: congratulation(rank), rewards, at: endsAt }, now);
  }
}
