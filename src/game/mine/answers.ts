/** What the cave's answers must look like, and how they get into the store. */
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { updateData } from '#game/data/merge';
import { side, troop } from '#game/data/recordShapes';
import type { Mine, MineCrew, MineEnemy, MineMessage, MineQueue, MineRecord, MineWork } from '#game/data/records';
import {
  amount,
  each,
  type Fields,
  listOf,
  mark,
  optional,
  recordWith,
  refine,
  rewards,
  spare,
  text,
  textOrNumber,
} from '#game/data/shapes';
import { showRewardFly } from '#game/module/services/mainMenu';
import { expecting } from '#game/network/expecting';

export const mines = listOf(
  recordWith<Mine>({
    ...each(['id', 'type', 'status'], amount),
    headImg: optional(textOrNumber),
    teamGrade: optional(amount),
  }),
);
const queues = listOf(recordWith<MineQueue>(each(['id', 'status', 'type', 'start', 'gatherTime', 'total'], amount)));

export const MINES_AND_QUEUES = { mines, queues };
export const SCOUTED = { ...MINES_AND_QUEUES, map: amount, refreshGold: spare(amount) };
export const CAVE: Fields<MineRecord> = { ...SCOUTED, recordDot: mark };

export const CREW: Fields<MineCrew> = each(['canUse', 'usedPet'], spare(listOf(amount)));
export const WORK: Fields<MineWork> = {
  ...each(['production', 'remainTime'], spare(amount)),
  speed: amount,
  miner: troop,
};

export const MINE_ENEMY: Fields<MineEnemy> = {
  status: amount,
  num: optional(amount),
  enemyTeam: refine(listOf(side), ({ length }) => length > 0),
  enemyPlayer: recordWith({
    uid: optional(textOrNumber),
    name: text,
    headImg: textOrNumber,
    statueAdd: recordWith({ finalLifeRecovery: optional(amount) }),
  }),
};

export const messages = spare(
  listOf(
    recordWith<MineMessage>({
      ...each(['teamGrade', 'elapsed'], amount),
      ...each(['win', 'canRevenge'], mark),
      uid: textOrNumber,
      headImg: textOrNumber,
      name: text,
      rewards,
    }),
  ),
);

/** Stores the caves and the queues, and redraws the map. */
export function takeMinesAndQueues(answer: Pick<MineRecord, 'mines' | 'queues'>) {
  Object.assign(Data.MineData, { mines: answer.mines, queues: answer.queues });
  EventCenter.dispatchEvent(EventConst.UPDATE_MINE_ITEM);
  EventCenter.dispatchEvent(EventConst.UPDATE_MINE_QUEUE);
}

/** Handles every answer that ends a cave's mining and pays its yield. */
export const takeYield = expecting({ ...MINES_AND_QUEUES, rewards }, (answer) => {
  showRewardFly(answer.rewards);
  updateData(answer);
  takeMinesAndQueues(answer);
});
