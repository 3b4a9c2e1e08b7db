/** Looking at the ladder: the best of a stage, the two boards, and one player's teams. */
import { stageRows } from '#config/pinnacle';
import type { LadderProfile, LadderRankRow, LadderRanks } from '#game/data/records';
import type { Feature } from '../../core/Feature';
import { refuse } from '../../core/Refusal';
import { playerCardOf } from '../../world/cards';
import { LAST_RANK } from '../../world/Ranking';
import { contestantAt, entryAt, shownTeam, zonesOf } from './contestants';
import { bestPlacesOf, holderOf, ladderPlaceAt, lengthOf, placeOf, speedAt } from './ladder';
import { NOT_ON_LADDER } from './refusals';
import { ownPlace } from './state';

const LISTED = { stage: 20, board: 50 };
const BOARD = { ownServer: 1, allServers: 2 };

export const handlers: Feature = {
  pinnacle_rank_grade(call) {
    const { form, world } = call;
    const segment = [form.int('g'), form.int('l')].join();
    const { stage } = stageRows.find((row) => row.receiveCondition.join() === segment) ?? refuse('No such stage.');
    ownPlace(call);
    const places = bestPlacesOf(world, stage, LISTED.stage);
    return { rankInfo: places.map((place) => entryAt(call, place)), zones: zonesOf(call, places) };
  },

  pinnacle_rank_all(call): LadderRanks {
    const { player, form, world } = call;
    const isForAll = form.oneOf('type', Object.values(BOARD)) === BOARD.allServers;
    const own = ownPlace(call);
    const counted = Array.from({ length: Math.min(lengthOf(world), LAST_RANK) }, (_, index) => index + 1);
    const places = isForAll ? counted : counted.filter((place) => holderOf(world, place).zone === player.zone);
    const rowAt = (place: number): LadderRankRow => {
      const { teams: _, ...who } = contestantAt(call, place);
      return { ...who, ...ladderPlaceAt(place), allRank: places.indexOf(place) + 1 };
    };
    return { list: places.slice(0, LISTED.board).map(rowAt), myRank: rowAt(own) };
  },

  /** The player is found by id: the place that the form also names may have changed hands since. */
  pinnacle_user_detail(call): LadderProfile {
    const { form, world } = call;
    const uid = Math.abs(form.int('u', Number.MIN_SAFE_INTEGER));
    ownPlace(call);
    const place = placeOf(world, uid) || refuse(NOT_ON_LADDER);
    const { teams, ...who } = contestantAt(call, place);
    return { ...who, corpName: playerCardOf(world, uid)?.crops, speed: speedAt(place), troops: teams().map(shownTeam) };
  },
};
