/** A reward for a team level, or for a number of days with a top-up. */
import { ClaimItem, claimReward } from '#game/common/events';
import { rewardDataToList } from '#game/common/utils/rewardLists';
import { Data } from '#game/data/Data';
import type { Claims } from '#game/data/records';
import type { PrizeRow } from '#game/data/tables';
import { playClickSound } from '#game/module/clickSound';
import { ServerMsg } from '#game/network/ServerMsg';

export const ROW_INTERVAL = 0.05;

type Kind = { _isLevel: true; receiveGrade: number } | { _isLevel: false; day: number };
export type RewardEntry = PrizeRow & Kind & { _got: boolean; _canGot: boolean };

const turnOf = ({ _canGot, _got }: RewardEntry) => (_canGot ? 0 : _got ? 2 : 1);

/** The rewards in the order of the list: first what can be claimed, last what has been claimed. */
export function rewardEntries<Row extends PrizeRow & Kind>(rows: Row[], got: Claims, isReached: (row: Row) => boolean) {
  const entries = rows.map((row) => ({ ...row, _got: Boolean(got[row.id]), _canGot: !got[row.id] && isReached(row) }));
  return entries.sort((a, b) => turnOf(a) - turnOf(b) || a.id - b.id);
}

export class PerksPageLevelItem extends ClaimItem<RewardEntry> {
  onData() {
    const row = this.data;
    const words = row._isLevel
      ? { text: 'JC_FL_17', values: { 1: row.receiveGrade }, count: `${Data.TeamData.level}/${row.receiveGrade}` }
      : { text: 'JC_FL_19', values: { 1: row.day } };
    const goods = rewardDataToList(row.rewardType, row.rewardNum);
    this.showClaim({ ...words, id: row.id, goods, canGet: row._canGot, isClaimed: row._got });
  }

  onClickBtnGot() {
    playClickSound();
    const { id, _isLevel } = this.data;
    claimReward(_isLevel ? ServerMsg.welfare_level : ServerMsg.welfare_purchase, `id=${id}`);
  }
}
