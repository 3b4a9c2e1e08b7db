/** The stages of the daily share, and the ladder of invitations. */

import type { TablesOf } from '../declared';
import type { PrizeRow } from './tasks';

export interface ShareStageRow extends PrizeRow {
  /** Shares beyond those of the stages before it. */
  invitationNum: number;
}

export interface InviteRow extends PrizeRow {
  /** How many players have to be invited in total. */
  accInvitationNum: number;
}

const tables = {
  shareRewardsConfig: { shareRewards: [] as ShareStageRow[] },
  inviteNewConfig: { inviteNewConfig: [] as InviteRow[] },
};
export default tables;

declare module '../declared' {
  interface TableList extends TablesOf<typeof tables> {}
}
