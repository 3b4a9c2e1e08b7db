/** The month's two races: points for heroes gained, and for arena fights. */
import { ARENA_POINTS, HERO_POINTS } from '#config/cycle';
import { configFile } from '#config/index';
import type { MonthlyActivityRecord } from '#game/data/records';
import type { RewardColumns } from '#game/data/tables';
import { rewardsOfRows } from '#game/rules/rewards';
import { secondsUntil } from '../../core/calendar';
import type { Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import type { Deed } from '../../player/deeds';
import { TimedEvent } from '../../player/events';
import { grant } from '../../player/goods';
import type { Player } from '../../player/Player';

const MONTH: TimedEvent = new TimedEvent({
  name: 'month',
  calendar: 'month',
  unlock: 'cycle',
  owed: (player, at) => rewardsOfRows([...waiting(player, 'hero', at), ...waiting(player, 'arena', at)]),
});

const pointsFor = (deed: Deed, byDetail: Record<string, number>) => (player: Player) =>
  Object.entries(byDetail).reduce((sum, [detail, points]) => sum + points * MONTH.count(player, deed, detail), 0);

interface Goal extends RewardColumns {
  id: number;
  need: number;
}

const RACES = {
  hero: {
    points: pointsFor('heroGained', HERO_POINTS),
    rows: configFile.monthlyHeroIntegrals.map((row) => ({ ...row, need: row.heroIntegral })),
  },
  arena: {
    points: pointsFor('arenaFight', ARENA_POINTS),
    rows: configFile.monthlyArenaIntegrals.map((row) => ({ ...row, need: row.arenaIntegral })),
  },
};

function reached(player: Player, race: keyof typeof RACES): Goal[] {
  const points = RACES[race].points(player);
  return RACES[race].rows.filter(({ need }) => need <= points);
}

function waiting(player: Player, race: keyof typeof RACES, at: number): Goal[] {
  const got = MONTH.taken(player, race, at);
  return MONTH.isOpen(player, at) ? reached(player, race).filter(({ id }) => !got[id]) : [];
}

function monthlyInfo(player: Player, now: number): MonthlyActivityRecord {
  const [hero, arena] = (['hero', 'arena'] as const).map((race) => ({
    points: RACES[race].points(player),
    got: MONTH.taken(player, race, now),
    dot: Number(waiting(player, race, now).length > 0),
  }));
  return {
    valid: secondsUntil(MONTH.run(player, now).endsAt, now),
    heroIntegral: hero.points,
    heroIntegralGot: hero.got,
    heroIntegralDot: hero.dot,
    arenaIntegral: arena.points,
    arenaIntegralGot: arena.got,
    arenaIntegralDot: arena.dot,
  };
}

export const keeper: Keeper = {
  events: [MONTH],
  seed: (player, _d, { now }) => MONTH.settle(player, now),
  records: (player, now) => ({ monthlyActivityInfo: monthlyInfo(player, now) }),
};

export const handlers: Feature = {
  month_show: ({ player, now }) => ({ monthlyActivityInfo: monthlyInfo(player, now) }),

  month_got(call) {
    const race = call.form.oneOf('type', ['hero', 'arena']);
    const { id } = call.form.row<Goal>('id', RACES[race].rows, 'id');
    const due = MONTH.claimDue(call, race, id, reached(call.player, race));
    return { rewards: grant(call.player, rewardsOfRows(due)) };
  },
};
