/** How many shares a stage of the daily share needs: its own and those of all stages before it. */
import type { ShareStageRow } from '#game/data/tables';

export const sharesNeeded = (stages: readonly ShareStageRow[], stage: number) =>
  stages.filter(({ id }) => id <= stage).reduce((sum, { invitationNum }) => sum + invitationNum, 0);
