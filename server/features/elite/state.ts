/** What is kept of a player's elite stages, and the record that follows from it. */

import { ELITE_STAGES, ELITE_TICKETS, eliteStrength, STAR_BOXES } from '#config/elite';
import type { CounterpartRecord, Troop } from '#game/data/records';
import { withThresholds } from '#game/rules/eliteStars';
import type { PaidStart } from '../../player/fights';
import type { Player } from '../../player/Player';
import { videosLeft } from '../../player/videos';
import type { World } from '../../world/World';

declare module '../../player/Player' {
  interface FeatureState {
    elite: {
      tickets: number;
      /** The star conditions that any win of a stage has met, by stage. */
      met: Record<string, number[]>;
      openedBoxes: number[];
      troops: Troop[];
      pets: number[];
      /** The stage that the player opened last: the request that starts a fight does not name one. */
      shown: number;
      /**
       * The paid start for each stage, kept until its fight is reported, possibly after a fight for another stage. 0
       * stands for an unknown stage.
       */
      starts: Record<number, PaidStart>;
      /** The only start in older saves, which do not tell its stage. */
      start?: PaidStart;
    };
  }
}

export const TICKET_VIDEO = { name: 'eliteTicket', perDay: ELITE_TICKETS.videosPerDay };
export const BOXES = withThresholds(STAR_BOXES);
/** The laziest computer player has two stars for each stage, the keenest three. */
const RIVAL_STARS = 2;

export const totalStars = ({ elite }: Player) => Object.values(elite.met).reduce((sum, ids) => sum + ids.length, 0);

const DISTANCES = ELITE_STAGES.map(({ id }) => eliteStrength(id).distance);

/** The stages that suit this progress in the campaign or less. */
export const stagesWithin = (distance: number) => ELITE_STAGES.filter((_, index) => DISTANCES[index] <= distance);

export function eliteRecord(player: Player, now: number): CounterpartRecord {
  const { tickets, met, openedBoxes } = player.elite;
  const totalStar = totalStars(player);
  const opened = BOXES.filter(({ id }) => openedBoxes.includes(id));
  return {
    fightCoin: tickets,
    vRemainCnt: videosLeft(player, TICKET_VIDEO, now),
    starRecord: Object.fromEntries(Object.entries(met).map(([stage, ids]) => [stage, ids.length])),
    conditionRecord: met,
    totalStar,
    usedStar: opened.reduce((sum, { starNum }) => sum + starNum, 0),
    boxOpen: Object.fromEntries(opened.map(({ id }) => [id, 1])),
    boxDot: Number(BOXES.some((box) => box._baseStar <= totalStar && !opened.includes(box))),
  };
}

const RANKING = 'elite';

export const starRanking = (world: World) =>
  world.ranking(RANKING, ({ d, zeal }) => Math.floor(stagesWithin(d).length * (RIVAL_STARS + zeal)) || undefined);

export function publishStars(world: World, player: Player) {
  if (totalStars(player) > 0) world.ranking(RANKING).set(player.uid, totalStars(player));
}
