/** The draws of both festivals, the reindeer's gifts and the island's wishes. They share their prizes. */
import { FESTIVAL_GOODS, GRAND_PRIZE_WITHIN, PRIZES } from '#config/festival';
import { configFile } from '#config/index';
import type { Rewards } from '#game/data/records';
import { PrizeDisplay } from '#game/data/tables';
import { pickWeighted } from '../../core/dice';
import type { Call, Feature } from '../../core/Feature';
import type { Keeper } from '../../core/Keeper';
import { addDeed } from '../../player/deeds';
import { themeAt } from '../../player/festivals';
import { charge, grant } from '../../player/goods';
import type { Player } from '../../player/Player';
import { festivalAt, rowsAt } from './current';

declare module '../../player/Player' {
  interface FeatureState {
    /** The draws since the last grand prize, in the festival that began at `startsAt`. */
    festivalDraws: { startsAt: number; count: number };
  }
}

function drawsSinceGrand(player: Player, now: number) {
  const { startsAt, count } = player.festivalDraws;
  return startsAt === festivalAt(now).run(player, now).startsAt ? count : 0;
}

export const keeper: Keeper = {
  start: () => ({ festivalDraws: { startsAt: 0, count: 0 } }),

  records(player, now) {
    if (!festivalAt(now).isOpen(player, now)) return {};
    const won = festivalAt(now).taken(player, 'grand', now);
    return { snow: { drawCnt: drawsSinceGrand(player, now), big1: won[1] ?? 0, big2: won[2] ?? 0 } };
  },
};

export const handlers: Feature = {
  snow_draw(call) {
    const { player, form, now } = call;
    festivalAt(now).requireOpen(call);
    const isTen = form.flag('b10');
    const { deerFeedNum } = rowsAt(configFile.snowDrawCosts, now)[Number(isTen)];
    const draws = isTen ? 10 : 1;
    charge(player, { [FESTIVAL_GOODS[themeAt(now)].ticket]: deerFeedNum });
    addDeed(player, 'festivalDraw', draws);

    const rewards: Rewards = {};
    for (let card = 1; card <= draws; card++) {
      // Each draw stays a separate card, even if the prizes are equal.
      for (const [key, count] of Object.entries(drawOne(call)))
        rewards[key.includes('+') ? key : `${key}+${card}`] = count;
    }
    return { rewards };
  },
};

function drawOne({ player, now, random }: Call): Rewards {
  const festival = festivalAt(now);
  const pool = PRIZES.filter(({ id, limit }) => !limit || festival.left(player, 'grand', { id, limit }, now) > 0);
  const grand = pool.filter(({ display }) => display === PrizeDisplay.Grand);
  const count = drawsSinceGrand(player, now) + 1;
  const prize = pickWeighted(
    random,
    count >= GRAND_PRIZE_WITHIN && grand.length > 0 ? grand : pool,
    ({ chance }) => chance,
  );
  const isGrand = grand.includes(prize);
  if (isGrand) festival.note(player, 'grand', prize.id, now);
  player.festivalDraws = { startsAt: festival.run(player, now).startsAt, count: isGrand || !grand.length ? 0 : count };
  return grant(player, { [prize.goods]: prize.count });
}
