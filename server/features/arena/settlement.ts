/** What happens while the player is away: attacks of computer players, the rewards by rank, a new season. */
import { arenaDayRewards, arenaWeekRewards } from '#config/arena';
import type { RewardColumns } from '#game/data/tables';
import { rewardsOfRow } from '#game/rules/rewards';
import { DAY_MS, dayOf, HOUR_MS, startOfDay } from '../../core/calendar';
import { diceOf, pick } from '../../core/dice';
import type { Context } from '../../core/Feature';
import { sendMail } from '../../player/mail';
import type { Player } from '../../player/Player';
import { powerOf } from '../../player/troops';
import type { World } from '../../world/World';
import { noteFight } from './history';
import { ladderAt, pointsMoved, rankIn } from './ladder';
import { dayMail, seasonMail } from './mails';
import { asContestant, type Contestant, defenceOf, peersOf, rivalAsContestant } from './opponents';
import { addPoints, isRanked, newSeason, SETTLEMENT_MS, seasonAt } from './state';

/** The hours of the day at which computer players attack. */
const ATTACKS = [8, 15];
/** Daily rewards that are older than this are not sent any more. A season's rewards always are. */
const MAILED_DAYS = 7;

export function settle(player: Player, now: number, { world }: Context) {
  if (isRanked(player)) settleSeason(player, now, world);
  if (seasonAt(now).number > player.arena.season) Object.assign(player.arena, newSeason(now));
}

function settleSeason(player: Player, now: number, world: World) {
  const { arena } = player;
  const { closesAt } = seasonAt(arena.settledAt);
  const until = Math.min(now, closesAt);
  const reaches = (time: number) => {
    const isDue = time > arena.settledAt && time <= until;
    if (isDue) arena.settledAt = time;
    return isDue;
  };
  for (let day = dayOf(arena.settledAt); day <= dayOf(until); day++) {
    for (const at of ATTACKS.map((hour) => startOfDay(day) + hour * HOUR_MS)) {
      // An attack that is booked after the season's end would shift ranks for which others have been paid.
      if (reaches(at) && now < closesAt) defend(player, world, at);
    }
    const at = startOfDay(day) + SETTLEMENT_MS;
    if (!reaches(at)) continue;
    const rank = rankIn(ladderAt(world, at), player);
    const mail = (words: typeof dayMail, row?: RewardColumns) =>
      row && sendMail(player, { ...words(rank), rewards: rewardsOfRow(row), at }, now);
    const holds = (range: number[]) => rank <= (range[1] ?? range[0]);
    const dayRow = arenaDayRewards.find(({ dayRanking }) => holds(dayRanking));
    const seasonRow = arenaWeekRewards.find(({ weekRanking }) => holds(weekRanking));
    if (now - at <= MAILED_DAYS * DAY_MS) mail(dayMail, dayRow);
    if (at === closesAt) mail(seasonMail, seasonRow);
  }
}

/** A computer player of similar power attacks, and the stronger troop wins. */
function defend(player: Player, world: World, at: number) {
  const dice = diceOf('arena', player.uid, at);
  const defender = asContestant(player, defenceOf(player));
  const power = powerOf(defender.side.heroes);
  const attacker = rivalAsContestant(pick(dice, peersOf(power)), at);
  const isWon = powerOf(attacker.side.heroes) > power;
  const moved = pointsMoved({ attacker: attacker.score, defender: defender.score }, { isWon });
  const survivors = ({ side }: Contestant) =>
    Object.fromEntries(
      side.heroes.map(({ uuid }, place) => [uuid, Number(place === side.heroes.length - 1 || dice() < 0.5)]),
    );
  const parties = {
    attacker: { ...attacker, change: moved.attacker, standing: isWon ? survivors(attacker) : {} },
    defender: { ...defender, change: moved.defender, standing: isWon ? {} : survivors(defender) },
  };
  noteFight(world, parties, { isWon, at });
  addPoints(player, moved.defender);
  ladderAt(world, at).set(player.uid, player.arena.score);
  player.arena.hasNewRecord = true;
}
